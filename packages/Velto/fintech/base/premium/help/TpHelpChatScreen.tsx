import type { RouteProp } from '@react-navigation/native';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { HelpChat } from '../../support/chat/HelpChat';

/** The chat about one plan order. */
export const TpHelpChatScreen = ({ route }: { route: RouteProp<SuiteRoutes, 'TP_CHAT_SCREENS'> }) => (
  <HelpChat payment={route.params.data} />
);
