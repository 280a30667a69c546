/*
 * Opens the first page of a payment and clears what an earlier one left in the store.
 * openPaymentSheet decides by the flow, and for an edited card also by the monthly limit, whether
 * the form or the choice of categories comes first. Only the way to the categories runs the reset,
 * whose depth depends on the flow.
 */
import type { Dispatch } from 'redux';
import { CyberInsuranceAction } from '../../insurance/CyberInsuranceAction';
import { RentProtectActions } from '../../insurance/RentProtectActions';
import { trackEvent } from '../../shared/analytics';
import { CheckoutActions } from '../checkout/CheckoutActions';
import type { PaymentFormRoutes } from '../payrentRoutes';
import { EA, EC } from '../shared/payRentEvents';
import { POCActions } from '../state/POCActions';
import { pocPaymentFlows, type PocPaymentFlow } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import { ValidateTransfersActions } from '../state/ValidateTransfersActions';
import { paymentEvents } from './paymentEvents';
import type { PaymentRoad } from './runPayment';

const { PAYMENT_FORM, EDIT_CARD, ONBOARDING } = pocPaymentFlows;

/** Nothing of the last payment is left when the next one begins. */
export const resetPaymentModalBeforeOpening = (dispatch: Dispatch, flow: PocPaymentFlow): void => {
  // These two steps hold for whatever flow is given. The form and the add-ons are cleared further
  // down, for PAYMENT_FORM alone.
  dispatch(POCActions.setCurrentPaymentFlow(flow));
  dispatch(CheckoutActions.clearAllData());
  if (flow === EDIT_CARD) trackEvent(EC.POC_EDIT_FLOW, EA.OPENED);
  // Other flows keep the form, the add-on choices and the last order's details. An EDIT_CARD
  // payment thus still has its data when it reaches the categories.
  if (flow !== PAYMENT_FORM) return;
  trackEvent(EC.PAY_NEW_FLOW, paymentEvents.CATEGORY_BOTTOM_SHEET);
  dispatch(POCActions.resetPocFormData());
  dispatch(ValidateTransfersActions.reset());
  dispatch(CyberInsuranceAction.setCyberInsuranceCheckBox(false));
  dispatch(RentProtectActions.toggleRentProtect(false));
  dispatch(POCActions.updateLastOnGoingOrderDetails({}));
};

/** With what the form and the sheet of categories are opened. */
export type PaymentSheetParams = NonNullable<PaymentFormRoutes['FENDLOW_FORM_MODAL']> & {
  flow: PocPaymentFlow;
};

/** Opens what a payment begins with: the categories, or the form when the category is known. */
export const openPaymentSheet = ({ store, navigation }: PaymentRoad, params: PaymentSheetParams): void => {
  const { flow } = params;
  // An edited card has a category already, but it helps only while the monthly limit isn't
  // exhausted. Once it is, the payer has to pick another, so EDIT_CARD goes to the categories.
  const isCategoryKnown =
    flow === ONBOARDING ||
    (flow === EDIT_CARD && !POCSelectors.getIsMaxMonthlyLimitExhausted(store.getState()));
  if (isCategoryKnown) return navigation.push('FENDLOW_FORM_MODAL', params);
  // Dispatched before navigating, so that the new page doesn't start from the last payment's data.
  resetPaymentModalBeforeOpening(store.dispatch, flow);
  return navigation.navigate('NEW_PAYMENT_MODAL', params);
};
