export const DEFAULT_STRING = {
  DEFAULT_SUB_TITLE: 'Try Tavreno Premium today to find yours!',
  CUSTOM_SUB_TITLE: 'Contact them & save brokerage money',
  WITH_PREMIUM: 'with Tavreno Premium!',
  OWNER_PROPERTIES: 'owner properties in',
  WAILTING_FOR_YOU: 'are waiting for you.',
  MANY: 'Many',
  THERE: 'There!',
  HI: 'Hi',
  PG_TEXT1: "You have utilized your daily limit of Free PG's contacts! Please upgrade to view more.",
  PG_TEXT2: 'Please upgrade to view more contacts',
  HEY: 'Hey',
  ACK_NOTE: 'NOTE: DON’T GIVE ANY ADVANCE MONEY TO ANY AGENT OR OWNER',
} as const;

/** The pieces of one sentence. */
export const DEFAULT_TITLE = [
  '50K happy customers',
  ' found their dream home & paid ',
  'ZERO brokerage',
] as const;

export const TP_PG_TITLE = {
  title: '50K happy customers found their dream home & paid ZERO brokerage',
  highLightedWords: ['50K happy customers', 'ZERO brokerage'],
} as const;

/** Templates: `fillTemplate` puts the values in. */
export const TP_HEADER_HEADINGS = {
  MAIN_LANDING_TOP_TITLE:
    'Hey <name>, Get access to <owner> Zero brokerage owner properties in <locality-area> using Tavreno Premium',
  MAIN_LANDING_TOP_TITLE_GUIDED_FLOW:
    'Hey <name>, Get access to <owner> Zero brokerage owner properties in <locality-area> with our recommended plans',
  MAIN_LANDING_FALLBACK_TITLE:
    'Hey, Get access to many Zero brokerage owner properties using Tavreno Premium',
  MAIN_LANDING_FALLBACK_TITLE_GUIDED_FLOW:
    'Hey, Get access to many Zero brokerage owner properties with our recommended plans',
  MAIN_BLOCKER_TOP_TITLE: 'Hey <name> - Oh ho! 😔, your owner contact limits have been exhausted',
  SECONDARY_BLOCKER_TITLE: 'Unlock all <owner> Owner Properties in <locality-area> using Tavreno Premium',
  SECONDARY_FALLBACK: 'Unlock all zero brokerage owner properties using Tavreno Premium',
  HERE_IS_BEST_PLANS: "Here's the best plan and an exclusive offer for you!",
} as const;

export const TP_VALIDITY_TEXT = 'All plans are valid for <duration>';

export const TP_SPECIFIC_TITLE = 'Explore our <plan> pack!';

export const GST_BOTTOM_VALUES = '+<gstvalue> GST applicable';

export const VIEW_ALL_PLANS = 'View all plans';

export const ALL_PLAN_VALID = 'All plans are valid for ';

export const APPLY_COUPON = 'Apply Coupon';

export const TP_SACHET_VALIDITY_TEXT = 'This trial plan is valid for <duration>';

export const TP_RAZOR_PG_TITLE = 'Tavreno Premium for PG';

export const ML_TITLE_SOCIAL_PROOFING = '50K happy customers found their home with Tavreno Premium';

/** Where on the dashboard a non-fatal report came from. */
export const NON_FATALE_ERROR_STRINGS = {
  VELTO_DASHBOARD: 'Velto dashboard:',
  TP_DASHBOARD_HEADER: 'TPDashboardHeader',
  TP_RM_DETAILS: 'TPRMDetails',
  TP_SURPRISE: 'TPSurprise',
} as const;
