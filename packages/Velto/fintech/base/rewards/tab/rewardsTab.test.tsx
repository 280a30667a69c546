/*
 * Runs the rewards pages against a store with real epics and answers from the test kit, where
 * single requests can be answered differently. Most tests open a page, let it settle, press
 * something, and then look at the screen, the store or the requests sent. They cover failures of
 * one service, conversion of the wallet, invitations, the jackpot, claiming of coupons and the
 * loading of pages.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, type Answer, type SentRequest } from 'test-kit';
import { setupEpics } from '../../payrent/setup/setupEpics';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { scratchCardEpics } from '../cards/scratchCardEpics';
import { CouponActions } from '../coupons/CouponActions';
import { couponEpics } from '../coupons/couponEpics';
import { JackpotWinnersSheet } from '../jackpot/JackpotWinnersSheet';
import { referralEpics } from '../referral/referralEpics';
import { RewardActions } from '../RewardActions';
import { rewardsEpics } from '../rewardsEpics';
import { convertWalletUrl, totalCashbackUrl, walletBalanceUrl } from '../rewardsUrls';
import { walletEpics } from '../wallet/walletEpics';
import { WalletScreen } from '../wallet/WalletScreen';
import { CashbackRewardsScreen } from './CashbackRewardsScreen';
import { moneyLine } from './RewardDetailModal';
import { RewardsTabScreen } from './RewardsTabScreen';

/**
 * The epics of all these features run together, because the rewards tab draws on several of them
 * at once. Without its epic, a dispatched request would go unanswered.
 */
const epics = [
  ...setupEpics,
  ...couponEpics,
  ...referralEpics,
  ...rewardsEpics,
  ...scratchCardEpics,
  ...walletEpics,
];

// Debounces and counting numbers run on timers, so time has to move by the test's hand.
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * Starts the store, renders the page and waits until the first requests are answered, so a test
 * begins with a loaded page. `instead` may answer a request itself; undefined leaves the usual
 * answer in place. The result joins store and rendering, which gives a test `sent`, `getState` and
 * `navigation` from one call.
 */
const open = async (shown: () => React.ReactNode, instead?: (request: SentRequest) => Answer | undefined) => {
  const store = await startPayRent({ epics, instead });
  const rendered = renderWith(store, shown as never);
  await settle();
  return { ...store, ...rendered };
};

// Each row fails one service by a part of its address, then checks its message and a neighbour
// that depends on the other service. The wallet door has to be there in both cases.
test.each([
  ['coupon-cards', 'Your cards didn’t load', 'unclaimed_coupons'],
  ['brand-coupons', 'Your coupons didn’t load', 'see_all_cards'],
])('without %s the rest of the tab stands', async (service, message, other) => {
  await open(RewardsTabScreen, ({ url }) => (url.includes(service) ? { status: 500 } : undefined));
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(screen.getByTestId(other)).toBeOnTheScreen();
  expect(screen.getByTestId('wallet_door')).toBeOnTheScreen();
});

// The three answers are a failed request, sums that are text, and data that isn't an object. Each
// must end in a dash, since ₹0 would tell the payer that the money is gone.
test.each([
  ['didn’t load', { status: 500 }],
  ['can’t be read', { body: { data: { totalCashback: 'x', walletBalance: 'x' } } }],
  ['has no record', { body: { data: 'x' } }],
])('a sum that %s isn’t nothing', async (_case, answer) => {
  const failing = [totalCashbackUrl(), walletBalanceUrl()];
  await open(RewardsTabScreen, ({ url }) =>
    failing.some((address) => url.includes(address)) ? answer : undefined,
  );
  expect(screen.getByTestId('total_cashback')).toHaveTextContent('₹ –');
  expect(screen.getByTestId('wallet_door')).toHaveTextContent(/Balance ₹ –$/);
});

// The answer is a bare `true`, without any details of a coupon. The promise behind the action must
// still be resolved, or whoever waits for it would wait on.
test('a wallet whose conversion is only confirmed is converted', async () => {
  const store = await startPayRent({
    epics,
    instead: ({ url }) => (url.includes(convertWalletUrl()) ? { body: { data: true } } : undefined),
  });
  const resolve = jest.fn();
  store.dispatch(CouponActions.convertToCoupon({ resolve }));
  await settle();
  expect(resolve).toHaveBeenCalledTimes(1);
});

test.each([
  ['comes', false],
  ['gets lost', true],
])('two presses make one coupon of the wallet, also when the answer %s', async (_how, isLost) => {
  // Turns true at the first conversion request and stays so. In the lost case that request gets
  // status 0, yet the balance asked for afterwards is 0, as if the conversion had gone through and
  // only its answer had vanished.
  let isTurned = false;
  const { getState, sent } = await open(WalletScreen, ({ url }) => {
    if (!isLost) return undefined;
    isTurned ||= url.includes(convertWalletUrl());
    if (url.includes(convertWalletUrl())) return { status: 0 };
    return isTurned && url.includes(walletBalanceUrl())
      ? { body: { data: { walletBalance: 0 } } }
      : undefined;
  });
  // Read before the presses, because the balance in the store is 0 by the end, while the button's
  // text and the history row name the old sum.
  const { balance } = getState().walletReducer;
  const button = screen.getByText(`Turn ₹${balance} into a coupon`);
  fireEvent.press(button);
  fireEvent.press(button);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.getByTestId('wallet_balance')).toHaveTextContent('₹0');
  expect(screen.queryByText(/^Turn /)).toBeNull();
  // The row of the conversion comes from the reloaded history. In the lost case the answers hold
  // no such entry, so none is expected, though the balance is 0 either way.
  expect(screen.queryAllByText(`-₹${balance}`)).toHaveLength(isLost ? 0 : 1);
  expect(sent.filter(({ url }) => url.includes(convertWalletUrl()))).toHaveLength(1);
});

/**
 * One row of the referral configuration in the shape the service sends. The value is text even for
 * numbers and flags, which is why both “true” and “TRUE” are tried below.
 */
const referralRow = (configName: string, valueType: string, value: string) => ({
  value,
  valueType,
  configMapping: { configName },
});

test.each([
  ['unknown', undefined, /save on the fee$/],
  ['“true”', 'true', /₹300$/],
  ['“TRUE”', 'TRUE', /₹300$/],
  ['“false”', 'false', undefined],
])('whether a friend can be invited is %s, and no sum is promised before it is known', async (...given) => {
  // Without a value for the flag, the whole configuration fails and the door stays, with a text
  // that names no sum. With a true flag it promises ₹300, and with “false” there must be no door,
  // so no text is given.
  const [, isEnabled, text] = given;
  await open(RewardsTabScreen, ({ url }) => {
    if (!url.includes('referral/config')) return undefined;
    if (!isEnabled) return { status: 500 };
    const most = referralRow('MaxReferrerCashbackValue', 'ABSOLUTE', '300');
    return { body: { data: [most, referralRow('EnableReferral', 'BOOLEAN', isEnabled)] } };
  });
  if (text) expect(screen.getByTestId('invite_door')).toHaveTextContent(text);
  else expect(screen.queryByTestId('invite_door')).toBeNull();
});

// Closing the popup leaves the banner that asks for a payment. Once a payment of today is saved in
// the store, the other banner takes over without the page being opened again.
test('the jackpot is announced to who can win today, once', async () => {
  const { dispatch } = await open(RewardsTabScreen);
  fireEvent.press(screen.getByTestId('jackpot_popupCross'));
  await settle();
  expect(screen.queryByTestId('jackpot_popup')).toBeNull();
  expect(screen.getByTestId('jackpot_pay_banner')).toBeOnTheScreen();
  act(() => void dispatch(RewardActions.saveUserHadASuccPaymentToday(true)));
  await settle();
  expect(screen.getByTestId('jackpot_paid_banner')).toBeOnTheScreen();
});

// Going back takes the focus away, which makes the section clear its coupons in the store. The
// code TEA2 is looked for before that.
test('the coupons go with the focus, and a claimed one shows its code', async () => {
  const { getState, navigation } = await open(RewardsTabScreen);
  fireEvent.press(screen.getAllByText('Claim now')[0] as never);
  await settle();
  expect(screen.getAllByText('TEA2').length).toBeGreaterThan(0);
  act(() => navigation.goBack());
  await settle();
  expect(getState().rewards.unclaimedCoupons).toBeNull();
});

// One brand with offers 31 and 32 gives two buttons, and the second is pressed. The request must
// carry 32 both as its offer id and as the only entry of its offers.
test('of a brand’s two coupons the one that was pressed is claimed', async () => {
  const reward = { brandName: 'Chai Corner', status: 'UNCLAIMED', offers: [{ id: 31 }, { id: 32 }] };
  const { sent } = await open(RewardsTabScreen, ({ url }) =>
    url.includes('brand-coupons/unclaimed') ? { body: { data: [{ reward }] } } : undefined,
  );
  fireEvent.press(screen.getAllByText('Claim now')[1] as never);
  await settle();
  const claim = sent.find(({ url }) => url.includes('brand-coupons/claim'));
  expect(JSON.parse(String(claim?.body))).toMatchObject([{ offerId: 32, offers: [{ id: 32 }] }]);
});

test('a page of winners that failed is asked for again only at a press', async () => {
  let isFailing = true;
  const { sent } = await open(JackpotWinnersSheet, ({ url }) =>
    isFailing && url.includes('page=2') ? { status: 500 } : undefined,
  );
  // Calls the list's own handler, as no real scrolling happens in the test. The threshold serves
  // only to find the list, so changing it on the page breaks the search here.
  const reachEnd = async () => {
    const list = screen.UNSAFE_getByProps({ onEndReachedThreshold: 0.7 });
    act(() => (list.props as { onEndReached: () => void }).onEndReached());
    await settle();
  };
  // Takes the page number from each address; requests for anything else give an empty array, which
  // flatMap drops. Only one digit is read.
  const pages = () => sent.flatMap(({ url }) => /winners\?page=(\d)/.exec(url)?.[1] ?? []);
  await reachEnd();
  await reachEnd();
  // Opening asked for page 1 and the first end for page 2, which failed. The second end adds
  // nothing, so a failing page isn't asked for again by scrolling.
  expect(pages()).toEqual(['1', '2']);
  isFailing = false;
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  await reachEnd();
  await reachEnd();
  // The press repeats page 2, the next end brings page 3, and the end after that adds nothing.
  expect(pages()).toEqual(['1', '2', '2', '3']);
});

// The end is reached five times, but only three requests go out, the one at opening included.
// Comparing the ids with a set of them shows that no card was stored twice where pages meet.
test('the list of cards ends after its last page, each card once', async () => {
  const { sent, getState } = await open(CashbackRewardsScreen);
  const pages = () => sent.filter(({ url }) => url.includes('v1/coupon-cards?')).map(({ url }) => url);
  const list = screen.UNSAFE_getByProps({ numColumns: 2 });
  for (const _time of Array(5)) {
    act(() => (list.props as { onEndReached: () => void }).onEndReached());
    await settle();
  }
  expect(pages()).toHaveLength(3);
  const ids = getState().couponReducer.allCouponsRewards.map(({ couponId }) => couponId);
  expect(ids).toHaveLength(23);
  expect(new Set(ids).size).toBe(23);
});

// The first answer holds two claimed cards that count as misses, so it adds no tile. The winning
// card comes only with start=2, and the test never reaches the end by hand: the page has to go on
// by itself.
test('pages whose cards all held nothing don’t end the list', async () => {
  const miss = (id: number) => ({ couponId: id, entityId: id, rewardStatus: 'CLAIMED', discount: 1 });
  const win = { couponId: 99, entityId: 99, rewardStatus: 'CLAIMED', discount: 40 };
  await open(CashbackRewardsScreen, ({ url }) => {
    if (!url.includes('v1/coupon-cards?')) return undefined;
    const data = url.includes('start=2&') ? [win] : [miss(1), miss(2)];
    return { body: { data: { data, totalCount: 3 } } };
  });
  expect(screen.getByTestId('cashback_tile_99')).toBeOnTheScreen();
});

// Status and kind of card choose the line together. An expired card gets an empty one, and for a
// jackpot card the wording changes from a refund to come to a refund made.
test.each([
  ['EXPIRED', true, ''],
  ['APPLIED', false, 'Your cashback coupon has been added'],
  ['CLAIMED', true, 'The amount will be refunded to your credit card within 10 days'],
  ['REDEEMED', true, 'The amount has been refunded to your credit card'],
])('where the money of a card is: %s, jackpot %s', (status, jackpotCard, line) => {
  expect(moneyLine({ status, jackpotCard })).toBe(line);
});
