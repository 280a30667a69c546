/*
 * Keeps the state of the upload form: the answers of its three steps, what the form offers, the
 * marks on the map and the time spent on each step. Answers go through shared handlers that also
 * keep errors and score in line, while plain settings are written straight into the state. Lists
 * that decide what is valid set off a new check when they arrive. Answers, errors, score and times
 * are stored for a later visit; the property types, the BHK lists and the step in sight are not.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { basicDetailsStoreHandler } from './basicDetailsStoreHandler';
import { answer, checkAgain, checkStep } from './checkSteps';
import { withBhk, withOther, withPlots, withProjectConfig, withPropertyType } from './configHandlers';
import { withBuilding, withLocality } from './placeHandlers';
import type { PriceDetails, PropertyDetails } from './UploadForm';
import {
  ALL_ACTIONS,
  BasicDetailsActions as Basic,
  fetchEstimatedPrice,
  PriceDetailsActions as Price,
  PropertyDetailsActions as Details,
  saveFlowConstData,
  saveSearchCityInfo,
  saveSearchLandmark,
  setCurrentScreenName,
  setSelectedAmenities,
  UploadRequests,
} from './uploadPropertyActions';
import { initialUploadProperty, type UploadPropertyState as State } from './UploadPropertyState';

const details = (state: State, answers: Partial<PropertyDetails>): State =>
  answer(state, 'PROPERTY_DETAILS', answers);
/**
 * One price answer can change the verdict on another: a new rent also judges the typed deposit
 * anew.
 */
const price = (state: State, answers: Partial<PriceDetails>): State =>
  answer(state, 'PRICE_DETAILS', answers);

/** The time on the step that was in sight until now is over. */
const leaveStep = ({ currentScreen, since, ...state }: State, at: number): State => {
  // Compares with undefined, as a time of 0 would be a valid start. The step and its start are
  // taken out of the state either way, so leaving twice doesn't count the same stretch twice.
  if (!currentScreen || since === undefined) return state;
  // Adds to earlier visits: 2000 ms so far, entered at 1000 and left at 4000, makes 5000. A clock
  // that was set back adds nothing instead of taking time away.
  const spent = (state.screenTimeSpent[currentScreen] ?? 0) + Math.max(0, at - since);
  return { ...state, screenTimeSpent: { ...state.screenTimeSpent, [currentScreen]: spent } };
};

/** Forgets the property, but not what the form offers. */
const forget = (state: State): State => ({
  ...initialUploadProperty,
  flowConstantData: state.flowConstantData,
  propertyTypes: state.propertyTypes,
  amenitiesConfig: state.amenitiesConfig,
  bhks: state.bhks,
  bhksValidationConfig: state.bhksValidationConfig,
});

const reducer = createImmutableReducer<State>(initialUploadProperty, (on) => {
  // An action without a payload empties the answer, as the default stands in for undefined.
  on(Basic.setPropertyCategory, (state, category = '') =>
    basicDetailsStoreHandler(state, 'property_category', category),
  );
  on(Basic.setLookingTo, (state, service = '') => basicDetailsStoreHandler(state, 'looking_to', service));
  on(Basic.setSearchedCity, (state, city) =>
    basicDetailsStoreHandler(state, 'search_city', city as CityRecord | undefined),
  );
  // This type belongs to BASIC_DETAILS; the one that decides between land, flat and house is in
  // PROPERTY_DETAILS.
  on(Basic.setCommPropertyCategory, (state, type) => basicDetailsStoreHandler(state, 'property_type', type));
  // Lies outside the answers in extraData, where it is the one entry that withBuilding carries
  // over to a new building.
  on(Basic.setUserPhoneNumber, (state, phoneNumber) => ({
    ...state,
    extraData: { ...state.extraData, phoneNumber },
  }));
  on(saveSearchCityInfo, (state, more) => {
    const { search_city: city } = state.finalPayload.BASIC_DETAILS;
    // The details come later than the choice. If another city has been chosen meanwhile, they
    // belong to the old one and are dropped.
    if (!city?.uuid || city.uuid !== more.uuid) return state;
    // Goes through answer and not through basicDetailsStoreHandler, so that more about the same
    // city doesn't empty the later steps.
    return answer(state, 'BASIC_DETAILS', { search_city: { ...city, ...more } as CityRecord });
  });
  // With 'all', answers that were never given are marked too, which typing in another field
  // doesn't do.
  on(ALL_ACTIONS.markErrors, (state, screen) => checkStep(state, screen, 'all'));

  on(Details.setPropertyTypePD, withPropertyType);
  // Notes which building is being asked for; a later request replaces the uuid, and withBuilding
  // empties it once a building is set.
  on([UploadRequests.fetchBuildingDetails, UploadRequests.fetchProjectDetails], (state, { uuid }) => ({
    ...state,
    awaitedBuilding: uuid,
  }));
  // A building has to be set before the locality that comes with it. When the old and the new one
  // lie in the same locality, withBuilding drops that locality as part of the old building, and in
  // the other order it would stay lost.
  on(Details.setBuildingInfo, withBuilding);
  on(Details.setLocalityInfo, withLocality);
  // Without a center the old one is cleared, so that it can't remain beside the polygon of another
  // place.
  on(ALL_ACTIONS.savePolygon, (state, { polygon, center }) =>
    details(state, { polygon, maplocality: center && { center } }),
  );
  on(ALL_ACTIONS.saveLocalityViews, (state, locality_views) => details(state, { locality_views }));
  on(Details.setBHK, (state, { id }) => withBhk(state, id));
  on(Details.setProjectConfig, withProjectConfig);
  on(Details.setOtherSelected, withOther);
  on(ALL_ACTIONS.setPlotConfig, withPlots);
  // The loader comes down by hideProjectConfigLoader, so that has to be sent after a failed
  // request as well.
  on(UploadRequests.fetchProjectConfig, (state) => ({ ...state, isProjectConfigLoading: true }));
  on(Details.hideProjectConfigLoader, (state) => ({ ...state, isProjectConfigLoading: false }));
  on(Details.setFurnishedType, (state, furnished_type) => details(state, { furnished_type }));
  on(Details.setAreaUnitPD, (state, area_unit) => details(state, { area_unit }));
  on(Details.setBuiltUpAreaPD, (state, built_up_area) => details(state, { built_up_area }));
  on(Details.setPlotAreaPD, (state, plot_area) => details(state, { plot_area }));
  on(Details.setPlotLengthPD, (state, plot_length) => details(state, { plot_length }));
  on(Details.setPlotWidthPD, (state, plot_width) => details(state, { plot_width }));
  on(Details.shareListingWithAgent, (state, share) => details(state, { share_listing_with_agent: share }));
  on(setSelectedAmenities, (state, selectedAmenities) => ({ ...state, selectedAmenities }));

  // The typed texts are kept as they are, signs included, so that the field can show an error
  // beside what was really typed. They become numbers only when they are checked.
  on(Price.setMonthlyRentInput, (state, monthly_rent_input) => price(state, { monthly_rent_input }));
  on(Price.setSecurityDepositSelect, (state, months) => price(state, { security_deposit_select: months }));
  on(Price.setSecurityDepositInput, (state, deposit) => price(state, { security_deposit_input: deposit }));
  on(Price.setCostInputPD, (state, cost_input) => price(state, { cost_input }));
  on(Price.setPlotPricePricePD, (state, plot_price) => price(state, { plot_price }));
  on(Price.setPossessionStatus, (state, possession_status) => price(state, { possession_status }));
  on(Price.setPossessionDate, (state, possession_date) => price(state, { possession_date }));
  on(Price.setConstructionStatus, (state, construction_status) => price(state, { construction_status }));
  on(Price.setConstructionStatusDate, (state, construction_date) => price(state, { construction_date }));
  on(Price.setAvailableFromPD, (state, available_from) => price(state, { available_from }));
  // The old estimate goes as soon as a new one is asked for, so it is never shown for answers that
  // have changed since; null means there is none yet.
  on(fetchEstimatedPrice, (state) => ({ ...state, estimatedCost: null }));
  on(ALL_ACTIONS.saveEstimatedCostForProperty, (state, estimatedCost) => ({ ...state, estimatedCost }));

  // The landmarks and the pin lie beside the answers, not in them. Another locality, or a new
  // building with a known position, resets them, so they have to be set after both.
  on(saveSearchLandmark, (state, searchLandmark) => ({ ...state, searchLandmark }));
  on(ALL_ACTIONS.saveSelectedLandmark, (state, selectedLandmark) => ({ ...state, selectedLandmark }));
  on(ALL_ACTIONS.saveLandmarkData, (state, landmarks) => ({ ...state, landmarks }));
  on(ALL_ACTIONS.setMarkerPinMovement, (state, is_pin_moved) => ({ ...state, is_pin_moved }));
  on(ALL_ACTIONS.setLocationVisibilityScale, (state, scale) => ({
    ...state,
    location_visibility_scale: scale,
  }));

  // Merges, so a part that isn't sent stays as it was. The answers are checked again because these
  // constants take part in the rules, such as whether plots may have any size.
  on(saveFlowConstData, (state, more) =>
    checkAgain({ ...state, flowConstantData: { ...state.flowConstantData, ...more } }),
  );
  // Replaces the whole list of mappings, of which the choice of property types reads the first.
  on(ALL_ACTIONS.saveSupPropertyTypeFeaturingMapping, (state, mappings) => ({
    ...state,
    flowConstantData: { ...state.flowConstantData, listing_feature_property_type_mappings: mappings },
  }));
  on(ALL_ACTIONS.saveUploadPropertyTypesData, (state, propertyTypes) => ({ ...state, propertyTypes }));
  on(ALL_ACTIONS.saveAmenitiesConfigData, (state, amenitiesConfig) => ({ ...state, amenitiesConfig }));
  // Spreads bhks and bhksValidationConfig into the state under their own names. Answers may be
  // there before these lists, so they are checked once more.
  on(ALL_ACTIONS.setBuildUpAreaData, (state, lists) => checkAgain({ ...state, ...lists }));

  // The old step is closed before the new one is written, since leaveStep removes both fields.
  // Naming the same step again just adds the time until now and starts anew. The time comes with
  // the action, which keeps the reducer free of the clock.
  on(setCurrentScreenName, (state, { screen, at }) => ({
    ...leaveStep(state, at),
    currentScreen: screen,
    since: at,
  }));
  // Clearing drops the times per step with the answers, so there is no step to close first. The
  // flag comes last, or the initial state would overwrite it.
  on(ALL_ACTIONS.setFlowStartState, (state, { isFlowStarted, clearTheStore, at }) => ({
    ...(clearTheStore ? forget(state) : leaveStep(state, at)),
    isFlowStarted,
  }));
});

/** The property that is being posted. */
export const uploadProperty: Slice<State> = {
  reducer,
  stored: {
    key: 'uploadProperty',
    only: [
      'finalPayload',
      'formTypes',
      'errors',
      'score',
      'extraData',
      'selectedAmenities',
      'searchLandmark',
      'selectedLandmark',
      'location_visibility_scale',
      'is_pin_moved',
      'screenTimeSpent',
      'flowConstantData',
      'plotConfig',
    ],
  },
  onSignOut: 'clear',
};
