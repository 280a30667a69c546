/** Categories of what is told of the chats. */
export const EC_CHAT = {
  TAVRENO_CHAT: 'tavreno_chat',
  /** Begun by the seller’s side. */
  REVERSE_TAVRENO_CHAT: 'reverse_tavreno_chat',
  TAVRENO_CHAT_SELLER: 'tavreno_chat_seller',
} as const;

/**
 * What happened in the chats, as the strings that analytics can be given beside a category from
 * EC_CHAT. Each value is its key in lower case, and a changed value would be counted as a
 * different event. Several actions exist twice, with and without the chat_msg prefix: mark_as_sold
 * and chat_msg_mark_as_sold are two separate events, so pick the one that fits the place.
 */
export const EA_CHAT = {
  ARCHIVE_CHAT: 'archive_chat',
  BUYER_ARCHIVE_INBOX_SCREEN: 'buyer_archive_inbox_screen',
  BUYER_INBOX_SCREEN: 'buyer_inbox_screen',
  CHAT_INTEREST_LATER: 'chat_interest_later',
  CHAT_INTEREST_REPLY: 'chat_interest_reply',
  CHAT_MSG_ARCHIVE_CHAT: 'chat_msg_archive_chat',
  CHAT_MSG_MARK_AS_AVAILABLE: 'chat_msg_mark_as_available',
  CHAT_MSG_MARK_AS_SOLD: 'chat_msg_mark_as_sold',
  CHAT_MSG_UNARCHIVE_CHAT: 'chat_msg_unarchive_chat',
  CLOSE_SUGGESTION: 'close_suggestion',
  EMPTY_SUGGESTION_VIEW: 'empty_suggestion_view',
  IMPRESSION_LEAD_SECTION: 'impression_lead_section',
  MARK_AS_AVAILABLE: 'mark_as_available',
  MARK_AS_SOLD: 'mark_as_sold',
  MESSAGE_SENT_SELLER: 'message_sent_seller',
  NOTIFICATION_PROMPT: 'notification_prompt',
  NO_SUGGESTION_VIEW: 'no_suggestion_view',
  SELLER_ARCHIVE_CHAT_OPEN: 'seller_archive_chat_open',
  SELLER_CHAT_INBOX_OPEN: 'seller_chat_inbox_open',
  SELLER_HP_UNREAD_MSG: 'seller_hp_unread_msg',
  SUGGESTION_VIEW: 'suggestion_view',
  UNARCHIVE_CHAT: 'unarchive_chat',
} as const;

/** Where a chat was opened. */
export const SOURCES_CHAT = {
  NOTIFICATION: 'notification',
  SELLER_BANNER: 'seller_banner',
  SUGGESTED_LEAD: 'suggested_lead',
} as const;
