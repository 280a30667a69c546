/*
 * Wraps a scroll view in a pan gesture, so that pulling down from the top moves the content along
 * and, past a threshold, closes its container. Scrolling writes the offset to a shared value, and
 * the pan reads it once at its start to decide whether this touch counts as a pull. The gesture's
 * callbacks run as worklets on the UI thread, so `closeModal` has to be scheduled back to the
 * JavaScript thread.
 */
import type { ReactNode, Ref } from 'react';
import type { ScrollViewProps } from 'react-native';
import { ScrollView, StyleSheet } from 'react-native';
import {
  GestureDetector,
  useNativeGesture,
  usePanGesture,
  useSimultaneousGestures,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface PullToCloseScrollViewProps extends Pick<
  ScrollViewProps,
  'bounces' | 'alwaysBounceVertical' | 'style' | 'contentContainerStyle'
> {
  ref?: Ref<ScrollView>;
  /** Who pulls the content down from its top far enough closes what it lies in. */
  useThresholdToClose?: boolean;
  closeModal: () => void;
  children: ReactNode;
}

/**
 * The pull has to exceed this: 100 springs back, 101 closes.
 */
const THRESHOLD = 100;
/**
 * The pan starts after 15 downwards and gives up after 15 to either side, so taps and sideways
 * swipes stay with the content.
 */
const SLACK = 15;
const SETTLE = { duration: 200 };

/** A sheet's content. It scrolls, and where it can't scroll up any further it closes the sheet. */
export const PullToCloseScrollView = ({
  ref,
  useThresholdToClose = false,
  closeModal,
  bounces = false,
  alwaysBounceVertical = false,
  style,
  contentContainerStyle,
  children,
}: PullToCloseScrollViewProps) => {
  const offset = useSharedValue(0);
  const isAtTop = useSharedValue(true);
  const pulled = useSharedValue(0);
  const scroll = useNativeGesture({});
  const pull = usePanGesture({
    enabled: useThresholdToClose,
    activeOffsetY: SLACK,
    failOffsetX: [-SLACK, SLACK],
    testID: 'pullToClose',
    // Decided once for each touch. Content that was scrolled at the start can reach its top during
    // the same touch without the sheet beginning to move.
    onBegin: () => {
      'worklet';
      isAtTop.set(offset.get() <= 0);
    },
    // Never below 0, so pushing up doesn't lift the content above its place.
    onUpdate: ({ translationY }) => {
      'worklet';
      if (isAtTop.get()) pulled.set(Math.max(0, translationY));
    },
    // A cancelled gesture doesn't close, however far it went. The content glides back in each
    // case, also while the sheet is closing.
    onDeactivate: ({ translationY, canceled }) => {
      'worklet';
      if (isAtTop.get() && !canceled && translationY > THRESHOLD) scheduleOnRN(closeModal);
      pulled.set(withTiming(0, SETTLE));
    },
  });
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: pulled.get() }] }));

  // Both gestures have to run at once; otherwise the pan and the native scrolling would shut each
  // other out.
  return (
    <GestureDetector gesture={useSimultaneousGestures(pull, scroll)}>
      <Animated.View style={[styles.shrinks, moved]}>
        <ScrollView
          ref={ref}
          alwaysBounceVertical={alwaysBounceVertical}
          bounces={bounces}
          contentContainerStyle={contentContainerStyle}
          keyboardShouldPersistTaps="handled"
          onScroll={({ nativeEvent }) => offset.set(nativeEvent.contentOffset.y)}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          style={style}
        >
          {children}
        </ScrollView>
      </Animated.View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({ shrinks: { flexShrink: 1 } });
