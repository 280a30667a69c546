/**
 * Supplies the wording of the offers on an owner's home, as fixed strings and as functions for
 * texts that depend on a discount, price, name or listing. Texts that name the other party share
 * one helper, so a let home speaks of tenants and a sold one of buyers throughout. Values are
 * inserted as given, so callers format prices, discounts and dates beforehand.
 */
const buyersOf = (isRent: boolean): string => (isRent ? 'tenants' : 'buyers');

/** What an owner’s home says of packages, add-ons and discounts. */
export const HOME_OFFER_TEXTS = {
  // Less for who stays
  RENEWAL_TITLE: (discount: string): string => `${discount} off your renewal`,
  // An empty end drops the date and the dot with it, leaving the home alone.
  RENEWAL_TEXT: (home: string, end: string): string => (end ? `Ends on ${end} · ${home}` : home),
  RENEW: 'Renew',
  // The discount comes with its own sign: '10%' and 'Premium' give '10% off Premium'.
  UPGRADE_TITLE: (discount: string, name: string): string => `${discount} off ${name}`,
  UPGRADE_TEXT: (home: string): string => `For ${home}`,
  UPGRADE: 'Upgrade',
  VOUCHER_TITLE: (discount: string): string => `${discount} off all packages`,
  SEE_PACKAGES: 'See packages',
  SEE_MORE: 'See more',

  // For who still waits for an answer
  STRUGGLING_SHOW: 'No time to show your home?',
  UNLOCK_ASSIST_PLUS: 'Our expert meets the visitors for you',
  STRUGGLING_SHOW_GAURANTEED: 'Still looking for somebody?',
  SUCCESS_OR_MONEY: 'We find them, or you get your money back',
  TNC_APPLY_TEXT: '*T&C apply',
  ASSIST_PLUS_TEXT: 'Assist +',
  GAURANTEED_TEXT: 'Guarantee',
  UPGARDE_TO_PCKG: (name: string): string => `Upgrade to ${name}`,

  RECOMMENDATION_SUB_TEXT: 'So many packages?',
  BANNER_TEXT: 'A few questions, and you know which one suits you',
  FIND_MY_PLAN: 'Find my plan',

  // What can be bought for a listing besides its package
  ADD_ONS_TITLE: 'Get more out of your listing',
  BOOST_YOUR_LISTING: 'Boost your listing',
  // For a let home this reads 'Matching tenants', otherwise 'Matching buyers'.
  MATCHING_BUYERS_TITLE: (isRent: boolean): string => `Matching ${buyersOf(isRent)}`,
  PROPERTY_PS: 'Professional photos',
  AM_BANNER_TEXT: (isRent: boolean): string => `Reach more ${buyersOf(isRent)}`,
  GET_PROPERTY_INSIGHT_REPORT: 'Property insight report',
  // The price needs its currency sign already in it, as none is added here.
  ADD_FOR_PRICE: (price: string): string => `Add for ${price}`,
  GET_FOR_PRICE: (price: string): string => `Get for ${price}`,

  // A listing without a package, beside one with it
  COMPARISON_TITLE: 'What a package adds',
  COMPARISON_FREE: 'Now',
  SEEN_BY: (isRent: boolean): string => `Seen by ${buyersOf(isRent)}`,
  COMPARISON_ROWS: [
    ['Place in the results', 'Below packages', 'Above free listings'],
    ['Enquiries', 'A few', 'As many as come'],
  ],

  // Somebody calls
  STILL_CONFUSED: 'Not sure yet?',
  TALK_TO_AN_EXPERT: 'Talk to an expert',
  EXPERT_FAILED: 'That didn’t work.',
  TRY_AGAIN: 'Try again',
  CALLBACK_REQUEST_SUCCESS_MSG: 'An expert calls you soon',
  CALLBACK_REQUEST_SUCCESS_TEXT: 'They know what packages bring, and answer your questions.',
  CONTINUE_TO_DASHBOARD_TEXT: 'Continue to your home',
} as const;
