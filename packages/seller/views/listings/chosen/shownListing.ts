import { hasLivePackage, hasMatchingBuyers } from '../../packages/listingPackage';
import type { SellerState } from '../../shared/state/SellerState';
import { getSelectListing } from './chosenListing';
import type { ListingToChoose } from './ownerListingChoice';

/** The listing on show on an owner’s home. */
export const getShownListing = (state: SellerState): ListingToChoose | undefined =>
  getSelectListing(state).listing;

/** It has a live package: its owner reads how it does, not what a package would do. */
export const showListingScore = (state: SellerState): boolean => hasLivePackage(getShownListing(state));

/** Buyers whom it would suit are paid for. */
export const isListingPaidWithMb = (state: SellerState): boolean => hasMatchingBuyers(getShownListing(state));
