/*
 * Tests the area, rent, deposit and map outline rules, mostly with values on and just beyond a
 * limit. BHKS and LIMITS stand in for the lists that the form gets from its state, and the
 * built-up area cases share them.
 */
import { AreaConverter, validateBuiltUpArea, validatePlotArea } from './areas';
import { isMarkerInsidePolygon } from './isMarkerInsidePolygon';
import { depositError, isRentValid } from './rentRules';

test('areas are the same in all units, and unknown ones are refused', () => {
  // 100 square yards of 9 square feet each make 900, and 10 square metres divided by 0.092903 make
  // about 107.64.
  expect(new AreaConverter(100, 3).toSquareFeet()).toBe(900);
  expect(new AreaConverter(10, 4).toSquareFeet()).toBeCloseTo(107.64, 2);
  expect(() => new AreaConverter(1, 5)).toThrow('Unsupported unit code: 5');
});

const BHKS = [{ key: 3, label: '2 BHK', validationKey: 'two' }];
/**
 * The key 3 leads to the validation key 'two', and that to 450 to 900 square feet under property
 * type 1.
 */
const LIMITS = { 1: { two: { MIN: 450, MAX: 900 } } };

// Type 38 has no entry, so 901 fails by the 900 of type 1. In square yards the same limits become
// 50 to 100, which is why 100 passes and 101 fails. Key 9 is in no list, so 7 passes without
// limits, but 0 still fails.
test.each([
  ['a farm house by its own limits', 149, 3, 2, 54, false],
  ['', 150, 3, 2, 54, true],
  ['a type without limits by those of flats', 901, 3, 2, 38, false],
  ['in square yards', 100, 3, 3, 1, true],
  ['in square yards', 101, 3, 3, 1, false],
  ['nothing by none', 0, 9, 2, 1, false],
  ['anything else by none', 7, 9, 2, 1, true],
  ['without rooms', 500, undefined, 2, 1, false],
])('checks the built-up area %s: %p', (_name, area, bhk, unit, type, isValid) => {
  expect(validateBuiltUpArea(area, bhk, unit, type, BHKS, LIMITS).isValid).toBe(isValid);
});

// Sides of 30 by 40 give 1200, so areas from 720 to 1680 pass. NaN has to fail even where there is
// no maximum.
test.each([
  [1200, 0, 0, false, true],
  [1200, 30, 40, false, true],
  [700, 30, 40, false, false],
  [1700, 30, 40, false, false],
  [9_000_000, 0, 0, false, false],
  [9_000_000, 0, 0, true, true],
  [NaN, 0, 0, true, false],
])('a plot of %p, %p by %p, limitless: %p', (area, length, width, isUnlimited, isValid) => {
  const getError = () => ({ errorType1: 'range', errorType2: 'least' });
  const checked = validatePlotArea(area, length, width, 2, isUnlimited, getError);
  expect(checked.isValid).toBe(isValid);
  expect(checked.error === '').toBe(isValid);
});

test('rent and deposit have their limits, and are plain numbers', () => {
  expect(['1500', '2000000'].every(isRentValid)).toBe(true);
  // Number() would read '1e4' as 10000 and '0x9999' as 39321, both within the limits, so these
  // cases prove that the notation itself is refused.
  expect(['1499', '2000001', '25,000', '', '1e4', '0x9999'].some(isRentValid)).toBe(false);
  const isRight = (deposit: string) => depositError(deposit, '10000') === '';
  expect(['3333', '150000'].every(isRight)).toBe(true);
  expect(['3332', '150001', '', '5,000'].some(isRight)).toBe(false);
});

test('a pin stands inside an outline, or outside', () => {
  const square = [
    { latitude: 0, longitude: 0 },
    { latitude: 0, longitude: 10 },
    { latitude: 10, longitude: 10 },
    { latitude: 10, longitude: 0 },
  ];
  expect(isMarkerInsidePolygon({ latitude: 5, longitude: 5 }, square)).toBe(true);
  expect(isMarkerInsidePolygon({ latitude: 15, longitude: 5 }, square)).toBe(false);
  expect(isMarkerInsidePolygon({ latitude: 5, longitude: 5 })).toBe(false);
});
