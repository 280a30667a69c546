/*
 * Plays the purchase of the subscription from the sheet to the ledger, with the real epics running
 * against a simulated back end and a mocked gateway. The tests cover buying it alone, adding it to
 * a new payment and adding it to a repeated one. Most of them compare what the screens say with
 * what the ledger was charged, since a double charge or a lost purchase would show there. Timers
 * are faked, so nothing moves on until a test waits.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith } from 'test-kit';
import { RazorpaySdk } from '@tavreno/common/platform/payments/RazorpaySdk';
import { TYPES } from '../../rewards/promos/duruvoZivoStrings';
import { CheckoutActions } from '../checkout/CheckoutActions';
import type { CardPaymentData } from '../checkout/checkoutRoutes';
import { CheckoutSelectors } from '../checkout/CheckoutSelectors';
import { refreshFee } from '../checkout/refreshFee';
import { getPaidPayment } from '../payment/paymentRun';
import { payWithCard } from '../payment/payWithCard';
import { pressPaymentCard } from '../payment/pressPaymentCard';
import { POCActions } from '../state/POCActions';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { PocOrderDetail } from '../state/pocTypes';
import { startPaymentRoad } from '../testKit/startPaymentRoad';
import { DuruvoZivoActions, type SubscriptionModalOptions } from './DuruvoZivoActions';
import { DuruvoZivoSelectors } from './DuruvoZivoSelectors';
import { subscriptionEpics } from './subscriptionEpics';
import { SubscriptionSheet } from './SubscriptionSheet';

jest.mock('@tavreno/common/platform/payments/RazorpaySdk');

const gateway = jest.mocked(RazorpaySdk.open);
const paymentFlow = pocPaymentFlows.PAY_AGAIN_CARD;
/**
 * Has to match the price of the plan that the simulated back end answers with, because the ledger
 * is compared with it.
 */
const PRICE = 299;
const orderOf = (initiatePaymentResponse: object) => ({
  data: { responseDtos: [{ entityId: 1, initiatePaymentResponse }] },
});

/** The sheet over the pages of a payer whose plan is known. */
const start = async () => {
  // The subscription epics must be passed in here: askWhenChanged turns the profile request below
  // into a request for the plan. Without a plan there is no price, and the sheet would have
  // nothing to sell.
  const app = await startPaymentRoad(undefined, subscriptionEpics);
  const wait = () => act(() => app.wait());
  gateway.mockImplementation(app.charge);
  renderWith(app, <SubscriptionSheet />);
  app.dispatch(POCActions.fetchPocUserProfile());
  await wait();
  const open = async (options: SubscriptionModalOptions): Promise<void> => {
    act(() => void app.dispatch(DuruvoZivoActions.openSubscriptionModal(options)));
    await wait();
  };
  const press = async (button: string): Promise<void> => {
    fireEvent.press(screen.getByTestId(button));
    // The sheet goes first.
    await wait();
    await wait();
  };
  return {
    ...app,
    wait,
    open,
    press,
    isSubscriber: () => DuruvoZivoSelectors.getPocSubscriptionDetails(app.getState()).subscribed,
    /** The button of the card page, pressed by a quick finger. */
    payOnCardPage: async (): Promise<void> => {
      // The card page itself isn't rendered. Its pay callback is taken from the parameters of the
      // page opened last, so a test has to reach that page first.
      const { triggerCpRzpLogic } = (app.pages.at(-1)?.params ?? {}) as {
        triggerCpRzpLogic: (payment: CardPaymentData) => void;
      };
      const state = app.getState();
      const payment = {
        responseDtos: CheckoutSelectors.paymentRes(state),
        cardDetails: { tokenId: 'token_1', cvv: '123' },
        customerId: CheckoutSelectors.customerId(state),
        fromSavedCard: true,
      };
      // Both presses fall into one act, before any answer can arrive. The counts of gateway calls
      // and ledger entries then show that the second press charges nothing.
      act(() => {
        triggerCpRzpLogic(payment);
        triggerCpRzpLogic(payment);
      });
      await wait();
    },
  };
};

beforeEach(() => {
  jest.useFakeTimers();
  gateway.mockReset();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('a declined subscription is ordered anew, and paid once', async () => {
  const app = await start();
  await app.open({ type: TYPES.onlySubscription });
  await app.press('subscribe');
  expect(app.pages).toMatchObject([{ name: 'CUSTOM_CHECKOUT_SAVED_CARDS', params: { cpFlow: true } }]);

  // Only the next charge is refused. After it the mock falls back to the charge set up in start,
  // so the second attempt goes through.
  gateway.mockRejectedValueOnce({ error: { reason: 'payment_error' } });
  await app.payOnCardPage();
  expect(app.pages.at(-1)).toMatchObject({ name: 'POC_ERROR_MODAL', params: { type: 'TRANSACTION_FAILED' } });
  expect(app.isLoading()).toBe(false);
  app.pages.at(-1)?.params?.onRetry?.();
  await app.wait();
  // The retry asks for a fresh order instead of reusing the declined one, which makes two orders
  // before the second charge.
  expect(app.asked('subscription/orders')).toBe(2);

  await app.payOnCardPage();
  // Two visits to the card page with two presses each are four presses, yet the gateway opened
  // just twice.
  expect(gateway).toHaveBeenCalledTimes(2);
  expect(app.lastPage()).toBe('TRANSACTION_SUCCESS_SCREEN');
  expect(await app.ledger()).toMatchObject([{ amount: PRICE }]);
  expect(app.isSubscriber()).toBe(true);
});

test('a subscription that was paid although the gateway says otherwise is paid once', async () => {
  const app = await start();
  await app.open({ type: TYPES.onlySubscription });
  await app.press('subscribe');
  // The money is taken first and the error is thrown afterwards. The app hears of a cancellation
  // while the ledger already has the entry, so it can learn the truth only by asking the back end.
  gateway.mockImplementation((async (options: object) => {
    await app.charge(options);
    throw Object.assign(new Error(), { error: { reason: 'payment_cancelled' } });
  }) as never);
  await app.payOnCardPage();
  expect(app.lastPage()).toBe('TRANSACTION_SUCCESS_SCREEN');
  expect(app.isSubscriber()).toBe(true);
  expect(await app.ledger()).toHaveLength(1);
});

test('a subscription that is paid but not confirmed is pending, and isn’t ordered a second time', async () => {
  const app = await start();
  await app.decide('confirmation', 'pending');
  await app.open({ type: TYPES.onlySubscription });
  await app.press('subscribe');
  await app.payOnCardPage();
  const { name, params } = app.pages.at(-1) ?? {};
  // The absent onRetry matters: a retry button on a pending payment would invite a second charge.
  expect([name, params?.type, params?.onRetry]).toEqual([
    'POC_ERROR_MODAL',
    'TRANSACTION_PENDING',
    undefined,
  ]);
  expect(app.isSubscriber()).toBe(false);

  // No rent pays it, too.
  const [card] = POCSelectors.getPayAgainCards(app.getState()) as [PocOrderDetail];
  // While the subscription is in doubt, getSubscriptionPrice gives 0. The repeated rent therefore
  // isn't interrupted by the sheet and goes straight to the card page.
  act(() => void pressPaymentCard(app.road, { orderDetail: card, paymentFlow }));
  await app.wait();
  expect(app.lastPage()).toBe('CUSTOM_CHECKOUT_SAVED_CARDS');

  await app.decide('confirmation', '');
  await app.open({ type: TYPES.onlySubscription });
  // Once the payment is confirmed, subscribing again ends at the success screen. The order count
  // stays 1 and the ledger keeps its single entry.
  await app.press('subscribe');
  expect(app.lastPage()).toBe('TRANSACTION_SUCCESS_SCREEN');
  expect(app.asked('subscription/orders')).toBe(1);
  expect(await app.ledger()).toHaveLength(1);
});

// The first case fails as a request. The other two arrive as proper answers but are refused by
// readSubscriptionOrder, one for its amount of 0 and one for its lack of an order id.
test.each([
  ['no order', { status: 503 }],
  ['an order of nothing', { body: orderOf({ orderId: 'order_1', amount: 0 }) }],
  ['an order that the gateway doesn’t know', { body: orderOf({ amount: PRICE }) }],
])('with %s nothing opens, and the payer can go on', async (_case, answer) => {
  const app = await start();
  app.answer(({ url }) => (url.includes('subscription/orders') ? answer : undefined));
  await app.open({ type: TYPES.onlySubscription });
  await app.press('subscribe');
  expect([app.pages, app.isLoading()]).toEqual([[], false]);
});

// The order of the answers is the point: the second "subscribe" proves that the box is set and not
// toggled, and the last "remind_later" proves that declining leaves an earlier choice alone. No
// page opens, since the payment form goes on by itself.
test('the payment form’s box is ticked by the sheet, and never unticked', async () => {
  const app = await start();
  const isTicked = () => DuruvoZivoSelectors.getIsFormSubscriptionChecked(app.getState());
  for (const [button, ticked] of [
    ['remind_later', false],
    ['subscribe', true],
    ['subscribe', true],
    ['remind_later', true],
  ] as const) {
    await app.open({ fromNewPayment: true });
    await app.press(button);
    expect(isTicked()).toBe(ticked);
  }
  expect(app.pages).toEqual([]);
});

test.each([
  ['subscribe', PRICE],
  ['remind_later', 0],
])('who repeats a payment and answers "%s" pays %i for it', async (answer, price) => {
  const app = await start();
  const [card] = POCSelectors.getPayAgainCards(app.getState()) as [PocOrderDetail];
  const pressCard = async (): Promise<void> => {
    act(() => void pressPaymentCard(app.road, { orderDetail: card, paymentFlow }));
    await app.wait();
  };
  await pressCard();
  // The sheet is open: another press begins nothing beneath it.
  await pressCard();
  expect(app.pages).toEqual([]);
  await app.press(answer);
  expect(app.lastPage()).toBe('CUSTOM_CHECKOUT_SAVED_CARDS');

  const [saved] = CheckoutSelectors.savedCards(app.getState());
  // Does by hand what the payer does on the card page: picks a card, types the code and gets the
  // fee for it. This must be over before the order is read from the state below, so that the order
  // carries its fee.
  act(() => {
    app.dispatch(CheckoutActions.setSelectedToken(saved ?? null));
    app.dispatch(CheckoutActions.setFormData({ key: 'cvv', value: '123' }));
    void refreshFee(app.road.store, saved?.card);
  });
  await app.wait();
  const orderDetail = CheckoutSelectors.paymentCardData(app.getState());
  void payWithCard(app.road, { orderDetail, paymentFlow }, { fromSavedCard: true });
  await app.wait();
  expect(app.lastPage()).toBe('TRANSACTION_SUCCESS_SCREEN');
  // A payment without a recorded fee gives NaN, which makes the sum NaN and fails the comparison
  // instead of passing as a fee of 0.
  const fee = getPaidPayment(app.getState())?.payment.fee?.chargeInRupees ?? NaN;
  expect(await app.ledger()).toMatchObject([{ amount: Number(card.amount) + fee + price }]);
  expect(app.isSubscriber()).toBe(price > 0);

  // The next time nobody is asked.
  app.pages.length = 0;
  // Two reasons lead to the same result. A subscriber has nothing left to buy, and after
  // "remind_later" the count of presses is odd, so isDue says no.
  await pressCard();
  expect(app.lastPage()).toBe('CUSTOM_CHECKOUT_SAVED_CARDS');
});
