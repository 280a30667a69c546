/*
 * Gives each name in comingRoutes a row that opens the same placeholder, so a new name needs no
 * row here.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { comingRoutes, type ComingRoutes } from '../shared/comingRoutes';
import { ComingScreen } from './ComingScreen';

export const comingScreens = Object.fromEntries(
  comingRoutes.map((name) => [name, { getComponent: () => ComingScreen }]),
) as unknown as ScreenRows<ComingRoutes>;
