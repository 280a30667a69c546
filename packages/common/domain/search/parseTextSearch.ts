/*
 * Turns the answer to a typed search into filter values and, separately, into a place. Names that
 * have a reader in READ are passed to it, and each reader gives back a partial set of filters.
 * getFilters merges these parts in order, so a later one overwrites an earlier one, and puts the
 * amenity flags in last. prepareFilters lays the result over the fresh filters of a service, while
 * getLocality reads the place on its own.
 */
import { fieldsOf, textOf } from '../../shared/utilities/answerFields';
import { isEmpty } from '../../shared/utilities/isEmpty';
import type { FilterParams, LocationEntity } from './FilterParams';
import { freshFilters } from './getFilterConfig';

const AMENITY_FLAG_BY_ID: Readonly<Record<string, keyof FilterParams>> = {
  1: 'has_gas_pipeline',
  2: 'has_gym',
  3: 'has_lift',
  4: 'has_swimming_pool',
  5: 'has_parking',
  6: 'is_gated_community',
  7: 'has_washing_machine',
  8: 'has_fridge',
  9: 'has_stove',
  10: 'has_garden',
};

type Read = (value: unknown) => FilterParams;

/**
 * Takes a list, a single value or a text with commas: '1, 2,,3' gives ['1', '2', '3'].
 */
const textsOf = (value: unknown): string[] =>
  (Array.isArray(value) ? value : String(value).split(','))
    .map((item) => String(item).trim())
    .filter(Boolean);

/** What isn't a number is left out. */
const numbersOf = (value: unknown): number[] => textsOf(value).map(Number).filter(Number.isFinite);

const numberTo =
  (field: keyof FilterParams, read = Number.parseFloat): Read =>
  (value) => {
    const number = read(String(value));
    // Text without a number gives an empty part, so the merge keeps whatever was there before.
    return Number.isNaN(number) ? {} : { [field]: number };
  };

const wholeTo = (field: keyof FilterParams): Read => numberTo(field, (text) => Number.parseInt(text, 10));

const numbersTo =
  (field: keyof FilterParams): Read =>
  (value) => ({ [field]: numbersOf(value) });

const READ: Readonly<Record<string, Read>> = {
  // The id 100 is stored as 5: '1,2,100' becomes [1, 2, 5].
  bhk_id: (ids) => ({ apartment: numbersOf(ids).map((id) => (id === 100 ? 5 : id)) }),
  min_price: numberTo('min_price'),
  max_price: numberTo('max_price'),
  type: (type) => ({ type: textOf(type) || null }),
  min_poss: wholeTo('min_poss'),
  max_poss: wholeTo('max_poss'),
  // A home without any age is one to move into.
  max_age: (years) => (Number(years) === 0 ? { min_poss: null, max_poss: 0 } : {}),
  contact_person_id: numbersTo('prop_by'),
  property_type_id: numbersTo('property'),
  number_of_toilets: wholeTo('bathrooms'),
  facing: (sides) => ({ facing: textsOf(sides) }),
  lease_type_id: numbersTo('lease_type_ids'),
  power_backup_type_id: numbersTo('power_backup_type_id'),
  furnished_type_id: numbersTo('furnish_type_id'),
};

/** The filters that the back end has read out of a typed search, and no others. */
export const getFilters = (told: unknown, amenities: unknown): FilterParams => {
  const filters = fieldsOf(told);
  const { min_price: min, max_price: max } = fieldsOf(filters.budget);
  // The prices of the budget come last and so win over top-level ones. Numbers skip the isEmpty
  // check, which lets a max_age of 0 reach its reader.
  const read = [...Object.entries(filters), ['min_price', min] as const, ['max_price', max] as const]
    .filter(([name, value]) => Object.hasOwn(READ, name) && (typeof value === 'number' || !isEmpty(value)))
    .map(([name, value]) => READ[name]?.(value));
  const flags = (Array.isArray(amenities) ? amenities : []).flatMap(
    (id) => AMENITY_FLAG_BY_ID[String(id)] ?? [],
  );
  // Order decides between max_poss and max_age, as both can set max_poss: the later key stays.
  return Object.assign({}, ...read, Object.fromEntries(flags.map((flag) => [flag, true]))) as FilterParams;
};

/** The same, as a whole search. */
export const prepareFilters = (service: string, told: unknown, amenities: unknown): FilterParams => ({
  ...freshFilters(service),
  ...getFilters(told, amenities),
});

/** The place that a typed search names. */
export const getLocality = (template: unknown): LocationEntity | undefined => {
  const { type, id, uuid, polygon_name: polygon, display_name: name } = fieldsOf(template);
  // Either id is enough; without both there is no place.
  if (!id && !uuid) return undefined;
  const label = textOf(name) || 'Any';
  if (type === 'project') return { type: 'project', id: Number.parseInt(String(id || uuid), 10), label };
  if (type === 'locality' || type === 'locality-config')
    return { uuid: textOf(uuid), type: 'POLY', label: textOf(polygon) || label };
  return type === 'establishment' ? { uuid: textOf(uuid), type: 'EST', label } : undefined;
};
