/*
 * Pins down how ranges of price and area, building names and contact links are written.
 */
import { formatPriceV2 } from './formatPrice';
import { getStringForAreaRange, getStringForBuilding, getStringForPriceRange } from './leadTexts';
import { callLink, whatsappLink } from './openContact';

// A bound of 0 counts as not told and is dropped, equal bounds are written once, and two zeros
// give an empty text.
test.each<[number, number, string]>([
  [4_500_000, 12_000_000, '45 L - 1.2 Cr'],
  [5_000_000, 5_000_000, '50 L'],
  [0, 2_500_000, '25 L'],
  [900, 0, '900'],
  [0, 0, ''],
])('who wants to pay from %s to %s reads "%s"', (min, max, text) => {
  expect(getStringForPriceRange(min, max)).toBe(text);
});

test('prices may have the sign, and areas a unit', () => {
  // The formatter can be exchanged: this one writes 500000 in full, and the sign is put before
  // each bound.
  expect(getStringForPriceRange(500_000, 12_000_000, { withRupee: true, format: formatPriceV2 })).toBe(
    '₹5,00,000 - ₹1.2 Cr',
  );
  expect([getStringForAreaRange(1000, 1500), getStringForAreaRange(1200, 1200)]).toEqual([
    '1000 - 1500 sq.ft',
    '1200 sq.ft',
  ]);
  // The empty name gives way to the fallback, and the last argument only adds the closing comma.
  expect(getStringForBuilding('', 'Green Park', 'Baner', 'more')).toBe('Green Park, Baner, ');
});

// Bare, with country code, and with leading zero and space: all three must give the same links.
test.each(['9811122233', '+919811122233', '098111 22233'])(
  '%s is reached with its country’s code',
  (phone) => {
    expect(callLink(phone)).toBe('tel:+919811122233');
    expect(whatsappLink(phone, 'Salt & Pepper?')).toBe(
      'whatsapp://send?phone=919811122233&text=Salt%20%26%20Pepper%3F',
    );
  },
);
