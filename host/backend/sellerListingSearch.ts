/*
 * Decides which listings fit a search and puts them in order. A body of criteria is checked
 * against tables of small tests keyed by criterion name: one for the body itself, one for its
 * user_flats and one for its flat_offerings. Each listing is paired with its facts and its
 * seller's uuid, and must pass every test that applies. What is left is sorted by a single key.
 * The pairs, the status numbers and the quick filters are exported for use outside the search.
 */
import type { SellerListing } from './data/sellerListings';
import { factsOf } from './sellerListingFacts';

/** The criteria of a search, as a body has them. Unknown ones narrow nothing, like those that are absent. */
export type Criteria = Readonly<Record<string, unknown>>;

/**
 * What a test gets to look at. The facts are worked out once for each listing and shared by all
 * its tests.
 */
interface Asked {
  listing: SellerListing;
  facts: ReturnType<typeof factsOf>;
  uuid: string;
}
type Test = (asked: Asked, value: unknown) => boolean;

/**
 * Makes a list of text from one value or many, so that 2, "2" and ["2"] all match the same. An
 * empty array stays empty and therefore matches nothing in the tests built on it.
 */
const listOf = (value: unknown): string[] => (Array.isArray(value) ? value : [value]).map(String);
const isOneOf =
  (read: (asked: Asked) => string | number | undefined): Test =>
  (asked, value) =>
    listOf(value).includes(String(read(asked)));
/**
 * Compares as text, so true, "true" and even ["true"], as a split query gives it, all ask for yes.
 * Any other value asks for no, rather than being passed over.
 */
const is =
  (read: (asked: Asked) => boolean): Test =>
  (asked, value) =>
    read(asked) === (String(value) === 'true');
/**
 * A negative limit means no limit. The limit itself is included, here and in atMost.
 */
const atLeast: Test = ({ listing }, value) => Number(value) < 0 || listing.home.price >= Number(value);
const atMost: Test = ({ listing }, value) => Number(value) < 0 || listing.home.price <= Number(value);
const isRent = ({ listing }: Asked): boolean => listing.service !== 'buy';

const WEEK = 7 * 86_400_000;
/**
 * Recent means changed less than 14 days ago, whatever the change was; the quick filters below
 * join it with a status.
 */
const isRecent = ({ listing }: Asked): boolean => Date.now() - listing.changedAt < 2 * WEEK;

export const QUICK_FILTERS: Readonly<Record<string, (asked: Asked) => boolean>> = {
  ALL: () => true,
  // Without photos a score has no 30 points added to its base. A base of 45 then fits this filter,
  // while the same home with photos has 75 and fits too; a base of 55 fits only without them.
  LOW_LQS: ({ listing, facts }) =>
    !listing.isCommercial &&
    listing.service !== 'pg' &&
    ['ACTIVE', 'PENDING'].includes(listing.status) &&
    facts.score < 80,
  REPORTED: ({ listing }) => listing.reports.length > 0,
  NO_IMAGES: ({ listing, facts }) => listing.status === 'ACTIVE' && !facts.hasPhotos,
  UNUTILISED_BOOSTS: ({ listing, facts }) => listing.status === 'ACTIVE' && !facts.isBoosted,
  EXPIRING_SOON: ({ facts }) => facts.expiresSoon,
  RECENTLY_EXPIRED: (asked) => asked.listing.status === 'INACTIVE' && isRecent(asked),
  RECENTLY_REJECTED: (asked) => asked.listing.status === 'REJECTED' && isRecent(asked),
};

/** Kinds of boost, as the search names them. */
const boostsOf = ({ facts }: Asked): string[] => [
  ...(facts.isZireruzi ? ['zireruzi'] : []),
  ...(facts.isCertified ? ['certified'] : []),
  ...(facts.boostedAs ? [facts.boostedAs.toLowerCase()] : []),
  ...(facts.isBoosted ? [] : ['un-boosted']),
];

/** By number and by word: the commercial search takes both. */
export const STATUS_IDS = { ACTIVE: 2, INACTIVE: 3, REJECTED: 4, PENDING: 5, DELETED: 6 } as const;
/**
 * One match in the list is enough, and numbers and words may be mixed: an active listing passes
 * for "ACTIVE", 2 or "2".
 */
const hasStatus: Test = ({ listing: { status } }, value) =>
  listOf(value).some((asked) => asked === status || asked === String(STATUS_IDS[status]));

const TESTS: Readonly<Record<string, Test>> = {
  service_type: ({ listing }, value) =>
    value === 'all' ||
    value === listing.service ||
    // A PG is something to let; its category tells it from a home.
    (value === 'rent' && listing.service === 'pg'),
  is_buy: ({ listing }, value) => (listing.service === 'buy') === Boolean(value),
  service_types: isOneOf(({ listing }) => listing.service),
  // Any value other than "commercial" asks for listings that are not commercial.
  category_type: ({ listing }, value) => listing.isCommercial === (value === 'commercial'),
  property_category_id: isOneOf(({ facts }) => facts.category),
  apartment_type_id: isOneOf(({ listing }) => listing.home.apartment_type_id),
  property_type_ids: isOneOf(({ facts }) => facts.typeId),
  furnish_type_id: isOneOf(({ listing }) => listing.home.furnish_type_id),
  verification_status: isOneOf(({ listing }) => listing.verification),
  region_locality_uuid: isOneOf(({ listing }) => listing.home.locality.id),
  project_ids: isOneOf(({ listing }) => listing.home.project),
  id: isOneOf(({ listing }) => listing.id),
  listing_ids: isOneOf(({ listing }) => listing.id),
  status_ids: hasStatus,
  gender_ids: isOneOf(({ facts }) => facts.gender),
  shorts_status: isOneOf(({ listing }) => listing.shorts),
  boosted_as: isOneOf(({ facts }) => facts.boostedAs),
  // Passes if any one of the wanted kinds is among the listing's own, so more kinds widen the
  // search.
  boost_types: (asked, value) => listOf(value).some((type) => boostsOf(asked).includes(type)),
  expiring_soon: is(({ facts }) => facts.expiresSoon),
  is_zireruzi: is(({ facts }) => facts.isZireruzi),
  is_certified: is(({ facts }) => facts.isCertified),
  is_unboosted: is(({ facts }) => !facts.isBoosted),
  listings_with_images: is(({ facts }) => facts.hasPhotos),
  is_promoted_with_credits: is(({ facts }) => facts.isPromoted),
  is_first_sale: is(({ facts }) => facts.isFirstSale),
  is_virtual_tour_available: is(({ facts }) => facts.hasTour),
  is_uc_property: is(({ listing }) => listing.isUnderConstruction),
  REPORTED: is(({ listing }) => listing.reports.length > 0),
  // Empty text filters nothing, but an unknown filter name matches no listing, unlike an unknown
  // criterion, which is passed over.
  quick_filter: (asked, value) => value === '' || (QUICK_FILTERS[String(value)]?.(asked) ?? false),
};

/** Of `user_flats`: what the seller has told. */
const OWN_TESTS: Readonly<Record<string, Test>> = {
  is_buy: is((asked) => !isRent(asked)),
  is_rent: is(isRent),
  final_status: hasStatus,
  // An empty list means every seller here, whereas the general list test would match none.
  profile_uuid: (asked, value) =>
    (Array.isArray(value) && !value.length) || listOf(value).includes(asked.uuid),
  min_price: atLeast,
  max_price: atMost,
  min_rent: atLeast,
  max_rent: atMost,
  minimum_price: atLeast,
  maximum_price: atMost,
};

/** Of `flat_offerings`: the rooms of a PG. */
const ROOM_TESTS: Readonly<Record<string, Test>> = {
  min_rent: atLeast,
  max_rent: atMost,
  number_of_peoples: isOneOf(({ facts }) => facts.people),
  number_of_people: isOneOf(({ facts }) => facts.people),
};

/**
 * All criteria must hold. A null or undefined value is skipped, and so is a name without a test.
 * That is how sort and the nested groups can stay in the body while it is checked against the main
 * table.
 */
const passes = (asked: Asked, tests: Readonly<Record<string, Test>>, criteria: unknown): boolean =>
  Object.entries((criteria ?? {}) as Criteria).every(
    ([name, value]) => value == null || (tests[name]?.(asked, value) ?? true),
  );

export const askedOf = (listing: SellerListing, uuid: string): Asked => ({
  listing,
  facts: factsOf(listing),
  uuid,
});

const SORTS: Readonly<Record<string, (listing: SellerListing) => number>> = {
  status_updated_at: ({ changedAt }) => changedAt,
  created_at: ({ home }) => home.postedAt,
  expiry_date: ({ expiresAt }) => expiresAt,
  price: ({ home }) => home.price,
  // Works the facts out again on each comparison, as sorting sees bare listings and not the pairs
  // made while filtering.
  lqs_score: (listing) => factsOf(listing).score,
};

const sorted = (found: readonly SellerListing[], sort: unknown): SellerListing[] => {
  // Only the first key of the sort object counts. Without one, the latest change comes first.
  const [[by, how] = ['status_updated_at', { order: 'desc' }]] = Object.entries(
    (sort ?? {}) as Record<string, { order?: string }>,
  );
  // An unknown key sorts by the time of the last change, in the direction asked for.
  const read = SORTS[by] ?? SORTS.status_updated_at;
  // toSorted leaves its input as it was and keeps equal listings in their order; reversing for a
  // descending sort turns the order of equals round as well.
  const rising = found.toSorted((one, other) => (read?.(one) ?? 0) - (read?.(other) ?? 0));
  return how.order === 'asc' ? rising : rising.toReversed();
};

/** The listings that fit a body. Archived ones only show when they are asked for. */
export const findListings = (
  listings: readonly SellerListing[],
  criteria: Criteria,
  uuidOf: (listing: SellerListing) => string,
): SellerListing[] => {
  const { user_flats: own, flat_offerings: rooms, sort, show_archived: showsArchived } = criteria;
  const found = listings.filter((listing) => {
    // Checked before the facts are worked out, so a hidden archived listing costs nothing more.
    // When archived ones are asked for, they come along with the others and not instead of them.
    if (listing.isArchived && !showsArchived) return false;
    const asked = askedOf(listing, uuidOf(listing));
    return (
      passes(asked, TESTS, criteria) && passes(asked, OWN_TESTS, own) && passes(asked, ROOM_TESTS, rooms)
    );
  });
  return sorted(found, sort);
};
