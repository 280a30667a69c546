/*
 * Wraps its children in a rounded card made of two gradients, one for the border and one for the
 * padded inside.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { GradientView } from '@tavreno/common/ui/surfaces/GradientView';
import { GRAD_COLORS, GRAD_COORDS } from '../dashboard/dashboardGradients';

interface TpRmFrameProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Changes the direction of the border’s gradient; its colours stay the same.
   */
  borderVariant?: 'A' | 'B';
}

/**
 * Spread into `gradientProps`, so the keys must be the names that a gradient takes.
 */
const BORDERS = {
  A: { start: GRAD_COORDS.COORD_11, end: GRAD_COORDS.COORD_12 },
  B: { start: GRAD_COORDS.COORD_13, end: GRAD_COORDS.COORD_14 },
} as const;

/** Around all that the dashboard says of a manager. */
export const TpRmFrame = ({ children, style, borderVariant = 'A' }: TpRmFrameProps) => (
  <GradientView
    gradientProps={{ colors: GRAD_COLORS.GRAD_7, ...BORDERS[borderVariant] }}
    style={[styles.frame, style]}
  >
    <Gradient
      colors={GRAD_COLORS.GRAD_8}
      end={GRAD_COORDS.COORD_16}
      start={GRAD_COORDS.COORD_15}
      style={styles.inside}
    >
      {children}
    </Gradient>
  </GradientView>
);

/**
 * The inner radius is the outer one less the border, 16 − 1 = 15, so both curves run parallel.
 */
const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderRadius: 16 },
  inside: { padding: 16, borderRadius: 15 },
});
