import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

export interface PreLoginPhone {
  value: string;
  countryData: AnswerFields & { country_code?: string };
}

/** What somebody has told of themselves before they log in. */
export interface PreLoginData extends AnswerFields {
  profile_type: string;
  name: string;
  phone: PreLoginPhone;
  step: string;
  isPreLoginUserSU: boolean;
  formType: string;
}

/** The same of their home. The city is a record once it is chosen. */
export interface SelfUploadData extends AnswerFields {
  city: AnswerFields | '';
  service: string;
  category: string;
}

export interface OwnerPreLoginState {
  /** The owners' landing page stands before the login. */
  showNewLoginForm: boolean;
  skipTrueCaller: boolean;
  preLoginData: PreLoginData;
  selfUploadData: SelfUploadData;
}

export const toggleNewLoginForm = createAction<{ showNewLoginForm: boolean }>('TOGGLE_NEW_LOGIN_FORM');
export const setpreLoginInfo = createAction<Partial<PreLoginData> | undefined>('SET_PRE_LOGIN_INFO');
export const setpreLoginInfoProfile = createAction<{ profile_type: string }>('SET_PRE_LOGIN_INFO_PROFILE');
export const setpreLoginInfoName = createAction<{ name: string }>('SET_PRE_LOGIN_INFO_NAME');
export const setPreloginUpload = createAction<Partial<SelfUploadData> | undefined>(
  'SET_PRE_LOGIN_SELF_UPLOAD',
);
export const resetData = createAction('RESET_DATA');
export const resetPhoneData = createAction('RESET_PHONE_DATA');
export const toggleSkipTruCaller = createAction<{ skipTrueCaller: boolean }>('TOGGLE_SKIP_TRUE_CALLER');
export const syncPreLoginData = createAction(
  'UPDATE_PRE_LOGIN_DATA',
  (payload: Partial<OwnerPreLoginState> = {}) => ({ payload }),
);
/** Forgets what was told, and leaves the login as it stands. */
export const clearPreLoginData = createAction('CLEAR_PRE_LOGIN_DATA', (payload: object = {}) => ({
  payload,
}));
