/*
 * Counts listings by the values a filter can offer, and finds the price span of each service. Each
 * listing is first paired with its facts, then either the bare listings or these pairs go through
 * one tally, which counts whatever a small reader function returns. Localities and sellers are
 * counted once and answered under two names each.
 */
import { LOCALITIES } from './data/places';
import type { SellerListing } from './data/sellerListings';
import { FURNISHINGS } from './data/sellerListingTables';
import { askedOf, STATUS_IDS } from './sellerListingSearch';

interface Bucket {
  key: string | number;
  doc_count: number;
}

/** Each value with how many have it. */
const bucketsOf = <Item>(
  items: readonly Item[],
  read: (item: Item) => readonly (string | number | undefined)[] | string | number | undefined,
): Bucket[] => {
  const counts = new Map<string | number, number>();
  // The reader may give one value or a list; wrapping it before flat() evens the two out. One item
  // can thus add to several buckets, and the counts may sum to more than there are items. Zero is
  // counted, undefined and empty text are not.
  for (const item of items)
    for (const key of [read(item)].flat())
      if (key !== undefined && key !== '') counts.set(key, (counts.get(key) ?? 0) + 1);
  // A Map keeps insertion order, so buckets stand in the order their keys were first met, not by
  // count.
  return [...counts].map(([key, count]) => ({ key, doc_count: count }));
};

const priceRange = (listings: readonly SellerListing[], service: string) => {
  const prices = listings.filter((one) => one.service === service).map(({ home }) => home.price);
  // Math.min of nothing is Infinity, so a service without listings gives an empty array. Prices of
  // 12000 and 30000 give one entry with these as its ends.
  return prices.length ? [{ min_price: Math.min(...prices), max_price: Math.max(...prices) }] : [];
};

const localityBuckets = (listings: readonly SellerListing[]) =>
  bucketsOf(listings, ({ home }) => home.locality.id).map((bucket) => {
    const name = LOCALITIES.find(({ id }) => id === bucket.key)?.name ?? '';
    return { ...bucket, name, display_name: name };
  });

/**
 * Indexed by the gender number of the facts, so the order matters: 2 reads as both.
 */
const GENDERS = ['boys', 'girls', 'both'];

/** What a filter can offer: the values that some listing has. */
export const aggregationsOf = (
  listings: readonly SellerListing[],
  uuidOf: (listing: SellerListing) => string,
) => {
  // Working out the facts once here spares each of the tallies below from doing it again.
  const asked = listings.map((listing) => askedOf(listing, uuidOf(listing)));
  const localities = localityBuckets(listings);
  const sellers = bucketsOf(listings, uuidOf);
  return {
    region_locality_uuid_aggs: { buckets: localities },
    profile_uuid_aggs: { profile_uuid_aggs: { buckets: sellers } },
    LOCALITY_UUID_AGG: { buckets: localities },
    PROFILE_UUID_AGG: { buckets: sellers },
    apartment_type: bucketsOf(asked, ({ facts }) => facts.size.toUpperCase()),
    property_type: bucketsOf(asked, ({ facts }) => facts.type),
    property_type_ids: bucketsOf(asked, ({ facts }) => facts.typeId),
    status: bucketsOf(listings, ({ status }) => status.toLowerCase()),
    status_id: bucketsOf(listings, ({ status }) => STATUS_IDS[status]),
    boosted_as: bucketsOf(asked, ({ facts }) => [
      facts.isZireruzi ? 'zireruzi' : undefined,
      facts.isCertified ? 'certified' : undefined,
      facts.boostedAs,
      facts.isBoosted ? undefined : 'un_boosted',
    ]),
    furnish_type: bucketsOf(listings, ({ home }) => FURNISHINGS[home.furnish_type_id]),
    brevilo: bucketsOf(asked, ({ facts }) => (facts.hasTour ? 'brevilo' : 'no brevilo')),
    uc_status: bucketsOf(listings, ({ isUnderConstruction: isNew }) =>
      isNew ? 'Under Construction' : 'Ready to Move',
    ),
    transaction_type: bucketsOf(asked, ({ facts }) => (facts.isFirstSale ? 'New Booking' : 'Resale')),
    shorts_status: bucketsOf(listings, ({ shorts }) => shorts),
    is_promoted_with_credits: bucketsOf(asked, ({ facts }) => String(facts.isPromoted)),
    number_of_people: bucketsOf(asked, ({ listing, facts }) =>
      listing.service === 'pg' ? facts.people : undefined,
    ),
    gender: bucketsOf(asked, ({ listing, facts }) =>
      listing.service === 'pg' ? GENDERS[facts.gender] : undefined,
    ),
    buy_price_range: priceRange(listings, 'buy'),
    rent_price_range: priceRange(listings, 'rent'),
    pg_price_range: priceRange(listings, 'pg'),
  };
};
