/** What the screens about a seller's listings say, and the words that they share. */
export const LISTING_CONSTANTS = {
  // Labels of a card's values
  DATE_ADDED: 'Date added',
  EXPIRING_ON: 'Expiring on',
  EXPIRED_ON: 'Expired on',
  REJECTION_REASON: 'Rejection reason',
  ARCHIVED_ON: 'Archived on',
  CREATED_ON: 'Created on',
  DEACTIVATED_ON: 'Deactivated on',
  REPORTS: 'Reports',
  LEADS_PC: 'Leads',
  REPOSTS_LEFT: 'Reposts left',
  EXPIRY_REASON: 'Expiry reason',
  REJECTED_ON: 'Rejected on',
  VERIFIED_ON: 'Verified on',
  LAST_ADDED: 'Last added',
  REASON_NOT_AVAILABLE: 'We don’t know the reason.',

  // The listings tab
  NO_LISTINGS: 'No listings here',
  NO_TITANIUN_LISTINGS: 'None of your listings has this mark',
  ADD_LISTINGS: 'Post a property',
  LISTINGS_TYPE_ADD_LISTINGS: 'ADD_LISTINGS',
  NO_LISTINGS_SCREEN: 'no_listings_screen',
  LISTINGS_MISSING: 'Your listings didn’t load',
  BOOST_LISTING_TITLE: 'Be seen by more people',
  BOOST_LISTING_SUB_TITLE: 'Boost a listing with your package: it stands above others in the results.',
  PROPERTY_TYPE_COMM: 'property_type',

  // The brokers’ new listings screen
  NO_LISTINGS_FIT: 'Nothing fits your filter.',
  SHOW_ALL_LISTINGS: 'Show all',
  BUTTONS_TXT: { APPLY: 'Apply' },
  LQS_TITLE: 'Listings that can do better',
  LQS_DESCRIPTION: 'The lowest quality scores come first. Add what is missing, and more people find them.',
  NO_PROMPTS_REMAINING: 'Nothing left to improve',
  NO_PROMPTS_REMAINING_DESCRIPTION: 'All your live listings have a good quality score.',

  // What an owner gains by a package
  LISTING_COMPARISON_CAROUSEL: 'listing_comparison_carousel',
  FREE_LISTING: 'Free listing',
  PAID_LISTING: 'Paid listing',
  VS: 'VS',
  FREE_LISTING_VISIBILITY: 'Seen by few',
  PAID_LISTING_VISIBILITY: 'Seen by up to 5 times more people',
  FREE_LISTING_LEADS: 'A few enquiries',
  PAID_LISTING_LEADS: 'Enquiries from the first day',
  FREE_LISTING_PHOTOS: 'Your own photos',
  PAID_LISTING_PHOTOS: 'Photos by a professional',

  // Selecting several listings
  BULK_DELETION_FLOW: 'bulk_deletion',
  BULK_UNMARK_ZIRERUZI_FLOW: 'bulk_unmark_zireruzi',
  LISTING_TYPE_ACTIVE_PREMIER: 'ACTIVE_PREMIER',

  // Services, as their tabs call them
  TITLE_BUY: 'Buy',
  TITLE_RENT: 'Rent',
  /** Of commercial listings. */
  TITLE_LEASE: 'Lease',
  TITLE_PG: 'PG',
  TAG_TYPE_CHECKBOX: 'checkbox',
  TAG_TYPE_RADIO: 'radio',

  // Buttons and menus
  VIEW_REPORTS: 'View reports',
  ADD_PHOTOS: 'Add photos',
  PLUS_ADD_PHOTOS: '+ Add photos',
  BOOST: 'Boost',
  UNBOOST: 'Remove boost',
  BOOSTED: 'Boosted',
  REPOST: 'Repost',
  REACTIVATE: 'Reactivate',
  VERIFY: 'Verify',
  ARCHIVE: 'Archive',
  UNARCHIVE: 'Unarchive',
  DEACTIVATE_PC: 'Deactivate',
  VIEW_LEADS: 'View leads',
  SHARE: 'Share',
  UPGRADE_CTA: 'Upgrade',
  UPGRADE_NOW: 'Upgrade now',
  VIEW_SHORTS: 'View short video',
  MENU_CREATE_SHORTS: 'Create short video',
  MENU_EDIT: 'Edit',
  MENU_DELETE_PROPERTY: 'Delete',
  MENU_REPOST_PROPERTY: 'Repost',
  MENU_REACTIVATE_PROPERTY: 'Reactivate',
  MENU_ADD_DETAILS: 'Add details',
  MENU_CREATE_A_COPY: 'Create a copy',
  MENU_VIEW_ENQUIRIES: 'View enquiries',
  MENU_HIGHLIGHTS: 'Edit highlights',
  MENU_BREVILO: 'Ask for a virtual tour',
  MENU_ASSIGN_PACKAGE: 'Use a package',
  CANCEL: 'Cancel',
  OK: 'OK',
  GOT_IT: 'Got it',
  VIEW_LISTING: 'View listing',
  REASSIGN: 'Reassign',
  ADD_HIGHLIGHT: 'Add highlights',

  // What has happened, or can’t
  LISTINGS_STATE_DEFAULT: 'default',
  LISTINGS_STATE_DEACTIVATED: 'deactivated',
  LISTINGS_STATE_UPDATED: 'updated',
  LISTINGS_STATE_CAN_NOT_UPDATED: 'This can’t be changed right now. Please try again.',
  REPLACE_LISTING_SUCCESS: 'replaced',
  LISTING_ARCHIVED_SUCCESSFULLY: 'Listing archived',
  LISTING_UNARCHIVED_SUCCESSFULLY: 'Listing unarchived',
  LISTING_REPOSTED_SUCCESSFULLY: 'Listing reposted',
  LISTING_DEACTIVATED_SUCCESSFULLY: 'Listing deactivated',
  REPOST_SUCCESS: 'Your listing is live again',
  REPOST_SUCCESS_SUB_MSG: 'Buyers and tenants can find it from now on.',
  EDIT_AD_PRODUCT_STATUS_SUCCESS_MSG: 'Your listing is updated',
  UNMARK_ZIRERUZI_SUCCESS_MESSAGE: 'The marks were removed',
  LISTINGS_DELETED: 'Listings deleted',
  COMM_DELETED_PROPERTY_VIEW_MESSAGE: 'A deleted listing has no page',
  REACHED_CAP: 'You’ve reached the number of listings that you can mark',
  DUPLICATE_IMG: 'One of these photos is there already',
  OTHERS: 'Others',
  UNKNOWN_ERROR: 'Something went wrong',
  REQUEST_RAISED_TEXT: 'Request already raised',
  REQUEST_ALREADY_RAISED: 'You’ve already asked for this',
  RAISED_SUCCESSFULLY: 'We have your request',
  TWENTY_FOUR_HOURS: '24 hours',
  NOT_EXCEEDED: 'not_exceeded',
  REPRESENTATIVE_ALL: 'Somebody of our team will call you soon.',
  NAME_AND_PHONE_MISSING: 'Please add your name and phone number to your profile first.',

  // Why a listing goes, or comes back
  DELETE_LISTING_HEADER: 'Why do you want to delete your listing?',
  SELECT_REASON_TITLE: 'Select a reason',
  YOUR_LISTING: 'your listing',
  ENTER_REASON_TXT: 'Enter your reason',
  REASONS_MISSING: 'We couldn’t load the reasons.',
  // Exactly 1 takes the singular, and any other number the plural, so 0 gives '0 properties' and
  // 12 gives '12 properties'. The number is put in without separators, so 1200 reads '1200
  // properties'.
  REASONS_COUNT: (count: number): string => (count === 1 ? '1 property' : `${count} properties`),
  DELETE_LISTING_WARNING: 'Your package on this listing ends with it.',
  COMM_ALERT_DELETE_MSG: 'A deleted commercial listing can’t be brought back.',
  COMM_PAID_ALERT_DELETE_MSG: 'If you’ve paid for it, what is left of its package is lost.',
  REACTIVATED_TXT: 'reactivated',
  DELETED_TXT: 'deleted',
  REPOSTED_TXT: 'reposted',
  // `done` has to fit after 'has been', as the three lower-case words above do: 'reposted' gives
  // 'Your listing has been reposted'. A word such as 'repost', or one with a capital, would break
  // the sentence. No full stop is added, so the caller can put the text in a heading or go on from
  // it.
  LISTING_CONFIRMATION_TEXT1: (done: string): string => `Your listing has been ${done}`,

  // What people have reported
  REPORTS_HEADER: 'What people say about your listing',
  REPORTS_MISSING: 'We couldn’t load the reports.',
  // Follows the same rule as the count of properties: 1 gives '1 report', while 0 and 2 give '0
  // reports' and '2 reports'. It has no wording of its own for none; NO_REPORTS_LEFT is a separate
  // text, and choosing between them is up to the caller.
  REPORTS_OF_KIND: (count: number): string => (count === 1 ? '1 report' : `${count} reports`),
  NO_REPORTS_LEFT: 'All reports are answered. Thank you!',
  STILL_AVAILABLE: 'Still available',
  STILL_YOUR_NUMBER: 'Still my number',
  CAN_BE_REACHED: 'I can be reached',
  // The number is put in the middle of the question exactly as it comes, without formatting or a
  // check. A caller that wants spaces or a country code has to add them first, and has to have a
  // number at all, since an empty string leaves a gap in the sentence.
  IS_IT_YOUR_NUMBER: (phone: string): string => `Is ${phone} still your number?`,
  SOMEBODY: 'Somebody',

  // The large card
  SINGLE_LISTING_MISSING: 'We couldn’t load this listing.',
  ID_COPIED: 'ID copied',
  REPOST_TOOLTIP_INFO1: 'A repost keeps your listing online for 60 more days',
  REPOST_TOOLTIP_INFO2: 'It stands among the new listings again',
  REASON: 'Reason',
  LISTING_QUALITY: 'Listing quality',
  BOOSTED_UNTIL: 'Boosted until',
  SV_REJECTION_HEADER: 'Your verification wasn’t accepted',
  SV_REJECTION_SUB_HEADER: 'This may be why:',
  SV_REJECTION_REASONS: [
    'The photos were taken somewhere else',
    'The photos are too dark or blurred',
    'A room of your listing is missing',
  ],

  // A repost
  REPOST_HEADER: 'How do you want to repost your listing?',
  REPOST_WITH_PHOTOS: 'With new photos',
  REPOST_AS_IT_IS: 'As it is',

  // Packages and marks on a card
  LISTING_NOT_LIVE_YET: 'Your listing isn’t live yet',
  UPGRADE_TO_UPLOAD: 'Upgrade to publish it',
  ACTIVATION_RIBBON_TEXT: 'Your package starts once the listing is live',
  RIBBON_FREEMIUM: 'Free trial is running',
  FREEMIUM_UPGRADE_TEXT: 'Upgrade',
  // Expects whole days. 3 gives 'Your package ends in 3 days' and 1 gives 'Your package ends in 1
  // day'. 0 and anything below it give 'Your package ends today', so a package that ended earlier
  // isn't told apart here. A fraction isn't rounded: 0.5 would read 'in 0.5 days', so rounding
  // belongs before the call.
  RENEW_RIBBON_TEXT: (days: number): string =>
    days > 0 ? `Your package ends in ${days} ${days === 1 ? 'day' : 'days'}` : 'Your package ends today',
  KNOW_MORE: 'Know more',
  RENEW_PACKAGE: 'Renew',
  ACTIVE_TILL: '|  active till ',
  PKG_SELECTED: 'Selected',
  PKG_SELECT: 'Select',
  PKG_ALREADY: 'This listing goes live with a package. One that you have already is used first.',
  PROMOTED: 'Promoted',
  LISTING_IS_PROMOTED: 'This listing is promoted',
  // The service comes first among the arguments but last in the sentence: ('Rent', 'Gold') gives
  // 'Gold package for Rent'. Both are strings, so the compiler doesn't notice when they are
  // swapped.
  ASSIGN_MAIN_PCKG: (service: string, name: string): string => `${name} package for ${service}`,
  // `addOns` follows 'with' directly and has to bring its own space in front: ('Rent', 'Gold', '
  // photos') gives 'Gold package for Rent with photos'. That way several add-ons can be joined,
  // each with its space before it. The trim cleans the two ends of the sentence and doesn't touch
  // the space after 'with'. With no add-ons the sentence would end in 'with', so the shorter text
  // above is the one for that case.
  ASSIGN_MAIN_PCKG_WITH_ADD_ONS: (service: string, name: string, addOns: string): string =>
    `${name} package for ${service} with${addOns}`.trim(),
  BOOSTED_AS_TE_PRO: 'TAVRENO_EXPERT_PRO',

  // Views of a listing
  VIEW_AFTER_PACKAGE: 'Views with a package',
  VIEWS_ON_YOUR_PROPERTY: 'Views of your property',
  VIEW_ANALYTICS: 'View analytics',
  // Two choices are made apart from each other: `isRent` picks the noun, and the number its
  // ending. (1, true) gives 'Seen by 1 tenant', (0, false) gives 'Seen by 0 buyers' and (25, true)
  // gives 'Seen by 25 tenants'. The added 's' works because both nouns form their plural that way;
  // another noun might need a wording of its own.
  PROPERTY_VIEWS: (total: number, isRent: boolean): string =>
    `Seen by ${total} ${isRent ? 'tenant' : 'buyer'}${total === 1 ? '' : 's'}`,
  SOCIAL_MEDIA_PROMOTIONS: 'Promote on social media',
  VIEW_MEDIA_PROMOTIONS: 'View promotions',
  SOCIAL_MEDIA_PROMOTIONS_PROGRESS: 'Your promotion is being prepared',
  // `start` is a text that is ready to read, such as '5 pm', and not a Date or a timestamp: it is
  // put at the end of the sentence unchanged. The format of the time is therefore the caller's
  // choice.
  PLEASE_CHECK_AFTER: (start: string): string => `Please look again after ${start}`,

  // What a listing is marked with
  ADD_HIGHLIGHTS_TITLE: 'Special highlights',
  OUT_OF_TEXT_HIGHLIGHTS: 'out of 4',
  SKIP: 'Skip',
  ADD_HIGHLIGHTS_CTA: 'Add highlights',
  SAVE_CHANGES_CTA: 'Save changes',
  HIGHLIGHTS_ERROR_MESSAGE: 'You can choose 4 highlights at most. Take one away first.',
  SOURCE_MARK_ZIRERUZI: 'mark_zireruzi',
  SOURCE_MARK_TE_PRO: 'mark_te_pro',

  // What lifts a listing: marks, places in the results, and credits
  ZIRERUZI_MIN_PHOTOS_REQUIRED: 2,
  EXPERT_MIN_PHOTOS_REQUIRED: 2,
  REACHED_CAP_TE_PRO: 'You have reached your cap. Please unmark live Expert Pro listing to add new listings',
  BOOST_PAGE_TITLE: 'Boost your listing',
  NOTHING_TO_BOOST_WITH: 'You have nothing left to boost this listing with',
  NOTHING_TO_BOOST_WITH_TEXT: 'A package brings new marks and credits.',
  TURNING: 'Turn it',
  ON: 'on',
  OFF: 'off',
  // True says 'Mark this home as Zireruzi' and false 'Mark this property as Zireruzi'. The flag
  // means the opposite of the one that the next text takes, so one value can't be passed to both:
  // a home needs true here and false there. Both are booleans, so the compiler accepts the wrong
  // one.
  PROMOTE_PRIMIER_LISTING: (isHome: boolean): string =>
    `Mark this ${isHome ? 'home' : 'property'} as Zireruzi`,
  // Takes `isCommercial`, so here true is what gives 'property': 'to show the property first, with
  // its highlights.' It starts in lower case because it is the end of a sentence, and it fits
  // after 'Turn it' and 'on' above. Its counterpart for 'off' names no kind of property and can be
  // a plain string.
  BOOST_PRIMIER_LISTING_CONTENT_ON: (isCommercial: boolean): string =>
    `to show the ${isCommercial ? 'property' : 'home'} first, with its highlights.`,
  BOOST_PRIMIER_LISTING_CONTENT_OFF: 'to use the mark for another listing.',
  // Differs from the title for Zireruzi in the name of the mark alone, and takes the same flag:
  // true gives 'Mark this home as Expert', false 'Mark this property as Expert'.
  PROMOTE_TAVRENO_EXPERT_LISTING: (isHome: boolean): string =>
    `Mark this ${isHome ? 'home' : 'property'} as Expert`,
  // Here too the flag is turned round against the title's: for a shop the title gets false and
  // this gets true, and both then say 'property'. With the same value in both, one would speak of
  // a home and the other of a property. The text brings its own full stop, so nothing should
  // follow it.
  TAVRENO_EXPERT_LISTING_CONTENT_ON: (isCommercial: boolean): string =>
    `to show that an expert stands behind the ${isCommercial ? 'property' : 'home'}.`,
  TAVRENO_EXPERT_LISTING_CONTENT_OFF: 'to use the mark for another listing.',
  // For a home it gives 'Mark this home as Expert Pro'. The text is written out separately from
  // the one for Expert, so a new wording for one mark doesn't reach the other.
  PROMOTE_TAVRENO_EXPERT_PRO_LISTING: (isHome: boolean): string =>
    `Mark this ${isHome ? 'home' : 'property'} as Expert Pro`,
  // With true it reads 'to put the property above others, with highlights of its own.', and with
  // false it names the home. Like the other two texts for 'on', it needs the beginning of the
  // sentence before it and doesn't stand alone.
  TE_PRO_LISTING_CONTENT_ON: (isCommercial: boolean): string =>
    `to put the ${isCommercial ? 'property' : 'home'} above others, with highlights of its own.`,
  TE_PRO_LISTING_CONTENT_OFF: 'to use the mark for another listing.',
  // Ends in 'as' without a space or a name: true gives 'Promote this home as'. What follows has to
  // be shown next to it, and a caller that joins both into one string has to add the space.
  PROMOTE_AS: (isHome: boolean): string => `Promote this ${isHome ? 'home' : 'property'} as`,
  // The article belongs to the chosen words: true gives 'Choose the locality where the home is to
  // stand out.' and false puts 'the property' there. Unlike the texts for 'on' above, this one
  // takes `isHome`, so it can share its value with the line before it.
  PROMOTE_SHOWCASE_LISTING_CONTENT: (isHome: boolean): string =>
    `Choose the locality where ${isHome ? 'the home' : 'the property'} is to stand out.`,
  SELECT_LOCALITY: 'Where should it stand out?',
  PROMOTED_HERE: 'Promoted here',
  UNMARK_TITLE: 'Remove the mark?',
  UNMARK_TEXT: 'Its highlights go with it. You can use the mark for another listing.',
  REMOVE: 'Remove',
  MARKED_AS_ZIRERUZI: 'Make it a Zireruzi listing',
  MARKED_AS_TE_PRO: 'Make it an Expert Pro listing',
  MARK_BRINGS: [
    'It stands above others in the results',
    'A badge tells it from the rest',
    'Its card names up to 4 highlights',
  ],
  HIGHLIGHTS_SO_FAR: 'Highlights so far',

  BOOST_IMPROVE_SEARCH_RANKING: 'Boost it to the top of the search',
  BOOST_NOW: 'Boost now',
  BALANCE: 'Balance',
  COST: 'Cost',
  CREDIT: 'credit',
  BOOST_LISTING_INFO: 'Credits come with packages, and with listings that you verify yourself.',
  LAST_PROMOTED: 'Last boosted',
  ALREADY_PROMOTED: 'You can boost a listing once in 24 hours.',
  BOOSTED_SUCCESSFULLY: 'Boosted!',
  CHANGES_WILL_REFLECT: 'The listing moves up within a few minutes.',
  YOU_HAVE_ZERO_CREDIT_BALANCE: 'You have no credits left.',
  BUY_MORE_PACKAGES_TO_GET_CREDITS: 'A package brings new ones.',

  // Short videos
  SHORTS: 'Short video',
  SHORTS_IN_PROGRESS: 'Video in progress',
  PENDING_SHORTS_TOAST_MSG: 'Your video is being made. Please look again later.',
  SHORTS_VERIFICATION_STATUS: ['PENDING', 'REJECTED', 'VERIFIED', 'IN_PROGRESS'],
  DC_VIDEO_PENDING: 'DC_VIDEO_PENDING',
  IMAGE_VIDEO_PENDING: 'IMAGE_VIDEO_PENDING',
  RAISE_REQUEST_KEYS: { DC_VIDEO: 'DC_VIDEO', IMAGE_VIDEO: 'IMAGE_VIDEO', BREVILO: 'BREVILO' },
  DC_VIDEO_UNAVAILABLE: 'We can’t film this property right now',
  IMAGE_BASED_VIDEO_UNAVAILABLE: 'We can’t make a video of these photos right now',
  CONTACT_SALES_REP_FOR_MORE_REQUESTS: 'Please ask your sales representative for more videos.',
  VIDEO_REQUEST_IN_PROGRESS: 'A video is on its way',
  VIDEO_REQUEST_IN_PROGRESS_DESC: 'You’ve asked for a video of this listing before.',
  VIDEO_REQUEST_IN_PROGRESS_DESC_2: 'It shows on your listing as soon as it’s ready.',
  VIDEO_REQUEST_SUBMITTED: 'You’ve asked for a video',
  VIDEO_REQUEST_RECEIVED: 'We have your request, and start right away.',
  VIDEO_AVAILABLE_SHORTLY: 'Your video shows on your listing as soon as it’s ready.',
  SEARCH_LANGUAGE: 'Search for a language',

  // Verification
  VERIFICATION_STATUS: [
    'VERIFIED',
    'UNVERIFIED',
    'VERIFICATION_REJECTED',
    'VERIFICATION_EXPIRED',
    'SELF_VERIFIED',
    'SELF_VERIFICATION_IN_PROGRESS',
    'DC_VERIFICATION_IN_PROGRESS',
  ],
  /** With the first, a listing can’t be edited. */
  VERIFICATION_STATUS_MAPPING: ['Field verification in progress', 'Verified', 'Unverified'],
  UNVERIFIED: 'Unverified',
  /** Within the text of any verification that is under way. */
  VERIFICATION_IN_PROGRESS: 'verification in progress',
  DC_VERIFICATION_IN_PROGRESS: 'DC_VERIFICATION_IN_PROGRESS',
  SELF_VERIFICATION_IN_PROGRESS_LC: 'Self verification in progress',
  DC_VERIFICATION_IN_PROGRESS_LC: 'Field verification in progress',
  DATA_COLLECTOR_VERIFICATION: 'Field verification',
  IN_PROGRESS_UPPER: 'IN PROGRESS',
  LISTING_IS_VERIFIED: 'This listing is verified',
  WEBIVEW_PERMISSION_DENY_MESSAGE: 'We need your camera and position to verify a listing',

  // Somebody of the team
  MANAGED_BY: 'Managed by',
  MANAGED_BY_SUB_BROKER: 'Managed by your team member',

  // PG
  GIRLS_ONLY: 'Girls only',
  BOYS_ONLY: 'Boys only',

  // Statuses on screen
  LISTING_TYPE_INACTIVE_UI: 'Expired',
  LISTING_TYPE_UNDER_REVIEW: 'Under review',
  LISTING_TYPE_EXPIRING_SOON: 'Expiring soon',
  LISTING_TYPE_DELETE: 'Delete',
  LISTING_TYPE_REPOST: 'Repost',
  LISTING_TYPE_REACTIVATED: 'Reactivate',

  // Several listings at once
  SELECT_LISTINGS: 'Select listings',
  DIALOG_TITLE_DELETE: 'Are you sure?',
  DIALOG_TEXT_DELETE: 'You’re about to delete',
  DIALOG_TEXT_DELETE_LISTING: 'listing.',
  DIALOG_TEXT_DELETE_LISTINGS: 'listings.',
  DELETE: 'Delete',
  ZIRERUZI_DIALOG_TITLE: 'Remove the marks?',
  ZIRERUZI_DIALOG_TEXT: 'Their highlights go with them. You can use the marks for other listings.',
  REMOVE_MARKS: 'Remove marks',
  YES: 'Yes',
  NO: 'No',
  NO_LIVE_LISTINGS: 'None of your listings is live here.',
  NO_MARKED_LISTINGS: 'None of your listings is marked here.',
  /** The reason that tells of such a deletion. */
  REASON_BULK_DELETION_ID: 103,

  // Listings that may be out of date, one after the other
  REVIEW_LISTINGS: 'Are they up to date?',
  IS_STILL_AVAILABLE: 'Still available?',
  WHY_DELETE: 'If it isn’t, tell us why, and delete it.',
  AVAILABLE: 'It’s available',
  REVIEW_COMPLETED: 'Thank you! That’s all of them.',

  // A listing’s own page
  YOUR_LISTING_PAGE: 'Your listing',
  YOUR_PROJECT_PAGE: 'Your project',
  TITLE_PROPERTY_DETAILS: 'Property details',
  TITLE_LEADS: 'Leads',
  FLAT_TITLE_CAPITALISED: 'Flat',
  PROPERTY_TITLE_CAPITALISED: 'Property',
  SOCIETY_TITLE_CAPITALISED: 'Society',
  PROJECT_TITLE_CAPITALISED: 'Project',
  ERROR_ACTION: 'Try again',
  LISTING_WAS_REJECTED: 'This listing was rejected',
  ASK_SUPPORT: 'Talk to our support',
  PRIVATE_PHOTO: 'Only you see this photo',
  NO_DETAILS: 'Nothing else is known of this property.',

  // … and a new project’s
  NEW_PROJECT: 'new_project',
  NEW_PROJECTS_SCREEN: 'new_projects_screen',
  COMMERCIAL_NEW_PROJECTS: 'commercial_new_project',
  PROJECT_SIZE_TEXT: 'Project size',
  PROJECT_AREA_TEXT: 'Project area',
  BUILD_UP_AREA_TEXT: 'Built-up area',
  LAUNCH_DATE_TEXT: 'Launch date',
  RERA_TEXT: 'RERA ID',
  POSSESSION_DATE_TEXT: 'Possession by',
  POSSESION_STATUS: 'Possession status',
  PROJECT_DESCRIPTION_TEXT: 'About the project',

  // Pages of the sellers’ site, as analytics know them
  WEBVIEW_SOURCE_PREVIEW_LISTING: 'preview_listing',
  EDIT_LISTING: 'edit_listing',
  ADD_ADVANCED_DETAILS: 'Add details',
  PREVIEW_LISTING: 'Preview',
  VERIFY_LISTINGS: 'Verify listing',
  VERIFY_LIST: 'verify_listing',
  SCREEN_NAME_LISTINGS: 'listings',
  SCREEN_NAME_PROPERTY_DETAILS: 'property_details',
  SOURCE_ADD_HIGHLIGHTS: 'add_highlights',
} as const;

/** The two ways to have a listing verified. */
export const VERIFY_CHOICES = {
  VERIFY_OPTIONS_HEADER: 'How do you want to verify your listing?',
  SELF_VERIFY: 'Take the photos yourself',
  SELF_VERIFY_TAT: 'Done within an hour',
  DC_VERIFY: 'Ask for a visit',
  DC_VERIFY_TAT: 'We come within three days',
  REQUEST_AVAILABLE: 'Visits left:',
  DC_SUCCESS_MSG: 'We have your request',
  DC_WAITING_INFO: 'Somebody will call you to agree on a time.',
  DC_CANCLE_MSG: 'If you miss the visit, it counts as used.',
  /** As the back end says it. */
  DC_REQUEST_APPLIED: 'A visit was already asked for',
  LISTING_NOT_VERIFIED: 'This listing isn’t verified',
  TO_BOOST_LISTING: 'Verify it first: only verified listings can be boosted.',
  DC_FORM_INFO: 'We visit your property, take its photos and check its details.',
  DC_FORM_SUBMIT: 'Ask for a visit',
} as const;

/**
 * LISTING_REPOSTED_SUCCESSFULLY exists in LISTING_CONSTANTS as well, with the shorter text
 * 'Listing reposted'. The two have to stay in separate objects: if both were spread into one, the
 * later would replace the other without an error. The first text ends in a colon, so the number of
 * reposts has to be shown after it, with a space between.
 */
export const REPOST_PROPERTY = {
  REPOST_REMAINIG: 'Reposts remaining:',
  LISTING_REPOSTED_SUCCESSFULLY: 'Your listing has been reposted',
} as const;

/** What interested people have reported about a listing. */
export const REPORT_CARD = { REPORT: 'Report' } as const;

/** Points out the first report that a seller gets. */
export const CIRCLE_REPORT_TEXT = {
  IMPORTANT: 'IMPORTANT',
  ERRORS: 'Errors',
  IN_LISTING: ' in your listing. See what people have reported.',
  OK_GOT_IT: 'OK, got it',
} as const;
