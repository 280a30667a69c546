import { fieldsOf, textOf } from '../../../shared/utilities/answerFields';
import { isEmpty } from '../../../shared/utilities/isEmpty';
import { readGatewayError } from '../readGatewayError';
import { razorPayErrorCodeStrings } from './checkoutStrings';
import type { CheckoutError } from './checkoutState';

interface Told {
  reason: string;
  description: string;
}

/** An error in the form of the gateway's own. */
export const getRazorPayErrorObject = (error: Told): CheckoutError => ({
  description: JSON.stringify({ error }),
});

const UNKNOWN: Told = { reason: 'Error', description: 'Something went wrong, Please try again later.' };

export const somethingWentWrong = getRazorPayErrorObject(UNKNOWN);

/** Brings whatever the gateway ended with into one form. */
export const validatingTheErrorObject = (error: unknown): CheckoutError => {
  // A fault of ours has no words for the payer.
  if (error instanceof Error) return somethingWentWrong;
  const { reason, text } = readGatewayError(error);
  // A record that names no cause is its text then.
  const isTold = text !== '' && !text.startsWith('{');
  return getRazorPayErrorObject({
    reason: reason || UNKNOWN.reason,
    description: isTold ? text : UNKNOWN.description,
  });
};

/** What a page's promise ends with. Of an empty error there is nothing to show. */
export const handlingEmptyErrorObjectForScreens = (error: CheckoutError = {}): Required<CheckoutError> => ({
  description: error.description || '{}',
});

/** What the caller's promise ends with: the last failure, or that the payer went away. */
export const getSaveErrorObject = (error: CheckoutError = {}): CheckoutError =>
  isEmpty(error)
    ? getRazorPayErrorObject({ reason: 'payment_cancelled', description: 'The payer has left the checkout' })
    : error;

export const getAppropriateTitle = (reason = ''): string => {
  const told = reason.toLowerCase();
  if (/invalid|input|validation/.test(told)) return razorPayErrorCodeStrings.inValidInput;
  return ['', 'error', 'na'].includes(told)
    ? razorPayErrorCodeStrings.na
    : razorPayErrorCodeStrings.paymentFailed;
};

/** What a page says of a refused pay press. Nothing, when the press was just given up. */
export const readErrorForScreen = (refusal: unknown): { title: string; description: string } | undefined => {
  try {
    const { error } = fieldsOf(JSON.parse(textOf(fieldsOf(refusal).description)));
    if (isEmpty(error)) return undefined;
    const { reason, description } = fieldsOf(error);
    return { title: getAppropriateTitle(textOf(reason)), description: textOf(description) };
  } catch {
    return undefined;
  }
};
