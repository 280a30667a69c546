/*
 * Renders the sheet over a store with the open payments slice and no epics, so a dispatched
 * question travels from the slice to the sheet and its answer comes straight back to a mock. The
 * tests check that whoever asked hears one answer, whether the question vanishes or another one
 * follows it.
 */
import { act, fireEvent } from '@testing-library/react-native';
import { FINGER, renderWith, settle } from 'test-kit';
import { createBundleStore } from '../../../frame/state/createBundleStore';
import { createOpenPaymentsSlice } from './createOpenPaymentsSlice';
import { OpenPaymentActions, type DoubtQuestion } from './openPaymentActions';
import { OpenPaymentSheet } from './OpenPaymentSheet';

const start = async () => {
  const store = createBundleStore({ slices: { openPayments: createOpenPaymentsSlice() }, epics: [] });
  const screen = renderWith(store, <OpenPaymentSheet />);
  const ask = async (total: number): Promise<jest.Mock> => {
    const answer = jest.fn();
    const payment = { id: '1', kind: 'RENT', owner: '', keys: [], orders: [], total, at: 0, what: 'to Ravi' };
    const question: DoubtQuestion = {
      payment,
      verdict: 'doubtful',
      canPay: true,
      isUnchanged: false,
      answer,
    };
    act(() => void store.dispatch(OpenPaymentActions.ask(question)));
    await settle();
    return answer;
  };
  return { ...store, ...screen, ask };
};

test('whoever waits for an answer gets one, though the payer has signed out', async () => {
  const app = await start();
  const answer = await app.ask(25_250);
  expect(app.getByText(/your payment of ₹25,250 to Ravi/)).toBeTruthy();
  // On a sign-out the slice goes back to `question: null`, which makes an open sheet close as
  // 'leaving' and answer 'close'.
  act(() => void app.dispatch({ type: 'RESET_REDUCER' }));
  await settle();
  expect(answer.mock.calls).toEqual([['close']]);
});

test('a question that comes while the sheet closes is asked as well', async () => {
  const app = await start();
  const first = await app.ask(100);
  // Nothing settles between this press and the next `ask`, so the second question arrives while
  // the sheet is still closing.
  fireEvent.press(app.getByTestId('open_payment_pay'), FINGER);
  const second = await app.ask(200);
  expect(app.getByText(/₹200/)).toBeTruthy();
  fireEvent.press(app.getByTestId('open_payment_pay'), FINGER);
  await settle();
  expect([first.mock.calls, second.mock.calls]).toEqual([[['pay']], [['pay']]]);
});
