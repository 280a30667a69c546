/*
 * Reads the coupon and wallet slices of the store for the reward pages. Most selectors just pick a
 * field and so return the very reference the reducer holds; those that build an object are
 * memoised, and those that may find nothing return a shared empty object. Cards are stored by
 * coupon, with a second table that leads from an order to its card.
 */
import { createSelector } from '@reduxjs/toolkit';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { CouponCardRecord } from '../rewardCards';
import type { WalletState } from '../wallet/walletReducer';
import type { CouponState } from './couponReducer';

/**
 * Just the two slices that are read, so any larger state that contains them fits.
 */
interface State {
  readonly couponReducer: CouponState;
  readonly walletReducer: WalletState;
}

/**
 * Makes a selector from a field's name. `Name` ties the result to that field:
 * `coupons('isFetching')` returns the type of `isFetching`, and a misspelt name does not compile.
 */
const coupons =
  <Name extends keyof CouponState>(name: Name) =>
  ({ couponReducer }: State): CouponState[Name] =>
    couponReducer[name];

/**
 * The result is a new object, so it is memoised: it is rebuilt only when the list's state is
 * replaced. Without that, each call would return a different reference and a subscribed component
 * would render again after unrelated actions.
 */
const pagesOf = (name: 'availableCoupons' | 'allCoupons') =>
  createSelector([coupons(name)], ({ start, moreRecords }) => ({ start, moreRecords }));

/**
 * Two steps: order to card id, then card id to card. If order 12 belongs to card 7, this reads
 * `cards[7]`.
 */
const cardOfOrder = ({ cards, cardIdOfOrder }: CouponState, orderId: number | string) =>
  cards[cardIdOfOrder[orderId] ?? ''];

export const CouponSelector = {
  // The payment at hand
  getAppliedCoupons: coupons('appliedCoupon'),
  getAvailableCoupon: ({ couponReducer }: State) => couponReducer.availableCoupons.data,
  getAvailableCouponDetails: pagesOf('availableCoupons'),
  getCurrConvFee: coupons('currConvFee'),

  // The wallet's history
  getNonExpiredTransactionHistory: ({ walletReducer }: State) => walletReducer.history.nonExpiredData,
  getHistoryDataCount: ({ walletReducer }: State) => walletReducer.history.totalCount,
  getEarnedAmount: ({ walletReducer }: State) => walletReducer.totalAmount,

  // Cards
  getAllCouponsRewards: coupons('allCouponsRewards'),
  getCouponsRewardsTotalCount: coupons('allCouponsRewardsTotalCount'),
  getCouponsRewardsFetchCount: coupons('allCouponsFetchCount'),
  getCouponsRewardsStart: coupons('allCouponsRewardsStart'),
  getFilteredAllCouponRewards: coupons('filteredAllRewards'),
  getCouponsRewardsLoader: ({ couponReducer }: State) => couponReducer.rewardsLoaders.allRewards,
  // The number is tried as a coupon's id first and as an order's second, so where both exist the
  // coupon's card wins. An entry that holds only an error has no data and gives the empty object
  // as well.
  getCouponGiftCardDataForOrderId: ({ couponReducer }: State, id: number | string): CouponCardRecord =>
    (couponReducer.cards[id] ?? cardOfOrder(couponReducer, id))?.data ?? EMPTY_STATE.OBJECT,
  /** For who knows only the order: its number may be that of another card's coupon. */
  getCardOfOrder: ({ couponReducer }: State, orderId: number | string): CouponCardRecord =>
    cardOfOrder(couponReducer, orderId)?.data ?? EMPTY_STATE.OBJECT,
  // A coupon that nobody has tried to claim has no entry, and reads as 'init' rather than
  // undefined.
  getClaimStatus: ({ couponReducer }: State, couponId: number | string) =>
    couponReducer.claims[couponId] ?? 'init',
  /** There are pages that nobody has asked for. */
  getHasMoreCouponCards: ({ couponReducer }: State): boolean =>
    couponReducer.allCouponsFetchCount < couponReducer.allCouponsRewardsTotalCount,

  // What the payer holds
  getActiveCouponCount: coupons('activeCouponCount'),
  getActiveCouponBalance: coupons('totalCouponAmount'),
  getAllCoupon: ({ couponReducer }: State) => couponReducer.allCoupons.data,
  getAllCouponDetails: pagesOf('allCoupons'),
  getIsFetchingCouponState: coupons('isFetching'),

  getAvailableCouponRequest: ({ couponReducer }: State) => couponReducer.requests.available.status,
  getCouponCardsRequest: ({ couponReducer }: State) => couponReducer.requests.cards.status,
  // Kept apart from the data, so that a list can show its earlier rows while a page is pending or
  // has failed; the history list looks for 'pending' and 'error'.
  getAllCouponRequest: ({ couponReducer }: State) => couponReducer.requests.all.status,
};
