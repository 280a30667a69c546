/** What a thread says by itself. */
export const THREAD_TEXTS = {
  SEND_HI_MESSAGE: 'Say hi with a sticker',
  PROPERTY_SOLD_MSG_TO_SELLER: 'You’ve marked this home as sold.',
  /** Stands under an answer that nobody has typed. */
  AUTOMATED: 'Sent automatically by Tavreno',
} as const;

/** What stands in the inbox for a message without words, on the phones of both sides. */
export const WORDLESS = { PHOTO: 'Photo', STICKER: 'Sticker' } as const;

/** … and in the push that tells of it. */
export const WORDLESS_PUSHES = { PHOTO: 'Sent you a photo', STICKER: 'Sent you a sticker' } as const;

/** What a press answers. */
export const QUICK_REPLIES = {
  seller: ['Yes, it’s available', 'When would you like to see it?', 'The price is negotiable'],
  buyer: ['Is it still available?', 'Can I see it this weekend?', 'Is the price negotiable?'],
} as const;
