/*
 * Builds the query suffixes that narrow a seller's enquiries, for all services at once or for a
 * single one. Small helpers turn dates, team members and budgets into pairs of name and value, and
 * leave a value undefined or empty where nothing was chosen. suffixOf then drops those pairs and
 * encodes the rest, so the helpers needn't care about missing choices. A separate check tells
 * whether any filter is applied.
 */
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { DateSpan, LeadFilters, LeadFiltersRevamp, SubBrokerChoice } from '../ListingFilters';
import { getMappedIdsFromName } from '../propertyMaps/mappings';
import { priceRangeOf } from './defaultFilters';

type Parameter = readonly [name: string, value: unknown];

/** Goes behind a query: "&name=value" for each that has a value. */
const suffixOf = (parameters: readonly Parameter[]): string =>
  parameters
    .filter(([, value]) => !isEmpty(value))
    .map(([name, value]) => `&${name}=${[value].flat().map(String).map(encodeURIComponent).join(',')}`)
    .join('');

/**
 * Filter times are in milliseconds and the query wants seconds. By default 1400 becomes 1 and 9600
 * becomes 10; a missing time stays undefined, so that suffixOf drops it.
 */
const seconds = (time: number | undefined, round = Math.round): number | undefined =>
  time === undefined ? undefined : round(time / 1000);

/**
 * A missing span yields two undefined values, and so no parameters. The second argument renames
 * the pair for ranges that aren't the enquiry's own date.
 */
const spanOf = (
  { startDate, endDate }: DateSpan = {},
  [start, end]: readonly [string, string] = ['start_date', 'end_date'],
): readonly Parameter[] => [
  [start, seconds(startDate)],
  [end, seconds(endDate)],
];

const teamOf = (subBrokers: readonly SubBrokerChoice[] = []): Parameter => [
  'seller_profile_uuids',
  subBrokers.map(({ profile_uuid: uuid }) => uuid),
];

/**
 * Both ends must be there and in order, or nothing is sent, not even the status; equal ends pass.
 * Seconds are cut off here rather than rounded, so 1900 and 9600 become 1 and 9.
 */
const newOnesOf = ([start, end]: readonly number[] = []): readonly Parameter[] =>
  start === undefined || end === undefined || start > end
    ? []
    : [
        ['start_date', seconds(start, Math.floor)],
        ['end_date', seconds(end, Math.floor)],
        ['lead_seller_status_ids', 1],
      ];

/** Who is to be called again is in one of these. */
const FOLLOWED_UP = [2, 3, 4];

/** A price is asked for if it lies within the limits: at -1 each least price does, and no greatest one. */
interface BudgetLimits {
  readonly minPrice: number;
  readonly maxPrice: number;
}

/**
 * A missing price counts as -1, which means no choice. The comparisons are strict: with limits of
 * 100 and 900, a range of 100 to 800 sends only max_price=800.
 */
const budgetOf = (
  { minPrice = -1, maxPrice = -1 }: Partial<BudgetLimits>,
  limits: BudgetLimits,
): readonly Parameter[] => [
  ['min_price', minPrice !== -1 && minPrice > limits.minPrice ? minPrice : undefined],
  ['max_price', maxPrice !== -1 && maxPrice < limits.maxPrice ? maxPrice : undefined],
];

/** For the enquiries of all services at once. */
export const getLeadsFilterParamsRevamp = (
  filters: Partial<LeadFiltersRevamp>,
  categoryId: string,
  limits: BudgetLimits,
): string => {
  const { bhk = [], projects = [], localities = [], status, followUpRange } = filters;
  const isCommercial = categoryId === PROPERTY_CATEGORY_TYPES.COMMERCIAL.id;
  // A chosen status wins over FOLLOWED_UP, which only steps in when there is a follow-up range and
  // no status: status [5] sends 5, no status sends 2,3,4. The order of the pairs is their order in
  // the query.
  return suffixOf([
    ['apartment_type_id', getMappedIdsFromName(bhk)],
    ['service_object_id', filters.propertyId],
    ['project_id', isCommercial ? [] : projects.map(({ profile_uuid: uuid }) => uuid)],
    ['locality_uuid', localities.map(({ locality }) => locality)],
    ...budgetOf(filters, limits),
    teamOf(filters.subBrokers),
    ...spanOf(filters.dateRange),
    ...spanOf(followUpRange, ['follow_up_date_min', 'follow_up_date_max']),
    ...spanOf(filters.quickFilter),
    ...newOnesOf(filters.isNewFilterSelected),
    ['property_type_id', filters.propertyType],
    ['sale_type', filters.property],
    ['lead_seller_status_ids', isEmpty(status) && !isEmpty(followUpRange) ? FOLLOWED_UP : status],
  ]);
};

/** For the enquiries of one service. Only homes have rooms, and only commercial property has these kinds. */
export const getLeadsFilterParams = (filters: Partial<LeadFilters> = {}, isCommercial = false): string => {
  // The limits come from the service's own price range, so a price at either end of it isn't sent.
  const { min, max } = priceRangeOf(filters.service);
  return suffixOf([
    ['apartment_type_id', isCommercial ? [] : getMappedIdsFromName(filters.bhk ?? [])],
    ['project_id', filters.projects?.map(({ profile_uuid: uuid }) => uuid)],
    ['locality_uuid', filters.localities],
    ...budgetOf(filters, { minPrice: min, maxPrice: max }),
    teamOf(filters.subBrokers),
    ...spanOf(filters.dateRange),
    ['property_type_id', isCommercial ? filters.propertyType : []],
    ['sale_type', filters.property],
  ]);
};

/** The date and the new ones that the leads' own chips choose don't count. */
export const isAnyFilterAppliedRevamp = (filters: Partial<LeadFiltersRevamp> = {}): boolean =>
  [
    filters.bhk,
    filters.propertyId,
    filters.localities,
    filters.property,
    filters.subBrokers,
    filters.dateRange,
    filters.projects,
    filters.propertyType,
    filters.status,
    filters.followUpRange,
  ].some((choice) => !isEmpty(choice)) ||
  [filters.minPrice, filters.maxPrice].some((price = -1) => price !== -1);
