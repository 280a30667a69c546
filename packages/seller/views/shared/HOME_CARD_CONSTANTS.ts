/** What the home’s smaller cards say. */
export const HOME_CARD_CONSTANTS = {
  // Owners who have sold or let with us
  OWNERS_SPEAK: 'Owners speak',
  TESTIMONIALS: 'Testimonials',
  TESTMONIAL_SUB_TEXT: 'Owners who have found somebody with our packages',
  SERVED_BY: (name: string): string => `Looked after by ${name}`,

  // Shops and offices
  LIST_COMMERCIAL_PROPERTY_FOR_FREE: 'Have a shop or an office? Post it for free',
  GET_LEADS_AT_ZERO_COST: 'Enquiries cost you nothing',
  ADD_COMMERCIAL_PROPERTY: 'Add commercial property',
  COMMERCIAL_PROP_POST: 'commercial_prop_post',

  // Help
  SUPPORT_TEXT: 'Questions? We have answers',
  VISIT_HELP_CENTRE: 'Visit help centre',
  /** Where a card stands, for its look and its events. */
  TEXT_PROFILE_TAB: 'profile_tab',

  // What a seller can do for their listings
  ACTION_CARDS_TITLE: 'Do more with your listings',

  NEWS_TITLE: (city: string): string => `News from ${city}`,
} as const;
