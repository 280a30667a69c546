/** Why a price is lowered. */
export const TP_DISCOUNT_TYPES = {
  TP_GAMIFICATION_DISCOUNT: 'TP_GAMIFICATION_DISCOUNT',
  TP_ML_DISCOUNT: 'TP_ML_DISCOUNT',
  TP_COUPON_DISCOUNT: 'TP_COUPON_DISCOUNT',
  TP_NEW_TIMER: 'TP_NEW_TIMER',
  TP_TIMER_DISCOUNT: 'TP_TIMER_DISCOUNT',
  TP_TELESALES_COUPON_DISCOUNT: 'TP_TELESALES_COUPON_DISCOUNT',
  TP_TELESALES_TIMER_DISCOUNT: 'TP_TELESALES_TIMER_DISCOUNT',
  TP_DASHBOARD_DISCOUNT: 'TP_DASHBOARD_DISCOUNT',
  T_PROMISE_COUPON_DISCOUNT: 'T_PROMISE_COUPON_DISCOUNT',
  T_PROMISE_TIMER: 'T_PROMISE_TIMER',
  T_PROMISE_NUDGE_DROPOFF: 'T_PROMISE_NUDGE_DROPOFF',
  TP_DROP_OFF: 'TP_DROP_OFF',
  T_PROMISE_DROP_OFF: 'T_PROMISE_DROP_OFF',
} as const;

/**
 * Keys and values above are the same texts, so this union of the keys describes the values too. An
 * entry whose value differs from its key would break that.
 */
export type TpDiscountType = keyof typeof TP_DISCOUNT_TYPES;

/**
 * Partial, so a type may go without a label. Telesales share the labels of the normal timer and
 * coupon. For example, a `TP_TIMER_DISCOUNT` and a `TP_DROP_OFF` with `isDropOff` set give
 * "timer", undefined and "dropoff".
 */
const EVENT_LABELS: Readonly<Partial<Record<TpDiscountType, string>>> = {
  TP_TIMER_DISCOUNT: 'timer',
  TP_TELESALES_TIMER_DISCOUNT: 'timer',
  TP_COUPON_DISCOUNT: 'coupon',
  TP_TELESALES_COUPON_DISCOUNT: 'coupon',
  TP_GAMIFICATION_DISCOUNT: 'game_offer',
};

/** What analytics call the discounts of a purchase. Those without a name still count as one. */
export const getEventLabelForDiscount = (
  discounts?: readonly { readonly type: TpDiscountType }[] | null,
  isDropOff = false,
): (string | undefined)[] => [
  ...(discounts ?? []).map(({ type }) => EVENT_LABELS[type]),
  ...(isDropOff ? ['dropoff'] : []),
];
