/*
 * Draws one news article as a pressable card: picture on top, category and title in the middle,
 * date and reading time at the bottom. It opens nothing itself; the parent decides that through
 * onPress. Its size is exported so that the loading placeholder can take the same room.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatTimeStampToDate } from '@tavreno/common/shared/dates/formatDate';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { NewsItem } from './NewsItem';

interface NewsArticleCardProps {
  item: NewsItem;
  onPress: () => void;
}

/**
 * NewsCardShimmer reads these too, so a change here resizes both the card and its placeholder.
 */
export const NEWS_CARD = { width: 270, height: 289 } as const;

/** An article among the city’s news. */
export const NewsArticleCard = ({ item, onPress }: NewsArticleCardProps) => {
  const { title, thumbnail, category, publishedAt, minutes } = item;
  // With minutes at 4 the second fact is "4 min read"; at 0 it is an empty string, which the
  // filter drops before the facts are numbered. The dot stands only before facts with an index
  // above 0, so a lone date has no dot.
  const facts = [formatTimeStampToDate(publishedAt), minutes > 0 ? `${minutes} min read` : ''];
  return (
    <PressArea
      activeOpacity={0.8}
      debounceTime={500}
      onPress={onPress}
      role="link"
      style={styles.card}
      testID="newsArticle"
    >
      <KitImage cacheImage resizeMode="cover" source={thumbnail} style={styles.picture} />
      <View style={styles.words}>
        <RoleText kind="note" numberOfLines={1} tone="accent">
          {category}
        </RoleText>
        <RoleText accessibilityRole="text" kind="heading" numberOfLines={4}>
          {title}
        </RoleText>
      </View>
      <View style={styles.facts}>
        {facts.filter(Boolean).map((fact, index) => (
          <Fragment key={fact}>
            {index > 0 && <View style={styles.dot} />}
            <RoleText kind="note" tone="quiet">
              {fact}
            </RoleText>
          </Fragment>
        ))}
      </View>
    </PressArea>
  );
};

/**
 * The picture takes 120 of the 289 in height. The words stretch over what the facts leave of the
 * other 169, which keeps the facts at the bottom even under a short title.
 */
const styles = StyleSheet.create({
  card: { ...NEWS_CARD, borderRadius: 8, backgroundColor: ROLES.light.card },
  picture: { height: 120, borderRadius: 8, backgroundColor: ROLES.light.inset },
  words: { flex: 1, rowGap: 4, paddingHorizontal: 12, paddingTop: 12 },
  facts: { flexDirection: 'row', alignItems: 'center', padding: 12 },
  dot: { width: 3, height: 3, marginHorizontal: 12, borderRadius: 1.5, backgroundColor: ROLES.light.quiet },
});
