/*
 * Runs the first payment against a store built from the real reducers, without epics, so that the
 * tests set the state by dispatching actions. `start` saves three categories and then replays the
 * given actions in order, where a later one can override an earlier one. Most of the tests read
 * selectors from that state; one presses through the rendered AmountScreen, and the last checks
 * `throttle` alone with fake timers.
 */
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { reqStatus } from '@tavreno/common/shared/constants/requestStates';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { answerRequests, renderWith, settle } from 'test-kit';
import { veltoRootReducers } from '../../slices';
import { getCategoryEntries } from '../categories/getCategoryEntries';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import type { CategoryOption, OrderLimit } from '../state/pocTypes';
import { AmountScreen } from './AmountScreen';
import { PocOnboardingSelectors } from './PocOnboardingSelectors';
import { throttle } from './throttle';

/**
 * Limits are strings, 3000 to 300000 unless a test gives another maximum. Ids below 4 count as
 * popular, so of the three options in `start` the first two do and 7 doesn't.
 */
const category = (id: number, rentType: string, maxAmount = '300000'): CategoryOption => ({
  id,
  rentType,
  type: rentType,
  minAmount: '3000',
  maxAmount,
  popular: id < 4,
});

/**
 * The categories are saved before the given actions, so each test starts with a filled catalogue.
 */
const start = (...actions: { type: string }[]) => {
  const store = createBundleStore({ slices: veltoRootReducers, epics: [] });
  const options = [category(1, 'House Rent'), category(2, 'Office Rent', '50000'), category(7, 'Bills')];
  [POCActions.saveFendlowOptions(options), ...actions].forEach((action) => store.dispatch(action));
  return store;
};

/**
 * The amount is marked valid by hand, whatever its value. A refusal in the payee cases therefore
 * comes from another rule, such as the lakh cap on UPI.
 */
const amount = (value: string) => POCActions.updateInputValue({ component: 'amount', value, isValid: true });
/**
 * Also marked valid by hand, so the cases test whether a name is there, not how it is spelled.
 */
const name = (component: 'landlordName' | 'tenantName', value: string) =>
  POCActions.updateInputValue({ component, value, isValid: true });
const ravi = name('landlordName', 'Ravi');

/**
 * The first action chooses UPI as the way to pay, the second fills in a checked id. `upi[0]` alone
 * switches to UPI and leaves the id empty.
 */
const upi = [
  POCActions.changeAccountType(true),
  POCActions.verifyUpiSuccess({ upiId: 'ravi@upi', upiName: 'RAVI', status: reqStatus.success }),
];
const ifsc = POCActions.verfiyIfscSuccess({
  code: 'HDFC0000123',
  address: 'HDFC Bank, Pune',
  status: reqStatus.success,
});
/**
 * Chooses a bank account and types its number twice. Another `repeated`, such as 12345679, makes
 * the two numbers differ while everything else stays complete.
 */
const bank = (repeated = '12345678') => [
  POCActions.changeAccountType(false),
  POCActions.updateAccountNos('12345678'),
  POCActions.updateReEnterAccountNos(repeated),
  ifsc,
];

test.each([
  ['a UPI id gets a lakh', true, ['1,00,000', ravi, ...upi]],
  ['a UPI id gets no rupee more', false, ['1,00,001', ravi, ...upi]],
  ['an unchecked UPI id', false, ['5,000', ravi, ...upi, POCActions.updateUpiInputValue('ravi@up')]],
  ['an account gets more than a lakh', true, ['2,00,000', ravi, ...bank()]],
  ['two different account numbers', false, ['5,000', ravi, ...bank('12345679')]],
  ['an emptied IFSC', false, ['5,000', ravi, ...bank(), POCActions.updateIfscData({ code: '' })]],
  ['nobody’s name', false, ['5,000', ...bank()]],
  // The complete payee isn't the one that would be paid.
  ['a complete account behind an empty UPI id', false, ['5,000', ravi, ...bank(), upi[0]]],
] as const)('the payee step with %s lets go on: %s', (_what, goesOn, [rupees, ...actions]) => {
  // This state has no tenant name, as the payee step comes before the one that asks for it.
  const state = start(amount(rupees), ...(actions as { type: string }[])).getState();
  expect(PocOnboardingSelectors.getHideContinueButtonForUpiScreen(state)).toBe(!goesOn);
  // The same payee with a tenant name added, to see whether the name step judges the payee alike.
  const named = start(
    amount(rupees),
    name('tenantName', 'Priya'),
    ...(actions as { type: string }[]),
  ).getState();
  // The lakh cap holds back only the payee step. With 1,00,001 by UPI that step hides its button,
  // while the name step leaves its own enabled.
  const isCapped = rupees === '1,00,001';
  expect(PocOnboardingSelectors.getDisableButtonForTenantNameScreen(named)).toBe(!goesOn && !isCapped);
});

test('the payment in a sentence names the payee who is paid', () => {
  const sentence = (...actions: { type: string }[]): string =>
    PocOnboardingSelectors.getPaymentDetailsForTenantNameScreen(
      start(amount('25000'), ravi, ...actions).getState(),
    );
  // Both payees are complete here. The account type set last decides, so UPI after bank names the
  // UPI id and the reverse order names the account.
  expect(sentence(...bank(), ...upi)).toBe(
    'You are paying House Rent of ₹25,000 to Ravi via UPI ID ravi@upi',
  );
  // Just the last four digits are shown: 12345678 becomes XXXX5678.
  expect(sentence(...upi, ...bank())).toMatch(/to Ravi via A\/c No\. XXXX5678$/);
});

test('what is used up this month comes last, and can’t be chosen', () => {
  const limits: OrderLimit[] = [{ rentTypeId: 1, isLimitExhausted: true }];
  // An entry that can't be chosen has `disabled`; a missing flag is read as false so that the
  // pairs compare exactly.
  const ids = (...actions: { type: string }[]) =>
    getCategoryEntries(start(...actions).getState()).map(({ id, disabled = false }) => [id, disabled]);
  // House Rent is the current category when none was chosen, as the sentence above shows, and
  // isn't offered. Bills is absent too, in both lists.
  expect(ids()).toEqual([[2, false]]);
  expect(ids(POCActions.fetchOrderLimitsSuccess(limits))).toEqual([
    [2, false],
    [1, true],
  ]);
});

test('the first step asks how much, for what, and for the consent', async () => {
  // Every request gets an empty body, so the screen can settle without a server.
  answerRequests(() => ({ body: {} }));
  const store = start();
  const { opened } = renderWith(store, AmountScreen);
  await settle();
  expect(screen.queryByText('Continue')).toBeNull();

  // The sign, the space and the ending are dropped from what was typed, and the digits are
  // grouped: 60,000 reaches the store.
  fireEvent.changeText(screen.getByLabelText('Amount'), '₹ 60000/-');
  expect(POCSelectors.getAmount(store.getState())).toBe('60,000');
  expect(screen.getByText('Sixty Thousand only')).toBeTruthy();

  // Another category, other limits.
  fireEvent.press(screen.getByText('Office Rent'));
  // 60,000 is above the 50,000 of Office Rent, so the button goes and the limit is named. Back on
  // House Rent, with 300000, the same amount is fine again.
  expect(screen.queryByText('Continue')).toBeNull();
  expect(screen.getByText('You can pay up to ₹50,000 here')).toBeTruthy();
  fireEvent.press(screen.getByText('House Rent'));

  // The button can be pressed before the consent is given, but then it shows the reminder and
  // opens nothing.
  fireEvent.press(screen.getByText('Continue'));
  expect(screen.getByText('Please tick the box to go on')).toBeTruthy();
  expect(opened).toEqual([]);
  fireEvent.press(screen.getByRole('checkbox'));
  // Ticking the box is enough to clear the reminder, before the button is pressed again.
  expect(screen.queryByText('Please tick the box to go on')).toBeNull();
  fireEvent.press(screen.getByText('Continue'));
  expect(opened).toEqual([{ name: 'UPI_SCREEN' }]);
  expect(POCSelectors.getUserConsentForNonLogin(store.getState())).toEqual({ isGiven: true });
  // Lets updates that are still under way finish inside `act`, before the test ends.
  await act(() => settle());
});

test('one wait holds for everything that is throttled', () => {
  jest.useFakeTimers();
  const [first, second] = [jest.fn(), jest.fn()];
  throttle(first, 500)();
  jest.advanceTimersByTime(100);
  // Only 100 of the 500 ms have passed, so this press is dropped, although it belongs to another
  // function with its own wrapper.
  throttle(second, 500)();
  expect([first, second].map((action) => action.mock.calls.length)).toEqual([1, 0]);
  // 100 and 400 make up the first wait of 500 ms. The dropped press didn't lengthen it, so the
  // next one gets through.
  jest.advanceTimersByTime(400);
  throttle(second, 500)();
  expect(second).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
