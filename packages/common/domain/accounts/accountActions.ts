import { createAction } from '@reduxjs/toolkit';
import { changeLoginState, setLoginCurrentState } from '../../frame/state/common/auth';
import type {
  OtpRequest,
  PocLogin,
  PocSignup,
  PresenceCheck,
  TruecallerLogin,
  UserDetailsRequest,
} from '../../frame/state/common/POCLoginActions';
import {
  setLoginToken,
  setUserVerificationStatus,
  userDetailsSuccess,
  type ProfileAnswer,
  type UserRecord,
} from '../../frame/state/common/userActions';
import { showNewToast } from '../../ui/toasts/toastActions';

type Fields = Record<string, unknown>;

/** What a person wants to be changed, under the back end's names. */
export interface ProfileChanges extends Fields {
  name?: string;
  email?: string;
  profiles_attributes?: {
    profile_type?: string;
    is_owner?: boolean;
    profile_details?: { name?: string; email_id?: string } & Fields;
    /** A new address that somebody else's account has, with the code that was sent there. */
    email_params?: { email?: string; otp?: string; ga_id?: string | null };
    /** A new number, with the code that was sent there. */
    phone_params?: { phone: string; otp: string };
  } & Fields;
}

/** Completes a profile on the way of a login. */
export interface LoginProfileEdit {
  userdata: ProfileChanges;
  /** The stored one, by default. */
  loginAuthToken?: string;
  source?: string;
  /** The screen goes on to its last card … */
  navigateToCompleteProfileCard?: () => void;
  /** … or is done. Brokers may be shown their packages first: those then call it. */
  onSuccess?: () => void;
  /** A toast has said why. */
  onFailed?: () => void;
}

/** Asks whether a phone number or an address is known. Who changes a profile tells more than who logs in. */
export interface ValueCheck extends PresenceCheck {
  /** Told whether the number is known, with `fromOwnerLoginModal` only. */
  onSuccess?: (isRegistered?: boolean) => void;
  /** Only asks: no code is sent. */
  fromOwnerLoginModal?: boolean;

  // A new number for a profile (source `EDIT_PROFILE`)
  /** The number is somebody else's. */
  verificationFailed?: () => void;
  /** Called by the screen that takes the code. */
  markVerifySuccess?: (otp: string) => void;

  // A new address on the way of a login (source `SOURCE_USERDETAILS_SCREEN`)
  payloadForEditProfile?: LoginProfileEdit;
  /** The address is somebody else's, and has got a code. */
  navigateToSellerEmailOTPCard?: () => void;
  /** The profile is stored. */
  navigateToUploadListing?: () => void;

  // Truecaller (source `TRUECALLER`)
  trueProfile?: TruecallerLogin['trueProfile'] & {
    firstName?: string;
    lastName?: string;
    phoneNumber?: string;
    email?: string;
  };
  postTruecallerVerification?: TruecallerLogin['postTruecallerVerification'];
}

export interface CodeRequest extends OtpRequest {
  markVerifySuccess?: (otp: string) => void;
  navigateToSellerEmailOTPCard?: () => void;
}

/** Parameters of the route "profileOtp", which takes the code for a new number. */
export interface ProfileOtpParams {
  source: string;
  phoneNumber: string;
  screenName: string;
  markVerifySuccess?: (otp: string) => void;
}

export interface PhoneVerification {
  userdata: { phone?: string; otp?: string } & Fields;
  source?: string;
  /** Told whether the code was right. */
  onOtpVerified?: (isRight: boolean) => void;
}

/** The family of every login outside paying rent. */
export const LoginActions = {
  checkValuePresentInSystem: createAction<ValueCheck>('CHECK_VALUE_PRESENT_IN_SYSTEM'),
  initSendOtp: createAction<CodeRequest>('INIT_SEND_OTP'),
  initiateLogin: createAction<PocLogin>('INIT_LOGIN'),
  initiateSignup: createAction<PocSignup>('INIT_SIGNUP'),
  truecallerLogin: createAction<TruecallerLogin>('TRUECALLER_LOGIN_SELLER'),
  fetchUserDetails: createAction<UserDetailsRequest>('FETCH_USER_DETAILS'),
  setLoginToken,
  setUserVerificationStatus,
  setLoginCurrentState: (currentState: string) => setLoginCurrentState({ currentState }),
  changeLoginState: (fetching: boolean, currentState: string) => changeLoginState({ fetching, currentState }),
  otpSent: createAction('OTP_SENT', (payload: unknown, error = false) => ({ payload, error })),
  signIn: createAction('SIGN_IN', (payload: unknown) => ({ payload, error: true })),
  signup: createAction('SIGN_UP', (payload: unknown) => ({ payload, error: true })),
  userDetailsSuccess: (answer: unknown, error = false) => ({
    ...userDetailsSuccess(answer as ProfileAnswer),
    error,
  }),
  showNewToast: (message: string) => showNewToast(message),
};

export const { checkValuePresentInSystem, initSendOtp, fetchUserDetails } = LoginActions;

export const verifyPhone = createAction<PhoneVerification>('VERIFY_PHONE_INIT');
export const initEditProfileOnLogin = createAction<LoginProfileEdit>('INIT_EDIT_PROFILE_ON_LOGIN');
/** What somebody is here: the body of the request tells it, with their cities. */
export const initAddProfile = createAction<{
  apiBody: { profile_type?: string; city_bounding_box_uuids?: unknown } & Fields;
  onSuccess?: () => void;
  /** A toast has said why. */
  onFailed?: () => void;
}>('INIT_ADD_PROFILE');

/** Another service has proved the number, and gives a token for it. */
export const verifyOtplessToken = createAction<{
  sessionToken: string;
  phone?: string;
  source?: string;
  onSuccess?: UserDetailsRequest['onSuccess'];
  onOTPVerificationDone?: UserDetailsRequest['onOTPVerificationDone'];
  onPasswordVerificationDone?: UserDetailsRequest['onPasswordVerificationDone'];
  /** The token is no login. */
  onError?: (hasFailed: true) => void;
}>('VERIFY_OTPLESS_TOKEN_INIT');

/** Asks again who the person with this token is. */
export const initUserDetails = createAction<string>('INIT_USER_DETAILS');

// The plain login, by number and country

export interface PlainSignIn {
  userData: { phone?: string; country_url_name?: string; otp?: string; password?: string } & Fields;
  /** "crf" for a contact form, "onboarding" for a login that is a screen of its own: both speak for themselves. */
  source?: string;
  onOtpVerificationFinished?: (isRight: boolean, message?: string, login?: UserRecord) => void;
  saveSearchLogin?: boolean;
  /** The screen that shows next lowers the loader. */
  pageType?: string;
  gaLabelData?: Fields;
}

export const SIGN_IN_INIT = 'SIGN_IN_INIT';
export const signInInit = createAction<PlainSignIn>(SIGN_IN_INIT);
/** A guest left their details in a contact form, which makes them an account. */
export const signInAfterCrf = createAction<{ source?: string } & Fields>('SIGN_IN_AFTER_CRF');
export const signUpInit = createAction<{
  userData: { name?: string; phone?: string; country_url_name?: string; password?: string };
}>('SIGN_UP_INIT');
export const sendOtpForLoginInit = createAction<{ phone?: string; country_url_name?: string }>(
  'SEND_OTP_FOR_LOGIN_INIT',
);
/** With the fields of the service that knows the person. */
export const socialLoginInit = createAction<
  { method?: string; fromDeepLink?: boolean; pageType?: string; gaLabelData?: Fields } & Fields
>('SOCIAL_LOGIN_INIT');
/** Sends a code to a number that the caller knows already. */
export const checkUserPresence = createAction<{
  phoneNumber: string;
  country_url_name?: string;
  onOtpSent?: () => void;
  onOtpFail?: () => void;
}>('CHECK_USER_PRESENCE');

// Passwords

export const forgotPasswordInit = createAction<{
  userData: { phone?: string; email?: string } & Fields;
  callBack?: (isSent: boolean) => void;
}>('FORGOT_PASSWORD_INIT');
/** The person's fields stand beside the callback. */
export const resetPasswordWithOtpInit = createAction<
  { callBack?: (isReset: boolean) => void; otp?: string; password?: string } & Fields
>('RESET_PASSWORD_WITH_OTP_INIT');
export const initSendForgotPasswordOtp = createAction<{
  userdata: { phone?: string };
  source?: string;
  onOtpSent?: (isSent: boolean) => void;
}>('INIT_SEND_FORGOT_PASSWORD_OTP');
/** The new password logs its person in, unless they have changed it from their profile. */
export const resetPasswordWithOtpInitSeller = createAction<{
  userdata: { user: { phone?: string; otp?: string; password?: string } & Fields };
  source?: string;
  onPasswordVerificationDone?: UserDetailsRequest['onPasswordVerificationDone'];
}>('RESET_PASSWORD_WITH_OTP_INIT_SELLER');
/** `isRandom`: the person has only the password that was made for them. The password's fields stand beside it. */
export const changePassword = createAction<
  { isRandom?: boolean; userData?: UserRecord; callback?: (isStored: boolean) => void } & Fields
>('CHANGE_PASSWORD');

// The profile of who is logged in

export const UPDATE_PROFILE = 'UPDATE_PROFILE';
/** A new name or address. The back end sends a link to a new address. */
export const updateProfile = createAction<{
  user: { name?: string; email?: string };
  login_auth_token?: string;
  /** Shown when it is stored. */
  message?: string;
  callback?: (isStored: boolean) => void;
}>(UPDATE_PROFILE);

export interface ProfileEdit {
  userdata: ProfileChanges;
  /** The stored one, by default. */
  loginAuthToken?: string;
  onEmailUpdate?: () => void;
  onEditNumberSuccess?: () => void;
  /** The new number is somebody else's. */
  onEditNumberError?: () => void;
  /** All of it is stored, whatever it was. */
  onStored?: () => void;
  /** Nothing was stored. A toast has said why, unless `onEditNumberError` does. */
  onFailed?: () => void;
}
export const editProfileInfo = createAction<ProfileEdit>('EDIT_PROFILE_INFO_INIT');

/** A picture that was uploaded becomes the profile's, with what else is changed. */
export const notifyImageUpload = createAction<{
  imagePayloadObject: { md5: string; attrId: string | number; previousMd5?: string };
  editProfilePayloadObject: ProfileEdit;
}>('IMAGE_UPLOAD_NOTIFY_BACKEND');

interface PublicProfilesRequest {
  detail: readonly { profile_uuid?: string }[];
  source?: string;
}

/** Asks for what everybody may see of a broker and their team. */
export const fetchProfileDetailsPublic = createAction<PublicProfilesRequest>('FETCH_PROFILE_DETAILS_PUBLIC');

/** How many listings of a kind a seller may have decides which filters they see. */
export const updateZireruziFilterStatus = createAction<{ showZireruziFilter: boolean }>(
  'UPDATE_ZIRERUZI_FILTER_STATUS',
);
export const updateCertifiedFilterStatus = createAction<{ showCertifiedFilter: boolean }>(
  'UPDATE_CERTIFIED_FILTER_STATUS',
);
export const updateTEProFilterStatus = createAction<{ showTEProFilter: boolean }>(
  'UPDATE_TE_PRO_FILTER_STATUS',
);

// What a login leads to

/** With `isQuiet` nobody waits for them, and nobody is told when they can't be had. */
export const fetchUserFavourites = createAction<
  { uuid?: string; fromDeepLink?: boolean; isQuiet?: boolean } & Fields
>('FETCH_USER_FAVOURITES');
/** Ids of homes by kind, as the back end keeps them. With `error: true` they didn’t come. */
export const addShortlistToLocal = createAction<unknown>('ADD_SHORTLIST_TO_LOCAL');
export const initFetchFavourites = createAction<unknown>('INIT_FETCH_FAVOURITES');

/** Does the back end still know this login? */
export const validateAuthToken = createAction('VALIDATE_AUTH_TOKEN_INIT');

/** Ends the person's logins on all other devices. They have proved before that it is them. */
export const signOutOthersInit = createAction<{ onSuccess?: () => void; onFailed?: () => void } | undefined>(
  'SIGN_OUT_OTHERS_INIT',
);

/** After a sign-out: clears what was the person's, and leads back to the login if they came from their profile. */
export const LOGOUT_ACTIONS = 'LOGOUT_ACTIONS';
export const logoutActions = createAction<{ source?: string } | undefined>(LOGOUT_ACTIONS);
