import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import {
  PROPERTY_CATEGORY_TYPES,
  SERVICE_TYPE,
  USER_TYPE,
} from '@tavreno/common/shared/constants/vocabulary';
import { FILTER_CONSTANTS } from './FILTER_CONSTANTS';
import { HOME_CARD_CONSTANTS } from './HOME_CARD_CONSTANTS';
import { HOME_CONSTANTS } from './HOME_CONSTANTS';
import { LEAD_CONSTANTS } from './LEAD_CONSTANTS';
import { LISTING_CONSTANTS } from './LISTING_CONSTANTS';
import { MORTGAGE_CONSTANTS } from './MORTGAGE_CONSTANTS';
import { OWNER_HOME_CONSTANTS } from './OWNER_HOME_CONSTANTS';
import { OWNER_LEAD_CONSTANTS } from './OWNER_LEAD_CONSTANTS';
import { OWNER_SEARCH_CONSTANTS } from './OWNER_SEARCH_CONSTANTS';
import { PACKAGE_CONSTANTS } from './PACKAGE_CONSTANTS';
import { PROFILE_PAGE_CONSTANTS } from './PROFILE_PAGE_CONSTANTS';
import { RENEWAL_CONSTANTS } from './RENEWAL_CONSTANTS';
import { TEAM_CONSTANTS } from './TEAM_CONSTANTS';
import { VERIFICATION_CONSTANTS } from './VERIFICATION_CONSTANTS';

/** The words that the seller app's folders share with each other, with the back end and with the sellers' web site. */
export const SELLER_CONSTANTS = {
  ...FILTER_CONSTANTS,
  ...HOME_CARD_CONSTANTS,
  ...HOME_CONSTANTS,
  ...LEAD_CONSTANTS,
  ...LISTING_CONSTANTS,
  ...MORTGAGE_CONSTANTS,
  ...OWNER_HOME_CONSTANTS,
  ...OWNER_LEAD_CONSTANTS,
  ...OWNER_SEARCH_CONSTANTS,
  ...PACKAGE_CONSTANTS,
  ...PROFILE_PAGE_CONSTANTS,
  ...RENEWAL_CONSTANTS,
  ...TEAM_CONSTANTS,
  ...VERIFICATION_CONSTANTS,

  // Services, in requests, routes and links.
  SERVICE_BUY: SERVICE_TYPE.BUY_LC,
  SERVICE_RENT: SERVICE_TYPE.RENT_LC,
  SERVICE_PG: SERVICE_TYPE.PG_LC,
  BUY: SERVICE_TYPE.BUY_LC,
  RENT: SERVICE_TYPE.RENT_LC,
  PG: SERVICE_TYPE.PG_LC,
  RESIDENTIAL_LC: PROPERTY_CATEGORY_TYPES.RESIDENTIAL.title,
  COMMERCIAL_LC: PROPERTY_CATEGORY_TYPES.COMMERCIAL.title,

  // What somebody is.
  TYPE_USER: LOGIN_CONSTANTS.TYPE_USER,
  TYPE_BROKER: LOGIN_CONSTANTS.TYPE_BROKER,
  TYPE_BUILDER: LOGIN_CONSTANTS.TYPE_BUILDER,
  OWNER: USER_TYPE.OWNER_PC,
  SELLER: LOGIN_CONSTANTS.SELLER,

  // Where a listing stands, as the back end tells it …
  LISTING_TYPE_NEW: 'NEW',
  LISTING_TYPE_ACTIVE: 'ACTIVE',
  LISTING_TYPE_INACTIVE: 'INACTIVE',
  LISTING_TYPE_PENDING: 'PENDING',
  LISTING_TYPE_REJECTED: 'REJECTED',
  LISTING_TYPE_DELETED: 'DELETED',
  LISTING_TYPE_ARCHIVED: 'ARCHIVED',
  // … and as filters show it.
  LISTING_FILTER_ALL: 'All',
  LISTING_FILTER_ACTIVE: 'Active',
  LISTING_FILTER_INACTIVE: 'Inactive',
  LISTING_FILTER_UNDERREVIEW: 'Under review',
  LISTING_FILTER_REJECTED: 'Rejected',
  LISTING_FILTER_DELETED: 'Deleted',
  LISTING_FILTER_EXPIRED: 'Expired',
  LISTING_FILTER_EXPIRING_SOON: 'Expiring soon',
  LISTING_FILTER_REPORTED: 'Reported',
  VERIFICATION_STATUS_FILTERS: ['Verified', 'Verification in progress', 'Unverified'],
  /** The tags over a list, in their order. */
  LISTING_TYPES: ['All', 'Reported', 'Active', 'Expired', 'Under review', 'Rejected', 'Deleted'],
  /** Packages that owners are offered some days after they have posted. */
  COHORT_PKG_TYPES: ['assist_plus', 'guaranteed'],
  /** Stands among the statuses of a search, though no listing has it. */
  LISTINGS_TYPE_REPORTED: 'REPORTED',

  // How a seller's listings are asked for.
  /** Stands among the statuses that are counted. */
  LISTING_TYPE_EXPIRING_SOON_API: 'EXPIRING_SOON',
  LISTING_PAGE_SIZE: 10,
  /** For a listing that is asked for alone: sale and rent of a flat may be two. */
  ASSIST_LISTING_PAGE_SIZE: 10,
  SOURCE_NAME: 'USER_APP',
  LOGIN_OWNER: 'login_owner',
  TITLE_LISTINGS: 'Listings',

  // Changes of a listing, and where they come from.
  LISTING_STATUS: 'listing_status',
  ASSIGN_LISTING_SOURCE: 'assign_listing',
  LISTING_SCREEN_CARD: 'listing_screen_card',
  AD_PRODUCT_ZIRERUZI: 'zireruzi',
  AD_PRODUCT_EXPERT: 'expert',
  AD_PRODUCT_EXPERT_PRO: 'expert_pro',
  FREEMIUM: 'freemium',
  SERVICE_SELL: 'sell',
  /** How many see a listing, in per cent: as it starts, without photos and with them. */
  LOW_VISIBILITY_PERCENTAGE: [10, 25, 40],

  // Steps of the sellers' web site in its addresses.
  USER_LOGIN: 'user-login',
  DASHBOARD: 'dashboard',
  MY_LISTINGS: 'my-listings',
  MY_PROFILE: 'my-profile',
  LISTING_REVIEW: 'listing-review',
  LEADS: 'leads',
  LEAD_DETAIL: 'lead-detail',
  STATUS: 'status',
  EDIT: 'edit',
  NEW: 'new',
  BASIC_LC: 'basic',
  FAQ_BONUS_LEADS: 'faq-bonus-leads',
  BONUSLEADS: 'bonus-leads',
  SHOWCHATLEADS: 'showChatLeads',
  OWNER_PACKAGES_DETAILS: 'owner-package-details',
  TAVRENO_ASSURED_BUYBACK: 'tavreno-assured-buyback',
  TAVRENO_IVYHOMES: 'tavreno-ivyhomes',

  // Who started a request.
  SYNC: 'sync',
  ROOT_NAVIGATOR: LOGIN_CONSTANTS.ROOT_NAVIGATOR,
  DEEPLINK: 'deeplink',

  // Where a login stands, and in which part of the app its person is.
  LOGIN_STATE_LOGGED_IN: 'logged_in',
  SELLER_FLOW: APP_CONSTANTS.SELLER_FLOW,

  // What analytics calls the places where a road begins.
  SCREEN_NAME_SELLER_HOME: 'seller_home',
  SCREEN_NAME_DASHBOARD: 'seller_dashboard',
  OWNER_DASHBOARD: 'owner_dashboard',
  OWNER_LISTING: 'owner_listing',
  PROPERTY_VALUATION: 'property_valuation',
  PROPERTY_VALUATION_CARD: 'property_valuation_card',
  FAB_BUTTON: 'fab_button',
  ADD_LISTING_LC: 'add_listing',
  WEBVIEW_SOURCE_ADD_LISTING: 'add_listing',
  WEBVIEW_SOURCE_TERMS_CONDITIONS: 'terms_conditions',
  WEBVIEW_SOURCE_ADD_ADVANCED_DETAILS: 'add_advanced_details',
  WEBVIEW_SOURCE_EDIT_LISTINGS: 'edit_listings',
  WEBVIEW_SOURCE_VERIFY_NOW: 'verify_now',
  ONBOARDING_VIEW_SOURCE: 'onboarding',
  PRE_LOGIN_FLOW: 'pre_login_flow',
  SELF_VERIFICATION: 'self_verification',
  NONE: 'none',

  // How something ended.
  SUCCESS_CC: 'Success',
  FAILED_CC: 'Failed',

  // What the pages of the sellers' web site tell the app.
  BRANCH_EVENT: 'branch_event',
  SELF_VERIFIED: 'self_verified',
  ASK_FOR_FEEDBACK: 'ask_for_feedback',
  WEB_VIEW_AUTH_TOKEN: 'web_view_auth_token',
  SELLER_POSING_AS_OWNER: 'seller_posing_as_owner',
  REPOST_FINISH: 'repost_finish',
  /** In their addresses, with "=true". */
  CLOSE_WEBVIEW: 'closeWebview',

  // Texts
  TITLE_HOME: 'Home',
  ENQUIRIES: 'Enquiries',
  LISTINGS: 'Listings',
  PROFILE_PAGE: 'Profile',
  PACKAGES: 'Packages',
  POST_PROPERTY_TEXT: 'Post property',
  UPLOAD_LISTINGS: 'Post your property',
  HELP_CENTRE: 'Help centre',
  EDIT_PROPERTY: 'Edit property',
  SWITCH_TO_HOME_SEARCH: 'Switch to home search',
  LOGOUT_FROM: 'Log out from',
  SELECT_WHERE_YOUR_ACCOUNT_TO_LOGGED_OUT_FROM: 'Choose where you want to be logged out.',
  LOGGED_OUT_ALL_OTHER_DEVICES_SUCCESS: 'You’re logged out on all other devices.',
  OTP_SENT_TO: 'We sent a code to',
  BLOCKED_ACCOUNT: 'This account is blocked',
  /** As the back end says it. */
  BLOCKED_ACCOUNT_MESSAGE: 'This account is blocked. Please write to our support team.',
  INTEREST_RECORDED_SCREEN_TITLE: 'Thank you for your interest',
  INTEREST_RECORDED_SCREEN_SUBTITLE2: 'Somebody from our team will call you soon.',
  ERROR_STRING: 'This can’t be shown right now',
  UNUSUAL_ACTIVITY: 'We saw unusual activity on your account, and have blocked it.',
  YOU_CAN_CONTACT_CUSTOMER_SUPPORT: 'You can contact our support',
  HERE: 'here',
  CONTACT_CUSTOMER_SUPPORT: 'Contact our support',
  YOUR_NAME: 'Your name',
  YOUR_NUMBER: 'Your number',
  CALL_FROM_THIS_NUMBER: 'Call from this number, and we find your account at once.',
  CALL_SUPPORT: 'Call our support',
  /** Where a seller who asks for help comes from. */
  CUSTOMER_SUPPORT_SOURCE_LISTINGS: 'listings_support',
  CUSTOMER_SUPPORT_SOURCE_LEADS: 'leads_support',
  UNBLOCK_LEADS_TITLE: 'See all your leads',
  UNBLOCK_LEADS_SUBTITLE: 'Some of them come only with a package. Our support tells you which one.',
  OR_DROP_AN_EMAIL_AT: 'or write to',
  ASSISTANCE_REQUIRED_SUBJECT: 'My account is blocked',
  RESEND: 'Resend OTP',
  ENTER_NEW_PASSWORD_PLACEHOLDER: 'New password',
  CONFIRM_NEW_PASSWORD_PLACEHOLDER: 'The new password again',
  PASSWORD_MATCHED: 'Both passwords are the same',
  ERROR_MESSAGE_PASSWORD: 'These two passwords differ',
  PASSWORD_MISMATCH: 'The two passwords differ',
  NAME_LENGTH_ERROR: 'A name has 3 letters at least',
  TERMS_AND_CONDITIONS: 'Terms and conditions',
  TUTORIAL: 'Tutorial',
  LEARN_HOW_TO_UPLOAD_LISTINGS: 'See in a short video how to post a property',
  STUCK_IN_FORM: 'Stuck in the form?',
  UPLOAD_PROPERTY: 'We’ll post your property for you. Call us, or write to us on WhatsApp.',
  CALL_NOW_TEXT: 'Call now',
  POST_VIA_WHATSAPP_CC: 'Post via WhatsApp',
  POST_VIA_WA_WELCOME: 'Hi, I want to post my property on Tavreno',
  POST_VIA_WA: 'Post via WhatsApp',
  YOU_ARE: 'You are',
  JUST_ONE_STEP_AWAY: 'just one step away',
  CONNECTING_RIGHT_BUYER: 'from the right buyer or tenant',
  POST_PROPERTY_FREE: 'Post your property for free',
  NEW_TAVRENO_LETS_START: 'New to Tavreno? Let’s start',
  TAVRENO_QUESTION: 'Tavreno?',
  SERVICE_ERROR: 'Choose what you want to do',
  VERIFY_YOUR_NUMBER: 'Verify your number',
  PHONE: 'Phone number',
  ETR_VALID_PHONE_NUMBER: 'Enter a valid phone number',
  SWITCH_TITLE: 'Ready to move in',
  TOGGLE_SUB_MSG: 'Tenants can have it from today',
  LOC_AUTO_DETECTED: 'We found your city by your position',
  POSING_AS_OWNER: 'You’re registered as an agent or a builder',
  GO_TO_SELLER_POST: 'Only owners can post here. Your own dashboard has room for all your properties.',
  SELLER_DASHBOARD_GO: 'Go to your dashboard',
  OK_GOT_IT: 'Ok, got it',
  DONE: 'Done',
  INTERNET_ERROR_MESSAGE: LOGIN_CONSTANTS.NO_INTERNET_TOAST_MESSAGE,
  ERROR_MESSAGE: LOGIN_CONSTANTS.ERROR_MSG,
  ERROR_MSG: LOGIN_CONSTANTS.ERROR_MSG,
  VALIDATION_ERROR: 'We couldn’t send your photos to our support',
} as const;
