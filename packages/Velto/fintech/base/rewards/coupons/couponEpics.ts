/*
 * Turns coupon actions into server requests and their answers into further actions. Each request
 * is described to `suiteRequest` by the action it listens to, the call it makes, and what to
 * dispatch when it is done or has failed; the paged lists get most of that from `rewardsPage`.
 * Answers pass through small readers first, so the reducers receive checked fields. Some successes
 * start other requests: converting the wallet or winning on a card makes figures in the store out
 * of date, so they are fetched again.
 */
import { map, switchMap, timer } from 'rxjs';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { API_ERROR_MSG } from '@tavreno/common/shared/strings/outcomeStrings';
import {
  fieldsOf,
  numberOf,
  recordsOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { Refused } from '../../shared/Refused';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { answeredData, recordIn, sumOf } from '../answeredData';
import { couponCardOf, entriesOf, hasWon, isMiss, joinPage, readCard, readClaimedCard } from '../cardRecords';
import { RewardActions } from '../RewardActions';
import type { CouponCardRecord, RewardItem } from '../rewardCards';
import { rewardsPage, rowsOf } from '../rewardsPage';
import {
  allCouponsUrl,
  availableCouponsUrl,
  claimCouponCardUrl,
  convertWalletUrl,
  couponBalanceUrl,
  couponCardsUrl,
  couponCardUrl,
  couponHistoryUrl,
  expiringCouponsUrl,
  totalCashbackUrl,
  walletBalanceUrl,
} from '../rewardsUrls';
import { WalletActions } from '../wallet/WalletActions';
import { readBalance, readExpiring, readHistory } from '../wallet/walletAnswers';
import { CouponActions, type Coupon, type CouponCountBalance, type CouponPage } from './CouponActions';
import { CouponSelector } from './CouponSelector';

/**
 * The balances use this as their debounce, so several pages asking at nearly the same moment cause
 * one request.
 */
const PAUSE = 200;

/**
 * Lets numbers and strings through as they are, 0 included; null, objects and the rest become
 * undefined.
 */
const timeOf = (value: unknown): number | string | undefined =>
  typeof value === 'number' || typeof value === 'string' ? value : undefined;

/**
 * Null marks a card without a usable id. The `??` keeps an id of 0.
 */
const idOf = ({ id }: AnswerFields): number | string | null => timeOf(id) ?? null;

/**
 * The raw row is spread first so that the checked fields replace its own. The rest, such as `id`,
 * `amount` and `transactionTypeId`, comes along unchecked, and the history list relies on it. A
 * date of null becomes undefined here, which is why that list need only test for undefined.
 */
const readCoupon = (row: AnswerFields): Coupon => ({
  ...row,
  couponCode: textOf(row.couponCode),
  title: textOf(row.title) || undefined,
  discount: numberOf(row.discount),
  createdAt: timeOf(row.createdAt),
  expirationDate: timeOf(row.expirationDate),
});

/**
 * The offset and size come from the request, not the answer. `moreRecords` must be exactly true: a
 * missing value, or a 1, ends the paging.
 */
const readPage = (
  { rewards, moreRecords }: AnswerFields,
  page: Pick<CouponPage, 'start' | 'rows'>,
): CouponPage => ({ ...page, data: rowsOf(rewards).map(readCoupon), moreRecords: moreRecords === true });

const fetchAvailableCoupon = suiteRequest(
  rewardsPage({
    on: CouponActions.fetchAvaialableCoupon,
    url: availableCouponsUrl,
    came: (data, page) => CouponActions.fetchAvailableCouponSuccess(readPage(data, page)),
    failed: CouponActions.fetchAvailableCouponail,
  }),
);

const fetchAllCoupon = suiteRequest(
  rewardsPage({
    on: CouponActions.fetchAllCoupons,
    url: allCouponsUrl,
    came: (data, page) => CouponActions.fetchAllCouponsSuccess(readPage(data, page)),
    failed: CouponActions.fetchAllCouponsFailure,
  }),
);

const readCountBalance = (data: AnswerFields): CouponCountBalance => ({
  ...data,
  activeCouponCount: numberOf(data.activeCouponCount),
  totalCouponAmount: numberOf(data.totalCouponAmount),
});

const fetchCouponCountBalance = suiteRequest({
  on: CouponActions.fetchCouponCountBalance,
  debounce: PAUSE,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(couponBalanceUrl(), headersWithAuthToken(state)).pipe(answeredData),
  answer: readCountBalance,
  // Read by the same function as `answer`, so both give the same figures.
  done: (data) => CouponActions.fetchCouponCountBalanceSuccess(readCountBalance(data)),
  failed: () => CouponActions.fetchCouponCountBalanceFailure(null),
});

// Balances

const fetchCouponBalance = suiteRequest({
  on: CouponActions.fetchCouponBalance,
  debounce: PAUSE,
  // Asks the wallet's balance URL, not a coupon one; the answer is a `WalletBalance`.
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(walletBalanceUrl(), headersWithAuthToken(state)).pipe(answeredData),
  answer: readBalance,
  done: (data) => CouponActions.fetchCouponBalanceSuccess(readBalance(data)),
  // The error is dropped and the reducer gets null, as with the other two balances.
  failed: () => CouponActions.fetchCouponBalanceFailure(null),
});

const fetchExpiringCouponBalance = suiteRequest({
  on: CouponActions.fetchExpiredCouponBalance,
  debounce: PAUSE,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(expiringCouponsUrl(), headersWithAuthToken(state)).pipe(answeredData),
  // There is no `answer` here, because this action carries nothing for a caller to wait on.
  done: (data) => CouponActions.fetchExpiredCouponSuccess(readExpiring(data)),
  failed: () => CouponActions.fetchExpiredCouponFailure(null),
});

const fetchCouponHistory = suiteRequest(
  rewardsPage({
    on: CouponActions.fetchCouponHistory,
    url: couponHistoryUrl,
    // Unlike the coupon pages, `readHistory` also takes the third argument.
    came: (data, page, answer) => CouponActions.fetchCouponHistorySuccess(readHistory(data, page, answer)),
    failed: CouponActions.fetchCouponHistoryFail,
  }),
);

/** What was there before stays when there is nothing new. */
const fetchTotalCashback = suiteRequest({
  on: CouponActions.fetchTotalCashbackCoupon,
  overlap: 'latest',
  // Not piped through `answeredData` as the balances are, so `done` receives the body itself,
  // possibly null, and has to open `data` on its own.
  request: (_action, state, { ajax }) =>
    ajax.get<{ data?: unknown } | null>(totalCashbackUrl(), headersWithAuthToken(state)),
  done: (answer) => {
    if (isEmpty(answer?.data)) return undefined;
    const { totalCashback } = recordIn(answer?.data);
    return RewardActions.setTotalCashback({ totalCashback: sumOf(totalCashback) });
  },
  failed: () => showNewToast(API_ERROR_MSG.COMMON_ERROR),
});

/**
 * Moves the wallet's money into a coupon, so it changes things on the server, unlike the reads
 * above. A second request while one is running must not convert again, hence the overlap of
 * 'first'.
 */
const convertToCoupon = suiteRequest({
  on: CouponActions.convertToCoupon,
  overlap: 'first',
  once: true,
  request: (_action, state, { ajax }) =>
    ajax.post<unknown>(convertWalletUrl(), {}, headersWithAuthToken(state)).pipe(
      map(({ response }) => {
        // The answer counts as a success only if it holds some data. Throwing inside `map` turns
        // an empty answer into an error of the stream, so it ends in `failed` with a toast instead
        // of in `done`.
        const { data } = fieldsOf(response);
        // Whatever it says: the wallet has been converted.
        if (!data || isEmpty(data)) throw new Refused('no data');
        return { response: data };
      }),
    ),
  answer: () => undefined,
  // The new coupon changes both the count and the worth, so they are asked for again rather than
  // worked out here.
  done: () => CouponActions.fetchCouponCountBalance(),
  failed: () => showNewToast(otherServicesStrings.somethingWentWrongError),
});

// Cards

const ROWS = 10;
/** The card is made when the payment is verified, which may be a moment ago. */
const CARD_DELAY = 1000;

/**
 * Cards are joined and stored by this id; it must match the key that claims use.
 */
const cardId = ({ couponId }: RewardItem) => couponId;

const fetchCouponCards = suiteRequest({
  on: CouponActions.fetchCouponRewards,
  overlap: 'first',
  // Requests are told apart by their offset, so one for the page at 0 does not hold back one for
  // the page at 10.
  key: ({ payload }) => payload.start,
  request: ({ payload: { start = 0, rows = ROWS } }, state, { ajax }) =>
    ajax.get<unknown>(couponCardsUrl(start, rows), headersWithAuthToken(state)).pipe(answeredData),
  // The default of 0 must be the same as in `request`, or the page would be joined at another
  // place than the one it was fetched for.
  done: ({ data, totalCount }, { payload: { start = 0 } }, state) => {
    const items: RewardItem[] = isEmpty(data) ? [] : recordsOf(data);
    // The loose comparison drops both null and undefined: a card without a coupon's id has no key
    // to be stored or claimed by. Misses are left out too.
    const shown = items.filter((item) => item.couponId != null && !isMiss(item));
    // A page of 10 with 3 cards left out has 7 in `shown`, yet `fetched` says 10. A count built
    // from 7 could stay below the total for good, and `getHasMoreCouponCards` would go on
    // promising pages.
    return CouponActions.fetchAllRewardsSuccess({
      updatedAllRewards: joinPage(CouponSelector.getAllCouponsRewards(state), shown, start, cardId),
      dataObjByOrderId: entriesOf(shown, cardId, couponCardOf),
      totalCount: numberOf(totalCount),
      start,
      fetched: items.length,
    });
  },
  failed: () => CouponActions.fetchAllRewardsFailure(),
});

const getCouponCardData = suiteRequest({
  on: CouponActions.getCouponCardData,
  // The call is made inside `switchMap`, so nothing is sent until the delay of 1000 ms is over.
  // The timer fires once, which makes it a single request.
  request: ({ payload: { orderId } }, state, { ajax }) =>
    timer(CARD_DELAY).pipe(
      switchMap(() => ajax.get<unknown>(couponCardUrl(orderId), headersWithAuthToken(state))),
      map(({ response }) => ({ response: readCard(response) })),
    ),
  // The caller knows only the order, so the coupon's id is taken from the card that came.
  done: (data, { payload: { orderId } }) =>
    CouponActions.setCouponCardData({ data, orderId, couponId: idOf(data) }),
  // The error is stored in place of the data under the same order, so a page waiting for that
  // order learns of the failure.
  failed: (error, { payload: { orderId } }) =>
    CouponActions.setCouponCardData({ error, orderId, couponId: null }),
});

/** A claim is made once, however often it is asked for meanwhile. One that was lost may be made again. */
const claimCouponCard = suiteRequest({
  on: CouponActions.claimCouponCard,
  overlap: 'first',
  // Keyed by coupon, so claims of two different cards do not get in each other's way.
  key: ({ payload }) => payload.couponId,
  once: true,
  // The body is empty: order, coupon and reward type all travel in the URL.
  request: ({ payload: { orderId, couponId, rewardType } }, state, { ajax }) =>
    ajax
      .post<unknown>(claimCouponCardUrl(orderId, couponId, rewardType), {}, headersWithAuthToken(state))
      .pipe(map(({ response }) => ({ response: readClaimedCard(response) }))),
  done: (answer, { payload: { orderId, couponId, callback } }) => {
    const data: CouponCardRecord = answer;
    // Runs before the actions below are returned, so the callback must use the card it is given
    // and not look for it in the store.
    callback?.(null, data);
    // The card goes first and the end of the claim second, so whoever sees the claim ended already
    // finds the card. A card that won gives five actions, the last three refreshing the history,
    // the total cashback and the wallet; any other card gives two.
    return [
      CouponActions.setCouponCardData({ data, orderId, couponId }),
      CouponActions.couponClaimEnded({ couponId, hasFailed: false }),
      // No page hears that the card was closed, so those that show the money are told here.
      ...(hasWon(data)
        ? [
            RewardActions.fetchRewardsHistory(),
            CouponActions.fetchTotalCashbackCoupon(),
            WalletActions.fetchWalletBalance(),
          ]
        : []),
    ];
  },
  // The same two actions in the same order as after a success, with the error in place of the
  // card. Without the second one the claim would not be marked as ended.
  failed: (error, { payload: { orderId, couponId } }) => [
    CouponActions.setCouponCardData({ error, orderId, couponId }),
    CouponActions.couponClaimEnded({ couponId, hasFailed: true }),
  ],
});

/** The coupons that a payer holds, and the cards that hold new ones. */
export const couponEpics = [
  fetchCouponBalance,
  fetchExpiringCouponBalance,
  fetchCouponHistory,
  fetchAvailableCoupon,
  fetchAllCoupon,
  fetchCouponCountBalance,
  fetchTotalCashback,
  convertToCoupon,
  fetchCouponCards,
  getCouponCardData,
  claimCouponCard,
];
