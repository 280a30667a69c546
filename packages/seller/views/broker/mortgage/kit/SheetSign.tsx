/*
 * Draws an icon in the middle of a round background, both derived from the colour of the chosen
 * tone.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import { ROLES, type Roles } from '@tavreno/common/ui/theme/roles';
import { setAlpha } from '@tavreno/common/ui/theme/setAlpha';
import { Center } from './withSpacingProps';

interface SheetSignProps {
  Icon: LucideIcon;
  tone?: keyof Pick<Roles, 'accent' | 'success' | 'danger'>;
  /**
   * The diameter, used as given without scaling. The icon and the corner radius each take half, so
   * the default of 101 gives 50.5 for both.
   */
  size?: number;
}

/** Tells at a glance what a sheet is about. */
export const SheetSign = ({ Icon, tone = 'accent', size = 101 }: SheetSignProps) => {
  const color = ROLES.light[tone];
  return (
    <Center
      backgroundColor={setAlpha(color, 10)}
      borderRadius={size / 2}
      style={[styles.round, { width: size, height: size }]}
    >
      <Icon color={color} size={size / 2} strokeWidth={1.5} />
    </Center>
  );
};

const styles = StyleSheet.create({ round: { alignSelf: 'center' } });
