import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import type { PremiumState } from '../state/PremiumState';

/** Somebody is in the plan's checkout, or waits to hear how their payment went. Its countdowns stand still until then. */
export const isPaying = ({ tenantMonitization, customNonPocCheckout }: PremiumState): boolean =>
  customNonPocCheckout.orderType !== null || tenantMonitization.status === TMstatus.LOADING;
