/*
 * Picks the filter widgets for a search, split into basic and advanced ones. filterSetOf goes from
 * the service and the caller's flags to one of the constant sets, and showAdvanceFilter asks it
 * without flags whether the advanced list has anything in it. isPlotSearch is separate: it reads
 * the property types in the filters.
 */
import { SERVICE_TYPE } from '../../../shared/constants/vocabulary';
import type { FilterParams } from '../FilterParams';

/** The widgets of the filter panel, by name. */
export type FilterName =
  | 'added_in'
  | 'age'
  | 'amenities'
  | 'apartment'
  | 'available_in'
  | 'bathrooms'
  | 'budget'
  | 'built_up_area'
  | 'facing'
  | 'furnishing'
  | 'gender_ids'
  | 'image'
  | 'is_verified'
  | 'lease_type'
  | 'plot_amenities'
  | 'possession'
  | 'power_backup'
  | 'pre_leased'
  | 'prop_by'
  | 'property'
  | 'property_details'
  | 'radius'
  | 'rera'
  | 'roi'
  | 'room_type'
  | 'type';

interface FilterSet {
  /** What everybody is asked first. */
  basic: readonly FilterName[];
  advanced: readonly FilterName[];
}

/**
 * For services without filters here; empty lists spare the caller a null check.
 */
const NONE: FilterSet = { basic: [], advanced: [] };

/**
 * The satisfies check rejects a widget name that FilterName lacks, yet keeps the keys exact, so
 * SETS.plot is known to exist.
 */
const SETS = {
  buy: {
    basic: ['property', 'apartment', 'budget', 'radius'],
    advanced: [
      'type',
      'possession',
      'prop_by',
      'built_up_area',
      'bathrooms',
      'amenities',
      'age',
      'facing',
      'added_in',
      'rera',
      'image',
      'is_verified',
    ],
  },
  plot: {
    basic: ['property', 'budget', 'radius'],
    advanced: [
      'built_up_area',
      'prop_by',
      'property_details',
      'plot_amenities',
      'facing',
      'added_in',
      'rera',
      'image',
      'is_verified',
    ],
  },
  buyCommercial: {
    basic: ['property', 'budget', 'radius'],
    advanced: ['built_up_area', 'roi', 'pre_leased', 'possession', 'prop_by', 'added_in', 'image'],
  },
  rent: {
    basic: ['property', 'apartment', 'budget', 'radius'],
    advanced: [
      'furnishing',
      'lease_type',
      'available_in',
      'prop_by',
      'built_up_area',
      'bathrooms',
      'amenities',
      'power_backup',
      'age',
      'facing',
      'added_in',
      'image',
      'is_verified',
    ],
  },
  rentCommercial: {
    basic: ['property', 'budget', 'radius'],
    advanced: ['built_up_area', 'prop_by', 'added_in', 'image'],
  },
  flatmates: {
    basic: ['gender_ids', 'room_type', 'budget'],
    advanced: ['apartment', 'property', 'furnishing', 'amenities'],
  },
} satisfies Record<string, FilterSet>;

/** The property types of a search for plots. */
export const PLOTS: readonly number[] = [15];

/** Whether plots are looked for, and nothing else. */
export const isPlotSearch = ({ property }: FilterParams): boolean =>
  property?.length === 1 && property[0] === PLOTS[0];

/**
 * Whether the search is commercial or for plots comes from the second argument and is not read
 * from the filters, so the caller has to work it out, for instance with isPlotSearch.
 */
export const filterSetOf = (
  { serviceName = SERVICE_TYPE.BUY_LC, isFlatmates }: FilterParams,
  { isCommercial = false, isPlot = false },
): FilterSet => {
  // The flatmate flag wins over the service and over both options.
  if (isFlatmates) return SETS.flatmates;
  // Renting has no set for plots, so isPlot changes nothing here.
  if (serviceName === SERVICE_TYPE.RENT_LC) return isCommercial ? SETS.rentCommercial : SETS.rent;
  if (serviceName !== SERVICE_TYPE.BUY_LC) return NONE;
  // Commercial comes before plots, so with both flags set the result is buyCommercial.
  if (isCommercial) return SETS.buyCommercial;
  return isPlot ? SETS.plot : SETS.buy;
};

/** Whether a form for this service has more filters than it shows at first. */
export const showAdvanceFilter = (serviceName?: string | null): boolean =>
  filterSetOf({ serviceName: serviceName ?? '' }, {}).advanced.length > 0;
