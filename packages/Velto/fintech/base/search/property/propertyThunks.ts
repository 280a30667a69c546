/*
 * Holds what the page of a home sets off elsewhere: more lists, a move of the search to the home's
 * city, analytics, a recent search and suggestions. The requests themselves are left to the
 * actions sent from here. Thunks that need the state read it once, before they dispatch, so their
 * later checks don't see their own changes. The service that serviceOfHome finds for a home
 * decides which cities, filters or contacts are looked at.
 */
import { setSelectedCity } from '@tavreno/common/domain/cities/cityActions';
import { listOfCities, type CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import type { Listing } from '@tavreno/common/domain/listings/listingFields';
import { setCityUuid } from '@tavreno/common/domain/places/placeActions';
import { serviceKey } from '@tavreno/common/domain/places/placeKinds';
import type { LocationEntity } from '@tavreno/common/domain/search/FilterParams';
import { freshFilters } from '@tavreno/common/domain/search/getFilterConfig';
import { storeRecentSearch, switchService } from '@tavreno/common/domain/search/searchActions';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { DEFAULT_CITY_MUMBAI_UUID } from '@tavreno/common/shared/constants/cities';
import { PROPERTY_TYPE, SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { TOAST_MESSAGES } from '@tavreno/common/shared/strings/TOAST_MESSAGES';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { SuiteState } from '../../shared/state/SuiteState';
import { addLocalities } from '../filters/filterActions';
import { filtersOf } from '../filters/filterParams';
import { trackOpenEvent } from '../results/searchEvents';
import { buildDetailsEventLabel, getAnalyticsData } from '../results/searchLabels';
import {
  fetchOwnerListings,
  fetchProjectListings,
  fetchRecentlyAdded,
  fetchResaleListings,
} from './propertyActions';
import { getPropertyData, getPropertyDetails } from './propertyReaders';
import type { PropertyParams } from './propertyRoutes';
import { isProjectType, serviceOfHome } from './serviceOfHome';
import { saveSuggestedPropertiesToTpQueue } from './suggestedProperties';

type GetState = () => SuiteState;
type SuiteDispatch = Dispatch<SuiteState>;

/** Lists of more homes for the page of one. A PG has none. */
export const fetchExtraListings =
  ({ type, id, serpId = 1 }: Pick<PropertyParams, 'type' | 'id' | 'serpId'>, shouldFetch = true) =>
  (dispatch: Dispatch): void => {
    if (type === SERVICE_TYPE.PG_LC || !shouldFetch) return;
    dispatch(fetchRecentlyAdded({ type, id }));
    if (isProjectType(type)) {
      // Of these lists, this one alone goes by the page number; the others ask for their first
      // page.
      dispatch(fetchProjectListings({ type, id, service: SERVICE_TYPE.BUY_LC, serpId }));
      dispatch(fetchResaleListings({ type, id }));
    } else dispatch(fetchOwnerListings({ type, id }));
  };

const FIRST_PAGE = 1;

/**
 * Compares city_uuid, not uuid. A blank id finds nothing, so a city without a city_uuid can't be
 * matched by accident.
 */
const findCity = (cities: readonly CityRecord[], uuid: string): CityRecord | undefined =>
  uuid ? cities.find(({ city_uuid: known }) => known === uuid) : undefined;

/** The search moves to the city of a home, if it isn't there. */
export const setCity =
  (place: Listing) =>
  (dispatch: SuiteDispatch, getState: GetState): void => {
    const { citySelect, common, filterParams } = getState();
    const service = serviceOfHome({ type: textOf(place.type), isComm: place.isComm });
    // The cities are kept by service, so the home's service picks the list, not the one that the
    // search is in now.
    const { top_cities: top, other_cities: others } = fieldsOf(fieldsOf(citySelect)[serviceKey(service)]);
    const cities = [...listOfCities(top), ...listOfCities(others)];

    const hash = fieldsOf(place.polygons_hash);
    const locality = fieldsOf(hash.locality);
    const ownUuid = textOf(fieldsOf(hash.city).uuid) || textOf(locality.uuid);
    const box = fieldsOf(place.bounding_box);
    const boxUuid = textOf(box.uuid);
    // A city made from the bounding box, for a home whose city isn't listed. It takes both the
    // box's id and a city or locality id of the home; the box's id then serves as uuid and
    // city_uuid alike.
    const described: CityRecord | undefined =
      ownUuid && boxUuid ? { name: textOf(box.name), city_uuid: boxUuid, uuid: boxUuid } : undefined;
    const found = findCity(cities, textOf(fieldsOf(place.polygon_data).parent_polygon_uuid)) ?? described;
    // found stays apart from city, because the toast and the locality below depend on whether the
    // default had to step in.
    const city = found ?? cities.find(({ uuid }) => uuid === DEFAULT_CITY_MUMBAI_UUID);
    // With neither a match nor the default in the list, the search is left as it was.
    if (!city) return;

    const localityUuid = textOf(locality.uuid);
    const places: LocationEntity[] = localityUuid
      ? [
          {
            uuid: localityUuid,
            label: textOf(locality.display_name) || textOf(locality.name),
            type: PROPERTY_TYPE.POLYGON_UC,
            regionType: PROPERTY_TYPE.LOCALITY_LC,
          },
        ]
      : [];
    if (city.uuid !== common.city.uuid) dispatch(setSelectedCity(city));
    // filterParams was read before the dispatch above, so this compares with the city that the
    // filters had at the start. It is checked apart from the selected city, as the two may differ.
    if (city.uuid !== filtersOf(filterParams, FIRST_PAGE).city_uuid)
      dispatch(setCityUuid({ uuid: city.uuid }));
    const { name, isCommercial = false } = common.service;
    // Boolean makes a missing isCommercial equal to false; otherwise undefined against false would
    // switch to the service that is already set.
    if (name !== service.name || isCommercial !== Boolean(service.isCommercial))
      dispatch(switchService({ ...service, service: service.name, onlyUpdateService: true }));
    if (!found) dispatch(showNewToast(TOAST_MESSAGES.RESET_TO_DEFAULT_CITY));
    // In the city that stands in for an unknown one, the home's own place isn't.
    if (places.length && found) dispatch(addLocalities(FIRST_PAGE, places));
  };

export const trackOpenEventThunk =
  (params: PropertyParams) =>
  (dispatch: SuiteDispatch, getState: GetState): void => {
    // What the store lacks is filled in from the route's item, so a home can be tracked before its
    // details have come.
    const home = getPropertyDetails({ ...params, detail: getState().dedicated, routeParams: params });
    // A source among the analytics data wins over that of the route, being spread later.
    const extra = { source: params.source, ...getAnalyticsData({ params }) };
    const label = buildDetailsEventLabel(home, undefined, extra);
    dispatch(trackOpenEvent(label, getPropertyData(home)));
  };

/** Where somebody has looked at a home they may want to look again. */
export const setRecentSearchFromDetailsPage =
  (home: Listing) =>
  (dispatch: Dispatch): void => {
    const { primary_polygon_name: name, primary_polygon_uuid: uuid } = fieldsOf(home.polygon_data);
    // A recent search needs a place with both a name and an id; without them nothing is stored.
    if (!textOf(name) || !textOf(uuid)) return;
    // Once the name is taken out, kind holds the remaining marks of the service, which go into the
    // stored search as they are.
    const { name: service, ...kind } = serviceOfHome({ type: textOf(home.type), isComm: home.isComm });
    const [city] = Array.isArray(home.city_select_uuid) ? home.city_select_uuid : [];
    // The city is added only if the home names one, so that an empty id never replaces what the
    // fresh filters hold.
    const filterParams = {
      ...freshFilters(service, kind.isFlatmates),
      base: [{ type: PROPERTY_TYPE.POLYGON_UC, label: textOf(name), uuid: textOf(uuid) }],
      ...(textOf(city) && { city_uuid: textOf(city) }),
    };
    dispatch(storeRecentSearch({ filterParams, service, ...kind }));
  };

/** The premium plan's manager may suggest homes like this one, unless something tells better what is wanted. */
export const saveSuggestedPropertiesAPICall =
  ({ type, id, serpId }: Pick<PropertyParams, 'type' | 'id' | 'serpId'>) =>
  (dispatch: SuiteDispatch, getState: GetState): void => {
    const { contactedProperties, suggestedProperties, filterParams } = getState();
    const { name, isCommercial, isFlatmates } = serviceOfHome({ type });
    // Suggestions are made for homes to rent or buy; PGs, commercial homes and flatmates end here.
    if (name === SERVICE_TYPE.PG_LC || isCommercial || isFlatmates) return;
    const { rent, resale, project, projectListingIds } = contactedProperties;
    // Contacts count within their own service: a contacted rental stops suggestions for rentals,
    // but not for homes on sale. Those are stopped by a contacted resale home, project or project
    // listing.
    const contacted = name === SERVICE_TYPE.RENT_LC ? [rent] : [resale, project, projectListingIds];
    if (!contacted.every((times) => isEmpty(times))) return;
    // The source is kept by service. None yet counts as the details page, and suggestions that
    // came from this page may be replaced by newer ones; those from any other source are left
    // alone.
    const { [name]: source = SOURCES.DETAILS_PAGE } = suggestedProperties.source;
    if (source !== SOURCES.DETAILS_PAGE) return;
    const filters = filtersOf(filterParams, serpId);
    dispatch(saveSuggestedPropertiesToTpQueue(SOURCES.DETAILS_PAGE, { name }, type, id, filters, serpId));
  };
