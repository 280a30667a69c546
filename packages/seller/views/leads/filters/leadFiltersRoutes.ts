import type { ListingService } from '../../listings/listingKeys';
import type { LeadSelection } from './buildLeadFilterSummary';
import type { FiltersSource } from './FiltersSource';

export interface LeadFiltersRoutes {
  /** Narrows the leads of all services at once. */
  LEAD_FILTERS: LeadSelection;
  /** Narrows the leads or the listings of a service. It begins with the filter that is stored. */
  FILTERS: {
    source: FiltersSource;
    service: ListingService;
    isCommercial?: boolean;
    /** For analytics. */
    screenName?: string;
  };
}
