/*
 * Maps the route names of support to the components that draw them. A component is looked up only
 * when its `getComponent` is called. The maintenance route opens the whole tab navigator, not the
 * bare notice.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { HelpChatScreen } from './chat/HelpChatScreen';
import { SupportForm } from './forms/SupportForm';
import { HelpTransactionListScreen } from './help/HelpTransactionListScreen';
import { PocTabNavigator } from './maintenance/PocTabNavigator';
import type { SupportRoutes } from './supportRoutes';

export const supportScreens: ScreenRows<SupportRoutes> = {
  HELP_TRANSACTION_LIST_SCREEN: { getComponent: () => HelpTransactionListScreen },
  HS_CHAT_SCREEN: { getComponent: () => HelpChatScreen },
  supportForm: { getComponent: () => SupportForm },
  PAYMENTS_MAINTENANCE_SCREEN: { getComponent: () => PocTabNavigator },
};
