/*
 * Drives the whole shop through its navigator, with the real epics and store and with answers from
 * the test kit. Each test opens the shop with its own person, params, config or replaced answers,
 * presses what a visitor would press, and then checks the screen, the pages that were opened, the
 * toasts or the order in the state. Timers are fake, so a step has to be settled before its
 * outcome can be read.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { filter, ignoreElements, tap } from 'rxjs';
import { renderWith, settle, type Answer, type SentRequest } from 'test-kit';
import { startPayRent } from '../../../payrent/testKit/startPayRent';
import { premiumEpics } from '../../premiumEpics';
import type { PremiumState } from '../../state/PremiumState';
import { TpConfigActions } from '../../state/TpConfigActions';
import { PremiumV2Navigator } from '../flow/PremiumV2Navigator';
import type { TpV2Params } from '../pageV2Routes';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * What a test may change; without anything, an ordinary visitor lands on TM_LANDING_PAGE.
 */
interface Options {
  name?: 'TM_LANDING_PAGE' | 'TAVRENO_PREMIUM';
  person?: string;
  params?: TpV2Params;
  config?: object;
  /**
   * Gives an answer for just those requests that the test wants to change, and undefined for the
   * rest.
   */
  instead?: (request: SentRequest) => Answer | undefined;
}

const open = async ({ name = 'TM_LANDING_PAGE', person, params, config = {}, instead }: Options = {}) => {
  const toasts: unknown[] = [];
  // Toasts are caught as actions by an extra epic, so the tests needn't find them on the screen.
  // It only listens: ignoreElements keeps it from sending the actions round again.
  const hearToasts: AppEpic<PremiumState> = (actions) =>
    actions.pipe(
      filter(showNewToast.match),
      tap(({ payload }) => toasts.push(payload.message)),
      ignoreElements(),
    );
  const epics: readonly AppEpic<PremiumState>[] = [...premiumEpics, hearToasts];
  const app = await startPayRent({ epics, person, instead });
  // The config has to be in the store before the first render, since the page chooses its flow by
  // it.
  await app.send(saveRemoteConfig(config as never), TpConfigActions.getTpConfigData(undefined));
  const { opened } = renderWith(app, <PremiumV2Navigator route={{ name, params }} />);
  await settle();
  return { ...app, opened, toasts };
};

const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};
const pressText = async (text: string): Promise<void> => {
  fireEvent.press(screen.getByText(text));
  await settle();
};
const total = () => screen.getByTestId('tpV2BarPrice');

/**
 * Stands for a server error, with a body that still parses as JSON.
 */
const FAILURE: Answer = { status: 500, text: '{}' };

test('a trial is as long as it is, other plans also last longer', async () => {
  const { toasts } = await open();
  await press('tpV2Plan_407');
  await pressText('90 days');
  expect(toasts).toEqual([
    'The Sachet plan is valid for 7 days only. For longer validity, please choose a different plan.',
  ]);
  // Plan 10 belongs to the longer validity. It must stay away as long as the trial is chosen, and
  // appear once plan 9 is pressed and 90 days are picked again.
  expect(screen.queryByTestId('tpV2Plan_10')).toBeNull();
  await press('tpV2Plan_9');
  await pressText('90 days');
  // getByTestId throws when nothing matches, so the bare call is the assertion. The same goes for
  // the other bare lookups here.
  screen.getByTestId('tpV2Plan_10');
});

test('the homes of a plan that has ended are still there', async () => {
  const { opened } = await open({ name: 'TAVRENO_PREMIUM', person: 'joseph-menon' });
  // Three seconds go by so that a price which only shows at first would be noticed.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(total()).toBeOnTheScreen();
  await press('tpV2Story');
  expect(opened).toMatchObject([{ name: 'VIEW_ALL_UNLOCKED_PROPERTY' }]);
});

test('a coupon is asked for until it counts, and can be taken back', async () => {
  // Read anew on each request, so flipping it between two steps takes the coupon service down and
  // up again.
  let isDown = false;
  await open({ instead: ({ url }) => (isDown && url.includes('coupon') ? FAILURE : undefined) });
  const apply = async (code: string): Promise<void> => {
    fireEvent.changeText(screen.getByTestId('tpCouponInput'), code);
    await press('tpApplyCoupon');
  };
  await press('tpV2Coupon');
  await apply('NOPE');
  screen.getByText('! Coupon doesn’t exist');
  isDown = true;
  await apply('HOME20');
  screen.getByText('The coupon couldn’t be checked. Please try again.');
  isDown = false;
  await apply('HOME20');
  // The field is gone, which shows that the sheet has closed by itself.
  expect(screen.queryByTestId('tpCouponInput')).toBeNull();
  screen.getByText(/20% coupon applied/);
  // The coupon replaces a better discount: the total is 3,126 with it, and 354 less, 2,772, once
  // it is removed.
  expect(total()).toHaveTextContent(/₹3,126/);
  await press('tpV2RemoveCoupon');
  screen.getByText('Apply Coupon');
  expect(total()).toHaveTextContent(/₹2,772/);
});

test('who leaves the package of a link is shown the others, once the sheet is gone', async () => {
  const { opened } = await open({ params: { pkgId: 777 } });
  await press('tpV2Back');
  fireEvent.press(screen.getByTestId('tpV2ExplorePlans'));
  // Pressed twice without settling in between: the page must still open once, and not before the
  // sheet has gone.
  fireEvent.press(screen.getByTestId('tpV2ExplorePlans'));
  expect(opened).toEqual([]);
  await settle();
  expect(opened).toEqual([{ name: 'TAVRENO_PREMIUM', params: { coupon: 'WELCOME10' } }]);
  expect(screen.queryByTestId('tpV2ExplorePlans')).toBeNull();
});

test('who has bought the plan elsewhere is led to it, and orders nothing', async () => {
  // The server's word, at the time of buying, that this person has a plan already.
  const owned: Answer = { body: { data: { current_plan: {} } } };
  const { opened, getState } = await open({
    instead: ({ url }) => (url.includes('post-package-info') ? owned : undefined),
  });
  await press('tpV2Buy');
  expect(opened).toMatchObject([{ name: 'TAVRENO_PREMIUM' }]);
  // Status and payment config are still as at the start, so no order was begun.
  expect(getState().tenantMonitization).toMatchObject({ status: 'init', currentPaymentConfig: {} });
});

test('plans that don’t load leave the rest of the page alone, and can be asked for again', async () => {
  let isDown = true;
  await open({ instead: ({ url }) => (isDown && url.includes('packages') ? FAILURE : undefined) });
  // The FAQ is there although the packages failed, so one failed request doesn't blank the page.
  screen.getByTestId('tpV2Faq');
  isDown = false;
  await pressText('Please try again.');
  expect(total()).toHaveTextContent(/₹2,772/);
});

test('the sheet of the add-ons stays away when there are none', async () => {
  const { getState } = await open({
    config: { tpRevampV2ModalAddOnsExp: true },
    // No configuration means no add-ons, so although the flag is on, buying must go straight to
    // the order.
    instead: ({ url }) => (url.includes('premium/configuration') ? FAILURE : undefined),
  });
  await press('tpV2Buy');
  expect(getState().tenantMonitization.currentPaymentConfig.price).toBe(2478);
});

test('with a sheet of their own, the add-ons come between the page and the order', async () => {
  const { getState } = await open({ config: { tpRevampV2ModalAddOnsExp: true } });
  // A function, because each call has to read the state as it is by then.
  const ordered = () => getState().tenantMonitization.currentPaymentConfig.price;
  expect(screen.queryByText('Helpful Add-Ons')).toBeNull();
  await press('tpV2Buy');
  // The first press only opens the sheet; a price here would mean that the order went ahead
  // without it.
  expect(ordered()).toBeUndefined();
  await pressText('Remove');
  await pressText('Skip and continue');
  expect(screen.queryByText('Skip and continue')).toBeNull();
  expect(total()).toHaveTextContent(/₹2,478/);
  // Removing the add-on brings the order to 2,478, the same price as in the test above, where none
  // could be loaded.
  expect(ordered()).toBe(2478);
});
