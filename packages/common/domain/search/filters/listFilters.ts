/*
 * Describes each filter picked from a list as a record: where its options lie in a service's
 * constants, and which option keys the current search filters amount to. Writing goes the other
 * way, through handlerCombinedFilterState, which finds its rule by the change name given here, so
 * chosen has to mirror the rule that stores the choice. Records built by kept store the keys
 * unchanged; the others translate between fields and keys. isListFilter narrows a plain string to
 * a name that can index LIST_FILTERS.
 */
import type { FilterConstants, FilterKey, FilterOption } from '../filterDefinitions';
import type { FilterParams } from '../FilterParams';

/** The filters that are chosen from a list, by the names of their widgets. */
export interface ListFilter {
  title: string;
  /** Of the change that its widget reports. */
  change: string;
  isSingle?: boolean;
  /**
   * Undefined where the constants hold no such list. Only filters with a second, commercial list
   * look at isCommercial.
   */
  options: (constants: FilterConstants, isCommercial?: boolean) => readonly FilterOption[] | undefined;
  /** The keys of the options that the filters stand for. */
  chosen: (filters: FilterParams, options: readonly FilterOption[]) => readonly FilterKey[];
}

const keysOf = (value: unknown): readonly FilterKey[] => {
  // Only null and undefined count as nothing chosen; a key of 0 is kept.
  if (value == null) return [];
  return Array.isArray(value) ? (value as readonly FilterKey[]) : [value as FilterKey];
};

/** A filter that keeps the keys as they are. */
const kept = (
  title: string,
  list: Exclude<keyof FilterConstants, 'area' | 'budget' | 'distance' | 'roi'>,
  field: keyof FilterParams = list as keyof FilterParams,
  more: Partial<ListFilter> = {},
): ListFilter => ({
  title,
  change: list,
  options: (constants) => constants[list],
  // Reads the stored field, which may be named differently from the list, as furnish_type_id is
  // for furnishing. More is spread last and can replace any of these parts.
  chosen: (filters) => keysOf(filters[field]),
  ...more,
});

const ONE = { isSingle: true };

/** An amenity is a field of its own, or an id in a list. */
const chosenAmenities: ListFilter['chosen'] = (filters, options) =>
  options
    .map(({ key }) => key)
    .filter((key) =>
      typeof key === 'string'
        ? filters[key as keyof FilterParams] === true
        : filters.amenities?.includes(key as number),
    );

const FILTERS = {
  added_in: kept('Added', 'added_in', 'added_in', ONE),
  age: {
    title: 'Age of property',
    change: 'age',
    isSingle: true,
    options: ({ age }) => age,
    // The age rule stores a key above 0 negated in max_age, and other keys unchanged in min_age.
    // So key 5 becomes max_age -5 and is turned back into 5 here, while key -1 is returned from
    // min_age as it is.
    chosen: ({ min_age: min, max_age: max, age }) => {
      if (min) return [min];
      return keysOf(max ? -max : age);
    },
  },
  amenities: {
    title: 'Amenities',
    change: 'amenities',
    options: ({ amenities }) => amenities,
    chosen: chosenAmenities,
  },
  apartment: kept('BHK', 'apartment'),
  available_in: {
    title: 'Available',
    change: 'available_in',
    isSingle: true,
    options: ({ available_in: list }) => list,
    // Key 31 is the open-ended choice, stored as a minimum of 30 without a maximum. Key 15 is
    // stored as a maximum of 15 and comes back as [15].
    chosen: ({ min_available_in: min, max_available_in: max }) => (min ? [31] : keysOf(max)),
  },
  bathrooms: kept('Bathrooms', 'bathrooms', 'bathrooms', ONE),
  brand_names: kept('Brands', 'brand_names'),
  facing: kept('Facing', 'facing'),
  furnishing: kept('Furnishing', 'furnishing', 'furnish_type_id'),
  gender_ids: kept('Looking for', 'gender_ids'),
  lease_type: kept('Preferred tenants', 'lease_type', 'lease_type_ids'),
  meals_available: kept('Meals', 'meals_available'),
  plot_amenities: {
    title: 'Amenities',
    change: 'amenities',
    // Reports the same change and reads the same fields as amenities; only the list of options
    // differs.
    options: ({ plot_amenities: list }) => list,
    chosen: chosenAmenities,
  },
  possession: {
    title: 'Possession',
    change: 'possession',
    isSingle: true,
    options: ({ possession, commercialPossession }, isCommercial) =>
      isCommercial ? commercialPossession : possession,
    // Key 4 is stored as min_poss 3, so a minimum reads back as 4; otherwise max_poss goes before
    // possession.
    chosen: ({ min_poss: min, max_poss: max, possession }) => (min ? [4] : keysOf(max ?? possession)),
  },
  power_backup: kept('Power backup', 'power_backup', 'power_backup_type_id'),
  pre_leased: kept('Leased already', 'pre_leased', 'pre_leased', ONE),
  prop_by: kept('Listed by', 'prop_by', 'prop_by', {
    options: ({ prop_by: list, prop_by_commercial }, isCommercial) =>
      isCommercial ? prop_by_commercial : list,
  }),
  property: kept('Property Type', 'property', 'property', {
    change: 'property_type',
    options: ({ property, commercialProperty }, isCommercial) =>
      isCommercial ? commercialProperty : property,
  }),
  property_details: kept('Property details', 'property_details'),
  room_type: kept('Room', 'room_type'),
  sort: {
    title: 'Sort by',
    change: 'sort_key',
    isSingle: true,
    options: ({ sort, commercialSort }, isCommercial) => (isCommercial ? commercialSort : sort),
    // A sort is stored as two fields, so both must match an option. With neither set, the option
    // "relevance" without an order is chosen.
    chosen: ({ sort_key: keyName = 'relevance', sort_order: order = null }, options) =>
      options
        .filter((option) => option.keyName === keyName && (option.order ?? null) === order)
        .map(({ key }) => key),
  },
  type: {
    title: 'Sale type',
    change: 'type',
    isSingle: true,
    options: ({ type }) => type,
    // The filters hold the option's keyName here, so the key has to be looked up.
    chosen: ({ type }, options) =>
      options.filter(({ keyName }) => keysOf(type).includes(keyName ?? '')).map(({ key }) => key),
  },
} satisfies Record<string, ListFilter>;

export type ListFilterName = keyof typeof FILTERS;

/**
 * Widened to ListFilter so that isSingle can be read from a record that leaves it out.
 */
export const LIST_FILTERS: Readonly<Record<ListFilterName, ListFilter>> = FILTERS;

/**
 * Looks at own properties only, so an inherited name such as "toString" is refused.
 */
export const isListFilter = (name: string): name is ListFilterName => Object.hasOwn(LIST_FILTERS, name);
