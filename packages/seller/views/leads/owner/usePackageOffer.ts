/*
 * Looks up package prices for one listing and starts an order with them. Home and commercial
 * prices come from separate selectors, and are fetched if the chosen one has no results yet.
 * infoOf finds the entry for a package type, priceOf formats its price, and order hands the whole
 * price answer on to the review screen.
 */
import { useEffect } from 'react';
import { displayPrice } from '../../shared/displayPrice';
import { getPackagePricesInfo, getPackagePricesInfoComm } from '../../packages/owner/packagePrices';
import { goToOrderReviewScreen } from '../../packages/goToOrderReviewScreen';
import { fetchOwnerPackagePrices } from '../../packages/packageActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EC } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { isCommercial, type ListingToChoose } from '../../listings/chosen/ownerListingChoice';

const { ENQUIRIES, SERVICE_BUY, SERVICE_SELL } = SELLER_CONSTANTS;

/** What packages cost for a listing, and the way to their order. */
export const usePackageOffer = (listing: ListingToChoose, source: string, hookName: string) => {
  const dispatch = useSellerDispatch();
  // The condition picks the selector, not whether the hook runs, so the order of hooks stays the
  // same for both kinds of listing.
  const packagePricesInfo = useSellerSelector(
    isCommercial(listing) ? getPackagePricesInfoComm : getPackagePricesInfo,
  );
  const userId = useSellerSelector(UserSelectors.getProfileUuid) ?? '';
  const hasPrices = packagePricesInfo.results !== undefined;
  // Depends on the flag rather than on the price object, so redraws while the prices are on their
  // way do not ask again.
  useEffect(() => {
    if (!hasPrices) dispatch(fetchOwnerPackagePrices());
  }, [hasPrices, dispatch]);

  // Prices are looked up under the seller's side: a listing with the buy service uses the sell
  // entry. Other services keep their key, which is upper-cased below, so "rent" is sought as
  // "RENT".
  const service = listing.serviceKey === SERVICE_BUY ? SERVICE_SELL : listing.serviceKey;
  const infoOf = (packageType: string) => packagePricesInfo.results?.[service.toUpperCase()]?.[packageType];
  return {
    infoOf,
    /** Empty until it is known. */
    priceOf: (packageType: string): string => {
      const price = infoOf(packageType)?.discountedPrice;
      // Only a missing price gives an empty text; a price of 0 is still shown.
      return price === undefined ? '' : displayPrice(price);
    },
    order: (packageType: string): void =>
      goToOrderReviewScreen({
        packagePricesInfo,
        listingInfo: listing,
        packageType,
        source,
        dispatch,
        category: EC.OWNER_PAYMENT,
        screen: ENQUIRIES,
        hookName,
        hookScreen: ENQUIRIES,
        label: { listing_id: String(listing.id), user_id: userId },
      }),
  };
};
