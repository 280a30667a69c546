/*
 * Opens the shared EMI form with home loan limits, starting values and promotions. Banks' offers
 * count for their rate here, so choosing a bank can fill in the interest rate.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import type { CalculatorParams } from '../CALCULATOR_ROUTES';
import { HOME_LOAN } from '../LOAN_KINDS';
import { HomeLoansBanner } from '../promos/HomeLoansBanner';
import { HomeLoansCorner } from '../promos/HomeLoansCorner';
import { openHomeLoans } from '../promos/openHomeLoans';
import { LoanEmiPage } from './LoanEmiPage';
import type { LoanForm } from './loanForm';

/**
 * Texts as typed, with Indian digit grouping; the fee of 0.5 percent comes to 25,000 on this loan.
 */
const START: LoanForm = {
  loanAmount: '50,00,000',
  interestRate: '8.5',
  tenure: '20',
  feeType: 'Percent',
  fee: '0.5',
};

export const EmiCalculatorScreen = ({ navigation }: StackScreenProps<CalculatorParams, 'emiCalculator'>) => (
  <LoanEmiPage
    cardExtra={<HomeLoansCorner />}
    kind={HOME_LOAN}
    navigation={navigation}
    offersCountFor="rate"
    start={START}
    title="EMI Calculator"
  >
    <HomeLoansBanner onPress={openHomeLoans} />
  </LoanEmiPage>
);
