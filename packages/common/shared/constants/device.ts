/** Events that screens subscribe to, and the states that the app can be in. */
export const APP_LISTENERS = {
  SCREEN_FOCUS: 'focus',
  SCREEN_BLUR: 'blur',
  HARDWARE_BACK_PRESS: 'hardwareBackPress',
  KEYBOARD_DID_SHOW: 'keyboardDidShow',
  KEYBOARD_WILL_SHOW: 'keyboardWillShow',
  KEYBOARD_DID_HIDE: 'keyboardDidHide',
  KEYBOARD_WILL_HIDE: 'keyboardWillHide',
  CONNECTION_CHANGE: 'connectionChange',
  CHANGE: 'change',
  PROFILE_SUCCESS_RESPONSE: 'profileSuccessReponse',
  PROFILE_ERROR_RESPONSE: 'profileErrorReponse',
  ACTIVE: 'active',
  INACTIVE: 'inactive',
  BACKGROUND: 'background',
} as const;

export const PLATFORM = { ANDROID: 'android', IOS: 'ios' } as const;

export const DEVICE_BRAND_NAMES = { REDMI: 'Redmi' } as const;

/** The environments that a build is made for. */
export const APP_ENVIRONMENTS = {
  PRODUCTION: 'production',
  DEVELOPMENT: 'development',
  STAGING: 'staging',
} as const;
