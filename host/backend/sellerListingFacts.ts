/*
 * Derives from a listing the values that are not stored on it as such: names and ids looked up in
 * tables, marks gathered from its slots, and yes-or-no answers about its state. It is worked out
 * afresh at each call and keeps nothing, so a changed listing shows in the next call.
 */
import { between, chance } from './data/random';
import type { SellerListing } from './data/sellerListings';
import {
  CATEGORIES,
  COMMERCIAL_TYPES,
  PROPERTY_NAMES,
  RESIDENTIAL_TYPES,
  SIZE_NAMES,
} from './data/sellerListingTables';

const WEEK = 7 * 86_400_000;

/**
 * Gives the first truthy value under this name among the slots, in slot order. A slot that holds
 * false, 0 or empty text is passed over, and undefined comes back when none has it.
 */
const mark = (listing: SellerListing, name: string): unknown =>
  listing.slots.map(({ extra_info: extra }) => extra[name]).find(Boolean);

/** What searches and answers both look at. */
export const factsOf = (listing: SellerListing) => {
  const { home, isCommercial, service, photos, slots } = listing;
  // Commercial ids wrap round their table, so in a table of five, id 7 would take index 2.
  // Residential ids are looked up directly and fall back to 1.
  const typeId = isCommercial
    ? (COMMERCIAL_TYPES[home.property_type_id % COMMERCIAL_TYPES.length] ?? COMMERCIAL_TYPES[0])
    : (RESIDENTIAL_TYPES[home.property_type_id] ?? 1);
  // Only an active listing can expire soon; one whose expiry has passed but is still active counts
  // too, as the difference is then negative.
  const isLive = listing.status === 'ACTIVE';
  return {
    typeId,
    type: PROPERTY_NAMES[typeId] ?? 'Others',
    size: SIZE_NAMES[home.apartment_type_id ?? 0] ?? '',
    category: CATEGORIES[isCommercial ? 'commercial' : service === 'pg' ? 'pg' : 'residential'],
    isZireruzi: Boolean(mark(listing, 'is_zireruzi')),
    isCertified: Boolean(mark(listing, 'is_certified')),
    boostedAs: mark(listing, 'boosted_as') as string | undefined,
    highlights: (mark(listing, 'zireruzi_highlights') ?? []) as number[],
    isBoosted: slots.some(
      ({ extra_info: extra }) => extra.is_zireruzi || extra.is_certified || extra.boosted_as,
    ),
    isVerified: ['VERIFIED', 'SELF_VERIFIED'].includes(listing.verification),
    expiresSoon: isLive && listing.expiresAt - Date.now() < WEEK,
    isFirstSale: service === 'buy' && home.age === 0,
    hasTour: chance(home.id, 'tour') < 0.4,
    hasPhotos: photos.some(({ isPrivate }) => !isPrivate),
    isPromoted: listing.promotedAt > 0,
    /** In percent: how complete it is. */
    score: between(30, 70, home.id, 'score') + (photos.length ? 30 : 0),
    /** How many share a room. */
    people: home.room_type ?? 1,
    /** 0 for boys, 1 for girls, 2 for both. */
    gender: home.gender_ids ?? 2,
  };
};
