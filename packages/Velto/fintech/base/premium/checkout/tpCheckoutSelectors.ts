import type { TpPaymentAddOn } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import type { TpPaymentCalculation } from '../state/TpPaymentCalculation';
import type { OrderMatch, TpCheckoutState } from './tpCheckoutState';

export const getTpCheckout = (state: PremiumState): TpCheckoutState => state.customNonPocCheckout;

export const getMatchingRequiredBodyData = (state: PremiumState): OrderMatch =>
  getTpCheckout(state).matchingRequiredBodyData;
export const getCreateOrderApiPrice = (state: PremiumState): number =>
  getTpCheckout(state).createOrderApiPrice;
export const getTpPriceCalculator = (state: PremiumState): TpPaymentCalculation | null =>
  getTpCheckout(state).tpPriceCalculator;
export const getRazorPayOffersData = (state: PremiumState): TpCheckoutState['offerData'] =>
  getTpCheckout(state).offerData;

/** What may be bought with the plan. */
export const getTpAddonsData = (state: PremiumState): readonly TpPaymentAddOn[] =>
  state.tenantMonitization.paymentModeAddons;

/** Rupees. What isn't the plan has a price of its own. */
export const getTpPayableAmount = (state: PremiumState): number | string | undefined => {
  const { tpPriceCalculator, razorPayConfig } = getTpCheckout(state);
  return tpPriceCalculator ? tpPriceCalculator.getPriceBreakUp().finalPriceWithGst : razorPayConfig.amount;
};
