/*
 * Drives the seller slices and the broker epics through a test store, and judges them by selectors
 * and by the requests that went out. `start` prepares a store for one person with the slot asked
 * for and the city set, and `instead` lets a test answer chosen requests itself. Counting is
 * debounced, so a test that reads a count has to wait for `counted` after asking for it.
 */
import { settle, startStore } from 'test-kit';
import { storeRecentSearch, textSearch } from '@tavreno/common/domain/search/searchActions';
import { initTextSearch } from '@tavreno/common/domain/search/textSearchState';
import { SEARCHED_LOCALITIES } from '../../../../../host/backend/data/cities';
import { sellerSlices } from '../../slices';
import {
  createContactedBroker,
  fetchBrokerOpportunityDetails,
  fetchBrokerSlotData,
  fetchOwnerSearchCount,
  resetContactedListings,
  setBrokerOwnerFilterData,
} from '../brokerOwnerActions';
import { brokerOwnerEpics } from '../brokerOwnerEpics';
import {
  beginOwnerSearch,
  BrokerOwnerSubscriptionSelector,
  getContactedCount,
  getNumberRequest,
  getOwnerNumber,
  getOwnerSearchFilters,
  getOwnersSearchCount,
} from '../brokerOwnerSubscription';
import { contactedOwnersActions, getContactedBuyListings, getContactedOwners } from './contactedOwners';
import { getRecentPlaces } from './getRecentPlaces';
import { areHomesOfSearch, getOwnerHomes, ownerHomesActions } from './ownerHomes';
import { searchOwners } from './searchOwners';

const HYDERABAD = '1cdd81323d5286e9fa47';
const PLACES = SEARCHED_LOCALITIES.filter(({ city }) => city === 'Hyderabad').map(({ id, name }) => ({
  uuid: id,
  label: name,
  type: 'POLY',
}));
/**
 * The base search holds every Hyderabad locality of the list; tests narrow it by putting their own
 * `base` over it.
 */
const inHyderabad = { ...beginOwnerSearch('buy', { city_uuid: HYDERABAD }), base: PLACES };

type Options = Parameters<typeof startStore<typeof sellerSlices>>[0];

const start = async (person = 'farah-siddiqui', instead?: Options['instead']) => {
  // The slot is asked for before any search, because the owner requests depend on whether it is
  // exclusive.
  const store = await startStore({ slices: sellerSlices, epics: brokerOwnerEpics, person, instead });
  await store.send(
    fetchBrokerSlotData(),
    setBrokerOwnerFilterData({
      selectedCity: { uuid: HYDERABAD },
      service: { name: 'buy' },
      brokerOwnerListings: [],
    }),
  );
  return store;
};

/** Homes are counted once the filters rest. */
const counted = async (): Promise<void> => {
  // This is the debounce of the count request. With a shorter step the request would not have gone
  // out, and the test would read the number from before.
  await jest.advanceTimersByTimeAsync(300);
  await settle();
};

/**
 * The default mock is made anew for each call, so contacts that pass none don't share a call
 * count.
 */
const contact = (id: string | number | undefined, onFailure = jest.fn()) =>
  createContactedBroker({ body: { property_id: String(id), service: 'buy' }, onFailure });

test('the homes of owners come page by page, as many as were counted, and none that came in since yesterday', async () => {
  const { send, getState, urls } = await start();
  await send(fetchOwnerSearchCount({ params: inHyderabad }), searchOwners(inHyderabad));
  await counted();
  const total = getOwnersSearchCount(getState());
  // A floor for the total keeps the comparison with the loaded homes from passing on an empty
  // result.
  expect(total).toBeGreaterThan(10);
  expect(areHomesOfSearch(getState())).toBe(true);
  // Any state but `idle` ends the loop, a failed page too; the check for `complete` below tells
  // them apart.
  while (getOwnerHomes(getState()).state === 'idle') await send(ownerHomesActions.more());
  const { items, state } = getOwnerHomes(getState());
  expect([items.length, state]).toEqual([total, 'complete']);
  const yesterday = new Date();
  yesterday.setDate(yesterday.getDate() - 1);
  // `setHours` returns milliseconds, so this is yesterday's local midnight in seconds. That is the
  // limit for an exclusive slot; without one it lies a day earlier.
  const midnight = yesterday.setHours(0, 0, 0, 0) / 1000;
  const asked = urls().filter((url) => /search-count|index\/filter/.test(url));
  for (const url of asked) {
    expect(url).toContain(`max_date_added_in_seconds=${midnight}`);
    // The two parameters are matched as one piece, so they must stay neighbours in this order when
    // the query is built.
    expect(url).toContain('contact_person_id=2&show_to_brokers=true');
  }
  // `Math.max` of nothing is -Infinity and would pass, but the length check above has ruled out an
  // empty list. A home without a readable `updated_at` gives NaN, which fails here.
  expect(Math.max(...items.map(({ updated_at }) => Number(updated_at)))).toBeLessThanOrEqual(midnight);
});

test('who picks a locality sees no homes from around it', async () => {
  const { send, getState } = await start();
  const base = PLACES.filter(({ label }) => label === 'Kondapur');
  await send(searchOwners({ ...inHyderabad, base }));
  const places = getOwnerHomes(getState()).items.map(({ address }) => address);
  // The next check would also hold for an empty list, so this one has to come with it.
  expect(places).not.toEqual([]);
  expect(places.filter((address) => !String(address).includes('Kondapur'))).toEqual([]);
});

test('homes for sale don’t stay when the search goes on to homes for rent', async () => {
  const { send, getState } = await start();
  await send(searchOwners(inHyderabad));
  expect(getOwnerHomes(getState()).items).not.toEqual([]);
  // It is the `service` in the payload that closes the list of homes; new `filterParams` alone
  // would leave it as it is.
  await send(
    setBrokerOwnerFilterData({
      service: { name: 'rent' },
      filterParams: beginOwnerSearch('rent', inHyderabad),
    }),
  );
  expect(getOwnerHomes(getState()).items).toEqual([]);
});

test('a search that none fits counts none', async () => {
  const { send, getState } = await start();
  await send(fetchOwnerSearchCount({ params: inHyderabad }));
  await counted();
  // A count above zero first shows that the 0 below comes from the second search and not from the
  // state at the start.
  expect(getOwnersSearchCount(getState())).toBeGreaterThan(0);
  await send(fetchOwnerSearchCount({ params: { ...inHyderabad, max_price: 1 } }));
  await counted();
  expect(getOwnersSearchCount(getState())).toBe(0);
});

test('a search that can’t be counted doesn’t keep the number of the last one', async () => {
  // Only the count for `max_price=2` fails. The search before it is answered as usual and leaves a
  // real 0 behind.
  const { send, getState } = await start('farah-siddiqui', ({ url }) =>
    url.includes('search-count') && url.includes('max_price=2') ? { status: 500, body: {} } : undefined,
  );
  await send(fetchOwnerSearchCount({ params: { ...inHyderabad, max_price: 1 } }));
  await counted();
  expect(getOwnersSearchCount(getState())).toBe(0);
  await send(fetchOwnerSearchCount({ params: { ...inHyderabad, max_price: 2 } }));
  await counted();
  // Below zero means not counted, which must stay apart from 0, a search that was counted and
  // found nothing.
  expect(getOwnersSearchCount(getState())).toBeLessThan(0);
});

test('words fill in the search, but no other sellers, and without a place in them it stays where it was', async () => {
  const { send, getState } = await start();
  const base = PLACES.slice(0, 1);
  await send(setBrokerOwnerFilterData({ filterParams: { ...inHyderabad, base } }));
  const say = (query: string) => send(initTextSearch(), textSearch({ query, polygonUuid: HYDERABAD }));
  await say('2 bhk under 80 L by owner');
  // 80 L is 80 lakh, 80 × 100,000 = 8,000,000. The words “by owner” leave `prop_by` empty, because
  // sellers read from a text are dropped and those of the search put back.
  expect(getOwnerSearchFilters(getState())).toMatchObject({
    apartment: [3],
    max_price: 8_000_000,
    prop_by: [],
    base,
    serviceName: 'buy',
    city_uuid: HYDERABAD,
  });
  const before = getOwnerSearchFilters(getState());
  // Nothing can be read from this word, so a toast is shown and the filters stay equal to those
  // before.
  await say('asdf');
  expect(getOwnerSearchFilters(getState())).toEqual(before);
});

test('two quick presses spend one contact, and at the limit only the limit is told', async () => {
  const { send, getState, sent } = await start();
  await send(searchOwners(inHyderabad));
  const [first, second, third, fourth] = getOwnerHomes(getState()).items.map(({ id }) => id);
  // Both presses go out in one `send`, so the second comes while the first may still be under way;
  // a single POST shows that it was held back.
  await send(contact(first), contact(first));
  expect(sent.filter(({ method }) => method === 'POST')).toHaveLength(1);
  expect(getOwnerNumber(getState(), String(first))).toMatch(/^\+91/);
  expect(getNumberRequest(getState(), String(first))).toBeUndefined();

  const onFailure = jest.fn();
  // With the first contact these make three, which uses up the limit; the fourth is the one
  // refused. Its mock is its own, so the single call can't come from the others.
  await send(contact(second), contact(third));
  await send(contact(fourth, onFailure));
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(getOwnerNumber(getState(), String(fourth))).toBeUndefined();
  // The refusal leaves no `failed` mark on the card, since `onFailure` has already told of the
  // limit.
  expect(getNumberRequest(getState(), String(fourth))).toBeUndefined();
  expect(getContactedCount(getState())).toBe(3);

  await send(contactedOwnersActions.open('buy', 'buy'));
  // The latest contact stands first, the reverse of the order in which they were made.
  expect(getContactedBuyListings(getState()).map(({ id }) => id)).toEqual([third, second, first]);
});

// A fault that gives a reason clears the request instead of marking it `failed`. In none of the
// three cases may `onFailure` run, as it is kept for the limit.
test.each([
  ['without a number', { status: 200, body: { data: {} } }, 'failed'],
  ['with a fault that says nothing', { status: 500, body: {} }, 'failed'],
  ['with a reason', { status: 400, body: { apiErrors: { errorCode: 'x', displayPhrase: 'No' } } }, undefined],
])('a request that ends %s leaves the card %s', async (_how, answer, state) => {
  // Only the POST for a contact gets the row's answer; for other requests `undefined` leaves the
  // usual one in place.
  const { send, getState } = await start('farah-siddiqui', ({ method, url }) =>
    method === 'POST' && url.includes('contacted-owners') ? answer : undefined,
  );
  const onFailure = jest.fn();
  await send(contact('h1', onFailure));
  expect(getNumberRequest(getState(), 'h1')).toBe(state);
  expect(onFailure).not.toHaveBeenCalled();
});

test('whose slot has run out still has the numbers, page by page, and can ask for another slot', async () => {
  const { send, getState } = await start('ravi-teja');
  const { getIsBrokerSlotActive, shouldShowBrokerOwnerSubscriptionBanner } = BrokerOwnerSubscriptionSelector;
  expect(
    [getIsBrokerSlotActive, shouldShowBrokerOwnerSubscriptionBanner].map((is) => is(getState())),
  ).toEqual([false, true]);
  await send(contactedOwnersActions.open('buy', 'buy'), contactedOwnersActions.open('rent', 'rent'));
  // The 12 homes checked below are counted after this second step through the buy list; the rent
  // list is left at what `open` brought.
  await send(contactedOwnersActions.more('buy'));
  const homes = getContactedBuyListings(getState());
  expect(homes).toHaveLength(12);
  expect(homes.every(({ id }) => getOwnerNumber(getState(), String(id)))).toBe(true);
  expect(getContactedOwners(getState(), 'rent').items).toHaveLength(2);
  // The reset closes both lists of contacted owners, so a screen that shows one has to open it
  // again.
  await send(resetContactedListings());
  expect(getContactedOwners(getState(), 'buy').state).toBe('closed');

  const onSuccess = jest.fn();
  await send(fetchBrokerOpportunityDetails({ onSuccess }));
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test('the places of the latest searches are offered again, each once and in their own city', async () => {
  const { send, getState } = await start();
  const one = PLACES.slice(0, 1);
  // Turned round, so that the last check proves the order of the latest search and not that of
  // `PLACES`.
  const both = PLACES.slice(0, 2).toReversed();
  await send(searchOwners({ ...inHyderabad, base: one }), searchOwners({ ...inHyderabad, base: both }));
  // Same places as the search before, only narrowed by `apartment`, so it replaces that entry and
  // the list stays at two.
  await send(searchOwners({ ...inHyderabad, base: both, apartment: [3] }));
  expect(getState().recentSearches.list).toHaveLength(2);
  await send(
    storeRecentSearch({ filterParams: { ...inHyderabad, city_uuid: 'other', base: PLACES.slice(2, 3) } }),
  );
  // The latest search gives the second and first place, the older one the first again, which isn't
  // repeated. The third place belongs to the city `other` and is left out.
  expect(getRecentPlaces(getState(), HYDERABAD)).toEqual(both);
});

test('another service begins with its own filters, in the same places', () => {
  const search = beginOwnerSearch('rent', { ...inHyderabad, max_price: 8_000_000, apartment: [3] });
  // Price and rooms are emptied for the new service, while city and `base` are carried over.
  expect(search).toMatchObject({ serviceName: 'rent', max_price: null, apartment: [], city_uuid: HYDERABAD });
  expect(search.base).toEqual(PLACES);
});
