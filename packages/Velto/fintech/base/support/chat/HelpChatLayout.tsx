/*
 * Draws a talk that it doesn't hold: messages come in, and a picked option goes out through
 * appendOptionToMessages. Each message becomes a bot or a payer block, followed by the typing
 * animation while an answer is awaited and then by the children. Options can be pressed just in
 * the last message, and only while nothing is loading; older ones stay readable but disabled. The
 * list scrolls to its end whenever its content changes size.
 */
import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { writeTime } from '@tavreno/common/shared/dates/instant';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { HelpTransactionItem } from '../help/HelpTransactionItem';
import { SUPPORT_IMAGES } from '../SUPPORT_IMAGES';
import type { ChatMessage, ChatOption } from './chatMessages';

interface HelpChatLayoutProps {
  messages: readonly ChatMessage[];
  /** The payer picks an answer. */
  appendOptionToMessages: (option: ChatOption) => void;
  /** The bot is answering. */
  loading: boolean;
  /** Below the last message. */
  children?: ReactNode;
}

/**
 * Whether onPick is there is the one sign of whether the options are open. It sets both the
 * disabled state and the colour of the text.
 */
interface OptionsProps {
  options: readonly ChatOption[];
  /** Left out once one has been picked. */
  onPick?: (option: ChatOption) => void;
}

/** As many letters fit into a box beside another one. */
const SHORT = 14;

const Options = ({ options, onPick }: OptionsProps) => {
  const { inset, page } = useRoles();
  // One long text changes the look of all. "Yes" and "No" stand as boxes side by side, but if a
  // third option has 15 letters, the three become rows in one column.
  const areBoxes = options.every(({ text }) => text.length <= SHORT);
  return (
    <View style={areBoxes ? styles.boxes : [styles.column, { backgroundColor: inset }]}>
      {options.map((option, index) => (
        <PressArea
          key={option.optionId}
          disabled={!onPick}
          onPress={() => onPick?.(option)}
          style={[
            areBoxes ? [styles.box, { backgroundColor: inset }] : styles.option,
            !areBoxes && index > 0 && { borderTopWidth: 1, borderTopColor: page },
          ]}
          testID={`chatOption_${option.optionId}`}
        >
          <RoleText tone={onPick ? 'accent' : 'quiet'}>{option.text}</RoleText>
        </PressArea>
      ))}
    </View>
  );
};

/**
 * Used above a bot message and also above the typing animation, so the bot looks the same before
 * and after its answer arrives.
 */
const BotLine = () => (
  <View style={styles.botLine}>
    <KitImage source={SUPPORT_IMAGES.bot} style={styles.bot} />
    <RoleText kind="note" tone="quiet">
      {payRentStrings.tavrenoBot}
    </RoleText>
  </View>
);

/**
 * The words for today are fixed. That fits because useHelpChat stamps a message with the current
 * time as it is added and keeps the talk in the component's state.
 */
const Time = ({ time }: { time: number }) => (
  <RoleText kind="note" tone="quiet">{`${payRentStrings.todayAt} ${writeTime(time, 'h:mm A')}`}</RoleText>
);

/**
 * A payer's message carries either a payment or a text, and the check for the payment key tells
 * TypeScript which. useHelpChat puts the payment first, and the texts after it are the options
 * that were picked.
 */
const PayerMessage = ({ message }: { message: Extract<ChatMessage, { from: 'payer' }> }) => (
  <View style={styles.payer}>
    {'payment' in message ? (
      <HelpTransactionItem chatBot containerStyle={[styles.said, styles.whole]} item={message.payment} />
    ) : (
      <View style={[styles.bubble, styles.said, styles.answer]}>
        <RoleText style={styles.onAnswer}>{message.text}</RoleText>
      </View>
    )}
    <Time time={message.time} />
  </View>
);

interface BotMessageProps extends Pick<OptionsProps, 'onPick'> {
  message: Extract<ChatMessage, { from: 'bot' }>;
}

/**
 * One message can hold several texts, each in a bubble of its own, under one bot line and one
 * time. The polite live region lets a screen reader announce new texts without breaking off what
 * it is reading. Options are left out when there are none, so that no empty box is drawn.
 */
const BotMessage = ({ message: { texts, options, time }, onPick }: BotMessageProps) => {
  const { inset } = useRoles();
  return (
    <View style={styles.fromBot}>
      <BotLine />
      <View accessibilityLiveRegion="polite" style={styles.texts}>
        {texts.map((text) => (
          <View key={text} style={[styles.bubble, styles.botBubble, { backgroundColor: inset }]}>
            <RoleText>{text}</RoleText>
          </View>
        ))}
      </View>
      {options.length > 0 && <Options onPick={onPick} options={options} />}
      <Time time={time} />
    </View>
  );
};

/** A talk with the support bot: what it says on the left, what the payer says on the right. */
export const HelpChatLayout = ({
  messages,
  appendOptionToMessages,
  loading,
  children,
}: HelpChatLayoutProps) => {
  // Needed to scroll from onContentSizeChange. Reacting to the size, not to the messages, also
  // covers the typing animation and the children, and runs once the new height is known.
  const list = useRef<ScrollView>(null);
  // Added to the padding of 24 at the end of the talk: with an inset of 34 it comes to 58, which
  // keeps the last button clear of the system's bar.
  const { bottom } = useSafeAreaInsets();
  // Compared by identity below. After a pick the payer's text is the last message, so the bot's
  // options close. If the answer fails, useHelpChat takes that text out again, the bot's message
  // is last once more and its options reopen.
  const last = messages.at(-1);
  return (
    <ScrollView
      ref={list}
      contentContainerStyle={[styles.talk, { paddingBottom: 24 + bottom }]}
      onContentSizeChange={() => list.current?.scrollToEnd()}
      testID="helpChat"
    >
      {messages.map((message) =>
        message.from === 'bot' ? (
          <BotMessage
            key={message.id}
            message={message}
            onPick={message === last && !loading ? appendOptionToMessages : undefined}
          />
        ) : (
          <PayerMessage key={message.id} message={message} />
        ),
      )}
      {loading && (
        <Loading style={styles.fromBot}>
          <BotLine />
          <LottieAnimation autoPlay source={SUPPORT_IMAGES.typing} style={styles.typing} />
        </Loading>
      )}
      {children}
    </ScrollView>
  );
};

/**
 * Shared by the bubbles and the column of options. A payer's bubble has its top right corner
 * square and a bot's its top left one, which points to the side it comes from.
 */
const ROUND = 14;

const styles = StyleSheet.create({
  talk: { rowGap: 20, padding: 16 },
  payer: { alignSelf: 'flex-end', alignItems: 'flex-end', rowGap: 6, width: '82%' },
  bubble: { paddingHorizontal: 14, paddingVertical: 10, borderRadius: ROUND },
  said: { borderTopRightRadius: 0 },
  whole: { alignSelf: 'stretch' },
  answer: { backgroundColor: COLORS.purple10 },
  onAnswer: { color: COLORS.white },
  fromBot: { alignItems: 'flex-start', rowGap: 8, width: '88%' },
  botLine: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  bot: { width: 37, height: 37 },
  texts: { alignItems: 'flex-start', rowGap: 8 },
  botBubble: { borderTopLeftRadius: 0 },
  column: { alignSelf: 'stretch', borderRadius: ROUND },
  option: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 14, paddingVertical: 12 },
  boxes: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  box: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 10 },
  typing: { width: 100, height: 70 },
});
