import type { ListingService } from '../listings/listingKeys';

/** The home that a lead asked about. */
export interface LeadPropertyConfig {
  readonly service_object_status?: string;
  readonly listing_id?: number | string;
  readonly project_name?: string;
  readonly apartment_type?: string;
  readonly property_type?: string;
  readonly min_price?: number;
  readonly max_price?: number;
  readonly min_area?: number;
  readonly max_area?: number;
  readonly unit_of_area?: string;
  readonly is_verified?: boolean;
  readonly polygon_uuid?: { readonly locality_name?: string; readonly city_name?: string };
  readonly [field: string]: unknown;
}

export interface OtherEnquiries {
  /** How many they are. */
  readonly agg_lead_count?: number;
  readonly [key: string]: { readonly property_config?: LeadPropertyConfig } | number | undefined;
}

/** How far a seller has got with a lead: 1 is new. */
export interface LeadStatusDetails {
  readonly status_id?: number;
  /** Set by this app. */
  readonly isNew?: boolean;
  readonly [field: string]: unknown;
}

/** Somebody who asked about a seller's home. Any field but the ids may be missing or null. */
export interface LeadRecord {
  readonly id: number;
  /** The same person may ask several times. */
  readonly lead_demand_user_id: string;
  readonly name?: string;
  readonly email?: string;
  /** Without a country code. */
  readonly phone_number?: string;
  readonly profile_uuid?: string;
  /** Whose lead it is: a seller, or one of a broker's team. */
  readonly seller_profile_uuid?: string;
  readonly user_profile_image_url?: string;
  readonly user_deleted?: boolean;
  readonly is_blocked?: boolean;
  /** The seller got it for free. */
  readonly unblock_reason?: string;
  readonly priority_access?: boolean;
  readonly created_at?: string;
  readonly context?: string;
  /** The home's: "rent", "resale" … */
  readonly service_type?: string;
  readonly service_type_group?: ListingService;
  readonly lead_service?: string;
  readonly service_object_id?: number | string;
  readonly property_ids?: readonly (number | string)[];
  readonly properties?: readonly { readonly id: number | string }[];
  readonly property_config?: LeadPropertyConfig;
  readonly city_uuid?: string;
  readonly polygon_uuid?: {
    readonly locality?: string;
    readonly locality_name?: string;
    readonly city_name?: string;
  };
  readonly locality?: string;
  readonly locality_name?: string;
  /** The groups of rooms wanted. The back end sends plain ids of apartment types. */
  readonly agg_apartment_type_ids: readonly { readonly id: number }[];
  readonly agg_min_price?: number;
  readonly agg_max_price?: number;
  readonly agg_min_area?: number;
  readonly agg_max_area?: number;
  readonly project_name?: string;
  readonly building_name?: string;
  /** Where they asked: see `isChatPlacement`. */
  readonly placement?: string;
  readonly lead_seller_status_details?: LeadStatusDetails;
  /** When the seller will call them again, in seconds … */
  readonly follow_up_date?: number | null;
  /** … and what was said. */
  readonly notes?: string | null;
  /** The homes that the same person asked about before, each by a key of its own. */
  readonly other_enquiries?: OtherEnquiries;
  /** Somebody who looks for a client. */
  readonly is_broker?: boolean;
  readonly [field: string]: unknown;
}
