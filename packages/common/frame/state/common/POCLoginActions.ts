const PREFIX = 'POC_LOGIN/';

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

const carrying =
  <Type extends string>(type: Type) =>
  <Payload>(payload: Payload) => ({ type, payload });

/** Logging in on the way to paying rent. */
export const POCLoginActions = {
  initiateLogin: carrying(Types.INIT_LOGIN),
  checkValuePresentInSystem: carrying(Types.CHECK_VALUE_PRESENT_IN_SYSTEM),
  setUserVerificationStatus: carrying(Types.SET_USER_VERIFICATION_STATUS),
  truecallerLoginSeller: carrying(Types.TRUECALLER_LOGIN_SELLER),
  setLoginToken: carrying(Types.SET_LOGIN_TOKEN),
  initSendOtp: carrying(Types.INIT_SEND_OTP),
  initiateSignup: carrying(Types.INIT_SIGNUP),
  showNewToast: (message: string) => ({ type: Types.SHOW_NEW_TOAST_FIN, payload: { message } }),
  fetchUserDetails: carrying(Types.FETCH_USER_DETAILS),
  userDetailsSuccess: <Payload>(payload: Payload, error?: boolean) => ({
    type: Types.USER_DETAILS_SUCCESS,
    payload,
    error,
  }),
  signup: carrying(Types.SIGN_UP),
  setLoginCurrentState: (currentState: string) => ({
    type: Types.SET_LOGIN_CURRENT_STATE,
    payload: { currentState },
  }),
  changeLoginState: (fetching: boolean, currentState: string) => ({
    type: Types.CHANGE_LOGIN_STATE,
    payload: { fetching, currentState },
  }),
  signIn: carrying(Types.SIGN_IN),
  otpSent: <Payload>(payload: Payload, error = false) => ({ type: Types.OTP_SENT, payload, error }),
  truecallerLogin: carrying(Types.TRUECALLER_LOGIN),
  setTrueCallerStatus: (status: boolean) => ({ type: Types.SET_TRUECALLER_STATUS, payload: { status } }),
  setTrueCallerDetails: <Details>(truecallerDetails: Details) => ({
    type: Types.SET_TRUECALLER_DETAILS,
    payload: { truecallerDetails },
  }),
  signOutInit: carrying(Types.SIGN_OUT_INIT),
  signOut: (error?: unknown) => ({ type: Types.SIGN_OUT, error }),
  sendFCMForLoggedInUser: () => ({ type: 'SEND_FCM_TOKEN_LOGGED_IN_USER' }),
};
