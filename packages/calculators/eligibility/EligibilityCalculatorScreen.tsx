/*
 * Shows how large a home loan a person's income can carry, with the home loan promotions around
 * the form. The screen holds no state: ResultCalculator keeps the texts and calls the function
 * that eligibilityResult makes for the home loan's amount rule.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import type { CalculatorParams } from '../CALCULATOR_ROUTES';
import { HOME_LOAN } from '../LOAN_KINDS';
import { HomeLoansBanner } from '../promos/HomeLoansBanner';
import { HomeLoansCorner } from '../promos/HomeLoansCorner';
import { openHomeLoans } from '../promos/openHomeLoans';
import { eligibilityResult } from './eligibilityResult';
import { HOME_LOAN_FIELDS, INCOME_FIELDS } from './personFields';
import { ResultCalculator } from './ResultCalculator';

/**
 * Income fields come first on the page because their keys are spread first.
 */
const FIELDS = { ...INCOME_FIELDS, ...HOME_LOAN_FIELDS };

export const EligibilityCalculatorScreen = ({
  navigation,
}: StackScreenProps<CalculatorParams, 'eligibilityCalculator'>) => (
  <ResultCalculator
    cardExtra={<HomeLoansCorner />}
    cardTitle="About you"
    fields={FIELDS}
    navigation={navigation}
    title="Eligibility Calculator"
    work={eligibilityResult(HOME_LOAN.loanAmount)}
  >
    <HomeLoansBanner onPress={openHomeLoans} />
  </ResultCalculator>
);
