import { PEOPLE, type Person } from './people';
import { between, chance, pick, uuidOf } from './random';
import { DAY, type SellerListing } from './sellerListings';

/** Who wants a home. Many have no account of ours, and so no profile to chat with. */
export interface Seeker {
  /** Tells them from each other. */
  id: string;
  name: string;
  phone: string;
  email: string;
  uuid?: string;
  isDeleted: boolean;
  /** They have the plan for seekers. */
  isPremium: boolean;
}

/** What a seeker asks about one home, and is looking for. */
export interface Enquiry {
  seeker: Seeker;
  listing: SellerListing;
  askedAt: number;
  /** From where. */
  placement: string;
  text: string;
  sizes: number[];
  price: readonly [least: number, most: number];
  area: readonly [least: number, most: number];
}

const FIRST = [
  'Aarav',
  'Ishita',
  'Nikhil',
  'Tara',
  'Yusuf',
  'Lakshmi',
  'Gaurav',
  'Zoya',
  'Manoj',
  'Rhea',
  'Dev',
];
const LAST = ['Banerjee', 'Chopra', 'D’Souza', 'Fernandes', 'Hegde', 'Kulkarni', 'Pillai', 'Saxena', 'Verma'];
const ACCOUNTS = PEOPLE.filter(({ name }) => name);

export const seekerOf = ({ id, name, phone, email, uuid }: Person): Seeker => ({
  id,
  name,
  phone,
  email,
  uuid,
  isDeleted: false,
  isPremium: chance(id, 'premium') < 0.2,
});

const stranger = (seed: string, isReachable = false): Seeker => {
  const name = `${FIRST[between(0, FIRST.length - 1, seed, 'first')]} ${LAST[between(0, LAST.length - 1, seed, 'last')]}`;
  return {
    id: uuidOf('seeker', seed),
    name,
    phone:
      !isReachable && chance(seed, 'phone') < 0.1
        ? ''
        : `98${between(10_000_000, 99_999_999, seed, 'number')}`,
    email: chance(seed, 'email') < 0.3 ? '' : `${name.toLowerCase().replaceAll(/\W+/g, '.')}@example.com`,
    isDeleted: !isReachable && chance(seed, 'deleted') < 0.06,
    isPremium: false,
  };
};

/** Those with an account ask for several homes, and never twice for the same. */
const seekerFor = ({ home, seller }: SellerListing, place: number): Seeker => {
  const known = ACCOUNTS[(between(0, ACCOUNTS.length - 1, home.id, 'seekers') + place) % ACCOUNTS.length];
  return known && known.id !== seller && chance(home.id, place, 'account') < 0.4
    ? seekerOf(known)
    : stranger(`${home.id} ${place}`);
};

const QUESTIONS = [
  'Hi, is this home still available?',
  'Could I see it this weekend?',
  'Is the price negotiable?',
] as const;

const textOf = ({ home }: SellerListing, isChat: boolean, seed: string): string => {
  if (isChat) return pick(QUESTIONS, seed, 'question');
  const asked = `Asked about ${home.name}`;
  return chance(seed, 'long') < 0.25
    ? `${asked}. Would like to see it with the family on Saturday or Sunday, and to know about parking, water, and what the society asks for each month.`
    : asked;
};

/** Around what the home has, in round numbers. */
const around = (value: number, step: number, seed: string): readonly [number, number] => [
  chance(seed, step, 'open') < 0.15 ? 0 : Math.floor((value * 0.85) / step) * step,
  Math.ceil((value * 1.1) / step) * step,
];

const LARGEST = 5;

const sizesFor = ({ home, service, isCommercial }: SellerListing, seed: string): number[] => {
  const own = home.apartment_type_id;
  if (!own || isCommercial || service === 'pg') return [];
  return chance(seed, 'larger') < 0.3 && own < LARGEST ? [own, own + 1] : [own];
};

/** Somebody who is no longer made up asks as the others do. */
export const enquiryOf = (
  listing: SellerListing,
  seeker: Seeker,
  askedAt: number,
  placement?: string,
): Enquiry => {
  const { home, service } = listing;
  const seed = `${home.id} ${seeker.id}`;
  const isChat = placement === undefined && seeker.uuid !== undefined && chance(seed, 'chat') < 0.4;
  return {
    seeker,
    listing,
    askedAt,
    placement: placement ?? (isChat ? 'chat_button' : pick(['home_page', 'search_list'], seed, 'from')),
    text: textOf(listing, isChat, seed),
    sizes: sizesFor(listing, seed),
    price: around(home.price, service === 'buy' ? 100_000 : 500, seed),
    area: around(home.area, 50, seed),
  };
};

/** As many as the listing's card says, for as long as it was on offer. */
export const createEnquiries = (listing: SellerListing, now: number): Enquiry[] => {
  const { home, leads, status, changedAt } = listing;
  const until = status === 'ACTIVE' ? now : changedAt;
  const since = Math.min(home.postedAt, until) - 2 * DAY;
  return Array.from({ length: leads }, (_, place) =>
    enquiryOf(
      listing,
      seekerFor(listing, place),
      Math.round(until - chance(home.id, place, 'asked') * (until - since)),
    ),
  );
};

/** Others whom the home would suit, though they haven't asked. */
export const createMatches = (listing: SellerListing, count: number, now: number): Enquiry[] =>
  Array.from({ length: count }, (_, place) => {
    const seed = `match ${listing.home.id} ${place}`;
    return enquiryOf(listing, stranger(seed, true), now - between(1, 20 * 24, seed) * 3_600_000, 'matched');
  });

/** Those of them who can be written to at once. */
export const createSuggestions = (listing: SellerListing, now: number): Enquiry[] => {
  const { id } = listing.home;
  const first = between(0, ACCOUNTS.length - 1, id, 'suggested');
  return Array.from({ length: between(0, 2, id, 'suggestions') }, (_, place) => {
    const person = ACCOUNTS[(first + place) % ACCOUNTS.length];
    const askedAt = now - between(2, 15 * 24, id, place) * 3_600_000;
    return person && person.id !== listing.seller
      ? [enquiryOf(listing, seekerOf(person), askedAt, 'suggested')]
      : [];
  }).flat();
};
