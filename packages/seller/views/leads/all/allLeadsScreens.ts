/*
 * Maps the one route of these views to its screen, handed over by a getter.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { AllLeadsRoutes } from './allLeadsRoutes';
import { EmailLeadsScreen } from './export/EmailLeadsScreen';

export const allLeadsScreens: ScreenRows<AllLeadsRoutes> = {
  EMAIL_LEADS: { getComponent: () => EmailLeadsScreen },
};
