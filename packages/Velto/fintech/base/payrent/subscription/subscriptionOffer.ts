import type { Store } from 'redux';
import { getIsInDoubt } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { checkIfMoreThan90days } from '@tavreno/common/shared/dates/dateDifferences';
import { TYPES } from '../../rewards/promos/duruvoZivoStrings';
import { boughtThings } from '../../shared/boughtThings';
import type { SuiteState } from '../../shared/state/SuiteState';
import { CheckoutActions } from '../checkout/CheckoutActions';
import { CheckoutSelectors } from '../checkout/CheckoutSelectors';
import { fetchConvFeeForCustomCheckoutV2 } from '../checkout/fetchConvFeeForCustomCheckoutV2';
import { orderPayload } from '../payment/payAgainCards';
import { getNewWidgetPolicyExp } from '../shared/payrentExperiments';
import { pocPaymentFlows, type PocPaymentFlow } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { PocOrderDetail } from '../state/pocTypes';
import type { DuruvoZivoState } from './duruvoZivo';
import { DuruvoZivoActions } from './DuruvoZivoActions';
import { DuruvoZivoSelectors } from './DuruvoZivoSelectors';
import { getDiscountedConvFees } from './subscriptionMath';

type SuiteStore = Pick<Store<SuiteState>, 'dispatch' | 'getState'>;

const { PAY_AGAIN_CARD } = pocPaymentFlows;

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

/** Takes the subscription with the payment of the card page or the form, or leaves it. */
export const toggleSubscription = ({ dispatch, getState }: SuiteStore, flow: PocPaymentFlow): void => {
  const order = CheckoutSelectors.paymentCardData(getState());
  if (flow !== PAY_AGAIN_CARD) dispatch(DuruvoZivoActions.toggleSubscriptionFormCheckboxSelection());
  else if (order)
    dispatch(
      CheckoutActions.updateCurrentPaymentData({ ...order, isDuruvoZivoApplied: !order.isDuruvoZivoApplied }),
    );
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
