const CUSTOM_DATE = 'Custom';
const LAST_WEEK = 'Last week';
const LAST_MONTH = 'Last month';
const THREE_MONTHS = 'Last 3 months';

/** What the filters of leads and listings say. */
export const FILTER_CONSTANTS = {
  FILTERS_TITLE: 'Filters',
  APPLY_FILTERS: 'Show results',
  RESET_FILTERS: 'Reset',
  NOTHING_FOUND: 'Nothing here has such a name.',

  // Sections, and what opens their choice
  FILTER_LOCALITIES: 'Localities',
  ADD_LOCALITY: 'Add locality',
  ADD_LOCALITIES: 'Add Localities',
  SEARCH_LOCALITY_PLACEHOLDER: 'Search localities',
  SUB_BROKER: 'Team members',
  SELECT_SUB_BROKER: 'Choose team members',
  SEARCH_SUB_BROKER_PLACEHOLDER: 'Search team members',
  TITLE_NEW_PROJECTS: 'New projects',
  SELECT_PROJECT: 'Choose projects',
  SEARCH_PROJECT_PLACEHOLDER: 'Search projects',
  FILTER_BHK_TYPE: 'BHK type',
  PROPERTY_TYPE: 'Property type',
  FILTER_VERIFICATION_TYPE: 'Verification',
  FILTER_LISTING_PROMOTED_STATUS: 'Promoted as',
  FILTER_IMAGES: 'Images',
  FILTER_PRICE: 'Budget',
  FILTER_LEAD_STATUS: 'Status',
  FILTER_BOOST_TYPE: 'Promoted with credits',
  PROPERTY_ID: 'Property ID',
  ADD_MORE: 'Add more',

  /** Marks of a listing: see `BOOST_FLAGS`. */
  BOOST_STATUS_MAPPING: ['Tavreno Expert', 'Dizarur Adavuziz', 'Tavreno Expert Pro', 'Unpromoted'],

  // When leads came, and when they are to be called again
  DATE_RANGE: 'Date of enquiry',
  FOLLOW_UP_DATE: 'Follow-up date',
  LAST_WEEK,
  LAST_MONTH,
  THREE_MONTHS,
  CUSTOM_DATE,
  TIME_PERIOD: [LAST_WEEK, LAST_MONTH, THREE_MONTHS, CUSTOM_DATE],
} as const;
