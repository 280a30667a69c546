/*
 * Styles the header above the plans: a padded column whose title and text are centred in light
 * colours, with an orange-toned highlight colour for a part that stands out.
 */
import { StyleSheet } from 'react-native';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Headings, SubTitles } from '@tavreno/common/ui/theme/tokens/typography';

export const headerStyles = StyleSheet.create({
  content: { gap: 6, paddingHorizontal: 25, paddingBottom: 16 },
  title: { ...Headings.h18_500, lineHeight: 24, color: COLORS.white, textAlign: 'center' },
  highlight: { color: COLORS.rajah },
  text: { ...SubTitles.s12_400, lineHeight: 16, color: Generic.white80, textAlign: 'center' },
});
