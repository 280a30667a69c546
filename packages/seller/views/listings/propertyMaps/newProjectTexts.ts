/*
 * Turns the record of a builder's project into the texts and the picture of its card. Each
 * function reads only the record it is given and keeps nothing. What is missing becomes an empty
 * string, or a placeholder in the case of the picture, so a card can be drawn from a partial
 * record.
 */
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { IMAGE_VERSIONS } from '@tavreno/common/shared/constants/layout';
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { getImageUrlWithSize } from '@tavreno/common/shared/utilities/imageLinks';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';

/** A builder’s project as its card has it. Any field may be missing. */
export interface NewProjectRecord {
  readonly name?: string;
  readonly title?: string;
  readonly min_formatted_price?: string | number;
  readonly max_formatted_price?: string | number;
  readonly formatted_per_sqft_rate?: string | number;
  readonly imageUrl?: string;
  /** Places with a `name`. */
  readonly locality?: unknown;
  readonly city?: unknown;
}

const { RUPEE_SYMBOL } = SYMBOLS;

const getPrice = ({ min_formatted_price: low, max_formatted_price: high }: NewProjectRecord): string => {
  const [least, most] = [wordOf(low), wordOf(high)];
  // A range needs both ends: with only a lowest price of "50 L", no price is shown at all.
  if (!least || !most) return '';
  // The ends are compared as formatted words. "50 L" twice gives "₹50 L"; "50 L" and "1 Cr" give
  // "₹50 L - ₹1 Cr".
  return RUPEE_SYMBOL + (least === most ? least : `${least} - ${RUPEE_SYMBOL}${most}`);
};

const getsqftInfo = ({ formatted_per_sqft_rate: told }: NewProjectRecord): string => {
  const rate = wordOf(told);
  // Without a rate, `&&` hands on the empty string, so the symbol and unit never stand alone.
  return rate && `${RUPEE_SYMBOL}${rate} / sq.ft.`;
};

/** What the card of a new project says. */
export const newProjectTexts = {
  getAddressInfo: ({ locality, city }: NewProjectRecord): string =>
    [locality, city]
      .map((place) => textOf(fieldsOf(place).name))
      .filter(Boolean)
      .join(', '),
  getNameOfProperty: ({ name }: NewProjectRecord): string => wordOf(name),
  getPrice,
  getsqftInfo,
  getTitleInfo: ({ title }: NewProjectRecord): string => textOf(title),
  getImgSource: ({ imageUrl }: NewProjectRecord): number | { uri: string } =>
    imageUrl
      ? { uri: getImageUrlWithSize(imageUrl, IMAGE_VERSIONS.MEDIUM) }
      : COMMON_ICONS.placeholderListView,
};
