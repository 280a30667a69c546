/*
 * Frames its children with a gradient border. The border is a gradient box whose padding of 1 lets
 * a thin edge show around the opaque panel.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { GRADIENT_COLORS, GRADIENT_CONST } from '../kit/planGradients';

/** The frame of what others say. */
export const PraiseCard = ({ children }: { children: ReactNode }) => (
  <Gradient
    colors={GRADIENT_COLORS.TESTIMONIALS1}
    end={GRADIENT_CONST.XY_034_087}
    start={GRADIENT_CONST.XY_00}
    style={styles.frame}
  >
    <View style={styles.panel}>{children}</View>
  </Gradient>
);

/**
 * The inner radius is the outer one less the padding, 16 - 1 = 15, so the edge keeps an even width
 * around the corners.
 */
const styles = StyleSheet.create({
  frame: { width: scale(256), padding: 1, borderRadius: 16 },
  panel: { flex: 1, gap: 12, padding: 16, borderRadius: 15, backgroundColor: COLORS.violet1d },
});
