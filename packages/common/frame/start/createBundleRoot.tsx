import { useEffect, useRef, type ComponentType, type ReactNode } from 'react';
import { InteractionManager } from 'react-native';
import {
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { Provider } from 'react-redux';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { enableScreens } from 'react-native-screens';
import type { Tracker } from '../analytics/createTracker';
import { navigationRefs, type ModuleKey } from '../navigation/navigationRefs';
import type { CommonState } from '../state/common/commonSlice';
import type { BundleStore } from '../state/createBundleStore';
import type { BundleKey } from './BundleInfo';
import type { CrashReporting } from './createCrashReporting';
import { RecoveryView } from './RecoveryView';
import { useBundleRehydration } from './useBundleRehydration';

export interface BundleRootOptions<Props extends object, Values extends object> {
  module: ModuleKey;
  store: BundleStore<{ common: CommonState }>;
  /** Left out by a bundle that never starts from scratch. */
  bundleKey?: BundleKey;
  tracker: Tracker;
  crashReporting: CrashReporting;
  fetchRemoteConfigData(task: { saveConfigValues(values: Values): void }): Promise<void>;
  /** Shown while the stored state is read. */
  placeholder: ReactNode;
  Navigator: ComponentType<Props>;
}

/** The root of a feature bundle: it waits for the stored state, fetches the configuration and opens the navigator. */
export const createBundleRoot = <Props extends object, Values extends object>({
  module,
  store,
  bundleKey,
  tracker,
  crashReporting,
  fetchRemoteConfigData,
  placeholder,
  Navigator,
}: BundleRootOptions<Props, Values>) => {
  const saveConfigValues = (payload: Values): void => {
    InteractionManager.runAfterInteractions(() => store.dispatch({ type: 'SAVE_REMOTE_CONFIG', payload }));
  };

  const BundleRoot = (props: Props) => {
    const navigation = useRef<NavigationContainerRef<ParamListBase>>(null);
    const { isRehydrated, recovery } = useBundleRehydration(store, bundleKey);

    useEffect(() => {
      enableScreens(false);
      void fetchRemoteConfigData({ saveConfigValues });
      return () => navigationRefs.removeNavigationRef(module);
    }, []);

    const onReady = (): void => {
      if (!navigation.current) return;
      navigationRefs.setNavigationRef(module, navigation);
      crashReporting.getRoutingInstrumentation()(navigation);
      tracker.replay();
    };

    if (recovery) return <RecoveryView {...recovery} />;
    if (!isRehydrated) return placeholder;
    return (
      <GestureHandlerRootView style={{ flex: 1 }}>
        <Provider store={store.redux}>
          <NavigationContainer ref={navigation} onReady={onReady} documentTitle={{ enabled: false }}>
            <Navigator {...props} />
          </NavigationContainer>
        </Provider>
      </GestureHandlerRootView>
    );
  };
  return crashReporting.wrapRoot(BundleRoot as ComponentType<Props & Record<string, unknown>>);
};
