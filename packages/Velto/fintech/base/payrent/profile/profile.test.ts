/*
 * Checks what has to outlast trouble: a half-finished login across a restart, and loaded questions
 * when a later fetch fails. The first test plays the restart with two stores over the same
 * storage; the second sends different answers, one after another, to a single store.
 */
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { Storage } from '@tavreno/common/platform/storage';
import type { Answer } from 'test-kit';
import { startPayRent } from '../testKit/startPayRent';
import { faqEpics as epics } from './faqEpics';
import { PocProfileActions } from './PocProfileActions';
import { pocProfileReducer } from './pocProfileReducer';
import { VeltoFAQActions } from './VeltoFAQActions';

test('a login that was begun goes on after a restart, without its secrets', async () => {
  // Anything left in storage would be loaded into the first store.
  Storage.removeAll();
  // Each call builds a new store and loads what was saved, so the second call acts as the restart.
  // The save has to be awaited before it.
  const start = async () => {
    const store = createBundleStore({ slices: { pocProfileReducer }, epics: [] });
    await store.load();
    return store;
  };
  const { dispatch, save } = await start();
  dispatch(PocProfileActions.updateMobileNo('9000000001'));
  dispatch(PocProfileActions.updateStep(2));
  dispatch(PocProfileActions.updateOtp('123456'));
  dispatch(PocProfileActions.setLoginWithPassword(true));
  dispatch(PocProfileActions.updatePassword('secret'));
  await save();
  const after = await start();
  const login = () => after.getState().pocProfileReducer;
  expect(login()).toMatchObject({ pocLoginState: 2, mobileNo: '9000000001', otp: '', password: '' });

  // Editing comes first because it must keep the number, which the full clear then removes.
  after.dispatch(PocProfileActions.onEditPressed());
  expect(login()).toMatchObject({ pocLoginState: 1, mobileNo: '9000000001' });
  after.dispatch(PocProfileActions.clearPOCAuthState());
  expect(login().mobileNo).toBe('');
});

test('questions stay when newer ones can’t be had', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // The loop below assigns to this variable, and the function given as instead reads it anew at
  // each call.
  let answer: Answer | undefined;
  const { send, getState } = await startPayRent({ epics, instead: () => answer });
  const counts: number[] = [];
  // The first round ends with 4 questions. The empty data and the status 500 both fail, so the 4
  // stay. { 9: [] } is a success without questions, so the count falls to 0.
  for (answer of [undefined, { body: { data: {} } }, { status: 500 }, { body: { data: { 9: [] } } }]) {
    await send(VeltoFAQActions.fetchFendlowFaq());
    expect(getState().veltoFaq.loaders.pocFaqs).toBe(false);
    counts.push(getState().veltoFaq.pocFaqs.length);
  }
  expect(counts).toEqual([4, 4, 4, 0]);
});
