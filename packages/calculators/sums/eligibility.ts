import { emi, loanFor } from './emi';

interface Earner {
  monthlyIncome: number;
  /** Instalments that are already being paid, a month. */
  obligations: number;
  interestRate: number;
  months: number;
  /** The smallest and the largest loan that there is. */
  lent: { min: number; max: number };
}

/** Lenders let half of the income go into instalments, the running ones included. */
const SHARE_OF_INCOME = 0.5;

export interface Eligibility {
  loanAmount: number;
  emi: number;
}

/** The largest loan that a person's income carries. */
export const eligibility = ({
  monthlyIncome,
  obligations,
  interestRate,
  months,
  lent,
}: Earner): Eligibility => {
  const free = monthlyIncome * SHARE_OF_INCOME - obligations;
  const loanAmount = Math.min(lent.max, loanFor(free, interestRate, months));
  if (loanAmount < lent.min) return { loanAmount: 0, emi: 0 };
  return { loanAmount, emi: emi(loanAmount, interestRate, months) };
};

/** How much of a home's price a bank may lend, by the size of the loan. */
const LENT_SHARE = [
  { upTo: 3_000_000, share: 0.9 },
  { upTo: 7_500_000, share: 0.8 },
  { upTo: Number.POSITIVE_INFINITY, share: 0.75 },
] as const;

export interface Affordability {
  loanAmount: number;
  homePrice: number;
}

/** The dearest home that income and savings pay for: the bank lends only a part of the price. */
export const affordability = (person: Earner & { savings: number }): Affordability => {
  const carried = eligibility(person).loanAmount;
  const loans = LENT_SHARE.map(({ upTo, share }) =>
    Math.min(carried, upTo, (person.savings * share) / (1 - share)),
  );
  const largest = Math.floor(Math.max(...loans));
  const loanAmount = largest < person.lent.min ? 0 : largest;
  return { loanAmount, homePrice: loanAmount + person.savings };
};
