import type { TpPaymentAddOn } from '../state/planTypes';

/** Those of the offered add-ons that were chosen before the checkout. */
export const extractSelectedAddons = (
  tpAddOns: readonly TpPaymentAddOn[],
  previousSelectedAddons: readonly string[],
): readonly TpPaymentAddOn[] => tpAddOns.filter(({ name }) => previousSelectedAddons.includes(name));
