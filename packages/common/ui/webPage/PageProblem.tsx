/*
 * Shows one of two notices in place of a page. With `tryAgain` it can be pressed, and `PageFrame`
 * passes a reload for that; without it, as `WebPage` uses it for a refused address, it is an alert
 * with nothing to press.
 */
import { StyleSheet, View } from 'react-native';
import { Notice } from '../notices/Notice';
import { COLORS } from '../theme/COLORS';

/** Covers a web page that didn't load. Without `tryAgain` it never will. */
export const PageProblem = ({ tryAgain }: { tryAgain?: () => void }) =>
  tryAgain ? (
    <View style={[StyleSheet.absoluteFill, styles.cover]}>
      <Notice onPress={tryAgain} text="Check your connection and try again." title="The page didn’t load" />
    </View>
  ) : (
    <View accessible accessibilityRole="alert" style={[StyleSheet.absoluteFill, styles.cover]}>
      <Notice text="It isn’t the address of a web page." title="This can’t be opened here" />
    </View>
  );

const styles = StyleSheet.create({
  cover: { justifyContent: 'center', backgroundColor: COLORS.white },
});
