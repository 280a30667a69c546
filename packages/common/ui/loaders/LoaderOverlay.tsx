/*
 * Shows a small animation in the middle of a shade, over a whole parent with LoaderOverlay or by
 * itself with CenterLoader. While show is false LoaderOverlay draws nothing, so the animation is
 * mounted anew each time it comes back.
 */
import { StyleSheet, View } from 'react-native';
import { KIT_IMAGES } from '../images/KIT_IMAGES';
import { LottieAnimation } from '../images/LottieAnimation';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { LoaderCover } from './LoaderCover';

/** The loader over a whole screen. Its flag for the whole app is `getLoaderShowing`. */
export const LoaderOverlay = ({ show }: { show: boolean }) =>
  show ? (
    <LoaderCover>
      <CenterLoader />
    </LoaderCover>
  ) : null;

/**
 * It grows by flex: 1, so where it stands without the cover its parent has to have a height.
 */
export const CenterLoader = () => (
  <View style={styles.shade}>
    <View style={styles.base}>
      <LottieAnimation autoPlay source={KIT_IMAGES.loader} style={styles.picture} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: VELTO_COLORS.black10,
  },
  base: {
    borderRadius: 2,
    shadowColor: VELTO_COLORS.black26,
    shadowOffset: { width: 2, height: 2 },
    shadowOpacity: 1,
    elevation: 3,
  },
  picture: { width: 75, height: 75, borderRadius: 2 },
});
