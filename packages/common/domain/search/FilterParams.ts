/** A place that a search covers. */
export interface LocationEntity {
  uuid?: string;
  /** Of a project that a typed search has found. */
  id?: string | number;
  label?: string;
  /** "POLY" a locality, "EST" a landmark, "DEV" a developer, "BUILDING" a society, "project" a project. */
  type?: string;
  regionType?: string;
  /** Nobody chose it: it is the city itself. */
  addedByDefault?: boolean;
}

/** What the back end wants to hear again with the next page. */
export interface FilterSecondaryKeys {
  p?: number;
  results_per_page?: number;
  np_offset?: number | null;
  resale_offset?: number | null;
  np_total_count?: number | null;
  resale_total_count?: number | null;
  algo_type?: string;
  algo_profile?: string;
  exclude_ids?: string | readonly string[];
  cursor?: string;
}

type Flag = boolean | null;
type Count = number | null;
type Keys = readonly number[];

/** What is looked for on one page of results. Most names are the back end's own. */
export interface FilterParams {
  ver?: number;
  apartment?: Keys;
  apartment_types?: Keys;
  property?: Keys;
  type?: string | readonly string[] | null;
  prop_by?: Keys;
  contact_person_id?: Keys;
  owner_types?: Keys;
  facing?: readonly string[];
  /** Years. What is younger than ten years has a `min_age` of -10, what is older a `max_age` of -10. */
  min_age?: Count;
  max_age?: Count;
  age?: Count;
  /** Years until the keys are handed over. */
  min_poss?: Count;
  max_poss?: Count;
  possession?: Count;
  bathrooms?: number | Keys | null;
  has_gas_pipeline?: Flag;
  has_lift?: Flag;
  has_swimming_pool?: Flag;
  has_parking?: Flag;
  is_gated_community?: Flag;
  has_gym?: Flag;
  has_washing_machine?: Flag;
  has_servant_room?: Flag;
  has_fridge?: Flag;
  has_stove?: Flag;
  has_garden?: Flag;
  pet_allowed?: Flag;
  min_price?: Count;
  max_price?: Count;
  min_budget_price?: Count;
  max_budget_price?: Count;
  min_area?: Count;
  max_area?: Count;
  min_roi?: Count;
  max_roi?: Count;
  pre_leased?: number | Keys | null;
  sort_key?: string;
  sort_order?: string | null;
  city_uuid?: string | null;
  base?: readonly LocationEntity[];
  collection_ids?: readonly (string | number)[] | number | null;
  collection_name?: string;
  filterCollectionName?: string;
  source?: string;
  region_entity_type?: string | null;
  qv_resale_id?: string | number | null;
  qv_project_id?: string | number | null;
  routeType?: string;
  routing_range_type?: string;
  routing_range?: number;
  rera?: boolean;
  is_verified?: boolean;
  added_in?: number | Keys | null;
  image?: boolean;
  secondaryKeys?: FilterSecondaryKeys;
  plot?: readonly unknown[];
  property_details?: readonly string[];
  builder_id?: string;
  /** Metres. */
  radius?: number;
  lat?: Count;
  long?: Count;
  outer_radius?: Count;
  gender_ids?: Keys;
  room_type?: number | Keys | null;
  meals_available?: readonly boolean[];
  brand_names?: readonly (string | number)[];
  furnishing?: Keys;
  furnish_type_id?: Keys;
  lease_type_ids?: Keys;
  power_backup_type_id?: Keys;
  power_backup?: unknown;
  /** Days until somebody can move in. */
  min_available_in?: Count;
  max_available_in?: Count;
  amenities?: readonly (string | number)[];

  // What the app notes beside the filters. None of it reaches the back end.
  serviceName?: string;
  isFlatmates?: boolean;
  isCommercial?: boolean;
  /** How many filters are set. */
  filterCount?: number;
  params?: unknown;
  filterReflected?: unknown;
  currentState?: unknown;
  /** The filters before the last change, to take it back. */
  beforeChange?: FilterParams;
}
