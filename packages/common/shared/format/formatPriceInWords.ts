/*
 * Spells an amount in Indian number words by walking the scales from crore down, each taking its
 * count and passing the remainder on. The limit of nine digits keeps every count below 100, so one
 * speller for pairs serves all scales.
 */
import { ungrouped, type Amount } from './numberWithCommas';

const ONES = ['', 'One', 'Two', 'Three', 'Four', 'Five', 'Six', 'Seven', 'Eight', 'Nine'];
const TEENS = [
  'Ten',
  'Eleven',
  'Twelve',
  'Thirteen',
  'Fourteen',
  'Fifteen',
  'Sixteen',
  'Seventeen',
  'Eighteen',
  'Nineteen',
];
const TENS = ['', '', 'Twenty', 'Thirty', 'Forty', 'Fifty', 'Sixty', 'Seventy', 'Eighty', 'Ninety'];

/**
 * The order must stay descending, as each scale divides what the larger ones left over.
 */
const SCALES = [
  { size: 10_000_000, name: 'Crore' },
  { size: 100_000, name: 'Lakh' },
  { size: 1_000, name: 'Thousand' },
  { size: 100, name: 'Hundred' },
  { size: 1, name: '' },
];

/** A number below 100. */
const spell = (pair: number) =>
  pair >= 10 && pair < 20 ? [TEENS[pair - 10]] : [TENS[Math.floor(pair / 10)], ONES[pair % 10]];

/** One Lakh Fifty Thousand only. Spells up to nine digits; anything else gives the empty text. */
export const formatPriceInWords = (value: Amount): string => {
  const text = ungrouped(value ?? '');
  let rest = Number.parseInt(text, 10);
  // Written as a negation so that NaN, which fails every comparison, leaves here too.
  if (!(rest > 0) || text.length >= 10) return '';

  const words = SCALES.flatMap(({ size, name }) => {
    const count = Math.floor(rest / size);
    // For 150000 the lakh step takes 1 and leaves 50000, then the thousand step takes 50 and
    // leaves 0.
    rest %= size;
    return count ? [...spell(count), name] : [];
  });
  return [...words.filter(Boolean), 'only'].join(' ');
};
