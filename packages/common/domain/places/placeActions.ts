import { createAction } from '@reduxjs/toolkit';
import type { CityRecord } from '../cities/cityRecords';

/** What a search box offers for a typed text. */
export interface LocalitySuggestion {
  name: string;
  class: 'regions';
  type: string;
  uuid: string;
  super_type: string;
  city_id: number;
  sub_type: string;
  canonical: string;
  city_uuids: readonly string[];
  /** The polygon of the listed city that it lies in. */
  city_select_uuid?: string;
  /** Of a project: its homes are shown, not its own page. */
  show_serp?: boolean;
}

/** A place to search in. */
export interface PickedPlace {
  uuid?: string;
  label?: string;
  /** The kind that a search knows: "POLY", "EST", "DEV" … */
  type?: string;
  regionType?: string;
  /** The app chose it, not the seeker. */
  addedByDefault?: boolean;
  [field: string]: unknown;
}

export interface NearbyLocality {
  uuid?: string;
  [field: string]: unknown;
}

export interface SearchedService {
  name?: string;
  isFlatmates?: boolean;
  isCommercial?: boolean;
  /** Of homes to buy, plots alone. */
  isPlotSelected?: boolean;
}

export interface SuggestionRequest {
  text: string;
  cursor?: unknown;
  base?: unknown;
  service?: SearchedService;
  /** Where to look, for this service. By default it is where the search looks, or a requirement that is being told. */
  city?: CityRecord;
  lastItemRemoved?: boolean;
  fromCitySelectScreen?: boolean;
}

export interface Suggestions {
  data?: { results?: readonly LocalitySuggestion[] };
  /** Where an emptied box has them. */
  results?: readonly LocalitySuggestion[];
}

export const localityAutocomplete = createAction<SuggestionRequest>('LOCALITY_AUTOCOMPLETE');
export const cityAutocomplete = createAction<SuggestionRequest>('CITY_AUTOCOMPLETE');
export const localitySuggest = createAction<{ data?: Suggestions }>('LOCALITY_SUGGEST');
export const citySuggest = createAction<{ data?: Suggestions }>('CITY_SUGGEST');

export const setLocality = createAction<PickedPlace>('SET_LOCALITY');
export const resetLocality = createAction('RESET_LOCALITY');

export const initFetchNearbyLocalities = createAction<{ uuid: string; service?: SearchedService }>(
  'INIT_FETCH_NEAR_BY_LOCALITIES',
);
export const fetchedNearbyLocalities =
  createAction<Readonly<Record<string, readonly NearbyLocality[]>>>('FETCH_NEAR_BY_LOCALITIES');
export const resetNearbyLocalities = createAction('RESET_NEARBY_LOCALITIES');
export const updateNearbyLocalities = createAction<{
  nearByLoc: Readonly<Record<string, readonly NearbyLocality[]>>;
}>('UPDATE_NEARBY_LOCALITIES');

const REMOVE_SELECTED_LOCALITY = 'REMOVE_SELECTED_LOCALITY';
/** The place's uuid travels beside the type. */
export const removeSelectedLocality = Object.assign(
  (uuid: string) => ({ type: REMOVE_SELECTED_LOCALITY, uuid }),
  { type: REMOVE_SELECTED_LOCALITY },
);

export const initFetchPopularLocalities = createAction<{ service?: string; cityUuid?: string }>(
  'INIT_FETCH_POPULAR_LOCALITIES',
);
export const fetchedPopularLocalities = createAction<{
  data?: readonly PickedPlace[];
  cityUuid?: string;
  serviceName: string;
}>('FETCH_POPULAR_LOCALITIES');

export const setHistory = createAction<{ data: readonly PickedPlace[]; service: string }>('SET_HISTORY');
export const clearHistory = createAction('CLEAR_HISTORY');

interface LocatedFor {
  coords: { latitude: number; longitude: number };
  /** Whose cities count. */
  service?: SearchedService;
}
const CURRENT_LOCATION = 'FETCH_CURRENT_LOCATION_LOCALITY';
/** The place at a point joins the search. With `found`, it goes to whoever asked for it instead. */
export const fetchCurrentLocationLocality = Object.assign(
  (payload: LocatedFor, found?: (place: PickedPlace, city: CityRecord) => void) => ({
    type: CURRENT_LOCATION,
    payload,
    found,
  }),
  { type: CURRENT_LOCATION },
);

// The search's filters answer these.
export const setCityUuid = createAction<{ uuid?: string }>('SET_CITY_UUID');
export const changeLocation = createAction<PickedPlace>('CHANGE_LOCATION');
export const initFetchTrendingProjects = createAction('INIT_FETCH_TRENDING_PROJECTS');

interface SyncTime {
  time: number;
}
export const updateActiveReasonsSyncTime = createAction<SyncTime>(
  'UPDATE_LISTING_STATUS_CHANGE_REASON_LAST_SYNC_TIME_ACTIVE',
);
export const updateDeleteReasonsSyncTime = createAction<SyncTime>(
  'UPDATE_LISTING_STATUS_CHANGE_REASON_LAST_SYNC_TIME_DELETE',
);
