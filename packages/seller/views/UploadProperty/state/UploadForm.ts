import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { UploadScreen } from './UPLOAD_PROPERTY_SCREENS';

/** A place on the map, the longitude first. */
export type LonLat = readonly [longitude: number, latitude: number];

export interface PlaceRecord extends AnswerFields {
  uuid?: string;
  name?: string;
  lon_lat?: LonLat;
  /** Its name was typed, and nobody knows it. */
  is_user_added?: boolean;
  bounding_box_uuids?: readonly string[];
}

export interface Building extends PlaceRecord {
  type?: string;
  /** The locality in which it stands. */
  boundingBox?: string;
  isOfferPresent?: boolean;
  projectUrl?: string;
}

/** A place near the home, by which others find it. */
export interface Landmark extends AnswerFields {
  name?: string;
  latitude?: number;
  longitude?: number;
  isError?: boolean;
}

/** A kind of flat or plot that a project has. */
export interface ProjectConfig extends AnswerFields {
  id: string;
  recommended_area?: number;
  bathrooms?: number;
  all_display_area_types?: readonly { unit_of_area?: string }[];
  projectExtraData?: AnswerFields;
}

export interface BhkOption {
  key: number;
  label: string;
  /** Names its limits of area. */
  validationKey: string;
  /** The kinds of property that come so. All, when absent. */
  property_type_ids?: readonly number[];
}

/** The kinds of flat that a project has with so many rooms. */
export interface BhkConfigs extends BhkOption {
  projectConfig: readonly ProjectConfig[];
}

export interface PropertyTypeOption {
  id: number;
  pt_name: string;
  /** Its picture’s address. */
  icon?: string;
  property_category_type_mapping_id?: number;
}

export interface BasicDetails {
  property_category: string;
  /** The service. */
  looking_to: string;
  search_city?: CityRecord;
  /** Of a commercial property. */
  property_type?: number;
}

export interface PropertyDetails {
  property_type?: number;
  listing_feature_property_type_mapping_id?: number;
  building_or_project_society?: Building;
  building_name: string;
  show_project_offers: readonly boolean[];
  locality?: PlaceRecord;
  onlylocality?: PlaceRecord;
  sublocality?: PlaceRecord;
  maplocality?: { center?: LonLat };
  polygon: readonly AnswerFields[];
  /** The chosen kind of flat of the project … */
  project_config?: ProjectConfig;
  /** … or none of them. */
  other_selected: boolean;
  bhk?: number;
  area_unit: number;
  built_up_area: string;
  plot_area: string;
  plot_length: string;
  plot_width: string;
  furnished_type?: number;
  share_listing_with_agent: boolean;
  /** How many look for a home there. Null until it is known. */
  locality_views: AnswerFields | null;
}

export interface PriceDetails {
  monthly_rent_input: string;
  /** In months of rent, or -1 for an amount that is typed. */
  security_deposit_select?: number;
  security_deposit_input: string;
  cost_input: string;
  plot_price: string;
  possession_status: string;
  possession_date: string;
  construction_status: string;
  construction_date: string;
  available_from: string;
}

export interface FinalPayload {
  BASIC_DETAILS: BasicDetails;
  PROPERTY_DETAILS: PropertyDetails;
  PRICE_DETAILS: PriceDetails;
}

/** What is wrong with each field: nothing, while it is empty. `validated`: the whole step is right. */
export interface StepErrors {
  readonly [field: string]: string | boolean | undefined;
  readonly validated: boolean;
}

export interface Score {
  basicInformation: number;
  propertyDetails: number;
  priceDetails: number;
}

export type SelectedAmenities = Readonly<Record<string, boolean | number>>;

export interface EstimatedPrice {
  minPrice: number;
  maxPrice: number;
}

/** Found for a typed text. */
export interface FoundData {
  data: readonly AnswerFields[];
  searchString?: string;
  error?: string;
}

/** Where an owner stands who comes back. */
export interface ResumeState {
  /** They have told enough to be asked whether to go on. */
  leftOffScreen: boolean;
  lastScreenName: UploadScreen;
  formTypes: Readonly<Record<UploadScreen, string>>;
  errorState: Readonly<Record<UploadScreen, StepErrors>>;
  isLoggedIn: boolean;
}
