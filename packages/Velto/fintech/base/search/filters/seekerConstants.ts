/**
 * Fixed words for feedback, and the ids of the cities where a contact is a call; nothing here
 * computes anything. `as const` keeps each text as its own literal type, so a type made from these
 * objects accepts only the listed texts. In the source map several screens share one value: both
 * galleries, the details page and the floor plan send `pdp_app`, so that source alone doesn't tell
 * which of them was open.
 */
export const FEEDBACK_SLUGS = {
  NPS_RATING: 'nps_rating',
  FEEDBACK_CONTACTED_PROPERTY: 'feedback_contacted_property',
  PDP_FEEDBACK_FORM: 'home_page_feedback_form',
  SELLER_FEEDBACK_REPORT: 'seller_feedback_report',
  SELLER_REPORT_COUNT: 'seller_report_count',
  SELLER_BULK_REPORT_COUNT: 'seller_bulk_report_count',
  COMMON_FEEDBACK_FORM: 'common_feedback_form',
  PDP_PAGE_REPORT_FORM: 'pdp_page_report_form',
  THUMBS_UP_FORM: 'thumbs_up_form',
  TAVRENO_CHAT_FEEDBACK_FORM: 'tavreno_chat_feedback_form',
  PDP_ADVANCE_REPORT_FORM: 'pdp_page_advance_report_form',
} as const;

/** What is sent with the feedback of each screen. */
export const FEEDBACK_SOURCE_MAP = {
  profile: 'saved_app',
  vertical_gallery: 'pdp_app',
  zoomable_gallery: 'pdp_app',
  details_page: 'pdp_app',
  floor_plan: 'pdp_app',
  serp: 'srp_app',
  deals: 'home_app',
  homepage_rating: 'home_app',
  pending_action: 'home_app',
  crf_app: 'crf_app',
  moe_notifications: 'push_app',
  reports: 'report_app',
  snackbar_app_1: 'snackbar_app_1',
  snackbar_app_2: 'snackbar_app_2',
  snackbar_app_3: 'snackbar_app_3',
  carousel_app: 'carousel_app',
  contacted_property_card: 'contacted_property_card',
  home_page_report: 'home_page_report',
  post_call: 'call_button_app',
  chat_app: 'chat_app',
  report_fraud_page: 'report_fraud_page',
  seller_leads_page: 'seller_leads_page',
  thanks_app: 'thanks_app',
} as const;

/**
 * The spaces belong to the pieces: `WITH` ends in one and `IN` has one on both sides, so trimming
 * them would run joined words together. `HOW_WAS_YOUR_EXPERIENCE_WITH` ends without one.
 */
export const FEEDBACKTRAY = {
  HOW_WAS_YOUR_EXPERIENCE_WITH: 'How was your experience with',
  HOW_WAS_YOUR_EXPERIENCE: 'How was your experience',
  WITH: 'with ',
  IN: ' in ',
  TRIPLE_DOT: '...',
  DEFAULT: 'default',
  VARIANT_A: 'variantA',
  VARIANT_B: 'variantB',
} as const;

/** The cities where a contact is a call. */
export const DIRECT_CALL_CITIES: readonly string[] = [
  '747be13fe47cb8ae14c3',
  'a1a521fb5347ca015fe7',
  'dc69188259ba46b9d742',
  '1ca99c33e3d8b987ccf1',
];
