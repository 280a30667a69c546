/*
 * Holds the reducers for what a bundle knows of cities and places: suggestions, city lists,
 * neighbours, popular places, the point on the map, the places picked lately and the times of the
 * last syncs. Actions that ask a question set a fetching flag or an empty list, and the answers
 * from the place epics fill it in. Signing out clears what belongs to a person, while city lists
 * and the sync time of cities stay. History and sync times also carry a key under which they are
 * stored.
 */
import type { Action } from 'redux';
import type { Slice } from '../../frame/state/createBundleStore';
import { createImmutableReducer } from '../../frame/state/createImmutableReducer';
import { MAP_COORDINATES, SERVICE_TYPE } from '../../shared/constants/vocabulary';
import { fieldsOf, type AnswerFields } from '../../shared/utilities/answerFields';
import {
  fetchAddressFromCoordinates,
  fetchedCitiesList,
  setAddressFromCoordinates,
  setSelectedCityCoordinates,
  setShowMapViewScreen,
  updateCitiesLastSyncTime,
  updateCityDataVersion,
  updateIpBasedCity,
} from '../cities/cityActions';
import type { CityRecord } from '../cities/cityRecords';
import {
  cityAutocomplete,
  citySuggest,
  clearHistory,
  fetchedNearbyLocalities,
  fetchedPopularLocalities,
  initFetchNearbyLocalities,
  initFetchPopularLocalities,
  localityAutocomplete,
  localitySuggest,
  removeSelectedLocality,
  resetLocality,
  resetNearbyLocalities,
  setHistory,
  setLocality,
  updateActiveReasonsSyncTime,
  updateDeleteReasonsSyncTime,
  updateNearbyLocalities,
  type LocalitySuggestion,
  type NearbyLocality,
  type PickedPlace,
  type Suggestions,
} from './placeActions';
import { requirmentGathering } from './requirmentGathering';

/**
 * The most places that the history keeps for one service.
 */
const REMEMBERED = 5;
const { BUY_LC } = SERVICE_TYPE;

/**
 * Suggestions come in two shapes: an answer has its list under `data.results`, while a question
 * that was skipped has it directly under `results`.
 */
const resultsOf = (told: Suggestions | undefined): readonly LocalitySuggestion[] | undefined =>
  told?.data?.results ?? told?.results;

export interface LocalitySelectState {
  fetching: boolean;
  /** The last question got no answer. */
  hasFailed?: boolean;
  data: { results: readonly LocalitySuggestion[] };
  /** The place picked last. */
  current: PickedPlace;
}

const localitySelect: Slice<LocalitySelectState> = {
  reducer: createImmutableReducer<LocalitySelectState>(
    { fetching: false, data: { results: [] }, current: {} },
    (on) => {
      // Questions from the city screen belong to `citySelect`, which listens to the same action
      // with the opposite condition. Old results stay in place while the new ones are fetched.
      on(localityAutocomplete, (state, { fromCitySelectScreen }) =>
        fromCitySelectScreen ? state : { ...state, fetching: true, hasFailed: false },
      );
      // An empty list replaces the old results; only an answer with no list at all leaves them
      // standing.
      on(localitySuggest, (state, { data }) => ({
        ...state,
        fetching: false,
        // The answer may be that to another try, which nobody asked for.
        hasFailed: false,
        data: { results: resultsOf(data) ?? state.data.results },
      }));
      // The earlier results survive a failure here, whereas `citySelect` empties its suggestions.
      on.failed(localitySuggest, (state) => ({ ...state, fetching: false, hasFailed: true }));
      on(setLocality, (state, place) => ({ ...state, current: { ...place } }));
      on(resetLocality, (state) => ({ ...state, current: {} }));
    },
  ),
  onSignOut: 'clear',
};

/** Beside these, the cities of each service lie under its name: see `citiesOf`. */
export interface CitySelectState {
  ip_based_city: CityRecord | undefined;
  isFetching: boolean;
  /** The last question got no answer. */
  hasFailed?: boolean;
  suggestions: readonly LocalitySuggestion[];
  /**
   * The index signature has to admit the typed fields above as well, so a city list is `unknown`
   * until `citiesOf` reads it.
   */
  [service: string]: unknown;
}

const citySelect: Slice<CitySelectState> = {
  reducer: createImmutableReducer<CitySelectState>(
    { ip_based_city: undefined, isFetching: false, suggestions: [] },
    (on) => {
      // Lists are merged by service: one that the answer does not mention keeps the cities it had.
      on(fetchedCitiesList, (state, lists) => ({ ...state, ...lists }));
      on(updateIpBasedCity, (state, told) => ({ ...state, ip_based_city: told?.ip_based_city }));
      on(cityAutocomplete, (state) => ({ ...state, isFetching: true, hasFailed: false }));
      on(localityAutocomplete, (state, { fromCitySelectScreen }) =>
        fromCitySelectScreen ? { ...state, isFetching: true, hasFailed: false } : state,
      );
      on(citySuggest, (state, { data }) => ({
        ...state,
        isFetching: false,
        hasFailed: false,
        suggestions: resultsOf(data) ?? [],
      }));
      on.failed(citySuggest, (state) => ({
        ...state,
        isFetching: false,
        hasFailed: true,
        suggestions: [],
      }));
    },
  ),
  // The cities are the same for everybody.
  onSignOut: (state) => ({ ...state, ip_based_city: undefined, isFetching: false, suggestions: [] }),
};

export interface NearbyLocalitiesState {
  /** By the picked place that they surround. */
  nearbyLocalities: Readonly<Record<string, readonly NearbyLocality[]>>;
}

const NOTHING_NEAR: NearbyLocalitiesState = { nearbyLocalities: {} };

const reduceNearby = createImmutableReducer<NearbyLocalitiesState>(NOTHING_NEAR, (on) => {
  // The empty list does more than clear old neighbours: its key marks the place as picked. The
  // epic drops an answer whose key is gone, and leaves places with a key out of the neighbours of
  // others.
  on(initFetchNearbyLocalities, ({ nearbyLocalities }, { uuid }) => ({
    nearbyLocalities: { ...nearbyLocalities, [uuid]: [] },
  }));
  // Only the places in `found` are replaced, so answers for several picked places can arrive in
  // any order.
  on(fetchedNearbyLocalities, ({ nearbyLocalities }, found) => ({
    nearbyLocalities: { ...nearbyLocalities, ...found },
  }));
  on(resetNearbyLocalities, () => NOTHING_NEAR);
  // Replaces the whole record, so a place missing from `nearByLoc` no longer counts as picked.
  on(updateNearbyLocalities, (_state, { nearByLoc }) => ({ nearbyLocalities: nearByLoc }));
});

const nearbyLocalities: Slice<NearbyLocalitiesState> = {
  reducer: (state = NOTHING_NEAR, action: Action<string>) => {
    // `removeSelectedLocality` carries its uuid on the action itself and not in a payload, so it
    // is handled here, ahead of the reducer whose handlers are given payloads.
    if (action.type !== removeSelectedLocality.type) return reduceNearby(state, action);
    const { uuid } = action as ReturnType<typeof removeSelectedLocality>;
    // With the key gone, an answer still on its way for this place is ignored by the epic.
    const { [uuid]: _removed, ...others } = state.nearbyLocalities;
    return { nearbyLocalities: others };
  },
  onSignOut: 'clear',
};

export interface PopularLocalityState {
  popularLocalities: Readonly<Record<string, readonly PickedPlace[]>>;
  fetching: boolean;
  /** The last question got no answer. */
  hasFailed?: boolean;
  /** The city that each list belongs to. */
  cityUuids: Readonly<Record<string, string | undefined>>;
}

const popularLocality: Slice<PopularLocalityState> = {
  reducer: createImmutableReducer<PopularLocalityState>(
    {
      popularLocalities: { buy: [], rent: [] },
      fetching: false,
      cityUuids: { buy: undefined, rent: undefined },
    },
    (on) => {
      // Only this service's list is emptied. Its entry in `cityUuids` stays until the answer
      // comes, so meanwhile it can name the earlier city.
      on(initFetchPopularLocalities, (state, { service = BUY_LC }) => ({
        ...state,
        popularLocalities: { ...state.popularLocalities, [service]: [] },
        fetching: true,
        hasFailed: false,
      }));
      // A missing city means that the question was skipped or failed. For example, `{ data: [],
      // serviceName: 'rent' }` empties the rent list, forgets its city and sets `hasFailed`, while
      // the buy list stays as it was.
      on(fetchedPopularLocalities, (state, { data = [], cityUuid, serviceName }) => ({
        popularLocalities: { ...state.popularLocalities, [serviceName]: data },
        cityUuids: { ...state.cityUuids, [serviceName]: cityUuid },
        fetching: false,
        hasFailed: !cityUuid,
      }));
    },
  ),
  onSignOut: 'clear',
};

export interface CityCoordinatesState {
  latitude: number | undefined;
  longitude: number | undefined;
  fetchingAddress: boolean;
  address: AnswerFields;
  showMapViewScreen: boolean;
}

/** The closer, the better. */
const addressIn = (answer: AnswerFields): AnswerFields =>
  fieldsOf(answer.sublocality ?? answer.locality ?? answer.region ?? answer.city);

const cityCoordinates: Slice<CityCoordinatesState> = {
  reducer: createImmutableReducer<CityCoordinatesState>(
    { ...MAP_COORDINATES, fetchingAddress: false, address: {}, showMapViewScreen: false },
    (on) => {
      on(setShowMapViewScreen, (state) => ({ ...state, showMapViewScreen: true }));
      on(setSelectedCityCoordinates, (state, { latitude, longitude }) => ({ ...state, latitude, longitude }));
      on(fetchAddressFromCoordinates, (state) => ({ ...state, fetchingAddress: true }));
      // Only the closest area in the answer is kept: without a sublocality the locality is used,
      // then the region, then the city.
      on(setAddressFromCoordinates, (state, { response }) => ({
        ...state,
        fetchingAddress: false,
        address: addressIn(fieldsOf(response)),
      }));
    },
  ),
  onSignOut: 'clear',
};

type PlacesByUuid = Readonly<Record<string, PickedPlace>>;

/** For each service its picked places by uuid, and beside them, under the name with "IDs", their order. */
export type LocalityHistoryState = Readonly<Record<string, PlacesByUuid | readonly string[]>>;

const NO_HISTORY: LocalityHistoryState = { buy: {}, rent: {}, pg: {}, buyIDs: [], rentIDs: [], pgIDs: [] };

/**
 * The record mixes places and lists of ids, so the type has to be asserted: a key ending in "IDs"
 * holds a list. A service without history gives an empty one.
 */
const idsIn = (state: LocalityHistoryState, service: string): readonly string[] =>
  (state[`${service}IDs`] ?? []) as readonly string[];

/** The places picked for a service, the latest first. */
export const historyOf = (state: LocalityHistoryState, service: string): PickedPlace[] => {
  const places = (state[service] ?? {}) as PlacesByUuid;
  // The order comes from the ids, as the record of places is not relied on for it. An id without a
  // place is left out.
  return idsIn(state, service).flatMap((uuid): PickedPlace[] => (places[uuid] ? [places[uuid]] : []));
};

const localityHistory: Slice<LocalityHistoryState> = {
  reducer: createImmutableReducer<LocalityHistoryState>(NO_HISTORY, (on) => {
    // Puts the new places in front, drops repeats and cuts the rest. With a, b, c, d, e
    // remembered, picking f and b gives f, b, a, c, d, and e is forgotten.
    on(setHistory, (state, { data, service }) => {
      // A place without a uuid cannot be filed, and one added by default was not chosen by
      // anybody.
      const picked = data.filter(({ uuid, addedByDefault }) => uuid && !addedByDefault);
      // New places are spread last, so a place picked again replaces its older record.
      const places: PlacesByUuid = {
        ...(state[service] as PlacesByUuid | undefined),
        ...Object.fromEntries(picked.map((place) => [place.uuid, place])),
      };
      const ids = [...new Set([...picked.map(({ uuid = '' }) => uuid), ...idsIn(state, service)])];
      const kept = ids.slice(0, REMEMBERED);
      // The places are rebuilt from the kept ids, so that a place cut from the order does not
      // linger in the record.
      return {
        ...state,
        [service]: Object.fromEntries(kept.flatMap((uuid) => (places[uuid] ? [[uuid, places[uuid]]] : []))),
        [`${service}IDs`]: kept,
      };
    });
    // Forgets the places of all services, not just those of the one in use.
    on(clearHistory, () => NO_HISTORY);
  }),
  onSignOut: 'clear',
};

/** Milliseconds since the epoch; 0 for never. */
export interface LastSyncTimeState {
  cities_previous_sync_time: number;
  city_data_version: number;
  listing_status_change_reason_last_sync_time_active: number;
  listing_status_change_reason_last_sync_time_delete: number;
}

/**
 * Used both as the start and at sign-out, so that the two cannot drift apart.
 */
const NO_REASONS = {
  listing_status_change_reason_last_sync_time_active: 0,
  listing_status_change_reason_last_sync_time_delete: 0,
};

const lastSyncTime: Slice<LastSyncTimeState> = {
  reducer: createImmutableReducer<LastSyncTimeState>(
    { cities_previous_sync_time: 0, city_data_version: 0, ...NO_REASONS },
    (on) => {
      on(updateCitiesLastSyncTime, (state, { time }) => ({ ...state, cities_previous_sync_time: time }));
      on(updateCityDataVersion, (state, told) => ({ ...state, city_data_version: told.city_data_version }));
      on(updateActiveReasonsSyncTime, (state, { time }) => ({
        ...state,
        listing_status_change_reason_last_sync_time_active: time,
      }));
      on(updateDeleteReasonsSyncTime, (state, { time }) => ({
        ...state,
        listing_status_change_reason_last_sync_time_delete: time,
      }));
    },
  ),
  // Just the times for the reasons go back to 0. The city lists outlive a sign-out in
  // `citySelect`, and so do their sync time and version.
  onSignOut: (state) => ({ ...state, ...NO_REASONS }),
};

/** What a bundle knows of cities and places. */
export const createPlaceSlices = () => ({
  localitySelect,
  citySelect,
  nearbyLocalities,
  popularLocality,
  cityCoordinates,
  localityHistory: { ...localityHistory, stored: { key: 'localityHistory' } },
  lastSyncTime: { ...lastSyncTime, stored: { key: 'lastSyncTime' } },
  requirmentGathering,
});
