/*
 * Runs the saved homes screen against a real store with answered requests, so that actions, epics,
 * hooks and cards are tested together. The tests follow failure and retry on both tabs, a person's
 * own list that didn't load, and quick presses on the heart. A table at the end checks which homes
 * savedHomeOf accepts. In the screen tests the answers are set up before the screen is rendered,
 * and settle lets the requests end before anything is expected.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { answerRequests, FINGER, renderWith, settle } from 'test-kit';
import { createFavouritesRequest } from '@tavreno/common/domain/accounts/createFavouritesRequest';
import { netInfo } from '@tavreno/common/frame/network/netInfo';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { abTesting } from '../../shared/suiteConfig';
import { updateIsPropContacted } from '../contact/contactActions';
import { contactSlices } from '../contact/contactSlices';
import { filterSlices } from '../filters/filterSlices';
import { placesSlices } from '../places/placesSlices';
import { addToShortlist } from '../places/shortlistActions';
import { shortlistEpics } from '../places/shortlistEpics';
import { propertyEpics } from '../property/propertyEpics';
import { savedHomeOf } from './savedHomeOf';
import { SavedHomesScreen } from './SavedHomesScreen';

// The files module is replaced by an empty object, so nothing in these tests may call into it.
jest.mock('@tavreno/common/platform/files', () => ({}));

const slices = { ...filterSlices, ...placesSlices, ...contactSlices, abTesting, netInfo };
/**
 * The epics here come from several places with their own types; this is the type that the store
 * wants, and the casts below lead to it.
 */
type Epics = NonNullable<Parameters<typeof createBundleStore<typeof slices>>[0]['epics']>;

test('saved and contacted homes load apart, say when they fail, and leave with the heart', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  let isDown = true;
  answerRequests(({ url }) => {
    if (isDown) return { status: 400 };
    // The ids are read from the end of the address: "1_rent" comes back as id "1", type "rent" and
    // title "Home 1_rent". An address without ids gets an empty list.
    const ids = /_ids=(.*)$/.exec(url)?.[1]?.split(',') ?? [];
    return {
      body: {
        data: ids.map((id) => ({ id: id.split('_')[0], type: id.split('_')[1], title: `Home ${id}` })),
      },
    };
  });
  const store = createBundleStore({
    slices,
    epics: [...shortlistEpics, ...propertyEpics] as readonly AppEpic<never>[] as Epics as [],
  });
  // One home is saved and another contacted, so each tab has exactly one title of its own to show.
  store.dispatch(addToShortlist({ type: 'rent', id: 1 }));
  store.dispatch(updateIsPropContacted({ type: 'resale', id: 2 }));
  renderWith(store, SavedHomesScreen);
  await settle();
  // The back end recovers only after the first load has failed, so the home can only come from the
  // press on "Try again".
  isDown = false;
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await settle();
  expect(screen.queryByText('Home 1_rent')).not.toBeNull();
  // The notice is expected straight after this press, without settling: the card has to leave with
  // the state, not with a new answer.
  act(() => void fireEvent.press(screen.getByLabelText('Remove from saved homes')));
  expect(screen.queryByText('No saved homes yet')).not.toBeNull();
  fireEvent.press(screen.getByText('Contacted'));
  await settle();
  expect(screen.queryByText('Home 2_resale')).not.toBeNull();
});

// Here the person's list of favourites fails, so no ids are known. The screen must offer another
// try and not claim that nothing is saved.
test('a list that didn’t load isn’t taken for an empty one', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  let isDown = true;
  answerRequests(({ url }) => {
    // Once it is up, the list names rent home 1, and the second request then asks for that id.
    if (url.includes('user-favourites')) return isDown ? { status: 400 } : { body: { data: { rent: [1] } } };
    return { body: { data: /_ids=1/.test(url) ? [{ id: 1, type: 'rent', title: 'Home 1' }] : [] } };
  });
  const epics = [createFavouritesRequest(), ...shortlistEpics] as readonly AppEpic<never>[] as Epics as [];
  const store = createBundleStore({ slices, epics });
  store.dispatch(storeUserRecord({ uuid: 'asha', login_auth_token: 't' }));
  await settle();
  renderWith(store, SavedHomesScreen);
  await settle();
  expect(screen.queryByText('No saved homes yet')).toBeNull();
  isDown = false;
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await settle();
  expect(screen.queryByText('Home 1')).not.toBeNull();
});

test('the second press on a heart leaves the next home saved', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // Both homes are answered whatever is asked for, so a card can only disappear through the heart.
  answerRequests(() => ({ body: { data: [1, 2].map((id) => ({ id, type: 'rent', title: `Home ${id}` })) } }));
  const epics = [...shortlistEpics] as readonly AppEpic<never>[] as Epics as [];
  const store = createBundleStore({ slices, epics });
  for (const id of [1, 2]) store.dispatch(addToShortlist({ type: 'rent', id }));
  renderWith(store, SavedHomesScreen);
  await settle();
  const pressHeart = () =>
    act(() => {
      // The first heart is looked up at each press. Once home 1 has gone, the same place belongs
      // to home 2.
      const [first] = screen.getAllByTestId('resultSave');
      if (first) fireEvent.press(first, FINGER);
    });
  // Two presses in a row may take away one home only.
  pressHeart();
  pressHeart();
  expect(Object.keys(store.getState().favourites.rent)).toHaveLength(1);
  // After 400 ms a press counts again, and the last home goes too.
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  pressHeart();
  expect(store.getState().favourites.rent).toEqual({});
});

// The type is brought to one of the saved kinds and the id to text: 'RESALE' with 1 becomes
// 'resale' with '1'. A project listing is saved as a 'project'. A PG has no kind, and a rent home
// with isComm is turned down although its kind is known.
test.each([
  [
    { type: 'RESALE', id: 1 },
    { type: 'resale', id: '1' },
  ],
  [{ type: 'project_listing', id: 1, isProjectListing: true, projectListingId: 'p' }, { type: 'project' }],
  [{ type: 'pg', id: 1 }, undefined],
  [{ type: 'rent', id: 1, isComm: true }, undefined],
])('%j is saved as %j', (home, saved) => {
  if (saved) expect(savedHomeOf(home)).toMatchObject(saved);
  else expect(savedHomeOf(home)).toBeUndefined();
});
