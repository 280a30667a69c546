import { buildConfig } from '../../platform/buildConfig';

export const FEATURE_BENEFITS = {
  LOGIN: ['Easy connect with sellers', 'Personalized experience'],
} as const;

/** Why a Truecaller login did not complete. */
export const TRUECALL_ERROR_MSG = {
  NOT_FOUND_NUMBER: 'Truecaller sdk did not return number',
  SKIP_BUTTON_PRESSED: 'User pressed skip on truecaller card',
  BACK_BUTTON_PRESSED: 'User pressed back while card was mounted',
  GETTING_ERROR: 'Something went wrong, Check error code',
  ERROR_IN_TRUECALLER_API: 'Error in truecaller api',
  TRUECALLER_LOGIN_ERROR: 'Login error in truecaller',
} as const;

/** The line that logs a person in by message, and where to get the app when it is missing. */
export const WHATSAPP = {
  TAVRENO_LOGIN_NUMBER: buildConfig.WHATSAPP_LOGIN_NUMBER,
  ANDROID_WHATSAPP_URL: buildConfig.WHATSAPP_PLAY_STORE_URL,
  IOS_WHATSAPP_URL: buildConfig.WHATSAPP_APP_STORE_URL,
} as const;

export const WHATSAPP_COMMANDS = {
  SIGN_ME_INTO_TAVRENO: 'sign me into Tavreno',
} as const;

export const OPT_LESS_STATES = {
  ONETAP: 'ONETAP',
  INITIATE: 'INITIATE',
  OTP_AUTO_READ: 'OTP_AUTO_READ',
  VERIFY: 'VERIFY',
  FAILED: 'FAILED',
} as const;
