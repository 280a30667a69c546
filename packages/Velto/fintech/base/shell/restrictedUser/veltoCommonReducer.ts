/*
 * Holds whether the user is restricted, whether the back end has said so, and whether a request is
 * under way. A fetch turns the loader on; either setRestrictedCountry or
 * setRestrictedUserLoader(false) turns it off. The selectors yield undefined when the slice is
 * absent, which callers treat as not restricted.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PartialSuiteState } from '../../shared/state/SuiteState';
import { VeltoCommonActions } from './VeltoCommonActions';

export interface VeltoCommonState {
  isRestrictedUser: boolean;
  /** The back end has told; nobody asks again while the bundle runs. */
  firstApiCallSuccess: boolean;
  loaders: { isRestrictedUser: boolean };
}

const START: VeltoCommonState = {
  isRestrictedUser: false,
  firstApiCallSuccess: false,
  loaders: { isRestrictedUser: false },
};

const loading = (state: VeltoCommonState, isRestrictedUser: boolean): VeltoCommonState => ({
  ...state,
  loaders: { isRestrictedUser },
});

/** Whether the user may use the suite's services. That depends on the place, not on the login. */
export const veltoCommonReducer: Slice<VeltoCommonState> = {
  reducer: createImmutableReducer(START, (on) => {
    on(VeltoCommonActions.fetchRestrictedUserReq, (state) => loading(state, true));
    on(VeltoCommonActions.setRestrictedUserLoader, loading);
    // Built from START and not from the old state, which also turns the loader off. A field left
    // out becomes false, so sending isRestrictedUser alone clears firstApiCallSuccess and lets the
    // next fetch ask again.
    on(
      VeltoCommonActions.setRestrictedCountry,
      (_state, { isRestrictedUser = false, firstApiCallSuccess = false }) => ({
        ...START,
        isRestrictedUser,
        firstApiCallSuccess,
      }),
    );
  }),
  onSignOut: 'keep',
};

export const getIsRestrictedUser = (state: PartialSuiteState) => state?.veltoCommonReducer?.isRestrictedUser;
export const getFirstApiCallSuccess = (state: PartialSuiteState) =>
  state?.veltoCommonReducer?.firstApiCallSuccess;
export const getIsRestrictedUserLoader = (state: PartialSuiteState) =>
  state?.veltoCommonReducer?.loaders?.isRestrictedUser;
