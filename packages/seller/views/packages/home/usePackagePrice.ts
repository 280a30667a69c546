import { HomeSelectors } from '../../shared/home';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getActiveFomoDiscountValue } from '../countdown/ownerFomoDiscounts';
import { getBestPercentOffer, getCumulativeFOMOAndBestDiscount, type OfferCoupon } from '../pricing/offers';

const { getFlashDiscountData, getOwnerOffers, getSelectedOffer } = HomeSelectors;

/** What a package costs an owner now, with the offer and the countdown that hold for them. */
export const usePackagePrice = (discountedPrice = 0, hideDiscounts = false) => {
  const offers = useSellerSelector(getOwnerOffers);
  const selectedOffer = useSellerSelector(getSelectedOffer);
  const flashDiscountData = useSellerSelector(getFlashDiscountData);
  const activeDiscount = useSellerSelector(getActiveFomoDiscountValue);
  const priceWith = (bestDiscount: OfferCoupon | null) =>
    getCumulativeFOMOAndBestDiscount({ discountedPrice, bestDiscount, activeDiscount, hideDiscounts });
  const price = priceWith(getBestPercentOffer({ offers, selectedOffer, flashDiscountData }));
  // An offer that is worth the whole package can’t be used for it.
  return price.afterDiscountedValue > 0 ? price : priceWith(null);
};
