import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { isNumeric } from '@tavreno/common/shared/utilities/valueChecks';

export interface FieldRow {
  readonly title: string;
  readonly value: string;
}
/** In the order in which they are shown. */
export type FieldRows = Readonly<Record<string, FieldRow>>;

type Entry = readonly [key: string, title: string, value: string | false | undefined];

/** Without those that nothing is known of. */
export const fieldRows = (entries: readonly Entry[]): FieldRows =>
  Object.fromEntries(entries.flatMap(([key, title, value]) => (value ? [[key, { title, value }]] : [])));

/** "semi_furnished" as "Semi Furnished". Names keep their capitals. */
export const displayText = (value: unknown): string =>
  wordOf(value)
    .replaceAll('_', ' ')
    .replace(/(^|\s)[a-z]/g, (letter) => letter.toUpperCase());

export const priceText = (value: unknown): string => {
  const amount = wordOf(value);
  return amount && getFormattedPrice(amount);
};

/** Empty for what is no number. */
export const numberText = (value: unknown): string => {
  const number = wordOf(value);
  return isNumeric(number) ? number : '';
};

/** "6 Months" */
export const monthsText = (value: unknown): string => {
  const months = wordOf(value);
  return months && `${months} ${Number(months) > 1 ? 'Months' : 'Month'}`;
};
