/*
 * Answers the actions of a home's page with requests and turns what comes back into actions for
 * the store. A request that returns undefined asks for nothing. Searches by locality look the home
 * up in state.dedicated, so its details have to be stored before there is a place to search in;
 * searches within a project need just the id. Saved homes may also open a page, and suggestions
 * pass through one object that the whole module shares.
 */
import { catchError, forkJoin, map, of, type Observable } from 'rxjs';
import { askForHomes } from '@tavreno/common/domain/listings/bulkHomes';
import { createSuggestedProperties } from '@tavreno/common/domain/listings/createSuggestedProperties';
import { getImageResolution } from '@tavreno/common/domain/listings/listingTexts';
import { parseListResponse, type ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import type { FilterParams, LocationEntity } from '@tavreno/common/domain/search/FilterParams';
import { freshFilters } from '@tavreno/common/domain/search/getFilterConfig';
import { HttpError } from '@tavreno/common/platform/httpRequest';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic, EpicDependencies } from '@tavreno/common/frame/state/epics';
import { PAGE_TYPE } from '@tavreno/common/shared/strings/pageKeys';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { PROPERTY_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import { suiteRequest } from '../../shared/state/suiteRequest';
import type { SuiteState } from '../../shared/state/SuiteState';
import { searchAddress } from '../filters/filterState';
import { bulkDedicatedFetch } from '../filters/seekerActions';
import {
  fetchedDedicated,
  fetchedSimiliar,
  gotNeighbourhood,
  saveBulkDedicatedData,
  setProjectListings,
} from '../places/dedicated';
import {
  fetchDedicated,
  fetchOwnerListings,
  fetchProjectListings,
  fetchRecentlyAdded,
  fetchResaleListings,
  fetchSimilarProperties,
  fetchSuggestedProperties,
  getLocalityNeighbourhood,
  MORE_HOMES,
} from './propertyActions';
import { getPropertyDetails } from './propertyReaders';
import { detailsUrl, neighbourhoodUrl, recommendedUrl, similarUrl } from './propertyUrls';
import { serviceOfHome } from './serviceOfHome';

type Id = string | number;
type BulkQuestion = ReturnType<typeof bulkDedicatedFetch>['payload'];
interface HomeKey {
  type: string;
  id: Id;
}

const GONE = 404;

/**
 * Three outcomes are kept apart: a home, no home any more, and a failure. A 404 or an empty answer
 * gives an undefined response, so that done stores nothing; everything else that goes wrong stays
 * an error, which lets the page offer another try.
 */
const fetchDetails = suiteRequest({
  on: fetchDedicated,
  request: ({ payload }, _state, { ajax }) => {
    const { type, id } = payload;
    return ajax.get(detailsUrl(payload)).pipe(
      map(({ response }): { response: ListingHit | undefined } => {
        const body = fieldsOf(response);
        // The home may come under data or as the body itself. With data set to null it becomes an
        // empty record, which further down means that the home is gone; a body of {error: true}
        // has no data, is taken as the home and then refused for its error.
        const home = 'data' in body ? (body.data ?? {}) : response;
        const told = fieldsOf(home);
        // What is known of the home from a list mustn't give way to nothing.
        if (typeof home !== 'object' || !home || Array.isArray(home) || told.error)
          throw new Error('The answer tells of no home');
        // The id and type of the question only fill gaps here, since the answer is spread over
        // them; done sets them for good. An empty record makes no hit, so hits[0] below is
        // undefined.
        const hits = isEmpty(told) ? [] : [{ id, type, ...told }];
        return { response: parseListResponse({ hits }, getImageResolution(), true).hits[0] };
      }),
      catchError((error: unknown) => {
        // Other errors are thrown on, including the one from the check above, which passes through
        // here as well.
        if (error instanceof HttpError && error.status === GONE) return of({ response: undefined });
        throw error;
      }),
    );
  },
  // Whatever the back end calls it, the page looks for it under the name that it was opened by.
  done: (home, { payload: { type, id, isProjectListing = false, projectListingId } }) =>
    home &&
    fetchedDedicated({
      ...home,
      type,
      id,
      isProjectListing,
      projectListingId: projectListingId ?? home.projectListingId,
    }),
});

const fetchNeighbourhood = suiteRequest({
  on: getLocalityNeighbourhood,
  request: ({ payload: { latitude, longitude } }, _state, { ajax }) => {
    const [north, east] = [Number(latitude), Number(longitude)];
    // A missing coordinate turns into NaN or 0, and with either of them nothing is asked for.
    return north && east ? ajax.get(neighbourhoodUrl(north, east)) : undefined;
  },
  done: (answer, { payload: { type, id, isProjectListing, projectListingId } }) =>
    gotNeighbourhood({
      type,
      id,
      isProjectListing,
      projectListingId,
      data: recordsOf(fieldsOf(answer).data),
    }),
});

/**
 * No route item is passed along, so only what the store holds of the home counts, not what the
 * page was opened with.
 */
const knownHome = (state: SuiteState, home: HomeKey) =>
  getPropertyDetails({ ...home, detail: state.dedicated });

/**
 * The primary polygon goes first and the locality of polygons_hash stands in for it. While the
 * store knows neither, the result is undefined and findHomes makes no request.
 */
const localityOf = (state: SuiteState, home: HomeKey): LocationEntity | undefined => {
  const details = knownHome(state, home);
  const uuid =
    textOf(fieldsOf(details.polygon_data).primary_polygon_uuid) ||
    textOf(fieldsOf(fieldsOf(details.polygons_hash).locality).uuid);
  return uuid ? { uuid, type: PROPERTY_TYPE.POLYGON_UC } : undefined;
};

const SHOWN = 10;

/** A search of the home's own service, by other filters than the seeker's. */
const findHomes = (
  state: SuiteState,
  { ajax }: EpicDependencies,
  { type, id }: HomeKey,
  place: LocationEntity | undefined,
  filters: FilterParams = {},
): Observable<{ response: { hits: readonly ListingHit[] } }> | undefined => {
  // Without a place the search would cover more than the home's surroundings, so there is none.
  if (!place) return undefined;
  const service = serviceOfHome({ type });
  const fresh = freshFilters(service.name, service.isFlatmates);
  // The page size is set among copied secondary keys, which leaves the other defaults as they are.
  const secondaryKeys = { ...fresh.secondaryKeys, results_per_page: SHOWN };
  // Later spreads win: the caller's filters replace the defaults of the service, and the place and
  // page size replace both. A caller can't move the search elsewhere through filters.
  const address = searchAddress(
    { service, filters: { ...fresh, ...filters, base: [place], secondaryKeys } },
    state,
  );
  // The home itself is taken out of its own list. Ids are compared as strings because one side may
  // hold 5 and the other "5". This happens after the answer, so a page of 10 that includes the
  // home shows 9.
  return ajax.get(address).pipe(
    map(({ response }) => ({
      response: { hits: parseListResponse(response).hits.filter((home) => String(home.id) !== String(id)) },
    })),
  );
};

const fetchSimilar = suiteRequest({
  on: fetchSimilarProperties,
  request: ({ payload }, state, dependencies) => {
    const { type, id } = payload;
    const url = similarUrl(type, id);
    // For a type without an address for similar homes, a plain search in the home's locality takes
    // its place.
    if (!url) return findHomes(state, dependencies, payload, localityOf(state, payload));
    return dependencies.ajax
      .get(url)
      .pipe(map(({ response }) => ({ response: { hits: parseListResponse(response).hits } })));
  },
  done: (response, { payload: { type, id } }) => fetchedSimiliar({ type, id, response }),
});

/**
 * The recent, owner and resale lists are fetched as a single page. The list of a project's own
 * homes brings its page number in the action instead.
 */
const PAGE = 1;

const fetchRecent = suiteRequest({
  on: fetchRecentlyAdded,
  request: ({ payload }, state, dependencies) =>
    findHomes(state, dependencies, payload, localityOf(state, payload), { sort_key: 'date_added' }),
  done: (response, { payload }) =>
    setProjectListings({ ...payload, response, service: MORE_HOMES.recent, serpId: PAGE }),
});

const fetchFromOwners = suiteRequest({
  on: fetchOwnerListings,
  // The same search as for recent homes, narrowed to those offered by owners.
  request: ({ payload }, state, dependencies) =>
    findHomes(state, dependencies, payload, localityOf(state, payload), {
      prop_by: [APP_CONSTANTS.OWNER_ID],
    }),
  done: (response, { payload }) =>
    setProjectListings({ ...payload, response, service: MORE_HOMES.owner, serpId: PAGE }),
});

/**
 * The home's id serves as the project's, so this holds only for projects. fetchExtraListings sees
 * to that by sending the two actions that lead here for project types alone.
 */
const projectOf = ({ id }: HomeKey): LocationEntity => ({ uuid: String(id), type: PROPERTY_TYPE.PROJECT_LC });

const fetchInProject = suiteRequest({
  on: fetchProjectListings,
  request: ({ payload }, state, dependencies) =>
    findHomes(state, dependencies, payload, projectOf(payload), { type: PROPERTY_TYPE.PROJECT_LC }),
  // The payload already carries service and serpId, unlike those of the other lists, so nothing is
  // added to it.
  done: (response, { payload }) => setProjectListings({ ...payload, response }),
});

const fetchResold = suiteRequest({
  on: fetchResaleListings,
  request: ({ payload }, state, dependencies) =>
    findHomes(state, dependencies, payload, projectOf(payload), { type: PROPERTY_TYPE.RESALE_LC }),
  done: (response, { payload }) =>
    setProjectListings({ ...payload, response, service: MORE_HOMES.resale, serpId: PAGE }),
});

/** The path of a page that opens once its homes are there. */
const openShared = ({ pageType, rent = [], resale = [], project = [] }: BulkQuestion): void => {
  const title = pageType === PAGE_TYPE.CONTACTED_PROPERTIES ? 'Contacted homes' : 'Saved homes';
  getSuiteNavigator()?.navigate('sharedHomes', { title, rent, resale, project });
};

/**
 * Opening the page is a side effect within done and failed. It comes before the save action is
 * returned, and it happens after a failure too, so that whoever asked isn't left waiting on the
 * old page.
 */
const fetchBulk = suiteRequest({
  on: bulkDedicatedFetch,
  request: ({ payload }, _state, { ajax }) => askForHomes(payload, ajax),
  done: (homes, { payload }) => {
    if (payload.redirectAfterFetch) openShared(payload);
    return saveBulkDedicatedData({ response: homes });
  },
  // The page says itself what didn't come.
  failed: (_error, { payload }) => {
    if (payload.redirectAfterFetch) openShared(payload);
  },
});

/**
 * Shared by all runs of fetchSuggested, which is why each run calls begin before it hands over any
 * list.
 */
const suggestions = createSuggestedProperties();

const fetchSuggested = suiteRequest({
  on: fetchSuggestedProperties,
  overlap: 'latest',
  request: ({ payload: { type, id } }, _state, { ajax }) => {
    // Both branches must give a value: forkJoin emits only when every source has emitted, and one
    // error would fail the pair. A missing address or a failed request therefore counts as an
    // empty list.
    const ask = (url: string | undefined): Observable<readonly ListingHit[]> =>
      url
        ? ajax.get(url).pipe(
            map(({ response }) => parseListResponse(response).hits),
            // One list is better than none.
            catchError(() => of([])),
          )
        : of([]);
    return forkJoin({ similar: ask(similarUrl(type, id)), recommended: ask(recommendedUrl(type, id)) }).pipe(
      map((response) => ({ response })),
    );
  },
  done: ({ similar, recommended }, { payload: { serviceName, from } }) => {
    const found: FluxAction[] = [];
    // Gathers the actions instead of dispatching them, so that done can return them together and
    // in order.
    const tell = (action: FluxAction): unknown => found.push(action);
    // Homes in both lists stay in the similar one. With similar 1 and recommended 1 and 2, the
    // second call gets just 2.
    const isNew = ({ id }: ListingHit): boolean => !similar.some((home) => home.id === id);
    // Both names are announced before either list is parsed.
    suggestions.begin(['similar', 'recommended']);
    suggestions.parseSuggestedPropertiesData({ similar }, serviceName, from, tell);
    suggestions.parseSuggestedPropertiesData(
      { recommended: recommended.filter(isNew) },
      serviceName,
      from,
      tell,
    );
    return found;
  },
});

/**
 * An epic has to stand in this list to run; otherwise its action is dispatched and no request
 * follows.
 */
export const propertyEpics: readonly AppEpic<SuiteState>[] = [
  fetchDetails,
  fetchNeighbourhood,
  fetchSimilar,
  fetchRecent,
  fetchFromOwners,
  fetchInProject,
  fetchResold,
  fetchBulk,
  fetchSuggested,
];
