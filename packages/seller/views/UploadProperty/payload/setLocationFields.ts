/*
 * Works out the fields that say where a home is: the building, the regions by their kind, and a
 * point. The records of the form are first narrowed to those that count, depending on whether the
 * owner typed the building or the locality. From these come the common fields, and then one of two
 * layers may be spread over them: one for a typed locality, or one for the new locality screen.
 * Keys that hold undefined are used on purpose, to take back fields set before.
 */
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { getLandmarkAsLocalityExp, getNewLocalityScreen } from '../../shared/remoteSwitches';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { isLandmarkValid } from '../state/landmarks';
import type { Building, Landmark, LonLat, PlaceRecord, PropertyDetails } from '../state/UploadForm';
import { sliceOf } from '../state/uploadSlice';
import type { FlatFields } from './FlatFields';

/**
 * The records may be empty but are never undefined, so their fields can be read without a check.
 */
interface LocationSource {
  building: Building;
  locality: PlaceRecord;
  onlylocality: PlaceRecord;
  sublocality: PlaceRecord;
  center?: LonLat;
  /** What kind of place the outline is of. */
  kind: string;
}

/** Which of the records tell where the home is. */
const getLocationSource = (details: PropertyDetails): LocationSource => {
  const { building_or_project_society: building = {}, locality = {}, polygon, maplocality } = details;
  const { onlylocality = {}, sublocality = {} } = details;
  const nothing = { onlylocality: {}, sublocality: {}, kind: '' };
  // Its outline may be unknown.
  const kind = textOf(polygon[0]?.feature_type) || textOf(locality.feature_type ?? locality.type);
  const center = maplocality?.center;
  // A building that wasn’t typed, or none at all, leaves every record in use. If the building was
  // typed, `onlylocality` is dropped; if the locality was typed too, the sub-locality, the centre
  // and the kind go as well, and little more than the names is left.
  if (!building.is_user_added) return { building, locality, onlylocality, sublocality, center, kind };
  if (!locality.is_user_added) return { ...nothing, building, locality, sublocality, center, kind };
  return { ...nothing, building, locality };
};

/** Each place under the name of its kind. */
const regionsOf = ({ onlylocality, sublocality, locality, kind }: LocationSource): FlatFields => {
  // `onlylocality` goes first because `locality` may itself be the inner place. With Phase 1
  // chosen in Baner, `locality` is 'phase' and `onlylocality` is 'baner', and the region must be
  // 'baner'.
  const own = onlylocality.uuid || locality.uuid;
  const inner = sublocality.uuid;
  const innerKind = textOf(sublocality.feature_type ?? sublocality.type);
  // If both uuids are the same, the locality is left out, so that one place isn’t sent under two
  // kinds. Either the outline or the record itself can make the inner place a neighbourhood;
  // otherwise it counts as a sub-locality.
  if (inner) {
    const isNeighbourhood = kind === 'neighbourhood' || innerKind === 'neighbourhood';
    return {
      region_locality_uuid: own === inner ? undefined : own,
      [isNeighbourhood ? 'region_neighbourhood_uuid' : 'region_sublocality_uuid']: inner,
    };
  }
  // With no inner place, the chosen one may still be a smaller kind: 'sublocality' gives
  // `region_sublocality_uuid`. Any other kind, also an unknown one, counts as a locality.
  const isInner = kind === 'neighbourhood' || kind === 'sublocality';
  return { [isInner ? `region_${kind}_uuid` : 'region_locality_uuid']: own };
};

const pointFields = (point: LonLat | undefined): FlatFields => {
  // The longitude comes first in a LonLat. A missing point gives two undefined halves, which
  // aren’t finite, so no field is returned and an earlier point survives the spread.
  const [longitude, latitude] = point?.map(Number) ?? [];
  if (!Number.isFinite(longitude) || !Number.isFinite(latitude)) return {};
  return { latitude: latitude?.toFixed(6), longitude: longitude?.toFixed(6) };
};

/**
 * The numbers are passed on as they are, without the six decimals of pointFields.
 */
const placeOfLandmark = ({ latitude, longitude, name }: Landmark): FlatFields => ({
  latitude,
  longitude,
  locality_name: name,
});

/**
 * These keys must be present with undefined: a spread then overwrites the point and also the
 * city’s uuid from an earlier builder. Leaving the keys out would keep the old values.
 */
const NO_PLACE: FlatFields = {
  region_bounding_box_uuid: undefined,
  latitude: undefined,
  longitude: undefined,
};

/** Of a locality that nobody knows, its name, and the landmark in its place. */
const typedPlace = (
  locality: PlaceRecord,
  city: string,
  landmark: Landmark | undefined,
  isExperimentOn: boolean,
): FlatFields => ({
  'flat_details.manual_locality': locality.name,
  'flat_details.manual_city': city,
  ...(isExperimentOn
    ? { ...(landmark && placeOfLandmark(landmark)), location_added_by_landmark: Boolean(landmark) }
    : NO_PLACE),
});

/** Where the home is. Without any point nothing is said of one. */
export const setLocationFields = (state: State): FlatFields => {
  const { finalPayload, location_visibility_scale, is_pin_moved, selectedLandmark } = sliceOf(state);
  const source = getLocationSource(finalPayload.PROPERTY_DETAILS);
  const { building, locality, onlylocality, sublocality, center } = source;
  const landmark = isLandmarkValid(selectedLandmark) ? selectedLandmark : undefined;
  // A typed locality that has a uuid is treated like a known one.
  const isTyped = Boolean(locality.is_user_added) && !locality.uuid;
  // Turned into a LonLat, longitude first, so that it can stand in the same chain as the other
  // points.
  const marked: LonLat | undefined =
    landmark?.longitude && landmark.latitude ? [landmark.longitude, landmark.latitude] : undefined;
  // The first point that exists is taken: the building’s, the landmark’s, the centre of the
  // outline, the sub-locality’s, and last that of `onlylocality`. So a landmark never moves a
  // building whose place is known.
  const fields: FlatFields = {
    ...(building.name && { region_entity_name: building.name }),
    ...(building.uuid && { region_entity_id: building.uuid }),
    ...(building.type && { region_entity_type: building.type }),
    flat_level_show_building_name: true,
    ...regionsOf(source),
    locality_name: sublocality.name || locality.name,
    sublocality: sublocality as AnswerFields,
    ...pointFields(building.lon_lat ?? marked ?? center ?? sublocality.lon_lat ?? onlylocality.lon_lat),
  };
  // This comes before the switch of the new screen, so a typed locality gets neither the
  // visibility scale nor the pin field.
  if (isTyped) {
    const city = finalPayload.BASIC_DETAILS.search_city?.name ?? '';
    return { ...fields, ...typedPlace(locality, city, landmark, getLandmarkAsLocalityExp(state)) };
  }
  if (!getNewLocalityScreen(state)) return fields;
  // Here a landmark replaces even the building’s point, and its name replaces that of the
  // locality. Without a landmark the locality’s own point is used; if it has none, the point
  // chosen above stays.
  return {
    ...fields,
    ...(landmark ? placeOfLandmark(landmark) : !isEmpty(locality.lon_lat) && pointFields(locality.lon_lat)),
    'flat_details.location_visibility_scale': location_visibility_scale,
    'flat_details.is_pin_moved': is_pin_moved,
  };
};
