/*
 * Counts the signed-in seller's listings for tabs, packages and filters, and hands out fixed texts
 * to choose from. Nothing is stored: each answer is worked out from the listings as they stand.
 * Requests about listings pass through ownOf, which refuses strangers and leaves archived listings
 * out, so no count includes those. The routes for reasons, languages and highlights need no login.
 */
import { Hono, type Context } from 'hono';
import { HIGHLIGHTS, LANGUAGES, STATUS_REASONS } from '../data/sellerListingTexts';
import type { SellerListing } from '../data/sellerListings';
import { refuse } from '../loggedIn';
import { aggregationsOf } from '../sellerListingAggregations';
import { factsOf } from '../sellerListingFacts';
import { commercialCriteria } from '../sellerListingQuery';
import { findListings } from '../sellerListingSearch';
import { listingsOf, sellerUuid, signedIn } from '../sellerListings';
import type { State } from '../state';

/**
 * Each of these gets a key in the counts, with 0 if no listing has it. A listing with another
 * status would show in the total alone.
 */
const STATUSES = ['ACTIVE', 'INACTIVE', 'PENDING', 'REJECTED', 'DELETED'] as const;

/** By status, and how many of those are verified. */
const countsOf = (listings: readonly SellerListing[]) => {
  const count = (fits: (listing: SellerListing) => boolean): number => listings.filter(fits).length;
  // Two active listings, one of them verified, and a pending unverified one give status ACTIVE 2
  // and PENDING 1, and verified ACTIVE 1; the other keys are 0.
  const byStatus = (fits: (listing: SellerListing) => boolean) =>
    Object.fromEntries(
      STATUSES.map((status) => [status, count((one) => one.status === status && fits(one))]),
    );
  // EXPIRING_SOON is a fact counted beside the statuses. Such a listing also counts under its own
  // status, so these figures needn't add up to the total.
  return {
    total: listings.length,
    status: {
      ...byStatus(() => true),
      EXPIRING_SOON: count((listing) => factsOf(listing).expiresSoon),
    },
    verified: byStatus((listing) => factsOf(listing).isVerified),
  };
};

/** Of each package, how many listings use it. */
const bySlot = (listings: readonly SellerListing[], fits: (listing: SellerListing) => boolean) => {
  // Goes slot by slot: a listing with slots 7 and 9 adds one to each, and one without slots adds
  // nothing. All slots of a fitting listing count, whatever made it fit.
  const counts: Record<string, number> = {};
  for (const { slots } of listings.filter(fits))
    for (const { slot_id: id } of slots) counts[id] = (counts[id] ?? 0) + 1;
  return counts;
};

/** How many listings stand where, and what filters and questions offer to choose from. */
export const listingsCounts = (state: State) => {
  // Undefined means nobody is signed in, while a seller without listings gets an empty array.
  // forOwn relies on this: an empty array is truthy and gets its zeros, not a refusal.
  const ownOf = (c: Context): SellerListing[] | undefined => {
    const person = signedIn(c, state);
    return person && listingsOf(state, person).filter(({ isArchived }) => !isArchived);
  };
  // Takes care of the login, so that the routes built with it only turn listings into an object.
  const forOwn = (answer: (own: readonly SellerListing[], c: Context) => object) => (c: Context) => {
    const own = ownOf(c);
    return own ? c.json(answer(own, c)) : refuse(c);
  };
  // Leaves commercial listings out unless asked for them, as both kinds can have the service "buy"
  // or "rent".
  const at = (own: readonly SellerListing[], service: string, isCommercial = false) =>
    own.filter((one) => one.service === service && one.isCommercial === isCommercial);

  return new Hono()
    .get('/flats/api/v1/seller/listings/count', (c) => {
      const own = ownOf(c);
      // Asked for again because ownOf returns only the listings, and the answer needs the uuid as
      // its key.
      const person = signedIn(c, state);
      if (!own || !person) return refuse(c);
      // The query may name several profiles, as in "a,b", but only the signed-in seller's counts
      // are given. If that one isn't among them, or the query is missing, the data is empty.
      const isAsked = (c.req.query('profile_uuids') ?? '').split(',').includes(person.uuid);
      const counts = Object.fromEntries(
        ['buy', 'rent', 'pg'].map((service) => [service, countsOf(at(own, service))]),
      );
      return c.json({ data: isAsked ? { [person.uuid]: counts } : {} });
    })
    .get(
      '/flats/api/v1/seller/flat-count',
      forOwn((own) => {
        // Two bases are in use below: the package counts look at live homes, while the buy, rent
        // and pg counts take homes of any status.
        const homes = own.filter(({ isCommercial }) => !isCommercial);
        const live = homes.filter(({ status }) => status === 'ACTIVE');
        const isZireruzi = (one: SellerListing): boolean => factsOf(one).isZireruzi;
        const isPro = (one: SellerListing): boolean => Boolean(factsOf(one).boostedAs);
        const isCertified = (one: SellerListing): boolean => factsOf(one).isCertified;
        // Takes several states because a pending video can be in either of two; they are counted
        // as one.
        const withShorts = (...shorts: string[]) => bySlot(live, (one) => shorts.includes(one.shorts));
        return {
          data: {
            zireruzi_listings_count: live.filter((one) => one.service !== 'pg' && isZireruzi(one)).length,
            zireruzi_pg_listings_count: live.filter((one) => one.service === 'pg' && isZireruzi(one)).length,
            certified_listings_count: live.filter(isCertified).length,
            certified_pro_listings_count: live.filter(isPro).length,
            buy_flat_count: at(own, 'buy').length,
            rent_flat_count: at(own, 'rent').length,
            pg_flat_count: at(own, 'pg').length,
            certified_pro_listings_count_slot_wise: bySlot(live, isPro),
            zireruzi_listings_count_slot_wise: bySlot(live, isZireruzi),
            certified_listings_count_slot_wise: bySlot(live, isCertified),
            dc_video_shorts_completed_count_slot_wise: withShorts('VERIFIED'),
            image_video_shorts_completed_count_slot_wise: {},
            dc_video_shorts_pending_count_slot_wise: withShorts('DC_VIDEO_PENDING', 'IN_PROGRESS'),
            image_video_shorts_pending_count_slot_wise: withShorts('IMAGE_VIDEO_PENDING'),
          },
        };
      }),
    )
    .get(
      '/trelvis/api/v1/commercial/seller-listings/count',
      forOwn((own) => {
        // Filtered once, so that the count and the split by slot rest on the same listings. The
        // status plays no part here, unlike for homes above.
        const certified = own.filter((one) => one.isCommercial && factsOf(one).isCertified);
        return {
          data: {
            buy: countsOf(at(own, 'buy', true)),
            rent: countsOf(at(own, 'rent', true)),
            certified_listings_count: certified.length,
            certified_listings_count_slot_wise: bySlot(certified, () => true),
          },
        };
      }),
    )
    .get(
      '/trelvis/api/v1/commercial/seller-listings/localities',
      forOwn((own, c) => {
        // Search and aggregations get the same function, so both name a listing's seller alike.
        const uuidOf = (listing: SellerListing): string => sellerUuid(state, listing);
        const criteria = commercialCriteria(new URL(c.req.url).searchParams);
        // Criteria are applied before anything is aggregated, so the localities reflect the
        // filters already set.
        const found = findListings(
          own.filter(({ isCommercial }) => isCommercial),
          criteria,
          uuidOf,
        );
        return { data: { aggregations: aggregationsOf(found, uuidOf) } };
      }),
    )
    .get('/flats/api/v1/status-reasons', (c) => {
      // A status without reasons, or none at all, gives an empty list instead of an error.
      const status = c.req.query('final_status') ?? '';
      return c.json({ result: STATUS_REASONS[status] ?? [] });
    })
    .get('/ap/api/v1/languages', (c) => c.json({ data: { languages: LANGUAGES } }))
    .get('/flats/api/v1/highlights', (c) => c.json(HIGHLIGHTS));
};
