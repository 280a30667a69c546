import type { Tracker } from '../../frame/analytics/createTracker';
import type { FluxAction } from '../../frame/state/action';
import type { CommonState } from '../../frame/state/common/commonSlice';
import type {
  OtpRequest,
  PocLogin,
  PocSignup,
  PresenceCheck,
  TruecallerLogin,
  UserDetailsRequest,
} from '../../frame/state/common/POCLoginActions';
import type { ProfileAnswer, UserRecord } from '../../frame/state/common/userActions';

interface Asks<Payload> {
  (payload: Payload): { type: string; payload: Payload };
  type: string;
}

/** One family of actions. The login on the way to paying rent has its own, beside the plain one. */
export interface LoginFamily {
  checkValuePresentInSystem: Asks<PresenceCheck>;
  initSendOtp: Asks<OtpRequest>;
  initiateLogin: Asks<PocLogin>;
  initiateSignup: Asks<PocSignup>;
  truecallerLogin: Asks<TruecallerLogin>;
  fetchUserDetails: Asks<UserDetailsRequest>;
  setLoginToken(login: { login_auth_token?: string }): FluxAction;
  setUserVerificationStatus(status: { isVerified?: boolean }): FluxAction;
  setLoginCurrentState(currentState: string): FluxAction;
  changeLoginState(fetching: boolean, currentState: string): FluxAction;
  otpSent(answer: unknown, isFailure?: boolean): FluxAction;
  signIn(failure: unknown): FluxAction;
  signup(failure: unknown): FluxAction;
  userDetailsSuccess(answer: unknown, isFailure?: boolean): FluxAction;
  showNewToast(message: string): FluxAction;
}

/** What every bundle's state has. */
export interface WithUser {
  common: Pick<CommonState, 'user'>;
}

/** What a bundle says about its logins. */
export interface LoginOptions<State extends WithUser> {
  actions: LoginFamily;
  /** As whom the back end signs people in. */
  method: 'USER_SIGNIN' | 'BROKER_SIGNIN';
  modifyProfile: (profile: UserRecord) => ProfileAnswer & { response: UserRecord };
  trackEvent: Tracker['trackEvent'];
  /** An analytics category in which these logins are counted once more. */
  ownCategory?: string;
  /** What else follows a login whose token is stored. A sign-up has none of it. */
  afterLogin?: (login: UserRecord, state: State) => readonly FluxAction[];
  /** What a screen may have raised until the person is known. */
  lowerLoaders?: () => readonly FluxAction[];
}
