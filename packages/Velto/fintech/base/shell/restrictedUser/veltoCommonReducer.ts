import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { VeltoCommonActionTypes, type RestrictedCountry } from './VeltoCommonActions';

export interface VeltoCommonState {
  isRestrictedUser: boolean;
  /** The back end has told; nobody asks again while the bundle runs. */
  firstApiCallSuccess: boolean;
  loaders: { isRestrictedUser: boolean };
}

const loading = (state: VeltoCommonState, isRestrictedUser: boolean): VeltoCommonState => ({
  ...state,
  loaders: { isRestrictedUser },
});

/** Whether the user may use the suite's services. That depends on the place, not on the login. */
export const veltoCommonReducer: Slice<VeltoCommonState> = {
  reducer: createImmutableReducer<VeltoCommonState>(
    { isRestrictedUser: false, firstApiCallSuccess: false, loaders: { isRestrictedUser: false } },
    {
      [VeltoCommonActionTypes.FETCH_RESTRICTED_USER_REQ]: (state) => loading(state, true),
      [VeltoCommonActionTypes.SET_RESTRICTED_USER_LOADER]: (state, { payload }: FluxAction<boolean>) =>
        loading(state, Boolean(payload)),
      [VeltoCommonActionTypes.SET_RESTRICTED_COUNTRY]: (
        _state,
        {
          payload: { isRestrictedUser = false, firstApiCallSuccess = false } = {},
        }: FluxAction<RestrictedCountry>,
      ) => ({ isRestrictedUser, firstApiCallSuccess, loaders: { isRestrictedUser: false } }),
    },
  ),
  onSignOut: 'keep',
};

type State = { readonly veltoCommonReducer?: VeltoCommonState } | undefined;

export const getIsRestrictedUser = (state: State) => state?.veltoCommonReducer?.isRestrictedUser;
export const getFirstApiCallSuccess = (state: State) => state?.veltoCommonReducer?.firstApiCallSuccess;
export const getIsRestrictedUserLoader = (state: State) =>
  state?.veltoCommonReducer?.loaders.isRestrictedUser;
