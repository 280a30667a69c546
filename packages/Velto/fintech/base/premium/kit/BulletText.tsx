/*
 * Draws a list of strings as rows in a vertical scroll view of its own, each with a small round
 * dot before it. One tint colours the dots and the texts, and a missing or empty list leaves the
 * scroll view without rows.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Size } from '@tavreno/common/ui/theme/tokens/Size';
import { FONT_FAMILIES } from '@tavreno/common/ui/theme/tokens/typography';

interface BulletTextProps {
  list?: readonly string[];
  /** Of the bullets and of the texts. */
  tintColor?: string;
}

/**
 * The key joins the index and the text, so two equal strings in the list still get different keys.
 */
export const BulletText = ({ list = [], tintColor = Generic.white80 }: BulletTextProps) => (
  <ScrollView contentContainerStyle={styles.rows} showsVerticalScrollIndicator={false}>
    {list.map((text, index) => (
      <View key={`${index} ${text}`} style={styles.row}>
        <View style={[styles.bullet, { backgroundColor: tintColor }]} />
        <BaseText look={[styles.text, { color: tintColor }]}>{text}</BaseText>
      </View>
    ))}
  </ScrollView>
);

/**
 * The dot's radius is half its side, which makes it a circle. `flex: 1` keeps a long text within
 * the row, where it wraps.
 */
const styles = StyleSheet.create({
  rows: { gap: Size.size_16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Size.size_16 },
  bullet: { width: Size.size_4, height: Size.size_4, borderRadius: Size.size_4 / 2 },
  text: { flex: 1, fontFamily: FONT_FAMILIES.RubikRegular, fontSize: 12 },
});
