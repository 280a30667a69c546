/*
 * Tests the payee's fields against a real store with the payee epics, under fake timers. Each test
 * types through the labels on the screen, lets the pauses and answers pass, and then reads either
 * the screen or the selectors. The cases cover the bank code, the name that comes with a UPI id,
 * and the suggested endings.
 */
import type { ReactElement } from 'react';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle } from 'test-kit';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { PocConfigActions } from '../../shell/state/PocConfigActions';
import { payeeEpics } from '../payment/payeeEpics';
import { onboardingSwitchToUpi } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { startPayRent } from '../testKit/startPayRent';
import { BankAccountForm, UpiForm } from './PayeeFields';
import { getIsPayeeComplete } from './payeeRules';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Longer than any pause before a request. */
const PAUSE = 1000;

const rest = async (): Promise<void> => {
  // Time is moved first, so that waiting requests start, and settle then lets their answers
  // arrive.
  await act(() => jest.advanceTimersByTimeAsync(PAUSE));
  await settle();
};

/**
 * Returns the store together with a type helper, which waits after each text, so a test sees the
 * state after the pause.
 */
const open = async (form: ReactElement) => {
  const store = await startPayRent({ epics: payeeEpics });
  renderWith(store, form);
  await settle();
  const type = async (label: string, text: string): Promise<void> => {
    fireEvent.changeText(screen.getByLabelText(label), text);
    await rest();
  };
  return { ...store, type };
};

test('a bank’s code is looked up once it is whole, and counts only as it was looked up', async () => {
  const { type, getState, urls } = await open(<BankAccountForm />);
  const ifsc = () => POCSelectors.getIfscData(getState());
  await type('Bank Account Number', '1234 5678');
  // Differs in the last digit. The blank in the first number doesn't count, as 12345678 matches it
  // below.
  await type('Re-enter Bank Account Number', '12345679');
  expect(screen.getByText('Bank account numbers do not match')).toBeTruthy();
  await type('Re-enter Bank Account Number', '12345678');
  await type('Recipient Name', 'Mr. R.K. Rao');

  // Ten characters, and then eleven of which one is a hyphen: neither is a whole code, so no
  // request may go out.
  await type('IFSC Code', 'HDFC000012');
  await type('IFSC Code', 'HDFC-000123');
  expect(urls()).toEqual([]);
  // Blanks, small letters and a twelfth character are tolerated, and still lead to exactly one
  // look-up.
  await type('IFSC Code', ' hdfc0000123 4');
  expect(urls()).toHaveLength(1);
  expect(screen.getByText(/^HDFC Bank, /)).toBeTruthy();
  expect(getIsPayeeComplete(getState())).toBe(true);

  // One character less must undo the earlier success and take the bank's address with it.
  await type('IFSC Code', 'HDFC000012');
  expect(ifsc()).toEqual({ code: 'HDFC000012', status: 'error', address: '' });
  await type('IFSC Code', 'HDFC0000124');
  expect(ifsc()).toMatchObject({ code: 'HDFC0000124', status: 'success' });
  // Changed without the helper, so no time passes: the payee must stop being complete at once.
  fireEvent.changeText(screen.getByLabelText('IFSC Code'), '');
  expect(getIsPayeeComplete(getState())).toBe(false);
});

test('the owner of a UPI id gives the payee’s name, which goes with the id', async () => {
  const { type, getState, dispatch } = await open(<UpiForm />);
  // Without the switch getIsPayeeComplete would judge the bank account's fields instead of the id.
  dispatch(onboardingSwitchToUpi());
  const name = () => POCSelectors.getLandlordName(getState());
  // Submitting starts the look-up without waiting for a pause in typing.
  const check = async (id: string): Promise<void> => {
    await type('Beneficiary UPI ID', id);
    fireEvent(screen.getByLabelText('Beneficiary UPI ID'), 'submitEditing', {});
    await rest();
  };
  await check('ravi.kumar@upi');
  expect(name()).toBe('RAVI KUMAR');
  expect(getIsPayeeComplete(getState())).toBe(true);
  // Only typed, not submitted: the name that came from the former id must already be gone.
  await type('Beneficiary UPI ID', 'asha.rao@upi');
  expect(name()).toBe('');
  await check('asha.rao@upi');
  expect(name()).toBe('ASHA RAO');

  // A name typed by the payer outlasts the next look-up, whose owner has another name.
  await type('Recipient Name', 'Asha');
  await check('ravi.kumar@upi');
  expect(name()).toBe('Asha');
});

test('the back end can name the ends of UPI ids that are offered', async () => {
  const { dispatch, type } = await open(<UpiForm />);
  const offered = () => screen.queryAllByText(/^@/).map(({ props }) => props.children as string);
  await type('Beneficiary UPI ID', 'ravi');
  expect(offered()).toContain('@apl');
  // One proper ending, one number and one without its sign: the number is dropped and the sign is
  // added, which leaves two.
  const DynamicUpiSuggestions = { upiHandles: ['@okaxis', 7, 'oksbi'] };
  // Both are needed, the experiment's flag and the list, since the flag alone would give an empty
  // list.
  await act(async () => {
    dispatch(saveRemoteConfig({ upiSuggestionsExp: true }));
    dispatch(PocConfigActions.fetchConfigGroupsSuccess({ RentPayConfig: { DynamicUpiSuggestions } }));
  });
  expect(offered()).toEqual(['@okaxis', '@oksbi']);
});
