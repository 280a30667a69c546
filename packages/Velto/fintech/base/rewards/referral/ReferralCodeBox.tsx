/*
 * Draws a box that the payer drags down onto a target to open it. At rest the box wobbles now and
 * then and arrows point the way; a pull stops the wobble and moves the box with the finger. On
 * release `opensCodeBox` decides from the distance whether the box snaps to the target and
 * `onOpen` is called, or springs back and wobbles again. Shared values carry the motion, so
 * following the finger needs no React render.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import ChevronsDown from 'lucide-react-native/icons/chevrons-down';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { REWARDS_IMAGES } from '../REWARDS_IMAGES';
import { opensCodeBox } from './opensCodeBox';
import { REFERRAL_TEST_IDS } from './REFERRAL_TEST_IDS';

/** From the box at rest to the target, in points. */
const TRAVEL = 270;

/**
 * One tilt of the wobble, in degrees and 90 ms long.
 */
const lean = (angle: number) => withTiming(angle, { duration: 90 });

/** A box with the payer's code. It opens when it is pulled down to the target. */
export const ReferralCodeBox = ({ onOpen }: { onOpen: () => void }) => {
  const offset = useSharedValue(0);
  /** 1 at rest, 0 while the box is open: what shows the way fades with it. */
  const rest = useSharedValue(1);
  /** Where the finger would be if the box hung at its start. */
  const origin = useSharedValue(0);
  const angle = useSharedValue(0);
  const arrows = useSharedValue(0);

  // Starts the wobble again once the box has sprung back. The delay lies inside the repeat, so
  // 1400 ms of rest precede each shake of 4 × 90 = 360 ms, and −1 repeats it without end. Ending
  // at 0 lets the next round begin upright.
  const startRefBoxWobble = (): void => {
    const shake = withSequence(lean(-2.5), lean(2.5), lean(-1.5), lean(0));
    angle.set(withRepeat(withDelay(1400, shake), -1));
  };

  useEffect(() => {
    const shake = withSequence(lean(-2.5), lean(2.5), lean(-1.5), lean(0));
    angle.set(withRepeat(withDelay(1400, shake), -1));
    // The repeat doesn't run backwards: the arrows sink and fade, then jump back to the top.
    arrows.set(withRepeat(withTiming(1, { duration: 900 }), -1));
    // Both animations are endless, so they have to be stopped when the box goes away.
    return () => {
      cancelAnimation(angle);
      cancelAnimation(arrows);
    };
  }, [angle, arrows]);

  const drag = usePanGesture({
    testID: 'codeBoxDrag',
    onBegin: ({ absoluteY }) => {
      'worklet';
      // Taking off the present offset lets the box be caught on its way back without a jump. A
      // finger at 500 with the box at 40 gives 460; moving to 520 puts the box at 60.
      origin.set(absoluteY - offset.get());
    },
    onActivate: () => {
      'worklet';
      // Stops the wobble and sets the box upright, or it would go on shaking under the finger.
      cancelAnimation(angle);
      angle.set(0);
    },
    onUpdate: ({ absoluteY }) => {
      'worklet';
      // Keeps the box between its start and the target: pulling up leaves it at 0, pulling 300
      // down stops at 270.
      offset.set(Math.min(TRAVEL, Math.max(0, absoluteY - origin.get())));
    },
    onDeactivate: () => {
      'worklet';
      if (opensCodeBox(offset.get(), TRAVEL)) {
        offset.set(withTiming(TRAVEL, { duration: 150 }));
        rest.set(0);
        // Gesture callbacks are worklets on the UI thread, while `onOpen` belongs to the React
        // side and has to be called there. It doesn't wait for the 150 ms snap to end.
        scheduleOnRN(onOpen);
        return;
      }
      rest.set(withSpring(1));
      offset.set(
        withSpring(0, { mass: 1.1 }, (isFinished) => {
          // A spring broken off by a new pull ends with `isFinished` false, and then no wobble
          // starts under the finger.
          if (isFinished) scheduleOnRN(startRefBoxWobble);
        }),
      );
    },
  });

  // The shift comes before the turn. The other way round, the box would move along its tilted axis
  // instead of straight down.
  const box = useAnimatedStyle(() => ({
    transform: [{ translateY: offset.get() }, { rotate: `${angle.get()}deg` }],
  }));
  // At 135 of 270 points the hint is at half strength, at the target it is gone.
  const way = useAnimatedStyle(() => ({ opacity: rest.get() * (1 - offset.get() / TRAVEL) }));
  const falling = useAnimatedStyle(() => ({
    opacity: 1 - arrows.get(),
    transform: [{ translateY: arrows.get() * 26 }],
  }));
  // The target grows as the box comes nearer, up to 1.14 times its size.
  const target = useAnimatedStyle(() => ({ transform: [{ scale: 1 + (offset.get() / TRAVEL) * 0.14 }] }));

  // The box comes after target and hint and so passes over them. Its activate action calls
  // `onOpen` directly, for payers who can't drag.
  return (
    <View style={styles.place}>
      <Animated.View style={[styles.target, target]}>
        <View style={styles.bullseye} />
      </Animated.View>
      <Animated.View pointerEvents="none" style={[styles.way, way]}>
        <RoleText style={styles.hint}>Pull the box down to open it</RoleText>
        <Animated.View style={[styles.arrows, falling]}>
          <ChevronsDown color={COLORS.white60} size={40} />
        </Animated.View>
      </Animated.View>
      <GestureDetector gesture={drag}>
        <Animated.View
          accessibilityActions={[{ name: 'activate' }]}
          accessibilityLabel="Open the box with your code"
          accessibilityRole="button"
          accessible
          onAccessibilityAction={onOpen}
          style={[styles.box, box]}
          testID={REFERRAL_TEST_IDS.REFERRAL_DRAG_DOWN_VIEW}
        >
          <View style={styles.gift}>
            <KitImage source={REWARDS_IMAGES.gift} style={styles.giftIcon} />
          </View>
          <RoleText kind="note" style={styles.label}>
            Your referral code
          </RoleText>
          <RoleText kind="title" style={styles.code}>
            • • • • • •
          </RoleText>
        </Animated.View>
      </GestureDetector>
    </View>
  );
};

/**
 * The sizes are shared with the layout below, so box, target and way stay in line when one of them
 * changes.
 */
const BOX = { width: 302, height: 122 };
const TARGET = 160;

/**
 * The height runs from the top of the box to the foot of the target: 61 + 270 + 80 = 411, which
 * `CodeBoxScreen` has to leave room for. The target starts at 61 + 270 − 80 = 251, so its middle
 * is at 331, exactly `TRAVEL` below the middle of the resting box.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', height: BOX.height / 2 + TRAVEL + TARGET / 2 },
  box: {
    ...BOX,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingTop: 14,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: '#a98bff',
    backgroundColor: '#4a1fb0',
    cursor: 'pointer',
  },
  gift: {
    position: 'absolute',
    top: -32,
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: COLORS.white,
    borderRadius: 30,
    backgroundColor: '#2b1368',
  },
  giftIcon: { width: 34, height: 34 },
  label: { color: COLORS.white80 },
  code: { color: COLORS.white, letterSpacing: 2 },
  way: { position: 'absolute', top: BOX.height + 18, alignItems: 'center' },
  hint: { color: COLORS.white60, fontSize: scale(12) },
  arrows: { width: 50, height: 80, alignItems: 'center', marginTop: 4 },
  target: {
    position: 'absolute',
    top: BOX.height / 2 + TRAVEL - TARGET / 2,
    width: TARGET,
    height: TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: COLORS.white40,
    borderRadius: TARGET / 2,
  },
  bullseye: { width: 84, height: 84, borderRadius: 42, backgroundColor: COLORS.white20 },
});
