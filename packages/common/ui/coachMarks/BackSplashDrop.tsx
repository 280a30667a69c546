/*
 * Lays a dark gradient over half of the screen and fades it in and out through a handle rather
 * than props. Opening and closing each start the fade and return a promise, so a caller can wait
 * before its next move. It starts out invisible.
 */
import type { Ref } from 'react';
import { useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { delayedPromise } from '../../shared/utilities/selfClearTimeout';
import { Gradient } from '../surfaces/Gradient';

export interface BackSplashDropHandle {
  open: () => Promise<void>;
  close: () => Promise<void>;
}

interface BackSplashDropProps {
  ref?: Ref<BackSplashDropHandle>;
  /** Darkens the lower half in place of the upper one. */
  isRotate: boolean;
}

const FADE = { duration: 300, easing: Easing.linear };

/** Dark at one end of the screen, clear from its middle on. */
export const BackSplashDrop = ({ ref, isRotate }: BackSplashDropProps) => {
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useImperativeHandle(
    ref,
    () => ({
      // The promise doesn't listen to the animation: its 300 has to be kept equal to the duration
      // in `FADE` by hand.
      open: () => {
        opacity.set(withTiming(1, FADE));
        return delayedPromise(300);
      },
      // Waits 100 longer than the fade takes.
      close: () => {
        opacity.set(withTiming(0, FADE));
        return delayedPromise(400);
      },
    }),
    [opacity],
  );

  // Touches pass through to what lies beneath, even while it is dark. The turned layer fills its
  // parent, so half a turn moves the dark half from the top to the bottom.
  return (
    <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, isRotate && styles.rotated, fade]}>
      <Gradient
        colors={['rgba(0,0,0,.9)', 'rgba(0,0,0,0)']}
        end={{ x: 0.5, y: 1 }}
        start={{ x: 0.5, y: 0 }}
        style={styles.dark}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  rotated: { transform: [{ rotate: '180deg' }] },
  dark: { height: '50%' },
});
