/*
 * Keeps the state behind the rewards tab: cashback, history, coupons, the jackpot and vouchers.
 * The handlers in answers turn actions into new state, and keepLoaders wraps them with a table
 * naming, for each tracked request, the action that asks, the one that brings the answer and the
 * one that ends it without one. The handlers themselves never touch loaders or errors. A claim
 * first marks its offer in loadingCouponId; success or failure clears the mark, and success also
 * writes the coupon into both coupon lists.
 */
import { keepLoaders } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { getFromattedDate } from '@tavreno/common/shared/dates/formatDate';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { offersOf } from './offerDocument';
import { RentPayRewardActions } from './RentPayRewardActions';
import {
  RewardActions,
  type CouponClaimAnswer,
  type Jackpot,
  type JackpotWinners,
  type PostTransactionCoupon,
} from './RewardActions';
import type { RewardsOfYear, UnclaimedCouponItem } from './rewardOffers';

type Records = readonly AnswerFields[];
/**
 * These names key both loaders and errors, so a name added here has to get a start value in each.
 */
type RewardRequest =
  'availableCoupons' | 'rewardsCoupon' | 'rewardsHistory' | 'unclaimedCoupons' | 'voucherDetails';

export interface RewardsState {
  // What payments have earned
  /** Rupees. */
  totalCashback: number;
  /** Whether the back end has told it: until then its 0 isn't shown. */
  isTotalCashbackKnown: boolean;
  /**
   * Null until a history is set, which tells an unloaded history from an empty list.
   */
  rewardsHistoryData: readonly RewardsOfYear[] | null;
  /** Coupons of the last payment. */
  availableCoupons: readonly PostTransactionCoupon[];
  /**
   * Starts as an empty list, but null is allowed and passes through a claim unchanged.
   */
  unclaimedCoupons: readonly (UnclaimedCouponItem & { readonly expiryDate?: string })[] | null;
  /** The offer whose coupon is being claimed. */
  loadingCouponId: number | string | null;
  couponClaimedOnPSP: number;
  firstPaymentCashback: unknown;
  hasUserMadeSuccPaymentToday: boolean;
  newUserCashbackVariant: unknown;

  // The jackpot
  jackpotAmount: Jackpot | null;
  /**
   * Follows the flag within jackpotAmount: false without a jackpot, or when the flag is anything
   * but true.
   */
  isJackpotElgible: boolean;
  jackpotFromDate: number | string | null;
  jackpotToDate: number | string | null;
  jackpotWinnersList: readonly JackpotWinners[];
  jackpotPageNumber: number;
  jackpotWinnersCount: number;
  anyJackpotWinnerToday: boolean;
  /**
   * Sum of the page lengths received so far. The winners request stops once this reaches
   * winnerListTotalCount.
   */
  winnerListCurrentCount: number;
  /** 0 until the first page has come. */
  winnerListTotalCount: number;
  showJackpotPopUpToReturningUser: boolean;
  /**
   * Begins true and is turned off by hideJackpotPopUpRetV2. It is one of the two fields the slice
   * lists to be stored.
   */
  showJackpotPopUpRetV2: boolean;

  // Vouchers
  rewardsCoupon: Records;
  voucherDetails: AnswerFields;

  // Pictures, tiles and lists of the older tab. Nothing fills them now.
  fetching: boolean;
  landingStaticImage: unknown;
  rewardTabStaticImages: Records;
  staticRewards: Records;
  sellerStaticRewards: Records;
  isSellerRewardsArrayEmpty: boolean | null;
  rewardsBrand: Records;
  ACTIVE: { readonly coupons: Records; readonly count: number | null };
  EXPIRED: { readonly coupons: Records; readonly count: number | null };
  pageNo: number;
  totalCount: number;
  rewardTestimonial: Records;

  /**
   * The keepLoaders table below uses names from here as its keys.
   */
  loaders: Readonly<
    Record<RewardRequest | 'fetchJackpotWinners' | 'expiredLateClaimedRewards' | 'allRewards', boolean>
  >;
  errors: Readonly<Record<RewardRequest | 'fetchJackpotWinners', unknown>>;
}

const START: RewardsState = {
  totalCashback: 0,
  isTotalCashbackKnown: false,
  rewardsHistoryData: null,
  availableCoupons: [],
  unclaimedCoupons: [],
  loadingCouponId: null,
  couponClaimedOnPSP: 0,
  firstPaymentCashback: null,
  hasUserMadeSuccPaymentToday: false,
  newUserCashbackVariant: null,
  jackpotAmount: null,
  isJackpotElgible: false,
  jackpotFromDate: null,
  jackpotToDate: null,
  jackpotWinnersList: [],
  jackpotPageNumber: 1,
  jackpotWinnersCount: 0,
  anyJackpotWinnerToday: false,
  winnerListCurrentCount: 0,
  winnerListTotalCount: 0,
  showJackpotPopUpToReturningUser: true,
  showJackpotPopUpRetV2: true,
  rewardsCoupon: [],
  voucherDetails: {},
  fetching: false,
  landingStaticImage: null,
  rewardTabStaticImages: [],
  staticRewards: [],
  sellerStaticRewards: [],
  isSellerRewardsArrayEmpty: null,
  rewardsBrand: [],
  ACTIVE: { coupons: [], count: null },
  EXPIRED: { coupons: [], count: null },
  pageNo: 0,
  totalCount: 1,
  rewardTestimonial: [],
  loaders: {
    availableCoupons: false,
    rewardsCoupon: false,
    rewardsHistory: false,
    unclaimedCoupons: false,
    voucherDetails: false,
    fetchJackpotWinners: false,
    expiredLateClaimedRewards: false,
    allRewards: false,
  },
  errors: {
    availableCoupons: null,
    rewardsCoupon: null,
    rewardsHistory: null,
    unclaimedCoupons: null,
    voucherDetails: null,
    fetchJackpotWinners: null,
  },
};

/** The coupon of a claimed offer gets its code, and the day to which it holds. */
export const mergeClaimedCoupon = (
  { availableCoupons }: Pick<RewardsState, 'availableCoupons'>,
  { couponDetails }: CouponClaimAnswer,
): readonly PostTransactionCoupon[] =>
  availableCoupons.map((coupon) =>
    coupon.offer?.offerId === couponDetails.offerDetails.id
      ? {
          ...coupon,
          id: couponDetails.id,
          code: couponDetails.couponCode,
          couponStatus: couponDetails.couponStatus,
          expiryDate: getFromattedDate(couponDetails.offerDetails.validityTo, true),
        }
      : coupon,
  );

/** The same coupon among those that wait to be claimed: there it shows its code. */
const withCode = (
  coupons: RewardsState['unclaimedCoupons'],
  { couponDetails: { couponCode, offerDetails } }: CouponClaimAnswer,
): RewardsState['unclaimedCoupons'] =>
  coupons?.map((coupon) =>
    coupon.offer.offerId === offerDetails.id
      ? {
          ...coupon,
          code: couponCode ?? coupon.code,
          isClaimed: true,
          expiryDate: getFromattedDate(offerDetails.validityTo, true),
        }
      : coupon,
  ) ?? coupons;

/**
 * The id of the coupon's first offer: { offers: [{ id: 2 }] } gives 2. No offer, or an id that is
 * neither number nor string, gives null, the same value as when no claim is running.
 */
const offerIdOf = (coupon: AnswerFields): number | string | null => {
  const id = offersOf(coupon)[0]?.id;
  return typeof id === 'number' || typeof id === 'string' ? id : null;
};

/**
 * Each handler spreads the old state into a new object and so leaves earlier states as they were.
 */
const answers = createImmutableReducer<RewardsState>(START, (on) => {
  // An empty total is read as 0 and still counts as known, so the 0 may then be shown.
  on(RewardActions.setTotalCashback, (state, total) => ({
    ...state,
    totalCashback: total?.totalCashback ?? 0,
    isTotalCashbackKnown: true,
  }));
  on(RewardActions.setRewardsHistory, (state, rewardsHistoryData) => ({ ...state, rewardsHistoryData }));
  // Replaces the list whole, so coupons of an earlier payment, with any codes claimed into them,
  // are gone.
  on(RewardActions.setPostTransactionCoupons, (state, availableCoupons) => ({ ...state, availableCoupons }));
  on(RewardActions.setUnclaimedCoupons, (state, unclaimedCoupons) => ({ ...state, unclaimedCoupons }));
  on(RewardActions.claimRewardCoupon, (state, coupon) => ({ ...state, loadingCouponId: offerIdOf(coupon) }));
  // One answer goes to both lists, since the claimed offer may stand in either. They match on the
  // offer id with ===, so 2 and '2' are different offers, and a coupon that doesn't match is kept
  // as the same object. Without a code in the answer they part: availableCoupons takes the
  // undefined, while unclaimedCoupons keeps the code it had.
  on(RewardActions.claimRewardCouponSuccess, (state, answer) => ({
    ...state,
    loadingCouponId: null,
    availableCoupons: mergeClaimedCoupon(state, answer),
    unclaimedCoupons: withCode(state.unclaimedCoupons, answer),
  }));
  // Only the mark is cleared; the coupon stays in its lists as it was before the claim.
  on(RewardActions.claimRewardCouponFailure, (state) => ({ ...state, loadingCouponId: null }));
  on(RewardActions.fetchFirstPaymentCashbackResolved, (state, firstPaymentCashback) => ({
    ...state,
    firstPaymentCashback,
  }));
  on(RewardActions.saveUserHadASuccPaymentToday, (state, hasUserMadeSuccPaymentToday) => ({
    ...state,
    hasUserMadeSuccPaymentToday,
  }));

  // A null jackpot clears everything derived from an earlier one: not eligible, and both dates
  // null.
  on(RewardActions.fetchJackpotAmountSuccess, (state, jackpot) => ({
    ...state,
    jackpotAmount: jackpot,
    isJackpotElgible: jackpot?.isJackpotElgible === true,
    jackpotFromDate: jackpot?.from_date ?? null,
    jackpotToDate: jackpot?.to_date ?? null,
  }));
  // The list and the total are replaced, but the count is added to: pages of 10 and 4 winners make
  // 14. The same page delivered twice would be counted twice.
  on(RewardActions.fetchJackpotWinnerListSuccess, (state, { formattedData, totalCount, currentCount }) => ({
    ...state,
    jackpotWinnersList: formattedData,
    winnerListTotalCount: totalCount,
    winnerListCurrentCount: state.winnerListCurrentCount + currentCount,
  }));
  // Comes as a separate action right after the winners, with the page they belonged to.
  on(RewardActions.updateJackpotPageNumber, (state, jackpotPageNumber) => ({ ...state, jackpotPageNumber }));
  // A missing count becomes 0, and only a literal true counts as a winner today.
  on(RewardActions.fetchJackpotWinnerDetailSuccess, (state, { winnersCount, ifAnyJackpotWinner }) => ({
    ...state,
    jackpotWinnersCount: winnersCount ?? 0,
    anyJackpotWinnerToday: ifAnyJackpotWinner === true,
  }));
  on(RewardActions.hideJackpotPopUpRetV2, (state) => ({ ...state, showJackpotPopUpRetV2: false }));

  on(RentPayRewardActions.fetchRewardsVouchersSuccess, (state, rewardsCoupon) => ({
    ...state,
    rewardsCoupon,
  }));
  // Empties the voucher list; voucherDetails keeps what it last held.
  on(RentPayRewardActions.resetRewardsVoucher, (state) => ({ ...state, rewardsCoupon: [] }));
  on(RentPayRewardActions.fetchRewardsVoucherDetailsSuccess, (state, voucherDetails) => ({
    ...state,
    voucherDetails,
  }));
});

/** What the rewards tab shows. */
export const rewards: Slice<RewardsState> = {
  reducer: keepLoaders(answers, {
    rewardsHistory: {
      asked: RewardActions.fetchRewardsHistory,
      came: RewardActions.setRewardsHistory,
      failed: RewardActions.fetchRewardsHistoryFailure,
    },
    unclaimedCoupons: {
      asked: RewardActions.fetchUnclaimedCoupons,
      came: RewardActions.setUnclaimedCoupons,
      failed: RewardActions.fetchUnclaimedCouponsFailure,
    },
    fetchJackpotWinners: {
      asked: RewardActions.fetchJackpotWinnerListReq,
      came: RewardActions.fetchJackpotWinnerListSuccess,
      dropped: RewardActions.hideJackpotLoader,
    },
    rewardsCoupon: {
      asked: RentPayRewardActions.fetchRewardsVouchers,
      came: RentPayRewardActions.fetchRewardsVouchersSuccess,
      failed: RentPayRewardActions.fetchRewardsVouchersFailure,
    },
    voucherDetails: {
      asked: RentPayRewardActions.fetchRewardsVoucherDetails,
      came: RentPayRewardActions.fetchRewardsVoucherDetailsSuccess,
      failed: RentPayRewardActions.fetchRewardsVoucherDetailsFailure,
    },
  }),
  stored: { key: 'rewards', only: ['showJackpotPopUpToReturningUser', 'showJackpotPopUpRetV2'] },
  onSignOut: 'clear',
};
