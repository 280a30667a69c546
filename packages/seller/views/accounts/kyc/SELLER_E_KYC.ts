/** What the pages about a seller's verification say. */
export const SELLER_E_KYC = {
  WARNING_HEADER: 'Your listings wait for you',
  Warning_SUB_HEADER: 'Show us who you are, and everybody can see them.',
  BENEFITS_FOR_VERIFICATION: 'What you get for it',
  BUSINESS: 'Buyers and tenants trust you from the start',
  INCREASE_BUSSINESS: 'More of them write to you',
  VERIFY_WITH_AADHAAR: 'Verify yourself with Aadhaar',
  GAIN_BUYER: 'Buyers and tenants prefer sellers whom we know.',
  VERIFY_NOW: 'Verify now',
  DO_IT_LATER: 'Do it later',
  TRY_AGAIN: 'Try again',
  GO_BACK: 'Go back',

  // Two texts of three pieces each. The one in the middle stands out.
  TAVRENO_COM: 'Tavreno',
  DOES_NOT: 'does not',
  AADHAR_DETAILS: 'keep your Aadhaar details',
  YOUR_LISTING_WILL: 'Your listings will',
  NOT_BE_VISIBLE: 'not be visible',
  FAIL_WARNING: 'to buyers and tenants until you are verified.',

  VERIFIACTION_FAIL: 'You aren’t verified yet',
  VERIFIACTION_SUCC: 'You are verified',
  THANK_YOU: 'Thank you. Buyers and tenants will see it.',

  /** Who asks about a verification that belongs to a new listing. */
  UPLOAD_LISTING: 'upload_listing',
} as const;
