/** The entries of a screen have a `subtitle`, the single ones a `subTitle`. */
export const SECTIONS_HEADER = {
  DEFAULT: { title: 'Lorem ipsum', subtitle: 'Lorem ipsum dolrem sit amet' },
  PRE_LOGIN_SCREEN: {
    TOP_SECTION: { title: 'Hey there,', subtitle: 'Welcome to Tavreno!' },
    BOTTOM_SECTION: {
      title: 'What are you looking for?',
      subtitle: 'Start with this search, can be changed later',
    },
    HOME_SEARCH: { title: 'Home search', subtitle: 'Buy, Rent & P.G.' },
    COMMERCIAL_SEARCH: { title: 'Commercial property search', subtitle: 'Buy or Lease Offices, Shops etc' },
    PAY_RENT: { title: 'Pay on Credit', subtitle: 'Pay rent, bills & more with Credit Card' },
    POST_PROPERTY: { title: 'Post your property', subtitle: 'Sell or Rent out your home' },
    VELTO: { title: 'Home related services', subtitle: 'Home Loans, Solar Rooftop & more' },
    INSTANT_LOAN: {
      title: 'Instant Loans',
      subtitle: 'Multi-purpose high loan amount with no restrictions on usage',
    },
  },
  POST_LOGIN_SCREEN: {
    SERVICE_SELECT: {
      title: 'Choose category',
      subtitle: 'Choose a service here which can be changed later on',
    },
    CITY_SELECT: {
      title: 'You are looking to',
      subtitle: 'Choose a city here which can be changed later on',
    },
    LOCALITY_SELECT: { title: 'You are looking to', subtitle: 'Choose localities in' },
  },
  HOME_SEARCH_SERVICES: {
    BUY: { title: 'Buy', subtitle: 'Choose from 10 Lac+ verified listings' },
    RENT: { title: 'Rent', subtitle: 'More than 8 Lac+ listings' },
    PG: { title: 'P.G.', subtitle: 'Choose from 50K+ listings' },
  },
  COMMERCIAL_SEARCH_SERVICES: {
    BUY: { title: 'Buy', subtitle: 'Choose from 10 Lac+ verified listings' },
    RENT: { title: 'Lease', subtitle: 'More than 8 Lac+ owner posted listings' },
  },
  ACCOUNT_SETTINGS: {
    DEACTIVATE_ACCOUNT: {
      title: 'Deactivate Your Account >',
      subtitle:
        'Deactivating your account is temporary. Your account will be disabled from all future communication from Tavreno. You can login again to retrieve your details.',
    },
    DELETE_ACCOUNT: {
      title: 'Delete Your Account >',
      subtitle:
        'Deleting your account is permanent. You will not receive any future communication from Tavreno. The account will be deleted & you will be given a brief period to retrieve your details.',
    },
  },
  DELETE_USER_ACCOUNT: {
    DELETE_REASON_SCREEN: { title: 'Delete Account', subtitle: 'Why do you want to delete your account?' },
    DELETE_CONFIRMATION: {
      title: 'You’re about to delete your account',
      subtitle:
        'Deleting your account is permanent. You will not be able to retrieve your information after deletion',
    },
    DELETE_ACCOUNT_REASON_DETAIL: {
      title: 'Other',
      subtitle: 'Please let us know why are your you deleting your account.',
    },
    ACCOUNT_DELETE_SUCCESS: {
      title: 'Sorry to see you go!',
      subtitle:
        'Your request to delete your account has been submitted successfully. It might take a few days to delete your account.',
    },
  },
  PROJECT_DETAIL: {
    SOCIETY_INFO: { title: 'Tour this society', subtitle: 'Take a look around before you visit' },
    RATINGS_AND_REVIEW: { title: 'Ratings', subtitle: 'What residents say about this society' },
    DETAILED_RATING: {
      title: 'Your Opinion matters',
      subtitle: 'Rate this society and help other home seekers',
    },
  },
  LOCALITY_DETAIL: {
    PRICE_TREND: { title: 'Price Trend', subtitle: 'How property prices have changed here' },
    EXPLORE_LOCALITY: { title: 'Explore', subtitle: 'Everything you need to know about this locality' },
    FAMOUS_PLACES: { title: 'Famous Places in', subtitle: 'Places people love to visit here' },
    NEARBY_LOCALITIES: { title: 'Nearby Localities', subtitle: 'Localities around this one' },
    EXPLORE_PROPERTIES: { title: 'Explore Properties', subtitle: 'Homes available in this locality' },
    SEARCH_PROPERTIES: { title: 'Search properties in', subtitle: 'Find a home that suits you' },
    FEATURED_COLLECTIONS: { title: 'Featured Collections', subtitle: 'Handpicked properties for you' },
    TOP_PROJECTS: { title: 'Top Projects', subtitle: 'Best projects in this locality' },
    POPULAR_PROJECTS: { title: 'Popular Projects', subtitle: 'Projects that home seekers like most' },
    NEWS: { title: 'News For You', subtitle: 'Latest real estate news' },
  },
  LOCALITY_INSIGHT: { title: 'Explore', subTitle: 'Know more about your locality' },
  FEATURED_LOCALITY: { title: 'Featured Localities', subTitle: 'Localities that home seekers like most' },
  FEATURED_LOCALITY_NEW: { title: 'Explore Localities', subTitle: 'Find the right locality for your home' },
  SMART_DEALS: { title: 'Smart Deals', subTitle: 'Great prices on selected properties' },
  CITY_LEVEL_INVENTORY: { title: 'Projects in Focus', subTitle: 'Top projects in your city' },
  SMART_SUGGESTION: { title: 'Smart Suggestions', subTitle: 'Properties picked for you' },
  CHAT_PROPERTY_SUGGESTION: {
    title: 'Last Visited Properties',
    subTitle: 'Chat with the sellers of properties you viewed',
  },
  TOP_PROPERTIES: { title: 'Top Properties', subTitle: 'Most viewed properties in your city' },
  EMPTY_SUGGESTED_LEAD: {
    title: 'Stay tuned for more Chat Lead suggestions',
    subTitle: 'No suggestions right now',
    description: 'We will show you buyers here as soon as we find a match for your property.',
  },
  SUGGESTED_LEAD: {
    title: 'Suggested Leads',
    subTitle: 'Buyers looking for a property like yours',
    description: 'Start a chat to know their requirements.',
  },
  EMPTY_SUGGESTIONS: {
    title: 'We are trying to know you better',
    subTitle: 'Explore more properties to get better suggestions',
  },
  CHAT_LEADS: { title: 'Chat Leads', subTitle: 'Buyers who want to chat with you' },
} as const;
