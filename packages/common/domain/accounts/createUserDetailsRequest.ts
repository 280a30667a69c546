import { delay } from 'rxjs';
import { requestEpic } from '../../frame/network/requestEpic';
import { RESET_REDUCER, type FluxAction } from '../../frame/state/action';
import { triggerCallback } from '../../frame/state/callbackEpics';
import { setBasicAuthData } from '../../frame/state/common/commonActions';
import type { UserDetailsRequest } from '../../frame/state/common/POCLoginActions';
import type { UserState } from '../../frame/state/common/user';
import { unsetUserData, type UserRecord } from '../../frame/state/common/userActions';
import type { HttpError } from '../../platform/httpRequest';
import { LOGIN_CONSTANTS } from '../../shared/constants/LOGIN_CONSTANTS';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { accountUrls } from './accountUrls';
import { fetchProfileDetailsPublic, initUserDetails } from './accountActions';
import { createRequestStamp } from './createRequestStamp';
import { isUnknownLogin, loginErrorMessage } from './loginErrors';
import type { LoginOptions, WithUser } from './LoginOptions';
import { createProfileFollowers } from './profileFollowers';

/** Lets the screen say first that the password is changed. */
const AFTER_RESET = 2000;

/** Tells all who wait for this login. */
const tell = (asked: UserDetailsRequest, user?: UserState, message?: string): void => {
  const isThere = Boolean(user);
  asked.onSuccess?.(isThere, user);
  asked.onOTPVerificationDone?.(isThere, message);
  asked.onPasswordVerificationDone?.(isThere, message);
};

/** A broker, and then those who work for them. */
export const teamOf = ({ broker_profile_uuid: own, broker_children_profile_details: team }: UserRecord) =>
  Array.isArray(team) && team.length
    ? [{ profile_uuid: own as string }, ...(team as { profile_uuid?: string }[])]
    : [];

const isNobody = ({ uuid, profile_uuid }: UserRecord): boolean => isEmpty(uuid) && isEmpty(profile_uuid);

interface RefreshOptions<State extends WithUser> extends LoginOptions<State> {
  /** What else follows when somebody's details have come again. */
  afterRefresh?: (profile: UserRecord, state: State) => readonly FluxAction[];
}

/** Whoever is logged in may have changed their profile elsewhere. Without an answer it stays as it was. */
export const createUserDetailsRefresh = <State extends WithUser>(options: RefreshOptions<State>) => {
  const { actions, modifyProfile, afterRefresh = () => [] } = options;
  const follow = createProfileFollowers(options);
  return requestEpic.withTypes<State>()({
    on: initUserDetails,
    request: ({ payload: token }, _state, { ajax }) =>
      ajax.get<UserRecord | null>(accountUrls.fetchUserDetails(), {
        login_auth_token: token,
        ...createRequestStamp(),
      }),
    done: (answer, { payload: token }, state) => {
      if (!answer || isNobody(answer) || state.common.user.data.login_auth_token !== token) return undefined;
      const profile = modifyProfile(answer);
      const data: UserRecord = { ...profile.response, login_auth_token: token };
      const followed = follow(data, profile.userType, profile.profileTypesArray, state);
      return [
        actions.userDetailsSuccess({ ...profile, response: data }),
        ...followed,
        ...afterRefresh(data, state),
      ];
    },
  });
};

/** The last step of every login: who is it? Whoever waits for the login is told here how it ended, once. */
export const createUserDetailsRequest = <State extends WithUser>(options: LoginOptions<State>) => {
  const { actions, modifyProfile, errorTexts, lowerLoaders = () => [] } = options;
  const follow = createProfileFollowers(options);
  const told = new WeakSet<UserDetailsRequest>();

  /**
   * Without a profile there is nobody: a token alone is no login. Who has just signed up has an account, though. Whose
   * login the back end has ended is gone already, and all that was theirs goes too.
   */
  const forget = (
    error: HttpError,
    { loginAuthToken }: UserDetailsRequest,
    { common }: State,
  ): FluxAction[] => {
    const { data } = common.user;
    if (data.login_auth_token !== loginAuthToken) return [];
    if (isNobody(data)) return [unsetUserData(), setBasicAuthData({ isNewUser: false })];
    return isUnknownLogin(error) ? [{ type: RESET_REDUCER }] : [];
  };

  return requestEpic.withTypes<State>()({
    on: actions.fetchUserDetails,
    // A login that was given up must not come true later.
    once: true,
    request: ({ payload: { loginAuthToken, source } }, _state, { ajax }) => {
      const headers = { login_auth_token: loginAuthToken };
      const details = ajax.get<UserRecord | null>(accountUrls.fetchUserDetails(), headers);
      return source === LOGIN_CONSTANTS.RESET_PASSWORD_EPIC ? details.pipe(delay(AFTER_RESET)) : details;
    },
    done: (answer, { payload }, state) => {
      if (!answer || isNobody(answer)) throw new Error('The account has no profile');
      const profile = modifyProfile(answer);
      const { userType, profileTypesArray } = profile;
      const data: UserRecord = { ...profile.response, login_auth_token: payload.loginAuthToken };
      const followed = follow(data, userType, profileTypesArray, state);
      const team = teamOf(data);
      const user = { ...state.common.user, data, isLoggedIn: true, userType };
      told.add(payload);
      return [
        actions.userDetailsSuccess({ ...profile, response: data }),
        ...followed,
        ...lowerLoaders(),
        ...(team.length ? [fetchProfileDetailsPublic({ detail: team, source: payload.source })] : []),
        triggerCallback({ callback: () => tell(payload, user) }),
      ];
    },
    failed: (error, { payload }, state) => {
      told.add(payload);
      const login_auth_token = payload.loginAuthToken;
      const failure = { ...error, message: error.message, logout: true, login_auth_token };
      return [
        actions.userDetailsSuccess(failure, true),
        ...forget(error, payload, state),
        ...lowerLoaders(),
        triggerCallback({ callback: () => tell(payload, undefined, loginErrorMessage(error, errorTexts)) }),
      ];
    },
    // A sign-out came between.
    ended: ({ payload }) => {
      if (told.has(payload)) return undefined;
      const callback = (): void => tell(payload, undefined, LOGIN_CONSTANTS.ERROR_MSG);
      return [...lowerLoaders(), triggerCallback({ callback })];
    },
  });
};
