/*
 * Ties the NOTIFICATION_LEADS route to its screen through a function, which hands over the
 * component when called.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { NotificationLeadsScreen } from './NotificationLeadsScreen';
import type { NotificationRoutes } from './notificationRoutes';

export const notificationScreens: ScreenRows<NotificationRoutes> = {
  NOTIFICATION_LEADS: { getComponent: () => NotificationLeadsScreen },
};
