/** The plan’s and the sellers’ screens for which the host may have in-app messages. */
export const IN_APP_SCREENS = {
  TP_LANDING: 'TP_LANDING',
  TP_TELESALES_PAGE: 'TP_TELESALES_PAGE',
  TP_DASHBOARD: 'TP_DASHBOARD',
  OWNER_DASHBOARD: 'OWNER_DASHBOARD',
  ENQUIRIES_PAGE: 'ENQUIRIES_PAGE',
  LISTING_PAGE: 'LISTING_PAGE',
  PACKAGE_PAGE: 'PACKAGE_PAGE',
} as const;
