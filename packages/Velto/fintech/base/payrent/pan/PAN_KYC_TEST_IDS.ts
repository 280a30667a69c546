/**
 * Test ids for the views, the input and the buttons of the PAN sheet; `as const` keeps the literal
 * types and makes the entries read-only to the compiler.
 */
export const PAN_KYC_TEST_IDS = {
  PAN_CARD_PENDING_MODAL: 'pan_card_pending_modal',
  PAN_CARD_SUCCESS_MODAL: 'pan_card_success_modal',
  PAN_CARD_FAILURE_MODAL: 'pan_card_failure_modal',
  PAN_CARD_CTA: 'pan_card_cta',
  PAN_CARD_VERIFY_MODAL: 'pan_card_verify_modal',
  PAN_INPUT_FIELD: 'pan_input_field',
  PAN_CARD_CTA_FAILURE: 'pan_card_cta_failure',
  PAN_CARD_CTA_SUCCESS: 'pan_card_cta_success',
  PAN_CARD_CTA_VERIFYING: 'pan_card_cta_verifying',
  PAN_CARD_CTA_TRY_AGAIN: 'pan_card_cta_try_again',
  PAN_CARD_CTA_VERIFY: 'pan_card_cta_verify',
} as const;
