import { useEffect, useEffectEvent } from 'react';
import { CommonActions, type RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useStore } from 'react-redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { UserSelectors } from '../../shared/selectors/UserSelectors';
import type { SuiteState } from '../../shared/state/SuiteState';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { PocConfigActions } from '../../shell/state/PocConfigActions';
import { navigateToOnboardingScreen, type OnboardingRoute } from '../onboarding/navigateToOnboardingScreen';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';

interface PayRentHomeProps {
  navigation: StackNavigationProp<SuiteRoutes, 'PAY_ON_CREDIT_V2'>;
  route: RouteProp<SuiteRoutes, 'PAY_ON_CREDIT_V2'>;
}

/** A newcomer's steps need nothing of the profile, so they don't wait for a slow one any longer. */
const PROFILE_PATIENCE = 8000;

/** A payment of this run counts before the profile has heard of it. */
const hasPaidBefore = (state: SuiteState): boolean =>
  POCSelectors.getIsReturningUser(state) || POCSelectors.getVerifiedOrder(state) !== null;

/** Settles in any case. */
const fetchProfile = async (dispatch: Dispatch): Promise<void> => {
  await createPromiseDispatch(POCActions.fetchPocUserProfile, dispatch).catch(() => undefined);
};

/** Where paying rent begins. It asks for what the pages need, and gives way to the one that this payer needs. */
export const PayRentHomeScreen = ({ navigation, route }: PayRentHomeProps) => {
  const store = useStore<SuiteState>();
  const dispatch = store.dispatch as unknown as Dispatch;

  const openSteps = (state: SuiteState): void => {
    const steps: { name: OnboardingRoute }[] = [];
    navigateToOnboardingScreen(
      POCSelectors.getPocOnboardingIndex(state),
      Boolean(UserSelectors.getIsLoggedIn(state)),
      { navigate: (name) => steps.push({ name }) },
      dispatch,
    );
    navigation.dispatch(({ routes, ...rest }) => {
      const open = [...routes.filter(({ key }) => key !== route.key), ...steps];
      return CommonActions.reset({ ...rest, index: open.length - 1, routes: open });
    });
  };

  const giveWay = useEffectEvent((): void => {
    const state = store.getState();
    if (hasPaidBefore(state)) navigation.replace('FENDLOW_FORM_MODAL');
    else openSteps(state);
  });

  const begin = useEffectEvent((): Promise<void> | undefined => {
    const state = store.getState();
    const selectedOption = route.params?.selectedOption;
    if (selectedOption) dispatch(POCActions.setSelectedPaymentOption(selectedOption));
    dispatch(PocConfigActions.fetchConfigGroupsReq(undefined));
    dispatch(POCActions.fetchRentOptions());
    if (!UserSelectors.getIsLoggedIn(state)) return undefined;
    dispatch(POCActions.fetchUserConsentGiven());
    const profile = fetchProfile(dispatch);
    return hasPaidBefore(state) ? undefined : profile;
  });

  useEffect(() => {
    let isWaiting = true;
    const goOn = (): void => {
      if (isWaiting) giveWay();
      isWaiting = false;
    };
    const profile = begin();
    if (!profile) return goOn();
    void profile.then(goOn);
    const patience = setTimeout(goOn, PROFILE_PATIENCE);
    return () => {
      isWaiting = false;
      clearTimeout(patience);
    };
  }, []);

  return <Screen dark loading testID="payRentHome" />;
};
