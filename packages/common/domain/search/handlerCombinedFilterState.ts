import type { FilterConstants, FilterKey, FilterOption, FilterRange } from './filterDefinitions';
import type { FilterParams } from './FilterParams';

/** What a filter's widget reports. */
export interface FilterChange {
  name?: string;
  /** The keys that are chosen now. */
  selectedIds?: readonly FilterKey[] | FilterKey | null;
  /** The options of a list, the ends of a range or the position of a switch. */
  value?: readonly FilterOption[] | FilterRange | readonly (number | null)[] | FilterKey | null;
  /** The option that was just touched. */
  index?: number;
  /** Of a travel range: "time" or "distance". */
  type?: string;
}

export interface AppliedFilter {
  label: string;
  name: string;
  value?: unknown;
  key?: FilterKey;
}

export type AppliedFilters = Readonly<Record<string, AppliedFilter | readonly AppliedFilter[] | undefined>>;

type RangeName = 'budget' | 'area' | 'roi';

/** The ranges that keep a minimum at the slider's lowest end, where the others then have none. */
export type KeptLowest = readonly RangeName[];
const SEEKERS_KEEP: KeptLowest = ['area', 'roi'];

type Rule = (
  change: FilterChange,
  constants: FilterConstants,
  keepsLowest: KeptLowest,
) => Partial<FilterParams>;

const keysOf = ({ selectedIds }: FilterChange): readonly FilterKey[] =>
  selectedIds == null ? [] : Array.isArray(selectedIds) ? selectedIds : [selectedIds as FilterKey];

/** The number chosen from a list that allows one. */
const keyOf = (change: FilterChange): number | null => {
  const [key] = keysOf(change);
  return key === undefined || key === '' ? null : Number(key);
};

const isOption = (value: unknown): value is FilterOption =>
  typeof value === 'object' && value !== null && 'key' in value;

/** The option just touched: by its place in the widget's own list, or by its key. */
const optionOf = (change: FilterChange, list: readonly FilterOption[] = []): FilterOption | undefined => {
  const { value, index = -1 } = change;
  const touched: unknown = Array.isArray(value) ? value[index] : undefined;
  return isOption(touched) ? touched : list.find(({ key }) => key === keysOf(change)[0]);
};

/** Takes the keys as the widget gives them. */
const keysTo =
  (field: keyof FilterParams): Rule =>
  ({ selectedIds = null }) => ({ [field]: selectedIds });

const switchTo =
  (field: keyof FilterParams): Rule =>
  ({ value }) => ({ [field]: value ?? false });

/** A slider at its highest end sets no limit; at its lowest it depends on the range. Both ends at 0 change nothing. */
const rangeTo =
  (name: RangeName, min: keyof FilterParams, max: keyof FilterParams): Rule =>
  ({ value }, { [name]: limits }, keepsLowest) => {
    const [low, high] = Array.isArray(value) ? (value as readonly (number | null)[]) : [];
    if (!low && !high) return {};
    const isOpen = low == null || (low === limits?.[0] && !keepsLowest.includes(name));
    return { [min]: isOpen ? null : low, [max]: high == null || high === limits?.[1] ? null : high };
  };

const RULES: Readonly<Record<string, Rule>> = {
  added_in: keysTo('added_in'),
  apartment: keysTo('apartment'),
  amenities_new: keysTo('amenities'),
  brand_names: keysTo('brand_names'),
  facing: keysTo('facing'),
  furnishing: keysTo('furnish_type_id'),
  gender_ids: keysTo('gender_ids'),
  lease_type: keysTo('lease_type_ids'),
  meals_available: keysTo('meals_available'),
  power_backup: keysTo('power_backup_type_id'),
  pre_leased: keysTo('pre_leased'),
  prop_by: keysTo('prop_by'),
  property_details: keysTo('property_details'),
  property_type: keysTo('property'),
  room_type: keysTo('room_type'),

  image: switchTo('image'),
  is_verified: switchTo('is_verified'),
  rera: switchTo('rera'),

  budget: rangeTo('budget', 'min_price', 'max_price'),
  built_up_area: rangeTo('area', 'min_area', 'max_area'),
  roi: rangeTo('roi', 'min_roi', 'max_roi'),
  budgetFilter: (change, { budgetFilter }) => {
    const range = optionOf(change, budgetFilter)?.value;
    const [low, high] = Array.isArray(range) ? (range as FilterRange) : [null, null];
    return { min_price: low || null, max_price: high };
  },

  bathrooms: (change) => ({
    bathrooms: keysOf(change).length ? (change.selectedIds as FilterParams['bathrooms']) : null,
  }),
  type: (change, { type }) => ({
    type: keysOf(change).length ? (optionOf(change, type)?.keyName ?? null) : null,
  }),
  sort_key: (change, { sort }) => {
    const { keyName = 'relevance', order = null } = optionOf(change, sort) ?? {};
    return { sort_key: keyName, sort_order: order };
  },
  possession: (change) => {
    const years = keyOf(change);
    return years === 4 ? { min_poss: 3, max_poss: null } : { min_poss: null, max_poss: years };
  },
  age: (change) => {
    const years = keyOf(change);
    return years !== null && years > 0
      ? { min_age: null, max_age: -years }
      : { min_age: years, max_age: null };
  },
  available_in: (change) => {
    const days = keyOf(change);
    return days === 31
      ? { min_available_in: 30, max_available_in: null }
      : { min_available_in: null, max_available_in: days };
  },
  amenities: (change, { amenities }) => {
    const keys = keysOf(change) as readonly (string | number)[];
    const touched = optionOf(change, amenities);
    const flag = typeof touched?.key === 'string' ? touched.key : undefined;
    return {
      amenities: keys,
      ...(flag && { [flag]: touched?.value ?? (keys.includes(flag) || null) }),
    };
  },
  radius: (change) => {
    const { value } = change;
    const metres: unknown = Array.isArray(value) ? value.at(-1) : value;
    const radius = typeof metres === 'number' ? metres : keyOf(change);
    return radius ? { radius } : {};
  },
  routing_range: ({ type, value }) => ({
    ...(type && { routing_range_type: type }),
    ...(typeof value === 'number' && { routing_range: value }),
  }),
};

/** The switches that show a chip when they are on. */
const CHIP_LABELS: Readonly<Record<string, string>> = { image: 'With Images', rera: 'RERA Compliant' };

/**
 * One change on a filter's widget: the filters that result, and the chips of what is applied. What was given stays as
 * it is. A name that is no filter changes nothing.
 */
export const handlerCombinedFilterState = (
  change: FilterChange,
  filters: FilterParams,
  applied: AppliedFilters,
  constants: FilterConstants,
  keepsLowest = SEEKERS_KEEP,
): { filterConfig: FilterParams; appliedFiltersConfig: AppliedFilters } => {
  const { name = '', value } = change;
  const rule = Object.hasOwn(RULES, name) ? RULES[name] : undefined;
  const label = CHIP_LABELS[name];
  return {
    filterConfig: { ...filters, ...rule?.(change, constants, keepsLowest) },
    appliedFiltersConfig: {
      ...applied,
      ...(label && { [name]: value === true ? [{ label, value, name }] : [] }),
    },
  };
};
