import { numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { uploadPropertyConstants } from './uploadPropertyConstants';

const PLAIN = /^\d+(\.\d+)?$/;

/** The number that somebody has typed, without any signs in it; else NaN. */
export const plainNumber = (typed: unknown): number =>
  typeof typed === 'string' && !PLAIN.test(typed.trim()) ? NaN : (numberIn(typed) ?? NaN);

const LEAST_RENT = 1500;
const MOST_RENT = 2_000_000;
const MOST_MONTHS = 15;

export const isRentValid = (rent: unknown): boolean => {
  const amount = plainNumber(rent);
  return amount >= LEAST_RENT && amount <= MOST_RENT;
};

/** What is wrong with a typed deposit: an empty text when nothing is. */
export const depositError = (deposit: unknown, monthlyRent: unknown): string => {
  const rent = plainNumber(monthlyRent) || 0;
  const amount = plainNumber(deposit);
  const { PLS_ENTER_SECURITY_DEPOSIT, PLS_ENTER_SECURITY_DEPOSIT_2, PLS_ENTER_SECURITY_DEPOSIT_3 } =
    uploadPropertyConstants;
  if (!amount) return PLS_ENTER_SECURITY_DEPOSIT;
  if (amount < Math.floor(rent / 3)) return PLS_ENTER_SECURITY_DEPOSIT_2;
  return amount > MOST_MONTHS * rent ? PLS_ENTER_SECURITY_DEPOSIT_3 : '';
};
