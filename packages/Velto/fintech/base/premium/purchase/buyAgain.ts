/*
 * Begins, repeats and ends the purchase of a plan. Each way to buy works out the payment info from
 * the state and hands it to `buy`, which sets LOADING, stores the info and creates the order, in
 * that order. A changed discount goes through `priceWith`, which calculates the whole price again
 * instead of adjusting single amounts. What is stored also serves the next attempt: `buyAgain`
 * reads from it whether an offer or a countdown was part of the price.
 */
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { countdownOfPlans, getDueStage } from '../countdown/countdownOfPlans';
import { priceWithSymbol } from '../kit/planFormats';
import {
  createOrder,
  setBuyingProduct,
  storeCurrentPaymentInfo,
  updateTMOrderStatus,
} from '../premiumPlanActions';
import { hostOrderEnded } from '../requests/hostOrderActions';
import type { Id, TpDiscount, TpPaymentInfo, TpPriceBreakUp } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { TpPaymentCalculation } from '../state/TpPaymentCalculation';
import { readDropOffOffer, type DropOffOffer } from './dropOff';
import { leaveOrderScreen } from './orderScreen';
import { purchaseStrings as texts } from './purchaseStrings';

type Thunk = (dispatch: Dispatch<PremiumState>, getState: () => PremiumState) => void;

/**
 * The first list is taken out of a price before a new offer goes in, or when an offer has ended.
 * The second takes its value from the current stage of the countdown.
 */
const OFFERED: readonly string[] = ['TP_DROP_OFF', 'T_PROMISE_DROP_OFF'];
const TIMED: readonly string[] = ['TP_TIMER_DISCOUNT', 'TP_TELESALES_TIMER_DISCOUNT'];

/**
 * Uses a calculator of its own, so the one in the store keeps its discounts.
 */
const priceWith = (
  price: TpPriceBreakUp,
  change: (discounts: readonly TpDiscount[]) => readonly TpDiscount[],
): TpPriceBreakUp => {
  const calculator = new TpPaymentCalculation();
  calculator.initializeTheConfigByPriceBreakup({ ...price, discounts: change(price.discounts) });
  return calculator.getPriceBreakUp();
};

/**
 * `before` is the price without any offer of this kind, and `after` is the same price with the new
 * one added.
 */
export interface OfferedPrice {
  readonly offer: DropOffOffer;
  readonly before: TpPriceBreakUp;
  readonly after: TpPriceBreakUp;
}

/** What the plan costs with the offer to who left. A second offer takes the place of the first. */
export const getOfferedPrice = ({ tenantMonitization }: PremiumState): OfferedPrice | undefined => {
  const { dropOffDiscount, tpPaymentConfig, currentPaymentConfig } = tenantMonitization;
  const offer = readDropOffOffer(dropOffDiscount?.data);
  const price = tpPaymentConfig.tpPriceCalculator?.getPriceBreakUp();
  if (!offer || !price?.price) return undefined;
  // With an old TP_DROP_OFF of 10 and a new offer of 20, `before` holds neither and `after` holds
  // only the 20. Without this filter both would count.
  const before = priceWith(price, (discounts) => discounts.filter(({ type }) => !OFFERED.includes(type)));
  const type = currentPaymentConfig.isPromise ? 'T_PROMISE_DROP_OFF' : 'TP_DROP_OFF';
  const after = priceWith(before, (discounts) => [
    ...discounts,
    { type, value: offer.discount, value_metric: 'PERCENT' },
  ]);
  return { offer, before, after };
};

/** With the add-ons that the buyer chose in the checkout. */
const infoWith = (state: PremiumState, price: TpPriceBreakUp | undefined): TpPaymentInfo => {
  // Without a price the stored info is returned as it is. With one, all the amounts are replaced
  // together, so that they agree with each other.
  const { currentPaymentConfig: info, tpPaymentConfig } = state.tenantMonitization;
  const { tpBundlingValues = info.tpBundlingValues } = tpPaymentConfig.body ?? {};
  if (!price) return info;
  return {
    ...info,
    tpBundlingValues,
    priceBreakUp: price,
    price: price.finalPriceWithGst,
    applyingGst: price.totalApplyingGst,
    discounts: price.discounts,
  };
};

const buy =
  (read: (state: PremiumState) => TpPaymentInfo): Thunk =>
  (dispatch, getState) => {
    // Read before the first dispatch, so the info that is stored and the info that is ordered are
    // the same object, whatever the dispatches change.
    const info = read(getState());
    // Also the outcome before last may come again: it has to be news.
    dispatch(updateTMOrderStatus({ status: TMstatus.LOADING }));
    dispatch(storeCurrentPaymentInfo(info));
    dispatch(createOrder(info));
  };

/** Without the offer, which is over. */
const withoutOffer = (info: TpPaymentInfo): TpPaymentInfo => ({
  ...info,
  deepDiscountFlag: false,
  offerEndsAt: undefined,
});

/** The purchase without what has ended since it began: an offer to who had left, or a stage of the countdown. */
const asOfNow = (price: TpPriceBreakUp, state: PremiumState): TpPaymentInfo => {
  // These two were stored when the purchase began. Without `offerEndsAt` there was no offer that
  // could end, and without `countdown` no timed discount is touched.
  const { countdown, offerEndsAt } = state.tenantMonitization.currentPaymentConfig;
  const isOffer = offerEndsAt !== undefined;
  // It holds the whole price.
  if (isOffer && Date.now() < offerEndsAt) return infoWith(state, price);
  const stage = getDueStage(countdownOfPlans(countdown === 'shop').getTpDiscounts(state));
  const isTimed = ({ type }: TpDiscount): boolean => countdown !== undefined && TIMED.includes(type);
  const renew = (discount: TpDiscount): readonly TpDiscount[] => {
    // With a stage of 15, a timed discount of 20 becomes 15; with no stage, or one of 0, it is
    // dropped. An offer whose time is over is dropped as well, and other discounts stay.
    if (isTimed(discount)) return stage?.value ? [{ ...discount, value: stage.value }] : [];
    return isOffer && OFFERED.includes(discount.type) ? [] : [discount];
  };
  const info = infoWith(
    state,
    priceWith(price, (discounts) => discounts.flatMap(renew)),
  );
  // The id of the discount changes only when the price held a timed one. It then names the current
  // stage, or is null when there is none.
  return {
    ...(isOffer ? withoutOffer(info) : info),
    ...(price.discounts.some(isTimed) && { discountId: (stage?.id as Id | undefined) ?? null }),
  };
};

/** The same once more, at the price of now. */
export const buyAgain = (): Thunk => (dispatch, getState) => {
  const state = getState();
  const before = state.tenantMonitization.tpPaymentConfig.tpPriceCalculator?.getPriceBreakUp();
  // Without a calculator there is nothing to work out anew, and the stored info is used once more.
  const info = before ? asOfNow(before, state) : state.tenantMonitization.currentPaymentConfig;
  const price = Number(info.price);
  // Speaks up only when the buyer would pay more: from 1000 to 1200 a toast names the new price,
  // while the same or a lower price passes without a word.
  if (before && price > before.finalPriceWithGst)
    dispatch(showNewToast(texts.offerHasEnded(priceWithSymbol(price))));
  dispatch(buy(() => info));
};

/**
 * The end of the offer is stored with the purchase, so a later `buyAgain` can tell whether the
 * price still holds.
 */
export const buyAtOfferedPrice = (offerEndsAt: number): Thunk =>
  buy((state) => ({
    ...infoWith(state, getOfferedPrice(state)?.after),
    deepDiscountFlag: true,
    offerEndsAt,
  }));

/**
 * Clears the flag and the end of the offer too, so a later attempt doesn't take this purchase for
 * one with an offer.
 */
export const buyAtUsualPrice = (): Thunk =>
  buy((state) => withoutOffer(infoWith(state, getOfferedPrice(state)?.before)));

/** Nothing follows a purchase any more, so nothing is left of it. */
export const closePurchase = (): Thunk => (dispatch) => {
  // The status goes to INIT before the product is cleared, so no outcome stands in the store
  // without its product.
  leaveOrderScreen();
  dispatch(updateTMOrderStatus({ status: TMstatus.INIT }));
  dispatch(setBuyingProduct(null));
};

/** The buyer has not paid, and doesn't try again. */
export const giveUpPurchase = (): Thunk => (dispatch) => {
  // The host's order is ended first, while the product is still in the store.
  dispatch(hostOrderEnded({ status: TMstatus.ERROR }));
  dispatch(closePurchase());
};
