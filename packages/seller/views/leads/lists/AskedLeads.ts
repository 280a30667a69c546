import type { LeadFilters } from '../../listings/ListingFilters';
import type { ListingService } from '../../listings/listingKeys';

/** What a list of leads was asked with. */
export interface AskedLeads {
  service: ListingService;
  isCommercial: boolean;
  filters: LeadFilters;
  /** For owners who haven't paid: first those whom they can answer. */
  showsUnblockedFirst: boolean;
  source?: string;
  /** Over all screens, until the first page has come. */
  showLoader?: boolean;
}
