/*
 * Holds the table of cities and answers questions of place: which city a name means, which
 * localities are nearest to a point and where a city's middle lies. Cities are compared as
 * objects, so those handed to `centreOf` have to be the ones from `CITIES`; a copy would match no
 * locality.
 */
import { LOCALITIES, MORE_LOCALITIES, type Locality } from './places';

export interface City {
  name: string;
  city_id: number;
  url_name: string;
  /** Its polygon. */
  uuid: string;
  /** What a lookup of a place answers with. */
  city_uuid: string;
}

/**
 * The order counts twice: the first row is the fallback for unknown names, and the first eight are
 * the top cities.
 */
const ROWS: [name: string, id: number, urlName: string, uuid: string, cityUuid: string][] = [
  ['Mumbai', 1, 'mumbai', 'a0fd32816f73961748cf', '1ca99c33e3d8b987ccf1'],
  ['Bengaluru', 38, 'bangalore', 'd94a0854185332e78d1b', '747be13fe47cb8ae14c3'],
  ['Kolkata', 76, 'kolkata', 'cfd49c20e16ab8f21a81', '90d5af399d7256af0694'],
  ['Chennai', 74, 'chennai', 'ad008522917b9e167c3b', '9b970b014a2b47e6bdd6'],
  ['Hyderabad', 36, 'hyderabad', '1cdd81323d5286e9fa47', 'df50812912a40e78be9a'],
  ['Pune', 37, 'pune', 'eec306948307d1a640ac', '63277122045b1cec44c1'],
  ['Delhi', 40, 'new_delhi', '11e12081aa78a3375087', 'f97f947ffae6408ac295'],
  ['Noida', 39, 'noida', 'e0d06082745ce684f01a', '57d63812cf899bb9b7d2'],
  ['Gurgaon', 35, 'gurgaon', '526acdc6c33455e9e4e9', '3c69d8421a77f8f8b611'],
  ['Ahmedabad', 93, 'ahmedabad', '94194ed7fe3a7423e9e5', 'a1a521fb5347ca015fe7'],
  ['Thane', 94, 'thane', '3bd354ed3b0721e21053', '15d8bd7f38429515e1b1'],
  ['Navi Mumbai', 96, 'navi_mumbai', '0db7e16e692dd960d6a5', '32964110855b9736fd94'],
];

export const CITIES: readonly City[] = ROWS.map(([name, city_id, url_name, uuid, city_uuid]) => ({
  name,
  city_id,
  url_name,
  uuid,
  city_uuid,
}));

/**
 * The four rows after these are sorted by name: Ahmedabad, Gurgaon, Navi Mumbai, Thane.
 */
const TOP = 8;
/** Those to choose from, the same for every service. */
export const CITY_LISTS = {
  top_cities: CITIES.slice(0, TOP),
  other_cities: CITIES.slice(TOP).toSorted((a, b) => a.name.localeCompare(b.name)),
};

export const SEARCHED_LOCALITIES: readonly Locality[] = [...LOCALITIES, ...MORE_LOCALITIES];

/**
 * The cast tells the compiler that the table isn't empty.
 */
const [MUMBAI] = CITIES as [City];

/** The capital is called by its full name elsewhere. */
export const cityNamed = (name: string): City =>
  CITIES.find((city) => city.name === name.replace('New Delhi', 'Delhi')) ?? MUMBAI;

const EARTH = 6_371_000;
const radians = (degrees: number): number => (degrees * Math.PI) / 180;

interface Point {
  latitude: number;
  longitude: number;
}

/** Metres between two points. */
export const distance = (one: Point, other: Point): number => {
  const north = radians(other.latitude - one.latitude);
  // A degree of longitude shrinks with the cosine of the latitude: about 111 km at the equator,
  // 105 km at 19 degrees. Treating the ground as flat is good enough for distances within a
  // region.
  const east = radians(other.longitude - one.longitude) * Math.cos(radians(one.latitude));
  return EARTH * Math.hypot(north, east);
};

/**
 * Gives all localities in a sorted copy, so the shared list keeps its order and the caller cuts
 * off what it needs.
 */
export const nearestLocalities = (point: Point): Locality[] =>
  SEARCHED_LOCALITIES.toSorted((one, other) => distance(one, point) - distance(other, point));

/** Where the middle of a city's localities lies. */
export const centreOf = (city: City): Point => {
  const inside = SEARCHED_LOCALITIES.filter((locality) => cityNamed(locality.city) === city);
  // A city without localities gets 0 here, as the divisor is at least 1; dividing by zero would
  // give NaN.
  const mean = (side: keyof Point): number =>
    inside.reduce((sum, locality) => sum + locality[side], 0) / Math.max(1, inside.length);
  return { latitude: mean('latitude'), longitude: mean('longitude') };
};
