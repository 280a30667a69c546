/*
 * Runs the PAN check without its views: the epics, reducer, selectors and payment gate work
 * together on a store with test services. `start` fills in an account and the payment form's flow,
 * and its helpers move fake time so that debounced requests go out and their answers arrive. The
 * tests follow a payment from refusal to verdict, then cover late, failed and unknown answers,
 * merged requests and how payees are told apart.
 */
import type { Answer } from 'test-kit';
import { CheckoutActions } from '../checkout/CheckoutActions';
import { POCActions } from '../state/POCActions';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { startPayRent } from '../testKit/startPayRent';
import { getCheckBeneficiaryPanVerifiedBody, getKeyFromAccountInformation } from './panAccount';
import { panKycEpics as epics } from './panEpics';
import { PanKycActions, panKycViews } from './PanKycActions';
import { PanKycSelectors } from './PanKycSelectors';
import { PanKycUtils } from './PanKycUtils';

const { PAYMENT_FORM, PAY_AGAIN_CARD } = pocPaymentFlows;
/** Longer than the pause before a status check, and than the services need for a PAN. */
const [PAUSE, CHECKED] = [600, 5100];

/**
 * `instead` replaces the answer of the test services; without it they follow the PAN through its
 * check.
 */
const start = async (instead?: () => Answer | undefined) => {
  const app = await startPayRent({ epics, instead });
  app.dispatch(POCActions.updateAccountNos('12345678901'));
  app.dispatch(CheckoutActions.setCurrentFlow({ paymentFlow: PAYMENT_FORM }));
  const pass = async (time: number): Promise<void> => {
    await jest.advanceTimersByTimeAsync(time);
    await app.send();
  };
  return {
    ...app,
    pass,
    // The promise is kept and awaited only after time has passed. The request sits behind a 500 ms
    // debounce, so awaiting it first would hang under fake timers.
    mayPay: async (): Promise<boolean> => {
      const verdict = PanKycUtils.triggerPanKycVerification(PAYMENT_FORM, app.dispatch);
      await pass(PAUSE);
      return verdict;
    },
    /** One look of the open sheet. */
    look: async (): Promise<void> => {
      // Uses the same callback as the sheet, which may change the view only while a verdict is
      // awaited.
      const cb = PanKycUtils.showPanKycVerificationStatusOnApiResponse;
      app.dispatch(PanKycActions.checkBeneficiaryPanVerified({ cb }));
      await pass(PAUSE);
    },
    view: () => PanKycSelectors.getPanKycComponentCounter(app.getState()),
  };
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('a payment stops until the payee’s PAN is verified', async () => {
  const { decide, mayPay, send, look, pass, view, getState, sent } = await start();
  expect(await mayPay()).toBe(true);
  await decide('pan', 'asked');
  expect(await mayPay()).toBe(false);
  expect([PanKycSelectors.getIsPanKycVisible(getState()), view()]).toEqual([true, panKycViews.form]);

  // Two submits in a row have to give one request, as each accepted PAN costs an attempt. The PAN
  // is in lower case on purpose.
  const before = sent.length;
  await send(
    PanKycActions.setPanNumber('abcpe1234f'),
    PanKycActions.submitPanKycForm(),
    PanKycActions.submitPanKycForm(),
  );
  expect(sent).toHaveLength(before + 1);
  // This look comes before the services have finished, so there is no verdict and the view stays
  // on waiting.
  await look();
  expect(view()).toBe(panKycViews.waiting);
  await pass(CHECKED);
  await look();
  expect(view()).toBe(panKycViews.success);
  expect(PanKycSelectors.getIsCheckingPanVerificationStatus(getState())).toBe(false);
  // The look has stored VERIFIED for this payee, so the gate answers from the store and the number
  // of requests stays the same.
  const asked = sent.length;
  expect(await mayPay()).toBe(true);
  expect(sent).toHaveLength(asked);
});

test('a wrong PAN costs an attempt of this payee only', async () => {
  const { decide, mayPay, send, look, pass, view, getState, dispatch } = await start();
  await decide('pan', 'asked');
  await mayPay();
  // Apart from case, this PAN differs from the accepted one only in its fourth letter, and the
  // services fail it.
  await send(PanKycActions.setPanNumber('ABCDE1234F'), PanKycActions.submitPanKycForm());
  await pass(CHECKED);
  await look();
  expect(view()).toBe(panKycViews.failure);
  expect(PanKycSelectors.getPanKycTrialCounterForCurrentCounterKey(getState())).toBe(1);
  // The limit itself is still allowed: 3 > 3 is false, 4 > 3 is true.
  expect([3, 4].map((next) => PanKycUtils.checkIfPanVerificationTrailsExhausted(next, 3))).toEqual([
    false,
    true,
  ]);

  PanKycUtils.closePanKycModal({ dispatch });
  // Another account number gives another key, so the sheet opens with an empty PAN and a count of
  // 0, though the first payee's attempt is still stored.
  dispatch(POCActions.updateAccountNos('99999999999'));
  await mayPay();
  expect([view(), PanKycSelectors.getPanNumber(getState())]).toEqual([panKycViews.form, '']);
  expect(PanKycSelectors.getPanKycTrialCounterForCurrentCounterKey(getState())).toBe(0);
});

test('a verdict that comes after the sheet was closed opens nothing', async () => {
  const { dispatch, look, view, send } = await start(() => ({ body: { data: { panStatus: 'VERIFIED' } } }));
  // Opening with PENDING starts the wait and closing ends it, so the VERIFIED that follows finds
  // nobody waiting and the view stays as it was.
  await send(PanKycActions.openPanKyc({ key: 'a', status: 'PENDING' }));
  PanKycUtils.closePanKycModal({ dispatch });
  await look();
  expect(view()).toBe(panKycViews.waiting);
});

// The last column tells whether the sheet opens. Without a usable answer the gate only says no,
// while an unknown word is read as REQUIRED and asks for the PAN.
test.each<[string, Answer, boolean]>([
  ['an answer without data', { body: { error: 'Away' } }, false],
  ['a failed request', { status: 500 }, false],
  ['a word that nobody knows', { body: { data: { panStatus: 'MAYBE' } } }, true],
])('%s lets no payment pass', async (_what, answer, isPanAskedFor) => {
  const { mayPay, getState } = await start(() => answer);
  expect(await mayPay()).toBe(false);
  expect(PanKycSelectors.getIsPanKycVisible(getState())).toBe(isPanAskedFor);
  expect(PanKycSelectors.isPanStatusLoading(getState())).toBe(false);
});

test('only "2XX" accepts a PAN', async () => {
  // The status code is compared as a literal string, so '200' is refused and no attempt is
  // counted.
  const { send, view, getState } = await start(() => ({ body: { statusCode: '200' } }));
  await send(PanKycActions.submitPanKycForm());
  expect(view()).toBe(panKycViews.form);
  expect(getState().panKyc.panKycTrialCounter).toEqual({});
});

test('looks and a new payment that meet are one request', async () => {
  const { dispatch, pass, sent } = await start();
  // Looks go out at 0, 200 and 400 ms, and the loop ends at 600. Each one restarts the 500 ms
  // pause, so nothing has been sent yet; without the restart the first would have gone at 500.
  for (let look = 0; look < 3; look += 1) {
    dispatch(PanKycActions.checkBeneficiaryPanVerified());
    await jest.advanceTimersByTimeAsync(200);
  }
  expect(sent).toHaveLength(0);
  await pass(PAUSE);
  expect(sent).toHaveLength(1);
});

test('a payee is told by the payment that is made, and known by account and bank', async () => {
  const { dispatch, getState } = await start();
  const payeeOf = (flow: keyof typeof pocPaymentFlows) =>
    getCheckBeneficiaryPanVerifiedBody(getState(), flow).accountInformation;
  // The round trip through JSON drops undefined fields, as sending the body does, so a missing
  // account number and IFSC leave no key behind.
  expect(JSON.parse(JSON.stringify(payeeOf(PAY_AGAIN_CARD)))).toEqual({
    upi: '',
    accountType: 'BANK_TRANSFER',
  });

  const landLordbankAccounts = { upi: 'Ravi@upi' };
  const order = { landlordName: 'Ravi', amount: 1, rentTypeId: 1, landLordbankAccounts };
  dispatch(POCActions.updateLastOnGoingOrderDetails(order));
  expect(payeeOf(PAY_AGAIN_CARD)).toEqual({
    upi: 'Ravi@upi',
    accountNumber: '',
    ifscCode: '',
    accountType: 'UPI',
  });
  // The form's account still counts for the form's flow, even though an earlier order is now
  // stored.
  expect(payeeOf(PAYMENT_FORM)).toMatchObject({ upi: '', accountNumber: '12345678901' });

  const accountAt = (ifscCode: string) =>
    getKeyFromAccountInformation({ upi: '', accountNumber: '123', ifscCode, accountType: 'BANK_TRANSFER' });
  expect([accountAt('HDFC0000123'), accountAt('SBIN0000123')]).toEqual([
    '123_hdfc0000123',
    '123_sbin0000123',
  ]);
});
