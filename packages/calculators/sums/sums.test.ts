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

const loan = { loanAmount: 5_000_000, interestRate: 8.5, months: 240, firstMonth: new Date(2027, 0, 1) };
const total = (numbers: readonly number[]) => numbers.reduce((sum, number) => sum + number, 0);

test('every instalment is its interest and principal, and the last one clears the loan', () => {
  const plan = repaymentPlan(loan);
  expect(plan).toHaveLength(240);
  expect(new Set(plan.slice(0, -1).map(({ interest, principal }) => interest + principal))).toEqual(
    new Set([43_391]),
  );
  expect(total(plan.map(({ principal }) => principal))).toBe(5_000_000);
  expect(plan.at(-1)?.balance).toBe(0);
  expect(total(byYear(plan).map(({ interest }) => interest))).toBe(
    total(plan.map(({ interest }) => interest)),
  );
  expect(byYear(plan)).toHaveLength(20);
});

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
  expect(plan.findIndex(({ prePayment }) => prePayment > 0)).toBe(3);
});

test('income carries a loan only as far as running instalments leave room', () => {
  const person = { monthlyIncome: 100_000, obligations: 6_609, interestRate: 8.5, months: 240 };
  const free = eligibility(person);
  expect(free.emi).toBe(43_391);
  expect(free.loanAmount).toBeGreaterThan(4_999_900);
  expect(eligibility({ ...person, obligations: 60_000 })).toEqual({ loanAmount: 0, emi: 0 });
});

test.each([
  [100_000, 900_000, 1_000_000],
  [1_000_000, 4_000_000, 5_000_000],
  [0, 0, 0],
])('with savings of %p the bank lends %p for a home of %p', (savings, loanAmount, homePrice) => {
  const person = { monthlyIncome: 200_000, obligations: 0, interestRate: 8.5, months: 240, savings };
  expect(affordability(person)).toMatchObject({ loanAmount, homePrice });
});
