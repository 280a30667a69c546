import {
  getRunningStage,
  type CountdownState,
  type ShownStage,
} from '@tavreno/common/domain/countdown/countdownState';
import { setTpDiscountConfig, setTpTeleSalesDiscountConfig } from '../premiumPlanActions';
import type { PremiumState } from '../state/PremiumState';
import { TpPlanSelectors } from '../state/TpPlanSelectors';

const getShopCountdown = ({ tenantMonitization }: PremiumState): CountdownState => tenantMonitization;

/** What runs on the page that compares the plans. Those for paying guests are the shop’s, and so is their countdown. */
export const countdownOfPlans = (isPgService: boolean) =>
  isPgService
    ? { getTpDiscounts: getShopCountdown, setTpDiscountConfig }
    : {
        getTpDiscounts: TpPlanSelectors.getTpTeleSalesDiscounts,
        setTpDiscountConfig: setTpTeleSalesDiscountConfig,
      };

/** The stage that lowers the price now. Before a countdown starts, it is the first to run. */
export const getDueStage = (countdown: CountdownState): ShownStage | undefined =>
  countdown.isDiscountShown ? undefined : (getRunningStage(countdown) ?? countdown.discounts.at(-1));
