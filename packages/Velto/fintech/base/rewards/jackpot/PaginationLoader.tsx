import { ActivityIndicator, StyleSheet } from 'react-native';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

/** The next page of a list is on its way. */
export const PaginationLoader = () => (
  <Loading style={styles.row}>
    <ActivityIndicator color={COLORS.white} />
  </Loading>
);

const styles = StyleSheet.create({ row: { height: 40, alignItems: 'center', justifyContent: 'center' } });
