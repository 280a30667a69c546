import { CommonActions } from '@react-navigation/native';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';

const DASHBOARD = 'TAVRENO_PREMIUM';

/** The pages that sell the plan, and the one that stands in while the host decides. */
const SHOPS: readonly string[] = [
  'TM_LANDING_PAGE',
  'TENANT_PREMIUM_BLOCKER_SCREEN',
  'TP_TELESALES_PAGE',
  'EMPTY_VIEW',
];

/** Leads a new buyer to their plan: there is no way back to where it was sold. */
export const handleTPNavigationOnPackageBuySuccess = (): void => {
  const navigation = getSuiteNavigator();
  const state = navigation?.getRootState();
  if (!navigation || !state || state.routes.some(({ name }) => name === DASHBOARD)) return;
  const kept = state.routes.filter(({ name }) => !SHOPS.includes(name));
  navigation.dispatch(
    CommonActions.reset({ ...state, index: kept.length, routes: [...kept, { name: DASHBOARD }] }),
  );
};
