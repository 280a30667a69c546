import { createAction } from '@reduxjs/toolkit';
import { createAsyncActions, createAsyncTypes } from '../shared/asyncActions';
import type { CertifiedCounts } from './counts/countsAnswers';
import type { ListingFilters, ListingFiltersRevamp, ListingSorting } from './ListingFilters';
import type { ListingRecord } from './ListingRecord';
import type { PhotoEntry } from './photos/listingPhotoActions';

/** How many listings stand where. */
export const fetchListingsCounts = createAction<
  { isLoaderVisible?: boolean; source?: string; uploadFormNavigate?: (counts: object) => void } | undefined
>('FETCH_LISTINGS_COUNTS');

/** A page of a service's listings: the first opens the list anew, any other goes on with it. */
export interface ListingsPageRequest {
  page: number;
  service: string;
  /** Without it the list keeps the filter that it has. */
  filters?: ListingFilters;
  source?: string;
  showLoader?: boolean;
  /** Only those without a package. */
  isAssignPackage?: boolean;
  fromSync?: boolean;
}
export const fetchListingsPage = createAction<ListingsPageRequest>('FETCH_LISTINGS');
export const fetchSellerListings = (
  page: number,
  service: string,
  filters?: ListingFilters,
  showLoader?: boolean,
  isAssignPackage?: boolean,
) => fetchListingsPage({ page, service, filters, showLoader, isAssignPackage });
export const fetchCommercialSellerListing = createAction(
  'FETCH_LISTINGS_COMMERCIAL',
  (
    page: number,
    service: string,
    filters?: ListingFilters,
    showLoader?: boolean,
    isAssignPackage?: boolean,
  ) => ({ payload: { page, service, filters, showLoader, isAssignPackage } }),
);

/** The list of all services, on the brokers' new screen: anew, or the page of a number once more. */
export const fetchListings = createAction<{ pageNumber?: number } | undefined>('FETCH_LISTINGS_REVAMP');

/** Lists of one status, as selections start from them. */
export const getActiveListings = createAction('GET_ACTIVE_LISTINGS');
export const fetchActiveSlotListings = createAction('GET_ACTIVE_SLOT_LISTINGS');
export const getActivePremierListings = createAction('GET_ACTIVE_PREMIER_LISTINGS');
export const getActiveListingsPg = createAction('GET_ACTIVE_LISTINGS_PG');
export const getActivePremierListingsPg = createAction('GET_ACTIVE_PREMIER_LISTINGS_PG');
export const getInactiveListings = createAction('GET_INACTIVE_LISTINGS');
export const getDeletedListings = createAction('GET_DELETED_LISTINGS');
export const getAllStatusListings = createAction('GET_ALL_STATUS_LISTINGS');

/** One listing, after it has changed. Its list follows. */
export const fetchSingleListing = createAction(
  'FETCH_SINGLE_LISTING',
  (
    id: number | string,
    toastText?: string | false,
    more?: { service?: string; isCommercial?: boolean; shouldShowLoader?: boolean },
  ) => ({
    payload: { id, toastText: toastText || '', ...more },
  }),
);
/** The listing of a sheet, which may stand in no list. */
export const fetchSingleListingData = createAction<{
  listingId?: number | string;
  /** One flat can be for sale and for rent. */
  service?: string;
}>('FETCH_SINGLE_LISTING_DATA');
export const setSingleListingData = createAction<ListingRecord | Record<string, never>>(
  'SET_SINGLE_LISTING_DATA',
);

/** A page on which the listing was edited has closed. */
export const editPropertySuccess = createAction<{
  flatID: number | string;
  service: string;
  profileType?: string;
}>('EDIT_PROPERTY_SUCCESS');
export const sendViewListingsGaEvent = createAction<{ service: string }>('SEND_VIEW_LISTINGS_GA_EVENT');

export const getListingCountData = fetchListingsCounts;
export const fetchAdProductsCounts = createAction('FETCH_AD_PRODUCTS_COUNTS');
export const fetchCommercialListingsCounts = createAction('FETCH_COMMERCIAL_LISTINGS_COUNTS');
export const fetchCommercialAdProductListingCounts = createAsyncActions<undefined, CertifiedCounts>(
  createAsyncTypes('FETCH_COMMERCIAL_AD_PRODUCT_LISTINGS_COUNTS'),
);
export const fetchSellerNewProjectListings = createAsyncActions<
  { isCommercial?: boolean },
  { projects: readonly object[] }
>(createAsyncTypes('FETCH_SELLER_NEW_PROJECT_LISTINGS'));

/** Where a service's listings are, for its filter. */
export interface ListingLocalitiesRequest {
  service?: string;
  isCommercial?: boolean;
  filters?: ListingFilters;
}
export const fetchListingLocalities = createAction<ListingLocalitiesRequest>('FETCH_LISTING_LOCALITIES');
export const fetchCommListingsLocalities = createAction<ListingLocalitiesRequest>(
  'FETCH_COMM_LISTING_LOCALITIES',
);
export const fetchReasonsForStatus = createAction<{ status: string }>('FETCH_REASONS_FOR_STATUS');
export const fetchLanguages = createAction('FETCH_LANGUAGES');

/** How many listings have a mark: the caller adds up. */
interface PremierCountRequest<Service> {
  service: Service;
  params?: unknown;
  onFetchingCount: (params: unknown, count: number, service: Service) => void;
}
export const fetchPremierListingsCounts = createAction<PremierCountRequest<string>>(
  'FETCH_PREMIER_LISTINGS_COUNTS',
);
export const fetchPremierListingsCountsV2 = createAction<PremierCountRequest<readonly string[]>>(
  'FETCH_PREMIER_LISTINGS_COUNTS_V2',
);
type ListingsAnswer = (listings: readonly ListingRecord[], packageType?: string) => void;
export const fetchActiveUnderReviewListings = createAction<{
  onSuccessCallback?: ListingsAnswer;
  service: string;
  packageType?: string;
  isCommercial?: boolean;
}>('FETCH_ACTIVE_UNDER_REVIEW_LISTINGS');
export const fetchListingsTrial = createAction<{
  onSuccessCallback?: ListingsAnswer;
  onFailureCallback?: () => void;
  packageType?: string;
  source?: string;
}>('FETCH_LISTINGS_TRIAL');
export const createFreemiumSlots = createAction<{ listingId: number | string; serviceType: string }>(
  'CREATE_FREEMIUM_SLOTS',
);
export const fetchFlatSlotDetails = createAction('FETCH_FLAT_SLOT_DETAILS');
export const fetchOwnerCapStatus = createAction<{ callBack?: (answer: object) => void }>('FETCH_CAP_STATUS');
export const fetchPaidPackageList = createAction('FETCH_PAID_PACKAGES_LIST');
export const assignProductToPackage = createAction<{
  opmV2Id: string | number;
  opmId: string | number;
  onSuccess?: (isAssigned: boolean) => void;
}>('ASSIGN_PRODUCT_TO_PACKAGE');
export const fetchMHUAdditionalListingsDetails = createAction('FETCH_MHU_ADDITIONAL_LISTINGS_DETAILS');

/** How listings do, and what lifts them. */
export const getPropertInsiteData = createAction<{ listingId: number | string }>('GET_PROPERTY_INSIGHT_DATA');
export const resetPropertInsightData = createAction('RESET_PROPERTY_INSIGHT_DATA');
export const getDetailPropertInsiteData = createAction<{ listingId: number | string }>(
  'GET_DETAIL_PROPERTY_INSIGHT_DATA',
);
export const getPerformanceInsightsData = createAction('GET_PERFORMANCE_INSIGHTS');
export const fetchListingImpression = createAction<{ id: number | string }>('FETCH_LISTING_IMPRESSION');
export const fetchCreditsData = createAction('FETCH_CREDITS_DATA');
export const promoteListings = createAction<{ flatId: number | string; isCommercial?: boolean }>(
  'PROMOTE_LISTING',
);
export const setPromotionStatus = createAction<boolean>('SET_PROMOTION_STATUS');
export const setPromotionCreditsExhausted = createAction('SET_PROMOTION_CREDITS_EXHAUSTED');
export const getPromotionalCreditCostForFlat = createAction<{
  flatId: number | string;
  isCommercial?: boolean;
  onSuccess?: (cost: { cost?: number; message?: string }) => void;
}>('GET_PROMOTIONAL_CREDIT_COST_FOR_FLAT');
export const fetchHighlightsList = createAction<{ serpId?: number } | undefined>('FETCH_HIGHLIGHTS_LIST');
export const createBreviloRequest = createAction<{
  requestAction: string;
  service: string;
  listingId: number | string;
  cityUuid?: string;
  videoStoriesLanguage?: string;
  onSuccess?: (text: string) => void;
  /** Refused: the back end won't have it. Else it didn't get through. */
  onFailure?: (text?: string, isRefused?: boolean) => void;
}>('CREATE_BREVILO_REQUEST');
export const updateListingDataForVideoStatus = createAction<{
  service: string;
  listingId: number | string;
  requestRaiseType: string;
  isCommercial?: boolean;
}>('UPDATE_LISTING_DATA');

/** What the tab shows beside its lists. */
export const updateListingPropertyCategoryTypeId = createAction<{
  propertyCategoryTypeId: string;
  listingFilters?: ListingFilters;
}>('UPDATE_LISTING_PROPERTY_CATEGORY_TYPE_ID');
export const updateListingItemForReportModal = createAction<ListingRecord | Record<string, never>>(
  'UPDATE_LISTING_ITEM_FOR_REPORT_MODAL',
);
export const updateImageLoadingState = createAction<{ isVisible: boolean }>('UPDATE_IMAGE_LOADING_STATE');

/** Filters */
export const updateListingFilters = createAction<ListingFilters>('UPDATE_LISTINGS_FILTERS');
export const updateListingFiltersAllTogether = createAction<ListingFiltersRevamp>(
  'UPDATE_LISTING_FILTERS_ALL_TOGETHER',
);
/** One section of the new screen's filter, by its title. */
export const updateListingFiltersV2 = createAction<{ type: string; value: unknown }>(
  'UPDATE_LISTING_FILTERS_V2',
);
export const setSorting = createAction<ListingSorting>('SET_SORTING');
export const setFiltersForActiveListing = createAction('SET_FILTERS_ACTIVE_LISTINGS');
export const setFiltersActivePremierListings = createAction('SET_FILTERS_ACTIVE_PREMIER_LISTINGS');
export const setFiltersDeletedListings = createAction('SET_FILTERS_DELETED_LISTINGS');
export const setFiltersInactiveListings = createAction('SET_FILTERS_INACTIVE_LISTINGS');
export const resetAllFiltersListings = createAction('RESET_ALL_FILTERS_LISTINGS');
export const resetFiltersListings = createAction<{ service: string; zireruzi?: boolean }>(
  'RESET_FILTERS_LISTINGS',
);

/** Why a listing may come back, or go: what the back end offers to choose from. */
export interface StatusReason {
  readonly id: number;
  readonly name: string;
}
export const setReasonsForStatus = createAction<{ status: string; reasons: readonly StatusReason[] }>(
  'SET_REASONS_FOR_STATUS',
);
export const reasonsForStatusFailed = createAction<{ status: string }>('REASONS_FOR_STATUS_FAILED');

/** How the last change of listings ended. With `error` set it failed. */
const createEnding = (type: string) =>
  createAction(type, (payload?: unknown, error = false) => ({ payload, error }));
export const bulkFlatsDeletionSuccess = createEnding('BULK_FLATS_DELETION_SUCCESS');
export const singleListingFlatStatusUpdateSuccess = createEnding('SINGLE_FLAT_STATUS_UPDATE_SUCCESS');
export const replaceListingSuccess = createAction('REPLACE_LISTING_SUCCESS');
export const setListingsCurrentState = createAction<{ current_state: string }>('SET_LISTINGS_CURRENT_STATE');

/** A change of one listing's status. */
export interface StatusChangeEntry {
  flat_id: number;
  status: string;
  reason?: string;
  reason_id?: number;
}
export interface UserFlatChanges {
  buy: readonly StatusChangeEntry[];
  rent: readonly StatusChangeEntry[];
}
/** What analytics hear of a change once it has gone through. */
export interface ChangeEvent {
  action: string;
  label?: object;
}
/** What all changes may say of their end. */
interface ToldAtEnd {
  resolveReports?: boolean;
  showStatusChange?: boolean;
  toastText?: string;
}
export interface BulkStatusChange extends ToldAtEnd {
  user_flats: UserFlatChanges;
  is_bulk_deletion?: boolean;
  isCalledFromDetailPage?: boolean;
  id?: number | string;
  gaEventData?: ChangeEvent;
  onSuccessCallback?: () => void;
  isCommercial?: boolean;
  /** Of the listings, when they aren't those of the list in view. */
  service?: string;
}
export const updateListingStatusBulk = createAction<BulkStatusChange>('UPDATE_LISTING_STATUS_BULK');
export const updateZireruziListingStatusBulk = createAction<{
  body: { flat_ids: readonly number[]; [field: string]: unknown };
  onSuccessCallback?: () => void;
}>('UPDATE_ZIRERUZI_LISTING_STATUS_BULK');
export const deleteCommercialListings = createAction<{
  id?: number | string;
  service?: string;
  gaEventData?: ChangeEvent;
  toastText?: string;
}>('DELETE_COMMERCIAL_LISTING');
export const updateArchiveListingStatus = createAction<{
  archiveStatus: boolean;
  flatId: number | string;
  isCommercial?: boolean;
}>('UPDATE_ARCHIVE_LISTING_STATUS');

/** Sets or takes off a mark of a listing: Zireruzi, Expert, TE Pro. */
export interface AdProductChange {
  payloadToPass: Readonly<Record<string, unknown>>;
  flatID: number | string;
  adProductType: string;
  service?: string;
  isCalledFromDetailPage?: boolean;
  isFromNewListing?: boolean;
  source?: string;
}
export const editAdProductStatus = createAction<AdProductChange>('EDIT_AD_PRODUCT_STATUS');
export const updatedHighLights = createAction<AdProductChange>('UPDATED_HIGHLIGHTS');
export const editCommercialAdProductStatus = createAction<AdProductChange>(
  'EDIT_COMMERCIAL_AD_PRODUCT_STATUS',
);

export const updateListingStatus = createAction<{
  body: Readonly<Record<string, unknown>> & { service: string };
  fromDeeplink?: boolean;
  /** However it has ended. */
  onEnd?: () => void;
}>('UPDATE_LISTING_STATUS');

export type StatusChangeCallback = (end: {
  status: boolean;
  extraData?: unknown;
  parentHookName?: string;
}) => void;
export interface OwnerStatusChange extends ToldAtEnd {
  id: number | string;
  service: string;
  status: string;
  reason_id?: number;
  reason?: string;
  source?: string;
  listingInfo?: object;
  statusChangeCallback?: StatusChangeCallback;
  extraData?: unknown;
  parentHookName?: string;
  leadBlockerFLow?: boolean;
  isCalledFromRepostPopup?: boolean;
  isPaidFlow?: boolean;
  isCommercial?: boolean;
  /** Of a repost with photos. */
  date?: string | number;
  coverPhoto?: string;
}
export const updateSingleListingStatusOwner = createAction<OwnerStatusChange>('UPDATE_SINGLE_LISTING_STATUS');
export interface BrokerStatusChange {
  id: number | string;
  service: string;
  status: string;
  resolveReports?: boolean;
  isCommercial?: boolean;
  statusChangeCallback?: StatusChangeCallback;
  showToast?: boolean;
  isCalledFromRepostPopup?: boolean;
}
export const updateSingleListingStatusBroker = createAction<BrokerStatusChange>(
  'UPDATE_SINGLE_LISTING_STATUS_BROKER',
);
/** Makes a listing active again without asking for a reason. */
export const autoReactivateListing = createAction<{
  id: number | string;
  service: string;
  isCommercial?: boolean;
  /** What is known of the listing, and of the change. */
  item?: ListingRecord;
  currentStatus?: string;
  gaEventData?: ChangeEvent;
  resolveReports?: boolean;
}>('AUTO_REACTIVATE_LISTING');

/** The photos that a listing has now. A repost that waits for them goes on once the services know them. */
export interface ListingPhotosNotice {
  flatID: number | string;
  /** Else those that were uploaded last. */
  updatedImgData?: readonly PhotoEntry[];
  onSuccess?: () => void;
  onFailure?: () => void;
  repost?: OwnerStatusChange;
}
export const multipleImagesSelfUpload = createAction<ListingPhotosNotice>('MULTIPLE_IMAGES_SELF_UPLOAD');
/** The repost for which the photos were sent. */
export const updateListingRepostStatus = createAction<ListingPhotosNotice>('UPDATE_LISTING_REPOST_STATUS');
export const initFetchPropertyImages = createAction<{
  id: number | string;
  /** The service. */
  type: string;
  isCommercial?: boolean;
  callbackToListingsPage?: (images: readonly object[]) => void;
}>('INIT_FETCH_PROPERTY_IMAGES');
export const initFetchPropertyDetails = createAction<{
  id: number | string;
  type: string;
  isCommercial?: boolean;
  loginAuthToken?: string;
  source?: string;
}>('INIT_FETCH_PROPERTY_DETAILS');

/** Which of the listings the tab shows. */
export interface ListingsTabRequest {
  service?: string;
  listingType?: string;
  isCommercial?: boolean;
  /** In place of the one that service and status make. */
  filters?: object;
  /** Laid over the filter that the rest makes. */
  addOnFilters?: object;
  /** Of the new screen. */
  quickFilter?: string;
  showLoader?: boolean;
  /** The tab takes the place of all that is open. */
  resetTabAction?: boolean;
  source?: string;
}

/** Opens the listings tab … */
export const preSelectListingTab = createAction<ListingsTabRequest>('UPDATE_LISTINGS_INITIAL_TAB');
export const updateListingInitialTab = (
  service: string,
  listingType: string,
  filters?: object,
  showLoader?: boolean,
  addOnFilters?: object,
  resetTabAction?: boolean,
  source?: string,
) => preSelectListingTab({ service, listingType, filters, showLoader, addOnFilters, resetTabAction, source });
/** … and the one that brokers have with the new listings screen. */
export const updateListingsInitialTabRevamp = createAction<ListingsTabRequest>(
  'UPDATE_LISTING_REVAMP_INITIAL_TAB',
);

/** The cards of the listings on the seller home. */
export const fetchDashboardProperties = createAction<{ isFreemiumEligible?: boolean } | undefined>(
  'FETCH_DASHBOARD_PROPERTIES',
);

/** What it takes to activate the listings that nobody has paid for. */
export const getUnpaidListingsActivationInfo = createAction('GET_UNPAID_LISTINGS_ACTIVATION_INFO');

/** Asks an owner for new photos, and brings the listing back with them. */
export const openOwnerRepost = createAction<{
  item: ListingRecord;
  service: string;
  isPaidFlow?: boolean;
}>('OPEN_OWNER_REPOST');
