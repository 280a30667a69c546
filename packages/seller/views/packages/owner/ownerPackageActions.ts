import { createAction } from '@reduxjs/toolkit';
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { BoughtPackage } from './BoughtPackage';

/** A package that an owner has paid for, whether or not a listing has it. */
export interface PaidPackage extends BoughtPackage {
  /** When it was ordered, as 05/03/2025. */
  readonly startDate?: string;
  /** Without one, no listing has it yet. */
  readonly endDate?: string;
  /** In days. */
  readonly validity?: number;
}

export const fetchOwnerPaidPackages = createAction('FETCH_OWNER_PAID_PACKAGES');
export const setOwnerPaidPackages = createAction<{ myOrderPaidPackages: readonly PaidPackage[] }>(
  'SET_OWNER_PAID_PACKAGES',
);

/** What packages bring depends on the city. */
export interface CityBenefits {
  /** Its uuid. */
  readonly benefitsCity: string;
  readonly benefitsData: AnswerFields;
}
export const fetchBenifitsByCities = createAction('FETCH_OWNER_PACKAGE_BENIFITS');
export const setBenifitsByCities = createAction<{ benefits: CityBenefits }>('SET_OWNER_PACKAGE_BENIFITS');

/** A purchase that its owner has left unpaid. */
export interface IncompletePayment {
  readonly packageData: AnswerFields;
  readonly listingId: number | string | null;
}
export const getPaymentStatus = createAction('GET_PAYMENT_STATUS');
export const setPaymentDetails = createAction<{ paymentDetails: IncompletePayment }>('SET_PAYMENT_DETAILS');
export const resetPaymentDetails = createAction('RESET_PAYMENT_DETAILS');

/** What reports know of the payment that has begun last. */
export const setOwnerPayExtraData = createAction<{ payInitData: Label }>('SET_PAYMENT_INTIATE_DATA');

/** An expert calls about a purchase that hasn’t come about yet. */
export const requestCallbackOwner = createAction<{ id: number | string; onSuccess?: () => void }>(
  'OWNER_REQUEST_CALLBACK',
);

/** What the packages of a city bring, section by section. */
export interface PackageCard {
  readonly packageDetails?: AnswerFields;
  readonly packageBenefits?: readonly AnswerFields[];
}
export const fetchOwnerPackageCardData = createAction<{ listingCityUUID?: string } | undefined>(
  'FETCH_OWNER_PACKAGE_CARD_DATA',
);
export const setOwnerPackageCardData = createAction<{ data: readonly PackageCard[] }>(
  'SET_OWNER_PACKAGE_CARD_DATA',
);

/** What an owner’s home has told of as seen since it was opened. */
export const setCardsSeenInfo = createAction<Readonly<Record<string, true>>>('SET_CARDS_SEEN_INFO');
export const resetCardsSeenInfo = createAction('RESET_CARDS_SEEN_INFO');
