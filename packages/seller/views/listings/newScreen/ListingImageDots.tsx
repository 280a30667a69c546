/*
 * Draws a row of dots for a strip of pictures, with the current one in the accent colour. How many
 * dots there are, and whether a smaller one stands at either end, is decided by listingDots.
 */
import { StyleSheet, View } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { listingDots } from './listingDots';

/**
 * The small style comes second so that its size overrides that of the dot, whose colour it keeps.
 */
const Small = () => <View style={[styles.dot, styles.small]} />;

/** Which of a listing’s pictures is in sight. */
export const ListingImageDots = ({ index, total }: { index: number; total: number }) => {
  // The active number is compared with places among the drawn dots, so it counts from the first of
  // those.
  const { count, active, hasBefore, hasAfter } = listingDots(index, total);
  return (
    <View style={styles.row}>
      {hasBefore && <Small />}
      {Array.from({ length: count }, (_, place) => (
        <View key={place} style={[styles.dot, place === active && styles.active]} />
      ))}
      {hasAfter && <Small />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { height: 6, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: ROLES.light.line },
  active: { backgroundColor: ROLES.light.accent },
  small: { width: 4, height: 4 },
});
