/*
 * Derives the size of the coin card and the flight paths of its particles from the window's width
 * and a fixed height, and holds the card's colours for a dark and a light theme. The numbers are
 * worked out once, when the module loads.
 */
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import type { REWARD_CARD_IMAGES } from './REWARD_CARD_IMAGES';

// The coin card

export const CARD_WIDTH = WINDOW_WIDTH - 48;
/**
 * `scrollCoordsOf` takes half of this as the folded card, so a new height moves its scroll targets
 * too.
 */
export const CARD_HT = 230;
export const CASHBACK_SIZE = scale(94);
export const PARTICLE_SIZE = 13;
/**
 * With a window 360 wide the card is 312, and the particles start at x 156, y 57.5.
 */
export const INITIAL_COORDS = { x: CARD_WIDTH / 2, y: CARD_HT / 4 } as const;

/** A bit that flies from the coin: where it is at the start, halfway and at the end, in the card. */
export interface ParticleCell {
  readonly image: keyof typeof REWARD_CARD_IMAGES;
  readonly x1: number;
  readonly y1: number;
  readonly x2: number;
  readonly y2: number;
  readonly x3: number;
  readonly y3: number;
  readonly size?: number;
}

const W = CARD_WIDTH;
const H = CARD_HT;
const P = PARTICLE_SIZE;
/**
 * 230 / 2 - 10 = 105: the lower particles end above this height, the purple one at 105 - (10 + 13)
 * = 82.
 */
const M = H / 2 - 10;
const SMALL = P - 5;
const START = { x1: INITIAL_COORDS.x, y1: INITIAL_COORDS.y };

export const PARTICLE_CELLS: readonly ParticleCell[] = [
  { ...START, image: 'getPinkParticle', x2: 0.2 * W, x3: 0.3 * W - P, y2: 0.05 * H, y3: 5, size: SMALL },
  { ...START, image: 'getOrangeSParticle', x2: 0.11 * W, x3: 2, y2: 0.21 * H, y3: 5 },
  { ...START, image: 'getGreenLTriangleParticle', x2: 0.18 * W, x3: 8, y2: 0.35 * H, y3: M - (9 + P) },
  {
    ...START,
    image: 'getLightOrangeParticle',
    x2: 0.84 * W,
    x3: W - (6 + P),
    y2: 0.09 * H,
    y3: 6,
    size: SMALL,
  },
  {
    ...START,
    image: 'getPurpleParticle',
    x2: 0.71 * W,
    x3: W - (5 + P),
    y2: 0.3 * H,
    y3: M - (10 + P),
    size: SMALL,
  },
  { ...START, image: 'getGreenRTriangleParticle', x2: 0.75 * W, x3: 0.7 * W, y2: 0.55 * H, y3: M - (5 + P) },
];

/**
 * The mask colours are null in the light theme, so a reader has to allow for that.
 */
export const THEME_COLOR = {
  DARK: {
    title_color: COLORS.white,
    sub_title_color: COLORS.warmGrey,
    gold_mask_view_color: [COLORS.white01, COLORS.white01, COLORS.lightGolden],
    bgColor: COLORS.tavrenoCoinDarkBg,
  },
  LIGHT: {
    title_color: COLORS.black2,
    sub_title_color: COLORS.gray40,
    gold_mask_view_color: null,
    bgColor: COLORS.tavrenoCoinLightBg,
  },
} as const;
