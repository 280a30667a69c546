import { fieldsOf, textOf, type AnswerFields } from '../../shared/utilities/answerFields';

interface GatewayFailure {
  /** "payment_cancelled" when the payer went away; in lower case. Empty when the gateway tells none. */
  reason: string;
  /** What the gateway says, for reports: payers read our own words. */
  text: string;
}

const recordIn = (text: string): AnswerFields => {
  try {
    return fieldsOf(JSON.parse(text));
  } catch {
    return {};
  }
};

/**
 * What a gateway's error means, whichever it is. Razorpay writes a record into its description, or a bare text, or has it
 * as `error`; Cashfree has a code and a message.
 */
export const readGatewayError = (error: unknown): GatewayFailure => {
  const { description, message, code, error: detail } = fieldsOf(error);
  const told = fieldsOf(recordIn(textOf(description)).error);
  const reason = textOf(fieldsOf(detail).reason) || textOf(told.reason) || textOf(code);
  return {
    reason: reason.toLowerCase(),
    text:
      textOf(told.description) ||
      textOf(description) ||
      textOf(fieldsOf(detail).description) ||
      textOf(message),
  };
};
