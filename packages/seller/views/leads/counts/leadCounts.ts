import { createAction, createSelector } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { HomeSelectors } from '../../shared/home';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { fetchCountDateRange } from '../leadActions';

interface LeadCountsState {
  /** What a filter would show that is still being chosen. */
  withFilters: number | undefined;
  /** By the keys with which they were asked for. */
  quickFilters: Readonly<Record<string, number>>;
  /** Whose leads those are. */
  countedFor: string;
}

export const setCountLeadsWithFilters = createAction<number>('SET_COUNT_LEADS_WITH_FILTERS');
export const storeQuickFilterCount = createAction<{ count: number; key: string }>(
  'FETCH_DATE_RANGE_QUICK_FILTERS_COUNT',
);

/** How many leads a choice would show. */
export const leadCounts: Slice<LeadCountsState> = {
  reducer: createImmutableReducer<LeadCountsState>(
    { withFilters: undefined, quickFilters: {}, countedFor: '' },
    (on) => {
      // Numbers of other leads would be wrong for as long as the new ones take.
      on(fetchCountDateRange, (state, { service, propertyCategoryType, propertyId }) => {
        const countedFor = [service, propertyCategoryType, propertyId].join('/');
        return countedFor === state.countedFor ? state : { ...state, countedFor, quickFilters: {} };
      });
      on(setCountLeadsWithFilters, (state, withFilters) => ({ ...state, withFilters }));
      on(storeQuickFilterCount, (state, { count, key }) => ({
        ...state,
        quickFilters: { ...state.quickFilters, [key]: count },
      }));
    },
  ),
  onSignOut: 'clear',
};

export const LeadCountSelectors = {
  /** Undefined until they have been counted. */
  getResidentialLeadsCount: createSelector(
    [HomeSelectors.getLeadsMeta],
    ({ leadsBuyCount: buy, leadsRentCount: rent, leadsPgCount: pg }) => ({ buy, rent, pg }),
  ),
  getCommercialLeadsCount: createSelector(
    [HomeSelectors.getCommercialsLeadsMeta],
    ({ leadsBuyCount: buy, leadsRentCount: rent }) => ({ buy, rent }),
  ),
  getCountWithFilters: (state: State): number | undefined => state?.leadCounts?.withFilters,
  getQuickFilterCounts: (state: State): Readonly<Record<string, number>> =>
    state?.leadCounts?.quickFilters ?? EMPTY_STATE.OBJECT,
};
