/*
 * Checks that TpPaymentCalculation and getFinalAmounts come to the same whole rupees, that a price
 * break-up is enough to rebuild a calculation, and which discount getOfferPrice applies.
 */
import { getFinalAmounts, getOfferPrice } from './planPrices';
import type { TpDiscount } from './planTypes';
import { TpPaymentCalculation } from './TpPaymentCalculation';

const off = (value: number | string): TpDiscount => ({
  type: 'TP_COUPON_DISCOUNT',
  value,
  value_metric: 'PERCENT',
});
const HOMES = { amount: 294, displayAmount: 249, type: 'CURATED_PROPERTIES' };

/**
 * Takes the tax in per cent, as getFinalAmounts does, but the calculation wants a fraction: 18
 * becomes 0.18.
 */
const priced = (price: number, gst: number, discounts: readonly TpDiscount[] = []) => {
  const calculation = new TpPaymentCalculation(gst / 100);
  calculation.price = price;
  calculation.updateDiscounts(discounts);
  return calculation;
};

// The last column is the price after discounts, the tax on it and their sum. 999 less 10 per cent
// is 899.1, so 900; 18 per cent of that is 162, which makes 1062. Discounts are added before they
// are taken off, and 60 + 60 stops at 100.
test.each([
  ['a plain price', 2999, 18, [], [2999, 540, 3539]],
  ['a discount, rounded up', 999, 18, [off(10)], [900, 162, 1062]],
  ['discounts that add up', 1000, 18, [off(10), off('20')], [700, 126, 826]],
  ['more than all of it', 1000, 18, [off(60), off(60)], [0, 0, 0]],
  // In fractions 1100 × 0.93 is a little more than 1023, and 100 × 0.07 more than 7.
  ['whole sums that fractions miss', 1100, 7, [off(7)], [1023, 72, 1095]],
  ['a tax that fractions miss', 100, 7, [], [100, 7, 107]],
])('page, footer and order agree on %s', (_case, price, gst, discounts, [discounted, tax, total]) => {
  const breakUp = priced(price, gst, discounts).getPriceBreakUp();
  expect(breakUp).toMatchObject({
    discountedPriceWithoutGst: discounted,
    totalApplyingGst: tax,
    finalPriceWithGst: total,
  });
  expect(getFinalAmounts(breakUp.discountedPriceWithoutGst, gst)).toEqual({
    gstAmount: tax,
    totalAmount: total,
  });
});

// The add-on's tax is 294 − 249 = 45. The plan comes to 2700 and 486 of tax, so taking the add-on
// away again must leave 3186.
test('an add-on brings its own tax, and the break-up is enough to calculate again', () => {
  const before = priced(2999, 18, [off(10)]);
  before.updateAddOns([HOMES]);
  const after = new TpPaymentCalculation();
  after.initializeTheConfigByPriceBreakup(before.getPriceBreakUp());
  expect(after.getPriceBreakUp()).toEqual(before.getPriceBreakUp());
  expect(after.getPriceBreakUp()).toMatchObject({
    addOnsPrice: 249,
    addOnsPriceGst: 45,
    finalPrice: 2700 + 249,
    totalApplyingGst: 486 + 45,
    finalPriceWithGst: 3186 + 294,
  });
  after.updateAddOns([]);
  expect(after.getPriceBreakUp().finalPriceWithGst).toBe(3186);
});

// A coupon goes before the countdown's stage, so its 10 per cent give 900 whatever the stage says.
// A value that isn't marked PERCENT changes nothing. The price comes back as a text.
test.each([
  ['a coupon', [{ coupons: [{ meta_data: { value: '10', valueMetric: 'PERCENT' } }] }], { value: 50 }, '900'],
  ['the countdown', null, { value: 20, value_metric: 'PERCENT' }, '800'],
  ['an amount, which isn’t taken off', [{ coupons: [{ meta_data: { value: 100 } }] }], undefined, '999'],
  ['nothing', undefined, undefined, '999'],
])('a plan is offered with %s', (_case, couponDetails, stage, price) => {
  const plan = { product_detail: [{ default_price: 999 }] };
  expect(getOfferPrice(false, couponDetails, plan, stage)).toBe(price);
});
