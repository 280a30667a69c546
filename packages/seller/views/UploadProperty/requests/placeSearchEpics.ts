/*
 * Searches for buildings, sublocalities and landmarks by name. `placesIn` brings the different
 * answers into one shape, `FoundPlace`. What `answer` returns goes to whoever asked; only the
 * landmarks are put in the store too. The searches that follow typing wait for a pause of
 * `TYPING`, whereas the sublocalities of a locality are fetched at once.
 */
import { AGAIN } from '@tavreno/common/domain/places/placeUrls';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { FoundPlace } from '../../shared/places/placesRoutes';
import { logNonFatalUIEvent } from '../../shared/nonFatalReports';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { BasicDetailsSelectors } from '../state/BasicDetailsSelectors';
import { PropertyDetailsSelectors } from '../state/PropertyDetailsSelectors';
import { ALL_ACTIONS, fetchLandmarkData, UploadRequests } from '../state/uploadPropertyActions';
import { uploadPropertyConstants } from '../state/uploadPropertyConstants';
import { API_PARAM_CONFIG, uploadUrls } from './uploadUrls';

/** Whoever pauses for so long has typed what they look for, in milliseconds. */
const TYPING = 800;

/**
 * Until the owner has said what the home is for, the search takes it to be for rent.
 */
const serviceIn = (state: Parameters<typeof BasicDetailsSelectors.getLookingToBD>[0]): string =>
  BasicDetailsSelectors.getLookingToBD(state) || SELLER_CONSTANTS.SERVICE_RENT;

/**
 * A place needs a name, from `name` or else `display_name`, and is dropped without one.
 * `full_name` falls back to that name, and `uuid` is always a text. The other fields stay, so
 * `searchBuildings` can still read `city_select_uuid`. Anything but a list gives no places.
 */
const placesIn = (list: unknown): FoundPlace[] =>
  (Array.isArray(list) ? list.map(fieldsOf) : []).flatMap((place: AnswerFields) => {
    const name = textOf(place.name) || textOf(place.display_name);
    return name
      ? [{ ...place, name, uuid: textOf(place.uuid), full_name: textOf(place.full_name) || name }]
      : [];
  });

/** Those of the chosen city, and those of which nobody says where they stand. */
const searchBuildings = sellerRequest({
  on: UploadRequests.searchBuildings,
  overlap: 'latest',
  debounce: TYPING,
  resumes: false,
  retry: AGAIN,
  public: true,
  request: ({ payload: { params } }, _state, { ajax }) => ajax.get(uploadUrls.buildingSearch(params)),
  // An answer without `results` is reported but doesn’t fail: whoever asked gets an empty list. An
  // empty `results` is an ordinary answer and isn’t reported.
  answer: (answer, { payload: { params } }) => {
    const data = fieldsOf(fieldsOf(answer).data);
    if (!('results' in data))
      logNonFatalUIEvent({
        errorMsg: 'No results key found in api response',
        extras: { methodName: 'searchBuildings', fileName: 'UploadProperty/requests/placeSearchEpics' },
      });
    // Drops a building only if it names a city and that isn’t the `polygon_uuid` which was
    // searched.
    return placesIn(data.results).filter(
      ({ city_select_uuid: city }) => !city || city === params.polygon_uuid,
    );
  },
});

const fetchSublocalities = sellerRequest({
  on: UploadRequests.fetchSublocalities,
  overlap: 'latest',
  retry: AGAIN,
  public: true,
  // Asks for the first ten of both kinds in one request; there is no text to search by.
  request: ({ payload: { service_type, city_uuid, locality_uuid } }, _state, { ajax }) =>
    ajax.get(
      uploadUrls.sublocalities({
        service_type,
        feature_type_name: 'neighbourhood,sublocality',
        city_uuids: city_uuid,
        locality_uuid,
        size: 10,
        offset: 0,
      }),
    ),
  answer: (answer) => placesIn(fieldsOf(answer).response),
});

const fetchSublocalitiesAndLandmarks = sellerRequest({
  on: UploadRequests.fetchSublocalitiesAndLandmarks,
  overlap: 'latest',
  debounce: TYPING,
  resumes: false,
  public: true,
  // The fixed values come after `params`, so a caller can’t change them. Without a locality
  // `polygonUuid` is an empty text.
  request: ({ payload: { params } }, state, { ajax }) =>
    ajax.get(
      uploadUrls.sublocalitiesAndLandmarks({
        ...params,
        size: 15,
        source: API_PARAM_CONFIG.source_name,
        platform: phoneOS(),
        subTypes: 'establishment,locality',
        polygonSubTypes: 'sublocality',
        domainId: 5,
        service: serviceIn(state),
        polygonUuid: PropertyDetailsSelectors.getLocality(state)?.uuid ?? '',
        crossCityExperiment: false,
        querySearchRequired: false,
        LumbriskExperiment: true,
      }),
    ),
  answer: (answer) => placesIn(fieldsOf(fieldsOf(answer).data).templates),
});

const { NO_LANDMARK_FOUND } = uploadPropertyConstants;

const searchLandmarks = sellerRequest({
  on: fetchLandmarkData,
  overlap: 'latest',
  debounce: TYPING,
  resumes: false,
  public: true,
  // Here `params` comes last, the other way round from the search above, so a caller may replace
  // the defaults, such as the city in `polygon_uuid`.
  request: ({ payload: { params } }, state, { ajax }) =>
    ajax.get(
      uploadUrls.locationSuggest({
        source_name: 'APP',
        feature_type: 'establishment',
        super_type: 'establishment',
        service_type: serviceIn(state),
        polygon_uuid: BasicDetailsSelectors.getSelectedCityUUidPD(state),
        ...params,
      }),
    ),
  answer: placesIn,
  // `done` gets the answer as it came, not what `answer` made of it, so the places are read once
  // more. An empty list is stored with a message, and a list with places clears the message.
  done: (answer) => {
    const data = placesIn(answer);
    return ALL_ACTIONS.saveLandmarkData({ data, error: data.length ? '' : NO_LANDMARK_FOUND });
  },
  // Also empties the list, so the places of an earlier search don’t stay below the message.
  failed: () => ALL_ACTIONS.saveLandmarkData({ data: [], error: NO_LANDMARK_FOUND }),
});

/** Places by name. */
export const placeSearchEpics = [
  searchBuildings,
  fetchSublocalities,
  fetchSublocalitiesAndLandmarks,
  searchLandmarks,
];
