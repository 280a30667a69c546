/**
 * Holds the test ids of the code box screen and the box in it, built from one prefix.
 */
const PREFIX = 'referral_test_id_';

export const REFERRAL_TEST_IDS = {
  REFERRAL_HEADER_TEXT: `${PREFIX}referral_header_text`,
  REFERRAL_CODE_BOX: `${PREFIX}referral_code_box`,
  REFERRAL_DRAG_DOWN_VIEW: `${PREFIX}referral_drag_down_view`,
  REFERRAL_FAQ_BOTTOM_SHEET: `${PREFIX}referral_faq_bottom_sheet`,
  REFERRAL_LINES: `${PREFIX}referral_lines`,
  CROSS_CTA: `${PREFIX}cross_cta`,
} as const;
