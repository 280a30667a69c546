/*
 * Maps each chat route name to the component that draws it. The table is typed by the routes'
 * parameters, so a route and its screen have to be changed together.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { ChatRoutes } from './chatRoutes';
import { ArchivedChatInboxScreen } from './inbox/ArchivedChatInboxScreen';
import { ChatInboxScreen } from './inbox/ChatInboxScreen';
import { ChatThreadScreen } from './thread/ChatThreadScreen';
import { BookVisitScreen } from './visits/BookVisitScreen';
import { VisitTimingsScreen } from './visits/VisitTimingsScreen';

/**
 * Each component sits behind a function, so it is read when a screen is asked for, not while this
 * table is built.
 */
export const chatScreens: ScreenRows<ChatRoutes> = {
  CHAT_INBOX_SCREEN: { getComponent: () => ChatInboxScreen },
  ARCHIVE_CHAT_INBOX_SCREEN: { getComponent: () => ArchivedChatInboxScreen },
  CHAT_MESSAGING: { getComponent: () => ChatThreadScreen },
  VISIT_TIMINGS_SCREEN: { getComponent: () => VisitTimingsScreen },
  BOOK_VISIT_SCREEN: { getComponent: () => BookVisitScreen },
};
