import type { Tracker } from '../../frame/analytics/createTracker';
import type { FluxAction } from '../../frame/state/action';
import type { CommonState } from '../../frame/state/common/commonSlice';
import type {
  PocLogin,
  PocSignup,
  TruecallerLogin,
  UserDetailsRequest,
} from '../../frame/state/common/POCLoginActions';
import type { ProfileAnswer, UserRecord } from '../../frame/state/common/userActions';
import type { CodeRequest, ProfileOtpParams, ValueCheck } from './accountActions';

interface Asks<Payload> {
  (payload: Payload): { type: string; payload: Payload };
  type: string;
}

/** One family of actions. The login on the way to paying rent has its own, beside the plain one. */
export interface LoginFamily {
  checkValuePresentInSystem: Asks<ValueCheck>;
  initSendOtp: Asks<CodeRequest>;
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

/** What a bundle says of all its accounts. */
export interface AccountOptions<State extends WithUser> {
  modifyProfile: (profile: UserRecord) => ProfileAnswer & { response: UserRecord };
  trackEvent: Tracker['trackEvent'];
  /** Which of a profile's details says that its person pays us. Without it campaigns aren't told. */
  paidBy?: 'is_tp_paid_profile' | 'is_paid_profile';
  /** What else hears of a profile that has come or has changed. */
  followProfile?: (profile: UserRecord, state: State) => readonly FluxAction[];
  /** What else follows a login whose token is stored. A sign-up has none of it. */
  afterLogin?: (login: UserRecord, state: State) => readonly FluxAction[];
  /** What the back end says, in other words, by its own. */
  errorTexts?: Readonly<Record<string, string>>;
}

/** What a bundle says about its logins. */
export interface LoginOptions<State extends WithUser> extends AccountOptions<State> {
  actions: LoginFamily;
  /** As whom the back end signs people in. */
  method: 'USER_SIGNIN' | 'BROKER_SIGNIN';
  /** An analytics category in which these logins are counted once more. */
  ownCategory?: string;
  /** What a screen may have raised until the person is known. */
  lowerLoaders?: () => readonly FluxAction[];

  /** The state of a login whose code is on its way. */
  codeState?: string;
  /** What the service of the codes is told beside the device and the number … */
  codeFields?: () => object;
  /** … and what it reads from the address. */
  codeQuery?: (request: CodeRequest) => Record<string, string>;
  /** What follows a code that isn't for a login. Nothing, for those that it doesn't know. */
  codeSent?: (answer: unknown, request: CodeRequest) => readonly FluxAction[] | undefined;
  /** Opens the screen that takes the code for a new number of a profile. */
  openProfileOtp?: (params: ProfileOtpParams) => void;

  /** How the service of Truecaller's logins is told of the proof. */
  truecallerBody?: (proof: TruecallerLogin['trueProfile']) => object;
  /** Somebody has signed up. */
  onSignUp?: () => void;
}
