import { StyleSheet, View } from 'react-native';
import { ActionButton } from '../buttons/ActionButton';
import { AppText } from '../text/AppText';
import { COLORS } from '../theme/COLORS';
import { FONTS } from '../theme/FONTS';

/** Covers a web page that didn't load. Without `tryAgain` it never will. */
export const PageProblem = ({ tryAgain }: { tryAgain?: () => void }) => (
  <View style={[StyleSheet.absoluteFill, styles.cover]}>
    <AppText
      accessibilityRole="alert"
      align="center"
      color={COLORS.grey4}
      font={FONTS.appFont}
      lineHeight={20}
    >
      {tryAgain
        ? 'The page didn’t load. Check your connection and try again.'
        : 'This address can’t be opened here.'}
    </AppText>
    {tryAgain && (
      <ActionButton
        backgroundColor={COLORS.purple}
        containerStyle={styles.button}
        onPress={tryAgain}
        title="Try again"
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', padding: 32, backgroundColor: COLORS.white },
  button: { marginTop: 24, paddingHorizontal: 24 },
});
