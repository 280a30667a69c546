/*
 * Pairs a seller's homes with seekers on each request and keeps nothing of the pairing, only the
 * status the seller gives a lead. The two GET routes run the same steps and differ only in how
 * they wrap the rows. The PUT route stores a status under the lead's number, and the next GET
 * joins it to its row.
 */
import { Hono, type Context } from 'hono';
import { cityNamed } from '../data/cities';
import { createSuggestions, type Enquiry } from '../data/leads';
import { between } from '../data/random';
import type { SellerListing } from '../data/sellerListings';
import { factsOf } from '../sellerListingFacts';
import { startOf } from '../sellerLeads';
import { isLive, listingsOf, sellerUuid } from '../sellerListings';
import type { State } from '../state';

/**
 * Lead number, as text, to the status last put for it.
 */
const createInterests = () => new Map<string, string>();

/**
 * Only the home and the seeker go in, not the time or the place in the list, because a stored
 * status is found again by this number.
 */
const idOf = ({ listing, seeker }: Enquiry): number =>
  between(1_000_000, 9_999_999, 'bonus', listing.home.id, seeker.id);

/** Bonus leads: whom a seller’s homes may suit, though they haven’t asked. */
export const leadsSuggested = (state: State) => {
  const rowOf = (enquiry: Enquiry) => {
    const { listing, seeker, askedAt } = enquiry;
    const { home } = listing;
    const id = idOf(enquiry);
    return {
      lead_id: id,
      service_object_id: String(listing.id),
      flat_id: listing.id,
      created_at: new Date(askedAt).toISOString(),
      service: listing.service === 'buy' ? 'Leads::Resale' : 'Leads::Rent',
      buyer_profile_uuid: seeker.uuid,
      buyer_name: seeker.name,
      seller_uuid: sellerUuid(state, listing),
      status: state.own(createInterests).get(String(id)) ?? null,
      apartment_type: factsOf(listing).size,
      project_name: home.society,
      locality_name: home.locality.name,
      city_name: cityNamed(home.locality.city).name,
      area: home.area,
      price: home.price,
    };
  };
  // Decides before any pairing, so a listing that fails brings no leads at all.
  const isSuited = (listing: SellerListing): boolean =>
    isLive(listing) && !listing.isCommercial && listing.service !== 'pg';
  // Sorts while askedAt is still a number, newest first: 100, 300, 200 becomes 300, 200, 100. An
  // unknown seller gets an empty list, not an error.
  const rowsFor = (c: Context) => {
    const person = state.people.find(({ uuid }) => uuid === c.req.param('uuid'));
    if (!person) return [];
    return listingsOf(state, person)
      .filter(isSuited)
      .flatMap((listing) => createSuggestions(listing, startOf(state)))
      .toSorted((one, other) => other.askedAt - one.askedAt)
      .map(rowOf);
  };

  return new Hono()
    .get('/leads/api/v1/sellers/:uuid/suggested-leads', (c) => c.json(rowsFor(c)))
    .get('/leads/api/v2/sellers/:uuid/suggested-leads', (c) => c.json({ data: rowsFor(c) }))
    .put('/leads/api/v1/suggested-leads/:id/:status', (c) => {
      // The number stays text here, which is why rowOf looks it up with String(id). A second
      // status for the same lead replaces the first.
      const { id, status } = c.req.param();
      state.own(createInterests).set(id, status);
      return c.json({ data: { id, status } });
    });
};
