// The discounts of a fee that the app knows by their numbers.

export const INVITE_CODE_DISCOUNT = 3;
/** Comes by itself, and can't be taken off. */
export const FIXED_DISCOUNT = 2147483646;
/** The wallet. */
export const MAX_INTEGER = 2147483647;
