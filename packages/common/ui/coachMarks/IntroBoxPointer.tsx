/*
 * Makes a triangle from a turned square of which the frame shows only the upper part.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../theme/COLORS';
import { DIAGONAL_SIZE, POINTER_HEIGHT, TRIANGLE_SIZE } from './introBoxGeometry';

interface IntroBoxPointerProps {
  /** Of the frame that cuts the square in half. */
  style?: StyleProp<ViewStyle>;
  pointerStyle?: StyleProp<ViewStyle>;
}

/** A triangle that points up. */
export const IntroBoxPointer = ({ style, pointerStyle }: IntroBoxPointerProps) => (
  <View style={[styles.frame, style]}>
    <View style={[styles.square, pointerStyle]} />
  </View>
);

/**
 * `translateY` comes before `rotate`, so the square moves straight down and not along its turned
 * side. The rounded top right corner becomes the tip.
 */
const styles = StyleSheet.create({
  frame: { width: DIAGONAL_SIZE, height: POINTER_HEIGHT, alignItems: 'center', overflow: 'hidden' },
  square: {
    width: TRIANGLE_SIZE,
    height: TRIANGLE_SIZE,
    borderTopRightRadius: 4,
    backgroundColor: COLORS.introBoxGray,
    transform: [{ translateY: (DIAGONAL_SIZE - TRIANGLE_SIZE) / 2 }, { rotate: '-45deg' }],
  },
});
