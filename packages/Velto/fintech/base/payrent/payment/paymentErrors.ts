import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';

/** Why a gateway ended without a payment, in lower case. */
export const pocErrorsDesc = {
  paymentCancelled: 'payment_cancelled',
  paymentError: 'payment_error',
} as const;

/** What the back end says to the payer about an order that it refused. */
export const consumeAndInitiateErrors = (error: unknown): string | undefined => {
  const { message, data } = fieldsOf(error);
  return textOf(message) || textOf(data) || undefined;
};

/** The back end's code for an amount above what is left this month. */
export const LIMIT_EXHAUSTED = '4290';
