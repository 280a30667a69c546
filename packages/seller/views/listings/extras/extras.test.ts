/*
 * Drives the listing extras through a whole store: a test sends actions, the epics turn them into
 * requests that test-kit answers, and the outcome is read from selectors, toasts, callbacks and
 * the list of sent requests. The shared start function brings the app online and loads a first
 * page of listings, so that a test has a real listing id to work with. Answers that a test needs
 * to be different are given by the function it hands to start.
 */
import { ignoreElements, tap } from 'rxjs';
import { startStore, type Answer, type SentRequest } from 'test-kit';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { SHOW_NEW_TOAST } from '@tavreno/common/ui/toasts/toastActions';
import { paymentStatusConstant } from '../../packages/paymentStatusConstant';
import { VERIFY_CHOICES } from '../../shared/LISTING_CONSTANTS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { appDataEpics } from '../../shell/appDataEpics';
import { sellerSlices } from '../../slices';
import { defaultListingsFilterOf } from '../filters/defaultFilters';
import {
  assignProductToPackage,
  createBreviloRequest,
  fetchCreditsData,
  fetchFlatSlotDetails,
  fetchPaidPackageList,
  fetchPremierListingsCounts,
  fetchSellerListings,
  getPromotionalCreditCostForFlat,
  getUnpaidListingsActivationInfo,
  initFetchPropertyImages,
  promoteListings,
} from '../listingActions';
import { listingKey } from '../listingKeys';
import { listingsEpics } from '../listingsEpics';
import type { ListingRecord } from '../ListingRecord';
import { getListingList } from '../lists/listingLists';
import { getDCVerificationData } from '../verification/dcVerification';
import { requestDCVerification, updateDCFlowInitiated } from '../verification/verificationActions';
import { findVisibilityMeter } from './findVisibilityMeter';
import { ListingExtraSelectors } from './listingExtras';

const { SERVICE_BUY } = SELLER_CONSTANTS;

/**
 * The optional function sees a request first and may answer it; when it returns undefined, the
 * request is left to the kit.
 */
const start = async (instead?: (request: SentRequest) => Answer | undefined) => {
  const toasts: string[] = [];
  // Notes the message of each toast as it passes. It emits nothing itself, because what an epic
  // emits is dispatched again.
  const watch: AppEpic = (actions) =>
    actions.pipe(
      tap(({ type, payload }) => {
        if (type === SHOW_NEW_TOAST) toasts.push((payload as { message: string }).message);
      }),
      ignoreElements(),
    );
  const epics = [watch, ...appDataEpics, ...listingsEpics];
  const store = await startStore({ slices: sellerSlices, epics, person: 'farah-siddiqui', instead });
  // The list has to be filled before an active listing can be picked from it below.
  await store.send(
    netStatusChanged('online', true),
    fetchSellerListings(1, SERVICE_BUY, defaultListingsFilterOf(SERVICE_BUY)),
  );
  const { items } = getListingList(store.getState(), listingKey(SERVICE_BUY));
  const { id = 0 } = items.find(({ status }) => status === 'ACTIVE') ?? {};
  // Filters at the moment of the call, so a test can count again after sending more.
  const sentTo = (part: string) => store.sent.filter(({ url }) => url.includes(part));
  return { ...store, toasts, id, sentTo };
};

test('two quick presses promote a listing once, for one credit', async () => {
  const { send, getState, id, sentTo } = await start();
  await send(fetchCreditsData());
  const used = ListingExtraSelectors.getUsedPromotionCredits(getState());
  // Both presses go in with one send, so the second comes without waiting for the first to be
  // settled by the test.
  await send(promoteListings({ flatId: id }), promoteListings({ flatId: id }));
  const state = getState();
  expect(sentTo('/promote/')).toHaveLength(1);
  expect(ListingExtraSelectors.getUsedPromotionCredits(state)).toBe(used + 1);
  // The summary has to move together with the plain count, since the two are held apart in the
  // slice.
  expect(ListingExtraSelectors.getCreditSummaryData(state).used_for_listing_promotions).toBe(used + 1);
  expect(ListingExtraSelectors.getShowPromoteCTA(state, id)).toBe(false);
  expect(ListingExtraSelectors.getLastPromotionTimestamp(state, id)).toBe('Just Now');
  // The neighbouring id was never promoted, so it has no time and gives an empty text.
  expect(ListingExtraSelectors.getLastPromotionTimestamp(state, id + 1)).toBe('');
});

// A total of 5 with a balance of 0 counts as 5 used, and no promotion is sent. A total of 10 with
// a balance of 12 would make -2 used; 0 is expected instead, and the promotion does go out.
test.each([
  ['all spent', { total_credits: 5, balance_credits: 0 }, 0, 5],
  ['more left than there were', { total_credits: 10, balance_credits: 12 }, 1, 0],
])('credits, %s', async (_what, credit_summary, sent, used) => {
  const { send, getState, sentTo, id } = await start(({ url }) => {
    if (url.endsWith('promotion-credits')) return { body: { data: { credit_summary } } };
    // Answers the promotion with a text that must not pass for a success: the used credits stay as
    // they were and hasPromoted stays false.
    return url.includes('/promote/') ? { body: { data: 'Not now' } } : undefined;
  });
  await send(fetchCreditsData());
  await send(promoteListings({ flatId: id }));
  expect(sentTo('/promote/')).toHaveLength(sent);
  expect(ListingExtraSelectors.getUsedPromotionCredits(getState())).toBe(used);
  expect(ListingExtraSelectors.getCreditsPromotionSuccess(getState())).toBe(false);
});

test('a product that was assigned without a connection isn’t assigned later by itself', async () => {
  // The answering function reads this flag at each request, so flipping it later lets the same
  // store reach the kit's answers.
  let isOffline = true;
  const { send, getState, sentTo, toasts } = await start(({ url }) =>
    isOffline && url.includes('/assign/') ? { status: 0 } : undefined,
  );
  await send(fetchPaidPackageList());
  const [bought] = ListingExtraSelectors.getPaidPackages(getState()) as {
    opm_v2_id: number;
    opm_id: number;
  }[];
  const onSuccess = jest.fn();
  const asked = { opmV2Id: bought?.opm_v2_id ?? 0, opmId: bought?.opm_id ?? 0, onSuccess };
  await send(assignProductToPackage(asked));
  isOffline = false;
  // Losing and regaining the connection is the moment at which an interrupted request could be
  // repeated. The count of one shows that this one isn't.
  await send(netStatusChanged('offline'), netStatusChanged('online', true));
  expect(sentTo('/assign/')).toHaveLength(1);
  expect(toasts).not.toContain(paymentStatusConstant.LISTING_ALREADY_HAVE_PRODUCT);

  // The first of these two succeeds and calls onSuccess; the second finds the product already
  // assigned and only shows the toast, so onSuccess has a single call in the end.
  await send(assignProductToPackage(asked));
  await send(assignProductToPackage(asked));
  expect(onSuccess.mock.calls).toEqual([[true]]);
  expect(toasts.at(-1)).toBe(paymentStatusConstant.LISTING_ALREADY_HAVE_PRODUCT);
});

test('a count that fails is told as none, so that a sum can be made', async () => {
  // The answer has data but no count in it, and the callback must still get the number 0 along
  // with the params it was asked with.
  const { send } = await start(({ body }) =>
    body?.includes('is_zireruzi') ? { body: { data: {} } } : undefined,
  );
  const onFetchingCount = jest.fn();
  await send(fetchPremierListingsCounts({ service: SERVICE_BUY, params: { id: 7 }, onFetchingCount }));
  expect(onFetchingCount.mock.calls).toEqual([[{ id: 7 }, 0, SERVICE_BUY]]);
});

test('few people see the first listing that still lacks a package', async () => {
  // The first two listings are passed over for different reasons: one is payable but its package
  // is bought, the other isn't payable and has a slot already.
  const paid = { id: 1, is_listing_payable: true, is_listing_ad_package_bought: true };
  const placed = { id: 2, flat_slot_details: [{ id: 9 }] };
  const free: ListingRecord = { id: 3, total_images_count: 2, user_flats: [{ is_rent: true }] };
  // The first percentage belongs to the empty meter, so it is skipped here.
  const [, withoutPhotos, withPhotos] = SELLER_CONSTANTS.LOW_VISIBILITY_PERCENTAGE;
  expect(findVisibilityMeter([paid, placed]).showVisibilityMeter).toBe(false);
  expect(findVisibilityMeter([paid, placed, free])).toMatchObject({
    property: free,
    percentage: withPhotos,
    service: 'rent',
  });
  // Payable with nothing bought, and without an image count, which is taken as no photos.
  expect(findVisibilityMeter([{ id: 4, is_listing_payable: true }]).percentage).toBe(withoutPhotos);

  const { send, getState } = await start();
  await send(fetchFlatSlotDetails());
  expect(ListingExtraSelectors.getVisibilityMeter(getState()).showVisibilityMeter).toBe(true);
});

test('of several reasons against a video the first is told', async () => {
  const { send } = await start();
  const onFailure = jest.fn();
  const asked = { requestAction: 'DC_VIDEO', service: SERVICE_BUY, listingId: 1, onFailure };
  await send(createBreviloRequest(asked));
  // One call with one message, although more than one reason may apply.
  expect(onFailure.mock.calls).toEqual([['There is no such listing any more', true]]);
});

test('a visit that was asked for outside of the sheet is told by a toast, not by the sheet later', async () => {
  const { send, getState, id, toasts, sentTo } = await start();
  const hasSucceeded = () => getDCVerificationData(getState()).newDCFlowCompleted;
  await send(requestDCVerification({ service: 'pg', listingId: id }));
  // The service "pg" has to arrive in the body as "3".
  expect(
    JSON.parse(sentTo('dc-verifications').find(({ url }) => url.endsWith('dc-verifications'))?.body ?? ''),
  ).toMatchObject({ service: '3', requested_action: 'CREATE_VERIFICATION_REQUEST' });
  expect([toasts, hasSucceeded()]).toEqual([['Request submitted successfully'], false]);

  // Now the sheet is open, but this listing already has its request from above: the seller gets a
  // toast and the flow isn't completed.
  await send(updateDCFlowInitiated(true), requestDCVerification({ service: SERVICE_BUY, listingId: id }));
  expect([toasts.at(-1), hasSucceeded()]).toEqual([VERIFY_CHOICES.DC_REQUEST_APPLIED, false]);
  // A listing without a request is needed for the sheet to reach its success.
  const other = getListingList(getState(), listingKey(SERVICE_BUY)).items.find((one) => one.id !== id);
  await send(requestDCVerification({ service: SERVICE_BUY, listingId: other?.id ?? 0 }));
  // Still two toasts: inside the sheet, success is told by the completed flag alone.
  expect([toasts.length, hasSucceeded()]).toEqual([2, true]);
});

test('whoever goes on with a listing’s photos gets them all, also the private ones', async () => {
  const { send, getState, id } = await start();
  const callbackToListingsPage = jest.fn();
  await send(initFetchPropertyImages({ id, type: SERVICE_BUY, callbackToListingsPage }));
  const [[images]] = callbackToListingsPage.mock.calls as [[readonly object[]]];
  const { items } = getListingList(getState(), listingKey(SERVICE_BUY));
  expect(images.length).toBe(items.find((listing) => listing.id === id)?.total_images_count);
  // A field of the raw records, which the callback gets before readPhotos turns them into what the
  // store keeps.
  expect(images[0]).toHaveProperty('is_private');
});

test('a broker’s activations are known, and whether a listing may be promoted', async () => {
  const { send, getState, id } = await start();
  const onSuccess = jest.fn();
  await send(
    getUnpaidListingsActivationInfo(),
    getPromotionalCreditCostForFlat({ flatId: id, isCommercial: false, onSuccess }),
  );
  expect(ListingExtraSelectors.getListingActivationsCap(getState()).total_activations).toBeGreaterThan(0);
  expect(ListingExtraSelectors.getShowPromoteCTA(getState(), id)).toBe(true);
  // The cost goes to the caller's callback, while the permission is read from the store above.
  expect(onSuccess.mock.calls).toEqual([[{ cost: 1, message: '' }]]);
});
