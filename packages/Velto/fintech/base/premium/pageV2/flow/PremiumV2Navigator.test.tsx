/*
 * Runs the whole shop against a real store with the premium epics, replacing only the payment call
 * by a spy. Each test opens the shop through open(), moves the countdown by fake time, and reads
 * either the price in the bar or the amount handed to the checkout. The discount has three stages
 * of ten seconds, so the price climbs from 2,478 over 2,832 and 3,186 to 3,539.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { discountItemMapper } from '@tavreno/common/domain/countdown/discountItemMapper';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import type { Dispatchable } from '@tavreno/common/frame/state/epics';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { renderWith, settle } from 'test-kit';
import { startPayRent } from '../../../payrent/testKit/startPayRent';
import { veltoRootReducers } from '../../../slices';
import { customCheckoutNonPocCheckoutActions, TpCustomCheckoutPayment } from '../../checkout/tpCheckout';
import { premiumEpics } from '../../premiumEpics';
import { setTpDiscountConfig } from '../../premiumPlanActions';
import { premiumSlices } from '../../premiumSlices';
import { buyAgain } from '../../purchase/buyAgain';
import type { PremiumState } from '../../state/PremiumState';
import { TpConfigActions } from '../../state/TpConfigActions';
import type { TpV2Params } from '../pageV2Routes';
import { epicActions, storeActions } from '../state/pageV2Actions';
import { PremiumV2Navigator } from './PremiumV2Navigator';

const checkout = jest.spyOn(new TpCustomCheckoutPayment(), 'startPayment');

beforeEach(() => {
  // Has to come before the shop is rendered, so that its countdown runs on the fake clock.
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // Never settles, so a started purchase stays open until the test ends. A test that needs a
  // failed payment overrides this for one call.
  checkout.mockReset().mockReturnValue(new Promise(() => {}));
});

/** In seconds. */
const STAGE = 10;
/**
 * Gives three stages of equal length, 30 seconds in all; after the third no discount is left.
 */
const STAGES = [10, 20, 30].map((value) => ({ value, time: STAGE })).map(discountItemMapper);

/**
 * Borrows the user of a started pay-rent app, then fills a store of its own with user,
 * configuration and discounts before rendering, so that the first price shown already has its
 * discount. The add-on is switched off last, once the shop has settled.
 */
const open = async (params: TpV2Params = {}) => {
  const app = await startPayRent({ epics: [] });
  const store = createBundleStore({
    slices: { ...veltoRootReducers, ...premiumSlices },
    epics: premiumEpics,
  });
  store.dispatch(storeUserRecord(app.getState().common.user.data));
  store.dispatch(TpConfigActions.getTpConfigData(undefined));
  store.dispatch(setTpDiscountConfig({ discounts: STAGES }));
  renderWith(store, <PremiumV2Navigator route={{ name: 'TM_LANDING_PAGE', params }} />);
  await settle();
  const send = async (action: Dispatchable<PremiumState>): Promise<void> => {
    act(() => void store.dispatch(action));
    await settle();
  };
  await send(storeActions.setTpV2AddOn(false));
  return { send, getStatus: () => store.getState().tenantMonitization.status };
};

const price = (total: string) => screen.queryByText(`₹${total} with GST`);
/**
 * Moves the clock by exactly one stage, 10,000 ms, inside act so that the new price is rendered
 * before the next check.
 */
const passStage = () => act(() => jest.advanceTimersByTimeAsync(STAGE * 1000));

test('two quick presses start one purchase, at the price of the bar', async () => {
  const { getStatus } = await open();
  expect(price('2,478')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('tpV2Buy'));
  fireEvent.press(screen.getByTestId('tpV2Buy'));
  await settle();
  // Matches the complete list of calls, so a second purchase would fail here even at the right
  // price.
  expect(checkout.mock.calls).toMatchObject([[{ amount: 2478 }, {}]]);
  // A loader would lie over the checkout.
  expect(getStatus()).toBe(TMstatus.INIT);
});

// The coupon's price equals that of the last discount stage, 3,186, so the missing time pill is
// what tells the two apart. Ten seconds pass under the coupon, and taking it off brings back
// 2,832: the stage has not moved on.
test('the price rises with each stage of the countdown, which waits while a coupon counts', async () => {
  const { send } = await open();
  expect(price('2,478')).toBeOnTheScreen();
  await passStage();
  expect(price('2,832')).toBeOnTheScreen();

  await send(epicActions.applyTpV2Coupon({ coupon: 'WELCOME10' }));
  expect(price('3,186')).toBeOnTheScreen();
  expect(screen.queryByTestId('tpV2TimeLeft')).toBeNull();
  await passStage();
  await send(storeActions.setTpV2Coupon(''));
  expect(price('2,832')).toBeOnTheScreen();

  await passStage();
  expect(price('3,186')).toBeOnTheScreen();
  await passStage();
  expect(price('3,539')).toBeOnTheScreen();
  expect(screen.queryByTestId('tpV2TimeLeft')).toBeNull();
});

// Nothing is pressed here: the parameters alone must lead to the one call.
test('a link goes to the checkout once its plan and its coupon are known', async () => {
  await open({ pkgId: 777, coupon: 'HOME40', initBuyFlow: true });
  expect(checkout.mock.calls).toMatchObject([[{ amount: 1416 }, {}]]);
});

test('the price stands still while somebody pays, and another try costs what the plan costs then', async () => {
  const { saveRazorPayCustomCheckoutInitialInfo: openCheckout, resetNonPocCustomCheckoutStore: leave } =
    customCheckoutNonPocCheckoutActions;
  const { send } = await open();
  await send(openCheckout({ orderType: 'TENANT_MONETIZATION' }));
  await passStage();
  expect(price('2,478')).toBeOnTheScreen();
  await send(leave());

  // The first try fails at 2,478. A stage then passes, so buying again must ask for 2,832 and not
  // repeat the old amount.
  checkout.mockRejectedValueOnce(new Error('left'));
  fireEvent.press(screen.getByTestId('tpV2Buy'));
  await settle();
  await passStage();
  expect(price('2,832')).toBeOnTheScreen();
  await send(buyAgain());
  expect(checkout.mock.calls.map(([options]) => options?.amount)).toEqual([2478, 2832]);
});
