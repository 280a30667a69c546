import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

/** Stands still over the middle of the map. The wide one shows only about where. */
export const MapMarker = ({ isWide }: { isWide: boolean }) => (
  <View style={[styles.cover]}>
    {isWide ? (
      <View style={styles.wide}>
        <View style={styles.middle} />
      </View>
    ) : (
      <View style={styles.exact}>
        <MapPin color={COLORS.white} fill={COLORS.purple} size={EXACT} strokeWidth={1.5} />
      </View>
    )}
  </View>
);

const EXACT = 48;
const WIDE = 110;

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  // It points at the middle with its foot.
  exact: { marginBottom: EXACT },
  wide: {
    width: WIDE,
    height: WIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: COLORS.purple,
    borderRadius: WIDE / 2,
    backgroundColor: 'rgba(94, 35, 220, 0.2)',
  },
  middle: { width: 10, height: 10, borderRadius: 5, backgroundColor: COLORS.purple },
});
