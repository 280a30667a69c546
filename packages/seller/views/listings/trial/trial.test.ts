/*
 * Checks the free trial from its day count to its pages. The first test feeds end dates to
 * `trialStep` against a fixed noon. The other two run a store with the seller's slices and epics:
 * one follows an offer to the request it causes, the other moves the clock and sees which page is
 * due.
 */
import { setTypeOfUser, storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { ONE_DAY } from '@tavreno/common/shared/dates/timeSpans';
import { startStore } from 'test-kit';
import { sellerSlices } from '../../slices';
import { fetchDashboardProperties } from '../listingActions';
import { listingsEpics } from '../listingsEpics';
import { freeTrialHomeStart, freeTrialOpening } from './freeTrialHome';
import { getTrialPage } from './freeTrial';
import { TRIAL_OVER, trialStep } from './trialStep';

/**
 * Months count from 0, so this is noon on 20 May in local time, the same day as the bare date in
 * the table.
 */
const NOON = new Date(2026, 4, 20, 12).getTime();
const inDays = (days: number, hours = 0): string =>
  new Date(NOON + days * ONE_DAY + hours * 3_600_000).toISOString();

// The bare date still counts as day 3 at noon because such a trial runs to the end of its day. At
// -7 days a trial is still over; at -8 it is forgotten.
test.each([
  ['begins', inDays(3), 0],
  ['has its first day', inDays(2), 1],
  ['has its last day', inDays(0, 1), 3],
  ['ends with a day that has no time', '2026-05-20', 3],
  ['has just ended', inDays(0, -1), TRIAL_OVER],
  ['ended a week ago', inDays(-7), TRIAL_OVER],
  ['ended long ago', inDays(-8), undefined],
  ['never was', '', undefined],
  ['can’t be read', 'soon', undefined],
])('a trial %s', (_name, end, step) => {
  expect(trialStep(end, NOON)).toBe(step);
});

const startOwner = async () => {
  const store = await startStore({ slices: sellerSlices, epics: listingsEpics, person: 'kiran-dutta' });
  store.dispatch(setTypeOfUser({ userType: 'Owner' }));
  return store;
};

test('the first listing gets the trial that is offered, once', async () => {
  const { decide, send, getState, sent } = await startOwner();
  const slots = () => sent.filter(({ url }) => url.includes('freemium-slots'));
  const start = async (): Promise<void> => {
    await send(fetchDashboardProperties({ isFreemiumEligible: true }));
    // The start row gives nothing for somebody who isn't an owner, hence the check before sending.
    const asked = freeTrialHomeStart[0]?.(getState());
    if (asked) await send(asked);
  };
  await start();
  expect(slots()).toEqual([]);
  await decide('freeTrial', 'offered');
  // Started twice on purpose: the list below must still hold a single request.
  await start();
  await start();
  const [listing] = getState().listings.freemiumProperties;
  expect(slots().map(({ body }) => JSON.parse(String(body)) as object)).toEqual([
    expect.objectContaining({ promoted_listings: listing?.id, service_type: 'rent' }),
  ]);
});

test('each page of a trial comes once, by its day', async () => {
  jest.setSystemTime(NOON);
  const { dispatch, getState } = await startOwner();
  const { data } = getState().common.user;
  const visit = (day: number): string | undefined => {
    jest.setSystemTime(NOON + day * ONE_DAY);
    // Read before opening, since opening marks the page as shown and the selector would then
    // return nothing.
    const page = getTrialPage(getState())?.page;
    if (freeTrialOpening.isDue(getState())) dispatch(freeTrialOpening.open());
    return page;
  };
  expect(visit(0)).toBeUndefined();
  dispatch(storeUserRecord({ ...data, latest_freemium_slot_end_date: inDays(3) }));
  // The trial ends at noon on day 3, so a visit at that very moment is already 'over'. Day 2 is
  // left out, which does no harm to the pages that follow.
  expect([0, 0, 1, 1, 3, 4, 5].map(visit)).toEqual([
    'welcome',
    undefined,
    'day',
    undefined,
    'over',
    undefined,
    undefined,
  ]);
});
