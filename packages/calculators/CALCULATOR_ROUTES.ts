import type { PrePayment } from './sums/emi';

/** The route names are also what the host asks for. */
export const CALCULATOR_ROUTES = {
  EMI_CALCULATOR: 'emiCalculator',
  AFFORD_CALCULATOR: 'affordCalculator',
  ELIGIBILITY_CALCULATOR: 'eligibilityCalculator',
  EMI_GRAPH_CALCULATION: 'emiGraphCalculation',
  PERSONAL_LOAN_ELIGIBILITY_CALCULATOR: 'plEligibilityCalculator',
  PERSONAL_LOAN_EMI_CALCULATOR: 'plEmiCalculator',
} as const;

export type CalculatorRoute = (typeof CALCULATOR_ROUTES)[keyof typeof CALCULATOR_ROUTES];

/** The loan as a form holds it: tenure in years and the yearly rate in percent. */
export interface LoanParams extends Partial<PrePayment> {
  loanAmount: number;
  tenure: string;
  interestRate: string;
  /** In rupees. */
  processingFeeValue: number;
}

export type CalculatorParams = Record<
  Exclude<CalculatorRoute, typeof CALCULATOR_ROUTES.EMI_GRAPH_CALCULATION>,
  undefined
> & { [CALCULATOR_ROUTES.EMI_GRAPH_CALCULATION]: LoanParams };
