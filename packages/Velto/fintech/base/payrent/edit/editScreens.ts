/*
 * Ties the EDIT_FLOW route to its screen, which is fetched through a function.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { EditRoutes } from '../payrentRoutes';
import { EditScreen } from './EditScreen';

export const editScreens: ScreenRows<EditRoutes> = {
  EDIT_FLOW: { getComponent: () => EditScreen },
};
