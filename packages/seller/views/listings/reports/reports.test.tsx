/*
 * Tests reports from the request to the screen, with the seller's real slices and epics and with
 * answers that a test can replace. The first tests send actions to the store and read selectors;
 * the later ones open the sheet through openReports and press its buttons. Replacements look at
 * the request's url and return undefined for those they leave alone. Several read a variable that
 * the test changes midway, so the order of opening, changing and pressing matters.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import { defaultListingsFilterOf } from '../filters/defaultFilters';
import { fetchSellerListings } from '../listingActions';
import { listingKey } from '../listingKeys';
import { listingsEpics } from '../listingsEpics';
import { findListing, getListingList } from '../lists/listingLists';
import { ListingReports } from './ListingReports';
import {
  fetchReportedListingsHP,
  fetchSellerBulkReportsDetails,
  fetchSellerReportsCount,
  newReportsShown,
  saveReportedListingsHP,
  saveSellerBulkReportsDetails,
} from './reportActions';
import { SellerReportsSelectors } from './sellerReports';

const { SERVICE_BUY, LISTING_FILTER_REPORTED } = SELLER_CONSTANTS;
const REPORTED = { ...defaultListingsFilterOf(SERVICE_BUY), buyTags: [LISTING_FILTER_REPORTED] };

const start = (instead?: (request: SentRequest) => Answer | undefined, person = 'farah-siddiqui') =>
  startStore({ slices: sellerSlices, epics: listingsEpics, person, instead });

const message = (told: object): Answer => ({ status: 200, text: JSON.stringify({ message: told }) });

test('a count that fails announces no old reports as new ones', async () => {
  const answers = [
    message({ count: 5 }),
    message({ count: 7 }),
    { status: 500, text: '{}' },
    message({ count: 7 }),
  ];
  // Each count request uses up one answer, and the loop below ends when none is left.
  const { send, getState } = await start(({ url }) =>
    url.includes('seller_report_count') ? answers.shift() : undefined,
  );
  const grown: boolean[] = [];
  while (answers.length) {
    await send(fetchSellerReportsCount());
    grown.push(SellerReportsSelectors.getShowReportsModal(getState()));
  }
  // 5 and then 7 are growth. The failed third count leaves the flag as it was, and the last 7 is
  // no more than the 7 before it, so the flag drops. Had the failure been stored as a count of 0,
  // that 7 would look like growth.
  expect(grown).toEqual([true, true, true, false]);
});

test('only what has come since the seller was last told is new', async () => {
  // The first 5 is where counting starts, 4 lowers the mark, and the next 5 is one above it and
  // therefore new.
  const answers = [5, 4, 5, 5].map((count) => message({ count }));
  const { send, getState } = await start(({ url }) =>
    url.includes('seller_report_count') ? answers.shift() : undefined,
  );
  const hasNew: boolean[] = [];
  while (answers.length) {
    await send(fetchSellerReportsCount());
    hasNew.push(SellerReportsSelectors.hasNewReports(getState()));
  }
  // It stays new until it was shown, whoever counts again.
  expect(hasNew).toEqual([false, false, true, true]);
  await send(newReportsShown());
  expect(SellerReportsSelectors.hasNewReports(getState())).toBe(false);
});

test('the carousel shows for listings with open reports alone', async () => {
  const { send, getState, sent } = await start();
  await send(fetchSellerBulkReportsDetails());
  // No listing is known to have reports yet, so kindsEpic has no ids to ask about and sends no
  // request.
  expect(sent).toEqual([]);
  const isShown = () => SellerReportsSelectors.getShouldShowSellerReportsCarousel(getState());
  // Kinds are present for listing 1, but their counts are all zero, which must not bring the
  // carousel up.
  await send(saveSellerBulkReportsDetails({ reportsDetailedCount: { 1: { x: 0, y: 0 } } }));
  expect(isShown()).toBe(false);
  await send(fetchReportedListingsHP());
  expect(isShown()).toBe(true);
  // They were answered on another phone: their counts aren't asked for again.
  await send(saveReportedListingsHP({}));
  expect(isShown()).toBe(false);
});

test('the same flat for sale and for rent is reported as to let', async () => {
  // Both searches, for sale and for rent, get this same answer, so listing 7 is found twice and
  // the later service decides its type.
  const found = { data: { hits: { properties: [{ id: 7 }] } } };
  const { send, getState, urls } = await start(({ url }) =>
    url.includes('listings/search') ? { status: 200, text: JSON.stringify(found) } : undefined,
  );
  await send(fetchReportedListingsHP());
  expect(getState().sellerReports.reportedProperties).toMatchObject({ 7: { type: 'rent' } });
  // The last request is the one for the kinds, which reportedListingsEpic sets off with the ids it
  // has just found.
  expect(urls().at(-1)).toContain('property_ids[]=7');
});

const openReports = async (instead?: (request: SentRequest) => Answer | undefined) => {
  const store = await start(instead);
  await store.send(fetchSellerListings(1, SERVICE_BUY, REPORTED));
  const key = listingKey(SERVICE_BUY);
  const [listing = { id: 0 }] = getListingList(store.getState(), key).items;
  const close = jest.fn<void, [(() => void)?]>();
  const target = { listing, service: SERVICE_BUY, isCommercial: false };
  renderWith(store, <ListingReports close={close} target={target} />);
  await settle();
  // Looks the listing up afresh on each call, since the object taken at the start wouldn't show
  // later changes.
  const countOnCard = () => findListing(store.getState(), listing.id, key)?.report_count;
  return { ...store, close, listing, countOnCard };
};

const press = async (testID: string) => {
  fireEvent.press(screen.getByTestId(testID));
  await settle();
};

test('answered reports leave the sheet, and the card behind it', async () => {
  const { countOnCard, listing, sent } = await openReports();
  const before = Number(countOnCard());
  await press('card-stillAvailable');
  expect(screen.queryByTestId('report-sold_out')).toBeNull();
  expect(countOnCard()).toBe(before - 1);
  await press('card-stillYourNumber');
  expect(screen.queryByTestId('report-not_contactable')).toBeNull();
  // One sold-out report is answered first, then two leads with a single press: a card showing 6
  // would go to 5 and then to 3. Hence the two resolve requests expected below.
  expect(countOnCard()).toBe(before - 3);
  const answers = sent.filter(({ url }) => url.includes('not-contactable-reports/resolve'));
  expect(answers.map(({ body }) => JSON.parse(String(body)) as object)).toEqual([
    expect.objectContaining({ property_id: listing.id, service_type: SERVICE_BUY }),
    expect.objectContaining({ property_id: listing.id, service_type: SERVICE_BUY }),
  ]);
});

test('the last answer ends the sheet’s wait', async () => {
  // Turns true when the answer is sent, so the counts asked for afterwards come back empty and the
  // closing button takes the place of the list.
  let isAnswered = false;
  const { close } = await openReports(({ url }) => {
    if (url.includes('sold-out-reports')) isAnswered = true;
    return url.includes('seller_feedback_report')
      ? message({ feedback_report: isAnswered ? {} : { sold_out: 1 } })
      : undefined;
  });
  await press('card-stillAvailable');
  await press('reportsDone');
  expect(close).toHaveBeenCalled();
});

test.each([
  ['no answer', { status: 500, text: '{}' }],
  ['an answer that is none', { status: 200, text: '{"error":true}' }],
])('with %s reports are asked for again', async (_what, off) => {
  let isOff = true;
  await openReports(({ url }) => (isOff && url.includes('feedback_report') ? off : undefined));
  isOff = false;
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(screen.getByTestId('report-sold_out')).toBeTruthy();
});

test('a refused answer keeps the reports', async () => {
  let isOff = false;
  const off = { status: 500, text: '{}' };
  await openReports(({ url }) => (isOff && /feedback_report|resolve/.test(url) ? off : undefined));
  // Switched on only after the sheet has loaded, so that the reports are there and the answer is
  // what gets refused.
  isOff = true;
  await press('card-stillAvailable');
  expect(screen.getByTestId('report-sold_out')).toBeTruthy();
});
