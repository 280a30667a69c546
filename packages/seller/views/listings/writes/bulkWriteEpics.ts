/*
 * Changes the status of several listings at once, sets marks on several, and deletes commercial
 * listings. A bulk change of homes goes out as one call; a commercial one makes no call in the
 * first epic but is handed on, either as deleteCommercialListings, which the third epic picks up,
 * or as updateSingleListingStatusOwner. Each answer is compared with what was asked before it
 * counts as done. Success moves or renews the stored lists and fetches counts anew; a failure
 * dispatches the same ending actions with true as second argument, which the listingStatus slice
 * handles as failed.
 */
import { delay } from 'rxjs';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../../shared/analytics';
import { hideLoader, showErrorMessage, showLoader } from '../../shared/generalActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { getProfileType } from '../getProfileType';
import {
  bulkFlatsDeletionSuccess,
  deleteCommercialListings,
  fetchAdProductsCounts,
  fetchCommercialListingsCounts,
  fetchDashboardProperties,
  fetchListingsCounts,
  getUnpaidListingsActivationInfo,
  initFetchPropertyDetails,
  singleListingFlatStatusUpdateSuccess,
  updateListingStatusBulk,
  updateSingleListingStatusOwner,
  updateZireruziListingStatusBulk,
  type BulkStatusChange,
  type ChangeEvent,
  type UserFlatChanges,
} from '../listingActions';
import { REVAMP_LIST } from '../listingKeys';
import { listingUrls } from '../listingUrls';
import { renewList } from '../lists/listingLists';
import { endingLogin, keysOf, moveListing, renewLists, renewReports } from './changedListings';
import { commercialDeletion, deletesListing } from './commercialDeletion';

const {
  SERVICE_BUY,
  SERVICE_RENT,
  SERVICE_PG,
  SOURCE_NAME,
  LISTING_STATUS,
  LISTING_TYPE_DELETED,
  LISTINGS_STATE_CAN_NOT_UPDATED,
  ERROR_MESSAGE,
} = SELLER_CONSTANTS;
const { EVENT_CATEGORY, EVENT_ACTION, EVENT_LABEL } = Analytics;

type Id = number | string;
type Side = keyof UserFlatChanges;
const SIDES = ['buy', 'rent'] as const satisfies readonly Side[];

/** The searches know of a change a moment after it was made. Until then the loader stays. */
const WAIT = 1000;
const PATIENCE = 32_000;

const listIn = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

/** Some of them are not enough. */
export const isBulkUpdateComplete = (answer: unknown, asked: Partial<UserFlatChanges>): boolean => {
  const updated = fieldsOf(fieldsOf(answer).successfully_updated_flats);
  // Both sides must come back as arrays of the length that was asked for. If two flats for buy and
  // none for rent were asked, buy needs two entries and rent an empty array; a missing rent array
  // makes the change incomplete. Lengths are compared, not ids.
  return SIDES.every((side) => {
    const done = updated[side];
    return Array.isArray(done) && asked[side]?.length === done.length;
  });
};

/** Flats for rent and places in a PG are told together. */
const placesOf = (side: Side, service: string | undefined): readonly string[] => {
  if (side === SERVICE_BUY) return keysOf({ service: SERVICE_BUY });
  // On the rent side, no service, or buy as the service of the whole change, means the lists of
  // both rent and PG. Any other service narrows it to its own list.
  const services = service && service !== SERVICE_BUY ? [service] : [SERVICE_RENT, SERVICE_PG];
  return services.flatMap((one) => keysOf({ service: one }));
};

const moveUpdated = (
  state: SellerState,
  answer: unknown,
  { user_flats: asked, service }: BulkStatusChange,
): readonly FluxAction[] => {
  const updated = fieldsOf(fieldsOf(answer).successfully_updated_flats);
  return SIDES.flatMap((side) => {
    // Ids may come as text or as numbers, so both sides are made numbers before they are matched:
    // '12' finds 12. A flat that the answer doesn't name stays where it is.
    const ids = new Set(listIn(updated[side]).map(Number));
    return asked[side]
      .filter(({ flat_id }) => ids.has(Number(flat_id)))
      .flatMap(({ flat_id, status }) => moveListing(state, Number(flat_id), status, placesOf(side, service)));
  });
};

/**
 * A change that names no service and has flats on both sides counts as buy.
 */
const serviceOf = ({ service, user_flats: { buy } }: BulkStatusChange): string =>
  service ?? (buy.length ? SERVICE_BUY : SERVICE_RENT);

/**
 * The default lets callers pass gaEventData that may be undefined; without an action nothing is
 * tracked.
 */
const trackChange = ({ action, label }: Partial<ChangeEvent> = {}): void => {
  if (action) trackEvent(EVENT_CATEGORY.LISTINGS, action, { ...label });
};

/** Commercial listings have no bulk service: there each is deleted, or changed, alone. */
const changeCommercial = (change: BulkStatusChange): readonly FluxAction[] => {
  const { user_flats: asked, id, gaEventData, resolveReports, showStatusChange, toastText } = change;
  // Entries for buy come before those for rent. With none at all, nothing is dispatched.
  const [entry] = [...asked.buy, ...asked.rent];
  if (!entry) return [];
  const one = { id: id ?? entry.flat_id, service: serviceOf(change) };
  // deleteCommercialListings carries no showStatusChange, so the wish for silence travels in
  // toastText, which the deletion epic checks before it shows a toast.
  if (entry.status === LISTING_TYPE_DELETED)
    return [deleteCommercialListings({ ...one, gaEventData, toastText: showStatusChange ? toastText : '' })];
  const { status, reason, reason_id } = entry;
  return [
    updateSingleListingStatusOwner({
      ...one,
      status,
      reason,
      reason_id,
      isCommercial: true,
      resolveReports,
      showStatusChange,
      toastText,
      // The write happens elsewhere, so the event is tracked only once the callback tells that it
      // is done.
      statusChangeCallback: ({ status: isDone }) => {
        if (isDone) trackChange(gaEventData);
      },
    }),
  ];
};

/**
 * The bulk call takes the login and the profile in its body, not in a header, so it isn't made
 * when one of these fields is empty.
 */
const isKnown = (state: SellerState): boolean => {
  const { login_auth_token, profile_type, is_owner } = UserSelectors.getUserData(state);
  return ![login_auth_token, profile_type, is_owner].some(isEmpty);
};

const bulkChangeEpic = sellerRequest({
  on: updateListingStatusBulk,
  within: PATIENCE,
  // This asks the same as request does below, so that no loader appears when no call is made. The
  // two conditions must change together.
  begin: ({ payload }, state) => (payload.isCommercial || !isKnown(state) ? [] : showLoader()),
  request: ({ payload: { isCommercial, user_flats } }, state, { ajax }) => {
    if (isCommercial || !isKnown(state)) return undefined;
    const { login_auth_token, profile_type, is_owner } = UserSelectors.getUserData(state);
    const body = {
      login_auth_token,
      source: SOURCE_NAME,
      profile_type: getProfileType(profile_type, is_owner),
      user_flats,
    };
    return ajax.post(listingUrls.updateListingStatusBulk(), body).pipe(delay(WAIT));
  },
  // A known seller gets here only with a commercial change, as nothing else makes request return
  // undefined. An unknown one gets the failed ending, commercial or not, which also lowers the
  // fetching flag that updateListingStatusBulk raised.
  skipped: ({ payload }, state) =>
    isKnown(state)
      ? changeCommercial(payload)
      : [singleListingFlatStatusUpdateSuccess(undefined, true), showNewToast(ERROR_MESSAGE)],
  done: (answer: unknown, { payload }, state) => {
    const { id, is_bulk_deletion: isDeletion, showStatusChange, toastText } = payload;
    const told = (text: string | undefined) => (showStatusChange && text ? [showNewToast(text)] : []);
    // An incomplete answer ends the change here as failed, before the callback, the tracking and
    // the moves of listings. If two of three flats were updated, none of them is moved in the
    // stored lists.
    if (!isBulkUpdateComplete(answer, payload.user_flats))
      return [
        singleListingFlatStatusUpdateSuccess(undefined, true),
        ...told(LISTINGS_STATE_CAN_NOT_UPDATED),
        getUnpaidListingsActivationInfo(),
      ];
    payload.onSuccessCallback?.();
    // A bulk deletion has a fixed event of its own; gaEventData is used for the other changes
    // only.
    trackChange(
      isDeletion
        ? { action: EVENT_ACTION.LISTINGS_BULK_DELETE, label: EVENT_LABEL.bulkDeleteLabel }
        : payload.gaEventData,
    );
    // The stored lists are first changed from the answer itself, and the fetches that follow bring
    // the back end's own view of lists and counts.
    return [
      ...moveUpdated(state, answer, payload),
      ...renewList(state, REVAMP_LIST),
      fetchListingsCounts({ isLoaderVisible: false }),
      isDeletion ? bulkFlatsDeletionSuccess(answer) : singleListingFlatStatusUpdateSuccess(),
      ...(payload.isCalledFromDetailPage && id !== undefined
        ? [initFetchPropertyDetails({ type: serviceOf(payload), id, source: LISTING_STATUS })]
        : []),
      ...(payload.resolveReports ? renewReports(id) : []),
      fetchDashboardProperties(),
      ...told(toastText),
      getUnpaidListingsActivationInfo(),
    ];
  },
  // The failure goes out through the same action that a success would have used, with
  // is_bulk_deletion as the choice in both. Activations are fetched anew here too, as after a
  // complete or an incomplete answer.
  failed: (err, { payload }) => {
    const fail = payload.is_bulk_deletion ? bulkFlatsDeletionSuccess : singleListingFlatStatusUpdateSuccess;
    return [fail(endingLogin(err), true), showErrorMessage({ err }), getUnpaidListingsActivationInfo()];
  },
  ended: ({ payload }) => (payload.isCommercial ? [] : hideLoader()),
});

/** Of the listings that were asked for, the last one that has a reason tells it. */
export const getBulkFailureMessage = (answer: unknown, ids: readonly Id[]): string => {
  // The first element of the array maps an id to its texts, of which the first is taken. With {
  // 12: ['a'], 15: ['b'] } and the ids 15 and 12 the result is 'a', since the order of the ids
  // decides, not that of the answer. An id without a text is passed over, and if none has one,
  // ERROR_MESSAGE is told.
  const reasons = fieldsOf(listIn(fieldsOf(answer).failed_updates_with_reason)[0]);
  const texts = ids.map((id) => textOf(listIn(reasons[id])[0])).filter(Boolean);
  return texts.at(-1) ?? ERROR_MESSAGE;
};

const marksEpic = sellerRequest({
  on: updateZireruziListingStatusBulk,
  within: PATIENCE,
  begin: () => showLoader(),
  request: ({ payload: { body } }, state, { ajax }) =>
    ajax
      .post(listingUrls.updateZireruziStatusBulk(), {
        ...body,
        login_auth_token: UserSelectors.getLoginAuthToken(state),
      })
      .pipe(delay(WAIT)),
  done: (answer: unknown, { payload: { body, onSuccessCallback } }, state) => {
    const updated = listIn(fieldsOf(answer).successfully_updated_flats);
    // Part of the listings is enough here, unlike in the bulk change above: only an answer without
    // a single updated one counts as failed.
    if (!updated.length)
      return [
        bulkFlatsDeletionSuccess(undefined, true),
        showNewToast(getBulkFailureMessage(answer, body.flat_ids)),
      ];
    onSuccessCallback?.();
    // With 3 of 5 updated the callback has already run and the change ends as an ordinary status
    // update, but a toast tells a reason for those left out. With 5 of 5 it ends as a bulk
    // deletion does, without a toast.
    const isComplete = updated.length === body.flat_ids.length;
    return [
      isComplete ? bulkFlatsDeletionSuccess(answer) : singleListingFlatStatusUpdateSuccess(),
      ...(isComplete ? [] : [showNewToast(getBulkFailureMessage(answer, body.flat_ids))]),
      ...renewLists(state, {}),
      fetchAdProductsCounts(),
    ];
  },
  failed: (err) => [bulkFlatsDeletionSuccess(endingLogin(err), true), showErrorMessage({ err })],
  ended: () => hideLoader(),
});

const commercialDeletionEpic = sellerRequest({
  on: deleteCommercialListings,
  within: PATIENCE,
  begin: () => showLoader(),
  // The wait for the searches is already in commercialDeletion, so none is added here.
  request: ({ payload: { id } }, state, { ajax }) => commercialDeletion(id, state, ajax),
  done: (answer: unknown, { payload: { id, service, gaEventData, toastText } }, state) => {
    if (!deletesListing(answer, id))
      return [
        singleListingFlatStatusUpdateSuccess(undefined, true),
        showNewToast(LISTINGS_STATE_CAN_NOT_UPDATED),
      ];
    trackChange(gaEventData);
    // The deleted status makes moveListing take the listing out of lists where it can't stay and
    // empty its flat_slot_details where it can. The id is made a number for that, as it may come
    // as text.
    const places = keysOf({ service, isCommercial: true });
    return [
      ...moveListing(state, Number(id), LISTING_TYPE_DELETED, places),
      ...renewList(state, REVAMP_LIST),
      fetchCommercialListingsCounts(),
      singleListingFlatStatusUpdateSuccess(),
      fetchDashboardProperties(),
      ...(toastText ? [showNewToast(toastText)] : []),
    ];
  },
  failed: (err) => [singleListingFlatStatusUpdateSuccess(endingLogin(err), true), showErrorMessage({ err })],
  ended: () => hideLoader(),
});

/** Changes of several listings at once, and of commercial ones. */
export const bulkWriteEpics = [bulkChangeEpic, marksEpic, commercialDeletionEpic];
