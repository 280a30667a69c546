import { createAction } from '@reduxjs/toolkit';

export interface AccountDeletion {
  otp: string;
  /** Nobody is logged in any more, and nothing of them is left on the phone. */
  onSuccess?: () => void;
  onInvalidOtp: () => void;
  /** The account is still there. A toast has said so. */
  onFailed?: () => void;
}

/** The actions that end an account. Each bundle has its own, by the beginning of their types. */
export const createDeletionActions = (prefix = '') => ({
  /** A code to the account's own number. */
  sendOtpForDeleteFlow: createAction<{ onOtpSent?: (isSent: boolean) => void } | undefined>(
    `${prefix}SEND_OTP_FOR_DELETE_FLOW`,
  ),
  deleteUserAccount: createAction<AccountDeletion | undefined>(`${prefix}DELETE_USER_ACCOUNT`),
  clearAsyncStorage: createAction<{ onSuccess?: () => void } | undefined>('CLEAR_ASYNC_STORAGE'),
});

export type DeletionActions = ReturnType<typeof createDeletionActions>;
