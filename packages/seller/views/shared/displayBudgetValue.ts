import { addRupeeSymbol } from '@tavreno/common/shared/format/amountText';
import { formatNumber } from '@tavreno/common/shared/format/shortNumbers';

const amountText = (value: number): string => addRupeeSymbol(formatNumber(value));

/** One end of a budget: at the upper end of its scale it means "or more". */
export const displayBudgetValue = (
  value: number | null | undefined,
  isMinimum: boolean,
  least: number,
  most: number,
  showWhenEmpty = false,
): string => {
  if (value == null) {
    if (!showWhenEmpty) return '';
    return isMinimum ? amountText(least) : `${amountText(most)}+`;
  }
  if (isMinimum) return value > least ? amountText(value) : String(least);
  return amountText(value) + (value === most ? '+' : '');
};
