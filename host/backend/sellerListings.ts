import { createSearchHomes, type SearchHome } from './data/searchHomes';
import { createSellerListings, type SellerListing } from './data/sellerListings';
import type { Context } from 'hono';
import { personOf, type State } from './state';

type Someone = State['people'][number];

interface Market {
  homes: readonly SearchHome[];
  listings: SellerListing[];
}

const createHolder = (): { market?: Market } => ({});

const marketOf = (state: State): Market => {
  const holder = state.own(createHolder);
  if (!holder.market) {
    const now = Date.now();
    const homes = createSearchHomes(state.homes, now);
    holder.market = { homes, listings: createSellerListings(homes, now) };
  }
  return holder.market;
};

const isFound = (listing: SellerListing): boolean =>
  isLive(listing) && !(listing.awaitsPhotos && !listing.photos.length);

export const isLive = ({ status, isArchived, isPayable, isPaid }: SellerListing): boolean =>
  status === 'ACTIVE' && !isArchived && (!isPayable || isPaid);

/** What seekers find: nothing that its seller has taken away. */
export const homesOnOffer = (state: State): SearchHome[] => {
  const { homes, listings } = marketOf(state);
  const hidden = new Set(listings.filter((listing) => !isFound(listing)).map(({ home }) => home));
  return [...new Set([...homes, ...listings.map(({ home }) => home)])].filter((home) => !hidden.has(home));
};

export const allListings = (state: State): SellerListing[] => marketOf(state).listings;

const teamOf = (state: State, { team = [] }: Someone): Someone[] =>
  state.people.filter(({ id }) => team.includes(id));

/** A broker looks after those of the whole team. */
export const listingsOf = (state: State, person: Someone): SellerListing[] => {
  const sellers = new Set([person, ...teamOf(state, person)].map(({ id }) => id));
  return allListings(state).filter(({ seller }) => sellers.has(seller));
};

/** Of the person who offers it. */
export const sellerUuid = (state: State, { seller }: SellerListing): string =>
  state.people.find(({ id }) => id === seller)?.uuid ?? '';

/** A flat for sale and for rent is two listings with one number: the service tells which. A PG is something to let. */
export const findListing = (
  state: State,
  person: Someone,
  id: unknown,
  service?: string,
): SellerListing | undefined =>
  listingsOf(state, person).find(
    (listing) =>
      String(listing.id) === String(id) &&
      (!service || listing.service === service || (service === 'rent' && listing.service === 'pg')),
  );

/** The token comes in the body, in a header of its own, or among the cookies. */
export const signedIn = (c: Context, state: State, sent?: unknown): Someone | undefined => {
  const cookie = /login_auth_token=([^;]+)/.exec(c.req.header('cookie') ?? '')?.[1];
  return personOf(state, c.req.header('login_auth_token') || cookie || (sent ? String(sent) : undefined));
};
