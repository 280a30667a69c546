/** The words of an owner’s enquiries, and of buyers whom their home may suit. */
export const OWNER_LEAD_CONSTANTS = {
  // As the back end has them
  RESALE: 'RESALE',
  TAVRENO_CREDITS: 'TAVRENO_CREDITS',
  /** An owner has unblocked as many leads as their package allows. */
  LEAD_CAP_REACHED: 'LEAD_CAP_REACHED',

  // Where the way to the packages began
  LEAD_ASSURANCE_BANNER: 'lead_assurance_banner',
  LEADS_BLUR_CTA: 'leads_blur_cta',
  MATCHING_BUYERS_OFFER: 'matching_buyers_offer',
  POTENTIAL_BUYERS_CARD: 'potential_buyers_card',

  // The listing in front
  ENQUIRIES_FOR: 'Enquiries for',
  COUNT_LISTING: (count: number): string => `${count} ${count === 1 ? 'listing' : 'listings'}`,
  LEAD_TABS: ['All', 'Matching', 'Bonus'],

  // A lead
  REQUIREMENTS: 'Looks for',
  TAVRENO_PREMIUM: 'Tavreno Premium',
  UNBLOCK_CAP_TITLE: 'You have unblocked all that you can',
  SEE_PACKAGES: 'See packages',

  // Buyers on the home
  ENQUIRIES_ON_LISTINGS: 'They look for a home like yours',
  TOTAL_ENQUIRIES_ON_LISTINGS: (count: number): string => `${count} people look for a home like yours`,
  /** How somebody was found who hasn’t asked about this home. */
  LEAD_TYPE_CHURN: 'churn',
  MATCHING_BUYERS: (isRent: boolean): string => (isRent ? 'Matching tenant' : 'Matching buyer'),
  CONTACTED_SIMMILIAR_PROP: 'Has contacted owners of homes like yours',
  MATCHING_BUYERS_TITLE: 'Your home may suit them',
  POTENTIAL_LEAD_BUTTON_TEXT: 'View all',

  // Packages that bring more enquiries
  WANT_SELL_FASTER: 'Want a deal sooner?',
  STAND_OUT_WITH_OWNER_PACKAGES: 'Stand out with a package',
  UPGRADE_NOW_CTA: 'Upgrade now',
  CURRENT_PLAN: 'Your package:',
  ENQUIRIES_UPSELL_MSG2: 'With Assist, somebody from our team answers your enquiries for you',
  ENQUIRIES_UPSELL_CTA: 'Get Assist',
  VIEW_ALL_LEADS: 'Reach everybody who asks',
  LEAD_TEXT2: 'Some who asked about your listing are blocked. A package brings you their numbers.',
  UPGRADE_CTA2: 'See packages',

  // Until a home is sold
  NO_ENQ_FOUND_TRY_MEANW: 'No buyers yet. What about tenants meanwhile?',
  RENT_UR_PROP_UNTIL_SELL: 'Let it until it’s sold',
  RENT_UR_PROP_UNTIL_SELL_DESC: 'It earns a rent, and buyers still find it.',
  MAKE_AVAILBLE_FOR_RENT: 'Offer it for rent, too',

  // Those who sell packages
  CONTACT_SALES: 'Talk to our sales team',
  CALL_US: 'Call us',
  EMAIL_US: 'Write to us',
} as const;
