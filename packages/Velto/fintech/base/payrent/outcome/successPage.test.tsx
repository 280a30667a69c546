/*
 * Runs the whole success page against a store with the real epics and a faked server and clock.
 * `open` fills the form, marks a payment as verified and mounts the page, which then resets the
 * form, reports the payment, polls the order and shows its cards one after another. The tests move
 * the clock by hand and look at what is on the screen and which requests were sent. Because the
 * steps depend on each other's timers, the waits are chosen to fall between them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { FBSdk } from '@tavreno/common/platform/FBSdk';
import { renderWith, settle, type Answer, type SentRequest } from 'test-kit';
import { AnimationQueue } from '../../rewards/cards/AnimationQueue';
import { scratchCardEpics } from '../../rewards/cards/scratchCardEpics';
import { couponEpics } from '../../rewards/coupons/couponEpics';
import { payoutEpics } from '../payment/payoutEpics';
import { PaymentRunActions, type OrderedPayment } from '../payment/paymentRun';
import { accountType } from '../state/accountType';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { supportEpics } from '../support/supportEpics';
import { startPayRent } from '../testKit/startPayRent';
import { pspEpics } from './pspEpics';
import { TransactionSuccessScreen } from './TransactionSuccessScreen';

// Stands in for the native module and lets the reported purchase be read back.
jest.mock('@tavreno/common/platform/FBSdk', () => ({ FBSdk: { logPurchase: jest.fn() } }));

const ORDER = 730_012;
const STEP = 100;

/**
 * The amount is text with Indian grouping, as the form holds it, while the totals are numbers:
 * 125,000 plus the fee of 1,250 makes 126,250.
 */
const paid: OrderedPayment = {
  payment: {
    payeeName: 'Ravi Teja',
    payeeAccount: {
      accountType: accountType.bankTransfer,
      accountNumber: '12345678901',
      ifscCode: 'HDFC0000123',
    },
    payerName: 'P Nair',
    amount: '1,25,000',
    rentTypeId: 1,
    fee: { chargeInRupees: 1250 },
    isRentProtectApplied: false,
    isCyberInsuranceApplied: false,
    isDuruvoZivoApplied: false,
  },
  total: 126_250,
  isCashfreePayment: false,
  orderId: ORDER,
  parts: [],
  orderedAt: 0,
  category: { id: 1, rentType: 'House Rent', orderType: 'HOUSE_RENT' },
  wasReturningUser: false,
};

/**
 * Gives the orders in turn and repeats the last one from then on. With no orders the index becomes
 * -1, which finds nothing, so the answer is an empty list. Other requests return undefined and are
 * left to the test kit.
 */
const statusOf = (...orders: object[]) => {
  let polls = 0;
  return ({ url }: SentRequest): Answer | undefined => {
    if (!url.includes('/status?')) return undefined;
    const order = orders[Math.min(polls, orders.length - 1)];
    polls += 1;
    return { body: { data: order ? [{ order }] : [] } };
  };
};

const open = async (instead?: (request: SentRequest) => Answer | undefined, payment = paid) => {
  const app = await startPayRent({
    epics: [...pspEpics, ...payoutEpics, ...couponEpics, ...scratchCardEpics, ...supportEpics],
    instead,
  });
  const amount = { component: 'amount', value: '1,25,000', isValid: true } as const;
  // The form is filled before the payment is verified, so that a test can tell that the page
  // emptied it.
  app.dispatch(POCActions.updateInputValue(amount));
  app.dispatch(PaymentRunActions.verified(payment));
  const page = renderWith(app, TransactionSuccessScreen);
  // One millisecond starts the page's first effects but none of its timed steps.
  await act(() => jest.advanceTimersByTimeAsync(1));
  // Counts requests by a part of their address, failed ones included.
  const asked = (part: string) => app.sent.filter(({ url }) => url.includes(part)).length;
  /** In steps: what the page draws sets further timers. */
  const wait = async (ms: number): Promise<void> => {
    // 250 ms goes as 100, 100 and 50. Each piece has its own `act`, so timers set by a render are
    // in place before the clock moves on.
    for (let left = ms; left > 0; left -= STEP)
      await act(() => jest.advanceTimersByTimeAsync(Math.min(left, STEP)));
  };
  return { ...app, ...page, asked, wait };
};

/**
 * An unclaimed, valid card of 50; a case below spreads it and turns `valid` off.
 */
const COIN = { body: { data: { status: 'UNCLAIMED', amount: 50, valid: true } } };

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('the paid order is looked at five times while its money is under way', async () => {
  const { wait, asked, urls } = await open(statusOf({ status: 'PAYOUT_INITIATED' }));
  const counts: number[] = [];
  // Stops just short of each fifth second, so the count is read before the next request: none at
  // 4.9 s, one at 9.9 s, five at 29.9 s. After that it stays at five although the money is still
  // under way.
  await wait(4900);
  for (let second = 5; second <= 40; second += 5) {
    counts.push(asked('/status?'));
    await wait(5000);
  }
  expect(counts).toEqual([0, 1, 2, 3, 4, 5, 5, 5]);
  expect(urls()).toContain(`v1/orders/${ORDER}/status?orderType=TAVRENO_RENT`);
  expect(screen.getByText('Transferring to beneficiary')).toBeOnTheScreen();
  expect(screen.getByText(/Expected transfer time/)).toBeOnTheScreen();
});

test('once the payee has the money nobody asks again', async () => {
  // The second answer ends the polling, so a whole minute brings two requests and not five.
  const { wait, asked } = await open(
    statusOf({ status: 'PAYOUT_INITIATED' }, { status: 'PAYOUT_SUCCESSFUL', utr: 'TVR9' }),
  );
  await wait(60_000);
  expect(asked('/status?')).toBe(2);
  expect(screen.getByText('Transferred to beneficiary')).toBeOnTheScreen();
  expect(screen.getByText('TVR9')).toBeOnTheScreen();
  expect(screen.queryByText(/Expected transfer time/)).toBeNull();
});

test('an answer without an order changes nothing, and a page that was left asks no more', async () => {
  // `statusOf()` answers without an order; the page keeps the status it began with.
  const { wait, asked, unmount } = await open(statusOf());
  await wait(11_000);
  expect(screen.getByText('Transferring to beneficiary')).toBeOnTheScreen();
  // Two requests went out in the first 11 s; a timer that outlived the page would raise the count
  // in the next minute.
  unmount();
  await wait(60_000);
  expect(asked('/status?')).toBe(2);
});

test('the form is clean for the next payment, while the page still tells of this one', async () => {
  const { getState, sent, wait } = await open();
  // The amount in the form is gone, but the page reads its own from the verified payment, so the
  // texts below still show it.
  expect(POCSelectors.getAmount(getState())).toBe('');
  expect(getState().rentPay.isRentPaid).toBe(true);
  expect(screen.getByText('₹1,25,000 to Ravi Teja')).toBeOnTheScreen();
  expect(screen.getByText('•••• 8901')).toBeOnTheScreen();
  await wait(100);
  const report = sent.find(({ url }) => url.includes('payments/report'));
  // The report carries plain digits and a text id: '1,25,000' becomes '125000'. The purchase, in
  // contrast, is logged with a number.
  expect(JSON.parse(report?.body ?? '')).toMatchObject({ orderId: String(ORDER), amount: '125000' });
  expect(FBSdk.logPurchase).toHaveBeenCalledWith(
    125_000,
    'INR',
    expect.objectContaining({ fb_content_id: String(ORDER) }),
  );
});

const GIFT = { body: { data: { id: 61, status: 'UNCLAIMED', amount: 40 } } };
/**
 * Both kinds of card are answered, the coin card and the closed one; the rest falls to the test
 * kit.
 */
const cards = ({ url }: SentRequest): Answer | undefined => {
  if (url.includes('scratch-cards')) return COIN;
  return url.includes('coupon-cards') ? GIFT : undefined;
};

// No player reports in a test: all of this goes by the clock.
test('one thing at a time: intro, status, coin card, closed card, and a question that only a press answers', async () => {
  // The checks fall at 0, 4.9, 6.4, 11.9, 13.1 and 14.6 s. By the second one the intro has gone
  // and no card has come yet; the splash gives way to the coin card, and later items join it
  // instead of replacing it.
  const { wait, asked, getState } = await open(cards);
  // Lists ids in the order written here, not in the order they appeared, so the sequence is proved
  // by the separate checks in time.
  const shown = () =>
    ['dark_intro', 'coin_splash', 'coinCard', 'closed_card_61', 'whatsAppQuestion'].filter((id) =>
      screen.queryByTestId(id),
    );
  expect(shown()).toEqual(['dark_intro']);
  await wait(4900);
  expect(shown()).toEqual([]);
  await wait(1500);
  expect(shown()).toEqual(['coin_splash']);
  await wait(5500);
  expect(shown()).toEqual(['coinCard']);
  expect(screen.getAllByLabelText('₹50')).not.toHaveLength(0);
  await wait(1200);
  expect(shown()).toEqual(['coinCard', 'closed_card_61']);
  await wait(1500);
  expect(shown()).toEqual(['coinCard', 'closed_card_61', 'whatsAppQuestion']);
  // The question alone sends nothing; the choice is made by the press.
  expect(asked('opt-whatsapp')).toBe(0);
  fireEvent.press(screen.getByText('Yes, please'));
  await settle();
  expect(getState().rentPay.optWhatsapp).toBe(true);
  expect(screen.queryByTestId('whatsAppQuestion')).toBeNull();
});

// The last case has a valid card on offer but no order to ask it for.
test.each<[string, Answer, OrderedPayment]>([
  ['no card', { body: { data: null } }, paid],
  ['a card that isn’t valid', { body: { data: { ...COIN.body.data, valid: false } } }, paid],
  ['a failed request', { status: 500 }, paid],
  ['no order', COIN, { ...paid, orderId: undefined }],
])('with %s the page goes on without cashback', async (_case, answer, payment) => {
  // '-cards' matches both requests for cards, so neither kind can appear.
  const { wait } = await open(({ url }) => (url.includes('-cards') ? answer : undefined), payment);
  // The question is there after 9 s, sooner than with cards, since their steps are skipped.
  await wait(9000);
  expect(screen.queryByTestId('coinCard')).toBeNull();
  expect(screen.getByTestId('whatsAppQuestion')).toBeOnTheScreen();
});

// The columns are `showRatingModal` from the profile and how many rating forms are expected. When
// the host app does the asking, the page keeps its own form back.
test.each([
  ['is asked to rate it after the cards', false, 1],
  ['whom the host asks isn’t asked twice', true, 0],
])('a payer %s', async (_case, showRatingModal, times) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { wait, sent, dispatch } = await open();
  const profile = {
    isReturningUser: true,
    payAgainCards: [],
    isAnyOrderInPayoutSuccessState: false,
    userOrderLimits: [],
    experimentDetails: { showRatingModal },
  };
  // The profile arrives after the page has opened, so the page has to follow the state rather than
  // a value read at mounting.
  act(() => void dispatch(POCActions.fetchPOCUserProfileSuccess(profile)));
  // At 3 s it is too early for the question; 9 s later its turn has come.
  await wait(3000);
  expect(screen.queryByTestId('npsRating')).toBeNull();
  await wait(9000);
  expect(screen.queryAllByTestId('npsRating')).toHaveLength(times);
  // Without a form there is nothing to press, so the second case ends here.
  if (!times) return;
  fireEvent.press(screen.getByTestId('rating10'));
  fireEvent.press(screen.getByText('How quick it is'));
  fireEvent.press(screen.getByTestId('npsSubmit'));
  await wait(1000);
  const answers = sent.filter(({ url }) => url.includes('submitPaymentFeedback'));
  // Comparing the whole list also proves that a single press sends a single answer.
  expect(answers.map(({ body }) => JSON.parse(body ?? '') as object)).toEqual([
    { rating: 10, feedback_option_ids: [11], feedback_type_id: 1 },
  ]);
});

test('a page that was left takes its steps along', async () => {
  const { wait, unmount, asked } = await open(cards);
  // Left during the intro, before any card was asked for.
  unmount();
  await wait(20_000);
  expect(asked('-cards')).toBe(0);
  // The queue is shared by the module and outlives the page; steps left in it would hold up the
  // next page.
  expect(AnimationQueue.queue).toEqual([]);
});
