/*
 * Keeps the page of the "More" tab that was last asked for, until another update replaces it or
 * signing out clears it.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';

interface MoreTabState {
  moreTab: string | null;
}

/**
 * A `route` of null takes back an earlier wish.
 */
export const updateMoreTabRoute = createAction<{ route: string | null }>('UPDATE_MORE_TAB_ROUTE');

/** Which page of the tab "More" a link has asked for. */
export const moreTabRoute: Slice<MoreTabState> = {
  reducer: createImmutableReducer<MoreTabState>({ moreTab: null }, (on) => {
    on(updateMoreTabRoute, (_state, { route }) => ({ moreTab: route }));
  }),
  onSignOut: 'clear',
};
