import type { FluxAction } from '../action';
import { createImmutableReducer } from '../createImmutableReducer';
import { POCLoginActionTypes } from './POCLoginActions';
import { SIGN_OUT, UNSET_USER_DATA, type UserRecord } from './userActions';

export interface UserState {
  data: UserRecord;
  isLoggedIn: boolean;
  userType?: string;
  isVerified?: boolean;
  lastPageName?: string;
  [field: string]: unknown;
}

interface ProfileAnswer {
  response?: UserRecord;
  userType?: string;
  profileTypesArray?: string[];
}

interface RequestFailure {
  status?: number;
  unauthorized?: boolean;
  response?: { unauthorized?: boolean } | null;
  xhr?: { response?: { unauthorized?: boolean } | null };
}

export const NOBODY: UserState = { data: {}, isLoggedIn: false };

/** A record with a token is a login; without one it is only what a form has told so far. */
const withData = (state: UserState, data: UserRecord): UserState => ({
  ...state,
  data,
  isLoggedIn: Boolean(data.login_auth_token),
});

const storeRecord = (state: UserState, { payload }: FluxAction<UserRecord>): UserState =>
  withData(state, payload ?? {});

const storeToken = (state: UserState, { payload }: FluxAction<{ login_auth_token?: string }>): UserState =>
  withData(state, { ...state.data, login_auth_token: payload?.login_auth_token });

/** A profile answer need not repeat the token that asked for it. */
const storeProfile = (state: UserState, { payload }: FluxAction<ProfileAnswer>): UserState => ({
  ...withData(state, {
    ...payload?.response,
    login_auth_token: payload?.response?.login_auth_token ?? state.data.login_auth_token,
  }),
  userType: payload?.userType ?? state.userType,
});

const isUnauthorized = (failure: RequestFailure | undefined): boolean =>
  failure?.status === 401 ||
  Boolean(failure?.unauthorized || failure?.response?.unauthorized || failure?.xhr?.response?.unauthorized);

/** A failed fetch says nothing about the login, unless the back end no longer knows the token. */
const keepUnlessUnauthorized = (state: UserState, { payload }: FluxAction<RequestFailure>): UserState =>
  isUnauthorized(payload) ? NOBODY : state;

const forget = (): UserState => NOBODY;
const profile = { next: storeProfile, throw: keepUnlessUnauthorized };
const verification = (state: UserState, { payload }: FluxAction<{ isVerified?: boolean }>): UserState => ({
  ...state,
  isVerified: payload?.isVerified,
});

export const user = createImmutableReducer<UserState>(NOBODY, {
  SET_USER_DATA: storeRecord,
  SET_LOGIN_TOKEN: storeToken,
  USER_DETAILS_SUCCESS: profile,
  EDIT_PROFILE_INFO_SUCCESS: profile,
  SET_TYPE_OF_USER: (state, { payload }: FluxAction<{ userType?: string }>) => ({
    ...state,
    userType: payload?.userType,
  }),
  SET_USER_VERIFICATION_STATUS: verification,
  [SIGN_OUT]: forget,
  [UNSET_USER_DATA]: forget,
  [POCLoginActionTypes.SET_LOGIN_TOKEN]: storeToken,
  [POCLoginActionTypes.USER_DETAILS_SUCCESS]: profile,
  [POCLoginActionTypes.SET_USER_VERIFICATION_STATUS]: verification,
  // It carries the error itself, not a flag: with any error the user is still there.
  [POCLoginActionTypes.SIGN_OUT]: (state, { error }) => (error ? state : NOBODY),
});
