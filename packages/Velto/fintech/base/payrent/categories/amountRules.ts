/*
 * Judges a typed amount against the limits of a category and words the hint for one that fails.
 * Both functions lean on checkAmountValidity, where a limit of 0 is none.
 */
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { validationMap } from '@tavreno/common/ui/fields/core/fieldRules';
import type { CategoryOption } from '../state/pocTypes';
import { checkAmountValidity } from './categoryOptions';

type Limits = Pick<CategoryOption, 'minAmount' | 'maxAmount'>;

/** Whole rupees within what the category admits. */
export const isPayableAmount = (typed: string, { minAmount, maxAmount }: Limits): boolean =>
  validationMap('price')(typed) && checkAmountValidity(typed, minAmount, maxAmount);

const price = (rupees: number): string => getFormattedPrice(rupees, true, false);

export interface AmountHint {
  readonly text: string;
  /** More digits can't mend it. */
  readonly isFinal: boolean;
}

/** What the payer should know about an amount that can't be paid. */
export const getAmountHint = (typed: string, { minAmount, maxAmount }: Limits): AmountHint => {
  // A missing limit turns into NaN and then 0, which the lines below read as no limit.
  const [least, most] = [Number(minAmount) || 0, Number(maxAmount) || 0];
  if (typed.includes('.')) return { text: 'Enter whole rupees', isFinal: true };
  // The second check, without limits, keeps an empty field from being told of the maximum. With a
  // maximum of 300000, "300001" fails the first and passes the second.
  if (most && !checkAmountValidity(typed, 0, most) && checkAmountValidity(typed))
    return { text: `You can pay up to ${price(most)} here`, isFinal: true };
  // Not final, since "300" can still grow into 3000.
  if (least && most) return { text: `From ${price(least)} to ${price(most)}`, isFinal: false };
  return { text: least ? `From ${price(least)}` : '', isFinal: false };
};
