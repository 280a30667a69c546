/*
 * Wraps its children in a `PressArea` and animates their scale through one shared value. The press
 * area's own dimming is off, so the scale is the only sign of a press. Whether `onLongPress` was
 * given decides if press-out has a part in the animation.
 */
import type { ReactNode } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import type { PressAreaProps } from './PressArea';
import { PressArea } from './PressArea';

interface ScaleAnimateProps extends Pick<PressAreaProps, 'accessibilityLabel' | 'testID'> {
  scaleValue?: number;
  onPress?: () => void;
  onLongPress?: () => void;
  children?: ReactNode;
}

const SPRING = { damping: 5, stiffness: 40, mass: 1 };

/** Its children shrink under the finger and spring back: at once, or after the finger when they take long presses. */
export const ScaleAnimate = ({
  scaleValue = 0.92,
  onPress = EMPTY_STATE.METHOD,
  onLongPress,
  children,
  ...rest
}: ScaleAnimateProps) => {
  const scale = useSharedValue(1);
  const scaled = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));

  // With a long press it stays shrunk until `restore`. Without one the whole movement is queued
  // here: 70 ms down to 0.92, then a spring to 1, so even a quick tap shows it.
  const shrink = (): void => {
    scale.set(
      onLongPress
        ? withSpring(scaleValue, SPRING)
        : withSequence(withTiming(scaleValue, { duration: 70 }), withSpring(1, SPRING)),
    );
  };
  const restore = (): void => {
    if (onLongPress) scale.set(withSpring(1, SPRING));
  };

  return (
    <PressArea
      {...rest}
      activeOpacity={1}
      onLongPress={() => (onLongPress ?? onPress)()}
      onPress={() => onPress()}
      onPressIn={shrink}
      onPressOut={restore}
    >
      <Animated.View style={scaled}>{children}</Animated.View>
    </PressArea>
  );
};
