import { getPackagePricesInfo, getPackagePricesInfoComm } from '../../packages/owner/packagePrices';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { isCommercial, type ListingToChoose } from '../chosen/ownerListingChoice';

const { SERVICE_BUY, SERVICE_SELL } = SELLER_CONSTANTS;

/** Packages are for who sells, listings for who buys. */
export const packageServiceOf = ({ serviceKey }: ListingToChoose): string =>
  serviceKey === SERVICE_BUY ? SERVICE_SELL : serviceKey;

/** What can be bought for a listing, by the keys of the packages. Of a home for sale, as long as there is none. */
export const getListingPrices = (state: SellerState, listing?: ListingToChoose) => {
  const { results } =
    listing && isCommercial(listing) ? getPackagePricesInfoComm(state) : getPackagePricesInfo(state);
  return results?.[(listing ? packageServiceOf(listing) : SERVICE_SELL).toUpperCase()] ?? {};
};
