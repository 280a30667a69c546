import type { HomeSections } from './home/HomeSection';

/** All cards of the home. A capability joins with its own, by the names of their places. */
export const homeSections: HomeSections = {};
