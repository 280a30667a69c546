/*
 * Puts a home that its owner has for sale up for rent as well. The handler finds the sale among
 * the signed-in person's listings, builds a rental copy from it, and adds that copy to the shared
 * list, in place of an earlier one. The sale itself stays as it is.
 */
import { Hono } from 'hono';
import { uuidOf } from '../data/random';
import { LIVE_FOR, type SellerListing } from '../data/sellerListings';
import { refuse } from '../loggedIn';
import { allListings, findListing, signedIn } from '../sellerListings';
import type { State } from '../state';

interface SentOffer {
  flat_id?: number | string;
  rent?: number;
  available_from?: string;
}

/** The same home, with the same number and photos, as something to let. */
const toLet = (sale: SellerListing, rent: number, availableFrom: string | undefined): SellerListing => {
  // Read once, so that the posting, the change and the start of the lifetime share one moment.
  const now = Date.now();
  // The sale is spread first and then overridden, so any field not named here carries over, the
  // listing's own id included; only the home gets a new id. An absent or unreadable date falls
  // back to now, because NaN is falsy.
  return {
    ...sale,
    home: {
      ...sale.home,
      id: uuidOf('until sold', sale.home.id),
      service: 'rent',
      type: 'rent',
      price: rent,
      postedAt: now,
    },
    service: 'rent',
    status: 'ACTIVE',
    reason: undefined,
    changedAt: now,
    expiresAt: now + LIVE_FOR,
    availableFrom: (availableFrom && new Date(availableFrom).getTime()) || now,
    reposts: 0,
    reports: [],
    leads: 0,
    slots: [],
    isPayable: false,
    isPaid: false,
    promotedAt: 0,
    shorts: '',
    isUnderConstruction: false,
  };
};

/** An owner lets a home that nobody has bought yet. */
export const rentUntilSell = (state: State) =>
  new Hono().post('/flats/api/v1/rent-until-sell', async (c) => {
    const person = signedIn(c, state);
    if (!person) return refuse(c);
    const { flat_id: id, rent, available_from: from } = await c.req.json<SentOffer>();
    const sale = findListing(state, person, id, 'buy');
    // A rent of 0 is refused just like an absent one.
    if (!sale || !rent) return c.json({ message: 'There is no such home for sale' }, 400);
    const listings = allListings(state);
    // The copy keeps the listing's id, so the same id finds it under 'rent'. It is removed before
    // the new one is added, or both would stay in the list.
    const before = findListing(state, person, id, 'rent');
    // One that was taken away comes back at another rent.
    if (before) listings.splice(listings.indexOf(before), 1);
    listings.push(toLet(sale, rent, from));
    return c.json({ data: { flat_id: sale.id } });
  });
