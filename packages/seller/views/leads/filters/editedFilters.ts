/*
 * Works out the filters that the filter screen starts from, resets to and compares, without
 * changing state. The applied filter and the price bounds are read from the store by source, and
 * pricesWithin picks the service's own pair from the bounds. That pair then goes into
 * resetFilters, whose result differ compares with the edits to tell whether there is anything to
 * reset.
 */
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { defaultLeadsFilterOf, defaultListingsFilterOf } from '../../listings/filters/defaultFilters';
import { FilterSelectors, getFilters, getLeadsFilters } from '../../listings/filters/filters';
import type { AnyFilters, PriceBounds } from '../../listings/filters/getFiltersArray';
import type { ListingService } from '../../listings/listingKeys';
import type { Prices } from '../../shared/BudgetSlider';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { defaultValuesLeads } from '../../listings/filters/defaultFilters';
import type { LeadFiltersRoutes } from './leadFiltersRoutes';

const { FILTERS_SOURCE_LEADS, SERVICE_BUY, SERVICE_PG } = SELLER_CONSTANTS;

export type FiltersTarget = LeadFiltersRoutes['FILTERS'];

/** The filter that is in force, or that of everything if another service's is stored. */
export const getAppliedFilters = (state: SellerState, { source, service }: FiltersTarget): AnyFilters => {
  const isOfLeads = source === FILTERS_SOURCE_LEADS;
  const stored = isOfLeads ? getLeadsFilters(state) : FilterSelectors.getListingFilters(state);
  if (stored.service === service) return stored as AnyFilters;
  return (isOfLeads ? defaultLeadsFilterOf : defaultListingsFilterOf)(service) as AnyFilters;
};

/**
 * Bounds for leads may be absent from the store, in which case the fixed defaults stand in, so
 * callers get a full set for leads.
 */
export const getPriceBounds = (state: SellerState, { source }: FiltersTarget): PriceBounds =>
  source === FILTERS_SOURCE_LEADS
    ? (getFilters(state).defaultValuesLeads ?? defaultValuesLeads)
    : FilterSelectors.getDefaultValuesListings(state);

/** Between which prices the filter of a service chooses. */
export const pricesWithin = (bounds: PriceBounds, service: ListingService): Prices => {
  // The bounds hold one pair for each kind of service. Whatever is neither buy nor PG gets the
  // rent pair.
  if (service === SERVICE_BUY) return { minPrice: bounds.minPriceBuy, maxPrice: bounds.maxPriceBuy };
  return service === SERVICE_PG
    ? { minPrice: bounds.minPricePg, maxPrice: bounds.maxPricePg }
    : { minPrice: bounds.minPriceRent, maxPrice: bounds.maxPriceRent };
};

/**
 * Listing fields with nothing chosen. For images and promoted that is null, because false is a
 * choice of its own there; for the plain switches false means off.
 */
const ANY_LISTING: AnyFilters = {
  verification: [],
  shorts: [],
  zireruzi: false,
  certified: false,
  TEPro: false,
  unboosted: false,
  images: null,
  promoted: null,
};

/** Takes back all that the screen lets one choose. The tags over the list aren't its own. */
export const resetFilters = (
  filters: AnyFilters,
  { source, service }: FiltersTarget,
  prices: Prices,
): AnyFilters => {
  const isOfLeads = source === FILTERS_SOURCE_LEADS;
  // Fields that are reset for PG only: the date range for leads, occupancy and gender for
  // listings.
  const ofPg: AnyFilters = isOfLeads ? { dateRange: {} } : { occupancy: [], gender: [] };
  // The spread of the old filters comes first, so fields not named below, such as the service, are
  // kept, and what follows overrides the rest. Prices go back to the full range rather than to
  // nothing.
  return {
    ...filters,
    localities: [],
    subBrokers: [],
    projects: [],
    property: [],
    bhk: [],
    propertyType: [],
    ...prices,
    ...(!isOfLeads && ANY_LISTING),
    ...(service === SERVICE_PG && ofPg),
  };
};

/**
 * Brings a choice to text so that lists and objects compare by content. Empty values and false
 * give the same empty text, so a switch that is off equals one never set. Order counts: [1, 2] and
 * [2, 1] are different. differ handles images and promoted apart from this, since false there
 * isn't the same as null.
 */
const says = (choice: unknown): string => (isEmpty(choice) || choice === false ? '' : JSON.stringify(choice));

/** Whether two filters narrow by different things. What is absent narrows like what is empty. */
export const differ = (one: AnyFilters, other: AnyFilters): boolean =>
  (Object.keys({ ...one, ...other }) as (keyof AnyFilters)[]).some((name) =>
    name === 'images' || name === 'promoted'
      ? (one[name] ?? null) !== (other[name] ?? null)
      : says(one[name]) !== says(other[name]),
  );
