import { memo } from 'react';
import { COLORS } from '../theme/COLORS';
import { scale } from '../theme/scaling';
import type { AppTextProps } from './AppText';
import { AppText, snugStyle } from './AppText';

export interface ScaledTextProps extends Omit<AppTextProps, 'allowFontScaling'> {
  /** Lets the font size, and only that, follow the window's width. */
  scaled?: boolean;
  marginTop?: number;
  marginLeft?: number;
  marginHorizontal?: number;
}

/** `AppText` that follows the system's font size. */
export const ScaledText = memo(function ScaledText({
  scaled = false,
  size = 14,
  color,
  marginTop,
  marginLeft,
  marginHorizontal,
  style = snugStyle,
  ...rest
}: ScaledTextProps) {
  return (
    <AppText
      {...rest}
      allowFontScaling
      size={scaled ? scale(size) : size}
      color={color || COLORS.black2}
      style={[{ marginTop, marginLeft, marginHorizontal }, style]}
    />
  );
});
