/*
 * Keeps the progress of a login and wipes it once the user has gone or another login begins.
 * Actions with and without the `POC_LOGIN/` prefix meet in one handler that lays their payload
 * over the state, so the field names of a payload must be those of `AuthState`.
 */
import { createAction } from '@reduxjs/toolkit';
import { createImmutableReducer } from '../createImmutableReducer';
import { POCLoginActions } from './POCLoginActions';
import { signedOut, unsetUserData } from './userActions';

/** Where a login stands. */
export interface AuthState {
  otpVerified: boolean;
  currentState: string;
  currentFlow: string;
  fetching: boolean;
}

const initialState: AuthState = { otpVerified: false, currentState: '', currentFlow: '', fetching: false };

export const setLoginCurrentState = createAction<{ currentState: string }>('SET_LOGIN_CURRENT_STATE');
/**
 * Without `currentState` the old one stays: `{ fetching: true }` changes the flag alone.
 */
export const changeLoginState = createAction<{ fetching: boolean; currentState?: string }>(
  'CHANGE_LOGIN_STATE',
);
export const setCurrentFlow = createAction<{ currentFlow: string }>('SET_CURRENT_FLOW');
export const setOtpVerifiedStatus = createAction<{ otpVerified: boolean }>('SET_OTP_VERIFIED_STATUS');
/** Another login begins. */
export const cleanUpAuthState = createAction('CLEAN_UP_AUTH_STATE');

export const auth = createImmutableReducer<AuthState>(initialState, (on) => {
  on(
    [
      setLoginCurrentState,
      changeLoginState,
      setCurrentFlow,
      setOtpVerifiedStatus,
      POCLoginActions.setLoginCurrentState,
      POCLoginActions.changeLoginState,
    ],
    (state, told: Partial<AuthState>) => ({ ...state, ...told }),
  );
  // Signing out resets this too, or else an `otpVerified` of the last user would still hold for
  // the next.
  on([signedOut, unsetUserData, cleanUpAuthState], () => initialState);
});
