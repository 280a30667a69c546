/*
 * Defines the Redux actions for coupons and the shapes they carry. A request action starts an epic
 * in couponEpics.ts, which answers with the matching success or failure action; list requests
 * carry a page, and some requests also carry callbacks for a caller that waits. The card actions
 * tie a card to both its order and its coupon, because a card is asked for by order but claimed by
 * coupon.
 */
import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { Waiting } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { CardEntries, CardEntry, CouponCardRecord, RewardItem } from '../rewardCards';
import type { ExpiringBalance, HistoryPage, HistoryRequest, WalletBalance } from '../wallet/WalletActions';

const PREFIX = 'FENDLOW_COUPON/';

/**
 * Only the types of requests are listed here; the types of the outcomes are written out where
 * their actions are created. All of them share the prefix, which keeps them apart from the action
 * types of other reducers.
 */
export const CouponActionTypes = {
  FETCH_COUPON_BALANCE_REQ: `${PREFIX}FETCH_COUPON_BALANCE_REQ`,
  GET_COUPON_DATA: `${PREFIX}GET_COUPON_DATA`,
  FETCH_EXPIRED_COUPON_BALANCE: `${PREFIX}FETCH_EXPIRED_COUPON_BALANCE`,
  FETCH_HISTORY: `${PREFIX}FETCH_HISTORY`,
  FETCH_AVAILABLE_COUPON: `${PREFIX}FETCH_AVAILABLE_COUPON`,
  FETCH_COUPON_REWARDS: `${PREFIX}FETCH_COUPON_REWARDS`,
  CLAIM_COUPON_SCRATCH_CARD: `${PREFIX}CLAIM_COUPON_SCRATCH_CARD`,
  FETCH_COUPON_COUNT_BALANCE: `${PREFIX}FETCH_COUPON_COUNT_BALANCE`,
  CONVERT_TO_COUPON: `${PREFIX}CONVERT_TO_COUPON`,
  FETCH_ALL_COUPONS: `${PREFIX}FETCH_ALL_COUPONS`,
  FETCH_TOTAL_CASHBACK_COUPON: `${PREFIX}FETCH_TOTAL_CASHBACK_COUPON`,
} as const;

const Types = CouponActionTypes;

type Id = number | string;

/** A discount on the fee of paying rent. */
export interface Coupon extends AnswerFields {
  /**
   * The one field that is always there as text: the reader in couponEpics.ts fills it through
   * `textOf`, and the history list falls back on it for both key and title.
   */
  readonly couponCode: string;
  readonly title?: string;
  /** Rupees. */
  readonly discount?: number;
  /**
   * Either a number or a string, as the server sent it; nothing here converts one to the other, so
   * readers must cope with both.
   */
  readonly createdAt?: number | string;
  readonly expirationDate?: number | string;
}

export interface CouponPage {
  readonly data: readonly Coupon[];
  /**
   * `start` and `rows` repeat what was asked for, not what arrived: a last page asked with 10 rows
   * may hold 3 coupons and still say 10.
   */
  readonly start: number;
  readonly rows: number;
  readonly moreRecords: boolean;
}

/** How many coupons the payer holds, and what they are worth in rupees. */
export interface CouponCountBalance extends AnswerFields {
  readonly activeCouponCount: number;
  readonly totalCouponAmount: number;
}

/**
 * Lets a caller wait for the answer through a promise's two functions. Both are optional, so the
 * same action can also be dispatched without anyone waiting.
 */
interface Asked<Answer> {
  readonly resolve?: (answer: Answer) => void;
  readonly reject?: (error: unknown) => void;
}

export type CouponCardRequest = Asked<CouponCardRecord> & { readonly orderId: Id };

/**
 * Adds the coupon to the order, since the claim's URL needs both. The coupon's id is also the key
 * under which the claim's progress is kept.
 */
export type CouponCardClaim = CouponCardRequest & {
  readonly couponId: Id;
  readonly rewardType?: string;
  /**
   * The error comes first and the card second. After a successful claim it is called with null and
   * the card, before the actions that put the card in the store have been returned.
   */
  readonly callback?: (error: unknown, card?: CouponCardRecord) => void;
};

export const CouponActions = {
  fetchCouponBalance: createAction<Asked<WalletBalance> | undefined>(Types.FETCH_COUPON_BALANCE_REQ),
  fetchCouponBalanceSuccess: createAction<WalletBalance>(`${PREFIX}FETCH_COUPON_BALANCE_SUCCESS`),
  fetchCouponBalanceFailure: createAction<unknown>(`${PREFIX}FETCH_COUPON_BALANCE_FAILURE`),
  fetchExpiredCouponBalance: createAction(Types.FETCH_EXPIRED_COUPON_BALANCE),
  fetchExpiredCouponSuccess: createAction<ExpiringBalance>(`${PREFIX}FETCH_EXPIRED_COUPON_BALANCE_SUCCESS`),
  fetchExpiredCouponFailure: createAction<unknown>(`${PREFIX}FETCH_EXPIRED_COUPON_BALANCE_FAILURE`),
  fetchCouponCountBalance: createAction<Asked<CouponCountBalance> | undefined>(
    Types.FETCH_COUPON_COUNT_BALANCE,
  ),
  fetchCouponCountBalanceSuccess: createAction<CouponCountBalance>(
    `${PREFIX}FETCH_COUPON_COUNT_BALANCE_SUCCESS`,
  ),
  fetchCouponCountBalanceFailure: createAction<unknown>(`${PREFIX}FETCH_COUPON_COUNT_BALANCE_FAILURE`),
  fetchTotalCashbackCoupon: createAction(Types.FETCH_TOTAL_CASHBACK_COUPON),
  /** Turns the wallet into a coupon. */
  convertToCoupon: createAction<Partial<Waiting> | undefined>(Types.CONVERT_TO_COUPON),

  // Lists
  fetchCouponHistory: createAction<HistoryRequest | undefined>(Types.FETCH_HISTORY),
  fetchCouponHistorySuccess: createAction<HistoryPage>(`${PREFIX}FETCH_HISTORY_SUCCESS`),
  fetchCouponHistoryFail: createAction(`${PREFIX}FETCH_HISTORY_FAIL`),
  fetchAvaialableCoupon: createAction<HistoryRequest | undefined>(Types.FETCH_AVAILABLE_COUPON),
  fetchAvailableCouponSuccess: createAction<CouponPage>(`${PREFIX}FETCH_AVAILABLE_COUPON_SUCCESS`),
  fetchAvailableCouponail: createAction(`${PREFIX}FETCH_AVAILABLE_COUPON_FAIL`),
  fetchAllCoupons: createAction<HistoryRequest | undefined>(Types.FETCH_ALL_COUPONS),
  fetchAllCouponsSuccess: createAction<CouponPage>(`${PREFIX}FETCH_ALL_COUPONS_SUCCESS`),
  fetchAllCouponsFailure: createAction(`${PREFIX}FETCH_ALL_COUPONS_FAILURE`),

  // Cards
  getCouponCardData: createAction<CouponCardRequest>(Types.GET_COUPON_DATA),
  claimCouponCard: createAction<CouponCardClaim>(Types.CLAIM_COUPON_SCRATCH_CARD),
  /** A card whose request has failed may have no id of a coupon. */
  setCouponCardData: createAction<
    CardEntry<CouponCardRecord> & { readonly orderId: Id; readonly couponId?: Id | null }
  >(`${PREFIX}SET_COUPON_CARD_DATA`),
  /** However it went: the card says what it held, or `hasFailed` that nobody knows. */
  couponClaimEnded: createAction<{ readonly couponId: Id; readonly hasFailed: boolean }>(
    `${PREFIX}COUPON_CLAIM_ENDED`,
  ),
  fetchCouponRewards: createAction<{ start?: number; rows?: number }>(Types.FETCH_COUPON_REWARDS),
  fetchAllRewardsSuccess: createAction<{
    /**
     * The whole list after joining the new page to the earlier ones, not just the page that came.
     */
    readonly updatedAllRewards: readonly RewardItem[];
    /**
     * Built with the coupon's id as key in `fetchCouponCards`, whatever the name suggests, so look
     * cards up by coupon.
     */
    readonly dataObjByOrderId: CardEntries<CouponCardRecord>;
    readonly totalCount: number;
    /**
     * Where the page that was asked for begins; 0 stands for the first page.
     */
    readonly start: number;
    /** How many cards the page held, those left out included. */
    readonly fetched: number;
  }>(`${PREFIX}FETCH_ALL_REWARDS_SUCCESS`),
  fetchAllRewardsFailure: createAction(`${PREFIX}FETCH_ALL_REWARDS_FAILURE`),
  clearCouponRewards: createAction(`${PREFIX}CLEAR_COUPON_REWARDS`),

  // The payment at hand
  /** The coupons that its fee has counted in. */
  applyCouponFromConv: createAction<readonly Coupon[]>(`${PREFIX}APPLY_COUPON_FROM_CONV`),
  removeAllCoupon: createAction(`${PREFIX}REMOVE_ALL_COUPON`),
};
