import { numberWithCommas } from '../../../shared/format/numberWithCommas';

/** Rupees with their groups, and with both digits of the paise where there are any. */
export const formatPriceWithCommas = (amount: number | string | undefined): string => {
  const rupees = Number(amount || NaN);
  if (Number.isNaN(rupees)) return '';
  return numberWithCommas(Number.isInteger(rupees) ? rupees : rupees.toFixed(2));
};
