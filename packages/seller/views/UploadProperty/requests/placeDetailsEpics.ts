/*
 * Finds out about the places on the map: the centre of a city, the outline of a locality or city,
 * the number of people who look there, and the name of the spot under a pin. A pin in another
 * locality sets that locality and asks for its outline, and setting a locality in turn asks for
 * its views. Answers on outlines and views are stored only if they still fit the state. Without a
 * uuid the requests that need one aren’t sent.
 */
import { fieldsOf, numberIn, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { BasicDetailsSelectors } from '../state/BasicDetailsSelectors';
import { PropertyDetailsSelectors } from '../state/PropertyDetailsSelectors';
import type { LonLat, PlaceRecord } from '../state/UploadForm';
import {
  ALL_ACTIONS,
  fetchSearchCityInfo,
  PropertyDetailsActions,
  saveSearchCityInfo,
  saveSearchLandmark,
  UploadRequests,
  type NearMe,
} from '../state/uploadPropertyActions';
import { uploadPropertyConstants } from '../state/uploadPropertyConstants';
import { getSelectedLandmark } from '../state/uploadPropertySelectors';
import { uploadUrls } from './uploadUrls';

const { getLocality } = PropertyDetailsSelectors;

/** Where the map of a city begins. */
const fetchCityInfo = sellerRequest({
  on: fetchSearchCityInfo,
  overlap: 'latest',
  public: true,
  request: ({ payload: { uuid } }, _state, { ajax }) =>
    uuid ? ajax.get(uploadUrls.cityCentre(uuid)) : undefined,
  done: (answer, { payload: { uuid } }) => {
    // Both coordinates are needed. If one is missing or 0, nothing is saved and the map keeps the
    // centre that it had.
    const [latitude, longitude] = [numberIn(fieldsOf(answer).latitude), numberIn(fieldsOf(answer).longitude)];
    return latitude && longitude ? saveSearchCityInfo({ uuid, latitude, longitude }) : undefined;
  },
});

/**
 * Longitude first, as the outlines have it. Anything but a list with two numbers gives undefined.
 */
const pointIn = (value: unknown): LonLat | undefined => {
  const [longitude, latitude] = Array.isArray(value) ? value.map(numberIn) : [];
  return longitude !== undefined && latitude !== undefined ? [longitude, latitude] : undefined;
};

/** The outline of the place: of its locality, or of its city while that isn’t known. */
const fetchPolygon = sellerRequest({
  on: ALL_ACTIONS.fetchPolygon,
  overlap: 'latest',
  public: true,
  request: ({ payload: { uuid } }, _state, { ajax }) =>
    uuid ? ajax.get(uploadUrls.polygon(uuid)) : undefined,
  done: (answer, { payload: { uuid } }, state) => {
    const polygon = fieldsOf(fieldsOf(answer).data);
    // The choice may have changed while the outline was on its way, so its uuid is compared with
    // the locality and the city of this moment. One that fits neither is dropped.
    const isOfLocality = uuid === getLocality(state)?.uuid;
    const isOfCity = uuid === BasicDetailsSelectors.getSelectedCityUUidPD(state);
    if (isEmpty(polygon) || (!isOfLocality && !isOfCity)) return undefined;
    // Only a locality brings its own centre along. For a city `center` is undefined, even if the
    // answer has one.
    return ALL_ACTIONS.savePolygon({
      polygon: [polygon],
      center: isOfLocality ? pointIn(polygon.center) : undefined,
    });
  },
});

/** How many look for a home there. */
const fetchLocalityViewsOnLocalitySet = sellerRequest({
  on: PropertyDetailsActions.setLocalityInfo,
  overlap: 'latest',
  public: true,
  request: (_action, state, { ajax }) => {
    // Read from the state, which already holds the locality that the action has set.
    const polygonUuid = getLocality(state)?.uuid;
    const serviceType = BasicDetailsSelectors.getLookingToBD(state);
    return polygonUuid ? ajax.get(uploadUrls.buyerCount({ polygonUuid, serviceType })) : undefined;
  },
  // Of localities A and B set in turn, an answer for A that comes after B finds B in the state and
  // is dropped.
  done: (answer, { payload }, state) =>
    payload.locality?.uuid === getLocality(state)?.uuid
      ? ALL_ACTIONS.saveLocalityViews(fieldsOf(fieldsOf(answer).data))
      : undefined,
});

/** The smallest place that the back end names at a point. */
export const parseObjectOfNearMeLocation = (
  body: AnswerFields = {},
  preferNeighbourhood = false,
): AnswerFields => {
  // Goes from small to large and takes the first that the answer has. With a sublocality and a
  // locality the sublocality wins; a neighbourhood is looked at only when it is preferred.
  // `category` tells the caller which one it was, and an empty object means none.
  const keys = [...(preferNeighbourhood ? ['neighbourhood'] : []), 'sublocality', 'locality'];
  const category = keys.find((key) => body[key]);
  if (!category) return {};
  const place = fieldsOf(body[category]);
  return { ...place, display_name: textOf(place.name), category };
};

const { LOCATION_IS_NOT_PRESENT_FOR_LAT_LNG: UNKNOWN_PLACE, SOMETHING_WENT_WRONG } = uploadPropertyConstants;

/**
 * The landmark keeps its other fields but moves to the pin and is marked as an error. The search
 * text is cleared, so no earlier name stands beside a pin that has none.
 */
const noPlaceAt = ({ coordinate }: NearMe, state: SellerState, why: string): FluxAction[] => [
  saveSearchLandmark(''),
  ALL_ACTIONS.saveSelectedLandmark({ ...getSelectedLandmark(state), ...coordinate, isError: true }),
  showNewToast(why),
];

/** The locality in which a pin stands, if it is another one. */
const localityAt = (
  { locality, city }: AnswerFields,
  { coordinate: { latitude, longitude } }: NearMe,
  state: SellerState,
): FluxAction[] => {
  // A place without a uuid, or the locality that is already set, gives no actions, so moving the
  // pin within one locality doesn’t fetch its outline and views again.
  const found: PlaceRecord = fieldsOf(locality);
  if (!found.uuid || found.uuid === getLocality(state)?.uuid) return [];
  // “Baner” in “Pune” becomes “Baner, Pune”. If either name is missing, `filter` drops it and no
  // stray comma is left.
  const name = [textOf(found.name), textOf(fieldsOf(city).name)].filter(Boolean).join(', ');
  // The locality takes the point of the pin, longitude first. It is set before its outline is
  // asked for, since `fetchPolygon` compares the answer with the locality in the state.
  return [
    PropertyDetailsActions.setLocalityInfo({ locality: { ...found, name, lon_lat: [longitude, latitude] } }),
    ALL_ACTIONS.fetchPolygon({ uuid: found.uuid }),
  ];
};

/** Names the place on which a pin stands. */
const fetchNearMeRegionsByLatLng = sellerRequest({
  on: UploadRequests.fetchNearMeRegions,
  overlap: 'latest',
  debounce: 800,
  public: true,
  resumes: false,
  request: ({ payload: { coordinate } }, _state, { ajax }) =>
    ajax.get(uploadUrls.addressAt(coordinate.latitude, coordinate.longitude)),
  done: (answer, { payload }, state) => {
    const { coordinate, onUpdate, isNewLocalityFlow = false } = payload;
    const body = fieldsOf(answer);
    const place = parseObjectOfNearMeLocation(body, isNewLocalityFlow);
    // The caller’s text is emptied when nothing was found, and also when only a locality was, as
    // that names no smaller place. This comes before the early return so that both cases reach it.
    if (isEmpty(place) || place.category === 'locality') onUpdate?.('');
    if (isEmpty(place)) return noPlaceAt(payload, state, UNKNOWN_PLACE);
    // Later fields win: the place replaces what was known of the landmark, and the coordinates of
    // the pin replace any that the place has.
    const landmark = { ...getSelectedLandmark(state), ...place, isError: false, ...coordinate };
    // Only the flow for a new locality may change the locality; in the other the pin merely names
    // a landmark.
    return [
      ...(isNewLocalityFlow ? localityAt(body, payload, state) : []),
      ...(isNewLocalityFlow ? [ALL_ACTIONS.setMarkerPinMovement(true)] : []),
      saveSearchLandmark(textOf(place.name)),
      ALL_ACTIONS.saveSelectedLandmark(landmark),
    ];
  },
  // A failed request leaves the same state as a point without a place, with another toast.
  failed: (_error, { payload }, state) => noPlaceAt(payload, state, SOMETHING_WENT_WRONG),
});

export const placeDetailsEpics = [
  fetchCityInfo,
  fetchPolygon,
  fetchLocalityViewsOnLocalitySet,
  fetchNearMeRegionsByLatLng,
];
