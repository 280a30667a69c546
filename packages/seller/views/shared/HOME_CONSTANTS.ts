/** What stands above the cards of a seller’s home, and what opens on it by itself. */
export const HOME_CONSTANTS = {
  HOME_SEARCH: 'Search for a home',

  PG_PACKAGE_TEXT: 'Fill your PG faster',
  PG_PACKAGE_LAUNCH: 'New: packages for PGs',
  PG_PACKAGE_PRICE: (price: string): string => `from ${price}`,
  PG_PACKAGE_UPGRADE: 'Upgrade',

  /** Of the settings for the card that an Android phone shows over a call. */
  SETTINGS: 'Settings',
  CALLER_CARD_TITLE: 'Know who is calling',
  CALLER_CARD_TEXT:
    'When somebody calls about one of your listings, your phone can show who it is and what they look for.',
  CALLER_CARD_ALLOW: 'Allow',
  CALLER_CARD_LATER: 'Not now',
  CALLER_CARD_ON: 'Your phone shows who calls about your listings.',
  ALLOW_PERMISSION_TEXT: 'It needs to see calls, and to draw over other apps.',
} as const;
