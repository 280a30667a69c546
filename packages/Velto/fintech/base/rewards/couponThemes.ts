/*
 * Holds the fixed texts of the reward pages and the colour themes of coupon cards. A card asks
 * `getCouponTheme` for its look; the answer names its corner picture by a key of `COUPON_CORNERS`
 * rather than holding the picture itself. Nothing here keeps state, so the same position and
 * expiry give the same theme.
 */
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

/** The texts of coupons and of the rewards page. */
export const constants = {
  COUPON_TYPES: { ACTIVE: 'ACTIVE', EXPIRED: 'EXPIRED' },
  USE_COUPON: 'Expiring on ',
  USE_COUPON_EXPIRED: 'Expired on ',
  HOW_WORKS: 'How to redeem?',
  EXPIRED: 'Expired',
  OFFER_TYPE_EXCLUSIVE: 'EXCLUSIVE',
  OFFER_TYPE_NORMAL: 'NORMAL',
  COPY: 'Copy',
  COPIED: 'Code Copied',
  DETAILS: 'Fine Print',
  TITLE_MY_REWARDS: 'My Rewards',
  TITLE_USER_REWARDS: 'Your Rewards',
  CTA_ALL_REWARDS: 'See all my rewards',
  CTA_MY_REWARDS: 'See all rewards',
  JACKPOT: 'JACKPOT',
} as const;

/**
 * Each `require` sits in a function and so runs only when that function is called. The paths must
 * stay literal strings, since Metro resolves them while bundling.
 */
export const COUPON_CORNERS = imageRegistry({
  cornerYellow: () => require('../assets/img/rentPay/corner_yellow.webp'),
  cornerGreen: () => require('../assets/img/rentPay/corner_green.webp'),
  cornerPink: () => require('../assets/img/rentPay/corner_pink.webp'),
  cornerViolet: () => require('../assets/img/rentPay/corner_violet.webp'),
  cornerGrey: () => require('../assets/img/rentPay/corner_grey.webp'),
});

export interface CouponTheme {
  readonly gradient: readonly [string, string];
  readonly corner: keyof typeof COUPON_CORNERS;
  readonly ctaColor: string;
  readonly shadow?: {
    readonly shadowColor: string;
    readonly shadowOffset: { width: number; height: number };
  };
}

const shadow = (shadowColor: string): CouponTheme['shadow'] => ({
  shadowColor,
  shadowOffset: { width: 0, height: 2 },
});

/**
 * The order matters: a coupon's position picks its theme, so inserting or moving an entry
 * recolours the coupons after it.
 */
export const couponThemes: readonly CouponTheme[] = [
  {
    gradient: ['#ffe2a2', '#ffd573'],
    corner: 'cornerYellow',
    ctaColor: '#fff4dc',
    shadow: shadow('#f8b659'),
  },
  { gradient: ['#64dfad', '#46bd8a'], corner: 'cornerGreen', ctaColor: '#cdf9e6', shadow: shadow('#3dbc88') },
  { gradient: ['#f18dc1', '#ef68a7'], corner: 'cornerPink', ctaColor: '#f9d7ea', shadow: shadow('#f24f9c') },
  {
    gradient: ['#ba8bfe', '#7243b9'],
    corner: 'cornerViolet',
    ctaColor: '#d9d7f9',
    shadow: shadow('#7540be'),
  },
];

export const themeExpired: CouponTheme = {
  gradient: ['#9c9c9c', '#9c9c9c'],
  corner: 'cornerGrey',
  ctaColor: COLORS.white80,
};

/**
 * The themes repeat through the remainder: with four of them, index 5 gives 5 % 4 = 1, the green
 * one. An expired coupon skips the lookup and goes grey, as does an index that finds no theme,
 * such as -1.
 */
export const getCouponTheme = (isExpired: boolean, index: number): CouponTheme =>
  (isExpired ? undefined : couponThemes[index % couponThemes.length]) ?? themeExpired;

export const referralGradientColor = [VELTO_COLORS.green_2E, VELTO_COLORS.black2] as const;
