/*
 * Keeps a quick filter and the rest of a listing filter from contradicting each other. A table
 * holds, for a quick filter, one rule per field, and the checks look up the rules of the one that
 * is on. After a change only the changed field is tested; a whole new filter is tested against
 * every rule.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingFiltersRevamp } from '../ListingFilters';
import {
  QUICK_FILTERS_LISTINGS,
  SORT_DEFAULT_KEY,
  SORT_DEFAULT_ORDER,
  SORT_LQS_KEY,
  SORT_LQS_ORDER,
} from './listingFilterVocabulary';

const { RESIDENTIAL_LC, SERVICE_BUY, SERVICE_RENT, LISTING_TYPE_ACTIVE, LISTING_TYPE_PENDING } =
  SELLER_CONSTANTS;

type Filters = Partial<ListingFiltersRevamp>;

interface Rule {
  /** What satisfies it. */
  readonly required: unknown;
  /**
   * True when the filter agrees with the rule.
   */
  readonly validator: (filters: Filters) => boolean;
}

/**
 * One match is enough, and a missing list has none.
 */
const holdsOneOf = (list: readonly string[] | undefined, wanted: readonly string[]): boolean =>
  wanted.some((value) => list?.includes(value));

const SERVICES = [SERVICE_BUY, SERVICE_RENT];
const STATUSES = [LISTING_TYPE_ACTIVE, LISTING_TYPE_PENDING];

/** What the rest of the filter must say as long as a quick filter is on. */
export const FILTER_DEPENDENCIES: Readonly<
  Record<string, { readonly validators?: Readonly<Record<string, Rule>> }>
> = {
  [QUICK_FILTERS_LISTINGS.LOW_LQS]: {
    validators: {
      sector: { required: [RESIDENTIAL_LC], validator: ({ sector }) => sector === RESIDENTIAL_LC },
      serviceTypes: {
        required: SERVICES,
        // Further services beside these two don't break the rule.
        validator: ({ serviceTypes }) => holdsOneOf(serviceTypes, SERVICES),
      },
      status: { required: STATUSES, validator: ({ status }) => holdsOneOf(status, STATUSES) },
      sort: {
        required: { by: SORT_LQS_KEY, order: SORT_LQS_ORDER },
        validator: ({ sort }) => sort?.by === SORT_LQS_KEY && sort.order === SORT_LQS_ORDER,
      },
    },
  },
};

/**
 * A quick filter without rules, or none at all, gives an empty table, so nothing can contradict
 * it.
 */
const rulesOf = ({ quickFilter }: Filters): Readonly<Record<string, Rule>> =>
  FILTER_DEPENDENCIES[quickFilter ?? '']?.validators ?? {};

export const doesChangedFieldBreakDependencies = (filters: Filters, field: string): boolean => {
  // A field without a rule, such as `bhk`, can't break anything.
  const rule = rulesOf(filters)[field];
  return rule ? !rule.validator(filters) : false;
};

export const isCurrentQuickFilterInvalid = (filters: Filters): boolean =>
  Object.values(rulesOf(filters)).some(({ validator }) => !validator(filters));

/** A quick filter goes off when a change, or a whole new filter, contradicts it. Who has chosen an order keeps it. */
export const validateAndCorrectFilters = (
  filters: ListingFiltersRevamp,
  changedField = '',
): ListingFiltersRevamp => {
  // An empty field name stands for a whole new filter.
  const isBroken = changedField
    ? doesChangedFieldBreakDependencies(filters, changedField)
    : isCurrentQuickFilterInvalid(filters);
  if (!isBroken) return filters;
  // The old order belonged to the quick filter and goes with it, unless the order is what was
  // changed. The field that broke the rule keeps its new value.
  const sort = changedField === 'sort' ? filters.sort : { by: SORT_DEFAULT_KEY, order: SORT_DEFAULT_ORDER };
  return { ...filters, quickFilter: QUICK_FILTERS_LISTINGS.ALL, sort };
};
