/*
 * Holds the filter options for each lead list and the statuses a lead can be marked with. Options
 * are filed under the list's key, with one more entry under REVAMP_LIST for all services together.
 * The selectors fall back to fixed empty values, so callers can read before anything has come.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { listingKey, REVAMP_LIST } from '../../listings/listingKeys';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { NO_OPTIONS, type LeadOptions } from './parseLeadOptions';
import type { StatusTag } from './parseStatusTagsWithColor';

interface LeadOptionsState {
  /** By the keys of the lists. */
  options: Readonly<Record<string, LeadOptions>>;
  statuses: readonly StatusTag[];
}

export const leadOptionsCame = createAction<{ key: string; options: LeadOptions }>('LEAD_OPTIONS/CAME');
export const setLeadStatusMasterList = createAction<readonly StatusTag[]>('SET_LEAD_STATUS_MASTER_LIST');

/** What leads can be narrowed by, and marked with. */
export const leadOptions: Slice<LeadOptionsState> = {
  reducer: createImmutableReducer<LeadOptionsState>({ options: {}, statuses: [] }, (on) => {
    // Replaces the options of one key whole and leaves those of other lists as they were.
    on(leadOptionsCame, (state, { key, options }) => ({
      ...state,
      options: { ...state.options, [key]: options },
    }));
    on(setLeadStatusMasterList, (state, statuses) => ({ ...state, statuses }));
  }),
  onSignOut: 'clear',
};

/**
 * Reads with optional steps because the state is partial and may lack this slice.
 */
const optionsOf = (state: State, key: string): LeadOptions =>
  state?.leadOptions?.options?.[key] ?? NO_OPTIONS;

export const LeadOptionSelectors = {
  getLeadOptions: (state: State, service: string, isCommercial?: boolean): LeadOptions =>
    optionsOf(state, listingKey(service, isCommercial)),
  /** Of all services at once. */
  getLeadOptionsRevamp: (state: State): LeadOptions => optionsOf(state, REVAMP_LIST),
  // The shared empty array keeps the result the same between calls, where a new one each time
  // would look like a change.
  getLeadStatuses: (state: State): readonly StatusTag[] => state?.leadOptions?.statuses ?? EMPTY_STATE.ARRAY,
};
