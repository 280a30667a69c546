/*
 * Ties each team route to its screen through a function, and ScreenRows<TeamRoutes> keeps the rows
 * in line with the route names.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { SubBrokerManagementScreen } from './SubBrokerManagementScreen';
import type { TeamRoutes } from './teamRoutes';
import { TeamTakeoverScreen } from './TeamTakeoverScreen';

export const teamScreens: ScreenRows<TeamRoutes> = {
  SUB_BROKER_MANAGEMENT: { getComponent: () => SubBrokerManagementScreen },
  TEAM_TAKEOVER: { getComponent: () => TeamTakeoverScreen },
};
