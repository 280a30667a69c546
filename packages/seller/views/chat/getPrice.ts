/*
 * Works out one number from the several forms in which a home's price may come, trying the plain
 * price first, then the first price field, then the displayed text.
 */
import { numberIn, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { formatToNumber } from '@tavreno/common/shared/format/shortNumbers';
import type { ChatState } from './chat';
import { chatHomeKey } from './chatHomeKey';

/** What a chat's home costs, in rupees, as far as it is known. */
export const getPrice = (
  { propertiesData }: Pick<ChatState, 'propertiesData'>,
  propertyType: string,
  propertyId: string | number,
): number | null => {
  const home = propertiesData[chatHomeKey({ propertyType, propertyId })];
  if (!home) return null;
  const { price, price_fields: fields, property_price: shown } = home;
  const [first] = Array.isArray(fields) ? recordsOf(fields) : [];
  // "₹ 45,00,000" loses its commas, then its sign and space, and is left as "4500000".
  const told = textOf(first?.value).replaceAll(',', '').replace(/₹ ?/, '');
  const known = numberIn(price) ?? numberIn(told);
  // Zero counts as unknown here, so the displayed price gets its turn.
  if (known) return known;
  const read = shown ? formatToNumber(shown) : Number.NaN;
  return Number.isNaN(read) ? (numberIn(shown) ?? null) : read;
};
