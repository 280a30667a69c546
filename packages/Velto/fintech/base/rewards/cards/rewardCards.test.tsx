/*
 * Checks reward cards from the outside: the pull of the coin, the claim of a closed card up to its
 * opened tile, the paged lists, and what the store keeps after a reset or a failure. Most tests
 * start an app with the real epics, where `instead` may answer a request itself and undefined
 * leaves it to the usual answer. Fake timers come in only after the first cards were fetched, and
 * from then on the tests move time by hand.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import { renderWith, settle, type Answer, type SentRequest } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { CouponActions } from '../coupons/CouponActions';
import { couponEpics } from '../coupons/couponEpics';
import { couponReducer } from '../coupons/couponReducer';
import { CouponSelector } from '../coupons/CouponSelector';
import { rewardsEpics } from '../rewardsEpics';
import { CoinPull } from './CoinPull';
import { OpenableGiftCard } from './OpenableGiftCard';
import { ScratchCardActions } from './ScratchCardActions';
import { scratchCardEpics } from './scratchCardEpics';
import { ScratchCardSelectors } from './ScratchCardSelectors';

/**
 * Plays a whole gesture: touch at 400, move, and let go at the same point. A distance of 90 ends
 * at 490; a negative one goes up.
 */
const pull = (distance: number): void => {
  const coin = screen.getByTestId('pull_coin');
  fireEvent(coin, 'responderGrant', { nativeEvent: { pageY: 400 } });
  fireEvent(coin, 'responderMove', { nativeEvent: { pageY: 400 + distance } });
  fireEvent(coin, 'responderRelease', { nativeEvent: { pageY: 400 + distance } });
};

const start = async (
  instead?: (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>,
) => {
  const app = await startPayRent({ epics: [...couponEpics, ...scratchCardEpics, ...rewardsEpics], instead });
  // Counts by a piece of the url, so the piece has to be one that other requests don't contain.
  const asked = (part: string) => app.sent.filter(({ url }) => url.includes(part)).length;
  return { ...app, asked };
};

const STEP = 100;
/** In steps: what the screen draws sets further timers. */
const wait = async (ms: number): Promise<void> => {
  // Rounds up to whole steps: 250 ms take three steps and move the clock by 300.
  for (let left = ms; left > 0; left -= STEP) await act(() => jest.advanceTimersByTimeAsync(STEP));
};

test.each([
  [90, 1],
  [120, 1],
  [89, 0],
  [-40, 0],
])('a coin that is let go after %d points releases the card %d times', (distance, times) => {
  jest.useFakeTimers();
  const onCoinRelease = jest.fn();
  const onCoinMove = jest.fn();
  renderWith(
    undefined,
    <CoinPull onCoinMove={onCoinMove} onCoinRelease={onCoinRelease} releasePosition={90} />,
  );
  pull(distance);
  // The reported distance stays between 0 and the release position: 120 is told as 90, and -40 as
  // 0, while 89 passes as it is.
  expect(onCoinMove).toHaveBeenNthCalledWith(1, Math.min(90, Math.max(0, distance)));
  expect(onCoinRelease).toHaveBeenCalledTimes(times);
});

describe('a closed card', () => {
  const CARD = 5000;
  const AMOUNT = '₹40';

  // Brings the card to its open stage. `enter` is handed back as well, so that a test can leave
  // the stage and come in again.
  const open = async (instead?: Parameters<typeof start>[0]) => {
    const app = await start(instead);
    await app.send(CouponActions.fetchCouponRewards({ start: 0 }));
    jest.useFakeTimers();
    const page = renderWith(app, <OpenableGiftCard couponId={CARD} isSquare orderId={720_000} />);
    const enter = async (): Promise<void> => {
      fireEvent.press(screen.getByTestId(`closed_card_${CARD}`));
      await wait(1000);
    };
    await enter();
    return { ...app, ...page, enter };
  };

  test('is claimed once, though the payer leaves meanwhile and pulls again', async () => {
    // Replaced by the real resolver once the claim is sent. Until the test calls it, the request
    // stays under way.
    let answer = (): void => {};
    const { asked, enter } = await open(({ url }) =>
      url.includes('/claim')
        ? new Promise((resolve) => {
            answer = () => resolve(undefined);
          })
        : undefined,
    );
    pull(90);
    fireEvent.press(screen.getByTestId('gift_card_stage_close'));
    await wait(1000);
    expect(screen.queryByTestId('gift_card_stage')).toBeNull();
    await enter();
    // The second pull happens while the first claim still waits, so it must lead to no request of
    // its own.
    pull(90);
    await wait(2000);
    // Two seconds after the pull nothing is revealed yet, because the amount isn't known before
    // the answer.
    expect(screen.queryByTestId('revealed')).toBeNull();
    answer();
    await wait(100);
    expect(within(screen.getByTestId('revealed')).getByText(AMOUNT)).toBeOnTheScreen();
    // Two pulls, one request: a second one would mean that leaving the stage had forgotten the
    // claim.
    expect(asked('/claim')).toBe(1);
    // Nobody reports that an animation is over.
    await wait(9000);
    expect(screen.queryByTestId('gift_card_stage')).toBeNull();
    expect(screen.getByTestId(`opened_card_${CARD}`)).toBeOnTheScreen();
  });

  test.each<[string, Answer]>([
    ['is lost', { status: 500 }],
    ['is answered without a card', { body: { data: { message: 'Done' } } }],
    ['is answered without its amount', { body: { data: { status: 'CLAIMED', amount: null } } }],
  ])('stays closed when its claim %s, and can be pulled again', async (_how, answer) => {
    // Switches the bad answer off later, so the same card fails first and then succeeds.
    let isLost = true;
    const { asked } = await open(({ url }) => (url.includes('/claim') && isLost ? answer : undefined));
    pull(90);
    await wait(1500);
    expect(screen.getByText('Something went wrong.Please try again.')).toBeOnTheScreen();
    expect(screen.queryByTestId('revealed')).toBeNull();
    isLost = false;
    pull(90);
    await wait(500);
    expect(within(screen.getByTestId('revealed')).getByText(AMOUNT)).toBeOnTheScreen();
    // Here two requests are right: a failed claim must not block the next pull.
    expect(asked('/claim')).toBe(2);
  });
});

// The answer still names an amount of 40, but its status is `EXPIRED`, and the status has to
// decide what is said.
test('a card that was claimed too late promises no money', async () => {
  const app = await start(({ url }) =>
    url.includes('/claim') ? { body: { data: { status: 'EXPIRED', amount: 40 } } } : undefined,
  );
  await app.send(CouponActions.fetchCouponRewards({ start: 0 }));
  jest.useFakeTimers();
  renderWith(app, <OpenableGiftCard couponId={5000} isSquare orderId={720_000} />);
  fireEvent.press(screen.getByTestId('closed_card_5000'));
  await wait(1000);
  pull(90);
  await wait(500);
  expect(screen.getByText('Cashback Expired')).toBeOnTheScreen();
  expect(screen.queryByText(/added to your Wallet/)).toBeNull();
});

test('the list of cards ends after its last page, without the misses and without doubles', async () => {
  // Start 10 is sent twice on purpose. Only three requests may go out, which is counted at the
  // end.
  const { send, getState, asked } = await start();
  // The end is reached twice before a page comes, and pages come in any order.
  await send(...[0, 10, 10, 20].map((first) => CouponActions.fetchCouponRewards({ start: first })));
  const ids = CouponSelector.getAllCouponsRewards(getState()).map(({ couponId }) => couponId);
  expect(ids).toHaveLength(23);
  expect(new Set(ids).size).toBe(23);
  expect(CouponSelector.getHasMoreCouponCards(getState())).toBe(false);

  await send(...[0, 10, 20].map((first) => ScratchCardActions.fetchAllRewards({ start: first })));
  // By now the whole list has been fetched, so this page is skipped: the count of requests stays
  // at three, and the loader has to go off without an answer.
  await send(ScratchCardActions.fetchAllRewards({ start: 30 }));
  expect(ScratchCardSelectors.getAllRewards(getState())).toHaveLength(23);
  expect(ScratchCardSelectors.getAllRewardsLoader(getState())).toBe(false);
  expect(asked('coupon-cards?')).toBe(3);
  expect(asked('scratch-cards?')).toBe(3);
});

test('who leaves takes their cards along, also those that are still under way', async () => {
  const { send, getState, dispatch } = await start();
  await send(CouponActions.fetchCouponRewards({ start: 0 }));
  // Not awaited, unlike the fetch before it: this page and the claim are still open when the reset
  // comes.
  dispatch(CouponActions.fetchCouponRewards({ start: 10 }));
  dispatch(CouponActions.claimCouponCard({ orderId: 720_000, couponId: 5000 }));
  await send({ type: RESET_REDUCER });
  await settle();
  // Compared with a fresh state, so a late answer that wrote anything after the reset would show.
  expect(getState().couponReducer).toEqual(couponReducer.reducer(undefined, { type: '' }));
});

test('an order and a coupon may have the same number, and a failure takes no card away', () => {
  const card = (couponId: number, orderId: number) =>
    CouponActions.setCouponCardData({ data: { amount: couponId }, orderId, couponId });
  // Number 8 is the order of the first card and the coupon of the second. The error then hits
  // order 8, whose amount has to survive.
  const state = [
    card(7, 8),
    card(8, 9),
    CouponActions.setCouponCardData({ error: 'lost', orderId: 8, couponId: null }),
  ].reduce(couponReducer.reducer, couponReducer.reducer(undefined, { type: '' }));
  const root = { couponReducer: state } as Parameters<typeof CouponSelector.getCardOfOrder>[0];
  // Looked up as an order, 8 finds the amount 7; looked up by the other selector it finds the card
  // of coupon 8.
  expect(CouponSelector.getCardOfOrder(root, 8).amount).toBe(7);
  expect(CouponSelector.getCouponGiftCardDataForOrderId(root, 8).amount).toBe(8);
});
