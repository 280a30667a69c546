/*
 * Tests the large card sheet and the repost sheet against a real set of slices and epics, with
 * only the server's answers replaced. Each test starts its own store, fills a list through the
 * usual actions, renders a sheet and then changes what the server answers. The flags that do so
 * are read at each request, so they can be flipped halfway through a test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import { defaultListingsFilterOf } from '../filters/defaultFilters';
import {
  editPropertySuccess,
  fetchCommercialSellerListing,
  fetchSellerListings,
  setSingleListingData,
} from '../listingActions';
import { listingKey } from '../listingKeys';
import { listingsEpics } from '../listingsEpics';
import { getListingList } from '../lists/listingLists';
import { getSheetListing } from '../lists/sheetListing';
import { LargeCardSheet } from './LargeCardSheet';
import { ListingRepostSheet } from './ListingRepostSheet';

const { SERVICE_BUY, SERVICE_RENT, LISTING_FILTER_ACTIVE, LISTING_FILTER_INACTIVE } = SELLER_CONSTANTS;
/**
 * Answers a request in place of the kit. With undefined the kit's own answer is used.
 */
type Instead = (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>;

const start = async (instead?: Instead) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: listingsEpics,
    person: 'farah-siddiqui',
    instead,
  });
  // Fetches the first page of sale listings with one status and reads them back from the store.
  const find = async (status: string) => {
    const filters = { ...defaultListingsFilterOf(SERVICE_BUY), buyTags: [status] };
    await store.send(fetchSellerListings(1, SERVICE_BUY, filters));
    return getListingList(store.getState(), listingKey(SERVICE_BUY)).items;
  };
  return { ...store, find };
};

/**
 * Waits after the press, so that requests and renders are done before a test looks.
 */
const press = async (testID: string) => {
  fireEvent.press(screen.getByTestId(testID));
  await settle();
};

test('the card of a link never shows the listing of the link before', async () => {
  // Holds one release function for each delayed request, so the test decides when the answers
  // arrive.
  const late: (() => void)[] = [];
  let isSlow = false;
  const store = await start(({ url }) =>
    isSlow && url.includes('/v2/')
      ? new Promise((resolve) => late.push(() => resolve(undefined)))
      : undefined,
  );
  const [first = { id: 0 }, second = { id: 0 }] = await store.find(LISTING_FILTER_ACTIVE);
  const open = ({ id }: { id: number }) =>
    renderWith(store, LargeCardSheet, { propertyId: id, fromDeeplink: true });
  const page = open(first);
  await settle();
  expect(screen.getByText(`ID ${first.id}`)).toBeTruthy();
  page.unmount();
  // Set only now, so that the first card loads at once and the second has to wait.
  isSlow = true;
  open(second);
  await act(() => jest.advanceTimersByTimeAsync(500));
  // The store still had the first listing when the second card opened. No ID may be shown until
  // the right one arrives.
  expect(screen.queryByTestId('copyListingId')).toBeNull();
  for (const answer of late) answer();
  await settle();
  expect(screen.getByText(`ID ${second.id}`)).toBeTruthy();
  // One request was held back, so opening the card fetched the listing just once.
  expect(late).toHaveLength(1);
});

test('a listing that can’t be had is asked for again', async () => {
  let isOff = true;
  const store = await start(({ url }) =>
    isOff && url.includes('/v2/') ? { status: 500, text: '{}' } : undefined,
  );
  const [listing = { id: 0 }] = await store.find(LISTING_FILTER_ACTIVE);
  renderWith(store, LargeCardSheet, { propertyId: listing.id, fromDeeplink: true });
  await settle();
  // The server recovers before the press, so the same card must load on the second attempt.
  isOff = false;
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(screen.getByText(`ID ${listing.id}`)).toBeTruthy();
});

test('a price that changes on the web site changes on the card of a commercial listing', async () => {
  // While this is empty the handler stops at its first condition and never touches listing, which
  // is declared further down.
  let price = '';
  const store = await start(({ url }) =>
    price && url.includes('mondrel') && url.includes('search')
      ? { status: 200, text: JSON.stringify({ data: { listings: [{ ...listing, title: price }] } }) }
      : undefined,
  );
  await store.send(fetchCommercialSellerListing(1, SERVICE_RENT, defaultListingsFilterOf(SERVICE_RENT)));
  const [listing = { id: 0 }] = getListingList(store.getState(), listingKey(SERVICE_RENT, true)).items;
  renderWith(store, LargeCardSheet, { listing });
  await settle();
  price = 'An office for less';
  // Reports the edit as the web page would; the card has to fetch the listing anew to show the new
  // title.
  await act(() => store.send(editPropertySuccess({ flatID: listing.id, service: SERVICE_RENT })));
  expect(screen.getByText(price)).toBeTruthy();
});

test('a repost that is refused can be tried again, and is offered no more once it went through', async () => {
  let isOff = true;
  const store = await start(({ url }) =>
    isOff && /flats.*\/status\?/.test(url) ? { status: 500, text: '{}' } : undefined,
  );
  const [listing = { id: 0 }] = await store.find(LISTING_FILTER_INACTIVE);
  await store.send(setSingleListingData(listing));
  renderWith(store, ListingRepostSheet, { listing, service: SERVICE_BUY, isCommercial: false });
  await press('repost');
  // The refusal must leave the status in the store untouched.
  expect(getSheetListing(store.getState())?.status).toBe('INACTIVE');
  isOff = false;
  await press('repost');
  expect(screen.getByTestId('repostDone')).toBeTruthy();
  expect(getSheetListing(store.getState())?.status).toBe('ACTIVE');
});
