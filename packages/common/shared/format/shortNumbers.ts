import { CRORE, LAKH, THOUSAND } from './scales';

const shorten = (value: number, lakhUnit: string, decimals: number): string | undefined => {
  if (value >= CRORE) return `${(value / CRORE).toFixed(decimals)} Cr`;
  if (value >= LAKH) return `${(value / LAKH).toFixed(decimals)} ${lakhUnit}`;
  return value >= THOUSAND ? `${(value / THOUSAND).toFixed(decimals)} K` : undefined;
};

/** 2.0 Cr, 1.5 L, 50.0 K, 500.0 */
export const formatNumber = (value: number, precision = 1): string =>
  shorten(value, 'L', precision) ?? value.toFixed(precision);

/** 2.0 Cr, 1.5 Lakh, 50.0 K, 500 */
export const categorisePrice = (value: number): string => shorten(value, 'Lakh', 1) ?? String(value);

/** How far each unit word moves the decimal point. */
const SHIFTS = new Map([
  ['K', 3],
  ['L', 5],
  ['Cr', 7],
]);

const words = (text: string): string[] => text.trim().split(/\s+/);

/** Not a number for an unknown unit. Moved, not multiplied: 2.3 times 100000 is 229999.99999999997. */
const shift = (figure: string, unit = ''): number =>
  Number(`${Number.parseFloat(figure)}e${SHIFTS.get(unit)}`);

/** Reads 2.0 Cr, 1.5 L, 50.0 K, or a number without a unit. */
export const getValue = (text: string): number => {
  const [figure = '', unit] = words(text);
  return unit === undefined ? Number.parseFloat(figure) : shift(figure, unit);
};

/** Reads a figure with its unit, which may also be Lac. */
export const formatToNumber = (text: string): number => {
  const [figure = '', unit] = words(text);
  return shift(figure, unit === 'Lac' ? 'L' : unit);
};
