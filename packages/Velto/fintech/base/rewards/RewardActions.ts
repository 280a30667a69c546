/*
 * Defines the Redux actions for the jackpot and for what payments have earned, along with the
 * shapes of their payloads. A request action starts a piece of work, and its outcome comes back as
 * a separate action that carries the data or the failure. Request types are exported by name,
 * while the types of the outcomes exist just inside their creators and are reached through these.
 */
import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { failing } from './failing';
import type { RewardsOfYear, UnclaimedCouponItem } from './rewardOffers';

/**
 * Shared by the named types and the inline ones, which keeps these actions apart from those of
 * other slices.
 */
const PREFIX = 'FENDLOW_REWARDS/';

/**
 * Holds the six requests. A new request belongs here if something must match it by its text; an
 * outcome can be matched through its creator.
 */
export const RewardActionTypes = {
  FETCH_JACKPOT_WINNERS_LIST_REQ: `${PREFIX}FETCH_JACKPOT_WINNERS_LIST_REQ`,
  FETCH_JACKPOT_AMOUNT: `${PREFIX}FETCH_JACKPOT_AMOUNT`,
  FETCH_JACKPOT_WINNER_DETAIL: `${PREFIX}FETCH_JACKPOT_WINNER_DETAIL`,
  FETCH_REWARDS_HISTORY: `${PREFIX}FETCH_REWARDS_HISTORY`,
  FETCH_UNCLAIMED_COUPONS: `${PREFIX}FETCH_UNCLAIMED_COUPONS`,
  CLAIM_REWARD_COUPON: `${PREFIX}CLAIM_REWARD_COUPON`,
} as const;

const Types = RewardActionTypes;

/**
 * Extends the loose answer record, so fields beyond the name can be carried along, but they need
 * checking before use.
 */
export interface JackpotWinner extends AnswerFields {
  readonly fullName: string;
}

/**
 * One titled group of winners, in the `title` and `data` form that a React Native SectionList
 * takes as a section.
 */
export interface JackpotWinners {
  readonly title: string;
  readonly data: readonly JackpotWinner[];
}

/** What is configured for the jackpot, and whether it is open now. */
export interface Jackpot extends AnswerFields {
  /**
   * Either date may be missing, and may come as a number or as text, so parse it before comparing.
   */
  readonly from_date?: number | string;
  readonly to_date?: number | string;
  /**
   * The state uses this same spelling, and RewardsSelectors reads it by that key.
   */
  readonly isJackpotElgible?: boolean;
}

/** What a claimed coupon is, and holds to. */
export interface CouponClaimAnswer {
  /**
   * Two ids are nested here: the outer one is the coupon's, the one in `offerDetails` is the
   * offer's. Don't match one against the other.
   */
  readonly couponDetails: {
    readonly id: number | string;
    /**
     * Optional even in a successful claim, so a reader has to cope with a coupon that has no code.
     */
    readonly couponCode?: string;
    readonly couponStatus?: string;
    readonly offerDetails: { readonly id: number | string; readonly validityTo?: number | string };
  };
}

/** A coupon of a brand that a payment has earned. */
export interface PostTransactionCoupon extends AnswerFields {
  /**
   * May be missing as a whole, and so may its id; the other fields are loosely typed.
   */
  readonly offer?: { readonly offerId?: number | string } & AnswerFields;
}

export const RewardActions = {
  // The jackpot
  /** Both as decimal texts. */
  fetchJackpotWinnerListReq: createAction<{ page: string; count: string }>(
    Types.FETCH_JACKPOT_WINNERS_LIST_REQ,
  ),
  /** `formattedData` has the winners of every page so far. */
  fetchJackpotWinnerListSuccess: createAction<{
    /**
     * Since this is cumulative, a reducer should put it in place of the old list; appending it
     * would repeat the earlier pages.
     */
    formattedData: readonly JackpotWinners[];
    totalCount: number;
    currentCount: number;
  }>(`${PREFIX}FETCH_JACKPOT_WINNERS_LIST_SUCCESS`),
  hideJackpotLoader: createAction(`${PREFIX}HIDE_JACKPOT_LOADER`),
  updateJackpotPageNumber: createAction<number>(`${PREFIX}UPDATE_JACKPOT_PAGE_NUMBER`),
  fetchJackpotAmount: createAction<{ groupConfig?: string; groupName?: string }>(Types.FETCH_JACKPOT_AMOUNT),
  fetchJackpotAmountSuccess: createAction<Jackpot | null>(`${PREFIX}FETCH_JACKPOT_AMOUNT_SUCCESS`),
  fetchJackpotWinnerDetail: createAction(Types.FETCH_JACKPOT_WINNER_DETAIL),
  fetchJackpotWinnerDetailSuccess: createAction<{ winnersCount?: number; ifAnyJackpotWinner?: boolean }>(
    `${PREFIX}FETCH_JACKPOT_WINNER_DETAIL_SUCCESS`,
  ),
  saveUserHadASuccPaymentToday: createAction<boolean>(`${PREFIX}SAVE_USER_HAD_A_SUCC_PAYMENT_TODAY`),
  /** The payer has answered its sheet, and won't see it again. */
  hideJackpotPopUpRetV2: createAction(`${PREFIX}HIDE_JACKPOT_POP_UP_RET_V2`),

  // What payments have earned
  setTotalCashback: createAction<{ totalCashback?: number } | null>(`${PREFIX}SET_TOTAL_CASHBACK`),
  fetchRewardsHistory: createAction(Types.FETCH_REWARDS_HISTORY),
  setRewardsHistory: createAction<readonly RewardsOfYear[] | null>(`${PREFIX}SET_REWARDS_HISTORY`),
  fetchRewardsHistoryFailure: failing(`${PREFIX}FETCH_REWARDS_HISTORY_FAILURE`),
  setPostTransactionCoupons: createAction<readonly PostTransactionCoupon[]>(
    `${PREFIX}SET_POST_TRANSACTION_COUPONS`,
  ),
  fetchUnclaimedCoupons: createAction(Types.FETCH_UNCLAIMED_COUPONS),
  setUnclaimedCoupons: createAction<readonly UnclaimedCouponItem[] | null>(`${PREFIX}SET_UNCLAIMED_COUPONS`),
  fetchUnclaimedCouponsFailure: failing(`${PREFIX}FETCH_UNCLAIMED_COUPONS_FAILURE`),
  /** With the `rawData` of the coupon. */
  claimRewardCoupon: createAction<AnswerFields>(Types.CLAIM_REWARD_COUPON),
  claimRewardCouponSuccess: createAction<CouponClaimAnswer>(`${PREFIX}CLAIM_REWARD_COUPON_SUCCESS`),
  claimRewardCouponFailure: failing(`${PREFIX}CLAIM_REWARD_COUPON_FAILURE`),
  fetchFirstPaymentCashbackResolved: createAction<unknown>(`${PREFIX}FETCH_FIRST_PAYMENT_CASHBACK_RESOLVED`),
};
