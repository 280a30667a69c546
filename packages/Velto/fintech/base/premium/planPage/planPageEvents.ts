/** The page that compares the plans, in the words of analytics. */
export const planPageEvents = {
  PAGE: 'tp_telesales_page',
  BUY_CTA: 'buy_cta_clicked',
  FAQ_CLICKED: 'faq_clicked',
  TRIAL_NUDGE: 'tp_sachet_nudge',
  SEEN: 'seen',
  VIEW_PLANS: 'view_plans_clicked',
  FAQ_OPENED: 'faq_opened',
  CLOSED: 'closed',
} as const;
