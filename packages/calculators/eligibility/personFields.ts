/*
 * Holds the fields that the eligibility and affordability forms share, each with its rule and
 * starting text. Screens spread these groups into one object, and the limits on rate and tenure
 * come from the kind of loan.
 */
import { HOME_LOAN, PERSONAL_LOAN } from '../LOAN_KINDS';

/**
 * Existing EMIs may be left empty, unlike the income.
 */
export const INCOME_FIELDS = {
  monthlyIncome: {
    rule: { label: 'Monthly income', unit: 'rupees', min: 5000, max: 10_000_000 },
    start: '1,00,000',
    hasSlider: true,
  },
  obligations: {
    rule: { label: 'EMIs you pay now', unit: 'rupees', min: 0, max: 10_000_000, isOptional: true },
    start: '0',
  },
} as const;

export const HOME_LOAN_FIELDS = {
  interestRate: { rule: HOME_LOAN.interestRate, start: '8.5', hasSlider: true },
  tenure: { rule: HOME_LOAN.tenure, start: '20', hasSlider: true },
} as const;

export const PERSONAL_LOAN_FIELDS = {
  interestRate: { rule: PERSONAL_LOAN.interestRate, start: '12', hasSlider: true },
  tenure: { rule: PERSONAL_LOAN.tenure, start: '5', hasSlider: true },
} as const;
