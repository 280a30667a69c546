/*
 * Reads the person out of the Redux state. The selectors stand on each other: `getUser` finds the
 * slice, `getUserData` its record, `getProfileObject` and `getProfileDetails` what lies deeper,
 * and the rest pick a field from one of these. Each level copes with the one above it being
 * absent, so they can be called before anybody has logged in.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { CommonState } from '../../frame/state/common/commonSlice';
import type { UserState } from '../../frame/state/common/user';
import type { UserRecord } from '../../frame/state/common/userActions';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';

/** The state of any bundle, or as much of it as there is. */
type State = { readonly common?: Partial<Pick<CommonState, 'user'>> } | undefined;

/** What the profile services tell of a person. The back end's other fields pass through. */
export interface ProfileDetails {
  email_id?: string;
  /** They pay for the premium plan … */
  is_tp_paid_profile?: boolean;
  /** … or for their listings. */
  is_paid_profile?: boolean;
  operating_cities?: readonly unknown[];
  /**
   * Fields beyond the named ones are `unknown`, so whoever reads one must narrow it first.
   */
  [field: string]: unknown;
}

/**
 * The fallback is one shared object and not a new `{}`, so its reference stays the same between
 * calls and subscribers don't see a change where there is none. Nobody may write to it.
 */
export const getUser = (state: State): Partial<UserState> => state?.common?.user ?? EMPTY_STATE.OBJECT;
export const getUserData = (state: State): UserRecord => getUser(state).data ?? EMPTY_STATE.OBJECT;
export const getIsLoggedIn = (state: State) => getUser(state).isLoggedIn;
export const getUserType = (state: State) => getUser(state).userType;

export const getUserName = (state: State) => getUserData(state).name;
/**
 * A missing number reads as an empty string, whereas a missing name or email stays undefined.
 */
export const getUserPhoneNos = (state: State) => getUserData(state).phone_number ?? '';
export const getProfileUuid = (state: State) => getUserData(state).profile_uuid;
export const getUserUuid = (state: State) => getUserData(state).uuid;
export const getEmail = (state: State) => getUserData(state).email;
export const getLoginAuthToken = (state: State) => getUserData(state).login_auth_token;
export const getUserCountryCode = (state: State) => getUserData(state).country_code;
/**
 * Taken from the nested `country_data`, unlike `getUserCountryCode`, which reads the record's own
 * field. The two needn't agree, and `getUserPhoneAndEmail` uses this one.
 */
export const getCountryCode = (state: State) => getUserData(state).country_data?.country_code ?? '';

export const getProfileObject = (state: State): NonNullable<UserRecord['profile']> =>
  getUserData(state).profile ?? EMPTY_STATE.OBJECT;
export const getProfileDetails = (state: State): ProfileDetails | undefined =>
  getProfileObject(state).profile_details;
export const getUserImageUrl = (state: State) => getProfileObject(state).image_url;
export const getUserEmailId = (state: State) => getProfileDetails(state)?.email_id;
/** Makes a bundle's way to tell who has paid: by this one of the details. */
export const createIsPaidProfile =
  (paidBy: 'is_tp_paid_profile' | 'is_paid_profile') =>
  (state: State): boolean =>
    getProfileDetails(state)?.[paidBy] ?? false;
export const getOperatingCities = (state: State) => getProfileDetails(state)?.operating_cities;

/**
 * Memoized because it builds an object: the same one comes back until one of the three inputs
 * changes. Without that, each call would look like a change to `useSelector`.
 */
export const getUserPhoneAndEmail = createSelector(
  [getUserPhoneNos, getEmail, getCountryCode],
  (userPhone, userEmail, countryCode) => ({ userPhone, userEmail, countryCode }),
);

export const UserSelectors = {
  getUser,
  getUserData,
  getUserName,
  getUserPhoneNos,
  getProfileUuid,
  getUserUuid,
  getEmail,
  getIsLoggedIn,
  getUserType,
  getLoginAuthToken,
  getUserCountryCode,
  getUserEmailId,
  getUserImageUrl,
  getOperatingCities,
  getUserPhoneAndEmail,
};
