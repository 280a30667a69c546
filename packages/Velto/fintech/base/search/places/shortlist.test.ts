/*
 * Runs the shortlist's slices and epics together in a real store, while `answerRequests` plays the
 * back end and fake timers stand for the clock. A test dispatches, advances the clock by some time
 * so that requests and their answers can run, and then looks at the state or at what was sent. A
 * restart is played by saving one store and loading a second from the same `Storage`. Tests
 * without requests check the reducers alone.
 */
import { answerRequests } from 'test-kit';
import { filter, ignoreElements, tap } from 'rxjs';
import { addShortlistToLocal, fetchUserFavourites } from '@tavreno/common/domain/accounts/accountActions';
import { createFavouritesRequest } from '@tavreno/common/domain/accounts/createFavouritesRequest';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { Storage } from '@tavreno/common/platform/storage';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import {
  dedicated,
  fetchedDedicated,
  fetchedRecomended,
  removeProjectListings,
  saveBulkDedicatedData,
  setProjectListings,
} from './dedicated';
import { favourites, savedHere, toRecentItems } from './favourites';
import { favouritesDetails } from './favouritesDetails';
import {
  addToShortlist,
  clearFavouritesDetails,
  fetchedFavourites,
  removeFromFavouritesDetails,
  removeFromLocalShortlist,
  resetFavourites,
  sharedShortlist,
} from './shortlistActions';
import { shortlistEpics } from './shortlistEpics';

const slices = { favourites, favouritesDetails, dedicated };
/**
 * Taken from the store's own parameter, so that the cast in `start` follows if that type changes.
 */
type Epics = NonNullable<Parameters<typeof createBundleStore<typeof slices>>[0]['epics']>;

const toasts = jest.fn();
/**
 * Only notes the toasts: `ignoreElements` keeps it from sending the same actions back into the
 * store.
 */
const noteToasts: AppEpic = (actions) =>
  actions.pipe(filter(showNewToast.match), tap(toasts), ignoreElements());

/**
 * Each call gives a store with fresh state. What two stores of one test share is the storage, and
 * only after `save` and `load`.
 */
const start = () =>
  createBundleStore({
    slices,
    epics: [
      ...shortlistEpics,
      createFavouritesRequest(),
      noteToasts,
    ] as readonly AppEpic<never>[] as Epics as [],
  });

const asha = { login_auth_token: 't1', uuid: 'asha' };
const save = (id: number, timestamp: number, type = 'resale') => addToShortlist({ type, id, timestamp });

// The storage outlives a test, so without this the homes written by one would be loaded by the
// next.
beforeEach(async () => {
  jest.useFakeTimers();
  await Storage.removeAll();
});

test.each([
  ['a new home takes the place of the oldest', 99, 50, false],
  ['one that is saved already only gets a new time', 30, 50, true],
])('of 50 saved homes, %s', (_what, id, count, keepsOldest) => {
  const { dispatch, getState } = start();
  // The oldest has the highest id.
  for (let index = 50; index >= 1; index -= 1) dispatch(save(index, 100 - index));
  // Home 50 has the time 50 and home 1 the time 99. Saving home 99 therefore pushes out 50,
  // although 1 comes first in the record; saving home 30 only moves it from 70 to 1000.
  dispatch(save(id, 1000));
  const { resale } = getState().favourites;
  expect(Object.keys(resale)).toHaveLength(count);
  expect('50' in resale).toBe(keepsOldest);
  expect(resale[id]).toBe(1000);
});

test('a listing within a project is saved under its own id, if it has one', () => {
  const { dispatch, getState } = start();
  const home = { type: 'project', id: 7, isProjectListing: true };
  // No id of its own yet, so it is filed as project 7.
  dispatch(addToShortlist({ ...home, timestamp: 5 }));
  dispatch(addToShortlist({ ...home, projectListingId: 'p7', timestamp: 6 }));
  // "castle" is none of the kinds and must leave no trace.
  dispatch(addToShortlist({ ...home, type: 'castle', isProjectListing: false }));
  expect(getState().favourites).toMatchObject({ project: { 7: 5 }, projectListingIds: { p7: 6 } });
  dispatch(removeFromLocalShortlist({ ...home, projectListingId: 'p7' }));
  expect(getState().favourites).toMatchObject({ project: { 7: 5 }, projectListingIds: {} });
  // One project was still held at this moment, but the listing "p7" was gone already, hence the
  // lengths 1 and 0.
  dispatch(resetFavourites());
  expect(getState().favourites).toMatchObject({ project: {}, projectLength: 1, projectListingIdsLength: 0 });
});

test('the back end’s list replaces what it has heard of, 50 of each kind', () => {
  const { dispatch, getState } = start();
  dispatch(save(1, 9, 'rent'));
  dispatch(save(99, 9));
  // From here on the rented home no longer waits, so a list that doesn't name it removes it.
  dispatch(sharedShortlist({ rent: ['1'] }));
  dispatch(addShortlistToLocal({ resale: Array.from({ length: 60 }, (_, index) => index), project: null }));
  const { resale, rent } = getState().favourites;
  // Home 99 waits and takes one of the 50 places, with its time 9 kept. The other 49 go to the ids
  // 11 to 59, so 10 is the first to miss out.
  expect([Object.keys(resale).length, resale[59], resale[10], resale[99], rent]).toEqual([
    50,
    1,
    undefined,
    9,
    {},
  ]);
});

test('what a guest has saved joins their list at the login, and the next person sees none of it', async () => {
  // The back end's memory: uploads change it, and the list is answered from it.
  const saved: Record<string, string[]> = { resale: ['1'], rent: [], project: [], project_listing: [] };
  const requests = answerRequests(({ method, url, body = '{}' }) => {
    // Has to come before the check for GET, because the request for the homes' details is a GET as
    // well. The null tests that an empty record is left out of the page.
    if (url.includes('flat_ids=')) return { body: { data: [{ id: 2, type: 'resale' }, null] } };
    if (method === 'GET') return { body: { data: saved } };
    const { data, removed } = JSON.parse(body) as Record<'data' | 'removed', Record<string, string[]>>;
    // Adds before it removes, so an id found in both parts of one upload ends up removed.
    for (const [kind, ids] of Object.entries(saved))
      saved[kind] = [...ids, ...(data[kind] ?? []).map(String)].filter(
        (id) => !(removed[kind] ?? []).map(String).includes(id),
      );
    return { body: {} };
  });
  const { dispatch, getState, load, save: write } = start();
  await load();
  dispatch(save(2, 1000));
  await jest.advanceTimersByTimeAsync(100);
  // A guest's homes stay on the phone until there is a login.
  expect(requests).toEqual([]);

  dispatch(storeUserRecord(asha));
  await jest.advanceTimersByTimeAsync(100);
  // The upload goes first, so that the list asked for after it already names home 2. The second
  // GET fetches the details.
  expect(requests.map(({ method }) => method)).toEqual(['POST', 'GET', 'GET']);
  expect(requests.at(-1)?.url).toMatch(/flat_ids=2_resale,1_resale$/);
  // Home 2 loses its own time of 1000, since it now comes from the back end's list like home 1.
  expect(getState().favourites.resale).toEqual({ 1: 1, 2: 1 });
  expect(savedHere(getState().favourites).resale).toEqual([]);

  dispatch(save(3, 2000, 'rent'));
  dispatch(removeFromLocalShortlist({ type: 'resale', id: 1 }));
  await jest.advanceTimersByTimeAsync(100);
  expect(saved).toMatchObject({ resale: ['2'], rent: ['3'] });

  await write();
  const restarted = start();
  await restarted.load();
  // The rented home keeps its time because no list has been fetched since it was saved.
  expect(restarted.getState().favourites).toMatchObject({ resale: { 2: 1 }, rent: { 3: 2000 } });

  expect(getState().favouritesDetails).toMatchObject({ fetching: false, data: [{ _id: '2_resale' }] });
  // Gives `dedicated` an entry, so that its emptying below proves something.
  dispatch(fetchedDedicated({ type: 'resale', id: 2 }));
  dispatch({ type: RESET_REDUCER });
  const { favourites: left, favouritesDetails: details, dedicated: opened } = getState();
  expect([left.resale, left.rent, details.data, opened]).toEqual([{}, {}, [], {}]);
});

test('whoever is logged in already when the suite first opens finds the homes saved elsewhere', async () => {
  answerRequests(({ url }) => ({ body: { data: url.includes('ids=') ? [] : { resale: ['1'] } } }));
  // This store only serves to leave a logged-in person in the storage for the next one.
  const before = start();
  await before.load();
  before.dispatch(storeUserRecord(asha));
  await before.save();
  const { dispatch, getState, load } = start();
  await load();
  // No slice here knows this action; it merely gives the epics something to run on after the load.
  dispatch({ type: 'ANYTHING' });
  await jest.advanceTimersByTimeAsync(100);
  expect(getState().favourites.resale).toEqual({ 1: 1 });
});

test('a list that can’t be had is told of after a login, not at a start', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  answerRequests(() => ({ status: 400 }));
  // The mock is shared by the whole file, so calls from earlier tests have to be forgotten.
  toasts.mockClear();
  const before = start();
  await before.load();
  before.dispatch(storeUserRecord(asha));
  await jest.advanceTimersByTimeAsync(100);
  expect(toasts).toHaveBeenCalledTimes(1);
  await before.save();
  const { dispatch, load } = start();
  await load();
  dispatch({ type: 'ANYTHING' });
  await jest.advanceTimersByTimeAsync(100);
  // Still the one toast from the login: the failure after the restart has added none.
  expect(toasts).toHaveBeenCalledTimes(1);
});

test('a list that comes late undoes no change that was made meanwhile', async () => {
  let saved = ['1', '2'];
  // Filled in once the first list is asked for; calling it lets that answer through.
  let answer = (): void => {};
  let isFirst = true;
  answerRequests(({ method, url, body = '{}' }) => {
    if (url.includes('flat_ids=')) return { body: { data: [] } };
    if (method === 'GET') {
      // Made when the request comes in. Uploads put a new array into `saved`, so the held answer
      // still says 1 and 2 when it is released.
      const told = { body: { data: { resale: saved } } };
      if (!isFirst) return told;
      isFirst = false;
      return new Promise((resolve) => (answer = () => resolve(told)));
    }
    const { data, removed } = JSON.parse(body) as Record<'data' | 'removed', Record<string, unknown[]>>;
    const gone = new Set((removed.resale ?? []).map(String));
    saved = [...saved, ...(data.resale ?? []).map(String)].filter((id) => !gone.has(id));
    return { body: {} };
  });
  const { dispatch, getState, load } = start();
  await load();
  // Homes 1 and 2 must be held before the removal, because removing a home that isn't held does
  // nothing.
  dispatch(addShortlistToLocal({ resale: saved }));
  dispatch(storeUserRecord(asha));
  await jest.advanceTimersByTimeAsync(100);
  dispatch(save(3, 1000));
  dispatch(removeFromLocalShortlist({ type: 'resale', id: 1 }));
  await jest.advanceTimersByTimeAsync(100);
  // The upload has gone through while the first list is still on its way.
  expect(saved).toEqual(['2', '3']);
  answer();
  await jest.advanceTimersByTimeAsync(100);
  // The late answer names 1 and lacks 3, yet neither change is undone.
  expect(Object.keys(getState().favourites.resale)).toEqual(['2', '3']);
});

test('of two lists that are asked for, the newer one holds, though it comes first', async () => {
  // In the order of the requests, so `answers[1]` belongs to the newer one.
  const answers: ((ids: string[]) => void)[] = [];
  answerRequests(({ url }) => {
    if (url.includes('ids=')) return { body: { data: [] } };
    return new Promise((resolve) => answers.push((resale) => resolve({ body: { data: { resale } } })));
  });
  const { dispatch, getState } = start();
  dispatch(fetchUserFavourites({ uuid: 'asha' }));
  dispatch(fetchUserFavourites({ uuid: 'asha' }));
  await jest.advanceTimersByTimeAsync(100);
  answers[1]?.(['2']);
  await jest.advanceTimersByTimeAsync(100);
  // The older answer still names home 1, which must not come back.
  answers[0]?.(['1', '2']);
  await jest.advanceTimersByTimeAsync(100);
  expect(Object.keys(getState().favourites.resale)).toEqual(['2']);
});

test('a guest’s homes that could not be uploaded stay, and go with the next one saved', async () => {
  let isDown = true;
  const requests = answerRequests(({ method }) => {
    if (method === 'POST') return isDown ? { status: 500 } : { body: {} };
    return { body: { data: { resale: ['1'] } } };
  });
  const { dispatch, getState } = start();
  dispatch(save(2, 1000));
  dispatch(storeUserRecord(asha));
  // The upload fails during this whole minute, while the list itself can be had.
  await jest.advanceTimersByTimeAsync(60_000);
  // Home 2 still waits and so keeps its time of 1000, whereas home 1 comes from the list with the
  // time 1.
  expect(getState().favourites.resale).toEqual({ 1: 1, 2: 1000 });

  isDown = false;
  dispatch(save(3, 2000));
  await jest.advanceTimersByTimeAsync(100);
  // The last upload is the one that counts, since failed ones stand before it among the requests.
  const { body = '{}' } = requests.findLast(({ method }) => method === 'POST') ?? {};
  // Home 2 travels along although only home 3 was saved just now.
  expect(JSON.parse(body)).toMatchObject({ data: { resale: ['2', '3'] } });
  expect(savedHere(getState().favourites).resale).toEqual([]);
});

test('the page of saved homes drops what is removed, and what another service has', () => {
  const { dispatch, getState } = start();
  const ids = () => getState().favouritesDetails.data.map(({ _id }) => _id);
  const home = (id: number, type: string, projectListingId?: number) => ({
    _id: `${id}_${type}`,
    type,
    projectListingId,
  });
  dispatch(
    fetchedFavourites({
      data: [home(1, 'rent'), home(1, 'resale'), home(2, 'project', 8), home(3, 'project')],
    }),
  );
  // The id is given as text but held as the number 8, and it must be found all the same. Project 3
  // has no listing id and stays.
  dispatch(
    removeFromFavouritesDetails({ type: 'project', id: 2, isProjectListing: true, projectListingId: '8' }),
  );
  expect(ids()).toEqual(['1_rent', '1_resale', '3_project']);
  // Takes away "1_resale" but not "1_rent", which has the same id.
  dispatch(removeFromFavouritesDetails({ type: 'resale', id: 1 }));
  dispatch(clearFavouritesDetails({ service: 'buy' }));
  expect(ids()).toEqual(['3_project']);
});

test('an opened home gathers what is learned of it', () => {
  const { dispatch, getState } = start();
  const project = { type: 'project', id: 4 };
  // Tells only what a list knows; the name must outlast the fuller answer below, which doesn't
  // repeat it.
  dispatch(saveBulkDedicatedData({ response: [{ ...project, name: 'Palm Heights' }] }));
  expect(getState().dedicated['project-4']).toMatchObject({ forceFetch: true });
  // Of the three with id 1, the first is taken back and the third comes too late, so area 900
  // remains.
  const inventory_configs = [
    { id: 1, _destroy: true },
    { id: 1, area: 900 },
    { id: 1, area: 950 },
    { id: 2 },
  ];
  dispatch(fetchedDedicated({ ...project, inventory_configs }));
  dispatch(fetchedRecomended({ ...project, merge: true, response: [{ id: 8 }] }));
  dispatch(fetchedRecomended({ ...project, merge: true, response: [{ id: 9 }] }));
  // Fills two pages, so that removing page 1 shows that page 2 is left alone.
  for (const serpId of [1, 2])
    dispatch(
      setProjectListings({ ...project, serpId, service: 'buy', response: { hits: [{ id: serpId }] } }),
    );
  dispatch(removeProjectListings({ id: 4, serpId: 1 }));
  expect(getState().dedicated['project-4']).toMatchObject({
    name: 'Palm Heights',
    dedicatedFetched: true,
    inventory_configs: [{ id: 1, area: 900 }, { id: 2 }],
    recomended: [{ id: 8 }, { id: 9 }],
    listings: { 2: { buyListings: [{ id: 2 }] } },
  });
});

test('ten of the saved homes count as recent, those of a kind together', () => {
  // Makes ids h0, h1 and so on, with times that grow by `step`: 4 and 3 give 0, 3, 6 and 9.
  const times = (count: number, step: number) =>
    Object.fromEntries(Array.from({ length: count }, (_, index) => [`h${index}`, index * step]));
  const items = toRecentItems({ resale: times(4, 3), rent: times(8, 2) });
  // Of the twelve homes, the two with the time 0 fall away. Seven rented ones remain, from 14 down
  // to 2, and then three for resale: 9, 6 and 3.
  expect(items).toHaveLength(10);
  expect(items[0]).toEqual({ id: 'h7', timestamp: 14, type: 'rent' });
  expect(new Set(items.map(({ type }, index) => items[index - 1]?.type !== type && type)).size).toBe(3);
});
