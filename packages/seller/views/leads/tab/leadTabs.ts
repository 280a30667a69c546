/*
 * Joins a service to its tab's name and back: "rent" becomes "rentLead", and "rentLead" becomes
 * "rent" again.
 */
import { isListingService } from '../../listings/filters/defaultFilters';
import type { ListingService } from '../../listings/listingKeys';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

// Each service’s tab, under the name that links know.

export const leadTabOf = (service: ListingService): string => `${service}Lead`;

export const serviceOfTab = (tab: string): ListingService => {
  // What isn't a service once "Lead" is gone falls back to buy.
  const service = tab.replace('Lead', '');
  return isListingService(service) ? service : SELLER_CONSTANTS.SERVICE_BUY;
};
