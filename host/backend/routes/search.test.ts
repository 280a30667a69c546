/*
 * Tests the search through whole requests to a backend: which homes each service finds, how
 * filters narrow them, how pages follow each other, and what a typed query is understood as. The
 * tests share one backend and only read from it with GET requests. They lean on the built-in
 * cities and homes, so a change in that data can break them without any change in the search.
 */
import { CITIES, SEARCHED_LOCALITIES } from '../data/cities';
import { createBackend } from '../createBackend';

interface Hit {
  id: string;
  type: string;
  price: number;
  address: string[];
}
interface Answer {
  hits: Hit[];
  total: number;
  cursor: string;
  is_last_page: boolean;
}

const backend = createBackend();
/**
 * The type of the body is only asserted, not checked, so an answer of another shape shows up in
 * the expectations.
 */
const ask = async <Body = Answer>(path: string): Promise<Body> => {
  const answer = await backend.request(`/api/${path}`);
  return (await answer.json()) as Body;
};

const pune = CITIES.find(({ name }) => name === 'Pune')?.uuid ?? '';
/**
 * If the name were gone from the data this would become an empty string, and the tests would fail
 * later, at their expectations, instead of here.
 */
const baner = SEARCHED_LOCALITIES.find(({ name }) => name === 'Baner')?.id ?? '';

test.each([
  ['search/api/v7/buy', '', ['project', 'resale']],
  ['search/api/v7/buy', '&type=resale', ['resale']],
  ['trelvis/api/v1/rent', '', ['rent']],
  ['search/api/v0/pg', '', ['pg']],
  ['trelvis/api/v0/flatmate', '', ['flatmate']],
  ['trelvis/api/v2/commercial', '', ['commercial_rent', 'commercial_resale']],
])('%s finds its own homes %s', async (service, more, types) => {
  // A large page is asked for, so that the kinds of home aren't judged by a short first page
  // alone.
  const { hits } = await ask(`${service}/index/filter?city_uuid=${pune}&results_per_page=200${more}`);
  // The types found are sorted, so the expected lists above have to be in alphabetical order:
  // 'commercial_rent' comes before 'commercial_resale'.
  expect([...new Set(hits.map(({ type }) => type))].toSorted()).toEqual(types);
  expect(hits.every(({ address }) => address[1] === 'Pune')).toBe(true);
});

test.each([
  `poly=${baner}`,
  'max_price=9000000',
  'min_area=1000&max_area=1500',
  'apartment_type_id=3,4',
  'max_poss=0',
  'min_poss=3&max_poss=0',
  'max_age=-10',
  'min_age=-5',
  'has_gym=true',
  'contact_person_id=3',
  'min_number_of_toilets=3',
  `lat=18.559&long=73.7868&radius=2000`,
])('%s leaves some homes out', async (filter) => {
  const all = await ask(`search/api/v7/buy/index/filter?city_uuid=${pune}`);
  const some = await ask(`search/api/v7/buy/index/filter?city_uuid=${pune}&${filter}`);
  // Both bounds are needed: a filter that is ignored would leave the total equal, and one that
  // matches nothing would give 0.
  expect(some.total).toBeGreaterThan(0);
  expect(some.total).toBeLessThan(all.total);
});

test('pages follow each other by the cursor, in the order that was asked for', async () => {
  const address = `search/api/v7/buy/index/filter?city_uuid=${pune}&sort_key=price&sort_order=desc`;
  const first = await ask(address);
  // The second page needs both its number and the cursor from the first answer, so the two
  // requests can't run side by side.
  const second = await ask(`${address}&p=2&cursor=${first.cursor}`);
  const prices = [...first.hits, ...second.hits].map(({ price }) => price);
  expect(prices).toEqual(prices.toSorted((one, other) => other - one));
  // Two pages of ten without a shared home give 20 different ids; a home repeated on the second
  // page would make it fewer.
  expect(new Set([...first.hits, ...second.hits].map(({ id }) => id)).size).toBe(20);
});

test.each([
  ['Pune', [{ type: 'locality', uuid: baner }]],
  ['Hyderabad', []],
])('a typed search names its filters, and its place if it is in %s', async (city, templates) => {
  const uuid = CITIES.find(({ name }) => name === city)?.uuid;
  const { data } = await ask<{ data: object }>(
    `autosuggest/api/v1/search/?query=2%20bhk%20in%20Baner&polygonUuid=${uuid}`,
  );
  // Two bedrooms are expected as bhk_id '3': the id is not the number of rooms. The filter is
  // named for both cities, but Baner as a place only for Pune, where it lies.
  expect(data).toMatchObject({ templates, filters: { bhk_id: '3' } });
});
