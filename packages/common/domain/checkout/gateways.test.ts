/*
 * Runs the two payment classes against mocked native modules, and the reader of gateway errors
 * against sample errors. The mocks stand at the native boundary, so the wrappers around the SDKs
 * run for real. Both classes hand out one shared instance that outlives a test, so the Cashfree
 * tests construct it anew to set its environment and field.
 */
import { NativeModules } from 'react-native';
import { payWithField, type CardNumberElement } from '../../platform/payments/CashfreeSdk';
import { CashfreeCheckout } from './CashfreeCheckout';
import { RazorpayCheckout } from './RazorpayCheckout';
import { readGatewayError } from './readGatewayError';

const open = jest.fn();
const makePayment = jest.fn();
const payByField = jest.fn();
Object.assign(NativeModules, {
  Razorpay: { open },
  Cashfree: { makePayment, payWithField: payByField },
});

// Takes away calls, implementations and queued answers, so no test inherits an answer that an
// earlier one left over.
beforeEach(() => jest.resetAllMocks());

/**
 * Stands in for the rendered card field and pays through the wrapper under the name "field", which
 * the mock then receives as its first argument.
 */
const field: CardNumberElement = {
  doPaymentWithPaymentSessionId: (card, session) => payWithField('field', card, session),
};
const typed = { name: 'Ravi K', expiry_month: '07', expiry_year: '30', cvv: '123' };
const order = { order_id: 'order_1', sessionId: 'session_1' };

test('Razorpay’s payment comes with what verifies it and nothing else, its error as it is', async () => {
  const result = { razorpay_signature: 's', razorpay_order_id: 'o', razorpay_payment_id: 'p' };
  // The extra org_logo must not come through to the caller.
  open.mockResolvedValueOnce({ payment: { ...result, org_logo: 'x' } });
  expect(new RazorpayCheckout()).toBe(new RazorpayCheckout());
  await expect(new RazorpayCheckout().startPayment(order)).resolves.toEqual(result);

  const error = { description: 'Declined' };
  // The native call resolves even for a declined payment; the error inside must become a rejection
  // with the very same object.
  open.mockResolvedValueOnce({ error });
  await expect(new RazorpayCheckout().startPayment(order)).rejects.toBe(error);
});

test('Cashfree pays with the field and the environment that were named last', async () => {
  payByField.mockResolvedValue({ orderId: 'order_1' });
  const first = new CashfreeCheckout(false, null);
  // The second construction returns the first object but changes its settings, so paying through
  // the older reference uses the sandbox and the new field.
  expect(new CashfreeCheckout(true, field)).toBe(first);
  await expect(first.startPayment({ ...order, save: 0, card: typed })).resolves.toEqual({
    cf_order_id: 'order_1',
  });
  await first.startPayment({ ...order, save: 1, card: typed });
  const session = { sessionId: 'session_1', orderId: 'order_1', environment: 'SANDBOX' };
  const card = { name: 'Ravi K', expiryMonth: '07', expiryYear: '30', cvv: '123' };
  expect(payByField.mock.calls).toEqual([
    ['field', { ...card, save: false }, session],
    ['field', { ...card, save: true }, session],
  ]);
});

test('Cashfree pays with a saved card, and not without any', async () => {
  makePayment.mockResolvedValue({ error: { message: 'Declined' } });
  const checkout = new CashfreeCheckout(false, null);
  const saved = { ...order, token: 'token_1' };
  // The card has a CVV but no expiry month, which makes it a saved one, paid by its token.
  await expect(checkout.startPayment({ ...saved, card: { cvv: '123' } })).rejects.toEqual({
    message: 'Declined',
  });
  // No card and an empty CVV both end in "There is no card"; the typed card has a month but meets
  // a null field. None of the three reaches the gateway, so its mock stays at one call.
  for (const card of [undefined, { cvv: '' }, typed])
    await expect(checkout.startPayment({ ...saved, card })).rejects.toThrow(/There is no/);
  expect(makePayment).toHaveBeenCalledTimes(1);
});

test('the late answer to an earlier payment isn’t taken for that of the next', async () => {
  // A placeholder until the promise below is made: its executor runs at once and puts the real
  // resolve here.
  let answerFirst = (_end: object): void => {};
  payByField.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
  payByField.mockResolvedValueOnce({ error: { message: 'Declined' } });
  const checkout = new CashfreeCheckout(false, field);
  const settled = jest.fn();
  checkout.startPayment({ ...order, card: typed }).then(settled, settled);
  const second = checkout.startPayment({ ...order, card: typed });
  // The first payment is answered after the second has taken over the callback. Were that answer
  // passed on, the second would resolve with order_1 instead of being declined.
  answerFirst({ orderId: 'order_1' });
  await expect(second).rejects.toEqual({ message: 'Declined' });
  // One mock listens for both outcomes, so this shows that the first promise neither resolved nor
  // rejected.
  expect(settled).not.toHaveBeenCalled();
});

// The rows cover the shapes an error comes in: JSON inside the description, an error object beside
// or instead of it, a message with a code, and nothing at all. A reason is put in small letters,
// Payment_Error as payment_error, and what is absent becomes an empty text.
test.each([
  [
    { description: '{"error":{"description":"Bank said no","reason":"Payment_Error"}}' },
    { reason: 'payment_error', text: 'Bank said no' },
  ],
  [
    { description: 'Bank said no', error: { reason: 'x' } },
    { reason: 'x', text: 'Bank said no' },
  ],
  [{ error: { reason: 'x', description: 'Nobody answers' } }, { reason: 'x', text: 'Nobody answers' }],
  [{ description: '' }, { reason: '', text: '' }],
  [
    { message: 'Gone', code: 'payment_cancelled' },
    { reason: 'payment_cancelled', text: 'Gone' },
  ],
  [undefined, { reason: '', text: '' }],
])('the gateway’s error %j is read', (error, read) => {
  expect(readGatewayError(error)).toEqual(read);
});
