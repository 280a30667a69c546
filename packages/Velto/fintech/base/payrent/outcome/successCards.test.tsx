import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { renderWith } from 'test-kit';
import { payoutEpics } from '../payment/payoutEpics';
import { setupEpics } from '../setup/setupEpics';
import { POCActions } from '../state/POCActions';
import { startPayRent } from '../testKit/startPayRent';
import { ProtectionStatusCard } from './ProtectionStatusCard';
import { pspEpics } from './pspEpics';
import { SuccessOffers } from './SuccessOffers';
import { usePaymentRatingPrompt } from './usePaymentRatingPrompt';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2024, 11, 1, 12) });
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

afterEach(() => jest.restoreAllMocks());

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const WRITTEN = {
  userDto: { fullName: 'Priya Nair' },
  policyNumber: 'POL7',
  policyEndDate: new Date(2024, 11, 31).getTime(),
  orderStatus: [null, { stateId: 2, statusId: 2 }, { stateId: 6, statusId: 2 }],
};

test('a protection that was bought is followed until its policy is written', async () => {
  const orders = [undefined, { orderStatus: [{ stateId: 6, statusId: 1 }] }, WRITTEN];
  const app = await startPayRent({
    epics: payoutEpics,
    instead: () => {
      const order = orders.shift();
      return { body: { data: order ? [{ order }] : [] } };
    },
  });
  renderWith(app, <ProtectionStatusCard orderId={7} protection="RENT_PROTECT" />);
  await wait(11_000);
  expect(screen.getByText(/Under Process/)).toBeOnTheScreen();
  expect(screen.getByText('Certificate Generated')).toBeOnTheScreen();
  await wait(5000);
  expect(screen.getByText(/Cover Successful/)).toBeOnTheScreen();
  for (const text of ['Priya Nair', 'POL7', '31 December, 2024'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  await wait(200_000);
  expect(app.urls()).toEqual(Array(3).fill('v1/orders/7/status?orderType=RENT_PROTECT'));
});

test('after a payment only what can be opened is offered', async () => {
  const app = await startPayRent({ epics: pspEpics });
  const { opened } = renderWith(app, SuccessOffers);
  await wait(1000);
  expect(screen.getAllByTestId('psp_tile_render')).toHaveLength(1);
  fireEvent.press(screen.getByText('₹200 off'));
  expect(opened).toMatchObject([{ name: 'IN_APP_WEB_VIEW' }]);
});

test.each([
  ['stays', 'android', true, 11_000, 1],
  ['leaves sooner', 'android', true, 9000, 0],
  ['isn’t one to be asked', 'android', false, 11_000, 0],
  ['has an iPhone', 'ios', true, 11_000, 0],
] as const)('who %s after a payment (%s, %s, %d ms) rates the app %d times', async (...given) => {
  const [, os, showRatingModal, stay, times] = given;
  jest.replaceProperty(Platform, 'OS', os);
  const showInAppRatings = jest.fn();
  Object.assign(NewBridgeModule, { showInAppRatings });
  const app = await startPayRent({ epics: setupEpics });
  app.dispatch(
    POCActions.fetchPOCUserProfileSuccess({
      isReturningUser: true,
      payAgainCards: [],
      isAnyOrderInPayoutSuccessState: false,
      userOrderLimits: [],
      experimentDetails: { showRatingModal },
    }),
  );
  const { unmount } = renderWith(app, () => {
    usePaymentRatingPrompt();
    return null;
  });
  await wait(stay);
  unmount();
  await wait(20_000);
  expect(showInAppRatings).toHaveBeenCalledTimes(times);
});
