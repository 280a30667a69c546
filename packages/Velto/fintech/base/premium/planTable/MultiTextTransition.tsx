/*
 * Fades a list of titles in and out one at a time, in one spot. The index picks the title, and
 * each change of it starts a fresh set of timers that fade the title in, hold it, fade it out and
 * move on. The last title gets no fade-out and reports that it has appeared instead.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';

interface MultiTextTransitionProps {
  titles?: readonly string[];
  initialIndex?: number;
  /** In milliseconds. */
  animationConfig?: { readonly switchDuration: number; readonly slideStayDuration: number };
  /** The last title has appeared. It stays. */
  onTransitionDone?: () => void;
}

const PAUSE = 800;
/**
 * Kept outside the component; the effect depends on the two numbers, not on the object, so a
 * config written inline doesn't restart the timers.
 */
const DEFAULT_CONFIG = { switchDuration: 800, slideStayDuration: 1500 };

/** Shows one text after the other in the same place. */
export const MultiTextTransition = ({
  titles = EMPTY_STATE.ARRAY,
  initialIndex = 0,
  animationConfig: { switchDuration, slideStayDuration } = DEFAULT_CONFIG,
  onTransitionDone = EMPTY_STATE.METHOD,
}: MultiTextTransitionProps) => {
  const [index, setIndex] = useState(initialIndex);
  const opacity = useSharedValue(0);
  const shown = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  // Calls the latest callback without making it a dependency. A parent passing a new function on
  // each render would otherwise restart the current title's timers.
  const tellDone = useEffectEvent(() => onTransitionDone());
  const count = titles.length;

  useEffect(() => {
    // Covers an empty list and a start index past the end: no timers run, and the callback is
    // never called.
    if (index >= count) return undefined;
    const fadeTo = (value: number) => (): void =>
      opacity.set(withTiming(value, { duration: switchDuration, easing: Easing.linear }));
    // With the defaults a title starts to appear at 800 ms, is full at 1600, starts to leave at
    // 3100 and gives way at 3900.
    const appeared = PAUSE + switchDuration;
    const leaves = appeared + slideStayDuration;
    const timers = [
      setTimeout(fadeTo(1), PAUSE),
      ...(index === count - 1
        ? [setTimeout(() => tellDone(), appeared)]
        : [
            setTimeout(fadeTo(0), leaves),
            setTimeout(() => setIndex((now) => now + 1), leaves + switchDuration),
          ]),
    ];
    // Clears what is still pending when the index or the timing changes, or on unmount.
    return () => timers.forEach(clearTimeout);
  }, [index, count, opacity, slideStayDuration, switchDuration]);

  if (index >= count) return null;
  return (
    <Animated.View style={shown}>
      <BoxedText look={styles.title} numberOfLines={1}>
        {titles[index]}
      </BoxedText>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  title: {
    fontFamily: FONTS.appFontMedium,
    fontWeight: '600',
    fontSize: 9,
    color: COLORS.green_36,
    textAlign: 'center',
  },
});
