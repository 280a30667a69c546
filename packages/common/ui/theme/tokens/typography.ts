/*
 * Builds the text styles of the theme from two font cuts, medium at weight 500 and regular at 400.
 * Each named style adds only its size, line height and, for small text, letter spacing. The
 * underlined variants wrap a finished style.
 */
import type { TextStyle } from 'react-native';
import { FONTS } from '../FONTS';

export const FONT_FAMILIES = {
  RubikRegular: FONTS.appFont,
  RubikMedium: FONTS.appFontMedium,
  RubikBold: FONTS.appFontBold,
  default: FONTS.defaultFont,
} as const;

/**
 * The first call fixes family and weight, the second the measures. `Weight` stays a literal type,
 * so a medium style has `'500'` and not just a string, which `TextStyle` would refuse.
 */
const cut =
  <Weight extends '400' | '500'>(fontFamily: string, fontWeight: Weight) =>
  (fontSize: number, lineHeight: number, letterSpacing = 0) => ({
    fontFamily,
    fontWeight,
    fontSize,
    lineHeight,
    letterSpacing,
  });

const medium = cut(FONT_FAMILIES.RubikMedium, '500');
const regular = cut(FONT_FAMILIES.RubikRegular, '400');
const underlined = <Style extends TextStyle>(style: Style) =>
  ({ ...style, textDecorationLine: 'underline' }) as const;

export const Headings = {
  h32_500: medium(32, 36),
  h28_500: medium(28, 32),
  h22_500: medium(22, 28),
  h18_500: medium(18, 20),
};

export const Titles = {
  t18_500: medium(18, 20),
  t16_500: medium(16, 20),
  t14_500: medium(14, 16),
  t12_500: medium(12, 16, 0.2),
};

export const SubTitles = {
  s18_400: regular(18, 20),
  s16_400: regular(16, 20),
  s14_400: regular(14, 16),
  s12_400: regular(12, 16, 0.2),
};

/**
 * The middle number of `p12_20_400` is its line height: 20, where `p12_400` has 16.
 */
export const Paragraphs = {
  p14_400: regular(14, 16),
  p12_20_400: regular(12, 20, 0.2),
  p12_400: regular(12, 16, 0.2),
};

export const Captions = {
  c10_500: medium(10, 12, 0.2),
  c10_400: regular(10, 12, 0.6),
  c12_400: regular(12, 16, 0.2),
};

export const Buttons = {
  b14_500: medium(14, 16),
  b14_400_u: underlined(regular(14, 16, 0.2)),
  b12_500: medium(12, 16, 0.2),
  b12_500_u: underlined(medium(12, 16, 0.2)),
  b12_400: regular(12, 16, 0.2),
  b12_400_u: underlined(regular(12, 16, 0.2)),
};
