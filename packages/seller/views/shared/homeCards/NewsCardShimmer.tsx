/*
 * Draws two blank cards in a horizontal row while news is loading. Height comes from NEWS_CARD,
 * and so does the width unless the caller gives another.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { NEWS_CARD } from './NewsArticleCard';

/**
 * The blocks need 120 + 12 + 44 + 12 + 70 = 258 of the card's 289 in height. The long lines are
 * 239 wide and fit the 246 inside a 270 card; in a much narrower card the overflow is cut off.
 */
const Blank = ({ width }: { width: number }) => (
  <View style={[styles.card, { width }]}>
    <StubBlock height={120} width="100%" />
    <View style={styles.lines}>
      <StubBlock height={18} width={120} />
      <StubBlock height={18} width={120} />
    </View>
    <View style={styles.lines}>
      <StubBlock height={18} width={239} />
      <StubBlock height={18} width={239} />
      <StubBlock height={18} width={239} />
    </View>
  </View>
);

/** In place of articles that are on their way. */
export const NewsCardShimmer = ({ width = NEWS_CARD.width }: { width?: number }) => (
  <Stub>
    <ScrollView contentContainerStyle={styles.row} horizontal showsHorizontalScrollIndicator={false}>
      <Blank width={width} />
      <Blank width={width} />
    </ScrollView>
  </Stub>
);

/**
 * Gap, top and left padding equal those of the article row in SellerNewsCard, so cards do not
 * shift when they replace the blanks.
 */
const styles = StyleSheet.create({
  row: { columnGap: 16, paddingTop: 20, paddingLeft: 16 },
  card: {
    height: NEWS_CARD.height,
    rowGap: 12,
    borderRadius: 8,
    backgroundColor: ROLES.light.card,
    overflow: 'hidden',
  },
  lines: { rowGap: 8, paddingHorizontal: 12 },
});
