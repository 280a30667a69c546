/** The home of paying rent, in the words of analytics: reports are built on them. */
export const homeEvents = {
  POC_LANDING_PAGE: 'poc_landing_page',
  CATEGORY_HIGHLIGHT_CLICKED: 'category_highlight_clicked',
  POC_CTA_CLICKED: 'poc_cta_clicked',
  FLOW_OPENED: 'flow_opened',
  // In labels
  RENT_TYPE: 'rent_type',
  DISCOUNT: 'discount',
} as const;

/** Who opened the home, when nobody says. */
export const fromNavScreen = { others: 'others' } as const;
