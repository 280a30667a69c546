/*
 * Runs both countdowns of the packages in a store with the seller's slices and epics, while the
 * test moves the clock. `start` sends two stages through the same action that carries the back
 * end's offers, so the epic and the reducer take part too. The tests then open the timer, let
 * seconds pass and read the running stage from the store.
 */
import { StackActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { AnalyticsEventBuffer } from '../../shared/analytics';
import type { SellerState } from '../../shared/state/SellerState';
import { sellerSlices } from '../../slices';
import { ownerCheckout } from '../checkout/ownerCheckout';
import { readFomoDiscountData } from '../offers/offerActions';
import { getOwnerOrder } from '../order/getOwnerOrder';
import { packagesEpics } from '../packagesEpics';
import { FlashDiscountTimer } from './FlashDiscountTimer';
import { FomoCountdownTimer } from './FomoCountdownTimer';
import { checkFomoImprovedTimer, getActiveFomoDiscountValue, getFomoDataConfig } from './ownerFomoDiscounts';
import { setTimerPauseStatus } from './setTimerPauseStatus';

const HOUR = 3_600_000;

/**
 * Timers that fire here update components, hence `act`. The async variant also lets promises
 * settle between the timers.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

const stage = (type: number, amount: number) => ({
  amount,
  discountAmountType: 'percentage',
  entityType: { name: 'fomo_discount' },
  extraData: { fomo_discount_type: type, fomo_timer: 20 },
});

/** Two stages of 20 seconds: 5 %, then 15 %. */
const start = async () => {
  const store = await startStore({ slices: sellerSlices, epics: packagesEpics, person: 'ananya-menon' });
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  // The timer of 20 seconds and the amount are all that differs in effect between the stages: the
  // first runs at 5, the second at 15.
  const read = () => store.dispatch(readFomoDiscountData({ combinedData: [stage(2, 5), stage(1, 15)] }));
  read();
  return {
    ...store,
    read,
    open: async () => {
      const page = renderWith(store, <FomoCountdownTimer hookName="hook" hookScreen="page" />);
      // Zero seconds are enough for the mounted timer to begin. Until then the stages are stored,
      // but none is running.
      await pass(0);
      return page;
    },
    // Undefined when no stage runs, because the selector then gives an empty object.
    value: () => getActiveFomoDiscountValue(store.getState()).value,
  };
};

test('it runs to its end, tells of each stage, and comes back a day later', async () => {
  AnalyticsEventBuffer.clear();
  const { open, value, getState, read, dispatch } = await start();
  expect(value()).toBeUndefined();
  const page = await open();
  expect(value()).toBe(5);
  // One second more than the stage lasts, so that its end has surely been passed.
  await pass(21);
  expect(value()).toBe(15);
  await pass(21);
  // `isFomoOver` reads these two fields together: shown, and no stage left.
  expect(getFomoDataConfig(getState())).toMatchObject({ discountIndex: -1, isDiscountShown: true });
  expect(page.queryByText(/exclusive discount/)).toBeNull();
  // The lists must be equally long, so this also proves that no stage is reported twice.
  expect(AnalyticsEventBuffer.events).toMatchObject([
    { action: 'fomo_expired_20s_5per', label: { hook_name: 'hook', hook_screen: 'page' } },
    { action: 'fomo_expired_20s_15per' },
  ]);

  const comeBackAfter = async (hours: number) => {
    // This moves the date without firing timers, as if the app had been closed in between.
    jest.setSystemTime(Date.now() + hours * HOUR);
    await act(async () => {
      // The check has to come first. Its reset empties the stages, and the reading after it fills
      // them again; the other way round they would be thrown away.
      dispatch(checkFomoImprovedTimer);
      read();
    });
    return value();
  };
  expect(await comeBackAfter(23)).toBeUndefined();
  // The hours add up: 23 and 2 make 25 since the end, which is more than a day.
  expect(await comeBackAfter(2)).toBe(5);
});

test('time stands still while another page is in front, and while somebody stops it', async () => {
  const { open, value, read } = await start();
  const page = await open();
  await pass(10);
  act(() => page.navigation.dispatch(StackActions.push('before')));
  await pass(60);
  expect(value()).toBe(5);

  act(() => page.navigation.goBack());
  act(() => setTimerPauseStatus(true));
  await pass(60);
  // The same offers once more don’t make it begin anew.
  act(() => void read());
  // Only the 10 seconds from before the two pauses have been used up.
  act(() => setTimerPauseStatus(false));
  // 10 and 9 make 19 of 20 seconds, so the first stage still holds. Two more make 21 and lead into
  // the second.
  await pass(9);
  expect(value()).toBe(5);
  await pass(2);
  expect(value()).toBe(15);
});

test('time stands still under the checkout, also for who comes back to it from another app', async () => {
  const { open, value, dispatch, getState } = await start();
  await open();
  await pass(10);
  // An order in the state is what `getIsBuying` looks for. The page itself keeps the focus, so
  // nothing else holds the countdown here.
  const inCheckout = (orderDetailInfo: object | null) =>
    act(() => void dispatch(ownerCheckout.actions.saveInitializedValues({ orderDetailInfo } as object)));
  inCheckout(getOwnerOrder(getState() as SellerState, {}));
  // Lifting the pause must not start the clock while the order is still there.
  act(() => setTimerPauseStatus(false));
  await pass(60);
  expect(value()).toBe(5);
  inCheckout(null);
  await pass(11);
  expect(value()).toBe(15);
});

test('an offer that ends is told to its last second, and asks for others once', async () => {
  const store = await start();
  const asked = () => store.sent.filter(({ url }) => url.includes('/owner-discounts')).length;
  const end = Date.now() + 62_000;
  const page = renderWith(store, <FlashDiscountTimer bgColor="#000000" expiryDate={end} />);
  expect(page.getByText('00d : 00h : 01m : 02s')).toBeTruthy();
  expect(asked()).toBe(0);
  // 28 seconds past the end: the text stays at zero, and the request isn't repeated with each
  // further second.
  await pass(90);
  await settle();
  expect(page.getByText('00d : 00h : 00m : 00s')).toBeTruthy();
  expect(asked()).toBe(1);
});
