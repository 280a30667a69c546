/*
 * Drives ChatThreadScreen with a store, the chat's epics and a fake chat SDK, and checks what is
 * shown and what is sent. A typical test fills the SDK through keepHistory, calls open to log in,
 * load the inbox and mount its first dialog, then acts through press, write or chooseInMenu.
 * keepHistory has to come before open, because the thread reads its first page while open settles.
 */
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert, NativeModules } from 'react-native';
import { filter, ignoreElements, tap } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { ChatMessage } from '@tavreno/common/platform/chatTypes';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { fakeChatSdk, renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { bulkHomesEpics } from '../../shared/bulkHomesEpics';
import { askForPhotos } from '../../shared/photos/askForPhotos';
import type { SellerState } from '../../shared/state/SellerState';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { fetchChatInboxData, setChatUserLoginStatus, type ChatInboxRow, type ChatRole } from '../chatActions';
import { chatEpics } from '../chatEpics';
import { CHAT_LIST, getChatList } from '../chatLists';
import { ChatService } from '../service/ChatService';
import { showMessage } from '../text/parseDialogMessages';
import { ChatThreadScreen } from './ChatThreadScreen';
import { rowsOf } from './ThreadMessages';

// Nothing is laid out under Jest, so there is no real position to measure; a fixed one is answered
// instead.
jest.mock('@tavreno/common/ui/coachMarks/measure', () => ({
  measure: () => Promise.resolve({ x: 300, y: 40, width: 20, height: 20 }),
}));

// The picker needs a phone, so a test that wants a photo sets the answer itself.
jest.mock('../../shared/photos/askForPhotos', () => ({ askForPhotos: jest.fn() }));

/**
 * The default sender in written. A message of the user's own needs the id that open returns as
 * own.
 */
const OTHER = 'somebody';
const MINUTE = 60_000;

let chat = fakeChatSdk();
beforeEach(() => {
  // A new SDK for each test, so that neither calls nor prepared answers carry over.
  chat = fakeChatSdk();
  // The calls are counted in the test of the notifications, so each test has to start with none.
  jest.spyOn(Alert, 'alert').mockReset();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(async () => {
  // ChatService is one object for all tests here, so the login made by open is ended before the
  // next one begins.
  void ChatService.disconnectAndlogoutUser();
  await settle();
});

/**
 * The number gives the order: each message is 100 ms later than the one before, counted from a
 * minute ago. Number 1 lies 59.9 seconds back, number 72 lies 52.8; from 601 on they would lie in
 * the future.
 */
const written = (number: number, fields: Partial<ChatMessage> = {}): ChatMessage => ({
  id: `m${number}`,
  dialogId: '',
  senderId: OTHER,
  body: `Words ${number}`,
  dateSent: Date.now() - MINUTE + number * 100,
  deliveredIds: [OTHER],
  readIds: [OTHER],
  ...fields,
});
/**
 * Oldest first, the opposite of how the thread shows them.
 */
const writtenUpTo = (most: number): ChatMessage[] =>
  Array.from({ length: most }, (_, index) => written(index + 1));

/** What the chat has of the thread. */
const keepHistory = (history: readonly ChatMessage[]): void => {
  // Pages are cut from the newest, with the array read again at each call. Messages that a test
  // pushes later are therefore found too, and they shift the pages: after one more, what was at
  // skip 0 is at skip 1.
  chat.sdk.getDialogMessages.mockImplementation(async ({ skip, limit }) => ({
    messages: history.toReversed().slice(skip, skip + limit),
    limit,
  }));
};

interface Opening {
  person?: string;
  role?: ChatRole;
  /** How the dialog stands. */
  dialog?: Partial<ChatInboxRow>;
  /**
   * May answer a request itself; the tests return undefined for those they leave alone.
   */
  instead?: (request: SentRequest) => Answer | undefined;
}

/**
 * The steps build on each other: the login settles before the inbox is fetched, and the inbox
 * gives the row to open. The fields in dialog are laid over that row for the screen alone; the
 * store keeps it as fetched.
 */
const open = async ({ person = 'farah-siddiqui', role = 'seller', dialog, instead }: Opening = {}) => {
  const toasts: (string | undefined)[] = [];
  // Notes the toasts and emits nothing. Without ignoreElements the epic would dispatch each toast
  // again and hear it again, without end.
  const noteToasts: AppEpic<SellerState> = (actions) =>
    actions.pipe(
      filter(showNewToast.match),
      tap(({ payload }) => toasts.push(payload.message)),
      ignoreElements(),
    );
  const epics = [...chatEpics, ...bulkHomesEpics, noteToasts];
  const store = await startStore({ slices: sellerSlices, epics, person, instead });
  setStoreInstance(store);
  void ChatService.createLoginUser(store.getState().common.user.data);
  await settle();
  await store.send(fetchChatInboxData({ role }));
  const rows = getChatList(store.getState(), CHAT_LIST.INBOX).items;
  const row = { ...rows[0], ...dialog } as ChatInboxRow;
  const shown = renderWith(store, ChatThreadScreen, row);
  await settle();
  return { ...store, ...shown, row, toasts, own: store.getState().chat.data.userId ?? '' };
};

/**
 * Waits for what the press has set off, so that the next check sees its outcome.
 */
const press = async (thing: Parameters<typeof fireEvent.press>[0]): Promise<void> => {
  fireEvent.press(thing);
  await settle();
};
const write = async (text: string): Promise<void> => {
  fireEvent.changeText(screen.getByTestId('chatMessage'), text);
  await press(screen.getByTestId('sendMessage'));
};
const chooseInMenu = async (label: string): Promise<void> => {
  await press(screen.getByTestId('chat-window-header-menu'));
  await press(screen.getByText(label));
};
/**
 * Histories are kept oldest first and the thread newest first, so one is turned round to compare
 * them.
 */
const idsOf = (messages: readonly ChatMessage[]): string[] => messages.toReversed().map(({ id }) => id);
/**
 * Reads the data of the list, not what is drawn, since a FlatList draws only a part of a long one.
 */
const shownIds = (): string[] =>
  (screen.getByTestId('thread').props.data as { message: ChatMessage }[]).map(({ message }) => message.id);

test('what was written while nobody listened stands in the open thread, once and in order', async () => {
  const history = writtenUpTo(2);
  keepHistory(history);
  const { dispatch, row } = await open();
  // m3 to m40 join the history after the thread has read only m1 and m2.
  history.push(...writtenUpTo(40).slice(2));
  const last = { ...history.at(-1), dialogId: row._id };
  await act(async () => {
    // It is heard before the others are read.
    chat.receive(last);
    // Heard twice and then found in the history as well: three arrivals of m40 have to leave one
    // row.
    chat.receive(last);
    dispatch(setChatUserLoginStatus());
  });
  await settle();
  expect(shownIds()).toEqual(idsOf(history));
});

test('older messages join above, and none is skipped though new ones have come', async () => {
  const history = writtenUpTo(70);
  keepHistory(history);
  const { own, row } = await open();
  const fresh = written(71, { senderId: own, dialogId: row._id });
  history.push(fresh);
  act(() => {
    chat.receive(fresh);
    // It belongs to another dialog, so it isn't put into the history and mustn't show up here.
    chat.receive(written(72, { dialogId: 'another' }));
  });
  // m71 has shifted the pages by one, so a page can bring a message that is there already. A round
  // after the last page does no harm, as the list asks for more only when the state is idle.
  for (let page = 0; page < 3; page += 1) {
    fireEvent(screen.getByTestId('thread'), 'endReached');
    await settle();
  }
  expect(shownIds()).toEqual(idsOf(history));
  // Of the two that were heard, one is the user's own and the other is for another dialog, so
  // neither is to be marked.
  expect(chat.sdk.markMessageRead).not.toHaveBeenCalled();
});

test.each([
  ['didn’t load', new Error('Too busy'), false],
  ['has been read', undefined, true],
])('a chat that %s: %s %s', async (_what, failure, isSeen) => {
  // Fails at every read, not just the first, so the thread has read nothing by the time it is
  // left.
  if (failure) chat.sdk.getDialogMessages.mockRejectedValue(failure);
  else keepHistory([written(1)]);
  const { getState, row, unmount } = await open();
  // With a count of 0 from the start, the check at the end would prove nothing.
  expect(row.unreadCount).toBeGreaterThan(0);
  unmount();
  expect(getChatList(getState(), CHAT_LIST.INBOX).items[0]?.unreadCount === 0).toBe(isSeen);
});

test('each day has one title, with its oldest message', () => {
  // The first two share a day, so the title goes to the second, the older one. A dateSent of 0
  // lies in 1970 and so can't be today.
  const messages = [written(3), written(2), written(1, { dateSent: 0 })];
  expect(rowsOf(messages.map((message) => showMessage(message).message)).map(({ title }) => title)).toEqual([
    undefined,
    'Today',
    'Thur, 1 Jan',
  ]);
});

test('a number goes out hidden; what couldn’t be sent stays, and goes out at the next try', async () => {
  const { toasts, row } = await open();
  // Only the first try fails; the second press gets the fake's usual answer.
  chat.sdk.sendMessage.mockRejectedValueOnce(new Error('Too busy'));
  await write('Call 98765 43210');
  // The order is part of the check: the words are masked before the sending is tried.
  expect(toasts).toEqual(['Suspicious information detected', 'Failed to send message']);
  // The field keeps what was typed, not the masked form, and the next try masks it again.
  expect(screen.getByTestId('chatMessage').props.value).toBe('Call 98765 43210');

  await press(screen.getByTestId('sendMessage'));
  expect(chat.sdk.sendMessage).toHaveBeenLastCalledWith(
    expect.objectContaining({ dialogId: row._id, body: 'Call ***** *****' }),
  );
  expect(screen.getByTestId('chatMessage').props.value).toBe('');
});

test('what is typed reaches the dialog that is open, also when another one takes its place', async () => {
  const { navigation, row } = await open();
  fireEvent.changeText(screen.getByTestId('chatMessage'), 'For the first one');
  const other = { ...row, _id: 'another', name: 'Somebody else' };
  // Changes the params of the mounted screen instead of opening another. The key in
  // ChatThreadScreen then mounts a new ChatThread, which is why the field is empty.
  act(() => navigation.dispatch(CommonActions.setParams(other)));
  await settle();
  expect(screen.getByTestId('chatMessage').props.value).toBe('');
  await write('For the other one');
  expect(chat.sdk.sendMessage.mock.calls.map(([{ dialogId, body }]) => [dialogId, body])).toEqual([
    ['another', 'For the other one'],
  ]);
});

test('a sticker is sent as one, and words that name it stay words', async () => {
  await open();
  await press(screen.getByTestId('greetingSticker'));
  await write('sticker_hi');
  // What tells them apart is properties: the typed word arrives without any, so it can't be taken
  // for a sticker.
  expect(chat.sdk.sendMessage.mock.calls.map(([{ body, properties }]) => [body, properties])).toEqual([
    ['Sticker', { stickerId: 'sticker_hi' }],
    ['sticker_hi', undefined],
  ]);
});

test('a photo is sent once it was looked at, and stays there until it has gone out', async () => {
  const { toasts } = await open();
  // Both sides of the limit are tried: one byte more gives a toast and no viewer, exactly this
  // much opens it.
  const most = 10 * 1024 * 1024;
  const choose = async (size: number): Promise<void> => {
    const photo = { uri: 'file:///balcony.jpg', name: 'balcony.jpg', type: 'image/jpeg', size };
    jest.mocked(askForPhotos).mockResolvedValue([photo]);
    await press(screen.getByTestId('addPhoto'));
  };
  await choose(most + 1);
  expect(screen.queryByTestId('sendPhoto')).toBeNull();
  await choose(most);
  // The upload fails here, not the sending, so the first press mustn't send a message. The second
  // needs no new choice, and only its message is found at the end.
  chat.sdk.upload.mockRejectedValueOnce(new Error('Too busy'));
  await press(screen.getByTestId('sendPhoto'));
  expect(toasts).toEqual([expect.stringContaining('larger than 10 MB'), 'Failed to send message']);
  await press(screen.getByTestId('sendPhoto'));
  expect(chat.sdk.sendMessage.mock.calls.map(([{ attachments }]) => attachments)).toEqual([
    [{ id: 'u1', type: 'image' }],
  ]);
});

test('what another phone has garbled doesn’t take the thread with it', async () => {
  // It has an id, so it stays in the thread as m1 in spite of its wrong types, while the null
  // beside it is dropped.
  const garbled = { id: 'm1', body: { text: 1 }, attachments: null, properties: null, dateSent: 'soon' };
  keepHistory([null, garbled, written(2)] as ChatMessage[]);
  const { row } = await open();
  // Heard live with hardly anything in it: it mustn't throw, and it isn't shown either.
  act(() => void chat.receive({ id: 'm3', dialogId: row._id, deliveredIds: null as never }));
  expect(shownIds()).toEqual(['m2', 'm1']);
});

test('a home that can’t be asked for isn’t waited for', async () => {
  await open({ dialog: { propertyId: '', propertyType: '' } });
  expect(screen.getByText('This home isn’t listed any more')).toBeTruthy();
});

test('a chat that can’t be archived, and a home that can’t be marked, stay as they were', async () => {
  keepHistory([written(1)]);
  let isDown = true;
  // isDown is looked up at each request, so turning it off later lets the same screen succeed.
  // Only changes fail; what is read by other methods still arrives.
  await open({ instead: ({ method }) => (isDown && method === 'PUT' ? { status: 500 } : undefined) });
  await chooseInMenu('Archive Chat');
  await chooseInMenu('Mark as “Sold Out”');
  // This button belongs to the sold notice, so its absence shows that the home doesn't count as
  // sold.
  expect(screen.queryByTestId('markAvailable')).toBeNull();

  isDown = false;
  // The same label has to be found again, which proves that the failed try left the chat
  // unarchived.
  await chooseInMenu('Archive Chat');
  await chooseInMenu('Mark as “Sold Out”');
  await press(screen.getByTestId('markAvailable'));
  expect(screen.queryByTestId('markAvailable')).toBeNull();
  // A check as well: the label is there only if the chat has been archived.
  await chooseInMenu('Unarchive Chat');
});

test('whoever looks for a home decides whether a greeting becomes a chat', async () => {
  keepHistory([written(1)]);
  // With isChatDisabled the buyer gets the two choices of ReplyPrompt, and no sticker to send
  // back.
  const { sent } = await open({ person: 'priya-nair', role: 'buyer', dialog: { isChatDisabled: true } });
  expect(screen.queryByTestId('greetingSticker')).toBeNull();
  await press(screen.getByText('Not Now'));
  // Putting the chat off changes the label of the first choice, and replying is still possible.
  expect(screen.getByText('Unarchive Chat')).toBeTruthy();
  await press(screen.getByText('Reply'));
  expect(screen.queryByText('Reply')).toBeNull();
  // Both changes are compared whole and in order, so a reply that also touched isBuyerArchived
  // would fail here.
  const changes = sent.filter(({ method }) => method === 'PUT').map(({ body }) => JSON.parse(body ?? ''));
  expect(changes).toEqual([
    { data: { class_name: 'TavrenoGroup', isBuyerArchived: true } },
    { data: { class_name: 'TavrenoGroup', isChatDisabled: false } },
  ]);
});

test('the chat’s notifications are asked for once a start, and not for ever', async () => {
  const { NewBridgeModule } = NativeModules;
  // On for the app but off for the channel: the case in which the alert is about the chat alone
  // and the channel's settings are opened.
  NewBridgeModule.checkIsNotificationEnabled.mockImplementation((answer: (is: boolean) => void) =>
    answer(true),
  );
  NewBridgeModule.checkIsNotifChannelEnabled.mockImplementation(
    (_id: string, answer: (is: boolean) => void) => answer(false),
  );
  keepHistory(writtenUpTo(70));
  const { getState } = await open();
  // Reading older messages changes the thread once more, which mustn't bring a second alert.
  fireEvent(screen.getByTestId('thread'), 'endReached');
  await settle();
  expect(Alert.alert).toHaveBeenCalledTimes(1);
  const [title, , buttons] = jest.mocked(Alert.alert).mock.calls[0] ?? [];
  expect(title).toBe('Turn on notifications only for tavreno chat messages!');
  expect(getState().chatExtras.notifPopupDisplayCount).toBe(1);
  // Pressed through the arguments of the call, since no alert is there to be touched.
  buttons?.find(({ text }) => text === 'Allow')?.onPress?.();
  expect(NewBridgeModule.openChannelSettings).toHaveBeenCalledWith(expect.any(String));
  // Back from 1, because Allow resets the count.
  expect(getState().chatExtras.notifPopupDisplayCount).toBe(0);
});
