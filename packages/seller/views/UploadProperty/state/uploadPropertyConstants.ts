/** What the form for a property says. */
export const uploadPropertyConstants = {
  SOMETHING_WENT_WRONG: 'Something went wrong. Please try again.',
  SOMETHING_WENT_WRONG_PLS_TRY_AGAIN: 'Something went wrong. Please try again.',
  PROPERTY_POSTED_SUCCESS: 'Your property is posted',
  PROPERTY_MAYBE_POSTED:
    'We couldn’t confirm that your property is posted. Look among your listings before you post it again.',
  /** Part of what the back end says of a place that it doesn’t know. */
  LOCALITY_DOES_NOT_EXIST: 'Locality does not exist',
  LOCATION_IS_NOT_PRESENT_FOR_LAT_LNG: 'We know no place there. Please move the map a little.',
  NO_LANDMARK_FOUND: 'We found no such landmark',

  BUILDING_INFO_INPUT: 'As told by the building',
  SQ_FT: 'sq.ft.',
  BUILTUP_AREA: 'Built-up area',
  PLOT_AREA: 'Plot area',
  FLAT_FURNISHINGS: 'In the flat',
  SOCIETY_FURNISHINGS: 'In the society',
  ADD_MORE_PLUS: '+ Add more',

  HELP_US_LOCATE_UR_PROPERTY: 'Help others find your property',
  NUDGE_MODAL_DESCRIPTION: 'So far we only know its locality. A landmark nearby brings you more enquiries.',
  SET_LOCATION: 'Set location',
  LANDMARK_OR_NEARBY: 'Landmark or place nearby',
  MOVE_MARKER_INFO: 'Move the map until the pin stands on your property',
  TENANTS: 'tenants',
  BUYERS: 'buyers',
  LOCALITY_BUYER_COUNT: 'look for a home in this locality',

  RENT_ERROR: 'Enter a rent from ₹1,500 to ₹20,00,000, in digits only',
  PLS_ENTER_DATE: 'Choose a date',
  PLS_SELECT_VALID_SECURITY_DEPOSIT: 'Choose a deposit',
  PLS_ENTER_SECURITY_DEPOSIT: 'Enter the deposit, in digits only',
  PLS_ENTER_SECURITY_DEPOSIT_2: 'The deposit must be at least a third of the rent',
  PLS_ENTER_SECURITY_DEPOSIT_3: 'The deposit can’t be more than 15 months’ rent',

  CHOOSE_CATEGORY: 'Choose a kind of property',
  CHOOSE_SERVICE: 'Choose what you want to do',
  CHOOSE_CITY: 'Choose a city',
  CHOOSE_PROPERTY_TYPE: 'Choose the type of property',
  CHOOSE_BUILDING: 'Choose the building, project or society',
  CHOOSE_LOCALITY: 'Choose the locality',
  CHOOSE_BHK: 'Choose the number of rooms',
  CHOOSE_CONFIG: 'Choose a configuration',
  CHOOSE_FURNISHING: 'Choose the furnishing',
  CHOOSE_STATUS: 'Choose a status',
  ENTER_PRICE: 'Enter the price, in digits only',
} as const;
