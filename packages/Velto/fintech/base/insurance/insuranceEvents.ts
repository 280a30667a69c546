// The words of the protections in analytics. Reports are built on the values, so a value never changes.

export const EC = {
  INSURANCE_CTA: 'insurance_cta',
  INSURANCE_CHECKBOX: 'insurance_checkbox',
  INSURANCE_DROP_OFF_POPUP: 'insurance_drop_off_popup',
  INSURANCE_SHEET: 'insurance_sheet',
  INSURANCE_PAYMENT: 'insurance_payment',
  INSURANCE_PAY_CTA: 'insurance_pay_cta',
  INSURANCE_DETAIL_PAGE: 'insurance_detail_page',
  INSURANCE_LANDING_PAGE: 'insurance_landing_page',
  NEW_CARD_FLOW: 'new_card_flow',
} as const;

export const EA = {
  CLICK: 'click',
  CLICKED: 'clicked',
  OPEN: 'open',
  OPENED: 'opened',
  CLOSED: 'closed',
  SUCCESS: 'success',
  FAILURE: 'failure',
  AUTO_RENEW_CLICKED: 'auto_renew_clicked',
  FAQ_EXPANDED: 'faq_expanded',
  CHECKED: 'checked',
  UNCHECKED: 'unchecked',
  DISABLE_CLICKED: 'disable_clicked',
  KEEP_CLICKED: 'keep_clicked',
  // Of the break-up on a card page, and on the page of a payment that is edited
  CF_MODAL_INSURANCE_ADDED: 'cf_modal_insurance_added',
  CF_MODAL_INSURANCE_REMOVED: 'cf_modal_insurance_removed',
  INSURANCE_ADD: 'insurance_add',
  INSURANCE_REMOVE: 'insurance_remove',
} as const;

export const EL = {
  RENT_PROTECT: 'rent_protect',
  CYBER_SAFE: 'cyber_safe',
  POC_ONE_CLICK: 'poc_one_click',
  SUBSCRIBE: 'subscribe',
  NOT_SUBSCRIBE: 'not_subscribe',
  POC_HOME_PAGE: 'poc_home_page',
  FENDLOW_FORM: 'fendlow_form',
  INSURANCE_LANDING_PAGE: 'insurance_landing_page',
  RENEW: 'renew',
} as const;
