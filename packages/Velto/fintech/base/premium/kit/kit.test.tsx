/*
 * Checks the helpers of this folder with tables of input and result, and one component by
 * rendering it. The tables cover missing input as well as the usual cases.
 */
import { render, screen } from '@testing-library/react-native';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { getLineViewAppropriateStyle } from './getLineViewAppropriateStyle';
import { getBreakedString, getValidityText } from './planFormats';
import { getSelectedPackageIndex, moneyBackData } from './planRecords';
import { TpPriceRow } from './TpPriceRow';

// The first line takes words − lines + 1 words, but at least one. Four words on two lines give 3
// and 1; two words on three lines give 1 and 1, so fewer lines come out than allowed.
test.each<[string | undefined, number, string]>([
  ['A B C D', 1, 'A B C D'],
  ['A B C D', 2, 'A B C\nD'],
  ['A B C D', 3, 'A B\nC\nD'],
  ['A B C', 3, 'A\nB\nC'],
  ['A B', 3, 'A\nB'],
  ['', 3, ''],
  [undefined, 3, ''],
])('%p on at most %p lines', (text, lines, broken) => {
  expect(getBreakedString(text, lines)).toBe(broken);
});

// `validity` goes before `duration`. '45 days' is not a number, so it is passed on as it is and
// gets no second "days".
test.each([
  [{ validity: 45 }, '45 days'],
  [{ duration: 7 }, '7 days'],
  [{ validity: '45 days', duration: 45 }, '45 days'],
  [{}, ''],
])('a plan with %p lasts %p', (detail, text) => {
  expect(getValidityText(detail)).toBe(text);
});

/**
 * Ends 80 wide, 16 high. In 100 there are 20 left, enough for 16: top 16, left 80 + 7. In 90 only
 * 10 are left: top 2 × 16 + 1 = 33.
 */
const LINE = { width: 80, height: 16, noLines: 2 };

test.each([
  ['behind the last line', LINE, { width: 100 }, { top: 16, left: 87 }, undefined],
  ['below a line that is full', LINE, { width: 90 }, { top: 33, left: 3 }, 16],
  ['nowhere yet', LINE, undefined, {}, undefined],
])('an icon stands %s', (_where, line, box, place, padding) => {
  const styles = getLineViewAppropriateStyle(line, box, true);
  expect(styles.imgWrapperStyle).toMatchObject(place);
  expect(styles.lineViewStytle.paddingBottom).toBe(padding);
});

const plan = (priority: number, benefits: readonly string[], isPopular = false) => ({
  priority,
  product_detail: [{ is_default: isPopular, web_benefits: benefits.map((key) => ({ key, text: key })) }],
});
/**
 * The second plan is both the popular one and the one with the most benefits; the tests below rely
 * on both.
 */
const PLANS = [
  plan(1, ['contacts']),
  plan(2, ['manager', 'contacts', 'visits'], true),
  plan(3, ['visits', 'gift']),
];

test('plans are compared in the order of the one that brings the most', () => {
  expect(moneyBackData(PLANS).map(({ key }) => key)).toEqual(['manager', 'contacts', 'visits', 'gift']);
});

// An unmatched or missing priority leads to the popular plan, then to the first. Without plans the
// result is null, not 0.
test.each([
  [3, PLANS, 2],
  [4, PLANS, 1],
  [undefined, PLANS, 1],
  [undefined, PLANS.slice(0, 1), 0],
  [1, [], null],
])('after a plan of priority %p a page opens with the one that fits', (priority, plans, index) => {
  expect(getSelectedPackageIndex(plans, priority)).toBe(index);
});

test('a discount is green, but not what is paid in the end', () => {
  render(
    <>
      <TpPriceRow isSubtractive price="−₹100" />
      <TpPriceRow isFinal isSubtractive price="₹900" />
    </>,
  );
  expect(screen.getByText('−₹100')).toHaveStyle({ color: COLORS.green_36 });
  expect(screen.getByText('₹900')).toHaveStyle({ color: COLORS.white });
});
