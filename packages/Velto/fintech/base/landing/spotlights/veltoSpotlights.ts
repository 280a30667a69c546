/*
 * Keeps the spotlights in the suite's state, along with how their request stands. One action,
 * setVeltoSpotlights, both fills the list and counts as the answer to the request, so the two
 * can't drift apart.
 */
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { SuiteState } from '../../shared/state/SuiteState';
import {
  fetchVeltoSpotlights,
  setVeltoSpotlights,
  spotlightsFailed,
  type Spotlight,
} from './spotlightActions';

interface SpotlightsState {
  spotlights: readonly Spotlight[];
  requests: { readonly spotlights: Asked };
}

const START: SpotlightsState = { spotlights: [], requests: { spotlights: NOT_ASKED } };

/** The few services that the page puts first. They are the same for everybody. */
export const veltoSpotlights: Slice<SpotlightsState> = {
  reducer: keepRequests(
    createImmutableReducer(START, (on) => {
      // The new list replaces the old one whole, and an action without data empties it.
      on(setVeltoSpotlights, (state, { data = [] }) => ({ ...state, spotlights: data }));
    }),
    { spotlights: { asked: fetchVeltoSpotlights, came: setVeltoSpotlights, failed: spotlightsFailed } },
  ),
  onSignOut: 'keep',
};

/**
 * The parameter is the slice's state; inside the function it hides the constant of the same name
 * above.
 */
export const getSpotlights = ({ veltoSpotlights }: SuiteState) => veltoSpotlights.spotlights;
export const getSpotlightsStatus = ({ veltoSpotlights }: SuiteState) =>
  veltoSpotlights.requests.spotlights.status;
