/*
 * Closes a finished payment. After rent was paid it first sends the reports, then dispatches a
 * fixed list of actions that release the run, empty the form and fetch afresh what a payment may
 * have changed. A subscription bought alone takes a shorter list and sends no reports. Both work
 * on the store directly and return nothing.
 */
import type { Store } from 'redux';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { CouponActions } from '../../rewards/coupons/CouponActions';
import { WalletActions } from '../../rewards/wallet/WalletActions';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { CheckoutActions } from '../checkout/CheckoutActions';
import { ExitIntentActions } from '../offers/ExitIntentActions';
import { FlashDiscountAction } from '../offers/FlashDiscountAction';
import { PaymentRunActions, type OrderedPayment } from '../payment/paymentRun';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { DuruvoZivoActions } from '../subscription/DuruvoZivoActions';
import { outcomeEvents } from './outcomeEvents';
import { trackPaymentSuccess } from './trackPaymentSuccess';

/** Of a payment without a category. */
const HOUSE_RENT_CAT = 'HOUSE_RENT';

/**
 * Reports a card only if the payer chose to save it. The rent type falls back to the constant when
 * the payment, its category or the code is absent.
 */
const trackSavedCard = (state: SuiteState, paid: OrderedPayment | null): void => {
  const {
    cardDetails,
    last4,
    cardIssuer,
    issuerCode = null,
    network,
    pg,
  } = POCSelectors.getCashbackCard(state);
  if (!cardDetails?.save) return;
  const rentType = textOf(paid?.category?.rentTypeCode) || HOUSE_RENT_CAT;
  const label = { last4, cardIssuer, issuerCode, network, pg, rentType };
  trackEvent(outcomeEvents.TRANSACTION_SUCCESS, outcomeEvents.SAVED_CARD, label);
};

/** Once for each payment: reports it, and clears away what belonged to it, so that the next one begins clean. */
export const resetAfterPayment = (
  store: Pick<Store<SuiteState>, 'dispatch' | 'getState'>,
  paid: OrderedPayment | null,
): void => {
  const { dispatch, getState } = store;
  // Both reports come before the clearing, because they are given the state or the store as the
  // payment left it; after the loop the form is already empty.
  trackSavedCard(getState(), paid);
  trackPaymentSuccess(store, paid);
  // The list is built before its first action is dispatched, so the time and the amount are fixed
  // up front. The amount comes from `paid` and not from the form, and is '' when there is no
  // payment. Dispatching is synchronous and follows this order.
  for (const action of [
    PaymentRunActions.release(),
    CheckoutActions.clearAllData(),
    FlashDiscountAction.setLastOrderTime({ time: Date.now(), amount: paid?.payment.amount ?? '' }),
    FlashDiscountAction.fetchEligibleForFlashDiscount(),
    POCActions.fetchCurrPolicyStatus(),
    ExitIntentActions.clearExitIntentData(),
    WalletActions.resetWalletReducer({ keepIntroBoxValue: true }),
    DuruvoZivoActions.resetFormCheckbox(),
    POCActions.setIsRentPaid(true),
    POCActions.fetchAutoCategorizationPriority(),
    CouponActions.fetchCouponCountBalance(),
    POCActions.resetPocFormData(),
  ])
    dispatch(action);
};

/** A subscription that was bought alone leaves the rent in the form, and its discounts, as they are. */
export const resetAfterSubscription = ({ dispatch }: Pick<Store<SuiteState>, 'dispatch'>): void => {
  // `setIsRentPaid` and the form reset are left out on purpose here: no rent was paid, and what
  // was typed may still be.
  for (const action of [
    PaymentRunActions.release(),
    CheckoutActions.clearAllData(),
    DuruvoZivoActions.resetFormCheckbox(),
  ])
    dispatch(action);
};
