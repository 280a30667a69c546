import { ExitIntentActions } from './ExitIntentActions';
import { exitIntentReducer } from './exitIntentReducer';
import { ExitIntentSelectors } from './ExitIntentSelectors';

const { reducer } = exitIntentReducer;
const START = reducer(undefined, { type: '' });

const visitor = {
  exitIntentReducer: { ...START, exitIntentSessionsShown: 1 },
  configData: { configGroupData: { Discount: { LimitedTimeOffer: { maxLimit: 2 } } } },
};

test.each([
  ['who saw it once of two times', visitor, true],
  ['on a phone that has shown it twice', { exitIntentReducer: { exitIntentSessionsShown: 2 } }, false],
  ['who saw it in this run', { exitIntentReducer: { exitIntentCurrentSession: true } }, false],
  ['whose offer runs', { exitIntentReducer: { offerTimerVisibility: true } }, false],
  ['with a login', { common: { user: { isLoggedIn: true } } }, false],
  ['who came by a friend’s link', { referral: { fromDeeplink: true } }, false],
  ['while no limit is configured', { configData: {} }, false],
])('a visitor %s', (_case, state, isEligible) => {
  expect(ExitIntentSelectors.getIsExitIntentEligible({ ...visitor, ...state } as never)).toBe(isEligible);
});

test('the offer ends with a payment, and is still counted', () => {
  const offered = [
    ExitIntentActions.setExitIntentCurrentSession(),
    ExitIntentActions.incrementSessionShown(),
    ExitIntentActions.setDiscountEligibility(true),
    ExitIntentActions.setOfferTimerVisibility(true),
    ExitIntentActions.clearExitIntentData(),
  ].reduce(reducer, START);
  expect(offered).toEqual({ ...START, exitIntentCurrentSession: true, exitIntentSessionsShown: 1 });
});
