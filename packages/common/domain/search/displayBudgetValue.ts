import { addRupeeSymbol } from '../../shared/format/amountText';
import { formatNumber } from '../../shared/format/shortNumbers';

const label = (value: number): string => addRupeeSymbol(formatNumber(value));

/** One end of a budget: ₹ 50.0 L. The upper bound stands for everything above it too. */
export const displayBudgetValue = (
  value: number | '' | null | undefined,
  isMinimum: boolean,
  lower: number,
  upper: number,
  showWhenEmpty = false,
): string | number => {
  if (value == null || value === '') {
    if (!showWhenEmpty) return '';
    return isMinimum ? label(lower) : `${label(upper)}+`;
  }
  if (isMinimum) return value > lower ? label(value) : lower;
  return value === upper ? `${label(value)}+` : label(value);
};
