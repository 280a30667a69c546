import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import {
  fetchLQSSummary,
  homeCoachmarkShown,
  listingCardCoachmarkShown,
  lqsSummaryFailed,
  setLQSSummary,
} from './lqsActions';

interface LqsState {
  /** Under the back end’s own names: `score`, `out_of`, and how many listings are `good`, `average` and `poor`. */
  lqsSummary: AnswerFields;
  lqsLoading: boolean;
  homeCoachmark: boolean;
  listingCardCoachmark: boolean;
}

const start: LqsState = {
  lqsSummary: {},
  lqsLoading: false,
  homeCoachmark: false,
  listingCardCoachmark: false,
};

/** The quality score of a broker’s listings. */
export const lqs: Slice<LqsState> = {
  reducer: createImmutableReducer<LqsState>(start, (on) => {
    on(fetchLQSSummary, (state) => ({ ...state, lqsLoading: true }));
    on(setLQSSummary, (state, lqsSummary) => ({ ...state, lqsSummary, lqsLoading: false }));
    on(lqsSummaryFailed, (state) => ({ ...state, lqsLoading: false }));
    on(homeCoachmarkShown, (state) => ({ ...state, homeCoachmark: true }));
    on(listingCardCoachmarkShown, (state) => ({ ...state, listingCardCoachmark: true }));
  }),
  // The next one on this phone has seen the hints, too.
  onSignOut: ({ homeCoachmark, listingCardCoachmark }) => ({ ...start, homeCoachmark, listingCardCoachmark }),
};

const field =
  <Name extends keyof LqsState>(name: Name) =>
  (state: State): LqsState[Name] =>
    state?.lqs?.[name] ?? start[name];

export const LqsSelectors = {
  getLqsSummary: field('lqsSummary'),
  getLqsLoading: field('lqsLoading'),
  getHomeCoachmark: field('homeCoachmark'),
  getListingCardCoachmark: field('listingCardCoachmark'),
};
