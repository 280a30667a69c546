/*
 * Checks the insight helpers on plain numbers, then the insight screen and card against a store
 * with a test seller's listings. The rendered tests call start first, which loads the rent
 * listings, and then count or replace requests by their url. They settle before they look at the
 * screen, so that the answers have come.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import { defaultListingsFilterOf } from '../filters/defaultFilters';
import { fetchSellerListings } from '../listingActions';
import { listingKey } from '../listingKeys';
import { listingsEpics } from '../listingsEpics';
import { getListingList } from '../lists/listingLists';
import { placeOfTooltip } from './InsightGraphTooltip';
import { getHighestView, parseDataSet, parseFreeGraphData } from './insightGraph';
import { PropertyInsightCta } from './PropertyInsightCta';
import { PropertyInsightScreen } from './PropertyInsightScreen';

const { SERVICE_RENT } = SELLER_CONSTANTS;
const VIEWS = '/impressions';

/**
 * A test can put its own answer in place of a request's usual one; the function gives undefined
 * for requests it leaves alone.
 */
const start = async (instead?: (request: SentRequest) => Answer | undefined) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: listingsEpics,
    person: 'arjun-mehta',
    instead,
  });
  // The list must be in the store before it is read below, or there would be no listing to show.
  await store.send(fetchSellerListings(1, SERVICE_RENT, defaultListingsFilterOf(SERVICE_RENT)));
  const { items } = getListingList(store.getState(), listingKey(SERVICE_RENT));
  return { ...store, items, listing: items[0] };
};

/**
 * One point for each number, on days from 1 March on; the written 0 before the day holds for up to
 * nine of them.
 */
const points = (...views: number[]) =>
  parseDataSet(views.map((total_views, index) => ({ date: `2027-03-0${index + 1}`, total_views })));

// Own views, views beside them, and the expected end: 16 is past 15 and gives 30, while 101 is
// past the fixed steps and goes up to the next hundred, 200.
test.each([
  [[], [], 5],
  [[3, 4], [], 5],
  [[16], [], 30],
  [[46], [], 100],
  [[101], [], 200],
  [[3], [40], 45],
])('views of %j beside %j end at %d', (own, others, highest) => {
  expect(getHighestView(points(...own), points(...others))).toBe(highest);
  // With the flag set the second row is left out; otherwise its 900 would set the end.
  expect(getHighestView(points(...own), points(900), true)).toBe(getHighestView(points(...own)));
});

test('days that nobody has compared count as none', () => {
  // The third day has no number to stand beside it and becomes 0.
  expect(parseFreeGraphData(points(1, 2, 3), [7, 8]).map(({ y }) => y)).toEqual([7, 8, 0]);
});

test('what a day tells stays inside the window', () => {
  expect(placeOfTooltip({ x: 10, y: 100, isPaid: false }, 360)).toEqual({ left: 20, top: 48 });
  const { left, top } = placeOfTooltip({ x: 350, y: 30, isPaid: true }, 360);
  // The test counts 170 for the tooltip's width, so left may be 190 at most.
  expect(left + 170).toBeLessThanOrEqual(360);
  expect(top).toBe(30);
});

test('views show as soon as they come, and a press on a day tells them', async () => {
  const { listing, ...store } = await start();
  renderWith(store, PropertyInsightScreen, { listing, service: SERVICE_RENT });
  await settle();
  // The query throws when nothing matches, so the default only satisfies the type.
  const [day = screen.root] = screen.getAllByLabelText(/Views of your property/);
  fireEvent.press(day);
  expect(screen.getByTestId('viewsTooltip')).toBeTruthy();
});

test('views that don’t come in time can be asked for again', async () => {
  // Read anew at each request, so turning it off below lets the second one through.
  let isSlow = true;
  const { listing, sent, ...store } = await start(({ url }) =>
    isSlow && url.includes(VIEWS) ? { status: 503 } : undefined,
  );
  renderWith(store, PropertyInsightScreen, { listing, service: SERVICE_RENT });
  await settle();
  isSlow = false;
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  // One request that got the 503, and one from the press.
  expect(sent.filter(({ url }) => url.includes(VIEWS))).toHaveLength(2);
  expect(screen.getByTestId('viewsChart')).toBeTruthy();
});

test('each of several cards asks once for its views, and keeps them', async () => {
  const { items, sent, ...store } = await start();
  const ids = items.slice(0, 3).map(({ id }) => id);
  renderWith(
    store,
    <>
      {ids.map((id) => (
        <PropertyInsightCta key={id} listingId={id} service={SERVICE_RENT} />
      ))}
    </>,
  );
  await settle();
  // A further second passes before the count, so that a repeated request within it would show.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(sent.filter(({ url }) => url.includes('listing-leads-count'))).toHaveLength(ids.length);
  expect(screen.getAllByText(/^Seen by/)).toHaveLength(ids.length);
});
