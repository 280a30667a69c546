/**
 * Lists package names by a listing's category and service, split over the main screen, the more
 * screen and the bottom sheet. Within a category, selling and renting share one table, so an edit
 * to it changes both.
 */
const EVERYWHERE = ['BASIC', 'PREMIUM', 'PREMIUM_PLUS', 'ASSISTED', 'SUPER_ASSIST'] as const;
const TRIALS = ['TRIAL_PACKAGE_1', 'TRIAL_PACKAGE_2'] as const;

const residential = {
  MAIN_SCREEN_PACKAGES: EVERYWHERE,
  MORE_SCREEN_PACKAGES: ['ASSISTED_MONEYBACK', 'FIELD_ASSISTED', 'FIELD_ASSIST'],
  BOTTOM_SHEET_PACKAGES: TRIALS,
} as const;

/**
 * Differs from the residential table in the second list alone, which lacks the two field packages.
 */
const commercial = {
  MAIN_SCREEN_PACKAGES: EVERYWHERE,
  MORE_SCREEN_PACKAGES: ['ASSISTED_MONEYBACK'],
  BOTTOM_SHEET_PACKAGES: TRIALS,
} as const;

/** Which packages an owner is offered for a listing, and where. */
export const OWNER_PACKAGES_CONFIG_DATA = {
  categoryConfig: {
    RESIDENTIAL: {
      SELL: residential,
      RENT: residential,
      PG: {
        MAIN_SCREEN_PACKAGES: ['BASIC', 'PREMIUM', 'PREMIUM_PLUS', 'SUPER_ASSIST'],
        MORE_SCREEN_PACKAGES: [],
        BOTTOM_SHEET_PACKAGES: [],
      },
    },
    COMMERCIAL: { SELL: commercial, RENT: commercial },
  },
  serviceConfig: { RESIDENTIAL: ['SELL', 'RENT', 'PG'], COMMERCIAL: ['SELL', 'RENT'] },
} as const;
