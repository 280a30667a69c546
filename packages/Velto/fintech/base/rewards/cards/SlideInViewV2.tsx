/*
 * Holds its child a full screen height below its place, and slides it up when the parent calls
 * startAnimation through the ref.
 */
import { useImperativeHandle, type ReactElement, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';

/**
 * Read once, when the module loads, so a later change of the window's height isn't followed.
 */
const BENEATH = getHeight();

export interface SlideInHandle {
  startAnimation: (duration: number) => void;
}

interface SlideInViewV2Props {
  ref?: Ref<SlideInHandle>;
  style?: StyleProp<ViewStyle>;
  children: ReactElement;
}

/** Waits beneath the screen until it is asked to come. */
export const SlideInViewV2 = ({ ref, style, children }: SlideInViewV2Props) => {
  const offset = useSharedValue(BENEATH);
  // The duration is in milliseconds. A call after the arrival moves nothing, since the offset is
  // already 0.
  useImperativeHandle(
    ref,
    () => ({ startAnimation: (duration) => offset.set(withTiming(0, { duration })) }),
    [offset],
  );
  const slid = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return <Animated.View style={[slid, style]}>{children}</Animated.View>;
};
