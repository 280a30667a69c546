import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { TransactionRecord } from '../../transactions/transactionRecord';
import { supportStrings } from '../supportStrings';
import { HelpChatLayout } from './HelpChatLayout';
import { useHelpChat } from './useHelpChat';

interface HelpChatProps {
  payment: TransactionRecord;
  dark?: boolean;
}

/** The page on which somebody talks with the support bot about a payment. */
export const HelpChat = ({ payment, dark }: HelpChatProps) => {
  const { messages, state, ask } = useHelpChat(payment);
  const hasBegun = messages.some(({ from }) => from === 'bot');
  return (
    <Screen dark={dark} scroll={false} title={payRentStrings.helpAndSupport}>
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
