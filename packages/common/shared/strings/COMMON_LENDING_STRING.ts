/**
 * Texts for instant loan offers, with a line for when there are none.
 */
export const COMMON_LENDING_STRING = {
  TITLE: 'Instant Loans',
  SUBTITLE: 'Choose from the offers of our lending partners',
  APPLY_NOW: 'Apply Now',
  NO_OFFERS: 'No loan offers available right now',
} as const;
