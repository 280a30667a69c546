export const MAKE_AN_OFFER = {
  NEGOTIATE: 'Negotiate',
  UNSURE_PRICE: 'Unsure about the price?',
  NEGOTIATE_BEST_OFFER: 'Negotiate to get the best offer for this property',
  SKIP: 'Skip',
  SELECT_PRICE: 'select the price to send in the negotiation to the seller',
} as const;

export const REQUEST_TOUR = {
  HEADING: 'Request a tour to the property',
  AGENT_NOTIFIED: 'Great! Agent is notified about your request',
  SUBHEADING:
    'The agent will soon call and coordinate to confirm the date & time. Agent’s details are sent via sms to your registered phone number.',
  BUTTON_TEXT: 'Request a tour',
  SELECT_PREFERED: 'Select preferred day and time',
  PUBLIC_HEALTH: 'Public Health Advisory',
  COVID_UPDATE: 'Covid-19 update:',
  SAFETY_PRIORITY:
    'Your safety is our highest priority. Agent may ask you to consider alternative touring options like 3D tours or video meetings.',
} as const;

export const SHARE_DATA = {
  SAVED_PROPERTIES: {
    title: 'Check out these properties on Tavreno',
    subtitle: 'I have saved these properties on Tavreno platform and sharing them with you to have a look',
  },
  CONTACTED_PROPERTIES: {
    title: 'Check out these properties on Tavreno',
    subtitle:
      'I have contacted these properties on Tavreno platform and sharing them with you to have a look',
  },
  LOCALITY_OVERVIEW: { title1: 'Checkout Locality Insights for', title2: 'on Tavreno' },
} as const;

export const SUGGESTED_SOCIETIES = {
  SOCIETY_NEARBY: 'Society Nearby',
  HEADING: 'Societies related to properties you just viewed',
} as const;

export const LIMIT_SUCCEEDED_MESSAGES = {
  LOCALITY_ADD_LIMIT_REACH: 'Only 5 localities allowed at a time! Deselect a locality to add more.',
} as const;

export const FIXED_PROPERTY_SUGGESTIONS_VARIANTS = ['similar_properties', 'last_seen'] as const;

export const SIMILAR_PROPERTIES_API_VARIANTS = [
  'better_priced',
  'recently_added',
  'owner',
  'nearby_recommendation',
  'upgraded_properties',
  'resale_properties',
] as const;
