import { createImmutableReducer } from '../createImmutableReducer';
import { POCLoginActions } from './POCLoginActions';
import {
  editProfileInfoSuccess,
  setLoginToken,
  setPaidStatus,
  setTypeOfUser,
  setUserData,
  setUserVerificationStatus,
  signedOut,
  unsetUserData,
  updateMailInStore,
  userDetailsSuccess,
  type ProfileAnswer,
  type UserRecord,
} from './userActions';

export interface UserState {
  data: UserRecord;
  isLoggedIn: boolean;
  userType?: string;
  isVerified?: boolean;
  lastPageName?: string;
  [field: string]: unknown;
}

interface RequestFailure {
  /** The login that asked. Without one it is whoever is logged in. */
  login_auth_token?: string;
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

/** A profile answer need not repeat the token that asked for it. */
const withProfile = (state: UserState, { response, userType }: ProfileAnswer): UserState => ({
  ...withData(state, {
    ...response,
    login_auth_token: response?.login_auth_token ?? state.data.login_auth_token,
  }),
  userType: userType ?? state.userType,
});

const isUnauthorized = (failure: RequestFailure | undefined): boolean =>
  failure?.status === 401 ||
  Boolean(failure?.unauthorized || failure?.response?.unauthorized || failure?.xhr?.response?.unauthorized);

/** A late answer to an earlier login ends no newer one. */
const hasEnded = ({ data }: UserState, failure: RequestFailure | undefined): boolean =>
  isUnauthorized(failure) && (failure?.login_auth_token ?? data.login_auth_token) === data.login_auth_token;

export const user = createImmutableReducer<UserState>(NOBODY, (on) => {
  on(setUserData, (state, record) => withData(state, record));
  on(setPaidStatus, (state, { data }) => withData(state, data));
  on(updateMailInStore, (state, { emailId: email }) => ({ ...state, data: { ...state.data, email } }));
  on([setLoginToken, POCLoginActions.setLoginToken], (state, { login_auth_token }) =>
    withData(state, { ...state.data, login_auth_token }),
  );

  const profileAnswers = [userDetailsSuccess, editProfileInfoSuccess, POCLoginActions.userDetailsSuccess];
  on(profileAnswers, withProfile);
  // A failed fetch says nothing about the login, unless the back end no longer knows the token.
  on.failed(profileAnswers, (state, failure) =>
    hasEnded(state, failure as RequestFailure | undefined) ? NOBODY : state,
  );

  on(setTypeOfUser, (state, { userType }) => ({ ...state, userType }));
  on([setUserVerificationStatus, POCLoginActions.setUserVerificationStatus], (state, { isVerified }) => ({
    ...state,
    isVerified,
  }));

  on([signedOut, unsetUserData], () => NOBODY);
  on(POCLoginActions.signOut, (state, _payload, { error }) => (error ? state : NOBODY));
});
