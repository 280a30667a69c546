import { createAction } from '@reduxjs/toolkit';
import { Storage } from '../../platform/storage';
import { rehydrate } from '../start/rehydrate';
import {
  setLoginToken,
  storeUserRecord,
  unsetUserData,
  userDetailsSuccess,
  type UserRecord,
} from './common/userActions';
import { createBundleStore } from './createBundleStore';
import { createImmutableReducer } from './createImmutableReducer';
import { storageKeyOf } from './persistence';

const note = createAction<string>('NOTE');

const notes = () =>
  createImmutableReducer({ text: '', last: '' }, (on) => {
    on(note, (_state, text) => ({ text, last: text }));
  });

const asha = { login_auth_token: 'asha-token', uuid: 'u1' };
const ravi = { login_auth_token: 'ravi-token', uuid: 'u2' };

/** What the host writes when a person logs in or out on its own screens. */
const logInNatively = (data: UserRecord = {}): Promise<void> =>
  Storage.setItem(
    storageKeyOf('common'),
    JSON.stringify({ user: JSON.stringify({ data, isLoggedIn: Boolean(data.login_auth_token) }) }),
  );

const startApp = async (prefix = '') => {
  const store = createBundleStore({
    slices: {
      drafts: { reducer: notes(), stored: { key: `${prefix}drafts` }, onSignOut: 'clear' },
      forms: {
        reducer: notes(),
        stored: { key: `${prefix}forms` },
        onSignOut: ({ last }) => ({ text: '', last }),
      },
      tips: { reducer: notes(), stored: { key: `${prefix}tips` }, onSignOut: 'keep' },
    },
    epics: [],
  });
  await rehydrate(store);
  return store;
};

beforeEach(() => Storage.removeAll());

test.each([
  ['the same user finds it again', asha, asha, 'x'],
  ['another user finds nothing', asha, ravi, ''],
  ['nobody finds nothing', asha, undefined, ''],
  ['a guest finds it again', undefined, undefined, 'x'],
  ['it belongs to whoever logs in after a guest', undefined, ravi, 'x'],
])('after a restart %s', async (_what, first, next, found) => {
  await logInNatively(first);
  const before = await startApp();
  before.dispatch(note('x'));
  await before.save();

  await logInNatively(next);
  const after = await startApp();
  expect(after.getState()).toMatchObject({
    drafts: { text: found },
    forms: { text: found, last: 'x' },
    tips: { text: 'x' },
  });
  await after.save();
  expect(Storage.getItemSync('persist:drafts')).toContain(`\\"${found}\\"`);
  expect(Storage.getItemSync('recordOwners')).not.toMatch(/asha|ravi|u1|u2/);
});

const oldToken = setLoginToken({ login_auth_token: 'old' });

test.each([
  ['logs in', [storeUserRecord(asha)]],
  ['gets a new token', [oldToken, userDetailsSuccess({ response: { uuid: 'u1' } }), setLoginToken(asha)]],
  ['logs in at the second try', [oldToken, unsetUserData(), storeUserRecord(asha)]],
  ['logs in on the host’s screens', undefined],
])('what a guest stored, in other bundles too, is theirs who then %s', async (_how, actions) => {
  const [store, other] = [await startApp(), await startApp('other-')];
  for (const { dispatch, save } of [store, other]) {
    dispatch(note('x'));
    await save();
  }
  for (const action of actions ?? []) store.dispatch(action);
  await store.save();
  await logInNatively(asha);
  if (!actions) await startApp();

  await logInNatively(ravi);
  expect((await startApp('other-')).getState().drafts.text).toBe('');
  await logInNatively(asha);
  expect((await startApp()).getState().drafts.text).toBe('x');
});

test('what a guest stores after a sign-out stays', async () => {
  await logInNatively(asha);
  const store = await startApp();
  store.dispatch(note('hers'));
  for (const type of ['SIGN_OUT', 'UNSET_USER_DATA', 'RESET_REDUCER']) store.dispatch({ type });
  store.dispatch(note('x'));
  await store.save();
  expect((await startApp()).getState().drafts.text).toBe('x');
});

test('a record of an app that didn’t mark it yet stays', async () => {
  await logInNatively(asha);
  await Storage.setItem('persist:drafts', JSON.stringify({ text: '"x"', _persist: '{"version":-1}' }));
  expect((await startApp()).getState().drafts).toEqual(expect.objectContaining({ text: 'x', last: '' }));
});
