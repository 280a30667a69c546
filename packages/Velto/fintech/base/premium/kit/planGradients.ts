import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import type { GradientPair, GradientPoint } from '@tavreno/common/ui/theme/gradient';

/** The colour runs of the plan's pages. */
export const GRADIENT_COLORS = {
  /** Behind a plan's picture. */
  CARD_COLORS: ['rgba(255, 255, 255, 0.24)', 'rgba(255, 255, 255, 0.04)'],
  /** Behind a price. */
  COLOR_LAYER: ['rgba(255, 255, 255, 0.12)', 'rgba(255, 255, 255, 0.04)'],
  /** Of the popular and of the recommended plan's tag. */
  COLOR_1: [COLORS.rajah, COLORS.royalPink],
  /** Of the tag that promises the money back, and of the lines on it. */
  COLOR_2: ['#1f9d74', '#0f5e54'],
  COLOR_3: ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.6)'],
  /** Two layers behind the title of a row that compares plans. */
  COLOR_8: ['rgba(244, 49, 147, 0.28)', 'rgba(244, 49, 147, 0)'],
  COLOR_13: ['rgba(255, 255, 255, 0.08)', 'rgba(255, 255, 255, 0)'],
  /** Of the chosen plan: its head, and its column beneath. */
  COLOR_9: ['rgba(244, 49, 147, 0.55)', 'rgba(115, 18, 65, 0.4)'],
  COLOR_10: ['rgba(251, 171, 96, 0.35)', 'rgba(251, 171, 96, 0)'],
  COLOR_11: ['rgba(115, 18, 65, 0.4)', 'rgba(115, 18, 65, 0.12)'],
  /** Of every second plan's head. */
  COLOR_12: ['rgba(255, 255, 255, 0.08)', 'rgba(255, 255, 255, 0.02)'],
  TESTIMONIALS1: ['rgba(255, 255, 255, 0.14)', 'rgba(255, 255, 255, 0.05)'],
} as const satisfies Record<string, GradientPair>;

export const COLUMN_GRADIENT = {
  /** Behind what a price is made of. */
  GST_COLOS: ['rgba(255, 255, 255, 0.1)', 'rgba(255, 255, 255, 0.04)'],
  /** Of a tag on a row that compares plans. */
  COLORS3: [COLORS.royalPink, COLORS.pansyPurple],
  /** Of the sheets about a plan. */
  MODAL_COLORS: [COLORS.pansyPurple, COLORS.russianViolet],
} as const satisfies Record<string, GradientPair>;

const at = (x: number, y: number): GradientPoint => ({ x, y });

/** Where colour runs begin and end. */
export const GRADIENT_CONST = {
  XY_00: at(0, 0),
  XY_10: at(1, 0),
  XY_11: at(1, 1),
  XY_05: at(0.5, 0),
  XY_15: at(0.5, 1),
  XY_030: at(0.3, 0),
  XY_109: at(1, 0.9),
  XY_03_03: at(0.3, 0.3),
  XY_0505: at(0.5, 0.5),
  XY_05_1: at(0.5, 1),
  XY_02_1: at(0.2, 1),
  XY_034_087: at(0.34, 0.87),
  XY_0151: at(0.15, 1),
  XY_091: at(0.9, 1),
} as const;
