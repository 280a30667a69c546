/*
 * Works out what a loan costs for a given tenure: the EMI, the plan, the split into parts and what
 * prepayments save. The plan is made first, as the interest is summed from it; a second plan
 * without prepayments is made only for comparison.
 */
import type { LoanParams } from '../CALCULATOR_ROUTES';
import { emi, repaymentPlan, type Instalment, type PrePayment } from '../sums/emi';
import type { SliceName } from './SLICES';

export interface LoanCost {
  emi: number;
  plan: readonly Instalment[];
  amounts: Record<SliceName, number>;
  /** In whole percent. */
  shares: Record<SliceName, string>;
  /** What prepayments spare, if any falls within the loan. */
  saved?: { interest: number; months: number };
}

const interestOf = (plan: readonly Instalment[]): number =>
  plan.reduce((sum, { interest }) => sum + interest, 0);

/** A form that was left open over the end of a month still asks for one before the loan begins. */
const prePaymentOf = (
  { prePaymentFrequency, prePaymentAmount, prePaymentStartDate: start }: LoanParams,
  firstMonth: Date,
): PrePayment | undefined =>
  prePaymentFrequency && prePaymentAmount && start
    ? { prePaymentFrequency, prePaymentAmount, prePaymentStartDate: start < firstMonth ? firstMonth : start }
    : undefined;

/** All that a loan costs over so many years. */
export const loanCost = (params: LoanParams, years: number, firstMonth: Date): LoanCost => {
  const { loanAmount, processingFeeValue } = params;
  const months = Math.round(years * 12);
  // Leaves the prepayment out, so that the same loan can be planned with and without it.
  const loan = { loanAmount, interestRate: Number(params.interestRate), months, firstMonth };
  const prePayment = prePaymentOf(params, firstMonth);
  const plan = repaymentPlan({ ...loan, prePayment });

  const amounts = {
    principal: loanAmount,
    interest: Math.round(interestOf(plan)),
    fee: Math.round(processingFeeValue),
  };
  const total = amounts.principal + amounts.interest + amounts.fee;
  // A part of 4,000 in 1,000,000 reads "<1%", while a part of 0 reads "0%". Shares are rounded one
  // by one and may not add up to 100.
  const percent = (amount: number): string =>
    amount > 0 && amount / total < 0.01 ? '<1%' : `${Math.round((amount / total) * 100)}%`;

  // Asks the plan and not the form, so a prepayment that never takes place counts for nothing.
  const isPrepaid = plan.some((instalment) => instalment.prePayment > 0);
  const unhurried = isPrepaid ? repaymentPlan(loan) : undefined;
  // A plan of 228 instalments against 240 saves 12 months. Interest is rounded before the
  // subtraction, to agree with the rounded amount on display.
  return {
    emi: emi(loanAmount, loan.interestRate, months),
    plan,
    amounts,
    shares: {
      principal: percent(amounts.principal),
      interest: percent(amounts.interest),
      fee: percent(amounts.fee),
    },
    saved: unhurried && {
      interest: Math.round(interestOf(unhurried)) - amounts.interest,
      months: unhurried.length - plan.length,
    },
  };
};
