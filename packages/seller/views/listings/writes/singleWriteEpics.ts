/*
 * Sends the changes that concern one listing, such as a new status or archiving, and turns each
 * answer into follow-up actions. Owners and brokers have separate epics, since their request
 * bodies and what follows differ; a third handles ready-made bodies, and a fourth archives. On
 * success the affected lists, counts and reports are brought up to date, and on failure a toast
 * says so. A repost that waited for its photos re-enters as an owner's change through the last
 * epic, so it takes the same path as any other.
 */
import { filter, mergeMap } from 'rxjs';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { API_ERROR_MSG } from '@tavreno/common/shared/strings/outcomeStrings';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { fetchSelectListingData } from '../../leads/leadActions';
import { addDefaultQueryParams } from '../../shared/addDefaultQueryParams';
import { hideLoader, showLoader } from '../../shared/generalActions';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { getProfileType } from '../getProfileType';
import {
  fetchCommercialListingsCounts,
  fetchDashboardProperties,
  fetchSingleListing,
  getListingCountData,
  singleListingFlatStatusUpdateSuccess,
  updateArchiveListingStatus,
  updateImageLoadingState,
  updateListingRepostStatus,
  updateListingStatus,
  updateSingleListingStatusBroker,
  updateSingleListingStatusOwner,
  type BrokerStatusChange,
  type OwnerStatusChange,
} from '../listingActions';
import { listingUrls } from '../listingUrls';
import { loginHeader } from '../../shared/loginHeader';
import { fetchSellerBulkReportsDetails } from '../reports/reportActions';
import { changeSheetListing } from '../lists/sheetListing';
import { endingLogin, keysOf, moveListing, renewLists, renewReports } from './changedListings';
import { commercialDeletion, deletesListing } from './commercialDeletion';

const {
  SOURCE_NAME,
  ASSIGN_LISTING_SOURCE,
  LISTING_TYPE_ACTIVE,
  LISTING_TYPE_DELETED,
  LISTINGS_STATE_CAN_NOT_UPDATED,
  LISTING_REPOSTED_SUCCESSFULLY,
  LISTING_DEACTIVATED_SUCCESSFULLY,
  LISTING_ARCHIVED_SUCCESSFULLY,
  LISTING_UNARCHIVED_SUCCESSFULLY,
  ERROR_MESSAGE,
} = SELLER_CONSTANTS;

const statusUrl = (): string => addDefaultQueryParams(listingUrls.updatelistingStatus());

/**
 * Shared by the owner's and the broker's change. It is called without an error when a request was
 * answered but the listing wasn't deleted; then there is no error to look for an ended login in,
 * and undefined is passed on.
 */
const changeFailed = (error?: HttpError): readonly FluxAction[] => [
  singleListingFlatStatusUpdateSuccess(error && endingLogin(error), true),
  updateImageLoadingState({ isVisible: false }),
  showNewToast(LISTINGS_STATE_CAN_NOT_UPDATED),
];

/** The popup of a repost has a loader of its own. */
const hasOwnLoader = ({ payload }: { payload: { isCalledFromRepostPopup?: boolean } }): boolean =>
  payload.isCalledFromRepostPopup === true;
/**
 * Used for both begin and ended, so that the shared loader is hidden under the same condition
 * under which it was shown. A change from the popup leaves it alone at both ends.
 */
const loaderOf = (action: Parameters<typeof hasOwnLoader>[0], loader: () => FluxAction) =>
  hasOwnLoader(action) ? [] : loader();

/**
 * Optional fields are left out rather than sent empty. The date is compared with undefined, so an
 * empty string would still be sent, whereas an empty coverPhoto is dropped. Only a repost from the
 * popup sends allow_with_checks, and then as false.
 */
const ownerBody = (change: OwnerStatusChange, profileType: string) => ({
  flat_id: change.id,
  profile_type: profileType,
  reason_id: change.reason_id,
  service: change.service,
  source_name: SOURCE_NAME,
  user_flat_status: change.status,
  reason: change.reason,
  ...(change.isCalledFromRepostPopup && { allow_with_checks: false }),
  ...(change.date !== undefined && { available_from: change.date }),
  ...(change.coverPhoto && { cover_image_url: change.coverPhoto }),
});

/**
 * Opens the screen on which a package is chosen for the listing that has just been changed.
 * Without a navigator nothing happens.
 */
const assignPackage = ({ id, service, listingInfo = {}, isPaidFlow = false }: OwnerStatusChange): void =>
  getSellerNavigator()?.navigate('OWNER_ASSIGN_PKG_SCREEN', {
    listingId: id,
    service,
    listingInfo,
    isPaidFlow,
  });

/**
 * After an owner's change the lists are renewed from the server, whereas a broker's change moves
 * the one listing and fetches it alone.
 */
const ownerChangeEpic = sellerRequest({
  on: updateSingleListingStatusOwner,
  begin: (action) => loaderOf(action, showLoader),
  request: ({ payload }, state, { ajax }) => {
    const {
      login_auth_token: token,
      profile_type: type,
      is_owner: isOwner,
    } = UserSelectors.getUserData(state);
    // Without a login token no request is made.
    if (!token) return undefined;
    return ajax.post(statusUrl(), ownerBody(payload, getProfileType(type, isOwner)), loginHeader(state));
  },
  done: (_answer, { payload }, state) => {
    const {
      id,
      service,
      isCommercial,
      extraData,
      parentHookName = '',
      showStatusChange,
      toastText,
    } = payload;
    // The caller hears of the success before any of the actions below are dispatched, and before
    // the package screen opens.
    payload.statusChangeCallback?.({ status: true, extraData, parentHookName });
    // Only a change that was sent with this source goes on to the packages; writeStatus sets it
    // when the owner has a paid package.
    if (payload.source === ASSIGN_LISTING_SOURCE) assignPackage(payload);
    return [
      isCommercial
        ? fetchCommercialListingsCounts()
        : getListingCountData({ isLoaderVisible: !payload.isCalledFromRepostPopup }),
      ...renewLists(state, { service, isCommercial }),
      singleListingFlatStatusUpdateSuccess(),
      ...(payload.leadBlockerFLow ? [fetchSelectListingData({ listingId: id })] : []),
      ...(payload.resolveReports ? renewReports(id) : []),
      updateImageLoadingState({ isVisible: false }),
      ...(showStatusChange && toastText ? [showNewToast(toastText)] : []),
      fetchDashboardProperties(),
    ];
  },
  failed: (error, { payload: { statusChangeCallback, extraData } }) => {
    statusChangeCallback?.({ status: false, extraData });
    return changeFailed(error);
  },
  ended: (action) => loaderOf(action, hideLoader),
});

/**
 * Other statuses have no entry, so fetchSingleListing gets undefined in place of a text for them.
 */
const BROKER_TEXTS: Readonly<Record<string, string>> = {
  [LISTING_TYPE_ACTIVE]: LISTING_REPOSTED_SUCCESSFULLY,
  [LISTING_TYPE_DELETED]: LISTING_DEACTIVATED_SUCCESSFULLY,
};

/**
 * Kept as one test because request and done must agree: a commercial deletion goes to a service of
 * its own, and its answer has to be read differently.
 */
const isCommercialDeletion = ({ isCommercial, status }: BrokerStatusChange): boolean =>
  isCommercial === true && status === LISTING_TYPE_DELETED;

/**
 * Commercial listings take the common status request too, except when they are deleted.
 */
const brokerChangeEpic = sellerRequest({
  on: updateSingleListingStatusBroker,
  begin: (action) => loaderOf(action, showLoader),
  request: ({ payload }, state, { ajax }) => {
    const { login_auth_token: token, profile_type } = UserSelectors.getUserData(state);
    if (!token) return undefined;
    const { id, service, status } = payload;
    if (isCommercialDeletion(payload)) return commercialDeletion(id, state, ajax);
    const body = {
      flat_id: id,
      profile_type,
      service,
      source_name: SOURCE_NAME,
      user_flat_status: status,
    };
    return ajax.post(statusUrl(), body, loginHeader(state));
  },
  done: (answer: unknown, { payload }, state) => {
    const { id, service, status, isCommercial = false, resolveReports = true, showToast = true } = payload;
    // A commercial deletion can be answered without an error and still not have deleted this
    // listing. That is treated like a failed request: the callback gets false, and no list is
    // touched.
    if (isCommercialDeletion(payload) && !deletesListing(answer, id)) {
      payload.statusChangeCallback?.({ status: false });
      return changeFailed();
    }
    // From here on the change is certain. The listing is moved in the lists of its own service and
    // kind only, as another listing may have the same number, and is then fetched again. Reports
    // are fetched unless the caller declines or the listing is commercial.
    payload.statusChangeCallback?.({ status: true });
    return [
      ...moveListing(state, Number(id), status, keysOf({ service, isCommercial })),
      fetchSingleListing(id, showToast && BROKER_TEXTS[status], {
        service,
        isCommercial,
        shouldShowLoader: !payload.isCalledFromRepostPopup,
      }),
      isCommercial ? fetchCommercialListingsCounts() : getListingCountData({ isLoaderVisible: false }),
      updateImageLoadingState({ isVisible: false }),
      ...(resolveReports && !isCommercial ? [fetchSellerBulkReportsDetails()] : []),
    ];
  },
  failed: (error, { payload: { statusChangeCallback } }) => {
    statusChangeCallback?.({ status: false });
    return changeFailed(error);
  },
  ended: (action) => loaderOf(action, hideLoader),
});

/** Who comes by a link to delete listings sees them one after the other: nothing else happens meanwhile. */
const plainChangeEpic = sellerRequest({
  on: updateListingStatus,
  request: ({ payload: { body } }, state, { ajax }) => ajax.post(statusUrl(), body, loginHeader(state)),
  // The body came ready-made, so the service whose lists are renewed is read from it. From a
  // deeplink nothing is renewed and no toast is shown.
  done: (_answer, { payload: { body, fromDeeplink } }, state) =>
    fromDeeplink
      ? []
      : [
          ...renewLists(state, { service: body.service }),
          showNewToast('The listing has been reposted and will not be expired now'),
          fetchDashboardProperties(),
        ],
  failed: () => showNewToast(API_ERROR_MSG.COMMON_ERROR),
  ended: ({ payload }) => payload.onEnd?.(),
});

const archiveEpic = sellerRequest({
  on: updateArchiveListingStatus,
  overlap: 'first',
  // A home and a commercial listing may share a number, so the kind is part of the key: 7 gives '7
  // false' or '7 true'. The default makes a missing isCommercial count as false instead of giving
  // a third key.
  key: ({ payload: { flatId, isCommercial = false } }) => `${flatId} ${isCommercial}`,
  request: ({ payload: { archiveStatus, flatId, isCommercial } }, state, { ajax }) => {
    // The two kinds are archived at different addresses; the query and the empty body are the same
    // for both.
    const url = isCommercial
      ? listingUrls.updateArchiveListingStatusCommercial()
      : listingUrls.updateArchiveListingStatusResidential();
    const query = queryOf({ archive: archiveStatus, flatIds: flatId });
    return ajax.post(addDefaultQueryParams(url + query), {}, loginHeader(state));
  },
  // Besides renewing the lists, it sets the archived mark on the listing in the open sheet, so
  // that the sheet agrees with them.
  done: (_answer, { payload: { archiveStatus, isCommercial, flatId } }, state) => [
    ...renewLists(state, { isCommercial }),
    ...changeSheetListing(state, Number(flatId), keysOf({ isCommercial }), { is_archived: archiveStatus }),
    showNewToast(archiveStatus ? LISTING_ARCHIVED_SUCCESSFULLY : LISTING_UNARCHIVED_SUCCESSFULLY),
  ],
  failed: () => showNewToast(ERROR_MESSAGE),
});

/** The photos are there: now the listing comes back with them. */
const repostEpic: AppEpic<SellerState> = (actions) =>
  actions.pipe(
    filter(updateListingRepostStatus.match),
    mergeMap(({ payload: { repost } }) => (repost ? [updateSingleListingStatusOwner(repost)] : [])),
  );

/** Changes of one listing. */
export const singleWriteEpics = [ownerChangeEpic, brokerChangeEpic, plainChangeEpic, archiveEpic, repostEpic];
