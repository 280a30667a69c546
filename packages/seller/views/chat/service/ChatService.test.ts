/*
 * Drives ChatService against a fake SDK and a store that answers requests from the test kit.
 * `chat.said` lists the SDK calls in the order they ran, so most tests compare that list or what
 * was sent to the server. The service keeps its turn queue, sign-out count and session token in
 * module variables that outlive a test, which is why signing out and settling belongs to every
 * test's end. Held promises freeze a step half way, to let a sign-out fall in between.
 */
import { clearSlices } from '@tavreno/common/frame/state/createBundleStore';
import { storeUserRecord, type UserRecord } from '@tavreno/common/frame/state/common/userActions';
import { fakeChatSdk, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { ChatSelectors } from '../chat';
import { chatEpics } from '../chatEpics';
import { ChatService } from './ChatService';

let chat = fakeChatSdk();
// Mocks and `said` start afresh, but `callChatSdk` remembers its set-up across tests. So 'init'
// shows up only in the list of the first test that calls the SDK.
beforeEach(() => {
  chat = fakeChatSdk();
});

// There is one chat, also for all tests.
afterEach(async () => {
  // Raises the sign-out count at once, so a login left unfinished by a test can't record itself in
  // the next one.
  void ChatService.disconnectAndlogoutUser();
  await settle();
});

interface Started {
  person?: string;
  /**
   * Returning undefined leaves the request to the usual answer.
   */
  instead?: (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>;
}

const start = async ({ person = 'farah-siddiqui', instead }: Started = {}) => {
  const store = await startStore({ slices: sellerSlices, epics: chatEpics, person, instead });
  // The service finds its store through this holder, so it has to be set before the first call to
  // ChatService.
  setStoreInstance(store);
  const profile = store.getState().common.user.data;
  return {
    ...store,
    profile,
    // A function, since it must read the state at the moment of asking; `profile` above is a
    // snapshot from the start.
    connection: () => ChatSelectors.getConnection(store.getState()),
    countOf: (part: string) => store.sent.filter(({ url }) => url.includes(part)).length,
  };
};

/** Answers once somebody lets it. */
const held = () => {
  // The promise runs its callback at once, so `release` is already the real one when `held`
  // returns.
  let release = (): void => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  return { release: () => release(), released };
};

test('a login connects its person, subscribes their phone, and counts what is unread', async () => {
  const { profile, getState, connection } = await start();
  await expect(ChatService.loginUser(profile)).resolves.toBe(true);
  await settle();
  const { data, unreadMessagesCount, existingGroupIds, subscriptionId } = getState().chat;
  expect([connection(), chat.said]).toEqual(['connected', ['init', 'startSessionWithToken', 'connect']]);
  expect(chat.sdk.connect).toHaveBeenCalledWith({ userId: data.userId, password: data.token });
  expect(unreadMessagesCount).toBeGreaterThan(5);
  expect(Object.keys(existingGroupIds).length).toBeGreaterThan(20);
  expect(subscriptionId).toBeTruthy();
});

test('who has never chatted is let in only when they want to', async () => {
  const { profile: newcomer, connection } = await start({ person: 'new-owner' });
  await ChatService.loginUser(newcomer);
  // `loginUser` skips creating users by default; `createLoginUser` turns that off.
  expect(connection()).toBe('failed');
  await expect(ChatService.createLoginUser(newcomer)).resolves.toBe(true);
  expect(connection()).toBe('connected');
});

test('a message whose session has died arrives once, and what fails twice has failed', async () => {
  const { profile } = await start();
  await ChatService.loginUser(profile);
  // Drops the calls of the login, so the list below holds the renewal alone.
  chat.said.length = 0;
  chat.sdk.sendMessage.mockRejectedValueOnce(new Error('The session does not exist'));
  await ChatService.sendMessage({ dialogId: 'd1', message: ' Hello ' });
  // The rejecting mock replaces the one that records, so the failed first send is missing here:
  // renewal first, then the repeat.
  expect(chat.said).toEqual(['startSessionWithToken', 'connect', 'sendMessage']);
  expect(chat.sdk.sendMessage).toHaveBeenLastCalledWith(expect.objectContaining({ body: 'Hello' }));

  chat.sdk.sendMessage.mockRejectedValue(new Error('You are not connected'));
  await expect(ChatService.sendMessage({ dialogId: 'd1', message: 'Hi' })).rejects.toThrow('not connected');
  // Two sends for "Hello", one failed and one repeated, and two for "Hi", both failed: 2 + 2 = 4.
  expect(chat.sdk.sendMessage).toHaveBeenCalledTimes(4);
});

test('what fails because its person has left isn’t sent in the name of who came next', async () => {
  const { release, released } = held();
  const other = { user: { id: 'other' }, user_token: { token: 'theirs' } };
  let hasLeft = false;
  const { profile, dispatch } = await start({
    // Once the flag is set, the same login request answers with another chat user.
    instead: ({ url }) => (hasLeft && url.includes('users/login') ? { body: { data: other } } : undefined),
  });
  await ChatService.loginUser(profile);
  chat.sdk.sendMessage.mockImplementationOnce(async () => {
    await released;
    throw new Error('The session does not exist');
  });
  // Reads the sender's user id before anything is awaited, so it is fixed ahead of the sign-out
  // below.
  const sending = ChatService.sendMessage({ dialogId: 'd1', message: 'Only mine' });
  hasLeft = true;
  dispatch({ type: 'RESET_REDUCER' });
  dispatch(storeUserRecord(profile));
  await Promise.all([ChatService.loginUser(profile), settle()]);
  release();
  // The late failure looks like a dead session, but `renewSession` finds another user id in the
  // store and rejects before any repeat.
  await expect(sending).rejects.toThrow('Somebody else');
  expect(chat.sdk.sendMessage).toHaveBeenCalledTimes(1);
});

test('calls that find the session dead at once share a new one', async () => {
  const { profile, countOf } = await start();
  await ChatService.loginUser(profile);
  const dead = new Error('The session does not exist');
  chat.sdk.sendMessage.mockRejectedValueOnce(dead);
  chat.sdk.joinDialog.mockRejectedValueOnce(dead);
  await Promise.all([
    ChatService.sendMessage({ dialogId: 'd1', message: 'Hi' }),
    ChatService.joinDialog('d1'),
  ]);
  // Whichever call fails second finds the renewal under way and awaits the same promise.
  expect(countOf('users/token')).toBe(1);
});

test('a sign-out during a login ends it, and whoever comes next stays', async () => {
  const { release, released } = held();
  const { profile, dispatch, getState, connection } = await start();
  chat.sdk.connect.mockImplementationOnce(async () => {
    await released;
    chat.said.push('connect');
  });
  const first = ChatService.loginUser(profile);
  await settle();
  dispatch({ type: 'RESET_REDUCER' });
  dispatch(storeUserRecord(profile));
  const second = ChatService.loginUser(profile);
  await settle();
  // The held connect still has its turn: neither the sign-out nor the second login may touch the
  // SDK yet.
  expect(chat.said).toEqual(['startSessionWithToken']);
  release();
  // The first began before the sign-out count rose, the second after it.
  await expect(Promise.all([first, second])).resolves.toEqual([false, true]);
  expect(chat.said).toEqual([
    'startSessionWithToken',
    'connect',
    'disconnect',
    'logout',
    'startSessionWithToken',
    'connect',
  ]);
  expect([connection(), getState().chat.data.login]).toEqual(['connected', profile.profile_uuid]);
});

test('a sign-out while the login fails doesn’t end the next one', async () => {
  const { release, released } = held();
  let isFirst = true;
  const { profile, dispatch, connection } = await start({
    instead: async ({ url }) => {
      if (!url.includes('users/login') || !isFirst) return undefined;
      isFirst = false;
      await released;
      return { status: 500 };
    },
  });
  const first = ChatService.loginUser(profile);
  // Lets the login's turn begin. Without this the sign-out would come first, and the login would
  // end before sending its request.
  await Promise.resolve();
  dispatch({ type: 'RESET_REDUCER' });
  release();
  await expect(first).resolves.toBe(false);
  dispatch(storeUserRecord(profile));
  void ChatService.loginUser(profile);
  await settle();
  expect(connection()).toBe('connected');
  // Nothing may follow the new connection, such as a late disconnect.
  expect(chat.said.slice(-2)).toEqual(['startSessionWithToken', 'connect']);
});

test('a sign-out ends the pushes with the old session, and logs out also when nothing else works', async () => {
  const { profile, dispatch, getState, sent } = await start();
  await ChatService.loginUser(profile);
  await settle();
  // Taken before the reset, which empties them in the store.
  const { data, subscriptionId } = getState().chat;
  chat.sdk.disconnect.mockRejectedValue(new Error('Offline'));
  dispatch({ type: 'RESET_REDUCER' });
  await settle();
  const end = sent.find(({ method }) => method === 'DELETE');
  expect(end?.url).toMatch(new RegExp(`subscriptions/${subscriptionId}$`));
  // The token comes from the service's own variable, as the store has forgotten it by now.
  expect(end?.headers['qb-token']).toBe(data.token);
  expect(chat.said.at(-1)).toBe('logout');
  expect(getState().chat.data).toEqual({});
});

test('who was logged out while the app didn’t run leaves no session to the next person', async () => {
  const { dispatch } = await start();
  dispatch(clearSlices(['chat']));
  await settle();
  // Nobody logged in during this run, yet the SDK is still told to end what it may hold.
  expect(chat.said).toEqual(['disconnect', 'logout']);
});

test('the chat shows people as their profiles do, and hears only of changes', async () => {
  const { profile, getState, sent } = await start();
  await ChatService.loginUser(profile);
  await settle();
  const changes = () =>
    sent.filter(({ method }) => method === 'PUT').map(({ body }) => JSON.parse(body ?? ''));
  expect(changes()).toEqual([]);
  const renamed: UserRecord = { ...profile, name: 'Farah S.' };
  await ChatService.createAndUpdateUser(renamed);
  await settle();
  // The unchanged picture stays out of the body.
  expect(changes()).toEqual([{ user: { login: profile.profile_uuid, full_name: 'Farah S.' } }]);
  expect(getState().chat.data.fullName).toBe('Farah S.');
});
