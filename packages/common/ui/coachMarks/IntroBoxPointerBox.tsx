/*
 * Joins a box and its pointer in one animated view, so that they move and fade together. The
 * pointer is positioned absolutely: it adds nothing to the size that `onLayout` reports, and
 * `pointerWrapperStyle` has to say at which edge it sits.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { IntroBoxPointer } from './IntroBoxPointer';

interface IntroBoxPointerBoxProps extends Pick<ComponentProps<typeof Animated.View>, 'style' | 'onLayout'> {
  boxWrapperStyle?: StyleProp<ViewStyle>;
  pointerWrapperStyle?: StyleProp<ViewStyle>;
  pointerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const IntroBoxPointerBox = ({
  boxWrapperStyle,
  pointerWrapperStyle,
  pointerStyle,
  children,
  ...rest
}: IntroBoxPointerBoxProps) => (
  <Animated.View {...rest}>
    <View style={boxWrapperStyle}>{children}</View>
    <IntroBoxPointer pointerStyle={pointerStyle} style={[styles.pointer, pointerWrapperStyle]} />
  </Animated.View>
);

const styles = StyleSheet.create({ pointer: { position: 'absolute' } });
