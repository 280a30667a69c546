/*
 * Shows the inbox through the shared list page and, over it, the offer of a free lead to sellers
 * who leave chats unanswered. The role from the route picks the list, the opening event and the
 * texts. The offer's sheet receives a fixed choice of waiting chats, and its callback sets the
 * local state that brings up the second sheet.
 */
import { useState } from 'react';
import Archive from 'lucide-react-native/icons/archive';
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { isDeveloper } from '@tavreno/common/domain/accounts/profileFacts';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { USER_ROLE } from '@tavreno/common/shared/constants/chatSettings';
import { HEADINGS } from '@tavreno/common/shared/strings/HEADINGS';
import { ACTION_FAILURE } from '@tavreno/common/shared/strings/outcomeStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import type { ChatInboxRow, ChatRole } from '../chatActions';
import { EA_CHAT } from '../chatEvents';
import type { ChatInboxProps } from '../chatRoutes';
import { ChatListPage } from './ChatListPage';
import { FreeLeadsUnlockedModal } from './FreeLeadsUnlockedModal';
import { UNLOCKING_CHATS, UnreadChatsModal } from './UnreadChatsModal';
import { useChatList } from './useChatList';
import { useOpenEvent } from './useOpenEvent';

/**
 * Keyed by role, and kept outside the component so that each render passes the same object.
 */
const EVENTS = { seller: EA_CHAT.SELLER_CHAT_INBOX_OPEN, buyer: EA_CHAT.BUYER_INBOX_SCREEN } as const;
const SELLER_SUBHEADING = 'Whoever writes to you about a home shows up here.';

const InboxHeading = ({ role }: { role: ChatRole }) => {
  const navigation = useSellerNavigation();
  // The role goes along, because the archive would otherwise fall back to the seller's chats.
  const openArchive = (): void =>
    navigation.navigate('ARCHIVE_CHAT_INBOX_SCREEN', { role, source: SOURCES.CHAT_INBOX_SCREEN });
  return (
    <View style={styles.heading}>
      <RoleText kind="heading">{HEADINGS.RECENT_CHATS}</RoleText>
      <PressArea hitSlop={8} onPress={openArchive} style={styles.archive} testID="archivedChats">
        <Archive color={ROLES.light.accent} size={18} />
        <RoleText tone="accent">{HEADINGS.ARCHIVE_CHAT}</RoleText>
        <ChevronRight color={ROLES.light.accent} size={18} />
      </PressArea>
    </View>
  );
};

const VisitTimingsButton = () => {
  const navigation = useSellerNavigation();
  return (
    <PressArea
      accessibilityLabel="Visit timings"
      onPress={() => navigation.navigate('VISIT_TIMINGS_SCREEN')}
      style={styles.timings}
      testID="visitTimings"
    >
      <CalendarClock color={ROLES.light.text} size={22} />
    </PressArea>
  );
};

/** The first chats that wait for an answer, chosen once: later ones change nothing. */
const useWaitingChats = ({ items, page }: ReturnType<typeof useChatList>['list']) => {
  const [chosen, setChosen] = useState<readonly ChatInboxRow[]>();
  // Setting state while rendering is allowed here because the guard ends it: even an empty choice
  // is an array, hence truthy, and is never made again. Nothing is chosen until the list's page
  // number has passed 1.
  if (!chosen && page > 1) {
    // Sold homes don't count. With unread counts of 0, 2, 1 for a sold home, and 3, the second and
    // fourth chats are taken, up to `UNLOCKING_CHATS`.
    const waiting = items.filter(({ unreadCount, isPropertySold }) => unreadCount > 0 && !isPropertySold);
    setChosen(waiting.slice(0, UNLOCKING_CHATS));
  }
  // Until the choice is made the list is empty, which keeps the offer closed.
  return chosen ?? [];
};

/** Everybody who has written to a seller, or whom a seeker has written to, the latest first. */
export const ChatInboxScreen = ({ route }: ChatInboxProps) => {
  const { role = USER_ROLE.SELLER, source = '' } = route.params ?? {};
  useOpenEvent(role, source, EVENTS);
  const chats = useChatList({ role, isArchive: false });
  const waiting = useWaitingChats(chats.list);
  const isSellerFlow = role === USER_ROLE.SELLER;
  const isPaid = useSellerSelector(UserSelectors.getIsPaidProfile);
  // The selector hook stands first in this chain on purpose: after `isSellerFlow &&` it would be
  // skipped for seekers, and React needs the same hooks on every render. Only an unpaid seller who
  // is no developer passes.
  const canUnlock = !isDeveloper(useSellerSelector(UserSelectors.getUserType)) && isSellerFlow && !isPaid;
  // Held here, above both sheets, since the first one reports the unlocking and the second one
  // answers to it.
  const [isUnlocked, setUnlocked] = useState(false);
  return (
    <View style={styles.page}>
      <ChatListPage
        chats={chats}
        emptyText={isSellerFlow ? SELLER_SUBHEADING : ACTION_FAILURE.EMPTY_INBOX.SUBHEADING}
        headerRight={isSellerFlow && <VisitTimingsButton />}
        heading={<InboxHeading role={role} />}
        isArchive={false}
        role={role}
        title="Chats"
      />
      {canUnlock && waiting.length === UNLOCKING_CHATS && (
        <UnreadChatsModal
          showFreeLeadsUnlockedModal={() => setUnlocked(true)}
          unreadChatThreadData={waiting}
        />
      )}
      {canUnlock && isUnlocked && <FreeLeadsUnlockedModal />}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: ROLES.light.page,
  },
  archive: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  timings: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-end',
  },
});
