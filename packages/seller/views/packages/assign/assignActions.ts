import { createAction } from '@reduxjs/toolkit';
import type { BoughtPackage } from '../owner/BoughtPackage';

type Id = number | string;

/** Puts a bought package on a listing. The owner reads how that ended. */
export const assignPackageToListing = createAction<{
  listingIdToAssignPackage: Id;
  packageInfo: BoughtPackage;
  /** Once it has worked, and the owner has read so. */
  onInterestRecorded?: () => void;
}>('ASSIGN_OWNER_PACKAGE_TO_LISTING');

/** A listing that has just got one: the back end’s search may not know of it yet. */
export const setPackageAssignedListingIDs = createAction<{ listingId: Id }>(
  'SET_PACKAGE_ASSIGNED_LISTING_IDS',
);
