import { useEffect, useEffectEvent, useRef, useState, type ComponentType, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import {
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { Provider } from 'react-redux';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { enableScreens } from 'react-native-screens';
import { onBackPress } from '../../platform/backButton';
import { whenIdle } from '../../platform/whenIdle';
import { ScreenInsets } from '../../ui/theme/ScreenInsets';
import { TopLayer } from '../../ui/topLayer/TopLayer';
import type { Tracker } from '../analytics/createTracker';
import { navigationRefs, type ModuleKey } from '../navigation/navigationRefs';
import { saveRemoteConfig } from '../state/abTesting';
import { listenToNetInfo } from '../network/listenToNetInfo';
import type { CommonState } from '../state/common/commonSlice';
import type { BundleStore } from '../state/createBundleStore';
import { leaveScreen } from './BackHandlerWrapper';
import { BundleInfo, type BundleKey } from './BundleInfo';
import type { CrashReporting } from './createCrashReporting';
import { RecoveryView } from './RecoveryView';
import { takeLogin } from './rehydrate';
import { useBundleRehydration } from './useBundleRehydration';
import { useLoginElsewhere } from './useLoginElsewhere';

const styles = StyleSheet.create({ fill: { flex: 1 } });

export interface BundleRootOptions<Props extends object, Values extends object> {
  module: ModuleKey;
  store: BundleStore<{ common: CommonState }>;
  /** Left out by a bundle that never starts from scratch. */
  bundleKey?: BundleKey;
  tracker: Tracker;
  crashReporting: CrashReporting;
  fetchRemoteConfigData(task: { saveConfigValues(values: Values): void }): Promise<void>;
  /** The stored state is there, and nothing is drawn yet: time to ask for what the first screen will show. */
  onLoaded?(props: Props): void;
  /** Something runs that has to come to its end, a payment say, although its user has left. */
  isBusy?(): boolean;
  /** What is left of the host's call when its user has left and the root opens for the next one. All, by default. */
  propsForNext?(props: Props): Props;
  /**
   * A guest who logs in elsewhere finds the root opened anew, with the host's call. By default the open pages stay, and
   * are theirs.
   */
  reopensAfterLogin?: boolean;
  /** Shown while the stored state is read. */
  placeholder: ReactNode;
  Navigator: ComponentType<Props>;
}

interface RootProps<Props extends object, Values extends object> {
  bundle: BundleRootOptions<Props, Values>;
  initialProps: Props;
}

// At the module's level, not inside the factory: the React Compiler moves its callbacks out of their scope otherwise.
const BundleRoot = <Props extends object, Values extends object>({
  bundle,
  initialProps,
}: RootProps<Props, Values>) => {
  const { module, store, bundleKey, tracker, crashReporting, placeholder, Navigator } = bundle;
  const navigation = useRef<NavigationContainerRef<ParamListBase>>(null);
  const [props, setProps] = useState(initialProps);
  const { isRehydrated, recovery, reopen } = useBundleRehydration(store, bundleKey, () =>
    bundle.onLoaded?.(props),
  );
  const login = useLoginElsewhere(bundle, isRehydrated, {
    onEnded: () => {
      setProps(bundle.propsForNext?.(initialProps) ?? initialProps);
      reopen();
    },
    onBegun: () => (bundle.reopensAfterLogin ? reopen() : takeLogin(store)),
    onRenewed: () => takeLogin(store),
  });
  const turn = useEffectEvent(login.turn);

  useEffect(() => {
    enableScreens(false);
    const closeRoot = BundleInfo.openRoot((isOnTop) => turn(isOnTop));
    bundle.tracker.hold();
    // The last to hear a press: none reaches a bundle beneath, not even while this one waits.
    const stopListening = onBackPress(() => {
      leaveScreen(navigation.current);
      return true;
    });
    void bundle.fetchRemoteConfigData({
      saveConfigValues: (values) => whenIdle(() => bundle.store.dispatch(saveRemoteConfig(values))),
    });
    return () => {
      stopListening();
      navigationRefs.removeNavigationRef(bundle.module, navigation);
      closeRoot();
    };
  }, [bundle]);

  useEffect(
    () =>
      isRehydrated
        ? listenToNetInfo(bundle.store, () => navigationRefs.getNavigationRef() === navigation)
        : undefined,
    [bundle, isRehydrated],
  );

  const onReady = (): void => {
    if (!navigation.current) return;
    navigationRefs.setNavigationRef(module, navigation);
    crashReporting.getRoutingInstrumentation()(navigation);
    tracker.replay();
  };

  if (recovery) return <RecoveryView {...recovery} />;
  if (!isRehydrated) return placeholder;
  return (
    <GestureHandlerRootView
      // A browser tells of a mouse by the first, a phone of a finger by the second, also in the windows above.
      onPointerDown={login.look}
      onTouchStart={login.look}
      style={styles.fill}
    >
      <Provider store={store.redux}>
        <NavigationContainer ref={navigation} onReady={onReady} documentTitle={{ enabled: false }}>
          <ScreenInsets>
            <TopLayer>
              <Navigator {...props} />
            </TopLayer>
          </ScreenInsets>
        </NavigationContainer>
      </Provider>
    </GestureHandlerRootView>
  );
};

/** The root of a feature bundle: it waits for the stored state, fetches the configuration and opens the navigator. */
export const createBundleRoot = <Props extends object, Values extends object>(
  bundle: BundleRootOptions<Props, Values>,
) => {
  const Root = (props: Props) => <BundleRoot bundle={bundle} initialProps={props} />;
  return bundle.crashReporting.wrapRoot(Root);
};
