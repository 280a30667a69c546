import type { CountdownState } from '@tavreno/common/domain/countdown/countdownState';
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
