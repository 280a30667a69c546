/*
 * Turns raw count answers into the flat shapes that the store keeps. Values are read through
 * `fieldsOf` and `numberOf`, so the readers accept `unknown` and still return typed numbers.
 * Because the results are numbers in any case, `hasCounts` has to be asked first whether the
 * answer held a number at all; afterwards that can't be told. The builders for homes and for
 * commercial listings share `metaOf`, and the readers of marks share `certifiedIn`.
 */
import {
  fieldsOf,
  numberIn,
  numberOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import type { ListingsMeta } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const {
  LISTING_TYPE_ACTIVE,
  LISTING_TYPE_INACTIVE,
  LISTING_TYPE_PENDING,
  LISTING_TYPE_REJECTED,
  LISTING_TYPE_DELETED,
  LISTING_TYPE_EXPIRING_SOON_API,
} = SELLER_CONSTANTS;

/** How many of a service's listings have that status: `{ total, status: { ACTIVE: 3 }, verified: { ACTIVE: 1 } }`. */
export const getListingCount = (counts: unknown, status: string): number =>
  numberOf(fieldsOf(fieldsOf(counts).status)[status]);
/**
 * Takes the same path as `getListingCount`, but through the `verified` branch, so for `{ status: {
 * ACTIVE: 3 }, verified: { ACTIVE: 1 } }` and ACTIVE it gives 1.
 */
export const getVerifiedCount = (counts: unknown, status: string): number =>
  numberOf(fieldsOf(fieldsOf(counts).verified)[status]);

/** Whether any service is counted. One that has nothing says 0. */
export const hasCounts = ({ buy, rent, pg }: AnswerFields): boolean =>
  [buy, rent, pg]
    .map(fieldsOf)
    .flatMap(({ total, status }) => [total, ...Object.values(fieldsOf(status))])
    .some((count) => numberIn(count) !== undefined);

/**
 * The name goes into the keys, so 'Rent' with `{ total: 5, status: { ACTIVE: 3 } }` gives
 * `listingsRentTotalCount` 5 and `listingsRentActiveCount` 3. The selectors build the same keys
 * from the same names, so both sides must change together. With `canExpireSoon` false the spread
 * adds nothing: the key is absent, not 0.
 */
const metaOf = (name: string, counts: unknown, canExpireSoon = true): ListingsMeta => ({
  [`listings${name}TotalCount`]: numberOf(fieldsOf(counts).total),
  [`listings${name}RejectedCount`]: getListingCount(counts, LISTING_TYPE_REJECTED),
  [`listings${name}DeletedCount`]: getListingCount(counts, LISTING_TYPE_DELETED),
  [`listings${name}InactiveCount`]: getListingCount(counts, LISTING_TYPE_INACTIVE),
  [`listings${name}ActiveCount`]: getListingCount(counts, LISTING_TYPE_ACTIVE),
  [`listings${name}UnderReviewCount`]: getListingCount(counts, LISTING_TYPE_PENDING),
  ...(canExpireSoon && {
    [`listing${name}ExpiringSoonCount`]: getListingCount(counts, LISTING_TYPE_EXPIRING_SOON_API),
  }),
});

/**
 * The three parts can be spread into one object because their keys differ by name. PGs get no
 * expiring-soon count.
 */
export const buildResidentialCounts = ({ buy, rent, pg }: AnswerFields): ListingsMeta => ({
  ...metaOf('Buy', buy),
  ...metaOf('Rent', rent),
  ...metaOf('Pg', pg, false),
});

/**
 * Commercial listings have no PG part, so a reader of this metadata finds no `Pg` keys.
 */
export const buildCommercialCounts = ({ buy, rent }: AnswerFields): ListingsMeta => ({
  ...metaOf('Buy', buy),
  ...metaOf('Rent', rent),
});

/** How many listings occupy each slot of a package, by the slot's id. */
type BySlot = Readonly<Record<string, number>>;

/**
 * Keeps the slot ids as keys and makes each count a number: `{ "12": "…" }` still has the key
 * "12", with whatever `numberOf` makes of the text.
 */
const bySlot = (value: unknown): BySlot =>
  Object.fromEntries(Object.entries(fieldsOf(value)).map(([slot, count]) => [slot, numberOf(count)]));

/** Commercial listings marked as expert. */
export interface CertifiedCounts {
  readonly certifiedListingsCount: number;
  readonly certifiedListingsCountSlotWise: BySlot;
}

/** How many homes have which mark, and how many slots of a package that takes. */
export interface AdProductListingCounts extends CertifiedCounts {
  readonly zireruziListingsCount: number;
  readonly zireruziPgListingsCount: number;
  readonly certifiedProListingsCount: number;
  readonly certifiedProListingsCountSlotWise: BySlot;
  readonly zireruziListingsCountSlotWise: BySlot;
  readonly dcVideoShortsCompletedCountSlotWise: BySlot;
  readonly imageVideoShortsCompletedCountSlotWise: BySlot;
  readonly dcVideoShortsPendingCountSlotWise: BySlot;
  readonly imageVideoShortsPendingCountSlotWise: BySlot;
}

/**
 * Both kinds of answer name these two fields alike, so one reader serves them.
 */
const certifiedIn = (told: AnswerFields): CertifiedCounts => ({
  certifiedListingsCount: numberOf(told.certified_listings_count),
  certifiedListingsCountSlotWise: bySlot(told.certified_listings_count_slot_wise),
});

/**
 * An empty object is a valid argument too: the result then has the full shape, which the store
 * uses as its starting value.
 */
export const readAdProductCounts = (told: AnswerFields): AdProductListingCounts => ({
  ...certifiedIn(told),
  zireruziListingsCount: numberOf(told.zireruzi_listings_count),
  zireruziPgListingsCount: numberOf(told.zireruzi_pg_listings_count),
  certifiedProListingsCount: numberOf(told.certified_pro_listings_count),
  certifiedProListingsCountSlotWise: bySlot(told.certified_pro_listings_count_slot_wise),
  zireruziListingsCountSlotWise: bySlot(told.zireruzi_listings_count_slot_wise),
  dcVideoShortsCompletedCountSlotWise: bySlot(told.dc_video_shorts_completed_count_slot_wise),
  imageVideoShortsCompletedCountSlotWise: bySlot(told.image_video_shorts_completed_count_slot_wise),
  dcVideoShortsPendingCountSlotWise: bySlot(told.dc_video_shorts_pending_count_slot_wise),
  imageVideoShortsPendingCountSlotWise: bySlot(told.image_video_shorts_pending_count_slot_wise),
});

/** The counts of a seller's commercial listings: `{ data: { buy, rent, certified_listings_count, … } }`. */
export const parseCommercialListingCount = (answer: unknown) => {
  const told = fieldsOf(fieldsOf(answer).data);
  // `buy` and `rent` stay raw for `buildCommercialCounts`, while the certified counts are already
  // in the form that the store takes.
  return { buy: fieldsOf(told.buy), rent: fieldsOf(told.rent), totalCertifiedListing: certifiedIn(told) };
};
