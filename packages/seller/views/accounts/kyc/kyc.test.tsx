/*
 * Runs the verification epics and the reducer in a real store against a test service, and checks
 * what the seller is told, which requests go out and what the state holds afterwards. Most cases
 * put a request into the store first, since a check takes its id from there. The outcome page and
 * the web view are mocked, so their calls and props can be read directly.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { callbackEpics } from '@tavreno/common/frame/state/callbackEpics';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import type { PageFrameProps } from '@tavreno/common/ui/webPage/pageFrameProps';
import { renderWith, settle, startStore, type Answer } from 'test-kit';
import { sellerSlices } from '../../slices';
import { fetchKycDoneStatus, fetchKycStatus, fetchKycUrlSuccess } from './kycActions';
import { sellerEKycEpics } from './kycEpics';
import { KycPromptCard } from './KycPromptCard';
import { KycSellerSelectors } from './sellerEKyc';
import { SellerEKycWebView } from './SellerEKycWebView';
import { SELLER_E_KYC } from './SELLER_E_KYC';
import { showKycOutcome } from './showKycOutcome';

// The real function opens a page in the modal box; here only its arguments matter.
jest.mock('./showKycOutcome', () => ({ showKycOutcome: jest.fn() }));
/**
 * Draws nothing and records its props, through which a test plays the part of the web view.
 */
const mockPage = jest.fn((_props: PageFrameProps) => null);
// Jest lifts this call above the imports. The arrow function reads mockPage only when the page is
// rendered, by which time the constant exists.
jest.mock('@tavreno/common/ui/webPage/WebPage', () => ({ WebPage: (props: never) => mockPage(props) }));

const REQUEST = { url: 'https://digio.test/1', requestId: 'r1' };
const APPROVED = { status: 'APPROVED' };

/** What the service answers to the next requests of one kind; after that it answers by itself. */
const start = (part: string, ...answers: Answer[]) =>
  startStore({
    slices: sellerSlices,
    epics: [...sellerEKycEpics, callbackEpics],
    person: 'arjun-mehta',
    // Once the list is empty, shift gives undefined and the service answers by itself. With one
    // answer given for "kyc/done", the second such request is no longer replaced.
    instead: ({ url }) => (url.includes(part) ? answers.shift() : undefined),
  });

beforeEach(() => {
  // Clears the recorded calls, which would otherwise count towards the next test.
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

// Letter case doesn't matter, but the whole word has to match: "successful" is not enough, and
// null counts as not verified.
test.each([
  ['SUCCESS', true],
  ['Success', true],
  ['successful', false],
  [null, false],
])('the back end says %p: verified is %p', async (data, isDone) => {
  const store = await start('kyc/done', { body: { data } });
  // The status comes first because it sets homeCard to true. Success then has something to clear,
  // and failure leaves it standing.
  await store.send(fetchKycUrlSuccess(REQUEST), fetchKycStatus());
  await store.send(fetchKycDoneStatus(APPROVED));
  expect(store.getState().sellerEKyc).toMatchObject({ kycDone: isDone, loaders: false, homeCard: !isDone });
  expect(showKycOutcome).toHaveBeenCalledWith(isDone, false);
});

test('a check that was lost on the way is sent again, and says nothing wrong meanwhile', async () => {
  const store = await start('kyc/done', { status: 503 }, { body: { data: 'SUCCESS' } });
  await store.send(fetchKycUrlSuccess(REQUEST), fetchKycDoneStatus(APPROVED));
  // 2000 outlasts the epic's pause of 1500, so the second try goes out.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  await settle();
  // The full list of calls is compared, so an early "not verified" would fail the test.
  expect(jest.mocked(showKycOutcome).mock.calls).toEqual([[true, false]]);
});

test('a service in trouble says nobody isn’t verified, and the button waits for it', async () => {
  const trouble = { status: 503 };
  // Three answers cover the first try and both retries.
  const store = await start('kyc/done', trouble, trouble, trouble);
  renderWith(store, <KycPromptCard navigation={{ navigate: jest.fn() }} />);
  await act(() => store.send(fetchKycUrlSuccess(REQUEST), fetchKycDoneStatus(APPROVED)));
  expect(screen.getByTestId('startKyc')).toBeDisabled();
  // Each turn outlasts one pause and lets its answer arrive. After two turns the third 503 is in
  // and the retries are used up.
  for (const pause of [2000, 2000]) {
    await act(() => jest.advanceTimersByTimeAsync(pause));
    await settle();
  }
  expect(screen.getByTestId('startKyc')).toBeEnabled();
  expect(showKycOutcome).not.toHaveBeenCalled();
});

// The store holds "r1", yet it must not be used for a listing from the web site. Without an id no
// request goes out, and loaders still has to return to false.
test('a listing of the web site without a verification of its own asks for none', async () => {
  const store = await start('kyc/done');
  await store.send(
    fetchKycUrlSuccess(REQUEST),
    fetchKycDoneStatus({ ...APPROVED, source: SELLER_E_KYC.UPLOAD_LISTING }),
  );
  expect(store.urls().filter((url) => url.includes('kyc/done'))).toEqual([]);
  expect(store.getState().sellerEKyc.loaders).toBe(false);
});

// Verified wins over required, so showKyc is false at first. The reset must then drop the address
// and the outcome, and the second status is answered by the service itself.
test('who comes after a verified seller is asked again', async () => {
  const store = await start('kyc/status', { body: { isUserVerified: true, isKycRequired: true } });
  await store.send(fetchKycStatus());
  expect(KycSellerSelectors.getShowKyc(store.getState())).toBe(false);
  await store.send(fetchKycUrlSuccess(REQUEST), { type: RESET_REDUCER }, fetchKycStatus());
  expect(store.getState().sellerEKyc).toMatchObject({ url: null, kycDone: null, homeCard: true });
});

test('a page that can’t be had leaves a button that works', async () => {
  // The first answer arrives but holds no page, the second is an error, and the third press gets
  // the service's own answer.
  const store = await start('kyc/requests', { body: { data: null } }, { status: 500 });
  // The check runs inside navigate, proving that the address is stored before the page opens.
  const navigate = jest.fn(() => expect(store.getState().sellerEKyc.url).toContain('digio'));
  renderWith(store, <KycPromptCard navigation={{ navigate }} />);
  // Each number is the count of navigations so far, not those of that press.
  for (const opened of [0, 0, 1]) {
    fireEvent.press(screen.getByTestId('startKyc'));
    await settle();
    expect(navigate).toHaveBeenCalledTimes(opened);
  }
});

test.each([
  ['https://digio.test/next?to=digio/kyc-flow-completed', false],
  ['https://anywhere.test/v2/digio/kyc-flow-completed/?status=success', true],
])('%s ends the verification: %p', async (address, ends) => {
  const store = await start('kyc/done');
  await store.send(fetchKycUrlSuccess(REQUEST));
  const { navigation } = renderWith(store, SellerEKycWebView);
  // The props of the latest render, called here as the web view would call them.
  const { mayOpen, onAddress } = mockPage.mock.lastCall?.[0] ?? {};
  expect(mayOpen?.(address)).toBe(!ends);
  // The web view may tell of it twice.
  act(() => {
    onAddress?.(address);
    onAddress?.(address);
  });
  await settle();
  expect(navigation.getCurrentRoute()?.name).toBe(ends ? 'before' : 'shown');
  // Number turns true into 1 and false into 0: two reports of the same address may cause only one
  // request.
  expect(store.urls().filter((url) => url.includes('kyc/done'))).toHaveLength(Number(ends));
});
