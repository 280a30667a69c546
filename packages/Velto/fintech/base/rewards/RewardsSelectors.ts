/*
 * Reads the rewards slice of the store for the screens. Most selectors are made by one helper that
 * returns a field as it is stored, so its reference changes just when the state does. The winner
 * detail joins two fields into a new object and is therefore memoized; without that, each call
 * would give a new reference and cause needless renders.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { PocState } from '../payrent/state/pocReducer';
import type { RewardsState } from './rewards';

interface State {
  readonly rewards: RewardsState;
}

/**
 * Takes a field's name and returns its selector. The `keyof` bound makes a misspelt name a compile
 * error and gives each selector its field's own type.
 */
const rewards =
  <Name extends keyof RewardsState>(name: Name) =>
  (state: State): RewardsState[Name] =>
    state.rewards[name];

export const RewardsSelectors = {
  // What payments have earned
  getTotalCashback: rewards('totalCashback'),
  isTotalCashbackKnown: rewards('isTotalCashbackKnown'),
  getRewardsHistory: rewards('rewardsHistoryData'),
  getPostTransactionCoupons: rewards('availableCoupons'),
  getUnclaimedCoupons: rewards('unclaimedCoupons'),
  getLoadingCouponId: rewards('loadingCouponId'),
  // Stored as a number and told as a yes or no: 0 gives false, 1 or more gives true.
  getCouponClaimedOnPSP: (state: State): boolean => state.rewards.couponClaimedOnPSP > 0,
  getHasUserMadeSuccPaymentToday: rewards('hasUserMadeSuccPaymentToday'),
  getNewUserCashbackExp: rewards('newUserCashbackVariant'),
  // The odd one out: it reads `pocReducer`, so the store needs that slice besides `rewards`.
  getMyRewardsOffers: ({ pocReducer }: { readonly pocReducer: PocState }) => pocReducer.myRewardsOffers,

  // The jackpot
  getJackpotAmount: rewards('jackpotAmount'),
  getIsJackpotEligible: rewards('isJackpotElgible'),
  getJackpotFromDate: rewards('jackpotFromDate'),
  getJackpotToDate: rewards('jackpotToDate'),
  getJackpotWinners: rewards('jackpotWinnersList'),
  getJackpotPageNumber: rewards('jackpotPageNumber'),
  getJackpotWinnerDetail: createSelector(
    [rewards('jackpotWinnersCount'), rewards('anyJackpotWinnerToday')],
    (jackpotWinnerCount, anyJackpotWinnerToday) => ({ jackpotWinnerCount, anyJackpotWinnerToday }),
  ),
  getWinnerListCurrentCount: rewards('winnerListCurrentCount'),
  getWinnerListTotalCount: rewards('winnerListTotalCount'),
  // Tells about the winners' list alone, not about other loads.
  getJackpotLoader: (state: State): boolean => state.rewards.loaders.fetchJackpotWinners,
  isShowJackpotBanner: rewards('showJackpotPopUpToReturningUser'),
  getShowJackpotPopUpRetV2: rewards('showJackpotPopUpRetV2'),

  getPageNo: rewards('pageNo'),
  getRewardsTestimonialData: rewards('rewardTestimonial'),
};
