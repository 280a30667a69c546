/*
 * Renders the inbox and archive screens on a store made of the seller's slices and epics, with a
 * fake chat SDK and answers from the test kit. Each test opens a screen, lets the pending work
 * settle, and then checks what is on the screen, what was sent or where it navigated. Single
 * requests can be given another answer through a function, which is how failures and ineligibility
 * are played. The SDK is made anew before each test, and the chat is logged out after it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { fakeChatSdk, renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { bulkHomesEpics } from '../../shared/bulkHomesEpics';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { chatEpics } from '../chatEpics';
import { ChatService } from '../service/ChatService';
import { ArchivedChatInboxScreen } from './ArchivedChatInboxScreen';
import { ChatInboxScreen } from './ChatInboxScreen';

let chat = fakeChatSdk();
beforeEach(() => {
  chat = fakeChatSdk();
});
// The logout comes before settling, so that what it sets off ends within this test and not in the
// next one.
afterEach(async () => {
  setNavigationRef('SELLER', { current: null });
  void ChatService.disconnectAndlogoutUser();
  await settle();
});

interface Opened {
  person?: string;
  Page?: typeof ChatInboxScreen;
  params?: object;
  /**
   * Returning undefined leaves a request to the test kit's usual answer.
   */
  instead?: (request: SentRequest) => Answer | undefined;
}

const open = async ({ person = 'farah-siddiqui', Page = ChatInboxScreen, params, instead }: Opened = {}) => {
  const epics = [...chatEpics, ...bulkHomesEpics];
  const store = await startStore({ slices: sellerSlices, epics, person, instead });
  // Set before rendering, so that whatever the screen sets off already finds this test's store.
  setStoreInstance(store);
  const page = renderWith(store, Page, params);
  await settle();
  return { ...store, ...page };
};

const rows = () => screen.queryAllByTestId('chatRow');

test('whoever isn’t in the chat gets there, and when nobody can, trying again helps', async () => {
  // Rejects the first connection only, so the press on "Try again" meets a chat that works.
  chat.sdk.connect.mockRejectedValueOnce(new Error('The chat takes nobody in'));
  await open();
  expect(screen.getByText('The chat can’t be reached')).toBeTruthy();
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(rows().length).toBeGreaterThan(5);
});

test('without their homes the chats can be read and opened', async () => {
  const { opened, navigation } = await open({
    instead: ({ url }) => (url.includes('get_bulk') ? { status: 500 } : undefined),
  });
  setNavigationRef('SELLER', { current: navigation } as never);
  const [first] = rows();
  if (!first) throw new Error('There are no chats');
  fireEvent.press(first);
  expect(opened.at(-1)).toMatchObject({
    name: 'CHAT_MESSAGING',
    params: { fromChatInbox: true, chatIndex: 0 },
  });
});

test('a chat whose session dies while it loads is asked for once more, and no oftener', async () => {
  const { sent } = await open({
    // The inbox sorts by this field, so its name in the address picks out the list requests. Each
    // of them gets a 401, also the one with the renewed session: first try plus one repeat makes
    // two.
    instead: ({ url }) => (url.includes('last_message_date_sent') ? { status: 401 } : undefined),
  });
  expect(sent.filter(({ url }) => url.includes('last_message_date_sent'))).toHaveLength(2);
  expect(screen.getByText('Your chats didn’t load')).toBeTruthy();
});

test.each([
  ['a seller', 'seller', 'No Seller chats are archived.'],
  ['a seeker', 'buyer', 'No chats are archived'],
])('%s without archived chats is told so', async (_who, role, text) => {
  await open({ person: 'new-owner', Page: ArchivedChatInboxScreen, params: { role } });
  expect(screen.getByText(text)).toBeTruthy();
});

// After the person come how often the offer was seen, the eligibility answer and whether the offer
// appears. An empty object leaves eligibility to the test kit.
test.each([
  ['one who doesn’t pay', 'ananya-khan', 0, {}, true],
  ['one who has seen the offer four times', 'ananya-khan', 4, {}, false],
  ['one who isn’t eligible', 'ananya-khan', 0, { body: { eligible: false } }, false],
  ['one who pays', 'farah-siddiqui', 0, {}, false],
])('five unread chats bring a free lead: %s', async (_who, person, seen, eligibility: Answer, isOffered) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: [...chatEpics, ...bulkHomesEpics],
    person,
    instead: ({ url }) => (url.includes('eligibility') && 'body' in eligibility ? eligibility : undefined),
  });
  setStoreInstance(store);
  // Brings the count to where earlier offers would have left it, before the screen mounts and
  // reads it.
  for (let time = 0; time < seen; time += 1) store.dispatch({ type: 'FREE_LEADS_MODAL_COUNT_INCREMENT' });
  renderWith(store, ChatInboxScreen);
  await settle();
  expect(screen.queryAllByTestId('waitingChat')).toHaveLength(isOffered ? 5 : 0);
  // Only an offer that appears is counted: 0 becomes 1, while 4 stays 4.
  expect(store.getState().chatExtras.freeLeadModalCount).toBe(isOffered ? seen + 1 : seen);
});
