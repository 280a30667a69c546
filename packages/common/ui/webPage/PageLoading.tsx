/*
 * Lays a white cover with a large spinner in its middle over the place of a web page, in the
 * phone's `PageFrame` and the browser's alike.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { LoaderCover } from '../loaders/LoaderCover';
import { COLORS } from '../theme/COLORS';

/** Covers a web page until it is there. */
export const PageLoading = () => (
  <LoaderCover style={styles.cover}>
    <ActivityIndicator color={COLORS.purple} size="large" />
  </LoaderCover>
);

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.white },
});
