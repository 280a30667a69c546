import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useDispatch, useSelector } from 'react-redux';
import { EA, EC } from '@tavreno/common/frame/analytics/events';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { trackEvent } from '../analytics';
import { fetchNewsListingData, NewsActionTypes } from '../content/actions';
import { tabKeyOf, type Term } from '../content/newsSite';
import { getNews, hasFailed } from '../content/selectors';
import type { NewsRoutes } from '../NEWS_SCREENS';
import { Chip, ChipRow } from '../parts/Chips';
import { NewsFailure, NewsNotice } from '../parts/NewsNotice';
import { NewsPage } from '../parts/NewsPage';
import { openArticle } from '../parts/openArticle';
import { PostRow } from '../parts/PostRow';
import { textStyles } from '../parts/textStyles';
import { NewsForYouStub } from '../stubs/NewsForYouStub';

const hasListingFailed = hasFailed(NewsActionTypes.INIT_FETCH_NEWS_LISTING_DATA);

/** The articles of one topic, or of a part of it. */
export const NewsListingPage = ({ navigation, route }: StackScreenProps<NewsRoutes, 'newsListingPage'>) => {
  const { topic } = route.params;
  const dispatch = useDispatch();
  const { newsListingData, isNewsListingDataLoading } = useSelector(getNews);
  const isFailed = useSelector(hasListingFailed);
  const [{ type, slug }, chooseTerm] = useState<Term>(topic);
  const parts = topic.children.length ? [{ ...topic, title: 'All' }, ...topic.children] : [];

  useEffect(() => {
    trackEvent(EC.ARTICLE_LISTING_PAGE, EA.OPEN, { topic: tabKeyOf({ slug }) });
    dispatch(fetchNewsListingData({ type, slug }));
  }, [dispatch, type, slug]);

  const renderEmpty = () => {
    if (isNewsListingDataLoading) return <NewsForYouStub />;
    return isFailed ? (
      <NewsFailure onTryAgain={() => dispatch(fetchNewsListingData({ type, slug }))} />
    ) : (
      <NewsNotice text="Have a look at the other topics." title="No stories here yet" />
    );
  };

  return (
    <NewsPage navigation={navigation} testID="newsListing">
      <FlatList
        ListEmptyComponent={<View style={styles.empty}>{renderEmpty()}</View>}
        ListHeaderComponent={
          <View style={styles.head}>
            <BaseText accessibilityRole="header" look={[textStyles.headline, styles.title]}>
              {topic.title}
            </BaseText>
            {parts.length > 0 && (
              <ChipRow>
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
        }
        contentContainerStyle={styles.list}
        data={newsListingData}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <PostRow onPress={(post) => openArticle(navigation, post, EC.ARTICLE_LISTING_PAGE)} post={item} />
        )}
      />
    </NewsPage>
  );
};

const styles = StyleSheet.create({
  list: { gap: scale(16), paddingTop: scale(20), paddingBottom: scale(32) },
  head: { gap: scale(12) },
  title: { paddingHorizontal: scale(16) },
  empty: { paddingHorizontal: scale(16) },
});
