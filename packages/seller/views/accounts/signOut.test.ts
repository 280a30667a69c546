/*
 * Sends failed answers about the user through the seller's store and looks at three things: the
 * requests that go out, the login flag and the resets of the navigator. The first test wants one
 * sign-out for twenty failures. The second wants none where the token is another one or the status
 * is 403.
 */
import { answerRequests, settle } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { storeUserRecord, userDetailsSuccess } from '@tavreno/common/frame/state/common/userActions';
import { sellerStore } from '../store';

const resetRoot = jest.fn();
/**
 * The token tells which login the request was made with; `beforeEach` stores 't1' as the present
 * one.
 */
const failure = (login_auth_token: string, status = 401) => ({
  type: userDetailsSuccess.type,
  payload: { status, logout: true, login_auth_token },
  error: true,
});

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  resetRoot.mockClear();
  setNavigationRef('SELLER', { current: { resetRoot, getCurrentRoute: () => undefined } } as never);
  sellerStore.dispatch(storeUserRecord({ login_auth_token: 't1', name: 'Asha' }));
});

test('twenty requests that find an expired login end it once, and lead to the login', async () => {
  const sent = answerRequests(() => ({ status: 401, body: { unauthorized: true } }));
  // Sent in one go, before an answer can come, so the later failures meet a login that is already
  // ending.
  for (let count = 0; count < 20; count += 1) sellerStore.dispatch(failure('t1'));
  await settle();
  expect(sent.filter(({ url }) => url.includes('sign-out'))).toHaveLength(1);
  expect(sellerStore.getState().common.user.isLoggedIn).toBe(false);
  expect(resetRoot.mock.calls).toEqual([[expect.objectContaining({ routes: [{ name: 'ONBOARDING' }] })]]);
});

test.each([
  ['an earlier login', failure('t0')],
  ['something that is forbidden', failure('t1', 403)],
])('%s ends nobody’s login', async (_what, action) => {
  const sent = answerRequests(() => ({ body: {} }));
  sellerStore.dispatch(action);
  await settle();
  expect(sent).toEqual([]);
  expect(sellerStore.getState().common.user.isLoggedIn).toBe(true);
});
