/*
 * Runs the real epics in a store with the seller's slices, and checks which actions follow from a
 * dispatched one. A watching epic records all that passes, so the tests compare actions and their
 * payloads, not the resulting state.
 */
import { ignoreElements, tap } from 'rxjs';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { setSelectedCityData } from '@tavreno/common/frame/state/common/commonActions';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { showErrorMessage, syncUserData, updateLastVersionAndSyncAppData } from '../shared/generalActions';
import { sellerSlices } from '../slices';
import { appDataEpics } from './appDataEpics';

const start = () => {
  const seen: FluxAction[] = [];
  const watch: AppEpic = (actions) =>
    actions.pipe(
      tap((action) => seen.push(action)),
      ignoreElements(),
    );
  const store = createBundleStore({ slices: sellerSlices, epics: [watch, ...appDataEpics] });
  /** What an action leads to. */
  const after = (action: FluxAction): FluxAction[] => {
    // The array is emptied in place because the watching epic holds on to this very one. The first
    // entry is the dispatched action itself, so it is cut off, and slice hands out a copy that the
    // next call can't empty.
    seen.length = 0;
    store.dispatch(action);
    return seen.slice(1);
  };
  return { ...store, after };
};

test('coming online checks the login, and asks anew for a home that has a city', () => {
  const { dispatch, after } = start();
  const typesAfter = (...change: Parameters<typeof netStatusChanged>) =>
    after(netStatusChanged(...change)).map(({ type }) => type);
  // No city is chosen yet, so there is no home to ask for and only the login is checked.
  expect(typesAfter('online')).toEqual(['VALIDATE_AUTH_TOKEN_INIT']);
  dispatch(setSelectedCityData({ uuid: 'pune' }));
  expect(typesAfter('offline')).toEqual([]);
  expect(typesAfter('online')).toEqual(['VALIDATE_AUTH_TOKEN_INIT', 'INIT_FETCH_HP_DATA']);
  // Then the home is being asked for already.
  expect(typesAfter('online', true)).toEqual(['VALIDATE_AUTH_TOKEN_INIT']);
});

test('a sync asks for all that is the seller’s, and leads to no other', () => {
  const { dispatch, after } = start();
  dispatch(storeUserRecord({ login_auth_token: 't1' }));
  const asked = after(updateLastVersionAndSyncAppData({ source: 'rootNavigation' }));
  const countOf = (name: string) => asked.filter(({ type }) => type === name).length;
  // One for each of buying, renting and PG. Exact counts also catch a sync that sets off another.
  expect([countOf('FETCH_LISTINGS'), countOf('FETCH_LEADS'), countOf('FETCH_LISTING_LOCALITIES')]).toEqual([
    3, 3, 3,
  ]);
  expect([countOf('FETCH_LISTINGS_COUNTS'), countOf('FETCH_NEW_PROJECT_LISTINGS')]).toEqual([1, 1]);
  const details = asked.find(({ type }) => type === 'FETCH_USER_DETAILS');
  // The caller said "rootNavigation", yet the details must be asked for as "sync". Called without
  // any payload, as below, syncUserData falls back to "rootNavigation".
  expect(details?.payload).toEqual({ loginAuthToken: 't1', source: 'sync' });
  expect(after(syncUserData()).at(-1)?.payload).toMatchObject({ source: 'rootNavigation' });
});

test('a failure is told in the best words that there are', () => {
  const { dispatch, after } = start();
  const toldOf = (response?: unknown, errorMessage?: string) =>
    after(showErrorMessage({ err: { response }, errorMessage }))[0]?.payload;
  const refusal = { apiErrors: { display_phrase: 'Too many photos' }, message: 'E_PHOTOS', error: 'e' };

  // The store starts without a connection, and then even the caller's own message gives way to the
  // one about being offline.
  expect(toldOf(refusal, 'No photo')).toMatchObject({
    message: expect.stringContaining('offline') as string,
  });
  dispatch(netStatusChanged('online'));
  expect(toldOf(refusal, 'No photo')).toMatchObject({ message: 'No photo' });
  expect(toldOf(refusal)).toMatchObject({ message: 'Too many photos' });
  expect(toldOf({ message: '', error: 'Not yours' })).toMatchObject({ message: 'Not yours' });
  // Neither a missing body nor a message that is an object holds words to show, so both end in the
  // general message.
  for (const body of [undefined, { message: { code: 7 } }])
    expect(toldOf(body)).toMatchObject({ message: expect.stringContaining('went wrong') as string });
});
