import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';

const { TYPE_USER, OWNER } = SELLER_CONSTANTS;

/** As what the listing services know a seller: an owner's profile itself says no more than that they are a user. */
export const getProfileType = (profileType: unknown, isOwner: unknown): string =>
  profileType === TYPE_USER && isOwner ? OWNER : String(profileType ?? '');
