/*
 * Gathers the labels that go with the card pages' events, read from the state through selectors.
 * Whether the payer is returning decides first, and only then the payment flow.
 */
import type { PayrentState } from '../state/PayrentState';
import { pocPaymentFlows, type PocPaymentFlow } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { CheckoutState } from './checkoutReducer';
import { CheckoutSelectors } from './CheckoutSelectors';

/**
 * Flows that aren't listed here, and a missing one, become RU_NEW.
 */
const RETURNING: Partial<Record<PocPaymentFlow, string>> = {
  [pocPaymentFlows.EDIT_CARD]: 'RU_EDIT',
  [pocPaymentFlows.PAY_AGAIN_CARD]: 'RU_1STEP',
};

const flag = (holds: boolean): '0' | '1' => (holds ? '1' : '0');

/** What the events of the card pages say of the checkout. */
export const getCheckoutLabelData = (state: PayrentState & { readonly checkoutReducer: CheckoutState }) => {
  const flow = CheckoutSelectors.paymentFlow(state);
  // An order that has no number yet is told as an empty string, not as "null".
  return {
    flow: POCSelectors.getIsReturning(state) ? ((flow && RETURNING[flow]) ?? 'RU_NEW') : 'NU',
    order_id: String(CheckoutSelectors.orderId(state) ?? ''),
    saved_card_available: flag(CheckoutSelectors.isFromSavedCards(state)),
    new_card_saved: flag(CheckoutSelectors.isSaveChecked(state)),
  };
};
