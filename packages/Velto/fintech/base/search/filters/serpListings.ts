/*
 * Asks for the homes of a search page by page, and feeds what each answer tells back into the
 * search. A request for a later page carries the secondary keys that the answer before it left in
 * `filterParams`; `parse` reads the new keys and `done` stores them for the page after. An answer
 * to filters that have changed meanwhile leaves both the keys and the count alone.
 */
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import {
  getPropertyKey,
  parseListResponse,
  type ListingHit,
} from '@tavreno/common/domain/listings/parseListResponse';
import type { FilterParams, FilterSecondaryKeys } from '@tavreno/common/domain/search/FilterParams';
import { searchCountFailed, setSearchCount } from '@tavreno/common/domain/search/searchActions';
import { serializeFilterParams } from '@tavreno/common/domain/search/serializeFilterParams';
import { createPagedList, type Page, type PagedLists } from '@tavreno/common/frame/network/createPagedList';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { keepSecondaryKeys } from './filterActions';
import { filtersOf, newestSerp } from './filterParams';
import { searchAddress, type FilterState, type SerpQuestion } from './filterState';

interface SerpPage extends Page<ListingHit> {
  keys: FilterSecondaryKeys;
}

const BUY_KEYS = ['cursor', 'np_offset', 'resale_offset', 'np_total_count', 'resale_total_count'];
const OTHER_KEYS = ['cursor', 'algo_type', 'algo_profile', 'exclude_ids'];

/** What the next page has to say again. */
const keysOf = (answer: unknown, { name, isCommercial }: SerpQuestion['service']): FilterSecondaryKeys => {
  const told = fieldsOf(answer);
  const names = name === SERVICE_TYPE.BUY_LC && !isCommercial ? BUY_KEYS : OTHER_KEYS;
  // A key that the answer lacks becomes null, so the names are the same whatever was sent.
  return Object.fromEntries(names.map((key) => [key, told[key] ?? null]));
};

/** Whatever isn't an answer to a search must not look as if no home was found. */
const checkAnswer = (body: unknown): void => {
  // An error beside a list of hits still passes; an error without one throws, as do null, a text
  // and an array.
  const { hits, error } = fieldsOf(body);
  if (typeof body !== 'object' || !body || Array.isArray(body) || (error && !Array.isArray(hits)))
    throw new Error('The answer tells of no search');
};

/**
 * The secondary keys are left out because they change with each page: compared with them, storing
 * the keys of page 1 would make page 2 look like another search.
 */
const isStillAsked = (asked: FilterParams, now: FilterParams): boolean => {
  const [one, other] = [asked, now].map((filters) =>
    serializeFilterParams({ ...filters, secondaryKeys: undefined }, true),
  );
  return one === other;
};

/** The homes of each page of results, by the page's id. */
export const serpLists = createPagedList({
  name: 'SERP_LISTINGS',
  idOf: ({ type, id, isProjectListing, projectListingId }: ListingHit) =>
    getPropertyKey(type, id, isProjectListing, projectListingId),
  select: ({ serpListings }: FilterState) => serpListings,
  request: ({ serpId, service, filters }: SerpQuestion, page, state, { ajax }) => {
    // Page 1 goes out with the keys of the question itself. `p` is written last, so that a stored
    // `p: 1` becomes 2 when page 2 is asked for.
    const now = filtersOf(state.filterParams, serpId);
    const { secondaryKeys } = page > 1 && isStillAsked(filters, now) ? now : filters;
    const asked = { ...filters, secondaryKeys: { ...secondaryKeys, p: page } };
    return ajax.get<unknown>(searchAddress({ service, filters: asked }, state));
  },
  parse: (body: unknown, { filter: { service }, page }): SerpPage => {
    checkAnswer(body);
    const { hits, is_last_page: isLast, total } = parseListResponse(body);
    // Counted in the raw answer, not in the parsed `hits`. A missing total becomes 0 only when
    // page 1 brought no records; otherwise it stays undefined, and `done` leaves the count as it
    // is.
    const received = recordsIn(fieldsOf(body).hits).length;
    const isNone = page === 1 && !received;
    return {
      items: hits,
      received,
      total: numberIn(total) ?? (isNone ? 0 : undefined),
      isLast,
      keys: keysOf(body, service),
    };
  },
  done: ({ total, keys }: SerpPage, { filter, page }, { filterParams }) => {
    const { serpId } = filter;
    // Without this, a late answer would put its keys into a search that it doesn't belong to.
    if (!isStillAsked(filter.filters, filtersOf(filterParams, serpId))) return [];
    return [
      keepSecondaryKeys({ serpId, keys: { ...keys, p: page } }),
      ...(total !== undefined && serpId === newestSerp(filterParams) ? [setSearchCount(total)] : []),
    ];
  },
  // Once page 1 has given a count, a later page that fails doesn't take it away.
  failed: (_error, { filter: { serpId }, page }, { filterParams }) =>
    page === 1 && serpId === newestSerp(filterParams) ? searchCountFailed() : undefined,
});

export const serpListings: Slice<PagedLists<ListingHit, SerpQuestion>> = {
  reducer: serpLists.reducer,
  onSignOut: 'clear',
};
