/*
 * Builds the sellers' epics for cities and places from shared factories. The options tell both
 * factories where the sellers' state keeps the service, the city, the connection and the owner
 * search, so a change in that state's shape is met here.
 */
import { createCityEpics } from '@tavreno/common/domain/cities/createCityEpics';
import { createPlaceEpics } from '@tavreno/common/domain/places/createPlaceEpics';
import type { PlaceOptions } from '@tavreno/common/domain/places/PlaceOptions';
import { PLACE_URLS } from '@tavreno/common/domain/places/placeUrls';
import { NetInfoSelectors } from '../shared/NetInfoSelectors';
import type { SellerState } from '../shared/state/SellerState';

const options: PlaceOptions<SellerState> = {
  getUrls: () => PLACE_URLS,
  getService: ({ common }) => common.service,
  getCity: ({ common }) => common.city,
  isOnline: NetInfoSelectors.isNetConnected,
  getOwnerSearch: ({ brokerOwnerSubscription }) => brokerOwnerSubscription,
};

const cities = createCityEpics(options);

/** Cities and places by name, for all forms of sellers. */
export const placeEpics = [
  cities.fetchCities,
  ...cities.selectedCityEpics,
  ...Object.values(createPlaceEpics(options)),
];
