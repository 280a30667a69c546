import type { RouteProp } from '@react-navigation/native';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { supportStrings } from '../supportStrings';
import { HelpChatLayout } from './HelpChatLayout';
import { useHelpChat } from './useHelpChat';

/** The chat about one payment. */
export const HelpChatScreen = ({ route }: { route: RouteProp<SuiteRoutes, 'HS_CHAT_SCREEN'> }) => {
  const { messages, state, ask } = useHelpChat(route.params.data);
  const hasBegun = messages.some(({ from }) => from === 'bot');
  return (
    <Screen dark scroll={false} title={payRentStrings.helpAndSupport}>
      <HelpChatLayout appendOptionToMessages={ask} loading={state === 'loading'} messages={messages}>
        {state === 'failed' &&
          (hasBegun ? (
            <RoleText accessibilityRole="alert" tone="danger">
              {supportStrings.answerFailed}
            </RoleText>
          ) : (
            <TryAgain onPress={() => ask()} text={supportStrings.chatFailed} />
          ))}
      </HelpChatLayout>
    </Screen>
  );
};
