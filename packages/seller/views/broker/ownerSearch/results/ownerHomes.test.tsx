/*
 * Runs the owner search and the contacted owners against a test store with the real slices and
 * epics, and checks what is on the screen. Each test starts a store for a person, renders a
 * screen, waits until it has settled and then presses or reads by test id. Single answers of the
 * backend can be replaced to try lists that are empty, broken or null.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { SEARCHED_LOCALITIES } from '../../../../../../host/backend/data/cities';
import { sellerSlices } from '../../../slices';
import { fetchBrokerSlotData, setBrokerOwnerFilterData } from '../../brokerOwnerActions';
import { brokerOwnerEpics } from '../../brokerOwnerEpics';
import { beginOwnerSearch, getOwnerSearchFilters } from '../../brokerOwnerSubscription';
import { ContactedOwnersScreen } from './ContactedOwnersScreen';
import { OwnerHomesScreen } from './OwnerHomesScreen';

const HYDERABAD = '1cdd81323d5286e9fa47';
/**
 * A search needs at least one place besides its city, or the screen shows its notice and no homes.
 */
const base = SEARCHED_LOCALITIES.filter(({ city }) => city === 'Hyderabad').map(({ id, name }) => ({
  uuid: id,
  label: name,
  type: 'POLY',
}));

type Options = Parameters<typeof startStore<typeof sellerSlices>>[0];

/**
 * Waits for the slot data before anything is rendered, so a screen begins with the broker's slot
 * already in the store.
 */
const start = async (person: string, instead?: Options['instead']) => {
  const store = await startStore({ slices: sellerSlices, epics: brokerOwnerEpics, person, instead });
  await store.send(fetchBrokerSlotData());
  return store;
};
/**
 * Cards of a list share their test ids, so the index picks one, the first by default. Settling
 * afterwards lets the requests and renders set off by the press finish before the test reads on.
 */
const press = async (id: string, index = 0): Promise<void> => {
  fireEvent.press(screen.getAllByTestId(id)[index] as never);
  await settle();
};

test('chips change the search itself, one after the other, and its homes come anew', async () => {
  const store = await start('farah-siddiqui');
  store.dispatch(
    setBrokerOwnerFilterData({
      filterParams: { ...beginOwnerSearch('buy', { city_uuid: HYDERABAD }), base },
    }),
  );
  renderWith(store, OwnerHomesScreen);
  await settle();
  // Reads the first run of digits from the heading, which works for counts below a thousand:
  // "1,234 homes" would give 1.
  const countOf = () => Number(/\d+/.exec(String(screen.getByTestId('ownerHomesCount').props.children))?.[0]);
  const all = countOf();
  await press('inlineFilter_Apartments');
  await press('inlineFilter_Ready_To_Move');
  // Both values must be there together, which shows that the second chip built on the filters left
  // by the first.
  expect(getOwnerSearchFilters(store.getState())).toMatchObject({ property: [1], max_poss: 0 });
  expect(countOf()).toBeLessThan(all);

  // What is chosen stays in sight, the others wait for somebody who wants more.
  expect(screen.queryByTestId('inlineFilter_Facing')).toBeNull();
  await press('moreInlineFilters');
  screen.getByTestId('inlineFilter_Facing');
});

test('once no contacts are left, the broker is told so, and gets no number', async () => {
  const store = await start('farah-siddiqui');
  store.dispatch(
    setBrokerOwnerFilterData({
      filterParams: { ...beginOwnerSearch('buy', { city_uuid: HYDERABAD }), base },
    }),
  );
  renderWith(store, OwnerHomesScreen);
  await settle();
  // The first contactOwner is another home each time, because a contacted card shows callOwner in
  // its place. Three go through, and the fourth press below brings the sheet and no further
  // number.
  for (const _contact of [1, 2, 3]) await press('contactOwner');
  expect(screen.getAllByTestId('callOwner')).toHaveLength(3);
  expect(screen.queryByTestId('ownerLimit')).toBeNull();
  await press('contactOwner');
  screen.getByTestId('ownerLimit');
  expect(screen.getAllByTestId('callOwner')).toHaveLength(3);
});

test('whose time has run out keeps the numbers, and asks for more time once', async () => {
  const store = await start('ravi-teja');
  renderWith(store, ContactedOwnersScreen);
  await settle();
  expect(screen.queryByTestId('contactOwner')).toBeNull();
  expect(screen.getAllByTestId('callOwner').length).toBeGreaterThan(0);
  // Asking hides the button, and it has to stay hidden after the switch to the rented homes.
  await press('renewOwnerSlot');
  await press('pill-For rent');
  screen.getByTestId('contactedOwners_rent');
  expect(screen.queryByTestId('renewOwnerSlot')).toBeNull();
  expect(screen.getAllByTestId('callOwner')).toHaveLength(2);
});

// An empty data list is a valid answer: the homes are gone, but all 10 numbers stay. A body
// without data counts as a failure, so no number shows and the failure text does. In neither case
// may the list claim to be empty.
test.each([
  ['are gone leave their owners’ numbers', { data: [] }, 10],
  ['didn’t come are asked for again', {}, 0],
])('contacted homes that %s', async (_how, body, numbers) => {
  const store = await start('ravi-teja', ({ url }) =>
    url.includes('get_bulk_buy_details') ? { status: 200, body } : undefined,
  );
  renderWith(store, ContactedOwnersScreen);
  await settle();
  expect(screen.queryAllByTestId('callOwner')).toHaveLength(numbers);
  expect(screen.queryByText('The owners didn’t load') !== null).toBe(numbers === 0);
  expect(screen.queryByText('No owners yet')).toBeNull();
});

// The answer has null where a list is expected, and the screen must treat it like an empty one.
// Other addresses get undefined, which leaves them their usual answers.
test('a list that is null is one of nobody', async () => {
  const store = await start('ravi-teja', ({ url }) =>
    url.includes('contacted-owners?')
      ? { status: 200, body: { data: { buy_total_count: 0, contacted_properties: null } } }
      : undefined,
  );
  renderWith(store, ContactedOwnersScreen);
  await settle();
  expect(screen.getByText('No owners yet')).toBeTruthy();
});
