import { fillTemplate } from './fillTemplate';
import { giftCardStrings } from './giftCardStrings';
import { lookUpText } from './lookUpText';
import { GST_BOTTOM_VALUES, TP_HEADER_HEADINGS } from './premiumPlanStrings';

test('a template takes its values unchanged, whatever they hold', () => {
  expect(fillTemplate(GST_BOTTOM_VALUES, { gstvalue: 18 })).toBe('+18 GST applicable');
  expect(
    fillTemplate(TP_HEADER_HEADINGS.MAIN_LANDING_TOP_TITLE, {
      name: '$& <owner>',
      owner: 120,
      'locality-area': 'Powai',
    }),
  ).toBe('Hey $& <owner>, Get access to 120 Zero brokerage owner properties in Powai using Tavreno Premium');

  const fromServer: string = '<days> days, <days> nights, <meals>';
  expect(fillTemplate(fromServer, { days: 2 })).toBe('2 days, 2 nights, <meals>');
});

test.each([
  ['buy', 'Buy'],
  ['pg', undefined],
  ['toString', undefined],
  [null, undefined],
])('the text under the key %p is %p', (key, expected) => {
  expect(lookUpText({ buy: 'Buy' }, key)).toBe(expected);
});

test.each([
  [75, '₹75'],
  [0, null],
  [undefined, null],
])('a cashback of %p reads %p', (amount, expected) => {
  expect(giftCardStrings.getPriceString(amount)).toBe(expected);
});
