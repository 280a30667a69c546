/*
 * Defines the actions through which screens change, stack, count and fetch searches; the reducer
 * in `filterParams` and the epics in `filterEpics` answer them. Widget changes share one payload
 * and differ by type alone, and `FIELD_NAMES` ties each type to the filter it changes. Many
 * actions may name a page by `serpId`, and what a missing id means depends on the action: mostly
 * the newest page, for some the first. Actions with defaults use a prepare function, so they can
 * be sent without arguments.
 */
import { createAction } from '@reduxjs/toolkit';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import type { SearchedService } from '@tavreno/common/domain/places/placeActions';
import type {
  FilterParams,
  FilterSecondaryKeys,
  LocationEntity,
} from '@tavreno/common/domain/search/FilterParams';
import { firstPageKeys, freshFilters } from '@tavreno/common/domain/search/getFilterConfig';
import type { FilterChange } from '@tavreno/common/domain/search/handlerCombinedFilterState';
import { setServiceType } from '@tavreno/common/frame/state/common/commonActions';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';

/** Which page of results an action is about, if not the newest. */
interface OnPage {
  /**
   * Left undefined, the reducer takes the newest page. An id whose page is gone changes nothing
   * there.
   */
  serpId?: number;
}

/** A change on a filter's widget. The action's type says which filter it is. */
export type FieldChange = FilterChange & OnPage;

/**
 * Makes an action creator for one widget. The payload doesn't name the filter, so a creator made
 * here changes nothing until it has a row in `FIELD_NAMES`.
 */
const field = (type: string) => createAction<FieldChange>(type);

const changeType = field('CHANGE_TYPE');
const changeBhk = field('CHANGE_BHK_FILTERS');
/**
 * Changes the same filter as `changeProperty`, but only this type is watched by the epic that
 * leaves the plots.
 */
const changePropertyType = field('CHANGE_PROPERTY_TYPE');
// Spelled so in what other code sends.
const changeGenderType = field('CHANGE_GENDER_FITLER');
const changeRoomType = field('CHANGE_ROOM_TYPE_FILTER');
const changeFoodAvailableType = field('CHANGE_FOOD_AVAILABLE_FILTER');
const changeSortOrder = field('CHANGE_SORT_ORDER');
const changeOwnerType = field('CHANGE_OWNER_TYPE');
const changePossession = field('CHANGE_POSSESSION');
const changeAgeOfProperty = field('CHANGE_AGE_OF_PROPERTY');
const changeAmenities = field('CHANGE_AMENITIES');
const changeBathroomCount = field('CHANGE_BATHROOM_COUNT');
/**
 * Carries both ends in one value: the range 5000 to 10,000 ends up on the page with a `max_price`
 * of 10,000.
 */
const changeBudget = field('CHANGE_BUDGET');
const changeArea = field('CHANGE_AREA');
const changeRoi = field('CHANGE_ROI');
const changePreLeasedType = field('CHANGE_PRE_LEASED');
const changeFacing = field('CHANGE_FACING');
const changeFurnishingType = field('CHANGE_FURNISH_TYPE');
const changeLeaseType = field('CHANGE_LEASE_TYPE');
const changePowerBackupType = field('CHANGE_POWER_BACKUP_TYPE');
const changeAddedIn = field('CHANGE_ADDED_IN');
const changeAvailableIn = field('CHANGE_AVAILABLE_IN');
const changeProperty = field('CHANGE_PROPERTY');
const changeReraFilter = field('CHANGE_RERA_FILTER');
const changeImageFilter = field('CHANGE_IMAGE_FILTER');
const changeVerifiedFilter = field('CHANGE_VERIFIED_FILTER');
const changePropertyDetails = field('CHANGE_PROPERTY_DETAILS');
const changeRadius = field('CHANGE_RADIUS');
/**
 * Its filter is `budgetFilter`, apart from the `budget` that `changeBudget` sets.
 */
const changeBudgetHomes = field('CHANGE_BUDGET_HOMES');

/** The filter that each type of action changes, by its name in the rules. */
export const FIELD_NAMES = [
  [changeType, 'type'],
  [changeBhk, 'apartment'],
  [changePropertyType, 'property_type'],
  [changeProperty, 'property_type'],
  [changeGenderType, 'gender_ids'],
  [changeRoomType, 'room_type'],
  [changeFoodAvailableType, 'meals_available'],
  [changeSortOrder, 'sort_key'],
  [changeOwnerType, 'prop_by'],
  [changePossession, 'possession'],
  [changeAgeOfProperty, 'age'],
  [changeAmenities, 'amenities'],
  [changeBathroomCount, 'bathrooms'],
  [changeBudget, 'budget'],
  [changeArea, 'built_up_area'],
  [changeRoi, 'roi'],
  [changePreLeasedType, 'pre_leased'],
  [changeFacing, 'facing'],
  [changeFurnishingType, 'furnishing'],
  [changeLeaseType, 'lease_type'],
  [changePowerBackupType, 'power_backup'],
  [changeAddedIn, 'added_in'],
  [changeAvailableIn, 'available_in'],
  [changeReraFilter, 'rera'],
  [changeImageFilter, 'image'],
  [changeVerifiedFilter, 'is_verified'],
  [changePropertyDetails, 'property_details'],
  [changeRadius, 'radius'],
  [changeBudgetHomes, 'budgetFilter'],
] as const;

/**
 * Gathers the actions for a page's filters under one name. The two that clear work out the
 * service's starting values while the action is made, so the reducer only has to lay them over the
 * page. Without a service they take those for buying.
 */
export const FilterActions = {
  changeType,
  changeBhk,
  changePropertyType,
  changeGenderType,
  changeRoomType,
  changeFoodAvailableType,
  changeSortOrder,
  changeOwnerType,
  changePossession,
  changeAgeOfProperty,
  changeAmenities,
  changeBathroomCount,
  changeBudget,
  changeArea,
  changeRoi,
  changePreLeasedType,
  clearAll: createAction('CLEAR_FILTERS', (service: string = SERVICE_TYPE.BUY_LC, isFlatmates = false) => ({
    payload: { initialState: freshFilters(service, isFlatmates) },
  })),
  clearSecondary: createAction(
    'CLEAR_SECONDARY_KEYS',
    (service: string = SERVICE_TYPE.BUY_LC, serpId = 1, isFlatmates = false) => ({
      payload: { initialState: firstPageKeys(service, isFlatmates), serpId },
    }),
  ),
  changeFacing,
  changeFurnishingType,
  changeLeaseType,
  changePowerBackupType,
  changeAddedIn,
  changeAvailableIn,
  removeKeys: createAction('REMOVE_KEYS', (key: string | readonly string[]) => ({ payload: { key } })),
  changeProperty,
  removeCollections: createAction('REMOVE_COLLECTION'),
  changeReraFilter,
  changeImageFilter,
  changeVerifiedFilter,
  /** `useIDs`: the amenities are named by their ids, not by their flags. */
  changeBulkAmenities: createAction('CHANGE_BULK_AMENITIES', (value: FieldChange, useIDs = false) => ({
    payload: { ...value, useIDs },
  })),
  changePropertyDetails,
  changeRadius,
  changeLatLongRadius: createAction<{
    /**
     * Counts only together with `longitude`. If either is null or left out, the reducer removes
     * the stored point and its outer radius.
     */
    latitude?: number | null;
    longitude?: number | null;
    /**
     * Left out or 0, the page keeps the radius it has.
     */
    radius?: number;
  }>('CHANGE_LAT_LONG_RADIUS'),
  setOpenFilterCollection: createAction(
    'SET_OPEN_FILTER_COLLECTION',
    (payload: { id?: string | number; name?: string } = {}) => ({ payload }),
  ),
  changeBudgetHomes,
  changePrimaryLocation: createAction<LocationEntity>('CHANGE_PRIMARY_LOCATION'),
};

/**
 * The ids given take the place of those on the page; they aren't added to them.
 */
export const changeCollectionId = createAction<FilterParams['collection_ids']>('CHANGE_COLLECTION_IDS');

// The stack of result pages.
export const pushNewSerp = createAction<{ serpId?: number; service?: string; isFlatmates?: boolean }>(
  'PUSH_NEW_SERP',
);
/** A page with filters of its own. */
export const pushFilter = createAction<FilterParams>('PUSH_FILTER');
/**
 * Takes the newest page off the stack. Page 1 stays, however often this is sent.
 */
export const popFilter = createAction('POP_FILTER');
/**
 * Replaces the newest page's filters as a whole: a filter missing from the payload is gone
 * afterwards. Only the service is filled in from the page if the payload doesn't name it.
 */
export const changeFilter = createAction<{ filters: FilterParams }>('CHANGE_FILTER');
/**
 * Touches just the number. The undo copy and the paging keys stay, since the question is the same.
 */
export const changeFilterCount = createAction(
  'CHANGE_FILTER_COUNT',
  (filterCount: number, serpId?: number) => ({ payload: { filterCount, serpId } }),
);
/**
 * The list becomes the page's whole set of places, so it has to contain the ones that should stay.
 */
export const addLocalities = createAction(
  'ADD_LOCALITIES',
  (serpId: number, localities: readonly LocationEntity[]) => ({ payload: { serpId, localities } }),
);
/**
 * Leaves this place as the only one on the first page, whereas `changeLocation` adds to those
 * already there.
 */
export const replaceLocation = createAction<LocationEntity>('REPLACE_LOCATION');
export const removeLocality = createAction<{ uuid?: string }>('REMOVE_LOCALITY');
/**
 * Changes the service alone; the reducer for the pages doesn't listen to it, so their filters stay
 * as they are.
 */
export const changePlotService = (name: string, isPlotSelected: boolean) =>
  setServiceType({ name, isPlotSelected });

/** The service was chosen before there was a search. */
export const startSearch = createAction<SearchedService>('START_SEARCH');

/**
 * Asks for a page's homes from the start of the list.
 */
export interface ListingRequest extends OnPage {
  /** By default the one that is searched. */
  service?: SearchedService;
  source?: string;
  filter_type?: string;
}

/**
 * Without a `serpId`, or with one that has no page, the epic takes the newest page.
 */
export const fetchSerpListing = createAction('INIT_FETCH_LISTING', (payload: ListingRequest = {}) => ({
  payload,
}));
/**
 * The same request with its parts as separate arguments, for callers that don't build a service
 * object.
 */
export const fetchListings = (
  serpId: number,
  name?: string,
  source?: string,
  filterType?: string,
  isFlatmates?: boolean,
) => fetchSerpListing({ serpId, service: { name, isFlatmates }, source, filter_type: filterType });
/**
 * Closes the list of homes of a page but leaves the page and its filters. Without an id it means
 * page 1, not the newest.
 */
export const clearListings = createAction('CLEAR_LISTING', (serpId = 1) => ({ payload: { serpId } }));
/** What the next page of results has to say again. */
export const keepSecondaryKeys = createAction<{ serpId: number; keys: FilterSecondaryKeys }>(
  'KEEP_SECONDARY_KEYS',
);

// The filter screen, which counts the homes while somebody is still choosing.
export interface CountRequest extends OnPage {
  /**
   * Handed on when the service for the count is worked out, just as in a request for a listing.
   */
  service?: SearchedService;
  /** By default those of the page. */
  filters?: FilterParams;
}

/**
 * A draft sent in `filters` is counted without being stored. Without one, the stored filters of
 * the page are counted.
 */
export const getFilterCollectionListings = createAction(
  'INIT_FETCH_LISTING_DATA_FILTER_PROPERTY',
  (payload: CountRequest = {}) => ({ payload }),
);
/** Nothing in it: no home was found, or none could be asked for. */
export const fetchedFilterCollectionListings = createAction<{
  /**
   * Missing after a failed request. A search that found nothing still has it, with a total of 0,
   * and the button is disabled only then.
   */
  data?: { hits: readonly ListingHit[]; total?: number; is_last_page?: boolean };
}>('FETCH_LISTING_DATA_FILTER_PROPERTY');
/**
 * Takes back one change. The copy that is restored has no older copy in it, so a second undo in a
 * row does nothing.
 */
export const undoLastFilter = createAction('UNDO_LAST_FILTER', (payload: OnPage = {}) => ({ payload }));
