/** Read as one line, with the middle word in a heavier weight. */
export const VERIFIED_FILTER = {
  VIEW: 'View ',
  VERIFIED: 'Verified',
  PROPERTIES_ONLY: ' properties only',
} as const;

/**
 * The first two are halves of one question, with room between them for the term being explained.
 * Their inner spaces are part of the text, so trimming them would run the words together.
 */
export const VERIFIED_INFO_TEXTS = {
  WHAT_DOES: 'What does ',
  ON_TAVRENO: ' on Tavreno mean?',
  DISCLAIMER:
    'Disclaimer: You are advised to get the following details verified independently, Price, Documents, Ownership and Area.',
} as const;

/**
 * Keys are distinct and follow the order of the entries.
 */
export const VERIFIED_INFO_CONTENT = [
  {
    key: 0,
    label: 'Location',
    content: 'The property exists at the locality & society mentioned.',
  },
  {
    key: 1,
    label: 'Seller & property details',
    content: 'The details provided about the seller & the property type are correct.',
  },
  {
    key: 2,
    label: 'Real photos',
    content: 'Property’s photos which are uploaded are genuine.',
  },
] as const;
