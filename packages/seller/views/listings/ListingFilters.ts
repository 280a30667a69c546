import type { ListingService } from './listingKeys';

export interface SubBrokerChoice {
  readonly profile_uuid: string;
  readonly name?: string;
  readonly count?: number;
}

export interface ProjectChoice {
  readonly profile_uuid: string;
  readonly name?: string;
}

export interface LocalityChoice {
  readonly locality: string;
  readonly localityName: string;
}

/** In milliseconds. */
export interface DateSpan {
  /** The period that was chosen, as its chip says it. */
  readonly type?: readonly string[];
  readonly startDate?: number;
  readonly endDate?: number;
}

export interface ListingSorting {
  readonly by?: string;
  readonly order?: string;
}

/** What both generations of the listing filter have. Empty lists narrow nothing. */
interface AnyListingFilters {
  readonly service: ListingService;
  readonly bhk: readonly string[];
  readonly property: readonly string[];
  readonly minPrice: number;
  readonly maxPrice: number;
  readonly buyTags: readonly string[];
  readonly rentTags: readonly string[];
  readonly pgTags: readonly string[];
  readonly verification: readonly string[];
  readonly zireruzi: boolean;
  readonly certified: boolean;
  readonly TEPro?: boolean;
  readonly unboosted: boolean;
  /** Null: with and without photos. */
  readonly images: boolean | null;
  readonly shorts: readonly (string | number)[];
  readonly subBrokers: readonly SubBrokerChoice[];
  readonly projects: readonly ProjectChoice[];
  readonly gender: readonly (string | number)[];
  readonly occupancy: readonly (string | number)[];
  readonly furnishing: readonly (string | number)[];
  readonly transactions: readonly string[];
  readonly listingIds: readonly (string | number)[];
  readonly serviceTypes: readonly string[];
  readonly status: readonly string[];
  readonly quickFilter: string;
  readonly sector: string;
  /** Commercial kinds, for the commercial search. */
  readonly propertyType?: readonly (string | number)[];
}

/** The filter of the tab with a list for each service. */
export interface ListingFilters extends AnyListingFilters {
  readonly localities: readonly string[];
  readonly promoted: boolean | null;
  readonly isUcProperty: boolean;
  readonly brevilo: boolean;
}

/** The filter of the brokers' new screen. A price of -1 isn't set. */
export interface ListingFiltersRevamp extends AnyListingFilters {
  readonly propertyId: readonly string[];
  readonly localities: readonly LocalityChoice[];
  readonly propertyTypeId: readonly (string | number)[];
  readonly boostedAs: readonly string[];
  readonly promoted: readonly boolean[] | null;
  readonly isUcProperty: readonly string[];
  readonly brevilo: readonly string[];
  readonly statusId: readonly (string | number)[];
  readonly sort: ListingSorting;
  readonly archivedListing: boolean;
  readonly listingType?: string;
}

interface AnyLeadFilters {
  readonly service: ListingService;
  readonly bhk: readonly string[];
  readonly property: readonly (string | number)[];
  readonly minPrice: number;
  readonly maxPrice: number;
  readonly subBrokers: readonly SubBrokerChoice[];
  readonly dateRange: DateSpan;
  readonly projects: readonly ProjectChoice[];
}

export interface LeadFilters extends AnyLeadFilters {
  /** Ids. */
  readonly localities: readonly string[];
  /** Commercial kinds. */
  readonly propertyType?: readonly (string | number)[];
}

/** The filter of the leads of all services. A price of -1 isn't set. */
export interface LeadFiltersRevamp extends AnyLeadFilters {
  readonly propertyId: string;
  readonly localities: readonly LocalityChoice[];
  readonly followUpRange: DateSpan;
  readonly propertyType: readonly (string | number)[];
  readonly status: readonly (string | number)[];
  readonly quickFilter: DateSpan;
  /** Start and end of "new", in milliseconds. Empty: off. */
  readonly isNewFilterSelected: readonly number[];
}
