/*
 * Turns the size tokens and flags of agreement nodes into React Native styles. Text gets two
 * styles that share size, spacing and decoration, and differ in font, weight, colour and default
 * alignment, so that emphasised words sit on the same line as the rest. Images get a height and a
 * margin.
 */
import type { TextStyle } from 'react-native';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { moderateScale } from '@tavreno/common/ui/theme/wholeScaling';
import type { ImageNodeStyle, TextDefaults, TextNodeStyle } from './AgreementDocument';

const titles_14_21_500: TextDefaults = {
  fontSize: 14,
  lineHeight: 21,
  fontFamily: FONTS.appFontMedium,
  fontWeight: '500',
  letterSpacing: 0,
  color: VELTO_COLORS.black2,
};

/**
 * A missing or unknown token falls back to the usual size: parseTextSize('xl') gives 12, just as
 * no token does.
 */
const sizes =
  (large: number, small: number, usual: number) =>
  (token?: string): number => {
    if (token === 'lg') return large;
    return token === 'sm' ? small : usual;
  };

export const parseTextSize = sizes(14, 10, 12);
export const parseImageSize = sizes(40, 20, 30);

export const createImageStyle = ({ size, marginVertical = 0 }: ImageNodeStyle) => ({
  height: parseImageSize(size),
  marginVertical,
});

/** For a node’s text, and for what is emphasised in it. */
export const createTextStyle = ({
  defaults = titles_14_21_500,
  size,
  underlined,
  align,
  marginVertical = 0,
  width,
  italics,
  color,
}: TextNodeStyle): { default: TextStyle; bold: TextStyle } => {
  // A token wins over the defaults' font size. The line height then follows from the size: 'sm'
  // gives 10 and 1.5 × 10 = 15, both scaled. The defaults' own line height counts only where no
  // size is known or it is 0, and is taken unscaled.
  const working = size ? parseTextSize(size) : defaults.fontSize;
  const shared: TextStyle = {
    fontSize: working === undefined ? defaults.fontSize : moderateScale(working),
    lineHeight: working ? moderateScale(1.5 * working) : defaults.lineHeight,
    letterSpacing: defaults.letterSpacing,
    textDecorationLine: underlined ? 'underline' : 'none',
    marginVertical,
    width,
    fontStyle: italics ? 'italic' : 'normal',
  };
  return {
    default: {
      ...shared,
      fontFamily: defaults.fontFamily,
      fontWeight: defaults.fontWeight,
      textAlign: align ?? 'justify',
      overflow: 'visible',
      color: color ?? defaults.color,
    },
    bold: {
      ...shared,
      fontFamily: FONTS.appFontMedium,
      fontWeight: '500',
      textAlign: align ?? 'left',
      color: color ?? VELTO_COLORS.black2,
    },
  };
};
