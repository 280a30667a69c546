/*
 * Builds the homes that a search can find and filters and sorts them by a query. createSearchHomes
 * turns flats into SearchHome records and adds made-up projects, rooms and offices for each
 * searched locality; each record starts from factsOf, and later spreads and fields overwrite its
 * values. findHomes then runs a query through TESTS and orders the result with RATES. The draws
 * are seeded with ids, so records link up only where both sides use the same seed, as projectId
 * does for flats and projects.
 */
import { cityNamed, distance, SEARCHED_LOCALITIES } from './cities';
import { createHomes, type Home } from './homes';
import { PEOPLE } from './people';
import { LOCALITIES, MORE_LOCALITIES, type Locality } from './places';
import { between, chance, pick, uuidOf } from './random';

export type SearchedService = 'buy' | 'rent' | 'pg' | 'flatmate' | 'commercial';

/** What a search can ask of a home, under the names of its query. */
interface Facts {
  /**
   * For flats this is the number of bedrooms plus one, so two bedrooms give 3. Offices have none.
   */
  apartment_type_id?: number;
  /**
   * Offices draw this from a range of their own, 1 to 7, so read it together with the service.
   */
  property_type_id: number;
  /** 1 an agent, 2 the owner, 3 a builder, and 4 and 5 the first two of a commercial home. */
  contact_person_id: number;
  facing: string;
  /** Years since it was built. */
  age: number;
  /** Years until it is handed over. */
  possession: number;
  toilets: number;
  price: number;
  area: number;
  roi?: number;
  pre_leased?: number;
  /**
   * 1 is furnished, 2 semi-furnished and 3 unfurnished. Queries may ask for it as furnish_type_id
   * or as furnishing.
   */
  furnish_type_id: number;
  lease_type_ids?: number[];
  power_backup_type_id?: number;
  /** Days until somebody can move in. */
  available_in: number;
  /**
   * One number in spite of the plural, so it is tested with isOneOf and not with sharesOne.
   */
  gender_ids?: number;
  room_type?: number;
  meals_available?: boolean;
  brand_names?: string;
  amenities: number[];
  /**
   * The names from FLAGS that hold for this home. findHomes looks here for a query key that has no
   * entry in TESTS.
   */
  flags: Set<string>;
  type: string;
  collection: number;
}

export interface SearchHome extends Facts {
  service: SearchedService;
  id: string;
  locality: Locality;
  latitude: number;
  longitude: number;
  developer?: string;
  /**
   * Part of the id that bldng searches for. A room has its brand here, and a project its own name.
   */
  society: string;
  /**
   * A project carries its own id here too, so region_entity_id finds the project together with the
   * flats that lie in it.
   */
  project?: string;
  postedAt: number;
  name: string;
  sellerName: string;
  /** The id of a person of ours, if one offers it. */
  seller?: string;
  picture: string;
}

const DAY = 86_400_000;
/**
 * These names are also query keys: findHomes ignores a key that is neither here nor in TESTS.
 */
const FLAGS = [
  'has_gas_pipeline',
  'has_swimming_pool',
  'has_gym',
  'has_lift',
  'is_gated_community',
  'has_parking',
  'has_washing_machine',
  'has_servant_room',
  'has_fridge',
  'has_stove',
  'has_garden',
  'pet_allowed',
  'is_verified',
  'is_rera_verified',
  'is_corner_property',
  'boundary_wall_present',
];
const AMENITIES = [60, 63, 77, 38, 64, 16, 52, 8, 51];
const SIDES = [
  'north',
  'east',
  'west',
  'south',
  'north-east',
  'north-west',
  'south-east',
  'south-west',
] as const;
export const HOME_PICTURES = ['balcony', 'kitchen', 'floorPlan', 'painting', 'checkedProject'] as const;
const DEVELOPERS = ['Godhara Homes', 'Nirvaan Estates', 'Skyrise Builders'] as const;
export const PG_BRANDS = ['Cosy Nest', 'Stay & Study', 'Campus Rooms'] as const;
const GROUNDS = ['Heights', 'Gardens', 'Enclave'] as const;

export const developerId = (name: string): string => uuidOf('developer', name);
export const societyId = (name: string, locality: Locality): string => uuidOf('society', name, locality.id);
/**
 * The flats draw an index from 0 to 5, but createSearchHomes makes projects for 0 to 2, so a flat
 * that drew a higher one names a project that isn't among the results.
 */
export const projectId = (locality: Locality, index: number): string =>
  String(between(100_000, 999_999, 'project', locality.id, index));

/** What the chances of any home are. */
const factsOf = (
  seed: string,
): Omit<Facts, 'price' | 'area' | 'type' | 'property_type_id'> & { picture: string } => ({
  contact_person_id: between(1, 2, seed, 'seller'),
  facing: pick(SIDES, seed, 'facing'),
  age: between(0, 18, seed, 'age'),
  possession: 0,
  toilets: between(1, 4, seed, 'toilets'),
  furnish_type_id: between(1, 3, seed, 'furnished'),
  available_in: between(0, 40, seed, 'available'),
  amenities: AMENITIES.filter((id) => chance(seed, 'amenity', id) < 0.5),
  flags: new Set(FLAGS.filter((flag) => chance(seed, flag) < 0.5)),
  collection: between(1, 5, seed, 'collection'),
  picture: pick(HOME_PICTURES, seed, 'picture'),
});

/**
 * Moves a home away from the middle of its locality so that they don't all lie on one point. A
 * chance of 0.75 gives (0.75 - 0.5) / 50, which is 0.005 degrees. Flats don't need this, as they
 * bring coordinates of their own.
 */
const spot = (locality: Locality, seed: string, now: number) => ({
  locality,
  latitude: locality.latitude + (chance(seed, 'north') - 0.5) / 50,
  longitude: locality.longitude + (chance(seed, 'east') - 0.5) / 50,
  postedAt: now - between(0, 60, seed, 'posted') * DAY,
  sellerName: pick(['Asha Nair', 'Kabir Rao', 'Leela Menon', 'Imran Shah'], seed, 'name'),
});

const FURNISHED = { Furnished: 1, 'Semi-furnished': 2, Unfurnished: 3 } as const;

/**
 * The drawn facts are spread first, so that what the home itself knows, such as its bathrooms and
 * furnishing, replaces them. The locality must be the object from the searched list, because isAt
 * compares it by identity.
 */
export const flat = (home: Home, locality: Locality): SearchHome => {
  const facts = factsOf(home.id);
  // A seller from another city still lends the home a name and a contact type, but not an id. With
  // no match at all, the name falls back to a fixed one and the contact type to 2.
  const seller = PEOPLE.find(({ id }) => id === home.seller);
  return {
    ...facts,
    service: home.offer === 'rent' ? 'rent' : 'buy',
    type: home.offer,
    id: home.id,
    locality,
    latitude: home.latitude,
    longitude: home.longitude,
    postedAt: home.postedAt,
    name: home.title,
    society: home.society,
    sellerName: seller?.name ?? 'Arjun Mehta',
    // Where nobody of ours sells, a home has a name to ask for, and no more.
    seller: seller?.city === home.city ? seller.id : undefined,
    contact_person_id: seller?.role === 'broker' ? 1 : 2,
    price: home.price,
    area: home.area,
    toilets: home.bathrooms,
    // Some lie in one of the projects of their place.
    project: projectId(locality, between(0, 5, home.id, 'project')),
    apartment_type_id: home.bedrooms + 1,
    property_type_id: pick([1, 1, 1, 2, 6], home.id, 'kind'),
    furnish_type_id: FURNISHED[home.furnishing],
    lease_type_ids: [1, 2, 3].filter((id) => chance(home.id, 'lease', id) < 0.6),
    power_backup_type_id: between(1, 3, home.id, 'power'),
  };
};

/** The first room and office of a city belong to its best-known seller. */
const sellerIn = ({ city, name }: Locality, index: number, seed: string): Partial<SearchHome> => {
  // The order of PEOPLE decides who comes first. Tenants are left out, as they offer nothing here.
  const [first, ...others] = PEOPLE.filter((person) => person.role !== 'tenant' && person.city === city);
  // Spreading an empty object changes nothing, so the name that spot drew stays and the home has
  // no seller id.
  if (!first) return {};
  // True for index 0 in the first locality that LOCALITIES lists for the city. Everywhere else the
  // seller is drawn, and the first person can be drawn there as well.
  const isFirst = index === 0 && LOCALITIES.find((place) => place.city === city)?.name === name;
  const seller = isFirst ? first : pick([first, ...others], seed, 'person');
  return { seller: seller.id, sellerName: seller.name };
};

const project = (locality: Locality, index: number, now: number): SearchHome => {
  const seed = `project ${locality.id} ${index}`;
  const developer = pick(DEVELOPERS, seed, 'developer');
  const name = `${locality.name} ${GROUNDS[index] ?? GROUNDS[0]}`;
  // In steps of 50, so from 600 to 1600. The price below is rounded to 50,000: an area of 1000 at
  // a rate of 8430 makes 8,430,000, which becomes 8,450,000.
  const area = between(12, 32, seed, 'area') * 50;
  const possession = between(0, 5, seed, 'possession');
  return {
    ...factsOf(seed),
    ...spot(locality, seed, now),
    service: 'buy',
    type: 'project',
    id: projectId(locality, index),
    project: projectId(locality, index),
    name,
    society: name,
    developer,
    sellerName: developer,
    contact_person_id: 3,
    area,
    price: Math.round((area * locality.buyRate) / 50_000) * 50_000,
    age: 0,
    possession,
    apartment_type_id: between(2, 5, seed, 'bedrooms'),
    property_type_id: pick([1, 1, 15, 38], seed, 'kind'),
  };
};

export const room = (
  service: 'pg' | 'flatmate',
  locality: Locality,
  index: number,
  now: number,
): SearchHome => {
  // The service is part of the seed, so a pg room and a flatmate room with the same locality and
  // index get different ids and facts.
  const seed = `${service} ${locality.id} ${index}`;
  const brand = pick(PG_BRANDS, seed, 'brand');
  // The rent is shared between the beds and rounded to 500 before 3000 is added. With a rentRate
  // of 40 and two beds, 16,800 / 2 is 8400, which rounds to 8500 and ends as 11,500.
  const beds = between(1, 4, seed, 'room');
  return {
    ...factsOf(seed),
    ...spot(locality, seed, now),
    ...(service === 'pg' && sellerIn(locality, index, seed)),
    service,
    type: service,
    id: uuidOf(seed),
    name: service === 'pg' ? `${brand}, ${locality.name}` : `Room in a shared flat in ${locality.name}`,
    society: brand,
    brand_names: brand,
    area: 120,
    price: Math.round((locality.rentRate * 420) / beds / 500) * 500 + 3000,
    room_type: beds,
    gender_ids: between(0, 2, seed, 'gender'),
    meals_available: chance(seed, 'meals') < 0.6,
    apartment_type_id: between(2, 4, seed, 'bedrooms'),
    property_type_id: pick([1, 2, 6, 38], seed, 'kind'),
  };
};

export const office = (locality: Locality, index: number, now: number): SearchHome => {
  const seed = `commercial ${locality.id} ${index}`;
  // An even index is to let and an odd one for sale, so a caller that wants both kinds passes two
  // neighbouring indexes.
  const isRent = index % 2 === 0;
  const area = between(3, 60, seed, 'area') * 50;
  // Rents and sale prices use different rates but the same rounding to 500. For 400 to let at a
  // rentRate of 40, the rate is 72 and 28,800 becomes 29,000.
  const rate = isRent ? locality.rentRate * 1.8 : locality.buyRate * 1.4;
  return {
    ...factsOf(seed),
    ...spot(locality, seed, now),
    ...sellerIn(locality, index, seed),
    service: 'commercial',
    type: isRent ? 'commercial_rent' : 'commercial_resale',
    id: uuidOf(seed),
    name: `${pick(['Office', 'Shop', 'Showroom'], seed, 'kind')} in ${locality.name}`,
    society: `${locality.name} Business Park`,
    contact_person_id: between(4, 5, seed, 'seller'),
    area,
    price: Math.round((area * rate) / 500) * 500,
    property_type_id: between(1, 7, seed, 'type'),
    possession: between(0, 2, seed, 'possession'),
    roi: between(2, 9, seed, 'roi'),
    pre_leased: between(1, 2, seed, 'leased'),
  };
};

/** All that can be found, beside the flats that people of ours offer. */
export const createSearchHomes = (flats: readonly Home[], now: number): SearchHome[] => {
  // A home knows its locality by city and name, not by id, so both make up the key. The city keeps
  // places of the same name in different cities apart.
  const places = new Map(SEARCHED_LOCALITIES.map((place) => [`${place.city} ${place.name}`, place]));
  // A home whose locality isn't among the searched ones is dropped here without an error.
  const found = [...flats, ...createHomes(now, MORE_LOCALITIES)].flatMap((home) => {
    const locality = places.get(`${home.city} ${home.locality}`);
    return locality ? [flat(home, locality)] : [];
  });
  const others = SEARCHED_LOCALITIES.flatMap((locality) =>
    [0, 1, 2].flatMap((index) => [
      project(locality, index, now),
      room('pg', locality, index, now),
      room('flatmate', locality, index, now),
      office(locality, index, now),
    ]),
  );
  return [...found, ...others];
};

type Query = Readonly<Record<string, string>>;
/**
 * Gets the whole query besides its own value, because some parameters only have a meaning
 * together, such as lat with long and a radius.
 */
type Test = (home: SearchHome, value: string, query: Query) => boolean;

const values = (text: string): string[] => text.split(',');
/**
 * Compares as text, so 3 matches "2,3" and true matches "true". A missing value becomes
 * "undefined" and matches no ordinary id.
 */
const isOneOf =
  (read: (home: SearchHome) => string | number | boolean | undefined): Test =>
  (home, text) =>
    values(text).includes(String(read(home)));
/**
 * A missing number counts as 0: min_roi=1 leaves out homes without a roi, while max_roi keeps
 * them. Text that isn't a number matches nothing.
 */
const isAtLeast =
  (read: (home: SearchHome) => number | undefined): Test =>
  (home, text) =>
    (read(home) ?? 0) >= Number(text);
const isAtMost =
  (read: (home: SearchHome) => number | undefined): Test =>
  (home, text) =>
    (read(home) ?? 0) <= Number(text);
/**
 * One shared id is enough, and a home without the list never matches.
 */
const sharesOne =
  (read: (home: SearchHome) => readonly number[] | undefined): Test =>
  (home, text) =>
    values(text).some((id) => read(home)?.includes(Number(id)));

export const landmarkId = (locality: Locality): string => uuidOf('station', locality.id);

/** The places of a search add up: a home may lie in any of them, or as near as the search allows. */
const isAt: Test = (home, _text, { poly = '', est = '', radius = '0' }) => {
  // Both lists go into one set, so when poly and est are both asked, their two tests give the same
  // answer instead of narrowing each other.
  const picked = new Set([...values(poly), ...values(est)]);
  // With the default radius of 0, a home that lies off the middle of its locality still matches,
  // because the locality itself is compared first.
  return SEARCHED_LOCALITIES.some(
    (place) =>
      (picked.has(place.id) || picked.has(landmarkId(place))) &&
      (place === home.locality || distance(place, home) <= Number(radius)),
  );
};

/**
 * A city goes by two ids and either will do. The text isn't split at commas, so a search names one
 * city.
 */
const inCity: Test = ({ locality }, text) => {
  const { uuid, city_uuid: other } = cityNamed(locality.city);
  return text === uuid || text === other;
};

/**
 * The keys are the names of query parameters. Those that merely help another test, such as long
 * and radius, have no entry and filter nothing by themselves.
 */
const TESTS: Readonly<Record<string, Test>> = {
  city_uuid: inCity,
  city_select_uuid: inCity,
  poly: isAt,
  est: isAt,
  // outer_radius wins over radius when both are given: 5 and 2 search within 5.
  lat: (home, lat, { long = '0', outer_radius: outer, radius = '0' }) =>
    distance({ latitude: Number(lat), longitude: Number(long) }, home) <= Number(outer ?? radius),
  uuid: ({ developer = '' }, text) => values(text).includes(developerId(developer)),
  // The id includes the locality, so societies with the same name in two localities stay apart.
  bldng: ({ society, locality }, text) => values(text).includes(societyId(society, locality)),
  region_entity_id: isOneOf(({ project: id }) => id),
  type: isOneOf(({ type }) => type),
  apartment_type_id: isOneOf(({ apartment_type_id: id }) => id),
  property_type_id: isOneOf(({ property_type_id: id }) => id),
  contact_person_id: isOneOf(({ contact_person_id: id }) => id),
  facing: isOneOf(({ facing }) => facing),
  furnish_type_id: isOneOf(({ furnish_type_id: id }) => id),
  furnishing: isOneOf(({ furnish_type_id: id }) => id),
  power_backup_type_id: isOneOf(({ power_backup_type_id: id }) => id),
  lease_type_ids: sharesOne(({ lease_type_ids: ids }) => ids),
  pre_leased: isOneOf(({ pre_leased: id }) => id),
  gender_ids: isOneOf(({ gender_ids: id }) => id),
  room_type: isOneOf(({ room_type: id }) => id),
  meals_available: isOneOf(({ meals_available: has }) => has),
  brand_names: isOneOf(({ brand_names: name }) => name),
  collection_ids: isOneOf(({ collection }) => collection),
  // Unlike the lists of ids elsewhere, each amenity asked for must be there.
  amenities: (home, text) => values(text).every((id) => home.amenities.includes(Number(id))),
  min_number_of_toilets: isAtLeast(({ toilets }) => toilets),
  min_price: isAtLeast(({ price }) => price),
  max_price: isAtMost(({ price }) => price),
  min_area: isAtLeast(({ area }) => area),
  max_area: isAtMost(({ area }) => area),
  min_roi: isAtLeast(({ roi }) => roi),
  max_roi: isAtMost(({ roi }) => roi),
  min_available_in: isAtLeast(({ available_in: days }) => days),
  max_available_in: isAtMost(({ available_in: days }) => days),
  min_poss: isAtLeast(({ possession }) => possession),
  // Beyond a number of years there is no last one.
  max_poss: ({ possession }, years, { min_poss: first = '0' }) =>
    Number(first) > Number(years) || possession <= Number(years),
  // Ages count backwards from today: what is younger than ten years has one above -10.
  min_age: ({ age }, years, { max_age: last = '0' }) => Number(last) < Number(years) || -age >= Number(years),
  // With min_age=-10 and max_age=-5, a home of 7 years passes, as -7 lies between them, and a new
  // one doesn't.
  max_age: ({ age }, years) => -age <= Number(years),
  // Measured at the time of the search and not when the homes were made, so homes drop out of it
  // while the program runs.
  added_in: ({ postedAt }, days) => Date.now() - postedAt <= Number(days) * DAY,
  // The query counts in seconds and postedAt in milliseconds.
  max_date_added_in_seconds: ({ postedAt }, time) => postedAt <= Number(time) * 1000,
  has_cover_image: () => true,
};

const RATES: Readonly<Record<string, (home: SearchHome) => number>> = {
  price: ({ price }) => price,
  per_sqft_rate: ({ price, area }) => price / area,
  // Negated, so the newest comes first in the plain order and last with sort_order=desc.
  date_added: ({ postedAt }) => -postedAt,
};

/** The homes that a query asks for, in its order. */
export const findHomes = (
  homes: readonly SearchHome[],
  service: SearchedService,
  query: Query,
): SearchHome[] => {
  // Empty values and unknown keys are dropped rather than treated as conditions that fail, so
  // sort_key and the like can stay in the query.
  const asked = Object.entries(query).filter(
    ([key, text]) => text !== '' && (key in TESTS || FLAGS.includes(key)),
  );
  // A key without a test gives undefined, and ?? then turns to the flags; a test's false stays
  // false. A flag narrows the search only when its text is "true".
  const found = homes.filter(
    (home) =>
      home.service === service &&
      asked.every(
        ([key, text]) => TESTS[key]?.(home, text, query) ?? (text !== 'true' || home.flags.has(key)),
      ),
  );
  const rate = RATES[query.sort_key ?? ''];
  // The order looks mixed but depends on the ids alone, so repeating a search doesn't shuffle it.
  // Sorting makes a copy and leaves the given list as it was.
  if (!rate) return found.toSorted((one, other) => chance(one.id) - chance(other.id));
  const sorted = found.toSorted((one, other) => rate(one) - rate(other));
  return query.sort_order === 'desc' ? sorted.toReversed() : sorted;
};
