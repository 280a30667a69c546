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
  onlyNumber?: boolean;
  removeNewLineChar?: boolean;
  removeNonChar?: boolean;
}

const shapePrice = (typed: string): string => {
  const amount = validateDecimal(typed);
  return /\d/.test(amount) ? numberWithCommas(amount) : '';
};

/** Writes MM/YY: the month gets its zero and its slash as soon as it is clear. */
const shapeExpiry = (typed: string): string => {
  if (/^\d\d$/.test(typed)) return `${typed}/`;
  if (/^[2-9]$/.test(typed)) return `0${typed}/`;
  if (/^\d\/$/.test(typed)) return `0${typed}`;
  return typed.replace(/[ .,-]+/g, '');
};

const shapeByType = (typed: string, { type, steps, onlyNumber }: Shaping): string => {
  if (type === 'mail') return typed.trim();
  if (type === 'name' && steps.includes('name')) return filterAlphabets(typed);
  if (type === 'number' || (onlyNumber && steps.includes('onlyNumber'))) return removeNonNumeric(typed);
  if (type === 'price') return shapePrice(typed);
  if (type === 'cardExpiry' && steps.includes('cardExpiry')) return shapeExpiry(typed);
  return typed;
};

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
