import type { Answer } from 'test-kit';
import { startPayRent } from '../testKit/startPayRent';
import { getExitFeedbackOptions, shouldShowExitFeedback, toggleShowExitFeedback } from './exitFeedback';
import { HelpAndSupportActions } from './HelpAndSupportActions';
import {
  fetchExitFeedbackOptions,
  fetchTenantDetails,
  generateNewRentReceipt,
  submitKycDetails,
  submitNativeFeedback,
  submitRPExitFeedback,
  submitSupportForm,
  toggleWhatsAppConsent,
} from './supportActions';
import { supportEpics as epics } from './supportEpics';

const start = (instead?: () => Answer) => startPayRent({ epics, instead });

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('nobody consents to WhatsApp by being asked about', async () => {
  const { send, getState, sent } = await start();
  const consents: unknown[] = [];
  const note = () => consents.push(getState().rentPay.optWhatsapp);
  await send(fetchTenantDetails());
  note();
  await send(fetchTenantDetails({ checkForWhatsAppOptin: true }));
  note();
  // Checked before the consent is changed, as that change is itself a PUT. Up to here both fetches
  // may only have read.
  expect(sent.every(({ method }) => method === 'GET')).toBe(true);
  await send(toggleWhatsAppConsent({ optWhatsapp: true }));
  note();
  // Plain fetching leaves the null of the start, fetching with `checkForWhatsAppOptin` keeps the
  // false of the record, and only the toggle turns it to true.
  expect(consents).toEqual([null, false, true]);
});

test.each<[string, Answer, unknown[]]>([
  ['is verified', { body: { data: { verified: 1 } } }, ['SUCCESS']],
  [
    'is refused with a reason',
    { body: { data: { verified: 0 }, error: { msg: 'Blurred' } } },
    ['ERROR', 'Blurred'],
  ],
  [
    'is refused without one',
    { body: { data: { verified: 0 } } },
    ['ERROR', 'Something went wrong. Please try again'],
  ],
  ['can’t be checked', { status: 400, body: { error: { msg: 'Too old' } } }, ['ERROR', 'Too old']],
])('an identity document %s', async (_what, answer, verdict) => {
  const { send, sent } = await start(() => answer);
  const callback = jest.fn();
  await send(submitKycDetails({ pan: 'ABCPE1234F', callback }));
  // Compares the whole list of calls, so a callback that is called twice fails as well. The last
  // two rows differ in their road: a refusal comes with a good answer, "too old" with a status of
  // 400.
  expect(callback.mock.calls).toEqual([verdict]);
  // The body must hold the document alone: `callback` travels in the same payload and has to be
  // taken out before sending.
  expect(JSON.parse(sent[0]?.body ?? '')).toEqual({
    sourceId: 1,
    domainId: 7,
    documentDetails: { pan: 'ABCPE1234F' },
  });
});

test('a receipt is made, or its caller hears that it isn’t', async () => {
  // Changed between the sends: the service's own answer makes a receipt, an answer without an
  // address makes none, and a status of 500 fails.
  let answer: Answer | undefined;
  const { send, getState } = await startPayRent({ epics, instead: () => answer });
  const callback = jest.fn();
  await send(generateNewRentReceipt({ orderId: 7, selectedMonth: 'May', callback }));
  answer = { body: { data: {} } };
  await send(generateNewRentReceipt({ orderId: 8, callback }));
  answer = { status: 500 };
  await send(generateNewRentReceipt({ orderId: 9, callback }));
  const url = expect.stringMatching(/rent-receipts\/7$/);
  expect(callback.mock.calls).toEqual([[true, url], [false], [false]]);
  // The address of order 7 is still there after the two failures, since neither of them saves
  // anything.
  expect(getState().rentPay.newRentReceiptUrl).toEqual(url);
});

test('what payers tell us goes as it is, and the form knows how it went', async () => {
  let answer: Answer | undefined;
  const { send, sent, getState } = await startPayRent({ epics, instead: () => answer });
  const successCallback = jest.fn();
  toggleShowExitFeedback(true);
  await send(
    submitSupportForm({ message: 'Help' }),
    submitRPExitFeedback({ rating: 3 }),
    submitNativeFeedback({ stars: 5, successCallback }),
    fetchExitFeedbackOptions(),
    HelpAndSupportActions.fetchChatRecord({ chatId: 1 }),
  );
  // `filter(Boolean)` drops the request for the exit options, a GET without a body.
  // `successCallback` must not show up in the third body.
  expect(sent.map(({ body }) => body).filter(Boolean)).toEqual([
    '{"message":"Help"}',
    '{"rating":3}',
    '{"stars":5}',
  ]);
  // Five actions but four requests: the chat record names no order, so it is never sent.
  expect(sent).toHaveLength(4);
  expect(successCallback).toHaveBeenCalledTimes(1);
  // The flag was set to true above, and sending the exit feedback has lowered it.
  expect(shouldShowExitFeedback()).toBe(false);
  expect(getExitFeedbackOptions()).toHaveLength(4);
  answer = { status: 500 };
  await send(submitNativeFeedback({ stars: 1 }));
  expect(getState().rentPayFeedback).toMatchObject({
    loaders: { nativeFeedbackSubmit: false },
    nativeFeedbackStatus: 'ERROR',
  });
});

// Each row ends in exactly one call. A failure is heard as a single argument, the error, while an
// answer comes second, after null. The last row has no order, so its error arises without any
// request.
test.each<[string, object, Answer | undefined, unknown[]]>([
  ['answers', { orderId: 7 }, { body: { data: { chatId: 1 } } }, [null, { chatId: 1 }]],
  ['has nothing to say', { orderId: 7 }, { body: { data: {} } }, [expect.any(Error)]],
  ['can’t be reached', { orderId: 7 }, { status: 500 }, [expect.any(Error)]],
  ['isn’t told which payment', {}, undefined, [expect.any(Error)]],
])('who chats is called back when the chat %s', async (_what, request, answer, heard) => {
  const callback = jest.fn();
  const { send } = await start(() => answer as Answer);
  await send(HelpAndSupportActions.fetchChatRecord({ ...request, callback }));
  expect(callback.mock.calls).toEqual([heard]);
});
