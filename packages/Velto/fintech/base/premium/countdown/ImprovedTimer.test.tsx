/*
 * Runs the countdown component against a store with the real reducers, under fake timers, and
 * reads the result from the state that the component writes. A test seeds the stages through
 * start, mounts the page with open, moves the clock with pass and looks at the countdown with
 * read. Stages run from the last of the list to the first, so discountIndex falls: with two stages
 * it goes from 1 to 0, and after the end it is -1.
 */
import { act } from '@testing-library/react-native';
import type { CountdownStage } from '@tavreno/common/domain/countdown/countdownState';
import { discountItemMapper } from '@tavreno/common/domain/countdown/discountItemMapper';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { renderWith, settle } from 'test-kit';
import { customCheckoutNonPocCheckoutActions } from '../checkout/tpCheckout';
import { tpCheckoutSlices } from '../checkout/tpCheckoutSlices';
import { setTpDiscountConfig } from '../premiumPlanActions';
import type { PremiumState } from '../state/PremiumState';
import { tenantMonitization } from '../state/tenantMonitization';
import { ImprovedTimer, setTimerPauseStatus } from './ImprovedTimer';

const getCountdown = (state: PremiumState) => state.tenantMonitization;

const start = (stages: readonly CountdownStage[]) => {
  // No epics run here, so only the reducers and the component itself change the state.
  const store = createBundleStore({ slices: { tenantMonitization, ...tpCheckoutSlices }, epics: [] });
  store.dispatch(setTpDiscountConfig({ discounts: stages.map(discountItemMapper) }));
  const open = async () => {
    const page = renderWith(
      store,
      <ImprovedTimer getTpDiscounts={getCountdown} setTpDiscountConfig={setTpDiscountConfig} />,
    );
    await settle();
    return page;
  };
  // The async form lets promises settle between ticks, and act applies the renders that they
  // cause.
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  return { ...store, open, pass, read: () => store.getState().tenantMonitization };
};

beforeEach(() => {
  jest.useFakeTimers();
});

test('a countdown of one stage starts, ends and doesn’t start again', async () => {
  const { open, pass, read } = start([{ value: 10, time: 60, text: '<offer>% off for' }]);
  const page = await open();
  expect(read().discountIndex).toBe(0);
  expect(page.getByText('10% off for')).toBeTruthy();
  // One second more than the stage's 60, so that its end has surely passed.
  await pass(61);
  expect(read()).toMatchObject({ discountIndex: -1, isDiscountShown: true });
  expect(page.queryByText('10% off for')).toBeNull();
});

test('it goes on where it was left, or stopped, with the next stage', async () => {
  const { open, pass, read } = start([
    { value: 10, time: 60 },
    { value: 20, time: 30 },
  ]);
  const first = await open();
  // This uses 20 of the last stage's 30 seconds. The 500 that pass after the unmount must not
  // count, so 10 are left for the next mount.
  await pass(20);
  first.unmount();
  await pass(500);
  expect(read().discountIndex).toBe(1);

  await open();
  act(() => setTimerPauseStatus(true));
  await pass(500);
  // A string isn't a boolean, so setTimerPauseStatus ignores it and the pause stays in force.
  act(() => setTimerPauseStatus('false'));
  await pass(500);
  expect(read().discountIndex).toBe(1);
  act(() => setTimerPauseStatus(false));
  // 20 + 7 = 27 seconds of 30, so stage 1 still runs. Five more make 32, and stage 0 takes over.
  await pass(7);
  expect(read().discountIndex).toBe(1);
  await pass(5);
  expect(read().discountIndex).toBe(0);
});

test('it stands still while somebody pays, also when they come back from another app', async () => {
  const { open, pass, read, dispatch } = start([
    { value: 10, time: 60 },
    { value: 20, time: 30 },
  ]);
  await open();
  const { saveRazorPayCustomCheckoutInitialInfo, resetNonPocCustomCheckoutStore } =
    customCheckoutNonPocCheckoutActions;
  act(
    () => void dispatch(saveRazorPayCustomCheckoutInitialInfo({ orderType: orderTypes.TENANT_MONETIZATION })),
  );
  // Lifting the pause must not start the clock: the payment holds it through isHeld, which is
  // separate from the pause status.
  act(() => setTimerPauseStatus(true));
  act(() => setTimerPauseStatus(false));
  await pass(500);
  expect(read().discountIndex).toBe(1);
  act(() => void dispatch(resetNonPocCustomCheckoutStore()));
  // No time was used before the payment, so the full 30 seconds were left, and 31 go past them.
  await pass(31);
  expect(read().discountIndex).toBe(0);
});

test('who signs out takes the countdown along', async () => {
  const { open, pass, read, dispatch } = start([
    { value: 10, time: 60 },
    { value: 20, time: 30 },
  ]);
  const page = await open();
  await pass(5);
  // The reset comes while the timer is still mounted, so the unmount after it must not write the
  // old countdown back.
  act(() => void dispatch({ type: 'RESET_REDUCER' }));
  page.unmount();
  expect(read()).toMatchObject({ discounts: [], discountIndex: -1, isDiscountShown: false });
});
