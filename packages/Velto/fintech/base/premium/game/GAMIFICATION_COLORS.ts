import type { GradientPair } from '@tavreno/common/ui/theme/gradient';

/** The colour runs of the card game. */
export const GAMIFICATION_COLORS = {
  /** Behind everything. */
  NIGHT: ['#2b114b', '#12051f'],
  /** Of a card that shows an offer. */
  FACE: ['#7a3bd1', '#3a1670'],
  /** Of the one that is rare. */
  RARE_FACE: ['#f955a3', '#731241'],
  /** The back of a card. */
  COLORS8: ['#5b2a9d', '#22093f'],
  /** The boxes that ask something. */
  COLORS9: ['#731241', '#2b114b'],
  /** Their main button. */
  COLORS10: ['#fbab60', '#f955a3'],
} as const satisfies Record<string, GradientPair>;
