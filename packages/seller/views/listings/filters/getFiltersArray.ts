/*
 * Turns a set of filters into the names of those in use. getFiltersArray runs one test for each
 * name and keeps the names whose test holds; the price needs hasPrice, which compares it with the
 * bounds of the chosen service.
 */
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { LeadFilters, ListingFilters } from '../ListingFilters';
import type { defaultValuesLeads } from './defaultFilters';

const { PROPERTY_TYPE_COMM, SERVICE_BUY, SERVICE_RENT, SERVICE_PG } = SELLER_CONSTANTS;

/** Of leads or of listings. */
export type AnyFilters = Partial<ListingFilters & LeadFilters>;
export type PriceBounds = typeof defaultValuesLeads;

const hasPrice = ({ service, minPrice, maxPrice }: AnyFilters, bounds: PriceBounds): boolean => {
  // A price counts only when it differs from these ends. With sale bounds of 0 and 100, a choice
  // of 0 to 90 counts and 0 to 100 doesn't.
  const ends = {
    [SERVICE_BUY]: [bounds.minPriceBuy, bounds.maxPriceBuy],
    [SERVICE_RENT]: [bounds.minPriceRent, bounds.maxPriceRent],
    [SERVICE_PG]: [bounds.minPricePg, bounds.maxPricePg],
  };
  // Without a service that has bounds, the price is compared with itself, so it doesn't count.
  const [min, max] = (service && ends[service]) || [minPrice, maxPrice];
  return minPrice !== min || maxPrice !== max;
};

/** What a filter narrows by, as analytics know it. The tags over a list aren’t counted. */
export const getFiltersArray = (filters: AnyFilters, bounds: PriceBounds): string[] => {
  const has = (value: unknown): boolean => !isEmpty(value);
  // Flags are compared with true, so a false or missing one isn't counted, while lists and other
  // values go by has.
  const tests: Readonly<Record<string, boolean>> = {
    configuration: has(filters.bhk),
    [PROPERTY_TYPE_COMM]: has(filters.propertyType),
    locality: has(filters.localities),
    price: hasPrice(filters, bounds),
    property_status: has(filters.property),
    verification_status: has(filters.verification),
    zireruzi: filters.zireruzi === true,
    certified: filters.certified === true,
    TEPro: filters.TEPro === true,
    subbrokers: has(filters.subBrokers),
    occupancy: has(filters.occupancy),
    gender: has(filters.gender),
    dateRange: has(filters.dateRange),
    images: has(filters.images),
    unboosted: filters.unboosted === true,
    promoted: has(filters.promoted),
    shorts: has(filters.shorts),
  };
  return Object.keys(tests).filter((name) => tests[name]);
};
