/*
 * Holds the side margin and the heading look for the sections, so that they line up with the
 * header.
 */
import { StyleSheet } from 'react-native';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';

/** On both sides of the page. */
export const PAGE_SIDE = 24;

export const sectionStyles = StyleSheet.create({
  section: { marginHorizontal: PAGE_SIDE },
  heading: { ...Titles.t12_500, marginBottom: 12, color: Generic.white60 },
});
