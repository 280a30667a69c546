/*
 * Lets brokers get the phone numbers of owners, as far as their subscription allows. SLOTS says
 * how long and how often each broker may do so. The contacts are kept for each broker in the
 * state, and contactsOf makes the list at its first use. A new contact is checked step by step,
 * put at the front of that list, and then shows up in the count and the pages.
 */
import { Hono } from 'hono';
import { chance } from '../data/random';
import type { SearchHome } from '../data/searchHomes';
import { phoneOf } from '../homeDetails';
import { loggedIn, refuse } from '../loggedIn';
import { isSharedHome } from '../ownersWhoShare';
import { homesOnOffer } from '../sellerListings';
import { personOf, type State } from '../state';

/**
 * The time is in milliseconds. The number is kept as it was when the contact was made.
 */
interface Contact {
  property_id: string;
  service: string;
  phone_number: string;
  contacted_at: number;
}

/**
 * The id may come as a number or as text, so it goes through String before it is compared.
 */
interface Asked {
  property_id?: string | number;
  service?: string;
}

/**
 * The days count from the moment of each request, so no slot ever comes nearer to its end.
 * Negative days mean that it is over. The contacts are the most that the broker may have in all.
 */
interface Slot {
  days: number;
  isExclusive?: boolean;
  contacts: number;
}

const DAY = 86_400_000;
const PAGE = 10;
const OWNER = 2;

/** What brokers have bought, by their ids. One has run out. */
const SLOTS: Readonly<Record<string, Slot>> = {
  'farah-siddiqui': { days: 60, isExclusive: true, contacts: 3 },
  'sneha-reddy': { days: 30, contacts: 50 },
  'ravi-teja': { days: -12, contacts: 50 },
};
/** Whom he has contacted while he could. */
const BEFORE = 'ravi-teja';
const CONTACTED_BEFORE = { buy: 12, rent: 2 };

const createContacts = () => new Map<string, Contact[]>();
const createRenewals = () => new Set<string>();

const isOwners = ({ type, contact_person_id: who }: SearchHome): boolean =>
  who === OWNER && ['rent', 'resale'].includes(type);

const contactOf = (home: SearchHome, time: number): Contact => ({
  property_id: home.id,
  service: home.service,
  phone_number: phoneOf(home),
  contacted_at: time,
});

/** Brokers look for what owners offer, and call them. */
export const brokerOwners = (state: State) => {
  const auth = loggedIn(state, 'login_auth_token');

  const oldContacts = (): Contact[] => {
    const homes = homesOnOffer(state)
      .filter((home) => isOwners(home) && home.locality.city === 'Hyderabad')
      .toSorted((one, other) => chance(one.id, 'contacted') - chance(other.id, 'contacted'));
    // Homes are dated one day apart from 20 days ago, so the 12 to buy reach back to 31 days. All
    // of that lies before the slot ended 12 days ago, and each service has its newest first. With
    // fewer homes there are fewer contacts.
    return Object.entries(CONTACTED_BEFORE).flatMap(([service, count]) =>
      homes
        .filter((home) => home.service === service)
        .slice(0, count)
        .map((home, index) => contactOf(home, Date.now() - (20 + index) * DAY)),
    );
  };
  const contactsOf = ({ id }: { id: string }): Contact[] => {
    const all = state.own(createContacts);
    // The list is made once and kept, even when empty. Callers get the stored list itself and not
    // a copy, which the route for new contacts relies on.
    if (!all.has(id)) all.set(id, id === BEFORE ? oldContacts() : []);
    return all.get(id) ?? [];
  };

  return new Hono()
    .get('/supply/api/v1/broker-slots', (c) => {
      // Found by the uuid in the query and not by a token, unlike the contacts below. An unknown
      // person, or one without a slot, gets an empty list.
      const person = state.people.find(({ uuid }) => uuid === c.req.query('profile_uuid'));
      const slot = person && SLOTS[person.id];
      return c.json({
        data: {
          broker_subscription_slot_dtos: slot
            ? [
                {
                  is_active: slot.days > 0,
                  is_exclusive: slot.isExclusive ?? false,
                  limit_till_date: Date.now() + slot.days * DAY,
                },
              ]
            : [],
        },
      });
    })
    .get('/supply/api/v1/contacted-owners/count', auth, (c) =>
      c.json({ data: { property_count: contactsOf(c.var.person).length } }),
    )
    .get('/supply/api/v1/contacted-owners', auth, (c) => {
      const contacts = contactsOf(c.var.person);
      // The totals cover both services whatever was asked for. Without a service in the query the
      // page itself stays empty, as no contact lacks one.
      const of = (service: string | undefined) => contacts.filter((contact) => contact.service === service);
      // Pages start at 1: page 2 begins at index 10 and ends before 20. A page past the end is
      // empty.
      const start = (Number(c.req.query('page') ?? 1) - 1) * PAGE;
      return c.json({
        data: {
          buy_total_count: of('buy').length,
          rent_total_count: of('rent').length,
          contacted_properties: of(c.req.query('service')).slice(start, start + PAGE),
        },
      });
    })
    .post('/supply/api/v1/contacted-owners', auth, async (c) => {
      const { person } = c.var;
      const { property_id: id, service } = await c.req.json<Asked>();
      const contacts = contactsOf(person);
      // Looked up before all other checks, so a broker whose subscription has ended, or who has
      // reached the limit, still gets the numbers they already have.
      const known = contacts.find((contact) => contact.property_id === String(id));
      // Nobody pays twice for a number.
      if (known) return c.json({ data: { phone_number: known.phone_number } });
      const home = homesOnOffer(state).find((one) => one.id === String(id) && one.service === service);
      const refusal = (errorCode: string, displayPhrase: string) =>
        c.json({ apiErrors: { errorCode, displayPhrase } }, 400);
      if (!home || !isOwners(home) || !isSharedHome(state, home))
        return refusal('phl-7', 'This owner takes no more calls from brokers.');
      // A broker without a slot gets zero days and is told that the subscription has ended.
      const { days, contacts: most } = SLOTS[person.id] ?? { days: 0, contacts: 0 };
      if (days <= 0) return refusal('phl-9', 'Your subscription has ended.');
      // With a limit of 3, the third contact passes while the list holds 2, and a fourth is
      // refused.
      if (contacts.length >= most) return refusal('phl-14', 'You have contacted all owners that you can.');
      const contact = contactOf(home, Date.now());
      // Added at the front, as the pages show the newest first. This changes the stored list, so
      // it also counts towards the limit.
      contacts.unshift(contact);
      return c.json({ data: { phone_number: contact.phone_number } });
    })
    .post('/subscriptions/api/v1/broker-opportunity', (c) => {
      // This header is spelt with hyphens, whereas auth reads login_auth_token, so the two can't
      // share their check.
      const person = personOf(state, c.req.header('login-auth-token'));
      if (!person) return refuse(c);
      // A set, so asking again adds nothing.
      state.own(createRenewals).add(person.id);
      return c.json({ data: { message: 'We call you soon' } });
    });
};
