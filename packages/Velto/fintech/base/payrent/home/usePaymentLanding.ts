/*
 * Waits one second after the home mounts, then sends a single analytics event and tells the caller
 * that this opening has been counted. The caller owns that flag and hands it back on the next
 * mount. The effect runs once per mount, while its effect events read the params and the store as
 * they are when the timer ends.
 */
import { useEffect, useEffectEvent } from 'react';
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { ReferralSelectors } from '../../rewards/referral/ReferralSelectors';
import { trackEvent } from '../../shared/analytics';
import { inAppNotifScreens } from '../../shared/inAppNotifScreens';
import type { SuiteState } from '../../shared/state/SuiteState';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { useInAppNotificationOnFocus } from '../../shared/useInAppNotificationOnFocus';
import { EA } from '../shared/payRentEvents';
import { fromNavScreen, homeEvents } from './homeEvents';

export interface PaymentLandingProps {
  /** This opening has been counted. */
  isFirstTimeLoadComplete: boolean;
  /**
   * The caller has to keep this where it outlives the mount, or the next mount counts again.
   */
  onCompleteFirstLoad: () => void;
}

/** Who is gone by then hasn't really been here. */
const STAYED = 1000;

/** Counts who opens the home, and from where. Gives what it was opened with. */
export const usePaymentLanding = ({ isFirstTimeLoadComplete, onCompleteFirstLoad }: PaymentLandingProps) => {
  const { getState } = useStore<SuiteState>();
  // A home opened without params gives an empty object; a missing or empty from is then counted as
  // others.
  const { params = {} } = useRoute<RouteProp<SuiteRoutes, 'PAY_ON_CREDIT_V2'>>();
  useInAppNotificationOnFocus({ screenName: inAppNotifScreens.POC_LANDING_SCREEN });

  const count = useEffectEvent((): void => {
    trackEvent(homeEvents.POC_LANDING_PAGE, EA.OPEN, {
      from_hook: params.from || fromNavScreen.others,
      referral_user: ReferralSelectors.getFromDeeplink(getState()) ? 1 : 0,
    });
    onCompleteFirstLoad();
  });
  const isCounted = useEffectEvent(() => isFirstTimeLoadComplete);
  useEffect(() => {
    if (isCounted()) return undefined;
    const timer = setTimeout(() => count(), STAYED);
    // Unmounting within the second cancels the count, so the caller's flag stays unset too.
    return () => clearTimeout(timer);
  }, []);
  return params;
};
