/*
 * Holds the popular cities in one module variable and groups other cities by their first letter.
 * The list starts from a fixed table, and an update puts a new array in its place, so an array
 * handed out earlier stays as it was. No one is told of a change here: whoever wants the current
 * list asks for it again. The grouping functions work on their arguments alone.
 */
import { DEFAULT_CITY_MUMBAI_UUID } from '../../shared/constants/cities';
import type { CityRecord } from './cityRecords';

export interface PopularCity extends CityRecord {
  /** A name of `CITY_PICTURES`. */
  image?: string;
}

type Row = [
  name: string,
  id: number,
  urlName: string | undefined,
  uuid: string,
  cityUuid: string,
  image: string,
];

const ROWS: readonly Row[] = [
  ['Mumbai', 1, 'mumbai', DEFAULT_CITY_MUMBAI_UUID, '1ca99c33e3d8b987ccf1', 'mumbaiIcon'],
  ['Bengaluru', 38, 'bangalore', 'd94a0854185332e78d1b', '747be13fe47cb8ae14c3', 'bengaluruIcon'],
  ['Kolkata', 76, 'kolkata', 'cfd49c20e16ab8f21a81', '90d5af399d7256af0694', 'kolkataIcon'],
  ['Chennai', 74, 'chennai', 'ad008522917b9e167c3b', '9b970b014a2b47e6bdd6', 'chennaiIcon'],
  ['Hyderabad', 36, 'hyderabad', '1cdd81323d5286e9fa47', 'df50812912a40e78be9a', 'defaultCityIcon'],
  ['Pune', 37, 'pune', 'eec306948307d1a640ac', '63277122045b1cec44c1', 'puneIcon'],
  ['Delhi', 40, 'new_delhi', '11e12081aa78a3375087', 'f97f947ffae6408ac295', 'delhiIcon'],
  ['Noida', 39, 'noida', 'e0d06082745ce684f01a', '57d63812cf899bb9b7d2', 'noidaIcon'],
  ['Gurgaon', 35, 'gurgaon', '526acdc6c33455e9e4e9', '3c69d8421a77f8f8b611', 'gurgoanIcon'],
  ['Ahmedabad', 93, 'ahmedabad', '94194ed7fe3a7423e9e5', 'a1a521fb5347ca015fe7', 'chennaiIcon'],
  ['Thane', 94, 'thane', '3bd354ed3b0721e21053', '15d8bd7f38429515e1b1', 'defaultCityIcon'],
  ['Navi Mumbai', 96, undefined, '0db7e16e692dd960d6a5', '32964110855b9736fd94', 'mumbaiIcon'],
];

/** One list for everybody who offers cities, for as long as the app runs. */
let popular: readonly PopularCity[] = ROWS.map(([name, city_id, url_name, uuid, city_uuid, image]) => ({
  name,
  city_id,
  url_name,
  uuid,
  city_uuid,
  image,
}));

export const getPopularCities = (): readonly PopularCity[] => popular;

/** Puts a city at the head of the list. */
export const updatePopularCities = (city: CityRecord | null | undefined): void => {
  // A city without a uuid, or one that already leads, leaves the very same array in place.
  if (!city?.uuid || popular[0]?.uuid === city.uuid) return;
  const { name, city_id: id, uuid, city_uuid, url_name } = city;
  // Taking the city out first keeps it from standing in the list twice: choosing Pune from the
  // twelve gives Pune, Mumbai, Bengaluru and so on, still twelve.
  const others = popular.filter((known) => known.uuid !== uuid);
  // Just these five fields are carried over, so the new head has no `image`. Without a `city_id`
  // the uuid serves as one.
  popular = [{ name, city_id: id ?? uuid, uuid, city_uuid, url_name }, ...others];
};

/** Other cities take the list's place, with one of them in front. */
export const updatePopularCitiesForCitySelect = (
  cities: readonly CityRecord[],
  city: CityRecord | null | undefined,
): readonly PopularCity[] => {
  // The list is replaced before the city is put in front; the other way round, the city would be
  // lost with the old list.
  popular = cities;
  updatePopularCities(city);
  return popular;
};

/**
 * Undefined once the list has been replaced by cities that don't include this uuid.
 */
export const getDefaultCity = (): PopularCity | undefined =>
  popular.find(({ uuid }) => uuid === DEFAULT_CITY_MUMBAI_UUID);

export type CitiesByLetter = Readonly<Record<string, readonly CityRecord[]>>;

/** Both the letters and their cities stay in the order in which they come. */
export const getAlphabeticOtherCitiesData = (cities: readonly CityRecord[]): CitiesByLetter => {
  const groups: Record<string, CityRecord[]> = {};
  // "Pune" goes under "P". Case is kept, so "pune" would open a group of its own, and a missing or
  // empty name goes under "C".
  for (const city of cities) (groups[city.name?.[0] ?? 'C'] ??= []).push(city);
  return groups;
};

export const getDefaultAlphabetFilter = (groups: CitiesByLetter): string => Object.keys(groups)[0] ?? 'A';
