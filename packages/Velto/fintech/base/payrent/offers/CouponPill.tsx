/*
 * Shows how many coupons can be applied and opens them through the callback from its parent.
 * Mounting asks for the expired wallet balance and reports that the pill was seen; the dot that
 * marks it as new depends on a flag in the global persisted state.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { CASHBACK_IMAGES } from '../../rewards/wallet/CASHBACK_IMAGES';
import { WalletActions } from '../../rewards/wallet/WalletActions';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { GlobalPersistActions } from '../../shell/state/globalPersistReducer';
import { EA, EC } from '../shared/payRentEvents';
import { togglePOCFullScreenLoader } from '../state/POCActions';
import { GlobalPersistSelectors } from './GlobalPersistSelectors';
import { Pill } from './OfferPill';

interface CouponPillProps {
  /**
   * Counts as 0 when left out, and the text is still shown.
   */
  activeCouponCount?: number;
  onWalletPressed?: () => void;
}

/** Leads to the payer's coupons. Until they have pressed it once, it is new to them. */
export const CouponPill = ({ activeCouponCount = 0, onWalletPressed }: CouponPillProps) => {
  const dispatch = useDispatch();
  // A flag that was never set reads as undefined and counts as not yet pressed.
  const isKnown = useSuiteSelector(GlobalPersistSelectors.isCouponIntroTooltipShown) ?? false;

  // Dispatch keeps its identity, so this runs once per mount. Leaving the page switches off the
  // full-screen loader, which would otherwise outlive the pill.
  useEffect(() => {
    dispatch(WalletActions.fetchExpiredWallerBalance());
    trackEvent(EC.POC_HOME_PAGE, EA.COUPON_SEE);
    return () => void dispatch(togglePOCFullScreenLoader(false));
  }, [dispatch]);

  // The flag is written on the first press only; the event and the callback follow each press.
  const press = (): void => {
    trackEvent(EC.POC_HOME_PAGE, EA.COUPON_CLICKED);
    if (!isKnown) dispatch(GlobalPersistActions.setCouponsIntroTooltipShown(true));
    onWalletPressed?.();
  };
  return (
    <Pill
      icon={CASHBACK_IMAGES.getCouponPill}
      isNew={!isKnown}
      onPress={press}
      text={otherServicesStrings.amountCouponApply(activeCouponCount)}
    />
  );
};
