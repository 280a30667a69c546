/*
 * Registers the interest screen under its route name, with the transparent modal’s options;
 * ScreenRows ties the row to the params in OverlayRoutes.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { transparentModalScreenOption } from '../../shared/screenOptions';
import { InterestRecordedScreen } from './InterestRecordedScreen';
import type { OverlayRoutes } from './overlayRoutes';

export const overlayScreens: ScreenRows<OverlayRoutes> = {
  interestRecorded: {
    getComponent: () => InterestRecordedScreen,
    options: () => transparentModalScreenOption,
  },
};
