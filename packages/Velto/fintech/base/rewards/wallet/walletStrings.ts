/*
 * Texts for turning wallet money into a coupon. An amount of "1,500" gives "Turn ₹1,500 into a
 * coupon"; no commas are added here.
 */
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';

/** Amounts are written out already. */
export const walletStrings = {
  turn: (amount: string): string => `Turn ${SYMBOLS.RUPEE_SYMBOL}${amount} into a coupon`,
  turnReason: 'A coupon lowers the fee when you pay.',
  turned: (amount: string): string =>
    `Your coupon of ${SYMBOLS.RUPEE_SYMBOL}${amount} waits for your next payment`,
} as const;
