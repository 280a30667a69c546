/*
 * Gives localities, sub-brokers and projects one common shape, so that a section or a picker need
 * not know how the filter stores them. `pickedIn` selects the reader, which turns options and
 * chosen values into picks with an id and a name. `toggled` and `without` change nothing
 * themselves: they return a new value for a single field, worked out from the filters that were
 * passed in.
 */
import type { AnyFilters } from '../../listings/filters/getFiltersArray';
import type { FilterPick } from '../../shared/SearchSelectList';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { PickerName } from './filterEvents';
import type { FilterOptions } from './useFilterOptions';

const {
  ADD_LOCALITIES,
  FILTERS_TITLE,
  SEARCH_LOCALITY_PLACEHOLDER,
  SEARCH_PROJECT_PLACEHOLDER,
  SEARCH_SUB_BROKER_PLACEHOLDER,
} = SELLER_CONSTANTS;

export const PICKER_TEXTS: Readonly<Record<PickerName, { title: string; searchPlaceholder: string }>> = {
  localities: { title: ADD_LOCALITIES, searchPlaceholder: SEARCH_LOCALITY_PLACEHOLDER },
  subBrokers: { title: FILTERS_TITLE, searchPlaceholder: SEARCH_SUB_BROKER_PLACEHOLDER },
  projects: { title: FILTERS_TITLE, searchPlaceholder: SEARCH_PROJECT_PLACEHOLDER },
};

interface Picked {
  /** All that can be picked. */
  readonly picks: readonly FilterPick[];
  /** What the filter has of them, in its order. */
  readonly picked: readonly FilterPick[];
  readonly selected: readonly string[];
  readonly toggled: (id: string) => AnyFilters;
  readonly without: (id: string) => AnyFilters;
}

const namePlaces = ({ localities }: FilterOptions): FilterPick[] =>
  localities.map(({ locality: id, localityName: name }) => ({ id, name }));

/**
 * A chosen id that is not among the options is missing from `picked`, as there is no name to show,
 * but stays in `selected`. With `['a', 'x']` chosen and only `a` offered, `picked` has one entry
 * and `selected` two.
 */
const placesIn = ({ localities: selected = [] }: AnyFilters, options: FilterOptions): Picked => {
  const picks = namePlaces(options);
  const without = (id: string): AnyFilters => ({ localities: selected.filter((one) => one !== id) });
  return {
    picks,
    picked: selected.flatMap((id) => picks.find((pick) => pick.id === id) ?? []),
    selected,
    // With `['a', 'b']` chosen, toggling `a` gives `['b']`, and toggling `c` gives `['a', 'b',
    // 'c']`.
    toggled: (id) => (selected.includes(id) ? without(id) : { localities: [...selected, id] }),
    without,
  };
};

type Profile = FilterOptions['subBrokers'][number];

const nameProfiles = (profiles: readonly Profile[]): FilterPick[] =>
  profiles.map(({ profile_uuid: id, name = '', count }) => ({ id, name, count }));

/**
 * `field` is both the name of the picker and the key in the filter and in the options, so these
 * names have to stay the same.
 */
const profilesIn = (
  field: 'subBrokers' | 'projects',
  { [field]: chosen = [] }: AnyFilters,
  { [field]: all }: FilterOptions,
): Picked => {
  const selected = chosen.map(({ profile_uuid: id }) => id);
  const without = (id: string): AnyFilters => ({
    [field]: chosen.filter(({ profile_uuid: other }) => other !== id),
  });
  // The filter needs the whole record, so it is looked up among the options. An id that is not
  // there adds nothing.
  const added = (id: string): AnyFilters => ({
    [field]: [...chosen, ...all.filter(({ profile_uuid: other }) => other === id)],
  });
  // `picked` is read from the chosen records and not from the options, so a choice keeps its name
  // even when the options do not have it.
  return {
    picks: nameProfiles(all),
    picked: nameProfiles(chosen),
    selected,
    toggled: (id) => (selected.includes(id) ? without(id) : added(id)),
    without,
  };
};

/** A filter has places by their ids, and people and projects as records. */
export const pickedIn = (picker: PickerName, filters: AnyFilters, options: FilterOptions): Picked =>
  picker === 'localities' ? placesIn(filters, options) : profilesIn(picker, filters, options);
