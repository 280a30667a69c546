/*
 * Puts the news bundle together: store, tracker, crash reporting, remote config and navigator all
 * go into `createBundleRoot`, which makes the root component.
 */
import { PocCardHookActions } from '@tavreno/common/domain/campaigns/PocCardHookActions';
import { BUNDLE_KEYS } from '@tavreno/common/frame/start/BundleInfo';
import { createBundleRoot } from '@tavreno/common/frame/start/createBundleRoot';
import { createCrashReporting } from '@tavreno/common/frame/start/createCrashReporting';
import { asBoolean, asString, createRemoteConfig } from '@tavreno/common/frame/start/remoteConfig';
import { tracker } from './analytics';
import { getInitialRouteAndParams } from './getInitialRouteAndParams';
import { askForNews } from './home/askForNews';
import { NEWS_SCREENS } from './NEWS_SCREENS';
import { NewsStack } from './NewsStack';
import { newsStore } from './newsStore';

export const crashReporting = createCrashReporting({
  distribution: '3',
  // A function, so the flag is read from the store at the moment of the call and not once while
  // this module loads.
  isTracking: () => newsStore.getState().abTesting.sentryErrorTracking,
});

export const fetchRemoteConfigData = createRemoteConfig(BUNDLE_KEYS.NEWS, (config) => ({
  sentryErrorTracking: asBoolean(config.sentry_error_tracking),
  newsBaseUrl: asString(config.news_base_url),
}));

// No bundle key: news never starts from scratch.
export const NewsApp = createBundleRoot({
  module: 'NEWS',
  store: newsStore,
  tracker,
  crashReporting,
  fetchRemoteConfigData,
  onLoaded: (props) => {
    // `NewsStack` finds its first screen with the same function, so the two agree. When the props
    // lead elsewhere, such as to an article, the early request for news is left out, while the
    // campaign content is fetched in either case.
    if (getInitialRouteAndParams(props).route === NEWS_SCREENS.NEWS_SCREEN)
      askForNews.ahead(newsStore.redux.dispatch);
    newsStore.dispatch(PocCardHookActions.fetchContentData());
  },
  placeholder: null,
  Navigator: NewsStack,
});
