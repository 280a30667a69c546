/*
 * Ties the campaign's one route to its component, which getComponent hands over only when it is
 * called.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { AudienceMaximizerScreen } from './AudienceMaximizerScreen';
import type { CampaignRoutes } from './campaignRoutes';

export const campaignScreens: ScreenRows<CampaignRoutes> = {
  AUDIENCE_MAXIMIZER_SCREEN: { getComponent: () => AudienceMaximizerScreen },
};
