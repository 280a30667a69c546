/*
 * Ties the unblockLeads route to its screen, which a function hands over when asked.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { UnblockRoutes } from './unblockRoutes';
import { UnblockLeadsScreen } from './UnblockLeadsScreen';

export const unblockScreens: ScreenRows<UnblockRoutes> = {
  unblockLeads: { getComponent: () => UnblockLeadsScreen },
};
