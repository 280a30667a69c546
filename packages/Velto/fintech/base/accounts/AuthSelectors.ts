/*
 * Reads how far the login is and what was typed from the store. Each selector copes with a missing
 * slice, so none of them throws on a partly filled state.
 */
import type { AuthState } from '@tavreno/common/frame/state/common/auth';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSuiteState as State } from '../shared/state/SuiteState';

/** The steps of the login. */
export const LOGIN_STEPS = { PHONE: 1, CODE: 2 } as const;

/**
 * Falls back to a shared constant instead of making a new object at each call.
 */
const getAuth = (state: State): Partial<AuthState> => state?.common?.auth ?? EMPTY_STATE.OBJECT;

/** How far a login has come, and what was typed for it. */
export const AuthSelectors = {
  getAuth,
  getCurrentState: (state: State) => getAuth(state).currentState,
  getAuthLoader: (state: State) => getAuth(state).fetching,
  getIsNewUser: (state: State) => state?.common?.onboarding?.isNewUser,
  getMobileNo: (state: State) => state?.pocProfileReducer?.mobileNo ?? '',
  // With `||` a step of 0 counts as the phone step too, just like a missing one.
  getPocLoginState: (state: State) => state?.pocProfileReducer?.pocLoginState || LOGIN_STEPS.PHONE,
  getPocOtp: (state: State) => state?.pocProfileReducer?.otp ?? '',
  getPocIsMobileNoValid: (state: State) => state?.pocProfileReducer?.isMobileNoValid ?? false,
  getPassword: (state: State) => state?.pocProfileReducer?.password ?? '',
  getUsePassword: (state: State) => state?.pocProfileReducer?.usePassword ?? false,
  // Has no fallback, so callers must expect undefined.
  getCountryCode: (state: State) => state?.pocProfileReducer?.countryCode,
};
