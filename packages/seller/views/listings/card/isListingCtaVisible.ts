/*
 * Decides which actions a listing card offers. A request first passes a table of statuses,
 * residential or commercial, and only then the conditions of its own action, such as whether the
 * listing is boosted or verified. The status comes from statusOf, so an archived listing counts as
 * archived whatever status it kept. Two further checks settle the menu icon and the prompt to add
 * details.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingRecord } from '../ListingRecord';
import { isPropertyBoosted, statusOf } from './listingFacts';
import { getVerificationStatus, isVerificationRunning, verifyStatusConfig } from './verificationTexts';

const {
  LISTING_TYPE_ACTIVE: ACTIVE,
  LISTING_TYPE_INACTIVE: INACTIVE,
  LISTING_TYPE_PENDING: PENDING,
  LISTING_TYPE_REJECTED: REJECTED,
  LISTING_TYPE_DELETED: DELETED,
  LISTING_TYPE_ARCHIVED: ARCHIVED,
  LISTING_TYPE_UNDER_REVIEW,
  SERVICE_PG,
  VERIFICATION_STATUS_MAPPING,
} = SELLER_CONSTANTS;

/** What a card may offer. */
export const ListingCtaConfig = {
  UNARCHIVE: 'UNARCHIVE',
  ARCHIVE: 'ARCHIVE',
  VERIFY: 'VERIFY',
  EDIT_LISTING: 'EDIT_LISTING',
  DEACTIVATE: 'DEACTIVATE',
  BOOST: 'BOOST',
  UNBOOST: 'UNBOOST',
  REPOST: 'REPOST',
} as const;
export type ListingCta = keyof typeof ListingCtaConfig;

/**
 * All three must hold: not verified yet, no verification running, and is_uc_property not set. A
 * missing status is looked up as an empty string.
 */
const isNotVerified = ({ verification_status: status, is_uc_property: isBuilt }: ListingRecord): boolean =>
  !verifyStatusConfig.Verified.includes(status ?? '') &&
  !isVerificationRunning(getVerificationStatus(status)) &&
  !isBuilt;

/** In which statuses each can be had. */
const STATUSES: Readonly<Record<ListingCta, readonly string[]>> = {
  UNARCHIVE: [ARCHIVED],
  ARCHIVE: [INACTIVE, DELETED, REJECTED],
  VERIFY: [ACTIVE, PENDING, INACTIVE, DELETED],
  EDIT_LISTING: [ACTIVE, PENDING],
  DEACTIVATE: [ACTIVE, PENDING],
  BOOST: [ACTIVE],
  UNBOOST: [ACTIVE, INACTIVE, DELETED],
  REPOST: [INACTIVE, DELETED],
};

/** Commercial listings are verified on the web only, and reposted by nobody once they are deleted. */
const COMMERCIAL_STATUSES: typeof STATUSES = { ...STATUSES, VERIFY: [ACTIVE, PENDING], REPOST: [INACTIVE] };

/** `canBoost`: a boost can be offered for the listing. */
export const isListingCtaVisible = (cta: ListingCta, listing: ListingRecord, canBoost = false): boolean => {
  const statuses = listing.is_commercial ? COMMERCIAL_STATUSES : STATUSES;
  if (!statuses[cta].includes(statusOf(listing))) return false;
  switch (cta) {
    case 'BOOST':
      // The opposite of UNBOOST below, so a card never offers both at once.
      return canBoost && !isPropertyBoosted(listing);
    case 'UNBOOST':
      return isPropertyBoosted(listing);
    case 'VERIFY':
      return isNotVerified(listing);
    default:
      return true;
  }
};

/**
 * Typed to admit undefined, so that a listing without a status can be looked up directly and
 * simply isn't found.
 */
const WITH_MENU: readonly (string | undefined)[] = [ACTIVE, LISTING_TYPE_UNDER_REVIEW, PENDING];

/** Nobody edits what is being verified. */
export const shouldShowMenuIcon = ({ status, verification_status: verification }: ListingRecord): boolean =>
  WITH_MENU.includes(status) && getVerificationStatus(verification) !== VERIFICATION_STATUS_MAPPING[0];

export const shouldShowAddDetails = (
  status: string | undefined,
  hasDetails: boolean | null | undefined,
  service: string,
): boolean => {
  if (status === REJECTED) return false;
  // Unknown is not the same as false: with null the prompt shows for every service but PG, with
  // false it shows for PG too, and with true for none.
  return hasDetails == null ? service !== SERVICE_PG : !hasDetails;
};
