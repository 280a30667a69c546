/*
 * Holds one flag in the store: the action raises it, and in this code only signing out takes it
 * back. It is also the one field named for storing.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PartialSellerState as State } from '../../shared/state/SellerState';

interface ListingsTabState {
  /** The seller has read what a boost is. */
  isBoostHintShown: boolean;
}

export const boostHintShown = createAction('LISTINGS_TAB/BOOST_HINT_SHOWN');

/** What the tab remembers beside its lists. */
export const listingsTab: Slice<ListingsTabState> = {
  reducer: createImmutableReducer<ListingsTabState>({ isBoostHintShown: false }, (on) => {
    on(boostHintShown, () => ({ isBoostHintShown: true }));
  }),
  stored: { key: 'listingsTab', only: ['isBoostHintShown'] },
  onSignOut: 'clear',
};

/**
 * A state that lacks this slice counts as a hint not yet read, so a partial state gives false.
 */
export const getIsBoostHintShown = (state: State): boolean => state?.listingsTab?.isBoostHintShown ?? false;
