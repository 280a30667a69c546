import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { FoundPlace, PlaceQuery } from '../../shared/places/placesRoutes';
import type { UploadScreen } from './UPLOAD_PROPERTY_SCREENS';
import type {
  BhkOption,
  Building,
  EstimatedPrice,
  FoundData,
  Landmark,
  LonLat,
  PlaceRecord,
  ProjectConfig,
  PropertyTypeOption,
  ResumeState,
  SelectedAmenities,
} from './UploadForm';

const PREFIX = 'UPLOAD_PROPERTY/';

/** What kind of home it is, where, and whose. */
export const BasicDetailsActions = {
  setPropertyCategory: createAction<string | undefined>(`${PREFIX}SET_PROPERTY_CATEGORY`),
  setLookingTo: createAction<string | undefined>(`${PREFIX}SET_LOOKING_TO`),
  setSearchedCity: createAction<AnswerFields | undefined>(`${PREFIX}SET_SEARCHED_CITY`),
  setCommPropertyCategory: createAction<number | undefined>(`${PREFIX}SET_COMM_PROPERTY_CATEGORY`),
  setUserPhoneNumber: createAction<string | undefined>(`${PREFIX}SET_USER_PHONE_NUMBER`),
};

export interface ChosenBuilding {
  /** Without a uuid it is a name that was typed. */
  building: Building;
  building_name: string;
  city?: string;
  /** [true] when the project has offers. */
  show_project_offers?: readonly boolean[];
}

export interface LocalityInfo {
  /** Empty: none. */
  locality?: PlaceRecord;
  sublocality?: PlaceRecord;
  onlylocality?: PlaceRecord;
}

const text = (name: string) => createAction<string>(PREFIX + name);

export const PropertyDetailsActions = {
  setPropertyTypePD: createAction<Pick<PropertyTypeOption, 'id' | 'property_category_type_mapping_id'>>(
    `${PREFIX}SET_PROPERTY_TYPE`,
  ),
  setBuildingInfo: createAction<ChosenBuilding>(`${PREFIX}SET_BUILDING_INFO`),
  /** Replaces all that was known of the place, and asks how many look for a home there. */
  setLocalityInfo: createAction<LocalityInfo>('SET_LOCALITY_INFO'),
  setFurnishedType: createAction<number>(`${PREFIX}SET_FURNISHED_TYPE`),
  setBHK: createAction<{ id: number }>(`${PREFIX}SET_BHK`),
  /** One of the project’s kinds of flat. */
  setProjectConfig: createAction<ProjectConfig>(`${PREFIX}SET_PROJECT_CONFIG`),
  /** None of them: the owner tells the size. */
  setOtherSelected: createAction<boolean>(`${PREFIX}SET_OTHER_SELECTED`),
  /** 2 square feet, 3 square yards, 4 square metres. */
  setAreaUnitPD: createAction<number>(`${PREFIX}SET_AREA_UNIT`),
  setBuiltUpAreaPD: text('SET_BUILT_UP_AREA'),
  setPlotAreaPD: text('SET_PLOT_AREA'),
  setPlotLengthPD: text('SET_PLOT_LENGTH'),
  setPlotWidthPD: text('SET_PLOT_WIDTH'),
  shareListingWithAgent: createAction<boolean>(`${PREFIX}SHARE_LISTING_WITH_AGENT`),
  hitShareWithAgentApi: createAction<{
    share_listing_with_agent: boolean;
    login_auth_token: string;
    flat_id?: number | string;
  }>(`${PREFIX}HIT_SHARE_WITH_AGENT_API`),
  hideProjectConfigLoader: createAction(`${PREFIX}HIDE_PROJECT_CONFIG_LOADER`),
};

/** What the form offers, and is checked by. */
export interface FlowConstantData {
  /** The kinds of flat of each project, by the keys of their BHK. */
  project_config: Readonly<
    Record<string, Readonly<Record<string, BhkOption & { projectConfig: readonly ProjectConfig[] }>>>
  >;
  listing_feature_property_type_mappings: readonly AnswerFields[];
  /** The profile may post plots of any size. */
  disableMaxAreaPlotFlag: boolean;
}

export const saveFlowConstData = createAction<Partial<FlowConstantData>>(`${PREFIX}SAVE_FLOW_CONST_DATA`);

export const PriceDetailsActions = {
  setMonthlyRentInput: text('SET_MONTHLY_RENT'),
  setSecurityDepositSelect: createAction<number>(`${PREFIX}SET_SECURITY_DEPOSIT_SELECT`),
  setSecurityDepositInput: text('SET_SECURITY_DEPOSIT'),
  setCostInputPD: text('SET_COST'),
  setPlotPricePricePD: text('SET_PLOT_PRICE'),
  setPossessionStatus: text('SET_POSSESSION_STATUS'),
  setPossessionDate: text('SET_POSSESSION_DATE'),
  setConstructionStatus: text('SET_CONSTRUCTION_STATUS'),
  setConstructionStatusDate: text('SET_CONSTRUCTION_DATE'),
  setAvailableFromPD: text('SET_AVAILABLE_FROM'),
  saveFlowConstData,
};

export const fetchSearchCityInfo = createAction<{ uuid?: string }>('FETCH_SEARCH_CITY_INFO');
/** More of the city that is chosen: nothing else changes by it. */
export const saveSearchCityInfo = createAction<AnswerFields>(`${PREFIX}SAVE_SEARCH_CITY_INFO`);
export const saveSearchLandmark = text('SAVE_SEARCH_LANDMARK');
export const fetchEstimatedPrice = createAction('FETCH_ESTIMATED_PRICE');
/** Landmarks in the city, by a typed name. */
export const fetchLandmarkData = createAction<
  Answering<readonly FoundPlace[]> & { params: { input: string } }
>('FETCH_LANDMARK_DATA');

/** The listing that has been created, with what decides what follows. */
export interface PostedListing {
  /** The cap’s answer allows a free one. */
  isListingNotPayable: boolean;
  response: AnswerFields;
  listingCapStatusResponse: AnswerFields;
  extraEnquiry: boolean;
}

interface Posting {
  onSuccess: (posted: PostedListing) => void;
  /** On every other end. Without a text there is nothing to tell. */
  onError?: (error?: unknown, message?: string) => void;
}

export const prePropertyUploadAction = createAction<
  Posting & { phoneNumber?: string; login_auth_token?: string }
>('PRE_PROPERTY_UPLOAD_CHECK');

export const postPropertyCreate = createAction<
  Posting & { allowFree: boolean; loginAuthToken: string; listingCapResponse: AnswerFields }
>('POST_PROPERTY_CREATE');

export const ALL_ACTIONS = {
  fetchEstimatedPrice,
  fetchLandmarkData,
  prePropertyUploadAction,
  /** `clearTheStore` forgets the answers, too. */
  setFlowStartState: createAction(
    `${PREFIX}SET_FLOW_START_STATE`,
    (flow: { isFlowStarted: boolean; clearTheStore?: boolean }) => ({ payload: { ...flow, at: Date.now() } }),
  ),
  fetchPolygon: createAction<{ uuid?: string }>(`${PREFIX}FETCH_POLYGON`),
  savePolygon: createAction<{ polygon: readonly AnswerFields[]; center?: LonLat }>(`${PREFIX}SAVE_POLYGON`),
  /** Marks all that is wrong or missing in a step. */
  markErrors: createAction<UploadScreen>(`${PREFIX}MARK_ERRORS`),
  saveLandmarkData: createAction<FoundData>(`${PREFIX}SAVE_LANDMARK_DATA`),
  saveSearchLandmark,
  saveSelectedLandmark: createAction<Landmark>(`${PREFIX}SAVE_SELECTED_LANDMARK`),
  saveLocalityViews: createAction<AnswerFields>(`${PREFIX}SAVE_LOCALITY_VIEWS`),
  saveEstimatedCostForProperty: createAction<EstimatedPrice>(`${PREFIX}SAVE_ESTIMATED_COST`),
  saveAmenitiesConfigData: createAction<AnswerFields>(`${PREFIX}SAVE_AMENITIES_CONFIG`),
  saveUploadPropertyTypesData: createAction<Readonly<Record<string, readonly PropertyTypeOption[]>>>(
    `${PREFIX}SAVE_PROPERTY_TYPES`,
  ),
  saveSupPropertyTypeFeaturingMapping: createAction<readonly AnswerFields[]>(
    `${PREFIX}SAVE_FEATURE_MAPPINGS`,
  ),
  setBuildUpAreaData: createAction<{ bhksValidationConfig: AnswerFields; bhks: readonly BhkOption[] }>(
    `${PREFIX}SET_BUILD_UP_AREA_DATA`,
  ),
  /** The plots of a project, and the chosen one. */
  setPlotConfig: createAction<{
    data: readonly ProjectConfig[];
    projectData: AnswerFields;
    selectedItem: ProjectConfig | null;
  }>(`${PREFIX}SET_PLOT_CONFIG`),
  setMarkerPinMovement: createAction<boolean>(`${PREFIX}SET_MARKER_PIN_MOVEMENT`),
  /** 0: the exact place may be shown, 1: a rough one. */
  setLocationVisibilityScale: createAction<number>(`${PREFIX}SET_LOCATION_VISIBILITY_SCALE`),
};

/** The property is posted, or given up. */
export const forgetUploadForm = () =>
  ALL_ACTIONS.setFlowStartState({ isFlowStarted: false, clearTheStore: true });

/** Asks for all that the form offers. Answers where the owner stands. */
export const fetchSupInitApis = createAction<Answering<ResumeState>>('FETCH_SUP_INITIAL_DATA');

/** A draft is kept of what has been told so far. */
export const hitOwnerSelfDraftApi = createAction<{ draftScreenName: UploadScreen }>(
  `${PREFIX}HIT_OWNER_SELF_DRAFT_API`,
);
/** With the time, for how long somebody stays on a step. */
export const setCurrentScreenName = createAction(
  `${PREFIX}SET_CURRENT_SCREEN_NAME`,
  (screen: UploadScreen) => ({ payload: { screen, at: Date.now() } }),
);
export const setSelectedAmenities = createAction<SelectedAmenities>(`${PREFIX}SET_SELECTED_AMENITIES`);

export interface NearMe {
  coordinate: { latitude: number; longitude: number };
  /** Gets an empty text when nothing but the locality is known there. */
  onUpdate?: (name: string) => void;
  isNewLocalityFlow?: boolean;
}

interface BuildingDetailsQuery {
  uuid: string;
  service?: string;
  /** As it was typed. */
  buildingName?: string;
  /** It is known, or nobody could say. */
  onEnd?: () => void;
}

interface PlaceSearch extends Answering<readonly FoundPlace[]> {
  params: PlaceQuery;
}

/** What the pages ask the back end for. Searches answer whoever asked. */
export const UploadRequests = {
  /** Buildings, projects and societies. `string` is the typed text, `polygon_uuid` the city. */
  searchBuildings: createAction<PlaceSearch>('SEARCH_BUILDING_SOCIETY_PROJECT'),
  /** Those of a locality, without a typed text. */
  fetchSublocalities: createAction<
    Answering<readonly FoundPlace[]> & { service_type: string; city_uuid: string; locality_uuid: string }
  >('FETCH_SUBLOCALITES_IN_LOCALITIES'),
  /** Both in the chosen locality, by the typed `query`. */
  fetchSublocalitiesAndLandmarks: createAction<PlaceSearch>('FETCH_SUB_LOCALITY_AND_LANDMARK_DATA'),
  fetchNearMeRegions: createAction<NearMe>('FETCH_NEAR_ME_REGIONS_BY_LAT_LNG'),
  fetchBuildingDetails: createAction<BuildingDetailsQuery>('FETCH_BUILDING_DETAILS'),
  fetchProjectDetails: createAction<BuildingDetailsQuery>('FETCH_PROJECT_DETAILS'),
  fetchProjectConfig: createAction<{ buildingUUID: string }>('FETCH_PROJECT_CONFIG'),
};
