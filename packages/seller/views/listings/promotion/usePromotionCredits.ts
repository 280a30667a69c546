import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { ListingExtraSelectors } from '../extras/listingExtras';

/** Ahmedabad, Delhi and Indore know it already. */
const CITIES_WITHOUT_NEW_TAG: readonly string[] = [
  'a1a521fb5347ca015fe7',
  'f97f947ffae6408ac295',
  '7bc37231414ee9d72d2e',
];

/** The seller has had credits. */
export const useUserCreditPromotionsEligible = (): boolean =>
  useSellerSelector(ListingExtraSelectors.getTotalPromotionCredits) > 0;

/** With what a seller promotes listings, and who may. */
export const usePromotionCredits = (cityUuid = '') => {
  const totalCredits = useSellerSelector(ListingExtraSelectors.getTotalPromotionCredits);
  const usedCredits = useSellerSelector(ListingExtraSelectors.getUsedPromotionCredits);
  const isEligible = useUserCreditPromotionsEligible();
  return {
    usedCredits,
    totalCredits,
    balance: Math.max(totalCredits - usedCredits, 0),
    propertyEligible: isEligible,
    userEligible: isEligible,
    showNewTagOnBoost: isEligible && cityUuid !== '' && !CITIES_WITHOUT_NEW_TAG.includes(cityUuid),
  };
};
