import { CommonActions } from '@react-navigation/native';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { getNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { BundleInfo } from '@tavreno/common/frame/start/BundleInfo';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';

const ORDER_SCREEN = 'TP_NATIVE_ORDER_SCREEN';

/** The page of the host's order shows only that something goes on, so it goes with the order. */
export const leaveOrderScreen = (): void => {
  const navigator = getSuiteNavigator();
  const state = navigator?.getRootState();
  if (!navigator || !state?.routes.some(({ name }) => name === ORDER_SCREEN)) return;
  const routes = state.routes.filter(({ name }) => name !== ORDER_SCREEN);
  if (routes.length) navigator.dispatch(CommonActions.reset({ ...state, index: routes.length - 1, routes }));
  else if (getNavigationRef().current === navigator) backPress(navigator);
  // Else the host would close what lies over the suite.
  else BundleInfo.afterTop(leaveOrderScreen);
};
