/*
 * Decides which chips go over the search results and in what order, and holds the budget buckets
 * and the radius limits. filterKeyMap ties each chip to its option list, and inlineFiltersOf picks
 * one of the constant rows from the service and the flags in the filters.
 */
import { SERVICE_TYPE } from '../../../shared/constants/vocabulary';
import type { FilterOption } from '../filterDefinitions';
import type { FilterParams } from '../FilterParams';
import { isPlotSearch } from './filterSets';

/** The option list of each group of inline filters. */
export const filterKeyMap = {
  Bhk: 'apartment',
  Price_Range: 'budget',
  Property_Type: 'property',
  Area: 'area',
  Possession: 'possession',
  Sale_Type: 'type',
  Listed_By: 'prop_by',
  Furnishing_Type: 'furnishing',
  Amenities: 'amenities',
  Age_Of_Property: 'age',
  Bathrooms: 'bathrooms',
  Facing: 'facing',
  Lease_Type: 'lease_type',
  Added: 'added_in',
  Availability: 'available_in',
  Power_Backup: 'power_backup',
  Image: 'image',
  gender_ids: 'gender_ids',
  Plot: 'plot',
  Project: 'Project',
  property_details: 'property_details',
  room_type: 'room_type',
  Amenities_New: 'amenities',
  sort_key: 'sort',
  Roi: 'roi',
  pre_leased: 'pre_leased',
  Radius: 'radius',
} as const;

/**
 * Taken from the keys of the map, so a chip needs an entry there before a row can list it.
 */
export type InlineFilter = keyof typeof filterKeyMap;

export const buyInlineFilters: readonly InlineFilter[] = [
  'Bhk',
  'Price_Range',
  'Property_Type',
  'Image',
  'Area',
  'Possession',
  'Listed_By',
  'Sale_Type',
];
/** A plot has neither rooms nor a builder to wait for. */
const plotInlineFilters: readonly InlineFilter[] = [
  'Price_Range',
  'Property_Type',
  'Image',
  'Area',
  'Listed_By',
];
export const rentInlineFilters: readonly InlineFilter[] = [
  'Bhk',
  'Price_Range',
  'Listed_By',
  'Image',
  'Property_Type',
  'Furnishing_Type',
  'Area',
];
export const buyCommInlineFilters: readonly InlineFilter[] = [
  'Price_Range',
  'Property_Type',
  'Area',
  'Possession',
  'Listed_By',
];
export const rentCommInlineFilters: readonly InlineFilter[] = [
  'Price_Range',
  'Property_Type',
  'Area',
  'Listed_By',
];
const pgInlineFilters: readonly InlineFilter[] = ['gender_ids', 'room_type', 'Price_Range'];
const flatmateInlineFilters: readonly InlineFilter[] = [
  'gender_ids',
  'room_type',
  'Price_Range',
  'Bhk',
  'Property_Type',
  'Furnishing_Type',
];

/** The chips over the homes of a search. */
export const inlineFiltersOf = (filters: FilterParams): readonly InlineFilter[] => {
  // A missing service counts as buying.
  const { serviceName = SERVICE_TYPE.BUY_LC, isFlatmates, isCommercial } = filters;
  // Tested before the service, so the flatmate row wins whatever the service is.
  if (isFlatmates) return flatmateInlineFilters;
  if (serviceName === SERVICE_TYPE.BUY_LC) {
    // Asked before the plot test: a commercial search with 15 as its only property type still gets
    // the commercial row.
    if (isCommercial) return buyCommInlineFilters;
    return isPlotSearch(filters) ? plotInlineFilters : buyInlineFilters;
  }
  if (serviceName === SERVICE_TYPE.RENT_LC) return isCommercial ? rentCommInlineFilters : rentInlineFilters;
  // Reached by each service that is neither buying nor renting.
  return pgInlineFilters;
};

/**
 * Keys are positions counted from 1, so a row put in the middle shifts the keys after it. The
 * sixth buy row gets key 6 and value [20_000_000, null], where null leaves the top open.
 */
const buckets = (...rows: readonly (readonly [string, number, number | null])[]): readonly FilterOption[] =>
  rows.map(([label, low, high], index) => ({ key: index + 1, label, value: [low, high] }));

/**
 * In rupees, with 1 L as 100,000 and 1 Cr as 10,000,000, so ₹75L is 7_500_000. Neighbouring rows
 * share their boundary number.
 */
export const buyBudgetBuckets = buckets(
  ['Under ₹50L', 0, 5_000_000],
  ['₹50L - ₹75L', 5_000_000, 7_500_000],
  ['₹75L - ₹1Cr', 7_500_000, 10_000_000],
  ['₹1Cr - ₹1.5Cr', 10_000_000, 15_000_000],
  ['₹1.5Cr - ₹2Cr', 15_000_000, 20_000_000],
  ['Above ₹2Cr', 20_000_000, null],
);
export const rentBudgetBuckets = buckets(
  ['Upto ₹10K', 0, 10_000],
  ['₹10K - ₹20K', 10_000, 20_000],
  ['₹20K - ₹30K', 20_000, 30_000],
  ['₹30K - ₹40K', 30_000, 40_000],
  ['₹40K - ₹50K', 40_000, 50_000],
  ['Above ₹50K', 50_000, null],
);

/** Metres */
export const defaultRadiusValue = 3000;
export const radiusMinMax = [1000, 10_000] as const;
/**
 * Counted from the minimum of 1000, steps of this size reach both the default, after two, and the
 * maximum, after nine.
 */
export const customStepRadiusValue = 1000;
