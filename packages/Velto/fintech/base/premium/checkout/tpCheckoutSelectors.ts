import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { TpPaymentAddOn } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import type { TpPaymentCalculation } from '../state/TpPaymentCalculation';
import { checkBodyDataForOrderCreationNeed } from './orderMatch';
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

/** The order that this checkout has created is still for what is bought now. */
export const isOrderRight = (state: PremiumState): boolean => {
  const { matchingRequiredBodyData: match, razorPayConfig } = getTpCheckout(state);
  const { body } = state.tenantMonitization.tpPaymentConfig;
  return (
    Boolean(razorPayConfig.order_id) &&
    !isEmpty(match) &&
    body !== null &&
    checkBodyDataForOrderCreationNeed(body, match)
  );
};

/** Rupees. What isn't the plan has a price of its own, and so has an order that is there already. */
export const getTpPayableAmount = (state: PremiumState): number | string | undefined => {
  const { tpPriceCalculator, razorPayConfig, createOrderApiPrice } = getTpCheckout(state);
  if (createOrderApiPrice > 0 && isOrderRight(state)) return createOrderApiPrice;
  return tpPriceCalculator ? tpPriceCalculator.getPriceBreakUp().finalPriceWithGst : razorPayConfig.amount;
};
