/*
 * Draws an animation on a cover while loading is true, and nothing otherwise. containerStyle goes
 * to the cover and style to the animation, each after the defaults, so a caller can replace either
 * ground.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { KIT_IMAGES } from '../images/KIT_IMAGES';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { FullAnimation, LoaderCover } from './LoaderCover';

interface CreditLoaderProps {
  /**
   * Left out, it counts as false and nothing is drawn.
   */
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Covers the screen while a payment on credit is under way. */
export const CreditLoader = ({ loading = false, style, containerStyle }: CreditLoaderProps) =>
  loading ? (
    <LoaderCover style={[styles.ground, containerStyle]} testID="credit-loader">
      <FullAnimation source={KIT_IMAGES.creditLoaderLottie} style={[styles.animation, style]} />
    </LoaderCover>
  ) : null;

const styles = StyleSheet.create({
  ground: { backgroundColor: VELTO_COLORS.black0 },
  animation: { backgroundColor: VELTO_COLORS.black },
});
