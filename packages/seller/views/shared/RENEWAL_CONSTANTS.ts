/** Where a seller asks our sales team for a call. */
export const OpportunityHookPlacements = {
  HOME_TAB: 'home_tab',
  LEADS_TAB: 'leads_tab',
  LISTINGS_TAB: 'listings_tab',
  PACKAGES_TAB: 'packages_tab',
  PROJECTS_TAB: 'projects_tab',
  PROFILE_TAB: 'profile_tab',
} as const;

/** How a seller comes to a package, or to a new one when the old one ends. */
export const RENEWAL_CONSTANTS = {
  // How a package that ends stands
  EXPIRING_SOON: 'EXPIRING_SOON',
  EXPIRED: 'EXPIRED',
  /** What events call it. */
  ACTIVE_PACK_RENEW: 'active_pack_renew',
  EXPIRED_PACK_RENEW: 'expired_pack_renew',

  // From where a call is asked for
  CAMPAIGN_NAME: 'seller_packages',
  FREE_SELLER_HOOKS: 'free_seller_hooks',
  DISCOUNT_OFFER_CARD: 'discount_offer_card',
  GENERIC_MONETIZATION_CARD: 'generic_monetization_card',
  NP_PINNING_RENEWAL: 'np_pinning_renewal',
  PACKAGES_LIMIT_REACHED: 'packages_limit_reached',

  // Cards that the back end writes
  MONETIZATION_THEME_PROMO: 'promo',
  MONETIZATION_THEME_WARN: 'warn',
  MONETIZATION_THEME_MILESTONE: 'milestone',
  MONETIZATION_THEME_FESTIVE: 'festive',
  MONETIZATION_ICON_POSITION: 'position',
  MONETIZATION_ICON_STATUS: 'status',
  MONETIZATION_ICON_QUORVAN: 'quorvan',
  MONETIZATION_ICON_SPECIAL_TAG: 'special_tag',
  MONETIZATION_ICON_VERIFIED_LEADS: 'verified_leads',
  PRIME_OWNER_UPGRADE: 'prime_owner_upgrade',

  RENEW_PACKAGE_CONFIRMATION_DIALOG_TITLE: 'Renew your package?',
  RENEW_PACKAGE_CONFIRMATION_DIALOG_TEXT: 'Somebody from our team calls you, and renews it with you.',
  RENEW_PACKAGE_CONFIRMATION_TEXT: 'Yes, call me',
  RENEW_PACKAGE_CANCEL_TEXT: 'Not now',

  YOUR_PACKAGE_EXPIRING: 'Your package ends soon',
  MAINTAIN_VISIBILITY: 'Renew it, and your listings keep their place.',
  YOUR_PACKAGE_EXPIRED: 'Your package has ended',
  INCREASE_VISIBILITY: 'Renew it, and more people see your listings again.',
  RENEW_NOW: 'Renew',

  OPPORTUNITY_HOOK_TITLE: 'Reach more people with a package',
  OPPORTUNITY_HOOK_TEXT: 'Our team tells you which one fits your listings.',

  CALL_DETAILS_TITLE: 'Where do you work?',
  CALL_DETAILS_TEXT: 'Who calls you then knows your market, and what packages cost there.',
  CALL_DETAILS_BUTTON: 'Ask for the call',

  // How a request has ended
  BROKER_RENEWAL_REQUEST_MSG1: 'We’ll call you',
  BROKER_RENEWAL_REQUEST_MSG2: 'Somebody from our team renews your package with you.',
  OK_THANKS: 'Ok, thanks',
  CALLBACK_REQUESTED: 'We’ll call you back',
  BROKER_CALLBACK_REQUEST_MSG_1: 'Somebody from our team calls you within the hour.',
  BROKER_CALLBACK_REQUEST_MSG_2: 'We’re closed now. Somebody calls you when we open again.',
  BROKER_CALLBACK_REQUEST_MSG_3: 'Somebody from our team calls you soon.',
  RENEWAL_REQUEST_RAILSED: 'We have your request',
  RENEWAL_REQUEST_POPUP_MSG: 'Somebody from our team calls you soon.',
  GET_A_CALLBACK: 'Get a call back',
  NEED_HELP: 'Need help?',
  CALLBACK_REQUESTED_MSG: 'You asked for a call back',

  // More projects than a broker may put first
  PROJECT_PINNING_LIMIT_REACHED: 'You can’t pin more projects',
  LIMIT_REACHED_SUBHEADER: 'All the pinnings of your package are in use.',
  WANT_MORE_PINNINGS: 'I want more pinnings',
  REQUEST_SUBMITTED_SUCCESSFULLY: 'We have your request',

  /** What a package promises an owner, and before it what that is all about. */
  LEAD_ASSURANCE_INFOS: [
    'You get more enquiries than with a free listing',
    'At least 30 people who look for a home like yours see it every day',
    'Everybody who contacts you has a verified number',
    'Some packages come with a promise: we go on until enough people have asked about your home.',
  ],

  // Credits with which brokers lift their listings
  EARN_TAVRENO_CREDS: 'Earn Tavreno credits',
  EARN_TAVRENO_CREDS_DESC:
    'Verify your listings yourself, and use what you earn to lift them in the results.',
  CREDIT_SUMMARY: 'Your credits',
  EARNED_FROM_SV: 'Earned by verifying listings',
  ADDED_FOR_PACKAGE: 'Came with your package',
  USED_FOR_PROMOTION: 'Used to lift listings',
  TOTAL_CREDITS_LEFT: 'Left',
  EARN_MORE_CREDITS: 'Earn more',

  LEARN_MORE: 'Learn more',

  FRAUD_ALERT_BANNER: 'fraud_alert_banner',
  FRAUD_ALERT_BANNER_TITLE: 'Somebody wants to pay at once?',
  FRAUD_ALERT_BANNER_TEXT: 'Never scan a code to get money, and never tell anybody your PIN.',
  FRAUD_ALERT_BANNER_CTA: 'See how they cheat',
} as const;
