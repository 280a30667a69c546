/*
 * Assembles the root of the seller bundle from its store, navigator, tracker and configuration
 * loader, and sets up its crash reporting. State is read inside callbacks, so it is the state at
 * the time of the call and not at module load.
 */
import { View } from 'react-native';
import { BUNDLE_KEYS } from '@tavreno/common/frame/start/BundleInfo';
import { createBundleRoot } from '@tavreno/common/frame/start/createBundleRoot';
import { createCrashReporting } from '@tavreno/common/frame/start/createCrashReporting';
import { SellerNavigator } from './navigator';
import { tracker } from './shared/analytics';
import { getChatSamplingRate } from './shared/remoteSwitches';
import { fetchSellerConfig } from './shared/sellerConfig';
import { AppOpenEventSender } from './shell/start/appOpenEvents';
import { sellerStore } from './store';

/**
 * Has to stand before SellerApp, which takes it as an option while the module loads.
 */
export const crashReporting = createCrashReporting({
  distribution: '4',
  isTracking: () => sellerStore.getState().abTesting.sentryErrorTracking,
  // Number turns a missing or unreadable rate into NaN, and || 0 makes that 0: '0.2' gives 0.2,
  // while 'abc' gives 0.
  sampleRateOf: (run) => Number(getChatSamplingRate(sellerStore.getState())[run]) || 0,
});

export const SellerApp = createBundleRoot({
  module: 'SELLER',
  store: sellerStore,
  bundleKey: BUNDLE_KEYS.SELLER,
  tracker,
  crashReporting,
  fetchRemoteConfigData: fetchSellerConfig,
  onLoaded: () => AppOpenEventSender.initialize({ onboarding: sellerStore.getState().common.onboarding }),
  reopensAfterLogin: true,
  // The page that the host has opened was the last person's.
  propsForNext: () => ({}),
  placeholder: <View style={{ flex: 1 }} />,
  Navigator: SellerNavigator,
});
