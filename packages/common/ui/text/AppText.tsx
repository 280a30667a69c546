import type { TextStyle } from 'react-native';
import type { FontWeight } from '../theme/FONTS';
import { FONTS, getFontWeight } from '../theme/FONTS';
import type { BaseTextProps } from './BaseText';
import { BaseText } from './BaseText';

export interface AppTextProps extends Omit<BaseTextProps, 'look'> {
  font?: string;
  weight?: FontWeight;
  size?: number;
  color?: string;
  lineHeight?: number;
  align?: TextStyle['textAlign'];
  letterSpacing?: number;
}

/** Holds as long as the caller gives no `style` of its own. */
export const snugStyle: TextStyle = { includeFontPadding: false, textAlignVertical: 'center' };

/** In the platform's own face and, unless the caller allows it, deaf to the system's font size. */
export const AppText = ({
  font,
  weight = 'normal',
  size = 14,
  color,
  lineHeight = 18,
  align = 'left',
  letterSpacing,
  style = snugStyle,
  allowFontScaling = false,
  ...rest
}: AppTextProps) => {
  const fontFamily = font || FONTS.defaultFont;
  return (
    <BaseText
      {...rest}
      allowFontScaling={allowFontScaling}
      style={style}
      look={{
        fontFamily,
        fontWeight: getFontWeight(weight, fontFamily),
        fontSize: size,
        color: color || 'black',
        lineHeight,
        textAlign: align,
        letterSpacing,
      }}
    />
  );
};
