/*
 * Holds shared gradient settings: corner points as fractions of a view's width and height, and the
 * colours LinearGradientView falls back on.
 */
import type { GradientPoint } from '../theme/gradient';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';

/** The corners of a view. */
export const GradientPositionConstants = {
  XY_00: { x: 0, y: 0 },
  XY_10: { x: 1, y: 0 },
  XY_01: { x: 0, y: 1 },
  XY_11: { x: 1, y: 1 },
} as const satisfies Record<string, GradientPoint>;

export const Constants = { colors: [VELTO_COLORS.black08, VELTO_COLORS.black50] } as const;
