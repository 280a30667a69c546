import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { GamificationEntryHook } from './entry/GamificationEntryHook';
import type { GameRoutes } from './gameRoutes';
import { TpGamificationScreen } from './TpGamificationScreen';

export const gameScreens: ScreenRows<GameRoutes> = {
  GAMIFICATION_HOOK_SCREEN: {
    getComponent: () => GamificationEntryHook,
    // The plans stay in sight.
    options: {
      presentation: 'transparentModal',
      animation: 'fade',
      gestureEnabled: false,
      cardStyle: { flex: 1, backgroundColor: 'transparent' },
    },
  },
  // Who leaves is asked first, which a swipe would pass by.
  TP_GAMIFICATION: { getComponent: () => TpGamificationScreen, options: { gestureEnabled: false } },
};
