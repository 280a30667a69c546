/*
 * Sends changes of a listing's mark or highlights to the back end, then brings the screens up to
 * date. Homes and commercial listings have an epic each: the first fetches the single listing
 * anew, while the second works the slot from the answer into the stored lists itself and then
 * renews REVAMP_LIST. Both share the reload of the detail page, the delay after the write and the
 * way a failure is told.
 */
import { delay } from 'rxjs';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { API_ERROR_MSG } from '@tavreno/common/shared/strings/outcomeStrings';
import { fieldsOf, numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewAdvancedToast, showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { hideLoader, showErrorMessage, showLoader } from '../../shared/generalActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { backendSays } from '../backendSays';
import {
  editAdProductStatus,
  editCommercialAdProductStatus,
  fetchAdProductsCounts,
  fetchCommercialAdProductListingCounts,
  fetchSingleListing,
  initFetchPropertyDetails,
  updatedHighLights,
  type AdProductChange,
} from '../listingActions';
import { REVAMP_LIST } from '../listingKeys';
import type { ListingSlot } from '../ListingRecord';
import { listingUrls } from '../listingUrls';
import { findListing, listingListActions, renewList } from '../lists/listingLists';
import { loginHeader } from '../../shared/loginHeader';
import { keysOf } from './changedListings';

const { LISTING_STATUS, REACHED_CAP, EDIT_AD_PRODUCT_STATUS_SUCCESS_MSG } = SELLER_CONSTANTS;

/** The searches know of a mark a moment after it was set. */
const WAIT = 1000;

/**
 * Gives an empty list unless the change came from the detail page, so callers can spread the
 * result without a check.
 */
const reloadPage = (
  { isCalledFromDetailPage, flatID: id, service: type = '' }: AdProductChange,
  isCommercial: boolean,
) =>
  isCalledFromDetailPage
    ? [initFetchPropertyDetails({ id, type, isCommercial, source: LISTING_STATUS })]
    : [];

/** The back end's word for it: the seller has as many marked listings as they may. */
export const isCommercialCertifiedLimitExceededError = (phrase: string): boolean =>
  /limit|cap\b/i.test(phrase) && /exceed|reach/i.test(phrase);

const markFailed = (err: HttpError): FluxAction => {
  // Only a 400 can mean that the cap is reached. With another status the phrase isn't read, and
  // the whole error goes to showErrorMessage.
  if (err.status !== 400) return showErrorMessage({ err, errorMessage: API_ERROR_MSG.COMMON_ERROR });
  // The phrase must match both patterns. "Limit reached" does and gives REACHED_CAP; "Limit is 5"
  // says nothing of exceeding or reaching, and in "Capacity reached" cap doesn't end the word, so
  // both give the common error.
  const isFull = isCommercialCertifiedLimitExceededError(backendSays(err));
  return showNewAdvancedToast({ message: isFull ? REACHED_CAP : API_ERROR_MSG.COMMON_ERROR });
};

/** Sets or takes off a mark of a home, or changes its highlights. */
const markEpic = sellerRequest({
  on: [editAdProductStatus, updatedHighLights],
  begin: () => showLoader(),
  // The delay holds back the answer but not an error, so a failure is told at once.
  request: ({ payload: { payloadToPass, flatID } }, state, { ajax }) =>
    ajax
      .post(
        `${listingUrls.editAdProductStatus()}/${encodeURIComponent(flatID)}`,
        payloadToPass,
        loginHeader(state),
      )
      .pipe(delay(WAIT)),
  done: (_answer, { payload }) => [
    ...reloadPage(payload, false),
    showNewToast(EDIT_AD_PRODUCT_STATUS_SUCCESS_MSG),
    fetchSingleListing(payload.flatID, false, { service: payload.service, isCommercial: false }),
    fetchAdProductsCounts(),
  ],
  failed: markFailed,
  ended: () => hideLoader(),
});

/** A commercial listing with the mark that its answer tells, or without it. */
const changeSlot = (
  state: SellerState,
  answer: unknown,
  { payloadToPass, flatID, service }: AdProductChange,
): readonly FluxAction[] => {
  const { id, status } = fieldsOf(fieldsOf(answer).data);
  const { isDeleteRequest, slot_id, extra_info } = payloadToPass;
  // The slot is put together from both sides: id and status are the back end's, slot_id and
  // extra_info are those that were sent.
  const slot: ListingSlot = {
    id: numberIn(id),
    slot_id: numberIn(slot_id),
    status: textOf(status),
    extra_info: fieldsOf(extra_info),
  };
  // Without a service this goes through the commercial lists of buy, rent and PG. Each list that
  // holds the listing gets its own change, built from its own copy of the slots.
  return keysOf({ service, isCommercial: true }).flatMap((key) => {
    const listing = findListing(state, flatID, key);
    if (!listing) return [];
    // Taking out the slot with the same id first keeps it from standing twice. With slots 7 and 9
    // and an answer that names 9, a boost leaves 7 and the new 9, a delete request leaves 7 alone.
    const others = (listing.flat_slot_details ?? []).filter((other) => other.id !== slot.id);
    const slots = isDeleteRequest ? others : [...others, slot];
    // Both fields get the same array, so they can't drift apart, whichever one is read.
    const fields = { flat_slot_details: slots, listing_slot_details: slots };
    return [listingListActions.change(listing.id, fields, key)];
  });
};

const commercialMarkEpic = sellerRequest({
  on: editCommercialAdProductStatus,
  begin: () => showLoader(),
  request: ({ payload: { payloadToPass } }, state, { ajax }) => {
    // The flag only chooses the address; it is taken out so that it isn't sent along in the body.
    const { isDeleteRequest, ...body } = payloadToPass;
    const url = isDeleteRequest ? listingUrls.deboostProperty() : listingUrls.boostProperty();
    return ajax.post(url, body, loginHeader(state)).pipe(delay(WAIT));
  },
  done: (answer: unknown, { payload }, state) => [
    ...reloadPage(payload, true),
    showNewAdvancedToast({ message: EDIT_AD_PRODUCT_STATUS_SUCCESS_MSG }),
    ...changeSlot(state, answer, payload),
    fetchCommercialAdProductListingCounts(),
    ...renewList(state, REVAMP_LIST),
  ],
  failed: markFailed,
  ended: () => hideLoader(),
});

/** Marks that make listings stand out. */
export const adProductEpics = [markEpic, commercialMarkEpic];
