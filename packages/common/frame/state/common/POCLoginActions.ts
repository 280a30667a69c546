/*
 * Declares the actions of one login flow and the shapes of what they carry. Requests such as a
 * login, a signup or a code to be sent take callbacks inside the payload, through which whoever
 * handles the action can answer its sender. The `auth` and `user` reducers listen to some of these
 * actions beside their counterparts without the prefix, so both kinds end in the same state.
 * Because a payload may hold functions, such an action does not survive being turned into JSON.
 */
import { createAction } from '@reduxjs/toolkit';
import type { UserState } from './user';
import type { ProfileAnswer } from './userActions';

/**
 * Keeps these types apart from others of the same name: `POC_LOGIN/SET_LOGIN_CURRENT_STATE` and
 * the plain `SET_LOGIN_CURRENT_STATE` are two actions, and a reducer that wants both must list
 * both, as `auth` does.
 */
const PREFIX = 'POC_LOGIN/';

/**
 * `SHOW_NEW_TOAST_FIN` goes without the prefix, so whatever listens for that plain type hears it
 * too.
 */
export const POCLoginActionTypes = {
  INIT_LOGIN: `${PREFIX}INIT_LOGIN`,
  CHECK_VALUE_PRESENT_IN_SYSTEM: `${PREFIX}CHECK_VALUE_PRESENT_IN_SYSTEM`,
  SET_USER_VERIFICATION_STATUS: `${PREFIX}SET_USER_VERIFICATION_STATUS`,
  TRUECALLER_LOGIN_SELLER: `${PREFIX}TRUECALLER_LOGIN_SELLER`,
  SET_LOGIN_TOKEN: `${PREFIX}SET_LOGIN_TOKEN`,
  INIT_SEND_OTP: `${PREFIX}INIT_SEND_OTP`,
  INIT_SIGNUP: `${PREFIX}INIT_SIGNUP`,
  SHOW_NEW_TOAST_FIN: 'SHOW_NEW_TOAST_FIN',
  FETCH_USER_DETAILS: `${PREFIX}FETCH_USER_DETAILS`,
  USER_DETAILS_SUCCESS: `${PREFIX}USER_DETAILS_SUCCESS`,
  SIGN_UP: `${PREFIX}SIGN_UP`,
  SET_LOGIN_CURRENT_STATE: `${PREFIX}SET_LOGIN_CURRENT_STATE`,
  CHANGE_LOGIN_STATE: `${PREFIX}CHANGE_LOGIN_STATE`,
  SIGN_IN: `${PREFIX}SIGN_IN`,
  OTP_SENT: `${PREFIX}OTP_SENT`,
  TRUECALLER_LOGIN: `${PREFIX}TRUECALLER_LOGIN`,
  SET_TRUECALLER_STATUS: `${PREFIX}SET_TRUECALLER_STATUS`,
  SET_TRUECALLER_DETAILS: `${PREFIX}SET_TRUECALLER_DETAILS`,
  CHECK_USER_PRESENCE: `${PREFIX}CHECK_USER_PRESENCE`,
  SIGN_OUT_INIT: `${PREFIX}SIGN_OUT_INIT`,
  SIGN_OUT: `${PREFIX}SIGN_OUT`,
} as const;

const Types = POCLoginActionTypes;

/**
 * `message` is optional even when `success` is false, so a listener can't count on a text to show.
 */
type Done = (success: boolean, message?: string) => void;
/** Whether a code is on its way. `message` says why not, unless a toast has said so. */
type OtpSent = (success: boolean, message?: string) => void;
type WithUser = (success: boolean, user?: UserState) => void;

/**
 * Shared by login, signup and the fetch of user details: a field added here is accepted by all
 * three.
 */
interface LoginSteps {
  source?: string;
  onOTPVerificationDone?: Done;
  onPasswordVerificationDone?: Done;
}

export interface PocLogin extends LoginSteps {
  /** Joins the body of the request. */
  userdata: Record<string, unknown>;
}

/**
 * Two different answers can come back: `callback` tells whether the user is new, `onOtpSent`
 * whether a code is on its way.
 */
export interface PresenceCheck {
  phoneNo?: string;
  emailId?: string;
  profileType?: string;
  source?: string;
  onSuccess?: () => void;
  /** Told nothing when the back end doesn't say. */
  callback?: (isNewUser?: boolean) => void;
  onOtpSent?: OtpSent;
}

export interface OtpRequest {
  phone?: string;
  email?: string;
  resend?: boolean;
  source?: string;
  sendGAID?: boolean;
  onOtpSent?: OtpSent;
}

/**
 * The password callback is taken out of the shared steps, so an object literal that passes it here
 * is a type error.
 */
export interface PocSignup extends Omit<LoginSteps, 'onPasswordVerificationDone'> {
  user: Record<string, unknown>;
  phone?: string;
  otp?: string;
}

/**
 * `loginAuthToken` is the one required field. Mind the spelling: the user record calls its token
 * `login_auth_token`.
 */
export interface UserDetailsRequest extends LoginSteps {
  loginAuthToken: string;
  onSuccess?: WithUser;
  loginUserForChat?: boolean;
  fromWhatsappLogin?: boolean;
}

/**
 * `trueProfile` must be there, but its fields may each be missing, so a handler has to check them
 * before use.
 */
export interface TruecallerLogin {
  trueProfile: { authCode?: string; codeVerifier?: string; packageName?: string };
  postTruecallerVerification?: WithUser;
}

/**
 * Looser than `truecallerDetails` in `TruecallerState`, where all three texts are required.
 */
export type TruecallerDetails = Partial<Record<'name' | 'email' | 'phone', string>>;

/** Logging in on the way to paying rent. */
export const POCLoginActions = {
  initiateLogin: createAction<PocLogin>(Types.INIT_LOGIN),
  checkValuePresentInSystem: createAction<PresenceCheck>(Types.CHECK_VALUE_PRESENT_IN_SYSTEM),
  setUserVerificationStatus: createAction<{ isVerified?: boolean }>(Types.SET_USER_VERIFICATION_STATUS),
  truecallerLoginSeller: createAction<TruecallerLogin>(Types.TRUECALLER_LOGIN_SELLER),
  setLoginToken: createAction<{ login_auth_token?: string }>(Types.SET_LOGIN_TOKEN),
  initSendOtp: createAction<OtpRequest>(Types.INIT_SEND_OTP),
  initiateSignup: createAction<PocSignup>(Types.INIT_SIGNUP),
  showNewToast: createAction(Types.SHOW_NEW_TOAST_FIN, (message: string) => ({ payload: { message } })),
  fetchUserDetails: createAction<UserDetailsRequest>(Types.FETCH_USER_DETAILS),
  /** With `error` true it carries the failure in place of the profile. */
  userDetailsSuccess: createAction(Types.USER_DETAILS_SUCCESS, (answer: unknown, error?: boolean) => ({
    payload: answer as ProfileAnswer,
    error,
  })),
  signup: createAction<unknown>(Types.SIGN_UP),
  setLoginCurrentState: createAction(Types.SET_LOGIN_CURRENT_STATE, (currentState: string) => ({
    payload: { currentState },
  })),
  changeLoginState: createAction(Types.CHANGE_LOGIN_STATE, (fetching: boolean, currentState: string) => ({
    payload: { fetching, currentState },
  })),
  signIn: createAction<unknown>(Types.SIGN_IN),
  otpSent: createAction(Types.OTP_SENT, (payload: unknown, error = false) => ({ payload, error })),
  truecallerLogin: createAction<TruecallerLogin>(Types.TRUECALLER_LOGIN),
  setTrueCallerStatus: createAction(Types.SET_TRUECALLER_STATUS, (status: boolean) => ({
    payload: { status },
  })),
  setTrueCallerDetails: createAction(
    Types.SET_TRUECALLER_DETAILS,
    (truecallerDetails: TruecallerDetails) => ({ payload: { truecallerDetails } }),
  ),
  signOutInit: createAction<{ login_auth_token?: string; callback?: () => void } | undefined>(
    Types.SIGN_OUT_INIT,
  ),
  /** It carries the error itself, not a flag: with any error the user is still there. */
  signOut: createAction(Types.SIGN_OUT, (error?: unknown) => ({ payload: undefined, error })),
  sendFCMForLoggedInUser: createAction('SEND_FCM_TOKEN_LOGGED_IN_USER'),
};
