/*
 * Builds the starting values of the listing and enquiry filters, together with the price limits
 * that they share. Common fields are spread in first and then overridden, so the order inside each
 * object matters. The objects are made once, when the module loads, and are handed out without
 * copying. Code that changes a filter therefore has to make a new object, or the defaults change
 * for everybody.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { LeadFilters, LeadFiltersRevamp, ListingFilters, ListingFiltersRevamp } from '../ListingFilters';
import type { ListingService } from '../listingKeys';
import { QUICK_FILTERS_LISTINGS, SORT_DEFAULT_KEY, SORT_DEFAULT_ORDER } from './listingFilterVocabulary';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG, RESIDENTIAL_LC } = SELLER_CONSTANTS;

export interface PriceRange {
  readonly min: number;
  readonly max: number;
}

/** Between which prices a filter chooses, in rupees. Either end means: no limit. */
export const BUY_PRICE_RANGE: PriceRange = { min: 0, max: 100_000_000 };
export const RENT_PRICE_RANGE: PriceRange = { min: 0, max: 500_000 };
export const PG_PRICE_RANGE: PriceRange = { min: 0, max: 50_000 };
/**
 * The same objects as for listings, so a change to those limits applies to enquiries too.
 */
export const FILTER_PRICE_LEADS_BUY = BUY_PRICE_RANGE;
export const FILTER_PRICE_LEADS_RENT = RENT_PRICE_RANGE;

const LISTING_PRICES = {
  [SERVICE_BUY]: BUY_PRICE_RANGE,
  [SERVICE_RENT]: RENT_PRICE_RANGE,
  [SERVICE_PG]: PG_PRICE_RANGE,
} as const;

/**
 * Also narrows the type, which is what lets priceRangeOf index the table of prices.
 */
export const isListingService = (service: string | undefined): service is ListingService =>
  service === SERVICE_BUY || service === SERVICE_RENT || service === SERVICE_PG;

/** Of a service that isn’t known: as for PGs. */
export const priceRangeOf = (service: string | undefined): PriceRange =>
  isListingService(service) ? LISTING_PRICES[service] : PG_PRICE_RANGE;

/**
 * Renames a range’s ends to the fields of a filter: for rent, { minPrice: 0, maxPrice: 500_000 }.
 */
const pricesOf = (service: ListingService): { minPrice: number; maxPrice: number } => ({
  minPrice: LISTING_PRICES[service].min,
  maxPrice: LISTING_PRICES[service].max,
});

/**
 * Spreading copies only the top level, so the defaults built from this share its empty arrays; `as
 * const` forbids changing them in types only. isUcProperty and brevilo are absent because they are
 * booleans in one kind of filter and lists in the other.
 */
const ANY_LISTING = {
  bhk: [],
  property: [],
  buyTags: [],
  rentTags: [],
  pgTags: [],
  verification: [],
  zireruzi: false,
  certified: false,
  unboosted: false,
  images: null,
  promoted: null,
  shorts: [],
  subBrokers: [],
  projects: [],
  gender: [],
  occupancy: [],
  furnishing: [],
  transactions: [],
  listingIds: [],
  serviceTypes: [],
  status: [],
  quickFilter: QUICK_FILTERS_LISTINGS.ALL,
  sector: RESIDENTIAL_LC,
  localities: [],
} as const;

/**
 * The service’s own limits are its starting prices, so a fresh filter spans the whole range.
 */
const listingsOf = (service: ListingService): ListingFilters => ({
  ...ANY_LISTING,
  ...pricesOf(service),
  service,
  isUcProperty: false,
  brevilo: false,
});

/** All listings of a service, in whatever status. */
export const defaultListingsFilterBuy = listingsOf(SERVICE_BUY);
export const defaultListingsFilterRent = listingsOf(SERVICE_RENT);
export const defaultListingsFilterPg = listingsOf(SERVICE_PG);

/** Of a service that isn’t known: for PGs. */
export const defaultListingsFilterOf = (service: string | undefined): ListingFilters => {
  // Anything but buying and renting, undefined included, ends up with the PG filter.
  if (service === SERVICE_BUY) return defaultListingsFilterBuy;
  return service === SERVICE_RENT ? defaultListingsFilterRent : defaultListingsFilterPg;
};

const leadsOf = (service: ListingService): LeadFilters => ({
  localities: [],
  bhk: [],
  property: [],
  ...pricesOf(service),
  service,
  subBrokers: [],
  dateRange: {},
  projects: [],
});

/** All enquiries about a service’s listings. */
export const defaultLeadsFilterBuy = leadsOf(SERVICE_BUY);
export const defaultLeadsFilterRent = leadsOf(SERVICE_RENT);
export const defaultLeadsFilterPg = leadsOf(SERVICE_PG);

/**
 * Returns the shared object, not a copy. Unlike the lookup for listings it has no fallback, and
 * relies on its argument being one of the three services.
 */
export const defaultLeadsFilterOf = (service: ListingService): LeadFilters =>
  ({ buy: defaultLeadsFilterBuy, rent: defaultLeadsFilterRent, pg: defaultLeadsFilterPg })[service];

/**
 * One array, shared by the tags of all three services.
 */
const ACTIVE = [SELLER_CONSTANTS.LISTING_FILTER_ACTIVE];

/** What the tab begins with: what is live. */
export const initialListingFilters: ListingFilters = {
  ...defaultListingsFilterBuy,
  buyTags: ACTIVE,
  rentTags: ACTIVE,
  pgTags: ACTIVE,
};

/**
 * The tags have to follow the spread, which would otherwise empty them. Both prices are -1, below
 * any of the ranges above, instead of a range’s own ends. serviceTypes stays empty although
 * `service` is set, and the filter screen takes an empty list as all services.
 */
export const defaultListingRevamp: ListingFiltersRevamp = {
  ...ANY_LISTING,
  service: SERVICE_BUY,
  buyTags: ACTIVE,
  rentTags: ACTIVE,
  pgTags: ACTIVE,
  minPrice: -1,
  maxPrice: -1,
  propertyId: [],
  propertyTypeId: [],
  boostedAs: [],
  isUcProperty: [],
  brevilo: [],
  statusId: [],
  sort: { by: SORT_DEFAULT_KEY, order: SORT_DEFAULT_ORDER },
  archivedListing: false,
};

/**
 * Begins with the enquiries about sales, but replaces their price limits with -1. The fields after
 * the spread win.
 */
export const defaultLeadsFilterRevamp: LeadFiltersRevamp = {
  ...defaultLeadsFilterBuy,
  propertyId: '',
  localities: [],
  minPrice: -1,
  maxPrice: -1,
  followUpRange: {},
  propertyType: [],
  status: [],
  quickFilter: {},
  isNewFilterSelected: [],
};

/** With the limits between which a budget can be chosen, until the back end has told others. */
export const defaultValuesLeadsRevamp: LeadFiltersRevamp = {
  ...defaultLeadsFilterRevamp,
  ...pricesOf(SERVICE_BUY),
};

/**
 * PG limits aren’t parameters, so they are the same for enquiries and listings.
 */
const boundsOf = (buy: PriceRange, rent: PriceRange) => ({
  minPriceBuy: buy.min,
  maxPriceBuy: buy.max,
  minPriceRent: rent.min,
  maxPriceRent: rent.max,
  minPricePg: PG_PRICE_RANGE.min,
  maxPricePg: PG_PRICE_RANGE.max,
});

/** The ends of the price sliders … */
export const defaultValuesLeads = boundsOf(FILTER_PRICE_LEADS_BUY, FILTER_PRICE_LEADS_RENT);
/** … and which marks the seller can have, and so look for. */
export const defaultValuesListings = {
  ...boundsOf(BUY_PRICE_RANGE, RENT_PRICE_RANGE),
  minPriceAssistListing: 0,
  maxPriceAssistListing: 200_000,
  showZireruziFilter: false,
  showCertifiedFilter: false,
  showTEProFilter: false,
};

/** With these there is nothing to reset: what the tab itself chooses isn’t counted. */
const { service: _service, buyTags: _buyTags, rentTags: _rentTags, ...untouched } = initialListingFilters;
/**
 * The prices in it are those for buying, since the initial filter is built on that service.
 */
export const defaultFiltersListings: Omit<ListingFilters, 'service' | 'buyTags' | 'rentTags'> = untouched;
const { service: _leadService, ...untouchedLeads } = defaultLeadsFilterBuy;
export const defaultFiltersLeads: Omit<LeadFilters, 'service'> = untouchedLeads;
