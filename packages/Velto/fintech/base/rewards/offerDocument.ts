import { getFromattedDate } from '@tavreno/common/shared/dates/formatDate';
import { fieldsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

/** Paying rent later isn't for everybody. */
const PAY_LATER_OFFER = 177;

const listOf = (value: unknown): AnswerFields[] => (Array.isArray(value) ? value.map(fieldsOf) : []);

/** The rewards service writes the same field now as `brandId`, now as `brand_id`. */
export const eitherSpelling = (record: AnswerFields, name: string): unknown =>
  record[name] ?? record[name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`)];

/** Offers and brands carry their texts and pictures as a list of keys and values. */
export const placeholdersOf = (record: AnswerFields): Record<string, unknown> =>
  Object.fromEntries(listOf(record.placeholders).map(({ key, value }) => [String(key), value]));

/** One without an id can't be claimed. */
export const offersOf = (brand: AnswerFields): AnswerFields[] =>
  listOf(brand.offers).filter(({ id }) => id != null);

/** Every offer that the user may have, each with its brand. */
export const brandOffers = (
  document: unknown,
  isPayLaterEligible: boolean,
): { brand: AnswerFields; offer: AnswerFields }[] =>
  listOf(fieldsOf(document).OfferDetails).flatMap((brand) =>
    offersOf(brand)
      .filter(({ id }) => isPayLaterEligible || Number(id) !== PAY_LATER_OFFER)
      .map((offer) => ({ brand, offer })),
  );

export const expiryOf = (offer: AnswerFields): string | null => {
  const validTo = eitherSpelling(offer, 'validTo');
  return typeof validTo === 'string' || typeof validTo === 'number'
    ? getFromattedDate(validTo, true) || null
    : null;
};
