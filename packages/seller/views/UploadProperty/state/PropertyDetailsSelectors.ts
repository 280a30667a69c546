/*
 * Reads the second step of the form from the upload slice and derives the lists to choose from.
 * Plain answers and errors come from small factories. Lists of rooms, project configurations and
 * property types go through memoized selectors, which the exported ones build on. When the chosen
 * project tells its configurations, these take the place of the general list of rooms. Components
 * thus get the same reference until the content changes.
 */
import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { fieldsOf, numberIn } from '@tavreno/common/shared/utilities/answerFields';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { bhksFor, configsOfBuilding } from './checkSteps';
import { getPropertyTypeForSelectedService } from './getPropertyTypeForSelectedService';
import type { Point } from './isMarkerInsidePolygon';
import { isLocalityOfBuilding } from './placeHandlers';
import { isFlat } from './propertyForms';
import type {
  BhkOption,
  LonLat,
  PlaceRecord,
  ProjectConfig,
  PropertyDetails,
  PropertyTypeOption,
} from './UploadForm';
import { AREA_UNITS } from './uploadPropertyOptions';
import { errorOf, sliceOf } from './uploadSlice';

const answersIn = (state: State): PropertyDetails => sliceOf(state).finalPayload.PROPERTY_DETAILS;

/**
 * Returns the stored value itself without copying it, so its reference changes only when the
 * store's does. That makes these selectors fit as inputs of createSelector.
 */
const answer =
  <Name extends keyof PropertyDetails>(name: Name) =>
  (state: State): PropertyDetails[Name] =>
    answersIn(state)[name];

const getLocality = answer('locality');
const getBhk = answer('bhk');

/** Each key press changes the form. What there is to choose from stays the same list, and isn’t drawn anew. */
const SAME_LIST = { memoizeOptions: { resultEqualityCheck: shallowEqual } };
/**
 * The input is the whole slice, so bhksFor runs again after any change in it. If the new list is
 * shallowly equal to the last one, the earlier reference is returned, and selectors built on it
 * don't run again.
 */
const getBhksForType = createSelector([sliceOf], bhksFor, SAME_LIST);
const getConfigs = createSelector([sliceOf], configsOfBuilding, SAME_LIST);
/**
 * Takes just the three parts that it needs, unlike the two above. An edit in the second or third
 * step leaves their references alone, and the list isn't worked out again. The result function
 * puts them back into the shape of a slice, as the helper expects.
 */
const getPropertyTypes = createSelector(
  [
    (state: State) => sliceOf(state).finalPayload.BASIC_DETAILS,
    (state: State) => sliceOf(state).propertyTypes,
    (state: State) => sliceOf(state).flowConstantData,
  ],
  (BASIC_DETAILS, propertyTypes, flowConstantData) =>
    getPropertyTypeForSelectedService({ finalPayload: { BASIC_DETAILS }, propertyTypes, flowConstantData }),
);

/**
 * Looks in the list for the property type, not in that of the project. The result is undefined
 * when nothing is chosen, or when the chosen number isn't offered for this type.
 */
const getChosenBhk = createSelector([getBhksForType, getBhk], (bhks, bhk): BhkOption | undefined =>
  bhks.find(({ key }) => key === bhk),
);

/**
 * Uses the first outline alone and turns each pair, longitude first, into a named point. Pairs
 * that lack a number are dropped: [[73.8, 18.5], [73.9]] gives one point with latitude 18.5 and
 * longitude 73.8.
 */
const pointsOf = ([polygon]: PropertyDetails['polygon']): readonly Point[] => {
  const { coordinates } = fieldsOf(polygon);
  return (Array.isArray(coordinates) ? (coordinates as unknown[]) : []).flatMap((point) => {
    const [longitude, latitude] = Array.isArray(point) ? point.map(numberIn) : [];
    // Compared with undefined and not tested for truth, since 0 is a valid coordinate on the
    // equator or the prime meridian.
    return longitude !== undefined && latitude !== undefined ? [{ latitude, longitude }] : [];
  });
};

/** The second step. */
export const PropertyDetailsSelectors = {
  getSelectedPropertyTypeConfigPD: createSelector(
    [answer('property_type'), answer('listing_feature_property_type_mapping_id')],
    (type, mapping) => ({
      property_type_id: type || '',
      listing_feature_property_type_mapping_id: mapping || '',
    }),
  ),
  getPropertyTypeForSelectedServicePD: getPropertyTypes as (state: State) => readonly PropertyTypeOption[],
  isSelectedPropertyTypeApartmentPD: (state: State): boolean => isFlat(answersIn(state).property_type),
  getLocality,
  getLocalityDetailsPD: getLocality,
  // Empty for a missing locality as well as for one without a name, so it can't tell the two
  // apart.
  getLocalityNamePD: (state: State): string => getLocality(state)?.name ?? '',
  getSublocalityPD: answer('sublocality') as (state: State) => PlaceRecord | undefined,
  /** The outline of the place. Empty when nobody knows it. */
  getPolygonPointsPD: createSelector([answer('polygon')], pointsOf),
  getMapLocalityPD: answer('maplocality'),
  /** How many look for a home there. Null until it is known. */
  getLocalityBuyerCountPD: (state: State): number | null =>
    numberIn(answersIn(state).locality_views?.count) ?? null,
  // Has the same condition as isLocalityInputDisabled below, under a name for those who ask about
  // the place and not about the input. A change to the rule belongs in isLocalityOfBuilding, so
  // that both keep agreeing.
  isLocalityAsPerBuilding: (state: State): boolean => isLocalityOfBuilding(answersIn(state)),
  /** A building that is known stands where it stands. */
  isLocalityInputDisabled: (state: State): boolean => isLocalityOfBuilding(answersIn(state)),
  getBuildingNamePD: answer('building_name'),
  getBuildingPD: answer('building_or_project_society'),
  // Undefined without a building, and also for one whose place isn't known, such as a record that
  // has just a name.
  getBuildingLatLongPD: (state: State): LonLat | undefined =>
    answersIn(state).building_or_project_society?.lon_lat,
  /** With a project that tells its kinds of flat, those that it has. */
  getBhksPD: createSelector([getBhksForType, getConfigs], (bhks, configs): readonly BhkOption[] =>
    configs.length ? configs : bhks,
  ),
  /** All that a property of this type can have, whatever its project tells. */
  getBhksExcludedProjectConfigPD: getBhksForType as (state: State) => readonly BhkOption[],
  getSelectedBhkPD: getBhk,
  getSelectedBhkExcludedProjectConfigPD: getChosenBhk,
  /** All kinds of flat of the chosen project … */
  getProjectConfigForSelectedBuilding: createSelector([getConfigs], (configs): readonly ProjectConfig[] =>
    configs.flatMap(({ projectConfig }) => projectConfig),
  ),
  /** … and those with the chosen number of rooms. */
  getProjectConfigForSelectedBhk: createSelector(
    [getConfigs, getBhk],
    (configs, bhk): readonly ProjectConfig[] => configs.find(({ key }) => key === bhk)?.projectConfig ?? [],
  ),
  getSelectedProjectConfigPD: answer('project_config'),
  getOtherOptionForBuiltUpAreaSelected: answer('other_selected'),
  getIsProjectConfigLoading: (state: State): boolean => sliceOf(state).isProjectConfigLoading,
  // Lies on the slice beside finalPayload, like the loading flag above: it isn't an answer of the
  // owner.
  getPlotConfig: (state: State) => sliceOf(state).plotConfig,
  getAreaUnitsPD: (): typeof AREA_UNITS => AREA_UNITS,
  getSelectedAreaUnitIdPD: answer('area_unit'),
  getBuiltUpAreaPD: answer('built_up_area'),
  getPlotAreaPD: answer('plot_area'),
  getPlotLengthPD: answer('plot_length'),
  getPlotWidthPD: answer('plot_width'),
  /** The furnishing. */
  getSelectedFeatureTypeIdPD: answer('furnished_type'),
  getShareListingWithAgentsPD: answer('share_listing_with_agent'),
  getPropertyTypeErrorPD: errorOf('PROPERTY_DETAILS', 'property_type'),
  getBuildingInfoErrorPD: errorOf('PROPERTY_DETAILS', 'building_name'),
  getLocalityErrorPD: errorOf('PROPERTY_DETAILS', 'locality'),
  getBhkErrorPD: errorOf('PROPERTY_DETAILS', 'bhk'),
  getProjectConfigErrorPD: errorOf('PROPERTY_DETAILS', 'project_config'),
  getBuiltUpAreaErrorPD: errorOf('PROPERTY_DETAILS', 'built_up_area'),
  getPlotAreaErrorPD: errorOf('PROPERTY_DETAILS', 'plot_area'),
  getPlotLengthErrorPD: errorOf('PROPERTY_DETAILS', 'plot_length'),
  getPlotWidthErrorPD: errorOf('PROPERTY_DETAILS', 'plot_width'),
  getFurnishedTypeErrorPD: errorOf('PROPERTY_DETAILS', 'furnished_type'),
};
