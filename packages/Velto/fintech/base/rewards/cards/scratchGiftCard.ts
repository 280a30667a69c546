/*
 * Holds the state of the scratch cards and changes it on the actions of the scratch card epics.
 * `cards` gathers entries from single fetches, claims and both lists, while each list keeps its
 * own rows and paging counts. `keepLoaders` wraps the reducer and runs the two loader flags from
 * the actions that ask, succeed, fail or skip. Signing out clears the slice.
 */
import { keepLoaders } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { countWith, joinEntry } from '../cardRecords';
import type { CardEntries, RewardCardRecord, RewardItem } from '../rewardCards';
import { ScratchCardActions } from './ScratchCardActions';

export interface ScratchGiftCardState {
  /** By the ids of their orders. */
  cards: CardEntries;

  /**
   * The rows that are shown. Misses were left out before they got here, so this can be shorter
   * than the fetch count.
   */
  allRewards: readonly RewardItem[];
  /**
   * Rows received, with those that aren't shown; the epic compares it with the total to find the
   * end.
   */
  allRewardsFetchCount: number;
  /** Of the next page. */
  allRewardsStart: number;
  /**
   * Stays 0 until a page has come, which the epic reads as "not known yet".
   */
  allRewardsTotalCount: number;
  filteredAllRewards: readonly RewardItem[];

  expiredLateClaimedRewards: readonly RewardCardRecord[];
  expiredLateClaimedRewardsFetchCount: number;
  expiredLateClaimedRewardsStart: number;
  expiredLateClaimedRewardsTotalCount: number;
  /**
   * Missing until its request succeeds. The type is unknown, so a reader has to check the shape.
   */
  expiredSectionAmount?: unknown;
  /** Expired cards that were claimed in this run of the app. */
  recentlyClaimedExpiredCards: Readonly<Record<string, boolean>>;

  /**
   * The names have to match the keys given to `keepLoaders` below.
   */
  loaders: { allRewards: boolean; expiredLateClaimedRewards: boolean };
}

const START: ScratchGiftCardState = {
  cards: {},
  allRewards: [],
  allRewardsFetchCount: 0,
  allRewardsStart: 0,
  allRewardsTotalCount: 0,
  filteredAllRewards: [],
  expiredLateClaimedRewards: [],
  expiredLateClaimedRewardsFetchCount: 0,
  expiredLateClaimedRewardsStart: 0,
  expiredLateClaimedRewardsTotalCount: 0,
  recentlyClaimedExpiredCards: {},
  loaders: { allRewards: false, expiredLateClaimedRewards: false },
};

const answers = createImmutableReducer<ScratchGiftCardState>(START, (on) => {
  // Hands the earlier entry to `joinEntry` along with the new data or error, so that the result
  // can build on what was there.
  on(ScratchCardActions.setScratchCardData, (state, { orderId, ...entry }) => ({
    ...state,
    cards: { ...state.cards, [orderId]: joinEntry(state.cards[orderId], entry) },
  }));
  // Adds a mark and removes none. The late list uses these marks to leave out cards that were just
  // claimed.
  on(ScratchCardActions.addRecentlyClaimedExpiredCard, (state, orderId) => ({
    ...state,
    recentlyClaimedExpiredCards: { ...state.recentlyClaimedExpiredCards, [orderId]: true },
  }));

  on(
    ScratchCardActions.fetchAllRewardsSuccess,
    (state, { updatedAllRewards, dataObjByOrderId, totalCount, start, fetched }) => {
      // One number serves as both count and next start, since pages are addressed by row: after 20
      // rows the next page begins at 20.
      const count = countWith(state.allRewardsFetchCount, start, fetched, totalCount);
      // Entries of this page replace those of the same orders whole, unlike the join for a single
      // card; other orders keep theirs.
      return {
        ...state,
        allRewards: updatedAllRewards,
        cards: { ...state.cards, ...dataObjByOrderId },
        allRewardsTotalCount: totalCount,
        allRewardsFetchCount: count,
        allRewardsStart: count,
      };
    },
  );
  on(
    ScratchCardActions.fetchExpiredLateClaimedRewardsSuccess,
    (state, { updatedExpiredLateClaimedRewards, dataObjByOrderId, totalCount, start, fetched }) => {
      // Counted apart from the other list, though both write into the same `cards`.
      const count = countWith(state.expiredLateClaimedRewardsFetchCount, start, fetched, totalCount);
      return {
        ...state,
        expiredLateClaimedRewards: updatedExpiredLateClaimedRewards,
        cards: { ...state.cards, ...dataObjByOrderId },
        expiredLateClaimedRewardsTotalCount: totalCount,
        expiredLateClaimedRewardsFetchCount: count,
        expiredLateClaimedRewardsStart: count,
      };
    },
  );
  on(ScratchCardActions.fetchExpiredSectionAmountSuccess, (state, expiredSectionAmount) => ({
    ...state,
    expiredSectionAmount,
  }));
});

/** The cards with cashback that payments have earned. */
export const scratchGiftCard: Slice<ScratchGiftCardState> = {
  reducer: keepLoaders(answers, {
    allRewards: {
      asked: ScratchCardActions.fetchAllRewards,
      came: ScratchCardActions.fetchAllRewardsSuccess,
      failed: ScratchCardActions.fetchAllRewardsFailure,
      dropped: ScratchCardActions.hideAllRewardsLoader,
    },
    expiredLateClaimedRewards: {
      asked: ScratchCardActions.fetchExpiredLateClaimedRewards,
      came: ScratchCardActions.fetchExpiredLateClaimedRewardsSuccess,
      failed: ScratchCardActions.fetchExpiredLateClaimedRewardsFailure,
      dropped: ScratchCardActions.hideExpiredLateClaimedRewardsLoader,
    },
  }),
  onSignOut: 'clear',
};
