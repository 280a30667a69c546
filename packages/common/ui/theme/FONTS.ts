import { isAndroid, isIos } from '../../platform/platform';

export type FontWeight = 'normal' | 'bold' | `${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}00`;

const appFont = 'Rubik-Regular';
const appFontMedium = 'Rubik-Medium';
const appFontBold = 'Rubik-Bold';

const REGULAR_WEIGHTS = ['normal', '100', '200', '300', '400'];
const BOLD_WEIGHTS = ['bold', '600', '700', '800', '900'];

/** The family carries the weight, so the style has no weight of its own. */
const getFontStyle = (weight = 'normal'): { fontFamily: string } => {
  if (REGULAR_WEIGHTS.includes(weight)) return { fontFamily: appFont };
  return { fontFamily: BOLD_WEIGHTS.includes(weight) ? appFontBold : appFontMedium };
};

export const FONTS = {
  fontWeights: {
    normal: 'normal',
    100: '100',
    200: '200',
    300: '300',
    400: '400',
    bold: 'bold',
    700: '700',
    800: '800',
    900: '900',
  },
  appFont,
  appFontMedium,
  appFontBold,
  /** The platform's own face. */
  defaultFont: isIos() ? 'System' : 'sans-serif',
  getFontStyle,
} as const;

/** The weight to put into a text style beside the family `font`. */
export const getFontWeight = (weight: FontWeight, font: string = appFont): FontWeight => {
  if (isAndroid() && weight === '500') return 'bold';
  if (isIos() && font === appFontMedium) return '500';
  if (isIos() && font === appFontBold) return '800';
  return weight;
};
