/*
 * Sets up the plan's checkout by giving createCheckoutVariant a single configuration: the extra
 * state fields with their reducers, the URLs, the pages and the action for paying. The result
 * carries the slice, selectors, actions and epics that the neighbouring files take from it. The
 * handlers here do nothing but write state; requests and orders run in epics, which send their
 * results back through these `own` actions. Because `payAction` is the order action, a press
 * passes through the order epic before any payment starts.
 */
import {
  getIINUrl,
  getPaymentMethodsCustomCheckoutNonPoc,
} from '@tavreno/common/domain/checkout/checkoutUrls';
import type { CheckoutVariant } from '@tavreno/common/domain/checkout/variant/CheckoutVariant';
import { createCheckoutVariant } from '@tavreno/common/domain/checkout/variant/createCheckoutVariant';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { getCCFilteringPaymentKey } from '../../shared/selectors/experiments';
import { getStoreDispatch } from '../../shared/storeHolder';
import type { TpPaymentAddOn } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { TpPaymentCalculation } from '../state/TpPaymentCalculation';
import { extractSelectedAddons } from './extractSelectedAddons';
import { TP_CHECKOUT_PAGES } from './pages/TP_CHECKOUT_PAGES';
import { getTpCheckoutPages } from './pages/tpCheckoutPages';
import { openPlanOf } from './planPayment';
import { tpCustomCheckoutNonPocCheckoutActions as own } from './tpCheckoutActions';
import { NO_TP_CHECKOUT, type TpCheckoutFields } from './tpCheckoutState';
import { trackTpCheckout } from './trackTpCheckout';

/** Nothing of an earlier purchase counts for the next one. */
const readExtraInfo = (extraInfo: object): TpCheckoutFields => {
  // `extraInfo` arrives untyped, so each field is checked before use. The calculator must be a
  // real TpPaymentCalculation, because its methods are called later; a plain object with the same
  // fields becomes null.
  const { tpPriceCalculator, tpAddOns, previousSelectedAddons } = fieldsOf(extraInfo);
  // The defaults come first, so the match and price of an earlier order fall back to `{}` and 0
  // and can't set the amount of this purchase.
  return {
    ...NO_TP_CHECKOUT,
    tpPriceCalculator: tpPriceCalculator instanceof TpPaymentCalculation ? tpPriceCalculator : null,
    selectedPreviousAddons:
      Array.isArray(tpAddOns) && Array.isArray(previousSelectedAddons)
        ? extractSelectedAddons(tpAddOns as TpPaymentAddOn[], previousSelectedAddons as string[])
        : [],
  };
};

/** The checkout of the premium plan, and of a home's details that are sold one by one. */
export const tpCheckout: CheckoutVariant<TpCheckoutFields, PremiumState> = createCheckoutVariant<
  TpCheckoutFields,
  PremiumState
>({
  sliceKey: 'customNonPocCheckout',
  typePrefix: '',
  ownFields: NO_TP_CHECKOUT,
  // Each handler replaces its field whole and merges nothing: saving `{ values }` as `tpcardflow`
  // also drops the `errors` kept until then.
  ownHandlers: (on) => {
    on(own.saveMatchBodyBeforeOrderCreate, (state, matchingRequiredBodyData) => ({
      ...state,
      matchingRequiredBodyData,
    }));
    on(own.saveCreateOrderApiPrice, (state, { price }) => ({ ...state, createOrderApiPrice: price }));
    on(own.updateTpAddOns, (state, { tpPriceCalculator }) => ({ ...state, tpPriceCalculator }));
    on(own.saveTpCards, (state, savedCards) => ({ ...state, savedCards }));
    on(own.saveTpErrorAndValuesInCardMode, (state, tpcardflow) => ({ ...state, tpcardflow }));
    on(own.saveFilteredPayLaterMode, (state, paylater) => ({ ...state, paylater }));
    on(own.saveRZConfigDataForCCV2, (state, { offerData, razorPayInfo }) => ({
      ...state,
      offerData,
      razorPayInfo,
    }));
  },
  readExtraInfo,
  api: {
    paymentModesUrl: getPaymentMethodsCustomCheckoutNonPoc,
    iinUrl: getIINUrl,
    headers: headersWithAuthToken,
  },
  methods: { payLater: getCCFilteringPaymentKey, upiCollect: () => true },
  describePayment: openPlanOf,
  payAction: own.createTpOrderOnRazorPay,
  firstPage: TP_CHECKOUT_PAGES.TP_EXP_MAIN_OPTIONS_SCREEN,
  getDispatch: getStoreDispatch,
  getPages: getTpCheckoutPages,
  // The category is dropped, as trackTpCheckout is given just the action and the label.
  track: (_category, action, label) => trackTpCheckout(action, label),
});

export const customCheckoutNonPocCheckoutActions = tpCheckout.actions;

/** Pays the plan on the checkout's own pages. */
export const TpCustomCheckoutPayment = tpCheckout.Payment;
