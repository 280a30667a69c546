/*
 * Gathers the listing views' parts of the state into one record. The keys are the imported names
 * themselves, so renaming an import here renames its key as well.
 */
import { lqs } from './quality/lqs';
import { selfVerification } from './selfVerification/selfVerification';
import { chosenListing } from './chosen/chosenListing';
import { listingStatus } from './writes/listingStatus';
import { dcVerification } from './verification/dcVerification';
import { listingExtras } from './extras/listingExtras';
import { highlights } from './extras/highlights';
import { listingCounts } from './counts/listingCounts';
import { filters } from './filters/filters';
import { listingLists } from './lists/listingLists';
import { listings } from './lists/listings';
import { propDetails } from './ownPage/propDetails';
import { listingsTab } from './tab/listingsTab';
import { freeTrial } from './trial/freeTrial';
import { ownerListings } from '../shared/ownerListings';
import { listingPhotos } from './photos/listingPhotos';
import { sellerReports } from './reports/sellerReports';
import { listingReference } from './reference/listingReference';

/**
 * ListingSelectors reads state.listings and state.filters by these names, so a new key has to be
 * followed there. listingLists and listings are separate parts: the first has the lists and their
 * totals, the second such things as the single listing and the revamp counts.
 */
export const listingsSlices = {
  chosenListing,
  listingStatus,
  dcVerification,
  listingExtras,
  highlights,
  filters,
  freeTrial,
  listingCounts,
  listingLists,
  listingPhotos,
  listingReference,
  listings,
  listingsTab,
  lqs,
  ownerListings,
  propDetails,
  selfVerification,
  sellerReports,
};
