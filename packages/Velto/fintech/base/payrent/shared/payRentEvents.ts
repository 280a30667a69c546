/*
 * Names what is tracked, in three tables that are used together: trackEvent takes a category from
 * EC, then an action from EA, and may take a label from EL among its details, as
 * SelfTransferPrompt does. Two of the categories come from the shared RENT_PAY_EVENT_CATEGORIES,
 * so a change there reaches the events sent from here.
 */
import { RENT_PAY_EVENT_CATEGORIES } from '@tavreno/common/frame/analytics/RENT_PAY_EVENT_CATEGORIES';

// The words of paying rent in analytics. Reports are built on the values, so a value never changes.

export const EC = {
  POC_SUCESS: 'poc_success',
  POC_TRAN_SUCCESS: 'poc_transaction_success',
  TRANSACTION_SUCCESS_PAGE: RENT_PAY_EVENT_CATEGORIES.RENT_PAY_TRANSCATION_SUCCESS_EVENT_CATEGORY,
  POC_HOME_PAGE: RENT_PAY_EVENT_CATEGORIES.RENT_PAY_HOME_PAGE_EVENT_CATEGORY,
  POC_PROFILE: 'poc_profile',
  POC_FLOW: 'poc_flow',
  POC_EDIT_FLOW: 'poc_edit_flow',
  PAY_NEW_FLOW: 'pay_new_flow',
  RU_FLOW: 'returning_user_flow',
  B_FLOW: 'b_flow',
  CC_FLOW: 'custom_checkout_flow',
  PAN_FLOW: 'pan_flow',
  DOCUMENT_UPLOAD_FLOW: 'document_upload_flow',
  REFERRAL_DISCOUNT_BANNER: 'referral_discount_banner',
  AMOUNT_SCREEN: 'amount_screen',
  ACCOUNT_SCREEN: 'account_screen',
  SELF_TRANSFER_PROMPT: 'self_transfer_prompt',
} as const;

/**
 * A key may differ from what is sent: SUCCESS_RP sends 'success_rent_protect', and
 * RENT_PROTECT_MORE_DET_CTA sends 'rent_protect_more_details_cta'. To find the code behind an
 * event, look up its value here first. OPEN and OPENED are two events, as are CLICKED and the
 * longer names that end in it, so putting one for the other splits a count.
 */
export const EA = {
  // A payment went through, of a new or a returning payer: by the app's count, and by the back end's
  NEW: 'new',
  REPEAT: 'repeat',
  USER_NEW_V2: 'user_new_v2',
  USER_REPEAT_V2: 'user_repeat_v2',
  USER_NEW_BE: 'user_new_be',
  USER_REPEAT_BE: 'user_repeat_be',
  SUCCESS_RP: 'success_rent_protect',
  SUCCESS_INSURANCE: 'success_insurance',

  OPEN: 'open',
  OPENED: 'opened',
  OPENED_ALL: 'opened_all',
  SEEN: 'seen',
  CLICKED: 'clicked',
  BLOCKED: 'blocked',
  ERROR_SEEN: 'error_seen',
  PA_DIALOG_SEEN: 'pa_dialog_seen',
  VERIFY_CLICKED: 'verify_clicked',
  RETRY_CLICKED: 'retry_clicked',
  LOGOUT_CLICKED: 'logout_clicked',
  ADD_PAYEE_CLICK: 'add_payee_click',
  CONTINUE_PAYMENT_CTA_CLICKED: 'continue_payment_cta_clicked',
  TOTAL_PAY_CLICKED: 'total_pay_clicked',
  PAYMENT_DETAILS: 'payment_details',
  PAYMENT_DETAILS_CLICKED: 'payment_details_clicked',
  AMOUNT_OFF_ELIGIBILITY: 'amount_off_eligibility',

  // Add-ons, wallet and coupons
  RENT_PROTECT_MORE_DET_CTA: 'rent_protect_more_details_cta',
  PLUS_CARD_CHECKED: 'plus_card_checked',
  PLUS_CARD_UNCHECKED: 'plus_card_unchecked',
  PLUS_KNOW_MORE_CLICKED: 'plus_know_more_clicked',
  DURUVOZIVO_ADDED: 'duruvo_zivo_added',
  DURUVOZIVO_REMOVED: 'duruvo_zivo_removed',
  CF_MODAL_DURUVOZIVO_ADDED: 'cf_modal_duruvo_zivo_added',
  CF_MODAL_DURUVOZIVO_REMOVED: 'cf_modal_duruvo_zivo_removed',
  ADD_ON_ADDED: 'add_on_added',
  ADD_ON_REMOVED: 'add_on_removed',
  WALLET_CHECKED: 'wallet_checked',
  WALLET_UNCHECKED: 'wallet_unchecked',
  COUPON_SEE: 'coupon_see',
  COUPON_CLICKED: 'coupon_clicked',
} as const;

/**
 * The covers come in pairs, so that going without one is told as plainly as having it.
 * SelfTransferPrompt sends the last two as the type of a click.
 */
export const EL = {
  WITH_RENT_PROTECT_COVER: 'with_rent_protect_cover',
  WITHOUT_RENT_PROTECT_COVER: 'without_rent_protect_cover',
  WITH_CYBER_PROTECT_COVER: 'with_cyber_protect_cover',
  WITHOUT_CYBER_PROTECT_COVER: 'without_cyber_protect_cover',
  NEW_PAYMENT: 'new_payment',
  EDIT_DETAILS: 'edit_details',
} as const;
