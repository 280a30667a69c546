/*
 * Works out the city and locality of a listing and reads from the stored coverage whether
 * photographers come there. The epics use it to collect places, leave out the known ones and merge
 * an answer; the disclaimer uses it to look up one listing. Collecting takes each place a listing
 * names, while a lookup settles on a single one, so the one looked up is among those asked for if
 * both its ids are there. No function here changes its input.
 */
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { ListingRecord } from '../../listings/ListingRecord';
import { isListActive, isListUnderReview } from '../listingPackage';
import type { ServiceableLocalities } from './photoshootActions';

type Listing = Partial<ListingRecord>;
/** The localities of each city, each once. */
export type CityLocalityMap = Readonly<Record<string, readonly string[]>>;
type Place = readonly [city: string, locality: string];

/**
 * Also called for listings without polygons_hash; extractCityAndLocalityIds then drops a place
 * with an empty half.
 */
const mappedPlaceOf = ({ polygons_hash: places }: Listing): Place => {
  const { city, locality } = fieldsOf(places);
  return [textOf(fieldsOf(city).uuid), textOf(fieldsOf(locality).uuid)];
};

/** What is drawn on the map counts, also where it names no locality. */
const placeOf = (listing: Listing): Place =>
  listing.polygons_hash
    ? mappedPlaceOf(listing)
    : [textOf(listing.city_uuid), textOf(listing.locality_uuid) || textOf(listing.region_locality_uuid)];

/**
 * A listing with city c1, locality a and region locality b gives { c1: ['a', 'b'] }, and a second
 * one with the same ids adds nothing.
 */
export const extractCityAndLocalityIds = ({
  listings = [],
}: {
  listings?: readonly Listing[];
}): CityLocalityMap => {
  const found: Record<string, string[]> = {};
  for (const listing of listings) {
    const city = textOf(listing.city_uuid);
    const places: readonly Place[] = [
      mappedPlaceOf(listing),
      [city, textOf(listing.locality_uuid)],
      [city, textOf(listing.region_locality_uuid)],
    ];
    for (const [of, locality] of places) {
      if (!of || !locality) continue;
      // The list of a city is made with its first locality, so no city ends up in the result with
      // an empty list.
      const known = (found[of] ??= []);
      if (!known.includes(locality)) known.push(locality);
    }
  }
  return found;
};

/** Homes that people see, or soon will. */
export const filterPsListings = ({ listings = [] }: { listings?: readonly Listing[] }): readonly Listing[] =>
  listings.filter(
    (listing) => listing.is_commercial !== true && (isListActive(listing) || isListUnderReview(listing)),
  );

interface Covered {
  listingInfo?: Listing;
  serviceableLocalities?: ServiceableLocalities;
}

/**
 * Only a literal true counts; a missing entry or another value gives false. So false alone doesn't
 * tell "no" from "unknown", which is what hasServiceableDataForListing is for.
 */
export const isPhotoshootAvailable = ({
  listingInfo = {},
  serviceableLocalities = {},
  service = 'buy',
}: Covered & { service?: string }): boolean => {
  const [city, locality] = placeOf(listingInfo);
  return serviceableLocalities[city]?.[locality]?.[service] === true;
};

/** It is known whether photographers come there, whatever the answer. */
export const hasServiceableDataForListing = ({
  listingInfo = {},
  serviceableLocalities = {},
}: Covered): boolean => {
  const [city, locality] = placeOf(listingInfo);
  // Tests for the key and not its value, so a locality with an empty record counts as known.
  return Object.hasOwn(serviceableLocalities[city] ?? {}, locality);
};

/**
 * Wanting { c1: ['a', 'b'], c2: ['d'] } with a and d already known gives { c1: ['b'] }. A city
 * with nothing missing is left out, so an empty map means that there is nothing to ask.
 */
export const getLocalitiesNeedingFetch = ({
  newCityLocalityMap = {},
  existingServiceableData = {},
}: {
  newCityLocalityMap?: CityLocalityMap;
  existingServiceableData?: ServiceableLocalities;
}): { localitiesNeedingFetch: CityLocalityMap; hasNewLocalities: boolean } => {
  const unknown = Object.entries(newCityLocalityMap).flatMap(([city, localities]) => {
    const known = existingServiceableData[city] ?? {};
    const missing = localities.filter((locality) => !Object.hasOwn(known, locality));
    return missing.length ? [[city, missing] as const] : [];
  });
  return { localitiesNeedingFetch: Object.fromEntries(unknown), hasNewLocalities: unknown.length > 0 };
};

/**
 * Joins city by city: { c1: { a } } and { c1: { b } } give both a and b under c1, while a locality
 * found in both takes the new record whole. A city that comes without localities keeps what it
 * had.
 */
export const mergeServiceableData = ({
  existingData = {},
  newData = {},
}: {
  existingData?: ServiceableLocalities;
  newData?: ServiceableLocalities;
}): ServiceableLocalities => ({
  ...existingData,
  ...Object.fromEntries(
    Object.entries(newData).flatMap(([city, localities]) =>
      city && !isEmpty(localities) ? [[city, { ...existingData[city], ...localities }]] : [],
    ),
  ),
});
