import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { ExitIntentActions } from './ExitIntentActions';

export interface ExitIntentState {
  exitIntentModalVisibility: boolean;
  /** Shown in this run of the app. */
  exitIntentCurrentSession: boolean;
  /** How often it was shown on this phone. */
  exitIntentSessionsShown: number;
  offerTimerVisibility: boolean;
  discountStartTime?: number | string;
  /** The next payment gets the discount. */
  discountEligibility: boolean;
}

const NO_OFFER = {
  offerTimerVisibility: false,
  discountStartTime: undefined,
  discountEligibility: false,
} satisfies Partial<ExitIntentState>;

/** A discount for a visitor without a login who is about to leave. */
export const exitIntentReducer: Slice<ExitIntentState> = {
  reducer: createImmutableReducer<ExitIntentState>(
    {
      ...NO_OFFER,
      exitIntentModalVisibility: false,
      exitIntentCurrentSession: false,
      exitIntentSessionsShown: 0,
    },
    (on) => {
      on(ExitIntentActions.setExitIntentModalVisibility, (state, exitIntentModalVisibility) => ({
        ...state,
        exitIntentModalVisibility,
      }));
      on(ExitIntentActions.setExitIntentCurrentSession, (state) => ({
        ...state,
        exitIntentCurrentSession: true,
      }));
      on(ExitIntentActions.incrementSessionShown, (state) => ({
        ...state,
        exitIntentSessionsShown: state.exitIntentSessionsShown + 1,
      }));
      on(ExitIntentActions.setOfferTimerVisibility, (state, offerTimerVisibility) => ({
        ...state,
        offerTimerVisibility,
      }));
      on(ExitIntentActions.setDiscountStartTime, (state, discountStartTime) => ({
        ...state,
        discountStartTime,
      }));
      on(ExitIntentActions.setDiscountEligibility, (state, discountEligibility) => ({
        ...state,
        discountEligibility,
      }));
      on(ExitIntentActions.clearExitIntentData, (state) => ({ ...state, ...NO_OFFER }));
    },
  ),
  stored: { key: 'exitIntentReducer', only: ['exitIntentSessionsShown'] },
  onSignOut: 'keep',
};
