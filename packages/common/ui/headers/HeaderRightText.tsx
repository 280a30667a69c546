/*
 * Draws a title as a pressable text, grey unless the caller gives a colour.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { AppText } from '../text/AppText';
import { COLORS } from '../theme/COLORS';

interface HeaderRightTextProps {
  title: string;
  onPress?: () => void;
  testId?: string;
  /**
   * An empty string counts as no colour, since the fallback is chosen with `||` and not as a
   * default.
   */
  fontColor?: string;
}

/** The text button at the right of a `ScreenHeader`. */
export const HeaderRightText = ({ title, onPress, testId, fontColor }: HeaderRightTextProps) => (
  <Touchable onPress={onPress} style={styles.button} testID={testId}>
    <AppText color={fontColor || COLORS.grey4} size={16}>
      {title}
    </AppText>
  </Touchable>
);

const styles = StyleSheet.create({ button: { marginRight: 11, paddingVertical: 5 } });
