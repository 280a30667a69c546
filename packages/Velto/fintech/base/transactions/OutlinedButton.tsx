/*
 * Draws a bordered button whose border takes the quiet colour of the current theme, so it stands
 * back behind a filled one. Presses are debounced by 500 ms, so a quick double tap doesn't run
 * `onPress` twice.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';

interface OutlinedButtonProps {
  title: string;
  onPress: () => void;
  /**
   * Applied last, so it wins over the button's own look: a caller's `paddingHorizontal: 6`
   * replaces the 16 below.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** What can be done with a payment, beside the one thing that a page is there for. */
export const OutlinedButton = ({ title, onPress, style, testID }: OutlinedButtonProps) => {
  const { quiet } = useRoles();
  return (
    <PressArea
      debounceTime={500}
      onPress={onPress}
      style={[styles.button, { borderColor: quiet }, style]}
      testID={testID}
    >
      <RoleText style={styles.title}>{title}</RoleText>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  button: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
  title: { ...FONTS.getFontStyle('500'), textAlign: 'center' },
});
