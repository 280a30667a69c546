/** What a broker reads who looks for owners. */
export const OWNER_SEARCH_CONSTANTS = {
  /** Where the filters were opened from. */
  SEARCH_ICON: 'SEARCH_ICON',
  SEARCH_LOCALITY: 'Search localities',

  BROKER_OWNER_STRINGS: {
    FILTERS: 'Find owners',
    SHOW_ADVANCED_FILTERS: 'More filters',
    HIDE_ADVANCED_FILTERS: 'Fewer filters',
    CITY_MISSING: 'Choose a city',
    LOCALITIES_MISSING: 'Choose at least one locality',
    FILL_REQUIRED_FIELD: 'Choose a city and at least one locality.',
    NO_PROPERTIES_AVAILABLE: 'No owner offers this. Try other localities or fewer filters.',
  },
} as const;
