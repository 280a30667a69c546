/*
 * Joins the bot's talk with the way to a person. useHelpChat holds the messages and sends the
 * picked answers, HelpChatLayout draws them, and this component adds what belongs below the last
 * message. That is a notice when an answer failed, and an offer to talk to a person once the bot
 * can't lead further.
 */
import Headset from 'lucide-react-native/icons/headset';
import { StyleSheet } from 'react-native';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import type { TransactionRecord } from '../../transactions/transactionRecord';
import { useSupportChat } from '../person/useSupportChat';
import { supportStrings } from '../supportStrings';
import { HelpChatLayout } from './HelpChatLayout';
import { useHelpChat } from './useHelpChat';

interface HelpChatProps {
  payment: TransactionRecord;
  dark?: boolean;
}

/**
 * Offered below the talk and not in the header, so it comes after what the bot has said.
 */
const TalkToPerson = ({ onPress }: { onPress: () => void }) => {
  const { inset, accent } = useRoles();
  return (
    <PressArea
      onPress={onPress}
      style={[styles.person, { backgroundColor: inset }]}
      testID="supportChatWithPerson"
    >
      <Headset color={accent} size={20} />
      <RoleText tone="accent">{supportStrings.person}</RoleText>
    </PressArea>
  );
};

/** The page on which somebody talks with the support bot about a payment. */
export const HelpChat = ({ payment, dark }: HelpChatProps) => {
  const { messages, state, ask } = useHelpChat(payment);
  const person = useSupportChat();
  // The number of messages wouldn't tell, since the talk starts with the payer's own payment.
  // Before the first bot message a failure gets a button that asks again without an option. Later
  // a line of text is enough, because the bot's last options can be picked again.
  const hasBegun = messages.some(({ from }) => from === 'bot');
  // If the last bot message has two options, the payer can go on and no person is offered. If it
  // has none and nothing is loading, the offer appears.
  const last = messages.at(-1);
  // The bot has said all that it knows, or doesn't answer.
  const isAtEnd = state === 'failed' || (state === 'idle' && last?.from === 'bot' && !last.options.length);
  // The retry calls ask inside its own function, so that a press event can't be taken for a picked
  // option. The login element from useSupportChat is drawn outside the screen.
  return (
    <>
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
          {isAtEnd && <TalkToPerson onPress={person.open} />}
        </HelpChatLayout>
      </Screen>
      {person.login}
    </>
  );
};

const styles = StyleSheet.create({
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 10,
    minHeight: 48,
    borderRadius: 12,
  },
});
