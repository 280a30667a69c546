/*
 * Makes the sum for an eligibility screen: given the amount rule of one kind of loan, it returns a
 * function from a person's numbers to a Result.
 */
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import type { NumberRule } from '../form/numberRules';
import { eligibility } from '../sums/eligibility';
import type { Result } from './ResultCard';

interface Person {
  monthlyIncome: number;
  obligations: number;
  interestRate: number;
  tenure: number;
}

const NO_ROOM =
  'Lenders let all your EMIs take up to half of your income. That leaves no room for this loan.';

/** What a person can borrow where loans of `lent` are given. */
export const eligibilityResult =
  (lent: NumberRule) =>
  ({ tenure, ...person }: Person): Result => {
    // Years become months here: a tenure of 5 goes in as 60.
    const { loanAmount, emi } = eligibility({ ...person, months: tenure * 12, lent });
    // Without this, the card would offer a loan of nothing.
    if (loanAmount <= 0) return { refusal: NO_ROOM };
    return {
      heading: 'You can borrow up to',
      amount: loanAmount,
      detail: `at an EMI of ${getFormattedPrice(emi)}`,
      loanAmount,
    };
  };
