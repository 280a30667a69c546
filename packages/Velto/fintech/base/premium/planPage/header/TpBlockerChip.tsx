/*
 * Draws a small chip with an icon and a title, and runs a tilted stripe of light across it. A
 * shared value holds the stripe's horizontal place; the effect starts its animation on mount, and
 * the animated style turns it into a transform without rendering the component again.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { GRADIENT_CONST } from '../../kit/planGradients';

/**
 * Serves both as the widest a title may get and as the place where a sweep ends. On a window 400
 * wide it is 260.
 */
export const CHIP_SIZE = 0.65 * WINDOW_WIDTH;
const CHIP_WIDTH = 30;

/**
 * One sweep takes the pause of 200 ms and 1000 ms of movement, so the three are over after about
 * 3600 ms.
 */
const SWEEPS = 3;
const PAUSE = 200;
const SWEEP = { duration: 1000, easing: Easing.linear };
const LIGHT = ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.2)', 'rgba(255, 255, 255, 0)'];

interface TpBlockerChipProps {
  item: { readonly icon: string; readonly title: string };
}

/** Something that a plan brings. A light runs over it, a few times. */
export const TpBlockerChip = ({ item: { icon, title } }: TpBlockerChipProps) => {
  const place = useSharedValue(-CHIP_WIDTH);
  useEffect(() => {
    // Each round first puts the stripe back to -30, just outside the left edge, in a step of no
    // duration, then waits and moves it at an even speed.
    place.set(
      withRepeat(
        withSequence(
          withTiming(-CHIP_WIDTH, { duration: 0 }),
          withDelay(PAUSE, withTiming(CHIP_SIZE, SWEEP)),
        ),
        SWEEPS,
      ),
    );
    return () => cancelAnimation(place);
  }, [place]);
  // The shift comes before the rotation, so the stripe travels level and not along its own tilt.
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: place.get() }, { rotate: '35deg' }] }));

  return (
    <View style={styles.chip}>
      <KitImage resizeMode="contain" source={icon} style={styles.icon} />
      <BoxedText look={styles.title} numberOfLines={1}>
        {title}
      </BoxedText>
      <Animated.View style={[styles.stripe, moved]}>
        <Gradient
          colors={LIGHT}
          end={GRADIENT_CONST.XY_10}
          start={GRADIENT_CONST.XY_00}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
};

/**
 * The stripe reaches 20 beyond the chip above and below, so that its tilted ends stay out of
 * sight; overflow cuts them off. It takes no touches, so the list of chips can still be dragged
 * through it.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    overflow: 'hidden',
    marginRight: 8,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.1)',
  },
  icon: { width: 20, height: 20 },
  title: { ...SubTitles.s12_400, maxWidth: CHIP_SIZE, color: COLORS.white },
  stripe: { position: 'absolute', top: -20, bottom: -20, left: 0, width: CHIP_WIDTH, pointerEvents: 'none' },
});
