/*
 * Draws a pressable chip with an optional icon and a one-line title, as one option of a radio
 * group. useOptionLook turns `focused` into the radio role, the checked state and the colours. The
 * role and state are spread onto PressArea, while `colors` goes into its style.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { useOptionLook } from './useOptionLook';

interface IconChipProps {
  title: string;
  Icon?: LucideIcon;
  focused?: boolean;
  onPress: () => void;
  testID?: string;
}

export const IconChip = ({ title, Icon, focused = false, onPress, testID }: IconChipProps) => {
  const { text } = useRoles();
  // The hook gives no tint to an option that isn't chosen, so the icon then takes the plain text
  // colour.
  const { colors, tintColor = text, ...look } = useOptionLook(focused);
  return (
    <PressArea {...look} onPress={onPress} style={[styles.chip, colors]} testID={testID}>
      {Icon && <Icon color={tintColor} size={18} />}
      <RoleText numberOfLines={1} style={styles.title} tone={focused ? 'accent' : 'text'}>
        {title}
      </RoleText>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 5,
    height: 50,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  title: { maxWidth: 0.8 * (WINDOW_WIDTH - 39) },
});
