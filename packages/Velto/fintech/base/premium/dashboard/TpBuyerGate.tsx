import { useLayoutEffect, useState, type ReactNode } from 'react';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { getIsLoggedIn, getUserData } from '../../shared/selectors/UserSelectors';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { fetchTPUserData, setUpgradeModalType } from '../premiumPlanActions';
import { isPremiumUser } from '../state/planConstants';
import { TpDashboardScreen } from './TpDashboardScreen';

/** A shop of the plan. Who owns one sees what they have of it instead, also after a login in the shop. */
export const TpBuyerGate = ({ children }: { children: ReactNode }) => {
  const dispatch = useSuiteDispatch();
  const ownsPlan = useSuiteSelector(
    (state) => getIsLoggedIn(state) === true && isPremiumUser(getUserData(state)),
  );
  const isKnown = useSuiteSelector(({ tenantMonitization }) => !isEmpty(tenantMonitization.premiumUserData));
  const isLoading = useSuiteSelector(({ tenantMonitization }) => tenantMonitization.loaders.premiumUserData);
  const hasFailed = useSuiteSelector(({ tenantMonitization }) =>
    Boolean(tenantMonitization.errors.premiumUserData),
  );
  // When there is no plan after all, the shop opens.
  const [wasAsked, setAsked] = useState(false);
  if (wasAsked !== (ownsPlan && (wasAsked || isLoading))) setAsked(!wasAsked);

  // What was open last over the buyer's pages doesn't open again.
  useLayoutEffect(() => {
    dispatch(setUpgradeModalType({ commonModalType: '', args: null }));
  }, [dispatch]);

  const load = (): void => void dispatch(fetchTPUserData());
  useLayoutEffect(() => {
    if (ownsPlan) dispatch(fetchTPUserData());
  }, [dispatch, ownsPlan]);

  if (!ownsPlan) return children;
  if (isKnown) return <TpDashboardScreen />;
  if (wasAsked && !isLoading && !hasFailed) return children;
  return (
    <Screen dark failed={!isLoading && hasFailed && load} loading testID="tavrenoPremium" title="My plan" />
  );
};
