/*
 * Runs the pricing functions on worked numbers, with nothing mocked here but the clock. Small
 * builders make offers, vouchers and order terms, and the tables feed them to the functions under
 * test. Most orders are for one package of 2999, a price at which the treatment of fractions
 * shows: 10 per cent of it is 299.9.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { fomoDataParsed } from './fomoDataParsed';
import { getBestPercentOffer, getCumulativeFOMOAndBestDiscount, type OfferCoupon } from './offers';
import { getAmountData, isPkgChangeable, priceOrder, type OrderTerms } from './orderPrice';
import { checkPaymentBlockedStatus, getPackagePriceConditionsStr2 } from './paymentBlocker';
import { getDisPercent, getTimerDate, getValidityText, isNeedToResetTimer } from './packageTexts';
import {
  getAddOnDropOffDiscount,
  getFlashData,
  getFlashDiscountVoucherVisibility,
  type OwnerVoucher,
} from './vouchers';

const { OWNER_UPSELL_BANNER: UPSELL, OWNER_RENEW_BANNER: RENEW, OFFER_TYPE } = SELLER_CONSTANTS;

/**
 * Noon on 30 January, as months count from 0. Three days later is already February, which the
 * validity texts rely on.
 */
const NOW = new Date(2027, 0, 30, 12).getTime();
// Jest's fake timers must be on for this to work. Timers and validity texts are told from the
// present moment, so it has to stand still.
beforeEach(() => jest.setSystemTime(NOW));

const offer = (value: number, valueMetric = 'PERCENT'): OfferCoupon => ({
  coupons: [{ code: `C${value}`, meta_data: { value, valueMetric } }],
});
const coupon = (value: number, valueMetric?: string): OrderTerms => ({
  selectedOffer: offer(value, valueMetric),
  couponCode: `C${value}`,
});
/**
 * This voucher and the next have different ids, so that a result shows which of them was picked.
 */
const rupees = (amount: number) => ({ id: 7, amount, discountAmountType: 'flat' });
const percent = (amount: number) => ({ id: 8, amount, discountAmountType: 'percentage' });
const voucher = (name: string, amount: object): OwnerVoucher => ({ ...amount, entityType: { name } });
/**
 * This voucher lowers an order only together with an optOutDiscount above 0, which each row adds
 * for itself.
 */
const leaving = { flashDiscountData: { voucherData: [voucher('drop_off_discount', percent(5))] } };
/**
 * Sets the flag just as the source implies. The row for a renewal that nobody allows leaves this
 * helper out, because it needs the source without the flag.
 */
const from = (originalSource: string) => ({
  originalSource,
  isPkgChangeable: isPkgChangeable(originalSource),
});

/**
 * addOnData must not be empty, or the selected add-ons would not be counted.
 */
const plan = { data: { discountedPrice: 2999, markupPrice: 4499 }, addOnData: [{}] };
const commercial = { data: { discountedPrice: 1599 }, blockedAllDiscount: true };
/**
 * The second add-on has no package and adds 0, so the two come to 499.
 */
const selectedAddOns = [{ data: { pkg: { discountedPrice: 499 } } }, { data: {} }];

// Each row: to be paid without taxes, saved, the package's own price, the taxes.
test.each<[string, OrderTerms, readonly number[], object?]>([
  ['nothing', {}, [2999, 0, 2999, 539]],
  ['a coupon and a countdown', { ...coupon(10), fomoDiscountedValue: 150 }, [2550, 449, 2700, 459]],
  ['a coupon of rupees', coupon(500, 'AMOUNT'), [2499, 500, 2499, 449]],
  ['an offer without a code', { selectedOffer: offer(10) }, [2999, 0, 2999, 539]],
  ['add-ons', { selectedAddOns }, [3498, 0, 2999, 629]],
  [
    'a renewal with all the rest',
    { ...from(RENEW), ...coupon(10), renewInfo: rupees(300), fomoDiscountedValue: 150, selectedAddOns },
    [2699, 300, 2999, 485],
  ],
  [
    'an upgrade without a discount of its own',
    { ...from(UPSELL), ...coupon(10), upsellInfo: rupees(0), fomoDiscountedValue: 150, selectedAddOns },
    [3348, 150, 2999, 602],
  ],
  ['a renewal that nobody allows', { originalSource: RENEW, renewInfo: rupees(300) }, [2999, 0, 2999, 539]],
  ['a renewal’s discount elsewhere', { originalSource: 'tab', renewInfo: rupees(300) }, [2999, 0, 2999, 539]],
  // The voucher counts, not the amount that was shown when it was taken.
  ['a reason to stay', { ...leaving, optOutDiscount: 99 }, [2849, 150, 2999, 512]],
  ['the same, not taken', { ...leaving, optOutDiscount: 0 }, [2999, 0, 2999, 539]],
  [
    'a flash voucher',
    { selectedOffer: getFlashData(percent(10)), couponCode: 'FLASH10' },
    [2700, 299, 2999, 486],
  ],
  [
    'a flash voucher of rupees',
    { selectedOffer: getFlashData(rupees(500)), couponCode: 'FLASH500' },
    [2499, 500, 2999, 449],
  ],
  ['more than the price', coupon(5000, 'AMOUNT'), [0, 2999, 0, 0]],
  ['no discount allowed', { ...coupon(10), fomoDiscountedValue: 150 }, [1599, 0, 1599, 287], commercial],
])('an order with %s', (_what, terms, [subTotal, totalSavings, salesPrice, tax], ordered = plan) => {
  // With a 10 per cent coupon and a countdown of 150, 299.9 is cut to 299 and 449 is saved. That
  // leaves 2550, whose tax of 18 per cent is 459. The renewal keeps only its own 300: coupon,
  // countdown and add-ons fall away. The upgrade whose voucher gives 0 still loses its coupon, but
  // keeps countdown and add-ons: 2999 + 499 - 150 = 3348.
  const priced = priceOrder(ordered, { ...terms, gst: 18 });
  expect(priced).toMatchObject({ subTotal, totalSavings, salesPrice, tax });
  expect(priced.total).toBe(Number(subTotal) + Number(tax));
});

test('a package is also priced without its add-ons', () => {
  // The add-ons are passed in to show that they are dropped: 18 per cent of 2999 alone is 539.82,
  // cut to 539.
  expect(getAmountData(plan, { selectedAddOns, gst: 18 })).toEqual({
    payableAmount: 2999,
    tax: 539,
    discountedPrice: 2999,
    markupPrice: 4499,
  });
});

test('the best offer has the most per cent, and is the first of those', () => {
  const offers = [
    { couponCode: 'rupees', coupon: offer(900, 'AMOUNT') },
    { couponCode: 'first', coupon: { ...offer(15), offerType: 'FESTIVE' } },
    { couponCode: 'second', coupon: offer(15) },
    { couponCode: 'others', category: OFFER_TYPE[1], coupon: offer(40) },
    { couponCode: 'empty' },
  ];
  // The 900 is in rupees and the 40 holds for some listings only, so neither competes. Of the two
  // offers with 15, only the first has an offerType, which proves that it won.
  expect(getBestPercentOffer({ offers })).toMatchObject({ value: 15, offerType: 'FESTIVE' });
  const voucherData = [voucher('flash_discount_offer', percent(20))];
  const flashDiscountData = { voucherData, shouldShowVoucher: true };
  expect(getBestPercentOffer({ offers, flashDiscountData })?.code).toBe('FLASH20');
  // A chosen offer wins without any comparison, even with 5 against 20.
  expect(getBestPercentOffer({ offers, flashDiscountData, selectedOffer: offer(5) })?.value).toBe(5);
  expect(getBestPercentOffer({ offers: offers.slice(0, 1) })).toBeNull();
});

test.each([
  [{ bestDiscount: null }, 2999],
  [{ bestDiscount: offer(10), activeDiscount: { otherInfo: percent(5) } }, 2550],
  [{ bestDiscount: offer(10), hideDiscounts: true }, 2999],
])('a card with %j tells %d', (discounts, afterDiscountedValue) => {
  // In the second row the coupon gives 299 and the countdown's 5 per cent, 149.95, counts as 150:
  // 2999 - 449 = 2550.
  expect(getCumulativeFOMOAndBestDiscount({ discountedPrice: 2999, ...discounts })).toEqual({
    preDiscountedValue: 2999,
    afterDiscountedValue,
    isDiscountProvided: afterDiscountedValue < 2999,
  });
});

test('a voucher is offered once, and only where there is one', () => {
  const flash = voucher('flash_discount_offer', percent(10));
  expect([[flash], [{ ...flash, used: true }], []].map(getFlashDiscountVoucherVisibility)).toEqual([
    true,
    false,
    false,
  ]);
  expect(getAddOnDropOffDiscount({ ...leaving, optOutDiscount: 150 })).toMatchObject({ id: 8 });
  expect(getAddOnDropOffDiscount({ ...leaving, optOutDiscount: 0 })).toBeNull();
});

test.each([
  [3000, ['00', '00', '00', '03']],
  [45 * 60_000, ['00', '00', '45', '00']],
  [((24 + 2) * 3600 + 3 * 60 + 4) * 1000, ['01', '02', '03', '04']],
])('%d ms are told in parts', (span, parts) => {
  // The distance from now is taken without its sign, so a start in the future and an end date in
  // the past give the same parts.
  expect(getTimerDate(NOW + span)).toEqual(parts);
  expect(getTimerDate(0, true, new Date(NOW - span).toISOString())).toEqual(parts);
});

test('a countdown comes back after a whole day', () => {
  const day = 86_400_000;
  // One minute short of a day is not enough, while exactly one day is.
  expect([null, NOW - day + 60_000, NOW - day].map(isNeedToResetTimer)).toEqual([false, false, true]);
});

test('texts of a package', () => {
  // 0 days is a real answer, today. Only a missing number gives the empty text.
  expect([getValidityText(0), getValidityText(3), getValidityText()]).toEqual([
    'Valid till 30 Jan 2027',
    'Valid till 2 Feb 2027',
    '',
  ]);
  // 1500 of 4499 is 33.3 per cent, cut to 33. A full price of 0 gives 0 instead of a division by
  // zero.
  expect([getDisPercent(100, 71), getDisPercent(4499, 2999), getDisPercent(0, 0)]).toEqual([29, 33, 0]);
});

test('a countdown’s stages stand in their order, whatever the back end does', () => {
  // What is in extra comes last and wins, so a stage can also be given an undefined timer.
  const stage = (type: unknown, extra: object = {}) => ({
    fomo_discount_type: type,
    fomo_timer: '60',
    ...extra,
  });
  const tier = (extraData: unknown) => ({ ...voucher('fomo_discount', percent(10)), extraData });
  const stages = fomoDataParsed({
    combinedData: [
      tier(JSON.stringify(stage('3'))),
      voucher('flash_discount_offer', percent(10)),
      tier(stage(1, { fomo_timer: undefined })),
      tier('{nonsense'),
      tier(stage('2')),
    ],
  });
  // Types 3, 1 and 2 become the ids 2, 0 and 1 and are then sorted. The unreadable text has no
  // type and is dropped, and the missing timer counts as 0 seconds.
  expect(stages.map(({ id, color, time }) => [id, color, time])).toEqual([
    [0, 'red11', 0],
    [1, 'yellow12', 60],
    [2, 'green', 60],
  ]);
  // This stage came as JSON text, yet its voucher carries the parsed object.
  expect(stages[2]?.otherInfo).toMatchObject({ amount: 10, extraData: { fomo_timer: '60' } });
});

test.each([
  [{ minPrice: 0, maxPrice: 5000 }, 'less than 5000.', [0, 5000], [5001]],
  [{ minPrice: 1000, maxPrice: '5000' }, 'between 1000 and 5000.', [1000], [0, 999, 5001]],
  [{ minPrice: 0 }, 'greater than 0.', [0, 9999], []],
])('a package for %j says so, and holds to it', (limits, text, accepted, refused) => {
  // Without priceDependency the limits would be ignored and no rent refused.
  const selectedPackage = { packageId: 1, title: 'Assist', priceDependency: true, ...limits };
  expect(getPackagePriceConditionsStr2(selectedPackage, true)).toBe(
    `Assist package is only available for listings with rent ${text}`,
  );
  const isBlocked = (rent: number): boolean =>
    checkPaymentBlockedStatus({
      selectedPackage,
      selectedProperty: { user_flats: [{ user_flat_details: { rent } }] },
      isRent: true,
    }).isPaymentBlocked;
  expect([accepted.map(isBlocked), refused.map(isBlocked)]).toEqual([
    accepted.map(() => false),
    refused.map(() => true),
  ]);
});

test.each([
  [{}, false],
  [{ 1: ['pune'] }, false],
  [{ 1: ['delhi'] }, true],
])('a package that is sold in %j is refused in Pune: %p', (packageCities, isPaymentBlocked) => {
  // The package has no price limits, so the city alone decides. An empty record means that nobody
  // knows where it is sold, which refuses nothing.
  const selectedProperty = { city_uuid: 'pune', city_name: 'Pune' };
  expect(
    checkPaymentBlockedStatus({ selectedPackage: { packageId: 1 }, selectedProperty, packageCities }),
  ).toMatchObject({ isPaymentBlocked });
});
