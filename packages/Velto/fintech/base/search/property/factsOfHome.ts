/*
 * Turns a listing into short pairs of label and value, in a fixed order of rows. A PG and any
 * other home have separate sets of rows, chosen by the listing's type. A row may come out with an
 * empty string, and factsOfHome drops it at the end, so the builders needn't check what is known.
 * Amenities go their own way, as a list of names.
 */
import {
  configsOf,
  isProject,
  recordsIn,
  textsIn,
  wordOf,
  type Listing,
} from '@tavreno/common/domain/listings/listingFields';
import {
  PG_COMMON_DETAILS,
  PG_INFO_FIELDS,
  PG_PRICE_DETAILS,
} from '@tavreno/common/domain/listings/listingTables';
import {
  getDeveloperInfo,
  getFurnishingType,
  getProjectSizes,
  getPropertyArea,
} from '@tavreno/common/domain/listings/listingTexts';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { getFloorNumber } from '@tavreno/common/shared/utilities/floorLabels';
import { capitalizeFirstLetter } from '@tavreno/common/shared/utilities/textCases';

export type Fact = readonly [label: string, value: string];

/**
 * The keys are the values of PG_INFO_FIELDS, so as long as those are literal types, a field added
 * there without a label here is a type error.
 */
const PG_LABELS: Readonly<Record<(typeof PG_INFO_FIELDS)[keyof typeof PG_INFO_FIELDS], string>> = {
  meal_types: 'Meals',
  meal_offering: 'Food',
  total_beds: 'Beds',
  notice_period: 'Notice period',
  power_backup: 'Power backup',
  parking: 'Parking',
  meal_charges: 'Charges for meals',
  electricity_charges: 'Charges for power',
};

/**
 * Takes lists of plain texts, of records with a name, or of both; in a mixed list the texts come
 * first. An empty name turns into an empty list, which flatMap drops.
 */
const namesOf = (list: unknown): string[] => [
  ...textsIn(list),
  ...recordsIn(list).flatMap(({ name }) => textOf(name) || []),
];

/**
 * A boolean is told apart first, so that false becomes "No" and its row stays, where an empty
 * string would lose it.
 */
const written = (value: unknown): string => {
  if (typeof value === 'boolean') return value ? 'Yes' : 'No';
  return Array.isArray(value) ? namesOf(value).join(', ') : wordOf(value);
};

const pgFacts = (home: Listing): Fact[] => [
  ['Rooms', textsIn(home.roomTypes).join(', ')],
  ...[...PG_COMMON_DETAILS, ...PG_PRICE_DETAILS].map((field): Fact => [
    PG_LABELS[field],
    written(home[field]),
  ]),
];

/**
 * "1" gives "1 year" and "3" gives "3 years". An empty string passes through unchanged, so that
 * the row is dropped.
 */
const yearsText = (years: string): string => {
  if (years === '0') return 'New';
  return years && `${years} ${years === '1' ? 'year' : 'years'}`;
};

/** Some say it in words. */
const floorText = (floor: string): string => (/^-?\d+$/.test(floor) ? getFloorNumber(Number(floor)) : floor);

const flatFacts = (home: Listing): Fact[] => {
  // Group names stand in when getProjectSizes has nothing to say. Blank ones go and repeated ones
  // merge: A, A, B reads "A, B".
  const sizes = configsOf(home).map(({ apartment_group_name: name }) => textOf(name));
  return [
    ['Size', getProjectSizes(home) || [...new Set(sizes.filter(Boolean))].join(', ')],
    ['Area', getPropertyArea(home)],
    // Nobody furnishes what isn't built yet.
    ['Furnishing', isProject(home) ? '' : getFurnishingType(home)],
    ['Bathrooms', wordOf(home.number_of_toilets)],
    ['Floor', floorText(wordOf(home.floor))],
    ['Facing', String(capitalizeFirstLetter(wordOf(home.facing)))],
    ['Age', yearsText(wordOf(home.age_of_property))],
    ['Developer', getDeveloperInfo(home)],
    ['RERA', home.is_rera_verified === true ? 'Registered' : ''],
  ];
};

/** What can be said of a home in a word or two. */
export const factsOfHome = (home: Listing): Fact[] =>
  (home.type === SERVICE_TYPE.PG_LC ? pgFacts(home) : flatFacts(home)).filter(([, value]) => value !== '');

/**
 * A name that occurs twice is kept where it came first.
 */
export const amenitiesOfHome = (home: Listing): string[] => [...new Set(namesOf(home.amenities))];
