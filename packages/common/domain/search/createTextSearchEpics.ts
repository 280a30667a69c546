/*
 * Two requests in a row turn a typed text into filters. The first has the text read and passes the
 * answer on as `textSearchResults`; the second asks for the found place in full, if it is a
 * locality, and ends with `fetchedTextSearchResults`. They share one loader and the note of which
 * search is newest, so a late answer can neither overwrite a newer search nor end its loader.
 */
import { requestEpic } from '../../frame/network/requestEpic';
import { hideRootLoader, showRootLoader } from '../../frame/state/common/userActions';
import { SERVICE_TYPE } from '../../shared/constants/vocabulary';
import { fieldsOf } from '../../shared/utilities/answerFields';
import type { FilterParams, LocationEntity } from './FilterParams';
import { getLocality, prepareFilters } from './parseTextSearch';
import { fetchedTextSearchResults, textSearch, textSearchResults } from './searchActions';

interface Options<State> {
  /** Where a service's typed searches are read, and where its places are told in full. */
  getUrls(service: string): { lumbrisk: string; localitySEO: string };
  getServiceName(state: State): string;
}

const AGAIN = { times: 3, delay: 500 };
const FAILED = fetchedTextSearchResults({ status: 'failure', error: true });

/** The search that the back end has read out of a typed text. */
const searchOf = (service: string, searchResult: unknown, cityUuid: string): FilterParams => {
  const { templates, filters } = fieldsOf(fieldsOf(searchResult).data);
  // Only the first template counts. Without a place `base` is empty and `city_uuid` alone says
  // where to look.
  const place = Array.isArray(templates) ? getLocality(templates[0]) : undefined;
  return {
    ...prepareFilters(service, filters, fieldsOf(filters).amenities),
    city_uuid: cityUuid,
    base: place ? [place] : [],
    ...(service === SERVICE_TYPE.RENT_LC && { min_poss: null, max_poss: null }),
  };
};

/** Turns a typed text like "2 bhk in Baner" into filters, with the place in full where the back end knows it. */
export const createTextSearchEpics = <State>({ getUrls, getServiceName }: Options<State>) => {
  const request = requestEpic.withTypes<State>();
  /** Searches whose loader is the next request's to end. */
  const handedOn = new WeakSet<object>();
  // The `textSearch` action itself, compared as an object: the same text sent twice makes two
  // searches.
  let newest: object | undefined;
  /** The search whose places are asked for. A newer one makes its answer worthless. */
  const searches = new WeakMap<object, object | undefined>();
  const isNewest = (action: object): boolean => searches.get(action) === newest;

  const getSearchResults = request({
    on: textSearch,
    overlap: 'latest',
    retry: AGAIN,
    resumes: false,
    begin: (action) => {
      // Set before the request goes out, so places still being asked for an earlier search are
      // outdated from this moment.
      newest = action;
      return showRootLoader();
    },
    request: ({ payload: { query, polygonUuid } }, state, { ajax }) => {
      const service = getServiceName(state);
      const asked = `?query=${encodeURIComponent(query)}&polygonUuid=${encodeURIComponent(polygonUuid)}`;
      return ajax.get<unknown>(
        `${getUrls(service).lumbrisk}/${asked}&service=${service}&search=true&size=20&source=android&domainId=5`,
      );
    },
    done: (searchResult, action) => {
      // Marks the search before it ends, so that `ended` leaves the loader to `getFilters`. A
      // failed search is never marked, and its loader goes.
      handedOn.add(action);
      return textSearchResults({ searchResult, city_uuid: action.payload.polygonUuid });
    },
    failed: () => FAILED,
    ended: (action) => (handedOn.has(action) ? undefined : hideRootLoader()),
  });

  const getFilters = request({
    on: textSearchResults,
    overlap: 'latest',
    retry: AGAIN,
    resumes: false,
    begin: (action) => {
      searches.set(action, newest);
      return showRootLoader();
    },
    request: ({ payload: { searchResult, city_uuid: city } }, state, { ajax }) => {
      const service = getServiceName(state);
      const [place] = searchOf(service, searchResult, city).base ?? [];
      // Only a locality with a uuid can be told in full. For a landmark ("EST") or no place at all
      // nothing is asked, and `skipped` answers with the filters as they were read.
      if (place?.type !== 'POLY' || !place.uuid) return undefined;
      const asked = `?poly=${encodeURIComponent(place.uuid)}&p=1&source=android`;
      return ajax.get<unknown>(`${getUrls(service).localitySEO}/${asked}`);
    },
    done: (answer, action, state) => {
      // If search B begins while A's place is being asked for, `newest` is B and A's answer is
      // dropped.
      if (!isNewest(action)) return undefined;
      const { payload } = action;
      const search = searchOf(getServiceName(state), payload.searchResult, payload.city_uuid);
      const { entity } = fieldsOf(answer);
      // An empty or missing `entity` keeps the short place from the first answer, so the search
      // doesn't lose its location.
      const base = Array.isArray(entity) && entity.length ? (entity as LocationEntity[]) : search.base;
      return fetchedTextSearchResults({ status: 'success', filters: { ...search, base } });
    },
    skipped: ({ payload }, state) =>
      fetchedTextSearchResults({
        status: 'success',
        filters: searchOf(getServiceName(state), payload.searchResult, payload.city_uuid),
      }),
    // An outdated request fails silently; `FAILED` would be taken for the result of the search
    // that is still running.
    failed: (_error, action) => (isNewest(action) ? FAILED : undefined),
    // After a newer search has begun, the loader is that one's to hide.
    ended: (action) => (isNewest(action) ? hideRootLoader() : undefined),
  });

  return [getSearchResults, getFilters];
};
