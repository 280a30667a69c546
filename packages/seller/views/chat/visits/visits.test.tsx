/*
 * Runs the booking, answering and timing of visits against a real store with faked answers and a
 * fake chat SDK. Each test gives start a role and a function that answers chosen requests, draws a
 * page or the card, presses its buttons, and then compares the writes, chat messages and toasts.
 * The clock stands at 10:30 on a Friday, which decides which hours have begun. What an answer
 * function closes over is often changed midway, to play a server whose data moves between two
 * requests.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { filter, ignoreElements, tap } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { fakeChatSdk, renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import type { SellerState } from '../../shared/state/SellerState';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { fetchChatInboxData, type ChatInboxRow, type ChatRole } from '../chatActions';
import { chatEpics } from '../chatEpics';
import { CHAT_LIST, getChatList } from '../chatLists';
import { ChatService } from '../service/ChatService';
import { answerVisit, bookVisit } from './agreeOnVisit';
import { BookVisitScreen } from './BookVisitScreen';
import { BOOK_APPOINTMENT_SCREEN, BOOKING_STATUS } from './VISIT_CONSTANTS';
import { VisitCard } from './VisitCard';
import { VisitTimingsScreen } from './VisitTimingsScreen';

// A Friday.
const NOW = new Date(2027, 0, 1, 10, 30);
const TODAY = '2027-01-01';
const MONDAY = '2027-01-04';

let chat = fakeChatSdk();
// A new fake for each test, so that sendMessage starts with no recorded calls.
beforeEach(() => {
  jest.setSystemTime(NOW);
  chat = fakeChatSdk();
});
afterEach(async () => {
  // ChatService is shared by the tests of this module, so the login that start makes is ended
  // here, and settle lets that finish before the next test.
  void ChatService.disconnectAndlogoutUser();
  await settle();
});

/**
 * Undefined leaves a request to the test kit's own answers, so a test names only the requests it
 * cares about.
 */
type Instead = (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>;

const BOOKINGS = 'appointments/bookings';
/**
 * The master hours are read from appointments/time-slots, which doesn't contain this text, so a
 * test that replaces the slots leaves them alone.
 */
const SLOTS = 'appointments/slots';
const hours = (slots: object): Answer => ({ body: { data: { id: '8', slots } } });
/**
 * Pending, on Monday from 10 to 11, unless fields say otherwise. Monday lies after NOW, so the
 * visit doesn't expire by itself.
 */
const visit = (fields: object = {}): Answer => ({
  body: { data: { id: 7, status: 'pending', appointmentDate: MONDAY, timeSlotId: 3, ...fields } },
});
const NO_VISIT: Answer = { body: {} };

/** Somebody with a chat. */
const start = async (role: ChatRole, instead: Instead) => {
  const person = role === 'seller' ? 'farah-siddiqui' : 'priya-nair';
  const toasts: (string | undefined)[] = [];
  // Notes the messages and emits nothing. Without ignoreElements each toast action would go back
  // to the store and be noted again without end.
  const noteToasts: AppEpic<SellerState> = (actions) =>
    actions.pipe(
      filter(showNewToast.match),
      tap(({ payload }) => toasts.push(payload.message)),
      ignoreElements(),
    );
  const epics = [...chatEpics, noteToasts];
  const store = await startStore({ slices: sellerSlices, epics, person, instead });
  setStoreInstance(store);
  void ChatService.loginUser(store.getState().common.user.data);
  await settle();
  await store.send(fetchChatInboxData({ role }));
  const [dialog] = getChatList(store.getState(), CHAT_LIST.INBOX).items;
  if (!dialog) throw new Error('There is no chat');
  const isSellerFlow = role === 'seller';
  return {
    ...store,
    toasts,
    dialog,
    card: <VisitCard dialog={dialog} isPropertySold={false} isSellerFlow={isSellerFlow} />,
    // Reads are left out, so an empty list means that nothing was changed on the server.
    written: () =>
      store.sent
        .filter(({ url, method }) => url.includes('/appointments/') && method !== 'GET')
        .map(({ method, body }): unknown => [method, JSON.parse(body ?? '')]),
    // Reads the chat variable when called, and so the fake that belongs to the running test.
    messages: () => chat.sdk.sendMessage.mock.calls.map(([{ body }]) => body),
  };
};

const press = async (testID: string) => {
  fireEvent.press(screen.getByTestId(testID));
  await settle();
};

test('a seeker is offered the free hours that haven’t begun, and the seller hears of their choice', async () => {
  const started = await start('buyer', ({ url, method }) => {
    // Monday comes before today on purpose: the answer's order isn't that of the dates. Of today's
    // hours 2 and 3 have begun by 10:30, and only 10, at 5 PM, is left.
    if (url.includes(SLOTS)) return hours({ [MONDAY]: [4], [TODAY]: [2, 3, 10] });
    if (url.includes(BOOKINGS)) return method === 'GET' ? NO_VISIT : visit();
    return undefined;
  });
  const { dialog, written, messages } = started;
  const { navigation } = renderWith(started, BookVisitScreen, dialog);
  await settle();
  expect(screen.queryByTestId('visitHour_3')).toBeNull();
  expect(screen.getByRole('button', { name: '4 January 2027, free hours' })).toBeOnTheScreen();
  await press('visitHour_10');
  await press('confirmVisit');
  expect(written()).toEqual([
    [
      'POST',
      {
        appointmentDate: TODAY,
        timeSlotId: 10,
        pageUrl: 'buyer-appointment-booking',
        propertyAppointmentSlotId: '8',
        chatId: dialog.clientGroupId,
      },
    ],
  ]);
  expect(navigation.getCurrentRoute()?.name).toBe('before');
  // The seller hears of the visit through a chat message, sent once for the booking.
  expect(messages()).toEqual([BOOK_APPOINTMENT_SCREEN.SEND_MSG_ON_BOOKING]);

  await started.dispatch(bookVisit(dialog, { appointmentDate: MONDAY, timeSlotId: 4 }));
  // The faked GET still finds no visit, so this is a PUT only because of the POST before. It
  // carries just the new date and hour.
  expect(written()[1]).toEqual(['PUT', { appointmentDate: MONDAY, timeSlotId: 4 }]);
});

test('a visit that is booked late closes its own page, and none above it', async () => {
  // A promise runs its executor at once, so answer is already the resolver when the request is
  // made. Until it is called, the POST stays open.
  let answer = (): void => {};
  const booked = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const started = await start('buyer', ({ url, method }) => {
    if (url.includes(SLOTS)) return hours({ [MONDAY]: [4] });
    if (!url.includes(BOOKINGS)) return undefined;
    return method === 'GET' ? NO_VISIT : booked.then(() => visit());
  });
  const { navigation } = renderWith(started, BookVisitScreen, started.dialog);
  await settle();
  await press('visitHour_4');
  fireEvent.press(screen.getByTestId('confirmVisit'));
  // The booking is still unanswered here, so this page comes to lie above the one that waits for
  // it.
  act(() => navigation.dispatch(StackActions.push('before', { isAbove: true })));
  answer();
  await settle();
  const routes = navigation.getRootState()?.routes ?? [];
  expect(routes.map(({ name }) => name)).toEqual(['before', 'before']);
  // The parameter tells the pushed page from the one beneath, which has the same name: the booking
  // page went from between them.
  expect(routes[1]?.params).toEqual({ isAbove: true });
});

test('an hour that is gone leaves the page open, with the hours that are left', async () => {
  let left = [4, 5];
  const started = await start('buyer', ({ url, method }) => {
    if (url.includes(SLOTS)) return hours({ [MONDAY]: left });
    if (!url.includes(BOOKINGS)) return undefined;
    if (method === 'GET') return NO_VISIT;
    // The refusal also changes what the next read of the slots gives. Hour 4 can vanish from the
    // page only if the slots are read again.
    left = [5];
    return { status: 409, body: { error: { msg: 'This hour is gone' } } };
  });
  const { navigation } = renderWith(started, BookVisitScreen, started.dialog);
  await settle();
  await press('visitHour_4');
  await press('confirmVisit');
  expect(navigation.getCurrentRoute()?.name).toBe('shown');
  expect(started.toasts).toEqual(['This hour is gone']);
  expect(screen.queryByTestId('visitHour_4')).toBeNull();
  expect(screen.getByTestId('visitHour_5')).toBeOnTheScreen();
  expect(started.messages()).toEqual([]);
});

test('a seller answers the visit that they have seen, and none that was moved meanwhile', async () => {
  let now = visit();
  const started = await start('seller', ({ url, method }) => {
    if (url.includes(SLOTS)) return hours({});
    if (!url.includes(BOOKINGS)) return undefined;
    return method === 'GET' ? now : visit({ status: 'accepted', timeSlotId: 5 });
  });
  renderWith(started, started.card);
  await settle();
  // The card was drawn with hour 3; from now on the server tells of hour 5.
  now = visit({ timeSlotId: 5 });
  await press('acceptVisit');
  // The first press sends no answer, since the seller had seen another hour. It only brings the
  // card up to date.
  expect(started.written()).toEqual([]);
  expect(screen.getByTestId('visitTime')).toHaveTextContent(/12:00 – 1:00 PM$/);

  // Now the hour on the card and the one on the server agree, so the same button does accept.
  await press('acceptVisit');
  expect(started.written()).toEqual([
    ['PUT', { appointmentDate: MONDAY, status: BOOKING_STATUS.ACCEPTED, timeSlotId: 5 }],
  ]);
  expect(screen.getByText('You have agreed on a visit')).toBeOnTheScreen();
  expect(started.messages()).toEqual([BOOK_APPOINTMENT_SCREEN.SEND_MSG_ON_BOOKING_ACCEPTED]);
});

test.each<[string, Answer]>([
  ['fails', { status: 400 }],
  ['can’t be read', { body: { data: [null] } }],
])('a thread whose visit %s shows no other one, and answers none', async (_how, failure) => {
  // Empty while the first thread is drawn, so that its visit is answered well. Only requests that
  // name the thread set here later fail.
  let broken = '';
  const started = await start('seller', ({ url, method }) => {
    if (!url.includes(BOOKINGS) || method !== 'GET') return undefined;
    return broken && url.includes(encodeURIComponent(broken)) ? failure : visit();
  });
  // The good visit of this thread is asked for first, so that there is something that could
  // wrongly show up in the other one.
  renderWith(started, started.card).unmount();
  const other: ChatInboxRow = { ...started.dialog, _id: 'other', clientGroupId: 'other' };
  broken = 'other';
  renderWith(started, <VisitCard isSellerFlow dialog={other} isPropertySold={false} />);
  await settle();
  expect(screen.getByText('The visit didn’t load')).toBeOnTheScreen();
  // False, and no write: a visit that couldn't be read can't be accepted either, even when the
  // action is dispatched without the card.
  expect(await started.dispatch(answerVisit(other, BOOKING_STATUS.ACCEPTED))).toBe(false);
  expect(started.written()).toEqual([]);
});

test('hours that can’t be saved stay as they were entered', async () => {
  let status = 400;
  const started = await start('seller', ({ url, method }) => {
    if (!url.includes(SLOTS)) return undefined;
    // Reading gives no hours each time, so those still on the page after a failed save can only be
    // the ones entered.
    return method === 'GET' ? { body: { data: { slots: {} } } } : { status, body: { data: { id: 1 } } };
  });
  const { dialog } = started;
  const { navigation } = renderWith(started, VisitTimingsScreen, dialog);
  await settle();
  await press('sameHours');
  await press('day_WEEKDAYS');
  await press('hour_2');
  await press('hour_3');
  expect(screen.getByText('09:00 AM - 11:00 AM')).toBeOnTheScreen();
  await press('saveVisitTimings');
  expect(navigation.getCurrentRoute()?.name).toBe('shown');
  expect(started.toasts).toEqual(['Something went wrong']);

  const alert = jest.spyOn(Alert, 'alert');
  // All working days still have the same hours, so they can be parted without loss and nothing has
  // to be asked.
  await press('sameHours');
  expect(alert).not.toHaveBeenCalled();
  await press('day_WED');
  // Takes the hour from 9 to 10 off Wednesday alone, which leaves 10 to 11 and makes the week
  // impossible to group.
  await press('hour_2');
  await press('sameHours');
  expect(alert).toHaveBeenCalledWith('Begin anew?', expect.anything(), expect.anything());
  // Nobody has answered the alert, so the entries are as before.
  expect(screen.getByText('10:00 AM - 11:00 AM')).toBeOnTheScreen();

  status = 200;
  await press('saveVisitTimings');
  expect(navigation.getCurrentRoute()?.name).toBe('before');
  const [, sent] = started.written().at(-1) as [string, { slots: object; propertyId: string }];
  expect(sent.propertyId).toBe(dialog.propertyId);
  // The week is sent as dates. After Friday comes Monday, because the weekend has no hours and
  // days without any are left out.
  expect(Object.entries(sent.slots).slice(0, 2)).toEqual([
    [TODAY, [2, 3]],
    [MONDAY, [2, 3]],
  ]);
});
