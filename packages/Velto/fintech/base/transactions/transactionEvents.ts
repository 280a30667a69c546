// The words of the payment history in analytics. Reports are built on the values, so a value never changes.

export const EC = {
  MY_TRANSACTIONS_PAGE: 'my_transactions_page',
  INSURANCE_PAYMENT: 'insurance_payment',
  CANCEL_POLICY: 'cancel_policy',
} as const;

export const EA = {
  OPENED: 'opened',
  CARD_COLLAPSED: 'card_collapsed',
  TM_SUPPORT_CLICKED: 'tenantm_contact_support_cta_clicked',
  DOWN_CLICKED: 'download_clicked',
  CANCELLATION: 'cancellation',
  CONFIRMATION_SEEN: 'confirmation_seen',
  CANCEL_CLICKED: 'cancel_clicked',
  CANCEL_CONFIRMED: 'cancel_confirmed',
} as const;

export const EL = { MTP: 'mtp' } as const;

export const POLICY_TYPE = { YEARLY: 'yearly', MONTHLY: 'monthly' } as const;
