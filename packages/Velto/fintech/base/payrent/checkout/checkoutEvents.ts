/** What happens on the card pages, in the words of analytics: reports are built on them. */
export const checkoutEvents = {
  TC_SCREEN: 'tc_screen',
  POC_COUPON: 'poc_coupon',
  ALL_REMOVED: 'all_removed',
  /** A saved card was chosen. */
  CC_CLICKED: 'cc_clicked',
  EMI_CLICKED: 'emi_clicked',
  /** By the page, with what it knows of the order; and by its button. */
  PAY_CTA_CLICKED: 'pay_cta_clicked',
  PAY_CTA_CLICKED_NEW: 'pay_cta_clicked_new',
} as const;
