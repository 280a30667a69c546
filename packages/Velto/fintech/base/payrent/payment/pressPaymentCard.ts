import { trackEvent } from '../../shared/analytics';
import { CheckoutActions } from '../checkout/CheckoutActions';
import { editPayment } from '../edit/editPayment';
import { EA, EC } from '../shared/payRentEvents';
import { POCActions } from '../state/POCActions';
import { pocPaymentFlows, type PocPaymentFlow } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { PocOrderDetail } from '../state/pocTypes';
import { DuruvoZivoSelectors } from '../subscription/DuruvoZivoSelectors';
import { offerSubscription } from '../subscription/subscriptionOffer';
import { openPaymentSheet } from './openPaymentSheet';
import { getMayBePaid } from './rentPayment';
import type { PaymentRoad } from './runPayment';
import { startPaymentFlow } from './startPaymentFlow';

export interface PressedCard {
  /** The earlier payment. */
  orderDetail: PocOrderDetail;
  /** `PAY_AGAIN_CARD` repeats it, `EDIT_CARD` changes it first. */
  paymentFlow: PocPaymentFlow;
  paymentCardIndex?: number | null;
  /** The next page takes the place of this one. */
  replacesPage?: boolean;
}

/** Repeats an earlier payment, or opens it to be changed. */
export const pressPaymentCard = async (
  road: PaymentRoad,
  { orderDetail, paymentFlow, paymentCardIndex, replacesPage = false }: PressedCard,
): Promise<void> => {
  const { dispatch, getState } = road.store;
  // A second press on the card must not begin what the payer is still asked about.
  if (DuruvoZivoSelectors.getIsSubscriptionModalOpen(getState())) return;
  dispatch(POCActions.setReplaceNavigationScreen(replacesPage));
  if (paymentFlow === pocPaymentFlows.EDIT_CARD) return editPayment(road, orderDetail);

  const { rentTypeId } = orderDetail;
  trackEvent(EC.RU_FLOW, EA.OPENED);
  trackEvent(EC.POC_HOME_PAGE, EA.TOTAL_PAY_CLICKED, { rent_type_id: rentTypeId });
  // What paid the last one doesn't pay this one by itself.
  dispatch(CheckoutActions.clearAllData());

  const state = getState();
  const isUsedUp =
    !getMayBePaid(state, { paymentFlow, orderDetail }) &&
    (POCSelectors.getIsMaxMonthlyLimitExhausted(state) ||
      POCSelectors.getExhaustedCategory(state).has(rentTypeId));
  if (isUsedUp) return openPaymentSheet(road, { flow: paymentFlow, orderDetail });

  // Who took the subscription with it, and then didn't pay, is asked anew.
  const order = orderDetail.isDuruvoZivoApplied
    ? { ...orderDetail, isDuruvoZivoApplied: false }
    : orderDetail;
  const pay = (paid: PocOrderDetail, skipProtectionOffer = false): Promise<void> =>
    startPaymentFlow(road, { orderDetail: paid, paymentFlow, paymentCardIndex, skipProtectionOffer });
  if (!offerSubscription(road.store, order, (answered) => void pay(answered, true))) await pay(order);
};
