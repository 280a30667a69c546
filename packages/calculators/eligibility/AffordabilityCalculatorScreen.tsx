/*
 * Turns a person's income, savings and home loan terms into the highest home price they can pay.
 * ResultCalculator reads the fields and passes their numbers to work, which runs the affordability
 * sum and words its answer as a Result for the card.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import type { CalculatorParams } from '../CALCULATOR_ROUTES';
import { HOME_LOAN } from '../LOAN_KINDS';
import { HomeLoansBanner } from '../promos/HomeLoansBanner';
import { HomeLoansCorner } from '../promos/HomeLoansCorner';
import { openHomeLoans } from '../promos/openHomeLoans';
import { affordability } from '../sums/eligibility';
import { HOME_LOAN_FIELDS, INCOME_FIELDS } from './personFields';
import type { Result } from './ResultCard';
import { ResultCalculator } from './ResultCalculator';

/**
 * Key order is the order on the page and the order in which errors are looked for.
 */
const FIELDS = {
  ...INCOME_FIELDS,
  savings: {
    rule: { label: 'Savings for the home', unit: 'rupees', min: 10_000, max: 100_000_000 },
    start: '10,00,000',
    hasSlider: true,
  },
  ...HOME_LOAN_FIELDS,
} as const;

const work = ({ tenure, ...person }: Record<keyof typeof FIELDS, number>): Result => {
  // Tenure is filled in as years, so the starting 20 goes in as 240 months.
  const { homePrice, loanAmount } = affordability({
    ...person,
    months: tenure * 12,
    lent: HOME_LOAN.loanAmount,
  });
  // A loan of 0 is still an answer: the text speaks of savings alone, and the card drops its
  // repayment link.
  return {
    heading: 'You can afford a home of up to',
    amount: homePrice,
    detail:
      loanAmount > 0
        ? `with a loan of ${getFormattedPrice(loanAmount)}`
        : 'from your savings, without a loan',
    loanAmount,
  };
};

export const AffordabilityCalculatorScreen = ({
  navigation,
}: StackScreenProps<CalculatorParams, 'affordCalculator'>) => (
  <ResultCalculator
    cardExtra={<HomeLoansCorner />}
    cardTitle="Your budget"
    fields={FIELDS}
    navigation={navigation}
    title="Affordability Calculator"
    work={work}
  >
    <HomeLoansBanner onPress={openHomeLoans} />
  </ResultCalculator>
);
