/*
 * Turns the loosely typed answer about rewards into what the offer cards and their section list
 * read. Brands are indexed by id first, then each offer is joined to its brand, with placeholders
 * renamed on both sides by the same table. Sorting into sections is separate work on plain
 * records, and needs only their verticalPriority.
 */
import { getFromattedDate } from '@tavreno/common/shared/dates/formatDate';
import { emptyFunc } from '@tavreno/common/shared/utilities/emptyFunc';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { placeholdersOf } from '../offerDocument';

/** A coupon or an offer of a brand, as its card shows it. */
export interface BrandOffer {
  readonly brand?: AnswerFields;
  readonly offer: AnswerFields;
  /** Once it is claimed. */
  readonly code?: string | null;
  readonly isClaimed?: boolean;
  /** As it is shown. */
  readonly expiryDate?: string;
}

interface OfferSection {
  readonly title: string;
  readonly data: readonly AnswerFields[];
  readonly sortOrder: number;
}

/**
 * Placeholder keys that aren't listed keep their own name, so a new one reaches the card without a
 * change here.
 */
const FIELDS: Readonly<Record<string, string>> = {
  logoUrl: 'url',
  text: 'offerText',
  bigText: 'offerBigText',
};

/** What the placeholders say, under the names that the card reads. */
export const brandFields = (record: AnswerFields): AnswerFields =>
  Object.fromEntries(
    Object.entries(placeholdersOf(record)).map(([key, value]) => [FIELDS[key] ?? key, value]),
  );

/**
 * Anything but an array counts as an empty list, so a missing brands or offers field gives no
 * rows.
 */
const rowsIn = (list: unknown): AnswerFields[] => (Array.isArray(list) ? list.map(fieldsOf) : []);

const timeOf = (value: unknown): number | string | null =>
  typeof value === 'number' || typeof value === 'string' ? value : null;

const transformRewardsData = (data?: AnswerFields | null): BrandOffer[] | undefined => {
  if (!data) return undefined;
  const brands = new Map<unknown, AnswerFields>();
  // The first brand with an id stays. Its placeholders are spread last, so one called name would
  // replace the brand's own name.
  for (const brand of rowsIn(data.brands))
    if (!brands.has(brand.id))
      brands.set(brand.id, { name: brand.name, brandId: brand.id, ...brandFields(brand) });
  return rowsIn(data.offers).map((offer) => {
    // Either spelling of the key is accepted, brand_id first.
    const brandId = offer.brand_id ?? offer.brandId;
    const brand = brands.get(brandId);
    const record = {
      brandId,
      offerId: offer.id,
      offerType: offer.offerType,
      offerExpiry: getFromattedDate(timeOf(offer.valid_to), true),
      ...brandFields(offer),
    };
    // An offer whose brand isn't found has no brand key at all, rather than one that is undefined.
    return { ...(brand && { brand }), offer: record };
  });
};

const TITLES: Readonly<Record<number, string>> = { 1: 'SPECIAL OFFERS', 2: 'BRAND OFFERS' };
const OTHERS = 'OTHER OFFERS';

/**
 * No offers give null, not an empty list.
 */
const getSectionListOffersData = (offers?: readonly AnswerFields[] | null): OfferSection[] | null => {
  if (!offers?.length) return null;
  const sections = new Map<string, OfferSection>();
  for (const offer of offers) {
    const { verticalPriority: priority } = offer;
    const isNumber = typeof priority === 'number';
    const title = (isNumber && TITLES[priority]) || OTHERS;
    // Those without a place of their own come last.
    const section = sections.get(title) ?? { title, data: [], sortOrder: isNumber ? priority : Infinity };
    // The section's order is that of its first offer; later ones only add to data. With priorities
    // 7 and then 9 the others keep 7.
    sections.set(title, { ...section, data: [...section.data, offer] });
  }
  // Infinity less a number is still a valid order, but Infinity less Infinity is NaN, hence the
  // test for equality before subtracting.
  return [...sections.values()].sort((one, other) =>
    one.sortOrder === other.sortOrder ? 0 : one.sortOrder - other.sortOrder,
  );
};

/** A logo or a picture: an address, or none. */
export const pictureOf = (value: unknown): string => textOf(value).trim();

export const RentPayUtils = { transformRewardsData, getSectionListOffersData, emptyfunc: emptyFunc };
