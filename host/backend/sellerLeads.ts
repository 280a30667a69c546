import { createMiddleware } from 'hono/factory';
import { createEnquiries, enquiryOf, seekerOf, type Enquiry, type Seeker } from './data/leads';
import { between, chance } from './data/random';
import { DAY, type SellerListing } from './data/sellerListings';
import { allListings, listingsOf, signedIn } from './sellerListings';
import type { State } from './state';

type Someone = State['people'][number];

/** What a seller has noted on a lead. */
export interface LeadMark {
  status: number;
  /** In seconds. */
  followUp: number | null;
  notes: string;
}

/** Somebody who has asked one seller about one or more homes of a service: the last question comes first. */
export interface Lead {
  id: number;
  /** By this one sellers mark them. */
  userId: number;
  enquiries: [Enquiry, ...Enquiry[]];
}

const createStore = () => ({
  startedAt: Date.now(),
  enquiries: new Map<SellerListing, Enquiry[]>(),
  marks: new Map<number, LeadMark>(),
  /** Whom sellers have unblocked. */
  opened: new Set<number>(),
});

export const startOf = (state: State): number => state.own(createStore).startedAt;

const enquiriesAbout = (state: State, listing: SellerListing): Enquiry[] => {
  const { enquiries, startedAt } = state.own(createStore);
  const known = enquiries.get(listing) ?? createEnquiries(listing, startedAt);
  enquiries.set(listing, known);
  return known;
};

const FIRST_USER = 100_000_000;
const LAST_USER = 999_999_999;

const userIdOf = ({ seeker, listing: { seller, service, isCommercial } }: Enquiry): number =>
  between(FIRST_USER, LAST_USER, 'lead', seeker.id, seller, service, String(isCommercial));

/** A broker sees those of the whole team. New ones come first. */
export const leadsOf = (state: State, person: Someone): Lead[] => {
  const leads = new Map<number, Lead>();
  const asked = listingsOf(state, person).flatMap((listing) => enquiriesAbout(state, listing));
  for (const enquiry of asked.toSorted((one, other) => other.askedAt - one.askedAt)) {
    const userId = userIdOf(enquiry);
    const known = leads.get(userId);
    if (known) known.enquiries.push(enquiry);
    else leads.set(userId, { id: between(10_000_000, 99_999_999, userId), userId, enquiries: [enquiry] });
  }
  return [...leads.values()];
};

/** A seeker wants to know about a home. */
export const tellSeller = (
  state: State,
  homeId: string,
  { person, name, phone }: { person?: Someone; name: string; phone: string },
): void => {
  const listing = allListings(state).find(({ home }) => home.id === homeId);
  if (!listing || listing.seller === person?.id) return;
  const guest: Seeker = { id: phone, name, phone, email: '', isDeleted: false, isPremium: false };
  const enquiry = enquiryOf(listing, person ? seekerOf(person) : guest, Date.now(), 'home_page');
  const known = enquiriesAbout(state, listing);
  const others = known.filter(({ seeker }) => seeker.id !== enquiry.seeker.id);
  listing.leads += others.length === known.length ? 1 : 0;
  state.own(createStore).enquiries.set(listing, [enquiry, ...others]);
};

/** Who pays can answer nearly everybody. An owner pays for each listing. */
const blockedShare = (state: State, { seller, slots }: SellerListing): number => {
  const person = state.people.find(({ id }) => id === seller);
  const isPaid = person?.role === 'owner' ? slots.length > 0 : person?.isPaid;
  return isPaid ? 0.12 : 0.6;
};

/** Who can be answered about one home can be about all. Nobody is blocked who couldn’t be reached anyway. */
export const isBlocked = (state: State, { userId, enquiries }: Lead): boolean =>
  !state.own(createStore).opened.has(userId) &&
  enquiries[0].seeker.phone !== '' &&
  !enquiries[0].seeker.isDeleted &&
  enquiries.every(({ listing }) => chance(userId, 'blocked') < blockedShare(state, listing));

const INDIAN_TIME = 5.5 * 3_600_000;

/** Between 10 in the morning and 6 at night, some days before or after the start. */
const callTime = (userId: number, start: number): number => {
  const midnight = Math.floor((start + INDIAN_TIME) / DAY) * DAY - INDIAN_TIME;
  const quarters = between(40, 72, userId, 'quarter');
  return (midnight + between(-3, 4, userId, 'call') * DAY) / 1000 + quarters * 900;
};

const firstMark = (userId: number, start: number): LeadMark => {
  const status = chance(userId, 'touched') < 0.6 ? 1 : between(2, 10, userId, 'status');
  const isGoingOn = status >= 2 && status <= 4;
  return {
    status,
    followUp: isGoingOn && chance(userId, 'follow up') < 0.6 ? callTime(userId, start) : null,
    notes: isGoingOn && chance(userId, 'notes') < 0.4 ? 'Asked me to call in the evening' : '',
  };
};

/** Nobody has called a lead that is blocked. */
const UNTOUCHED: LeadMark = { status: 1, followUp: null, notes: '' };

export const markOf = (state: State, lead: Lead): LeadMark => {
  const { marks, startedAt } = state.own(createStore);
  const known = marks.get(lead.userId);
  return known ?? (isBlocked(state, lead) ? UNTOUCHED : firstMark(lead.userId, startedAt));
};

export const setMark = (state: State, lead: Lead, change: Partial<LeadMark>): void => {
  state.own(createStore).marks.set(lead.userId, { ...markOf(state, lead), ...change });
};

export const openLead = (state: State, lead: Lead): void => {
  setMark(state, lead, {});
  state.own(createStore).opened.add(lead.userId);
};

/** A few came as a gift. */
export const isFree = ({ userId }: Lead): boolean => chance(userId, 'blocked') > 0.94;

const REFUSED = { unauthorized: true, message: 'Please log in again' };

/** Lets sellers in. A file that the phone fetches by itself has the login in its address. */
export const forSellers = (state: State) =>
  createMiddleware<{ Variables: { person: Someone } }>(async (c, next) => {
    const person = signedIn(c, state, c.req.query('login_auth_token'));
    if (!person) return c.json({ ...REFUSED, error: REFUSED.message }, 401);
    c.set('person', person);
    return next();
  });
