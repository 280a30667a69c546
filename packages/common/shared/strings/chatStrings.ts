/**
 * Holds fixed texts for chat: property suggestions, and a disclaimer with its tips. The three
 * pieces of SELLER_CARD_TEXT carry their own blanks and line break, so they form one sentence when
 * joined without a separator.
 */
export const CHAT_SUGGESTIONS_TEXTS = {
  BANNER_TITLE: 'Show me more suggestions',
  BANNER_SUBTITLE: 'Chat with sellers of properties curated for you',
  EMPTY_SCREEN_TITLE: 'Explore Property Suggestions ',
  EMPTY_SCREEN_SUBTITLE: 'Chat with sellers of properties curated for you',
  SLIDE_GUIDE_TEXT: 'To view suggestions\nslide from right to left',
  SELLER_CARD_TEXT: ['Please drop a', ' quick message ', 'if\nyou’re interested'],
  EMPTY_SCREEN_TEXT: 'Seems we need to know you better.',
  MODAL_HEADER: 'Please tell us your preferences',
  MODAL_SUBHEADER: 'Enter the locality you are looking in',
} as const;

/**
 * The tip ids are distinct, so a new tip needs a number of its own.
 */
export const DISCLAIMER = {
  DISCLAIMER_TEXT: 'Disclaimer & Tips',
  DISCLAIMER_TIPS: [
    { id: 1, title: 'Be safe, and take necessary precautions while meeting with sellers' },
    { id: 2, title: 'Do not enter a UPI PIN while receiving money' },
    { id: 3, title: 'Never give money in advance' },
    { id: 4, title: 'Report suspicious users' },
  ],
} as const;
