/*
 * Loads two sets of homes for a buyer: a curated list, and the homes whose owners the plan
 * unlocks. The unlocked ones take two steps, each an epic of its own: the first fetches ids and
 * passes them on as an action, the second asks the rent and buy services about them and joins the
 * answers. Each path ends by saving something, also after a failure, so a reader of the state is
 * not left waiting.
 */
import { catchError, forkJoin, map, of } from 'rxjs';
import { getLoginAuthToken } from '@tavreno/common/domain/accounts/UserSelectors';
import {
  constructIdsForBulkDedicated,
  parseListResponse,
  type ListingHit,
} from '@tavreno/common/domain/listings/parseListResponse';
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { BUY_SEARCH_URLS, RENT_SEARCH_URLS } from '@tavreno/common/domain/search/searchUrls';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import * as Actions from '../premiumPlanActions';
import type { Id } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { getCuratedListURl, getPostPurchasePropertyBundle } from './buyerUrls';
import { premiumRequest } from './premiumRequest';

const fetchCurated = premiumRequest({
  on: Actions.fetchCuratedList,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get<unknown>(getCuratedListURl(), headersWithAuthToken(state)),
  done: (answer) => {
    const data = fieldsOf(fieldsOf(answer).data);
    const { hits } = parseListResponse(data);
    // Of paying guests’ rooms, only the list may say what they are.
    const isOfPgs = data.service === SERVICE_TYPE.PG_LC;
    // The service of the whole list overrides the type of each home, but only for this one
    // service; other homes keep the type that parsing gave them.
    const homes = isOfPgs ? hits.map((home) => ({ ...home, type: SERVICE_TYPE.PG_LC })) : hits;
    return Actions.saveCuratedList(isEmpty(data) ? {} : { ...data, hits: homes });
  },
  // The earlier list is kept and only marked as failed. A successful answer is built without the
  // old list, so it does not carry the mark on.
  failed: (_error, _action, { tenantMonitization: plan }) =>
    Actions.saveCuratedList({ ...plan.curatedList, hasFailed: true }),
});

const PAUSE = 800;

/**
 * Keeps numbers, 0 included, and strings that are not empty: ['a', '', 5, null] becomes ['a', 5].
 * Anything but an array gives no ids.
 */
const idsIn = (told: unknown): Id[] =>
  Array.isArray(told)
    ? told.filter((id): id is Id => typeof id === 'number' || (typeof id === 'string' && id !== ''))
    : [];

/** The ids come first, then what is known of these homes. */
const fetchUnlocked = premiumRequest({
  on: Actions.getPostPurchaseBundleAction,
  debounce: PAUSE,
  // These headers are written out by hand, with the token in a header and not in the URL. Without
  // a login the text 'null' is sent, so the header still holds a string.
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(getPostPurchasePropertyBundle(), {
      'Content-Type': 'application/json',
      'tavreno-auth-token': getLoginAuthToken(state) || 'null',
    }),
  done: (answer) => {
    const ids = idsIn(fieldsOf(fieldsOf(answer).data).serviceObjectIds);
    // Without ids the second step is skipped, and the empty list replaces homes from an earlier
    // answer.
    return ids.length ? Actions.getPropertiesByIdsAction(ids) : Actions.savePropertiesData([]);
  },
  failed: () => Actions.savePropertiesData([]),
});

/**
 * The bulk answer has its records right under `data`, while the parser expects them under `hits`,
 * so they are wrapped first.
 */
const homesIn = (answer: unknown): ListingHit[] =>
  parseListResponse({ hits: recordsIn(fieldsOf(answer).data) }).hits;

/** One of the two services may fail: the homes of the other one still show. */
const fetchHomes = premiumRequest({
  on: Actions.getPropertiesByIdsAction,
  debounce: PAUSE,
  request: ({ payload }, state, { ajax }) => {
    // An id may be any text, so each one is encoded; a character such as & would otherwise cut the
    // query short.
    const ids = constructIdsForBulkDedicated(idsIn(payload).map((id) => encodeURIComponent(id)));
    // The error is caught inside each request. `forkJoin` fails as soon as one of its sources
    // does, so a catch further out would lose the homes of the service that worked.
    const ask = (url: string) =>
      ajax.get<unknown>(`${url}${ids}`, headersWithAuthToken(state)).pipe(
        map(({ response }) => homesIn(response)),
        catchError(() => of([])),
      );
    // Both services are asked about the same ids. The result waits for both, with rented homes
    // first, and is wrapped in `response` to have the shape of a single ajax answer. If both fail,
    // it is an empty list.
    return forkJoin([
      ask(`${RENT_SEARCH_URLS.getBulkDetails}?rent_ids=`),
      ask(`${BUY_SEARCH_URLS.getBulkDetails}?flat_ids=`),
    ]).pipe(map((homes) => ({ response: homes.flat() })));
  },
  done: (homes) => Actions.savePropertiesData(homes),
  failed: () => Actions.savePropertiesData([]),
});

/** The homes that come with a plan: those picked for its buyer, and those whose owners it unlocks. */
export const buyerHomesEpics: readonly AppEpic<PremiumState>[] = [fetchCurated, fetchUnlocked, fetchHomes];
