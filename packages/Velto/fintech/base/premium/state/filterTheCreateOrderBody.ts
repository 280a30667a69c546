import type { TpOrderRequest } from './planTypes';

/** What a purchase says to the app alone. */
const LOCAL_FIELDS: readonly (keyof TpOrderRequest)[] = [
  'selectedPlan',
  'serviceIndex',
  'planValidityVal',
  'isPriceBreakupShown',
  'isRmEnabled',
  'maxCapDiscountExp',
  'fromNativeOrderHandle',
  'fromNonNpoNudge',
  'dashboardNavEnabled',
  'showTMSuccessAck',
  'disableTpRazorPayDropOff',
  'skipErrorCase',
  'screen_name',
  'isPreSelectPayment',
  'countdown',
  'offerEndsAt',
];

/** What the back end needs to know of an order. */
export const filterTheCreateOrderBody = (body: TpOrderRequest): Partial<TpOrderRequest> =>
  Object.fromEntries(
    Object.entries(body).filter(([name]) => !LOCAL_FIELDS.includes(name as keyof TpOrderRequest)),
  );
