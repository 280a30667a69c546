/*
 * Gathers the reducers and slices of rewards under the names by which their state is read, as in
 * state.rewards; renaming a key moves its state.
 */
import { scratchGiftCard } from './cards/scratchGiftCard';
import { couponReducer } from './coupons/couponReducer';
import { referral } from './referral/referral';
import { referralTransactions } from './referral/referralTransactions';
import { rewards } from './rewards';
import { walletReducer } from './wallet/walletReducer';

export const rewardsSlices = {
  couponReducer,
  referral,
  referralTransactions,
  rewards,
  scratchGiftCard,
  walletReducer,
};
