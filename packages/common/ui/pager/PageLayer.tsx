import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { isIos } from '../../platform/platform';
import { getHeight, getWindowWith } from '../theme/dimensions';

interface PageLayerProps {
  /** It rises from below; what follows comes from the side. */
  isFirst: boolean;
  isFocused: boolean;
  isLeaving: boolean;
  /** It fades in its place. */
  isSheet?: boolean;
  onBack: () => void;
  /** It is out of sight. */
  onGone: () => void;
  testID: string;
  children: ReactNode;
}

const SLIDE = { duration: 260, easing: Easing.out(Easing.cubic) };
/** Only from so near the edge a finger pulls a page away. */
const EDGE = 32;
/** A page that was pulled away and stays after all comes back after so long. */
const PATIENCE = 600;

/** One page of the stack, with its way in and out. */
export const PageLayer = ({
  isFirst,
  isFocused,
  isLeaving,
  isSheet = false,
  onBack,
  onGone,
  testID,
  children,
}: PageLayerProps) => {
  const [isPulledAway, setPulledAway] = useState(false);
  const width = getWindowWith();
  const height = getHeight();
  /** 0 in its place, 1 out of sight. */
  const away = useSharedValue(1);
  /** How far the finger has pulled it. */
  const pulled = useSharedValue(0);

  const gone = useEffectEvent(onGone);
  useEffect(() => {
    const end = (): void => {
      if (isLeaving) gone();
    };
    away.set(
      withTiming(isLeaving ? 1 : 0, SLIDE, () => {
        'worklet';
        scheduleOnRN(end);
      }),
    );
  }, [isLeaving, away]);

  useEffect(() => {
    pulled.set(withTiming(isPulledAway ? width : 0, SLIDE));
    if (!isPulledAway || isLeaving) return undefined;
    const timer = setTimeout(() => setPulledAway(false), PATIENCE);
    return () => clearTimeout(timer);
  }, [isPulledAway, isLeaving, pulled, width]);

  const pullAway = (): void => {
    setPulledAway(true);
    onBack();
  };
  const pull = usePanGesture({
    enabled: isIos() && isFocused && !isSheet,
    hitSlop: { left: 0, width: EDGE },
    activeOffsetX: 10,
    failOffsetY: [-15, 15],
    testID: isFocused ? 'pageEdge' : undefined,
    onUpdate: ({ translationX }) => {
      'worklet';
      pulled.set(Math.max(0, translationX));
    },
    onDeactivate: ({ translationX, canceled }) => {
      'worklet';
      if (!canceled && translationX > width / 3) scheduleOnRN(pullAway);
      else pulled.set(withTiming(0, SLIDE));
    },
  });

  const place = useAnimatedStyle(() =>
    isSheet
      ? { opacity: 1 - away.get() }
      : {
          transform: [
            { translateX: pulled.get() + (isFirst ? 0 : away.get() * width) },
            { translateY: isFirst ? away.get() * height : 0 },
          ],
        },
  );

  return (
    <GestureDetector gesture={pull}>
      <Animated.View
        aria-hidden={!isFocused}
        pointerEvents={isFocused ? 'auto' : 'none'}
        style={[StyleSheet.absoluteFill, place]}
        testID={testID}
      >
        {children}
      </Animated.View>
    </GestureDetector>
  );
};
