/** What the page with an owner’s packages says. */
export const SHOP_TEXTS = {
  TITLE: 'Packages',
  UPGRADE_TO_BUYERS: 'Upgrade to contact buyers',
  FOR_SELL: 'For Sell',
  FOR_LEASE: 'For Lease',
  FOR_RENT: 'For Rent',
  FOR_PG: 'For PG',
  VIEW_PACKAGES: 'View packages',
  NO_PACKAGES: 'No packages here yet',
  NO_PACKAGES_TEXT: 'There may be some for another kind of property.',
  NOT_LOADED: 'The packages didn’t load',
  NOT_LOADED_TEXT: 'Check your connection and try again.',
  // A function among plain strings, because one word depends on the listing: true gives "…to
  // contact tenants who look for a home like yours", false gives "buyers".
  MATCHING_BUYERS_TOAST: (isRent: boolean): string =>
    `Choose a package to contact ${isRent ? 'tenants' : 'buyers'} who look for a home like yours`,
  // The same switch of words as above, but without mention of a home.
  MORE_LEADS_TOAST: (isRent: boolean): string =>
    `Choose a package to contact more ${isRent ? 'tenants' : 'buyers'}`,

  // For guests
  LOGIN: 'Login',
  POST_PROPERTY: '+ Post property',
  SELL_RENT_PROPERTY: 'Sell or rent your property faster',
  PLATFORM_FOR_SELL_RENT: 'More people see it, and you talk to them yourself',
  EXPLORE_OWNER_PLAN: 'Explore packages',
  GET_TENX_LEADS_HEADING: 'Get up to 10x more enquiries',
  SEEKERS: ['Every month ', 'millions of people', ' look here for the right home'],
  VERIFIED_SEEKERS: 'Verified seekers',
  BRING_BUYERS_RENTERS_TO_YOU: 'We bring buyers and tenants to you, with numbers that are checked',
  MAXIMUM_VISIBILITY: 'Seen by most',
  SHOWCASE_PROPERTY: 'Your home stands above others',
  SMART_TOOLS: 'Smart tools',
  SMART_EASY_TOOLS: 'You see who is interested, and how much',

  // What packages are good for
  HOW_IT_WORKS: 'How it works',
  STEPS: [
    { title: 'Choose a package', text: 'Each lasts for a number of days. It ends by itself.' },
    { title: 'We show your listing to more people', text: 'It moves up in the results on the same day.' },
    { title: 'Talk to those who are interested', text: 'You get their numbers, and they get yours.' },
  ],
  BENEFIT: 'WHY A PACKAGE',
  BENEFIT_SUB_TEXT: 'What owners get out of it',
  FAQ: 'FAQS',
  FAQ_SUB_TEXT: 'What others have asked before',
  READ_TNC: 'Read terms and conditions',
  TNC: 'Terms and conditions',
} as const;

/**
 * The ids run from 1 to 4 without a repeat, and a further question needs one of its own. The
 * answers repeat in other words what TERMS says, such as one listing for each package and days
 * that run on after a listing is taken off, so a change of either has to be made in both.
 */
export const OwnerPackagesFAQs = [
  {
    id: 1,
    question: 'When does my package begin?',
    answer: 'As soon as it is on a listing that is live. It may take a few minutes until you see it.',
  },
  {
    id: 2,
    question: 'Can I buy a package before I post my property?',
    answer: 'Yes. It waits among your orders until you put it on a listing.',
  },
  {
    id: 3,
    question: 'Can I move a package to another listing?',
    answer: 'Not once it has begun. Each package is for one listing.',
  },
  {
    id: 4,
    question: 'What if I find somebody before it ends?',
    answer: 'Then take your listing off. The days that are left can’t be paid back.',
  },
] as const;

/**
 * These open each of the three lists below, so a change here reaches homes, commercial listings
 * and PGs at once. The sentences are used as keys when they are drawn: a list must not add one
 * that is already here.
 */
const TERMS = [
  'A package is for one listing, and begins when it is put on it.',
  'It ends after the days that are named with it, also when the listing was taken off meanwhile.',
  'How many people get in touch depends on the property, its price and its place.',
];

/**
 * For homes to sell or to rent: termsOf falls back to it when neither of the other two applies.
 */
export const termsAndConditionData: readonly string[] = [
  ...TERMS,
  'Only one discount code holds for an order. Discounts hold for homes only.',
];
/**
 * This is wording only. Whether discounts are shown is decided by hideDiscountBanners, so the two
 * have to agree.
 */
export const termsAndConditionCommData: readonly string[] = [
  ...TERMS,
  'Packages for commercial listings are sold without discounts.',
];
/**
 * Reached only for a shelf that isn't commercial, since PG is a service among the homes.
 */
export const termsAndConditionPGData: readonly string[] = [
  ...TERMS,
  'A package for a PG holds for all rooms of that PG. It is sold without discounts.',
];
