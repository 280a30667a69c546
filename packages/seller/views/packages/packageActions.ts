import { createAction } from '@reduxjs/toolkit';

/** What an owner’s packages cost: where their listing is, or where they sell. */
export const fetchOwnerPackagePrices = createAction<{ listingCityUUID?: string } | undefined>(
  'FETCH_OWNER_PACKAGE_PRICES',
);
