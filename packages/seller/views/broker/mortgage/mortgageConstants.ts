/**
 * Holds the names that the home-loan code shares: partner statuses, sheets, dashboard sections and
 * a display limit. The two status maps go from numeric id to name. The helper turns each into an
 * object whose keys equal its values, so 2: 'IN_PROGRESS' becomes IN_PROGRESS: 'IN_PROGRESS', and
 * the status types come from those keys. A status added to a map therefore reaches its object and
 * its type as well. The cast restores the exact names, which Object.fromEntries loses.
 */
const named = <Name extends string>(names: Readonly<Record<number, Name>>) =>
  Object.fromEntries(Object.values(names).map((name) => [name, name])) as { readonly [Key in Name]: Key };

/** How far a partner has come, by the back end’s ids … */
export const MORTGAGE_ONBOARDING_STATUS_MAP = {
  1: 'PARTNER_CREATED',
  2: 'IN_PROGRESS',
  3: 'REFILL',
  4: 'PARTNER_BLOCKED',
  5: 'ONBOARDED',
} as const;
/** … and which step was the last. */
export const MORTGAGE_ONBOARDING_SUB_STATUSID_MAP = {
  1: 'PARTNER_CREATED',
  2: 'PROFESSIONAL_DETAILS_FILLED',
  3: 'SIGNATORY_DETAILS_PENDING',
  4: 'SIGNATORY_DETAILS_FILLED',
  5: 'AGREEMENT_SIGNED',
  6: 'AGREEMENT_REJECTED_RCM',
  7: 'PARTNER_BLOCKED',
  8: 'AGREEMENT_APPROVED',
  9: 'BANK_DETAILS_FILLED_VERIFICATION_FAILED_PENNY_DROP_ALLOWED',
  10: 'BANK_DETAILS_FILLED_VERIFICATION_FAILED_PENNY_DROP_NOT_ALLOWED',
  11: 'BANK_DETAILS_FILLED_VERIFIED_PENNY_DROP_ALLOWED',
  12: 'BANK_DETAILS_FILLED_VERIFIED_PENNY_DROP_NOT_ALLOWED',
  14: 'BANK_DETAILS_UPDATE_REQUESTED',
  15: 'BANK_DETAILS_UPDATE_REJECTED_BY_RCM',
  16: 'BANK_DETAILS_UPDATE_APPROVED_BY_RCM',
} as const;

export const MORTGAGE_ONBOARDING_STATUSES = named(MORTGAGE_ONBOARDING_STATUS_MAP);
/**
 * The ids skip 13, so they can't serve as positions in a list, and a lookup of 13 in the map gives
 * undefined.
 */
export const MORTGAGE_ONBOARDING_SUB_STATUSES = named(MORTGAGE_ONBOARDING_SUB_STATUSID_MAP);

/**
 * A union of the names, not of the ids: 'REFILL' fits, 3 does not.
 */
export type OnboardingStatus = keyof typeof MORTGAGE_ONBOARDING_STATUSES;
export type OnboardingSubStatus = keyof typeof MORTGAGE_ONBOARDING_SUB_STATUSES;

/** The programme’s sheets. By these names they open from anywhere. */
export const MORTGAGE_BS_NAMES = {
  agreement: {
    RENEW_REQUEST_SUCCESS: 'agreementRenewRequestSuccess',
    AGREEMENT_EXPIRED: 'agreementExpired',
    RENEW_REQUEST_REJECTED: 'agreementRenewRequestRejected',
    RENEW_VERIFICATION_IN_PROGRESS: 'agreementRenewRequestInVerification',
    RENEW_SUCCESS: 'agreementRenewSuccess',
  },
  bankAccount: {
    REJECTED: 'bankUpdateRejected',
    VERIFICATION_IN_PROGRESS: 'bankUpdateVerificationInProgress',
    SUCCESS: 'bankUpdateSuccess',
  },
} as const;

/**
 * Key and value are the same word, so the constants can be used as computed keys and the result
 * read by plain property name, as the section records in mortgageCore are.
 */
export const MORTGAGE_DASHBOARD_SECTIONS = {
  MY_EARNINGS: 'MY_EARNINGS',
  ASSIGN_SUBBROKERS: 'ASSIGN_SUBBROKERS',
  VIEW_CUSTOMERS: 'VIEW_CUSTOMERS',
  ADD_CUSTOMERS: 'ADD_CUSTOMERS',
  HOME_LOAD_CALCULATOR: 'HOME_LOAD_CALCULATOR',
  FAQ_SECTION: 'FAQ_SECTION',
} as const;

export type MortgageDashboardSection = keyof typeof MORTGAGE_DASHBOARD_SECTIONS;

export const MORTGAGE_UI_CONFIGS = {
  /** So many of the assigned sub-brokers show at first. */
  DASHBOARD_SUBBROKER_SIZE_CLAMP: 4,
} as const;
