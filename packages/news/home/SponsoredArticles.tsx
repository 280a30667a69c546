/*
 * Shows the sponsored articles of the news state as a horizontal row of cards under their own
 * heading. Two things from the store decide what is drawn: the articles, and the status of the
 * request that fetches them. Articles that are there win over any status, so a reload that is
 * running or has failed doesn't take them away. Pressing a card opens its article and names this
 * section as the place it came from.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { getNews, getRequest } from '../content/selectors';
import { NEWS_CONSTANTS } from '../NEWS_CONSTANTS';
import { openArticle, type NewsNavigation } from '../parts/openArticle';
import { PostPicture } from '../parts/PostPicture';
import { textStyles } from '../parts/textStyles';
import { SponsoredStub } from '../stubs/SponsoredStub';
import { useNewsSelector } from '../useNewsSelector';

/**
 * Made once, outside the component, so that each render passes the same selector function.
 */
const getSponsoredRequest = getRequest('sponsored');

/** Articles that somebody paid for, and says so. */
export const SponsoredArticles = ({ navigation }: { navigation: NewsNavigation }) => {
  const { sponsoredArticles } = useNewsSelector(getNews);
  // Matters only while there are no articles: pending draws the stub, and any other status, an
  // error too, leaves the section out without a word.
  const { status } = useNewsSelector(getSponsoredRequest);
  // Keeps their place, so that they push nothing away that is being read.
  if (!sponsoredArticles.length) return status === 'pending' ? <SponsoredStub /> : null;
  // At least one article is there from here on. A card names its sponsor, as in "By Someone", and
  // falls back to the word "Sponsored" if the post has none, so the line is never missing.
  return (
    <View style={styles.section}>
      <BaseText accessibilityRole="header" look={[textStyles.section, styles.title]}>
        Sponsored
      </BaseText>
      <ScrollView
        contentContainerStyle={styles.cards}
        horizontal
        showsHorizontalScrollIndicator={false}
        testID="sponsoredArticles"
      >
        {sponsoredArticles.map((post) => (
          <PressArea
            key={post.id}
            activeOpacity={0.8}
            onPress={() => openArticle(navigation, post, NEWS_CONSTANTS.SPONSORED_ARTICLES)}
            style={styles.card}
            testID={`sponsored-${post.id}`}
          >
            <PostPicture style={styles.picture} url={post.thumbnail} />
            <BaseText look={textStyles.note} numberOfLines={1}>
              {post.sponsor ? `By ${post.sponsor}` : 'Sponsored'}
            </BaseText>
            <BaseText look={textStyles.rowTitle} numberOfLines={2}>
              {post.title}
            </BaseText>
          </PressArea>
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * The side padding belongs to the content of the scroll view and not to the section, so cards can
 * scroll to the edge of the screen while the first one lines up with the title.
 */
const styles = StyleSheet.create({
  section: { gap: scale(12) },
  title: { paddingHorizontal: scale(16) },
  cards: { gap: 16, paddingHorizontal: scale(16) },
  card: {
    width: scale(250),
    minHeight: scale(180),
    gap: 4,
    padding: scale(12),
    borderRadius: 14,
    backgroundColor: COLORS.paleGrey,
  },
  picture: { width: '100%', height: scale(96), borderRadius: 8, marginBottom: 4 },
});
