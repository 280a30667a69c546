/*
 * Runs the payment history against a fake server: paging to an order, filters, cancelling a
 * policy, fetching receipts and signing out. The tests set up an app through start, which adds the
 * transaction epics and one more that collects the texts of toasts. historyOf answers the requests
 * for pages, and cancelling takes a policy as far as the last question. Time is faked, so nothing
 * that waits goes on until a test moves the clock. What was sent, shown as a toast or called back
 * is then compared with what is expected.
 */
import { FlatList } from 'react-native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { filter, ignoreElements, tap } from 'rxjs';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { SHOW_NEW_TOAST } from '@tavreno/common/ui/toasts/toastActions';
import { FINGER, renderWith, settle, type Answer, type SentRequest } from 'test-kit';
import { LandingDispatcher } from '../landing/LandingDispatcher';
import { showPocModal } from '../payrent/modal/showPocModal';
import { startPayRent } from '../payrent/testKit/startPayRent';
import { TransactionTabList } from './cards/TransactionTabList';
import { filtersData } from './filtersData';
import { withChoice } from './filters/filterSummary';
import { MyTransactionsScreen } from './history/MyTransactionsScreen';
import { MTPActions } from './MTPActions';
import { CancelPolicySheet } from './policies/CancelPolicySheet';
import { tabsData } from './tabsData';
import { transactionEpics } from './transactionEpics';
import { transactionLists } from './transactionLists';
import { readTransactions, type TransactionRecord } from './transactionRecord';

// Replaced by a mock, so that opening the details of a payment is only counted and no modal is
// drawn.
jest.mock('../payrent/modal/showPocModal');

beforeEach(() => {
  // Must come before a test draws anything, or the timers started then would run on the real clock
  // and advancing the fake one wouldn't reach them.
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  LandingDispatcher.reset();
});

/** Payments 1 to `total`, newest first. */
const historyOf =
  (total: number) =>
  ({ url }: SentRequest): Answer | undefined => {
    // A url without a start gives NaN and not 0, so that it isn't taken for the first page.
    const start = Number(/transactions\?start=(\d+)/.exec(url)?.[1] ?? NaN);
    // For any other request there is no answer here.
    if (Number.isNaN(start)) return undefined;
    // Pages hold ten: start 20 of 40 gives the ids 21 to 30, start 10 of 12 gives only 11 and 12,
    // and a start past the end gives an empty page.
    const ids = Array.from({ length: total }, (_, index) => index + 1).slice(start, start + 10);
    const order = { orderType: 'TAVRENO_RENT', createdAt: Date.now() };
    return { body: { data: ids.map((id) => ({ order: { ...order, id } })), totalCount: total } };
  };

/**
 * A test that passes instead gives its own answers to requests. The toasts array is filled while
 * the test runs, so it must be read after the clock has moved.
 */
const start = async (instead?: (request: SentRequest) => Answer | undefined) => {
  const toasts: unknown[] = [];
  // Only listens. What an epic emits is dispatched again, so without ignoreElements each toast
  // would come round to this epic for ever.
  const listen: AppEpic = (actions) =>
    actions.pipe(
      filter(({ type }) => type === SHOW_NEW_TOAST),
      tap(({ payload }) => toasts.push(fieldsOf(payload).message)),
      ignoreElements(),
    );
  return { ...(await startPayRent({ epics: [...transactionEpics, listen], instead })), toasts };
};

/**
 * The start of each page asked for, in order. Other urls turn into an empty array, which flatMap
 * drops.
 */
const pages = (urls: string[]) => urls.flatMap((url) => /transactions\?start=(\d+)/.exec(url)?.[1] ?? []);

test('an order of the third page is found and scrolled to', async () => {
  // Replaced, so that the call can be checked without a list that really scrolls.
  const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation(() => {});
  const { urls, toasts, ...app } = await start(historyOf(40));
  renderWith(app, MyTransactionsScreen, { orderId: '25' });
  await act(() => jest.advanceTimersByTimeAsync(3000));
  // Order 25 is on the page that starts at 20, so loading must stop there, although 40 payments
  // would fill a fourth page.
  expect(pages(urls())).toEqual(['0', '10', '20']);
  // Ids begin at 1 and places at 0, hence 24 for order 25.
  expect(scrollToIndex.mock.calls).toEqual([[{ index: 24 }]]);
  expect(toasts).toEqual([]);
});

test('an order that isn’t in a list of 12 is said to be too old after two pages', async () => {
  const { urls, toasts, ...app } = await start(historyOf(12));
  renderWith(app, MyTransactionsScreen, { orderId: '25' });
  await act(() => jest.advanceTimersByTimeAsync(3000));
  // The second page brings only 11 and 12 and with them the whole total of 12, so no third is
  // asked for.
  expect(pages(urls())).toEqual(['0', '10']);
  expect(toasts).toEqual([otherServicesStrings.ORDER_ID_NOT_FOUND]);
});

test('a filter that a tab doesn’t show isn’t asked there', async () => {
  const { urls, ...app } = await start(historyOf(1));
  // Object.values goes by ascending id, so this skips the text row 0 and the categories 1, and
  // takes groups 2 and 3.
  const [, , status, dates] = Object.values(filtersData);
  const pending = status?.subFilters?.[2];
  const from = dates?.subFilters?.[0];
  // Tells a changed set of filters apart from a wrong request, and narrows the types for what
  // follows.
  if (!pending || !from) throw new Error('The filters have changed');
  app.dispatch(
    MTPActions.updateFilters({
      ...filtersData,
      2: withChoice(status, pending, true),
      3: withChoice(dates, from, new Date(2024, 0, 5, 9).valueOf()),
    }),
  );
  // The date was chosen at nine in the morning, but the request must carry the start of that day.
  const midnight = new Date(2024, 0, 5).valueOf();
  for (const route of [tabsData[0], tabsData[2]])
    renderWith(app, <TransactionTabList openDetails={() => {}} route={route} />);
  await settle();
  // Both tabs send the date, but only the first sends the statuses. String joins the three keys of
  // 'Pending' with commas.
  expect(urls()).toEqual([
    `v1/transactions?start=0&rows=10&orderType=TAVRENO_RENT&rentTypeIds=&statuses=${String(pending.key)}&from=${midnight}`,
    `v1/transactions?start=0&rows=10&orderType=RENT_PROTECT&rentTypeIds=&statuses=&from=${midnight}`,
  ]);
});

test('a second tap in the filters neither closes them nor opens a payment', async () => {
  renderWith(await start(historyOf(1)), MyTransactionsScreen);
  await settle();
  fireEvent.press(screen.getByTestId('Filter by date'));
  fireEvent.press(screen.getByLabelText('Choose the start date'));
  // The press that follows at once lands beside the panel and must not close it: 'Apply' is still
  // found a second later.
  fireEvent.press(screen.getByText('OK'), FINGER);
  // Beside the panel.
  fireEvent.press(screen.getByLabelText('Close', { includeHiddenElements: true }), FINGER);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  fireEvent.press(screen.getByText('Apply'));
  await act(() => jest.advanceTimersByTimeAsync(1000));

  const showsDetails = () => jest.mocked(showPocModal).mock.calls.length;
  fireEvent.press(screen.getByTestId('Category'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // This closes the panel, and the next press comes before the clock has moved. It must not reach
  // the payment underneath, while the same press a second later must.
  fireEvent.press(screen.getByText('Apply'), FINGER);
  fireEvent.press(screen.getByText('More Details'), FINGER);
  expect(showsDetails()).toBe(0);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  fireEvent.press(screen.getByText('More Details'), FINGER);
  expect(showsDetails()).toBe(1);
});

/**
 * Read through readTransactions, so the sheet gets a record of the same shape as one from the
 * server.
 */
const policy = readTransactions({
  data: [{ order: { id: 7, orderType: 'RENT_PROTECT', status: 'SUCCESS', amount: 499 } }],
}).data[0] as TransactionRecord;

/** The last question has stood for so long. */
const cancelling = async (answer: Answer, asked = 1000) => {
  // Only the request to cancel gets the answer under test.
  const app = await start(({ url }) => (url.includes('/cancel') ? answer : undefined));
  const reloadPage = jest.fn();
  renderWith(app, <CancelPolicySheet data={policy} onClose={() => {}} reloadPage={reloadPage} />);
  await settle();
  fireEvent.press(screen.getByText('Cancel & get refund'));
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  // How long the last question stands before the test goes on. With 100 ms a press on confirm must
  // count for nothing, with the usual 1000 it must count.
  await wait(asked);
  return { ...app, reloadPage, wait };
};

test('a second press on the button that asks for the money is no answer to the last question', async () => {
  const { sent, wait } = await cancelling({ body: {} }, 100);
  fireEvent.press(screen.getByTestId('cancelPolicyConfirm'));
  await wait(1000);
  expect(sent).toEqual([]);
});

test('two quick presses cancel a policy once', async () => {
  const { sent, toasts, reloadPage, wait } = await cancelling({ body: {} });
  fireEvent.press(screen.getByTestId('cancelPolicyConfirm'));
  // Soon enough that the second press falls before the first has been dealt with.
  await wait(100);
  fireEvent.press(screen.getByTestId('cancelPolicyConfirm'));
  await wait(1000);
  expect(sent.map(({ body }) => JSON.parse(body ?? '') as unknown)).toEqual([
    { amount: 499, comments: 'Created mistakenly' },
  ]);
  expect(reloadPage).toHaveBeenCalledTimes(1);
  expect(toasts).toHaveLength(1);
});

test.each([
  ['says so', () => screen.getByText('Don’t Cancel')],
  ['presses beside the sheet', () => screen.getByLabelText('Close')],
])('who %s at once has cancelled nothing', async (_how, find) => {
  const { sent, wait } = await cancelling({ body: {} });
  fireEvent.press(screen.getByTestId('cancelPolicyConfirm'));
  // The request isn't sent the moment confirm is pressed: after 200 ms there is still time to take
  // it back, and the full second after that shows that nothing goes out late.
  await wait(200);
  fireEvent.press(find());
  await wait(1000);
  expect(sent).toEqual([]);
});

test('a refused cancellation says why, and reloads nothing', async () => {
  const { toasts, reloadPage, wait } = await cancelling({ status: 400, body: { message: 'It has begun' } });
  fireEvent.press(screen.getByTestId('cancelPolicyConfirm'));
  await wait(1000);
  expect(toasts).toEqual(['It has begun']);
  expect(reloadPage).not.toHaveBeenCalled();
});

test('a cancellation without an answer may have gone through: the page is asked how the policy stands', async () => {
  // Status 0 stands for no answer at all. Unlike the refusal with 400, it leaves open what
  // happened, so the page is reloaded here and not there.
  const { toasts, reloadPage, wait } = await cancelling({ status: 0 });
  fireEvent.press(screen.getByTestId('cancelPolicyConfirm'));
  await wait(1000);
  expect(toasts).toEqual([expect.stringMatching(/^We got no answer/)]);
  expect(reloadPage).toHaveBeenCalledTimes(1);
});

test('a paper is asked for once, and opens each time', async () => {
  const { send, sent } = await start();
  const open = jest.fn();
  const ask = MTPActions.fetchMtpReceipt('none', 'PAYMENT_RECEIPT', 'v1/documents/receipt', open);
  // Nothing gives an address here, so the request goes out but there is nothing to open.
  await send(ask);
  expect(open).not.toHaveBeenCalled();

  const app = await start(() => ({ body: { data: { absoluteUrl: 'https://papers.test/1' } } }));
  await app.send(ask);
  await app.send(ask);
  expect(open.mock.calls).toEqual([['https://papers.test/1'], ['https://papers.test/1']]);
  // One request in each app: in the second, two asks open the paper twice but send once.
  expect([sent.length, app.sent.length]).toEqual([1, 1]);
  expect(app.getState().globalLoaders.pocFullScreenLoader).toBe(false);
});

test('after a sign-out the next user sees nothing of the last, though answers were on their way', async () => {
  const { dispatch, getState, send } = await start(historyOf(3));
  const open = jest.fn();
  // Makes the filters differ from filtersData first, so that the check below proves they were put
  // back.
  dispatch(MTPActions.updateFilters({}));
  dispatch(transactionLists.actions.open({ orderType: 'TAVRENO_RENT' }, 'TAVRENO_RENT'));
  // Neither this nor the receipt is waited for: both are still on their way when the reset comes,
  // and what they bring must not land in the cleared state.
  dispatch(MTPActions.fetchTransactions(0, 3, 'TAVRENO_RENT'));
  dispatch(MTPActions.fetchMtpReceipt(1, 'PAYMENT_RECEIPT', 'v1/documents/receipt', open));
  await send({ type: RESET_REDUCER });
  const { mtp, transactionLists: lists } = getState();
  expect(lists).toEqual({});
  expect(mtp).toMatchObject({ transactionData: {}, receipts: {}, filtersData });
  expect(open).not.toHaveBeenCalled();
});
