/*
 * Holds the texts and the keys that the cards and sheets of a policy share.
 */
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';

/** Around a policy. */
export const policyStrings = {
  FOR: 'For',
  month: 'month',
  RAISE_A_CLAIM: 'Raise a claim',
  FOR_OTHER: 'For any other question, write to ',
  MAIL: otherServicesStrings.supportTavrenoEmail,
  PAYMENT: ' payment',
} as const;

/** What there is to know about a policy. */
export const insuranceDetailModalKeys = {
  BENEFITS: 'benefits',
  FAQ: 'faq',
  PERSONAL_DETAILS: 'personalDetails',
  RAISE_CLAIM: 'raiseClaim',
  TRANSACTION_STATUS: 'transactionStatus',
} as const;

/**
 * A union of the values, such as `'personalDetails'`, not of the names in capitals. A key added
 * above widens it by itself.
 */
export type QuickLinkKey = (typeof insuranceDetailModalKeys)[keyof typeof insuranceDetailModalKeys];
