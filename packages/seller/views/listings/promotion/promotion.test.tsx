/*
 * Runs the promotion pages against a store with the real slices and epics, while the test kit
 * answers the requests. `start` loads packages, counts and a list and picks a fitting listing from
 * it; `open` also renders the page of available packages. A test may pass an `Instead` to replace
 * single answers. The checks look at the routes opened, the marks shown, the requests sent or the
 * listing as the store holds it afterwards.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { fetchSubscriptionDetails } from '../../packages/packageActions';
import { packagesEpics } from '../../packages/packagesEpics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import { initialListingFilters } from '../filters/defaultFilters';
import {
  fetchAdProductsCounts,
  fetchCommercialSellerListing,
  fetchCreditsData,
  fetchSellerListings,
  initFetchPropertyDetails,
} from '../listingActions';
import { listingKey, type ListingService } from '../listingKeys';
import type { ListingRecord, ListingSlot } from '../ListingRecord';
import { listingsEpics } from '../listingsEpics';
import { getListingList, listingListActions } from '../lists/listingLists';
import { AvailablePackageScreen } from './AvailablePackageScreen';
import { PremiumMarkingScreen } from './PremiumMarkingScreen';
import { PromoteListingUsingCredit } from './PromoteListingUsingCredit';
import type { PromotionRoutes } from './promotionRoutes';
import { SelectLocalitiesScreen } from './SelectLocalitiesScreen';

const { SERVICE_BUY, SERVICE_PG, SERVICE_RENT } = SELLER_CONSTANTS;

/** Has one mark of each kind left. */
const BROKER = 'ravi-teja';

/**
 * Returning undefined leaves a request to its usual answer, so an override names just the requests
 * it cares about.
 */
type Instead = (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>;
type Fits = (listing: ListingRecord) => unknown;

/**
 * Fails early if no active listing fits, so a test can't pass or break for want of data.
 */
const start = async (service: ListingService, fits: Fits, isCommercial = false, instead?: Instead) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: [...packagesEpics, ...listingsEpics],
    person: BROKER,
    instead,
  });
  const fetchList = isCommercial ? fetchCommercialSellerListing : fetchSellerListings;
  await store.send(
    fetchSubscriptionDetails(),
    fetchAdProductsCounts(),
    fetchList(1, service, { ...initialListingFilters, service }),
  );
  // Reads the store anew at every call. That lets `now` return the listing after a change, while
  // `listing` keeps the state from the beginning.
  const find = (isIt: Fits): ListingRecord => {
    const { items } = getListingList(store.getState(), listingKey(service, isCommercial));
    const found = items.find((one) => one.status === 'ACTIVE' && isIt(one));
    if (!found) throw new Error('Nobody offers such a listing');
    return found;
  };
  const listing = find(fits);
  const params = { flatId: listing.id, listing, service, isCommercial };
  return { ...store, listing, params, now: () => find(({ id }) => id === listing.id) };
};

/**
 * `store` and the render result are merged, which gives a test `opened` and `navigation` next to
 * `send`, `urls` and `now`.
 */
const open = async (...asked: Parameters<typeof start>) => {
  const store = await start(...asked);
  const shown = renderWith(store, AvailablePackageScreen, store.params);
  await settle();
  return { ...store, ...shown };
};

const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};
/** The services know of a mark a moment after it was set. */
const change = async (id: string): Promise<void> => {
  // The press settles first, so the request is on its way before the clock moves on by a second.
  await press(id);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await settle();
};
/**
 * A missing accessibility state counts as off, but a missing element throws.
 */
const isOn = (id: string): boolean => screen.getByTestId(id).props.accessibilityState?.checked === true;

const isUnmarked: Fits = (one) => !one.is_zireruzi && !one.boosted_as && !one.is_certified;
const isZireruzi: Fits = (one) => one.is_zireruzi;

/**
 * Called without photos it answers with an empty list, which is how the case of no photo is made.
 */
const withPhotos =
  (...photos: readonly object[]): Instead =>
  ({ url }) =>
    url.includes('/images') ? { body: { data: photos } } : undefined;
const PUBLIC = { is_private: false };
/** As many as are marked, for sale and for rent each. */
const withMarked = (...counts: readonly number[]): Instead => {
  // A copy that the answers use up in order of the searches: `withMarked(1, 0)` finds one listing
  // in the first and none in the second. Further searches find none.
  const left = [...counts];
  return ({ url, body }) => {
    // Recognised by the body as well, because the ordinary lists may come from the same search
    // address.
    const isCount = url.includes('listings/search') && body?.includes('"is_zireruzi":true');
    if (!isCount) return undefined;
    const properties = Array.from({ length: left.shift() ?? 0 }, (_, id) => ({ id }));
    return { body: { data: { hits: { properties } } } };
  };
};

// The counts for sale and for rent are taken together: 1 and 0 still open the page for highlights,
// 1 and 1 lead to the upgrade. A failed count doesn't stop the seller, whereas a private photo
// next to a public one, or no photo, leads to the photo dialog.
test.each<[string, Instead, string]>([
  ['one mark is left', withMarked(1, 0), 'zireruziHighlight'],
  ['homes to let have the last one', withMarked(1, 1), 'UPGRADE_PACKAGE'],
  [
    'nobody can count them',
    ({ body }) => (body?.includes('"is_zireruzi":true') ? { status: 500 } : undefined),
    'zireruziHighlight',
  ],
  ['a photo is private', withPhotos(PUBLIC, { is_private: true }), 'PHOTO_MODAL_SCREEN'],
  ['there is no photo', withPhotos(), 'PHOTO_MODAL_SCREEN'],
])('a home becomes a Zireruzi listing: %s', async (_what, instead, route) => {
  const { opened } = await open(SERVICE_BUY, isUnmarked, false, instead);
  await press('markZireruzi');
  expect(opened.map(({ name }) => name)).toEqual([route]);
  // Opening a page is not yet setting the mark, so it has to stay off here.
  expect(isOn('markZireruzi')).toBe(false);
});

test('an answer that comes once the seller has left opens nothing', async () => {
  const { opened, navigation } = await open(SERVICE_BUY, isUnmarked);
  // Pressed without settling, so that the seller goes back while the answer is still awaited.
  fireEvent.press(screen.getByTestId('markZireruzi'));
  act(() => navigation.goBack());
  await settle();
  expect(opened).toEqual([]);
});

test('what was asked for in vain isn’t done by itself when the connection returns', async () => {
  let isLost = true;
  // Reads `isLost` at the time of the request, so a repeated one would succeed and be noticed.
  const { send, urls } = await open(SERVICE_BUY, isUnmarked, false, ({ url }) =>
    isLost && url.includes('/images') ? { status: 0 } : undefined,
  );
  await press('markExpert');
  isLost = false;
  // Going offline and online again is what could set off a repeat; the second that follows leaves
  // time for it.
  await act(() => send(netStatusChanged('offline'), netStatusChanged('online')));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await settle();
  expect(urls().filter((url) => url.includes('/images'))).toHaveLength(1);
  expect(isOn('markExpert')).toBe(false);
});

test('a Zireruzi listing becomes an Expert Pro one too: each mark has its own entry and highlights', async () => {
  const store = await open(SERVICE_RENT, isZireruzi);
  // Kept for comparison: this entry must come through both the setting and the removal of the
  // other mark unchanged.
  const [first] = store.listing.flat_slot_details ?? [];
  expect([isOn('markZireruzi'), isOn('markTEPro')]).toEqual([true, false]);
  await press('markTEPro');
  const [asked] = store.opened;
  // The id is undefined because the listing has no Expert Pro entry so far, even though it has one
  // for the other mark.
  expect(asked).toMatchObject({ name: 'zireruziHighlight', params: { isTEPro: true, id: undefined } });
  // The packages page goes before the next page is rendered with the same store, so that `screen`
  // finds the elements of one page alone.
  store.unmount();

  const marking = renderWith(store, PremiumMarkingScreen, asked?.params);
  await settle();
  await change('skipMarkHighlights');
  expect(marking.navigation.getCurrentRoute()?.name).toBe('before');
  marking.unmount();
  // Order matters in this check: the old entry first, then the new one.
  const slots: readonly ListingSlot[] = store.now().flat_slot_details ?? [];
  expect(slots).toEqual([
    first,
    expect.objectContaining({
      extra_info: expect.objectContaining({ boosted_as: 'TAVRENO_EXPERT_PRO' }) as object,
    }),
  ]);

  // The other one goes, and nothing else.
  renderWith(store, AvailablePackageScreen, store.params);
  await settle();
  expect([isOn('markZireruzi'), isOn('markTEPro')]).toEqual([true, true]);
  await change('markTEPro');
  expect(store.now().flat_slot_details).toEqual([first]);
});

// Both home marks are filtered out of the commercial products. The two requests must come in this
// order, once each, as the mark is set and then taken off.
test('a commercial listing has the one mark that isn’t for homes', async () => {
  const store = await open(SERVICE_RENT, isUnmarked, true);
  expect(screen.queryByTestId('markZireruzi')).toBeNull();
  expect(screen.queryByTestId('markTEPro')).toBeNull();
  await change('markExpert');
  expect(isOn('markExpert')).toBe(true);
  await change('markExpert');
  expect(isOn('markExpert')).toBe(false);
  expect(store.urls().filter((url) => url.includes('boost'))).toEqual([
    expect.stringContaining('commercial/boost') as string,
    expect.stringContaining('commercial/deboost') as string,
  ]);
});

test('a listing that only a link has opened shows its marks, and their changes', async () => {
  const store = await start(SERVICE_RENT, (one) => one.boosted_as);
  const { id } = store.listing;
  const place = { id, type: SERVICE_RENT, isCommercial: false };
  // Takes the listing out of its list before its details are fetched, so the list can't be what
  // supplies the marks.
  await store.send(listingListActions.remove(id, listingKey(SERVICE_RENT)), initFetchPropertyDetails(place));
  // The listing in the params has nothing but its id, so a page that trusted the params would show
  // no marks.
  const asked = { ...store.params, listing: { id }, isCalledFromDetailPage: true };
  renderWith(store, AvailablePackageScreen, asked);
  await settle();
  expect([isOn('markTEPro'), isOn('markExpert')]).toEqual([true, false]);
  await change('markExpert');
  await change('markTEPro');
  expect([isOn('markTEPro'), isOn('markExpert')]).toEqual([false, true]);
});

// For this service a press sets the mark without the page for highlights, hence no route is
// opened.
test('a PG is marked at once', async () => {
  const { opened } = await open(SERVICE_PG, isUnmarked);
  await change('markZireruzi');
  expect(opened).toEqual([]);
  expect(isOn('markZireruzi')).toBe(true);
});

test('a home stands out in the locality that is chosen', async () => {
  const store = await open(SERVICE_BUY, isUnmarked);
  await press('promoteAs-57');
  const [asked] = store.opened as { params: PromotionRoutes['SELECT_LOCALITIES'] }[];
  // The defaults satisfy the types if no page was opened; the checks below would then fail, as
  // there is no locality to press.
  const { localities = [], product } = asked?.params ?? {};
  store.unmount();
  renderWith(store, SelectLocalitiesScreen, { ...store.params, localities, product });
  await settle();
  const [first] = localities;
  await change(`promoteIn-${first?.uuid}`);
  // The slot id must be that of the chosen locality, and the product id the 57 from the button's
  // name.
  expect(store.now().flat_slot_details).toEqual([
    expect.objectContaining({ slot_id: first?.slotId, extra_info: { product_id: 57 } }),
  ]);
  expect(screen.getAllByText(SELLER_CONSTANTS.PROMOTED_HERE)).not.toEqual([]);
});

const withCredits =
  (total_credits: number, balance_credits: number): Instead =>
  ({ url }) =>
    url.endsWith('/promotion-credits')
      ? { body: { data: { credit_summary: { total_credits, balance_credits } } } }
      : undefined;

// One credit is enough to boost. With none left the button is gone and the EXHAUSTED banner
// appears, and the balance reads "credit" in the singular for 0 as for 1.
test.each([
  [5, 2, 'Balance: 2 credits', true],
  [5, 1, 'Balance: 1 credit', true],
  [5, 0, 'Balance: 0 credit', false],
])('of %i credits %i are left', async (total, left, text, canBoost) => {
  const store = await start(SERVICE_BUY, isUnmarked, false, withCredits(total, left));
  await store.send(fetchCreditsData());
  renderWith(store, <PromoteListingUsingCredit flatId={store.listing.id} />);
  await settle();
  expect(screen.getByTestId('creditBalance')).toHaveTextContent(text);
  expect(screen.queryByTestId('boostNow') !== null).toBe(canBoost);
  expect(screen.queryByTestId('promotion-EXHAUSTED') !== null).toBe(!canBoost);
});

// After the boost the button stays on the page but is disabled, unlike the case without credits,
// where it isn't rendered.
test('it says for 5 seconds that a listing was boosted, and offers no second boost', async () => {
  const store = await start(SERVICE_BUY, isUnmarked);
  await store.send(fetchCreditsData());
  renderWith(store, <PromoteListingUsingCredit flatId={store.listing.id} showCtaAtBottom />);
  await settle();
  await press('boostNow');
  expect(screen.getByTestId('promotion-SUCCESS')).toBeTruthy();
  expect(screen.getByTestId('boostNow')).toBeDisabled();
  // The clock passes the full 5 seconds, after which the banner has to be unmounted and not merely
  // faded.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  await settle();
  expect(screen.queryByTestId('promotion-SUCCESS')).toBeNull();
});
