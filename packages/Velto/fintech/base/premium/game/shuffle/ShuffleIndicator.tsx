/*
 * Shows a wiggling phone and counts sideways tilts until there are enough to start the shuffle.
 * Counting and wiggling are independent, each with its own shared value, so neither needs a
 * render.
 */
import Vibrate from 'lucide-react-native/icons/vibrate';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSidewaysPush } from '@tavreno/common/platform/accelerometer';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { gamificationString } from '../gameStrings';
import { isNextTilt, TILTS } from './isNextTilt';

/**
 * Paired by position: 2 stands for -20 degrees and 3 for 0, so 2.5 gives -10.
 */
const TURNS = [1, 2, 3, 4, 5, 6, 7, 8];
const ANGLES = [-10, -20, 0, -20, 0, -20, 0, 0];

/** Asks for a shake of the phone, and feels it. */
export const ShuffleIndicator = ({ onShaken }: { onShaken: () => void }) => {
  const count = useSharedValue(0);
  useSidewaysPush((x) => {
    'worklet';
    // A reading that isn't the next tilt leaves the count as it is; it doesn't start over.
    if (!isNextTilt(count.get(), x)) return;
    count.set(count.get() + 1);
    // The count grows by one at a time, so equality is met once and onShaken isn't called again by
    // later tilts.
    if (count.get() === TILTS) scheduleOnRN(onShaken);
  });

  const wiggle = useSharedValue(0);
  useEffect(() => {
    // Each round waits 1000 ms and turns for 800.
    const once = withTiming(TURNS.length, { duration: 800, easing: Easing.linear });
    wiggle.set(withRepeat(withDelay(1000, once), -1));
    // The repetition has no end of its own and has to be stopped on unmount.
    return () => cancelAnimation(wiggle);
  }, [wiggle]);
  const turned = useAnimatedStyle(() => ({
    transform: [{ rotate: `${interpolate(wiggle.get(), TURNS, ANGLES, 'clamp')}deg` }],
  }));

  return (
    <View accessible style={styles.whole} testID="gameShake">
      <Animated.View style={turned}>
        <Vibrate color={COLORS.white} size={34} />
      </Animated.View>
      <BaseText look={styles.text}>{gamificationString.SHAKE_YOUR_PHONE}</BaseText>
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { alignItems: 'center', gap: 12, padding: 24 },
  text: { ...Titles.t14_500, color: COLORS.white, textAlign: 'center' },
});
