/** What the screens say of bonus leads. */
export const SUGGESTED = {
  NEW: 'New',
  CHAT_LEADS: 'Chat Leads',
  TITLE: 'People who may like your homes',
  SUBTITLE: 'They haven’t asked yet. Say Hi before others do.',
  DESCRIPTION: 'We have matched them with your listings. Ask them for a chat while the offer lasts.',
  NOBODY_TITLE: 'No bonus leads right now',
  NOBODY_SUBTITLE: 'We look for more people every day.',
  INFO: 'A bonus lead is somebody who looks for a home like yours. They see your request to chat, and answer if they like the home.',
  SCREEN: 'Bonus leads',
  NOBODY_HERE: 'No bonus leads right now. We look for more people every day.',
  FAQ: 'How do bonus leads work?',
  NOTE: 'NOTE: This a bonus lead. Say Hi and send a chat request.',
  SAY_HI: 'Say Hi',
  INBOX: 'Inbox',
  VIEW_CHAT: 'View chat',
  /** The first message. */
  REQUEST_CHAT: 'Hi, I have a home that may suit you. Would you like to chat about it?',
} as const;
