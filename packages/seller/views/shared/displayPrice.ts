/*
 * Writes a price in rupees, short or with all its digits.
 */
import { addRupeeSymbol, getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { formatPriceV2 } from './formatPrice';

/** ₹ 1.25 Cr, ₹ 25,000; not short: ₹ 1,25,00,000 */
export const displayPrice = (amount: number, isShort = true): string => {
  if (!isShort) return getFormattedPrice(amount);
  // Below ten lakh the suffix is empty; filtering it out leaves no trailing space.
  const { value, suffix } = formatPriceV2(amount, 2);
  return String(addRupeeSymbol([value, suffix].filter(Boolean).join(' ')));
};
