/*
 * Maps the route name from MortgageRoutes to a getter that returns the screen's component.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { AssignSubBrokerScreen } from './AssignSubBrokerScreen';
import type { MortgageRoutes } from './mortgageRoutes';

export const mortgageScreens: ScreenRows<MortgageRoutes> = {
  MORTGAGE_ASSIGN_SUBBROKER: { getComponent: () => AssignSubBrokerScreen },
};
