import { convertToSquareFeet } from './convertToSquareFeet';
import { tierOf } from './deviceTier';
import { displayBudgetValue } from './displayBudgetValue';
import { formatPrice, formatPriceV2 } from './formatPrice';
import { formatDate, getDateRangeText, getTimePeriod } from './sellerDates';

test.each([
  [formatPrice(12_500_000), 1.3, 'Cr'],
  [formatPrice(12_500_000, 2, false, true), 1.25, 'Crores'],
  [formatPrice(100_000, 1, false, true), 1, 'Lakh'],
  [formatPrice(999), 999, ''],
  [formatPrice('on request'), 'on request', ''],
  [formatPriceV2(1_000_000), 10, 'L'],
  [formatPriceV2(500_000), '5,00,000', ''],
])('a price %p', (price, value, suffix) => {
  expect(price).toEqual({ value, suffix });
});

test('the ends of a budget', () => {
  const ends = [
    displayBudgetValue(undefined, true, 0, 50_000),
    displayBudgetValue(undefined, false, 0, 50_000, true),
    displayBudgetValue(0, true, 0, 50_000),
    displayBudgetValue(20_000, false, 0, 50_000),
    displayBudgetValue(50_000, false, 0, 50_000),
  ];
  expect(ends).toEqual(['', '₹ 50.0 K+', '0', '₹ 20.0 K', '₹ 50.0 K+']);
});

test('areas', () => {
  const areas = [
    convertToSquareFeet(100, 'Sq Yd'),
    convertToSquareFeet(10, 'sq.mt.'),
    convertToSquareFeet(10, 'acres'),
  ];
  expect(areas).toEqual([900, 107.64, 10]);
});

test('dates, and how long ago they were', () => {
  const day = '2005-01-05';
  expect([
    formatDate(day),
    formatDate(day, true),
    formatDate(day, false, true, true),
    formatDate(''),
  ]).toEqual(["5 Jan '5", '5/Jan/5', '5 January 2005', '']);
  expect(getDateRangeText({ startDate: day, endDate: day })).toBe('2005/01/05');
  expect(getDateRangeText({ startDate: day, endDate: '2005-02-01' })).toBe('2005/01/05-2005/02/01');

  jest.useFakeTimers({ now: new Date('2024-01-05T12:00') });
  const ago = (minutes: number) => Date.now() - minutes * 60_000;
  expect(getTimePeriod(ago(29))).toBe('Just Now');
  expect(getTimePeriod(ago(90))).toBe('2 Hours Ago');
  expect(getTimePeriod(ago(90), true)).toBe('2h ago');
  expect(getTimePeriod(ago(24 * 60), true, true)).toBe("4 Jan '24, 12:00 PM");
});

const GIB = 1024 ** 3;

test.each([
  ['12', 8, 'HIGH_END'],
  ['8', 8, 'MID_END'],
  ['7.1.2', 8, 'MID_END'],
  ['6.0.1', 8, 'LOW_END'],
  ['12', 3, 'LOW_END'],
])('a phone with system %s and %d GB is %s', (systemVersion, memory, tier) => {
  const phone = { systemVersion, availableRam: 6 * GIB, freeDisk: 64 * GIB, usedMemory: GIB };
  expect(tierOf({ ...phone, totalMemory: memory * GIB })).toBe(tier);
});
