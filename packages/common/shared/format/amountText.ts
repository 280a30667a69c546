import { SYMBOLS } from '../strings/SYMBOLS';
import { numberWithCommas, ungrouped, type Amount } from './numberWithCommas';

/** Stands in place of an amount that the seller did not disclose. */
export const PRICE_ON_REQUEST = 'Price On Request';

/** An amount turned into a text; a missing one comes back as it was. */
type TextOf<T extends Amount> = string | Extract<T, null | undefined>;

const rewrite = <T extends Amount>(value: T, change: (text: string) => string): TextOf<T> =>
  value == null ? (value as Extract<T, null | undefined>) : change(String(value));

export const removeComaFromAmount = <T extends Amount>(value: T): TextOf<T> =>
  rewrite(value, (text) => text.replace(/,/g, ''));

export const removeRupeeSymbolFromAmount = <T extends Amount>(value: T): TextOf<T> =>
  rewrite(value, (text) => text.replace(/₹\s?/g, ''));

/** Only a text has commas to lose: anything else gives the empty text. */
export const removeCommas = (value: unknown): string =>
  typeof value === 'string' ? removeComaFromAmount(value) : '';

/** The rupee sign in front of the value as it stands. */
export const addRupeeSymbol = <T extends Amount>(value: T, withSpace = true): TextOf<T> =>
  rewrite(value, (text) =>
    text === '' || text === PRICE_ON_REQUEST ? text : SYMBOLS.RUPEE_SYMBOL + (withSpace ? ' ' : '') + text,
  );

/** Where there are paise, they have two digits. */
const withPaise = (value: Amount): Amount => {
  const amount = Number(ungrouped(value ?? ''));
  return Number.isFinite(amount) && !Number.isInteger(amount) ? amount.toFixed(2) : value;
};

/** ₹ 25,000, ₹ 289.10 */
export const getFormattedPrice = (value: Amount, withSymbol = true, withSpace = true): string => {
  const grouped = value === PRICE_ON_REQUEST ? '' : numberWithCommas(withPaise(value));
  if (grouped === '') return PRICE_ON_REQUEST;
  return withSymbol ? addRupeeSymbol(grouped, withSpace) : grouped;
};
