/*
 * Draws the gradient card that the shop's sections and plan cards are laid on. Only the border
 * gradient depends on whether the card is active; the fill stays the same.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { BackgroundWrapper } from '@tavreno/common/ui/surfaces/BackgroundWrapper';
import { GradientPositionConstants } from '@tavreno/common/ui/surfaces/GradientPositionConstants';
import { GRAD_COLORS, gradientCoords } from '@tavreno/common/ui/theme/tokens/GRAD_COLORS';

interface TpProductBgProps {
  /** With the border of what is chosen. */
  isActive?: boolean;
  /**
   * Goes to the outer border layer, after the default border, so it can set margins or override
   * the border but does not reach the content plane.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The plane of the shop's cards. */
export const TpProductBg = ({ isActive = false, style, children }: TpProductBgProps) => (
  <BackgroundWrapper
    borderColors={isActive ? GRAD_COLORS.mediumImpactBorderGradient2 : GRAD_COLORS.tpProductBorderGradient}
    borderGradientStart={GradientPositionConstants.XY_00}
    borderGradientStartEnd={GradientPositionConstants.XY_11}
    borderStyles={[styles.border, style]}
    contentGradientColors={GRAD_COLORS.tpProductBgGradient}
    contentGradientEnd={gradientCoords.coord3.end}
    contentGradientStart={gradientCoords.coord3.start}
    contentStyle={styles.plane}
  >
    {children}
  </BackgroundWrapper>
);

/**
 * The plane's radius is the border's 16 less its width of 1, so the inner corners follow the outer
 * ones. Clipping keeps children inside the rounded shape.
 */
const styles = StyleSheet.create({
  border: { borderWidth: 1, borderRadius: 16 },
  plane: { borderRadius: 15, overflow: 'hidden' },
});
