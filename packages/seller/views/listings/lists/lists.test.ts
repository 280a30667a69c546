/*
 * Runs the lists as the app does: start builds a store from the seller's own slices and epics, and
 * test-kit answers the requests. A test sends actions, waits for them to settle, then looks at the
 * lists, at the requests sent or at the actions seen. Where a test needs a special answer it
 * passes a function that is given each request; undefined leaves the request to the kit's usual
 * answer.
 */
import { ignoreElements, tap } from 'rxjs';
import { startStore, type Answer, type SentRequest } from 'test-kit';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { syncListings } from '../../shared/generalActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { appDataEpics } from '../../shell/appDataEpics';
import { sellerSlices } from '../../slices';
import { defaultListingsFilterOf } from '../filters/defaultFilters';
import { updateStatusTags } from '../filters/queryBuilders';
import {
  fetchActiveSlotListings,
  fetchCommercialSellerListing,
  fetchDashboardProperties,
  fetchListings,
  fetchSellerListings,
  fetchSingleListing,
  fetchSingleListingData,
  setSingleListingData,
} from '../listingActions';
import { listingKey, REVAMP_LIST } from '../listingKeys';
import { listingsEpics } from '../listingsEpics';
import { findListing, getListingList, listingListActions, renewList, staysInList } from './listingLists';
import { getListings, ListingSelectors } from './ListingSelectors';
import { getOwnerListings, getOwnerListingsRequest } from '../../shared/ownerListings';

const { SERVICE_BUY, SERVICE_RENT, LISTING_FILTER_ACTIVE, LISTING_FILTER_DELETED } = SELLER_CONSTANTS;

const start = async (
  person: string,
  instead?: (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>,
) => {
  const seen: FluxAction[] = [];
  // Notes every action that passes and emits none: an epic's output is dispatched, so passing
  // actions on would send them round for ever.
  const watch: AppEpic = (actions) =>
    actions.pipe(
      tap((action) => seen.push(action)),
      ignoreElements(),
    );
  const epics = [watch, ...appDataEpics, ...listingsEpics];
  const store = await startStore({ slices: sellerSlices, epics, person, instead });
  // Each status once, so ['ACTIVE'] says that the list has listings and that all of them are
  // active. An empty list gives [].
  const statusesIn = (key: string) => [
    ...new Set(getListingList(store.getState(), key).items.map(({ status }) => status)),
  ];
  // Both helpers read the state anew at each call, so a test can use them before and after a step.
  return { ...store, seen, statusesIn, list: (key: string) => getListingList(store.getState(), key) };
};

/**
 * The service's default filter, narrowed to one status as if its tag had been chosen.
 */
const tagged = (service: string, tag: string) =>
  updateStatusTags(service, defaultListingsFilterOf(service), tag);

const BUY = listingKey(SERVICE_BUY);
const RENT = listingKey(SERVICE_RENT);

test('one sync fills the lists of all services, and each keeps what it was asked for', async () => {
  const { send, getState, list, statusesIn } = await start('farah-siddiqui');
  await send(syncListings());
  const { buy, rent, pg, commercial } = getListings(getState());
  // A list may hold just its first page, so the total can be larger than what is there, but not
  // smaller.
  for (const { listings, counts } of [buy, rent, pg, commercial.buy, commercial.rent]) {
    expect(listings.length).toBeGreaterThan(0);
    expect(counts.total).toBeGreaterThanOrEqual(listings.length);
  }
  // The tab begins with what is live.
  expect(statusesIn(BUY)).toEqual(['ACTIVE']);

  // From here on the rent list is asked for deleted listings, while the one for sale keeps its
  // first filter.
  await send(fetchSellerListings(1, SERVICE_RENT, tagged(SERVICE_RENT, LISTING_FILTER_DELETED)));
  // The sync names no filters and the renewal repeats the known ones, so neither may put the rent
  // list back to active listings.
  await send(syncListings(), ...renewList(getState(), RENT));
  expect([statusesIn(BUY), statusesIn(RENT)]).toEqual([['ACTIVE'], ['DELETED']]);
  expect(staysInList(getState(), RENT, 'ACTIVE')).toBe(false);
  // All deleted listings fit on the loaded page, so the total must be that of the new filter and
  // not the one from before.
  expect(list(RENT).total).toBe(list(RENT).items.length);
});

test.each([
  ['homes', fetchSellerListings, false],
  ['commercial listings', fetchCommercialSellerListing, true],
])(
  'of two filters in a moment the last one’s %s stand, however late the first answers',
  async (_w, ask, isCommercial) => {
    // Counts the searches, leaving out requests for counts. Only the first waits 500 ms, so its
    // answer comes after the second's.
    let asked = 0;
    const { send, statusesIn } = await start('farah-siddiqui', async ({ url }) => {
      if (/seller.listings/.test(url) && !url.includes('count') && ++asked === 1)
        await new Promise((resolve) => setTimeout(resolve, 500));
      return undefined;
    });
    // Both go out in one send, so the second question is asked while the first is still open. If
    // the late answer were taken, the list would show active listings.
    await send(
      ask(1, SERVICE_BUY, tagged(SERVICE_BUY, LISTING_FILTER_ACTIVE)),
      ask(1, SERVICE_BUY, tagged(SERVICE_BUY, LISTING_FILTER_DELETED)),
    );
    expect(statusesIn(listingKey(SERVICE_BUY, isCommercial))).toEqual(['DELETED']);
  },
);

test('a list grows page by page, and asks once for a question that is asked twice', async () => {
  const { send, list, sent } = await start('farah-siddiqui');
  const all = defaultListingsFilterOf(SERVICE_BUY);
  await send(fetchSellerListings(1, SERVICE_BUY, all), fetchSellerListings(1, SERVICE_BUY, all));
  // Of the requests, a search for homes is known by the "hits" it asks for as components.
  expect(sent.filter(({ body }) => body?.includes('"hits"'))).toHaveLength(1);
  const first = list(BUY).items.length;
  // Names no filters: the second page goes on with those the list already has.
  await send(fetchSellerListings(2, SERVICE_BUY));
  expect(list(BUY).items.length).toBeGreaterThan(first);
});

/**
 * Has no package unless told otherwise, so it counts as free to be given one.
 */
const record = (id: number, more: object = {}) => ({ id, status: 'ACTIVE', flat_slot_details: [], ...more });
/**
 * The total of 99 is no measure of the records: whether a page of homes is the last depends on
 * has_next_page alone.
 */
const pageOf = (properties: readonly object[], hasNext = false): Answer => ({
  body: { data: { hits: { properties, has_next_page: hasNext, total: 99 } } },
});

test('who assigns a package finds the listings without one, however many pages have none', async () => {
  const { send, list, seen } = await start('farah-siddiqui', ({ url, body = '{}' }) => {
    if (!url.includes('seller/listings/search')) return undefined;
    const { page } = JSON.parse(body) as { page: number };
    // Pages 1 to 4 have one listing each, with a package, and promise more. Page 5 has the only
    // one without, and is the last.
    return page < 5
      ? pageOf([record(page, { flat_slot_details: [{ slot_id: 1 }] })], true)
      : pageOf([record(5)]);
  });
  await send(fetchActiveSlotListings());
  const histories = seen.filter(({ type }) => type === 'FETCH_DC_VERIFICATION_HISTORY');
  // Listing 1 is left out of the list but is still among the page's ids, and its history is asked
  // for all the same.
  expect(histories[0]?.payload).toEqual({ properties: [1] });
  // One page at a time, each awaited. Pages 2 to 4 add nothing to the list, and it must still go
  // on until page 5 completes it.
  for (let page = 2; page <= 5; page++) await send(listingListActions.more(BUY));
  expect(list(BUY)).toMatchObject({ state: 'complete', items: [{ id: 5 }] });
});

test('lists of a listing that have holes, or are none, are read', async () => {
  const { send, list } = await start('farah-siddiqui', ({ url }) =>
    url.includes('seller/listings/search')
      ? pageOf([
          null as unknown as object,
          record(7, { user_flats: [null, { is_rent: true }], flat_slot_details: [null] }),
          record(8, { user_flats: 5, flat_slot_details: null }),
        ])
      : undefined,
  );
  await send(fetchSellerListings(1, SERVICE_BUY, defaultListingsFilterOf(SERVICE_BUY)));
  // The record that is null is gone. Listing 7 loses the holes in its lists; for listing 8 the
  // number 5 becomes an empty list, but null stays null, because readListings replaces only lists
  // that are there.
  expect(list(BUY).items).toMatchObject([
    { id: 7, user_flats: [{ is_rent: true }], flat_slot_details: [] },
    { id: 8, user_flats: [], flat_slot_details: null },
  ]);
});

test('a page that the login isn’t good for ends the login; an answer without listings has failed', async () => {
  // Taken in turn: the first search gets the 401, the second an answer without hits.
  const answers: Answer[] = [{ status: 401 }, { body: { data: {} } }];
  const { send, list, seen } = await start('farah-siddiqui', ({ url }) =>
    url.includes('seller/listings/search') ? answers.shift() : undefined,
  );
  const all = defaultListingsFilterOf(SERVICE_BUY);
  await send(fetchSellerListings(1, SERVICE_BUY, all, true));
  expect(seen.find(({ type }) => type === 'SHOW_ERROR_MESSAGE')).toMatchObject({
    error: true,
    payload: { status: 401, logout: true },
  });
  // Just one of each, in this order: a failure must take the loader away too.
  expect(seen.filter(({ type }) => type.endsWith('_LOADER')).map(({ type }) => type)).toEqual([
    'SHOW_LOADER',
    'HIDE_LOADER',
  ]);
  // The same question once more: after a failure it is asked again. This answer has no properties,
  // so parseListingsPage throws on reading their length, and the list fails instead of looking
  // empty.
  await send(fetchSellerListings(1, SERVICE_BUY, all));
  expect(list(BUY).state).toBe('failed');
});

test('the same flat for sale and for rent are two listings', async () => {
  const offers = (isRent: boolean, status = 'ACTIVE') =>
    record(7, { status, user_flats: [{ is_rent: isRent }] });
  // Read whenever an answer is made, so changing it later changes what the service says of the
  // flat for sale.
  let sale = 'ACTIVE';
  const { send, getState, list } = await start('farah-siddiqui', ({ url, body = '' }) => {
    // Must be looked at first, since the address of the new search contains that of the old one.
    if (url.includes('v2/seller/listings/search'))
      return {
        body: { data: { listings: [offers(false, sale), offers(true)], total: 2, has_next_page: false } },
      };
    if (url.includes('seller/listings/search')) return pageOf([offers(body.includes('is_rent'))]);
    return undefined;
  });
  await send(
    fetchSellerListings(1, SERVICE_BUY, tagged(SERVICE_BUY, LISTING_FILTER_ACTIVE)),
    fetchSellerListings(1, SERVICE_RENT, tagged(SERVICE_RENT, LISTING_FILTER_ACTIVE)),
    fetchListings(),
  );
  // Both have the id 7, but their rows are 7/sale and 7/rent, so neither replaces the other.
  expect(list(REVAMP_LIST).items).toHaveLength(2);
  sale = 'DELETED';
  await send(fetchSingleListing(7));
  // The list for sale was asked for active listings, so the deleted one leaves it. The offer for
  // rent is untouched, and the new screen keeps both, the first with its new status.
  expect(findListing(getState(), 7, BUY)).toBeUndefined();
  // The id may be text: findListing makes a number of it before it compares.
  expect(findListing(getState(), '7', RENT)?.status).toBe('ACTIVE');
  expect(list(REVAMP_LIST).items.map(({ status }) => status)).toEqual(['DELETED', 'ACTIVE']);
});

test('a listing that comes when its sheet has closed is not shown by the next one', async () => {
  const { send, dispatch, getState } = await start('farah-siddiqui', ({ url }) =>
    url.includes('v2/seller/listings/search') ? { body: { data: { listings: [record(7)] } } } : undefined,
  );
  // Dispatched without waiting, so the sheet closes before the answer is there.
  dispatch(fetchSingleListingData({ listingId: 7 }));
  await send(setSingleListingData({}));
  expect(getState().listings.singleListingData).toEqual({});
  // The same listing, this time with nothing closing the sheet: what was dropped before must not
  // keep it from being shown now.
  await send(fetchSingleListingData({ listingId: 7 }));
  expect(getState().listings.singleListingData).toMatchObject({ id: 7 });
});

test('an owner has all that they offer at hand, without what is deleted; others don’t', async () => {
  const owner = await start('arjun-mehta');
  await owner.send(
    setTypeOfUser({ userType: USER_TYPE.OWNER_PC }),
    fetchDashboardProperties({ isFreemiumEligible: true }),
  );
  const listings = getOwnerListings(owner.getState());
  const statuses = listings.map(({ status }) => status);
  expect(statuses).toContain('INACTIVE');
  expect(statuses).not.toContain('DELETED');
  // Fewer ids than listings: some id is there more than once, and those must not be merged into
  // one.
  expect(new Set(listings.map(({ id }) => id)).size).toBeLessThan(listings.length);
  expect(ListingSelectors.getFreemiumListingData(owner.getState()).length).toBeGreaterThan(0);

  const broker = await start('farah-siddiqui');
  await broker.send(fetchDashboardProperties({ isFreemiumEligible: true }));
  // For a broker nothing may be sent at all, and the request stays as it began.
  expect(broker.sent).toEqual([]);
  expect(getOwnerListingsRequest(broker.getState()).status).toBe('init');
});

test('when one sector’s service fails an owner keeps what the other has, and what was known', async () => {
  // Looked up at each request, so one store can go through several failures in turn.
  let failing = 'trelvis';
  const { send, getState } = await start('arjun-mehta', ({ url }) =>
    failing && url.includes(failing) ? { status: 500 } : undefined,
  );
  const read = async (service: string) => {
    failing = service;
    await send(fetchDashboardProperties());
    const sectors = getOwnerListings(getState()).map(({ is_commercial: isCommercial }) => isCommercial);
    // The status, whether there are homes, and whether there are commercial listings.
    return [getOwnerListingsRequest(getState()).status, sectors.includes(false), sectors.includes(true)];
  };
  await send(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  // The four reads share a store, so their order matters. First nothing can be had, then homes
  // alone, then both. In the last the commercial service fails as in the second, but what the
  // third read brought is still there.
  expect(await read('/api/')).toEqual(['error', false, false]);
  expect(await read('trelvis')).toEqual(['success', true, false]);
  expect(await read('')).toEqual(['success', true, true]);
  expect(await read('trelvis')).toEqual(['success', true, true]);
});

test('an owner whose listings can’t be read doesn’t pass for one without any', async () => {
  // Commercial listings are truly none, while the only home has no id and can't be read. Taken
  // together that must be an error, not an owner with nothing on offer.
  const { send, getState } = await start('arjun-mehta', ({ url }) => ({
    body: { data: { hits: url.includes('commercial') ? [] : { properties: [{ id: null }] } } },
  }));
  await send(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }), fetchDashboardProperties());
  expect(getOwnerListingsRequest(getState()).status).toBe('error');
});
