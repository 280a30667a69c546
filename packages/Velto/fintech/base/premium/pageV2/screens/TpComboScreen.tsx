/*
 * Decides between three views for one route: a bare background while a required login is open, the
 * plan of a buyer, or the landing page. The login check runs outside of React's tree and reports
 * back through the store: once getIsLoggedIn turns true, needsLogin falls and the gate is
 * rendered. A check that fails leaves the shop instead.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { getIsLoggedIn, getUser } from '@tavreno/common/domain/accounts/UserSelectors';
import { boolenChecker } from '@tavreno/common/shared/utilities/valueChecks';
import { TpUserDetailsCheck } from '../../../accounts/detailsCheck/TpUserDetailsCheck';
import type { SuiteState } from '../../../shared/state/SuiteState';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { useRmReport } from '../../manager/report/useRmReport';
import { TpBuyerGate } from '../../dashboard/TpBuyerGate';
import { usePageV2Navigation } from '../flow/usePageV2Navigation';
import type { PageV2Routes } from '../pageV2Routes';
import { TpRevampV2Bg } from '../sections/TpRevampV2Bg';
import { useLeaveShop } from '../sections/useLeaveShop';
import { TpLandingV2Screen } from './TpLandingV2Screen';

interface TpComboScreenProps {
  route: RouteProp<PageV2Routes, 'TP_COMBO_LBD_V1'>;
}

/** Shows a buyer their plan, and sells it to everybody else. A link may ask for the login first. */
export const TpComboScreen = ({ route }: TpComboScreenProps) => {
  const dispatch = useSuiteDispatch();
  const store = useStore<SuiteState>();
  const navigation = usePageV2Navigation();
  const leave = useLeaveShop();
  const isLoggedIn = useSuiteSelector(getIsLoggedIn);
  useRmReport(route.params);
  // Counts only for visitors who aren't logged in yet, so a link with loginRequired makes no
  // difference to the others.
  const needsLogin = boolenChecker(route.params?.loginRequired) && !isLoggedIn;

  // An effect event, so the check gets the current navigation and leave without making the effect
  // below ask again when they change.
  const askForLogin = useEffectEvent(() => {
    const check = new TpUserDetailsCheck({ navigation, dispatch });
    check.checkNamePhoneEmailAndProceed(getUser(store.getState())).catch(leave);
  });
  useEffect(() => {
    if (!needsLogin) return undefined;
    // The navigators around the first page aren't there before it.
    const timer = setTimeout(() => askForLogin(), 0);
    // Leaving, or logging in before the timer fires, calls the check off.
    return () => clearTimeout(timer);
  }, [needsLogin]);

  // The landing page isn't mounted until the login is done, so its own effects, such as the lead
  // for the sales team, wait as well.
  if (needsLogin) return <TpRevampV2Bg />;
  return (
    <TpBuyerGate>
      <TpLandingV2Screen route={route} />
    </TpBuyerGate>
  );
};
