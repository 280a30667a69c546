/*
 * Holds the area units as they are displayed, with a table from back-end spellings to them.
 */
import { wordOf, type Listing } from './listingFields';

export const SQ_FT = 'sq.ft.';
export const SQ_MT = 'sq.mt.';
export const SQ_YD = 'sq.yd.';

/** What the back end calls them. */
export const AVAILABLE_AREA_UNITS: Readonly<Record<string, string>> = {
  square_feet: SQ_FT,
  'sq.ft.': SQ_FT,
  'sq.ft': SQ_FT,
  sqft: SQ_FT,
  square_yard: SQ_YD,
  'sq.yd.': SQ_YD,
  'sq.yd': SQ_YD,
  sqyd: SQ_YD,
  square_meters: SQ_MT,
  'sq.mt.': SQ_MT,
  'sq.mt': SQ_MT,
  sqmt: SQ_MT,
};

/**
 * Falls back to square feet when the listing yields no unit.
 */
export const getAreaUnit = (listing: Listing): string => wordOf(listing.unit_of_area) || SQ_FT;
