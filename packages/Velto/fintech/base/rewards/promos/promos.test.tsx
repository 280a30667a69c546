/*
 * Checks the subscription card, the share of the discount ring and the insurance offer by what a
 * payer sees and presses. State is set by dispatching actions to a fresh store before the
 * component is rendered on it, and an added epic writes down the analytics events as `category
 * action`. The card cases then compare a short list of marks found on the screen. Event names are
 * written out as literals, so a changed value in the event constants fails here.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { filter, ignoreElements, tap } from 'rxjs';
import { trackEventAction } from '@tavreno/common/frame/analytics/trackEventAction';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import * as build from '@tavreno/common/platform/buildConfig';
import { renderWith, settle } from 'test-kit';
import { DuruvoZivoActions, type SubscriptionDetails } from '../../payrent/subscription/DuruvoZivoActions';
import { veltoRootReducers } from '../../slices';
import { EC } from '../rewardsEvents';
import { CyberInsuranceHook } from './CyberInsuranceHook';
import { filledShare } from './DiscountRing';
import { DuruvoZivoCard } from './DuruvoZivoCard';
import { duruvoZivoStrings, knowmore } from './duruvoZivoStrings';

// Delays in the rendered components don't run on the real clock.
beforeEach(() => jest.useFakeTimers());

/**
 * Hands back the recorded events, the pages that were navigated to and a way to read the state.
 * `ignoreElements` keeps the listening epic silent: without it the tracked actions would be fed
 * back into the store.
 */
const open = async (shown: React.ReactElement, ...before: { type: string }[]) => {
  const events: string[] = [];
  const store = createBundleStore({
    slices: veltoRootReducers,
    epics: [
      (actions) =>
        actions.pipe(
          filter(trackEventAction.match),
          tap(({ payload }) => events.push(`${payload.category} ${payload.action}`)),
          ignoreElements(),
        ),
    ],
  });
  // Dispatched before rendering, so the first render already finds this state. The given order is
  // kept, as a later action may build on an earlier one.
  for (const action of before) store.dispatch(action);
  const { opened } = renderWith(store, shown);
  await settle();
  return { events, opened, getState: store.getState };
};

const { setFendlowSubscriptionData, applySubscription } = DuruvoZivoActions;
/**
 * More is used than the maximum: 1000 − 1200 is below zero, which `useSubscription` turns into 0.
 * The ring is still expected for such a subscriber.
 */
const held = { subscribed: true, endDate: '2999-01-05', maxDiscount: 1000, usedDiscount: 1200 };
const expired = { endDate: '2020-01-05' };
const isNewAppSubscribedUser = true;
const HOME = undefined;
const REWARDS = EC.POC_REWARDS_PAGE;

/** What tells the cards apart. */
const seen = (): string[] =>
  [
    screen.queryByLabelText(/^Discount left/) && 'ring',
    screen.queryByText(/Total saved$/) && 'savings',
    ...[knowmore, duruvoZivoStrings.renew, duruvoZivoStrings.renewAdvance].filter((text) =>
      screen.queryByText(text),
    ),
  ].filter((mark) => mark !== null);

// Rows that differ in one thing carry the rules: without a subscription the older app's payer sees
// nothing at home but an offer in the rewards tab, a past `endDate` outweighs `subscribed: true`,
// and a null one doesn't count as run out.
test.each<[string, SubscriptionDetails, string | undefined, string[]]>([
  ['a payer of the older app at home', held, HOME, []],
  ['the same without a subscription', {}, HOME, []],
  ['the same in the rewards tab', {}, REWARDS, ['Know more']],
  ['a subscriber of the older app there', held, REWARDS, ['savings']],
  ['one whose subscription ran out there', expired, REWARDS, ['savings', 'Renew now']],
  ['a payer at home', { isNewAppSubscribedUser }, HOME, ['Know more']],
  ['a subscriber', { isNewAppSubscribedUser, ...held }, HOME, ['ring', 'savings']],
  [
    'one near the end',
    { isNewAppSubscribedUser, ...held, renewInAdvance: true },
    REWARDS,
    ['ring', 'savings', 'Renew in advance'],
  ],
  ['one past it', { isNewAppSubscribedUser, ...expired }, HOME, ['savings', 'Renew now']],
  [
    'one past it who still counts as a subscriber',
    { isNewAppSubscribedUser, ...held, ...expired },
    HOME,
    ['savings', 'Renew now'],
  ],
  ['one without an end', { isNewAppSubscribedUser, ...held, endDate: null }, HOME, ['ring', 'savings']],
])('%s sees their own card', async (_who, details, source, marks) => {
  await open(<DuruvoZivoCard source={source} />, setFendlowSubscriptionData(details));
  // `seen` lists its marks in a fixed order, ring first and renewal last, and the expected lists
  // follow it.
  expect(seen()).toEqual(marks);
});

test('no card is shown while the subscription is being bought', async () => {
  // With these details alone the card would be shown at home, so it is `applySubscription` that
  // hides it.
  const details = setFendlowSubscriptionData({ isNewAppSubscribedUser });
  await open(<DuruvoZivoCard />, details, applySubscription());
  expect(screen.queryByText(knowmore)).toBeNull();
});

// Both renewals share a button id; `renewInAdvance` decides which event is sent.
test.each<[string, SubscriptionDetails, string]>([
  ['subscription_promotion', {}, 'new_subscription_cta'],
  ['renew_subscription', expired, 'renew_clicked'],
  ['renew_subscription', { ...held, isNewAppSubscribedUser, renewInAdvance: true }, 'renew_advance_clicked'],
])('%s opens the subscription’s sheet', async (button, details, event) => {
  const { events, getState } = await open(
    <DuruvoZivoCard hideNativeTabBar source={REWARDS} />,
    setFendlowSubscriptionData(details),
  );
  fireEvent.press(screen.getByTestId(button));
  // The whole list is compared, so a second event for the same press would fail.
  expect(events).toEqual([`${REWARDS} ${event}`]);
  expect(getState().duruvoZivo).toMatchObject({
    displaySubscriptionModal: true,
    subscriptionModalData: { type: 'onlySubscription', hideNativeTabBar: true },
  });
});

// An empty ring keeps a sliver of 0.001, and a total of 0 gives the same instead of 0 / 0.
test.each([
  ['nothing left', 1000, 0, 0.001],
  ['half of it', 1000, 500, 0.501],
  ['all of it', 1000, 1000, 1],
  ['no discount at all', 0, 0, 0.001],
])('the ring with %s', (_what, total, current, share) => {
  expect(filledShare(total, current)).toBeCloseTo(share, 4);
});

test('the insurance is offered and opened, but not in the pay-rent app', async () => {
  const { events, opened } = await open(<CyberInsuranceHook />);
  fireEvent.press(screen.getByTestId('cyber_insurance_hook'));
  expect(events).toEqual([`${REWARDS} insurance_seen`, `${REWARDS} insurance_clicked`]);
  expect(opened).toEqual([
    { name: 'InsuranceLandingPage', params: { type: 'CYBER_INSURANCE', from: 'REWARDS_VIEW' } },
  ]);
  screen.unmount();

  // From here on the build answers as the pay-rent app. The offer must neither be drawn nor
  // reported as seen, hence the check of the events too.
  jest.spyOn(build, 'isPocApp').mockReturnValue(true);
  const other = await open(<CyberInsuranceHook />);
  expect(screen.queryByTestId('cyber_insurance_hook')).toBeNull();
  expect(other.events).toEqual([]);
});
