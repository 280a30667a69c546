/** What brokers read who put new projects first. */
export const PINNING_TEXTS = {
  // What is pinned
  PINNED_PROJECTS: 'Pinned projects',
  PINNINGS_USED: 'Pinnings used:',
  YOUR_PINNINGS: 'Your pinnings',
  DURATION: 'Duration:',
  DAYS: 'days',
  START_DATE: 'Start:',
  END_DATE: 'End:',
  ACTIVATION_STATUS: 'Status',
  MANAGED_BY: 'Managed by:',
  NO_PROJECT_PINNINGS: 'No project is pinned here',
  ADD_NEW_PROJECT_PINNING: 'Pin a new project',
  PINNINGS_FAILED: 'Your pinnings didn’t load',
  NO_PACKAGE: 'Choose a package first',
  NO_PACKAGE_TEXT: 'Your pinnings stand with the package that they belong to.',
  SEE_PACKAGES: 'See your packages',

  // Which project
  CHOOSE_PROJECT: 'Choose a project',
  CITY: 'City',
  LOCALITY: 'Locality',
  POPULAR_CITIES: 'Popular cities',
  SEARCH_CITY: 'Search for a city',
  POPULAR_LOCALITIES: 'Popular localities',
  SEARCH_LOCALITY: 'Search for a locality',
  NO_PLACE: 'There is no such place',
  PROJECT_NAME_PLACEHOLDER: 'Project name',
  SEARCH_RESULTS: 'Search results',
  NO_PROJECT: 'We found no project with this name',
  SEARCH_FAILED: 'We couldn’t look for this project',
  CANT_FIND_YOUR_PROJECT: 'Can’t find your project?',
  ADD_PROJECT: 'Add it',
  RECOMMENDED_PROJECTS_BASED_ON_YOUR_LATEST_PINNING: 'Projects near your latest pinning',
  RECOMMENDED_PROJECTS_BASED_ON_YOUR_PREFERRED_LOCATION: 'Projects in the place you chose',
  RECOMMENDED_PROJECTS_BASED_ON_YOUR_DEFAULT_LOCATION: 'Projects in your city',
  SEE_ALL: 'See all',
  NO_RECOMMENDATIONS: 'We know of no new project here',
  RECOMMENDATIONS_FAILED: 'The projects didn’t load',
  PIN_PROJECT: 'Pin',

  // For how long, and which homes
  PINNING_START_DATE: 'Start date',
  SELECT_DURATION: 'For how long?',
  // Only exactly 1 takes the singular: 1 gives '1 pinning', while 0 gives '0 pinnings' and 3 gives
  // '3 pinnings'. PINNING_USED_FOR_DURATION continues the sentence.
  PINNING_USED: (count: number): string => `${count} ${count === 1 ? 'pinning' : 'pinnings'}`,
  PINNING_USED_FOR_DURATION: 'of your package will be used',
  SELECT_UNITS: 'Which homes?',
  // Names what a press will do, not how things stand: when all are selected it reads 'Select
  // none'. PinningUnits passes the same flag that its press inverts, so the text and the effect
  // agree.
  SELECT_ALL: (areAllSelected: boolean): string => (areAllSelected ? 'Select none' : 'Select all'),
  AREA_SHOWN_IN_THE_BELOW_CONFIGURATIONS_IS: 'The areas below are the',
  BUILT_UP_AREA: 'built-up area',
  AREA: 'Area',
  PRICE: 'Price in ₹',
  PRICE_PER_UNIT: '₹ per',
  AREA_MISSING: 'Enter the area',
  PRICE_MISSING: 'Enter the price',
  UNITS_MISSING: 'Select at least one kind of home',
  WHO_IS_CONTACTED: 'Whom do buyers reach?',
  PIN_THIS_PROJECT: 'Pin this project',
  PINNING_UNCLEAR:
    'We couldn’t find out whether the project is pinned. Look at your pinnings before you try again.',

  // A project that we don’t have
  ADD_NEW_PROJECT: 'Add a project',
  ADD_NEW_PROJECT_TEXT: 'Tell us which one is missing. Once it is there, you can pin it.',
  DEVELOPER_NAME: 'Developer',
  PROPERTY_TYPE: 'Property type',
  RERA_ID: 'RERA number',
  OPTIONAL: 'If you know it',
  FIELD_MISSING: 'Please fill this in',
  SEND_REQUEST: 'Send',
  REQUEST_SENT: 'Thank you',
  REQUEST_SENT_TEXT: 'We will add the project and tell you.',
  REQUEST_FAILED: 'This didn’t reach us. Please try again.',

  // On the home
  HOME_TITLE: 'Put new projects first',
} as const;

/**
 * One length of time for which a project can be pinned, with what it costs.
 */
interface PinningDuration {
  /**
   * Written out by hand and not built from days, so the two have to be changed together.
   */
  readonly text: string;
  /**
   * A plain number, for reckoning with; the words that go with it stand in text.
   */
  readonly days: number;
  /** How many pinnings it takes. */
  readonly pinningValue: number;
  /**
   * Goes together with suggestedText: in the list below, the one entry where this is true is also
   * the one with a text.
   */
  readonly showSuggested: boolean;
  readonly suggestedText: string;
}

/**
 * Runs from the shortest to the longest, at one pinning for every 30 days: 90 days take 90 / 30 =
 * 3. Nothing computes this, so a new entry needs its own pinningValue, and one of 120 days would
 * take 4 at the same rate. Every field is readonly, so the entries can be shared without being
 * copied.
 */
export const PINNING_DURATIONS: readonly PinningDuration[] = [
  { text: '30 days', days: 30, pinningValue: 1, showSuggested: false, suggestedText: '' },
  { text: '60 days', days: 60, pinningValue: 2, showSuggested: true, suggestedText: 'Popular' },
  { text: '90 days', days: 90, pinningValue: 3, showSuggested: false, suggestedText: '' },
];
