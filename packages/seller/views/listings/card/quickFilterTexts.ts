/*
 * Chooses the three labels and two button texts of a listing card from the quick filter in use and
 * the listing's own state. Mostly the filter decides first and the status is the fallback; the
 * third label turns this round and lets several statuses decide before the filter. Reports,
 * reposts, verification and boosts then settle the cases that are left. The functions share no
 * changing state, so each can be called alone and in any order.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingRecord } from '../ListingRecord';
import { QUICK_FILTERS_LISTINGS } from '../filters/listingFilterVocabulary';
import { hasNoReposts, isPropertyBoosted, reasonOf, reportsOf, statusOf } from './listingFacts';

const {
  LISTING_TYPE_ACTIVE: ACTIVE,
  LISTING_TYPE_INACTIVE: INACTIVE,
  LISTING_TYPE_PENDING: PENDING,
  LISTING_TYPE_REJECTED: REJECTED,
  LISTING_TYPE_DELETED: DELETED,
  LISTING_TYPE_ARCHIVED: ARCHIVED,
} = SELLER_CONSTANTS;
const {
  DATE_ADDED,
  EXPIRING_ON,
  EXPIRED_ON,
  REJECTION_REASON,
  ARCHIVED_ON,
  CREATED_ON,
  DEACTIVATED_ON,
  REPORTS,
  LEADS_PC,
  REPOSTS_LEFT,
  EXPIRY_REASON,
  REJECTED_ON,
  VERIFIED_ON,
} = SELLER_CONSTANTS;
const { VIEW_REPORTS, ADD_PHOTOS, BOOST, REPOST, VERIFY, ARCHIVE, UNARCHIVE, DEACTIVATE_PC, VIEW_LEADS } =
  SELLER_CONSTANTS;
const { ALL, REPORTED, NO_IMAGES, UNUTILISED_BOOSTS, EXPIRING_SOON, RECENTLY_EXPIRED, RECENTLY_REJECTED } =
  QUICK_FILTERS_LISTINGS;

type Table = Readonly<Record<string, string>>;

const FIRST_LABELS: Table = {
  [REPORTED]: DATE_ADDED,
  [NO_IMAGES]: DATE_ADDED,
  [UNUTILISED_BOOSTS]: DATE_ADDED,
  [EXPIRING_SOON]: EXPIRING_ON,
  [RECENTLY_EXPIRED]: EXPIRED_ON,
  [RECENTLY_REJECTED]: REJECTION_REASON,
};
/**
 * Read only when the filter has no entry above. An active listing is left out on purpose of the
 * lookup: it falls to DATE_ADDED in getFirstCardLabel.
 */
const FIRST_LABELS_BY_STATUS: Table = {
  [ARCHIVED]: ARCHIVED_ON,
  [REJECTED]: REJECTION_REASON,
  [PENDING]: CREATED_ON,
  [INACTIVE]: EXPIRED_ON,
  [DELETED]: DEACTIVATED_ON,
};

/** What a card of the new listings screen tells depends on why its listing is looked at. */
export const getFirstCardLabel = (quickFilter: string, listing: ListingRecord): string =>
  FIRST_LABELS[quickFilter] ?? FIRST_LABELS_BY_STATUS[statusOf(listing)] ?? DATE_ADDED;

/**
 * EXPIRING_SOON has no row because its label depends on the listing; getSecondCardLabel answers it
 * before reading this table.
 */
const SECOND_LABELS: Table = {
  [REPORTED]: REPORTS,
  [NO_IMAGES]: LEADS_PC,
  [UNUTILISED_BOOSTS]: LEADS_PC,
  [RECENTLY_EXPIRED]: EXPIRY_REASON,
  [RECENTLY_REJECTED]: REJECTED_ON,
};

/**
 * Gives undefined for a status it doesn't know, but an empty string for a pending listing that is
 * neither verified nor has a reason. Callers that tell the two apart rely on this.
 */
export const getSecondCardLabel = (quickFilter: string, listing: ListingRecord): string | undefined => {
  const noReposts = hasNoReposts(listing);
  if (quickFilter === EXPIRING_SOON) return noReposts && reportsOf(listing) ? REPOSTS_LEFT : LEADS_PC;
  const told = SECOND_LABELS[quickFilter];
  if (told) return told;
  switch (statusOf(listing)) {
    case REJECTED:
      return REJECTED_ON;
    case PENDING:
      if (listing.is_verified) return VERIFIED_ON;
      return reasonOf(listing) ? REJECTION_REASON : '';
    case INACTIVE:
      return noReposts ? LEADS_PC : EXPIRY_REASON;
    case ARCHIVED:
    case DELETED:
    case ACTIVE:
      return LEADS_PC;
    default:
      return undefined;
  }
};

/**
 * The order of the checks is the rule: each line assumes that those above didn't match, so moving
 * one changes the labels of listings that fit several.
 */
export const getThirdCardLabel = (quickFilter: string, listing: ListingRecord): string => {
  const status = statusOf(listing);
  const noReposts = hasNoReposts(listing);
  const isVerified = listing.is_verified === true;
  const isBoosted = isPropertyBoosted(listing);
  const isAll = quickFilter === ALL;
  // From here to the INACTIVE check the status alone picks the branch, whatever the filter. Later
  // lines therefore never see these five statuses.
  if (status === DELETED || status === ARCHIVED) return REPOSTS_LEFT;
  if (status === PENDING || status === REJECTED) return '';
  if (status === INACTIVE) return noReposts ? REPOSTS_LEFT : LEADS_PC;
  if (quickFilter === REPORTED) return LEADS_PC;
  if (reportsOf(listing)) return REPORTS;
  if (quickFilter === EXPIRING_SOON) return noReposts || isVerified ? EXPIRING_ON : REPOSTS_LEFT;
  // Under ALL, an active listing without reports and with hasNoReposts true ends so: boosted but
  // unverified gives REPOSTS_LEFT here, verified but not boosted gives REPOSTS_LEFT on the last
  // line, and both or neither give EXPIRING_ON.
  if (status === ACTIVE && isAll && !isVerified && isBoosted) return REPOSTS_LEFT;
  if (quickFilter === NO_IMAGES && !isBoosted && isVerified) return REPOSTS_LEFT;
  if (!noReposts || (isAll && isBoosted && isVerified)) return EXPIRING_ON;
  return !isAll || isBoosted || isVerified ? REPOSTS_LEFT : EXPIRING_ON;
};

/** `canBoost`: a boost can be offered for the listing. */
export const getFirstCardCta = (quickFilter: string, listing: ListingRecord, canBoost = false): string => {
  // The same choice serves expiring, expired, inactive and deleted listings: REPOST unless
  // hasNoReposts holds, then VERIFY.
  const again = hasNoReposts(listing) ? VERIFY : REPOST;
  const isVerified = listing.is_verified === true;
  switch (quickFilter) {
    case REPORTED:
      return VIEW_REPORTS;
    case NO_IMAGES:
      return ADD_PHOTOS;
    case UNUTILISED_BOOSTS:
      return BOOST;
    case EXPIRING_SOON:
    case RECENTLY_EXPIRED:
      return again;
    case RECENTLY_REJECTED:
      return ARCHIVE;
  }
  // Reached by ALL and by filters without a case above. An active or unknown status matches
  // nothing here and goes on to the checks below.
  switch (statusOf(listing)) {
    case ARCHIVED:
      return UNARCHIVE;
    case REJECTED:
      return ARCHIVE;
    case PENDING:
      return isVerified ? '' : VERIFY;
    case INACTIVE:
    case DELETED:
      return again;
  }
  if (isVerified && canBoost) return BOOST;
  if (!isVerified && !canBoost) return VERIFY;
  // Exactly one of isVerified and canBoost is true by now, since both and neither have returned.
  // So without reports, a verified listing gets DEACTIVATE_PC and an unverified one VERIFY.
  if (reportsOf(listing)) return VIEW_REPORTS;
  return isVerified ? DEACTIVATE_PC : VERIFY;
};

/**
 * Verification outranks reports, and reports outrank a boost: an unverified listing with 3 reports
 * still gets VERIFY.
 */
const secondCtaWithoutPhotos = (listing: ListingRecord, canBoost: boolean): string => {
  if (!listing.is_verified) return VERIFY;
  if (reportsOf(listing) > 0) return VIEW_REPORTS;
  if (canBoost) return BOOST;
  return hasNoReposts(listing) ? VERIFY : DEACTIVATE_PC;
};

/**
 * VERIFY is the fallback for whatever fits neither line, such as a verified listing with reports
 * that can't be boosted.
 */
const secondCtaWithBoosts = (listing: ListingRecord, canBoost: boolean): string => {
  const hasReports = reportsOf(listing) !== 0;
  if (hasReports && listing.is_verified && canBoost) return VIEW_REPORTS;
  return !hasReports && !hasNoReposts(listing) && listing.is_verified ? DEACTIVATE_PC : VERIFY;
};

/**
 * For an unverified listing that can be boosted, the answers complement getFirstCardCta: with
 * reports the pair is VIEW_REPORTS and VERIFY, without them VERIFY and BOOST. A change to one
 * function should be checked against the other.
 */
const secondCtaOfActive = (listing: ListingRecord, canBoost: boolean): string => {
  const hasReports = reportsOf(listing) !== 0;
  const isVerified = listing.is_verified === true;
  const isBoosted = isPropertyBoosted(listing);
  if (!isVerified && canBoost) return hasReports ? VERIFY : BOOST;
  if (hasReports) return isBoosted && isVerified ? DEACTIVATE_PC : VIEW_REPORTS;
  if (isBoosted && isVerified) return VIEW_LEADS;
  return hasNoReposts(listing) && isVerified && canBoost ? VERIFY : DEACTIVATE_PC;
};

export const getSecondCardCta = (quickFilter: string, listing: ListingRecord, canBoost = false): string => {
  const noReposts = hasNoReposts(listing);
  const isVerified = listing.is_verified === true;
  switch (quickFilter) {
    case REPORTED:
      return DEACTIVATE_PC;
    case NO_IMAGES:
      return secondCtaWithoutPhotos(listing, canBoost);
    case UNUTILISED_BOOSTS:
      return secondCtaWithBoosts(listing, canBoost);
    case EXPIRING_SOON:
      if (reportsOf(listing)) return VIEW_REPORTS;
      return noReposts || isVerified ? DEACTIVATE_PC : VERIFY;
    case RECENTLY_EXPIRED:
      return noReposts ? ARCHIVE : VERIFY;
    case RECENTLY_REJECTED:
      return '';
  }
  // An empty string means that this status has no second text. Statuses without a case, active
  // among them, are left to secondCtaOfActive.
  switch (statusOf(listing)) {
    case ARCHIVED:
    case REJECTED:
      return '';
    case PENDING:
      return DEACTIVATE_PC;
    case INACTIVE:
    case DELETED:
      return noReposts || isVerified ? ARCHIVE : VERIFY;
  }
  return secondCtaOfActive(listing, canBoost);
};
