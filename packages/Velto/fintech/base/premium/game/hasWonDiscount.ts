import type { PremiumState } from '../state/PremiumState';
import { TpPlanSelectors } from '../state/TpPlanSelectors';

/** What was won lowers the prices. Neither a coupon nor the countdown counts beside it. */
export const hasWonDiscount = (state: PremiumState): boolean =>
  Boolean(TpPlanSelectors.isGamificationDiscount(state).gameOfferId);
