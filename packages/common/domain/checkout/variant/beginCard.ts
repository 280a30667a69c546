import type { CardValues } from './checkoutState';

/** An empty card under the payer's name, but for what was typed since `before`. */
export const beginCard = (
  name: string,
  before: Partial<CardValues> = {},
  now: Partial<CardValues> = {},
): CardValues => {
  const typed = (field: keyof CardValues): string => (now[field] === before[field] ? '' : (now[field] ?? ''));
  return {
    cardHolderName: typed('cardHolderName') || name,
    cardNo: typed('cardNo'),
    expiry: typed('expiry'),
    cvv: typed('cvv'),
  };
};
