import { numberWithCommas, type Amount } from '@tavreno/common/shared/format/numberWithCommas';
import { CRORE, LAKH, THOUSAND } from '@tavreno/common/shared/format/scales';

export interface PriceParts {
  value: Amount;
  /** "Cr", say. */
  suffix: string;
}

const CRORES = { size: CRORE, from: CRORE, short: 'Cr', long: 'Crore' };
const LAKHS = { size: LAKH, from: LAKH, short: 'L', long: 'Lakh' };
const THOUSANDS = { size: THOUSAND, from: THOUSAND, short: 'K', long: 'Thousand' };

/** Makes a way to write a price in the largest of these units that it reaches. */
const priceFormat =
  (units: readonly (typeof CRORES)[], writeSmall: (value: Amount) => Amount) =>
  (value: Amount, precision = 1, isShort = true, isPlural = false): PriceParts => {
    const unit = units.find(({ from }) => typeof value === 'number' && value >= from);
    if (!unit) return { value: writeSmall(value), suffix: '' };
    const count = Number((Number(value) / unit.size).toFixed(precision));
    if (isShort) return { value: count, suffix: unit.short };
    return { value: count, suffix: isPlural && count > 1 ? `${unit.long}s` : unit.long };
  };

/** 1.3 Cr, 5 L, 50 K, 999 */
export const formatPrice = priceFormat([CRORES, LAKHS, THOUSANDS], (value) => value);

/** 1.3 Cr, 10 L, and below ten lakh all digits: 5,00,000 */
export const formatPriceV2 = priceFormat([CRORES, { ...LAKHS, from: 10 * LAKH }], numberWithCommas);
