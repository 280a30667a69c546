import type { FilterConstants, FilterKey } from '../filterDefinitions';
import type { FilterParams } from '../FilterParams';
import { getFilterConfig } from '../getFilterConfig';
import { handlerCombinedFilterState, type FilterChange } from '../handlerCombinedFilterState';
import { DIRECT_CHIPS, isDirectFilter, withPressed, type DirectFilter } from './directChips';
import type { FilterFieldProps } from './FilterField';
import { filterKeyMap, type InlineFilter } from './filterRows';
import { isListFilter, LIST_FILTERS } from './listFilters';
import { pairOf, rangeText, type SliderPair } from './rangeHandlers';

type FieldName = FilterFieldProps['name'];

/** A chip over the homes. */
export type ChipFilter = InlineFilter | DirectFilter;

/** The widget that a chip opens; none for one that is pressed itself, or that only some other page knows. */
export const fieldOf = (chip: ChipFilter): FieldName | undefined => {
  if (isDirectFilter(chip)) return undefined;
  const list = filterKeyMap[chip];
  if (list === 'Project') return undefined;
  return list === 'area' ? 'built_up_area' : list;
};

const RANGES = { budget: 'budget', built_up_area: 'area', roi: 'roi' } as const;
const isRange = (field: FieldName): field is keyof typeof RANGES => Object.hasOwn(RANGES, field);

/** The back end's own order, which nobody has to choose. */
const UNSORTED = 'relevance';

const chosenOptions = (field: FieldName, filters: FilterParams, constants: FilterConstants) => {
  if (!isListFilter(field)) return [];
  const { options, chosen } = LIST_FILTERS[field];
  const list = options(constants, filters.isCommercial) ?? [];
  const keys = chosen(filters, list);
  return list.filter(({ key, keyName }) => keys.includes(key) && keyName !== UNSORTED);
};

/** What a chip stands for: the keys that are chosen, the ends of a range, or a switch that is on. */
export const getAppliedFilter = (
  chip: ChipFilter,
  filters: FilterParams,
  constants: FilterConstants,
): readonly FilterKey[] | SliderPair | boolean | undefined => {
  if (isDirectFilter(chip)) return DIRECT_CHIPS[chip].isOn(filters) || undefined;
  const field = fieldOf(chip);
  if (!field) return undefined;
  if (isRange(field)) {
    const range = RANGES[field];
    const limits = constants[range];
    return limits && rangeText(range, filters, constants) ? pairOf(range, filters, limits) : undefined;
  }
  if (field === 'radius') return filters.radius ? [filters.radius] : undefined;
  const keys = chosenOptions(field, filters, constants).map(({ key }) => key);
  return keys.length ? keys : undefined;
};

export const isFilterApplied = (
  chip: ChipFilter,
  filters: FilterParams,
  constants: FilterConstants,
): boolean => getAppliedFilter(chip, filters, constants) !== undefined;

const TITLES: Partial<Record<FieldName, string>> = {
  budget: 'Budget',
  built_up_area: 'Area',
  radius: 'Distance',
  roi: 'Returns',
};

export const chipTitle = (chip: ChipFilter): string => {
  if (isDirectFilter(chip)) return DIRECT_CHIPS[chip].label;
  const field = fieldOf(chip);
  if (!field) return '';
  return TITLES[field] ?? (isListFilter(field) ? LIST_FILTERS[field].title : '');
};

/** What is chosen, in a few words; without a choice, what it is about. */
export const chipText = (chip: ChipFilter, filters: FilterParams, constants: FilterConstants): string => {
  const field = fieldOf(chip);
  if (!field) return chipTitle(chip);
  if (isRange(field)) return rangeText(RANGES[field], filters, constants) || chipTitle(chip);
  const [first, ...others] = chosenOptions(field, filters, constants);
  if (!first) return chipTitle(chip);
  return first.label.trim() + (others.length ? ` +${others.length}` : '');
};

/** The filters after a choice on a widget. */
export const withChange = (change: FilterChange, filters: FilterParams): FilterParams => {
  const { constants } = getFilterConfig(filters.serviceName, filters.isFlatmates);
  return handlerCombinedFilterState(change, filters, {}, constants).filterConfig;
};

/** The filters without what a chip stands for. */
export const withoutChip = (chip: ChipFilter, filters: FilterParams): FilterParams => {
  if (isDirectFilter(chip)) return DIRECT_CHIPS[chip].isOn(filters) ? withPressed(chip, filters) : filters;
  const field = fieldOf(chip);
  if (!field) return filters;
  const { constants, initialState } = getFilterConfig(filters.serviceName, filters.isFlatmates);
  if (isListFilter(field)) {
    // Amenities are fields of their own.
    const flags = chosenOptions(field, filters, constants).flatMap(({ key }) =>
      field === 'amenities' && typeof key === 'string' ? [[key, null] as const] : [],
    );
    const cleared = withChange({ name: LIST_FILTERS[field].change, selectedIds: [] }, filters);
    return { ...cleared, ...Object.fromEntries(flags) };
  }
  if (isRange(field)) return withChange({ name: field, value: constants[RANGES[field]] }, filters);
  return { ...filters, [field]: initialState[field as keyof FilterParams] };
};
