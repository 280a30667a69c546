/*
 * Fetches city news into the home state and shows it as a row of articles, a placeholder or a
 * retry notice. The hook dispatches the request and reads back the list and its two flags, and the
 * card picks what to draw from them. Rows without a title or url are dropped on reading, so they
 * count as no news. Presses are recorded before the browser or the native news page is opened.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { LinearGradientView } from '@tavreno/common/ui/surfaces/LinearGradientView';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../analytics';
import { fetchingNews } from '../home';
import { NetInfoSelectors } from '../NetInfoSelectors';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';
import { EA } from '../sellerEvents';
import { useSellerDispatch } from '../state/useSellerDispatch';
import { useSellerSelector } from '../state/useSellerSelector';
import { UserSelectors } from '../UserSelectors';
import { NewsArticleCard } from './NewsArticleCard';
import { NewsCardShimmer } from './NewsCardShimmer';
import { readNews, type NewsItem } from './NewsItem';
import { SeeAllButton } from './SeeAllButton';
import { SELLER_NEWS_CONSTANTS } from './SELLER_NEWS_CONSTANTS';

const { ERROR_MSG, SCREEN_NAME_SELLER_HOME, SELLER_NEWS_CARD, SELLER_NEWS_SEE_ALL } = SELLER_NEWS_CONSTANTS;

/**
 * The label is spread last, so a screen key in it would replace the home's name.
 */
const tell = (action: string, label: object = {}): void =>
  trackEvent(SELLER_NEWS_CARD, action, { screen: SCREEN_NAME_SELLER_HOME, ...label });

const openArticle = ({ key, url }: NewsItem): void => {
  // The id sent is the item's key, which falls back to the article's url when the answer had no
  // numeric id.
  tell(EA.CLICKED, { news_id: key });
  void openInBrowser(url);
};

/** All articles are in the bundle of the news. */
const openNews = (): void => {
  tell(SELLER_NEWS_SEE_ALL);
  NewBridgeModule.sendNavigationEvent({ action: 'navigateToTavrenoNews' });
};

/**
 * The button gets the number of articles, so a single article makes it say VIEW_MORE. Article keys
 * must be unique among the siblings here.
 */
const Articles = ({ news }: { news: readonly NewsItem[] }) => (
  <ScrollView contentContainerStyle={styles.row} horizontal showsHorizontalScrollIndicator={false}>
    {news.map((item) => (
      <NewsArticleCard key={item.key} item={item} onPress={() => openArticle(item)} />
    ))}
    <SeeAllButton containerStyle={styles.seeAll} dataLength={news.length} onPress={openNews} />
  </ScrollView>
);

/** Asks for the news of a city, and once more when the connection has returned. */
const useNews = (cityName: string) => {
  const dispatch = useSellerDispatch();
  const isOnline = useSellerSelector(NetInfoSelectors.isNetConnected);
  const newsData = useSellerSelector(({ home }) => home.newsData);
  const isFetchingNews = useSellerSelector(({ home }) => home.isFetchingNews);
  const isNewsError = useSellerSelector(({ home }) => home.isNewsError);
  // Stays true after the first retry for as long as the card is mounted.
  const [hasTriedAgain, setTriedAgain] = useState(false);
  const ask = (): void => void dispatch(fetchingNews({ cityName }));

  // Offline, nothing is sent; the request goes out once isOnline turns true. A new city name also
  // starts one.
  useEffect(() => {
    if (isOnline) dispatch(fetchingNews({ cityName }));
  }, [cityName, dispatch, isOnline]);
  // A first failure shows only the retry notice; the toast needs a retry as well. The effect runs
  // on changes, so a further toast comes only after isNewsError has been false in between.
  useEffect(() => {
    if (isNewsError && hasTriedAgain) dispatch(showNewToast(ERROR_MSG));
  }, [dispatch, hasTriedAgain, isNewsError]);

  // readNews builds a new array on every render, so news would make an effect that depends on it
  // run each time.
  return {
    news: readNews(newsData),
    isFetching: isFetchingNews,
    hasFailed: isNewsError,
    // Does not look at isOnline, unlike the effect above, so a tap sends a request in either case.
    tryAgain: (): void => {
      setTriedAgain(true);
      ask();
    },
  };
};

/** What is new about homes in the city where a seller sells. Without any news there is nothing to see. */
export const SellerNewsCard = () => {
  const { name } = useSellerSelector(UserSelectors.getSalesCityDetails);
  const { news, isFetching, hasFailed, tryAgain } = useNews(name);
  // Loading and failure must be ruled out too, or the placeholder and the retry notice could never
  // show for an empty list. Further down failure comes first and hides older articles, while a
  // refetch leaves them in place of the placeholder.
  if (!news.length && !isFetching && !hasFailed) return null;
  return (
    <View style={styles.card} testID="sellerNews">
      <RoleText kind="heading" style={styles.title}>
        {SELLER_CONSTANTS.NEWS_TITLE(name)}
      </RoleText>
      {hasFailed ? (
        <TryAgain onPress={tryAgain} style={styles.failure} text={ERROR_MSG} />
      ) : (
        <LinearGradientView colors={[ROLES.light.tint, ROLES.light.page]}>
          {news.length ? <Articles news={news} /> : <NewsCardShimmer />}
        </LinearGradientView>
      )}
    </View>
  );
};

/**
 * The -8 on seeAll cuts the row's gap of 16 to 8 before the button.
 */
const styles = StyleSheet.create({
  // The home has left 16 above already.
  card: { marginTop: 8, overflow: 'hidden' },
  title: { marginHorizontal: 16, marginBottom: 12 },
  failure: { marginHorizontal: 16 },
  row: { columnGap: 16, paddingTop: 20, paddingBottom: 24, paddingHorizontal: 16 },
  seeAll: { marginLeft: -8 },
});
