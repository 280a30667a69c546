/*
 * Keeps three loader flags in the store, each independent of the others: an action replaces its
 * own flag with the value that it carries, and a sign-out clears them.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { togglePOCFullScreenLoader, togglePOCLoader, togglePOCSmallLoader } from './POCActions';

export interface GlobalLoadersState {
  /** The full-screen animation of the payment flows. */
  fendlowLoader: boolean;
  pocFullScreenLoader: boolean;
  pocSmallLoader: boolean;
}

export const globalLoaders: Slice<GlobalLoadersState> = {
  reducer: createImmutableReducer<GlobalLoadersState>(
    { fendlowLoader: false, pocFullScreenLoader: false, pocSmallLoader: false },
    (on) => {
      // The payload is the new value, so sending true twice leaves the flag true and doesn't flip
      // it back.
      on(togglePOCLoader, (state, fendlowLoader) => ({ ...state, fendlowLoader }));
      on(togglePOCFullScreenLoader, (state, pocFullScreenLoader) => ({ ...state, pocFullScreenLoader }));
      on(togglePOCSmallLoader, (state, pocSmallLoader) => ({ ...state, pocSmallLoader }));
    },
  ),
  onSignOut: 'clear',
};
