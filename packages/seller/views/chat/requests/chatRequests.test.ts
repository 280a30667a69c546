/*
 * Sends chat actions through a store with the seller's epics, without rendering anything, and
 * checks the lists, the requests and the navigation that follow. Each test begins with start,
 * which logs into a fake chat and waits for it, and hands back helpers that read the lists.
 * Incoming messages are played through the fake SDK, and navigation ends in a stub that only
 * records calls. The last test needs none of this and checks how a chat is named.
 */
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { fakeChatSdk, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { bulkHomesEpics } from '../../shared/bulkHomesEpics';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import {
  checkGroupExistence,
  fetchChatInboxData,
  handleChatNotification,
  updateDialogArchiveStatus,
} from '../chatActions';
import { chatEpics } from '../chatEpics';
import { chatHomeKey } from '../chatHomeKey';
import { CHAT_LIST, getChatList } from '../chatLists';
import { ChatService } from '../service/ChatService';
import { getClientGroupId } from '../text/chatGroups';

let chat = fakeChatSdk();
/**
 * One object for all tests, unlike the fake SDK, so its recorded calls have to be cleared before
 * each test. It has neither a root state nor a current route, as if no screen were open yet.
 */
const navigator = {
  dispatch: jest.fn(),
  navigate: jest.fn(),
  resetRoot: jest.fn(),
  getRootState: () => undefined,
  getCurrentRoute: () => undefined,
};
beforeEach(() => {
  chat = fakeChatSdk();
  jest.clearAllMocks();
  setNavigationRef('SELLER', { current: navigator } as never);
});
afterEach(async () => {
  void ChatService.disconnectAndlogoutUser();
  await settle();
});

/**
 * Logs in and settles before returning, so tests begin with the chat connected. The helpers list
 * and ids read the state at each call and can be compared before and after an action.
 */
const start = async (instead?: (request: SentRequest) => Answer | undefined) => {
  const epics = [...chatEpics, ...bulkHomesEpics];
  const store = await startStore({ slices: sellerSlices, epics, person: 'farah-siddiqui', instead });
  setStoreInstance(store);
  void ChatService.loginUser(store.getState().common.user.data);
  await settle();
  const list = (key: string) => getChatList(store.getState(), key);
  const ids = (key: string) => list(key).items.map(({ _id }) => _id);
  return { ...store, list, ids };
};

const role = 'seller';

test('a chat that is archived leaves its list, whose next page skips none and doubles none', async () => {
  const { send, list, ids } = await start();
  await send(fetchChatInboxData({ role }), fetchChatInboxData({ role, fetchArchiveChat: true }));
  // Taken before archiving, as the later counts are worked out from it. The first page holds 20 of
  // the 23 chats.
  const all = list(CHAT_LIST.INBOX).total ?? 0;
  const [first = '', second = ''] = ids(CHAT_LIST.INBOX);
  expect([ids(CHAT_LIST.INBOX).length, all]).toEqual([20, 23]);

  const archive = (dialogId: string, currentArchiveStatus = false) =>
    updateDialogArchiveStatus({ dialogId, currentArchiveStatus, role });
  await send(archive(first), archive(second));
  // The archive keeps the order the two had in the inbox. Were the latest arrival simply put on
  // top, the second would come first.
  expect(ids(CHAT_LIST.ARCHIVE).slice(0, 2)).toEqual([first, second]);
  // Two of the 20 loaded rows are gone, and the server has 21 left. Skipping a full 20 now would
  // miss two chats, so the next page has to start from the 18 still held.
  await send(fetchChatInboxData({ role, page: 2 }));
  // Counts distinct ids: 23 less the two archived makes 21.
  expect(new Set(ids(CHAT_LIST.INBOX)).size).toBe(all - 2);
  expect(list(CHAT_LIST.INBOX).state).toBe('complete');

  await send(archive(second, true));
  // The first chat is still archived, so the second is now the newest in the inbox and returns to
  // the top, not to the end.
  expect(ids(CHAT_LIST.INBOX)[0]).toBe(second);
  expect(ids(CHAT_LIST.ARCHIVE)).not.toContain(second);
});

test('a chat that can’t be archived stays where it is', async () => {
  // Archiving is a PUT, and any repeat of it fails as well, while the lists load as usual.
  const { send, ids, getState } = await start(({ method }) =>
    method === 'PUT' ? { status: 500 } : undefined,
  );
  await send(fetchChatInboxData({ role }));
  const before = ids(CHAT_LIST.INBOX);
  const callBackFunc = jest.fn();
  await send(
    updateDialogArchiveStatus({ dialogId: before[0] ?? '', currentArchiveStatus: false, role, callBackFunc }),
  );
  expect(ids(CHAT_LIST.INBOX)).toEqual(before);
  expect(callBackFunc).not.toHaveBeenCalled();
  expect(getState().common.loader.showing).toBe(false);
});

test('the chats can be read without their homes, and each home is known by its chat', async () => {
  // Read by the answering function at each request, so the homes can recover halfway through with
  // the same store.
  let isDown = true;
  const { send, list, getState } = await start(({ url }) =>
    isDown && url.includes('get_bulk') ? { status: 500 } : undefined,
  );
  await send(fetchChatInboxData({ role }));
  // All 20 rows are there although the homes failed, and the failure is kept apart from the list's
  // own state.
  expect([list(CHAT_LIST.INBOX).items.length, getState().chat.homes]).toEqual([20, 'error']);
  isDown = false;
  await send(fetchChatInboxData({ role }));
  const { propertiesData } = getState().chat;
  const homes = list(CHAT_LIST.INBOX).items.map((row) => propertiesData[chatHomeKey(row)]);
  expect(homes.every((home) => home?.coverImageUrl !== undefined)).toBe(true);
});

test('a message lifts its chat to the top, with one more unread', async () => {
  const { send, list } = await start();
  await send(fetchChatInboxData({ role }));
  // The fifth row, far enough down for its move to the top to show.
  const row = list(CHAT_LIST.INBOX).items[4];
  chat.receive({ dialogId: row?._id, body: 'Are you there?' });
  await settle();
  const { items } = list(CHAT_LIST.INBOX);
  // Still 20, so the row was moved and not added a second time.
  expect(items).toHaveLength(20);
  expect(items[0]).toMatchObject({
    _id: row?._id,
    message: 'Are you there?',
    unreadCount: (row?.unreadCount ?? 0) + 1,
  });
});

test.each([
  ['another seller’s home', { sellerId: 'another', buyerId: 'own' }, false],
  ['a greeting that nobody has answered', { isChatDisabled: true }, false],
  ['a greeting that somebody has just answered', { isChatDisabled: true, unreadCount: 1 }, true],
])('a message about %s joins the seller’s inbox: %j %s', async (_what, change, joins) => {
  const { unreadCount = 0, ...data } = change as { unreadCount?: number };
  // The seller's id is known only after start, but the answering function must be passed to it. It
  // reads this variable when a request comes, which is after it has been filled.
  let own = '';
  const { send, ids, getState } = await start(({ url }) => {
    // The case's own data is spread last, so another sellerId replaces the seller's own.
    const dialog = {
      _id: 'new',
      last_message: 'Hello',
      last_message_date_sent: Date.now() / 1000,
      unread_messages_count: unreadCount,
      data: { sellerId: own, ...data },
    };
    return url.includes('_id=new') ? { body: { items: [dialog] } } : undefined;
  });
  own = getState().common.user.data.profile_uuid ?? '';
  await send(fetchChatInboxData({ role }));
  // No loaded row has this id, so the dialog is asked for by it, and the answer above decides
  // whether it joins.
  chat.receive({ dialogId: 'new', body: 'Hello' });
  await settle();
  expect(ids(CHAT_LIST.INBOX).includes('new')).toBe(joins);
});

test('two quick presses on a chat button make one chat, with one first message', async () => {
  const { send, getState, ask, sent } = await start();
  const people = await ask<{ id: string }[]>('_control/people');
  const seeker = people.find(({ id }) => id === 'new-owner');
  const { data } = await ask<{ data: { profile_uuid: string } }>(`_control/people/${seeker?.id}/login`, {});
  const property = { propertyId: 4711, propertyType: 'rent' };
  const buyerId = data.profile_uuid;
  const sellerId = getState().common.user.data.profile_uuid ?? '';
  // Each press makes an action of its own with the same contents, as two real presses would.
  const press = () =>
    checkGroupExistence({
      clientGroupIds: [getClientGroupId({ buyerId, sellerId, ...property })],
      property,
      chatReplierData: { profile_uuid: buyerId, name: 'Somebody' },
      createSellerAndGroupOnFailure: true,
      autoGeneratedText: 'Hello',
    });
  // Both go out together, so the second comes while the first is still at work. One new dialog,
  // one greeting and one navigation must come of them.
  await send(press(), press());
  expect(sent.filter(({ method, url }) => method === 'POST' && url.endsWith('/chat/dialogs'))).toHaveLength(
    1,
  );
  expect(chat.sdk.sendMessage).toHaveBeenCalledTimes(1);
  expect(navigator.dispatch).toHaveBeenCalledTimes(1);
  expect(getState().common.loader.showing).toBe(false);
});

test('a push waits for the login and opens its chat', async () => {
  const { send, ids } = await start();
  await send(fetchChatInboxData({ role }));
  const dialogId = ids(CHAT_LIST.INBOX)[3] ?? '';
  // Logs out first, so the push arrives when nobody is in the chat and has to wait for a new
  // login.
  void ChatService.disconnectAndlogoutUser();
  await send(handleChatNotification({ dialogId }));
  // The whole stack is reset, and the last route is the one in front.
  const [{ routes }] = navigator.resetRoot.mock.calls[0] as [{ routes: { name: string; params: object }[] }];
  expect(routes.at(-1)).toMatchObject({
    name: 'CHAT_MESSAGING',
    params: { _id: dialogId, fromDeepLink: true },
  });
});

// An id that begins with the number counts as that number, so '10042abc' and 10042 lead to the
// same chat. The one that begins with a letter is kept whole.
test.each([
  ['10042abc', 'tavreno_b_s_rent_10042'],
  [10042, 'tavreno_b_s_rent_10042'],
  ['c8c17c65-40f6', 'tavreno_b_s_rent_c8c17c65-40f6'],
])('a chat about the home %j is called %j', (propertyId, expected) => {
  expect(getClientGroupId({ buyerId: 'b', sellerId: 's', propertyType: 'rent', propertyId })).toBe(expected);
});
