/*
 * Holds the count of contacts and the flags of the pop-ups they lead to. Only the count and the
 * time of the last contact are stored, so a pop-up that was open when the app closed doesn't come
 * back at the next start.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import * as Actions from '../premiumPlanActions';

const INITIAL: Actions.NonNpoState = {
  isPopup: false,
  leads: 0,
  previousTime: null,
  pid: null,
  showPromisePop: false,
  showTrialPop: false,
  routeParams: null,
};

/** How contacts lead a seeker to the plan. */
export const nonNpoState: Slice<Actions.NonNpoState> = {
  reducer: createImmutableReducer<Actions.NonNpoState>(INITIAL, (on) => {
    on(Actions.setNonNpoState, (state, told) => ({ ...state, ...told }));
    // The route parameters last only while the pop-up is visible: hiding it sets them back to
    // null.
    on(Actions.showHideNudgeTpPromise, (state, told) => ({
      ...state,
      showPromisePop: told && told.visible,
      routeParams: (told && told.visible && told.routeParams) || null,
    }));
    on(Actions.showHideNudgeTpTrial, (state, showTrialPop) => ({ ...state, showTrialPop }));
    on(Actions.resetNonNpoState, () => INITIAL);
  }),
  stored: { key: 'nonNpoState', only: ['leads', 'previousTime'] },
  onSignOut: 'clear',
};
