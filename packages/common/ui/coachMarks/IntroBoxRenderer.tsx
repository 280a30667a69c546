/*
 * Draws a coach mark in two passes. The first lays the box out unseen, and `onLayout` reports its
 * size to the context, which answers with the pointer's place. Only then do the box and the copy
 * of the target fade in, and they fade out again once the context says that it is closing. Shared
 * values drive all motion, so no frame of it needs a render.
 */
import type { ReactNode } from 'react';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import { PressTarget } from '../buttons/PressTarget';
import { CloseArea } from '../sheets/CloseArea';
import { COLORS } from '../theme/COLORS';
import { BOX_BORDER_RADIUS, POINTER_HEIGHT, POINTER_Y_OFFSET, SIDE_SPACE } from './introBoxGeometry';
import { IntroBoxPointerBox } from './IntroBoxPointerBox';
import type { IntroBoxEntry } from './introBoxRegistry';
import type { IntroBoxContext } from './IntroductionBoxContext';

interface IntroBoxRendererProps {
  /** What the box says. */
  children: ReactNode;
  intoBoxCtx: IntroBoxContext;
  /** The target with its measures. */
  boxName: IntroBoxEntry;
  /** The user has seen enough. */
  onClose: () => void;
  /** The box has appeared. */
  onAnimationFinish?: () => void;
  introBoxViewStyle?: StyleProp<ViewStyle>;
  pointerStyle?: StyleProp<ViewStyle>;
  targetBoxViewStyle?: StyleProp<ViewStyle>;
}

const FADE = { duration: 300, easing: Easing.linear };
const SWELL = { duration: 2000, easing: Easing.out(Easing.quad) };
const BOB = { duration: 1000, easing: Easing.out(Easing.linear) };

/** One coach mark: the target once more, in a ring that pulses, and the box that points at it. */
export const IntroBoxRenderer = ({
  children,
  intoBoxCtx,
  boxName: { name, instance, targetLayout, pointerLayoutInfo },
  onClose,
  onAnimationFinish = EMPTY_STATE.METHOD,
  introBoxViewStyle,
  pointerStyle,
  targetBoxViewStyle,
}: IntroBoxRendererProps) => {
  const box = useSharedValue(0);
  const bob = useSharedValue(0);
  const ring = useSharedValue(0);
  const target = useSharedValue(0);
  // Without a place yet, these defaults only serve the unseen first pass.
  const { direction = '+', boxY = 0, pointerX = 0 } = pointerLayoutInfo ?? {};
  // With '+' the box hangs below its target and the pointer sits on its top edge; with '-' both
  // are turned around, and so is the bobbing.
  const side = direction === '+' ? 1 : -1;
  const isShown = pointerLayoutInfo !== undefined && !intoBoxCtx.isClosing();

  useEffect(() => {
    const to = isShown ? 1 : 0;
    target.set(withTiming(to, FADE));
    box.set(
      withTiming(to, FADE, (finished) => {
        'worklet';
        // The callback runs on the UI thread, so the call must be scheduled back. `finished` is
        // false when another animation cut this one short, and a fade to 0 isn't reported at all.
        if (finished && to === 1) scheduleOnRN(onAnimationFinish);
      }),
    );
  }, [isShown, box, target, onAnimationFinish]);

  // Both repeat without end. The ring starts each round afresh from 0, while the bobbing reverses,
  // so the box glides back instead of jumping.
  useEffect(() => {
    ring.set(withRepeat(withTiming(1, SWELL), -1, false));
    bob.set(withRepeat(withTiming(1, BOB), -1, true));
  }, [ring, bob]);

  // Opacity and scale don't change the layout, so the box is measured at full size even while it
  // is scaled to 0.
  const boxMoves = useAnimatedStyle(() => ({
    opacity: box.get(),
    transform: [
      { translateY: side * interpolate(bob.get(), [0, 1], [POINTER_Y_OFFSET, POINTER_HEIGHT]) },
      { scale: interpolate(box.get(), [0, 1], [0, 1], Extrapolation.CLAMP) },
    ],
  }));
  // The ring fades as it grows: halfway, at 0.5, it has half of the target's opacity and a scale
  // of 1.165. Multiplying by `target` hides it along with the copy.
  const ringSwells = useAnimatedStyle(() => ({
    opacity: target.get() * interpolate(ring.get(), [0, 1], [1, 0], Extrapolation.CLAMP),
    transform: [{ scale: interpolate(ring.get(), [0, 1], [1, 1.33], Extrapolation.CLAMP) }],
  }));
  const targetShows = useAnimatedStyle(() => ({ opacity: target.get() }));

  // This has to stay below the hooks, which must run in the same order on each render.
  if (!targetLayout) return null;
  const { x: left, y: top, width, height } = targetLayout;
  return (
    // A tap anywhere closes it, also one on the text.
    <PressTarget accessible={false} style={StyleSheet.absoluteFill} onPress={onClose}>
      <View pointerEvents="none" style={{ position: 'absolute', left, top, width, height }}>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            styles.ring,
            { borderRadius: Math.min(width, height) / 2 },
            ringSwells,
          ]}
        />
        <Animated.View style={[StyleSheet.absoluteFill, targetBoxViewStyle, targetShows]}>
          {instance.renderCopy?.()}
        </Animated.View>
      </View>
      <CloseArea onPress={onClose} />
      <IntroBoxPointerBox
        boxWrapperStyle={[styles.speech, introBoxViewStyle]}
        pointerStyle={pointerStyle}
        pointerWrapperStyle={[{ left: pointerX }, direction === '+' ? styles.above : styles.beneath]}
        style={[styles.box, { top: boxY }, boxMoves]}
        onLayout={({ nativeEvent: { layout } }) =>
          intoBoxCtx.boxMeasured(name, { width: layout.width, height: layout.height })
        }
      >
        {children}
      </IntroBoxPointerBox>
    </PressTarget>
  );
};

/**
 * Left and right are both fixed, so the box's width follows the screen and its content decides
 * only the height.
 */
const styles = StyleSheet.create({
  box: { position: 'absolute', left: SIDE_SPACE, right: SIDE_SPACE },
  speech: { backgroundColor: COLORS.introBoxGray, borderRadius: BOX_BORDER_RADIUS, overflow: 'hidden' },
  ring: { backgroundColor: COLORS.white01 },
  above: { top: -POINTER_HEIGHT },
  beneath: { bottom: -POINTER_HEIGHT, transform: [{ rotate: '180deg' }] },
});
