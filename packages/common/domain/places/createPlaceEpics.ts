/*
 * Builds the epics that ask the back end for places: suggestions for typed text, the place where
 * the phone is, the neighbours of a place and the popular places of a city. The bundle's options
 * supply the addresses, the service and the city in use. Answers become actions that the place
 * slices reduce. Finding the phone's place can also start the request for its neighbours, and that
 * request relies on the slice having noted the place first.
 */
import { requestEpic } from '../../frame/network/requestEpic';
import type { FluxAction } from '../../frame/state/action';
import { hideRootLoader, showRootLoader } from '../../frame/state/common/userActions';
import type { AppEpic } from '../../frame/state/epics';
import { phoneOS } from '../../platform/platform';
import { SERVICE_TYPE } from '../../shared/constants/vocabulary';
import { fieldsOf, textOf } from '../../shared/utilities/answerFields';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { showNewToast } from '../../ui/toasts/toastActions';
import { setLocalSelectedCity, setSelectedCity } from '../cities/cityActions';
import { citiesOf, findCityData, type CityRecord } from '../cities/cityRecords';
import { filterSuggestions } from '../search/filterSuggestions';
import {
  cityAutocomplete,
  citySuggest,
  clearHistory,
  fetchCurrentLocationLocality,
  fetchedNearbyLocalities,
  fetchedPopularLocalities,
  initFetchNearbyLocalities,
  initFetchPopularLocalities,
  localityAutocomplete,
  localitySuggest,
  resetLocality,
  resetNearbyLocalities,
  setCityUuid,
  type LocalitySuggestion,
  type NearbyLocality,
  type SearchedService,
  type SuggestionRequest,
} from './placeActions';
import { parsePopularLocalities, searchAt, serviceKey } from './placeKinds';
import { placesWanted, type PlaceOptions, type PlaceState } from './PlaceOptions';
import { AGAIN, queryOf } from './placeUrls';

const PAUSE = 100;
const { RENT_LC, PG_LC, FM_LC, BUY_LC } = SERVICE_TYPE;

const textsOf = (value: unknown): string[] =>
  Array.isArray(value) ? value.filter((item) => typeof item === 'string') : [];

const suggestionOf = (template: unknown, cities: readonly CityRecord[]): LocalitySuggestion => {
  const {
    display_name: shown,
    name,
    type,
    uuid,
    sub_type: subType,
    url,
    polygon_uuids,
    show_serp,
  } = fieldsOf(template);
  // Without a type the place counts as a locality of super type "polygon"; a type such as
  // "project" serves as both type and super type.
  const kind = textOf(type);
  const around = textsOf(polygon_uuids);
  // The first known city whose own uuid or `city_uuid` is among the polygons around the place.
  // With no match `city_select_uuid` stays undefined.
  const city = cities.find((known) => around.some((id) => id === known.uuid || id === known.city_uuid));
  return {
    name: textOf(shown) || textOf(name),
    class: 'regions',
    type: kind || 'locality',
    uuid: textOf(uuid),
    super_type: !kind || kind === 'locality' ? 'polygon' : kind,
    city_id: 38,
    sub_type: textOf(subType),
    canonical: textOf(url),
    city_uuids: around,
    city_select_uuid: city?.uuid,
    show_serp: show_serp === true,
  };
};

/** Places by name, around the phone and around each other. */
export const createPlaceEpics = <State extends PlaceState>(options: PlaceOptions<State>) => {
  const { getUrls, getService, getCity, foundNothing = () => [] } = options;
  const request = requestEpic.withTypes<State>();

  // The payload counts only if it has both service and city; otherwise both come from
  // `placesWanted`, so that a service is not paired with the city of another search.
  const askedIn = ({ service, city }: SuggestionRequest, state: State) =>
    service && city ? { service, city } : placesWanted(options, state);

  // Later spreads win: without a city the type is "regions,project", but a commercial search then
  // narrows it to "regions". Paying guest searches are sent as rent, and flatmates go before the
  // service's own name.
  const suggestQuery = (
    text: string,
    { isFlatmates, isCommercial, name }: SearchedService,
    city: CityRecord | undefined,
  ): string =>
    queryOf({
      source: phoneOS(),
      query: text,
      ...(city
        ? { polygonUuid: city.uuid, size: 10, LumbriskExperiment: 'true', domainId: 5 }
        : { type: 'regions,project' }),
      ...(name === RENT_LC && !isFlatmates && { showProjects: 'true' }),
      service: isFlatmates ? FM_LC : name === PG_LC ? RENT_LC : name,
      ...(isCommercial && { regionSuperType: 'polygon', type: 'regions' }),
    });

  const localityAutocompleteEpic = request({
    on: [localityAutocomplete, cityAutocomplete],
    overlap: 'latest',
    // Questions from the city screen and from the locality search have keys of their own, as their
    // answers fill different slices.
    key: ({ payload }) => Boolean(payload.fromCitySelectScreen),
    debounce: PAUSE,
    retry: AGAIN,
    request: ({ payload }, state, { ajax }) => {
      const { text, service: asked, fromCitySelectScreen } = payload;
      if (!text.trim()) return undefined;
      const { service, city } = askedIn(payload, state);
      // The payload's own flag wins even when `askedIn` took the service from the state because
      // the payload had no city.
      const isFlatmates = asked?.isFlatmates ?? service.isFlatmates;
      // The city screen looks beyond the city in use, so no city goes along and `suggestQuery`
      // leaves out the polygon.
      const query = suggestQuery(text, { ...service, isFlatmates }, fromCitySelectScreen ? undefined : city);
      return ajax.get(getUrls(serviceKey({ ...service, isFlatmates })).searchSuggest + query);
    },
    // Blank text asks nothing, but the slices have already set their fetching flag. This empty
    // answer clears the flag along with the old suggestions.
    skipped: ({ payload: { fromCitySelectScreen } }) =>
      (fromCitySelectScreen ? citySuggest : localitySuggest)({ data: { results: [] } }),
    done: (answer, { payload }, state) => {
      const { text, fromCitySelectScreen } = payload;
      const { name = '' } = askedIn(payload, state).service;
      const { data } = fieldsOf(answer);
      const { templates } = fieldsOf(data);
      // The city lists lie under the names of services beside other fields of the slice, so each
      // key is passed to `citiesOf` and the results are joined for `suggestionOf`.
      const cities = Object.keys(state.citySelect).flatMap((key) => citiesOf(state.citySelect, key));
      const found = {
        data: {
          results: Array.isArray(templates) ? templates.map((place) => suggestionOf(place, cities)) : [],
        },
      };
      // Results for the city screen and for paying guests go through the filter; other searches
      // show what the back end found.
      const fit = fromCitySelectScreen || name === PG_LC ? filterSuggestions(found, name) : found;
      return [
        ...(isEmpty(data) ? foundNothing(text) : []),
        (fromCitySelectScreen ? citySuggest : localitySuggest)({ data: fit }),
      ];
    },
    // The action has the type of the successful one, with `error` set: the slices tell the two
    // apart through `on.failed`. The extra fields say which question failed.
    failed: (error, { payload }, state): FluxAction => {
      const { text, cursor, fromCitySelectScreen } = payload;
      const { service, city } = askedIn(payload, state);
      const { type } = fromCitySelectScreen ? citySuggest : localitySuggest;
      return { type, payload: { error, extra: { service, text, cursor, uuid: city.uuid } }, error: true };
    },
  });

  /** The place lies in another city than the one in use: that one changes too. */
  const moveTo = (city: CityRecord, isGathering: boolean): FluxAction[] => [
    clearHistory(),
    resetLocality(),
    resetNearbyLocalities(),
    (isGathering ? setLocalSelectedCity : setSelectedCity)(city),
    showNewToast(`Your city is changed to ${city.name ?? ''}`),
    setCityUuid({ uuid: city.uuid }),
  ];

  const currentLocationLocalityEpic = request({
    on: fetchCurrentLocationLocality,
    overlap: 'latest',
    retry: AGAIN,
    resumes: false,
    begin: () => showRootLoader(),
    request: ({ payload: { coords } }, state, { ajax }) =>
      ajax.get(
        `${getUrls(serviceKey(getService(state))).getRegionsNearMe}/${queryOf({
          lat: coords.latitude,
          lng: coords.longitude,
          source: phoneOS(),
        })}`,
      ),
    done: (answer, { payload, found }, state) => {
      const { uuid, city_uuid: cityUuid } = fieldsOf(answer);
      // An answer without a uuid names no place, so this stops before the city or the picked
      // places change.
      if (!textOf(uuid)) return showNewToast('Unable to locate you. Please try again later.');
      const { requirmentGathering, citySelect } = state;
      const { isGatheringActive } = requirmentGathering;
      // The caller's service comes first, then that of a requirement being told, then that of the
      // search.
      const service =
        payload.service ?? ((isGatheringActive && requirmentGathering.service) || getService(state));
      const inUse = isGatheringActive ? requirmentGathering.selectedCity : getCity(state);
      const here = [searchAt(answer), initFetchNearbyLocalities({ uuid: textOf(uuid) })];
      // In the same city nothing needs resetting and no city record is looked up. A caller with
      // `found` goes on regardless, because it is to be given the record.
      if (!found && inUse.city_uuid === cityUuid) return here;
      // Paying guest searches fall back on the cities for buying when their own list lacks this
      // one.
      const city =
        findCityData(citySelect, serviceKey(service), cityUuid) ??
        (service.name === PG_LC ? findCityData(citySelect, BUY_LC, cityUuid) : undefined);
      if (!city) return showNewToast('Something went wrong, Try again later');
      // With `found` the caller decides what follows: the city in use, the history and the picked
      // places are not touched here.
      if (found) return found(searchAt(answer).payload, city);
      // The resets must come first. After `here`, they would remove the entry that
      // `initFetchNearbyLocalities` makes for the place, and its neighbours would be dropped on
      // arrival.
      return [...moveTo(city, isGatheringActive), ...here];
    },
    failed: () => showNewToast('Unable to locate you. Please try again later.'),
    // Neither `done` nor `failed` hides the loader that `begin` shows; it is taken down here.
    ended: () => hideRootLoader(),
  });

  const fetchNearbyLocalities = request({
    on: initFetchNearbyLocalities,
    request: ({ payload: { uuid, service } }, state, { ajax }) => {
      const key = serviceKey(service ?? getService(state));
      const urls = getUrls(key);
      // Rent has an address of its own that takes the place in the query; for other services the
      // place is part of the address and the service goes in the query.
      return ajax.get(
        key === RENT_LC
          ? urls.rentNearbyLocalities + queryOf({ uuid })
          : urls.nearbyLocalities(uuid) + queryOf({ service: key }),
      );
    },
    done: (answer, { payload: { uuid } }, { nearbyLocalities: { nearbyLocalities: picked } }) => {
      // The list comes either bare or under `data`.
      const near: unknown = Array.isArray(answer) ? answer : fieldsOf(answer).data;
      // Its place was given up meanwhile, or the whole city was.
      if (!Array.isArray(near) || !(uuid in picked)) return;
      // Places that are picked already are not offered again: with A and B picked, neighbours B
      // and C of A leave only C.
      const others = near
        .map((place) => fieldsOf(place) as NearbyLocality)
        .filter((place) => !(textOf(place.uuid) in picked));
      return fetchedNearbyLocalities({ [uuid]: others });
    },
    // Merging an empty record changes nothing, so the place keeps the empty list that it got when
    // the request began.
    failed: () => fetchedNearbyLocalities({}),
  });

  const fetchPopularLocalities = request({
    on: initFetchPopularLocalities,
    overlap: 'latest',
    key: ({ payload: { service = BUY_LC } }) => service,
    // Paying guests, a missing service or a missing city ask nothing and go to `skipped`, which
    // files an empty list under the service, or under buy if none was given.
    request: ({ payload: { service, cityUuid } }, _state, { ajax }) =>
      service && service !== PG_LC && cityUuid
        ? ajax.get(
            getUrls(service).popularLocalities + queryOf({ city_uuid: cityUuid, service_type: service }),
          )
        : undefined,
    done: (answer, { payload: { service = BUY_LC, cityUuid } }) =>
      fetchedPopularLocalities({
        data: parsePopularLocalities(answer, service),
        cityUuid,
        serviceName: service,
      }),
    skipped: ({ payload: { service = BUY_LC } }) =>
      fetchedPopularLocalities({ data: [], serviceName: service }),
    // No city goes along, and the slice takes that as the sign of a failure.
    failed: (_error, { payload: { service = BUY_LC } }) =>
      fetchedPopularLocalities({ data: [], serviceName: service }),
  });

  // `satisfies` checks each entry as an epic and still keeps the exact names for whoever uses the
  // result.
  const epics = {
    localityAutocompleteEpic,
    currentLocationLocalityEpic,
    fetchNearbyLocalities,
    fetchPopularLocalities,
  } satisfies Record<string, AppEpic<State>>;
  return epics;
};
