/*
 * Turns an offers document into the list and the pictures that a home page shows. brandOffers
 * pairs each offer with its brand, the pairs are flattened into HomeOffer records with the month
 * marks filled in, and only then are the list sorted and the images gathered. Lending offers
 * differ in two ways: they are ranked by another field, and their placeholders supply extra
 * images.
 */
import { getNextMonth } from '@tavreno/common/shared/dates/currentTime';
import { getNosOfDaysLeftForMonth } from '@tavreno/common/shared/dates/dateDifferences';
import { fieldsOf, numberOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { brandOffers, eitherSpelling, placeholdersOf } from '../../rewards/offerDocument';
import { ServiceObejctTypeIdValues } from './offerRequest';

/** An offer on a home page. */
export interface HomeOffer {
  readonly key: string;
  readonly brandName: unknown;
  readonly brandId: unknown;
  readonly offerId: unknown;
  readonly offerType: unknown;
  readonly offerValidFrom: unknown;
  readonly offerName: unknown;
  readonly offerValidTo: unknown;
  readonly offerPlaceHolders: AnswerFields;
  readonly brandPlaceHolders: AnswerFields;
  readonly verticalPriority: number;
  readonly priority: number;
  readonly expandedCardHeader: unknown;
  readonly expandedCardSubHeader: unknown;
  readonly placements: AnswerFields;
  readonly bottomImages: readonly AnswerFields[];
  readonly actionType: unknown;
  readonly actionValue: unknown;
  readonly serviceTypeId: unknown;
}

/** Writes next month into a placeholder's texts, each of its marks once. */
const fillMonth = (nextMonthDiscount: number) => {
  // The marks are worked out once per fillMonth call, so the offers of one document share the same
  // day count. The closing brace is part of each mark, which keeps {NextMonth} from matching
  // inside {NextMonthDiscount}.
  const marks = {
    '{NextMonthStartInDays}': String(getNosOfDaysLeftForMonth()),
    '{NextMonth}': getNextMonth(),
    '{NextMonthDiscount}': String(nextMonthDiscount),
  };
  const fill = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(fill);
    if (typeof value !== 'string') return value;
    // A string pattern replaces just its first occurrence: with a discount of 50,
    // "{NextMonthDiscount} now, {NextMonthDiscount} later" becomes "50 now, {NextMonthDiscount}
    // later". The word comes from a function so that a "$" in it would not be read as a
    // replacement pattern.
    return Object.entries(marks).reduce((text, [mark, word]) => text.replace(mark, () => word), value);
  };
  return (record: AnswerFields): AnswerFields =>
    Object.fromEntries(Object.entries(placeholdersOf(record)).map(([key, value]) => [key, fill(value)]));
};

export const transformOfferDataHome = (
  document: unknown,
  isPayLaterEligible: boolean,
  serviceObjectTypeId?: number,
  nextMonthDiscount = 0,
): { offersV2: HomeOffer[]; images: AnswerFields[] } => {
  const filled = fillMonth(nextMonthDiscount);
  const isLending = serviceObjectTypeId === ServiceObejctTypeIdValues.LENDING_OFFERS;

  // The index in the key is the place in the document, taken before sorting, so after the sort the
  // keys need not run in order.
  const offers = brandOffers(document, isPayLaterEligible).map(({ brand, offer }, index): HomeOffer => {
    const placements = fieldsOf(offer.placements);
    return {
      key: `Offers-${index}`,
      brandName: eitherSpelling(brand, 'brandName'),
      brandId: eitherSpelling(brand, 'brandId'),
      offerId: offer.id,
      offerType: eitherSpelling(offer, 'offerType'),
      offerValidFrom: eitherSpelling(offer, 'validFrom'),
      offerName: eitherSpelling(offer, 'offerName'),
      offerValidTo: eitherSpelling(offer, 'validTo'),
      offerPlaceHolders: filled(offer),
      brandPlaceHolders: filled(brand),
      verticalPriority: numberOf(eitherSpelling(offer, 'verticalPriority')),
      priority: numberOf(offer.priority),
      expandedCardHeader: eitherSpelling(offer, 'expandedCardHeader'),
      expandedCardSubHeader: eitherSpelling(offer, 'expandedCardSubHeader'),
      placements,
      bottomImages: Array.isArray(placements.bottom) ? placements.bottom.map(fieldsOf) : [],
      actionType: eitherSpelling(offer, 'actionType'),
      actionValue: eitherSpelling(offer, 'actionValue'),
      serviceTypeId: eitherSpelling(offer, 'serviceTypeId'),
    };
  });

  // The addresses are read from placeholders that are already filled. A missing or empty one is
  // dropped, so an offer adds none, one or two images.
  const ownImages = isLending
    ? offers.flatMap(({ offerPlaceHolders: { url, aestheticImageUrl } }) =>
        [url, aestheticImageUrl].filter(Boolean).map((imageUrl) => ({ imageUrl })),
      )
    : [];
  const rank = isLending ? 'priority' : 'verticalPriority';
  // Lower ranks come first, and equal ranks keep the document's order. The sort works on a copy,
  // so the images below still follow the document: all bottom images, then the lending ones.
  return {
    offersV2: [...offers].sort((a, b) => a[rank] - b[rank]),
    images: [...offers.flatMap(({ bottomImages }) => bottomImages), ...ownImages],
  };
};
