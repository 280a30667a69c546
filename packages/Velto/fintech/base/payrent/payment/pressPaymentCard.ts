import { CheckoutActions } from '../../checkout/CheckoutActions';
import { trackEvent } from '../../shared/analytics';
import { editPayment } from '../edit/editPayment';
import { EA, EC } from '../shared/payRentEvents';
import { POCActions } from '../state/POCActions';
import { pocPaymentFlows, type PocPaymentFlow } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { PocOrderDetail } from '../state/pocTypes';
import { openPaymentSheet } from './openPaymentSheet';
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
  dispatch(POCActions.setReplaceNavigationScreen(replacesPage));
  if (paymentFlow === pocPaymentFlows.EDIT_CARD) return editPayment(road, orderDetail);

  const { rentTypeId } = orderDetail;
  trackEvent(EC.RU_FLOW, EA.OPENED);
  trackEvent(EC.POC_HOME_PAGE, EA.TOTAL_PAY_CLICKED, { rent_type_id: rentTypeId });
  // What paid the last one doesn't pay this one by itself.
  dispatch(CheckoutActions.clearAllData());

  const state = getState();
  const isUsedUp =
    POCSelectors.getIsMaxMonthlyLimitExhausted(state) ||
    POCSelectors.getExhaustedCategory(state).has(rentTypeId);
  if (isUsedUp) return openPaymentSheet(road, { flow: paymentFlow, orderDetail });
  return startPaymentFlow(road, { orderDetail, paymentFlow, paymentCardIndex });
};
