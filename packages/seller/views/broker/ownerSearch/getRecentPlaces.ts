/*
 * Collects the localities of earlier searches in one city, memoized so that unchanged searches and
 * city give the same array again.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { LocationEntity } from '@tavreno/common/domain/search/FilterParams';
import type { SellerState } from '../../shared/state/SellerState';

/** Where owners of a city were looked for lately, each place once. */
export const getRecentPlaces = createSelector(
  [
    ({ recentSearches }: SellerState) => recentSearches.list,
    (_state: SellerState, cityUuid?: string) => cityUuid,
  ],
  (searches = [], cityUuid): readonly LocationEntity[] => {
    const places = searches
      .filter(({ city_uuid: city }) => city === cityUuid)
      .flatMap(({ base = [] }) => base);
    // A Map keeps a repeated key at its first position but with its last value, so A, B, A gives
    // A, B with the data of the later A.
    return [...new Map(places.map((place) => [place.uuid ?? place.id, place])).values()];
  },
);
