import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { PremiumRoutes } from './premiumRoutes';
import { TavrenoPremiumScreen } from './purchase/TavrenoPremiumScreen';
import { TpNativeOrderScreen } from './purchase/TpNativeOrderScreen';

export const premiumScreens: ScreenRows<PremiumRoutes> = {
  // Its buyer leaves it by what follows: the details, the checkout or the outcome.
  TP_NATIVE_ORDER_SCREEN: {
    getComponent: () => TpNativeOrderScreen,
    options: { gestureEnabled: false, animation: 'none' },
  },
  TAVRENO_PREMIUM: { getComponent: () => TavrenoPremiumScreen },
};
