/*
 * Checks the sums and the filled texts of the subscription with fixed numbers, mostly at the
 * points where rounding or missing fields could change the result.
 */
import { calculateSavings, getDiscountedConvFees } from './subscriptionMath';
import { getDuruvoZivoFaqsWithValue, getDuruvoZivoTncWithValue } from './subscriptionTemplates';

const PLAN = { displayPrice: 299, validityInMonths: 6, maxQuotaTimes: 4, discount: 10 };

// For the first row 199 * 90 / 100 is 179.1, which is rounded down to 179.
test.each([
  [199, 10, 179],
  [200, 0, 200],
  [199, 100, 0],
])('a fee of %i at %i %% off is %i', (fee, discount, left) => {
  expect(getDiscountedConvFees(fee, discount)).toBe(left);
});

// The product is divided by 10,000, cut to whole rupees and only then raised to a full hundred.
// 2,005,000 gives 200.5, then 200, and stays 200; without the cut it would become 300.
test.each([
  [2_505_000, 300],
  [2_005_000, 200],
  [600_000, 100],
  [0, 0],
])('a product of %i saves %i', (product, savings) => {
  expect(calculateSavings(product, 1, 1, 1, 1)).toBe(savings);
});

test('the terms tell of this plan, and their template stays as it was', () => {
  const template = {
    title: '{Price} is {PriceInWords}, {Price}',
    footer: null,
    tnCsDesc: [
      { header: '{Discount}%', text: ['{ValidityInMonths} months', 'no name'] },
      { text: '{Other}' },
    ],
  };
  const before = structuredClone(template);
  expect(getDuruvoZivoTncWithValue(PLAN, template)).toEqual({
    title: '299 is Two Hundred Ninety Nine only, 299',
    header: '',
    footer: '',
    button: '',
    tnCsDesc: [
      { header: '10%', text: ['6 months', 'no name'] },
      { header: '', text: '{Other}' },
    ],
  });
  expect(template).toEqual(before);
});

test('the answers tell of this plan, and of today', () => {
  // Months count from 0, so 11 is December. Noon keeps the date away from the edge of the day.
  jest.useFakeTimers({ now: new Date(2026, 11, 17, 12) });
  const [faq] =
    getDuruvoZivoFaqsWithValue(PLAN, [
      { id: 3, question: '{MaxQuotaTimes}?', answer: '{TotalDiscount}% from {CurrentDate} to {EndDate}' },
    ]) ?? [];
  expect(faq).toEqual({ id: 3, question: '4?', answer: '30% from 17th Dec, 2026 to 15th Jun, 2027' });
  expect(getDuruvoZivoFaqsWithValue(PLAN)).toBeUndefined();
});
