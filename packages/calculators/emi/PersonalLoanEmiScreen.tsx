/*
 * Opens the shared EMI form with personal loan limits and starting values. Banks count for their
 * name only, so the user enters the rate.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import type { CalculatorParams } from '../CALCULATOR_ROUTES';
import { PERSONAL_LOAN } from '../LOAN_KINDS';
import { LoanEmiPage } from './LoanEmiPage';
import type { LoanForm } from './loanForm';

/**
 * The fee of 2 percent comes to 10,000 on this loan.
 */
const START: LoanForm = {
  loanAmount: '5,00,000',
  interestRate: '12',
  tenure: '3',
  feeType: 'Percent',
  fee: '2',
};

export const PersonalLoanEmiScreen = ({
  navigation,
}: StackScreenProps<CalculatorParams, 'plEmiCalculator'>) => (
  <LoanEmiPage
    kind={PERSONAL_LOAN}
    navigation={navigation}
    offersCountFor="name"
    start={START}
    title="Personal Loan EMI"
  />
);
