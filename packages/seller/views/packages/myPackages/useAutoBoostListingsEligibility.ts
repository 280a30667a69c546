/*
 * Reads the seller's active packages from the store and reports how many different boosting
 * products are among them, with a flag that stays false for owners.
 */
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { getMyPackages } from './myPackages';

const BREVILO_BOOST = 83;
const BOOSTS: readonly (number | undefined)[] = [272, BREVILO_BOOST, 53];

/** Whether a package lifts a seller’s listings by itself. */
export const useAutoBoostListingsEligibility = (isBreviloOnly = false) => {
  const { active } = useSellerSelector(getMyPackages);
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  const wanted = isBreviloOnly ? [BREVILO_BOOST] : BOOSTS;
  // The Set counts products, not orders: active product ids 272, 272 and 53 give a size of 2.
  const found = new Set(active.map(({ productId }) => productId).filter((id) => wanted.includes(id)));
  return {
    activeAutoBoostPackageCount: active.length > 0 && found.size,
    isAutoBoostActive: found.size === 1 && !isOwner,
  };
};
