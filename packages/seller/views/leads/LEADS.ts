import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';

const { RESIDENTIAL_LC, COMMERCIAL_LC, CUSTOM_DATE } = SELLER_CONSTANTS;

/** The words of the leads' own screens. */
export const LEADS = {
  // Chips over a list: the days in which a lead came …
  QUICK_FILTERS: ['New', 'Today', 'This month', 'Last month'],
  NEW: 'NEW',
  // … and in which somebody is to be called again.
  FOLLOW_UP_RANGE: ['Tomorrow', 'Today', 'Overdue', CUSTOM_DATE],
  SECTOR_LIST: { options: [{ name: 'all' }, { name: RESIDENTIAL_LC }, { name: COMMERCIAL_LC }] },

  // Of whom a bonus lead wants something, as the back end says.
  LEADS_BUY: 'Leads::Buy',
  LEADS_RENT: 'Leads::Rent',
  LEADS_RESALE: 'Leads::Resale',
  LEADS_PROJECTS: 'Leads::Projects',
  LEADS_NEWPROJECTS: 'Leads::NewProjects',

  // On the rows of the list of all services, and on a lead's card
  BONUS_LEAD: 'Bonus lead',
  /** More than a badge holds. */
  LEAD_CHAT_COUNT: '99+',
  BROKER: 'Broker',
  CHAT_ICON_TEXT: 'Chat',

  LESS_THAN_ONE_MONTH: 'Choose at most 31 days.',
} as const;
