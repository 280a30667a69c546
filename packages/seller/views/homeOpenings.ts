import type { HomeOpening } from './home/HomeSection';

/** What opens by itself on the home: the first that is due goes first. */
export const homeOpenings: readonly HomeOpening[] = [];
