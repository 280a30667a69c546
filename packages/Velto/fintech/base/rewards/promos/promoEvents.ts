// The words of the promotions in analytics. Reports are built on the values, so a value never changes.

export const EA = {
  INSURANCE_SEEN: 'insurance_seen',
  INSURANCE_CLICKED: 'insurance_clicked',
  NEW_SUBSCRIPTION_CTA: 'new_subscription_cta',
  RENEW_CLICKED: 'renew_clicked',
  RENEW_ADVANCE_CLICKED: 'renew_advance_clicked',
} as const;
