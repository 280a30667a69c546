/*
 * Keeps the tiles for the success page: a successful fetch replaces the whole list rather than
 * adding to it, and clearing or signing out empties it.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { PSPActions, type PSPTile } from './PSPActions';

export interface PSPState {
  tiles: readonly PSPTile[];
}

/** The tiles under a payment that went through. */
export const pspReducer: Slice<PSPState> = {
  reducer: createImmutableReducer<PSPState>({ tiles: [] }, (on) => {
    on(PSPActions.fetchPSPTilesSuccess, (_state, tiles) => ({ tiles }));
    on(PSPActions.clearPSPTiles, () => ({ tiles: [] }));
  }),
  onSignOut: 'clear',
};
