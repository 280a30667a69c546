import { formatPriceInWords } from '../../../shared/format/formatPriceInWords';
import { numberWithCommas } from '../../../shared/format/numberWithCommas';
import {
  filterAlphabets,
  removeNonCharacters,
  removeNonNumeric,
} from '../../../shared/utilities/textCleaners';
import { validateDecimal } from '../../../shared/validation/validateDecimal';
import type { FieldType } from './fieldRules';
import { validationMap } from './fieldRules';

/** What a field may do to typed text beyond prices, numbers and mail addresses. */
export type ShapingStep = 'name' | 'onlyNumber' | 'removeNonChar' | 'cardExpiry' | 'noLineBreaks';

interface Shaping {
  type: FieldType;
  steps: readonly ShapingStep[];
  /** What stands in front of a phone number already. */
  dialCode?: string;
  onlyNumber?: boolean;
  removeNewLineChar?: boolean;
  removeNonChar?: boolean;
}

/** A typed point stays, though no price may have one: without it 12.50 would read 1250. */
const shapePrice = (typed: string): string => {
  const [whole, decimals] = validateDecimal(typed.replace(/^\D+/, '')).split('.');
  return numberWithCommas(whole) + (decimals === undefined ? '' : `.${decimals}`);
};

export const INDIA = '+91';
/** What stands in front of an Indian number that is written for a call from elsewhere, without a plus. */
const INDIAN_PREFIX = /^(?:0|91|0091)(?=[1-9]\d{9}$)/;

export const withoutDialCode = (phone: string, dialCode: string): string => {
  const number = phone.startsWith(dialCode) ? phone.slice(dialCode.length) : phone;
  return dialCode === INDIA ? number.replace(INDIAN_PREFIX, '') : number;
};

/** Contacts, and a phone that fills in its own number, write "+91 98765-43210". */
const shapePhone = (typed: string, dialCode: string): string =>
  withoutDialCode(typed.replace(/[\s().\u2010-\u2015\u202a-\u202e-]/g, ''), dialCode);

/** Writes MM/YY: the month gets its zero and its slash as soon as it is clear. */
const shapeExpiry = (typed: string): string => {
  if (/^\d\d$/.test(typed)) return `${typed}/`;
  if (/^[2-9]$/.test(typed)) return `0${typed}/`;
  if (/^\d\/$/.test(typed)) return `0${typed}`;
  // Whoever types the slash finds it there.
  return typed.replace(/[ .,-]+/g, '').replace(/\/+/g, '/');
};

/** Phones and people also write 12/2025. */
const shortYear = (expiry: string): string => expiry.replace(/^(\d\d\/)20(?=\d\d$)/, '$1');

const shapeByType = (typed: string, { type, steps, dialCode = '', onlyNumber }: Shaping): string => {
  if (type === 'mail') return typed.trim();
  if (type === 'name' && steps.includes('name')) return filterAlphabets(typed);
  if (type === 'number' || (onlyNumber && steps.includes('onlyNumber'))) return removeNonNumeric(typed);
  if (type === 'price') return shapePrice(typed);
  if (type === 'tel') return shapePhone(typed, dialCode);
  if (type === 'cardExpiry') return shortYear(steps.includes('cardExpiry') ? shapeExpiry(typed) : typed);
  return typed;
};

const RESHAPED: ReadonlySet<FieldType> = new Set(['cardExpiry', 'mail', 'number', 'price', 'tel']);

/** Whether what is typed may be longer or shorter than what the field makes of it. */
export const isReshaped = ({ type = 'generic', onlyNumber }: Partial<Shaping>): boolean =>
  RESHAPED.has(type) || Boolean(onlyNumber);

/** What the field shows in place of what was typed. */
export const shapeText = (typed: string, shaping: Shaping): string => {
  const { steps, removeNewLineChar, removeNonChar } = shaping;
  let text = shapeByType(typed, shaping);
  if (removeNewLineChar || steps.includes('noLineBreaks')) text = text.replace(/\n/g, ' ');
  if (removeNonChar && steps.includes('removeNonChar')) text = removeNonCharacters(text);
  return text;
};

export const priceInWords = (value: string): string =>
  validationMap('price')(value) ? formatPriceInWords(value) : '';
