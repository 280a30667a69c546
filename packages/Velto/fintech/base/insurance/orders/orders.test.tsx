/*
 * Follows insurance orders from the dispatched action, or from a page that uses
 * `useInsuranceOrders`, through the epics to the stored policy, with the checkout replaced by a
 * spy that charges the test back end. `start` wires up the app, records the actions and offers
 * helpers to read what was sent; a test can replace single answers through `instead`. Timers are
 * fake, so the lengths of the waits matter: they are tied to the 300 ms debounce and the
 * one-second question period.
 */
import { StackActions } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { ignoreElements, tap } from 'rxjs';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import type { EncryptedPayload } from '@tavreno/common/frame/network/sealing/sealedRequests';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { renderWith, type Answer, type SentRequest } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import type { SuiteState } from '../../shared/state/SuiteState';
import { CustomCheckoutPayment, saveSubscriptionInfo } from '../checkout/finCheckout';
import { InsuranceActions, type InsuranceOrderBody } from '../InsuranceActions';
import { insuranceEpics } from '../insuranceEpics';
import { getSpecificInsurancePlan, type InsurancePlan } from '../insurancePlans';
import { InsuranceSelectors } from '../InsuranceSelectors';
import { InsuranceSuccessScreen } from '../success/InsuranceSuccessScreen';
import { insuranceOrderTexts as texts } from './insuranceOrderTexts';
import { useInsuranceOrders, type InsuranceOrders } from './useInsuranceOrders';

/**
 * Order bodies are sent encrypted, so they have to be opened before their fields can be compared.
 */
const { openSealedBody } = require('../../../../../../host/backend/openSealedBody') as {
  openSealedBody(sent: EncryptedPayload): InsuranceOrderBody & Record<string, unknown>;
};

const CYBER = { orderType: 'CYBER_INSURANCE', insurancePlanId: 2, amount: 199 };
const DEVICE = { orderType: 'DEVICE_PROTECT', insurancePlanId: 6, amount: 289.1 };

/**
 * The spy sits on this one object while the epic calls `new CustomCheckoutPayment()` itself, so it
 * takes effect only if the constructor hands back a shared instance.
 */
const checkout = jest.spyOn(new CustomCheckoutPayment(), 'startPayment');

beforeEach(() => {
  jest.useFakeTimers();
  checkout.mockReset();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

const start = async (instead?: (request: SentRequest) => Answer | undefined) => {
  const told: FluxAction[] = [];
  // Sees the actions as the other epics do and emits nothing. Without `ignoreElements` it would
  // dispatch each one again, without end.
  const note: AppEpic<SuiteState> = (actions) =>
    actions.pipe(
      tap((action) => told.push(action)),
      ignoreElements(),
    );
  const app = await startPayRent({ epics: [...insuranceEpics, note], instead });
  const navigate = jest.fn();
  setNavigationRef('VELTO', { current: { navigate, getCurrentRoute: () => undefined } as never });
  // Charges the order's amount in whole hundredths. The rounding matters: 289.1 * 100 comes out
  // slightly above 28910 in floating point.
  checkout.mockImplementation(async ({ order_id: orderId, amount = 0 } = {}) =>
    app.ask('gateways/charges', { orderId, amount: Math.round(amount * 100) }),
  );
  const asked = (part: string) => app.sent.filter(({ url }) => url.includes(part));
  return {
    ...app,
    navigate,
    told,
    asked,
    ordered: () =>
      asked('insurance/orders')
        .filter(({ method }) => method === 'POST')
        .map(({ body }) => openSealedBody(JSON.parse(String(body)) as EncryptedPayload)),
    wait: (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms)),
    isCovered: () => InsuranceSelectors.getInsuranceSuccessState(app.getState()),
  };
};

/**
 * Hands out the statuses in turn and then repeats the last: PENDING, SUCCESS gives PENDING once
 * and SUCCESS from then on. The list is copied because `shift` shortens it. Other URLs get
 * `undefined`, which leaves them to the usual back end.
 */
const statusAnswers = (...statuses: string[]) => {
  const left = [...statuses];
  return ({ url }: SentRequest): Answer | undefined =>
    /orders\/\d+\/status/.test(url)
      ? { body: { data: { content: [{ status: left.length > 1 ? left.shift() : left[0] }] } } }
      : undefined;
};

test('two orders 200 ms apart are one: the second, which becomes a policy', async () => {
  const { dispatch, wait, ordered, getState, navigate, isCovered } = await start();
  const callback = jest.fn();
  dispatch(InsuranceActions.createInsuranceOrder({ body: CYBER }));
  await wait(200);
  // `orderId` must go out as `renewOrderId`, and a `paymentDto` from the caller must give way to
  // the one built for the order.
  const body = { ...DEVICE, orderId: 7, paymentDto: 'ours' };
  dispatch(InsuranceActions.createInsuranceOrder({ body, callback }));
  await wait(15_000);

  expect(ordered()).toEqual([
    expect.objectContaining({
      ...DEVICE,
      renewOrderId: 7,
      userDto: expect.objectContaining({ fullName: 'Priya Nair', optWhatsapp: false }),
      paymentDto: expect.objectContaining({
        paymentDetail: { amount: 289.1, paymentModeId: 1, sourceId: 1 },
      }),
    }),
  ]);
  const orderId = getState().insurance.orderId?.orderId ?? '';
  expect(callback.mock.calls).toEqual([['DEVICE_PROTECT', orderId, true]]);
  expect(navigate.mock.calls).toEqual([['INSURANCE_SCUCCESS_SCREEN', { orderId }]]);
  expect(isCovered()).toBe(true);
  expect(InsuranceSelectors.getPolicy(orderId)(getState())?.order).toMatchObject({ status: 'SUCCESS' });
});

// Counts 0 to 5 allow six questions. In the first row the sixth brings SUCCESS, just in time; in
// the second the status stays PAYMENT_FAILED, which doesn't stop the questions early.
test.each([
  ['five pending answers and SUCCESS', [...Array<string>(5).fill('PENDING'), 'SUCCESS'], true],
  ['no SUCCESS', ['PAYMENT_FAILED'], false],
])('with %s an order is asked about six times', async (_case, statuses, isCovered) => {
  const app = await start(statusAnswers(...statuses));
  // A fetched policy can cover an order on its own, as the next test shows, so the row that
  // expects no cover keeps its policy pending too.
  await app.decide('policyOrder', isCovered ? '' : 'pending');
  app.dispatch(InsuranceActions.createInsuranceOrder({ body: CYBER }));
  await app.wait(20_000);
  expect(app.asked('/status')).toHaveLength(6);
  expect(app.isCovered()).toBe(isCovered);
});

test('an order whose status can’t be asked for is covered once its policy is there', async () => {
  const app = await start(({ url }) => (url.includes('/status') ? { status: 500 } : undefined));
  app.dispatch(InsuranceActions.createInsuranceOrder({ body: CYBER }));
  await app.wait(5000);
  expect(app.isCovered()).toBe(false);
  await app.send(InsuranceActions.fetchInsurancePolicies());
  expect(app.isCovered()).toBe(true);
});

test('the last order’s success isn’t the next one’s, nor does its late answer count', async () => {
  let status = 'SUCCESS';
  const app = await start((request) => statusAnswers(status)(request));
  app.dispatch(InsuranceActions.createInsuranceOrder({ body: CYBER }));
  await app.wait(5000);
  expect(app.isCovered()).toBe(true);

  status = 'PENDING';
  app.dispatch(InsuranceActions.createInsuranceOrder({ body: CYBER }));
  // Checked without any wait: the old success has to go with the dispatch itself, before the
  // debounce lets the request out.
  expect(app.isCovered()).toBe(false);
  await app.wait(1500);
  // Its payer stays in the checkout.
  checkout.mockReturnValue(new Promise(() => {}));
  // The newer order stores its id while the previous one is still being asked about. When that one
  // reports SUCCESS, `isNewest` turns it down, and the device order, which is never paid, stays
  // uncovered.
  app.dispatch(InsuranceActions.createInsuranceOrder({ body: DEVICE }));
  await app.wait(500);
  status = 'SUCCESS';
  await app.wait(10_000);
  expect(app.isCovered()).toBe(false);
});

test.each<[string, { choice?: string; answer?: Answer; leaves?: boolean }, number]>([
  ['has no payment data', { choice: 'unpayable' }, 1],
  ['fails', { answer: { status: 500 } }, 1],
  ['isn’t paid', { leaves: true }, 2],
])('who orders hears once that an order %s', async (_case, { choice = '', answer, leaves }, hasId) => {
  const app = await start(({ url }) => (url.endsWith('insurance/orders') ? answer : undefined));
  await app.decide('policyOrder', choice);
  if (leaves) checkout.mockRejectedValue({ description: '' });
  const callback = jest.fn();
  app.dispatch(InsuranceActions.createInsuranceOrder({ body: CYBER, callback }));
  await app.wait(1000);
  expect(callback.mock.calls).toEqual([
    hasId ? ['CYBER_INSURANCE', app.getState().insurance.orderId?.orderId] : ['CYBER_INSURANCE'],
  ]);
  expect(app.told).toContainEqual(showNewToast(texts.paymentFailed));
  expect(app.navigate).not.toHaveBeenCalled();
});

test('an order at an old price brings the new ones', async () => {
  const app = await start();
  // 149 is below the current 199, so the order is refused before a checkout opens. `refuse` then
  // fetches the plans, and that is where the new price comes from.
  app.dispatch(InsuranceActions.createInsuranceOrder({ body: { ...CYBER, amount: 149 } }));
  await app.wait(1000);
  expect(checkout).not.toHaveBeenCalled();
  expect(getSpecificInsurancePlan(2)(app.getState())?.offerPrice).toBe(199);
});

test('who is insured changes once the back end has taken it', async () => {
  // An answer without data counts as not taken, so the first attempt must leave the name alone.
  // Clearing `answer` lets the second through, and only the changed field may differ afterwards.
  let answer: Answer | undefined = { body: { data: null } };
  const app = await start(({ url }) => (url.includes('personal-details') ? answer : undefined));
  await app.send(InsuranceActions.fetchInsurancePolicies());
  const { order } = InsuranceSelectors.gePoliciesData(app.getState())[0] ?? {};
  const change = { orderId: order?.orderId, userDto: { fullName: 'Asha Nair' } };
  const insured = () => InsuranceSelectors.getPolicy(order?.orderId ?? '')(app.getState())?.order.userDto;
  await app.send(InsuranceActions.saveInsuranceUpdatedOrder(change));
  expect(insured()).toMatchObject({ fullName: 'Priya Nair' });
  answer = undefined;
  await app.send(InsuranceActions.saveInsuranceUpdatedOrder(change));
  expect(insured()).toEqual({ ...order?.userDto, fullName: 'Asha Nair' });
});

describe('a page of the protections', () => {
  const open = async (isRenewalOn: boolean) => {
    const app = await start();
    // The flag, the plans and the policies have to be in the store before `renew` is called,
    // because it looks up the plan and the flag to decide between sheet and order.
    await app.send(
      saveRemoteConfig({ insAutoRenewalEnabled: isRenewalOn }),
      InsuranceActions.fetchInsuranceConfigData(),
      InsuranceActions.fetchInsurancePolicies(),
    );
    const openModal = jest.fn();
    let orders = {} as InsuranceOrders;
    const Page = () => {
      // Each render replaces the hook's result, so tests read it through `orders()` and don't hold
      // on to an old `isOrdering`.
      orders = useInsuranceOrders({ openModal });
      return null;
    };
    const { unmount, navigation } = renderWith(app, Page);
    const policy = InsuranceSelectors.gePoliciesData(app.getState()).find(
      ({ order }) => order.insurancePlanId === 2,
    );
    // Pushes another page over this one, which stays mounted but loses focus: the other half of
    // what `isAwaited` checks.
    const goOn = () => act(() => navigation.dispatch(StackActions.push('before')));
    return { ...app, unmount, goOn, openModal, policy, orders: () => orders };
  };

  test.each([
    ['on', true],
    ['off', false],
  ])('renews a policy with auto-renewal %s', async (_case, isRenewalOn) => {
    const { orders, policy, openModal, ordered, wait } = await open(isRenewalOn);
    act(() => policy && orders().renew(policy, 199));
    await wait(1000);
    expect(openModal).toHaveBeenCalledTimes(isRenewalOn ? 1 : 0);
    expect(ordered()).toEqual(
      isRenewalOn
        ? []
        : [expect.objectContaining({ renewOrderId: policy?.order.orderId, isRenewFlow: true, amount: 199 })],
    );
  });

  test('sells a plan that renews itself: the checkout knows what follows', async () => {
    const app = await open(true);
    const plan = getSpecificInsurancePlan(2)(app.getState()) as InsurancePlan;
    let end = (): void => {};
    // Keeps the checkout open until `end` rejects it, so that `isOrdering` can be seen both during
    // the payment and after it.
    checkout.mockReturnValue(new Promise((_resolve, reject) => (end = () => reject(new Error('left')))));
    act(() => app.orders().buy(plan, plan.ctaData?.nextScreen.options[0]));
    await app.wait(1000);
    expect(app.orders().isOrdering).toBe(true);
    const [options] = checkout.mock.calls[0] ?? [];
    // The option's monthly price, 179, has taken the place of the plan's offer price of 199.
    expect(options).toMatchObject({ amount: 179, subscription_id: expect.stringMatching(/^sub_/) });
    const subScriptionId = options?.subscription_id;
    expect(app.told).toContainEqual(
      saveSubscriptionInfo({ subScriptionId, amount: 179, month: 1, firstName: 'Priya' }),
    );
    end();
    await app.wait(100);
    expect(app.orders().isOrdering).toBe(false);
  });

  test.each(['unmount', 'goOn'] as const)('opens no checkout once its buyer has left: %s', async (leave) => {
    const app = await open(false);
    act(() => app.policy && app.orders().renew(app.policy, 199));
    // After 100 ms the debounce is still running, so the order is posted when the buyer has
    // already left: one order at the back end, and no checkout.
    await app.wait(100);
    app[leave]();
    await app.wait(1000);
    expect(app.ordered()).toHaveLength(1);
    expect(checkout).not.toHaveBeenCalled();
  });
});

test('the page after a payment follows the order to its policy', async () => {
  const app = await start();
  app.dispatch(InsuranceActions.createInsuranceOrder({ body: CYBER }));
  await app.wait(1000);
  const orderId = app.getState().insurance.orderId?.orderId;
  renderWith(app, InsuranceSuccessScreen as never, { orderId });
  await app.wait(100);
  // About 1100 ms have passed. The order went out at 300 ms and its first status answer is held
  // until about 1300, so the page still shows the cover as on its way.
  expect(screen.getByText(texts.PROCESSING_YOUR_INSURANCE)).toBeOnTheScreen();
  await app.wait(10_000);
  expect(screen.getByText(texts.TRANSACTION_SUCCESSFULL)).toBeOnTheScreen();
  expect(screen.getByText(`POL${orderId}`)).toBeOnTheScreen();
});
