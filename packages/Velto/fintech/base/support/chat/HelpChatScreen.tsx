import type { RouteProp } from '@react-navigation/native';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { HelpChat } from './HelpChat';

/** The chat about one payment. */
export const HelpChatScreen = ({ route }: { route: RouteProp<SuiteRoutes, 'HS_CHAT_SCREEN'> }) => (
  <HelpChat dark payment={route.params.data} />
);
