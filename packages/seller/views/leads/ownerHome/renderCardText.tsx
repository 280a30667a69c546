/*
 * Turns a string and an optional look into a ScaledText of at most two lines.
 */
import type { TextStyle } from 'react-native';
import { ScaledText } from '@tavreno/common/ui/text/ScaledText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';

export type CardTextLook = Pick<TextStyle, 'fontSize' | 'lineHeight' | 'fontFamily' | 'textAlign'> & {
  color?: string;
};

/** A text of an owner’s listing card. */
export const renderCardText = (text: string, style: CardTextLook = {}) => {
  // Each default steps in by itself, and only for undefined: { fontSize: 18 } keeps a lineHeight
  // of 16, so a larger text should bring its own.
  const {
    fontSize = 14,
    lineHeight = 16,
    fontFamily = FONTS.appFont,
    color = COLORS.black,
    textAlign = 'left',
  } = style;
  return (
    <ScaledText
      align={textAlign}
      color={color}
      font={fontFamily}
      lineHeight={lineHeight}
      numberOfLines={2}
      size={fontSize}
    >
      {text}
    </ScaledText>
  );
};
