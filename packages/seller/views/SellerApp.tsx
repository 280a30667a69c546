import { View } from 'react-native';
import { BUNDLE_KEYS } from '@tavreno/common/frame/start/BundleInfo';
import { createBundleRoot } from '@tavreno/common/frame/start/createBundleRoot';
import { createCrashReporting } from '@tavreno/common/frame/start/createCrashReporting';
import { SellerNavigator } from './navigator';
import { tracker } from './shared/analytics';
import { fetchSellerConfig } from './shared/sellerConfig';
import { sellerStore } from './store';

export const crashReporting = createCrashReporting({
  distribution: '4',
  isTracking: () => sellerStore.getState().abTesting.sentryErrorTracking,
});

export const SellerApp = createBundleRoot({
  module: 'SELLER',
  store: sellerStore,
  bundleKey: BUNDLE_KEYS.SELLER,
  tracker,
  crashReporting,
  fetchRemoteConfigData: fetchSellerConfig,
  reopensAfterLogin: true,
  placeholder: <View style={{ flex: 1 }} />,
  Navigator: SellerNavigator,
});
