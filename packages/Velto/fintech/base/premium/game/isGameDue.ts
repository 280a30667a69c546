import type { TpDiscount } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { TpPlanSelectors } from '../state/TpPlanSelectors';

/** Whether the discounts are so high that another one would be too much. */
export const isThresholdReached = (state: PremiumState, discounts: readonly TpDiscount[]): boolean => {
  const { showGamificationDiscountPercentage: threshold } = TpPlanSelectors.gamificationConfigData(state);
  return (
    threshold !== undefined &&
    discounts.reduce((sum, { value }) => sum + Number(value), 0) >= Number(threshold)
  );
};

/** Whether who leaves the plans may still play for a discount. They are asked once a visit. */
export const isGameDue = (state: PremiumState, discounts: readonly TpDiscount[]): boolean =>
  TpPlanSelectors.gamificationConfigData(state).gamificationEnabled === true &&
  !TpPlanSelectors.getGamificationScreenSeen(state) &&
  !isThresholdReached(state, discounts);
