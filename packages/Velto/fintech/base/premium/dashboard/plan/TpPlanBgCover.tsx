/*
 * Draws a gradient border around its children with a second gradient as the background. The inner
 * one is absolutely positioned and comes first, so it takes no room and lies behind the children.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { GradientView } from '@tavreno/common/ui/surfaces/GradientView';
import { GRAD_COLORS, GRAD_COORDS } from '../dashboardGradients';

const BORDER = { colors: GRAD_COLORS.GRAD_4, start: GRAD_COORDS.COORD_5, end: GRAD_COORDS.COORD_6 };

/** The frame of the plan's card. */
export const TpPlanBgCover = ({ children }: { children: ReactNode }) => (
  <GradientView gradientProps={BORDER} style={styles.frame}>
    <Gradient
      colors={GRAD_COLORS.GRAD_5}
      end={GRAD_COORDS.COORD_8}
      start={GRAD_COORDS.COORD_7}
      style={styles.inside}
    />
    {children}
  </GradientView>
);

/**
 * The inner layer sits half a point inside the border, and its radius of 9 follows the frame's 10.
 */
const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderRadius: 10 },
  inside: { position: 'absolute', top: 0.5, right: 0.5, bottom: 0.5, left: 0.5, borderRadius: 9 },
});
