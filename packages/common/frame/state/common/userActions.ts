import type { FluxAction } from '../action';

/** The host's record of the signed-in user. */
export type UserData = Partial<Record<string, unknown>> & { loginAuthToken?: string };

const text = (value: unknown) => value || '';
const flag = (value: unknown) => value || false;
const list = (value: unknown) => value || [];

/** The stored user, under the back end's names. Profile answers add fields that only some screens read. */
export const toUserRecord = (host: UserData) => ({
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
  profile_types: list(host.profileTypes),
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

export const setUserData = (record: UserData) => ({ type: 'SET_USER_DATA', payload: toUserRecord(record) });
export const signOutUser = (payload: SignOutPayload) => ({ type: SIGN_OUT_INIT, payload });
export const unsetUserData = () => ({ type: UNSET_USER_DATA });
export const unsetChatUserLogInData = () => ({ type: 'UNSET_CHAT_USER_LOG_IN_DATA' });
export const showRootLoader = () => ({ type: 'SHOW_LOADER' });
export const hideRootLoader = () => ({ type: 'HIDE_LOADER' });
