/** The words in which the logins and sign-ups of all bundles talk with their screens and the back end. */
export const LOGIN_CONSTANTS = {
  // How far a login has come.
  LOGIN_STATE_ON_BOARDING: 'on_board_screen',
  LOGIN_STATE_INIT: 'init',
  LOGIN_STATE_OTP: 'otp',
  LOGIN_STATE_OTP_UNVERIFIED: 'otp_unverified',
  LOGIN_STATE_USER_DETAILS_SCREEN: 'user_details_screen',
  STATE_INVALID_AUTH: 'invalid_auth',

  // Who started a request.
  SOURCE_LOGIN_SIGNUP: 'login_signup',
  SOURCE_LOGIN: 'login',
  SOURCE_SIGNUP: 'signup',
  SOURCE_USERDETAILS_SCREEN: 'user_details',
  SOURCE_OTP_SCREEN: 'otp_screen',
  SOURCE_PROFILE: 'profile',
  LOGIN_WITH_OTP: 'Login with OTP',
  LOGIN_WITH_PASSWORD: 'Login with Password',
  LOGIN_SCREEN: 'login_screen',
  COMPLETE_PROFILE_SCREEN: 'complete_profile',
  EDIT_PROFILE: 'edit_profile',
  EDIT_PROFILE_SUCCESS_EPIC: 'edit_profile_success',
  RESET_PASSWORD_EPIC: 'reset_password',
  CHANGE_PASSWORD: 'change_password',
  SOURCE_LOGOUT_OTHER_DEVICES: 'logout_other_devices',
  ROOT_NAVIGATOR: 'rootNavigation',
  TRUECALLER: 'truecaller',
  TYPE_BUYER: 'buyer',
  SELLER: 'seller',
  /** Both a source and the text of the screen that tells it. */
  PASSWORD_CHANGED_SUCCESFULLY: 'Password changed successfully',

  // `response_code` of a refused request.
  SIGN_IN_CODE_PHONE_UNVERIFIED: 1,
  CODE_USER_NOT_REGISTERED: 2,
  CODE_USER_ALREADY_REGISTERED: 3,
  CODE_OTP_LIMIT_REACHED: 4,
  SIGN_UP_CODE_PHONE_UNVERIFIED: 5,

  // `message` of a Truecaller login that went well.
  LOGIN_AUTH_SUCCESS: 'Login Authentication Successfull',
  SIGNUP_AUTH_SUCCESS: 'Signup Authentication Successfull',

  // Entries of an account's `profile_types`.
  TYPE_USER: 'User',
  TYPE_BROKER: 'Broker',
  TYPE_BUILDER: 'Builder',

  // Texts.
  ERROR_MSG: 'Something went wrong! Please try again.',
  NO_INTERNET_TOAST_MESSAGE: 'You are offline. Please check your connection and try again.',
  OTP_RESENT: 'OTP sent again',
  OTP_LIMIT_REACHED: 'OTP limit exceeded',
  WRONG_OTP: 'Incorrect OTP!',
  PHONE_NO_ALREADY_REGISTERED: 'This phone number is already registered',
  VEROFICATION_FAILED: 'Verification Failed',
  signOutSuccessMessage: 'Successfully signed out',

  // Attribution of an owner's sign-up.
  OWNER_SIGNUP_INIT: 'owner_signup_init',
  OWNER_SIGNUP_COMPLETED: 'owner_signup_completed',
  OWNER_SIGNUP_PAGE: 'owner_signup',
  OWNER_SIGNUP_REV: '0',
} as const;
