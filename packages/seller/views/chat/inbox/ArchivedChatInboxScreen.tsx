/*
 * Shows the put-away chats by handing the shared list page an archive list, its title and a text
 * for when it is empty. The role from the route decides whose chats are asked for, which opening
 * event is named and which empty text appears.
 */
import { USER_ROLE } from '@tavreno/common/shared/constants/chatSettings';
import { HEADINGS } from '@tavreno/common/shared/strings/HEADINGS';
import { ACTION_FAILURE } from '@tavreno/common/shared/strings/outcomeStrings';
import { EA_CHAT } from '../chatEvents';
import type { ChatInboxProps } from '../chatRoutes';
import { ChatListPage } from './ChatListPage';
import { useChatList } from './useChatList';
import { useOpenEvent } from './useOpenEvent';

const EVENTS = {
  seller: EA_CHAT.SELLER_ARCHIVE_CHAT_OPEN,
  buyer: EA_CHAT.BUYER_ARCHIVE_INBOX_SCREEN,
} as const;

/** The chats that somebody has put away. */
export const ArchivedChatInboxScreen = ({ route }: ChatInboxProps) => {
  // The route may come without parameters; it is then the seller's archive.
  const { role = USER_ROLE.SELLER, source = '' } = route.params ?? {};
  useOpenEvent(role, source, EVENTS);
  const { SUBHEADING_SELLER_ARCHIVE, SUBHEADING_BUYER_ARCHIVE } = ACTION_FAILURE.EMPTY_INBOX;
  return (
    <ChatListPage
      isArchive
      chats={useChatList({ role, isArchive: true })}
      emptyText={role === USER_ROLE.SELLER ? SUBHEADING_SELLER_ARCHIVE : SUBHEADING_BUYER_ARCHIVE}
      role={role}
      title={HEADINGS.ARCHIVE_CHAT}
    />
  );
};
