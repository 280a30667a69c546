import type { FluxAction } from '../action';
import { createImmutableReducer } from '../createImmutableReducer';
import { POCLoginActionTypes } from './POCLoginActions';

/** Where a login stands. */
export interface AuthState {
  otpVerified: boolean;
  currentState: string;
  currentFlow: string;
  fetching: boolean;
}

const initialState: AuthState = { otpVerified: false, currentState: '', currentFlow: '', fetching: false };

const merge = (state: AuthState, { payload }: FluxAction<Partial<AuthState>>): AuthState => ({
  ...state,
  ...payload,
});

const clear = (): AuthState => initialState;

export const auth = createImmutableReducer<AuthState>(initialState, {
  SET_LOGIN_CURRENT_STATE: merge,
  CHANGE_LOGIN_STATE: merge,
  SET_CURRENT_FLOW: merge,
  SET_OTP_VERIFIED_STATUS: merge,
  SIGN_OUT: clear,
  UNSET_USER_DATA: clear,
  [POCLoginActionTypes.SET_LOGIN_CURRENT_STATE]: merge,
  [POCLoginActionTypes.CHANGE_LOGIN_STATE]: merge,
});
