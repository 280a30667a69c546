/*
 * Checks the support chat with a mocked SDK: how the delegate signs a person in, how long a chat
 * lives, and how a guest is led through the login. The mock collects each delegate in `delegates`,
 * and the tests then call them as the SDK would. Chats live in a module variable, so a reset
 * before each test clears what the last one left.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import { NuggetSDK } from '@tavreno/common/platform/NuggetSDK';
import type { NuggetAuthDelegate } from '@tavreno/common/platform/nuggetTypes';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { answerRequests, renderWith, settle, type Answer } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { getSupportChatInstance } from './getSupportChatInstance';
import { supportChatEpics } from './supportChatEpics';
import { useSupportChat } from './useSupportChat';

/**
 * Needs no slices: the store is here to run the epic that ends the chat on a reset.
 */
const { dispatch } = createBundleStore({ slices: {}, epics: supportChatEpics });

const PRIYA = { userUuid: 'priya', loginAuthToken: 'priya-token', displayName: 'Priya' };
const ARJUN = { userUuid: 'arjun', loginAuthToken: 'arjun-token', userEmail: 'arjun@example.com' };
const REFUSED = { accessToken: '', httpCode: 500 };
const admitted: Answer = { body: { data: { accessToken: { token: 'chat' } } } };

const delegates: NuggetAuthDelegate[] = [];
const openLink = jest.fn();

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  delegates.length = 0;
  openLink.mockClear();
  jest.spyOn(NuggetSDK, 'getInstance').mockImplementation(() => ({
    setAuthDelegate: (delegate) => void delegates.push(delegate),
    openLink,
  }));
  // Without this, the second test to ask for Priya's chat would get the old instance back, no
  // delegate would be registered, and `delegates[0]` would be undefined.
  dispatch({ type: RESET_REDUCER });
});

test.each<[string, Answer[], object, number]>([
  ['refused', [{ status: 401 }], REFUSED, 3],
  ['without a token', [{ body: { data: {} } }], REFUSED, 3],
  ['offline', [{ status: 0 }], REFUSED, 3],
  ['admitted at the second try', [{ status: 503 }, admitted], { accessToken: 'chat', httpCode: 200 }, 2],
])('who is %s', async (_how, answers, expected, requests) => {
  // The last answer repeats once the list runs out. With a 503 and then `admitted`, the first
  // request makes `sent.length` 1 and takes index 0, the second takes index 1. A list of one
  // answers all three tries.
  const sent = answerRequests(() => answers[Math.min(sent.length, answers.length) - 1] ?? {});
  getSupportChatInstance(PRIYA);
  expect(await delegates[0]?.getAuthInfo()).toEqual(expected);
  expect(sent).toHaveLength(requests);
  expect(JSON.parse(sent[0]?.body ?? '')).toMatchObject({
    uid: 'priya',
    email: expect.stringContaining('@'),
  });
  // An exact match, so a common header that slips in fails the test.
  expect(sent[0]?.headers).toEqual({
    'content-type': 'application/json',
    'tavreno-auth-token': 'priya-token',
  });
});

test('each user has a chat of their own, and a sign-out ends it', async () => {
  const sent = answerRequests(() => admitted);
  expect(getSupportChatInstance({ userUuid: 'guest' })).toBeUndefined();
  const first = getSupportChatInstance(PRIYA);
  expect(getSupportChatInstance(PRIYA)).toBe(first);
  expect(getSupportChatInstance(ARJUN)).not.toBe(first);
  dispatch({ type: RESET_REDUCER });
  expect(getSupportChatInstance(PRIYA)).not.toBe(first);

  // The SDK may still hold those of who has left.
  for (const gone of delegates.slice(0, 2)) expect(await gone.refreshAuthInfo()).toEqual(REFUSED);
  // Three delegates exist by now: Priya's, Arjun's and Priya's second. The first two are no longer
  // current, so they refuse before a request goes out.
  expect(sent).toHaveLength(0);
});

test('what the SDK holds tells nothing of the login', () => {
  getSupportChatInstance(PRIYA);
  // The user's details and the token live in the constructor's closure. Kept as a field, even a
  // `private` one, they would show up among these names.
  const [delegate = {}] = delegates;
  expect(Object.getOwnPropertyNames(delegate).sort()).toEqual(['getAuthInfo', 'refreshAuthInfo']);
});

const Page = () => {
  const { open, login } = useSupportChat();
  return (
    <>
      <Text onPress={open}>Talk</Text>
      {login}
    </>
  );
};

test('a payer gets to a person at once, a guest after the login', async () => {
  const store = await startPayRent({ epics: [] });
  renderWith(store, Page);
  await settle();
  fireEvent.press(screen.getByText('Talk'));
  expect(openLink).toHaveBeenCalledWith(expect.stringContaining('unified-support/conversation'));

  store.dispatch(unsetUserData());
  await settle();
  fireEvent.press(screen.getByText('Talk'));
  await settle();
  expect(screen.getByTestId('modal_container')).toBeOnTheScreen();
  // The one call is the payer's. The guest's press has only opened the login.
  expect(openLink).toHaveBeenCalledTimes(1);
});
