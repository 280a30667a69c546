/*
 * Turns a jackpot's loosely typed amounts into texts for the screen. Both texts pass through one
 * reader that gives 0 for whatever isn't a positive number, and 0 then picks the fallback.
 */
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import type { Jackpot } from '../RewardActions';

/**
 * "9999" gives 9999; null, "abc" (NaN) and -5 all give 0.
 */
const sumOf = (value: unknown): number => {
  const sum = typeof value === 'string' ? Number(value) : value;
  return typeof sum === 'number' && sum > 0 ? sum : 0;
};

/** "₹9,999", or only what it is called. */
export const jackpotTitle = (jackpot: Jackpot | null): string => {
  const amount = sumOf(jackpot?.amount);
  return amount ? `${SYMBOLS.RUPEE_SYMBOL}${numberWithCommas(amount)}` : otherServicesStrings.jackpot;
};

/** Which payments count. Nothing is said while nobody knows. */
export const jackpotMinimum = (jackpot: Jackpot | null): string => {
  const least = sumOf(jackpot?.minAmount);
  return least ? otherServicesStrings.onAMinPayment(least) : '';
};
