/*
 * Puts the calculators together as one bundle root: store, tracker, crash reporting, remote
 * settings and navigator. The spinner is the placeholder that the root gets to show before the
 * navigator.
 */
import { ActivityIndicator, View } from 'react-native';
import { BUNDLE_KEYS } from '@tavreno/common/frame/start/BundleInfo';
import { createBundleRoot } from '@tavreno/common/frame/start/createBundleRoot';
import { createCrashReporting } from '@tavreno/common/frame/start/createCrashReporting';
import { asBoolean, createRemoteConfig } from '@tavreno/common/frame/start/remoteConfig';
import { tracker } from './analytics';
import { CalculatorNavigator } from './CalculatorNavigator';
import { calcStore } from './calcStore';

export const crashReporting = createCrashReporting({
  distribution: '1',
  // Read from the store at each call, so a later change of the setting counts without building the
  // reporting anew.
  isTracking: () => calcStore.getState().abTesting.sentryErrorTracking,
});

/**
 * Turns the remote setting's name and value into the field that `isTracking` reads.
 */
export const fetchRemoteConfigData = createRemoteConfig(BUNDLE_KEYS.CALCULATOR, (config) => ({
  sentryErrorTracking: asBoolean(config.sentry_error_tracking),
}));

export const CalculatorApp = createBundleRoot({
  module: 'CALCULATOR',
  store: calcStore,
  bundleKey: BUNDLE_KEYS.CALCULATOR,
  tracker,
  crashReporting,
  fetchRemoteConfigData,
  placeholder: (
    <View style={{ flex: 1, justifyContent: 'center' }}>
      <ActivityIndicator size="large" color="#ff0000" />
    </View>
  ),
  Navigator: CalculatorNavigator,
});
