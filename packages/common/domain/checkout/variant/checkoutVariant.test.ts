/*
 * Drives whole checkouts through a real store, with the gateway's native module mocked and the
 * back end played by a small epic. Two variants are built once and shared by the tests, while
 * `start` makes a new store on each call and returns helpers that begin a payment, press a pay
 * button or go back. Two promises are watched apart: that of the caller who began the payment, and
 * that of the page whose button was pressed. Time is faked, so the tests step through the pauses
 * before the gateway opens and before the pages close.
 */
import { NativeModules } from 'react-native';
import { filter, ignoreElements, tap } from 'rxjs';
import { answerRequests } from '../../../../../tools/jest/network';
import type { AppEpic } from '../../../frame/state/epics';
import { createBundleStore } from '../../../frame/state/createBundleStore';
import { createStoreHolder } from '../../../frame/state/createStoreHolder';
import { storeUserRecord } from '../../../frame/state/common/userActions';
import type { GatewayOptions } from '../gatewayContract';
import { readGatewayError } from '../readGatewayError';
import { createOpenPaymentsSlice } from '../openPayments/createOpenPaymentsSlice';
import type { Standing } from '../openPayments/OpenPayment';
import { createPaymentKind } from '../openPayments/openPaymentActions';
import { getIsInDoubt } from '../openPayments/openPaymentSelectors';
import type { PageNavigation } from '../../../ui/pager/createModalStack';
import { readErrorForScreen, validatingTheErrorObject } from './checkoutErrors';
import type { CheckoutPages } from './CheckoutVariant';
import type { PayPress } from './createCheckoutActions';
import { createCheckoutVariant } from './createCheckoutVariant';
import { getPaymentConfig } from './getPaymentConfig';

const open = jest.fn();
const getCardNetworkLength = jest.fn();
Object.assign(NativeModules, { Razorpay: { open, getCardNetworkLength, initRazorpay: jest.fn() } });

const { setStoreInstance, getStoreDispatch } = createStoreHolder();

/**
 * Read when the variant asks, not when it is built, so a test can still change it.
 */
let offersPayLater = true;
/**
 * Filled by the hooks of `two`, to prove in which order they run.
 */
const heard: string[] = [];
const createVariant = (sliceKey: string, typePrefix: string, more = {}) =>
  createCheckoutVariant({
    sliceKey,
    typePrefix,
    ownFields: { kept: 'own' },
    api: {
      paymentModesUrl: (orderType) => `https://api.example/modes/${orderType}`,
      iinUrl: (digits) => `https://api.example/cards/${digits}`,
      headers: () => ({}),
    },
    methods: { payLater: () => offersPayLater, upiCollect: () => true },
    getDispatch: getStoreDispatch,
    getPages: () => ({}) as CheckoutPages,
    track: () => {},
    ...more,
  });
const kind = createPaymentKind('COVER');
const one = createVariant('one', 'ONE_', {
  describePayment: () => ({ kind: kind.kind, things: ['a cover'], orders: [], what: 'for your cover' }),
});
const two = createVariant('two', 'TWO_', {
  readExtraInfo: (info: { kept: string }) => ({ kept: info.kept }),
  onOpen: (options: GatewayOptions) => heard.push(`opened for ${options.order_id}`),
  aroundGateway: async (pay: () => Promise<unknown>) => {
    heard.push('before');
    try {
      return await pay();
    } finally {
      heard.push('after');
    }
  },
});
const slices = { one: one.slice, two: two.slice, openPayments: createOpenPaymentsSlice() };

/** What the back end says of a payment that the gateway calls failed. */
let standing: Standing | 'silent' = 'unpaid';
/**
 * Plays the back end: it settles the question through the callback inside the action and emits
 * nothing itself. For 'silent' the callback is left alone, so the asker has to give up by its own
 * clock.
 */
const answerStanding: AppEpic = (actions) =>
  actions.pipe(
    filter(kind.ask.match),
    tap(({ payload }) => {
      if (standing !== 'silent') payload.resolve(standing);
    }),
    ignoreElements(),
  );

const ORDER = { key_id: 'key_1', order_id: 'order_1', amount: 289.1, orderType: 'CYBER_INSURANCE' };
const PAID = { razorpay_signature: 's', razorpay_order_id: 'o', razorpay_payment_id: 'p' };
/**
 * The mocked gateway resolves with this instead of rejecting, and the reason sits in JSON inside
 * `description`.
 */
const DECLINED = { error: { description: '{"error":{"reason":"payment_error","description":"Declined"}}' } };

/**
 * The async form also lets promises settle between timers; `wait(0)` is used for that alone.
 */
const wait = (time: number) => jest.advanceTimersByTimeAsync(time);
const reasonOf = (call: unknown) => readGatewayError(call).reason;

/**
 * The store has to be handed to the holder before `begin`, because the variants get their dispatch
 * from there.
 */
const start = () => {
  const store = createBundleStore({ slices, epics: [...one.epics, ...two.epics, answerStanding] });
  setStoreInstance(store);
  store.dispatch(storeUserRecord({ login_auth_token: 'token', name: 'Ravi K' }));

  const begin = (options: object = ORDER, { Payment } = one) => {
    const [paid, failed] = [jest.fn(), jest.fn()];
    new Payment().startPayment(options).then(paid, failed);
    return { paid, failed };
  };
  // Pages that are closing can still be in the list with `isLeaving` set, so they are passed over.
  const top = () => {
    const page = one.stack.getPages().findLast(({ isLeaving }) => !isLeaving);
    if (!page) throw new Error('The checkout is closed');
    return page.navigation;
  };
  // Builds the payload from the order as it stands in the store at the press, so `begin` has to
  // come first. `more` can add what the payer was shown, or `isRemoveStack`.
  const press = (method: object = { method: 'wallet', wallet: 'parrot' }, more: Partial<PayPress> = {}) => {
    const [resolve, reject] = [jest.fn(), jest.fn()];
    const paymentConfig = getPaymentConfig(store.getState().one.razorPayConfig, { ...method });
    store.dispatch(one.payAction({ paymentConfig, navigation: top(), resolve, reject, ...more }));
    return { resolve, reject };
  };
  const goBack = () =>
    store.dispatch(one.actions.hitHandleNavigationCustomCheckoutFlow({ navigation: top() }));
  return { store, begin, press, goBack, top, now: () => store.getState().one };
};

const isOpen = () => one.stack.getPages().some(({ isLeaving }) => !isLeaving);

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  offersPayLater = true;
  standing = 'unpaid';
  heard.length = 0;
  // Set again after the reset, which drops implementations too. `org_logo` is an extra field that
  // the caller isn't expected to receive.
  open.mockResolvedValue({ payment: { ...PAID, org_logo: 'x' } });
});
afterEach(() => jest.useRealTimers());

test('the last of two presses pays, in whole paise, and the checkout closes behind it', async () => {
  const { begin, press, top, now } = start();
  expect(new one.Payment()).toBe(new one.Payment());
  const { paid, failed } = begin();
  expect(now()).toMatchObject({ orderType: 'CYBER_INSURANCE', razorPayConfig: { amount: 289.1 } });
  expect(now().razorPayConfig).not.toHaveProperty('orderType');
  top().navigate('WALLETS');

  const first = press({ method: 'card', card: { number: '4111' } });
  await wait(500);
  const second = press();
  // The second press, at 500 ms, starts the pause of 800 ms anew: nothing opens until 1300 ms
  // after the first.
  await wait(799);
  expect(open).not.toHaveBeenCalled();
  await wait(1);
  expect(open.mock.calls).toEqual([
    [
      expect.objectContaining({
        amount: 28910,
        order_id: 'order_1',
        method: 'wallet',
        email: expect.any(String),
      }),
    ],
  ]);
  expect(open.mock.calls[0][0]).not.toHaveProperty('card');
  // The press that was overtaken is refused with an empty error, for which the page shows nothing.
  expect(readErrorForScreen(first.reject.mock.calls[0][0])).toBeUndefined();
  expect(second.resolve).toHaveBeenCalledTimes(1);
  expect(paid.mock.calls).toEqual([[PAID]]);

  // Also when the payer goes back meanwhile: a paid order can't be paid again.
  await wait(150);
  expect(isOpen()).toBe(true);
  // The pages are still there 150 ms after the payment and gone by 200 ms.
  await wait(50);
  expect(isOpen()).toBe(false);
  expect(now()).toMatchObject({ orderType: null, razorPayConfig: {}, razorPayload: {}, kept: 'own' });
  expect(failed).not.toHaveBeenCalled();
});

test('a declined payment leaves the checkout open, and who leaves then is told of it', async () => {
  const { begin, press, goBack, now, top } = start();
  const { failed } = begin();
  open.mockResolvedValueOnce(DECLINED);
  const { reject } = press();
  await wait(800);
  expect(readErrorForScreen(reject.mock.calls[0][0])).toEqual({
    title: 'Payment failed',
    description: 'Declined',
  });
  expect(readGatewayError(now().razorPayError)).toEqual({ reason: 'payment_error', text: 'Declined' });
  // The caller still waits: the order can be paid by another try.
  expect([isOpen(), failed.mock.calls]).toEqual([true, []]);

  // From the second page, two steps back 100 ms apart must end on the first page; only a later one
  // closes the checkout.
  top().navigate('WALLETS');
  goBack();
  await wait(100);
  goBack();
  await wait(200);
  expect([isOpen(), top().getState().routes]).toEqual([true, [expect.anything()]]);
  goBack();
  await wait(200);
  expect(isOpen()).toBe(false);
  // The caller hears of the last failure, not `payment_cancelled`, because one was kept in
  // `razorPayError`.
  expect(failed.mock.calls.map(([error]) => reasonOf(error))).toEqual(['payment_error']);
  expect(now().razorPayError).toEqual({});
});

// The title is empty for 'paid' because the page is then never refused: the order counts as paid
// in spite of what the gateway said.
test.each<[Standing | 'silent', string, boolean]>([
  ['paid', '', false],
  ['over', 'Payment failed', true],
  ['silent', 'Your payment isn’t confirmed yet', true],
])('of a failure that the back end calls %s, the page says %j', async (said, title, isOnPage) => {
  standing = said;
  const { begin, press, now } = start();
  const { paid, failed } = begin();
  open.mockResolvedValueOnce(DECLINED);
  const { resolve, reject } = press();
  await wait(1000);
  // The pause of 800 ms has passed, and 200 ms since the decline: only the unanswered question is
  // still open. Within the next 3000 ms it has to be given up.
  expect(now().isAsking).toBe(said === 'silent');
  await wait(3000);
  expect(reject.mock.calls.map(([refusal]) => readErrorForScreen(refusal)?.title)).toEqual(
    isOnPage ? [title] : [],
  );
  expect([resolve.mock.calls.length, paid.mock.calls.length]).toEqual(isOnPage ? [0, 0] : [1, 1]);
  expect([isOpen(), now().isAsking, failed.mock.calls]).toEqual([isOnPage, false, []]);

  // Another try pays the same order, whatever became of the first.
  if (!isOnPage) return;
  // The decline was set for one opening, so this one gets the default success.
  press();
  await wait(800);
  expect(open.mock.calls.map(([{ order_id }]) => order_id)).toEqual(['order_1', 'order_1']);
  expect(paid).toHaveBeenCalledTimes(1);
});

test('a payment is on record before the gateway opens, and nothing of its card is', async () => {
  const { store, begin, press } = start();
  begin();
  // Never settles, so the store is seen while the gateway is open.
  open.mockReturnValueOnce(new Promise(() => {}));
  press({ method: 'card', card: { number: '4111', cvv: '123' } });
  await wait(800);
  const { openPayments } = store.getState();
  expect(openPayments.payments).toMatchObject([{ id: 'order_1', kind: 'COVER', total: 289.1 }]);
  expect(JSON.stringify(openPayments)).not.toContain('4111');
  expect(getIsInDoubt(store.getState(), 'a cover')).toBe(true);
});

test('a payer agrees to a dearer order before the gateway opens', async () => {
  const { begin, press, now } = start();
  // Shown 189.1 against a cost of 289.1, so the order is dearer from the start. The shown amount
  // itself stays out of `razorPayConfig`.
  begin({ ...ORDER, shownAmount: 189.1 });
  expect(now().dearerOrder).toEqual({ shown: 189.1, total: 289.1 });
  expect(now().razorPayConfig).not.toHaveProperty('shownAmount');

  // 279 is still below 289.1, so the press is refused without words and the difference is noted
  // afresh. A press that was shown the full 289.1 goes through.
  const { reject } = press(undefined, { shown: 279 });
  await wait(800);
  expect(open).not.toHaveBeenCalled();
  expect(readErrorForScreen(reject.mock.calls[0][0])).toBeUndefined();
  expect(now().dearerOrder).toEqual({ shown: 279, total: 289.1 });
  press(undefined, { shown: 289.1 });
  await wait(800);
  expect(open).toHaveBeenCalledTimes(1);
});

test.each([
  ['Your card has expired', 'Your card has expired'],
  ['TypeError: Failed to fetch', 'Something went wrong, Please try again later.'],
])('of the gateway’s “%s” the payer reads “%s”', (description, read) => {
  const refusal = validatingTheErrorObject({ description });
  expect(readErrorForScreen(refusal)?.description).toBe(read);
});

test('a failure ends the checkout when the page says so', async () => {
  const { begin, press } = start();
  const { failed } = begin();
  open.mockResolvedValueOnce(DECLINED);
  // With `isRemoveStack` the page gets an empty refusal, and the failure goes to the caller as the
  // checkout closes.
  const { reject } = press({ method: 'upi' }, { isRemoveStack: true });
  await wait(1000);
  expect(readErrorForScreen(reject.mock.calls[0][0])).toBeUndefined();
  expect(failed.mock.calls.map(([error]) => reasonOf(error))).toEqual(['payment_error']);
  expect(isOpen()).toBe(false);
});

test.each([
  ['goes back', ({ goBack }: ReturnType<typeof start>) => void goBack()],
  ['closes it by another way', ({ top }: ReturnType<typeof start>) => top().goBack()],
  ['is signed out', ({ store }: ReturnType<typeof start>) => void store.dispatch({ type: 'RESET_REDUCER' })],
])('no gateway opens for a payer who %s after the press', async (_how, leave) => {
  const app = start();
  const { failed } = app.begin();
  const { reject } = app.press();
  // Each way out comes 700 ms after the press, 100 ms before the gateway would open. No failure
  // was kept, so the caller gets `payment_cancelled`.
  await wait(700);
  leave(app);
  await wait(1000);
  expect(open).not.toHaveBeenCalled();
  expect(reject).toHaveBeenCalledTimes(1);
  expect(failed.mock.calls.map(([error]) => reasonOf(error))).toEqual(['payment_cancelled']);
  expect([isOpen(), app.now().orderType]).toEqual([false, null]);
});

test('another order takes the place of the first, with nothing of its card', async () => {
  const { store, begin, now } = start();
  const first = begin();
  store.dispatch(one.actions.saveErrorAndValuesInCardMode({ values: { cardNo: '4111' } }));
  const second = begin({ ...ORDER, order_id: 'order_2' });
  await wait(0);
  expect(first.failed).toHaveBeenCalledTimes(1);
  expect(second.failed).not.toHaveBeenCalled();
  expect(now()).toMatchObject({ razorPayConfig: { order_id: 'order_2' }, cards: { values: {} } });
  expect(isOpen()).toBe(true);
});

test('what the gateway still does decides, when the pages are gone already', async () => {
  const { begin, press, top } = start();
  // Receives the resolver of the mocked `open`, so the test decides when the gateway ends.
  let pay = (_end: object): void => {};
  open.mockReturnValueOnce(new Promise((resolve) => (pay = resolve)));
  const { paid, failed } = begin();
  press();
  await wait(800);
  // A press while the gateway is open is refused and opens no second one.
  const again = press();
  await wait(800);
  top().close();
  await wait(1000);
  expect([open.mock.calls.length, again.reject.mock.calls.length]).toEqual([1, 1]);
  // Leaving can't settle the caller's promise yet: the money may still go, and here it does.
  expect(failed).not.toHaveBeenCalled();
  pay({ payment: PAID });
  await wait(0);
  expect(paid).toHaveBeenCalledTimes(1);
});

// A field set to undefined counts as lacking. The reason 'Error' is among those that
// `getAppropriateTitle` turns into the general title.
test.each(['key_id', 'order_id', 'amount'])('without %s nothing goes to the gateway', async (field) => {
  const { begin, press } = start();
  begin({ ...ORDER, [field]: undefined });
  const { reject } = press();
  await wait(800);
  expect(open).not.toHaveBeenCalled();
  expect(readErrorForScreen(reject.mock.calls[0][0])).toEqual({
    title: 'Error',
    description: 'Something went wrong, Please try again later.',
  });
});

test('two checkouts in one store don’t hear of each other', async () => {
  const { store, begin } = start();
  begin();
  begin({ ...ORDER, order_id: 'order_2' }, two);
  // Both variants have this action, under type prefixes of their own, so `one` must keep its
  // order.
  store.dispatch(two.actions.resetNonPocCustomCheckoutStore());
  expect(store.getState().one.razorPayConfig.order_id).toBe('order_1');
  expect(store.getState().two.razorPayConfig).toEqual({});
  expect(isOpen()).toBe(true);
});

test('a variant has its own part in an opening and around the gateway', async () => {
  const { store } = start();
  const [resolve, reject] = [jest.fn(), jest.fn()];
  const failed = jest.fn();
  new two.Payment().startPayment(ORDER, { kept: 'told' }).catch(failed);
  expect(store.getState().two).toMatchObject({ kept: 'told', extraInfo: { kept: 'told' } });
  open.mockImplementationOnce(async () => {
    heard.push('gateway');
    return DECLINED;
  });
  // `top` and `press` know only the stack of `one`, so this press is put together by hand.
  const navigation = two.stack.getPages().at(-1)?.navigation as PageNavigation;
  store.dispatch(two.payAction({ paymentConfig: getPaymentConfig(ORDER, {}), navigation, resolve, reject }));
  await wait(800);
  // 'after' is there although the payment was declined: the hook wraps the gateway call whatever
  // its end.
  expect(heard).toEqual(['opened for order_1', 'before', 'gateway', 'after']);
  expect(reject).toHaveBeenCalledTimes(1);
});

const modes = ['card', 'paylater', 'upi'].map((code) => ({ code }));

// Pay-later is dropped when the variant's method says no; `null` in place of a list becomes an
// empty one.
test.each([
  [true, modes, ['card', 'paylater', 'upi']],
  [false, modes, ['card', 'upi']],
  [true, null, []],
])('the ways to pay come with the key that the order lacks', async (isOffered, paymentModes, codes) => {
  offersPayLater = isOffered;
  const sent = answerRequests(() => ({ body: { data: { apiKey: 'key_2', paymentModes } } }));
  const { store, begin, now } = start();
  begin({ ...ORDER, key_id: undefined });
  const resolve = jest.fn();
  store.dispatch(one.actions.getPaymentModeData({ orderType: 'CYBER', resolve, reject: jest.fn() }));
  await wait(10);
  expect(resolve).toHaveBeenCalledTimes(1);
  // The address takes the order type of the action, 'CYBER', not that of the opened order.
  expect(sent.map(({ url }) => url)).toEqual(['https://api.example/modes/CYBER']);
  expect(now().paymentModeConfig.paymentModes?.map(({ code }) => code)).toEqual(codes);
  expect(now().razorPayConfig.key_id).toBe('key_2');
});

const VISA = { network: 'visa', network_icon: 'https://x.example/visa', recurring: { available: true } };
const NOT_KNOWN = { cardLength: 24, isErrorResult: true };

// A network length of 16 becomes 19 characters, counting three gaps; a length of -1 falls back to
// 24. Without a network or with another status nothing is noted, while a failed request leaves an
// entry marked as worth asking again.
test.each([
  [
    'a known card',
    { body: { statusCode: '2XX', data: VISA } },
    16,
    { ...VISA, cardLength: 19, isErrorResult: false },
  ],
  [
    'an unknown length',
    { body: { statusCode: '2XX', data: VISA } },
    -1,
    { cardLength: 24, isErrorResult: false },
  ],
  ['no network', { body: { statusCode: '2XX', data: {} } }, 16, undefined],
  ['another status', { body: { statusCode: '4XX', data: VISA } }, 16, undefined],
  ['a failure', { status: 500, body: {} }, 16, NOT_KNOWN],
])('a lookup that ends with %s', async (_name, answer, length, entry) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const sent = answerRequests(() => answer);
  getCardNetworkLength.mockResolvedValue({ data: length });
  const { store, begin, now } = start();
  begin();
  store.dispatch(one.actions.fetchIInByCardNumber({ cardNo: '411111' }));
  await wait(10);
  expect(now().innMapping).toEqual(entry ? { 411111: expect.objectContaining(entry) } : {});
  // The next lookup is taken all the same.
  store.dispatch(one.actions.fetchIInByCardNumber({ cardNo: '411111222' }));
  await wait(10);
  // Two requests in every row: neither a failure nor an entry under the first six digits keeps the
  // nine from being asked for.
  expect(sent.map(({ url }) => url.split('/').at(-1))).toEqual(['411111', '411111222']);
});

test('the card page begins with the payer’s name', async () => {
  const { store, begin, now } = start();
  begin();
  store.dispatch(one.actions.saveErrorAndValuesInCardMode({ values: { cvv: '123' }, errors: { cvv: 'x' } }));
  store.dispatch(one.actions.initializeThePaymentModeValues());
  await wait(300);
  // The CVV was there before the page began, so it is emptied, and the errors go with it.
  expect(now().cards).toEqual({ values: { cardHolderName: 'Ravi K', cardNo: '', expiry: '', cvv: '' } });
  // Whoever is quicker than that keeps what they have typed.
  store.dispatch(one.actions.initializeThePaymentModeValues());
  store.dispatch(one.actions.saveErrorAndValuesInCardMode({ values: { cardNo: '4111' } }));
  await wait(300);
  expect(now().cards.values).toMatchObject({ cardHolderName: 'Ravi K', cardNo: '4111' });
});
