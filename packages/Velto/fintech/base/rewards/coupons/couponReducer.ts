/*
 * Keeps the coupon part of the store: the coupons of the payment at hand, the reward cards with
 * their claims, and the payer's balance and lists. `answers` turns actions into new states, and
 * `keepRequests` joins it with the asked, came and failed actions that tell how the three lists in
 * `requests` stand. Cards are kept by coupon id, while `cardIdOfOrder` leads from an order to that
 * id, so the handlers that store cards write both maps together. Paged lists begin afresh when a
 * page's `start` is 0 and grow otherwise.
 */
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { fetchConvFeeSuccessNewPaymentFlow } from '../../payrent/state/POCActions';
import { countWith, joinEntry } from '../cardRecords';
import type { CardEntries, CouponCardRecord, RewardItem } from '../rewardCards';
import type { ExpiringBalance, HistoryPage } from '../wallet/WalletActions';
import { CouponActions, type Coupon } from './CouponActions';
import { updateHistory, type CouponsOfYear } from './couponHistory';

type Id = number | string;

interface Pages<Item> {
  readonly data: readonly Item[];
  /** Of the next page. */
  readonly start: number;
  readonly moreRecords: boolean;
}

export interface CouponState {
  // The payment at hand
  appliedCoupon: readonly Coupon[];
  availableCoupons: Pages<Coupon>;
  /** Rupees. */
  currConvFee: number;

  // Cards
  /** By the ids of their coupons. */
  cards: CardEntries<CouponCardRecord>;
  /** The ids of coupons by their cards' orders: the same number may be an order here and a coupon there. */
  cardIdOfOrder: Readonly<Record<string, Id>>;
  /** How the claims of cards stand, by the ids of their coupons. */
  claims: Readonly<Record<string, Asked['status']>>;
  allCouponsRewards: readonly RewardItem[];
  allCouponsRewardsTotalCount: number;
  allCouponsFetchCount: number;
  allCouponsRewardsStart: number;
  filteredAllRewards: readonly RewardItem[];
  rewardsLoaders: { allRewards: boolean };

  // What the payer holds
  activeCouponCount: number;
  /** Rupees. */
  totalCouponAmount: number;
  /** Rupees. */
  balance: number;
  history: HistoryPage | null;
  expiring: ExpiringBalance | null;
  allCoupons: Pages<CouponsOfYear>;
  /**
   * True from `fetchAllCoupons` until its success or failure; the requests for the other lists
   * don't touch it.
   */
  isFetching: boolean;

  /** How the lists stand. */
  requests: { available: Asked; all: Asked; cards: Asked };
}

/**
 * With `never` as its item type, this one empty value fits both the pages of coupons and the pages
 * of years.
 */
const NO_PAGES: Pages<never> = { data: [], start: 0, moreRecords: false };

/**
 * The list of cards and its counters, used in the starting state and again by
 * `clearCouponRewards`. `cards`, `cardIdOfOrder` and `claims` are not among them, so what is known
 * of single cards outlives a clearing of the list.
 */
const NO_CARDS = {
  allCouponsRewards: [],
  allCouponsRewardsTotalCount: 0,
  allCouponsFetchCount: 0,
  allCouponsRewardsStart: 0,
} satisfies Partial<CouponState>;

const START: CouponState = {
  ...NO_CARDS,
  appliedCoupon: [],
  availableCoupons: NO_PAGES,
  currConvFee: 0,
  cards: {},
  cardIdOfOrder: {},
  claims: {},
  filteredAllRewards: [],
  rewardsLoaders: { allRewards: false },
  activeCouponCount: 0,
  totalCouponAmount: 0,
  balance: 0,
  history: null,
  expiring: null,
  allCoupons: NO_PAGES,
  isFetching: false,
  requests: { available: NOT_ASKED, all: NOT_ASKED, cards: NOT_ASKED },
};

const loading = (allRewards: boolean): Pick<CouponState, 'rewardsLoaders'> => ({
  rewardsLoaders: { allRewards },
});

/**
 * Changes one entry in a copy of the claims, so several cards can be claimed at once without
 * touching each other's status.
 */
const withClaim = (state: CouponState, couponId: Id, status: Asked['status']): CouponState => ({
  ...state,
  claims: { ...state.claims, [couponId]: status },
});

/**
 * Turns the cards round, from coupon id to order: a card kept under 7 with order 42 gives `{ '42':
 * '7' }`. The ids come out as strings, because `Object.entries` yields string keys. If two cards
 * name the same order, the later one stays.
 */
const idsByOrder = (cards: CardEntries<CouponCardRecord>): Record<string, Id> =>
  Object.fromEntries(Object.entries(cards).map(([couponId, { data }]) => [String(data?.orderId), couponId]));

const answers = createImmutableReducer<CouponState>(START, (on) => {
  on(CouponActions.applyCouponFromConv, (state, appliedCoupon) => ({ ...state, appliedCoupon }));
  on(CouponActions.removeAllCoupon, (state) => ({ ...state, appliedCoupon: [] }));
  on(fetchConvFeeSuccessNewPaymentFlow, (state, { pocFee }) => ({
    ...state,
    currConvFee: pocFee?.chargeInRupees ?? 0,
  }));
  // `start` moves on by the payload's `rows` and not by the length of `data`: start 20 with rows
  // 10 gives 30, even if fewer coupons came.
  on(CouponActions.fetchAvailableCouponSuccess, (state, { data, start, rows, moreRecords }) => ({
    ...state,
    availableCoupons: {
      data: start === 0 ? data : [...state.availableCoupons.data, ...data],
      start: start + rows,
      moreRecords,
    },
  }));

  on(CouponActions.fetchCouponBalanceSuccess, (state, { walletBalance }) => ({
    ...state,
    balance: walletBalance,
  }));
  // A later page is joined behind the stored entries, and the result gets `start: 0` because it
  // now reaches back to the first one. Its other fields are those of the newest page.
  on(CouponActions.fetchCouponHistorySuccess, (state, page) => ({
    ...state,
    history:
      page.start === 0 ? page : { ...page, start: 0, data: [...(state.history?.data ?? []), ...page.data] },
  }));
  on(CouponActions.fetchExpiredCouponSuccess, (state, expiring) => ({ ...state, expiring }));
  // A failed request also drops the earlier answer, so an old expiring balance doesn't stay in the
  // state.
  on(CouponActions.fetchExpiredCouponFailure, (state) => ({ ...state, expiring: null }));
  on(CouponActions.fetchCouponCountBalanceSuccess, (state, { activeCouponCount, totalCouponAmount }) => ({
    ...state,
    activeCouponCount,
    totalCouponAmount,
  }));

  on(CouponActions.fetchAllCoupons, (state) => ({ ...state, isFetching: true }));
  on(CouponActions.fetchAllCouponsFailure, (state) => ({ ...state, isFetching: false }));
  on(CouponActions.fetchAllCouponsSuccess, (state, { data, start, rows, moreRecords }) => ({
    ...state,
    isFetching: false,
    allCoupons: { data: updateHistory(state, start, data), start: start + rows, moreRecords },
  }));

  // A failure that names no coupon may still be about a card that is known by its order.
  on(CouponActions.setCouponCardData, (state, { orderId, couponId, ...entry }) => {
    // The action's own coupon id goes first, then the id stored for its order. If order 42 was
    // stored with coupon 7, a later action with order 42 alone still reaches card 7. With neither
    // id the same state object goes back, so nothing is filed under the key `undefined`.
    const id = couponId ?? state.cardIdOfOrder[orderId];
    return id === undefined
      ? state
      : {
          ...state,
          cards: { ...state.cards, [id]: joinEntry(state.cards[id], entry) },
          cardIdOfOrder: { ...state.cardIdOfOrder, [orderId]: id },
        };
  });
  on(CouponActions.claimCouponCard, (state, { couponId }) => withClaim(state, couponId, 'pending'));
  on(CouponActions.couponClaimEnded, (state, { couponId, hasFailed }) =>
    withClaim(state, couponId, hasFailed ? 'error' : 'success'),
  );
  on(CouponActions.fetchCouponRewards, (state) => ({ ...state, ...loading(true) }));
  on(CouponActions.fetchAllRewardsFailure, (state) => ({ ...state, ...loading(false) }));
  on(
    CouponActions.fetchAllRewardsSuccess,
    (state, { updatedAllRewards, dataObjByOrderId, totalCount, start, fetched }) => {
      // One count is both the number fetched and the start of the next page, so the two fields
      // can't drift apart. The list itself is replaced by `updatedAllRewards`, while the cards are
      // merged over those already known.
      const count = countWith(state.allCouponsFetchCount, start, fetched, totalCount);
      return {
        ...state,
        ...loading(false),
        allCouponsRewards: updatedAllRewards,
        cards: { ...state.cards, ...dataObjByOrderId },
        cardIdOfOrder: { ...state.cardIdOfOrder, ...idsByOrder(dataObjByOrderId) },
        allCouponsRewardsTotalCount: totalCount,
        allCouponsFetchCount: count,
        allCouponsRewardsStart: count,
      };
    },
  );
  on(CouponActions.clearCouponRewards, (state) => ({ ...state, ...NO_CARDS }));
});

/** The coupons that a payer holds, and those of the payment at hand. */
export const couponReducer: Slice<CouponState> = {
  reducer: keepRequests(answers, {
    available: {
      asked: CouponActions.fetchAvaialableCoupon,
      came: CouponActions.fetchAvailableCouponSuccess,
      failed: CouponActions.fetchAvailableCouponail,
    },
    all: {
      asked: CouponActions.fetchAllCoupons,
      came: CouponActions.fetchAllCouponsSuccess,
      failed: CouponActions.fetchAllCouponsFailure,
    },
    cards: {
      asked: CouponActions.fetchCouponRewards,
      came: CouponActions.fetchAllRewardsSuccess,
      failed: CouponActions.fetchAllRewardsFailure,
      dropped: CouponActions.clearCouponRewards,
    },
  }),
  onSignOut: 'clear',
};
