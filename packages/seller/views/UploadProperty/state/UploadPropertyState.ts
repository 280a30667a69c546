/*
 * Holds the form's state and the blank values it starts from and falls back to. What depends on
 * the first step is split into LATER_ANSWERS, EMPTY_LATER_STEPS and UNSEEN_LATER_STEPS, so that
 * basicDetailsStoreHandler can spread the same blanks over a slice that initialUploadProperty is
 * built from. The lists on offer, flowConstantData and isFlowStarted stand outside these groups
 * and outlast such a reset. A new field that depends on the first step belongs in one of the
 * groups, or its old value stays when that step changes.
 */
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { UploadScreen } from './UPLOAD_PROPERTY_SCREENS';
import type {
  BhkOption,
  EstimatedPrice,
  FinalPayload,
  FoundData,
  Landmark,
  PriceDetails,
  ProjectConfig,
  PropertyDetails,
  PropertyTypeOption,
  Score,
  SelectedAmenities,
  StepErrors,
} from './UploadForm';
import type { FlowConstantData } from './uploadPropertyActions';
import { SQUARE_FEET } from './uploadPropertyOptions';

export interface ExtraData {
  carpet_area?: unknown;
  age_of_property?: unknown;
  rera_id?: unknown;
  balcony?: unknown;
  /** Typed before the login. */
  phoneNumber?: string;
}

export interface UploadPropertyState {
  finalPayload: FinalPayload;
  /** What each step asks for. */
  formTypes: Readonly<Record<UploadScreen, string>>;
  /**
   * Holds messages for shown fields beside `validated`, which covers the whole step. checkStep can
   * therefore store `validated: false` with no message while nobody has touched the wrong field.
   */
  errors: Readonly<Record<UploadScreen, StepErrors>>;
  score: Score;
  extraData: ExtraData;
  selectedAmenities: SelectedAmenities;
  searchLandmark: string;
  selectedLandmark: Landmark;
  /** 0: the exact place may be shown, 1: a rough one. */
  location_visibility_scale: number;
  is_pin_moved: boolean;
  /** In milliseconds. */
  screenTimeSpent: Readonly<Partial<Record<UploadScreen, number>>>;
  flowConstantData: FlowConstantData;
  plotConfig: {
    data: readonly ProjectConfig[];
    projectData: AnswerFields;
    selectedItem: ProjectConfig | null;
  };

  // What the form offers.
  propertyTypes: Readonly<Record<string, readonly PropertyTypeOption[]>>;
  amenitiesConfig: AnswerFields;
  bhks: readonly BhkOption[];
  bhksValidationConfig: AnswerFields;

  // What has been found.
  landmarks: FoundData;
  /** Null until it is known. */
  estimatedCost: EstimatedPrice | null;

  /** The building whose details are awaited. */
  awaitedBuilding: string;
  isProjectConfigLoading: boolean;
  isFlowStarted: boolean;
  /** The step in sight, and since when. */
  currentScreen?: UploadScreen;
  since?: number;
}

/**
 * The same object serves the initial state and later resets, so it has to be replaced and not
 * changed in place.
 */
const NOTHING: FoundData = { data: [], searchString: '', error: '' };
const UNSEEN: StepErrors = { validated: false };

/**
 * Takes the place of the whole step and is not merged into it, so answers without a blank here,
 * such as bhk, property_type and project_config, disappear on a reset.
 */
export const EMPTY_PROPERTY_DETAILS: PropertyDetails = {
  building_name: '',
  show_project_offers: [],
  polygon: [],
  other_selected: false,
  area_unit: SQUARE_FEET,
  built_up_area: '',
  plot_area: '',
  plot_length: '',
  plot_width: '',
  share_listing_with_agent: false,
  locality_views: null,
};

const EMPTY_PRICE_DETAILS: PriceDetails = {
  monthly_rent_input: '',
  security_deposit_input: '',
  cost_input: '',
  plot_price: '',
  possession_status: '',
  possession_date: '',
  construction_status: '',
  construction_date: '',
  available_from: '',
};

/** What hangs on the first step. */
export const LATER_ANSWERS = {
  selectedAmenities: {},
  searchLandmark: '',
  selectedLandmark: {},
  landmarks: NOTHING,
  location_visibility_scale: 0,
  is_pin_moved: false,
  screenTimeSpent: {},
  plotConfig: { data: [], projectData: {}, selectedItem: null },
  estimatedCost: null,
  awaitedBuilding: '',
  isProjectConfigLoading: false,
} as const satisfies Partial<UploadPropertyState>;

export const EMPTY_LATER_STEPS = {
  PROPERTY_DETAILS: EMPTY_PROPERTY_DETAILS,
  PRICE_DETAILS: EMPTY_PRICE_DETAILS,
} as const;

export const UNSEEN_LATER_STEPS = { PROPERTY_DETAILS: UNSEEN, PRICE_DETAILS: UNSEEN } as const;

/**
 * The blank form types matter: the first step then uses the residential rules, the second asks
 * just for a property type, and the third has no rules, so checkStep leaves it as it is.
 */
export const initialUploadProperty: UploadPropertyState = {
  finalPayload: { BASIC_DETAILS: { property_category: '', looking_to: '' }, ...EMPTY_LATER_STEPS },
  formTypes: { BASIC_DETAILS: '', PROPERTY_DETAILS: '', PRICE_DETAILS: '' },
  errors: { BASIC_DETAILS: UNSEEN, ...UNSEEN_LATER_STEPS },
  score: { basicInformation: 0, propertyDetails: 0, priceDetails: 0 },
  extraData: {},
  ...LATER_ANSWERS,
  flowConstantData: {
    project_config: {},
    listing_feature_property_type_mappings: [],
    disableMaxAreaPlotFlag: false,
  },
  propertyTypes: {},
  amenitiesConfig: {},
  bhks: [],
  bhksValidationConfig: {},
  isFlowStarted: false,
};
