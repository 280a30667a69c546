import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import {
  createOrder,
  setBuyingProduct,
  storeCurrentPaymentInfo,
  updateTMOrderStatus,
} from '../premiumPlanActions';
import { hostOrderEnded } from '../requests/hostOrderActions';
import type { TpDiscount, TpPaymentInfo, TpPriceBreakUp } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { TpPaymentCalculation } from '../state/TpPaymentCalculation';
import { readDropOffOffer, type DropOffOffer } from './dropOff';
import { leaveOrderScreen } from './orderScreen';

type Thunk = (dispatch: Dispatch<PremiumState>, getState: () => PremiumState) => void;

const OFFERED: readonly string[] = ['TP_DROP_OFF', 'T_PROMISE_DROP_OFF'];

const priceWith = (
  price: TpPriceBreakUp,
  change: (discounts: readonly TpDiscount[]) => readonly TpDiscount[],
): TpPriceBreakUp => {
  const calculator = new TpPaymentCalculation();
  calculator.initializeTheConfigByPriceBreakup({ ...price, discounts: change(price.discounts) });
  return calculator.getPriceBreakUp();
};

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
    const info = read(getState());
    // Also the outcome before last may come again: it has to be news.
    dispatch(updateTMOrderStatus({ status: TMstatus.LOADING }));
    dispatch(storeCurrentPaymentInfo(info));
    dispatch(createOrder(info));
  };

/** The same once more. */
export const buyAgain = (): Thunk =>
  buy((state) =>
    infoWith(state, state.tenantMonitization.tpPaymentConfig.tpPriceCalculator?.getPriceBreakUp()),
  );

export const buyAtOfferedPrice = (): Thunk =>
  buy((state) => ({ ...infoWith(state, getOfferedPrice(state)?.after), deepDiscountFlag: true }));

/** Without the offer, which is over. */
export const buyAtUsualPrice = (): Thunk =>
  buy((state) => ({ ...infoWith(state, getOfferedPrice(state)?.before), deepDiscountFlag: false }));

/** Nothing follows a purchase any more, so nothing is left of it. */
export const closePurchase = (): Thunk => (dispatch) => {
  leaveOrderScreen();
  dispatch(updateTMOrderStatus({ status: TMstatus.INIT }));
  dispatch(setBuyingProduct(null));
};

/** The buyer has not paid, and doesn't try again. */
export const giveUpPurchase = (): Thunk => (dispatch) => {
  dispatch(hostOrderEnded({ status: TMstatus.ERROR }));
  dispatch(closePurchase());
};
