/*
 * Drives the coach-mark reducer, action and selector together through a store, then reads the
 * persisted text to see what was kept of a login.
 */
import { createBundleStore } from '../../frame/state/createBundleStore';
import { introBox } from './introBox';
import { setIntroBoxStatus } from './introBoxActions';
import { getIntroBoxStatus } from './introBoxSelectors';

const storedText = () =>
  jest
    .requireActual<typeof import('../../platform/storage')>('../../platform/storage')
    .Storage.getItem('persist:introBox');

test('each coach mark is shown once a login, and the token is never stored', async () => {
  const store = createBundleStore({ slices: { introBox }, epics: [] });
  await store.load();
  // Stores the answer as soon as it is a yes, so the same question for the same login gets a no
  // the next time.
  const mayShow = (boxName: string, token?: string): boolean => {
    const status = getIntroBoxStatus(store.getState(), boxName, token);
    if (status) store.dispatch(setIntroBoxStatus(status));
    return status !== undefined;
  };
  expect([mayShow('pay'), mayShow('pay', 'token-1'), mayShow('pay', 'token-1')]).toEqual([
    false,
    true,
    false,
  ]);
  expect([mayShow('cards', 'token-1'), mayShow('pay', 'token-2')]).toEqual([true, true]);
  // The second login started the list anew, so `cards` is gone and `pay` is its own.
  expect(store.getState().introBox.introBoxEntries).toEqual(['pay']);

  // Writes may still be pending, and the read below needs them done.
  await store.persistor.flush();
  const text = await storedText();
  expect(text).toContain('pay');
  expect(text).not.toContain('token-2');
});
