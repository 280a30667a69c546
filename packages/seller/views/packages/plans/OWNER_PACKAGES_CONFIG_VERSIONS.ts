/*
 * Two layouts that spread packages over the main screen, the more screen and the bottom sheet, by
 * property kind and service. They differ only for residential sale and rent: V3 has ASSISTED on
 * the more screen, V4 on the main one.
 */
import type { PackagePlaces } from '../owner/packagePlans';

// Other places for an owner’s packages than `OWNER_PACKAGES_CONFIG_DATA` has: `getOwnerPlans` takes them in its stead.

const TRIALS = ['TRIAL_PACKAGE_1', 'TRIAL_PACKAGE_2'];
/**
 * Its arrays are shared by each layout it is spread into, so they mustn’t be changed in place.
 */
const NONE = { MORE_SCREEN_PACKAGES: [], BOTTOM_SHEET_PACKAGES: [] };

const pg = { MAIN_SCREEN_PACKAGES: ['BASIC', 'PREMIUM'], ...NONE };
const commercial = { MAIN_SCREEN_PACKAGES: ['PREMIUM', 'PREMIUM_PLUS', 'ASSISTED'], ...NONE };
const COMMERCIAL = { SELL: commercial, RENT: commercial };

const fewest = {
  MAIN_SCREEN_PACKAGES: ['BASIC', 'PREMIUM_PLUS', 'SUPER_ASSIST'],
  MORE_SCREEN_PACKAGES: ['FIELD_ASSISTED', 'FIELD_ASSIST', 'PREMIUM', 'ASSISTED'],
  BOTTOM_SHEET_PACKAGES: TRIALS,
};
const fewer = {
  MAIN_SCREEN_PACKAGES: ['BASIC', 'PREMIUM_PLUS', 'ASSISTED', 'SUPER_ASSIST'],
  MORE_SCREEN_PACKAGES: ['FIELD_ASSISTED', 'FIELD_ASSIST', 'PREMIUM'],
  BOTTOM_SHEET_PACKAGES: TRIALS,
};

export const OWNER_PACKAGES_CONFIG_DATA_V3: PackagePlaces = {
  RESIDENTIAL: { SELL: fewest, RENT: fewest, PG: pg },
  COMMERCIAL,
};
export const OWNER_PACKAGES_CONFIG_DATA_V4: PackagePlaces = {
  RESIDENTIAL: { SELL: fewer, RENT: fewer, PG: pg },
  COMMERCIAL,
};
