import type { Store } from 'redux';
import { getIsInDoubt } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { checkIfMoreThan90days } from '@tavreno/common/shared/dates/dateDifferences';
import { EC as PROTECTION_EC } from '../../insurance/insuranceEvents';
import { TYPES } from '../../rewards/promos/duruvoZivoStrings';
import { trackEvent } from '../../shared/analytics';
import { boughtThings } from '../../shared/boughtThings';
import type { SuiteState } from '../../shared/state/SuiteState';
import { CheckoutActions } from '../checkout/CheckoutActions';
import { CheckoutSelectors } from '../checkout/CheckoutSelectors';
import { fetchConvFeeForCustomCheckoutV2 } from '../checkout/fetchConvFeeForCustomCheckoutV2';
import { orderPayload } from '../payment/payAgainCards';
import { EA, EC } from '../shared/payRentEvents';
import { getNewWidgetPolicyExp } from '../shared/payrentExperiments';
import { pocPaymentFlows, type PocPaymentFlow } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { PocOrderDetail } from '../state/pocTypes';
import type { DuruvoZivoState } from './duruvoZivo';
import { DuruvoZivoActions } from './DuruvoZivoActions';
import { DuruvoZivoSelectors } from './DuruvoZivoSelectors';
import { getDiscountedConvFees } from './subscriptionMath';

type SuiteStore = Pick<Store<SuiteState>, 'dispatch' | 'getState'>;

const { EDIT_CARD, PAY_AGAIN_CARD } = pocPaymentFlows;

/** The add-on that an experiment has drawn for this session. */
const SUBSCRIPTION = 1;

/** Rupees that the subscription costs beside a payment. 0 when there is none to buy, or it may be paid already. */
export const getSubscriptionPrice = (state: SuiteState): number => {
  const { subscribed, displayPrice = 0 } = DuruvoZivoSelectors.getPocSubscriptionDetails(state);
  return subscribed || getIsInDoubt(state, boughtThings.subscription) ? 0 : displayPrice;
};

/** Whether a payment offers the subscription by itself. */
export const getIsSubscriptionOffered = (state: SuiteState): boolean =>
  getSubscriptionPrice(state) > 0 &&
  (!getNewWidgetPolicyExp(state) || POCSelectors.getCurrSessionWidget(state) === SUBSCRIPTION);

const trackToggle = (isTaken: boolean, flow: PocPaymentFlow, isOnCardPage: boolean): void => {
  if (isOnCardPage)
    trackEvent(
      PROTECTION_EC.NEW_CARD_FLOW,
      isTaken ? EA.CF_MODAL_DURUVOZIVO_ADDED : EA.CF_MODAL_DURUVOZIVO_REMOVED,
    );
  if (flow !== EDIT_CARD) return;
  trackEvent(EC.POC_EDIT_FLOW, isTaken ? EA.DURUVOZIVO_ADDED : EA.DURUVOZIVO_REMOVED);
  trackEvent(EC.B_FLOW, isTaken ? EA.ADD_ON_ADDED : EA.ADD_ON_REMOVED, {
    from: 'details_modal',
    add_on_details: 'CP',
  });
};

/** Takes the subscription with the payment of the card page or the form, or leaves it. */
export const toggleSubscription = (
  { dispatch, getState }: SuiteStore,
  flow: PocPaymentFlow,
  isOnCardPage = false,
): void => {
  const order = CheckoutSelectors.paymentCardData(getState());
  if (flow !== PAY_AGAIN_CARD) {
    trackToggle(!DuruvoZivoSelectors.getIsFormSubscriptionChecked(getState()), flow, isOnCardPage);
    dispatch(DuruvoZivoActions.toggleSubscriptionFormCheckboxSelection());
  } else if (order) {
    const isDuruvoZivoApplied = !order.isDuruvoZivoApplied;
    trackToggle(isDuruvoZivoApplied, flow, isOnCardPage);
    dispatch(CheckoutActions.updateCurrentPaymentData({ ...order, isDuruvoZivoApplied }));
  }
};

/** A payment whose fee is too small to fall isn't worth a plan. */
const isWorthIt = (state: SuiteState, { recentConvFees }: PocOrderDetail): boolean => {
  const { discount = 0 } = DuruvoZivoSelectors.getPocSubscriptionDetails(state);
  const fee = recentConvFees?.chargeInRupees;
  return getSubscriptionPrice(state) > 0 && (fee === undefined || getDiscountedConvFees(fee, discount) < fee);
};

const isDue = ({ buyNowClickCount, lastPopupDisplayed: [older, newer] }: DuruvoZivoState): boolean =>
  buyNowClickCount % 2 === 0 && (older === undefined || newer === undefined || checkIfMoreThan90days(older));

/**
 * Offers the subscription, now and then, to who repeats a payment. Tells whether it did: then `pay` gets the payment once
 * the payer has answered.
 */
export const offerSubscription = (
  { dispatch, getState }: SuiteStore,
  orderDetail: PocOrderDetail,
  pay: (order: PocOrderDetail) => void,
): boolean => {
  const state = getState();
  if (!isWorthIt(state, orderDetail)) return false;
  dispatch(DuruvoZivoActions.fendlowCardButtonPressed());
  if (!isDue(state.duruvoZivo)) return false;
  dispatch(DuruvoZivoActions.rentWithSubscriptionModalOPened());
  dispatch(
    DuruvoZivoActions.openSubscriptionModal({
      type: TYPES.rentWithSubscription,
      orderDetail,
      fromLastFlow: true,
      submitCb: pay,
    }),
  );
  return true;
};

/** The payment with the subscription, at its new fee. Without an answer the card page asks again. */
export const withSubscription = async (
  { dispatch }: SuiteStore,
  orderDetail: PocOrderDetail,
): Promise<PocOrderDetail> => {
  const order = { ...orderDetail, isDuruvoZivoApplied: true };
  const asked = { ...orderPayload(order), paymentFlow: PAY_AGAIN_CARD };
  const priced = await fetchConvFeeForCustomCheckoutV2(asked, dispatch, PAY_AGAIN_CARD, order).catch(
    () => undefined,
  );
  return priced?.order ?? order;
};
