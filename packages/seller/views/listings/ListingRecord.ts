type Id = number;

/** A package's slot that a listing occupies. */
export interface ListingSlot {
  readonly slot_id?: number;
  readonly id?: number;
  readonly status?: string;
  readonly extra_info?: {
    readonly expiry_date?: string | number;
    readonly products?: readonly { readonly product_name?: string }[];
    readonly is_zireruzi?: boolean;
    readonly is_certified?: boolean;
    readonly zireruzi_highlights?: readonly unknown[];
    readonly boosted_as?: string;
    readonly [field: string]: unknown;
  };
  readonly [field: string]: unknown;
}

/** What the seller has told about their own part in a listing. */
export interface UserFlat {
  readonly is_rent?: boolean;
  readonly created_at?: string | number;
  readonly expiry_date?: string | number;
  readonly user_flat_details?: Readonly<Record<string, unknown>>;
  readonly [field: string]: unknown;
}

/** A seller's listing as the search answers it. Any field may be missing or null. */
export interface ListingRecord {
  readonly id: Id;
  readonly status?: string;
  readonly user_flats?: readonly UserFlat[];
  readonly flat_slot_details?: readonly ListingSlot[];
  readonly listing_slot_details?: readonly ListingSlot[];
  readonly is_listing_payable?: boolean;
  readonly is_listing_ad_package_bought?: boolean;
  readonly city_name?: string;
  readonly locality_name?: string;
  readonly apartment_type?: string;
  readonly apartment_type_id?: number;
  readonly property_type_id?: number;
  readonly furnish_type_id?: number;
  readonly total_images_count?: number;
  readonly shorts_verification_status?: string;
  readonly verification_status?: string;
  readonly is_verified?: boolean;
  readonly is_zireruzi?: boolean;
  readonly is_certified?: boolean;
  readonly boosted_as?: string;
  readonly zireruzi_highlights?: readonly unknown[];
  readonly is_archived?: boolean;
  readonly is_uc_property?: boolean;
  readonly repost_count?: number;
  readonly report_count?: number;
  readonly status_change_reason?: {
    readonly description?: string;
    readonly display_description?: string;
  };
  /** Set by this app. */
  readonly is_commercial?: boolean;
  /** What the cards show besides. */
  readonly [field: string]: unknown;
}
