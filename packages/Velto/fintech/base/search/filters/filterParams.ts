/*
 * Keeps the searched filters of every result page in a stack keyed by page id, and applies the
 * filter actions to them. Most changes go through `changeIn` or `moveTo`, which both end in
 * `onPage` and leave the state untouched if nothing new is said. `changeIn` keeps a copy of the
 * page for one undo, while `moveTo` drops that copy because the place has changed. Both set the
 * paging keys back to the first page. City and service changes go to page 1, most filter changes
 * to the newest page.
 */
import { setSelectedCity } from '@tavreno/common/domain/cities/cityActions';
import {
  changeLocation,
  setCityUuid,
  type SearchedService,
} from '@tavreno/common/domain/places/placeActions';
import type { FilterParams, LocationEntity } from '@tavreno/common/domain/search/FilterParams';
import { PLOTS } from '@tavreno/common/domain/search/filters/filterSets';
import { firstPageKeys, freshFilters, getFilterConfig } from '@tavreno/common/domain/search/getFilterConfig';
import {
  handlerCombinedFilterState,
  type FilterChange,
} from '@tavreno/common/domain/search/handlerCombinedFilterState';
import { questionOf } from '@tavreno/common/domain/search/questionOf';
import { switchService } from '@tavreno/common/domain/search/searchActions';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import {
  addLocalities,
  changeCollectionId,
  changeFilter,
  changeFilterCount,
  FIELD_NAMES,
  FilterActions,
  keepSecondaryKeys,
  popFilter,
  pushFilter,
  pushNewSerp,
  removeLocality,
  replaceLocation,
  startSearch,
  undoLastFilter,
} from './filterActions';

/** What is searched on each page of results. Page 1 is always there; the newest has the highest id. */
export type FilterParamsState = Readonly<Record<number, FilterParams>>;

/**
 * `popFilter` never removes this page, and the starting state contains it.
 */
const FIRST = 1;

/**
 * Keys that aren't whole numbers are skipped, and an empty state gives 1. Ids are used again:
 * after page 2 is popped, the next page pushed is 2 once more, so the old list of homes has to be
 * closed.
 */
export const newestSerp = (state: FilterParamsState): number =>
  Math.max(FIRST, ...Object.keys(state).map(Number).filter(Number.isInteger));

/**
 * A page that doesn't exist reads as one without filters, so callers needn't check for it.
 */
export const filtersOf = (state: FilterParamsState, serpId = newestSerp(state)): FilterParams =>
  state[serpId] ?? {};

/**
 * Without a name the filters are those for buying, but `serviceName` stays undefined.
 * `startWithService` recognises by this that page 1 still waits for its service.
 */
const freshPage = ({
  name,
  isFlatmates = false,
  isCommercial = false,
  isPlotSelected = false,
}: SearchedService): FilterParams => ({
  ...freshFilters(name ?? SERVICE_TYPE.BUY_LC, isFlatmates),
  ...(isPlotSelected && { property: PLOTS }),
  serviceName: name,
  isFlatmates,
  isCommercial,
});

/**
 * The plots aren't among these fields, because a page holds them as its `property` filter and not
 * as a flag.
 */
export const serviceOfPage = (page: FilterParams): SearchedService => ({
  name: page.serviceName,
  isFlatmates: page.isFlatmates,
  isCommercial: page.isCommercial,
});

/**
 * Config of the page's service, or that for buying while the page has none.
 */
const configOf = ({ serviceName = SERVICE_TYPE.BUY_LC, isFlatmates }: FilterParams) =>
  getFilterConfig(serviceName, isFlatmates);

/** A new question starts at its first page of answers. */
const askAnew = (page: FilterParams): FilterParams => ({
  ...page,
  secondaryKeys: firstPageKeys(page.serviceName ?? SERVICE_TYPE.BUY_LC, page.isFlatmates),
});

/** Other filters, of which the last change can be taken back. */
const withFilters = (
  { beforeChange: _older, ...before }: FilterParams,
  filters: FilterParams,
): FilterParams => askAnew({ ...filters, beforeChange: before });

/** Changes one page, the newest by default. A page that has gone stays gone. */
const onPage = (
  state: FilterParamsState,
  serpId: number | undefined,
  next: (page: FilterParams) => FilterParams,
): FilterParamsState => {
  // Only null and undefined mean the newest page. An id of 0 is looked up, finds no page and
  // changes nothing.
  const id = serpId ?? newestSerp(state);
  const page = state[id];
  // Returns the same object if the page is gone, so nothing that depends on the state sees a
  // change.
  return page ? { ...state, [id]: next(page) } : state;
};

/** An answer still fits a question that was only said again. */
const saysNew = (page: FilterParams, fields: FilterParams): boolean =>
  (Object.keys(fields) as (keyof FilterParams)[]).some(
    (name) => (page[name] ?? null) !== (fields[name] ?? null),
  );

const changeIn = (
  state: FilterParamsState,
  serpId: number | undefined,
  fields: (page: FilterParams) => FilterParams,
): FilterParamsState =>
  onPage(state, serpId, (page) => {
    // Only the fields returned are compared. Null and undefined count as equal, but arrays are
    // compared by reference, so a new `[3]` differs from an old `[3]`.
    const told = fields(page);
    // An unchanged page is returned as it is, which keeps its undo copy and its paging keys.
    return saysNew(page, told) ? withFilters(page, { ...page, ...told }) : page;
  });

/** Another place isn't taken back with the last filter. */
const moveTo = (
  state: FilterParamsState,
  serpId: number | undefined,
  fields: (page: FilterParams) => FilterParams,
): FilterParamsState =>
  onPage(state, serpId, (page) => {
    const told = fields(page);
    // If the undo copy stayed, taking back a filter would also bring back the old city or places
    // stored in it.
    return saysNew(page, told) ? askAnew({ ...page, ...told, beforeChange: undefined }) : page;
  });

const isSamePlace = (one: LocationEntity, other: LocationEntity): boolean =>
  one.type === other.type && String(one.uuid || one.id) === String(other.uuid || other.id);

/**
 * Takes a place out before it is put in again elsewhere, so that it never stands in the list
 * twice.
 */
const without = (base: readonly LocationEntity[] = [], place: LocationEntity): LocationEntity[] =>
  base.filter((known) => !isSamePlace(known, place));

/** Flags are named by themselves or by the ids of their options; those that aren't named go. */
const amenitiesFrom = (page: FilterParams, { selectedIds }: FilterChange, useIDs: boolean): FilterParams => {
  const { amenities = [] } = configOf(page).constants;
  // Accepts a single id, a list or nothing; nothing means that no amenity is chosen.
  const chosen = new Set([selectedIds ?? []].flat());
  const flags = amenities.filter(({ key }) => typeof key === 'string');
  // A service whose amenities have no flags keeps the chosen ids as one list.
  if (!flags.length) return { amenities: [...chosen] as number[] };
  // Writes every flag, so those not chosen are set to null. With flags `gym` (id 4) and `lift` (id
  // 9) and the ids `[4]`, the result is `gym: true, lift: null`. An option without an id is
  // matched by its key.
  return Object.fromEntries(
    flags.map(({ id, key }) => [key, chosen.has((useIDs ? id : undefined) ?? key) || null]),
  );
};

/**
 * Starts with page 1 and no service, so there is a page to change before anybody has searched.
 */
const reducer = createImmutableReducer<FilterParamsState>({ [FIRST]: freshPage({}) }, (on) => {
  // One handler for each row of `FIELD_NAMES`, which is all a new widget action needs here.
  for (const [creator, name] of FIELD_NAMES)
    on(creator, (state, { serpId, ...change }) =>
      changeIn(state, serpId, (page) => {
        const { constants } = configOf(page);
        // `name` comes after the payload, so the row decides which filter is changed. The chips
        // belong to the screen, so none are passed and only the filters of the result are used.
        return handlerCombinedFilterState({ ...change, name }, page, {}, constants).filterConfig;
      }),
    );

  on(FilterActions.changeBulkAmenities, (state, { serpId, useIDs, ...change }) =>
    changeIn(state, serpId, (page) => amenitiesFrom(page, change, useIDs)),
  );
  on(FilterActions.changeLatLongRadius, (state, { latitude, longitude, radius }) =>
    moveTo(state, undefined, () => {
      // Compared with null, so a point on the equator or the zero meridian is still a point.
      const hasPoint = latitude != null && longitude != null;
      if (!hasPoint) return { lat: null, long: null, outer_radius: null };
      // The radius is written only if there is one; otherwise the page's own stays.
      return { lat: latitude, long: longitude, ...(radius && { radius }) };
    }),
  );
  on(FilterActions.removeKeys, (state, { key }) =>
    changeIn(state, undefined, (page) => {
      const { initialState } = configOf(page);
      const keys = [key].flat() as (keyof FilterParams)[];
      // Filters go back to the starting values of the page's service instead of being deleted, so
      // later code still finds the value it expects.
      return Object.fromEntries(keys.map((name) => [name, initialState[name]]));
    }),
  );
  on(changeCollectionId, (state, ids) => changeIn(state, undefined, () => ({ collection_ids: ids })));
  on(FilterActions.removeCollections, (state) =>
    changeIn(state, undefined, () => ({
      collection_ids: [],
      collection_name: undefined,
      filterCollectionName: undefined,
    })),
  );
  // Opening a collection replaces the one before. Without an id the list is emptied.
  on(FilterActions.setOpenFilterCollection, (state, { id, name }) =>
    changeIn(state, undefined, () => ({
      collection_ids: id === undefined ? [] : [id],
      filterCollectionName: name,
    })),
  );
  on(FilterActions.clearAll, (state, { initialState }) =>
    onPage(state, undefined, (page) => {
      const { serviceName, isFlatmates, isCommercial, city_uuid, base } = page;
      const kept = { serviceName, isFlatmates, isCommercial, city_uuid, base };
      // `kept` is spread last so the starting values can't overwrite the service, the city or the
      // places. The page before is kept, so clearing can be undone.
      return withFilters(page, { ...initialState, ...kept });
    }),
  );
  // The stored copy has no copy of its own. After `[]`, `[3]`, `[3, 4]` one undo gives `[3]`, and
  // another leaves it there.
  on(undoLastFilter, (state, { serpId }) => onPage(state, serpId, (page) => page.beforeChange ?? page));

  // Replaces the paging keys as a whole, while `keepSecondaryKeys` merges into them. Neither makes
  // an undo copy, since the question stays the same.
  on(FilterActions.clearSecondary, (state, { initialState, serpId }) =>
    onPage(state, serpId, (page) => ({ ...page, secondaryKeys: initialState })),
  );
  on(keepSecondaryKeys, (state, { serpId, keys }) =>
    onPage(state, serpId, (page) => ({ ...page, secondaryKeys: { ...page.secondaryKeys, ...keys } })),
  );
  on(changeFilterCount, (state, { filterCount, serpId }) =>
    onPage(state, serpId, (page) => ({ ...page, filterCount })),
  );

  on(changeFilter, (state, { filters }) =>
    onPage(state, undefined, (page) => {
      const { serviceName, isFlatmates, isCommercial, beforeChange } = page;
      // The service of the page only fills gaps; a service named in the filters wins.
      const next = { serviceName, isFlatmates, isCommercial, ...filters };
      // Whoever applies what is there already can still take the change before back.
      return questionOf(next) === questionOf(page) ? { ...next, beforeChange } : withFilters(page, next);
    }),
  );
  // The page is stored just as given, so its service and city have to be in the filters already.
  on(pushFilter, (state, filters) => ({ ...state, [newestSerp(state) + 1]: filters }));
  // The new page takes over the city but not the places. The service comes from the newest page
  // unless another is named; `isFlatmates` isn't inherited and is false if left out.
  on(pushNewSerp, (state, { service, isFlatmates }) => {
    const { city_uuid, serviceName, isCommercial } = filtersOf(state);
    const page = freshPage({ name: service ?? serviceName, isFlatmates, isCommercial });
    return { ...state, [newestSerp(state) + 1]: { ...page, city_uuid } };
  });
  on(popFilter, (state) => {
    const newest = newestSerp(state);
    if (newest === FIRST) return state;
    // Keys come back from `Object.entries` as strings, hence the `Number`. Pages 1, 2 and 3 become
    // 1 and 2.
    return Object.fromEntries(Object.entries(state).filter(([id]) => Number(id) !== newest));
  });

  // Keeps the city and places that were picked before the service was known.
  on(startSearch, (state, service) =>
    onPage(state, FIRST, ({ city_uuid, base }) => ({ ...freshPage(service), city_uuid, base })),
  );
  on(switchService, (state, { service: name, isFlatmates = false, isCommercial = false, ...how }) =>
    onPage(state, FIRST, (page) => {
      const { city_uuid, base } = page;
      const service = { serviceName: name, isFlatmates, isCommercial };
      // Changes the service but leaves the filters and the undo copy. Otherwise the page starts
      // afresh and keeps only the city and the places.
      if (how.onlyUpdateService) return { ...page, ...service };
      return { ...freshPage({ ...how, name, isFlatmates, isCommercial }), city_uuid, base };
    }),
  );

  // Places are picked for the first page.
  on(setCityUuid, (state, city) =>
    city?.uuid && city.uuid !== filtersOf(state, FIRST).city_uuid
      ? moveTo(state, FIRST, () => ({ city_uuid: city.uuid }))
      : state,
  );
  on(setSelectedCity, (state, city) => {
    const { city_uuid: old, base = [] } = filtersOf(state, FIRST);
    // Choosing the same city again must not empty the places, so it ends here.
    if (!city?.uuid || city.uuid === old) return state;
    // The place that brought the city along was picked last. The others lie in the old one.
    const kept = city.cityChanged ? base.slice(-1) : [];
    // City and places change in one step. With places A and B, B is kept if it brought the city
    // along; otherwise none is.
    return moveTo(state, FIRST, () => ({ city_uuid: city.uuid, base: kept }));
  });
  on(addLocalities, (state, { serpId, localities }) => moveTo(state, serpId, () => ({ base: localities })));
  // The picked place goes last, also if it was in the list before: A and B become B and A when A
  // is picked. `setSelectedCity` relies on this when it keeps the last one.
  on(changeLocation, (state, place) =>
    moveTo(state, FIRST, ({ base }) => ({ base: [...without(base, place), place] })),
  );
  on(replaceLocation, (state, place) => moveTo(state, FIRST, () => ({ base: [place] })));
  on(removeLocality, (state, { uuid }) =>
    moveTo(state, FIRST, ({ base = [] }) => ({ base: base.filter((place) => place.uuid !== uuid) })),
  );
  // Puts the place first and takes out its old entry. Unlike the places picked above, this goes to
  // the newest page.
  on(FilterActions.changePrimaryLocation, (state, place) =>
    moveTo(state, undefined, ({ base }) => ({ base: [place, ...without(base, place)] })),
  );
});

/**
 * After a sign-out the stack starts over; the epics then fill in service and city again from the
 * common state.
 */
export const filterParams: Slice<FilterParamsState> = { reducer, onSignOut: 'clear' };
