import { StyleSheet, View } from 'react-native';
import { Shimmer } from '@tavreno/common/ui/dark/Shimmer';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { TpV2TopHeader } from '../sections/TpV2TopHeader';

/** As high as the sections that come. */
const HEIGHTS = [100, 40, 294, 180, 100, 100];

/** Stands there until the shop knows what it sells. */
export const TpSkeletonShimmerContainer = () => (
  <View style={styles.page} testID="TpSkeletonShimmerContainer">
    <TpV2TopHeader />
    {HEIGHTS.map((height, index) => (
      <Shimmer key={index} style={[styles.block, { height }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, gap: 15, overflow: 'hidden' },
  block: { borderRadius: 0, backgroundColor: Generic.white20 },
});
