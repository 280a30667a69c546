/*
 * Sets the labels, units and limits of the loan forms for each kind of loan. A home loan's tenure
 * of 99, for instance, is answered with "enter 1 to 30 years".
 */
import type { LoanKind } from './emi/loanForm';

export const HOME_LOAN: LoanKind = {
  loanAmount: { label: 'Loan amount', unit: 'rupees', min: 100_000, max: 100_000_000 },
  interestRate: { label: 'Interest rate', unit: 'percent', min: 1, max: 20 },
  tenure: { label: 'Loan tenure', unit: 'years', min: 1, max: 30 },
};

export const PERSONAL_LOAN: LoanKind = {
  loanAmount: { label: 'Loan amount', unit: 'rupees', min: 10_000, max: 5_000_000 },
  interestRate: { label: 'Interest rate', unit: 'percent', min: 5, max: 40 },
  tenure: { label: 'Loan tenure', unit: 'years', min: 1, max: 7 },
};
