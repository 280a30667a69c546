/*
 * Pairs each route of `PhotoshootRoutes` with its screen. `getComponent` hands over a component
 * when called, though the imports here load both modules along with this one.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { PhotoshootRescheduleScreen } from './PhotoshootRescheduleScreen';
import { PhotoshootRescheduleSuccessScreen } from './PhotoshootRescheduleSuccessScreen';
import type { PhotoshootRoutes } from './photoshootRoutes';

export const photoshootScreens: ScreenRows<PhotoshootRoutes> = {
  PHOTOSHOOT_RESCHEDULE_SCREEN: { getComponent: () => PhotoshootRescheduleScreen },
  PHOTOSHOOT_RESCHEDULE_SUCCESS_SCREEN: { getComponent: () => PhotoshootRescheduleSuccessScreen },
};
