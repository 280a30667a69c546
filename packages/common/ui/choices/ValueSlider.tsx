import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  GestureDetector,
  useCompetingGestures,
  usePanGesture,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { KIT_IMAGES } from '../images/KIT_IMAGES';
import { COLORS } from '../theme/COLORS';
import { useRoles } from '../theme/DarkLook';
import { nextValue, shareOf, valueAt, type SliderRange } from './sliderScale';

interface ValueSliderProps {
  name: string;
  range: SliderRange;
  /** Not a number while a field beside it holds none. */
  value: number;
  /** As a person reads it. */
  valueText: string;
  onChange: (value: number) => void;
  testID?: string;
}

const KNOB = 28;

/** Chooses a number with the finger. The knob follows at once, whatever the screen does with the number. */
export const ValueSlider = ({ name, range, value, valueText, onChange, testID }: ValueSliderProps) => {
  const { tint } = useRoles();
  const [isHeld, setHeld] = useState(false);
  const width = useSharedValue(0);
  const share = useSharedValue(shareOf(range, value));

  const resting = shareOf(range, value);
  useEffect(() => {
    if (!isHeld) share.set(withTiming(resting, { duration: 120 }));
  }, [isHeld, resting, share]);

  const choose = (chosen: number): void => {
    const next = valueAt(range, chosen);
    if (next !== value) onChange(next);
  };
  const follow = (x: number): void => {
    'worklet';
    const reached = Math.min(1, Math.max(0, (x - KNOB / 2) / Math.max(1, width.get() - KNOB)));
    share.set(reached);
    scheduleOnRN(choose, reached);
  };

  const drag = usePanGesture({
    // The page still scrolls from here.
    activeOffsetX: [-4, 4],
    failOffsetY: [-12, 12],
    testID: testID && `${testID}_drag`,
    onActivate: ({ x }) => {
      'worklet';
      scheduleOnRN(setHeld, true);
      follow(x);
    },
    onUpdate: ({ x }) => {
      'worklet';
      follow(x);
    },
    onFinalize: () => {
      'worklet';
      scheduleOnRN(setHeld, false);
    },
  });
  const tap = useTapGesture({
    onDeactivate: ({ x }) => {
      'worklet';
      follow(x);
    },
  });
  const gesture = useCompetingGestures(drag, tap);

  const knob = useAnimatedStyle(() => ({
    transform: [{ translateX: share.get() * Math.max(0, width.get() - KNOB) }],
  }));
  const filled = useAnimatedStyle(() => ({
    width: KNOB / 2 + share.get() * Math.max(0, width.get() - KNOB),
  }));

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View
        accessible
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        accessibilityRole="adjustable"
        aria-label={`${name} slider`}
        aria-valuemax={range.max}
        aria-valuemin={range.min}
        aria-valuenow={Number.isNaN(value) ? undefined : value}
        aria-valuetext={valueText}
        collapsable={false}
        onAccessibilityAction={({ nativeEvent }) =>
          onChange(nextValue(range, value || range.min, nativeEvent.actionName === 'increment' ? 1 : -1))
        }
        onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
        style={styles.area}
        testID={testID}
      >
        <View style={[styles.track, { backgroundColor: tint }]} />
        <Animated.View style={[styles.track, styles.filled, filled]} />
        <Animated.Image source={KIT_IMAGES.sliderKnob} style={[styles.knob, knob]} />
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  area: { height: 32, marginTop: -4, justifyContent: 'center' },
  track: {
    position: 'absolute',
    // Its ends hide under the knob.
    left: 2,
    right: 2,
    height: 4,
    borderRadius: 2,
  },
  filled: { right: undefined, backgroundColor: COLORS.purple },
  knob: { width: KNOB, height: KNOB },
});
