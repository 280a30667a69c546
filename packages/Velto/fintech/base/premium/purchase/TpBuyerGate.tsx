import { useLayoutEffect, useState, type ReactNode } from 'react';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { getIsLoggedIn, getUserData } from '../../shared/selectors/UserSelectors';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { setUpgradeModalType } from '../premiumPlanActions';
import { isPremiumUser } from '../state/planConstants';
import { TavrenoPremiumScreen } from './TavrenoPremiumScreen';

/** A shop of the plan. Who owns one sees it instead, also after a login in the shop. */
export const TpBuyerGate = ({ children }: { children: ReactNode }) => {
  const dispatch = useSuiteDispatch();
  const ownsPlan = useSuiteSelector(
    (state) => getIsLoggedIn(state) === true && isPremiumUser(getUserData(state)),
  );
  const isKnown = useSuiteSelector(({ tenantMonitization: { premiumUserData, errors } }) =>
    Boolean(errors.premiumUserData || !isEmpty(premiumUserData)),
  );
  const isLoading = useSuiteSelector(({ tenantMonitization }) => tenantMonitization.loaders.premiumUserData);
  // The plan's own page asks for it. When there is none after all, the shop opens.
  const [wasAsked, setAsked] = useState(false);
  if (wasAsked !== (ownsPlan && (wasAsked || isLoading))) setAsked(!wasAsked);

  // What the buyer's pages had open last doesn't open again.
  useLayoutEffect(() => {
    dispatch(setUpgradeModalType({ commonModalType: '', args: null }));
  }, [dispatch]);

  return ownsPlan && (isKnown || isLoading || !wasAsked) ? <TavrenoPremiumScreen /> : children;
};
