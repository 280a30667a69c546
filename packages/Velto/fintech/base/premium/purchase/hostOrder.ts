import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import type { NativePppOrder } from '../premiumPlanActions';
import { nativeProductType, PAY_PER_PROPERTY } from '../requests/getParseProductsData';
import type { TpAddOn, TpPaymentInfo } from '../state/planTypes';
import { TM_ACTION } from '../state/TM_ACTION';
import { TpPaymentCalculation, type TpPriceConfig } from '../state/TpPaymentCalculation';
import { leaveOrderScreen } from './orderScreen';

/** What the host tells of an order that it begins. A home's details, sold one by one, have fields of their own. */
export interface HostOrder extends NativePppOrder {
  readonly rnEpicAction?: string;
  readonly payloadConfig?: TpPaymentInfo;
  readonly priceBreakRequiredConfig?: TpPriceConfig & { readonly addOns?: readonly TpAddOn[] };
}

/** Throws when the text isn't a record. */
export const parseHostOrder = (text: string): HostOrder => {
  const order: unknown = JSON.parse(text);
  if (typeof order !== 'object' || order === null || Array.isArray(order))
    throw new Error('The order is no record');
  return order as HostOrder;
};

export const isPropertyOrder = ({ rnEpicAction }: HostOrder): boolean =>
  rnEpicAction === TM_ACTION.CREATE_TM_ORDER_FROM_NATIVE_PPP;

/** The purchase of a plan, with what it costs. */
export const readPurchase = (
  { payloadConfig, priceBreakRequiredConfig: price }: HostOrder,
  gstPercent: number,
): TpPaymentInfo => {
  const calculator = new TpPaymentCalculation();
  calculator.initializeTheConfigByPriceBreakup({
    ...price,
    gstValue: gstPercent / 100,
    isPromise: payloadConfig?.isPromise ?? false,
    addons: price?.addOns ?? [],
  });
  // Without a list price, what the host says is to be paid counts.
  const priceBreakUp = calculator.price > 0 ? calculator.getPriceBreakUp() : {};
  return { ...payloadConfig, priceBreakUp, fromNativeOrderHandle: true };
};

/** Long enough for the page that the buyer left to be gone, and then for the host to be back. */
const LEAVING = 600;
const TELLING = 500;

/** Nothing was ordered, because the buyer didn't want to say who they are. */
export const giveUpHostOrder = (order: HostOrder): void => {
  const kind = isPropertyOrder(order) ? PAY_PER_PROPERTY : nativeProductType(fieldsOf(order.payloadConfig));
  setTimeout(() => {
    leaveOrderScreen();
    setTimeout(() => NewBridgeModule.processTpOrderStates(TMstatus.ERROR, kind), TELLING);
  }, LEAVING);
};
