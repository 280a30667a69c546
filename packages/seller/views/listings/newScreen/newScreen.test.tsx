/*
 * Checks the new listings screen, its sort sheet and the plain functions behind them. The tests of
 * the screen and the sheet share a store with the real slices and epics: they press by test ID,
 * wait until things settle, and then look at the stored filter, the listings or the number of
 * searches. The functions for filters, card facts and dots are called directly, with tables of
 * cases where many inputs matter.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { defaultListingRevamp } from '../filters/defaultFilters';
import { SORT_LQS_KEY, SORT_LQS_ORDER } from '../filters/listingFilterVocabulary';
import { updateListingFiltersAllTogether, updateListingFiltersV2 } from '../listingActions';
import { listingsEpics } from '../listingsEpics';
import { storeRevampMeta } from '../lists/listings';
import { listingDots } from './listingDots';
import { newCardCtas, newCardFacts } from './newCardFacts';
import { chooseSector, pressQuickFilter, pressService } from './newListingsFilter';
import { NewListingsScreen } from './NewListingsScreen';
import { SortModal } from './SortModal';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG, COMMERCIAL_LC } = SELLER_CONSTANTS;

/**
 * Prepares a broker who is online, with the new screen and the scores switched on. A test that
 * needs other settings changes them before it renders.
 */
const start = async () => {
  const store = await startStore({ slices: sellerSlices, epics: listingsEpics, person: 'farah-siddiqui' });
  setStoreInstance(store);
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.BROKER_PC }));
  store.dispatch(saveRemoteConfig({ showNewListingsScreen: true, lqsExp: true }));
  store.dispatch(netStatusChanged('online'));
  return {
    ...store,
    // Counting the searches shows that one change of filter leads to one fetch, and not to two.
    // Like the two getters below, it is a function, so each call reads what is true by then.
    searches: () => store.urls().filter((url) => url.includes('/v2/seller/listings/search')).length,
    filter: () => store.getState().filters.listingRevamp,
    // Before the first answer is stored there is no list, and an empty array stands in for it.
    shown: () => store.getState().listingLists.revamp?.items ?? [],
  };
};

/**
 * The navigation comes from the rendered page, so its ref can only be set after renderWith.
 * Settling at the end lets the first search finish before a test begins.
 */
const open = async () => {
  const store = await start();
  const page = renderWith(store, NewListingsScreen);
  setNavigationRef('SELLER', page.navigation as never);
  await settle();
  return { ...store, ...page };
};

/**
 * Cards share one test ID, so the first match is pressed; getAllByTestId throws when there is
 * none.
 */
const press = async (testID: string) => {
  fireEvent.press(screen.getAllByTestId(testID)[0] as never);
  await settle();
};

test('the list opens once, and only a press opens a listing', async () => {
  const { searches, shown, opened } = await open();
  expect(searches()).toBe(1);
  expect(opened).toEqual([]);
  await press('newListingCard');
  expect(opened).toEqual([{ name: 'LISTING_DETAILS_MODAL', params: { listing: shown()[0] } }]);
});

// The statuses chosen before would hide the listings without pictures, so pressQuickFilter has to
// empty them.
test('a quick filter finds its listings, whatever statuses were looked at before', async () => {
  const { send, searches, shown, filter } = await open();
  await act(() =>
    send(updateListingFiltersAllTogether({ ...defaultListingRevamp, status: ['INACTIVE'], quickFilter: '' })),
  );
  expect(shown().every(({ status }) => status === 'INACTIVE')).toBe(true);
  const before = searches();
  await press('quick_NO_IMAGES');
  expect(searches()).toBe(before + 1);
  // The next check would hold for an empty list too, so there must be listings first.
  expect(shown().length).toBeGreaterThan(0);
  expect(shown().every(({ total_images_count: photos }) => photos === 0)).toBe(true);
  // Pressed again, the filter gives way to the defaults; the INACTIVE of the beginning doesn't
  // come back.
  await press('quick_NO_IMAGES');
  expect(filter()).toEqual(defaultListingRevamp);
});

test('what the filter screen has stored is listed, and can be undone where nothing fits', async () => {
  const { send, searches, shown } = await open();
  await act(() => send(updateListingFiltersV2({ type: 'Property ID', value: ['1'] })));
  // One search for opening the screen and one for the changed filter, which the test didn't ask
  // for itself.
  expect(searches()).toBe(2);
  expect(shown()).toEqual([]);
  // The counts may be those of what fits.
  await act(() => send(storeRevampMeta({ quickFilterCounts: { ALL: 0 }, aggregations: {} })));
  // The total is 0 here, but a property ID is set, so NothingHere shows its notice with the button
  // and not the view for an empty sector.
  await press('nothingFitsTryAgain');
  expect(shown().length).toBeGreaterThan(0);
});

test('the low scores set what they need, and take it back', () => {
  const low = pressQuickFilter(defaultListingRevamp, 'LOW_LQS');
  expect(low).toMatchObject({
    sector: 'residential',
    serviceTypes: [SERVICE_BUY, SERVICE_RENT],
    status: ['ACTIVE', 'PENDING'],
    sort: { by: SORT_LQS_KEY, order: SORT_LQS_ORDER },
  });
  // Each field still holds what the quick filter had set, so each goes back to its default.
  expect(pressQuickFilter(low, 'LOW_LQS')).toEqual(defaultListingRevamp);
  // Taking away SERVICE_BUY leaves SERVICE_RENT, which is enough for the low scores. Once that
  // goes too, the quick filter is no longer valid: statuses and sorting are as it had set them and
  // return to the defaults, while the services stay empty as the press left them.
  const onlyRent = pressService(low, SERVICE_BUY);
  expect(onlyRent.quickFilter).toBe('LOW_LQS');
  // Without a home for sale or to let they mean nothing, and neither do their statuses.
  expect(pressService(onlyRent, SERVICE_RENT)).toEqual(defaultListingRevamp);
  // PG doesn't exist among commercial services, so the change of sector must leave no service
  // chosen.
  const pg = pressService(defaultListingRevamp, SERVICE_PG);
  expect(chooseSector(pg, COMMERCIAL_LC)).toMatchObject({ sector: COMMERCIAL_LC, serviceTypes: [] });
});

test('sorting by score has one order, and another order ends the low scores', async () => {
  const store = await start();
  renderWith(store, SortModal);
  await settle();
  await press(`sort_${SORT_LQS_KEY}`);
  expect(screen.queryByTestId('sort_desc')).toBeNull();
  // Choosing a key changes the draft alone; the store still has the default sorting.
  expect(store.filter().sort).toEqual(defaultListingRevamp.sort);
  await press('applySort');
  expect(store.filter().sort).toEqual({ by: SORT_LQS_KEY, order: SORT_LQS_ORDER });

  // The low scores need the sorting by score, so applying price makes them invalid. Their statuses
  // and services go with them, but the new sorting stays, because it is no longer the one they had
  // set. The order is still SORT_LQS_ORDER, as nobody pressed another.
  await act(() => store.send(updateListingFiltersAllTogether(pressQuickFilter(store.filter(), 'LOW_LQS'))));
  await press('sort_price');
  await press('applySort');
  expect(store.filter()).toEqual({ ...defaultListingRevamp, sort: { by: 'price', order: SORT_LQS_ORDER } });
});

// Each case breaks one of the three conditions for offering the score and leaves the other two
// alone.
test.each([
  ['no scores', { lqsExp: false }, {}],
  ['commercial', {}, { sector: COMMERCIAL_LC }],
  ['PG alone', {}, { serviceTypes: [SERVICE_PG] }],
])('no score to sort by: %s', async (_why, config, filter) => {
  const store = await start();
  store.dispatch(saveRemoteConfig(config));
  store.dispatch(updateListingFiltersAllTogether({ ...defaultListingRevamp, ...filter }));
  renderWith(store, SortModal);
  // Finding the price first proves that the sheet was drawn, so the missing score means something.
  expect(screen.getByTestId('sort_price')).toBeTruthy();
  expect(screen.queryByTestId(`sort_${SORT_LQS_KEY}`)).toBeNull();
});

// Each case gives the quick filter, the fields of the listing, and then the facts and titles
// expected in their order. A missing leads_count shows as a dash.
test.each([
  [
    'ALL',
    { status: 'ACTIVE', leads_count: 3, repost_count: 0, report_count: 2 },
    ['Date added: 5 Jan 2026', 'Leads: 3', 'Reports: 2'],
    ['Verify', 'View reports'],
  ],
  [
    // Two of the three labels are the same.
    'EXPIRING_SOON',
    { status: 'ACTIVE', repost_count: 0, is_verified: true },
    ['Expiring on: 6 Mar 2099', 'Leads: -'],
    ['Verify', 'Deactivate'],
  ],
  [
    'ALL',
    {
      status: 'REJECTED',
      status_change_reason: { description: 'Wrong price' },
      status_updated_at: '2026-02-07',
    },
    ['Rejection reason: Wrong price', 'Rejected on: 7 Feb 2026'],
    ['Archive'],
  ],
])('with %s on, the card of %j tells %j and offers %j', (quickFilter, fields, facts, titles) => {
  // The dates are the same for each case, and the case's own fields are spread last so that they
  // win.
  const listing = { id: 1, user_flats: [{ created_at: '2026-01-05', expiry_date: '2099-03-06' }], ...fields };
  expect(newCardFacts(quickFilter, listing).map(({ label, value }) => `${label}: ${value}`)).toEqual(facts);
  // With false for canBoost, no boost can be offered for the listing.
  expect(newCardCtas(quickFilter, listing, false).map(({ title }) => title)).toEqual(titles);
});

// Up to three pictures have a dot each. Of five, picture 2 has others on both sides and takes the
// middle dot. Near the end the remainder gives the dot: picture 3 has (3 + 3) % 5 = 1, and picture
// 4 has (4 + 3) % 5 = 2.
test.each([
  [0, 2, 2, 0, ''],
  [2, 3, 3, 2, ''],
  [0, 5, 3, 0, 'after'],
  [1, 5, 3, 1, 'after'],
  [2, 5, 3, 1, 'before after'],
  [3, 5, 3, 1, 'before'],
  [4, 5, 3, 2, 'before'],
])('picture %i of %i: %i dots, the one at %i on, small ones %s', (index, total, count, active, small) => {
  expect(listingDots(index, total)).toEqual({
    count,
    active,
    hasBefore: small.includes('before'),
    hasAfter: small.includes('after'),
  });
});
