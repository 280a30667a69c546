/*
 * Ties the route of the broker shop to its page, which a function hands out on demand.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { BrokerBenefitsPage } from './BrokerBenefitsPage';
import type { BrokerShopRoutes } from './brokerShopRoutes';

export const brokerShopScreens: ScreenRows<BrokerShopRoutes> = {
  BROKER_ONBOARDING_PKG_SCREEN: { getComponent: () => BrokerBenefitsPage },
};
