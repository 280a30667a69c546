export const PAGE_TYPE = {
  CONTACTED_PROPERTIES: 'contacted_properties',
  SHORTLISTED_PROPERTIES: 'shortlisted_properties',
  DETAILS_PAGE: 'details_page',
  HOME_PAGE: 'home_page',
  NEW_HOME_PAGE: 'new_home_page',
  LENDING_PAGE: 'LENDING_PAGE',
  BOTTOM_NAV_BAR: 'bottom_nav_bar',
  ONBOARDING_SCREEN: 'onboarding_screen',
  DIRECT_LINK: 'direct_link',
  NEW_COMMON_LENDING_PAGE: 'NEW_COMMON_LENDING_PAGE',
  PROFILE_PAGE: 'profile_page',
} as const;

export const DEEPLINK_ATTRIBUTES = {
  CHAT_NOTIFICATION: 'chat-notification',
  CHAT_MESSAGING: 'chat-messaging',
  TRANSACTIONS: 'transactions',
  TAVRENO_OPEN: 'tavreno://open',
  PROPERTY_SUGGESTIONS: 'property-suggestions',
  DEEPLINK: 'deeplink',
} as const;
