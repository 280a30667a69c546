import { act, fireEvent, screen, within } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { getUserData } from '@tavreno/common/domain/accounts/UserSelectors';
import { pressBack } from '@tavreno/common/platform/backButton.web';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { storeUserRecord, unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import { renderWith, settle, type Answer, type SentRequest } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { TpCustomCheckoutPayment } from '../checkout/tpCheckout';
import { premiumEpics } from '../premiumEpics';
import { setTpTeleSalesDiscountConfig } from '../premiumPlanActions';
import { TpConfigActions } from '../state/TpConfigActions';
import type { PlanPageParams } from './planPageRoutes';
import { TpMultiAddonScreen } from './TpMultiAddonScreen';
import { TPTeleSalesPage } from './TPTeleSalesPage';

jest.mock('@tavreno/common/platform/backButton', () =>
  jest.requireActual('@tavreno/common/platform/backButton.web'),
);

/**
 * spyOn replaces the method on this one object, so counting the page's payments relies on the
 * constructor handing out the instance that the page uses too.
 */
const checkout = jest.spyOn(new TpCustomCheckoutPayment(), 'startPayment');

beforeEach(() => {
  // The countdown and the time limit of a press run on timers, so tests can step just before and
  // just after a moment without really waiting.
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // The spy lives as long as the module. Without this reset, calls of an earlier test would count
  // in toHaveBeenCalledTimes and calls[0].
  checkout.mockReset();
  // A payment that stays pending keeps each test at the moment the checkout opens, so nothing that
  // follows a payment can change the store that is then compared.
  checkout.mockImplementation(() => new Promise(() => {}));
});

interface Options {
  params?: PlanPageParams;
  /**
   * Returning undefined, at once or through a promise, lets the usual answer through. A late
   * promise that resolves to undefined is therefore a delay and not an empty answer.
   */
  instead?: (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>;
  /**
   * Runs after the configuration has come and before the page is rendered, the moment to log the
   * user out or change their profile.
   */
  prepare?: (app: Awaited<ReturnType<typeof startPayRent>>) => void;
  Shown?: ComponentType<never>;
  /** Something that the page asks for has no answer yet. */
  isWaiting?: boolean;
}

const begin = async ({ params, instead, prepare, Shown = TPTeleSalesPage, isWaiting }: Options = {}) => {
  const app = await startPayRent({ epics: premiumEpics, instead });
  await app.send(TpConfigActions.getTpConfigData(undefined));
  prepare?.(app);
  const page = renderWith(app, Shown, params);
  // With an answer held back, time moves on by one second instead, and the test settles the page
  // itself once it has let the answer go.
  await (isWaiting ? wait(1000) : settle());
  return { ...app, ...page };
};

const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};
/**
 * The async form lets promise callbacks run between timers, so a request that a timer starts can
 * be answered within the same wait.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const back = async (): Promise<void> => {
  act(() => void pressBack());
  // Gives timers that the press has started time to fire before a test looks at what is open.
  await wait(1500);
};
const FAILED: Answer = { status: 500, text: '' };

/**
 * Needs the coupon sheet to be open already, as it looks for its input field. A refused code
 * leaves the sheet there, so a second code can follow directly.
 */
const applyCoupon = async (code: string): Promise<void> => {
  const field = screen.getByPlaceholderText('Enter coupon code');
  fireEvent.changeText(field, code);
  fireEvent(field, 'submitEditing');
  await settle();
  await wait(1500);
};

test('with a coupon and an add-on, the button and the charge have one total, and two presses are one purchase', async () => {
  const { getState } = await begin({ params: { coupon: 'HOME40' } });
  // The total fits a plan of 3000: 40% off leaves 1800, and 18% GST makes it 2124.
  expect(screen.getByTestId('tpBuy')).toHaveTextContent('Buy Premium₹2,124 with GST');
  fireEvent.press(screen.getByRole('checkbox'));
  // The add-on brings 294 more, which fits 249 plus 18% GST, rounded up.
  expect(screen.getByTestId('tpBuy')).toHaveTextContent(/₹2,418/);
  // Not awaited, so the second press lands while the first purchase is still under way.
  fireEvent.press(screen.getByTestId('tpBuy'));
  await press('tpBuy');
  expect(checkout).toHaveBeenCalledTimes(1);
  expect(checkout.mock.calls[0]?.[0]).toMatchObject({ amount: 2418 });
  // A coupon and a countdown stage exclude each other in the order, hence the null discountId
  // beside the code.
  expect(getState().tenantMonitization.tpPaymentConfig.body).toMatchObject({
    productId: 9,
    couponCode: 'HOME40',
    discountId: null,
    tpBundlingValues: ['CURATED_PROPERTIES'],
  });
});

test('a coupon that is refused says so in its sheet, and changes no price', async () => {
  await begin();
  fireEvent.press(screen.getByText('Apply'));
  await applyCoupon('NOPE');
  expect(screen.getByText('This coupon isn’t valid')).toBeOnTheScreen();
  // Still the price of the 30% countdown: 3000 less 900, plus 18% GST.
  expect(screen.getByTestId('tpBuy')).toHaveTextContent(/₹2,478/);
  await applyCoupon('WELCOME10');
  expect(screen.queryByTestId('tpCouponSheet')).toBeNull();
  // Dearer than before, 3000 less 10% plus GST, because a typed coupon replaces the countdown even
  // when it takes off less. Only a coupon from a link is weighed against it.
  expect(screen.getByTestId('tpBuy')).toHaveTextContent(/₹3,186/);
});

test('a link’s coupon counts once it takes off more than the countdown, and until it is known nobody buys', async () => {
  let arrive = (): void => {};
  // The executor runs at once, so arrive already releases the answer when the page asks for the
  // coupon.
  const late = new Promise<undefined>((resolve) => {
    arrive = () => resolve(undefined);
  });
  const { dispatch } = await begin({
    params: { coupon: 'HOME20' },
    instead: ({ url }) => (url.includes('coupon-details') ? late : undefined),
    isWaiting: true,
  });
  const buy = () => screen.getByTestId('tpBuy');
  expect(buy()).toBeDisabled();
  screen.getByText(/30% off all plans/);
  arrive();
  await settle();
  expect(buy()).toBeEnabled();
  // The coupon is known now, but its 20% is less than the running 30%, so the countdown still sets
  // the price.
  expect(buy()).toHaveTextContent(/₹2,478/);
  const setStage = (discountIndex: number): void =>
    act(() => void dispatch(setTpTeleSalesDiscountConfig({ discountIndex })));
  // At 20% against 20% the countdown still wins, as the coupon has to take off more.
  setStage(1);
  screen.getByText(/20% off all plans/);
  // The stage falls to 10%, and the coupon comes back with 3000 less 20% plus GST. It was only
  // passed over until now, not forgotten.
  setStage(0);
  expect(screen.queryByText(/10% off all plans/)).toBeNull();
  expect(screen.getByTestId('tpRemoveCoupon')).toBeOnTheScreen();
  expect(buy()).toHaveTextContent(/₹2,832/);
});

test('the plan of a link is chosen and bought at once, at the price of its coupon', async () => {
  // The id is a text, as links carry it, and still finds its plan, which then stands in the first
  // column.
  await begin({ params: { pkgId: '777', coupon: 'HOME40', initBuyFlow: true } });
  expect(
    within(screen.getByTestId('tpTableHead')).getAllByText(/^(Moving Season|Assisted)$/)[0],
  ).toHaveTextContent('Moving Season');
  // Comparing the whole list also proves that the checkout opened just once. The amount fits 2000
  // less 40%, plus 18% GST.
  expect(checkout.mock.calls.map(([options]) => options?.amount)).toEqual([1416]);
});

test('when the other plans can’t be loaded, those that are there can still be bought', async () => {
  // Only the longer plans fail, so the first list is there when the switch to 90 days is pressed.
  await begin({ instead: ({ url }) => (url.includes('experiment=variantB') ? FAILED : undefined) });
  fireEvent.press(screen.getByText('90 days'));
  await settle();
  await press('tpBuy');
  expect(checkout.mock.calls[0]?.[0]).toMatchObject({ amount: 2478 });
});

test('who changes their mind while other plans are on their way keeps those that are there', async () => {
  let arrive = (): void => {};
  const late = new Promise<undefined>((resolve) => {
    arrive = () => resolve(undefined);
  });
  await begin({ instead: ({ url }) => (url.includes('experiment=variantB') ? late : undefined) });
  fireEvent.press(screen.getByText('90 days'));
  await wait(50);
  // Nothing can be bought while it is open which plans will be shown.
  expect(screen.getByTestId('tpBuy')).toBeDisabled();
  // Going back needs no request, since the shorter plans are in the store already.
  fireEvent.press(screen.getByText('45 days'));
  await wait(50);
  expect(screen.getByTestId('tpBuy')).toBeEnabled();
  // The answer for 90 days comes after the choice was taken back and must not replace the plans on
  // show.
  arrive();
  await settle();
  expect(screen.getByTestId('tpBuy')).toHaveTextContent(/₹2,478/);
});

test.each([
  ['is asked to', () => press('tpPlansTryAgain')],
  [
    'is online again',
    async ({ dispatch }: Awaited<ReturnType<typeof begin>>) => {
      act(() => void dispatch(netStatusChanged('online')));
      await settle();
    },
  ],
])('a page without plans tries again when it %s', async (_when, tryAgain) => {
  // Read at each request, so the same replacement fails the first load and lets the retry through.
  let isDown = true;
  const app = await begin({
    instead: ({ url }) => (isDown && url.includes('packages') ? FAILED : undefined),
  });
  expect(screen.queryByTestId('tpBuy')).toBeNull();
  isDown = false;
  await tryAgain(app);
  expect(screen.getByTestId('tpBuy')).toBeOnTheScreen();
});

test('the back button asks to stay once, and closes what lies on top first', async () => {
  const noGame = { status: 200, text: '{}' };
  const { navigation } = await begin({
    instead: ({ url }) => (url.includes('premium/game') ? noGame : undefined),
  });
  await back();
  // Opens the questions from within the nudge, which puts one sheet on top of the other for the
  // next back press.
  fireEvent.press(within(screen.getByTestId('tpExitNudge')).getByTestId('tpFaqButton'));
  await settle();
  expect(screen.getByTestId('tpFaqs')).toBeOnTheScreen();
  await back();
  expect(screen.queryByTestId('tpFaqs')).toBeNull();
  expect(screen.getByTestId('tpExitNudge')).toBeOnTheScreen();
  await back();
  expect(screen.queryByTestId('tpExitNudge')).toBeNull();
  // The third press has closed only the nudge. As the visitor was asked already, the fourth one
  // leaves.
  expect(navigation.getCurrentRoute()?.name).toBe('shown');
  await back();
  expect(navigation.getCurrentRoute()?.name).toBe('before');
});

test.each([
  ['the countdown', undefined, '₹248', { couponCode: null, discountId: 1 }],
  ['a coupon', { coupon: 'HOME40' }, '₹213', { couponCode: 'HOME40', discountId: null }],
])('%s lowers a trial as it lowers the other plans', async (_what, params, total, order) => {
  const { getState } = await begin({ params });
  // The add-on costs 294 with GST, more than either trial total below, so it is clearly not
  // carried into the trial's order.
  fireEvent.press(screen.getByRole('checkbox'));
  await back();
  expect(screen.getByTestId('tpTrialBuy_407')).toHaveTextContent(`Buy Trial${total} with GST`);
  await press('tpTrialBuy_407');
  // Totals are rounded up: a trial of 300 less 40%, plus 18% GST, is 212.4 and shows as 213.
  expect(`₹${checkout.mock.calls[0]?.[0]?.amount}`).toBe(total);
  expect(getState().tenantMonitization.tpPaymentConfig.body).toMatchObject({ productId: 407, ...order });
});

test('the countdown of the shop lowers plans for paying guests here, too', async () => {
  const { getState } = await begin({ params: { isPgService: true } });
  expect(screen.getByTestId('tpBuy')).toHaveTextContent(/₹826/);
  await press('tpBuy');
  // A countdown price and its discountId travel together; 826 fits 1000 less 30%, plus 18% GST.
  expect(getState().tenantMonitization.tpPaymentConfig.body).toMatchObject({ price: 826, discountId: 1 });
});

test('the countdown waits for a login, and goes on when nobody logs in', async () => {
  const { opened, dispatch, getState } = await begin({
    prepare: (app) => void app.dispatch(unsetUserData()),
  });
  const discounts = [10, 20].map((value) => ({
    value,
    value_metric: 'PERCENT',
    time: 5,
    style: { flex: 1 },
  }));
  // Starts at the later index, since the countdown runs down towards 0, with a stage of five
  // seconds.
  act(() => void dispatch(setTpTeleSalesDiscountConfig({ discounts, discountIndex: 1 })));
  const stage = () => getState().tpTelesales.discountIndex;
  await press('tpBuy');
  // Longer than a stage lasts, so an unpaused countdown would have moved on to index 0.
  await wait(6000);
  expect(stage()).toBe(1);
  // The purchase hands the login page this callback. Calling it without storing a user stands for
  // closing the login.
  const { hideLoader } = (opened.at(-1)?.params ?? {}) as { hideLoader?: () => void };
  await act(async () => hideLoader?.());
  await wait(6000);
  expect(stage()).toBe(0);
  expect(checkout).not.toHaveBeenCalled();
});

/**
 * Filled while the user is still logged in and stored again later as the result of the login.
 */
let buyer: object;
const OWNER = { profile: { profile_details: { is_tp_paid_profile: true } } };
/**
 * What the server says of a plan already owned. The tests below show that this answer decides, and
 * not the flag in the profile.
 */
const OWNED = {
  status: 200,
  text: JSON.stringify({ data: { current_plan: { product_detail: [{ name: 'Assisted' }] } } }),
};

test('who turns out to own the plan after a login orders nothing, and sees it', async () => {
  const { opened, dispatch, getState } = await begin({
    instead: ({ url }) => (url.includes('post-package-info') ? OWNED : undefined),
    prepare: ({ dispatch: send, getState: read }) => {
      buyer = { ...getUserData(read()), ...OWNER };
      send(unsetUserData());
    },
  });
  await press('tpBuy');
  const { hideLoader } = (opened.at(-1)?.params ?? {}) as { hideLoader?: () => void };
  // The user has to be stored before the callback runs, because the callback resumes the purchase
  // and would otherwise still find nobody logged in.
  act(() => void dispatch(storeUserRecord(buyer as never)));
  await act(async () => hideLoader?.());
  await settle();
  expect(checkout).not.toHaveBeenCalled();
  expect(screen.getByTestId('tavrenoPremium')).toHaveTextContent(/Assisted/);
  // The payment flow was not even begun.
  expect(getState().tenantMonitization.status).toBe('init');
});

test('whose plan has ended can buy another, whatever their old profile says', async () => {
  await begin({
    // The profile claims a paid plan, while the server's usual answer names none.
    prepare: ({ dispatch, getState }) =>
      void dispatch(storeUserRecord({ ...getUserData(getState()), ...OWNER } as never)),
  });
  await press('tpBuy');
  expect(checkout).toHaveBeenCalledTimes(1);
});

test('who has bought the plan elsewhere is sold no other', async () => {
  let owned: Answer | undefined;
  await begin({ instead: ({ url }) => (url.includes('post-package-info') ? owned : undefined) });
  // Set only after the page has loaded, so the press itself has to ask again to learn of the plan.
  owned = OWNED;
  await press('tpBuy');
  expect(checkout).not.toHaveBeenCalled();
  expect(screen.getByTestId('tavrenoPremium')).toHaveTextContent(/Assisted/);
});

test('a press waits only so long to hear of an older plan', async () => {
  let arrive = (): void => {};
  let answer: Promise<undefined> | undefined;
  await begin({ instead: ({ url }) => (url.includes('post-package-info') ? answer : undefined) });
  answer = new Promise((resolve) => {
    arrive = () => resolve(undefined);
  });
  fireEvent.press(screen.getByTestId('tpBuy'));
  // Together with the next wait this brackets the limit: no checkout after 2.9 seconds, one after
  // 3.1.
  await wait(2900);
  expect(checkout).not.toHaveBeenCalled();
  await wait(200);
  expect(checkout).toHaveBeenCalledTimes(1);
  // The answer that comes too late must not disturb the purchase; letting it go also leaves no
  // request open.
  arrive();
  await settle();
});

test('the add-ons of a plan are paid with it', async () => {
  const payload = { productId: 9, productType: 'TELESALES' };
  const selectedPackage = { product_id: 9, product_detail: [{ name: 'Premium', default_price: 1000 }] };
  const { getState } = await begin({
    Shown: TpMultiAddonScreen,
    params: { payload, selectedPackage, discounts: [], gstValue: 18 },
  });
  // One add-on is chosen from the start: 1000 plus 249 is 1249, and 18% GST makes it 1474, rounded
  // up.
  expect(screen.getByTestId('tpAddonsBuy')).toHaveTextContent(/₹1,474/);
  fireEvent.press(screen.getByText(/owners see you first/));
  await press('tpAddonsBuy');
  // The second add-on fits 99: 1348 plus 18% GST is 1590.64, charged as 1591.
  expect(checkout.mock.calls[0]?.[0]).toMatchObject({ amount: 1591 });
  expect(getState().tenantMonitization.currentPaymentConfig.tpBundlingValues).toEqual([
    'CURATED_PROPERTIES',
    'TARGETED_ADDON',
  ]);
});
