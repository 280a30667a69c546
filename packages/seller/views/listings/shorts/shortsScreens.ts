/*
 * Registers the request sheet as a transparent modal, so what lies beneath can show through.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { transparentModalScreenOption } from '../../shared/screenOptions';
import type { ShortsRoutes } from './shortsRoutes';
import { ShortsVideoRequestSheet } from './ShortsVideoRequestSheet';

export const shortsScreens: ScreenRows<ShortsRoutes> = {
  LISTING_SHORTS_SHEET: {
    // A getter, so the component is looked up only when asked for.
    getComponent: () => ShortsVideoRequestSheet,
    options: () => transparentModalScreenOption,
  },
};
