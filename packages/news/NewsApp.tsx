import { BUNDLE_KEYS } from '@tavreno/common/frame/start/BundleInfo';
import { createBundleRoot } from '@tavreno/common/frame/start/createBundleRoot';
import { createCrashReporting } from '@tavreno/common/frame/start/createCrashReporting';
import { asBoolean, asString, createRemoteConfig } from '@tavreno/common/frame/start/remoteConfig';
import { tracker } from './analytics';
import { NewsStack } from './NewsStack';
import { newsStore } from './newsStore';

export const crashReporting = createCrashReporting({
  distribution: '3',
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
  placeholder: null,
  Navigator: NewsStack,
});
