/*
 * Ties the fraud report route to its component, which is handed over when getComponent is called.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { FraudReportScreen } from './FraudReportScreen';
import type { LinkRoutes } from './linkRoutes';

export const linkScreens: ScreenRows<Pick<LinkRoutes, 'FRAUD_REPORT_SCREEN'>> = {
  FRAUD_REPORT_SCREEN: { getComponent: () => FraudReportScreen },
};
