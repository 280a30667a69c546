import { useEffect } from 'react';
import { createStackNavigator } from '@react-navigation/stack';
import { useDispatch } from 'react-redux';
import { PocCardHookActions } from '@tavreno/common/domain/campaigns/PocCardHookActions';
import { STACK_OPTIONS } from '@tavreno/common/domain/shell/STACK_OPTIONS';
import { useBundleInfo } from '@tavreno/common/domain/shell/useBundleInfo';
import { withBackHandler } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { ClosableWebViewScreen } from '@tavreno/common/ui/webPage/ClosableWebViewScreen';
import { ArticlesDedicatedPage } from './article/ArticlesDedicatedPage';
import { getInitialRouteAndParams, type NewsProps } from './getInitialRouteAndParams';
import { NewsScreen } from './home/NewsScreen';
import { NewsListingPage } from './listing/NewsListingPage';
import { NEWS_SCREENS, type NewsRoutes } from './NEWS_SCREENS';

const Stack = createStackNavigator<NewsRoutes>();

const NewsHome = withBackHandler(NewsScreen);
const ArticlePage = withBackHandler(ArticlesDedicatedPage);

export const NewsStack = (props: NewsProps) => {
  const { route, params } = getInitialRouteAndParams(props);
  const dispatch = useDispatch();

  useBundleInfo('news', props.isDeeplink);
  useEffect(() => {
    dispatch(PocCardHookActions.fetchContentData());
  }, [dispatch]);

  return (
    <Stack.Navigator initialRouteName={route} screenOptions={STACK_OPTIONS}>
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
