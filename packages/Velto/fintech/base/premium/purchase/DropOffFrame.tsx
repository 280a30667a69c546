/*
 * Wraps a sheet's content in a gradient panel with rounded top corners.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { COLUMN_GRADIENT } from '../kit/planGradients';

/** Leaves room for the face that looks over its edge. */
export const DropOffFrame = ({ children }: { children: ReactNode }) => (
  <Gradient colors={COLUMN_GRADIENT.MODAL_COLORS} style={styles.frame}>
    {children}
  </Gradient>
);

/**
 * Hidden overflow clips children at the edge, so whatever overlaps the top must be drawn outside
 * this frame. Shrinking lets tall content fit a height-limited parent.
 */
const styles = StyleSheet.create({
  frame: {
    width: '100%',
    flexShrink: 1,
    paddingTop: 58,
    paddingHorizontal: 24,
    paddingBottom: 24,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    overflow: 'hidden',
  },
});
