const monthly = (yearlyPercent: number): number => yearlyPercent / 1200;

/** What one rupee a month pays off over the term. */
const annuity = (yearlyPercent: number, months: number): number => {
  const rate = monthly(yearlyPercent);
  return rate === 0 ? months : (1 - (1 + rate) ** -months) / rate;
};

/** The equal monthly instalment that pays a loan off, in whole rupees. */
export const emi = (loanAmount: number, yearlyPercent: number, months: number): number =>
  Math.round(loanAmount / annuity(yearlyPercent, months));

/** The loan that an instalment pays off, in whole rupees. */
export const loanFor = (instalment: number, yearlyPercent: number, months: number): number =>
  Math.max(0, Math.floor(instalment * annuity(yearlyPercent, months)));

export const PRE_PAYMENT_FREQUENCIES = ['Monthly', 'Yearly', 'One time'] as const;
export type PrePaymentFrequency = (typeof PRE_PAYMENT_FREQUENCIES)[number];

export interface PrePayment {
  prePaymentFrequency: PrePaymentFrequency;
  prePaymentAmount: number;
  prePaymentStartDate: Date;
}

export interface Instalment {
  /** The first day of its month. */
  month: Date;
  interest: number;
  principal: number;
  prePayment: number;
  /** What is still owed after it. */
  balance: number;
}

interface Loan {
  loanAmount: number;
  interestRate: number;
  months: number;
  /** The month of the first instalment. */
  firstMonth: Date;
  prePayment?: PrePayment;
}

const monthsBetween = (from: Date, to: Date): number =>
  (to.getFullYear() - from.getFullYear()) * 12 + to.getMonth() - from.getMonth();

const isDue = ({ prePaymentFrequency, prePaymentStartDate }: PrePayment, month: Date): boolean => {
  const since = monthsBetween(prePaymentStartDate, month);
  if (prePaymentFrequency === 'One time') return since === 0;
  return since >= 0 && (prePaymentFrequency === 'Monthly' || since % 12 === 0);
};

const PAISA = 0.01;

/**
 * The instalments of a loan: every one is its interest and principal. Prepayments lower what is owed, so the loan ends
 * sooner at the same instalment. Nothing is rounded: half a rupee a month grows to thousands over a long loan.
 */
export const repaymentPlan = ({
  loanAmount,
  interestRate,
  months,
  firstMonth,
  prePayment,
}: Loan): Instalment[] => {
  const instalment = loanAmount / annuity(interestRate, months);
  const plan: Instalment[] = [];
  let owed = loanAmount;
  for (let index = 0; owed > 0 && index < months; index += 1) {
    const month = new Date(firstMonth.getFullYear(), firstMonth.getMonth() + index, 1);
    const interest = owed * monthly(interestRate);
    const principal = Math.min(owed, instalment - interest);
    const extra =
      prePayment && isDue(prePayment, month) ? Math.min(owed - principal, prePayment.prePaymentAmount) : 0;
    const left = owed - principal - extra;
    // What a sum of fractions leaves is no debt.
    owed = left < PAISA ? 0 : left;
    plan.push({ month, interest, principal, prePayment: extra, balance: owed });
  }
  return plan;
};

export interface YearOfPlan {
  year: number;
  interest: number;
  principal: number;
  prePayment: number;
  balance: number;
}

/** The plan by calendar year: what was paid in it, and what is owed at its end. */
export const byYear = (plan: readonly Instalment[]): YearOfPlan[] => {
  const years = new Map<number, YearOfPlan>();
  for (const { month, interest, principal, prePayment, balance } of plan) {
    const year = month.getFullYear();
    const sum = years.get(year) ?? { year, interest: 0, principal: 0, prePayment: 0, balance };
    years.set(year, {
      year,
      interest: sum.interest + interest,
      principal: sum.principal + principal,
      prePayment: sum.prePayment + prePayment,
      balance,
    });
  }
  return [...years.values()];
};
