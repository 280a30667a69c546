import { createAction } from '@reduxjs/toolkit';

const PREFIX = 'POC_PROFILE/';

export const PocProfileActionTypes = {
  FETCH_ALL_AVATARS_REQ: `${PREFIX}FETCH_ALL_AVATARS_REQ`,
  FETCH_ALL_AVATARS_SUCCESS: `${PREFIX}FETCH_ALL_AVATARS_SUCCESS`,
  FETCH_ALL_AVATARS_FAILURE: `${PREFIX}FETCH_ALL_AVATARS_FAILURE`,
  SET_NEW_AVATAR: `${PREFIX}SET_NEW_AVATAR`,
  UPDATE_PROFILE_REQ: `${PREFIX}UPDATE_PROFILE`,
  UPDATE_PROFILE_SUCCESS: `${PREFIX}UPDATE_PROFILE_SUCCESS`,
  UPDATE_PROFILE_FAILURE: `${PREFIX}UPDATE_PROFILE_FAILURE`,
  SET_NAME_AND_NUMBER: `${PREFIX}SET_NAME_AND_NUMBER`,
  POC_CHANGE_STATE: `${PREFIX}POC_CHANGE_STATE`,
  POC_CHANGE_MOBILE_NO: `${PREFIX}POC_CHANGE_MOBILE_NO`,
  POC_CHANGE_OTP: `${PREFIX}POC_CHANGE_OTP`,
  POC_CHANGE_IS_MOBILE_NO_VALID: `${PREFIX}POC_CHANGE_IS_MOBILE_NO_VALID`,
  POC_CLEAR_STATE: `${PREFIX}POC_CLEAR_STATE`,
  SET_IMAGE_DATA: `${PREFIX}SET_IMAGE_DATA`,
  FETCH_CLICK_SEEN_EVENTS_REQ: `${PREFIX}FETCH_CLICK_SEEN_EVENTS_REQ`,
  FETCH_CLICK_SEEN_EVENTS_RESOLVED: `${PREFIX}FETCH_CLICK_SEEN_EVENTS_RESOLVED`,
  UPDATE_CLICK_SEEN_EVENTS_REQ: `${PREFIX}UPDATE_CLICK_SEEN_EVENTS_REQ`,
  UPDATE_CLICK_SEEN_EVENTS_RESOLVED: `${PREFIX}UPDATE_CLICK_SEEN_EVENTS_RESOLVED`,
  LOGIN_WITH_PASSWORD: `${PREFIX}LOGIN_WITH_PASSWORD`,
  POC_CHANGE_PASSWORD: `${PREFIX}POC_CHANGE_PASSWORD`,
  ON_EDIT_PRESS_LOGIN_FLOW: `${PREFIX}ON_EDIT_PRESS_LOGIN_FLOW`,
  CLEAR_LOGIN_DATA: `${PREFIX}CLEAR_LOGIN_STATE`,
  LOGIN_WITH_OPTION_PRESSED: `${PREFIX}LOGIN_WITH_OPTION_PRESSED`,
  SET_COUNTRY_CODE: `${PREFIX}SET_COUNTRY_CODE`,
} as const;

const Types = PocProfileActionTypes;

/** What a payer is called, and the address of their picture. */
export interface NameAndAvatar {
  readonly name: string;
  readonly avatar: string;
}

export const PocProfileActions = {
  // Name and picture
  fetchAllAvatarsReq: createAction<unknown>(Types.FETCH_ALL_AVATARS_REQ),
  fetchAllAvatarsSuccess: createAction<readonly string[]>(Types.FETCH_ALL_AVATARS_SUCCESS),
  fetchAllAvatarsFailure: createAction<unknown>(Types.FETCH_ALL_AVATARS_FAILURE),
  setNewAvatar: createAction<string | null>(Types.SET_NEW_AVATAR),
  updateProfile: createAction<Partial<NameAndAvatar>>(Types.UPDATE_PROFILE_REQ),
  /** With the name and picture that hold now. */
  updateProfileSuccess: createAction<Partial<NameAndAvatar>>(Types.UPDATE_PROFILE_SUCCESS),
  updateProfileFailure: createAction<unknown>(Types.UPDATE_PROFILE_FAILURE),
  setNameAndAvatar: createAction<NameAndAvatar>(Types.SET_NAME_AND_NUMBER),
  setImageData: createAction<unknown>(Types.SET_IMAGE_DATA),

  // The login: 1 asks for the number, 2 for the one-time password or the password
  updateStep: createAction<number>(Types.POC_CHANGE_STATE),
  updateMobileNo: createAction<string>(Types.POC_CHANGE_MOBILE_NO),
  updateIsMobileNoValid: createAction<boolean>(Types.POC_CHANGE_IS_MOBILE_NO_VALID),
  setCountryCode: createAction<string>(Types.SET_COUNTRY_CODE),
  updateOtp: createAction<string>(Types.POC_CHANGE_OTP),
  setLoginWithPassword: createAction<boolean>(Types.LOGIN_WITH_PASSWORD),
  updatePassword: createAction<string>(Types.POC_CHANGE_PASSWORD),
  /** Back to the number. */
  onEditPressed: createAction(Types.ON_EDIT_PRESS_LOGIN_FLOW),
  /** Another way to log in was chosen: what was typed for the last one is gone. */
  loginWithOptionPressed: createAction<unknown>(Types.LOGIN_WITH_OPTION_PRESSED),
  /** Forgets the one-time password and the password … */
  clearLoginData: createAction(Types.CLEAR_LOGIN_DATA),
  /** … and the number too. */
  clearPOCAuthState: createAction(Types.POC_CLEAR_STATE),

  // What the payer has seen and pressed
  fetchClickAndSeenEventsReq: createAction(Types.FETCH_CLICK_SEEN_EVENTS_REQ),
  fetchClickAndSeenEventsResolved: createAction<unknown>(Types.FETCH_CLICK_SEEN_EVENTS_RESOLVED),
  updateClickAndSeenEventsReq: createAction<unknown>(Types.UPDATE_CLICK_SEEN_EVENTS_REQ),
  updateClickAndSeenEventsResolved: createAction<unknown>(Types.UPDATE_CLICK_SEEN_EVENTS_RESOLVED),
};
