import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { storeUserRecord, type UserRecord } from '@tavreno/common/frame/state/common/userActions';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { answerRequests, settle, type Answer, type SentRequest } from 'test-kit';
import { veltoRootReducers } from '../../slices';
import { POCActions } from '../state/POCActions';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { ConvFee, PocOrderDetail } from '../state/pocTypes';
import { ValidateTransfersActions } from '../state/ValidateTransfersActions';
import { getPaymentOptions } from './getPaymentOptions';
import { payeeEpics } from './payeeEpics';
import { paymentEpics } from './paymentEpics';
import { payoutEpics } from './payoutEpics';

interface Backend {
  request(url: string, options?: object): Promise<{ status: number; text(): Promise<string> }>;
}
const { createBackend } = require('../../../../../../host/backend/createBackend') as {
  createBackend(): Backend;
};

const HOUSE_RENT = { id: 1, rentType: 'House Rent', minAmount: 3000, maxAmount: 300_000 };

/** The store of the suite before the stand-in services. What `instead` answers doesn't reach them. */
const start = async (instead: (request: SentRequest) => Answer | undefined = () => undefined) => {
  const backend = createBackend();
  const ask = async <Body>(url: string, body?: object): Promise<Body> => {
    const headers = { 'content-type': 'application/json' };
    const sent = body ? { method: 'POST', headers, body: JSON.stringify(body) } : undefined;
    return JSON.parse(await (await backend.request(`/api/${url}`, sent)).text()) as Body;
  };
  const sent = answerRequests(async (request) => {
    const { method, url, headers, body } = request;
    const other = instead(request);
    if (other) return other;
    const answer = await backend.request(url, { method, headers, body });
    return { status: answer.status, text: await answer.text() };
  });
  const store = createBundleStore({
    slices: veltoRootReducers,
    epics: [...payeeEpics, ...paymentEpics, ...payoutEpics],
  });
  const { data } = await ask<{ data: UserRecord }>('_control/people/arjun-mehta/login', {});
  store.dispatch(storeUserRecord(data));
  store.dispatch(POCActions.saveFendlowOptions([HOUSE_RENT]));
  const type = (component: 'amount' | 'landlordName' | 'tenantName', value: string) =>
    store.dispatch(POCActions.updateInputValue({ component, value, isValid: true }));
  return { ...store, ask, sent, type, urls: () => sent.map(({ url }) => url) };
};

type Started = Awaited<ReturnType<typeof start>>;

/** A fee that the state got before. */
const withFee = ({ dispatch }: Started, pocFee: ConvFee = { chargeInRupees: 250, convChargeId: 1 }) =>
  dispatch(POCActions.fetchConvFeeSuccessNewPaymentFlow({ pocFee }));

const outcomeOf = (asked: Promise<unknown>): Promise<unknown> =>
  asked.catch((error: unknown) => (error instanceof Error ? error.name : { rejected: error }));

/** Longer than any pause before a request. */
const PAUSE = 1000;

/** The outcome, once everything has come to rest. */
const rest = async <Value>(asked: Promise<Value>): Promise<Value> => {
  await jest.advanceTimersByTimeAsync(PAUSE);
  await settle();
  return asked;
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('a payment goes from an amount and a payee to the payee’s account', async () => {
  const app = await start();
  const { dispatch, getState, ask, type } = app;
  type('amount', '25,000');
  type('landlordName', 'Ravi Teja');
  dispatch(POCActions.updateAccountNos('12345678901'));
  await rest(createPromiseDispatch(POCActions.verfiyIfscReq, dispatch, { ifscCode: 'HDFC0000123' }));
  expect(POCSelectors.getIfscData(getState())).toMatchObject({
    address: expect.stringMatching(/^HDFC Bank, \w+/),
    status: 'success',
  });
  expect(
    await rest(createPromiseDispatch(ValidateTransfersActions.initiateApiValidateSelfTransfer, dispatch)),
  ).toBe(false);
  const limit = await rest(createPromiseDispatch(POCActions.checkBeneficiaryLimitReq, dispatch));
  expect(limit).toMatchObject({ rentTypeId: null, responseCode: '200' });

  const { pocFee } = await rest(createPromiseDispatch(POCActions.fetchConvFee, dispatch));
  expect(pocFee).toMatchObject({ chargeInRupees: 250, rentTypeId: 1 });

  const paymentFlow = pocPaymentFlows.ONBOARDING;
  const identity = await rest(createPromiseDispatch(POCActions.fetchKYCReq, dispatch, { paymentFlow }));
  expect(identity).toEqual({ isKycVerified: true });
  const order = await rest(createPromiseDispatch(POCActions.initiatePayment, dispatch, { paymentFlow }));
  expect(POCSelectors.getIsPaymentRunning(getState())).toBe(true);

  const { order_id: orderId, amount } = getPaymentOptions({ responseDtos: order.responseDtos });
  const body = await ask<Record<string, unknown>>('gateways/charges', { orderId, amount, card: '4111 1111' });
  const verified = createPromiseDispatch(POCActions.fetchPaymentSignatureReq, dispatch, {
    body,
    paymentFlow,
  });
  expect(await rest(verified)).toEqual({ isVerified: true });
  expect(await ask('_control/ledger')).toMatchObject([
    { payer: 'arjun-mehta', card: '1111', amount: 25_250 },
  ]);

  const statuses: unknown[] = [];
  const successCallback = (answer: unknown): void => {
    statuses.push((answer as { data: { order: { status: string } }[] }).data[0]?.order.status);
  };
  for (const wait of [0, 12_000]) {
    await jest.advanceTimersByTimeAsync(wait);
    dispatch(POCActions.checkOrderStatus({ orderId: order.entityId ?? '', successCallback }));
    await settle();
  }
  expect(statuses).toEqual(['PAYOUT_INITIATED', 'PAYOUT_SUCCESSFUL']);
});

test('of two identity checks the second one counts, and the first caller hears of no failure', async () => {
  const app = await start();
  withFee(app);
  const check = () => outcomeOf(createPromiseDispatch(POCActions.fetchKYCReq, app.dispatch));
  app.type('landlordName', 'Ravi');
  const first = check();
  await jest.advanceTimersByTimeAsync(200);
  app.type('landlordName', 'Ravi Teja');
  const second = check();
  expect(await rest(Promise.all([first, second]))).toEqual(['RequestDropped', { isKycVerified: true }]);
  expect(app.sent.map(({ body }) => JSON.parse(body ?? '').details.landlordInformation.name)).toEqual([
    'Ravi Teja',
  ]);
});

test('an order without a fee isn’t sent; a fee of 0 is one', async () => {
  const app = await start();
  app.type('landlordName', 'Ravi Teja');
  const order = () => rest(outcomeOf(createPromiseDispatch(POCActions.initiatePayment, app.dispatch)));
  expect(await order()).toEqual({ rejected: { statusCode: '4XX' } });
  expect(app.sent).toEqual([]);
  withFee(app, { chargeInRupees: 0 });
  // The services know no such fee.
  expect(await order()).toEqual({ rejected: expect.objectContaining({ message: expect.any(String) }) });
  expect(app.urls()).toEqual([expect.stringContaining('orders')]);
});

test.each([
  ['without data', { message: 'Busy' }],
  ['that doesn’t open', { data: { data: 'bm9uc2Vuc2U=' } }],
])('an answer %s is a failed fee, and a failed order', async (_what, body) => {
  const app = await start(() => ({ body }));
  app.type('amount', '25000');
  app.type('landlordName', 'Ravi Teja');
  const fee = createPromiseDispatch(POCActions.fetchConvFee, app.dispatch);
  expect(await rest(outcomeOf(fee))).toEqual({ rejected: undefined });
  expect(POCSelectors.getConvFeeLoader(app.getState())).toBe(false);
  withFee(app);
  const order = createPromiseDispatch(POCActions.initiatePayment, app.dispatch);
  expect(await rest(outcomeOf(order))).toEqual({ rejected: body });
  expect(POCSelectors.getIsPaymentRunning(app.getState())).toBe(false);
});

test('who signs out after paying has still paid, and the next one sees nothing of it', async () => {
  const app = await start();
  const body = { cf_order_id: 'order_1' };
  const request = { body, isCashfreePayment: true };
  const verified = outcomeOf(
    createPromiseDispatch(POCActions.fetchPaymentSignatureReq, app.dispatch, request),
  );
  await jest.advanceTimersByTimeAsync(500);
  app.dispatch({ type: 'RESET_REDUCER' });
  const after = app.getState();
  expect(await rest(verified)).toBe('RequestDropped');
  expect(app.sent).toMatchObject([{ url: expect.stringContaining('cashfree'), body: JSON.stringify(body) }]);
  expect(app.sent[0]?.headers).not.toHaveProperty('tavreno-auth-token');
  expect(app.getState()).toBe(after);
});

test('a checked code counts only while it stands there', async () => {
  const { dispatch, getState } = await start();
  const check = (ifscCode: string) =>
    outcomeOf(createPromiseDispatch(POCActions.verfiyIfscReq, dispatch, { ifscCode }));
  const emptied = check('HDFC0000123');
  await jest.advanceTimersByTimeAsync(300);
  dispatch(POCActions.updateIfscData({}));
  expect(await rest(emptied)).toBe('RequestDropped');
  expect(POCSelectors.getIfscData(getState())).toEqual({ code: '', address: '', status: 'init' });

  await rest(check('SBIN0000456'));
  expect(POCSelectors.getIfscData(getState())).toMatchObject({ code: 'SBIN0000456', status: 'success' });
  expect(await rest(check('SBIN1234567'))).toEqual({ rejected: undefined });
  expect(POCSelectors.getIsIfscValidated(getState())).toBe(false);
});

test.each([
  ['ravi.teja@upi', true, 'timeout'],
  ['ravi.teja', false, 'error'],
])('while the bank is silent, %s is let through: %s', async (upiId, isLetThrough, status) => {
  const { dispatch, getState } = await start(() => ({ status: 420, body: { statusCode: 420 } }));
  await rest(outcomeOf(createPromiseDispatch(POCActions.verifyUpiReq, dispatch, { upiId })));
  expect(POCSelectors.getUpiData(getState()).status).toBe(status);
  expect(POCSelectors.getIsUpiIdValidated(getState())).toBe(isLetThrough);
});

test('a payee whom nobody could look up offline is looked up once the connection is back', async () => {
  let isOffline = true;
  const { dispatch, getState } = await start(({ url }) => {
    if (isOffline) return { status: 0 };
    // The answer may leave out what was asked.
    return url.includes('upi') ? { body: { data: { success: true, customerName: 'Ravi Teja' } } } : undefined;
  });
  const upiId = 'ravi.teja@upi';
  await rest(outcomeOf(createPromiseDispatch(POCActions.verifyUpiReq, dispatch, { upiId })));
  expect(POCSelectors.getUpiData(getState()).status).toBe('error');
  isOffline = false;
  dispatch(netStatusChanged('online'));
  await settle();
  expect(POCSelectors.getUpiData(getState())).toMatchObject({
    upiId,
    upiName: 'Ravi Teja',
    status: 'success',
  });
});

const EARLIER: PocOrderDetail = {
  landlordName: 'Sneha Reddy',
  tenantName: 'A Mehta',
  amount: 18_000,
  rentTypeId: 2,
  landLordbankAccounts: { upi: 'sneha.reddy@upi' },
  recentConvFees: { chargeInRupees: 0, convChargeId: 7 },
  conveniencefees: 180,
};

test('a repeated payment is never mixed with the form', async () => {
  const app = await start();
  app.type('amount', '25,000');
  app.type('landlordName', 'Rav');
  withFee(app);
  const orders = [
    { paymentFlow: pocPaymentFlows.PAY_AGAIN_CARD, orderDetail: EARLIER },
    { paymentFlow: pocPaymentFlows.PAYMENT_FORM, orderDetail: EARLIER },
  ];
  for (const order of orders) await rest(createPromiseDispatch(POCActions.fetchKYCReq, app.dispatch, order));
  const told = app.sent.map(({ body }) => JSON.parse(body ?? '').details);
  expect(told).toMatchObject([
    {
      convChargeId: 7,
      landlordInformation: {
        name: 'Sneha Reddy',
        accountInformation: { upi: 'sneha.reddy@upi', accountType: 'UPI' },
      },
      rentInformation: { amount: '18000', convenienceFees: 0, entityInformation: { rentTypeId: 2 } },
      tenantInformation: { name: 'A Mehta' },
    },
    {
      convChargeId: 1,
      landlordInformation: { name: 'Rav' },
      rentInformation: { amount: '25000', convenienceFees: 250, entityInformation: { rentTypeId: 1 } },
      tenantInformation: { name: 'Arjun Mehta' },
    },
  ]);
});
