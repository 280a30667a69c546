/*
 * Fetches what is known of a chosen building or project and stores it for the form. `fetchDetails`
 * reads either kind of answer into one shape, `Found`, from which it sets the building and its
 * locality and asks for the outline. `fetchProjectConfig` then adds a project’s flats, plots and
 * amenities. Both compare the uuid they asked for with the state before they store anything, so
 * the choice has to be in the state by the time the answer comes.
 */
import type { FluxAction } from '@tavreno/common/frame/state/action';
import {
  fieldsOf,
  numberIn,
  numberOf,
  recordsOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { BasicDetailsSelectors } from '../state/BasicDetailsSelectors';
import { PropertyDetailsSelectors } from '../state/PropertyDetailsSelectors';
import type {
  BhkConfigs,
  BhkOption,
  Building,
  LonLat,
  PlaceRecord,
  ProjectConfig,
  SelectedAmenities,
} from '../state/UploadForm';
import {
  ALL_ACTIONS,
  PropertyDetailsActions,
  saveFlowConstData,
  setSelectedAmenities,
  UploadRequests,
  type ChosenBuilding,
  type LocalityInfo,
} from '../state/uploadPropertyActions';
import { uploadPropertyConstants } from '../state/uploadPropertyConstants';
import { CONSTRUCT_STATUS, INTEGER } from '../state/uploadPropertyOptions';
import { getAmenitySections, getSelectedAmenities } from '../state/uploadPropertySelectors';
import { sliceOf } from '../state/uploadSlice';
import { uploadUrls } from './uploadUrls';

const { setBuildingInfo, setLocalityInfo } = PropertyDetailsActions;

const LOCALITY_KINDS = ['locality', 'sublocality', 'neighbourhood'] as const;

/**
 * Longitude comes first, as in `[73.78, 18.56]`. The check is against `undefined`, so a coordinate
 * of 0 still makes a point, while a list with one number makes none.
 */
const pointOf = (value: unknown): LonLat | undefined => {
  const [longitude, latitude] = Array.isArray(value) ? value.map(numberIn) : [];
  return longitude !== undefined && latitude !== undefined ? [longitude, latitude] : undefined;
};

const firstText = (list: unknown): string => (Array.isArray(list) ? textOf(list[0]) : '');

/**
 * What both readers return, so that `done` needn’t know whether it was a building or a project.
 */
interface Found {
  building: ChosenBuilding;
  place: LocalityInfo;
  /** Where its outline is asked for when no locality is known. */
  cityUuid: string;
}

/**
 * Reads the first record of the answer and throws when there is none. The locality is the first of
 * the surrounding outlines whose `feature_type` is among `LOCALITY_KINDS`; when none is,
 * `locality` and `boundingBox` stay undefined and the outline is asked for by city.
 */
const readBuilding = (answer: unknown, uuid: string): Found => {
  const [found] = recordsOf(answer);
  if (!found) throw new Error('Nobody knows this building');
  const { immediate_polygon: around } = found;
  const locality = (Array.isArray(around) ? around.map(fieldsOf) : []).find(({ feature_type: kind }) =>
    LOCALITY_KINDS.some((one) => one === kind),
  ) as PlaceRecord | undefined;
  const name = textOf(found.name);
  const building: Building = {
    id: found.id,
    name,
    uuid,
    lon_lat: pointOf(found.lon_lat),
    type: 'building',
    boundingBox: locality?.uuid,
  };
  return {
    building: { building, building_name: name },
    place: { locality },
    cityUuid: firstText(found.bounding_box_uuids),
  };
};

/**
 * Keeps just the fields that the form uses. A place without a name counts as no place, and
 * `bounding_box_uuids` is left out altogether when there is none, instead of being set to
 * undefined.
 */
const named = (place: unknown): PlaceRecord | undefined => {
  const { name, uuid, bounding_box_uuids } = fieldsOf(place) as PlaceRecord;
  return name ? { name, uuid, ...(bounding_box_uuids && { bounding_box_uuids }) } : undefined;
};

/**
 * A project is known by its name: without one this throws, even if the answer holds other fields.
 */
const readProject = (answer: unknown, uuid: string): Found => {
  const data = fieldsOf(fieldsOf(answer).data);
  const name = textOf(data.name);
  if (!name) throw new Error('Nobody knows this project');
  const { locality, sublocality, neighbourhood } = fieldsOf(data.polygons_hash);
  // The first place with a uuid wins, from the largest to the smallest. When the locality has a
  // name but no uuid and the sublocality has both, the sublocality becomes `place`, while
  // `onlylocality` below still holds the locality.
  const place = [locality, sublocality, neighbourhood].map(named).find((one) => one?.uuid);
  const isOfferPresent = Array.isArray(data.offers_data) && data.offers_data.length > 0;
  const building: Building = {
    id: data.id,
    name,
    uuid,
    type: 'project',
    lon_lat: pointOf([data.longitude, data.latitude]),
    boundingBox: place?.uuid,
    isOfferPresent,
    projectUrl: textOf(data.inventory_canonical_url),
    propertyTypes: data.property_types,
  };
  // `show_project_offers` is a list: `[true]` with at least one offer, otherwise an empty one.
  return {
    building: { building, building_name: name, show_project_offers: isOfferPresent ? [true] : [] },
    place: { locality: place, onlylocality: named(locality), sublocality: named(sublocality) },
    cityUuid: firstText(data.city_select_uuid),
  };
};

const { fetchBuildingDetails, fetchProjectDetails } = UploadRequests;

/** Of several that are chosen one after the other, only the last counts, whichever is answered last. */
const fetchDetails = sellerRequest({
  on: [fetchBuildingDetails, fetchProjectDetails],
  overlap: 'latest',
  public: true,
  request: ({ type, payload: { uuid } }, _state, { ajax }) =>
    ajax.get(type === fetchProjectDetails.type ? uploadUrls.project(uuid) : uploadUrls.building(uuid)),
  done: (answer, { type, payload: { uuid } }, state): FluxAction[] => {
    // Another has been typed since, or the property is in another city.
    if (sliceOf(state).awaitedBuilding !== uuid) return [];
    // Both action types share this request, so the type decides here how the answer is read, just
    // as it decided above which address was asked.
    const read = type === fetchProjectDetails.type ? readProject : readBuilding;
    const { building, place, cityUuid } = read(answer, uuid);
    // The city chosen in the form goes before the one in the answer. `||` also passes over an
    // empty text, which `??` would keep.
    const city = BasicDetailsSelectors.getSelectedCityUUidPD(state) || cityUuid;
    // The outline is that of the locality if it has a uuid, otherwise that of the city.
    // `setLocalityInfo` goes before the request for it, because an outline is kept only if its
    // uuid is that of the locality or city in the state when it arrives.
    return [
      setBuildingInfo(building),
      setLocalityInfo(place),
      ALL_ACTIONS.fetchPolygon({ uuid: place.locality?.uuid ?? city }),
    ];
  },
  // Else a tap on a building would have done nothing at all.
  failed: (_error, { payload: { uuid } }, state) =>
    sliceOf(state).awaitedBuilding === uuid
      ? showNewToast(uploadPropertyConstants.SOMETHING_WENT_WRONG)
      : undefined,
  ended: ({ payload }) => payload.onEnd?.(),
});

/**
 * Groups the flats by the key of their BHK option. Labels in the answer have no space, so the
 * option “2 BHK” is found under “2BHK”. A label without an option, or one whose list is empty,
 * gets no entry.
 */
const configsIn = (
  apartments: AnswerFields,
  projectExtraData: AnswerFields,
  bhks: readonly BhkOption[],
): Record<string, BhkConfigs> => {
  const entries = Object.entries(apartments).flatMap(([label, list]) => {
    const bhk = bhks.find((option) => option.label.replace(' ', '') === label);
    if (!bhk || !Array.isArray(list)) return [];
    // The lowest priority comes first: 3, 1, 2 becomes 1, 2, 3. `toSorted` makes a new list and
    // leaves the answer as it was.
    const projectConfig = list
      .map(fieldsOf)
      .toSorted((one, other) => numberOf(one.priority) - numberOf(other.priority))
      .map((config) => configOf(config, bhk.key, projectExtraData));
    return projectConfig.length ? [[bhk.key, { ...bhk, projectConfig }] as const] : [];
  });
  return Object.fromEntries(entries);
};

/**
 * Builds an id out of the key, the bathrooms and the area, which replaces any id in the answer:
 * key 2 with 2 bathrooms and 950 becomes `2_2_950`. Plots use the key `plot`. The facts on the
 * project travel with each flat.
 */
const configOf = (
  config: AnswerFields,
  key: number | string,
  projectExtraData: AnswerFields,
): ProjectConfig => ({
  ...config,
  id: [key, config.bathrooms, config.recommended_area].join('_'),
  projectExtraData,
});

/** What the project has, the owner’s home has too. */
const amenitiesOf = (project: AnswerFields, state: SellerState): SelectedAmenities => {
  // Goes by the amenities that the form offers, so one that only the project lists is dropped. An
  // amenity that is counted starts at 1, the others at true.
  const items = getAmenitySections(state).flatMap(({ data }) => data);
  return Object.fromEntries(
    items
      .filter(({ amenity }) => amenity in project)
      .map(({ amenity, type }) => [amenity, type === INTEGER ? 1 : true]),
  );
};

/**
 * `current_status` turns from a text into a yes or no: false when it equals the first label of
 * `CONSTRUCT_STATUS`, whatever the case of the letters. An age of 0 stays 0, since `??` replaces
 * only null and undefined.
 */
const factsIn = (record: AnswerFields): AnswerFields => ({
  current_status: textOf(record.current_status).toLowerCase() !== CONSTRUCT_STATUS[0].label.toLowerCase(),
  age_of_property: record.age_of_property ?? '',
  rera_id: record.rera_id ?? '',
});

/**
 * The flats and plots that a project has. Those that are known aren’t asked for again: the answers stay as they are, and
 * so does what somebody has told while these were on their way.
 */
const fetchProjectConfig = sellerRequest({
  on: UploadRequests.fetchProjectConfig,
  overlap: 'first',
  // `overlap` goes by this key, the uuid of the project.
  key: ({ payload: { buildingUUID } }) => buildingUUID,
  public: true,
  // Being in `project_config` is what counts, not having flats: a project whose flats matched no
  // option is stored as an empty object and is known all the same.
  request: ({ payload: { buildingUUID } }, state, { ajax }) =>
    buildingUUID in sliceOf(state).flowConstantData.project_config
      ? undefined
      : ajax.get(uploadUrls.projectConfig(buildingUUID)),
  done: (answer, { payload: { buildingUUID } }, state): readonly FluxAction[] => {
    const record = fieldsOf(fieldsOf(fieldsOf(fieldsOf(answer).data).data).data);
    const slice = sliceOf(state);
    const building = PropertyDetailsSelectors.getBuildingPD(state);
    // Without flats in the answer, or with another building chosen meanwhile, nothing is stored.
    // The uuid then stays out of `project_config`, so the project can be asked for again.
    if (!record.apartment_configs || building?.uuid !== buildingUUID) return [];
    const apartments = fieldsOf(record.apartment_configs);
    const projectData = factsIn(record);
    // Plots have no BHK option to be grouped by, so they are read on their own and stored through
    // `setPlotConfig`.
    const plots = (Array.isArray(apartments.ResidentialPlot) ? apartments.ResidentialPlot : []).map((plot) =>
      configOf(fieldsOf(plot), 'plot', projectData),
    );
    const configs = configsIn(apartments, projectData, slice.bhks);
    // The order of the spreads decides who wins: the amenities already selected go over those of
    // the project, and the new flats are added to those of projects stored before.
    return [
      setSelectedAmenities({
        ...amenitiesOf(fieldsOf(record.project_amenities), state),
        ...getSelectedAmenities(state),
      }),
      saveFlowConstData({
        project_config: { ...slice.flowConstantData.project_config, [buildingUUID]: configs },
      }),
      ALL_ACTIONS.setPlotConfig({ data: plots, projectData, selectedItem: null }),
    ];
  },
  ended: () => PropertyDetailsActions.hideProjectConfigLoader(),
});

/** What is known of the building or project that an owner has chosen. */
export const buildingEpics = [fetchDetails, fetchProjectConfig];
