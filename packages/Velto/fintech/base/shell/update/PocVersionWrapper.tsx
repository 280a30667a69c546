import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { CommonActions, StackActions, useIsFocused, type NavigationState } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { startTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { getIsPaying } from '../../payrent/payment/paymentRun';
import { useHostScreen } from '../../payrent/shared/useHostScreen';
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

/** Its first tab pays, and gives way as soon as it comes back into sight. */
const PAYMENTS_HOME: keyof SuiteRoutes = 'PAY_ON_CREDIT_V2';

/** Of several pages in a row that give way to the same notice, one notice is left. */
const withoutRepeated = (name: string) => (state: NavigationState) => {
  const routes = state.routes.filter((route, index, all) => {
    if (route.name === name) return all[index - 1]?.name !== name;
    const isDue = route.name === PAYMENTS_HOME && route.state?.index === 0;
    return !isDue || all[index + 1]?.name !== name;
  });
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
};

interface PocVersionWrapperProps {
  /** The page is a tab: while another one is open beside it, that one stays. */
  inTab?: boolean;
  children?: ReactNode;
}

/**
 * Stands around a page on which one can pay. The page opens at once; if this version of the app may not pay, or nobody
 * can for now, another one takes its place.
 */
export const PocVersionWrapper = ({ inTab = false, children }: PocVersionWrapperProps) => {
  const navigation = useSuiteNavigation();
  const { getState, dispatch: send } = useStore<SuiteState>();
  const [activity, setActivity] = useState<AppActivity>();
  const isFocused = useIsFocused();

  useEffect(() => {
    let isOpen = true;
    startTrace(TraceKeys.POC_SCREEN_LOAD, { from: fileNames.PocVersionWrapper });
    const dispatch = send as unknown as Dispatch;
    createPromiseDispatch(AppUpdateActions.fetchAppUpdateConfigReq, dispatch).then(
      ({ forceUpdateConfig, maintenanceModeConfig }) => {
        const os = RULE_OF[phoneOS()];
        const [force, maintenance] = [forceUpdateConfig, maintenanceModeConfig].map(
          (rules) => fieldsOf(rules)[os],
        );
        if (isOpen) setActivity(AppUpdateUtils.updateOrMaintenance(force, maintenance));
      },
      () => undefined,
    );
    return () => {
      isOpen = false;
    };
  }, [send]);

  const giveWay = useEffectEvent((name: (typeof INSTEAD)[AppActivity]): void => {
    // Money is on its way: this payment still comes to its end.
    if (getIsPaying(getState())) return;
    // With this target it replaces the page that sends it, also one beneath others.
    navigation.dispatch(({ key }) => ({ ...StackActions.replace(name), target: key }));
    navigation.dispatch(withoutRepeated(name) as Parameters<typeof navigation.dispatch>[0]);
  });
  const isDue = !inTab || isFocused;
  useEffect(() => {
    if (activity && isDue) giveWay(INSTEAD[activity]);
  }, [activity, isDue]);

  useHostScreen();
  return children;
};

/** The same around a tab. */
export const PocVersionTabWrapper = ({ children }: { children?: ReactNode }) => (
  <PocVersionWrapper inTab>{children}</PocVersionWrapper>
);
