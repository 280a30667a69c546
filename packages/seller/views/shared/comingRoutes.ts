/**
 * Routes whose page isn't built yet: they open a notice with its name and a way back. A capability that brings its page
 * strikes the name here.
 */
export const comingRoutes = [
  'ADD_NEW_PROJECT',
  'ADD_NEW_PROJECT_PINNING',
  'BROKER_CITY_SELECT_SCREEN',
  'BROKER_SUBSCRIPTION_LISTINGS',
  'BROKER_VISIBILITY_SLOT_DETAILS',
  'MORTGAGE_ASSIGN_SUBBROKER',
] as const;

/** Whatever their pages will take. */
export type ComingRoutes = { [Name in (typeof comingRoutes)[number]]: object | undefined };

/** The same for the first pages of tabs. */
export const comingTabs = ['MORTGAGE_TAB'] as const;
