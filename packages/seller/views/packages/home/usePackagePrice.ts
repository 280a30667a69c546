import { HomeSelectors } from '../../shared/home';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getActiveFomoDiscountValue } from '../countdown/ownerFomoDiscounts';
import { getBestPercentOffer, getCumulativeFOMOAndBestDiscount } from '../pricing/offers';

const { getFlashDiscountData, getOwnerOffers, getSelectedOffer } = HomeSelectors;

/** What a package costs an owner now, with the offer and the countdown that hold for them. */
export const usePackagePrice = (discountedPrice = 0, hideDiscounts = false) => {
  const offers = useSellerSelector(getOwnerOffers);
  const selectedOffer = useSellerSelector(getSelectedOffer);
  const flashDiscountData = useSellerSelector(getFlashDiscountData);
  const activeDiscount = useSellerSelector(getActiveFomoDiscountValue);
  return getCumulativeFOMOAndBestDiscount({
    discountedPrice,
    bestDiscount: getBestPercentOffer({ offers, selectedOffer, flashDiscountData }),
    activeDiscount,
    hideDiscounts,
  });
};
