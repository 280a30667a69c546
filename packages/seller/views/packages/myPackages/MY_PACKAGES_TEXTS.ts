/** What the page of bought packages says. */
export const MY_PACKAGES_TEXTS = {
  TITLE: 'My packages',
  ACTIVE: 'Active',
  UPCOMING: 'Upcoming',
  EXPIRED: 'Expired',
  ACTIVE_PRODUCTS_TITLE: 'Running now',
  UPCOMING_PRODUCTS_TITLE: 'Still to begin',
  EXPIRED_PRODUCTS_TITLE: 'Over',

  NO_ACTIVE: 'No package is running',
  NO_ACTIVE_TEXT: 'With one, more people see your listings.',
  NO_UPCOMING: 'Nothing is still to begin',
  NO_UPCOMING_TEXT: 'A package that you renew in time waits here.',
  NO_EXPIRED: 'No package has ended yet',
  NO_EXPIRED_TEXT: 'You can renew them here once they have.',
  SEE_PACKAGES: 'See what you can buy',
  FAILED: 'Your packages didn’t load',

  START_DATE: 'Starts on',
  END_DATE: 'Ends on',
  LIVE: 'Live',
  LISTING_CAPS: 'Listings you can have',
  COUNTS_IN: 'Counts in',
  PROJECT: 'Project',

  DC_VIDEO_SHOOT_SHORTS: 'Shorts filmed by us',
  IMAGE_BASED_SHORTS: 'Shorts made of photos',
  AVAILABLE: 'Available',
  IN_PROGRESS_UPPER: 'In progress',
  CREATED: 'Created',

  PINNINGS: 'New projects first',
  PINNINGS_USED: 'Pinnings in use',
  VIEW_PINNINGS: 'See your pinnings',
  RENEW: 'Renew',
} as const;
