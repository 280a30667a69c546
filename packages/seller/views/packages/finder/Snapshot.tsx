/*
 * Draws a tiny listing from plain views, without pictures or text, in two forms chosen by
 * isPremium. The premium styles come second in each style array, so they override the base ones,
 * and a false entry is ignored. The premium form also gets a mark on its photo and a button below
 * the lines.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';

/** A small drawing of a listing among the results: with a package it is larger, and has a mark. */
export const Snapshot = ({ isPremium }: { isPremium: boolean }) => (
  <View style={[styles.listing, isPremium && styles.premium]}>
    <View style={[styles.photo, isPremium && styles.largePhoto]}>
      {isPremium && <View style={styles.mark} />}
    </View>
    <View style={styles.lines}>
      <View style={[styles.line, { width: '80%' }]} />
      <View style={[styles.line, { width: '55%' }]} />
      {isPremium && <View style={styles.button} />}
    </View>
  </View>
);

/**
 * The premium form turns the row into a column, so the photo lies above the lines. Its full width
 * is then what padding and border leave of the listing: 108 - 2 * 6 - 2 * 1 = 94.
 */
const styles = StyleSheet.create({
  listing: {
    width: 108,
    flexDirection: 'row',
    columnGap: 6,
    padding: 6,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
  premium: { flexDirection: 'column', rowGap: 6, borderColor: ROLES.light.accent },
  photo: { width: 34, height: 30, borderRadius: 4, backgroundColor: ROLES.light.line },
  largePhoto: { width: '100%', height: 40, backgroundColor: COLORS.light_purple },
  mark: {
    width: 30,
    height: 8,
    margin: 4,
    borderRadius: 4,
    backgroundColor: ROLES.light.accent,
  },
  lines: { flexGrow: 1, rowGap: 5, paddingVertical: 2 },
  line: { height: 5, borderRadius: 3, backgroundColor: ROLES.light.line },
  button: { height: 10, borderRadius: 4, backgroundColor: ROLES.light.accent },
});
