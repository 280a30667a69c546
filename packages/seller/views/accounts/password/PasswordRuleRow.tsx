/*
 * Draws one password rule as an icon and a text in the same colour, and tells screen readers by
 * the checked state whether it is met.
 */
import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface PasswordRuleRowProps {
  text: string;
  valid: boolean;
  /**
   * Counts only while valid is false.
   */
  error: boolean;
  style?: StyleProp<ViewStyle>;
}

const { danger, quiet, success } = ROLES.light;

/** Whether a new password follows one of the rules. */
export const PasswordRuleRow = ({ text, valid, error, style }: PasswordRuleRowProps) => {
  // A met rule gets the success colour and a tick, whatever error says. An unmet one has a quiet
  // tick while error is false, and a cross in the danger colour once it is true.
  const color = valid ? success : error ? danger : quiet;
  const Icon = error && !valid ? X : Check;
  return (
    <View accessibilityState={{ checked: valid }} accessible style={[styles.row, style]}>
      <Icon color={color} size={12} strokeWidth={3} />
      <BaseText look={[styles.text, { color }]}>{text}</BaseText>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  text: { flexShrink: 1, fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 16 },
});
