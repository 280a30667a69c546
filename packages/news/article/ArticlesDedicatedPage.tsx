import { FlatList, StyleSheet, View } from 'react-native';
import type { StackScreenProps } from '@react-navigation/stack';
import { EC } from '@tavreno/common/frame/analytics/events';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/scaling';
import type { NewsRoutes } from '../NEWS_SCREENS';
import { NewsFailure } from '../parts/NewsNotice';
import { NewsPage } from '../parts/NewsPage';
import { openLink } from '../parts/openLink';
import { texts } from '../parts/texts';
import { ArticlePageStub } from '../stubs/ArticlePageStub';
import { ArticleView } from './ArticleView';
import { useArticles } from './useArticles';

const NextStory = () => (
  <View style={styles.next}>
    <BaseText look={texts.label}>Next story</BaseText>
  </View>
);

/** An article, and below it the ones that follow: each is loaded when the reader comes near. */
export const ArticlesDedicatedPage = ({
  navigation,
  route,
}: StackScreenProps<NewsRoutes, 'articlesDedicatedPage'>) => {
  const { from = '', ...start } = route.params;
  const { articles, isLoading, hasFailed, isLast, readOn } = useArticles(route.key, start);

  const renderEnd = () => {
    if (hasFailed) return <NewsFailure onTryAgain={readOn} />;
    if (isLoading || !articles.length) {
      return (
        <>
          {articles.length > 0 && <NextStory />}
          <ArticlePageStub />
        </>
      );
    }
    return isLast ? (
      <BaseText look={[texts.summary, styles.end]}>
        You have read them all. New stories come every week.
      </BaseText>
    ) : null;
  };

  return (
    <NewsPage navigation={navigation} testID="articlePage">
      <FlatList
        ItemSeparatorComponent={NextStory}
        ListFooterComponent={renderEnd()}
        data={articles}
        initialNumToRender={1}
        keyExtractor={({ id }) => String(id)}
        onEndReached={() => {
          if (articles.length && !hasFailed) readOn();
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
    </NewsPage>
  );
};

const styles = StyleSheet.create({
  next: { paddingHorizontal: scale(16), paddingVertical: 10, backgroundColor: COLORS.paleGrey },
  end: { padding: scale(24), textAlign: 'center' },
});
