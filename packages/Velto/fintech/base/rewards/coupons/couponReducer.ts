import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { fetchConvFeeSuccessNewPaymentFlow } from '../../payrent/state/POCActions';
import type { CardEntries, CouponCardRecord, RewardItem } from '../rewardCards';
import type { ExpiringBalance } from '../wallet/WalletActions';
import { CouponActions, type Coupon } from './CouponActions';
import { updateHistory, type CouponsOfYear } from './couponHistory';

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
  expiring: ExpiringBalance | null;
  allCoupons: Pages<CouponsOfYear>;
  isFetching: boolean;

  /** How the lists stand. */
  requests: { available: Asked; all: Asked };
}

const NO_PAGES: Pages<never> = { data: [], start: 0, moreRecords: false };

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
  filteredAllRewards: [],
  rewardsLoaders: { allRewards: false },
  activeCouponCount: 0,
  totalCouponAmount: 0,
  balance: 0,
  expiring: null,
  allCoupons: NO_PAGES,
  isFetching: false,
  requests: { available: NOT_ASKED, all: NOT_ASKED },
};

const loading = (allRewards: boolean): Pick<CouponState, 'rewardsLoaders'> => ({
  rewardsLoaders: { allRewards },
});

const answers = createImmutableReducer<CouponState>(START, (on) => {
  on(CouponActions.applyCouponFromConv, (state, appliedCoupon) => ({ ...state, appliedCoupon }));
  on(CouponActions.removeAllCoupon, (state) => ({ ...state, appliedCoupon: [] }));
  on(fetchConvFeeSuccessNewPaymentFlow, (state, { pocFee }) => ({
    ...state,
    currConvFee: pocFee?.chargeInRupees ?? 0,
  }));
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
  on(CouponActions.fetchExpiredCouponSuccess, (state, expiring) => ({ ...state, expiring }));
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

  on(CouponActions.setCouponCardData, (state, { data, error, orderId, couponId }) => ({
    ...state,
    cards: { ...state.cards, [couponId ?? orderId]: { data, error } },
  }));
  on(CouponActions.fetchCouponRewards, (state) => ({ ...state, ...loading(true) }));
  on(CouponActions.fetchAllRewardsFailure, (state) => ({ ...state, ...loading(false) }));
  on(
    CouponActions.fetchAllRewardsSuccess,
    (state, { updatedAllRewards, dataObjByOrderId, totalCount, start, fetched }) => {
      const count = start + (fetched ?? Object.keys(dataObjByOrderId).length);
      return {
        ...state,
        ...loading(false),
        allCouponsRewards: updatedAllRewards,
        cards: { ...state.cards, ...dataObjByOrderId },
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
  }),
  onSignOut: 'clear',
};
