/*
 * Lays a faint tint behind its children, in a box whose size and padding come from the caller's
 * style.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '../../ui/surfaces/Gradient';
import { COLORS } from '../../ui/theme/COLORS';

/**
 * Both ends are the same colour, so the gradient is flat.
 */
export const GRAD_1 = [COLORS.violet1d, COLORS.violet1d] as const;

interface TimerGradientBackgroundProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A hint of colour behind a countdown. */
export const TimerGradientBackground = ({ children, style }: TimerGradientBackgroundProps) => (
  <View style={style}>
    <Gradient colors={GRAD_1} style={styles.layer} />
    {children}
  </View>
);

/**
 * Lies outside the layout's flow, and its opacity doesn't reach the children.
 */
const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, opacity: 0.1 } });
