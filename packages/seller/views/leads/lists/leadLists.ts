/*
 * Defines the paged lists of leads: how a page is asked for, read, put in order and followed up.
 * `createPagedList` makes the reducer, the epic, the actions and the reader from one description,
 * and the exports at the end hand these out singly. An answer passes through `parse` into the
 * list, and `done` then sends the ids of chat leads on to the `leads` slice. Lists are kept apart
 * by key, so each service and sector has its own pages and filter.
 */
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import {
  createPagedList,
  type Page,
  type PagedList,
  type PagedLists,
} from '@tavreno/common/frame/network/createPagedList';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { getLeadsFilterParams } from '../../listings/filters/leadQueryBuilders';
import { showErrorMessage } from '../../shared/generalActions';
import { loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import type { LeadRecord } from '../LeadRecord';
import { leadUrls } from '../leadUrls';
import { isChatPlacement, parseLeadsData, sortedLeadsByUnblocked } from '../parseLeads';
import type { AskedLeads } from './AskedLeads';
import { storeChatLeads } from './leads';

type Lists = PagedLists<LeadRecord, AskedLeads>;
export type LeadList = PagedList<LeadRecord, AskedLeads>;

const { COMMERCIAL, RESIDENTIAL } = PROPERTY_CATEGORY_TYPES;

/**
 * The id as a string, "1" for homes and "2" for commercial listings.
 */
export const leadCategoryOf = (isCommercial: boolean): string => (isCommercial ? COMMERCIAL : RESIDENTIAL).id;

/** Throws when the answer has no leads at all. */
export const parseLeadsPage = (body: unknown): Page<LeadRecord> => {
  const { leads, total_lead_count: total, next_page_exist: hasNext } = fieldsOf(fieldsOf(body).data);
  const sent = leads as readonly unknown[];
  // `received` counts the leads as they were sent, whatever number the parser returns. `isLast`
  // stays undefined unless the answer holds a real boolean, so a missing field isn't taken for
  // "more to come".
  return {
    items: parseLeadsData(sent),
    received: sent.length,
    total: numberIn(total),
    isLast: typeof hasNext === 'boolean' ? !hasNext : undefined,
  };
};

/**
 * Only the first page is reordered: a blocked lead 1 before an open lead 2 becomes 2, 1. Later
 * pages keep the order of the answer, and leads already shown don't move.
 */
const parsePage = (body: unknown, { showsUnblockedFirst }: AskedLeads, page: number): Page<LeadRecord> => {
  const { items, ...rest } = parseLeadsPage(body);
  return { ...rest, items: showsUnblockedFirst && page === 1 ? sortedLeadsByUnblocked(items) : items };
};

/** An answer that the login isn't good any more ends it. */
export const leadsPageFailed = ({ status, response }: HttpError): FluxAction => ({
  type: showErrorMessage.type,
  payload: { err: { response }, status, logout: true },
  error: true,
});

/** Those who want a seller's homes: a list for each service of each sector. See `listingKey`. */
const lists = createPagedList({
  closesGaps: true,
  name: 'LEADS',
  idOf: ({ id }: LeadRecord) => id,
  select: (state: SellerState): Lists => state.leadLists,
  // The filter is the one kept with the list, so a request for page 2 is narrowed in the same way
  // as page 1.
  request: ({ service, isCommercial, filters }: AskedLeads, page, state, { ajax }) => {
    const query = queryOf({
      per_page: SELLER_CONSTANTS.LEADS_PAGE_SIZE,
      page_number: page,
      service_type: service,
      property_category_id: leadCategoryOf(isCommercial),
    });
    // An empty string if nothing narrows the list. It is pasted straight onto the query, so the
    // separator has to be part of the strings themselves.
    const narrowed = getLeadsFilterParams(filters, isCommercial);
    return ajax.get<unknown>(`${leadUrls.fetchLeads()}${query}${narrowed}`, loginHeader(state));
  },
  parse: (body: unknown, { filter, page }) => parsePage(body, filter, page),
  // `storeChatLeads` replaces the ids of a service, so sending them for page 2 would drop those of
  // page 1. Commercial lists send none, as they share the service names with homes and would
  // overwrite their ids.
  done: ({ items }, { filter: { service, isCommercial }, page }) =>
    page === 1 && !isCommercial
      ? storeChatLeads({
          service,
          ids: items.filter(({ placement }) => isChatPlacement(placement)).map(({ id }) => id),
        })
      : [],
  failed: leadsPageFailed,
});

/**
 * Cleared at sign-out, so that the next person doesn't see the leads of the last one.
 */
export const leadLists: Slice<Lists> = { reducer: lists.reducer, onSignOut: 'clear' };
export const leadListsEpic = lists.epic;
export const leadListActions = lists.actions;

/**
 * `key` comes from `listingKey`. A list that was never asked for reads as empty and not loading.
 */
export const getLeadList = (state: SellerState, key: string): LeadList => lists.getList(state, key);
