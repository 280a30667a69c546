/*
 * Turns an icon by an angle held in a Reanimated shared value, so the motion needs no React
 * renders.
 */
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

interface RotatingStatusIconProps {
  icon: ReactNode;
  isRotating: boolean;
  iconStyle?: StyleProp<ViewStyle>;
}

const ROUND = { duration: 700, easing: Easing.linear };

/** Turns for as long as something is under way. */
export const RotatingStatusIcon = ({ icon, isRotating, iconStyle }: RotatingStatusIconProps) => {
  const degrees = useSharedValue(0);
  useEffect(() => {
    // 360 degrees look the same as 0, so each repeat joins on without a jump, and -1 repeats
    // without end. Assigning the timing to 0 replaces that endless turn.
    degrees.set(isRotating ? withRepeat(withTiming(360, ROUND), -1) : withTiming(0));
  }, [degrees, isRotating]);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.get()}deg` }] }));
  return <Animated.View style={[styles.icon, iconStyle, turned]}>{icon}</Animated.View>;
};

const styles = StyleSheet.create({ icon: { width: 20, height: 20 } });
