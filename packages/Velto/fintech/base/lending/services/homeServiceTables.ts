/** In lakhs of rupees. */
export const budgetTypes = [
  { key: 1, label: '1-3 Lacs', keyName: 'upto3Lacs', minBudget: 1, maxBudget: 3 },
  { key: 2, label: '3-5 Lacs', keyName: 'upto5Lacs', minBudget: 3, maxBudget: 5 },
  { key: 3, label: '5-10 Lacs', keyName: 'upto10Lacs', minBudget: 5, maxBudget: 10 },
  { key: 4, label: '10 Lacs & Above', keyName: '10Lacs', minBudget: 10, maxBudget: 11 },
] as const;

/**
 * Each key is its index plus one, and "Other" is 6 with "Independent House" after it, so the last
 * row can't be taken for the catch-all.
 */
export const HIPropertyTypes = [
  { key: 1, label: '1 BHK' },
  { key: 2, label: '2 BHK' },
  { key: 3, label: '3 BHK' },
  { key: 4, label: '4 BHK' },
  { key: 5, label: 'Villa' },
  { key: 6, label: 'Other' },
  { key: 7, label: 'Independent House' },
] as const;

/**
 * Neighbouring labels share an edge, as 3 months ends key 1 and begins key 2. Key 4 is no span of
 * time at all, so the keys don't rank the wait.
 */
export const HIPossessions = [
  { key: 1, label: '0-3 months' },
  { key: 2, label: '3-6 months' },
  { key: 3, label: 'More than 6 months' },
  { key: 4, label: 'Already moved in' },
] as const;

/** One line in three parts. */
export const HowItsWorkHelper = {
  SUB_TEXT1: 'It’s ',
  SUB_TEXT2: 'simpler ',
  SUB_TEXT3: 'than you think !',
} as const;

/**
 * `as const` keeps the values as literal types, so a mistyped status fails to compile.
 */
export const HIStatusHelper = {
  INIT: 'init',
  LOADING: 'loading',
  ERROR: 'error',
  SUCCESS: 'success',
} as const;

/** In points. */
export const constants = { HEADER_HEIGHT: 71, BUTTON_HEIGHT: 120 } as const;
