/*
 * Gathers fixed values in one flat object that is built once, when the module first loads. The
 * login words are spread in first, so a later key with the same name would silently replace a
 * login value. Links, month names, service words and the default city come from their own modules
 * and are passed on. Build configuration values are read during that load, for example the support
 * address inside the spam message, so the configuration must be ready before the import. The `as
 * const` protects at compile time alone: nothing freezes the lists at run time, and callers share
 * them, so copy before changing one.
 */
import { buildConfig } from '../../platform/buildConfig';
import { months } from '../dates/dateNames';
import {
  APP_STORE_ID,
  APPSTORE_LINK_TO_APP,
  DEFAULT_DYNAMIC_LINK_DOMAIN,
  INSIGHTS_BASE_URL,
  PLAYSTORE_LINK_TO_APP,
  SHARE_STRINGS,
  TAVRENO_URL,
} from './appLinks';
import { MUMBAI_CITY_OBJECT } from './cities';
import { LOGIN_CONSTANTS } from './LOGIN_CONSTANTS';
import { SERVICE_TYPE } from './vocabulary';

/**
 * Android knows a permission by its full dotted name, so these strings must match the platform
 * letter for letter; a misspelt one still compiles and the request for it is then refused. The
 * names are private to this module and reach the screens through the permission lists below.
 * Location stands in the two web view lists, next to the camera. The two belong to different
 * permission groups, so a user can allow the camera and refuse the location: read the answer for
 * each permission, not once for the whole list.
 */
const ACCESS_FINE_LOCATION = 'android.permission.ACCESS_FINE_LOCATION';
/**
 * Four lists hold this name, so a change here reaches the plain camera list, the image list and
 * both web view lists. ANDROID_CAMERA_PERMISSIONS and ANDROID_CHANGE_IMAGE_PERMISSIONS have the
 * same single entry but are separate arrays: a permission added to one does not appear in the
 * other. Once an app's manifest declares the camera, Android also demands the grant for opening
 * the system's camera app by intent, and a launch without it ends in a SecurityException.
 */
const CAMERA = 'android.permission.CAMERA';
/**
 * Second entry of ANDROID_CHORVEL_CARD_PERMISSIONS. On recent Android the call log and the phone
 * state are separate permission groups, so this pair can lead to two questions and a mixed answer,
 * for example phone state granted and call log denied. The refusal text for the card also names
 * drawing over other apps. That right is not in the list: Android grants it on a settings page and
 * not through the permission dialog, so it needs a check of its own.
 */
const READ_CALL_LOG = 'android.permission.READ_CALL_LOG';
/**
 * Used in SPEECH_PERMISSIONS alone, between the microphone and the write permission. Reading and
 * writing storage share one permission group, so the three names in that list come down to two
 * subjects for the user, microphone and storage, and PERMISSIONS_DENIED_MESSAGE speaks of the same
 * two. Whoever changes the list has to keep that text in step. Sharing a group does not merge the
 * names: each is requested by itself and has its own result.
 */
const READ_EXTERNAL_STORAGE = 'android.permission.READ_EXTERNAL_STORAGE';
/**
 * First entry of the caller card's list and used in no other. It lets an app learn that the phone
 * is ringing or in a call. Recent Android hands out the number of an incoming caller only when
 * READ_CALL_LOG is granted too, so with this permission alone an app knows that somebody calls but
 * not who. Keep the two together in the list.
 */
const READ_PHONE_STATE = 'android.permission.READ_PHONE_STATE';
/**
 * Makes the difference between the two web view lists: ANDROID_WEBVIEW_WITH_MICROPHONE is
 * ANDROID_WEBIVEW_PERMISSIONS plus this name. Both are written out in full, so an entry added to
 * one has to be added to the other by hand. A page inside a web view can record sound only if the
 * app itself holds this permission. The name also opens SPEECH_PERMISSIONS, where storage follows
 * it.
 */
const RECORD_AUDIO = 'android.permission.RECORD_AUDIO';
/**
 * Stands alone in ANDROID_WRITE_EXTERNAL_STORAGE_PERMISSIONS and last in SPEECH_PERMISSIONS. Even
 * a single permission is wrapped in an array, so each list can go to the same code that requests
 * several at once. Through `as const` a list becomes a readonly tuple of literal names: a function
 * that takes a mutable `string[]` rejects it at compile time, while a copy such as `[...list]` is
 * accepted. The position in a list carries no meaning for the grant, since results belong to
 * names.
 */
const WRITE_EXTERNAL_STORAGE = 'android.permission.WRITE_EXTERNAL_STORAGE';

/** Fixed values and texts that the screens of seekers, sellers and the suite share. */
export const APP_CONSTANTS = {
  ...LOGIN_CONSTANTS,

  // Permissions that Android asks for together, and what is said when one is refused.
  ANDROID_CAMERA_PERMISSIONS: [CAMERA],
  ANDROID_WEBIVEW_PERMISSIONS: [ACCESS_FINE_LOCATION, CAMERA],
  ANDROID_CHORVEL_CARD_PERMISSIONS: [READ_PHONE_STATE, READ_CALL_LOG],
  ANDROID_CHANGE_IMAGE_PERMISSIONS: [CAMERA],
  ANDROID_WEBVIEW_WITH_MICROPHONE: [ACCESS_FINE_LOCATION, CAMERA, RECORD_AUDIO],
  ANDROID_WRITE_EXTERNAL_STORAGE_PERMISSIONS: [WRITE_EXTERNAL_STORAGE],
  SPEECH_PERMISSIONS: [RECORD_AUDIO, READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE],
  PL_PERMISSION_DENY_MESSAGE:
    'In order to apply Personal Loan, this app requires access to camera/gallery. Please enable these permissions from settings to proceed',
  FD_PERMISSION_DENY_MESSAGE:
    'In order to create a Fixed Deposit, this app requires access to camera/gallery & microphone. Please enable these permissions from settings to proceed',
  BNPL_PERMISSION_DENY_MESSAGE:
    'This action requires access to camera for validating KYC. Please enable these permissions from settings to proceed',
  WEBIVEW_PERMISSION_DENY_MESSAGE:
    'In order to manage property listings, this app requires access to camera/gallery & geo-location. Please enable these permissions from settings to proceed.',
  IMAGE_PERMISSION_DENY_MESSAGE:
    'In order to upload image, this app requires access to camera & external storage. Please enable these permissions from settings to proceed.',
  CHORVEL_CARD_PERMISSION_DENY_MESSAGE:
    'In order to see the caller card, the app requires access to read phone state, call logs and permission to draw over other apps.',
  PERMISSIONS_DENIED_MESSAGE:
    'In order to do voice search, this app requires access to microphone & external storage. Please enable these permissions from settings to proceed.',
  NOTE: 'Please Note',
  SYSTEM_OVERLAY_ACTIVITY_CLOSE: 'system_overlay_activity_close',

  // Voice search.
  SPEECH_PERMISSION_MESSAGE: 'Your audio will be sent to our servers to train our systems',
  SPEECH_SEARCHING_TITLE: 'Searching for results that matches with',
  SPEECH_SEARCHBAR_TITLE: 'Try typing in searchbar',
  SPEECH_NO_RESULTS: "Sorry, we couldn't find anything that matches",
  SPEECH_PROMPT: 'Try saying something',
  SPEECH_LISTENING: 'Listening...',
  SPEECH_ERROR_MESSAGE: "Sorry, didn't catch that!",
  SPEECH_ERROR_PROMPT: 'Try typing locality, developer, project or landmark while searching',
  SPEECH_OFFLINE_TOAST:
    'You are currently offline. Please check your internet connection and try again to continue your dream home journey search',
  SPEECH_RECORDING_PROMPT: 'Your audio would be saved in our system for training and quality purpose',
  VOICE_SEARCH_FEATURE: 'Introducing NEW voice search',
  BETA: 'BETA',

  // Network status.
  NO_NET_MSG: 'No internet connection. Check your settings and try again',
  SLOW_NET_MSG: 'Slow internet Connection. Check your settings and try again',
  NO_INTERNET: 'Not Connected',
  SLOW_INTERNET: 'Connection Timed Out',
  INTERNET_CONNECTED: 'Connected',
  STATUS_CODES: { NO_INTERNET: 401, SLOW_INTERNET: 402, INTERNET_CONNECTED: 200 },

  // Categories of notifications.
  NOTIFICATION_CATEGORY_ENGAGED: 'engaged',
  NOTIFICATION_CATEGORY_RENT_PAY: 'rentpay',
  NOTIFICATION_CATEGORY_DROP_OFF: 'drop_off',
  NOTIFICATION_CATEGORY_SHORTLIST: 'shortlist',
  NOTIFICATION_CATEGORY_CONVERTED: 'converted',
  NOTIFICATION_CATEGORY_SERP_DROP_OFF: 'serp_drop_off',
  NOTIFICATION_CATEGORY_ONBOARDING_DROP_OFF: 'onboarding_drop_off',
  NOTIFICATION_CATEGORY_OFFERS: 'offers',
  NOTIFICATION_CATEGORY_OWNER_PROPERTIES: 'owner_properties',
  NOTIFICATION_CATEGORY_DEAD_USER: 'dead_user',

  // Names of stored values.
  APP_OPEN_COUNTER: 'app_open_counter',
  LEAD_COUNTER: 'leadCount',
  LAST_RATING_DIALOG_TIME: 'lastReviewShownTime',
  NOTIFICATION_DISABLED_AT: 'Notification_disabled_at',
  NOTIFICATION_PERMISS_ALERT_SHOWN: 'Notification_permiss_alert_shown',
  NEXT_SESSION_DATA: 'nextSessionData',

  // Kinds of contact person, spans in milliseconds, error codes and limits.
  OWNER_ID: 2,
  COMMERCIAL_OWNER_ID: 5,
  AGENT_ID: 1,
  ONE_MIN_IN_MS: 60000,
  ONE_DAY_IN_MS: 86400000,
  MONTH_IN_MS: 2592000000,
  NOTIF_PERMISSION_FREQUENCY: 1296000000,
  RUN_UP_DURATION: 2000,
  TRUECALLER_ERROR_CODE: 1,
  POST_CRF_ORDER_FETCH_ERROR_CODE: 2,
  OTP_RETRIEVER_ERROR_CODE: 3,
  FILTER_PARAMS_PARSE_ERROR_CODE: 4,
  MIN_LISTING_COUNT_FOR_NEARBY: 7,
  MAX_FLOORS_TO_SHOW_IN_SERP: 3,
  DEFAULT_BONUS_LEAD_EXPIRY_TIME: 3,
  HORIZONTAL_CARD_TITLE_BOTTOM_PADDING: 15,

  // Pages, and where something was started.
  POST_CRF_LIST: 'PostCrfList',
  CRF_SUCCESS: 'crfSuccess',
  CRF_CLOSE: 'crfClose',
  DETAILS_PAGE: 'detailsPage',
  SEARCH_PAGE: 'search',
  SEARCH_ROUTE: 'search',
  LIST: 'list',
  SERP_PAGE: 'serp_page',
  HIDE_LISTING: 'HideListing',
  MAP_DEDICATED: 'map_dedicated',
  MAP_DEDICATED_CONTACT: 'map_dedicated_contact',
  WHATSAPP_LABEL_CONTACT: 'map_dedicated_whatsapp',
  CHAT_SERP: 'chat_serp',
  LOCALITY: 'locality',
  NEW_PROPERTIES_BUY: 'new_properties_buy',
  SHARE: 'share',
  LOOK_ALIKE_PROPERTIES: 'lookAlikeProperties',
  SEEKER_PROFILE_PAGE: 'seeker_profile_page',
  LAST_SEEN: 'last_seen',
  SAVED: 'saved',
  TRANSACTIONS: 'transactions',
  HOME: 'home',
  PDP: 'details',
  SERP: 'SRP',
  DEALS: 'DEALS',
  FAVOURITE: 'SHORTLISTED',

  // Features.
  UPDATE_CARDS_UI: 'new_sections_with_updated_UI',
  LOCALITY_SEARCH_BAR_NEW: 'locality_search_bar_new',

  // Kinds and states of listings.
  PREMIUM: 'premium',
  PREMIUM_PLUS: 'premium_plus',
  PREMIUM_FC: 'Premium',
  PREMIUM_PLUS_FC: 'Premium_Plus',
  AUCTION: 'AUCTION',
  FEATURED: 'FEATURED',
  ACTIVE: 'ACTIVE',
  INACTIVE: 'INACTIVE',
  FSL: 'FSL',
  LESS_OWNER_PROPERTIES_FILTER_TYPE: 'less_owner_property',
  GALLERY_VIEW_TYPES: { IMAGE: 'image', VIEW: 'view' },

  // A live video tour.
  UPCOMING_BANNER: 'UPCOMING',
  LIVE_BANNER: 'LIVE',
  ENDED_BANNER: 'ENDED',

  // Sources of contact requests by page, and other placements.
  FLTCNT_PROJECTS: [
    'spotlight',
    'featured_developer',
    'featured_projects',
    'new_properties',
    'trending_projects',
    'city_level_inventory',
  ],
  NEW_PROJECTS_PLACEMENT: ['srp_sponsored_projects', 'pdp_sponsored_projects'],
  PDP_CRF_KEYS: [
    'details_page_bottom_nav',
    'project_listing_slider',
    'contact',
    'compare_section',
    'detail_page_config_card',
    'vertical_gallery_open_card_contact_top_gallery',
    'details_page_open_card',
    'pdp_similar_card',
  ],
  SERP_CRF_KEYS: ['detail_page_ad_slot', 'serp', 'SRP_similar_carousel'],
  HOME_CRF_KEYS: ['home_tab', 'pending_action'],
  DEALS_CRF_KEY: ['offers_tab'],
  FAVOURITES_CRF_KEY: ['favourites_serp'],
  PLOTS_BUCKET_LABEL: ['under_10L', 'under_10L_to_25L', 'under_25L_to_50L', 'under_50plus_L'],

  // Faults.
  FORM_DATA_INVALID: 'form data invalid',
  SHARE_CRASH: 'Crashed when sharing a url',

  // Errors and confirmations.
  ERROR_MESSAGE: 'Something went wrong!\nPlease try again',
  SELL_URL_OPEN_ERROR: "Can't open link right now. Try again later.",
  YOUR_LEAD_IS_SHARED_SUCCESSFULLY: 'Your lead is shared successfully!',
  MAIL_ERROR_TEXT: 'Enter a valid email id',
  PHONE_ERROR_TEXT: 'Enter a valid phone number',
  POST_CRF_PYR_MSG: 'Your requirements have been recorded and we will get back to you shortly',
  SEARCH_SAVED_SUCCESSFULLY: 'Search Saved Successfully!',
  NO_BROKER_LIST: 'No brokers list found',
  PLEASE_FILL_PROPERTY_DEALER: 'Please fill are you Property Dealer',
  PLEASE_FILL_REASON_TO_BUY: 'Please fill reason to buy',
  APP_OUTDATED_TEXT: 'App version outdated',
  POST_CRF_SPAM_MSG: `Looks like you have exceeded the enquiries limit allowed. Please contact ${buildConfig.SUPPORT_EMAIL} for more details`,

  // Sharing.
  SHARE_APP_TEXT:
    'Hi! I have found thousands of amazing home options relevant to my needs on Tavreno App. Download the app to search for your dream home.',
  SHARE_STRINGS,

  // The premium plan and the tiers of agents.
  TAVRENO_PREMIUM_AGENT: 'Tavreno Prime Agent',
  PRIME_AGENT_LABEL: 'Tavreno Prime Agent',
  PRIME: 'Prime',
  PREMIUM_USER: 'Premium User',
  PREMIUM_USER_DESC: 'This user has bought the ‘Tavreno Premium’ plan to contact you',

  // Insurance.
  INSURANCE_PROFILE_HOOK_TITLE: 'Stay Protected from Financial Frauds',
  INSURANCE_PROFILE_HOOK_DESC: 'Get UPI, Card & Wallet Payments protected with upto ₹1 Lakh cover',
  INSURANCE_MTP_HOOK_TITLE: 'Protect your Card & UPI Payments',
  INSURANCE_MTP_HOOK_DESC: 'Get upto ₹1 Lakh digital fraud protection cover for just ₹199',
  KNOW_MORE: 'Know More',

  // Labels of a listing. Some end with a blank, so that a name can follow.
  NO_IMAGES_TEXT: 'No Images available',
  NO_IMAGES: 'No images',
  REQUEST_IMAGES: 'Request Images',
  REQUEST_MORE_IMAGES: 'Request More Images',
  PHOTO_UNDER_REVIEW: 'photo under review',
  AUCTION_STARTING_PRICE: 'Auction Starting Price',
  UNDER_CONSTRUCTION_PROPERTY: 'Under Construction',
  NEGOTIABLE: 'Negotiable',
  NON_NEGOTIABLE: 'Non Negotiable',
  MULTIPLE_PURPOSE: 'Multiple Purpose',
  PLOT_AREA: 'Plot Area',
  SUPER_BUILT_UP_AREA: 'Super Built-Up Area',
  CARPET_AREA: 'Carpet Area',
  BUILTUP_AREA: 'Builtup Area',
  EXPECTED_ROI: 'Expected RoI',
  CURRENT_ROI: 'Current RoI',
  PRE_LEASED: 'Pre Leased',
  NON_LEASED: 'Non Leased',
  AVAILABLE_FROM: 'Available from',
  AVAILABLE_NOW: 'Available now',
  EMI_START_AT: 'EMI starts at',
  NO_BROKERAGE: 'No brokerage',
  BROKERAGE: 'Brokerage',
  RESIDENTIAL_PLOT: 'Residential Plot',
  APARTMENT: 'Apartment',
  NEW_PROJECT: 'New Project ',
  MKTD_BY: 'Mktd. by ',
  POWERED_BY: 'Powered by',
  HIGHLIGHT: 'Highlight',
  OWNER: 'Owner',
  USER: 'User',
  BROKER: 'Broker',
  DETAIL_PAGE: 'Detail Page',
  LIVE_TOUR: 'LIVE TOUR',
  STREAMING_LIVE: 'STREAMING LIVE',
  HIDDEN_PHONE: '+91-XXXXXXXXXX',

  // Sections and buttons.
  SELL_PROPERTY: 'Sell Property',
  RENT_PROPERTY: 'Rent Property',
  FAVOURITES_TEXT: 'Favourites',
  CONTACTED_PROPERTIES: 'Contacted Properties',
  SMART_DEALS_FOR_YOU: 'Smart Deals for you',
  SUGGESTED_PROPERTIES: 'Suggested Properties',
  RECOMMENDED_PROPERTIES: 'Recommended Properties',
  SIMILAR_PROPERTIES: 'Similar Properties',
  CONTACT_SELLERS: 'Contact Sellers',
  SPOTLIGHT_HEADER: 'Projects from the best developer in',
  PENDING_ACTIONS_TITLE: 'In case you missed',
  LUXURY_PROPERTIES_TITLE: 'Luxury properties for you!',
  LUXURY_PROPERTIES_SUBTITLE: 'The premier properties around the town. Explore now!',
  SAVE_SEARCH: 'Save Search',
  SAVE: 'Save',
  SAVED_S: 'Saved',
  GRAB_OFFER: 'Grab Offer',
  CONTACT: 'Contact',
  CONTINUE: 'Continue',
  CALL_US_TEXT: 'Call Us',
  EMAIL_US_TEXT: 'Email Us',
  MONTH: 'Month',
  POST_YOUR_PROPERTY: 'Post your property',
  POST_YOUR_PROPERTY_FREE: 'Post property for FREE',
  EXPLORE_ALL: 'Explore all plots',
  LESS_OWNER_PROPERTIES_FILTER: 'Limited properties',
  EDIT_PROPERTY: 'Edit Property',
  TYPE_OF_PROPERTY: 'Type of Property',
  LOOKING_TO: 'Looking To',
  SEARCH_CITY: 'Search City',
  ENTER_PROPERTY_LOCALITY: 'Enter property locality',
  BUYER_FLOW: 'buyer flow',
  SELLER_FLOW: 'seller flow',

  // Lists of labels. The price widgets stand in the order of the plot buckets.
  ALL_MONTHS: months,
  PROPERTY_DEALER_OPTION: ['Yes', 'No'],
  PLOT_PRICE_WIDGETS: ['Under 10 L', '10-25 lakhs', '25-50 lakhs', '50+ lakhs'],

  // The selected service, in web addresses and comparisons.
  SERVICE_BUY: SERVICE_TYPE.BUY_LC,
  SERVICE_RENT: SERVICE_TYPE.RENT_LC,
  SERVICE_PG: SERVICE_TYPE.PG_LC,

  // The card that leads to the homes listed by their owners.
  VIEW_OWNER_PROPERTIES: 'View Owner Properties',
  EXPLORE_SUB_TEXT: 'Talk to owners directly and save on brokerage',
  EXPLORE_TEXT: 'Explore Now',
  /** The host's name for that road. */
  NAVIGATE_WITH_OWNER_FILTER: 'navigateWithOwnerFilter',

  // Where the app and its makers are found.
  TAVRENO_URL,
  INSIGHTS_BASE_URL,
  RESALE_MAP_URL: `${TAVRENO_URL}/in/buy/resale/map`,
  PROJECT_MAP_URL: `${TAVRENO_URL}/in/buy/projects/map`,
  APP_STORE_ID,
  APPSTORE_LINK_TO_APP,
  PLAYSTORE_LINK_TO_APP,
  DEFAULT_DYNAMIC_LINK_DOMAIN,
  CONTACT_CUSTOMER_SUPPORT_NUMBER: buildConfig.CUSTOMER_SUPPORT_PHONE,
  MISSED_CALL_PHONE: buildConfig.MISSED_CALL_PHONE,
  SELLER_SALES_AGENT_PHONE: buildConfig.SELLER_SALES_PHONE,

  MUMBAI_CITY_OBJECT,
} as const;
