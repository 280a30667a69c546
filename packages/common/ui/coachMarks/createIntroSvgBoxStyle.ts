/*
 * Computes the styles for a text box whose needle takes up part of its outer size. The content is
 * pinned at the needle's height from the needle's own side and made smaller by as much, so it
 * covers just the rectangle.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { FONTS } from '../theme/FONTS';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { CORNER_RADIUS, NEEDLE_HEIGHT, type NeedleSide } from './needleBoxGeometry';

interface IntroSvgBoxLook {
  svgWidth: number;
  svgHeight: number;
  /** The needle's side. */
  position?: NeedleSide;
  contentStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
}

const text: TextStyle = { ...FONTS.getFontStyle('400'), fontSize: 12, lineHeight: 16 };

/** The text keeps clear of the needle. */
export const createIntroSvgBoxStyle = ({
  svgWidth,
  svgHeight,
  position = 'left',
  contentStyle,
  titleStyle,
  descriptionStyle,
}: IntroSvgBoxLook) => {
  const isUpright = position === 'top' || position === 'bottom';
  // At 'right', for instance, `right` is `NEEDLE_HEIGHT` and the width is `svgWidth -
  // NEEDLE_HEIGHT`, so the content begins at 0 and ends where the needle starts.
  const content: ViewStyle = {
    position: 'absolute',
    [position]: NEEDLE_HEIGHT,
    width: isUpright ? svgWidth : svgWidth - NEEDLE_HEIGHT,
    height: isUpright ? svgHeight - NEEDLE_HEIGHT : svgHeight,
    borderRadius: CORNER_RADIUS,
    paddingHorizontal: 16,
    paddingVertical: 10,
  };
  // The caller's styles come last in each list, so they win over the defaults.
  return {
    main: { width: svgWidth, height: svgHeight },
    contentStyle: StyleSheet.flatten([content, contentStyle]),
    titleStyle: StyleSheet.flatten([text, { color: VELTO_COLORS.white }, titleStyle]),
    descriptionStyle: StyleSheet.flatten([
      text,
      { marginTop: 5, color: VELTO_COLORS.grey21 },
      descriptionStyle,
    ]),
  };
};
