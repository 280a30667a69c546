/** What an owner’s home says of the listing in front. */
export const OWNER_HOME_CONSTANTS = {
  // How complete it is, and how many see it
  LISTING_SCORE: 'Listing score',
  LISTING_VISIBILITY: 'Visibility',
  SCORE_LEVELS: ['Low', 'Medium', 'High'],
  /** What would raise it: photos, a verification, details. */
  LISTING_SCORE_CARDS: ['Add photos', 'Verify your listing', 'Add more details'],
  UPTO: 'Up to',
  LISTING_SCORE_MODAL: 'more for your listing',
  NOTHING_TO_ADD: 'Well done! Nothing important is missing.',
  PACKAGE_BRINGS_REST: 'With a package, everybody finds your listing.',

  OWNER_SCORE: 'Make your listing more visible',
  SCORE_TASKS_TEXTS: [
    ['Photos', 'People look at homes with photos first'],
    ['Verification', 'A verified listing stands out, and is trusted'],
    ['Details', 'The more people read, the fewer ask in vain'],
  ],
  PENDING: 'Pending',
  COMPLETED: 'Completed',
  VISIBILITY: 'Visibility ',
  COUNT_TEXT: (percentage: string): string => `+${percentage}`,

  // Its package, and how long it lasts
  FREE_PLAN: 'Free',
  PKG_EXPIRY_TEXT: (date: string): string => ` Package ends on ${date}`,
  LISTING_EXPIRED_ON: (date: string): string => ` Listing Expired on ${date}`,
  EXPIRING_IN_DAYS: (days: number): string => ` Expiring in ${days} Days`,
  LISTING_EXPIRING_ON: (date: string): string => ` Expiring on ${date}`,
  OWNER_LISTINGS_MISSING: 'Your listings didn’t load',

  // What it has brought, or what would bring more
  VISIBILITY_CC: 'Visibility',
  VISIBILITY_UPGRADE: 'Upgrade',
  ASSIGN_PACKAGE_CTA: 'Use your package for this listing',
  UPGRADE_TO_GET_MORE_BUYERS: 'Upgrade to reach more people',
  ADD_DETAILS: 'Add details to get enquiries',
  LEAD_ASSURANCE_UPGRADE_NOW: 'Upgrade now',
  ENQUIRIES_COUNTED: (count: number): string => (count === 1 ? 'enquiry' : 'enquiries'),
  MATCHING_SEEKERS: (count: number, isRent: boolean): string =>
    `matching ${isRent ? 'tenant' : 'buyer'}${count === 1 ? '' : 's'}`,

  /** In which language our team calls. */
  ownerConstants: {
    SELECT: 'Select',
    PREFERRED_LANGUAGE: 'preferred language',
    FOR_CALLBACK: 'for callback',
    WHAT_FOR: 'Our team calls you in this language when there is news about your listing.',
    CHOOSE_LANGUAGE: 'Which language do you prefer?',
  },
} as const;
