/*
 * Records which homes a person has asked about and passes the enquiry on to the seller. The POST
 * finds the home on offer, settles who is asking, files the contact under a phone number and then
 * calls tellSeller. The GET reads the same map, held in state, by the phone of the logged-in
 * person.
 */
import { Hono } from 'hono';
import { bare, findPerson } from '../accountPeople';
import { phoneOf } from '../homeDetails';
import { loggedIn } from '../loggedIn';
import { tellSeller } from '../sellerLeads';
import { homesOnOffer } from '../sellerListings';
import { personOf, type State } from '../state';

interface Contact {
  id: string;
  type: string;
  project_listing_id?: string;
  contacted_at: number;
  sellers: { name: string; phone_number: string }[];
}

interface Asked {
  id: string | number;
  type: string;
  project_listing_id?: string;
  user?: { name?: string; phone?: string };
}

/** By the number of who asked: a guest finds them again who logs in with it later. */
const createContacts = () => new Map<string, Contact[]>();

/** Tells sellers who wants to know about their homes, and keeps whom a person has contacted. */
export const contacts = (state: State) => {
  const auth = loggedIn(state, 'login_auth_token');

  return new Hono()
    .basePath('/leads/api/v1')
    .post('/contacts', async (c) => {
      const { id, type, project_listing_id, user = {} } = await c.req.json<Asked>();
      // The id may come as a number, so it is made a string before the strict comparison.
      const home = homesOnOffer(state).find((one) => one.id === String(id));
      if (!home) return c.json({ message: 'There is no such home any more' }, 404);
      const person = personOf(state, c.req.header('login_auth_token')) ?? findPerson(state, user);
      // The phone of a known person wins over the typed one, so that the GET finds the contact
      // under it. The name must still come with the request.
      const phone = person?.phone ?? bare(user.phone);
      if (!user.name || phone.length < 10) return c.json({ message: 'Who is asking?' }, 400);
      const contact: Contact = {
        id: home.id,
        type,
        project_listing_id,
        contacted_at: Date.now(),
        sellers: [{ name: home.sellerName, phone_number: phoneOf(home) }],
      };
      const all = state.own(createContacts);
      // Asking about a home again replaces its older entry and moves it to the front: after a
      // second request for B, the list A, B becomes B, A.
      const others = (all.get(phone) ?? []).filter((one) => one.id !== home.id);
      all.set(phone, [contact, ...others]);
      tellSeller(state, home.id, { person, name: user.name, phone });
      return c.json({ data: contact });
    })
    .get('/contacts', auth, (c) => c.json({ data: state.own(createContacts).get(c.var.person.phone) ?? [] }));
};
