/*
 * Assembles the root component by handing `createBundleRoot` the suite's store, navigator,
 * tracker, crash reporting and remote configuration. The functions passed along read from or
 * dispatch to that same store when they are called.
 */
import { View } from 'react-native';
import { BUNDLE_KEYS } from '@tavreno/common/frame/start/BundleInfo';
import { createBundleRoot } from '@tavreno/common/frame/start/createBundleRoot';
import { createCrashReporting } from '@tavreno/common/frame/start/createCrashReporting';
import { VeltoNavigator } from './navigator';
import { tracker } from './shared/analytics';
import { fetchSuiteConfig } from './shared/suiteConfig';
import { askAtStart } from './shell/askAtStart';
import { isPaying } from './shell/isPaying';
import { store } from './store';

export const crashReporting = createCrashReporting({
  distribution: '2',
  // Being a function, it follows the flag in the store instead of fixing its value when this
  // module loads.
  isTracking: () => store.getState().abTesting.sentryErrorTracking,
});

export const VeltoApp = createBundleRoot({
  module: 'VELTO',
  store,
  bundleKey: BUNDLE_KEYS.VELTO,
  tracker,
  crashReporting,
  fetchRemoteConfigData: fetchSuiteConfig,
  // The second argument is true when no first route was named.
  onLoaded: ({ initialRouteName }) => askAtStart(store.dispatch, !initialRouteName),
  isBusy: () => isPaying(store.getState()),
  // An order or a search that the host has handed over was the last person's.
  propsForNext: ({ isModal, initialRouteName }) => (isModal ? { isModal, initialRouteName } : {}),
  placeholder: <View style={{ flex: 1 }} />,
  Navigator: VeltoNavigator,
});
