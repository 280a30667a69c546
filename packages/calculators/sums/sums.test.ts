/*
 * Checks the loan sums against worked figures: the instalment alone, the whole plan with and
 * without prepayments, and then what an income and savings can carry. Plans are also added up by
 * year, so that byYear is held to the same totals. Months in dates count from 0, so the plans here
 * start in January.
 */
import { affordability, eligibility } from './eligibility';
import { byYear, emi, repaymentPlan, type PrePaymentFrequency } from './emi';

// Instalments as lenders publish them.
test.each([
  [5_000_000, 8.5, 240, 43_391],
  [1_000_000, 9, 120, 12_668],
  [500_000, 14, 36, 17_089],
  [120_000, 0, 12, 10_000],
])('a loan of %p at %p percent over %p months costs %p a month', (amount, rate, months, expected) => {
  expect(emi(amount, rate, months)).toBe(expected);
});

/**
 * The January start matters below: 240 months then fill exactly 20 calendar years, while a start
 * in any later month would touch 21.
 */
const loan = { loanAmount: 5_000_000, interestRate: 8.5, months: 240, firstMonth: new Date(2027, 0, 1) };
const total = (numbers: readonly number[]) => numbers.reduce((sum, number) => sum + number, 0);

// The small dear loan shows what rounding every month would add up to.
test.each([
  [5_000_000, 8.5, 240, 43_391.16, 5_413_878.8],
  [102_000, 20, 360, 1704.44, 511_598.06],
  [120_000, 0, 12, 10_000, 0],
])(
  '%p at %p percent over %p months: every instalment is %p',
  (loanAmount, interestRate, months, each, cost) => {
    const plan = repaymentPlan({ ...loan, loanAmount, interestRate, months });
    expect(plan).toHaveLength(months);
    // The expected instalment is written to the paisa and the plan isn't rounded, hence the
    // tolerance.
    expect(plan.every(({ interest, principal }) => Math.abs(interest + principal - each) < 0.01)).toBe(true);
    expect(plan.at(-1)?.balance).toBe(0);
    expect(byYear(plan)).toHaveLength(months / 12);
    expect(total(byYear(plan).map(({ principal }) => principal))).toBeCloseTo(loanAmount);
    expect(total(byYear(plan).map(({ interest }) => interest))).toBeCloseTo(cost);
  },
);

test.each<[PrePaymentFrequency, number]>([
  ['Monthly', 156],
  ['Yearly', 229],
  ['One time', 239],
])('a %s prepayment of 10,000 ends the loan after %p months', (prePaymentFrequency, months) => {
  const plan = repaymentPlan({
    ...loan,
    prePayment: { prePaymentFrequency, prePaymentAmount: 10_000, prePaymentStartDate: new Date(2027, 3, 1) },
  });
  expect(plan.at(-1)?.balance).toBe(0);
  expect(plan).toHaveLength(months);
  // Prepayments start in April, the fourth month, which has index 3.
  expect(plan.findIndex(({ prePayment }) => prePayment > 0)).toBe(3);
});

test('a prepayment that clears the loan is the end of it', () => {
  const plan = repaymentPlan({
    loanAmount: 2_500_000,
    interestRate: 8.35,
    months: 240,
    firstMonth: new Date(2027, 0, 1),
    prePayment: {
      prePaymentFrequency: 'Monthly',
      prePaymentAmount: 200_000,
      prePaymentStartDate: new Date(2027, 0, 1),
    },
  });
  // A fraction left over after the last real payment would otherwise get a month of its own, with
  // almost no principal.
  expect(plan.filter(({ principal }) => principal < 1)).toEqual([]);
  expect(plan.at(-1)?.balance).toBe(0);
});

const lent = { min: 100_000, max: 100_000_000 };

// The first row leaves 100,000 x 0.5 - 6,609 = 43,391 a month, which carries 4,999,981 after
// rounding down. In the third only 500 is left, good for some 57,600, which is below the smallest
// loan and so counts as none.
test.each([
  ['as far as running instalments leave room', 100_000, 6_609, 4_999_981, 43_391],
  ['none while they leave none', 100_000, 60_000, 0, 0],
  ['none that is smaller than any given', 100_000, 49_500, 0, 0],
  ['none that is larger than any given', 10_000_000, 0, 100_000_000, 867_823],
])('income carries a loan: %s', (_name, monthlyIncome, obligations, loanAmount, instalment) => {
  const person = { monthlyIncome, obligations, interestRate: 8.5, months: 240, lent };
  expect(eligibility(person)).toEqual({ loanAmount, emi: instalment });
});

test.each([
  [100_000, 900_000, 1_000_000],
  [10_000, 0, 10_000],
  [1_000_000, 4_000_000, 5_000_000],
  [0, 0, 0],
])('with savings of %p the bank lends %p for a home of %p', (savings, loanAmount, homePrice) => {
  const person = { monthlyIncome: 200_000, obligations: 0, interestRate: 8.5, months: 240, savings, lent };
  expect(affordability(person)).toMatchObject({ loanAmount, homePrice });
});
