/*
 * Puts the news home page together and decides between a stub for the whole page, one failure
 * notice and the sections. Opening it tracks the visit and asks for the news; the answers arrive
 * through the store. Failure is handled on two levels: the page gives way to a single notice only
 * when hasHomeFailed says so, and otherwise the featured part reports its own.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { EA, EC } from '@tavreno/common/frame/analytics/events';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Section } from '@tavreno/common/ui/screens/Section';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { trackEvent } from '../analytics';
import { fetchNewsHPData } from '../content/actions';
import { getNews, getRequest, hasHomeFailed } from '../content/selectors';
import { NewsHeader } from '../parts/NewsHeader';
import { NewsFailure } from '../parts/NewsNotice';
import type { NewsNavigation } from '../parts/openArticle';
import { openLink } from '../parts/openLink';
import { NewsHomePageStub } from '../stubs/NewsHomePageStub';
import { NewsSliderStub } from '../stubs/NewsSliderStub';
import { useNewsSelector } from '../useNewsSelector';
import { askForNews, loadNews } from './askForNews';
import { CampaignHook } from './CampaignHook';
import { InsurancePromotion } from './InsurancePromotion';
import { NewsForYou } from './NewsForYou';
import { NewsSlider } from './NewsSlider';
import { SponsoredArticles } from './SponsoredArticles';
import { TopicsHeader } from './TopicsHeader';

interface WithNavigation {
  navigation: NewsNavigation;
}

/**
 * Made once, outside the component, because getRequest returns a new function on each call.
 */
const getSliderRequest = getRequest('slider');

const Featured = ({ navigation }: WithNavigation) => {
  const dispatch = useDispatch();
  const { newsSliderContent } = useNewsSelector(getNews);
  const { status } = useNewsSelector(getSliderRequest);
  // Posts already there are shown whatever the last request did.
  if (newsSliderContent.length) return <NewsSlider navigation={navigation} />;
  // The same action also fetches the sponsored posts, so trying again renews both.
  if (status === 'error') return <NewsFailure onTryAgain={() => dispatch(fetchNewsHPData({}))} />;
  // A request that succeeded without posts leaves the place empty.
  return status === 'pending' ? (
    <View style={styles.stub}>
      <NewsSliderStub width={scale(300)} />
    </View>
  ) : null;
};

/**
 * Sections below the featured one pass a function, so their content is created only when Section
 * calls it. Effects inside, such as tracking that a card was seen, can't run before that.
 */
const Sections = ({ navigation }: WithNavigation) => (
  <>
    <Section name="Featured">
      <Featured navigation={navigation} />
    </Section>
    <Section name="CampaignHook">
      {() => <CampaignHook openLink={(url) => openLink(navigation, url, EC.NEWS_HP)} />}
    </Section>
    <Section name="SponsoredArticles" waitsWithHeight={scale(300)}>
      {() => <SponsoredArticles navigation={navigation} />}
    </Section>
    <Section name="InsurancePromotion" waitsWithHeight={scale(160)}>
      {() => <InsurancePromotion />}
    </Section>
    <Section name="NewsForYou" waitsWithHeight={scale(700)}>
      {() => <NewsForYou navigation={navigation} />}
    </Section>
  </>
);

/** The home page of the news. */
export const NewsScreen = ({ navigation }: WithNavigation) => {
  const dispatch = useDispatch();
  const { isNewsHPLoading, newsSliderContent } = useNewsSelector(getNews);
  const hasFailed = useNewsSelector(hasHomeFailed);

  useEffect(() => {
    trackEvent(EC.NEWS_HP, EA.OPEN);
    askForNews.now(dispatch);
  }, [dispatch]);

  const renderContent = () => {
    // The flag falls with the first home answer or a slider error, and the reducer doesn't raise
    // it again, so this stub belongs to the first load.
    if (isNewsHPLoading && !newsSliderContent.length) return <NewsHomePageStub />;
    // If the slider fails while the latest posts are still pending, the sections show with a
    // notice in the featured place. Should the latest posts fail too, with neither list stored,
    // one notice replaces them all.
    return hasFailed ? (
      <NewsFailure onTryAgain={() => loadNews(dispatch)} />
    ) : (
      <Sections navigation={navigation} />
    );
  };
  return (
    <Screen header={<NewsHeader navigation={navigation} />} contentStyle={styles.page} testID="newsHome">
      <TopicsHeader navigation={navigation} />
      {renderContent()}
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { gap: scale(24), paddingTop: scale(20), paddingBottom: scale(32) },
  stub: { paddingLeft: scale(16) },
});
