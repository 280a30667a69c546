/*
 * Chooses between the tabs for a returning payer, the tabs for a newcomer and a loading screen. On
 * mount, `begin` sends off the requests, and for a logged-in payer the loading screen stays until
 * the profile request settles or `PROFILE_PATIENCE` runs out. `hasPaid` is read live from the
 * store and goes before all else, so a late profile or a payment made meanwhile still brings up
 * the returning payer's tabs.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import type { RouteProp } from '@react-navigation/native';
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { PocConfigActions } from '../../shell/state/PocConfigActions';
import { NUPaymentTabs } from '../home/NUPaymentTabs';
import { RUPaymentTabs } from '../home/RUPaymentTabs';
import { JACKPOT_CONFIG } from '../../rewards/jackpot/JACKPOT_CONFIG';
import { RewardActions } from '../../rewards/RewardActions';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';

/** A newcomer's page needs nothing of the profile, so nobody waits for a slow one any longer. */
const PROFILE_PATIENCE = 8000;

/** A payment of this run counts before the profile has heard of it. */
const hasPaidBefore = (state: SuiteState): boolean =>
  Boolean(UserSelectors.getIsLoggedIn(state)) &&
  (POCSelectors.getIsReturningUser(state) || POCSelectors.getVerifiedOrder(state) !== null);

/** Settles in any case. */
const fetchProfile = async (dispatch: Dispatch): Promise<void> => {
  // A failed request resolves like a successful one, so the page goes on and shows what the store
  // knows.
  await createPromiseDispatch(POCActions.fetchPocUserProfile, dispatch).catch(() => undefined);
};

/** Where paying rent begins: the page that this payer needs, with what it needs. */
export const PayRentHomeScreen = ({ route }: { route: RouteProp<SuiteRoutes, 'PAY_ON_CREDIT_V2'> }) => {
  const { getState, dispatch: send } = useStore<SuiteState>();
  const dispatch = send as unknown as Dispatch;
  const hasPaid = useSuiteSelector(hasPaidBefore);
  // Who isn't logged in has no profile to wait for and never sees the loading screen.
  const [isKnown, setKnown] = useState(() => !UserSelectors.getIsLoggedIn(getState()));
  // Kept here rather than in the tabs, so that it outlives the change from one set of tabs to the
  // other.
  const [isCounted, setCounted] = useState(false);

  // An effect event reads the current route and store without becoming a dependency, so the
  // requests go out on mount and not again with new params.
  const begin = useEffectEvent((): Promise<void> | undefined => {
    const selectedOption = route.params?.selectedOption;
    if (selectedOption) dispatch(POCActions.setSelectedPaymentOption(selectedOption));
    dispatch(PocConfigActions.fetchConfigGroupsReq(undefined));
    dispatch(POCActions.fetchRentOptions());
    // What follows concerns the payer's own account. `undefined` tells the effect that there is
    // nothing to wait for.
    if (!UserSelectors.getIsLoggedIn(getState())) return undefined;
    dispatch(POCActions.fetchUserConsentGiven());
    dispatch(RewardActions.fetchJackpotAmount(JACKPOT_CONFIG));
    return fetchProfile(dispatch);
  });

  useEffect(() => {
    const goOn = (): void => setKnown(true);
    const profile = begin();
    if (!profile) return goOn();
    void profile.then(goOn);
    // Whichever comes first ends the wait, and the second call changes nothing. With a profile
    // that takes 12 seconds, the newcomer's tabs show after 8 and give way at 12 if the payer
    // turns out to be a returning one.
    const patience = setTimeout(goOn, PROFILE_PATIENCE);
    return () => clearTimeout(patience);
  }, []);

  const landing = { isFirstTimeLoadComplete: isCounted, onCompleteFirstLoad: () => setCounted(true) };
  // Comes before `isKnown`, so a payer whom the store already knows as returning doesn't wait for
  // the profile.
  if (hasPaid) return <RUPaymentTabs {...landing} />;
  return isKnown ? <NUPaymentTabs {...landing} /> : <Screen dark loading testID="payRentHome" />;
};
