/*
 * Lays out a page of chats beneath a sliding title and decides what fills it. A connected chat
 * gets the paged list; otherwise the page offers a login, placeholder rows or a retry. The calling
 * screen owns the list and connection through `useChatList` and passes them in, so this page only
 * reads them and calls back. A tap on a card opens its thread through `ChatService`, and a cover
 * lies over everything while the store's loader flag is up.
 */
import type { ReactNode } from 'react';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { ACTION_FAILURE } from '@tavreno/common/shared/strings/outcomeStrings';
import { HEADER_HEIGHT } from '@tavreno/common/ui/headers/ScreenHeader';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { LoaderCover } from '@tavreno/common/ui/loaders/LoaderCover';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { openOnboarding } from '../../shared/openOnboarding';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import type { ChatInboxRow, ChatRole } from '../chatActions';
import { ChatService } from '../service/ChatService';
import { ChatSessionCard } from './ChatSessionCard';
import { ListUnderTitle, SlidingTitle } from './SlidingTitle';
import type { useChatList } from './useChatList';

interface ChatListPageProps {
  title: string;
  /**
   * Drawn only for somebody who is logged in.
   */
  headerRight?: ReactNode;
  /** Above the chats, also when there are none. */
  heading?: ReactNode;
  /**
   * Seen once the chat is connected and the list turns out empty, not while it loads or fails.
   */
  emptyText: string;
  role: ChatRole;
  isArchive: boolean;
  /**
   * The hook's whole result: the list itself, the connection's state, and the calls for more rows,
   * another try and a new login.
   */
  chats: ReturnType<typeof useChatList>;
}

/**
 * Only keys for the placeholder rows, one row for each; the letters are never shown.
 */
const PLACES = ['a', 'b', 'c', 'd', 'e', 'f', 'g'];

const WaitingRows = () => (
  <Stub>
    {PLACES.map((place) => (
      <View key={place} style={styles.row}>
        <StubBlock height={44} radius={22} width={44} />
        <View style={styles.words}>
          <StubBlock height={16} width="45%" />
          <StubBlock height={12} width="70%" />
          <StubBlock height={14} width="90%" />
        </View>
      </View>
    ))}
  </Stub>
);

const NoChats = ({ text }: { text: string }) => (
  <View style={styles.empty}>
    <View aria-hidden style={styles.picture}>
      <MessagesSquare color={ROLES.light.accent} size={44} strokeWidth={1.4} />
    </View>
    <Notice text={text} title={ACTION_FAILURE.EMPTY_INBOX.HEADING} />
  </View>
);

/** The inbox and the archive: they differ in their chats, and in what stands above them. */
export const ChatListPage = ({
  title,
  headerRight,
  heading,
  emptyText,
  role,
  isArchive,
  chats,
}: ChatListPageProps) => {
  // The flag lives in the shared store, so the cover also appears for work that was begun
  // elsewhere, such as in a card's menu.
  const isBusy = useSellerSelector(({ common }) => common.loader.showing);
  // Holds the profile's id rather than a boolean; having one is what counts as logged in.
  const isLoggedIn = useSellerSelector(UserSelectors.getProfileUuid);

  // The row's position travels with it as `chatIndex`, and `isArchive` tells the thread from which
  // list it was opened.
  const open = (row: ChatInboxRow, chatIndex: number): void =>
    ChatService.openChatThread(row, true, SOURCES.CHAT_INBOX_SCREEN, isArchive, { chatIndex });

  // Called as a plain function, not used as a component. A component defined in here would be a
  // new type on each render, and React would mount the list afresh and lose its scroll position.
  const renderChats = () => (
    <PagedListView
      List={ListUnderTitle}
      empty={<NoChats text={emptyText} />}
      failureText="Your chats didn’t load"
      firstLoad={<WaitingRows />}
      header={heading}
      idOf={({ _id }) => _id}
      list={chats.list}
      onMore={chats.askForMore}
      onTryAgain={chats.tryAgain}
      renderItem={(row, index) => (
        <ChatSessionCard
          chatIndex={index}
          data={row}
          isChatArchived={isArchive}
          onPress={() => open(row, index)}
          role={role}
        />
      )}
      testID="chatList"
    />
  );

  // The order matters: the login is checked first, so a visitor without an account is asked to log
  // in whatever the connection says. After that, any state but 'failed' is taken as still
  // connecting, since the caller has already dealt with 'connected'.
  const renderWayIn = () => {
    if (!isLoggedIn)
      return (
        <Notice
          buttonTitle="Log in"
          onPress={openOnboarding}
          text="They are kept with your account."
          title="Log in to see your chats"
        />
      );
    if (chats.connection !== 'failed') return <WaitingRows />;
    return (
      <Notice
        onPress={chats.logIn}
        testID="chatFailure"
        text="Check your connection and try again."
        title="The chat can’t be reached"
      />
    );
  };
  // `Screen` gets no header and no scrolling of its own, because `SlidingTitle` draws the title
  // and the list does the scrolling.
  return (
    <Screen header={null} scroll={false} style={styles.page}>
      <SlidingTitle headerRight={isLoggedIn && headerRight} title={title}>
        {chats.connection === 'connected' ? (
          renderChats()
        ) : (
          <View style={styles.beneathTitle}>{renderWayIn()}</View>
        )}
      </SlidingTitle>
      {isBusy && (
        <LoaderCover style={styles.cover}>
          <ActivityIndicator color={ROLES.light.accent} size="large" />
        </LoaderCover>
      )}
    </Screen>
  );
};

/**
 * The title floats over the page, so `beneathTitle` pads by its height. The list doesn't need
 * this: `ListUnderTitle` pads its own content.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.card },
  beneathTitle: { flex: 1, paddingTop: HEADER_HEIGHT },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12, padding: 16 },
  words: { flex: 1, rowGap: 6 },
  empty: { alignItems: 'center', paddingTop: 56 },
  picture: {
    width: 96,
    height: 96,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 48,
    backgroundColor: ROLES.light.tint,
  },
  cover: { alignItems: 'center', justifyContent: 'center' },
});
