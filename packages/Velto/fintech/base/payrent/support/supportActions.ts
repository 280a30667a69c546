import { createAction } from '@reduxjs/toolkit';

type Id = number | string;
type Open = Readonly<Record<string, unknown>>;

// The types of the feedback form inside the app.
export const RentPayTypes = {
  SUBMIT_NATIVE_FEEDBACK: 'SUBMIT_NATIVE_FEEDBACK',
  SUBMIT_NATIVE_FEEDBACK_SUCCESS: 'SUBMIT_NATIVE_FEEDBACK_SUCCESS',
  SUBMIT_NATIVE_FEEDBACK_FAILED: 'SUBMIT_NATIVE_FEEDBACK_FAILED',
} as const;

export const kycStatus = { SUCCESS: 'SUCCESS', ERROR: 'ERROR' } as const;
export type KycStatus = keyof typeof kycStatus;

/** The tenant's record: who has checked their identity, and whether they want messages on WhatsApp. */
export const fetchTenantDetails = createAction<{ checkForWhatsAppOptin?: boolean } | undefined>(
  'FETCH_TENANT_DETAILS',
);
export const setKycVerificationStatus = createAction<{ isVerified: boolean }>('SET_KYC_VERIFICATION_STATUS');
export const toggleWhatsAppConsent = createAction<{ optWhatsapp: boolean; fromVeltoSerivces?: boolean }>(
  'MARK_WHATSAPP_CONSENT',
);

/** `callback` gets whether there is a receipt, and its address. */
export const generateNewRentReceipt = createAction<{
  orderId: Id;
  propertyAddress?: string;
  selectedMonth?: string;
  callback?: (isMade: boolean, url?: string) => void;
}>('GENERATE_NEW_RENT_RECEIPT');

/** The identity document, and who waits for the verdict. */
export const submitKycDetails = createAction<
  { callback?: (status: KycStatus, message?: string) => void } & Open
>('SUBMIT_KYC');

// What payers tell us. The payload goes to the back end as it is.
export const submitSupportForm = createAction<Open>('SUBMIT_SUPPORT_FORM');
export const submitFeedback = createAction<Open>('SUBMIT_RENTPAY_SUCCESS_FEEDBACK');
export const fetchExitFeedbackOptions = createAction('FETCH_EXIT_FEEDBACK_OPTIONS');
export const submitRPExitFeedback = createAction<Open>('SUBMIT_EXIT_FEEDBACK');
export const submitNativeFeedback = createAction<{ successCallback?: () => void } & Open>(
  RentPayTypes.SUBMIT_NATIVE_FEEDBACK,
);
export const submitNativeFeedbackSuccess = createAction(RentPayTypes.SUBMIT_NATIVE_FEEDBACK_SUCCESS);
export const submitNativeFeedbackFailed = createAction(RentPayTypes.SUBMIT_NATIVE_FEEDBACK_FAILED);
