/*
 * Shows the articles of a topic as a paged list, with chips to narrow it to one of the topic's
 * children. The chosen term is the only state of the page. From it come the key of the list in the
 * store and the effect that asks for the articles. The list is read by that key, and asking for
 * more or trying again sends the same key back, so each term keeps its own pages.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useDispatch } from 'react-redux';
import { EA, EC } from '@tavreno/common/frame/analytics/events';
import { Chip, ChipRow } from '@tavreno/common/ui/choices/Chip';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { trackEvent } from '../analytics';
import { fetchNewsListingData } from '../content/actions';
import { listingKeyOf, newsListing } from '../content/newsListing';
import { tabKeyOf, type Term } from '../content/newsSite';
import type { NewsRoutes } from '../NEWS_SCREENS';
import { NewsHeader } from '../parts/NewsHeader';
import { NewsNotice } from '../parts/NewsNotice';
import { openArticle } from '../parts/openArticle';
import { PostRow } from '../parts/PostRow';
import { textStyles } from '../parts/textStyles';
import { NewsForYouStub } from '../stubs/NewsForYouStub';
import { useNewsSelector } from '../useNewsSelector';

/** The articles of one topic, or of a part of it. */
export const NewsListingPage = ({ navigation, route }: StackScreenProps<NewsRoutes, 'newsListingPage'>) => {
  const { topic } = route.params;
  const dispatch = useDispatch();
  // Starts with the topic itself, so at first the whole topic is listed. The route parameter is
  // only the first value: a later change to it doesn't move the choice.
  const [{ type, slug }, chooseTerm] = useState<Term>(topic);
  const key = listingKeyOf({ type, slug });
  const list = useNewsSelector((state) => newsListing.getList(state, key));
  // The topic comes first under the title "All" but keeps its own type and slug, so choosing it
  // leads back to the full list. A topic with two children gives three chips; one without children
  // gives none, and the row is left out.
  const parts = topic.children.length ? [{ ...topic, title: 'All' }, ...topic.children] : [];

  // Depends on the two strings and not on the term object, because the "All" entry is a new object
  // on each render. Pressing the chip that is already selected therefore neither tracks nor
  // fetches again. Choosing another part does both, so the open event counts terms and not just
  // visits to the page.
  useEffect(() => {
    trackEvent(EC.ARTICLE_LISTING_PAGE, EA.OPEN, { topic: tabKeyOf({ slug }) });
    dispatch(fetchNewsListingData({ type, slug }));
  }, [dispatch, type, slug]);

  // The title stays that of the topic, whichever part is chosen; only the selected chip changes.
  const header = (
    <View style={styles.head}>
      <BaseText accessibilityRole="header" look={[textStyles.headline, styles.title]}>
        {topic.title}
      </BaseText>
      {parts.length > 0 && (
        <ChipRow inset={scale(16)}>
          {parts.map((part) => (
            <Chip
              key={part.slug}
              isSelected={part.slug === slug}
              label={part.title}
              onPress={() => chooseTerm(part)}
              testID={`subTopic-${part.slug}`}
            />
          ))}
        </ChipRow>
      )}
    </View>
  );
  // More and try again act on the key of this render, so after a switch they reach the list that
  // is shown and not the one before it.
  return (
    <Screen header={<NewsHeader navigation={navigation} />} scroll={false} testID="newsListing">
      <PagedListView
        contentContainerStyle={styles.list}
        empty={<NewsNotice text="Have a look at the other topics." title="No stories here yet" />}
        failureText="The news didn’t load"
        firstLoad={
          <View style={styles.stub}>
            <NewsForYouStub />
          </View>
        }
        header={header}
        idOf={({ id }) => id}
        list={list}
        onMore={() => dispatch(newsListing.actions.more(key))}
        onTryAgain={() => dispatch(newsListing.actions.tryAgain(key))}
        renderItem={(item) => (
          <PostRow onPress={(post) => openArticle(navigation, post, EC.ARTICLE_LISTING_PAGE)} post={item} />
        )}
      />
    </Screen>
  );
};

/**
 * The head has no side padding of its own: the title brings it, and the chip row gets the same 16
 * as its inset.
 */
const styles = StyleSheet.create({
  list: { gap: scale(16), paddingTop: scale(20), paddingBottom: scale(32) },
  head: { gap: scale(12) },
  title: { paddingHorizontal: scale(16) },
  stub: { paddingHorizontal: scale(16) },
});
