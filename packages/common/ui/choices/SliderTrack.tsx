/*
 * Draws a slider line and turns drags, taps and a screen reader's steps into values of the range.
 * The gesture callbacks are worklets: they move the knobs through shared values and schedule the
 * matching share on the JS side, where it becomes a value and goes to the caller. The caller owns
 * the values, and between drags the knobs glide to where those values lie. A drag runs check,
 * begin, choose as often as needed, then finish; finish reports only what choose has recorded.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  GestureDetector,
  useCompetingGestures,
  usePanGesture,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePressCheck, type Touch } from '../buttons/usePressCheck';
import { KIT_IMAGES } from '../images/KIT_IMAGES';
import { KitImage } from '../images/KitImage';
import { COLORS } from '../theme/COLORS';
import { useRoles } from '../theme/DarkLook';
import { Adjustable } from './Adjustable';
import { nextValue, shareOf, valueAt, type SliderRange } from './sliderScale';

export interface SliderKnob {
  name: string;
  /** Not a number while there is none. */
  value: number;
  /** As a person reads it. */
  valueText: string;
}

interface SliderTrackProps {
  range: SliderRange;
  /** One, or the two ends of a span. */
  knobs: readonly [SliderKnob] | readonly [SliderKnob, SliderKnob];
  /** While the finger moves. */
  onChange: (values: readonly number[]) => void;
  /** Once it has let go. */
  onFinish?: (values: readonly number[]) => void;
  color?: string;
  /** In place of the picture, as large. */
  knob?: ReactNode;
  testID?: string;
}

export const KNOB = 28;

const glide = (knob: SharedValue<number>, place: number): void =>
  knob.set(withTiming(place, { duration: 120 }));

/** A line with one knob or two. The knobs follow the finger at once, whatever the screen does with the numbers. */
export const SliderTrack = ({
  range,
  knobs,
  onChange,
  onFinish,
  color = COLORS.purple,
  knob = <KitImage source={KIT_IMAGES.sliderKnob} style={styles.picture} />,
  testID,
}: SliderTrackProps) => {
  const { tint } = useRoles();
  const [isHeld, setHeld] = useState(false);
  const values = knobs.map(({ value }) => value);
  // The values this gesture has reached, undefined while it has changed nothing. A ref, because
  // several moves can arrive before the caller's new values are rendered.
  const chosen = useRef<readonly number[]>(undefined);
  const { touch, isMeant } = usePressCheck();
  /** Whether the finger was meant for something that stood here before. */
  const isUnmeant = useRef(false);
  const isSpan = knobs.length === 2;
  // The knob that `high` moves. A single knob is index 0 and uses `high` too, while `low` stays at
  // 0.
  const last = knobs.length - 1;

  const lowRest = isSpan ? shareOf(range, values[0] ?? range.min) : 0;
  const highRest = shareOf(range, values[last] ?? range.max);
  const width = useSharedValue(0);
  const low = useSharedValue(lowRest);
  const high = useSharedValue(highRest);
  const begunAt = useSharedValue(0);
  const held = useSharedValue(last);

  // Skipped during a drag, or values rendered in between would pull the knob from under the
  // finger. Letting go changes `isHeld`, which runs it again and settles the knob on the caller's
  // value.
  useEffect(() => {
    if (isHeld) return;
    glide(low, lowRest);
    glide(high, highRest);
  }, [isHeld, lowRest, highRest, low, high]);

  const put = (index: number, value: number): void => {
    const before = chosen.current ?? values;
    // The ends of a span stay a step apart.
    const next = before.map((one, at) => {
      // With whole steps and a span of 5 to 10, a low end dragged to 12 stops at 9, and a high end
      // dragged to 3 stops at 6.
      if (at !== index) return one;
      if (!isSpan) return value;
      return index === 0
        ? Math.min(value, nextValue(range, before[1] ?? range.max, -1))
        : Math.max(value, nextValue(range, before[0] ?? range.min, 1));
    });
    // Many places on the line round to the same value; the caller hears only of a change.
    if (next[index] === before[index]) return;
    chosen.current = next;
    onChange(next);
  };
  const choose = (index: number, share: number): void => {
    if (!isUnmeant.current) put(index, valueAt(range, share));
  };
  const comeDown = ({ nativeEvent }: { nativeEvent: Touch }): void => touch(nativeEvent);
  const check = (pageX: number, pageY: number): void => {
    isUnmeant.current = !isMeant({ pageX, pageY });
  };
  const begin = (): void => {
    chosen.current = undefined;
    setHeld(true);
  };
  // Both gestures end here. The first call takes the recorded values and clears them, so another
  // one, or a drag that never became active, reports nothing.
  const finish = (): void => {
    const settled = chosen.current;
    chosen.current = undefined;
    setHeld(false);
    if (settled) onFinish?.(settled);
    // The worklet has already moved the knob, but the caller's values are unchanged. After a tap
    // `isHeld` hasn't changed either, so the effect wouldn't bring the knob back.
    if (!isUnmeant.current) return;
    isUnmeant.current = false;
    glide(low, lowRest);
    glide(high, highRest);
  };
  const step = (index: number, direction: 1 | -1): void => {
    chosen.current = undefined;
    // NaN stands for no value yet and isn't nullish, hence `||`: stepping then sets out from the
    // minimum. At an end of the range the value stays the same and neither handler is called.
    put(index, nextValue(range, values[index] || range.min, direction));
    finish();
  };

  // Decides which knob of a span the finger holds. On a width of 328 with shares 0.2 and 0.8 the
  // left edges are at 60 and 240; a finger at 134 counts as 120, which is nearer to 60, so the low
  // knob is taken.
  const take = (x: number): void => {
    'worklet';
    if (!isSpan) return;
    const room = Math.max(1, width.get() - KNOB);
    const [left, right] = [low.get() * room, high.get() * room];
    const start = begunAt.get() - KNOB / 2;
    const isNearHigh = Math.abs(right - start) < Math.abs(left - start);
    // Where the knobs touch, the finger shows by its way which one it means.
    const isMoving = x !== begunAt.get();
    // The boolean becomes the knob's index. When the knobs overlap, moving right takes the high
    // one and moving left the low one; a tap has no direction, so the nearer one wins.
    held.set(Number(right - left < KNOB && isMoving ? x > begunAt.get() : isNearHigh));
  };
  const follow = (x: number): void => {
    'worklet';
    // Measured to the middle of the knob: x 164 on a width of 328 gives 150 / 300 = 0.5. The inner
    // `Math.max` prevents a division by zero before the layout is known.
    const reached = Math.min(1, Math.max(0, (x - KNOB / 2) / Math.max(1, width.get() - KNOB)));
    const index = held.get();
    // Here the knobs are only kept from crossing. The share is passed on unclamped, since `put`
    // keeps the values a step apart.
    if (index === last) high.set(isSpan ? Math.max(low.get(), reached) : reached);
    else low.set(Math.min(high.get(), reached));
    scheduleOnRN(choose, index, reached);
  };

  const drag = usePanGesture({
    // The page still scrolls from here.
    activeOffsetX: [-4, 4],
    failOffsetY: [-12, 12],
    testID: testID && `${testID}_drag`,
    onBegin: ({ x }) => {
      'worklet';
      // The drag becomes active only after some movement, and `take` needs the place where it
      // began to tell the direction.
      begunAt.set(x);
    },
    onActivate: ({ x, absoluteX, absoluteY }) => {
      'worklet';
      // Scheduled ahead of `follow`, so that `choose` already knows whether the touch counts.
      scheduleOnRN(check, absoluteX, absoluteY);
      scheduleOnRN(begin);
      take(x);
      follow(x);
    },
    onUpdate: ({ x }) => {
      'worklet';
      follow(x);
    },
    onFinalize: () => {
      'worklet';
      scheduleOnRN(finish);
    },
  });
  const tap = useTapGesture({
    onDeactivate: ({ x, absoluteX, absoluteY }) => {
      'worklet';
      scheduleOnRN(check, absoluteX, absoluteY);
      // Set to the tap's own place before `take`, which then sees no movement.
      begunAt.set(x);
      take(x);
      follow(x);
      scheduleOnRN(finish);
    },
  });
  const gesture = useCompetingGestures(drag, tap);

  const lowKnob = useAnimatedStyle(() => ({
    transform: [{ translateX: low.get() * Math.max(0, width.get() - KNOB) }],
  }));
  const highKnob = useAnimatedStyle(() => ({
    transform: [{ translateX: high.get() * Math.max(0, width.get() - KNOB) }],
  }));
  const filled = useAnimatedStyle(() => {
    const room = Math.max(0, width.get() - KNOB);
    // On a width of 328 a single knob at 0.5 gives left 2 and width 14 + 150 - 2 = 162. A span of
    // 0.2 to 0.8 runs from the middle of one knob to the middle of the other: left 74, width 180.
    const left = isSpan ? KNOB / 2 + low.get() * room : 2;
    return { left, width: Math.max(0, KNOB / 2 + high.get() * room - left) };
  });

  const renderLine = () => (
    <>
      <View style={[styles.track, { backgroundColor: tint }]} />
      <Animated.View style={[styles.track, { backgroundColor: color }, filled]} />
    </>
  );
  const adjustable = (index: number, { name, value, valueText }: SliderKnob) => ({
    name,
    value,
    valueText,
    min: range.min,
    max: range.max,
    onStep: (direction: 1 | -1) => step(index, direction),
  });

  // Two knobs are each an Adjustable of their own. A single one shares its Adjustable with the
  // line, so that covers the whole area.
  const [first, second] = knobs;
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View
        collapsable={false}
        onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
        // No gesture tells when the finger came down. A phone's touch does, and a browser's pointer.
        onPointerDown={comeDown}
        onTouchStart={comeDown}
        style={styles.area}
      >
        {second ? (
          <>
            {renderLine()}
            <Adjustable
              {...adjustable(0, first)}
              style={[styles.knob, lowKnob]}
              testID={testID && `${testID}_low`}
            >
              {knob}
            </Adjustable>
            <Adjustable
              {...adjustable(1, second)}
              style={[styles.knob, highKnob]}
              testID={testID && `${testID}_high`}
            >
              {knob}
            </Adjustable>
          </>
        ) : (
          <Adjustable {...adjustable(0, first)} style={styles.area} testID={testID}>
            {renderLine()}
            <Animated.View style={[styles.knob, highKnob]}>{knob}</Animated.View>
          </Adjustable>
        )}
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  area: { height: 32, justifyContent: 'center' },
  track: {
    position: 'absolute',
    // Its ends hide under the knobs.
    left: 2,
    right: 2,
    height: 4,
    borderRadius: 2,
  },
  knob: { position: 'absolute', left: 0 },
  picture: { width: KNOB, height: KNOB },
});
