import { createAction } from '@reduxjs/toolkit';
import type { CityRecord } from './cityRecords';

export const FETCHED_CITIES_LIST = 'FETCHED_CITIES_LIST';
export const UPDATE_CITIES_LAST_SYNC_TIME = 'UPDATE_CITIES_LAST_SYNC_TIME';

/** The cities to search in, by service. */
export type CityList = Readonly<Record<string, unknown>>;

export interface Position {
  coords: { latitude: number; longitude: number };
}

/** `cityChanged`: the city follows a place that was picked there, which stays. */
export type ChosenCity = CityRecord & { cityChanged?: boolean };

export const fetchCityList = createAction('FETCH_CITY_LIST');
export const fetchedCitiesList = createAction<CityList | undefined>(FETCHED_CITIES_LIST);
export const updateCitiesLastSyncTime = createAction<{ time: number }>(UPDATE_CITIES_LAST_SYNC_TIME);
export const updateCityDataVersion = createAction<{ city_data_version: number }>('UPDATE_CITY_DATA_VERSION');
export const updateIpBasedCity = createAction<{ ip_based_city?: CityRecord } | undefined>(
  'UPDATE_IP_BASED_CITY',
);

/** The city of the search. */
export const setSelectedCity = createAction<ChosenCity | undefined>('SET_SELECTED_CITY');
/** The city of the requirement that somebody is telling. */
export const setLocalSelectedCity = createAction<ChosenCity | undefined>('SET_LOCAL_SELECTED_CITY');
export const fetchSelectedCity = createAction<Position>('FETCH_SELECTED_CITY');

/** Somebody only wants to know the city, of a service's cities: nothing else changes. */
export interface CityLookup {
  position: Position;
  service?: { name?: string };
}

interface CitySearch {
  type: string;
  payload: Position | CityLookup;
  /** Who asks, for a lookup. */
  source?: string;
  callback?: (city?: CityRecord) => void;
}

const VIA_GEOLOCATION = 'FETCH_SELECTED_CITY_VIA_GEOLOCATION';
/** The search goes there. The callback runs once a city is found. */
export const fetchSelectedCityViaGeolocation = Object.assign(
  (payload: Position | CityLookup, callback?: CitySearch['callback']): CitySearch => ({
    type: VIA_GEOLOCATION,
    payload,
    callback,
  }),
  { type: VIA_GEOLOCATION },
);
/** The callback gets the city, or none when there is none to be had. */
export const lookUpCity = (
  payload: CityLookup,
  source: string,
  callback: (city?: CityRecord) => void,
): CitySearch => ({ type: VIA_GEOLOCATION, payload, source, callback });

export const fetchCityCoordinates = createAction<{ uuid?: string } | undefined>('FETCH_CITY_COORDINATES');
export const setSelectedCityCoordinates = createAction<{ latitude?: number; longitude?: number }>(
  'SET_SELECTED_CITY_COORDINATES',
);
export const fetchAddressFromCoordinates = createAction<{ latitude: number; longitude: number }>(
  'FETCH_ADDRESS_FROM_COORDINATES',
);
export const setAddressFromCoordinates = createAction<{ response: unknown }>('SET_ADDRESS_FROM_COORDINATES');
export const setShowMapViewScreen = createAction('SET_SHOW_MAP_VIEW_SCREEN');
