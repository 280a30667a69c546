/*
 * Exercises the lead routes over requests to a backend built by createBackend. open builds one
 * backend and returns a sign-in function, whose result carries two helpers: ask for raw requests
 * and find for the seller's list. People signed in through the same open call meet in one backend,
 * which is how one person's action can show up in another's list. Tests that write open a backend
 * of their own, while those that only read share broker.
 */
import { createBackend } from '../createBackend';

interface Lead {
  id: number;
  lead_id: number;
  lead_demand_user_id: number;
  name: string;
  phone_number: string | null;
  is_blocked: boolean;
  viewed: boolean;
  created_at: string;
  service_object_id: number;
  seller_profile_uuid: string;
  follow_up_date: number | null;
  notes: string;
  lead_seller_status_details: { status_id: number };
}
interface Page {
  leads: Lead[];
  total_lead_count: number;
  next_page_exist: boolean;
}
interface Options {
  lead_localities: { locality: string }[];
  sellers_lead_count: { profile_uuid: string }[];
  property_config: { profile_uuid: string }[];
  property_type_ids: number[];
}

/** Several people in front of services that nobody has used yet. */
const open = () => {
  const backend = createBackend();
  return async (id: string) => {
    // ask reads this variable at the time of each call, so the login goes out before a token is
    // known and later requests carry the one assigned below.
    let token = '';
    // A body turns the request into a POST, which is why the login passes an empty object. The
    // HTTP status isn't checked, so a refusal comes back as an ordinary body for the test to look
    // at.
    const ask = async <Body>(path: string, body?: object): Promise<Body> => {
      const answer = await backend.request(`/api/${path}`, {
        method: body ? 'POST' : 'GET',
        headers: { login_auth_token: token },
        body: body && JSON.stringify(body),
      });
      return (await answer.json()) as Body;
    };
    const { data } = await ask<{ data: { login_auth_token: string } }>(`_control/people/${id}/login`, {});
    token = data.login_auth_token;
    const find = async (query: string): Promise<Page> =>
      (await ask<{ data: Page }>(`leads/api/v1/seller/leads?${query}`)).data;
    return { ask, find };
  };
};

const RENT = 'service_type=rent&property_category_id=1';
const COMMERCIAL = 'service_type=rent&property_category_id=2';
/**
 * The routes take dates in whole seconds, not milliseconds. Two days ago is the current second
 * minus 172,800.
 */
const secondsAgo = (days: number): number => Math.floor(Date.now() / 1000) - days * 86_400;

/** For those who only look. */
const broker = open()('farah-siddiqui');

/**
 * The filters route wraps its options in data twice. For a query without leads it answers an empty
 * object, and the destructuring in the table below would then throw, so an empty start can't pass
 * unnoticed.
 */
const optionsOf = async (query: string): Promise<Options> => {
  const { ask } = await broker;
  return (await ask<{ data: { data: Options } }>(`leads/api/v1/seller/leads/filters?${query}`)).data.data;
};

// Each row holds a name, the base query and a function that builds the extra criterion. The first
// four take a value out of the offered options, so at least one lead ought to fit it; the others
// use fixed values or times counted from now.
test.each<[string, string, (options: Options) => string]>([
  ['place', RENT, ({ lead_localities: [first] }) => `locality_uuid=${first?.locality}`],
  ['member', RENT, ({ sellers_lead_count: [first] }) => `seller_profile_uuids=${first?.profile_uuid}`],
  ['project', COMMERCIAL, ({ property_config: [first] }) => `project_id=${first?.profile_uuid}`],
  ['kind', COMMERCIAL, ({ property_type_ids: [first] }) => `property_type_id=${first}`],
  ['rooms', RENT, () => 'apartment_type_id=46,2,47'],
  ['least budget', RENT, () => 'min_price=40000'],
  ['greatest budget', RENT, () => 'max_price=25000'],
  ['days', RENT, () => `start_date=${secondsAgo(20)}&end_date=${secondsAgo(2)}`],
  ['status', RENT, () => 'lead_seller_status_ids=6'],
  ['next call', RENT, () => `follow_up_date_min=${secondsAgo(0)}&lead_seller_status_ids=2,3,4`],
])('leads are narrowed by %s', async (_what, query, criterionOf) => {
  const { find } = await broker;
  const all = await find(query);
  // The options are asked for with the same base query, so the chosen value comes from the very
  // set that is to be narrowed.
  const some = await find(`${query}&${criterionOf(await optionsOf(query))}`);
  // Both bounds are needed: a criterion that the backend ignores would leave the two counts equal,
  // and one that fits nothing would give zero.
  expect(some.total_lead_count).toBeGreaterThan(0);
  expect(some.total_lead_count).toBeLessThan(all.total_lead_count);
});

test('pages follow each other, newest first, and nobody comes twice', async () => {
  const { find } = await broker;
  const pages = [1, 2, 3].map((page) => find(`${RENT}&per_page=10&page_number=${page}`));
  const leads = (await Promise.all(pages)).flatMap((page) => page.leads);
  // Three pages of ten must give 30 different ids. A short page or a lead repeated on two pages
  // makes the set smaller.
  expect(new Set(leads.map(({ id }) => id)).size).toBe(30);
  // These are compared as text, which equals order in time as long as the timestamps share one
  // fixed-width format.
  const times = leads.map((lead) => lead.created_at);
  expect(times).toEqual(times.toSorted().toReversed());
});

test('who contacts a home becomes a lead of its seller, once', async () => {
  // Both people must come from this one open call, or the seller would look into a different
  // backend from the one the seeker wrote to.
  const signIn = open();
  const seeker = await signIn('priya-nair');
  const seller = await signIn('farah-siddiqui');
  const { hits } = await seeker.ask<{ hits: { id: string }[] }>(
    'search/api/v7/rent/index/filter?results_per_page=500',
  );
  const contact = async (id: string): Promise<string | undefined> => {
    const asked = { id, type: 'rent', user: { name: 'Priya Nair' } };
    const answer = await seeker.ask<{ data: { sellers: { name: string }[] } }>(
      'leads/api/v1/contacts',
      asked,
    );
    return answer.data.sellers[0]?.name;
  };
  const about = async () => {
    const { leads } = await seller.find(`${RENT}&start_date=${secondsAgo(0)}`);
    return leads.filter(({ name }) => name === 'Priya Nair');
  };
  // Nothing from this seeker may be there beforehand, so that the lead found at the end must stem
  // from the contacts made in between.
  expect(await about()).toEqual([]);
  // Walks through the homes until one turns out to be Farah Siddiqui's, then contacts that same
  // home a second time before stopping. The repetition is the point: two contacts must still give
  // one lead.
  for (const { id } of hits) if ((await contact(id)) === 'Farah Siddiqui' && (await contact(id))) break;
  // toMatchObject also compares the length of arrays, so a second lead would fail here.
  expect(await about()).toMatchObject([{ service_type_group: 'rent', placement: 'home_page' }]);
});

test('what a seller notes on a lead comes back with it, and others can’t write there', async () => {
  const signIn = open();
  const { ask, find } = await signIn('farah-siddiqui');
  const lead_demand_user_id = (await find(RENT)).leads[0]?.lead_demand_user_id;
  const at = 'leads/api/v1/seller/leads';
  // Status, date and note go to three routes one after another and are read back together, which
  // shows that a later write leaves the earlier ones in place.
  await ask(`${at}/status`, { lead_demand_user_id, status_id: 3 });
  await ask(`${at}/follow-up`, { lead_demand_user_id, follow_up_date: 1_900_000_000 });
  await ask(`${at}/notes`, { lead_demand_user_id, notes: 'Has a dog' });
  // The lower bound equals the date just noted, so the search has to include the bound itself.
  const found = await find(`${RENT}&follow_up_date_min=1900000000&lead_seller_status_ids=2,3,4`);
  expect(found.leads).toMatchObject([
    { lead_demand_user_id, notes: 'Has a dog', lead_seller_status_details: { status_id: 3 } },
  ]);
  const stranger = await signIn('vikram-shetty');
  // The write is refused because the route looks for the lead among the caller's own.
  expect(await stranger.ask(`${at}/notes`, { lead_demand_user_id, notes: '' })).toHaveProperty('errors');
  await ask(`${at}/follow-up`, { lead_demand_user_id, follow_up_date: null });
  const [lead] = (await find(`${RENT}&lead_demand_user_id=${lead_demand_user_id}`)).leads;
  // The date is gone but the note remains, so neither clearing the date nor the stranger's empty
  // note has touched it.
  expect(lead).toMatchObject({ follow_up_date: null, notes: 'Has a dog' });
});

test('an owner buys a contact once, and unblocks leads up to the cap', async () => {
  const { ask } = await open()('arjun-mehta');
  const { data } = await ask<{
    data: { listings: { id: number; listing_type: string; flat_slot_details: { slot_id: number }[] }[] };
  }>('flats/api/v2/seller/listings/search', { user_flats: { final_status: ['ACTIVE'] } });
  // No matching buyers are made for pg listings, so they are left out.
  const homes = data.listings.filter(({ listing_type: type }) => type !== 'pg');
  // Buying needs a slot id, and a listing without slots has none to charge.
  const paid = homes.find(({ flat_slot_details: slots }) => slots.length);
  const listOf = async (id: number | undefined, service: string | undefined, filter: string) => {
    const query = `id=${id}&service=${service}&filter=${filter}`;
    return (await ask<{ data: { leads: Lead[] } }>(`gostrin/api/v1/leads?${query}`)).data.leads;
  };
  const [buyer] = await listOf(paid?.id, paid?.listing_type, 'matching_buyers');
  expect(buyer?.phone_number).toBeNull();
  const buy = () =>
    ask('gostrin/api/v1/leads/contact', {
      slot_id: paid?.flat_slot_details[0]?.slot_id,
      lead_id: buyer?.lead_id,
    });
  // The two calls run one after the other. If three credits were there, the first answer says 2
  // and the second must say 2 as well, since the same buyer isn't charged again.
  expect(await buy()).toEqual(await buy());
  expect(await listOf(paid?.id, paid?.listing_type, 'viewed')).toMatchObject([{ lead_id: buyer?.lead_id }]);

  const answers: { data?: { phone: string }; apiErrors?: { displayPhrase: string } }[] = [];
  // The requests are awaited one by one, so the answers stand in the order in which the cap fills:
  // the first must give a number and the last must be refused. This needs more blocked leads than
  // the cap allows.
  for (const { id, listing_type: service } of homes)
    for (const lead of await listOf(id, service, 'all'))
      if (lead.is_blocked)
        answers.push(await ask('gostrin/api/v1/leads/viewed', { listing_id: id, lead_id: lead.lead_id }));
  expect(answers[0]?.data?.phone).toMatch(/^\d{10}$/);
  expect(answers.at(-1)?.apiErrors?.displayPhrase).toBe('LEAD_CAP_REACHED');
});
