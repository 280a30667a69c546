import { createAction } from '@reduxjs/toolkit';
import { map, mergeMap, tap } from 'rxjs';
import { ofType } from 'redux-observable';
import { Storage } from '../../platform/storage';
import { introBox } from '../../ui/coachMarks/introBox';
import { setIntroBoxStatus } from '../../ui/coachMarks/introBoxActions';
import { DevMenuActions, devMenuSlice } from '../developer/devMenu';
import { setIsMainGammaServiceEnabled } from '../developer/toggles';
import { rehydrate } from '../start/rehydrate';
import { setSelectedCityData } from './common/commonActions';
import { createBundleStore } from './createBundleStore';
import { createImmutableReducer } from './createImmutableReducer';
import type { AppEpic } from './epics';

const add = createAction('ADD');
const see = createAction('SEE');

const counter = () =>
  createImmutableReducer({ count: 0, seen: false }, (on) => {
    on(add, (state) => ({ ...state, count: state.count + 1 }));
    on(see, (state) => ({ ...state, seen: true }));
  });

const noEpics: AppEpic[] = [];

test('a sign-out does to each slice what the table says', () => {
  const store = createBundleStore({
    slices: {
      gone: { reducer: counter(), onSignOut: 'clear' },
      kept: { reducer: counter(), onSignOut: 'keep' },
      partly: { reducer: counter(), onSignOut: (state) => ({ ...state, count: 0 }) },
    },
    epics: noEpics,
  });
  for (const type of ['ADD', 'SEE', 'RESET_REDUCER']) store.dispatch({ type });
  expect(store.getState()).toMatchObject({
    gone: { count: 0, seen: false },
    kept: { count: 1, seen: true },
    partly: { count: 0, seen: true },
  });
});

test('after an update of the app, what it stores differently starts afresh', async () => {
  const write = (name: string, fields: object) =>
    Storage.setItem(
      `persist:${name}`,
      JSON.stringify(
        Object.fromEntries(Object.entries(fields).map(([key, value]) => [key, JSON.stringify(value)])),
      ),
    );
  await write('root', { whole: { count: 5 }, rest: { count: 5 } });
  await write('alone', { count: 5, seen: true });
  const store = createBundleStore({
    slices: {
      whole: { reducer: counter(), onSignOut: 'keep' },
      rest: { reducer: counter(), onSignOut: 'keep' },
      alone: { reducer: counter(), stored: { key: 'alone', only: ['count'] }, onSignOut: 'keep' },
    },
    epics: noEpics,
    stored: { key: 'root', only: ['whole'] },
  });
  await store.load();
  expect(store.getState()).toMatchObject({
    whole: { count: 5, seen: false },
    rest: { count: 0, seen: false },
    alone: { count: 5, seen: false },
  });
});

test('a stored field of another form than the app reads starts afresh', async () => {
  const start = { list: ['a'], record: { a: 1 }, count: 1, chosen: null as object | null };
  const fields = { list: '{}', record: 'null', count: '[]', chosen: '{"id":2}' };
  await Storage.setItem('persist:forms', JSON.stringify(fields));
  const store = createBundleStore({
    slices: {
      forms: {
        reducer: createImmutableReducer(start, () => {}),
        stored: { key: 'forms' },
        onSignOut: 'keep',
      },
    },
    epics: noEpics,
  });
  await store.load();
  expect(store.getState().forms).toMatchObject({ ...start, chosen: { id: 2 } });
});

/** Two bundles with slices of one kind. The older one writes its records as it always has. */
const startApps = async () => {
  const create = (keyOf?: (key: string) => string) =>
    createBundleStore({ slices: { introBox, devMenu: devMenuSlice }, epics: noEpics, keyOf });
  const apps = [create(), create((key) => `seller:${key}`)] as const;
  for (const app of apps) await app.load();
  return apps;
};

test('two bundles keep coach marks and test switches apart, and a chosen city together', async () => {
  await Storage.removeAll();
  await Storage.setItem('persist:introBox', JSON.stringify({ introBoxEntries: '["old"]', authId: '"a"' }));
  await Storage.setItem('persist:devMenu', JSON.stringify({ showNetworkLogger: 'true' }));
  await setIsMainGammaServiceEnabled(true);
  const [suite, seller] = await startApps();
  expect(suite.getState()).toMatchObject({
    introBox: { introBoxEntries: ['old'] },
    devMenu: { showNetworkLogger: true },
  });
  expect(seller.getState()).toMatchObject({
    introBox: { introBoxEntries: [] },
    devMenu: { showNetworkLogger: false, mainGammaServiceEnabled: true },
  });

  suite.dispatch(setIntroBoxStatus({ boxName: 'rent', id: 'a' }));
  suite.dispatch(DevMenuActions.setDecryptPaymentApi(true));
  seller.dispatch(setIntroBoxStatus({ boxName: 'leads', id: 'a' }));
  seller.dispatch(setSelectedCityData({ uuid: 'pune' }));
  await Promise.all([suite.save(), seller.save()]);
  await rehydrate(suite);
  expect(suite.getState().common.city).toEqual({ uuid: 'pune' });

  const [suiteAgain, sellerAgain] = await startApps();
  expect(suiteAgain.getState()).toMatchObject({
    introBox: { introBoxEntries: ['old', 'rent'] },
    devMenu: { decryptPaymentsApi: true },
  });
  expect(sellerAgain.getState()).toMatchObject({
    introBox: { introBoxEntries: ['leads'] },
    devMenu: { decryptPaymentsApi: false },
  });
});

test('what waits for the loader may dispatch', () => {
  const store = createBundleStore({
    slices: { a: { reducer: counter(), onSignOut: 'keep' } },
    epics: noEpics,
  });
  store.dispatch({ type: 'SHOW_LOADER' });
  store.dispatch({ type: 'HIDE_LOADER', payload: { callback: () => store.dispatch({ type: 'ADD' }) } });
  expect(store.getState()).toMatchObject({ a: { count: 1 }, common: { loader: { showing: false } } });
});

test('an epic that throws goes on with the next action and leaves the others alone', () => {
  const answered: string[] = [];
  const fragile: AppEpic = (actions) =>
    actions.pipe(
      ofType('ASK'),
      map(({ payload }) => {
        if (payload === 'bad') throw new Error('unexpected');
        return { type: 'ADD' };
      }),
    );
  const steady: AppEpic = (actions) =>
    actions.pipe(
      ofType('ASK'),
      tap(({ payload }) => answered.push(String(payload))),
      mergeMap(() => []),
    );
  const store = createBundleStore({
    slices: { a: { reducer: counter(), onSignOut: 'keep' } },
    epics: [fragile, steady],
  });
  for (const payload of ['bad', 'good']) store.dispatch({ type: 'ASK', payload });
  expect(store.getState().a.count).toBe(1);
  expect(answered).toEqual(['bad', 'good']);
});
