/*
 * Draws a button with an icon beside one line of text, in colours that the caller sets.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface LeadModalActionButtonProps {
  onPress: () => void;
  Icon: LucideIcon;
  text: string;
  /**
   * Colours icon and text alike. The default is the colour of a card, for use on a filled
   * background.
   */
  textColor?: string;
  backgroundColor: string;
  testID: string;
}

/** A way to reach a lead, below its card. */
export const LeadModalActionButton = ({
  onPress,
  Icon,
  text,
  textColor = ROLES.light.card,
  backgroundColor,
  testID,
}: LeadModalActionButtonProps) => (
  <PressArea onPress={onPress} style={[styles.button, { backgroundColor }]} testID={testID}>
    <Icon color={textColor} size={18} />
    <RoleText kind="button" numberOfLines={1} style={[styles.text, { color: textColor }]}>
      {text}
    </RoleText>
  </PressArea>
);

/**
 * Thanks to flex: 1, buttons side by side get equal widths. The text may shrink, so a long one is
 * cut off at its one line and does not push out the icon.
 */
const styles = StyleSheet.create({
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 4,
    height: 44,
    borderRadius: 8,
  },
  text: { flexShrink: 1, fontSize: 13 },
});
