/*
 * Ties each calculator route to its screen, for the stack in `CalculatorNavigator`. The keys must
 * equal the values of `CALCULATOR_ROUTES`, which the row type checks.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { CalculatorParams } from './CALCULATOR_ROUTES';
import { AffordabilityCalculatorScreen } from './eligibility/AffordabilityCalculatorScreen';
import { EligibilityCalculatorScreen } from './eligibility/EligibilityCalculatorScreen';
import { PersonalLoanEligibilityScreen } from './eligibility/PersonalLoanEligibilityScreen';
import { EmiCalculatorScreen } from './emi/EmiCalculatorScreen';
import { PersonalLoanEmiScreen } from './emi/PersonalLoanEmiScreen';
import { EmiGraphScreen } from './graph/EmiGraphScreen';

/**
 * The graph is the only screen here that needs parameters, a whole loan. That is why `firstRoute`
 * doesn't open it for a host.
 */
export const calculatorScreens: ScreenRows<CalculatorParams> = {
  emiCalculator: { getComponent: () => EmiCalculatorScreen },
  affordCalculator: { getComponent: () => AffordabilityCalculatorScreen },
  eligibilityCalculator: { getComponent: () => EligibilityCalculatorScreen },
  emiGraphCalculation: { getComponent: () => EmiGraphScreen },
  plEligibilityCalculator: { getComponent: () => PersonalLoanEligibilityScreen },
  plEmiCalculator: { getComponent: () => PersonalLoanEmiScreen },
};
