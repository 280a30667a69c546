/*
 * Puts a whole chat on the screen and connects its parts. The messages and the user's chat id come
 * from useThread; with the dialog they give the two sides, and from those useThreadStanding tells
 * whether the chat is archived, sold or still at its greeting. What is sent from the composer or
 * the greeting goes through one function, which notes a success in that standing. The rest decides
 * from these values which prompts, menus and notices are offered.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { RingLoader } from '@tavreno/common/ui/loaders/RingLoader';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { useIsKeyboardVisible } from '@tavreno/common/ui/screens/useIsKeyboardVisible';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { MenuItem } from '../../shared/MenuItem';
import { OverflowMenu } from '../../shared/OverflowMenu';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import type { ChatThreadParams } from '../service/ChatService';
import type { ShownMessage } from '../text/parseDialogMessages';
import { askForChatNotifications } from './askForChatNotifications';
import { ChatDisclaimerSheet } from './ChatDisclaimerSheet';
import { ChatMessageComposer } from './ChatMessageComposer';
import { ChatPropertyCard } from './ChatPropertyCard';
import { ChatThreadNotice } from './ChatThreadNotice';
import { GreetingSticker } from './GreetingSticker';
import { ReplyPrompt } from './ReplyPrompt';
import { sendChatMessage, type Outgoing } from './sendChatMessage';
import { sidesOf } from './ChatSides';
import { GREETING } from './STICKERS_LIST';
import { QUICK_REPLIES } from './THREAD_TEXTS';
import { ThreadHeader } from './ThreadHeader';
import { ThreadMessage } from './ThreadMessage';
import { ThreadMessages } from './ThreadMessages';
import { useThread } from './useThread';
import { useThreadStanding } from './useThreadStanding';

interface ChatThreadProps {
  dialog: ChatThreadParams;
  isEmbedded: boolean;
  /** Called with the first message that the person sends from here. */
  onAnswered?: () => void;
}

/** What one buyer and one seller say to each other about a home. */
export const ChatThread = ({ dialog, isEmbedded, onAnswered }: ChatThreadProps) => {
  const dispatch = useSellerDispatch();
  const profileUuid = useSellerSelector(UserSelectors.getProfileUuid) ?? '';
  const isTyping = useIsKeyboardVisible();
  const list = useRef<FlatList>(null);
  // A ref, as it must last between renders but changes nothing on screen.
  const hasAnswered = useRef(false);
  // Each call goes back to the start of the list, where the newest message stands, but only the
  // first one reaches onAnswered. The list is missing while the thread is empty, hence the
  // optional call.
  const thread = useThread(dialog._id, () => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    if (!hasAnswered.current) onAnswered?.();
    hasAnswered.current = true;
  });
  const { messages, state, currentUserId, more } = thread;
  // The order of these hooks matters: the sides need the chat id from useThread, and the standing
  // needs the sides.
  const sides = sidesOf(dialog, profileUuid, currentUserId);
  const { isSellerFlow } = sides;
  const standing = useThreadStanding(sides);
  const { isChatArchived, isPropertySold, isGreeting, toggleArchive, toggleSold } = standing;

  const isMine = ({ senderId }: ShownMessage): boolean => senderId === currentUserId;
  const [newest] = messages;
  // False in an empty thread, so quick replies appear only when there is something from the other
  // side to answer.
  const isAsked = newest !== undefined && !isMine(newest);
  // Looks through the messages loaded so far, so the answer can change as older ones arrive.
  const hasWritten = messages.some(isMine);
  const mayGreet = !isPropertySold && !isGreeting && !hasWritten;
  const isRead = state === 'idle' || state === 'complete';

  // Waits until the messages have been read, and runs again if the dialog or the person's side
  // changes.
  useEffect(() => {
    if (isRead) dispatch(askForChatNotifications({ dialog, isSellerFlow, currentUserId }));
  }, [currentUserId, dialog, dispatch, isRead, isSellerFlow]);

  const send = async (sent: Outgoing): Promise<boolean> => {
    const isSent = await dispatch(sendChatMessage(sides, sent));
    // Only a message that went out may change the standing. The answer is also passed on to the
    // composer, which keeps its draft on false.
    if (isSent) standing.noteSent();
    return isSent;
  };
  const greet = (): void => void send({ stickerId: GREETING });

  // A buyer has the menu from the start, a seller once there is a message. Marking a home as sold
  // is for the seller's side alone.
  const renderMenu = () =>
    !isSellerFlow || messages.length > 0 ? (
      <OverflowMenu testID="chat-window-header-menu">
        <MenuItem onPress={toggleArchive}>
          {isChatArchived ? BUTTONS_TXT.UNARCHIVE_CHAT : BUTTONS_TXT.ARCHIVE_CHAT}
        </MenuItem>
        {isSellerFlow && (
          <MenuItem onPress={toggleSold}>
            {isPropertySold ? BUTTONS_TXT.MARK_AS_AVAILABLE : BUTTONS_TXT.MARK_SOLD_OUT}
          </MenuItem>
        )}
      </OverflowMenu>
    ) : null;

  // The prompt hangs on the newest message only, and only if the other side wrote it, so it goes
  // away from there once an own message comes first.
  const renderMessage = (message: ShownMessage, index: number) => (
    <ThreadMessage index={index} isMine={isMine(message)} message={message}>
      {isGreeting && index === 0 && !isMine(message) && (
        <ReplyPrompt isChatArchived={isChatArchived} onPutOff={standing.putOff} onReply={standing.reply} />
      )}
    </ThreadMessage>
  );

  const renderNotice = () => (
    <ChatThreadNotice
      isPropertySold={isPropertySold}
      isSellerFlow={isSellerFlow}
      onMarkAvailable={toggleSold}
    />
  );

  const renderMessages = () => {
    // Messages come before the states: if loading older ones fails or takes time, those already
    // here stay on screen. The full-size notice and the loader are thus for a thread with nothing
    // to show.
    if (messages.length)
      return (
        <ThreadMessages ref={list} renderMessage={renderMessage} thread={thread}>
          {mayGreet && <GreetingSticker isThreadEmpty={false} onPress={greet} />}
          {renderNotice()}
        </ThreadMessages>
      );
    if (state === 'failed')
      return (
        <Notice onPress={more} text="Check your connection and try again." title="This chat didn’t load" />
      );
    if (state === 'loading') return <RingLoader containerStyle={styles.loader} size={30} />;
    // Nothing has been written yet, so the greeting is offered in its form for an empty thread.
    return (
      <View style={styles.empty}>
        {mayGreet && <GreetingSticker isThreadEmpty onPress={greet} />}
        {renderNotice()}
      </View>
    );
  };

  // The property card is hidden by style and not taken out, so it keeps its state while the
  // keyboard opens and closes. The disclaimer gets no ref here and can therefore only open by
  // itself, which a thread still at its greeting prevents.
  return (
    <Screen
      contentStyle={styles.thread}
      footer={
        <ChatMessageComposer
          onSend={send}
          quickReplies={isAsked && !isPropertySold ? QUICK_REPLIES[isSellerFlow ? 'seller' : 'buyer'] : []}
        />
      }
      header={
        <ThreadHeader isEmbedded={isEmbedded} menu={renderMenu()} name={dialog.name} picture={dialog.photo} />
      }
      scroll={false}
      testID="chatThread"
    >
      {/* A small phone has no room for it above its keyboard. */}
      <View style={isTyping && styles.hidden}>
        <ChatPropertyCard dialog={dialog} isPropertySold={isPropertySold} isSellerFlow={isSellerFlow} />
      </View>
      {renderMessages()}
      <ChatDisclaimerSheet fromChatWindow fromAutoMessage={isGreeting} />
    </Screen>
  );
};

const styles = StyleSheet.create({
  thread: { backgroundColor: ROLES.light.page },
  hidden: { display: 'none' },
  loader: { alignItems: 'center', paddingVertical: 24 },
  empty: { flex: 1, padding: 12 },
});
