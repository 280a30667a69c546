/*
 * Drives sign-outs through the real store, with the network answered by a stub and the host's
 * module mocked. A helper logs a user in, leaves traces inside and outside the store, dispatches
 * the sign-out, runs the fake timers down and checks the request that was sent. The tests then
 * look at the callback, the store and the call to the host. The store is shared by all of them, so
 * each logs in a user of its own first.
 */
import { NativeModules } from 'react-native';
import { signOutUser } from '@tavreno/common/frame/state/common/userActions';
import { setIntroBoxStatus } from '@tavreno/common/ui/coachMarks/introBoxActions';
import { answerRequests } from '../../../../../tools/jest/network';
import { LandingDispatcher } from '../landing/LandingDispatcher';
import { store } from '../store';

beforeEach(() => {
  jest.useFakeTimers();
  // A failed call has a line of its own.
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

const toldHost = NativeModules.NewBridgeModule.loggedOut as jest.Mock;

const signOut = async (answer: { status?: number; body?: object }, hasUserLoggedOutFromNative: boolean) => {
  // One mock serves the whole file, so calls from earlier rows would otherwise add to the counts
  // checked below.
  toldHost.mockClear();
  const sent = answerRequests(() => answer);
  store.dispatch({ type: 'SET_USER_DATA', payload: { login_auth_token: 't1', name: 'Asha' } });
  store.dispatch(setIntroBoxStatus({ boxName: 'rent', id: 't1' }));
  LandingDispatcher.isRentpayCalled = true;
  // Reads the login when it is called, not afterwards: a returned false proves that the user had
  // already left the store when the callback ran.
  const callback = jest.fn(() => store.getState().common.user.isLoggedIn);
  store.dispatch(signOutUser({ hasUserLoggedOutFromNative, callback }));
  await jest.runAllTimersAsync();
  // Without a request the body falls back to '', which JSON.parse rejects, so a sign-out that
  // sends nothing fails here.
  expect(JSON.parse(sent[0]?.body ?? '')).toEqual({ login_auth_token: 't1', source: 'ios' });
  return callback;
};

test.each([
  ['the back end ends the login', { body: {} }, false],
  ['the back end doesn’t know it any more', { status: 401, body: { unauthorized: true } }, false],
  ['its status alone says that it doesn’t know it', { status: 401 }, false],
  ['the host has ended it', { body: {} }, true],
  ['the host has ended it, and the back end is away', { status: 500 }, true],
])('%s: nothing of the user is left', async (_case, answer, byHost) => {
  const callback = await signOut(answer, byHost);
  expect(callback).toHaveReturnedWith(false);
  expect(store.getState().introBox.introBoxEntries).toEqual([]);
  expect(LandingDispatcher.isRentpayCalled).toBe(false);
  // The host may have another user by now.
  expect(toldHost).toHaveBeenCalledTimes(byHost ? 0 : 1);
});

test('when the back end can’t be reached, the user stays', async () => {
  const callback = await signOut({ status: 500 }, false);
  expect(callback).not.toHaveBeenCalled();
  expect(toldHost).not.toHaveBeenCalled();
  expect(store.getState().common.user.isLoggedIn).toBe(true);
});

test('an answer about the last user leaves the next one alone', async () => {
  let answer = (_answer: object): void => {};
  // Keeps the answer back by storing its resolve function: the 401 about t1 is given only after t2
  // has logged in.
  answerRequests(() => new Promise((resolve) => (answer = resolve)));
  const callback = jest.fn();
  store.dispatch({ type: 'SET_USER_DATA', payload: { login_auth_token: 't1' } });
  store.dispatch(signOutUser({ hasUserLoggedOutFromNative: true, callback }));
  expect(callback).toHaveBeenCalled();
  store.dispatch({ type: 'SET_USER_DATA', payload: { login_auth_token: 't2' } });
  answer({ status: 401, body: { unauthorized: true } });
  await jest.runAllTimersAsync();
  expect(store.getState().common.user.isLoggedIn).toBe(true);
});
