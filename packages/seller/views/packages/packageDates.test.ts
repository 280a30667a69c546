/*
 * Checks the dates, rows and names that a bought package is shown with, against a clock fixed at
 * noon on 31 March 2025.
 */
import { getPckgDateInfo, getSliceInfoData } from './packageDates';
import { getAddOnWithPckgName } from './packageTitles';

beforeEach(() => jest.setSystemTime(new Date(2025, 2, 31, 12)));

// The last day itself is no longer active. In "/03/2025" the day reads as 0, so today stands in
// for the date.
test.each([
  ['01/04/2025', true, '1 Apr 2025'],
  ['31/3/2025', false, '31 Mar 2025'],
  ['', false, ''],
  ['28/02/2026', true, '28 Feb 2026'],
  ['/03/2025', false, '31 Mar 2025'],
])('a package that ends on "%s" is active: %p', (endDate, isActive, pckEndDate) => {
  expect(getPckgDateInfo({ startDate: '05/03/2025', endDate })).toEqual({
    isActive,
    pckStartDate: '5 Mar 2025',
    pckEndDate,
  });
});

test('the facts of an order, and its name', () => {
  // Rows run validity, end, order date, unlike the arguments.
  expect(getSliceInfoData(30, '5 Mar 2025', '4 Apr 2025').map(({ value }) => value)).toEqual([
    '30 days',
    '4 Apr 2025',
    '5 Mar 2025',
  ]);
  const addOns = [{ packageName: 'boost_listing' }, { packageName: 'PHOTOSHOOT' }];
  expect(getAddOnWithPckgName({ item: { packageName: 'premium', addOns } })).toBe(
    'Premium with Add-Ons ( Boosted , Photoshoot )',
  );
  expect(getAddOnWithPckgName({ item: { packageName: 'FIELD_ASSIST' } })).toBe('FIELD_ASSIST');
});
