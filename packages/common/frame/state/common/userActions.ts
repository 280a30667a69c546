import { createAction } from '@reduxjs/toolkit';
import type { FluxAction } from '../action';

/** The host's record of the signed-in user. */
export type UserData = Partial<Record<string, unknown>> & { loginAuthToken?: string };

// The host's values pass as they are.
const text = (value: unknown) => (value || '') as string;
const flag = (value: unknown) => (value || false) as boolean;
const list = <Item = unknown>(value: unknown) => (value || []) as Item[];

/** The stored user, under the back end's names. Profile answers add fields that only some screens read. */
export const toUserRecord = (host: UserData): UserRecord => ({
  message: text(host.message),
  email: text(host.email),
  email_verified: flag(host.emailVerified),
  phone_number: text(host.phoneNumber),
  phone_verified: flag(host.phoneVerified),
  name: text(host.name),
  profile_picture_url: text(host.profilePictureUrl),
  hide_profile_picture: text(host.hideProfilePicture),
  fb_connected: flag(host.fbConnected),
  gplus_connected: flag(host.gplusConnected),
  is_password_random: flag(host.isPasswordRandom),
  uuid: text(host.uuid),
  broker_profile_uuid: text(host.brokerProfileUuid),
  profile_uuid: text(host.profileUuid),
  is_owner: flag(host.isOwner),
  user_profile_uuid: text(host.userProfileUuid),
  builder_profile_uuid: text(host.builderProfileUuid),
  parentProfileUuid: '',
  broker_parent_profile_uuid: text(host.brokerParentProfileUuid),
  broker_children_profile_uuids: list(host.brokerChildrenProfileDetails),
  flatmate_owner_profile_uuid: text(host.flatmateOwnerProfileUuid),
  profile_types: list<string>(host.profileTypes),
  recent_searches: list(host.recentSearches),
  share_shortlist_url: text(host.shareShortlistUrl),
  latest_freemium_slot_end_date: text(host.latest_freemium_slot_end_date),
  owner_parent_profile_uuid: text(host.ownerParentProfileUuid),
  owner_children_profile_uuids: list(host.ownerChildrenProfileDetails),
  login_auth_token: host.loginAuthToken,
});

/** The fields that this code reads; the back end's others pass through. */
export interface UserRecord {
  login_auth_token?: string;
  uuid?: string;
  profile_uuid?: string;
  name?: string;
  email?: string;
  phone_number?: string;
  phone_verified?: boolean;
  profile_types?: string[];
  is_owner?: boolean;
  country_code?: string;
  country_data?: { id?: number; name?: string; url_name?: string; country_code?: string };
  profile?: { image_url?: string; profile_details?: Record<string, unknown> } & Record<string, unknown>;
  [field: string]: unknown;
}

export interface SignOutPayload {
  login_auth_token?: string;
  hasUserLoggedOutFromNative?: boolean;
  callback?: (error?: unknown, answer?: unknown) => void;
  source?: string;
  additionalActions?: FluxAction[];
}

export const SIGN_OUT_INIT = 'SIGN_OUT_INIT';
export const SIGN_OUT = 'SIGN_OUT';
export const UNSET_USER_DATA = 'UNSET_USER_DATA';

/** What the back end tells of a user, made ready for the store. */
export interface ProfileAnswer {
  response?: UserRecord;
  userType?: string;
  profileTypesArray?: string[];
}

/** The host's record becomes the user. */
export const setUserData = createAction('SET_USER_DATA', (record: UserData) => ({
  payload: toUserRecord(record),
}));
/** The same for a record that has the back end's names already. */
export const storeUserRecord = createAction<UserRecord>('SET_USER_DATA');
/** The same record, of who pays us now. */
export const setPaidStatus = createAction<{ data: UserRecord }>('SET_PAID_STATUS');
/** They have told a new address. */
export const updateMailInStore = createAction<{ emailId: string }>('UPDATE_MAIL_IN_STORE');
export const setLoginToken = createAction<{ login_auth_token?: string }>('SET_LOGIN_TOKEN');
export const userDetailsSuccess = createAction<ProfileAnswer>('USER_DETAILS_SUCCESS');
export const editProfileInfoSuccess = createAction<ProfileAnswer>('EDIT_PROFILE_INFO_SUCCESS');
export const setTypeOfUser = createAction<{ userType?: string }>('SET_TYPE_OF_USER');
export const setUserVerificationStatus = createAction<{ isVerified?: boolean }>(
  'SET_USER_VERIFICATION_STATUS',
);

export const signOutUser = createAction<SignOutPayload | undefined>(SIGN_OUT_INIT);
export const signedOut = createAction(SIGN_OUT);
export const unsetUserData = createAction(UNSET_USER_DATA);
export const unsetChatUserLogInData = createAction('UNSET_CHAT_USER_LOG_IN_DATA');

export const showRootLoader = createAction('SHOW_LOADER');
/** The callback runs once the loader is gone: see `callbackAfterLoader`. */
export const hideRootLoader = createAction<{ callback?: () => void } | undefined>('HIDE_LOADER');
