/*
 * Turns filter actions and state changes into requests and follow-up actions. One group fetches,
 * counts and closes the homes of a result page, keyed by the page's id. Another watches the state
 * itself and repairs or fills in what the first page needs: a service with a known name, and the
 * city chosen earlier. These watchers emit actions that change the very state they watch, so each
 * has a condition that turns false once its action has worked. The rest fetch brands, trending
 * projects and typed searches.
 */
import { distinctUntilChanged, filter, map, mergeMap } from 'rxjs';
import { parseListResponse } from '@tavreno/common/domain/listings/parseListResponse';
import { parseTrendingProjects } from '@tavreno/common/domain/listings/projectCards';
import { initFetchTrendingProjects, setCityUuid } from '@tavreno/common/domain/places/placeActions';
import { createTextSearchEpics } from '@tavreno/common/domain/search/createTextSearchEpics';
import { isPlotSearch } from '@tavreno/common/domain/search/filters/filterSets';
import { firstPageKeys } from '@tavreno/common/domain/search/getFilterConfig';
import { getSelectedLocality } from '@tavreno/common/domain/search/getSelectedLocality';
import {
  fetchSearchCount,
  setSearchCount,
  stopSearchCountLoader,
  switchService,
} from '@tavreno/common/domain/search/searchActions';
import {
  BUY_SEARCH_URLS,
  getServiceUrlTable,
  PG_SEARCH_URLS,
} from '@tavreno/common/domain/search/searchUrls';
import { serviceNamed } from '@tavreno/common/domain/search/serviceNamed';
import { getSerialized } from '@tavreno/common/domain/search/serializeFilterParams';
import { requestEpic } from '@tavreno/common/frame/network/requestEpic';
import { setServiceType } from '@tavreno/common/frame/state/common/commonActions';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { phoneOS } from '@tavreno/common/platform/platform';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, numberIn, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import {
  changeFilter,
  clearListings,
  fetchedFilterCollectionListings,
  fetchSerpListing,
  FilterActions,
  getFilterCollectionListings,
  popFilter,
  startSearch,
  undoLastFilter,
} from './filterActions';
import { filtersOf, newestSerp } from './filterParams';
import { searchAddress, serviceSearched, type FilterState } from './filterState';
import { fetchedPgBrands, fetchPgBrandsData, readPgBrands } from './pgBrands';
import { serpLists } from './serpListings';
import { fetchedTrendingProjects } from './trendingProjects';

type FilterEpic = AppEpic<FilterState>;

/**
 * Fixes the state type once, so that each request below can read `state` without naming it again.
 */
const request = requestEpic.withTypes<FilterState>();
const { open, close } = serpLists.actions;

/** The homes of a page of results, from the first on. */
const fetchListing: FilterEpic = (actions, state) =>
  actions.pipe(
    filter(fetchSerpListing.match),
    mergeMap(({ payload: { serpId: wanted = 0, service } }) => {
      // Read when the action arrives, not when the epic starts, so the filters are those of that
      // moment.
      const { filterParams } = state.value;
      // Page ids start at 1, so the default 0 is never found and means the newest page. So does
      // the id of a page that is gone.
      const serpId = wanted in filterParams ? wanted : newestSerp(filterParams);
      const searched = serviceSearched(state.value, serpId, service);
      // The undo copy isn't part of the question and stays out of the opened list.
      const { beforeChange: _older, ...page } = filtersOf(filterParams, serpId);
      // The paging keys are set back to the first page, whatever the page had reached before.
      const filters = { ...page, secondaryKeys: firstPageKeys(searched.name, searched.isFlatmates) };
      // The count is announced before the list is opened. The id becomes a string because the
      // lists are keyed by it.
      return [fetchSearchCount(), open({ serpId, service: searched, filters }, String(serpId))];
    }),
  );

/** A page that is gone takes its homes along, and the number of homes is that of the page below. */
const leavePage: FilterEpic = (actions, state) =>
  actions.pipe(
    filter((action) => popFilter.match(action) || clearListings.match(action)),
    mergeMap((action) => {
      // Relies on the reducer having removed a popped page already: a list whose id is no longer
      // among the pages is one to close.
      const { filterParams, serpListings } = state.value;
      const cleared = clearListings.match(action) ? String(action.payload.serpId) : undefined;
      // With lists 1 and 2 and only page 1 left, list 2 is closed. `clearListings` also closes the
      // list it names, although its page still exists.
      const gone = Object.keys(serpListings).filter(
        (key) => key === cleared || !(Number(key) in filterParams),
      );
      const newest = String(newestSerp(filterParams));
      // A list that is just being cleared has no number to show, even though its old total can
      // still be read here.
      const total = newest === cleared ? undefined : serpListings[newest]?.total;
      // Without a total the loader has to be stopped; otherwise it would wait for a number that
      // nobody sends.
      const count = total === undefined ? stopSearchCountLoader() : setSearchCount(total);
      return [...gone.map((key) => close(key)), count];
    }),
  );

/** Counts the homes while somebody is still choosing. */
const countHomes = request({
  on: getFilterCollectionListings,
  overlap: 'latest',
  debounce: 300,
  // The draft wins over the stored filters, and the first page's keys win over both, since a total
  // is wanted and not a later page.
  request: ({ payload: { serpId, service, filters } }, state, { ajax }) => {
    const searched = serviceSearched(state, serpId, service);
    const secondaryKeys = firstPageKeys(searched.name, searched.isFlatmates);
    const asked = { ...(filters ?? filtersOf(state.filterParams, serpId)), secondaryKeys };
    return ajax.get<unknown>(searchAddress({ service: searched, filters: asked }, state));
  },
  done: (answer) => {
    const { hits, total, is_last_page } = parseListResponse(answer);
    // Without a readable total the homes in the answer are counted, so three hits give 3. `??`
    // lets a total of 0 stand.
    const count = numberIn(total) ?? hits.length;
    return fetchedFilterCollectionListings({ data: { hits, total: count, is_last_page } });
  },
  // Sent without data rather than with a total of 0, which would disable the button for a search
  // that may well have homes.
  failed: () => fetchedFilterCollectionListings({}),
});

/** The homes and their number follow the filters back. */
const undoFilter: FilterEpic = (actions, state) =>
  actions.pipe(
    filter(undoLastFilter.match),
    mergeMap(({ payload: { serpId = newestSerp(state.value.filterParams) } }) => [
      getFilterCollectionListings({ serpId }),
      ...(String(serpId) in state.value.serpListings ? [fetchSerpListing({ serpId })] : []),
    ]),
  );

const changeService: FilterEpic = (actions) =>
  actions.pipe(
    filter(switchService.match),
    map(({ payload }) => {
      // Flags that aren't given are sent as false, so those of the service before don't carry
      // over.
      const { service: name, isPlotSelected = false, isFlatmates = false, isCommercial = false } = payload;
      return setServiceType({ name, isPlotSelected, isFlatmates, isCommercial });
    }),
  );

/**
 * True only if looking the name up gives back the same name. `startWithService` waits for this,
 * and `replaceUnknownService` acts while it fails.
 */
const isSearched = ({ common: { service } }: FilterState): boolean =>
  service.name !== undefined && serviceNamed(service.name)?.name === service.name;

/** A name that no search has may still be stored. */
const replaceUnknownService: FilterEpic = (_actions, state) =>
  state.pipe(
    filter((now) => Boolean(now.common.service.name) && !isSearched(now)),
    map(({ common: { service } }) => {
      // The lookup may know another name for the stored one; if it knows none, the search is for
      // buying. The result has to satisfy `isSearched`, or each correction would set off the next.
      const meant = serviceNamed(service.name) ?? { name: SERVICE_TYPE.BUY_LC, isFlatmates: false };
      return setServiceType({ ...meant, isPlotSelected: false, isCommercial: false });
    }),
  );

/** The service of the last time is known before anybody has searched. */
const startWithService: FilterEpic = (_actions, state) =>
  state.pipe(
    distinctUntilChanged(
      (before, now) =>
        before.common.service === now.common.service && before.filterParams[1] === now.filterParams[1],
    ),
    filter((now) => isSearched(now) && !now.filterParams[1]?.serviceName),
    map(({ common: { service } }) =>
      startSearch({
        name: service.name,
        isFlatmates: service.isFlatmates,
        isCommercial: service.isCommercial,
        isPlotSelected: service.isPlotSelected,
      }),
    ),
  );

/** Whoever adds other homes to the plots looks for homes to buy again. */
const leavePlots: FilterEpic = (actions, state) =>
  actions.pipe(
    filter((action) => changeFilter.match(action) || FilterActions.changePropertyType.match(action)),
    filter(
      () =>
        state.value.common.service.isPlotSelected && !isPlotSearch(filtersOf(state.value.filterParams, 1)),
    ),
    map(() => setServiceType({ isPlotSelected: false })),
  );

/** So is its city. It outlasts a restart and a sign-out, which the filters don't. */
const startWithCity: FilterEpic = (_actions, state) =>
  state.pipe(
    map(({ common, filterParams }) => (filterParams[1]?.city_uuid ? '' : textOf(fieldsOf(common.city).uuid))),
    distinctUntilChanged(),
    filter(Boolean),
    map((uuid) => setCityUuid({ uuid })),
  );

/**
 * Sent for by the filter screen when a PG search finds no brands in the store.
 */
const fetchBrands = request({
  on: fetchPgBrandsData,
  overlap: 'first',
  public: true,
  request: (_action, _state, { ajax }) => ajax.get<unknown>(PG_SEARCH_URLS.brands),
  done: (answer) => fetchedPgBrands(readPgBrands(answer)),
});

/** The city of the requirement that is being told, or that of the search. */
const cityOf = ({ common, requirmentGathering }: FilterState): string =>
  textOf(fieldsOf(getSelectedLocality<unknown>(requirmentGathering).selectedCity ?? common.city).uuid);

/**
 * Spread last into the query, so these values win over any field of the same name before them.
 */
const AMONG_PROJECTS = { type: 'project', sort_key: 'relevance', p: 1, results_per_page: 10 };

const fetchTrendingProjects = request({
  on: initFetchTrendingProjects,
  overlap: 'latest',
  request: (_action, state, { ajax }) => {
    const city = cityOf(state);
    // Without a city there is nothing to ask for, so no request is built.
    if (!city) return undefined;
    const query = getSerialized({ city_uuid: city, source: phoneOS(), ...AMONG_PROJECTS });
    // Carries the city along with the answer. By the time the answer arrives another city may be
    // chosen, and `done` must not label these projects with it.
    return ajax
      .get<unknown>(BUY_SEARCH_URLS.projectSearch + query)
      .pipe(map(({ response }) => ({ response: { answer: response, city } })));
  },
  // Stores the projects together with the city they were asked for.
  done: ({ answer, city }) =>
    fetchedTrendingProjects({
      trendingProjectsList: parseTrendingProjects(recordsOf(fieldsOf(answer).hits)),
      cityUuid: city,
    }),
});

const readTypedSearch = createTextSearchEpics<FilterState>({
  getUrls: getServiceUrlTable,
  // Typed searches need a string, so a service without a name becomes an empty one.
  getServiceName: (state) => serviceSearched(state).name ?? '',
});

/**
 * The store is given this list, so an epic that is missing here never runs. `serpLists.epic`
 * belongs with `fetchListing` and `leavePage`, which send the `open` and `close` actions of the
 * same lists.
 */
export const filterEpics: readonly FilterEpic[] = [
  changeService,
  replaceUnknownService,
  startWithService,
  leavePlots,
  startWithCity,
  fetchListing,
  serpLists.epic,
  leavePage,
  countHomes,
  undoFilter,
  fetchBrands,
  fetchTrendingProjects,
  ...readTypedSearch,
];
