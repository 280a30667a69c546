import { RENT_PAY_EVENT_CATEGORIES } from '@tavreno/common/frame/analytics/RENT_PAY_EVENT_CATEGORIES';

/** How a payment ended, in the words of analytics: reports are built on them. */
export const outcomeEvents = {
  // Categories
  TRANSACTION_SUCCESS: 'transaction_success',
  POC_SUBSCRIPTION_SUCCESS_PAGE: 'poc_subscription_success_page',
  NETWORK_LOST: RENT_PAY_EVENT_CATEGORIES.RENT_PAY_NETWORK_LOST_EVENT_CATEGORY,
  STATUS_POPUP: RENT_PAY_EVENT_CATEGORIES.RENT_PAY_TRANSCATION_STATUS_POPUP_CATEGORY,
  CUSTOM_MESSAGE: RENT_PAY_EVENT_CATEGORIES.PAY_RENT_ERROR_MESSAGE,
  PENDING_SCREEN: 'pending_screen',
  FAILURE_SCREEN: 'failure_screen',
  ANRY_SCREEN: 'anry_screen',
  POC_RATING: 'poc_rating',

  // Of the success page
  SAVED_CARD: 'saved_card',
  PAYMENT_SUCCESS: 'payment_success',
  OVERALL: 'overall',
  COIN_CARD_SEEN: 'coin_card_seen',
  SUBS_CONGRATS: 'subs_congrats',
  REPEAT_SELFPAY: 'repeat_selfpay',
  NEW_SELFPAY: 'new_selfpay',
  PSP_TRUE: 'psp_true',
  PSP_FALSE: 'psp_false',
  REF_CARD_SEEN: 'ref_card_seen',
  TILE_CLICKED: 'psp_tile_clicked',

  // Of the message about a payment that didn't succeed
  OPENED: 'opened',
  POPUP_SEEN: 'popup_seen',
  PENDING_SEEN: 'pending_payment_status_popup_seen',
  FAILURE_SEEN: 'payment_failure_popup_seen',
  SUPPORT_SECTION: 'support_section',
  PENDING_SUPPORT_CLICKED: 'pending_payment_status_support_section_clicked',
  FAILURE_SUPPORT_CLICKED: 'payment_failure_popup_support_section_clicked',
  CONTACT_SUPPORT_CLICKED: 'contact_support_clicked',
  GET_SUPPORT_CLICKED: 'get_support_clicked',
  GO_HOME_CLICKED: 'go_to_home_clicked',
  CROSS_CLICKED: 'cross_clicked',
} as const;
