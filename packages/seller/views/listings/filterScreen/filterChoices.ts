/*
 * Derives from a search’s counts which filter options are worth offering, and from its price
 * ranges the limits of a budget. Each row of a table ties a section to the stored field, to the
 * name of its counts and to two readers, one for the key in the counts and one for the value in
 * the filter. choiceSections takes the rows of the filter’s sector, keeps the options that were
 * counted, merges those with one label and marks the selected ones. budgetRange works separately,
 * from the chosen services.
 */
import { fieldsOf, numberIn, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import {
  LISTING_FILTERS,
  LISTING_FILTERS_COMMERCIAL,
  LISTING_FILTERS_TITLE,
  type ListingFilterOption,
} from '../filters/listingFilterVocabulary';
import type { ListingFiltersRevamp } from '../ListingFilters';

type Value = string | number | boolean;
type Read = (option: ListingFilterOption) => Value;

const id: Read = (option) => option.id;
const label: Read = (option) => option.label;

interface ChoiceRow {
  /** Of the section, and of the change that is stored. */
  readonly title: string;
  readonly field: keyof ListingFiltersRevamp;
  /** Where the search counts how many listings have it. */
  readonly counted: string;
  readonly options: readonly ListingFilterOption[];
  /** What the search calls an option when it counts. */
  readonly keyOf: Read;
  /** What the filter has of it. */
  readonly valueOf: Read;
  readonly isRadio?: boolean;
  readonly hasIcons?: boolean;
  /** The sectors have kinds of their own. */
  readonly sector?: string;
}

const TITLES = LISTING_FILTERS_TITLE;
const { RESIDENTIAL_LC, COMMERCIAL_LC } = SELLER_CONSTANTS;
/**
 * A name that no section has gives an empty list. The section then has no choices and disappears
 * from the screen without an error.
 */
const optionsOf = (name: string): readonly ListingFilterOption[] =>
  LISTING_FILTERS.find((section) => section.label === name)?.options ?? [];

/**
 * Sections come out in this order. A title can occur twice with different sectors, so a title
 * alone doesn’t identify a row.
 */
const ROWS: readonly ChoiceRow[] = [
  {
    title: TITLES.BHK_TYPES,
    field: 'bhk',
    counted: 'apartment_type',
    options: optionsOf('BHK'),
    // Keys are compared exactly, so the label has to be brought into the case that the counts use.
    keyOf: (option) => option.label.toUpperCase(),
    valueOf: label,
    hasIcons: true,
  },
  {
    title: TITLES.PROPERTY_TYPE,
    field: 'property',
    counted: 'property_type',
    options: optionsOf(TITLES.PROPERTY_TYPE),
    keyOf: label,
    valueOf: label,
    sector: RESIDENTIAL_LC,
  },
  {
    title: TITLES.PROPERTY_TYPE,
    field: 'propertyTypeId',
    counted: 'property_type_ids',
    options: LISTING_FILTERS_COMMERCIAL.property_type_id,
    keyOf: id,
    valueOf: id,
    sector: COMMERCIAL_LC,
  },
  {
    title: TITLES.LISTING_STATUS,
    field: 'status',
    counted: 'status',
    options: optionsOf('Status'),
    // The id is put into lower case for the lookup only, 'INACTIVE' as 'inactive'; the filter
    // stores it unchanged.
    keyOf: (option) => String(option.id).toLowerCase(),
    valueOf: id,
  },
  {
    title: TITLES.PROMOTED,
    field: 'boostedAs',
    counted: 'boosted_as',
    options: optionsOf('Boosted'),
    keyOf: id,
    valueOf: id,
  },
  {
    title: TITLES.FURNISHING_STATUS,
    field: 'furnishing',
    counted: 'furnish_type',
    options: optionsOf('Furnishing'),
    keyOf: label,
    valueOf: id,
  },
  {
    title: TITLES.BREVILO,
    field: 'brevilo',
    counted: 'brevilo',
    options: optionsOf(TITLES.BREVILO),
    keyOf: (option) => option.label.toLowerCase(),
    valueOf: label,
    isRadio: true,
  },
  {
    title: TITLES.POSSESSION_STATUS,
    field: 'isUcProperty',
    counted: 'uc_status',
    options: optionsOf(TITLES.POSSESSION_STATUS),
    keyOf: label,
    valueOf: label,
    isRadio: true,
  },
  {
    title: TITLES.TRANSACTION_TYPE,
    field: 'transactions',
    counted: 'transaction_type',
    options: optionsOf(TITLES.TRANSACTION_TYPE),
    keyOf: label,
    valueOf: label,
    isRadio: true,
  },
  {
    title: TITLES.SHORTS_STATUS,
    field: 'shorts',
    counted: 'shorts_status',
    options: optionsOf(TITLES.SHORTS_STATUS),
    keyOf: id,
    valueOf: id,
    isRadio: true,
  },
  {
    title: TITLES.BOOSTED,
    field: 'promoted',
    counted: 'is_promoted_with_credits',
    options: optionsOf('Promoted'),
    keyOf: id,
    valueOf: id,
    isRadio: true,
  },
  {
    title: TITLES.OCCUPANCY,
    field: 'occupancy',
    counted: 'number_of_people',
    options: optionsOf(TITLES.OCCUPANCY),
    keyOf: id,
    // The filter stores this as text, although the counts may have a number. With a bucket for 2
    // and a filter of ['2'], the option is offered and also selected.
    valueOf: (option) => String(option.id),
  },
  {
    title: TITLES.GENDER,
    field: 'gender',
    counted: 'gender',
    options: optionsOf(TITLES.GENDER),
    // An option without a key is looked up as an empty text.
    keyOf: (option) => option.key ?? '',
    valueOf: id,
  },
];

/** What a section offers: one chip for all options that say the same. */
export interface Choice {
  readonly id: string;
  readonly label: string;
  /**
   * What the filter stores for this chip, with several values where options share its label.
   */
  readonly values: readonly Value[];
}

export interface ChoiceSection extends Pick<ChoiceRow, 'title' | 'isRadio' | 'hasIcons'> {
  readonly choices: readonly Choice[];
  /**
   * A subset of `choices`: a stored value whose options have no listings doesn’t appear here.
   */
  readonly selected: readonly Choice[];
}

/** Where no listing has any there may be no list. */
const rowsIn = (value: unknown): AnswerFields[] => (Array.isArray(value) ? value.map(fieldsOf) : []);

/** Of the search’s counts, those values that some listing has. The services write numbers as texts, too. */
const keysIn = (aggregation: unknown): Set<string> =>
  new Set(
    rowsIn(aggregation)
      .filter(({ doc_count: count }) => (numberIn(count) ?? 0) > 0)
      .map(({ key }) => String(key)),
  );

/**
 * Labels keep the order in which they first occur. Two options with the same label and the values
 * 1 and 2 become one choice with the id '1,2' and the values [1, 2].
 */
const mergeByLabel = (options: readonly ListingFilterOption[], valueOf: Read): Choice[] => {
  const labels = [...new Set(options.map((option) => option.label))];
  return labels.map((text) => {
    const values = options.filter((option) => option.label === text).map(valueOf);
    return { id: values.join(), label: text, values };
  });
};

const sectionOf = (
  row: ChoiceRow,
  aggregations: AnswerFields,
  filters: ListingFiltersRevamp,
): ChoiceSection => {
  const { title, field, counted, options, keyOf, valueOf, isRadio, hasIcons } = row;
  // These are texts, so the option’s key is turned into a text as well before it is looked up.
  const keys = keysIn(aggregations[counted]);
  const choices = mergeByLabel(
    options.filter((option) => keys.has(String(keyOf(option)))),
    valueOf,
  );
  const chosen = filters[field];
  // The comparison is strict: a number 2 doesn’t match a stored '2'. A row’s valueOf must
  // therefore give the same type that the filter holds.
  const holds = (value: Value): boolean => Array.isArray(chosen) && (chosen as Value[]).includes(value);
  // One stored value is enough to select a merged choice.
  return { title, isRadio, hasIcons, choices, selected: choices.filter(({ values }) => values.some(holds)) };
};

/** The sections that have something to choose. */
export const choiceSections = (aggregations: AnswerFields, filters: ListingFiltersRevamp): ChoiceSection[] =>
  ROWS.filter(({ sector = filters.sector }) => sector === filters.sector)
    .map((row) => sectionOf(row, aggregations, filters))
    .filter(({ choices }) => choices.length > 0);

export interface BudgetRange {
  readonly minBudget: number;
  readonly maxBudget: number;
  readonly step: number;
}

const SERVICES = ['buy', 'rent', 'pg'];

/** Between which prices the listings of the chosen services lie. Nothing, if nobody knows. */
export const budgetRange = (
  aggregations: AnswerFields,
  { serviceTypes }: Pick<ListingFiltersRevamp, 'serviceTypes'>,
): BudgetRange | undefined => {
  // An empty list of services means all three.
  const ranges = SERVICES.filter((service) => !serviceTypes.length || serviceTypes.includes(service)).flatMap(
    (service) => {
      const [range] = rowsIn(aggregations[`${service}_price_range`]);
      const { min_price: lowest, max_price: highest } = fieldsOf(range);
      const [min, max] = [numberIn(lowest), numberIn(highest)];
      // Compared with undefined, so that a price of 0 still counts. A service that lacks either
      // price adds no range.
      return min === undefined || max === undefined ? [] : [{ min, max }];
    },
  );
  // Without this, Math.max of an empty list would give -Infinity.
  if (!ranges.length) return undefined;
  // A lowest price of 0 is passed over while another service has a real one: 0 and 5000 give 5000.
  // If none is above 0, the range starts at 0.
  const lowest = ranges.map(({ min }) => min).filter((min) => min > 0);
  const minBudget = lowest.length ? Math.min(...lowest) : 0;
  const maxBudget = Math.max(...ranges.map(({ max }) => max));
  // A hundredth of the span: from 4,000,000 to 9,000,000 the step is 50,000. It is 0 when both
  // ends are equal.
  return { minBudget, maxBudget, step: (maxBudget - minBudget) / 100 };
};
