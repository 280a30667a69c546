/*
 * Turns the onboarding step kept in the store into pages and lays them on top of the open routes
 * in a single reset. navigateToOnboardingScreen decides which pages these are.
 */
import { CommonActions } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { Store } from 'redux';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import type { SuiteState } from '../../shared/state/SuiteState';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { navigateToOnboardingScreen, type OnboardingRoute } from '../onboarding/navigateToOnboardingScreen';
import { POCSelectors } from '../state/POCSelectors';

/** Leads a newcomer to the step at which they stopped. Going back leads through the steps before it. */
export const openStep = (
  { dispatch, getState }: Pick<Store<SuiteState>, 'dispatch' | 'getState'>,
  navigation: Pick<StackNavigationProp<SuiteRoutes>, 'dispatch'>,
): void => {
  const state = getState();
  const steps: { name: OnboardingRoute }[] = [];
  const step = POCSelectors.getPocOnboardingIndex(state);
  const isLoggedIn = Boolean(getIsLoggedIn(state));
  // This navigate only collects names, so nothing moves until the reset below.
  navigateToOnboardingScreen(step, isLoggedIn, { navigate: (name) => steps.push({ name }) }, dispatch);
  navigation.dispatch(({ routes, ...rest }) => {
    const open = [...routes, ...steps];
    // The index has to point at the last route: two open routes and three steps give index 4.
    return CommonActions.reset({ ...rest, index: open.length - 1, routes: open });
  });
};
