/*
 * Shows an article page as a list that grows while the reader scrolls. `useArticles` supplies the
 * articles, the state of the request and `readOn`, which asks for the next article and also tries
 * again after a failure. Before the first article is there, a stub or a failure fills the screen;
 * later both appear in the list's footer.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import type { StackScreenProps } from '@react-navigation/stack';
import { EC } from '@tavreno/common/frame/analytics/events';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/scaling';
import type { NewsRoutes } from '../NEWS_SCREENS';
import { NewsHeader } from '../parts/NewsHeader';
import { NewsFailure, NewsNotice } from '../parts/NewsNotice';
import { openLink } from '../parts/openLink';
import { textStyles } from '../parts/textStyles';
import { ArticlePageStub } from '../stubs/ArticlePageStub';
import { ArticleView } from './ArticleView';
import { useArticles } from './useArticles';

/**
 * It stands between two articles and also above the stub in the footer, so the label is already
 * there while the next one loads.
 */
const NextStory = () => (
  <View style={styles.next}>
    <BaseText look={textStyles.label}>Next story</BaseText>
  </View>
);

/**
 * Trying again is offered for every status but 404, so also for 0, when no answer came.
 */
const ArticleFailure = ({ status, onTryAgain }: { status: number; onTryAgain: () => void }) =>
  status === 404 ? (
    <NewsNotice text="It was taken down, or has moved." title="This story isn’t there any more" />
  ) : (
    <NewsFailure onTryAgain={onTryAgain} />
  );

/** An article, and below it the ones that follow: each is loaded when the reader comes near. */
export const ArticlesDedicatedPage = ({
  navigation,
  route,
}: StackScreenProps<NewsRoutes, 'articlesDedicatedPage'>) => {
  const { article: start, from = '' } = route.params;
  const { articles, isLoading, failure, isLast, readOn } = useArticles(route.key, start);

  const header = <NewsHeader navigation={navigation} />;

  // Call this only when there are articles: `isLast` is also true for an empty list, which would
  // then claim that all had been read.
  const renderEnd = () => {
    if (isLast)
      return (
        <BaseText look={[textStyles.summary, styles.end]}>
          You have read them all. New stories come every week.
        </BaseText>
      );
    if (failure !== undefined) return <ArticleFailure onTryAgain={readOn} status={failure} />;
    return isLoading ? (
      <>
        <NextStory />
        <ArticlePageStub />
      </>
    ) : null;
  };

  // An empty list that is filled later wouldn't tell that its end is in view.
  if (!articles.length)
    return (
      <Screen header={header} loading={failure === undefined && <ArticlePageStub />} testID="articlePage">
        {failure !== undefined && <ArticleFailure onTryAgain={readOn} status={failure} />}
      </Screen>
    );
  // A threshold of 0.5 means half the list's visible height: in a list 800 high, `onEndReached`
  // fires within 400 of the end.
  return (
    <Screen header={header} scroll={false} testID="articlePage">
      <FlatList
        ItemSeparatorComponent={NextStory}
        ListFooterComponent={renderEnd()}
        data={articles}
        initialNumToRender={1}
        keyExtractor={({ id }) => String(id)}
        onEndReached={() => {
          // After a failure only the reader's own try asks again; otherwise scrolling near the end
          // would repeat the failed request.
          if (failure === undefined) readOn();
        }}
        onEndReachedThreshold={0.5}
        renderItem={({ item }) => (
          <ArticleView
            article={item}
            openLink={(url) => openLink(navigation, url, EC.ARTICLE)}
            source={from}
          />
        )}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  next: { paddingHorizontal: scale(16), paddingVertical: 10, backgroundColor: COLORS.paleGrey },
  end: { padding: scale(24), textAlign: 'center' },
});
