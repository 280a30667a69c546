/*
 * Answers a signed-in seller's searches over their own listings, and reads of one listing's
 * details or photos. A search resolves the person first, refuses when there is none, splits their
 * listings into homes or commercial ones, filters them with findListings and cuts a page with
 * pageOf. The POST searches take criteria and token from the JSON body, the commercial GET takes
 * its criteria from the query string. The reads of one listing share tellOne, which looks it up by
 * id instead.
 */
import { Hono, type Context } from 'hono';
import { refuse } from '../loggedIn';
import { aggregationsOf } from '../sellerListingAggregations';
import { listingDetails, listingRecord, photoRecord } from '../sellerListingRecords';
import { commercialCriteria } from '../sellerListingQuery';
import { askedOf, findListings, QUICK_FILTERS, type Criteria } from '../sellerListingSearch';
import { findListing, listingsOf, sellerUuid, signedIn } from '../sellerListings';
import type { SellerListing } from '../data/sellerListings';
import type { State } from '../state';

type Someone = State['people'][number];

/** What a seller offers, and how many of it stand where. */
export const listingsSearch = (state: State) => {
  const uuidOf = (listing: SellerListing): string => sellerUuid(state, listing);
  const own = (person: Someone, isCommercial: boolean): SellerListing[] =>
    listingsOf(state, person).filter((listing) => listing.isCommercial === isCommercial);
  const recordOf = (c: Context, listing: SellerListing) => listingRecord(c, listing, uuidOf(listing));

  /** All of them for who names no size. */
  const pageOf = (c: Context, found: readonly SellerListing[], { page, page_size: asked }: Criteria) => {
    // A missing, zero or unreadable size means one page with everything found; with nothing found
    // the size is 0, the page is empty and hasNext is false.
    const size = Number(asked) || found.length;
    // Pages count from 1: page 3 of size 20 starts at 40, and more follows if over 60 were found.
    // A page below 1 gives the first one.
    const first = Math.max(0, (Number(page) || 1) - 1) * size;
    return {
      records: found.slice(first, first + size).map((listing) => recordOf(c, listing)),
      hasNext: first + size < found.length,
    };
  };

  /** Either the listings, or what there is to choose from. */
  const searchHomes = async (c: Context) => {
    const criteria = await c.req.json<Criteria>();
    const person = signedIn(c, state, criteria.login_auth_token);
    if (!person) return refuse(c);
    const found = findListings(own(person, false), criteria, uuidOf);
    // These groups are built from what the criteria left over, whereas searchAll builds its own
    // from the unfiltered list.
    if (criteria.components === 'aggregations')
      return c.json({ data: { aggregations: aggregationsOf(found, uuidOf) } });
    const { records, hasNext } = pageOf(c, found, criteria);
    return c.json({ data: { hits: { properties: records, has_next_page: hasNext, total: found.length } } });
  };

  /** Chips and sections only offer what the seller has, whatever narrows the list now. */
  const searchAll = (isCommercial: boolean) => async (c: Context) => {
    const criteria = await c.req.json<Criteria>();
    const person = signedIn(c, state, criteria.login_auth_token);
    if (!person) return refuse(c);
    const all = own(person, isCommercial);
    const found = findListings(all, criteria, uuidOf);
    const { records, hasNext } = pageOf(c, found, criteria);
    // Archived listings don't count towards the chips, though the aggregations below still take
    // them in.
    const asked = all.filter(({ isArchived }) => !isArchived).map((one) => askedOf(one, uuidOf(one)));
    // Each filter tests the whole list on its own, so one listing can count under several names
    // and the counts needn't add up to the total.
    const counts = Object.entries(QUICK_FILTERS).map(([name, fits]) => [name, asked.filter(fits).length]);
    return c.json({
      data: {
        listings: records,
        total: found.length,
        has_next_page: hasNext,
        quick_filter_counts: Object.fromEntries(counts) as Record<string, number>,
        aggregations: aggregationsOf(all, uuidOf),
      },
    });
  };

  const searchCommercial = (c: Context) => {
    const person = signedIn(c, state);
    if (!person) return refuse(c);
    const found = findListings(
      own(person, true),
      commercialCriteria(new URL(c.req.url).searchParams),
      uuidOf,
    );
    // Read here as well as in pageOf, because the reply has to name the page: without p it says 1.
    const page = Number(c.req.query('p')) || 1;
    const { records } = pageOf(c, found, { page, page_size: c.req.query('results_per_page') });
    return c.json({
      data: { hits: records, paginatedInfo: { pageNumber: page, totalCount: found.length } },
    });
  };

  // Wraps a function that shapes one listing into a full handler, so the sign-in check, the lookup
  // and the 404 are the same for details and images.
  const tellOne =
    (tell: (c: Context, listing: SellerListing) => object) =>
    (c: Context): Response | Promise<Response> => {
      const person = signedIn(c, state);
      if (!person) return refuse(c);
      const listing = findListing(state, person, c.req.param('id'), c.req.query('service'));
      return listing
        ? c.json({ data: tell(c, listing) })
        : c.json({ message: 'There is no such listing any more' }, 404);
    };

  return new Hono()
    .post('/:host{flats|bremlot}/api/v1/seller/listings/search', searchHomes)
    .post('/flats/api/v2/seller/listings/search', searchAll(false))
    .post('/mondrel/api/v1/commercial/seller-listings/search', searchAll(true))
    .get('/trelvis/api/v1/commercial/seller-listings', searchCommercial)
    .get(
      '/:host{flats|mondrel}/api/v1/seller/listings/:id/details',
      tellOne((c, listing) => listingDetails(c, listing, uuidOf(listing))),
    )
    .get(
      '/:host{flats|mondrel}/api/v1/seller/listings/:id/images',
      tellOne((c, { photos }) => photos.map((photo) => photoRecord(c, photo))),
    );
};
