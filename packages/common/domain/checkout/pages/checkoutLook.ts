import { COLORS } from '../../../ui/theme/COLORS';

export const FONT_SIZE = 14;

/** Of the pages' own header. */
export const GRAD_COLORS = { COLOR_1: [COLORS.purple, COLORS.darkPurple] } as const;
export const GRAD_COORDS = { GRAD_1: { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } } } as const;

export const checkoutColors = {
  alizarinCrimson: '#E61F2E',
  /** Notices that the payer should read. */
  gold: '#B8860B',
  paleYellow: '#FFF9E6',
  yellow: '#F3D98B',
} as const;
