/*
 * Ties the help routes to their pages: the list of orders, and the chat that a chosen order leads
 * to.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { HelpRoutes } from './helpRoutes';
import { TpHelpChatScreen } from './TpHelpChatScreen';
import { TpHelpOrdersScreen } from './TpHelpOrdersScreen';

export const helpScreens: ScreenRows<HelpRoutes> = {
  TP_HELP_SUPPORT_BOT: { getComponent: () => TpHelpOrdersScreen },
  TP_CHAT_SCREENS: { getComponent: () => TpHelpChatScreen },
};
