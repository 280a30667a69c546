/*
 * Checks that a write reaches just the one listing it is meant for when four listings share a
 * number. A shelf plays the server: it holds a home and a shop, each for sale and to let, all with
 * the same id. Each case loads all the lists from the shelf, changes the shelf as the server
 * would, sends the write and compares the lists before and after. The combined list is compared
 * with the shelf at the end.
 */
import { settle, startStore, type Answer, type SentRequest } from 'test-kit';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import { defaultListingsFilterOf } from '../filters/defaultFilters';
import {
  deleteCommercialListings,
  editAdProductStatus,
  fetchCommercialSellerListing,
  fetchListings,
  fetchSellerListings,
  updateListingDataForVideoStatus,
  updateListingStatusBulk,
  updateSingleListingStatusBroker,
} from '../listingActions';
import { listingKey, REVAMP_LIST } from '../listingKeys';
import { listingsEpics } from '../listingsEpics';
import { getListingList } from '../lists/listingLists';

const { SERVICE_BUY, SERVICE_RENT, LISTING_TYPE_DELETED: DELETED } = SELLER_CONSTANTS;
const ID = 7;
/**
 * The key of a list is made of the service and of whether it is commercial, which is what tells
 * the four listings apart here.
 */
const [SALE, RENT] = [SERVICE_BUY, SERVICE_RENT].map((service) => listingKey(service));
const [SHOP, SHOP_TO_LET] = [SERVICE_BUY, SERVICE_RENT].map((service) => listingKey(service, true));

type Shelf = Record<string, object>;

/**
 * The home and the shop of one service have the same content, field for field. Code that goes by
 * id, or even by id and service, would therefore hit both; only the list key separates them.
 */
const createShelf = (): Shelf => {
  const listing = (service: string) => ({
    id: ID,
    status: 'ACTIVE',
    service: service.toUpperCase(),
    listing_type: service,
    user_flats: [{ is_rent: service === SERVICE_RENT }],
    flat_slot_details: [{ slot_id: 1 }],
  });
  return Object.fromEntries(
    [false, true].flatMap((isCommercial) =>
      [SERVICE_BUY, SERVICE_RENT].map((service) => [listingKey(service, isCommercial), listing(service)]),
    ),
  );
};

/** What the services answer who have that on the shelf. */
const answerFrom =
  (shelf: Shelf) =>
  ({ url, body = '', method }: SentRequest): Answer | undefined => {
    const [pathname = '', query = ''] = url.split('?');
    // Reads the shelf at the time of the request, so a search that follows the write gets the
    // changed listing.
    const all = (...keys: (string | undefined)[]) => keys.map((key = '') => shelf[key]);
    const told = (data: object): Answer => ({ body: { data } });
    // The deletion of a shop has to name the listing: brokerChangeEpic takes an answer that
    // doesn't name it for a failure.
    if (method === 'DELETE') return told({ listing_id: [ID] });
    // The bulk case deletes the home to let, so its number is confirmed under rent and not under
    // buy.
    if (pathname.endsWith('status/bulk'))
      return { body: { successfully_updated_flats: { buy: [], rent: [ID] } } };
    // Must come before the check for 'seller/listings/search' below, since this path ends with
    // that as well and would get an answer of the wrong shape.
    if (pathname.endsWith('v2/seller/listings/search')) return told({ listings: all(SALE, RENT), total: 2 });
    if (pathname.endsWith('commercial/seller-listings/search'))
      return told({ listings: all(SHOP, SHOP_TO_LET), total: 2 });
    if (pathname.endsWith('commercial/seller-listings'))
      return told({
        hits: all(query.startsWith('service_id=2') ? SHOP : SHOP_TO_LET),
        paginatedInfo: { pageNumber: 1, totalCount: 1 },
      });
    if (pathname.endsWith('seller/listings/search'))
      return told({ hits: { properties: all(body.includes('"is_buy":true') ? SALE : RENT), total: 1 } });
    return /status|ad-products/.test(pathname) ? { body: {} } : undefined;
  };

const toDelete = { id: ID, status: DELETED };
const deletion = { flat_id: ID, status: DELETED };
const mark = { flatID: ID, adProductType: 'zireruzi', payloadToPass: {} };

test.each<[string, FluxAction, string | undefined, object]>([
  [
    'a home for sale goes',
    updateSingleListingStatusBroker({ ...toDelete, service: SERVICE_BUY }),
    SALE,
    { status: DELETED },
  ],
  [
    'a home to let goes',
    updateListingStatusBulk({ user_flats: { buy: [], rent: [deletion] }, service: SERVICE_RENT }),
    RENT,
    { status: DELETED },
  ],
  [
    'a shop for sale goes',
    deleteCommercialListings({ id: ID, service: SERVICE_BUY }),
    SHOP,
    { status: DELETED },
  ],
  [
    'a shop to let goes',
    updateSingleListingStatusBroker({ ...toDelete, service: SERVICE_RENT, isCommercial: true }),
    SHOP_TO_LET,
    { status: DELETED },
  ],
  [
    'a home for sale is marked',
    editAdProductStatus({ ...mark, service: SERVICE_BUY }),
    SALE,
    { is_zireruzi: true },
  ],
  [
    'a home to let gets a video',
    updateListingDataForVideoStatus({ listingId: ID, service: SERVICE_RENT, requestRaiseType: 'DC_VIDEO' }),
    RENT,
    { shorts_verification_status: 'DC_VIDEO_PENDING' },
  ],
])('%s, and nothing else of that number changes', async (_what, write, changed = '', change) => {
  // Each case gets a shelf of its own, because the test changes it.
  const shelf = createShelf();
  const { send, getState } = await startStore({
    slices: sellerSlices,
    epics: listingsEpics,
    person: 'farah-siddiqui',
    instead: answerFrom(shelf),
  });
  // The commercial lists come first, as whoever looks for the number alone would find them.
  for (const ask of [fetchCommercialSellerListing, fetchSellerListings])
    for (const service of [SERVICE_BUY, SERVICE_RENT])
      await send(ask(1, service, defaultListingsFilterOf(service)));
  await send(fetchListings());
  const shown = (key = '') => getListingList(getState(), key).items;
  const all = () =>
    Object.fromEntries([SALE, RENT, SHOP, SHOP_TO_LET].map((key = '') => [key, shown(key)[0]]));
  const before = all();

  // The shelf changes before the write is sent, so that whatever the write makes the lists fetch
  // again already has the new state. The entry is replaced by a copy, which leaves the objects
  // behind the earlier snapshot as they were.
  shelf[changed] = { ...shelf[changed], ...change };
  await send(write);
  // Gives delayed follow-up requests time to go out before the lists are read again.
  await jest.advanceTimersByTimeAsync(2000);
  await settle();
  // Splits off the listing that was meant to change; the three others must equal their earlier
  // selves completely.
  const { [changed]: after, ...others } = all();
  const { [changed]: _old, ...untouched } = before;
  expect(after).toMatchObject(change);
  expect(others).toEqual(untouched);
  // The combined list holds the two homes only. In the cases about shops it has to stay as it was,
  // since neither home on the shelf has changed.
  expect(shown(REVAMP_LIST)).toMatchObject([shelf[SALE ?? ''], shelf[RENT ?? '']]);
});
