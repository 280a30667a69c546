/*
 * Ties each bonus leads route to its screen, wrapped in a function so that the component is looked
 * up when asked for.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { BonusLeadsFaqScreen } from './BonusLeadsFaqScreen';
import { BonusLeadsScreen } from './BonusLeadsScreen';
import type { BonusLeadsRoutes } from './bonusLeadsRoutes';

export const bonusLeadsScreens: ScreenRows<BonusLeadsRoutes> = {
  BONUS_LEADS_SCREEN: { getComponent: () => BonusLeadsScreen },
  BONUS_LEADS_FAQ: { getComponent: () => BonusLeadsFaqScreen },
};
