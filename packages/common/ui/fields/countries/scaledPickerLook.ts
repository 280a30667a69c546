/*
 * Gives the country picker a dark look in scaled sizes. It stands alone and takes nothing from the
 * light or dark look, so changes there don't reach it. The sizes are worked out once, when the
 * module loads.
 */
import { StyleSheet } from 'react-native';
import { COMMON_ICONS } from '../../images/COMMON_ICONS';
import { FONTS } from '../../theme/FONTS';
import { VELTO_COLORS } from '../../theme/VELTO_COLORS';
import { scale } from '../../theme/wholeScaling';
import type { PickerLook } from './pickerLook';

/**
 * Used for the heading and again for the chosen country, whose style is laid over the regular text
 * and so changes its weight too.
 */
const medium = FONTS.getFontStyle('500');

/** Goes with the fields whose sizes follow the window's width. */
export const scaledPickerLook: PickerLook = {
  cross: { source: COMMON_ICONS.crossWhite, color: VELTO_COLORS.white60 },
  styles: StyleSheet.create({
    page: { backgroundColor: VELTO_COLORS.black2 },
    list: { paddingHorizontal: scale(24) },
    crossArea: { alignSelf: 'flex-start', margin: scale(24), marginBottom: scale(16) },
    cross: { width: scale(16), height: scale(16) },
    heading: {
      ...medium,
      fontSize: scale(16),
      lineHeight: scale(20),
      paddingBottom: scale(24),
      color: VELTO_COLORS.white60,
    },
    nextHeading: { paddingTop: scale(12) },
    row: { paddingBottom: scale(16) },
    text: { ...FONTS.getFontStyle(), fontSize: scale(14), color: VELTO_COLORS.white },
    code: { width: scale(50) },
    selected: { ...medium, color: VELTO_COLORS.veryLightBlue },
  }),
};
