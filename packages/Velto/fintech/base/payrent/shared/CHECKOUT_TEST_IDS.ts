/** Test ids of the card pages and of the loaders before them. */
export const CHECKOUT_TEST_IDS = {
  CC_NEW_CARD_SCREEN: 'cc_new_card_screen',
  CC_SAVED_CARD_SCREEN: 'cc_saved_card_screen',
  CC_NEW_CARD_PRESSABLE: 'cc_new_card_pressable',
  POC_COMMON_PAY_BUTTON: 'poc_common_pay_button',
  CC_ADD_NEW_CARD_BUTTON: 'cc_add_new_card_button',
  CENTER_LOADER: 'center_loader',
  FULL_LOADER: 'full_loader',
  CTA: 'cta',
  INTRO_GREAT: 'checkout_intro_great',
  TOTAL_AMOUNT_CARD: 'checkout_total_amount_card',
  BENEFICIARY_NAME_CARD: 'checkout_beneficiary_name_card',
  PAYING_AT_CARD: 'checkout_paying_at_card',
  CP_FLOW_PAY_BUTTON: 'checkout_cp_flow_pay_button',
  CHECKOUT_HEADER_BACK_BUTTON: 'checkout_checkout_header_back_button',
  SAVED_CARD_DELETE_BUTTON: 'checkout_saved_card_delete_button',
  UNDER_TAKING_CHECKBOX: 'checkout_under_taking_checkbox',
} as const;
