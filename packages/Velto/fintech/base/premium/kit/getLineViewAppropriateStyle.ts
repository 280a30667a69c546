import type { ViewStyle } from 'react-native';

interface LastLine {
  readonly width: number;
  readonly height: number;
  /** How many lines the text has. */
  readonly noLines: number;
}

export interface LineViewStyles {
  readonly lineStyle: ViewStyle;
  readonly lineViewStytle: ViewStyle;
  readonly imgWrapperStyle: ViewStyle;
}

const NONE: LineViewStyles = { lineStyle: {}, lineViewStytle: {}, imgWrapperStyle: {} };

/** Puts an icon behind a text's last line, or below it where that is full. Nothing is known before both are laid out. */
export const getLineViewAppropriateStyle = (
  line: Partial<LastLine> | null | undefined,
  box: { readonly width?: number } | null | undefined,
  withIcon: boolean,
): LineViewStyles => {
  const { width, height, noLines = 0 } = line ?? {};
  if (noLines <= 0 || !withIcon || width === undefined || height === undefined || box?.width === undefined)
    return NONE;
  const lineStyle = { width: height, height };
  if (height && box.width - width >= height)
    return {
      lineStyle,
      lineViewStytle: {},
      imgWrapperStyle: { position: 'absolute', top: (noLines - 1) * height, left: width + 7 },
    };
  return {
    lineStyle,
    lineViewStytle: { paddingBottom: height },
    imgWrapperStyle: { position: 'absolute', top: noLines * height + 1, left: 3 },
  };
};
