import { useEffect } from 'react';
import { createStackNavigator } from '@react-navigation/stack';
import { useDispatch } from 'react-redux';
import { PocCardHookActions } from '@tavreno/common/domain/campaigns/PocCardHookActions';
import { withBackHandler } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { BundleInfo } from '@tavreno/common/frame/start/BundleInfo';
import { ClosableWebViewScreen } from '@tavreno/common/ui/webPage/ClosableWebViewScreen';
import { ArticlesDedicatedPage } from './article/ArticlesDedicatedPage';
import { getInitialRouteAndParams, type NewsProps } from './getInitialRouteAndParams';
import { NewsScreen } from './home/NewsScreen';
import { NewsListingPage } from './listing/NewsListingPage';
import { NEWS_SCREENS, type NewsRoutes } from './NEWS_SCREENS';

// A browser would let the whole page scroll, and the header with it.
const SCREEN_OPTIONS = { headerShown: false, cardStyle: { flex: 1 } };

const Stack = createStackNavigator<NewsRoutes>();

const NewsHome = withBackHandler(NewsScreen);
const ArticlePage = withBackHandler(ArticlesDedicatedPage);

export const NewsStack = (props: NewsProps) => {
  const { route, params } = getInitialRouteAndParams(props);
  const { isDeeplink = false } = props;
  const dispatch = useDispatch();

  useEffect(() => {
    BundleInfo.setFromDeeplink(isDeeplink);
    BundleInfo.setBundleName('news');
  }, [isDeeplink]);
  useEffect(() => {
    dispatch(PocCardHookActions.fetchContentData());
  }, [dispatch]);

  return (
    <Stack.Navigator initialRouteName={route} screenOptions={SCREEN_OPTIONS}>
      <Stack.Screen component={NewsHome} name={NEWS_SCREENS.NEWS_SCREEN} />
      <Stack.Screen component={NewsListingPage} name={NEWS_SCREENS.NEWS_LISTINGS_SCREEN} />
      <Stack.Screen
        component={ArticlePage}
        initialParams={params}
        name={NEWS_SCREENS.ARTICLES_DEDICATED_SCREEN}
      />
      <Stack.Screen component={ClosableWebViewScreen} initialParams={params} name={NEWS_SCREENS.WEBVIEW} />
    </Stack.Navigator>
  );
};
