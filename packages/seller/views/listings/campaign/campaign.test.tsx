/*
 * Checks how campaign figures are written, where an axis ends, which slot of a listing counts, and
 * what is shown when answers come late or fail. The first tests call plain functions. The later
 * ones render components on a store with the seller slices and the campaign epics, where `instead`
 * answers chosen requests. The tests about late answers hold one back with `holdBack`, move on to
 * another campaign, then release it and see which total stands.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { sellerSlices } from '../../slices';
import type { ListingRecord } from '../ListingRecord';
import { AudienceMaximizerCard } from './AudienceMaximizerCard';
import { AudienceMaximizerScreen } from './AudienceMaximizerScreen';
import type { CampaignDay } from './campaignActions';
import { campaignEpics } from './campaignEpics';
import { formatCountToKandM, getMaxClickCount } from './campaignFigures';
import { getOwnerAmSlotInfo } from './getOwnerAmSlotInfo';

/**
 * May answer a request in place of the kit, at once or later. Undefined means that it has no
 * answer of its own.
 */
type Instead = (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>;

const start = (person: string, instead?: Instead) =>
  startStore({ slices: sellerSlices, epics: campaignEpics, person, instead });

// Covers both sides of each limit. 999,999 gives "1000.00K" because the letter is picked before
// the number is rounded.
test.each([
  [9999, '9999'],
  [10_000, '10K'],
  [12_500, '12.50K'],
  [999_999, '1000.00K'],
  [1_000_000, '1M'],
  [2_250_000, '2.25M'],
])('%d is written as %s', (count, text) => expect(formatCountToKandM(count)).toBe(text));

// 10 is still on the small axis while 11 already gives 100, and a full hundred isn't raised
// further.
test.each([
  [[], 10],
  [[0, 0], 10],
  [[10], 10],
  [[3, 11], 100],
  [[100], 100],
  [[1234], 1300],
])('the axis for %j ends at %d', (clicks, end) => {
  // The cast is enough because `getMaxClickCount` reads no other field.
  const days = clicks.map((clicksCount) => ({ clicksCount }) as CampaignDay);
  expect(getMaxClickCount(days)).toBe(end);
});

const PRODUCT = { product_name: 'Owner Didorode Vizazadur' };
const slot = (id: number, status = 'ACTIVE', details?: object) => ({
  slot_id: id,
  status,
  extra_info: {
    products: [{ ...PRODUCT, product_details: details }],
    start_date: '2026-01-01',
    expiry_date: '2026-02-01',
  },
});
const listing = (id: number, ...slots: readonly ReturnType<typeof slot>[]): ListingRecord => ({
  id,
  status: 'ACTIVE',
  flat_slot_details: slots,
});

test('the first slot that runs counts, with the days of its product before its own', () => {
  // Only the start is given for the product, so the end has to come from the slot's own
  // `expiry_date`. Slot 3 runs too but comes after slot 2.
  const details = { product_start_date: '2026-01-05' };
  const found = getOwnerAmSlotInfo({
    listingData: listing(7, slot(1, 'INACTIVE'), slot(2, 'ACTIVE', details), slot(3)),
  });
  expect(found).toMatchObject({
    visible: true,
    slotId: 2,
    projectId: 7,
    startDate: '2026-01-05',
    endDate: '2026-02-01',
  });
  expect(getOwnerAmSlotInfo({ listingData: listing(7, slot(1, 'INACTIVE')) }).visible).toBe(false);
});

/**
 * One day with one count, so the total equals that count: 111 marks the late answer and 222 the
 * other.
 */
const daysWith = (impressions: number): Answer => ({
  status: 200,
  body: { data: { daily_events_list: [{ events_date: '05/03/2026', impressions_count: impressions }] } },
});

/** The first answer is held back until the other one has come. */
const holdBack = (isFirst: (url: string) => boolean) => {
  // The promise runs its function at once, so `release` is already the real one when `holdBack`
  // returns.
  let release = (): void => undefined;
  const isLate = new Promise<void>((resolve) => (release = resolve));
  const instead: Instead = async ({ url }) => {
    if (!url.includes('/audience/')) return undefined;
    if (!isFirst(url)) return daysWith(222);
    await isLate;
    return daysWith(111);
  };
  return { instead, release: () => release() };
};

// In the second case the listing's number stays 7 and only the slot differs. It fails if figures
// are kept by listing number alone.
test.each([
  ['another listing', 8],
  ['the same flat for rent', 7],
])('figures of one campaign never stand under %s', async (_which, id) => {
  const { instead, release } = holdBack((url) => url.includes('slot_id=1'));
  const store = await start('arjun-mehta', instead);
  const first = renderWith(store, () => <AudienceMaximizerCard selectedListing={listing(7, slot(1))} />);
  // Gives the first request time to go out before its card is removed. Otherwise there would be no
  // late answer to test.
  await act(() => jest.advanceTimersByTimeAsync(100));
  first.unmount();
  renderWith(store, () => <AudienceMaximizerCard selectedListing={listing(id, slot(2))} />);
  await act(() => jest.advanceTimersByTimeAsync(100));
  // Now the answer for slot 1 arrives, after the one for slot 2.
  release();
  await settle();
  screen.getByText('222');
  expect(screen.queryByText('111')).toBeNull();
});

// The builder's store has room for one chart, so here a late answer could replace the right one.
test('a builder who turns to another project doesn’t get the figures of the first', async () => {
  const { instead, release } = holdBack((url) => url.includes('/audience/4711'));
  const store = await start('vikram-shetty', instead);
  renderWith(store, AudienceMaximizerScreen);
  await act(() => jest.advanceTimersByTimeAsync(500));
  fireEvent.press(screen.getByTestId('tag_4712'));
  await act(() => jest.advanceTimersByTimeAsync(500));
  release();
  await settle();
  screen.getByText('222');
  expect(screen.queryByText('111')).toBeNull();
});

test('a failure isn’t taken for a missing package', async () => {
  // While this is true only the names fail. That leaves the list of projects empty, just as it is
  // without a package.
  let isDown = true;
  const store = await start('vikram-shetty', ({ url }) => {
    if (isDown && url.includes('audience-projects/names')) return { status: 500, body: {} };
    return url.includes('audience-slots') && !isDown
      ? { status: 200, body: { data: { slot_ids: [] } } }
      : undefined;
  });
  renderWith(store, AudienceMaximizerScreen);
  await settle();
  expect(screen.queryByTestId('noCampaign')).toBeNull();
  // From here on the slots come back as an empty list, which does mean that there is no package,
  // so the notice must appear.
  isDown = false;
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  screen.getByText('No Didorode Vizazadur package active.');
});
