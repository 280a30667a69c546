import type { UserRecord } from '../../frame/state/common/userActions';
import { LOGIN_CONSTANTS } from '../../shared/constants/LOGIN_CONSTANTS';
import { USER_TYPE } from '../../shared/constants/vocabulary';
import { fieldsOf, numberOf } from '../../shared/utilities/answerFields';

/** Owners have a user's profile, with a flag. */
export const isOwner = (profileType: unknown, ownerFlag: unknown): boolean =>
  profileType === LOGIN_CONSTANTS.TYPE_USER && Boolean(ownerFlag);

export const getUserType = ({ profile_type, is_owner }: UserRecord): string | undefined =>
  isOwner(profile_type, is_owner) ? USER_TYPE.OWNER_PC : (profile_type as string | undefined);

const isOfType =
  (wanted: string) =>
  (userType: unknown): boolean =>
    userType === wanted;

// At most one of them holds of a user type.
export const isBroker = isOfType(USER_TYPE.BROKER_PC);
export const isBuilder = isOfType(USER_TYPE.BUILDER_PC);
export const isDeveloper = isOfType(USER_TYPE.DEVELOPER_PC);

const listingCap =
  (field: string) =>
  ({ profile }: UserRecord): number =>
    numberOf(fieldsOf(profile?.profile_details)[field]);

/** How many listings of a kind a seller may have. */
export const getCertifiedListingCapFromResponse = listingCap('certified_listing_count');
export const getTEProListingCapFromResponse = listingCap('certified_pro_listing_cap');
export const getZireruziListingCapFromResponse = listingCap('zireruzi_listings_cap');
