/*
 * Drives a plan purchase from order to ledger, with the real epics and a mocked gateway. Each test
 * calls start for a fresh app, sets by decide how the server behaves, then buys, pays and looks at
 * the status, the doubts and the ledger. The mocked gateway charges and then rejects, so a success
 * can't come from its answer. Time is faked, so a step needs app.wait before its outcome can be
 * read.
 */
import { getDoubts } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { getPaymentConfig } from '@tavreno/common/domain/checkout/variant/getPaymentConfig';
import { RazorpaySdk } from '@tavreno/common/platform/payments/RazorpaySdk';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { startPaymentRoad } from '../../payrent/testKit/startPaymentRoad';
import { setStoreInstance } from '../../shared/storeHolder';
import { storeActions } from '../pageV2/state/pageV2Actions';
import { premiumEpics } from '../premiumEpics';
import * as Actions from '../premiumPlanActions';
import type { TpPaymentInfo } from '../state/planTypes';
import { TpPaymentCalculation } from '../state/TpPaymentCalculation';
import { planPayments } from './planPayment';
import { tpCheckout } from './tpCheckout';
import { getTpPayableAmount } from './tpCheckoutSelectors';

jest.mock('@tavreno/common/platform/payments/RazorpaySdk');
const gateway = jest.mocked(RazorpaySdk.open);

beforeEach(() => {
  jest.useFakeTimers();
  gateway.mockReset();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * The tests press the same payAction and read the same stack as the checkout itself, so no page
 * has to be rendered.
 */
const { actions, selectors, stack, payAction } = tpCheckout;
const PLAN = { product_id: 9, product_detail: [{ name: 'Premium', default_price: 2999 }] };

/** The gateway takes the money, and tells of a failure. Its payer has no plan yet. */
const start = async () => {
  // The premium epics have to run in this app, since orders and payments are started by dispatched
  // actions.
  const app = await startPaymentRoad(undefined, premiumEpics);
  setStoreInstance(app);
  // The order matters: the charge is entered before the rejection, so the money is gone although
  // the caller hears of a cancelled payment.
  gateway.mockImplementation(async (options) => {
    await app.charge(options);
    throw { error: { reason: 'payment_cancelled', description: 'Gone' } };
  });
  const method = { methodType: 'upi', appName: 'Kite', packageName: 'example.kite', appLogo: '' } as const;
  const preSelect = { isPreSelectExperimentActive: true, isPreSelectMethodsFetching: false };
  app.dispatch(
    storeActions.setPreSelectConfig({ ...preSelect, preSelectMethods: [method], razorPayApiKey: 'key' }),
  );
  // 18% on 2999 gives 3538.82, which the tests expect as 3539 in the ledger.
  const calculator = new TpPaymentCalculation(0.18);
  calculator.price = 2999;
  const priceBreakUp = calculator.getPriceBreakUp();
  const price = priceBreakUp.finalPriceWithGst;
  const info: TpPaymentInfo = { productId: 9, selectedPlan: PLAN, price, priceBreakUp };
  // The topmost page that isn't on its way out. With none left it is undefined, which counts as a
  // closed checkout.
  const top = () => stack.getPages().findLast(({ isLeaving }) => !isLeaving)?.navigation;
  const pay = async (): Promise<void> => {
    const navigation = top();
    if (!navigation) throw new Error('The checkout is closed');
    // The key stands before the spread, so a key_id from the order's own config replaces it.
    const order = { key_id: 'key', ...selectors.getCheckout(app.getState()).razorPayConfig };
    const paymentConfig = getPaymentConfig(order, { method: 'wallet', wallet: 'kite' });
    // The press carries the sum shown at that moment, which lets a dearer order be told from the
    // one the buyer agreed to.
    const press = { paymentConfig, navigation, shown: Number(getTpPayableAmount(app.getState() as never)) };
    // Not awaited, because the faked time has to be moved on by app.wait. The catch keeps a
    // rejected payment from failing the test as an unhandled rejection.
    createPromiseDispatch(payAction, app.dispatch, press).catch(() => {});
    await app.wait(1500);
  };
  return {
    ...app,
    pay,
    isInCheckout: () => top() !== undefined,
    status: () => app.getState().tenantMonitization.status,
    doubts: () => getDoubts(app.getState(), [planPayments.kind]),
    // What is passed in more goes over the standard purchase, in the stored info and in the order
    // alike.
    buy: async (more?: TpPaymentInfo): Promise<void> => {
      app.dispatch(Actions.storeCurrentPaymentInfo({ ...info, ...more }));
      app.dispatch(Actions.createOrder({ ...info, ...more }));
      await app.wait(500);
    },
    leave: () => void app.dispatch(actions.hitHandleNavigationCustomCheckoutFlow({ navigation: top() })),
  };
};

test.each([
  ['in the checkout', false],
  ['by an app chosen beforehand', true],
])('a plan paid %s is bought, whatever the gateway says', async (_how, isPreSelectPayment) => {
  // With an app chosen beforehand the purchase pays by itself, so pay is pressed only in the other
  // case.
  const app = await start();
  await app.buy({ isPreSelectPayment });
  if (!isPreSelectPayment) await app.pay();
  await app.wait();
  expect(app.status()).toBe(TMstatus.SUCCESS);
  expect(app.doubts()).toEqual([]);
  expect(await app.ledger()).toMatchObject([{ amount: 3539 }]);
});

test.each([
  ['in the checkout', false],
  ['with an app chosen beforehand', true],
])('a dearer plan is paid by a press on the new sum: %s', async (_how, isPreSelectPayment) => {
  const app = await start();
  await app.decide('orderSum', 'dearer');
  await app.buy({ isPreSelectPayment });
  if (!isPreSelectPayment) await app.pay();
  expect(gateway).not.toHaveBeenCalled();
  // The order came to 100 more than the 3539 shown. The gateway stays untouched until a second
  // press, which then carries 3639.
  expect(selectors.getCheckout(app.getState()).dearerOrder).toEqual({ shown: 3539, total: 3639 });
  expect(getTpPayableAmount(app.getState() as never)).toBe(3639);
  await app.pay();
  expect(await app.ledger()).toMatchObject([{ amount: 3639 }]);
});

test('while nobody knows, no second order is made, nor an offer; later the buyer sees the plan', async () => {
  const app = await start();
  // The charge goes through, but the question about the order stays without an answer.
  await app.decide('orderStatus', 'silent');
  await app.buy();
  await app.pay();
  await app.wait(3000);
  // Another order would be paid as well.
  const { body } = app.getState().tenantMonitization.tpPaymentConfig;
  // The changed add-ons no longer match the order that was made, which would otherwise call for a
  // new one.
  app.dispatch(Actions.saveTpPaymentConfig({ body: { ...body, tpBundlingValues: ['TARGETED_ADDON'] } }));
  await app.pay();
  await app.wait(3000);
  expect(app.asked('premium/orders')).toBe(1);

  app.leave();
  await app.wait(4000);
  expect(app.doubt()).toMatchObject({ verdict: 'doubtful', payment: { total: 3539 } });
  app.doubt()?.answer('close');
  await app.wait(1000);
  // Closing the question settles nothing: the purchase is back at its start, no drop-off is
  // reported, and the doubt is kept.
  expect([app.status(), app.asked('drop-off')]).toEqual([TMstatus.INIT, 0]);
  expect(app.doubts()).toHaveLength(1);

  // Now the server answers again. Buying anew finds the earlier payment, so the checkout stays
  // closed and the ledger keeps its one entry.
  await app.decide('orderStatus', '');
  await app.buy();
  await app.wait();
  expect([app.isInCheckout(), app.status()]).toEqual([false, TMstatus.SUCCESS]);
  expect(app.getState().tenantMonitization.buyingProduct).toMatchObject({ name: 'Premium' });
  expect(await app.ledger()).toHaveLength(1);
});
