import type { Route } from '@react-navigation/native';
import type { ChatHome, ChatInboxRow, ChatRole } from './chatActions';
import type { ChatThreadParams } from './service/ChatService';

export interface ChatInboxParams {
  /** The seller’s, by default. */
  role?: ChatRole;
  source?: string;
}

export interface ChatInboxProps {
  route: Pick<Route<string, ChatInboxParams | undefined>, 'params'>;
}

export interface ChatRoutes {
  CHAT_INBOX_SCREEN: ChatInboxParams | undefined;
  ARCHIVE_CHAT_INBOX_SCREEN: ChatInboxParams | undefined;
  CHAT_MESSAGING: ChatThreadParams;
  /** Without a home: the seller’s own, to choose from. */
  VISIT_TIMINGS_SCREEN: Partial<ChatHome> | undefined;
  /** A seeker chooses when they come. */
  BOOK_VISIT_SCREEN: ChatInboxRow;
}
