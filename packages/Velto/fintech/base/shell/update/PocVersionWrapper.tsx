import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { CommonActions, useRoute, type NavigationState } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { startTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isIos, phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { hideShowTab } from '@tavreno/common/ui/sheets/hostTabBar';
import { getIsPaying } from '../../payrent/payment/paymentRun';
import { fileNames } from '../../shared/fileNames';
import type { SuiteState } from '../../shared/state/SuiteState';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { AppUpdateActions } from '../state/appUpdateReducer';
import { AppUpdateUtils, type AppActivity } from './AppUpdateUtils';

const INSTEAD = {
  forceUpdate: 'FORCE_UPDATE_SCREEN',
  maintenanceMode: 'PAYMENTS_MAINTENANCE_SCREEN',
} as const satisfies Record<AppActivity, keyof SuiteRoutes>;

/** The platform's records have names of their own. */
const RULE_OF = { android: 'android', ios: 'iOS' } as const;

type StackRoute = NavigationState['routes'][number];

/** The page itself, or the one whose tab it is. */
const holds = ({ key, state }: StackRoute, asking: string): boolean =>
  key === asking || Boolean(state?.routes.some((tab) => tab.key === asking));

/** The notice in a page's place, and only once where several pages in a row give way to it. */
const withNotice = (state: NavigationState, asking: string, name: keyof SuiteRoutes) => {
  const routes = state.routes
    .map((route) => (holds(route, asking) ? ({ name } as StackRoute) : route))
    .filter((route, index, all) => route.name !== name || all[index - 1]?.name !== name);
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
};

/** The pages that keep the host's swipe from leading out of them. */
let open = 0;

const holdSwipes = (): (() => void) => {
  if (open === 0) NewBridgeModule.disableSwipeBackGesture?.();
  open += 1;
  return () => {
    open -= 1;
    if (open === 0) NewBridgeModule.enableSwipeBackGesture?.();
  };
};

/**
 * Stands around a page on which one can pay. The page opens at once; if this version of the app may not pay, or nobody
 * can for now, another one takes its place.
 */
export const PocVersionWrapper = ({ children }: { children?: ReactNode }) => {
  const navigation = useSuiteNavigation();
  const { key } = useRoute();
  const { getState, dispatch: send } = useStore<SuiteState>();

  const decide = useEffectEvent((config: unknown): void => {
    const { forceUpdateConfig, maintenanceModeConfig } = fieldsOf(config);
    const os = RULE_OF[phoneOS()];
    const activity = AppUpdateUtils.updateOrMaintenance(
      fieldsOf(forceUpdateConfig)[os],
      fieldsOf(maintenanceModeConfig)[os],
    );
    // Money is on its way: this payment still comes to its end.
    if (!activity || getIsPaying(getState())) return;
    navigation.dispatch((state) => withNotice(state as NavigationState, key, INSTEAD[activity]));
  });

  useEffect(() => {
    let isOpen = true;
    startTrace(TraceKeys.POC_SCREEN_LOAD, { from: fileNames.PocVersionWrapper });
    const dispatch = send as unknown as Dispatch;
    createPromiseDispatch(AppUpdateActions.fetchAppUpdateConfigReq, dispatch).then(
      (config) => {
        if (isOpen) decide(config);
      },
      () => undefined,
    );
    return () => {
      isOpen = false;
    };
  }, [send]);

  useEffect(() => (isIos() ? holdSwipes() : undefined), []);

  // At every drawing: another page may have shown it again.
  useEffect(() => {
    if (isIos()) hideShowTab(true);
  });

  return children;
};
