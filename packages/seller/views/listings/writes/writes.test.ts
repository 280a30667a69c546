/*
 * Runs whole changes of listings through the real slices and epics of the store, with only the
 * server's answers played. Each test logs a person in, opens one or more lists, sends a change and
 * then reads what a user would notice: the lists, the toasts, the outcome and the loader. Single
 * and bulk changes, commercial listings, marks and reposts with photos are covered, along with
 * refusals and a login that changes midway. Time is simulated, so changes that wait before they
 * finish need the clock moved on.
 */
import { ignoreElements, tap } from 'rxjs';
import { settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { RESET_REDUCER, type FluxAction } from '@tavreno/common/frame/state/action';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { SHOW_NEW_TOAST } from '@tavreno/common/ui/toasts/toastActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { appDataEpics } from '../../shell/appDataEpics';
import { sellerSlices } from '../../slices';
import { defaultListingsFilterOf } from '../filters/defaultFilters';
import { updateStatusTags } from '../filters/queryBuilders';
import {
  autoReactivateListing,
  editAdProductStatus,
  editCommercialAdProductStatus,
  fetchCommercialSellerListing,
  fetchSellerListings,
  multipleImagesSelfUpload,
  updateListingStatusBulk,
  updateSingleListingStatusBroker,
  updateSingleListingStatusOwner,
  updateZireruziListingStatusBulk,
  type BulkStatusChange,
} from '../listingActions';
import { listingKey } from '../listingKeys';
import { listingsEpics } from '../listingsEpics';
import { findListing, getListingList } from '../lists/listingLists';
import { ListingStatusSelectors } from './listingStatus';

const {
  SERVICE_BUY,
  SERVICE_RENT,
  LISTING_FILTER_ALL,
  LISTING_FILTER_ACTIVE,
  LISTING_FILTER_DELETED,
  LISTINGS_STATE_UPDATED,
  LISTINGS_STATE_CAN_NOT_UPDATED,
} = SELLER_CONSTANTS;
const BUY = listingKey(SERVICE_BUY);
const RENT = listingKey(SERVICE_RENT);
const OFFICES = listingKey(SERVICE_BUY, true);

/**
 * Starts a store for one person and adds shorthands for reading it. An answer from instead
 * replaces the usual one for that request; where it returns undefined, the test kit answers as
 * usual, so a test need only describe the request that should go differently.
 */
const start = async (person: string, instead?: (request: SentRequest) => Answer | undefined) => {
  // Toasts are collected from the actions as they pass, so each one counts, even if another has
  // followed it. The watching epic emits nothing itself; otherwise every action would be
  // dispatched again without end.
  const seen: FluxAction[] = [];
  const watch: AppEpic = (actions) =>
    actions.pipe(
      tap((action) => seen.push(action)),
      ignoreElements(),
    );
  const epics = [watch, ...appDataEpics, ...listingsEpics];
  const store = await startStore({ slices: sellerSlices, epics, person, instead });
  // Reads the state at each call, so the same shorthand shows the list before and after a change.
  const list = (key: string) => getListingList(store.getState(), key).items;
  return {
    ...store,
    list,
    idsIn: (key: string) => list(key).map(({ id }) => id),
    // Repeated statuses collapse, so a result of ['DELETED'] means that the list isn't empty and
    // that every listing in it is deleted.
    statusesIn: (key: string) => [...new Set(list(key).map(({ status }) => status))],
    toasts: () =>
      seen
        .filter(({ type }) => type === SHOW_NEW_TOAST)
        .map(({ payload }) => (payload as { message: string }).message),
    // Picks the requests that write: paths that end in status or status/bulk, with or without a
    // query, and the commercial listings. The commercial searches go to seller-listings and so
    // don't match.
    writes: () => store.sent.filter(({ url }) => /status(\/bulk)?($|\?)|commercial\/listings/.test(url)),
    outcome: () => ListingStatusSelectors.getCurrentState(store.getState()),
    /** Sends a change, and waits until the searches know of it. */
    change: async (action: FluxAction, wait = 1000): Promise<void> => {
      await store.send(action);
      await jest.advanceTimersByTimeAsync(wait);
      await settle();
    },
    /** Opens the list of a service with one status. */
    show: (service: string, tag: string) =>
      store.send(
        fetchSellerListings(1, service, updateStatusTags(service, defaultListingsFilterOf(service), tag)),
      ),
  };
};

/**
 * Builds a bulk deletion with one entry. The computed key comes last and overrides the empty list
 * of its side, so 'buy' gives one entry under buy and none under rent.
 */
const deletionOf = (id: number, side: 'buy' | 'rent'): BulkStatusChange => {
  const entry = { flat_id: id, status: 'DELETED', reason: '', reason_id: 31 };
  return {
    id,
    user_flats: { buy: [], rent: [], [side]: [entry] },
    showStatusChange: true,
    toastText: 'Deleted',
  };
};

test('a flat is no longer for sale, and still for rent', async () => {
  const { show, change, idsIn, list, toasts, outcome } = await start('arjun-mehta');
  await show(SERVICE_BUY, LISTING_FILTER_ACTIVE);
  await show(SERVICE_RENT, LISTING_FILTER_ALL);
  // Looks for a flat that is offered both ways. Should the data have none, the 0 makes the next
  // check fail at once instead of letting the test pass on nothing.
  const both = idsIn(BUY).find((id) => idsIn(RENT).includes(id)) ?? 0;
  expect(both).toBeGreaterThan(0);

  await change(updateListingStatusBulk(deletionOf(both, 'buy')));
  // The list was opened for active listings only, so the deleted flat has to leave it, while the
  // rent list keeps the flat as active.
  expect(idsIn(BUY)).not.toContain(both);
  expect(list(RENT).find(({ id }) => id === both)?.status).toBe('ACTIVE');
  expect([toasts(), outcome()]).toEqual([['Deleted'], LISTINGS_STATE_UPDATED]);

  // Opened again without a limit on status, the list shows that the flat was deleted and not
  // merely hidden.
  await show(SERVICE_BUY, LISTING_FILTER_ALL);
  expect(list(BUY).find(({ id }) => id === both)?.status).toBe('DELETED');
});

test('after a change each list still shows what it was asked for', async () => {
  const { show, send, idsIn, statusesIn, getState } = await start('arjun-mehta');
  await show(SERVICE_RENT, LISTING_FILTER_ACTIVE);
  // The id must be taken now: the next line shows the deleted listings in the same list, where
  // this one is not yet to be found.
  const [id = 0] = idsIn(RENT);
  await show(SERVICE_RENT, LISTING_FILTER_DELETED);
  await show(SERVICE_BUY, LISTING_FILTER_ACTIVE);

  // The rent list shows deleted listings at this point, so the listing has to appear in it. The
  // list of homes for sale shows active ones and must not take on the other's filter.
  await send(updateSingleListingStatusOwner({ id, service: SERVICE_RENT, status: 'DELETED', reason_id: 31 }));
  expect(idsIn(RENT)).toContain(id);
  expect([statusesIn(RENT), statusesIn(BUY)]).toEqual([['DELETED'], ['ACTIVE']]);
  expect(getState().common.loader.showing).toBe(false);

  // Now the other way round: once it is active again, the listing no longer belongs among the
  // deleted.
  await send(autoReactivateListing({ id, service: SERVICE_RENT }));
  expect(idsIn(RENT)).not.toContain(id);
});

// In the first case neither service confirms anything; in the second the answer has no rent field
// at all. Both come with a successful response, so only the content can give the failure away.
test.each([
  ['fewer than asked for', { buy: [], rent: [] }],
  ['nothing about the other service', { buy: [1] }],
])('an answer that names %s changes nothing, and is no success', async (_what, updated) => {
  const { show, change, idsIn, toasts, outcome } = await start('farah-siddiqui', ({ url }) =>
    url.includes('status/bulk') ? { body: { successfully_updated_flats: updated } } : undefined,
  );
  await show(SERVICE_BUY, LISTING_FILTER_ACTIVE);
  const before = idsIn(BUY);
  // The first listing on show is the one to delete, so a list that wrongly took the deletion over
  // would differ from the earlier ids.
  await change(updateListingStatusBulk(deletionOf(before[0] ?? 0, 'buy')));
  expect(idsIn(BUY)).toEqual(before);
  expect([toasts(), outcome()]).toEqual([[LISTINGS_STATE_CAN_NOT_UPDATED], LISTINGS_STATE_CAN_NOT_UPDATED]);
});

test('without a connection a deletion fails aloud, and can be tried again', async () => {
  const { change, getState, outcome } = await start('farah-siddiqui', ({ url }) =>
    url.includes('status/bulk') ? { status: 0 } : undefined,
  );
  // No list is needed here, as the request fails whatever the id.
  await change(updateListingStatusBulk(deletionOf(1, 'buy')));
  expect(outcome()).toBe(LISTINGS_STATE_CAN_NOT_UPDATED);
  // Both the fetching flag and the loader have to be cleared, or the screen would stay busy and a
  // second try would be held up.
  expect(ListingStatusSelectors.getFetching(getState())).toBe(false);
  expect(getState().common.loader.showing).toBe(false);
});

test('a change that can’t be sent for want of a profile fails aloud, too', async () => {
  const { dispatch, change, toasts, outcome } = await start('farah-siddiqui');
  // An empty profile type keeps the request from being made. The toast is then the general error
  // message, while the outcome is the same as for a refused change.
  dispatch(storeUserRecord({ profile_type: '' }));
  await change(updateListingStatusBulk(deletionOf(1, 'buy')));
  expect([toasts(), outcome()]).toEqual([[SELLER_CONSTANTS.ERROR_MESSAGE], LISTINGS_STATE_CAN_NOT_UPDATED]);
});

// A change belongs to the login that made it: neither its callback nor its toast may reach the
// next person.
test('who logs in while a change waits sees nothing of it', async () => {
  const { show, dispatch, idsIn, toasts, outcome, getState } = await start('farah-siddiqui');
  await show(SERVICE_BUY, LISTING_FILTER_ACTIVE);
  const onSuccessCallback = jest.fn();
  // Dispatched directly, because the change helper would wait until everything is over, and the
  // logout has to fall in between.
  dispatch(updateListingStatusBulk({ ...deletionOf(idsIn(BUY)[0] ?? 0, 'buy'), onSuccessCallback }));
  // Half of the 1000 ms that the helper allows, so the change is still under way when the store is
  // reset.
  await jest.advanceTimersByTimeAsync(500);
  dispatch({ type: RESET_REDUCER });
  dispatch(storeUserRecord({ login_auth_token: 'next' }));
  await settle();
  expect(onSuccessCallback).not.toHaveBeenCalled();
  // The outcome is the default again, not a failure, since the reset has wiped the old change and
  // nothing may write to the state after it.
  expect([toasts(), outcome()]).toEqual([[], SELLER_CONSTANTS.LISTINGS_STATE_DEFAULT]);
  expect(getState().common.loader.showing).toBe(false);
});

test('a commercial listing is deleted, or brought back, as was asked', async () => {
  const { send, change, list, writes, toasts } = await start('farah-siddiqui');
  await send(fetchCommercialSellerListing(1, SERVICE_BUY, defaultListingsFilterOf(SERVICE_BUY)));
  // Commercial listings are opened with the default filter, so an inactive one can be picked and
  // followed through both changes in the same list.
  const { id = 0 } = list(OFFICES).find(({ status }) => status === 'INACTIVE') ?? {};
  const deletion = deletionOf(id, 'buy');
  // Given twice the usual wait before the list is read.
  await change(updateListingStatusBulk({ ...deletion, isCommercial: true }), 2000);
  expect(findStatus(list(OFFICES), id)).toBe('DELETED');

  // Spreading the deletion keeps its id and callback settings, but its entry is replaced: with
  // status ACTIVE the same bulk action has to bring the listing back.
  const entry = { flat_id: id, status: 'ACTIVE', reason_id: 107 };
  const back = { ...deletion, user_flats: { buy: [entry], rent: [] }, toastText: 'Live again' };
  await change(updateListingStatusBulk({ ...back, isCommercial: true }));
  expect(findStatus(list(OFFICES), id)).toBe('ACTIVE');
  // The same action is written in two ways, depending on the status in its entry: the deletion as
  // a DELETE, the return as a POST.
  expect(writes().map(({ method }) => method)).toEqual(['DELETE', 'POST']);
  expect(toasts()).toEqual(['Deleted', 'Live again']);
});

/**
 * May stand below the test that uses it, because the test body runs only after the whole module
 * has been evaluated.
 */
const findStatus = (listings: readonly { id: number; status?: string }[], wanted: number) =>
  listings.find(({ id }) => id === wanted)?.status;

test('what a broker brings back leaves the expired listings, and the counts follow', async () => {
  const { show, send, idsIn, urls, toasts } = await start('farah-siddiqui');
  await show(SERVICE_BUY, SELLER_CONSTANTS.LISTING_FILTER_EXPIRED);
  const [id = 0] = idsIn(BUY);
  const counted = () => urls().filter((url) => url.includes('listings/count')).length;
  // Opening the list may already have asked for counts, so the number is compared with this one
  // and not with zero.
  const before = counted();
  await send(updateSingleListingStatusBroker({ id, service: SERVICE_BUY, status: 'ACTIVE' }));
  expect(idsIn(BUY)).not.toContain(id);
  expect(counted()).toBeGreaterThan(before);
  // Exactly one toast: the text for ACTIVE, which the broker's epic hands on with the fetch of the
  // single listing.
  expect(toasts()).toEqual([SELLER_CONSTANTS.LISTING_REPOSTED_SUCCESSFULLY]);
});

test('the last listing that has a reason says why no mark could be taken off', async () => {
  const onSuccessCallback = jest.fn();
  const { change, toasts } = await start('farah-siddiqui', ({ url }) =>
    url.includes('zireruzi')
      ? { body: { failed_updates_with_reason: [{ 1: ['One'], 2: ['Two', 'Three'], 3: [] }] } }
      : undefined,
  );
  // The order of flat_ids decides. Read as 2, 1, 3, the last entry is 3, which has no reasons, so
  // the one before it counts and 'One' is shown. Going by the ascending keys of the answer, it
  // would have been 2 with 'Two'.
  await change(updateZireruziListingStatusBulk({ body: { flat_ids: [2, 1, 3] }, onSuccessCallback }));
  expect(toasts()).toEqual(['One']);
  expect(onSuccessCallback).not.toHaveBeenCalled();
});

test('a commercial listing shows its mark at once, and a full account is told so', async () => {
  // Switched on halfway, so that the same request first succeeds and is then refused.
  let isFull = false;
  const { send, change, getState, list, toasts } = await start('farah-siddiqui', ({ url }) =>
    isFull && url.includes('boost')
      ? { status: 400, body: { apiErrors: { displayPhrase: 'Certified listings limit exceeded' } } }
      : undefined,
  );
  await send(fetchCommercialSellerListing(1, SERVICE_BUY, defaultListingsFilterOf(SERVICE_BUY)));
  // A listing without slots is chosen, so that slot 7 can only have come from the change.
  const listing = list(OFFICES).find(({ flat_slot_details: slots }) => !slots?.length);
  const flatID = listing?.id ?? 0;
  const payloadToPass = { listing_id: flatID, slot_id: 7, extra_info: { is_certified: true, product_id: 3 } };
  const mark = { payloadToPass, flatID, adProductType: 'expert', service: SERVICE_BUY };
  await change(editCommercialAdProductStatus(mark));
  expect(findListing(getState(), flatID, OFFICES)?.flat_slot_details).toMatchObject([{ slot_id: 7 }]);
  isFull = true;
  // Sends the identical mark again. Its refusal comes with a phrase from the server, but the user
  // is to read the app's own text about the cap.
  await change(editCommercialAdProductStatus(mark));
  expect(toasts().at(-1)).toBe(SELLER_CONSTANTS.REACHED_CAP);
});

test('a home shows its new mark and highlights', async () => {
  const { show, change, list, toasts } = await start('farah-siddiqui');
  await show(SERVICE_BUY, LISTING_FILTER_ACTIVE);
  // As above, a listing without slots, so that the mark found later can't have been there before.
  const { id: flatID = 0 } = list(BUY).find(({ flat_slot_details: slots }) => !slots?.length) ?? {};
  const extra_info = { is_zireruzi: true, zireruzi_highlights: [1, 2], product_id: 5 };
  const slot = { flat_id: flatID, slot_id: 7, id: null, _destroy: false, extra_info };
  const payloadToPass = { flat: { flat_slot_details_attributes: [slot] }, source_name: 'USER_APP' };
  await change(
    editAdProductStatus({ payloadToPass, flatID, adProductType: 'zireruzi', service: SERVICE_BUY }),
  );
  // The mark and its highlights were sent deep inside a slot, yet must show on the listing itself,
  // where the list reads them.
  expect(list(BUY).find(({ id }) => id === flatID)).toMatchObject({
    is_zireruzi: true,
    zireruzi_highlights: [1, 2],
  });
  expect(toasts()).toEqual([SELLER_CONSTANTS.EDIT_AD_PRODUCT_STATUS_SUCCESS_MSG]);
});

test('a repost waits for its photos, and takes date and cover along', async () => {
  const { show, send, idsIn, writes } = await start('arjun-mehta', ({ url }) =>
    url.includes('notice') ? { body: { err_msgs: [] } } : undefined,
  );
  await show(SERVICE_BUY, SELLER_CONSTANTS.LISTING_FILTER_EXPIRED);
  const [id = 0] = idsIn(BUY);
  const photos = { flatID: id, updatedImgData: [] };
  // Photos without a repost are uploaded and nothing more: repostEpic emits no action when there
  // is no repost, so no status is written.
  await send(multipleImagesSelfUpload(photos));
  expect(writes()).toEqual([]);

  const repost = { id, service: SERVICE_BUY, status: 'ACTIVE', date: '2027-01-05', coverPhoto: 'a.webp' };
  // The same upload now carries a repost, which is sent as an owner's change afterwards. Being
  // marked as coming from the popup, it also has allow_with_checks set to false.
  await send(multipleImagesSelfUpload({ ...photos, repost: { ...repost, isCalledFromRepostPopup: true } }));
  // If no write was sent, the empty string can't be parsed and the test fails here. Otherwise date
  // has become available_from and coverPhoto has become cover_image_url.
  expect(JSON.parse(writes()[0]?.body ?? '')).toMatchObject({
    available_from: '2027-01-05',
    cover_image_url: 'a.webp',
    allow_with_checks: false,
  });
  expect(idsIn(BUY)).not.toContain(id);
});
