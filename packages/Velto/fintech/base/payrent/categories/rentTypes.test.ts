/*
 * Checks the limits, names and pictures of the kinds of payment, above all what happens when a
 * limit or an option is missing. The built-in rentpayOptions serve as the data for most cases.
 */
import { EditUtils } from './EditUtils';
import {
  creditTypes,
  getOrderLimitForRentType,
  getRentOrderLimit,
  getRentOrderMaxValue,
  getRentOrderMinValue,
  getRentTypeLabel,
  parseRentOptions,
  rentpayOptions,
} from './rentTypes';

// Empty text falls back to the general limit, but a 0 is kept as it is. Paise are cut off, not
// rounded: "7000.50" gives 7000.
test.each([
  ['a built-in kind', 2, rentpayOptions, 3000, 450000],
  ['an unknown kind', 7, rentpayOptions, 3000, 490000],
  ['no options', 2, [], 3000, 490000],
  ['an empty largest', 9, [{ id: 9, minAmount: '500', maxAmount: '' }], 500, 490000],
  ['numbers, and a text with paise', 9, [{ id: 9, minAmount: 0, maxAmount: '7000.50' }], 0, 7000],
])('the limits of %s', (_what, id, options, minAmount, maxAmount) => {
  expect(getOrderLimitForRentType(id, options)).toEqual({ minAmount, maxAmount });
});

test('a missing limit gives way to the general one, and UPI carries no more than a lakh', () => {
  expect(getRentOrderLimit(0, 0)).toEqual({ minAmount: 3000, maxAmount: 490000 });
  // Here 0 survives, whereas getRentOrderLimit above replaces it with 3000.
  expect(getRentOrderMinValue(0)).toBe(0);
  expect([
    getRentOrderMaxValue(null),
    getRentOrderMaxValue(300000, true),
    getRentOrderMaxValue(50000, true),
  ]).toEqual([490000, 100000, 50000]);
});

test('each category has its name and its pictures', () => {
  // Kind 5 has a name in creditTypes, but the label is looked up in the options passed in, and
  // these end at 4.
  expect(getRentTypeLabel(5, rentpayOptions)).toBe('');
  expect(getRentTypeLabel(4, rentpayOptions)).toBe('Booking Token');
  const icon = parseRentOptions([{ id: 9 }])[0]?.icon;
  expect(icon).toBeTruthy();
  // An id without a picture of its own gets the default one, which none of the built-in kinds
  // uses.
  expect(rentpayOptions.map((option) => option.icon)).not.toContain(icon);
  for (const name of Object.values(creditTypes)) {
    expect(EditUtils.categoryIconImageMapper[name]).toBeTruthy();
    expect(EditUtils.exhaustedCategoryIconImageMapper[name]).toBeTruthy();
  }
  expect(EditUtils.categoryIconImageMapper.Holidays).toBeUndefined();
});
