/*
 * Runs the insurance order epics together with the checkout epics against a mocked gateway, to
 * show that the outcome of a payment follows what the back end reports and not what the gateway
 * says. `start` builds the app and the helpers to buy, pay and leave; the tests then move fake
 * time forward and compare pages, open doubts, callback and ledger.
 */
import { getDoubts } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { getPaymentConfig } from '@tavreno/common/domain/checkout/variant/getPaymentConfig';
import { RazorpaySdk } from '@tavreno/common/platform/payments/RazorpaySdk';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { startPaymentRoad } from '../../payrent/testKit/startPaymentRoad';
import { setStoreInstance } from '../../shared/storeHolder';
import { finCheckout } from '../checkout/finCheckout';
import { finCheckoutEpics } from '../checkout/finCheckoutEpics';
import { protectionPayments } from '../checkout/protectionPayment';
import { InsuranceActions } from '../InsuranceActions';
import { insuranceOrderEpics } from './insuranceOrderEpics';

jest.mock('@tavreno/common/platform/payments/RazorpaySdk');
const gateway = jest.mocked(RazorpaySdk.open);

beforeEach(() => {
  jest.useFakeTimers();
  gateway.mockReset();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

const { actions, selectors, stack, payAction } = finCheckout;

/** The gateway takes the money, and tells of a failure. */
const start = async () => {
  const app = await startPaymentRoad(undefined, [...insuranceOrderEpics, ...finCheckoutEpics]);
  setStoreInstance(app);
  // Charges first and throws afterwards, so money has moved although the checkout hears of a
  // cancelled payment. A test that needs no error replaces this.
  gateway.mockImplementation(async (options) => {
    await app.charge(options);
    throw { error: { reason: 'payment_cancelled', description: 'Gone' } };
  });
  const callback = jest.fn();
  // A page that is being closed can still sit in the stack, so leaving ones are passed over.
  const top = () => stack.getPages().findLast(({ isLeaving }) => !isLeaving)?.navigation;
  return {
    ...app,
    callback,
    isInCheckout: () => top() !== undefined,
    checkout: () => selectors.getCheckout(app.getState()),
    doubts: () => getDoubts(app.getState(), [protectionPayments.kind]),
    buy: async (): Promise<void> => {
      const body = { orderType: 'CYBER_INSURANCE', insurancePlanId: 2, amount: 199 };
      app.dispatch(InsuranceActions.createInsuranceOrder({ body, callback }));
      // One second covers the 300 ms debounce and leaves time for the checkout to open.
      await app.wait(1000);
    },
    pay: async (shown: number): Promise<void> => {
      const navigation = top();
      if (!navigation) throw new Error('The checkout is closed');
      const order = selectors.getCheckout(app.getState()).razorPayConfig;
      const paymentConfig = getPaymentConfig(order, { method: 'wallet', wallet: 'kite' });
      const press = { paymentConfig, navigation, shown };
      // The gateway mock from `start` throws, so this promise may reject; the tests judge by the
      // state of the app instead.
      createPromiseDispatch(payAction, app.dispatch, press).catch(() => {});
      await app.wait(800);
    },
    leave: () => void app.dispatch(actions.hitHandleNavigationCustomCheckoutFlow({ navigation: top() })),
  };
};

test('a cover that was paid leads to its policy, whatever the gateway says', async () => {
  const app = await start();
  await app.buy();
  await app.pay(199);
  expect(app.lastPage()).toBe('INSURANCE_SCUCCESS_SCREEN');
  expect(app.callback.mock.calls).toEqual([['CYBER_INSURANCE', expect.any(Number), true]]);
  // The status answer is held back for a second, so right after the payment the doubt is still
  // open. The longer wait lets `followOrder` mark it as seen.
  expect(app.doubts()).toHaveLength(1);
  await app.wait();
  expect(app.doubts()).toEqual([]);
  expect(app.getState().insurance.successState).toBe(true);
  expect(await app.ledger()).toHaveLength(1);
});

test('while nobody knows, who leaves the checkout is asked, and sees the policy in the end', async () => {
  const app = await start();
  await app.decide('orderStatus', 'silent');
  await app.buy();
  await app.pay(199);
  await app.wait(3000);
  expect(app.isInCheckout()).toBe(true);
  app.leave();
  await app.wait(4000);
  expect(app.doubt()).toMatchObject({ verdict: 'doubtful', payment: { total: 199, what: 'for Cyber Safe' } });
  // The payer has yet to answer the question, so the order has no outcome that the callback could
  // be told.
  expect(app.callback).not.toHaveBeenCalled();
  await app.decide('orderStatus', '');
  app.doubt()?.answer('check');
  await app.wait();
  expect(app.lastPage()).toBe('INSURANCE_SCUCCESS_SCREEN');
  expect(app.doubts()).toEqual([]);
  expect(app.callback).toHaveBeenCalledTimes(1);
  expect(await app.ledger()).toHaveLength(1);
});

test('money that bought nothing comes back, and its payer reads how much', async () => {
  const app = await start();
  await app.buy();
  gateway.mockImplementation(app.charge);
  // Only status requests get this answer. The refund shows at the first question already, yet the
  // modal waits for the sixth, hence the 20 seconds below.
  app.answer(({ url }) =>
    url.includes('/status') ? { body: { data: { content: [{ status: 'REFUND_INITIATED' }] } } } : undefined,
  );
  await app.pay(199);
  await app.wait(20_000);
  expect(app.pages).toMatchObject([
    {
      name: 'POC_ERROR_MODAL',
      params: { type: 'TRANSACTION_RETURNED', subtitle: expect.stringMatching('₹199') },
    },
  ]);
  expect(app.doubts()).toEqual([]);
});

test('a cover that costs more than its page said is paid by a press on the new sum', async () => {
  const app = await start();
  await app.decide('orderSum', 'dearer');
  await app.buy();
  expect(app.checkout().dearerOrder).toEqual({ shown: 199, total: 299 });
  await app.pay(199);
  // A press that still names 199 is held up before the gateway is reached; the one that names the
  // 299 due goes through.
  expect(gateway).not.toHaveBeenCalled();
  await app.pay(299);
  expect(await app.ledger()).toMatchObject([{ amount: 299 }]);
});
