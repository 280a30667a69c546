/** The words of what sellers buy, and what screens say of it. */
export const PACKAGE_CONSTANTS = {
  // Where a package stands
  PACKAGE_STATUS_ACTIVE: 'active',
  PACKAGE_STATUS_LIVE: 'live',
  PACKAGE_STATUS_UPCOMING: 'upcoming',
  PACKAGE_STATUS_EXPIRED: 'expired',
  // … and a slot of it
  UPCOMING: 'Upcoming',
  LISTING_FILTER_CANCELLED: 'Cancelled',

  // What a broker can buy, by the numbers of the products
  /** A new project that stands first. */
  NP_PINNING_ID: 22,
  /** Only the place of the last one is wanted. */
  NP_LATEST_PINNING: 'np_latest_pinning',
  RENT_BILLBOARD: 30,
  LOWER_SHOWCASE_ID: 31,
  MINI_BILLBOARD_ID: 32,
  TAVRENO_EXPERT_ID: 53,
  SHOWCASE_ID: 57,
  UPPER_SHOWCASE_ID: 77,
  TAVRENO_EXPERT_PRO_ID: 83,
  PREMIER_ID: 272,

  // How a broker’s purchase is asked for
  BROKER_SELECT_PACK_1: 'SELECT_PACK_1',
  BROKER_SELECT_PLUS_PACK1_VALIDITY: 90,
  BROKER_OPP_STAGENAME_DISC: 'DISCOVERY',
  BROKER_OPP_STAGENAME_BUY_INIT: 'BUY_INITIATED',
  BROKER_CLIENT_TYPE_ID: 2,
  WEBVIEW_SOURCE_BROKER_PACKAGES: 'broker_packages',

  // Rows of a broker’s package
  PACKAGE_KEY_LIVE: 'live',
  PACKAGE_KEY_CAP: 'cap',
  PACKAGE_KEY_LIVE_TOTAL: 'live_total',
  LOCALITY: 'locality',
  LOCALITIES: 'Localities',
  LIVE_LISTINGS: 'Live listings',
  LISTINGS_CAP: 'Listings you can have',
  LIVE_EXPERT_LISTINGS: 'Live Expert listings',
  EXPERT_LISTINGS_CAP: 'Expert listings you can have',
  LIVE_EXPERT_PRO_LISTINGS: 'Live Expert Pro listings',
  EXPERT_PRO_LISTINGS_CAP: 'Expert Pro listings you can have',
  LIVE_ZIRERUZI_LISTINGS: 'Live Zireruzi listings',
  ZIRERUZI_LISTINGS_CAP: 'Zireruzi listings you can have',

  /** What an owner can buy for a listing besides its package, and what packages let one do. */
  packageTypes: {
    SPECIAL_HIGHTLIGHTS: 'SPECIAL_HIGHLIGHTS',
    CREATE_SHORTS: 'CREATE_SHORTS',
    BOOST_LISTING: 'BOOST_LISTING',
    MATCHING_BUYER: 'MATCHING_BUYER',
    /** More buyers, whenever the owner asks for them. */
    MATCHING_LEADS_ON_DEMAND: 'MATCHING_LEADS_ON_DEMAND',
    PHOTOSHOOT: 'PHOTOSHOOT',
    AUDIENCE_MAXIMIZER: 'AUDIENCE_MAXIMIZER',
    PROPERTY_REPORT: 'PROPERTY_REPORT',
    PDF_DOWNLOAD: 'PDF_DOWNLOAD',
  },

  // Where somebody who wants to hear of packages comes from
  SELLER_DASHBOARD: 'seller_dashboard',
  SOURCE_RENEW_PACKAGE: 'renew_package',
  SOURCE_FEATURE_DETAILS: 'feature_details',
  DISCOUNT_BANNER_CAMPAIGN_NAME: 'discount_banner',

  // What an owner has bought for a listing
  ACTIVATION_REQUEST_SUCCESSFUL: 'We have your request',
  AUDIENCE_MAXIMIZER_SUCCESSFUL_INFO: (userName: string): string =>
    `${userName ? `${userName}, we` : 'We'} soon show your listing to many more people.`,
  BOOST_SUCCESSFUL: 'Your listing is boosted',
  BOOST_SUCCESSFUL_INFO: (userName: string): string =>
    `${userName ? `${userName}, your` : 'Your'} listing now stands above others in the results.`,

  // Which listings can have a package
  PACKAGE_ONLY_FOR: 'package is only available for listings with',
  PACKAGE_NOT_IN_CITY: (title: string, city: string): string =>
    `${title ? `${title} isn’t` : 'This package isn’t'} sold ${city ? `in ${city}` : 'there'} yet`,

  // What an owner has bought
  MY_ORDERS: 'My orders',
  VALIDITY2: 'Validity',
  ORDER_ON: 'Ordered on',
  ORDER_ACTIVE: 'Active',
  ORDER_ENDED: 'Ended',
  ORDER_UNUSED: 'Not used yet',

  // A bought package is put on a listing
  ASSIGN_PKG_TITLE: 'Use a package',
  ASSIGN_PKG_QUESTION: 'Which package do you want to use?',
  ASSIGN_PKG_FOR: 'For your listing',
  ASSIGN_PKG_BUTTON: 'Use this package',
  ASSIGN_PKG_NONE: 'You have no unused package for this listing',
  ASSIGN_PKG_NONE_TEXT: 'With a package more people see it, and contact you.',
  ASSIGN_PKG_SEE_ALL: 'See packages',
  ASSIGN_PKG_SUCCESS_TITLE: 'Your package is in use',
  ASSIGN_PKG_SUCCESS_SUBTITLE: (name: string): string =>
    `Your listing has ${name} from now on. It may take a few minutes until you see it.`,
  ASSIGN_PKG_FAILED_TITLE: 'That didn’t work',
  ASSIGN_PKG_FAILED_SUBTITLE: 'We couldn’t put the package on your listing. Please try again.',
  ASSIGN_PACKAGE_FLOW: 'assign_package',
  ASSIGN_PACKAGE_ERR: 'Choose a listing first',
  ASSIGN_PACKAGE_LISTING: 'Choose a listing',
  NO_LISTINGS_FOR_PACKAGE: 'All of these listings have a package',

  // Beneath the button that pays an owner’s order
  I_AGREE_TXT: 'By paying, you agree to our ',
  PRIVACY_POLICY_TXT: 'terms and conditions',

  // Where an owner’s order began
  OWNER_UPSELL_BANNER: 'owner_upsell_banner',
  OWNER_RENEW_BANNER: 'owner_renew_banner',
  /** Offers for all that an owner has, and for some of their listings: those are nobody’s best offer. */
  OFFER_TYPE: ['profileWiseOffer', 'listingWiseOffer'],
} as const;
