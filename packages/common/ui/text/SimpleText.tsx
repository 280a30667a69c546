import { memo } from 'react';
import type { TextProps, TextStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { COLORS } from '../theme/COLORS';
import { FONTS } from '../theme/FONTS';
import { BaseText } from './BaseText';

/** The steps of the type scale. Their values, not their keys, are what a text takes as its `type`. */
export const textTypes = {
  smallest: 'textSmallest',
  smaller: 'textSmaller',
  small: 'textSmall',
  regular: 'textRegular',
  large: 'textLarge',
  mediumLarge: 'mediumLarge',
  larger: 'textLarger',
} as const;

export const fontType = { normal: 'normal', medium: 'medium', bold: 'bold' } as const;

export type TextType = (typeof textTypes)[keyof typeof textTypes];
export type FontType = keyof typeof fontType;

export interface SimpleTextProps extends TextProps {
  /** A step of the type scale; the small one when it is missing. */
  type?: TextType | '';
  fontType?: FontType | '';
  /** Drawn before the children. */
  text?: string;
}

/** Font size and line height of each step. */
export type TypeScale = Readonly<Record<TextType, readonly [fontSize: number, lineHeight: number]>>;

const families: Readonly<Record<FontType, string>> = {
  normal: FONTS.appFont,
  medium: FONTS.appFontMedium,
  bold: FONTS.appFontBold,
};

export const createSimpleText = (displayName: string, typeScale: TypeScale) => {
  const steps: Record<string, TextStyle> = StyleSheet.create(
    Object.fromEntries(
      Object.entries(typeScale).map(([type, [fontSize, lineHeight]]) => [
        type,
        { fontFamily: FONTS.appFont, color: COLORS.black2, fontSize, lineHeight },
      ]),
    ),
  );

  const Component = memo(({ type = '', fontType, text, children, ...rest }: SimpleTextProps) => (
    <BaseText
      {...rest}
      look={[steps[type] ?? steps.textSmall, fontType && { fontFamily: families[fontType] }]}
    >
      {text}
      {children}
    </BaseText>
  ));
  Component.displayName = displayName;
  return Component;
};

export const SimpleText = createSimpleText('SimpleText', {
  textSmallest: [9, 11],
  textSmaller: [10, 12],
  textSmall: [12, 14],
  textRegular: [14, 17],
  textLarge: [16, 19],
  mediumLarge: [18, 21],
  textLarger: [22, 27],
});
