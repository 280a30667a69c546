/*
 * Draws a button with an icon beside its words, filled with the success colour or merely framed by
 * it. One flag decides both the fill and the colour of the content, so the two have to change
 * together. It keeps no state and reports nothing itself: events and links are the business of the
 * onPress that it gets.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';

interface ContactButtonProps {
  Icon: LucideIcon;
  title: string;
  onPress: () => void;
  /** The way that is offered beside it. */
  isOutlined?: boolean;
}

/** A way to talk to a person. */
export const ContactButton = ({ Icon, title, onPress, isOutlined = false }: ContactButtonProps) => {
  // White is readable on the fill alone; an outlined button has none, so its icon and words take
  // the colour of the border.
  const color = isOutlined ? ROLES.light.success : COLORS.white;
  return (
    <PressArea onPress={onPress} style={[styles.button, !isOutlined && styles.filled]}>
      <Icon color={color} size={20} />
      <BaseText look={[TEXT_STYLES.button, { color }]}>{title}</BaseText>
    </PressArea>
  );
};

/**
 * The border belongs to both looks, so that a filled and an outlined button have the same size
 * when they stand together.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 10,
    minHeight: 48,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ROLES.light.success,
  },
  filled: { backgroundColor: ROLES.light.success },
});
