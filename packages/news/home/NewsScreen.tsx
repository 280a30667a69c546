import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Dispatch } from 'redux';
import { EA, EC } from '@tavreno/common/frame/analytics/events';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { trackEvent } from '../analytics';
import { fetchLatestPost, fetchMetaData, fetchNewsHPData, NewsActionTypes } from '../content/actions';
import { getNews, hasFailed } from '../content/selectors';
import { NewsFailure } from '../parts/NewsNotice';
import { NewsPage } from '../parts/NewsPage';
import type { NewsNavigation } from '../parts/openArticle';
import { openLink } from '../parts/openLink';
import { NewsHomePageStub } from '../stubs/NewsHomePageStub';
import { CampaignHook } from './CampaignHook';
import { InsurancePromotion } from './InsurancePromotion';
import { NewsForYou } from './NewsForYou';
import { NewsSlider } from './NewsSlider';
import { SponsoredArticles } from './SponsoredArticles';
import { TopicsHeader } from './TopicsHeader';

const hasHomeFailed = hasFailed(NewsActionTypes.INIT_FETCH_NEWS_HP_DATA);

const Sections = ({ navigation }: { navigation: NewsNavigation }) => (
  <>
    <NewsSlider navigation={navigation} />
    <CampaignHook openLink={(url) => openLink(navigation, url, EC.NEWS_HP)} />
    <SponsoredArticles navigation={navigation} />
    <InsurancePromotion />
    <NewsForYou navigation={navigation} />
  </>
);

const loadNews = (dispatch: Dispatch): void => {
  dispatch(fetchNewsHPData({}));
  dispatch(fetchMetaData());
  dispatch(fetchLatestPost({}));
};

/** The home page of the news. */
export const NewsScreen = ({ navigation }: { navigation: NewsNavigation }) => {
  const dispatch = useDispatch();
  const { isNewsHPLoading, newsSliderContent } = useSelector(getNews);
  const isFailed = useSelector(hasHomeFailed) && !newsSliderContent.length;

  useEffect(() => {
    trackEvent(EC.NEWS_HP, EA.OPEN);
    loadNews(dispatch);
  }, [dispatch]);

  const renderContent = () => {
    if (isNewsHPLoading && !newsSliderContent.length) return <NewsHomePageStub />;
    return isFailed ? (
      <NewsFailure onTryAgain={() => loadNews(dispatch)} />
    ) : (
      <Sections navigation={navigation} />
    );
  };
  return (
    <NewsPage navigation={navigation} testID="newsHome">
      <ScrollView contentContainerStyle={styles.page}>
        <TopicsHeader navigation={navigation} />
        {renderContent()}
      </ScrollView>
    </NewsPage>
  );
};

const styles = StyleSheet.create({
  page: { gap: scale(24), paddingTop: scale(20), paddingBottom: scale(32) },
});
