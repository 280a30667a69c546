/*
 * Finds the PG listing that a package can be offered for, and the lowest price of one. The banner
 * reads the two apart, while hasPgOffer joins them into one answer.
 */
import { createSelector } from '@reduxjs/toolkit';
import { isListActive, isListUnderReview, isPaidListing } from '../../packages/listingPackage';
import { getPackagePricesInfo } from '../../packages/owner/packagePrices';
import { getListingsToChoose } from '../../listings/chosen/chosenListing';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';

const { SERVICE_PG, packageTypes } = SELLER_CONSTANTS;
/**
 * Prices under these keys are left out, or a cheap add-on would pass for the lowest package price.
 */
const ADD_ONS: readonly string[] = Object.values(packageTypes);

/** A PG that is on offer without a package. */
export const getUnpaidPg = createSelector([getListingsToChoose], (listings) =>
  listings.find(
    (one) =>
      one.serviceKey === SERVICE_PG && (isListActive(one) || isListUnderReview(one)) && !isPaidListing(one),
  ),
);

/** What a package for it costs at least. */
export const getPgPrice = (state: SellerState): number => {
  const packages = Object.entries(getPackagePricesInfo(state).results?.PG ?? {});
  const prices = packages.flatMap(([key, { discountedPrice }]) =>
    ADD_ONS.includes(key) ? [] : (discountedPrice ?? []),
  );
  // Math.min of nothing is Infinity, so an empty list gives 0, which hasPgOffer takes for no
  // offer.
  return prices.length ? Math.min(...prices) : 0;
};

export const hasPgOffer = (state: SellerState): boolean =>
  getUnpaidPg(state) !== undefined && getPgPrice(state) > 0;
