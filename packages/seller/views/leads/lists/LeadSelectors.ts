/*
 * Turns the paged lists of leads and the `leads` slice into what the screens read. `leadsOf` makes
 * one memoized selector for each service and sector, and `getLeads` combines them into one record.
 * `LeadsSelector` holds plain reads of the slice, which also work on a state that lacks it.
 */
import { createSelector } from '@reduxjs/toolkit';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { getLeadsFilterParams } from '../../listings/filters/leadQueryBuilders';
import { listingKey, type ListingService } from '../../listings/listingKeys';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { PartialSellerState, SellerState } from '../../shared/state/SellerState';
import type { LeadRecord } from '../LeadRecord';
import { getLeadList, type LeadList } from './leadLists';
import type { LeadsState } from './leads';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG } = SELLER_CONSTANTS;

export interface LeadCounts {
  /** All of the service. -1 while a filter leaves some out, or if there are none. */
  readonly total: number;
  /** Those that the list shows. */
  readonly current: number;
}

/** A list of leads as the tab's screens read it. */
export interface LeadListState {
  readonly leads: readonly LeadRecord[];
  /** Who of the first page wrote a message. Never of commercial listings. */
  readonly chatLeads: readonly LeadRecord[];
  readonly counts: LeadCounts;
  /**
   * True only for a list that is complete; one that was never asked for isn't on its last page.
   */
  readonly isLastPage: boolean;
  readonly fetching: boolean;
}

/**
 * With a total of 40 and no filter both counts are 40. With a locality chosen that leaves 1, they
 * are -1 and 1, because the answer tells only how many match the filter.
 */
const countsOf = ({ filter, total, state }: LeadList): LeadCounts => {
  // Covers a total that is missing as well as 0. A list that is still closed counts 0, any other
  // without leads -1.
  if (!total) return { total: state === 'closed' ? 0 : -1, current: 0 };
  // For commercial listings the filter isn't looked at, so their total is given as it came.
  const isNarrowed = !filter?.isCommercial && getLeadsFilterParams(filter?.filters) !== '';
  return { total: isNarrowed ? -1 : total, current: total };
};

/**
 * One shared array, because a new `[]` on each read would look like a change to `createSelector`
 * and have the record rebuilt every time.
 */
const NOBODY: readonly number[] = [];

/** Stays the same record for as long as nothing of it changes. */
const leadsOf = (service: ListingService, isCommercial = false) =>
  createSelector(
    [
      (state: SellerState) => getLeadList(state, listingKey(service, isCommercial)),
      ({ leads }: SellerState) => (isCommercial ? NOBODY : (leads.chatLeadIds[service] ?? NOBODY)),
    ],
    (list, chatIds): LeadListState => ({
      leads: list.items,
      chatLeads: list.items.filter(({ id }) => chatIds.includes(id)),
      counts: countsOf(list),
      isLastPage: list.state === 'complete',
      fetching: list.state === 'loading',
    }),
  );

/**
 * Each selector is made once, here, and keeps its own memory. Calling `leadsOf` on every render
 * would begin with an empty one and return a new record each time.
 */
export const getResidentialBuyLeads = leadsOf(SERVICE_BUY);
export const getResidentialRentLeads = leadsOf(SERVICE_RENT);
export const getPGLeads = leadsOf(SERVICE_PG);
export const getCommercialBuyLeads = leadsOf(SERVICE_BUY, true);
export const getCommercialRentLeads = leadsOf(SERVICE_RENT, true);
export const getCommercialLeads = createSelector(
  [getCommercialBuyLeads, getCommercialRentLeads],
  (buy, rent) => ({ buy, rent }),
);
/**
 * A change in one list makes a new outer record, but the parts of the other lists stay the same
 * objects.
 */
export const getLeads = createSelector(
  [getResidentialBuyLeads, getResidentialRentLeads, getPGLeads, getCommercialLeads],
  (buy, rent, pg, commercial) => ({ buy, rent, pg, commercial }),
);

/**
 * The fallbacks are what a state without the slice yields: homes, buy, shared empty objects and 0.
 */
export const LeadsSelector = {
  getIsCommercialLeads: (state: PartialSellerState): boolean =>
    state?.leads?.propertyCategoryTypeId === PROPERTY_CATEGORY_TYPES.COMMERCIAL.id,
  /** The service in front. */
  getLeadsService: (state: PartialSellerState): ListingService => state?.leads?.service ?? SERVICE_BUY,
  getSuggestedLeads: (state: PartialSellerState) => state?.leads?.suggestedLeads,
  // Undefined until suggested leads of the service were first asked for, then true or false.
  getIsLoading: (state: PartialSellerState, service: ListingService = SERVICE_BUY): boolean | undefined =>
    state?.leads?.suggestedLeads?.[service]?.isLoading,
  getFollowUpDates: (state: PartialSellerState): LeadsState['followupData'] =>
    state?.leads?.followupData ?? EMPTY_STATE.OBJECT,
  getNotesData: (state: PartialSellerState): LeadsState['notesData'] =>
    state?.leads?.notesData ?? EMPTY_STATE.OBJECT,
  getFirstAppOpenTimeStamp: (state: PartialSellerState): number => state?.leads?.firstAppOpenTimeStamp ?? 0,
};
