import { StyleSheet } from 'react-native';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';

/** The news' type: large enough to read on the way, and it follows the system's font size. */
export const textStyles = StyleSheet.create({
  headline: { fontFamily: FONTS.appFontMedium, fontSize: 24, lineHeight: 31, color: COLORS.black2 },
  section: { fontFamily: FONTS.appFontMedium, fontSize: 18, lineHeight: 24, color: COLORS.black2 },
  cardTitle: { fontFamily: FONTS.appFontMedium, fontSize: 16, lineHeight: 22, color: COLORS.black2 },
  rowTitle: { fontFamily: FONTS.appFontMedium, fontSize: 15, lineHeight: 20, color: COLORS.black2 },
  summary: { fontFamily: FONTS.appFont, fontSize: 13, lineHeight: 19, color: COLORS.grey10 },
  note: { fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 16, color: COLORS.grey4 },
  label: { fontFamily: FONTS.appFontMedium, fontSize: 12, lineHeight: 16, color: COLORS.purple },
  body: { fontFamily: FONTS.appFont, fontSize: 17, lineHeight: 27, color: COLORS.grey20 },
});
