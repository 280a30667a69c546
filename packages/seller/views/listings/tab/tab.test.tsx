/*
 * Drives the listings tab through its store and its screen, and checks what is shown, which
 * requests went out and what the state holds. One helper builds a store with the seller's slices
 * and epics, a second also renders the screen on top of it. Steps that set off requests must be
 * followed by a wait until things settle, or the checks would run before the answers are in. The
 * last two tests need no store and call plain functions.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { storeAdProductData } from '../../packages/packageActions';
import { packagesEpics } from '../../packages/packagesEpics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { defaultListingsFilterRent, defaultValuesListings } from '../filters/defaultFilters';
import { getFiltersArray } from '../filters/getFiltersArray';
import { preSelectListingTab, updateListingFilters, updateListingsInitialTabRevamp } from '../listingActions';
import { listingsEpics } from '../listingsEpics';
import { saveSellerReportsCount } from '../reports/reportActions';
import { ListingsTabScreen } from './ListingsTabScreen';
import { settleTags } from './listingTags';
import { boostHintShown } from './listingsTab';

const { LISTING_FILTER_EXPIRED } = SELLER_CONSTANTS;

interface Options extends Partial<Parameters<typeof startStore>[0]> {
  hasReadHint?: boolean;
}

/**
 * Gives a signed-in store without a screen, for tests that look at the epics and the state alone.
 * The hint counts as read unless a test says otherwise, because an open hint keeps the filters
 * from a screen reader.
 */
const start = async (
  person: string,
  userType: string,
  { hasReadHint = true, ...options }: Pick<Options, 'instead' | 'hasReadHint'> = {},
) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: [...listingsEpics, ...packagesEpics],
    person,
    ...options,
  });
  // Code outside the components gets the store from a holder, so each test must put its own there
  // before it dispatches.
  setStoreInstance(store);
  store.dispatch(setTypeOfUser({ userType }));
  if (hasReadHint) store.dispatch(boostHintShown());
  store.dispatch(netStatusChanged('online'));
  /** How often a list was begun. */
  const searches = (): number =>
    store.sent.filter(({ url, body }) =>
      url.endsWith('listings/search')
        ? /"page":1\b/.test(String(body))
        : /seller-listings\?.*[?&]p=1&/.test(url),
    ).length;
  // The count is handed out as a function, since requests go on being sent while the test runs.
  return { ...store, searches };
};

/**
 * The navigation is registered before the first wait, so that whatever opens by itself during the
 * loading finds it.
 */
const open = async (
  person: string,
  userType: string,
  options?: Pick<Options, 'instead' | 'hasReadHint'>,
  params?: object,
) => {
  const store = await start(person, userType, options);
  const page = renderWith(store, ListingsTabScreen, params);
  setNavigationRef('SELLER', page.navigation as never);
  await settle();
  return { ...store, ...page };
};

/**
 * A tab is on when it is selected, a tag when it is checked. An element that is missing gives
 * false just like one that is off, so a false answer alone doesn't prove that it is there.
 */
const isOn = (role: 'tab' | 'checkbox', name: RegExp): boolean =>
  screen.queryByRole(role, { name, [role === 'tab' ? 'selected' : 'checked']: true }) !== null;
const send = async (dispatch: (action: never) => unknown, action: object) => {
  // The result is thrown away with void, because act would turn asynchronous if its callback
  // returned a promise.
  act(() => void dispatch(action as never));
  await settle();
};

// The numbers follow the lists: buy is the first request, rent the second, and the changed filter
// of rent the third. Going to buy and back again adds none, so it ends at 3 with the filter of
// rent still set.
test('a list is asked for when it is first seen, and keeps its own filter', async () => {
  const { searches, dispatch } = await open('farah-siddiqui', USER_TYPE.BROKER_PC);
  expect(searches()).toBe(1);
  expect(isOn('checkbox', /^Active/)).toBe(true);

  fireEvent.press(screen.getByTestId('topTab_rent'));
  await settle();
  expect(searches()).toBe(2);
  expect(isOn('checkbox', /^All/)).toBe(true);
  // The filter screen only stores what was chosen there.
  await send(dispatch, updateListingFilters({ ...defaultListingsFilterRent, bhk: ['2 BHK'] }));
  expect(searches()).toBe(3);
  expect(screen.getByLabelText('Filter, 1 set')).toBeTruthy();

  fireEvent.press(screen.getByTestId('topTab_buy'));
  await settle();
  expect(screen.getByLabelText('Filter')).toBeTruthy();
  fireEvent.press(screen.getByTestId('topTab_rent'));
  await settle();
  expect(screen.getByLabelText('Filter, 1 set')).toBeTruthy();
  expect(searches()).toBe(3);
});

test('a screen reader gets to the hint about boosts alone, until it is closed', async () => {
  const { dispatch } = await open('farah-siddiqui', USER_TYPE.BROKER_PC, { hasReadHint: false });
  const boost = { productId: 1, productName: 'Premier', locality: [] };
  await send(dispatch, storeAdProductData({ rentAds: {}, buyAds: { 1: boost } }));
  // Hidden elements are left out, as a screen reader leaves them out. Without that option the
  // filters could be found behind the open hint.
  const filter = () => screen.queryByTestId('listingFilters', { includeHiddenElements: false });
  expect(filter()).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect(filter()).toBeTruthy();
});

test('a jump to the other sector stays as it was asked, and loads each list once', async () => {
  const { searches, dispatch, getState } = await open('farah-siddiqui', USER_TYPE.BROKER_PC);
  fireEvent.press(screen.getByTestId('topTab_rent'));
  await settle();
  // Buy and rent have been loaded by now, so only the difference from here on belongs to the jump.
  const before = searches();
  await send(
    dispatch,
    preSelectListingTab({ service: 'rent', listingType: LISTING_FILTER_EXPIRED, isCommercial: true }),
  );
  expect(isOn('tab', /Commercial/)).toBe(true);
  expect(isOn('checkbox', /^Expired/)).toBe(true);
  // The epic asks for both sectors of rent, which makes two. A third would mean that the screen
  // had asked once more for a list that was already on its way.
  expect(searches()).toBe(before + 2);
  const shown = getState().listingLists['commercial/rent']?.items ?? [];
  // Needed before the next check, which an empty list would pass without proving anything.
  expect(shown.length).toBeGreaterThan(0);
  expect(shown.every(({ status }) => status === 'INACTIVE')).toBe(true);
  // The request says commercial, but the epic drops that for PG, so the residential side has to
  // come to the front.
  await send(dispatch, preSelectListingTab({ service: 'pg', isCommercial: true }));
  expect(isOn('tab', /Residential/)).toBe(true);
});

test('nobody reports commercial listings: none is shown as reported', async () => {
  const { getState } = await open('farah-siddiqui', USER_TYPE.BROKER_PC);
  fireEvent.press(screen.getByTestId('pill-Commercial'));
  await settle();
  // Shows that there are commercial listings at all, so that the empty list below comes from the
  // tag and not from the person's data.
  expect(getState().listingLists['commercial/buy']?.items.length).toBeGreaterThan(0);
  fireEvent.press(screen.getByTestId('tag_Reported'));
  await settle();
  expect(getState().listingLists['commercial/buy']).toMatchObject({ items: [], state: 'complete' });
});

test('the card about reports leads to some: it stands among the listings that have them', async () => {
  const { dispatch } = await open('farah-siddiqui', USER_TYPE.BROKER_PC);
  // One of these reports belongs to rent and none to buy, which is the tab in front, so the card
  // stays away. The second dispatch adds one for buy, and the card appears.
  const reports = { count: 3, rent_property_count: 1 };
  await send(dispatch, saveSellerReportsCount({ reports }));
  expect(screen.queryByTestId('reportsCard')).toBeNull();
  await send(dispatch, saveSellerReportsCount({ reports: { ...reports, buy_property_count: 1 } }));
  fireEvent.press(screen.getByTestId('reportsCard'));
  await settle();
  expect(isOn('checkbox', /^Reported/)).toBe(true);
});

// The parameters come in two shapes: flat with a service, or with the name of an inner screen and
// its own parameters, which is how the epic opens the older tab.
test.each([
  [{ service: 'rent', source: 'an order' }, /^All/],
  [{ screen: 'rent', params: { reported: true } }, /^Reported/],
])('opened with %j, homes to let are in front', async (params, tag) => {
  await open('farah-siddiqui', USER_TYPE.BROKER_PC, undefined, params);
  expect(isOn('tab', /^Rent/)).toBe(true);
  expect(isOn('checkbox', tag)).toBe(true);
});

// PG exists on the residential side only, so the switch can't keep the service and falls back to
// buy. The list there starts with the tag for all.
test('from PG, “Commercial” leads to what is for sale', async () => {
  await open('farah-siddiqui', USER_TYPE.BROKER_PC);
  fireEvent.press(screen.getByTestId('topTab_pg'));
  await settle();
  fireEvent.press(screen.getByTestId('pill-Commercial'));
  await settle();
  expect(isOn('tab', /^Buy/)).toBe(true);
  expect(screen.queryByTestId('topTab_pg')).toBeNull();
  expect(isOn('checkbox', /^All/)).toBe(true);
});

test('without a connection the tab says so, and the list comes by itself', async () => {
  // The answers are decided at each request: status 0 as long as this is false, and the usual ones
  // once it is true.
  let isOnline = false;
  const { dispatch } = await open('farah-siddiqui', USER_TYPE.BROKER_PC, {
    instead: () => (isOnline ? undefined : { status: 0 }),
  });
  await send(dispatch, netStatusChanged('offline'));
  expect(screen.getByText(SELLER_CONSTANTS.INTERNET_ERROR_MESSAGE)).toBeTruthy();
  // Must change before the store hears of the connection, because that event sets off the request
  // that has to succeed.
  isOnline = true;
  await send(dispatch, netStatusChanged('online'));
  expect(screen.getAllByTestId('listing-card-broker').length).toBeGreaterThan(0);
});

// The remote switch is on in each row, so the route depends on the person, the service and the
// connection. Just the owner with a home for sale gets the upload inside the app; the PG and the
// broker are sent to the web view.
test.each([
  ['an owner in the app', 'buy', USER_TYPE.OWNER_PC, true, 'UPLOAD_PROPERTY_STACK'],
  ['an owner on the site, what is a PG', 'pg', USER_TYPE.OWNER_PC, true, 'SELLER_WEBVIEW_SCREEN'],
  ['a broker on the site', 'rent', USER_TYPE.BROKER_PC, true, 'SELLER_WEBVIEW_SCREEN'],
  ['nobody without a connection', 'buy', USER_TYPE.OWNER_PC, false, undefined],
])('who has no listings posts one: %s', async (_who, service, userType, isOnline, route) => {
  const { dispatch, opened } = await open('new-owner', userType);
  await send(dispatch, saveRemoteConfig({ selfUploadRn: true }));
  fireEvent.press(screen.getByTestId(`topTab_${service}`));
  await settle();
  // The connection goes only after the tab has opened, so the last row tests the button and not
  // the loading. With nothing opened there is no last route, hence undefined.
  if (!isOnline) await send(dispatch, netStatusChanged('offline'));
  fireEvent.press(screen.getByTestId('addListing'));
  await settle();
  expect(opened.at(-1)?.name).toBe(route);
});

test('a link opens the new screen with the same listings, also one that knows only the old tab', async () => {
  // Nothing is rendered here: the epics alone must fill the filter and the list.
  const { dispatch, getState, send: run } = await start('farah-siddiqui', USER_TYPE.BROKER_PC);
  dispatch(saveRemoteConfig({ showNewListingsScreen: true }));
  await run(
    updateListingsInitialTabRevamp({
      service: 'rent',
      listingType: LISTING_FILTER_EXPIRED,
      isCommercial: true,
    }),
  );
  // The link speaks of expired listings, while the filter must hold the word that the search
  // knows, INACTIVE.
  expect(getState().filters.listingRevamp).toMatchObject({
    status: ['INACTIVE'],
    serviceTypes: ['rent'],
    sector: 'commercial',
    quickFilter: '',
  });
  expect(getState().listingLists.revamp?.items.every(({ status }) => status === 'INACTIVE')).toBe(true);

  // The link names a status twice, and the one in the add-on filters wins: PENDING is kept and not
  // Active. Its old key must not travel on into the filter.
  const addOnFilters = { final_status: ['PENDING'], verification: ['Verified'] };
  await run(preSelectListingTab({ service: 'buy', listingType: 'Active', addOnFilters }));
  expect(getState().filters.listingRevamp).toMatchObject({ status: ['PENDING'], verification: ['Verified'] });
  expect(getState().filters.listingRevamp).not.toHaveProperty('final_status');
});

// Ordinary tags add up, as Active and Deleted do. The tag for all and the one for reports each
// stand alone, and whichever was pressed last pushes the others out. Taking the last tag away
// leads back to all, so the result is never empty in these rows.
test.each([
  [['All'], ['All', 'Active'], ['Active']],
  [['Active'], ['Active', 'Deleted'], ['Active', 'Deleted']],
  [['Active', 'Deleted'], ['Active', 'Deleted', 'All'], ['All']],
  [['Active'], [], ['All']],
  [['Active'], ['Active', 'Reported'], ['Reported']],
])('with %j on, a press that makes it %j leaves %j', (before, pressed, after) => {
  expect(settleTags(before, pressed)).toEqual(after);
});

test('the filter’s badge counts what narrows the list, and not its tags', () => {
  const plain = { ...defaultListingsFilterRent, rentTags: ['Expired'] };
  expect(getFiltersArray(plain, defaultValuesListings)).toEqual([]);
  // Four fields narrow the list, and images is one of them although it is false. The tag for
  // expired ones is still in there and adds nothing.
  const narrowed = { ...plain, bhk: ['1 BHK'], minPrice: 5000, images: false, unboosted: true };
  expect(getFiltersArray(narrowed, defaultValuesListings)).toEqual([
    'configuration',
    'price',
    'images',
    'unboosted',
  ]);
});
