import { useLayoutEffect, type ReactNode } from 'react';
import { getProfileUuid } from '@tavreno/common/domain/accounts/UserSelectors';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { fetchTPUserData, getPostPurchaseBundleAction, setUpgradeModalType } from '../premiumPlanActions';
import { getIsPaidProfile, ownsPlan } from '../state/ownsPlan';
import { TpDashboardScreen } from './TpDashboardScreen';

/** A shop of the plan. Who owns one sees what they have of it instead, also after a login in the shop. */
export const TpBuyerGate = ({ children }: { children: ReactNode }) => {
  const dispatch = useSuiteDispatch();
  const person = useSuiteSelector(getProfileUuid);
  const profile = useSuiteSelector((state) => person && `${person} ${getIsPaidProfile(state)}`);
  const isOwner = useSuiteSelector(ownsPlan);
  const hasPlan = useSuiteSelector(({ tenantMonitization }) => !isEmpty(tenantMonitization.premiumUserData));
  const isLoading = useSuiteSelector(({ tenantMonitization }) => tenantMonitization.loaders.premiumUserData);
  const hasFailed = useSuiteSelector(({ tenantMonitization }) =>
    Boolean(tenantMonitization.errors.premiumUserData),
  );

  // What was open last over the buyer's pages doesn't open again.
  useLayoutEffect(() => {
    dispatch(setUpgradeModalType({ commonModalType: '', args: null }));
  }, [dispatch]);

  const load = (): void => void dispatch(fetchTPUserData());
  // Whatever their profile says: it may be an old one.
  useLayoutEffect(() => {
    if (!profile) return;
    dispatch(fetchTPUserData());
    // What a plan has unlocked stays after its end, and the shop leads there.
    dispatch(getPostPurchaseBundleAction());
  }, [dispatch, profile]);

  if (!isOwner) return children;
  if (hasPlan) return <TpDashboardScreen />;
  return (
    <Screen dark failed={!isLoading && hasFailed && load} loading testID="tavrenoPremium" title="My plan" />
  );
};
