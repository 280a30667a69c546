/*
 * Reads the stored city lists of a service and turns their raw fields into lists of named cities.
 * The plain selectors pick the raw halves of a service's entry, memoized ones parse them, and the
 * grouping by letter builds on the parsed other cities.
 */
import { createSelector } from '@reduxjs/toolkit';
import { fieldsOf, textOf } from '../../shared/utilities/answerFields';
import type { PlaceState } from '../places/PlaceOptions';
import { listOfCities } from './cityRecords';
import { getAlphabeticOtherCitiesData } from './popularCities';

type State = Pick<PlaceState, 'citySelect' | 'common'>;

const getCities = ({ citySelect }: State) => citySelect;

/**
 * An empty name falls back to the searched service just as a missing one does.
 */
const getServiceSpecificCities = (
  state: State,
  service?: string,
): { top_cities?: unknown; other_cities?: unknown } =>
  fieldsOf(getCities(state)[service || (state.common.service.name ?? '')]);

/**
 * Parsing builds a new array, so without the memo a subscriber would see a change at every call.
 */
const getServiceSpecificTopCities = createSelector(
  [(state: State, service?: string) => getServiceSpecificCities(state, service).top_cities],
  listOfCities,
);

const getServiceSpecificOtherCities = createSelector(
  [(state: State, service?: string) => getServiceSpecificCities(state, service).other_cities],
  listOfCities,
);

/** The cities to choose from: those of a service, by default the one that is searched. */
export const CitySelectors = {
  getCities,
  getServiceSpecificCities,
  getServiceSpecificTopCities,
  getServiceSpecificOtherCities,
  getServiceSpecificAlphabeticOtherCities: createSelector(
    [getServiceSpecificOtherCities],
    getAlphabeticOtherCitiesData,
  ),
  // Empty text becomes undefined, so callers test for one kind of absence.
  getUserIpCityUuid: (state: State) => textOf(getCities(state).ip_based_city?.city_uuid) || undefined,
};
