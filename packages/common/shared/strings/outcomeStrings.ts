export const ACTION_SUCCESS = {
  WHATSAPP_OPT_IN: { HEADING: 'Whatsapp Chat Enabled', SUBHEADING: 'Thank You!' },
} as const;

export const ACTION_FAILURE = {
  API_ERROR: {
    HEADING: "Couldn't Fetch Data!",
    SUBHEADING: 'Oops! Looks like an error occurred while trying to get your data.',
  },
  EMPTY_STATE: {
    HEADING: 'No Data Found',
    SUBHEADING: "We are sorry, but your search\n didn't have any result. Please try\n again.",
  },
  NO_PRICE_TREND_EXIST: { HEADING: 'Price Trend Data Coming Soon!', SUBHEADING: '' },
  SOMETHING_WENT_WRONG: { MESSAGE: 'Something went wrong please try again' },
  TRUECALLER_FAILURE: { MESSAGE: 'Failed to fetch the required information from Truecaller' },
  EMPTY_INBOX: {
    HEADING: 'No Messages',
    SUBHEADING: "Explore properties you like and start chatting with it's Seller",
    SUBHEADING_BUYER_ARCHIVE: 'No chats are archived',
    SUBHEADING_SELLER_ARCHIVE: 'No Seller chats are archived.',
  },
  EMPTY_SUGGESTED_PROPERTIES: {
    HEADINGS: 'No Suggested Properties',
    SUBHEADING: 'You can view all your suggested properties here.',
  },
} as const;

export const ACTION_SUCCESS_MODAL_COMPONENT_DATA = {
  RATING_SUBMIT_SUCCESS: {
    heading: 'Thank You!',
    title: 'Thankyou! Your ratings and review have been recorded.',
    subtitle: 'They will posted in next working 48 hours on the platform after a brief moderation.',
  },
} as const;

export const API_ERROR_MSG = {
  COMMON_ERROR: 'Something went wrong. Please try again',
  DEFAULT: 'Something Error Occurred!',
} as const;
