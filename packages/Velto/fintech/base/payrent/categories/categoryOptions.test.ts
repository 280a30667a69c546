/*
 * Pins down how the catalogue is parsed and how its options are picked, limited and folded for the
 * screens. The tests call the plain functions with small made-up options, so no store or component
 * is needed.
 */
import type { CategoryOption } from '../state/pocTypes';
import {
  checkAmountValidity,
  getSectionDataForAllowedCategoryBasedOnAmount,
  getSectionOptionData,
  parseCredTypeOptions,
  parseTopServicesData,
} from './categoryOptions';

/**
 * The type repeats the rentType, as it does in parsed options; getSectionOptionData finds the
 * payer's category by that type.
 */
const option = (id: number, fields: Partial<CategoryOption> = {}): CategoryOption => ({
  id,
  rentType: `type ${id}`,
  type: `type ${id}`,
  ...fields,
});
const ids = (options: readonly { id: unknown }[]): unknown[] => options.map(({ id }) => id);

test('the catalogue becomes what the screens show', () => {
  // The null entry is dropped, and the icon is the id less one. Option 8 has no isNew of its own,
  // but it is one of the fendlowCategoryOptions and so counts as new.
  expect(
    parseCredTypeOptions([
      { id: 1, rentType: 'House Rent', category: 'RENT', minAmount: 3000 },
      null,
      { id: 8 },
    ]),
  ).toEqual([
    expect.objectContaining({
      type: 'House Rent',
      buttonName: 'House Rent',
      icon: 0,
      isNew: false,
      orderType: 'RENT',
      tag: null,
      minAmount: 3000,
    }),
    expect.objectContaining({ id: 8, isNew: true }),
  ]);
});

// A limit of 0 is no limit, while an amount of 0 can't be paid. Empty or unreadable text becomes
// NaN, which fails the comparison with 0.
test.each([
  ['25,000', 3000, 300000, true],
  ['25,000', '30000', 300000, false],
  [300001, 3000, '300000', false],
  [25000, 0, 0, true],
  ['', 0, 0, false],
  [0, 0, 0, false],
  ['abc', 0, 0, false],
])('%p between %p and %p may be paid: %p', (amount, smallest, largest, isValid) => {
  expect(checkAmountValidity(amount, smallest, largest)).toBe(isValid);
});

test("the payer's category leads the popular ones", () => {
  const popular = [1, 2, 3].map((id) => option(id, { popular: true }));
  const options = [...popular, option(4)];
  // Option 4 isn't popular, so it goes first and 3 drops out: the row stays three long. A popular
  // choice or an empty object leaves the order as it was.
  expect(ids(parseTopServicesData(option(4), options))).toEqual([4, 1, 2]);
  expect(ids(parseTopServicesData(popular[1], options))).toEqual([1, 2, 3]);
  expect(ids(parseTopServicesData({}, options))).toEqual([1, 2, 3]);
  expect(ids(parseTopServicesData(option(4), [option(4)]))).toEqual([4]);
});

test('an amount leaves the categories that admit it, and never the bills', () => {
  const sections = [
    { title: 'a', data: [[option(1, { maxAmount: '200000' }), option(2)]] },
    { title: 'b', data: [[option(7), option(3, { minAmount: 300000 })]] },
  ];
  // At 250000, option 1 is over its maximum, 7 is the bills and 3 begins at 300000. Option 2 has
  // no limits and stays. Section b is left empty and goes altogether.
  expect(getSectionDataForAllowedCategoryBasedOnAmount(sections, 250000)).toEqual([
    { title: 'a', data: [[option(2)]] },
  ]);
});

test('a newcomer sees one row of a section', () => {
  const options = [1, 2, 3, 4, 5].map((id) => option(id));
  const collapsed = getSectionOptionData(options, false, 's', 'ONBOARDING', options[3]);
  expect(ids(collapsed)).toEqual([1, 2, 'showMore']);
  // Two of five options are shown, so three are hidden, and the selected one at index 3 is among
  // them.
  expect(collapsed[2]).toMatchObject({ sectionId: 's', hiddenItemLength: 3, isInHiddenList: true });
  expect(getSectionOptionData(options, {}, 's', 'ONBOARDING', {})[2]).toMatchObject({
    isInHiddenList: false,
  });
  expect(getSectionOptionData(options, { s: true }, 's', 'ONBOARDING').at(-1)).toMatchObject({
    id: 'showLess',
  });
  // Checked with toBe because outside onboarding the very same array comes back, not a copy.
  expect(getSectionOptionData(options, false, 's', 'PAYMENT_FORM')).toBe(options);
});
