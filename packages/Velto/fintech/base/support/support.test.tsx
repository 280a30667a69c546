/*
 * Runs the support pages against a test store with canned answers: the support tab, the
 * maintenance tabs, the letter form, the list of payments, the status words and the bot.
 * `paymentOf` builds a payment as the server would send it, and `recordOf` turns it into the
 * record that the app works with. Where a test passes `instead`, that function sees the requests
 * first, and undefined leaves one to the usual answers of the kit. Several tests change a variable
 * that `instead` reads, so the same request can fail first and succeed later.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { isPocApp } from '@tavreno/common/platform/buildConfig';
import { renderWith, settle, type Answer, type SentRequest } from 'test-kit';
import { faqEpics } from '../payrent/profile/faqEpics';
import { supportEpics } from '../payrent/support/supportEpics';
import { startPayRent } from '../payrent/testKit/startPayRent';
import { transactionEpics } from '../transactions/transactionEpics';
import { readTransactions } from '../transactions/transactionRecord';
import { HelpChatScreen } from './chat/HelpChatScreen';
import { SupportForm } from './forms/SupportForm';
import { HelpTransactionListScreen } from './help/HelpTransactionListScreen';
import { statusLineOf } from './help/statusLine';
import { PocTabNavigator } from './maintenance/PocTabNavigator';
import { PocSupportTab } from './PocSupportTab';

// Only `isPocApp` is replaced, so a test can choose between the two apps. The rest of the config
// stays real.
jest.mock('@tavreno/common/platform/buildConfig', () => ({
  ...jest.requireActual<object>('@tavreno/common/platform/buildConfig'),
  isPocApp: jest.fn(() => false),
}));

const epics = [...faqEpics, ...supportEpics, ...transactionEpics];

const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};

/** `lastStep` is how the money of a payment stands. */
const paymentOf = (id: number, lastStep?: object, order: object = {}) => ({
  order: { id, orderId: id, orderType: 'TAVRENO_RENT', totalAmount: 25_000, ...order },
  orderStatus: lastStep ? [lastStep] : [],
});
/**
 * Goes through the app's own reader, so the screens get a record of the shape they get in use.
 * Taking the parameters from `paymentOf` keeps the two signatures in step.
 */
const recordOf = (...payment: Parameters<typeof paymentOf>) => {
  const [record] = readTransactions({ data: [paymentOf(...payment)] }).data;
  // Stops at a payment that the reader drops, and narrows the type for the callers.
  if (!record) throw new Error('The payment can’t be read');
  return record;
};

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['performance'] });
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('the tab finds questions, and leads to the chat', async () => {
  const { opened } = renderWith(await startPayRent({ epics }), PocSupportTab);
  await settle();
  const search = (text: string) => fireEvent.changeText(screen.getByTestId('supportSearch'), text);
  // The spaces around the word must not count: exactly one question is left, the one at index 0.
  search(' UPI ');
  expect(screen.getByTestId('faq_0_expanded')).toBeOnTheScreen();
  expect(screen.queryByTestId('faq_1_expanded')).toBeNull();
  search('a question that nobody has asked');
  await press('supportContactUs');
  expect(opened).toEqual([{ name: 'HELP_TRANSACTION_LIST_SCREEN', params: { userName: 'Priya Nair' } }]);
});

test.each([
  ['the main app', false, null],
  ['the app for paying rent', true, expect.anything()],
])('our people can be written to from %s', async (_app, isOwnApp, button) => {
  jest.mocked(isPocApp).mockReturnValue(isOwnApp);
  renderWith(await startPayRent({ epics }), PocSupportTab);
  await settle();
  // A missing button is null, which equals the null of the first row. `expect.anything()` matches
  // whatever isn't null or undefined.
  expect(screen.queryByTestId('supportMail')).toEqual(button);
});

// A tab that isn't there, such as `supportTab` in the main app, ends on the first one, which the
// button of the notice gives away. In the stand-alone app the same name opens the real support
// tab.
test.each([
  ['the main app', false, 'insuranceTab', ['paymentsTab', 'profileTab'], 'Go to Home Search'],
  ['the main app', false, 'supportTab', ['paymentsTab', 'profileTab'], 'Go to Home Search'],
  [
    'the app for paying rent',
    true,
    'supportTab',
    ['paymentsTab', 'supportTab', 'profileTab'],
    'Chat with Us',
  ],
])('during a maintenance, %s (%s) opens %s', async (_app, isOwnApp, tabName, tabs, text) => {
  jest.mocked(isPocApp).mockReturnValue(isOwnApp);
  renderWith(await startPayRent({ epics }), PocTabNavigator, { tabName });
  await settle();
  // The ids come in the order they are drawn, so the comparison checks the order of the tabs too.
  const shown = screen.getAllByTestId(/^poc_tab_/).map(({ props }) => (props as { testID: string }).testID);
  expect(shown).toEqual(tabs.map((tab) => `poc_tab_${tab}`));
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('who has left the form before its letter was sent stays where they are', async () => {
  // Does nothing until the letter is requested. From then on it is the resolver of that request,
  // so the test decides when the answer arrives.
  let answer = (_answer: Answer): void => {};
  const instead = ({ url }: SentRequest) =>
    url.includes('sendEmailToSupport')
      ? new Promise<Answer>((resolve) => {
          answer = resolve;
        })
      : undefined;
  const { sendNavigationEvent } = NativeModules.NewBridgeModule as Record<string, jest.Mock>;
  const { navigation } = renderWith(await startPayRent({ epics, instead }), SupportForm, { orderId: 7 });
  fireEvent.changeText(screen.getByTestId('supportFormMessage'), 'Where is it?');
  fireEvent.press(screen.getByTestId('supportFormSubmit'));
  // Timers are fake, so time has to be moved by hand for the letter to go out. Its answer stays
  // open.
  await act(() => jest.advanceTimersByTimeAsync(100));
  act(() => navigation.goBack());
  // The answer comes after the person has gone back. It must neither move them on from the page
  // before nor send a navigation event.
  answer({ body: {} });
  await settle();
  expect(navigation.getCurrentRoute()?.name).toBe('before');
  expect(sendNavigationEvent).not.toHaveBeenCalled();
});

test('older payments come when they are asked for, five at a time', async () => {
  const all = Array.from({ length: 12 }, (_, index) => paymentOf(index + 1));
  let trouble: Answer | undefined;
  const instead = ({ url }: SentRequest): Answer | undefined => {
    const query = new URL(url, 'http://test').searchParams;
    if (!url.includes('/transactions')) return undefined;
    const start = Number(query.get('start'));
    // Serves the page that was asked for: with `start` 5 and `rows` 5, `slice(5, 10)` gives the
    // payments 6 to 10.
    return trouble ?? { body: { data: all.slice(start, start + Number(query.get('rows'))), totalCount: 12 } };
  };
  const app = await startPayRent({ epics, instead });
  const { opened } = renderWith(app, HelpTransactionListScreen, { userName: 'Priya' });
  await settle();
  const count = () => screen.getAllByTestId(/^helpTransaction_/).length;
  expect(count()).toBe(5);

  trouble = { status: 500 };
  await press('helpOlderTransactions');
  // A failed page leaves the five that were already there.
  expect(count()).toBe(5);
  trouble = undefined;
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(count()).toBe(10);

  const older = screen.getByTestId('helpOlderTransactions');
  const before = app.sent.length;
  // Both presses fall into one `act`, before the list can be drawn again without the button. One
  // request must come of them, or the same page would be loaded twice.
  act(() => {
    fireEvent.press(older);
    fireEvent.press(older);
  });
  await settle();
  expect(app.sent).toHaveLength(before + 1);
  // Ten and the last two make twelve, which is `totalCount`, so there is nothing older to ask for.
  expect(count()).toBe(12);
  expect(screen.queryByTestId('helpOlderTransactions')).toBeNull();

  await press('helpTransaction_12');
  expect(opened).toMatchObject([{ name: 'HS_CHAT_SCREEN', params: { data: { order: { id: 12 } } } }]);
});

// The state counts as much as the status: status 2 reads as a refund with state 11 and as a
// payment with state 4. The last row has no step at all, so its words are empty.
test.each([
  ['Refund in process', { statusId: 1, stateId: 11 }],
  ['Refund processed', { statusId: 2, stateId: 11 }],
  ['Payment processed to beneficiary', { statusId: 2, stateId: 4 }],
  ['Payment failed', { statusId: 7, stateId: 4 }],
  ['', undefined],
])('a payment that reads "%s"', (text, lastStep) => {
  expect(statusLineOf(recordOf(1, lastStep)).text).toBe(text);
});

test('the bot asks, and hears an answer once', async () => {
  let trouble: Answer | undefined = { status: 500 };
  // Passed as a function, so each request reads the value that `trouble` has at that moment.
  const { sent } = await startChat(() => trouble);
  trouble = undefined;
  fireEvent.press(screen.getByText('Try again'));
  await settle();

  // What wasn't heard can be picked again.
  for (trouble of [{ status: 500 }, { body: { data: {} } }]) {
    await press('chatOption_late');
    expect(screen.getByText('That didn’t get through. Please choose again.')).toBeOnTheScreen();
    // Once means that the text stands only on the option. An answer entered in the talk before it
    // was heard would make it two.
    expect(screen.getAllByText('The money hasn’t arrived')).toHaveLength(1);
  }
  trouble = undefined;
  const before = sent.length;
  const option = screen.getByTestId('chatOption_late');
  act(() => {
    fireEvent.press(option);
    fireEvent.press(option);
  });
  await settle();
  // Two quick presses on one option send one answer.
  expect(sent).toHaveLength(before + 1);
  expect(JSON.parse(sent.at(-1)?.body ?? '')).toEqual({
    orderId: 7,
    orderType: 'TAVRENO_RENT',
    chatId: 'start',
    optionId: 'late',
  });
  expect(screen.getAllByText('The money hasn’t arrived')).toHaveLength(2);
  expect(screen.getByTestId('chatOption_case')).toBeOnTheScreen();
});

/**
 * Declared below its caller, which works because a test's body runs only after the whole module
 * has been evaluated.
 */
const startChat = async (instead: () => Answer | undefined) => {
  const app = await startPayRent({ epics, instead });
  renderWith(app, HelpChatScreen, { data: recordOf(7) });
  await settle();
  return app;
};
