/*
 * Checks the back end's answers before the screen relies on them. Each reader takes unknown data
 * and returns either a complete typed object or undefined, which setuEpics reports as an error.
 */
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';

/** What Setu's redirect says of a bill, as it stands there. */
export type BillData = Readonly<Record<string, string | undefined>>;

export interface SetuLink {
  readonly link: string;
  readonly sessionId: string;
}

export interface SetuOrder {
  readonly initiatePaymentResponse: {
    readonly payerDetail: { readonly firstName: string; readonly phone: string; readonly email: string };
    /** Whole paise. */
    readonly amount: number;
    readonly apiKeyId: string;
    readonly orderId: string;
  };
}

export const readSetuLink = (data: unknown): SetuLink | undefined => {
  const { link, sessionId } = fieldsOf(data);
  // Without a link there is nothing to open, but a missing session id is let through as empty
  // text, and a numeric one becomes text.
  return textOf(link) ? { link: textOf(link), sessionId: String(sessionId ?? '') } : undefined;
};

export const readSetuOrder = (data: unknown): SetuOrder | undefined => {
  const { payerDetail, amount, apiKeyId, orderId } = fieldsOf(fieldsOf(data).initiatePaymentResponse);
  const { firstName, phone, email } = fieldsOf(payerDetail);
  const paise = Number(amount);
  // Written as `!(paise > 0)` because a missing amount becomes NaN, and `paise <= 0` would let
  // that pass. "83000" is read as 83000; null becomes 0 and is refused.
  if (!textOf(orderId) || !(paise > 0)) return undefined;
  return {
    initiatePaymentResponse: {
      payerDetail: { firstName: textOf(firstName), phone: textOf(phone), email: textOf(email) },
      amount: paise,
      apiKeyId: textOf(apiKeyId),
      orderId: textOf(orderId),
    },
  };
};
