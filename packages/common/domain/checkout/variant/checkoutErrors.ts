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

const UNCONFIRMED = 'payment_unconfirmed';

/** The gateway has told of a failure, and nobody could say whether the money has gone all the same. */
export const notConfirmed = getRazorPayErrorObject({
  reason: UNCONFIRMED,
  description:
    'We don’t know yet whether your bank has taken the money. You can try again here: this order is paid only once.',
});

/** Brings whatever the gateway ended with into one form. */
export const validatingTheErrorObject = (error: unknown): CheckoutError => {
  // A fault of ours has no words for the payer.
  if (error instanceof Error) return somethingWentWrong;
  const { reason, text } = readGatewayError(error);
  // A record that names no cause is its text then, or a fault of the gateway's own: "TypeError: …".
  const isTold = text !== '' && !text.startsWith('{') && !/^\w*(Error|Exception):/.test(text);
  return getRazorPayErrorObject({
    reason: reason || UNKNOWN.reason,
    description: isTold ? text : UNKNOWN.description,
  });
};

/** The same, and what is to be paid now is another order: it would be paid as well. */
export const earlierNotConfirmed = getRazorPayErrorObject({
  reason: UNCONFIRMED,
  description:
    'We don’t know yet whether your bank has taken the money for your last try. Please wait a moment, so that you don’t pay twice.',
});

/** What a page's promise ends with. Of an empty error there is nothing to show. */
export const handlingEmptyErrorObjectForScreens = (error: CheckoutError = {}): Required<CheckoutError> => ({
  description: error.description || '{}',
});

/** The payer went away before any gateway opened, or before it had an answer. */
export const payerLeft = getRazorPayErrorObject({
  reason: 'payment_cancelled',
  description: 'The payer has left the checkout',
});

/** What the caller's promise ends with: the last failure, or that the payer went away. */
export const getSaveErrorObject = (error: CheckoutError = {}): CheckoutError =>
  isEmpty(error) ? payerLeft : error;

export const getAppropriateTitle = (reason = ''): string => {
  const told = reason.toLowerCase();
  if (told === UNCONFIRMED) return razorPayErrorCodeStrings.unconfirmed;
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
