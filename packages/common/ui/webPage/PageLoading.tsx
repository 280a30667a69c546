import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { COLORS } from '../theme/COLORS';

/** Covers a web page until it is there. */
export const PageLoading = () => (
  <View
    accessible
    accessibilityLabel="Loading"
    accessibilityRole="progressbar"
    style={[StyleSheet.absoluteFill, styles.cover]}
  >
    <ActivityIndicator color={COLORS.purple} size="large" />
  </View>
);

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.white },
});
