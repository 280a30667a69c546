/*
 * Loads the city lists, finds a city from a position and sends what has to follow when a city is
 * chosen. The finding epics match an answer against the lists in `citySelect` and emit a choice,
 * which comes back as an action to the epics that follow choices. Those store the city, clear what
 * belonged to the old one and ask for coordinates or localities. While a requirement is being
 * gathered, a city found by geolocation becomes the requirement's city instead of the searched
 * one. Matching depends on the lists, so they have to be in the state before a position can lead
 * to a city.
 */
import {
  defer,
  EMPTY,
  exhaustMap,
  filter,
  ignoreElements,
  merge,
  mergeMap,
  retry,
  scan,
  switchMap,
  take,
  type Observable,
} from 'rxjs';
import { REHYDRATE } from 'redux-persist';
import { netStatusChanged } from '../../frame/network/netInfo';
import { requestEpic } from '../../frame/network/requestEpic';
import type { FluxAction } from '../../frame/state/action';
import { setSelectedCityData } from '../../frame/state/common/commonActions';
import { hideRootLoader, showRootLoader } from '../../frame/state/common/userActions';
import type { AppEpic } from '../../frame/state/epics';
import { phoneOS } from '../../platform/platform';
import { MAP_COORDINATES, SERVICE_TYPE } from '../../shared/constants/vocabulary';
import { fieldsOf, numberOf, textOf } from '../../shared/utilities/answerFields';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { showNewToast } from '../../ui/toasts/toastActions';
import { MoEngageAttributes } from '../accounts/MoEngageAttributes';
import {
  clearHistory,
  initFetchNearbyLocalities,
  initFetchPopularLocalities,
  initFetchTrendingProjects,
  resetLocality,
  resetNearbyLocalities,
  setCityUuid,
  type SearchedService,
} from '../places/placeActions';
import { searchAt, serviceKey } from '../places/placeKinds';
import type { PlaceOptions, PlaceState } from '../places/PlaceOptions';
import { AGAIN, cityListUrl, queryOf } from '../places/placeUrls';
import { setRequirmentGatheringInfo } from '../places/requirmentGathering';
import {
  fetchAddressFromCoordinates,
  fetchCityCoordinates,
  fetchCityList,
  fetchedCitiesList,
  fetchSelectedCity,
  fetchSelectedCityViaGeolocation,
  setAddressFromCoordinates,
  setLocalSelectedCity,
  setSelectedCity,
  setSelectedCityCoordinates,
  type ChosenCity,
  type CityList,
  type CityLookup,
  type Position,
} from './cityActions';
import { loadCityList } from './cityList';
import { citiesOf, findCityData } from './cityRecords';

const { BUY_LC, PG_LC } = SERVICE_TYPE;

/** What was picked, looked at and found in the old city goes, unless the new one came with a place in it. */
const leaveCity = (cityChanged?: boolean): FluxAction[] => [
  ...(cityChanged ? [] : [resetLocality()]),
  clearHistory(),
  resetNearbyLocalities(),
];

/**
 * Both shapes travel under one action type. A lookup wraps its position, while a search has
 * `coords` at the top, so this key tells them apart.
 */
const isLookup = (asked: Position | CityLookup): asked is CityLookup => 'position' in asked;

/** The cities to search in, and what follows when one is chosen. */
export const createCityEpics = <State extends PlaceState>({
  getUrls,
  getService,
  getCity,
  isOnline,
  afterCity = () => [],
}: PlaceOptions<State>) => {
  const request = requestEpic.withTypes<State>();

  /** Of whose cities one is looked for. */
  const serviceFor = (asked: Position | CityLookup, state: State): SearchedService => {
    // The first that applies wins: the service named by a lookup, that of a requirement being
    // gathered, the searched one. A lookup without a service name goes on to the other two.
    const { isGatheringActive, service } = state.requirmentGathering;
    if (isLookup(asked) && asked.service?.name) return asked.service;
    return (isGatheringActive && service) || getService(state);
  };

  // Emits nothing itself: loadCityList dispatches the list, the failure and the sync time, and the
  // stream's own values are ignored.
  const fetchCities: AppEpic<State> = (actions, state, { ajax, dispatch }) => {
    const isOnlineAgain = actions.pipe(
      filter(netStatusChanged.match),
      filter(({ payload }) => payload.status === 'online'),
      take(1),
    );
    // A failed list waits for the next time the device comes online and then asks once. Any later
    // list action replaces that wait, so a success ends it and another failure starts it anew.
    const askedAgain = actions.pipe(
      filter(({ type }) => type === fetchedCitiesList.type),
      switchMap(({ error }) => (error ? isOnlineAgain : EMPTY)),
    );
    // Asking again during a load is ignored, so two loads can't write the file at once. The sync
    // time is read when a load starts, and the request is retried before its failure is announced.
    return merge(actions.pipe(filter(fetchCityList.match)), askedAgain).pipe(
      exhaustMap(() =>
        defer(() =>
          loadCityList({
            syncedAt: state.value.lastSyncTime.cities_previous_sync_time,
            request: ajax
              .get<CityList | null>(cityListUrl() + queryOf({ source: phoneOS() }))
              .pipe(retry({ count: AGAIN.times, delay: AGAIN.delay })),
            dispatch,
          }),
        ),
      ),
      ignoreElements(),
    );
  };

  /** Answers each choice from the state as it was before. */
  const following =
    (creator: typeof setSelectedCity, follow: (chosen: ChosenCity, state: State) => FluxAction[]) =>
    (actions: Observable<FluxAction>, state: { value: State }): Observable<FluxAction> =>
      actions.pipe(
        filter(creator.match),
        mergeMap(({ payload }) => (payload && !isEmpty(payload) ? follow(payload, state.value) : [])),
      );

  /** An older app stored less of a city than lookups need now. */
  const updateSelectedCity: AppEpic<State> = (actions, state) =>
    actions.pipe(
      filter((action) => action.type === fetchedCitiesList.type && !action.error),
      mergeMap(() => {
        // Only a city that has a uuid but no city_uuid is replaced by its full record. The uuid
        // stays the same, so followSelectedCity doesn't take it for a new city and the picked
        // place survives.
        const { uuid, city_uuid: cityUuid } = getCity(state.value);
        if (!uuid || cityUuid) return [];
        const cities = citiesOf(state.value.citySelect, serviceKey(getService(state.value)));
        const full = cities.find((city) => city.uuid === uuid);
        return full ? [setSelectedCity(full)] : [];
      }),
    );

  const fetchCityAt = request({
    on: fetchSelectedCity,
    overlap: 'latest',
    retry: AGAIN,
    request: ({ payload: { coords } }, state, { ajax }) =>
      ajax.get(
        `${getUrls(serviceKey(getService(state))).getRegionsNearMe}/${queryOf({
          lat: coords.latitude,
          lng: coords.longitude,
          source: 'web',
        })}`,
      ),
    // Ids may be numbers or text, so 12 and "12" have to match. The check for an id comes first
    // because String(undefined) would equal that of a listed city without one. With no match, no
    // city is chosen.
    done: (answer, _action, state) => {
      const { city_id: id } = fieldsOf(answer);
      const cities = citiesOf(state.citySelect, serviceKey(getService(state)));
      const city = id ? cities.find((known) => String(known.city_id) === String(id)) : undefined;
      return city && [setSelectedCity(city), setCityUuid({ uuid: city.uuid })];
    },
  });

  const setSelectedCityViaGeoLocation = request({
    on: fetchSelectedCityViaGeolocation,
    overlap: 'latest',
    retry: AGAIN,
    resumes: false,
    // A lookup works in the background, so only a search covers the screen. The same test in
    // `ended` takes the loader away again.
    begin: ({ payload }) => (isLookup(payload) ? undefined : showRootLoader()),
    request: ({ payload }, state, { ajax }) => {
      const { latitude, longitude } = (isLookup(payload) ? payload.position : payload).coords;
      const { getRegionsNearMe } = getUrls(serviceKey(serviceFor(payload, state)));
      return ajax.get(`${getRegionsNearMe}/${queryOf({ lat: latitude, lng: longitude, source: phoneOS() })}`);
    },
    // A city missing from the PG list is looked for in the buy list too. A lookup ends at its
    // callback, with or without a city, and changes no state here. A search without a city shows a
    // toast and leaves its callback uncalled; with one, the callback runs before the choice is
    // emitted.
    done: (answer, { payload, callback }, state) => {
      const { uuid, city_uuid: cityUuid } = fieldsOf(answer);
      const service = serviceFor(payload, state);
      const city =
        findCityData(state.citySelect, serviceKey(service), cityUuid) ??
        (service.name === PG_LC ? findCityData(state.citySelect, BUY_LC, cityUuid) : undefined);
      if (isLookup(payload)) return callback?.(city);
      if (!city) return showNewToast('Something went wrong. Please try again later.');
      callback?.(city);
      return [
        (state.requirmentGathering.isGatheringActive ? setLocalSelectedCity : setSelectedCity)(city),
        setCityUuid({ uuid: city.uuid }),
        searchAt(answer),
        initFetchNearbyLocalities({ uuid: textOf(uuid) }),
      ];
    },
    // The callback without a city tells whoever asked that the lookup is over. A search has the
    // toast instead.
    failed: (_error, { payload, callback }) =>
      isLookup(payload) ? callback?.() : showNewToast('Unable to locate you. Please try again later.'),
    ended: ({ payload }) => (isLookup(payload) ? undefined : hideRootLoader()),
  });

  // Choosing the same city again stores its record and runs afterCity, but keeps the place, the
  // history and the coordinates. `cityChanged` is taken off first, so it steers the reset without
  // being stored with the city.
  const followSelectedCity = following(setSelectedCity, ({ cityChanged, ...city }, state) => {
    const isNew = city.uuid !== getCity(state).uuid;
    MoEngageAttributes.setSearchCityAttribute(city.name ?? '');
    return [
      setSelectedCityData(city),
      ...afterCity(),
      ...(isNew ? [...leaveCity(cityChanged), fetchCityCoordinates({ uuid: city.uuid })] : []),
    ];
  });

  /** Another app may have chosen a city since this one was open. */
  const followCityElsewhere: AppEpic<State> = (actions, state) =>
    actions.pipe(
      scan<FluxAction, { uuid?: string; hasMoved: boolean }>(
        (last, { type }) => {
          // Each action leaves the current uuid behind for comparison with the next. With "a"
          // remembered, a REHYDRATE that brings "b" counts as a move, and the action after it
          // compares "b" with "b" and doesn't. The seed has no uuid, so the first action can't
          // count.
          const { uuid } = getCity(state.value);
          // The resets are sent along with the choice because the state already holds the new city
          // by then: followSelectedCity would find the uuids equal and clear nothing.
          return { uuid, hasMoved: type === REHYDRATE && Boolean(last.uuid && uuid) && last.uuid !== uuid };
        },
        { hasMoved: false },
      ),
      filter(({ hasMoved }) => hasMoved),
      mergeMap(({ uuid }) => [
        setSelectedCity(getCity(state.value)),
        ...leaveCity(),
        fetchCityCoordinates({ uuid }),
      ]),
    );

  // The search goes on where it was.
  const followLocalCity = following(setLocalSelectedCity, ({ cityChanged: _cityChanged, ...city }, state) => {
    // The city is kept even when offline or without a uuid; only the fetches are left out then. A
    // requirement without a service borrows the searched service's name for the popular
    // localities, but trending projects need the requirement itself to be for buying.
    const { service } = state.requirmentGathering;
    const name = service?.name ?? getService(state).name;
    return [
      setRequirmentGatheringInfo({ selectedCity: city }),
      ...(city.uuid && isOnline(state)
        ? [
            initFetchPopularLocalities({ cityUuid: city.uuid, service: name }),
            ...(service?.name === BUY_LC ? [initFetchTrendingProjects()] : []),
          ]
        : []),
    ];
  });

  const fetchSelectedCityCoordinates = request({
    on: fetchCityCoordinates,
    overlap: 'latest',
    retry: AGAIN,
    // The uuid in the action wins, then the requirement's city while one is gathered, then the
    // searched city. With none of them there is nothing to ask for.
    request: ({ payload }, state, { ajax }) => {
      const { isGatheringActive, selectedCity } = state.requirmentGathering;
      const uuid =
        payload?.uuid ?? (isGatheringActive ? selectedCity.uuid : undefined) ?? getCity(state).uuid;
      return uuid ? ajax.get(getUrls('').getCityLatLong(uuid)) : undefined;
    },
    // Both numbers must be there. If either is missing or zero the default pair is used whole, so
    // a latitude is never combined with a longitude from elsewhere.
    done: (answer) => {
      const { latitude, longitude } = fieldsOf(answer);
      return setSelectedCityCoordinates(
        latitude && longitude
          ? { latitude: numberOf(latitude), longitude: numberOf(longitude) }
          : MAP_COORDINATES,
      );
    },
    skipped: () => setSelectedCityCoordinates(MAP_COORDINATES),
    // A failure sets the default too, so the coordinates of the city before don't remain for the
    // new one.
    failed: () => setSelectedCityCoordinates(MAP_COORDINATES),
  });

  const getAddressFromLatLong = request({
    on: fetchAddressFromCoordinates,
    overlap: 'latest',
    retry: AGAIN,
    request: ({ payload: { latitude, longitude } }, _state, { ajax }) =>
      ajax.get(getUrls('').getAddressFromLatLong(latitude, longitude)),
    done: (answer) => setAddressFromCoordinates({ response: fieldsOf(answer) }),
    // Nothing is known of the point, and whoever waits for its address stops waiting.
    failed: () => setAddressFromCoordinates({ response: {} }),
  });

  // The list loading is returned beside these, not among them. Whoever installs only these gets no
  // lists from here, and the epics that match against `citySelect` depend on what it already
  // holds.
  const selectedCityEpics: readonly AppEpic<State>[] = [
    updateSelectedCity,
    fetchCityAt,
    setSelectedCityViaGeoLocation,
    followSelectedCity,
    followCityElsewhere,
    followLocalCity,
    fetchSelectedCityCoordinates,
    getAddressFromLatLong,
  ];
  return { fetchCities, selectedCityEpics };
};
