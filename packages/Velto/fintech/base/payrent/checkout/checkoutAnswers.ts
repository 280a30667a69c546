import { fieldsOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { CardIssuer, CheckoutPaymentData, SavedCard } from './checkoutTypes';
import { parseMethods, type ParsedMethods } from './parseMethods';

const dataOf = (answer: unknown) => fieldsOf(fieldsOf(answer).data);

/** Throws when the answer tells no ways to pay. */
export const readMethods = (answer: unknown): ParsedMethods & { apiKeyId?: string } => {
  const data = dataOf(answer);
  recordsOf(data.paymentModes);
  return { ...parseMethods(data), apiKeyId: textOf(data.apiKeyId) || undefined };
};

/** The payer at the gateway, with the cards that were saved there. */
export const readSavedCards = (answer: unknown): CheckoutPaymentData => {
  const data = dataOf(answer);
  const items = recordsOf(fieldsOf(data.tokens).items).flatMap((token): SavedCard[] => {
    const id = textOf(token.id);
    return id ? [{ ...token, id, card: fieldsOf(token.card) }] : [];
  });
  return {
    ...data,
    responseDtos: undefined,
    customerId: textOf(data.customerId) || undefined,
    tokens: { items, count: items.length },
  };
};

/** Throws when nobody knows the card's bank. */
export const readCardIssuer = (answer: unknown): CardIssuer => {
  const data = dataOf(answer);
  if (!textOf(data.issuer_code) && !textOf(data.network_code)) throw new Error('The card has no issuer');
  return data;
};
