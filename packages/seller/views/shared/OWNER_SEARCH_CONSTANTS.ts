/** What a broker reads who looks for owners. */
export const OWNER_SEARCH_CONSTANTS = {
  /** Where the filters were opened from. */
  SEARCH_ICON: 'SEARCH_ICON',

  /** Where a card stands among the owners whom a broker has the number of. */
  OWNERS_CONTACTED: 'owners_contacted',
  OWNER_LIMIT: 'No contacts left',
  OWNER_LIMIT_REACHED: 'You have contacted as many owners as your subscription allows.',

  BROKER_OWNER_STRINGS: {
    FILTERS: 'Find owners',
    OWNERS_HOMES: 'Homes of owners',
    CONTACTED_OWNERS: 'Contacted owners',
    SHOW_ADVANCED_FILTERS: 'More filters',
    HIDE_ADVANCED_FILTERS: 'Fewer filters',
    CITY_MISSING: 'Choose a city',
    LOCALITIES_MISSING: 'Choose at least one locality',
    FILL_REQUIRED_FIELD: 'Choose a city and at least one locality.',
    NO_PROPERTIES_AVAILABLE: 'No owner offers this. Try other localities or fewer filters.',
  },
} as const;
