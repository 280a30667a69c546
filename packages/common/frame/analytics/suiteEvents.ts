// The suite's words in analytics. Reports are built on the values, so a value never changes.

export const EC = {
  LOGIN: 'login',
  POC_LOGIN: 'poc_login',
  LENDING_REDIRECTION: 'lending_redirection',
  QUICK_CASH_HOOK: 'quick_cash_hook',
  TP_NEW_VISIBILITY_HOOK: 'tp_new_visibility_hook',
  VELTO_LANDING_PAGE: 'velto_landing_page',
  RADIUS_FILTERS: 'radius_filters',
} as const;

/**
 * The news and calculator words in `events.ts` have an `EA` as well, and the same key can differ:
 * `SECTION_SEEN` is 'section_seen' here and 'seen' there. Importing from the wrong file compiles,
 * but sends another value.
 */
export const EA = {
  SIGN_IN_SUCCESS: 'sign_in_success',
  LOGIN_FAIL: 'login_fail',
  CTA_CLICK: 'cta_click',
  SEEN: 'seen',
  SECTION_SEEN: 'section_seen',
  CLICKED: 'clicked',
  POC_SPOTLIGHT_SEEN: 'poc_spotlight_seen',
  POC_SPOTLIGHT_CLICKED: 'poc_spotlight_clicked',
  OTP_SCREEN_RESEND_CLICKED: 'otp_screen_resend_clicked',
  PASSWORD_SUBMITTED: 'password_submitted',
  APPLIED_FILTERS: 'applied_filters',
} as const;

/**
 * `EL` too exists in both files, but with no key in common, so a wrong import shows up as a type
 * error as soon as a key is used.
 */
export const EL = {
  SIGNED_IN_MEDIUM: 'signed_in_medium',
  PHONE: 'phone',
  SAVED_SEARCH_LOGIN: 'saved_search_login',
  PRODUCT: 'product',
  OTHERS: 'others',
  BOTTOM_NAV_BAR: 'bottom_nav_bar',
  ONBOARDING_SCREEN: 'onboarding_screen',
  PROFILE_PAGE: 'profile_page',
  DIRECT_LINK: 'direct_link',
} as const;

/** Answers in labels. */
export const EL_VALUES = {
  YES: 'yes',
  NO: 'no',
  NEW: 'new',
  REPEAT: 'repeat',
  PRIORITY_ADDON: 'priority_addon',
} as const;
