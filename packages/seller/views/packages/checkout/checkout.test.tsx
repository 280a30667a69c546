/*
 * Runs whole purchases through the real checkout stack, with only the payment gateway mocked and
 * the back end played by the test kit. Each test buys, lets the fake time pass, and then looks at
 * the pages told, at the pauses of the countdown, or at the ledger. The cases cover the ends of a
 * purchase and what may cut it short: going back, a link, signing out.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import { onBackPress, pressBack } from '@tavreno/common/platform/backButton.web';
import { RazorpaySdk } from '@tavreno/common/platform/payments/RazorpaySdk';
import { HomeSelectors } from '../../shared/home';
import { overlays } from '../../shared/overlays';
import { discountTimerRef } from '../countdown/setTimerPauseStatus';
import { resetSelectedOffer, setSelectedOffer } from '../offers/offerActions';
import { openRazorPayModalAction, setIsVerifying } from '../order/orderActions';
import type { OrderWish } from '../order/OwnerOrder';
import { PaymentVerifying } from '../order/PaymentVerifying';
import { DECLINED, startPurchase, WISH } from '../order/testKit/startPurchase';
import { ownerCheckout } from './ownerCheckout';
import { RazorPayModalNavigationStack } from './OwnerCheckoutStack';
import { PaymentStatusScreen } from './PaymentStatusScreen';

jest.mock('@tavreno/common/platform/payments/RazorpaySdk');
// Puts the web version in place of the native one, so that pressBack reaches the handlers which
// the app registers.
jest.mock('@tavreno/common/platform/backButton', () =>
  jest.requireActual('@tavreno/common/platform/backButton.web'),
);
const gateway = jest.mocked(RazorpaySdk.open);

/**
 * Moves the fake clock inside act and lets promises settle between the timers, so requests and
 * renders are done when it returns.
 */
const wait = (time = 5000): Promise<void> => act(() => jest.advanceTimersByTimeAsync(time));

const start = async (options = {}) => {
  const app = await startPurchase(options);
  renderWith(app, <RazorPayModalNavigationStack />);
  const setPauseState = jest.fn();
  // The ref is shared by all tests, so the spy of an earlier one has to go first.
  discountTimerRef.clearRefs();
  discountTimerRef.setRefs({ setPauseState });
  return {
    ...app,
    // One argument per call: a pause and its end read as [true, false].
    pauses: () => setPauseState.mock.calls.flat(),
    /** Of the page that tells how it went. */
    told: () => app.pages.map((page) => (page as [string, { end?: string; packageName: string }])[1]),
    buy: (wish: OrderWish = WISH) => act(() => void app.dispatch(openRazorPayModalAction({ params: wish }))),
    payNow: () => act(() => app.press()),
    // Leaving alone doesn't finish the purchase; the wait lets its end reach the status page.
    goBack: async () => {
      act(() => app.leave());
      await wait();
    },
  };
};

beforeEach(() => {
  gateway.mockReset();
  // The stack belongs to the module and outlives a test, so what the last one left open is closed
  // here.
  ownerCheckout.stack.drop();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('without a review the checkout makes the order itself, and the countdown stands still until the end', async () => {
  const app = await start();
  gateway.mockImplementation(app.charge);
  app.buy();
  await wait();
  expect(screen.getByText('Pay ₹3,538')).toBeTruthy();
  // Only the pause so far: the end of it comes when the purchase is over.
  expect(app.pauses()).toEqual([true]);
  await app.payNow();
  await wait();
  expect(app.told()).toMatchObject([{ end: 'paid', packageName: 'Premium +' }]);
  expect(app.pauses()).toEqual([true, false]);
});

test('a refused order is told, and can be made again; who leaves has paid nothing', async () => {
  const app = await start();
  await app.decide('ownerOrder', 'refused');
  app.buy();
  await wait();
  expect(screen.getByText('Your order wasn’t made')).toBeTruthy();
  // Lifts the refusal, so the same button now leads on to the payment methods.
  await app.decide('ownerOrder', '');
  fireEvent.press(screen.getByText('Try again'));
  await wait();
  expect(screen.getByText('Wallets')).toBeTruthy();
  await app.goBack();
  expect([app.told(), app.pauses()]).toMatchObject([[{ end: 'left', packageName: '' }], [true, false]]);
});

test('who goes back while the order is made, and takes another package, pays that one', async () => {
  const app = await start();
  let answerLate = (): void => {};
  app.answerWith((url) =>
    url.includes('owner-orders')
      ? new Promise((resolve) => {
          // Keeps the first order's answer back until the test calls it.
          answerLate = () => resolve(undefined);
        })
      : undefined,
  );
  app.buy();
  await wait(1000);
  await app.goBack();
  // From here requests get their usual answers again, while the first order still waits.
  app.answerWith(() => undefined);
  app.buy({ ...WISH, packageType: 'BASIC' });
  await wait();
  // The first order is answered only now, with the Basic one in the checkout. It must not touch
  // that one: the ledger shows a single payment of 1178.
  answerLate();
  await wait();
  gateway.mockImplementation(app.charge);
  await app.payNow();
  await wait();
  expect(await app.ledger()).toMatchObject([{ amount: 1178 }]);
  expect(app.told()).toMatchObject([{ end: 'left' }, { end: 'paid', packageName: 'Basic' }]);
});

test('a declined payment leads to a page that can try again, at the same price', async () => {
  const app = await start({ person: 'new-owner', ownerDiscount: 'both' });
  const [offer] = HomeSelectors.getOwnerOffers(app.getState());
  app.dispatch(setSelectedOffer(offer?.coupon ?? {}));
  app.buy();
  await wait();
  gateway.mockRejectedValue(DECLINED);
  await app.payNow();
  // Leaving after a declined payment must end as "failed", not as "left".
  await app.goBack();
  const [params] = app.told();
  expect(params).toMatchObject({ end: 'failed' });
  // The kit only records where navigation leads, so the status page is rendered by hand with the
  // recorded params.
  screen.unmount();
  renderWith(app, PaymentStatusScreen, params);
  // The page beneath begins with no offer.
  app.dispatch(resetSelectedOffer());
  fireEvent.press(screen.getByText('Retry payment'));
  await wait();
  // The offer is cleared from the store by now, so this amount holds only because asBegun has kept
  // it in the wish.
  expect(ownerCheckout.selectors.getCheckout(app.getState()).razorPayConfig.amount).toBe(3186);
});

test('a link takes the checkout away, and its reader is told nothing of it', async () => {
  const app = await start();
  app.buy();
  await wait();
  const navigate = jest.fn();
  // A key other than the one read when the purchase began, as if the link had opened its own page.
  // That keeps buyAndTell from telling of a purchase that was left.
  const getCurrentRoute = (): object => ({ key: 'of the link' });
  setNavigationRef('SELLER', { current: { getCurrentRoute, navigate } } as never);
  act(() => overlays.drop());
  await wait();
  expect([app.isInCheckout(), app.pauses()]).toEqual([false, [true, false]]);
  expect(navigate).not.toHaveBeenCalled();
});

test('who signs out in the checkout is told nothing, and nobody after them', async () => {
  const app = await start();
  app.buy();
  await wait();
  act(() => {
    // Both are needed to play a sign-out. The login token differs afterwards, so buyAndTell stops
    // before it navigates, yet the countdown has been let go.
    for (const action of [unsetUserData(), { type: 'RESET_REDUCER' }]) app.dispatch(action);
  });
  await wait();
  expect([app.told(), app.isInCheckout(), app.pauses()]).toEqual([[], false, [true, false]]);
});

test('the back button leads nowhere while the back end is asked about a payment', async () => {
  const app = await startPurchase();
  const leave = jest.fn(() => true);
  // Registered before PaymentVerifying, so it hears a press only if that one lets it through.
  onBackPress(leave);
  renderWith(app, <PaymentVerifying />);
  for (const isVerifying of [true, false]) {
    act(() => void app.dispatch(setIsVerifying(isVerifying)));
    pressBack();
    // The first press is held back, the second gets through: 0 calls, then 1.
    expect(leave).toHaveBeenCalledTimes(isVerifying ? 0 : 1);
  }
});
