import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { ACTIONS, type Spotlight } from './spotlightActions';

interface SpotlightsState {
  spotlights: readonly Spotlight[];
  /** Tells an empty row from one that is still to come. */
  isKnown: boolean;
}

/** The few services that the page puts first. They are the same for everybody. */
export const veltoSpotlights: Slice<SpotlightsState> = {
  reducer: createImmutableReducer<SpotlightsState>(
    { spotlights: [], isKnown: false },
    {
      [ACTIONS.SET_VELTO_SPOTLIGHTS]: (_state, { payload }: FluxAction<{ data?: readonly Spotlight[] }>) => ({
        spotlights: payload?.data ?? [],
        isKnown: true,
      }),
    },
  ),
  onSignOut: 'keep',
};

interface State {
  readonly veltoSpotlights?: SpotlightsState;
}

export const getSpotlights = ({ veltoSpotlights }: State): readonly Spotlight[] =>
  veltoSpotlights?.spotlights ?? EMPTY_STATE.ARRAY;
export const getAreSpotlightsKnown = ({ veltoSpotlights }: State): boolean =>
  veltoSpotlights?.isKnown ?? false;
