/*
 * Reads a seller’s cities from the state and tells whether two lists hold the same ones, judged by
 * uuid alone.
 */
import { createSelector } from '@reduxjs/toolkit';
import { listOfCities, type CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { UserSelectors } from '../../shared/UserSelectors';

export const getSellingCities = createSelector([UserSelectors.getOperatingCities], listOfCities);

/**
 * A city without a uuid is dropped, so it makes no difference to `areSameCities`.
 */
export const uuidsOf = (cities: readonly CityRecord[]): string[] =>
  cities.flatMap(({ uuid }) => (uuid ? [uuid] : []));

/** Their order says nothing. */
export const areSameCities = (some: readonly CityRecord[], others: readonly CityRecord[]): boolean =>
  uuidsOf(some).sort().join() === uuidsOf(others).sort().join();
