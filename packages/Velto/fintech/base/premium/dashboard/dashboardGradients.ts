import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import type { GradientPair, GradientPoint } from '@tavreno/common/ui/theme/gradient';

/** The colour runs of the dashboard. */
export const GRAD_COLORS = {
  GRAD_1: ['rgba(255, 255, 255, 0.04)', COLORS.white20],
  GRAD_2: [COLORS.rajah, COLORS.pink93],
  GRAD_3: [COLORS.pansyPurple, COLORS.russianViolet],
  GRAD_4: ['rgba(230, 134, 180, 0.6)', 'rgba(168, 51, 107, 0.12)'],
  GRAD_5: ['rgba(145, 31, 85, 1)', 'rgba(168, 51, 107, 0.22)'],
  GRAD_6: ['#A8336B', 'rgba(168, 51, 107, 0)'],
  GRAD_7: ['rgba(230, 134, 180, 1)', 'rgba(168, 51, 107, 0.12)'],
  GRAD_8: ['rgba(47, 14, 45, 1)', 'rgba(47, 14, 45, 0)'],
  GRAD_9: ['#F955A3', 'rgba(249, 85, 163, 0)'],
  GRAD_10: ['#2F0E2D', 'rgba(47, 14, 45, 0)'],
  GRAD_11: ['#FFFDFE', 'rgba(255, 253, 254, 0)'],
  GRAD_12: ['rgba(47, 14, 45, 0)', 'rgba(47, 14, 45, 1)'],
} as const satisfies Record<string, GradientPair>;

const at = (x: number, y: number): GradientPoint => ({ x, y });

/** Where they begin and end: an odd point and the even one after it belong together. */
export const GRAD_COORDS = {
  // Buttons
  COORD_1: at(0, 0),
  COORD_2: at(1, 0.6),
  // The page
  COORD_3: at(-0.65455, -0.129221035),
  COORD_4: at(0.6136861, -0.2702136),
  // The plan's card: its border, then what is inside
  COORD_5: at(0.1, -0.1),
  COORD_6: at(0.9, 1.1),
  COORD_7: at(0, 0),
  COORD_8: at(0.9, 1.2),
  // The ring around a picture
  COORD_9: at(0.5, 0),
  COORD_10: at(0.5, 1),
  // The border of a card, from its left or from its right
  COORD_11: at(0, 0),
  COORD_12: at(1, 1),
  COORD_13: at(1, 0),
  COORD_14: at(0, 1),
  // What is inside of it
  COORD_15: at(0.5, 0),
  COORD_16: at(0.5, 1.4),
  // A home's card
  COORD_17: at(0, 0),
  COORD_18: at(1, 1.2),
  COORD_19: at(0.5, 0),
  COORD_20: at(0.5, 1),
  // Behind the upgrades
  COORD_21: at(0.2, 0),
  COORD_22: at(0.8, 1),
  COORD_23: at(0.42, 0.1),
  COORD_24: at(0.5, 1),
} as const;
