/*
 * Drives the whole calculator bundle as a host would: it opens a calculator by name, types into
 * the form, presses the button and reads the result. Requests, toasts and the host's module are
 * replaced, but the store is the real one and is shared by all the tests here.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { NativeModules, Platform } from 'react-native';
import { setUserData } from '@tavreno/common/frame/state/common/userActions';
import { Storage } from '@tavreno/common/platform/storage';
import { answerRequests } from '../../tools/jest/network';
import { calcStore } from './calcStore';
import { CalculatorApp } from './CalculatorApp';

const host = NativeModules.NewBridgeModule as Record<string, jest.Mock>;
/**
 * Jest lifts `jest.mock` above this line, and lets its factory use outer names only if they begin
 * with `mock`.
 */
const mockToast = jest.fn();
jest.mock('@tavreno/common/platform/toast', () => ({
  ...jest.requireActual<object>('@tavreno/common/platform/toast'),
  // The arrow looks `mockToast` up when a toast is shown; at the time the factory runs it may not
  // be set yet.
  showAndroidToast: (message: string) => mockToast(message),
  showIosToast: (message: string) => mockToast(message),
}));

const open = async (calculator_type?: string) => {
  render(<CalculatorApp calculator_type={calculator_type} />);
  // The placeholder may come first, so typing has to wait until the form is there.
  await screen.findByTestId('calculate');
};
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`${field}_input`), text);
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

beforeEach(() => {
  jest.clearAllMocks();
  answerRequests(() => ({ body: { data: [] } }));
});

// The graph can't open without a loan and `carLoan` is unknown, so both lead to the EMI
// calculator, as does no name at all.
test.each([
  [undefined, 'EMI Calculator'],
  ['emiGraphCalculation', 'EMI Calculator'],
  ['carLoan', 'EMI Calculator'],
  ['affordCalculator', 'Affordability Calculator'],
  ['eligibilityCalculator', 'Eligibility Calculator'],
  ['plEligibilityCalculator', 'Personal Loan Eligibility'],
  ['plEmiCalculator', 'Personal Loan EMI'],
])('asked for %s, the host gets the %s', async (asked, title) => {
  await open(asked);
  expect(screen.getByText(title)).toBeTruthy();
});

test.each([
  ['android', [['trigger 4']]],
  ['ios', []],
] as const)('an instalment is worked out on %s', async (os, reviews) => {
  jest.replaceProperty(Platform, 'OS', os);
  await open();
  type('tenure', '99');
  press('calculate');
  await waitFor(() => expect(mockToast.mock.calls).toEqual([['Loan tenure: enter 1 to 30 years']]));
  // 1.5 lies within 1 to 30, so this reaches the check for whole numbers.
  type('tenure', '1.5');
  press('calculate');
  await waitFor(() => expect(mockToast).toHaveBeenLastCalledWith('Loan tenure: enter a whole number'));
  expect(screen.queryByTestId('emi')).toBeNull();
  expect(host.processInAppReview).not.toHaveBeenCalled();

  type('tenure', '5');
  const button = screen.getByTestId('calculate');
  // Two presses in a row must ask for a review once at most: once on Android, not at all on iOS.
  fireEvent.press(button);
  fireEvent.press(button);
  expect(await screen.findByTestId('emi')).toHaveTextContent('₹ 1,02,583');
  expect(screen.getByTestId('another_tenure')).toHaveAccessibilityValue({ min: 1, max: 30, now: 5 });
  expect(host.processInAppReview?.mock.calls).toEqual(reviews);
  jest.restoreAllMocks();
});

test('a person whom the host logged out meanwhile still gets the calculator', async () => {
  // The store still holds a login while the storage beneath it is emptied. The form has to open
  // all the same, with the person logged out.
  calcStore.dispatch(setUserData({ loginAuthToken: 'gone' }));
  await new Promise((resolve) => setTimeout(resolve, 50));
  await Storage.removeAll();
  await open();
  expect(calcStore.getState().common.user.isLoggedIn).toBe(false);
});

test('what a person can borrow follows the form', async () => {
  await open('eligibilityCalculator');
  // 6,609 and the instalment of 43,391 make 50,000, the half of the income that may go to debts.
  // 60,000 is more than that, so nothing is left to borrow.
  type('obligations', '6,609');
  press('calculate');
  expect(screen.getByTestId('result')).toHaveTextContent(/₹ 49,99,9\d\d.*₹ 43,391/);
  type('obligations', '60,000');
  // There is no second press: once shown, the result follows the typing.
  expect(screen.getByTestId('result')).toHaveTextContent(/half of your income/);
});

test('savings pay for a home also without a loan', async () => {
  await open('affordCalculator');
  // These obligations leave no room for a loan, so the price comes from the savings alone and no
  // loan plan is shown.
  type('obligations', '60,000');
  type('savings', '5,00,00,000');
  press('calculate');
  expect(screen.getByTestId('result')).toHaveTextContent(/₹ 5,00,00,000.*without a loan/);
  expect(screen.queryByTestId('result_plan')).toBeNull();
});
