/*
 * Fetches one listing afresh and puts it where it is shown: in the rows of the lists, on the open
 * sheet, or both. One request renews a listing that is already on show, another fills a sheet that
 * waits for its listing. A third epic watches for changes to the listing on the sheet and emits
 * the action that starts the first. The answers of both requests are read by the same helper, and
 * the sector asked about is handed on to it, since later steps tell listings apart by it.
 */
import { filter, map, mergeMap } from 'rxjs';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { hideLoader, showErrorMessage, showLoader } from '../../shared/generalActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { defaultListingRevamp, isListingService } from '../filters/defaultFilters';
import { getListingFilterParamsV2 } from '../filters/queryBuilders';
import {
  editPropertySuccess,
  fetchSingleListing,
  fetchSingleListingData,
  setSingleListingData,
  singleListingFlatStatusUpdateSuccess,
} from '../listingActions';
import type { ListingRecord } from '../ListingRecord';
import { loginHeader } from '../../shared/loginHeader';
import { updateDCFlowCompleted } from '../verification/verificationActions';
import { findListing, keysWithRow, listingListActions, rowOfListing, staysInList } from './listingLists';
import { readListings } from './listingPages';
import { singleListingMissing } from './listings';
import { revampSearchUrl } from './listingSearch';
import { getSheetListing } from './sheetListing';

const { ASSIST_LISTING_PAGE_SIZE, COMMERCIAL_LC, RESIDENTIAL_LC, ERROR_MESSAGE } = SELLER_CONSTANTS;
const { getLoginAuthToken, getProfileUuid } = UserSelectors;

type Asked = ReturnType<typeof fetchSingleListing>['payload'];

/** As told, else where the listing stands. One that stands nowhere is looked for where the new screen is. */
const isCommercialOne = ({ id, isCommercial }: Asked, state: SellerState): boolean =>
  isCommercial ??
  findListing(state, id)?.is_commercial ??
  state.filters.listingRevamp.sector === COMMERCIAL_LC;

/** Puts what came in the place of what the lists show. Where it doesn't belong any more it goes. */
const renewRows = (state: SellerState, listing: ListingRecord): readonly FluxAction[] => {
  // The row identifies the listing within a list, and the sector narrows which lists are looked
  // through. Each list that has the row is judged by its own key, so a new status may change the
  // row in one list and remove it from another.
  const row = rowOfListing(listing);
  return keysWithRow(state, row, listing.is_commercial).map((key) =>
    staysInList(state, key, listing.status ?? '')
      ? listingListActions.change(row, listing, key)
      : listingListActions.remove(row, key),
  );
};

/**
 * Ids come as numbers or as strings, so '42' has to match 42. With no listing on the sheet the
 * left side is undefined, which equals no number.
 */
const isOnSheet = (state: SellerState, id: number | string): boolean =>
  getSheetListing(state)?.id === Number(id);

const renewSheet = (state: SellerState, listing: ListingRecord): readonly FluxAction[] => {
  const shown = getSheetListing(state);
  // The sector is compared as well as the row, so that a home and a commercial listing with the
  // same row aren't taken for each other.
  const isShown =
    shown && rowOfListing(shown) === rowOfListing(listing) && shown.is_commercial === listing.is_commercial;
  return isShown ? [setSingleListingData(listing)] : [];
};

/**
 * The listings are expected under data.listings of the answer.
 */
const listingsIn = (answer: unknown, isCommercial: boolean): ListingRecord[] =>
  readListings(fieldsOf(fieldsOf(answer).data).listings, { is_commercial: isCommercial });

const renewListingEpic = sellerRequest({
  on: fetchSingleListing,
  // Only an explicit false keeps the loader away; leaving the option out shows it. The same test
  // stands in ended, so that a quiet request doesn't hide a loader that it never showed.
  begin: ({ payload }) => (payload.shouldShowLoader === false ? undefined : showLoader()),
  request: ({ payload }, state, { ajax }) => {
    // Without a profile there is nobody to ask for, and undefined stops the request here.
    if (!getProfileUuid(state)) return undefined;
    const isCommercial = isCommercialOne(payload, state);
    // The two sectors take the id under different names: listing_ids for commercial, id for homes.
    // The address below depends on the same flag, so the two must stay in step.
    const body = {
      profile_type: USER_TYPE.BROKER_UC,
      page: 1,
      page_size: ASSIST_LISTING_PAGE_SIZE,
      [isCommercial ? 'listing_ids' : 'id']: [payload.id],
    };
    // The parsed listings are wrapped as response again, because done is given what stands under
    // that name.
    return ajax
      .post<unknown>(revampSearchUrl(isCommercial), body, loginHeader(state))
      .pipe(map(({ response }) => ({ response: listingsIn(response, isCommercial) })));
  },
  // An empty answer leaves rows and sheet as they are. A listing that was found can yield several
  // actions, one for each list with its row and one more for the sheet.
  done: (found: readonly ListingRecord[], { payload: { toastText } }, state) => [
    ...found.flatMap((listing) => [...renewRows(state, listing), ...renewSheet(state, listing)]),
    ...(toastText ? [showNewToast(toastText)] : []),
  ],
  ended: ({ payload }) => (payload.shouldShowLoader === false ? undefined : hideLoader()),
});

/** Whoever has opened a sheet for a listing waits for it, and has shown the loader. */
const sheetListingEpic = sellerRequest({
  on: fetchSingleListingData,
  overlap: 'latest',
  // A missing id becomes an empty string and a missing service stays undefined; both are dealt
  // with further down.
  request: ({ payload: { listingId = '', service } }, state, { ajax }) => {
    // This returns undefined for two different reasons: the listing is already there, or the
    // seller has no token or profile. The skipped handler has to tell them apart again.
    if (isOnSheet(state, listingId) || !getLoginAuthToken(state) || !getProfileUuid(state)) return undefined;
    // The default filters are narrowed to this one id, and one result is enough. A service that
    // isn't recognised gives an empty list instead of a wrong filter. Only homes are searched
    // here, which is why the answer is read with false below.
    const body = {
      profile_type: USER_TYPE.BROKER_UC,
      page: 1,
      page_size: 1,
      category_type: RESIDENTIAL_LC,
      ...getListingFilterParamsV2({
        ...defaultListingRevamp,
        propertyId: [String(listingId)],
        serviceTypes: isListingService(service) ? [service] : [],
      }),
    };
    return ajax.post(revampSearchUrl(false), body, loginHeader(state));
  },
  // A listing already on the sheet needs no action. Otherwise the request couldn't be made, and
  // the waiting sheet has to be told that nothing will come.
  skipped: ({ payload: { listingId = '' } }, state) =>
    isOnSheet(state, listingId) ? undefined : [singleListingMissing(), showNewToast(ERROR_MESSAGE)],
  done: (answer: unknown, _action, { listings }) => {
    // The sheet has closed meanwhile: the next one would show this listing.
    if (listings.sheetState !== 'waiting') return undefined;
    // An answer without a readable listing leaves this undefined and is treated as a missing
    // listing.
    const [listing] = listingsIn(answer, false);
    return listing ? setSingleListingData(listing) : [singleListingMissing(), showNewToast(ERROR_MESSAGE)];
  },
  failed: (err) => [singleListingMissing(), showErrorMessage({ err })],
  // The loader was shown by whoever opened the sheet, but it is taken away here.
  ended: () => hideLoader(),
});

/** It was changed on its page on the web site, its status was, or somebody will come to verify it. */
const changesSheet = (action: FluxAction, state: SellerState): boolean =>
  (editPropertySuccess.match(action) && isOnSheet(state, action.payload.flatID)) ||
  (singleListingFlatStatusUpdateSuccess.match(action) && !action.error) ||
  (updateDCFlowCompleted.match(action) && action.payload);

/**
 * It emits fetchSingleListing and not fetchSingleListingData, because the latter is skipped for a
 * listing that is already on the sheet. What the renewal then puts on the sheet isn't among the
 * actions watched for, so this doesn't set itself off again.
 */
const renewSheetEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter((action) => changesSheet(action, state.value)),
    mergeMap(() => {
      const shown = getSheetListing(state.value);
      if (!shown) return [];
      // The sector is passed along because the listing on the sheet may stand in no list, where it
      // would otherwise be looked up.
      const { id, is_commercial: isCommercial } = shown;
      return [fetchSingleListing(id, false, { isCommercial, shouldShowLoader: false })];
    }),
  );

export const singleListingEpics = [renewListingEpic, sheetListingEpic, renewSheetEpic];
