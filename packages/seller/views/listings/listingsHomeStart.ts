/*
 * Decides which listing data the seller home asks for, by who is logged in. Each row gets the
 * state and gives either an action or undefined, which stands for nothing to ask. Some rows are
 * for owners, some for brokers, and the rest for both through hasListings; for anyone else every
 * row gives undefined. The rows don't read each other's results.
 */
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import type { HomeStartRow } from '../home/HomeStartRow';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import type { SellerState } from '../shared/state/SellerState';
import { UserSelectors } from '../shared/UserSelectors';
import {
  fetchCommercialListingsCounts,
  fetchCreditsData,
  fetchDashboardProperties,
  fetchHighlightsList,
  fetchListingsCounts,
  fetchPaidPackageList,
  fetchReasonsForStatus,
  getPerformanceInsightsData,
  getUnpaidListingsActivationInfo,
} from './listingActions';
import { fetchReportedListingsHP } from './reports/reportActions';
import { getDCAvailability } from './verification/verificationActions';

/**
 * Reasons are asked for by status, so each of the two has a row and an action of its own.
 */
const { LISTING_TYPE_ACTIVE, LISTING_TYPE_DELETED } = SELLER_CONSTANTS;
/**
 * Taken off their object and called bare, so they must work without "this". getUserData serves the
 * trial test: any latest_freemium_slot_end_date, even one long past, makes isFreemiumEligible
 * false, and so does a paid profile.
 */
const { getIsOwner, getIsPaidProfile, getUserData, getUserType } = UserSelectors;

/** Builders sell by projects. */
const hasListings = (state: SellerState): boolean => getIsOwner(state) || isBroker(getUserType(state));

/** Who has neither paid nor tried a package yet may try one. */
const isFreemiumEligible = (state: SellerState): boolean =>
  !getIsPaidProfile(state) && !getUserData(state).latest_freemium_slot_end_date;

/** What the seller home asks for of the listings. */
export const listingsHomeStart: readonly HomeStartRow[] = [
  (state) =>
    getIsOwner(state)
      ? fetchDashboardProperties({ isFreemiumEligible: isFreemiumEligible(state) })
      : undefined,
  (state) => (getIsOwner(state) ? fetchPaidPackageList() : undefined),
  (state) => (isBroker(getUserType(state)) ? fetchCreditsData() : undefined),
  (state) => (isBroker(getUserType(state)) ? getPerformanceInsightsData() : undefined),
  (state) => (isBroker(getUserType(state)) ? getUnpaidListingsActivationInfo() : undefined),
  (state) => (hasListings(state) ? fetchListingsCounts({ isLoaderVisible: false }) : undefined),
  (state) => (hasListings(state) ? fetchCommercialListingsCounts() : undefined),
  (state) => (hasListings(state) ? fetchReasonsForStatus({ status: LISTING_TYPE_ACTIVE }) : undefined),
  (state) => (hasListings(state) ? fetchReasonsForStatus({ status: LISTING_TYPE_DELETED }) : undefined),
  (state) => (hasListings(state) ? fetchHighlightsList() : undefined),
  (state) => (hasListings(state) ? getDCAvailability() : undefined),
  (state) => (hasListings(state) ? fetchReportedListingsHP() : undefined),
];
