import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { eligibility } from '../sums/eligibility';
import type { Result } from './ResultCard';

interface Person {
  monthlyIncome: number;
  obligations: number;
  interestRate: number;
  tenure: number;
}

export const NO_ROOM =
  'The EMIs you pay now already take half of your income, which is as much as lenders agree to.';

export const eligibilityResult = ({ tenure, ...person }: Person): Result => {
  const { loanAmount, emi } = eligibility({ ...person, months: tenure * 12 });
  if (loanAmount <= 0) return { refusal: NO_ROOM };
  return {
    heading: 'You can borrow up to',
    amount: loanAmount,
    detail: `at an EMI of ${getFormattedPrice(emi)}`,
    loanAmount,
  };
};
