/*
 * Ties the two routes of a status change to their screens. The confirmation takes the transparent
 * modal options, so that the page it lies over can still be seen behind the dialog.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { transparentModalScreenOption } from '../../shared/screenOptions';
import type { ReasonsRoutes } from './reasonsRoutes';
import { StatusChangeConfirmationScreen } from './StatusChangeConfirmationScreen';
import { StatusChangeReasonsScreen } from './StatusChangeReasonsScreen';

export const reasonsScreens: ScreenRows<ReasonsRoutes> = {
  CHANGE_STATUS_REASON: { getComponent: () => StatusChangeReasonsScreen },
  LISTING_STATUS_CHANGED: {
    getComponent: () => StatusChangeConfirmationScreen,
    options: () => transparentModalScreenOption,
  },
};
