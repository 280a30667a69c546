import { use, useEffect } from 'react';
import { NavigationContainerRefContext } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { MODULES } from '@tavreno/common/frame/navigation/navigationRefs';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { whenIdle } from '@tavreno/common/platform/whenIdle';
import { getNavigationRef, removeNavigationRef, setNavigationRef } from '../shared/navigationRefs';
import { setFcmToken } from './push/pushNotificationDetails';
import { StartupDispatcher } from './StartupDispatcher';

/** What the suite does once its screens are there, each time the host opens it. */
export const useStart = (): void => {
  const dispatch = useStore().dispatch as unknown as Dispatch;
  const navigator = use(NavigationContainerRefContext);

  useEffect(() => {
    const ref = { current: navigator ?? null };
    setNavigationRef(ref, MODULES.VELTO);
    return () => {
      // A root that the host closes late leaves the newer one alone.
      if (getNavigationRef() === ref) removeNavigationRef();
    };
  }, [navigator]);

  // Nobody waits for these, so they wait until the first screen stands.
  useEffect(
    () =>
      whenIdle(() => {
        StartupDispatcher.sendLowPriorityDispatches();
        NewBridgeModule.getFCMToken((token) => dispatch(setFcmToken(token)));
      }),
    [dispatch],
  );
};
