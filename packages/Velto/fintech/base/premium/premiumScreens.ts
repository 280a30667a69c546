import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { gameScreens } from './game/gameScreens';
import { helpScreens } from './help/helpScreens';
import { homesScreens } from './homes/homesScreens';
import { managerScreens } from './manager/managerScreens';
import { PremiumV2Navigator } from './pageV2/flow/PremiumV2Navigator';
import { planPageScreens } from './planPage/planPageScreens';
import type { PremiumRoutes } from './premiumRoutes';
import { TpNativeOrderScreen } from './purchase/TpNativeOrderScreen';
import { storyScreens } from './story/storyScreens';

/** The shop has its own way back, which a finger that draws it aside would pass by. */
const shop = { getComponent: () => PremiumV2Navigator, options: { gestureEnabled: false } };

export const premiumScreens: ScreenRows<PremiumRoutes> = {
  // Its buyer leaves it by what follows: the details, the checkout or the outcome.
  TP_NATIVE_ORDER_SCREEN: {
    getComponent: () => TpNativeOrderScreen,
    options: { gestureEnabled: false, animation: 'none' },
  },
  ...planPageScreens,
  ...managerScreens,
  ...gameScreens,
  ...storyScreens,
  ...helpScreens,
  ...homesScreens,
  TAVRENO_PREMIUM: shop,
  TM_LANDING_PAGE: shop,
  TENANT_PREMIUM_BLOCKER_SCREEN: shop,
};
