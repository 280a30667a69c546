// What tests and other tools look for. `n` is the id of the plan.

const ofProduct = (name: string): string => `insurence_product${name}`;
const ofNewUser = (name: string): string => `ilp_new_user${name}`;

/**
 * The spelling of the prefix is part of each id, so changing it changes them all.
 */
export const INSURANCE_PRODUCT_TEST_IDS = {
  INSURANCE_TITLE: ofProduct('_insurance_title'),
  INSURANCE_PLAN_TYPE: ofProduct('_insurance_plan_type'),
  INSURANCES_SUBTITLE: ofProduct('_insurance_subtitle'),
  // Ids with a number differ from plan to plan; those without are the same for each.
  KNOW_MORE: (n: number) => ofProduct(`_know_more_${n}`),
  BUY: (n: number) => ofProduct(`_buy_${n}`),
} as const;

/**
 * BUY(2) gives 'ilp_new_user_buy_2', which the test of the landing page presses.
 */
export const INSURANCE_NEW_USER_TEST_IDS = {
  INSURANCE_TITLE: ofNewUser('_insurance_title'),
  INSURANCES_SUBTITLE: ofNewUser('_insurance_subtitle'),
  INSURANCES_DISPLAY_PRICE: ofNewUser('_insurance_display_price'),
  INSURANCES_OFFER_PRICE: ofNewUser('_insurance_offer_price'),
  KNOW_MORE: (n: number) => ofNewUser(`_know_more_${n}`),
  BUY: (n: number) => ofNewUser(`_buy_${n}`),
} as const;
