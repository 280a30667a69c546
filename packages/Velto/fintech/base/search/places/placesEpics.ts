/*
 * Gathers city and place epics into one flat list, spreading those that come as a list.
 */
import { cityRequests, placeRequests } from './placeOptions';

export const placesEpics = [
  cityRequests.fetchCities,
  ...cityRequests.selectedCityEpics,
  placeRequests.fetchNearbyLocalities,
  placeRequests.fetchPopularLocalities,
];
