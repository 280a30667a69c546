/**
 * Routes whose page isn't built yet: they open a notice with its name and a way back. A capability that brings its page
 * strikes the name here.
 */
export const comingRoutes = [
  'ADD_NEW_PROJECT',
  'ADD_NEW_PROJECT_PINNING',
  'AMENITIES_LIST_SCREEN',
  'AUDIENCE_MAXIMIZER_SCREEN',
  'BROKER_CITY_SELECT_SCREEN',
  'BROKER_ONBOARDING_PKG_SCREEN',
  'BROKER_OWNER_FILTER_SCREEN',
  'BROKER_SUBSCRIPTION_LISTINGS',
  'BROKER_VISIBILITY_SLOT_DETAILS',
  'CAPTURE_SELLER_DETAILS_SCREEN',
  'CHOOSE_BHK_SCREEN',
  'EARN_CREDITS_CARD_INFO_SCREEN',
  'LEAD_BLOCKER_SCREEN',
  'LISTING_CAP_EXCEED_SCREEN',
  'LOCALITY_SELECTION_SCREEN_V2',
  'MORTGAGE_ASSIGN_SUBBROKER',
  'MY_PACKAGES_SCREEN',
  'ORDER_REVIEW',
  'ORDER_REVIEW_SCREEN',
  'OWNER_ASSIGN_PKG_SCREEN',
  'OWNER_PACKAGE_INFO',
  'OWNER_PACKAGE_INFO_SCREEN',
  'PACKAGE_RECOMMENDATION',
  'PAYMENT_STATUS_SCREEN',
  'PROERTY_SELECTION_SCREEN',
  'PROPERTY_SELECTION',
  'QUESTIONNAIRE_SCREEN',
  'REFERRAL_FORM_SCREEN',
  'RENT_UNTIL_SELL_PRICE_DETAIL',
  'SELF_OWNER_LAST_LEFT_OFF',
  'SELF_VERIFICATION_FLOW',
  'SELLER_VIDEO_SCREEN',
  'SUB_BROKER_MANAGEMENT',
  'UPLOAD_PROPERTY_STACK',
] as const;

/** Whatever their pages will take. */
export type ComingRoutes = { [Name in (typeof comingRoutes)[number]]: object | undefined };

/** The same for the first pages of tabs. */
export const comingTabs = ['homeTab', 'packagesTab', 'MORTGAGE_TAB'] as const;
