/*
 * Checks the parts of the success page that stand on their own: the card that follows a bought
 * protection, the offers under the payment, and the prompt to rate the app. Each is rendered alone
 * with a store from `startPayRent`, and time passes only through `wait`. What is counted are
 * requests and calls to the native module, so timers left running would show.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { renderWith } from 'test-kit';
import { payoutEpics } from '../payment/payoutEpics';
import { setupEpics } from '../setup/setupEpics';
import { POCActions } from '../state/POCActions';
import { DuruvoZivoActions } from '../subscription/DuruvoZivoActions';
import { startPayRent } from '../testKit/startPayRent';
import { ProtectionStatusCard } from './ProtectionStatusCard';
import { pspEpics } from './pspEpics';
import { SuccessOffers } from './SuccessOffers';
import { usePaymentRatingPrompt } from './usePaymentRatingPrompt';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2024, 11, 1, 12) });
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

// Undoes the silenced console and, above all, the replaced `Platform.OS`, which would otherwise
// carry over into the next case.
afterEach(() => jest.restoreAllMocks());

/**
 * The async variant lets promises finish between timers, so an answer can arrive and set the next
 * timer within one wait.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const WRITTEN = {
  userDto: { fullName: 'Priya Nair' },
  policyNumber: 'POL7',
  policyEndDate: new Date(2024, 11, 31).getTime(),
  orderStatus: [null, { stateId: 2, statusId: 2 }, { stateId: 6, statusId: 2 }],
};

test('a protection that was bought is followed until its policy is written', async () => {
  // Served one at a time by `shift`: first no order, then an unfinished one, then the written
  // policy. Once the list is used up the answer is empty again.
  const orders = [undefined, { orderStatus: [{ stateId: 6, statusId: 1 }] }, WRITTEN];
  const app = await startPayRent({
    epics: payoutEpics,
    instead: () => {
      const order = orders.shift();
      return { body: { data: order ? [{ order }] : [] } };
    },
  });
  renderWith(app, <ProtectionStatusCard orderId={7} protection="RENT_PROTECT" />);
  // Long enough for the card to show the unfinished state; the policy comes within the next 5 s.
  await wait(11_000);
  expect(screen.getByText(/Under Process/)).toBeOnTheScreen();
  expect(screen.getByText('Certificate Generated')).toBeOnTheScreen();
  await wait(5000);
  expect(screen.getByText(/Cover Successful/)).toBeOnTheScreen();
  for (const text of ['Priya Nair', 'POL7', '31 December, 2024'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  // Far beyond the last answer. Still just three requests: asking ends as soon as the policy is
  // written.
  await wait(200_000);
  expect(app.urls()).toEqual(Array(3).fill('v1/orders/7/status?orderType=RENT_PROTECT'));
});

test('after a payment only what can be opened is offered', async () => {
  const app = await startPayRent({ epics: pspEpics });
  const fee = { chargeInRupees: 1250 };
  const { opened } = renderWith(app, <SuccessOffers fee={fee} />);
  await wait(1000);
  expect(screen.getAllByTestId('psp_tile_render')).toHaveLength(2);
  fireEvent.press(screen.getByText('₹200 off'));
  expect(opened).toMatchObject([{ name: 'IN_APP_WEB_VIEW' }]);
  expect(screen.getByText('Earn up to ₹300')).toBeOnTheScreen();

  // The card about missed savings needs the plan's data, so it is pressed only after this
  // dispatch.
  act(
    () =>
      void app.dispatch(DuruvoZivoActions.setFendlowSubscriptionData({ displayPrice: 299, discount: 20 })),
  );
  fireEvent.press(screen.getByText('You could have saved ₹250'));
  expect(app.getState().duruvoZivo).toMatchObject({
    displaySubscriptionModal: true,
    subscriptionModalData: { type: 'onlySubscription' },
  });
  // Who has subscribed has missed nothing, so the card has to vanish without a new render from
  // outside.
  act(() => void app.dispatch(DuruvoZivoActions.setPOCSubscribed()));
  expect(screen.queryByText(/could have saved/)).toBeNull();
});

interface Asked {
  rates?: boolean;
  reviews?: boolean;
}

// The last column counts calls for rating and for review. Staying 11 s is enough and 9 s isn't.
// When both are allowed the rating wins and the review is left out, and on iOS neither is called.
test.each<[string, 'android' | 'ios', Asked, number, number[]]>([
  ['stays', 'android', { rates: true }, 11_000, [1, 0]],
  ['leaves sooner', 'android', { rates: true }, 9000, [0, 0]],
  ['isn’t one to be asked', 'android', {}, 11_000, [0, 0]],
  ['may review it', 'android', { reviews: true }, 11_000, [0, 1]],
  ['may do both', 'android', { rates: true, reviews: true }, 11_000, [1, 0]],
  ['has an iPhone', 'ios', { rates: true, reviews: true }, 11_000, [0, 0]],
])('who %s after a payment (%s, %j, %d ms) is asked to rate and review: %j', async (...given) => {
  const [, os, { rates: showRatingModal = false, reviews = false }, stay, times] = given;
  jest.replaceProperty(Platform, 'OS', os);
  const [showInAppRatings, processInAppReview] = [jest.fn(), jest.fn()];
  Object.assign(NewBridgeModule, { showInAppRatings, processInAppReview });
  const app = await startPayRent({ epics: setupEpics });
  // The two permissions come by different ways: the review from the remote config, the rating from
  // the user's profile.
  app.dispatch(saveRemoteConfig({ rateReturningUser: reviews }));
  app.dispatch(
    POCActions.fetchPOCUserProfileSuccess({
      isReturningUser: true,
      payAgainCards: [],
      isAnyOrderInPayoutSuccessState: false,
      userOrderLimits: [],
      experimentDetails: { showRatingModal },
    }),
  );
  // The hook draws nothing, so a component returning null is enough to run it.
  const { unmount } = renderWith(app, () => {
    usePaymentRatingPrompt();
    return null;
  });
  await wait(stay);
  // Leaving must cancel the pending prompt: in the 9 s case the further 20 s would otherwise let
  // it fire.
  unmount();
  await wait(20_000);
  expect([showInAppRatings, processInAppReview].map(({ mock }) => mock.calls.length)).toEqual(times);
});
