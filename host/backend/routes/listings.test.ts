/*
 * Drives the whole backend through its request method, with no server or port, and checks
 * searching, changing status, archiving and promoting. signIn makes a new backend, logs one person
 * in and returns helpers that send that person's token. Tests that only read share one such login,
 * and those that change something sign in anew, so their changes can't alter another test's
 * totals.
 */
import { createBackend } from '../createBackend';
import { CITIES } from '../data/cities';

/**
 * Just the part of an answer that is typed for these tests; user_flats is a list, of which they
 * read the first entry.
 */
interface Listing {
  id: number;
  status: string;
  title: string;
  price: number;
  is_archived: boolean;
  is_listing_payable?: boolean;
  user_flats: { profile_uuid: string }[];
}
interface Page {
  listings: Listing[];
  total: number;
  has_next_page: boolean;
}

const pune = CITIES.find(({ name }) => name === 'Pune')?.uuid ?? '';

/** A seller in front of services that nobody has used yet. */
const signIn = async (id: string) => {
  // State lives in this backend, so two calls of signIn share no credits, statuses or archived
  // listings.
  const backend = createBackend();
  // Any body makes it a POST, even an empty object. That is why calls with nothing to say, such as
  // the login, pass {}.
  const send = async <Body>(path: string, body?: object, method = body ? 'POST' : 'GET'): Promise<Body> => {
    const answer = await backend.request(`/api/${path}`, {
      method,
      headers: { login_auth_token: token },
      body: body && JSON.stringify(body),
    });
    return (await answer.json()) as Body;
  };
  // send reads this variable when it is called, not when it is defined. The login below is the
  // first call, made before there is a token; the later ones carry it. Calling send above this
  // line would throw.
  let token = '';
  const { data } = await send<{ data: { login_auth_token: string } }>(`_control/people/${id}/login`, {});
  token = data.login_auth_token;
  // Defaults to {} rather than to nothing, so that the search goes out as a POST.
  const find = async (criteria: object = {}): Promise<Page> =>
    (await send<{ data: Page }>('flats/api/v2/seller/listings/search', criteria)).data;
  const findCommercial = async (query: string): Promise<{ hits: Listing[]; total: number }> => {
    const address = `trelvis/api/v1/commercial/seller-listings?results_per_page=100&${query}`;
    const answer = await send<{ data: { hits: Listing[]; paginatedInfo: { totalCount: number } } }>(address);
    return { hits: answer.data.hits, total: answer.data.paginatedInfo.totalCount };
  };
  // Reads the total the search states, not the length of its page. It shows what seekers can find,
  // as opposed to what the seller sees in find.
  const seekers = async (service: string): Promise<number> => {
    const address = `search/api/v7/${service}/index/filter?city_uuid=${pune}&results_per_page=500`;
    return (await send<{ total: number }>(address)).total;
  };
  return { send, find, findCommercial, seekers };
};

/** For those who only look. */
const broker = signIn('farah-siddiqui');

// Each filter must keep something and drop something. A backend that ignored the filter would fail
// the upper bound, and one that matched nothing would fail the lower.
test.each([
  { service_types: ['rent'] },
  { service_types: ['pg'], gender_ids: [1] },
  { user_flats: { final_status: ['PENDING', 'REJECTED'] } },
  { user_flats: { minimum_price: -1, maximum_price: 50_000 } },
  { flat_offerings: { number_of_people: ['2'] } },
  { apartment_type_id: [4] },
  { property_type_ids: [2] },
  { furnish_type_id: [1] },
  { verification_status: ['VERIFIED', 'SELF_VERIFIED'] },
  { is_zireruzi: true },
  { boosted_as: 'TAVRENO_EXPERT_PRO' },
  { boost_types: ['certified'] },
  { is_unboosted: true, user_flats: { final_status: ['ACTIVE'] } },
  { listings_with_images: false },
  { is_virtual_tour_available: true },
  { is_uc_property: true },
  { is_first_sale: true },
  { shorts_status: 'VERIFIED' },
  { quick_filter: 'REPORTED' },
  { quick_filter: 'EXPIRING_SOON' },
  { quick_filter: 'NO_IMAGES' },
])('%j leaves some listings out', async (criteria) => {
  const { find } = await broker;
  const all = await find();
  const some = await find(criteria);
  expect(some.total).toBeGreaterThan(0);
  expect(some.total).toBeLessThan(all.total);
});

// The same two bounds as above, for a search that takes its criteria from the query instead of a
// body.
test.each([
  'service_id=2',
  'service_id=1&status=2',
  'propertyTypeId=39',
  'price.max=90000',
  'hasImage=false',
])('the commercial search obeys %s', async (query) => {
  const { findCommercial } = await broker;
  const all = await findCommercial('');
  const some = await findCommercial(query);
  expect(some.total).toBeGreaterThan(0);
  expect(some.total).toBeLessThan(all.total);
});

test('a broker sees the team’s listings page by page, and those of one member alone', async () => {
  const { find } = await broker;
  // Both pages are joined before the order is checked. Sorting within each page alone would fail
  // if the second page held a price below the last of the first.
  const sort = { price: { order: 'asc' } };
  const first = await find({ page: 1, page_size: 10, sort });
  const second = await find({ page: 2, page_size: 10, sort });
  const prices = [...first.listings, ...second.listings].map(({ price }) => price);
  expect(prices).toEqual(prices.toSorted((one, other) => one - other));
  const sellers = new Set((await find()).listings.map(({ user_flats: [own] }) => own?.profile_uuid));
  expect(sellers.size).toBe(3);
  // Takes the first seller out of the set; any of the three would do.
  const [member] = sellers;
  const own = await find({ user_flats: { profile_uuid: [member] } });
  expect(new Set(own.listings.map(({ user_flats: [flat] }) => flat?.profile_uuid))).toEqual(
    new Set([member]),
  );
});

test('a flat that is no longer for sale leaves the seekers’ search, and is still to let', async () => {
  const { send, find, seekers } = await signIn('arjun-mehta');
  const { listings } = await find({ service_types: ['buy'], user_flats: { final_status: ['ACTIVE'] } });
  // Seekers don’t see one that nobody has paid for.
  const sold = listings.find((one) => !one.is_listing_payable);
  // Measured before the change, so the test depends on differences and not on how many homes the
  // data holds.
  const before = { buy: await seekers('buy'), rent: await seekers('rent') };
  const change = { flat_id: sold?.id, status: 'DELETED', reason_id: 127 };
  // The bulk route takes changes grouped by service and names the changed numbers in the same
  // grouping.
  const answer = await send('flats/api/v1/status/bulk', { user_flats: { buy: [change], rent: [] } });
  expect(answer).toEqual({ successfully_updated_flats: { buy: [sold?.id], rent: [] } });
  // Sales drop by exactly one and rentals stay as they were.
  expect({ buy: await seekers('buy'), rent: await seekers('rent') }).toEqual({
    ...before,
    buy: before.buy - 1,
  });
  // One number finds two listings, the deleted sale and the active rental. Sorting the statuses
  // keeps the test free of the order they come in.
  const left = (await find({ id: [sold?.id] })).listings;
  expect(left.map(({ status }) => status).toSorted()).toEqual(['ACTIVE', 'DELETED']);

  // The single route names its fields differently from the bulk one: the service stands beside the
  // number, and the status is user_flat_status.
  const back = { flat_id: sold?.id, service: 'buy', user_flat_status: 'ACTIVE' };
  await send('flats/api/v1/status', back);
  expect(await seekers('buy')).toBe(before.buy);
});

test('an archived listing only shows to who asks for it', async () => {
  const { send, find } = await signIn('arjun-mehta');
  // The total is taken first, since the default search leaves the listing out once it is archived.
  const { listings, total } = await find();
  await send(`flats/api/v1/archive?archive=true&flatIds=${listings.at(-1)?.id}`, {});
  expect((await find()).total).toBe(total - 1);
  expect((await find({ show_archived: true })).total).toBe(total);
});

test('a promotion costs a credit, once a day', async () => {
  const { send, find } = await signIn('farah-siddiqui');
  const id = (await find({ user_flats: { final_status: ['ACTIVE'] } })).listings[0]?.id;
  // A function, so that the same request can be sent twice. The second is refused before it costs
  // anything, hence a balance of 4 out of 5 and not 3.
  const promote = () => send(`flats/api/v1/promote/${id}`, {}, 'PUT');
  expect(await promote()).toEqual({ data: 'Successfully Promoted' });
  expect(await promote()).toMatchObject({
    apiErrors: { display_phrase: expect.stringContaining('24 hours') as string },
  });
  const credits = await send('subscriptions/api/v1/promotion-credits');
  expect(credits).toMatchObject({ data: { credit_summary: { total_credits: 5, balance_credits: 4 } } });
});

test('somebody else’s listing can’t be changed', async () => {
  // Two logins mean two backends: the number is read in the first and sent to the second, which
  // counts on both being filled with the same listings.
  const { find } = await signIn('farah-siddiqui');
  const theirs = (await find({ user_flats: { final_status: ['ACTIVE'] } })).listings[0]?.id;
  const { send } = await signIn('arjun-mehta');
  const answer = await send('flats/api/v1/status', { flat_id: theirs, user_flat_status: 'DELETED' });
  expect(answer).toEqual({ message: 'There is no such listing any more' });
});
