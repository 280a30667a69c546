/**
 * Holds the words of the referral form and its thanks; SEND also serves the banner when its
 * content has no cta.
 */
export const REFERRAL_TEXTS = {
  TITLE: 'Recommend us to a friend',
  TEXT: 'Does a friend want to sell or let a home? We call them, and help them to post it.',
  NAME: 'Your friend’s name',
  NAME_ERROR: 'Enter a name',
  PHONE: 'Their phone number',
  PHONE_ERROR: 'Enter a number with ten digits',
  SEND: 'Recommend',
  THANKS: 'Thank you!',
  WHAT_FOLLOWS: 'We call your friend soon.',
} as const;
