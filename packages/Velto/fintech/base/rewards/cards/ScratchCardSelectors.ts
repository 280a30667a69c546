/*
 * Reads the scratch card slice for components and sagas alike, without deriving anything new: the
 * values come back as they are stored. Only the lookups by order have a fallback for an id that
 * isn't there.
 */
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { RewardCardRecord } from '../rewardCards';
import type { ScratchGiftCardState } from './scratchGiftCard';

interface State {
  readonly scratchGiftCard: ScratchGiftCardState;
}

/**
 * Makes a selector for one field and keeps that field's type: cards('allRewards')(state) is
 * state.scratchGiftCard.allRewards.
 */
const cards =
  <Name extends keyof ScratchGiftCardState>(name: Name) =>
  ({ scratchGiftCard }: State): ScratchGiftCardState[Name] =>
    scratchGiftCard[name];

export const ScratchCardSelectors = {
  getAllRewards: cards('allRewards'),
  getAllRewardsFetchCount: cards('allRewardsFetchCount'),
  // Written out because the flag lies one level deeper, in loaders.
  getAllRewardsLoader: ({ scratchGiftCard }: State): boolean => scratchGiftCard.loaders.allRewards,
  getAllRewardsStart: cards('allRewardsStart'),
  getAllRewardsTotalCount: cards('allRewardsTotalCount'),
  getFilteredAllRewards: cards('filteredAllRewards'),
  getExpiredLateClaimedRewards: cards('expiredLateClaimedRewards'),
  getExpiredLateClaimedRewardsFetchCount: cards('expiredLateClaimedRewardsFetchCount'),
  getExpiredLateClaimedRewardsLoader: ({ scratchGiftCard }: State): boolean =>
    scratchGiftCard.loaders.expiredLateClaimedRewards,
  getExpiredLateClaimedRewardsTotalCount: cards('expiredLateClaimedRewardsTotalCount'),
  getExpiredLateClaimedRewardsStart: cards('expiredLateClaimedRewardsStart'),
  getExpiredSectionAmount: cards('expiredSectionAmount'),
  // An unknown order gives the shared empty object. A new {} on each call would look like a change
  // to useSelector and cause needless renders.
  getScratchGiftCardDataForOrderId: (
    { scratchGiftCard }: State,
    orderId: number | string,
  ): RewardCardRecord => scratchGiftCard.cards[orderId]?.data ?? EMPTY_STATE.OBJECT,
  getRecentlyClaimedExpiredCardForOrderId: ({ scratchGiftCard }: State, orderId: number | string): boolean =>
    scratchGiftCard.recentlyClaimedExpiredCards[orderId] ?? false,
};
