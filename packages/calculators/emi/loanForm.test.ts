/*
 * Checks the rules behind the EMI form: dates, conversion for the graph, error messages and the
 * change of fee type. The cases start from one valid form and override a few fields, so a failure
 * points at the field that was changed. The clock is faked before each test because the prepayment
 * limits depend on today.
 */
import { HOME_LOAN } from '../LOAN_KINDS';
import {
  getNextMonthStart,
  loanMessage,
  loanParams,
  prePaymentRule,
  withFeeType,
  type LoanForm,
} from './loanForm';

const form: LoanForm = {
  loanAmount: '50,00,000',
  interestRate: '8.5',
  tenure: '20',
  feeType: 'Percent',
  fee: '1',
};
/**
 * The earliest date allowed under the faked clock.
 */
const prePayment = { amount: '10,000', frequency: 'Yearly', startDate: new Date(2027, 0, 1) } as const;

beforeEach(() => {
  // Late on the last day of a year, so the next month also falls in the next year.
  jest.useFakeTimers({ now: new Date(2026, 11, 31, 22) });
});

// The second case runs past December: month index 12 rolls over to January 2027.
test.each([
  [new Date(2026, 2, 15), new Date(2026, 3, 1)],
  [new Date(2026, 11, 31, 23, 59), new Date(2027, 0, 1)],
])('on %s prepayments start on %s', (today, start) => {
  // Replaces the time set before each test.
  jest.setSystemTime(today);
  expect(getNextMonthStart()).toEqual(start);
});

test.each<[string, Partial<LoanForm>, object]>([
  ['a fee in percent', {}, { processingFeeValue: 50_000 }],
  ['a fixed fee', { feeType: 'Fixed', fee: '10,000' }, { processingFeeValue: 10_000 }],
  ['no fee', { fee: '' }, { processingFeeValue: 0 }],
  [
    'prepayments',
    { prePayment },
    {
      processingFeeValue: 50_000,
      prePaymentFrequency: 'Yearly',
      prePaymentAmount: 10_000,
      prePaymentStartDate: prePayment.startDate,
    },
  ],
])('the graph gets %s', (_name, change, expected) => {
  // The strict comparison also fails on keys that are present but undefined, so a loan without
  // prepayments must leave those keys out. A fee of 1 percent of 50,00,000 is expected as 50,000.
  expect(loanParams({ ...form, ...change })).toStrictEqual({
    loanAmount: 5_000_000,
    tenure: '20',
    interestRate: '8.5',
    ...expected,
  });
});

// Limits can depend on other fields: a fixed fee may reach 10 percent of the loan, here 5,00,000,
// and a prepayment the loan itself. The last two cases sit on either side of the date limit: with
// a tenure of 1 year, 30 November 2027 passes and 1 December doesn't.
test.each<[Partial<LoanForm>, string]>([
  [{}, ''],
  [{ prePayment }, ''],
  [{ loanAmount: '99,999' }, 'Loan amount: enter ₹ 1,00,000 to ₹ 10,00,00,000'],
  [{ loanAmount: '' }, 'Loan amount: enter a number'],
  [{ interestRate: '8..5' }, 'Interest rate: enter a number'],
  [{ interestRate: '1,2' }, 'Interest rate: enter a number'],
  [{ interestRate: '0' }, 'Interest rate: enter 1% to 20%'],
  [{ tenure: '31' }, 'Loan tenure: enter 1 to 30 years'],
  [{ fee: '11' }, 'Processing fee: enter 0% to 10%'],
  [{ feeType: 'Fixed', fee: '6,00,000' }, 'Processing fee: enter ₹ 0 to ₹ 5,00,000'],
  [{ prePayment: { ...prePayment, amount: '60,00,000' } }, 'Prepayment: enter ₹ 1,000 to ₹ 50,00,000'],
  [
    { tenure: '1', prePayment: { ...prePayment, startDate: new Date(2027, 11, 1) } },
    'The loan ends before the first prepayment',
  ],
  [{ tenure: '1', prePayment: { ...prePayment, startDate: new Date(2027, 10, 30) } }, ''],
])('%j: "%s"', (change, message) => {
  expect(loanMessage(HOME_LOAN, { ...form, ...change })).toBe(message);
});

// The amount of 5 is below the loan's minimum, so the limit falls back to the largest loan.
test('a prepayment isn’t measured by a loan amount that is wrong', () => {
  expect(prePaymentRule(HOME_LOAN, { ...form, loanAmount: '5' })).toMatchObject({
    min: 1000,
    max: HOME_LOAN.loanAmount.max,
  });
});

// Goes there and back: 1 percent of 50,00,000 is 50,000, and 50,000 of 50,00,000 is 1 percent
// again.
test('a fee stays the same when it is said the other way', () => {
  const fixed = withFeeType(form, 'Fixed');
  expect(fixed.fee).toBe('50,000');
  expect(withFeeType(fixed, 'Percent')).toEqual(form);
});
