/*
 * Sorts the places around a home into categories and kinds, and sums up each category in one line.
 * Each raw place is first matched against the table of known types, which gives it a display name
 * and a category. The resulting list feeds both the nested record and the summaries, so the two
 * speak of the same places.
 */
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf, numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';

interface Establishment {
  readonly name: string;
  readonly category: string;
}

/** In the order in which they are shown. */
export const ESTABLISHMENT_ORDER = [
  'Transport',
  'Education',
  'Health',
  'Shopping',
  'Food & drinks',
  'Banks',
  'Leisure',
] as const;
/**
 * Taken by position, so these names must change along with ESTABLISHMENT_ORDER. Swapping two
 * entries there alone would file schools under 'Transport'.
 */
const [TRANSPORT, EDUCATION, HEALTH, SHOPPING, FOOD, BANKS, LEISURE] = ESTABLISHMENT_ORDER;

/** What the back end calls the places around a home. */
export const ESTABLISHMENT_TYPES: Readonly<Record<string, Establishment>> = {
  bus_station: { name: 'Bus stops', category: TRANSPORT },
  train_station: { name: 'Train stations', category: TRANSPORT },
  subway_station: { name: 'Metro stations', category: TRANSPORT },
  airport: { name: 'Airports', category: TRANSPORT },
  school: { name: 'Schools', category: EDUCATION },
  university: { name: 'Colleges', category: EDUCATION },
  hospital: { name: 'Hospitals', category: HEALTH },
  pharmacy: { name: 'Pharmacies', category: HEALTH },
  shopping_mall: { name: 'Malls', category: SHOPPING },
  grocery_or_supermarket: { name: 'Groceries', category: SHOPPING },
  market: { name: 'Markets', category: SHOPPING },
  restaurant: { name: 'Restaurants', category: FOOD },
  cafe: { name: 'Cafés', category: FOOD },
  bar: { name: 'Pubs', category: FOOD },
  bank: { name: 'Banks', category: BANKS },
  atm: { name: 'ATMs', category: BANKS },
  movie_theater: { name: 'Cinemas', category: LEISURE },
  park: { name: 'Parks', category: LEISURE },
  gym: { name: 'Gyms', category: LEISURE },
};

const parsePlace = (place: Readonly<Record<string, unknown>>, index: number) => {
  // A type that isn't in the table gives an empty list, which flatMap drops.
  const kind = ESTABLISHMENT_TYPES[textOf(place.establishment_type)];
  if (!kind) return [];
  // The input holds latitude first, while coords below puts longitude first. Without an array both
  // are undefined.
  const [latitude, longitude] = Array.isArray(place.lat_lon) ? (place.lat_lon as unknown[]) : [];
  return [
    {
      rating: place.google_rating,
      name: textOf(place.name),
      coords: [longitude, latitude],
      subCategory: kind.name,
      category: kind.category,
      distance: place.distance,
      place_id: `id_${index + 1}`,
    },
  ];
};

type Place = ReturnType<typeof parsePlace>[number];

/**
 * The first place speaks for its category and the rest are only counted. Nothing is sorted here,
 * so the nearest is whichever came first in the answer. A distance of 1.234 reads "1.23 Km"; an
 * unknown one stays empty.
 */
const summaryOf = ([nearest, ...others]: readonly Place[]) => {
  const distance = numberIn(nearest?.distance);
  return {
    distance: distance === undefined ? '' : `${distance.toFixed(2)} Km`,
    categoryName: nearest?.category ?? '',
    localityName: nearest?.name ?? '',
    othersLocalitiesCount: others.length,
  };
};

/** What is around a home: its places by category and kind, and a line about each category. */
export const getNbhData = (placesByKind: unknown) => {
  // parsePlace gets its index from the flattened list before unknown types drop out. If the second
  // of three places is unknown, the others are id_1 and id_3.
  const places = Object.values(fieldsOf(placesByKind)).flatMap(recordsIn).flatMap(parsePlace);
  const parsedData: Record<string, Record<string, Place[]>> = {};
  // Both levels are created when their first place arrives, so parsedData has no empty categories
  // or kinds.
  for (const place of places) ((parsedData[place.category] ??= {})[place.subCategory] ??= []).push(place);
  const categories = ESTABLISHMENT_ORDER.map((name) => places.filter(({ category }) => category === name));
  return {
    parsedData,
    sortedAroundThisPropertyData: categories.filter((some) => some.length > 0).map(summaryOf),
  };
};
