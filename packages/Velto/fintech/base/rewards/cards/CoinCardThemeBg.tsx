/*
 * Paints the backdrop of the cashback card: a plain colour, and in the dark theme a gold gradient
 * with curved lines over it. Both fade out on the UI thread as the height in the magic card
 * context grows.
 */
import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { CARD_HT, THEME_COLOR } from './cardSizes';
import { useMagicCardContext } from './MagicCardContext';
import { REWARD_CARD_IMAGES } from './REWARD_CARD_IMAGES';

const { bgColor, gold_mask_view_color: GOLD } = THEME_COLOR.DARK;
/**
 * The fade is over at CARD_HT / 1.7, about 59% of the full height; the third stop keeps the layers
 * hidden from there on.
 */
const HEIGHTS = [CARD_HT / 2, CARD_HT / 1.7, CARD_HT];

/** Behind the coin: gold and its lines show while the card is folded. */
export const CoinCardThemeBg = () => {
  const { isDarkTheme, coinCardHt } = useMagicCardContext();
  // Gold is at most a tint of 0.18, and about 0.09 halfway through the fade.
  const gold = useAnimatedStyle(() => ({
    opacity: interpolate(coinCardHt.get(), HEIGHTS, [0.18, 0, 0], 'clamp'),
  }));
  const lines = useAnimatedStyle(() => ({
    opacity: interpolate(coinCardHt.get(), HEIGHTS, [1, 0, 0], 'clamp'),
  }));
  // Without the dark theme only the base colour is left, and neither layer is mounted.
  return (
    <Animated.View style={styles.base}>
      {isDarkTheme && (
        <>
          <Animated.View style={[StyleSheet.absoluteFill, gold]}>
            <Gradient colors={GOLD} end={{ x: 0.3, y: 1 }} start={{ x: 0.7, y: 0 }} style={styles.fill} />
          </Animated.View>
          <Animated.View style={[StyleSheet.absoluteFill, lines]}>
            <KitImage
              resizeMode="cover"
              source={REWARD_CARD_IMAGES.bottomLeftCurveLines}
              style={[styles.lines, styles.bottomLeft]}
            />
            <KitImage
              resizeMode="cover"
              source={REWARD_CARD_IMAGES.topRightCurveLines}
              style={[styles.lines, styles.topRight]}
            />
          </Animated.View>
        </>
      )}
    </Animated.View>
  );
};

/**
 * Each picture of lines is half as high as the full card, which is the whole height of a folded
 * one.
 */
const styles = StyleSheet.create({
  base: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: bgColor },
  fill: { flex: 1 },
  lines: { position: 'absolute', width: 200, height: CARD_HT / 2 },
  bottomLeft: { left: 0, bottom: 0 },
  topRight: { right: 0, top: 0 },
});
