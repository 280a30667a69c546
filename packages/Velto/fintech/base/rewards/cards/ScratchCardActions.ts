/*
 * Defines the Redux actions for loading, claiming and listing scratch cards. The two lists follow
 * one pattern: a request with an optional start and number of rows, then a success that carries a
 * page, or a failure without a payload. The types of the requests are exported by name, while
 * those of the results are written inline and can be had from the creators' type property.
 */
import { createAction } from '@reduxjs/toolkit';
import type { CardEntries, CardEntry, RewardCardRecord, RewardItem } from '../rewardCards';

/**
 * Keeps these types apart from other slices: a request for all rewards has the type
 * FENDLOW_SCRATCH_CARD/FETCH_ALL_REWARDS.
 */
const PREFIX = 'FENDLOW_SCRATCH_CARD/';

/**
 * With as const each value keeps its literal type instead of widening to string.
 */
export const ScratchCardActionTypes = {
  GET_SCRATCH_CARD_DATA: `${PREFIX}GET_SCRATCH_CARD_DATA`,
  CLAIM_SCRATCH_CARD: `${PREFIX}CLAIM_SCRATCH_CARD`,
  FETCH_ALL_REWARDS: `${PREFIX}FETCH_ALL_REWARDS`,
  FETCH_EXPIRED_LATE_CLAIMED_REWARDS: `${PREFIX}FETCH_EXPIRED_LATE_CLAIMED_REWARDS`,
  FETCH_EXPIRED_SECTION_AMOUNT: `${PREFIX}FETCH_EXPIRED_SECTION_AMOUNT`,
} as const;

const Types = ScratchCardActionTypes;

type Id = number | string;

/**
 * The callbacks travel inside the payload, so such an action isn't plain data that could be stored
 * or replayed.
 */
export interface ScratchCardRequest {
  readonly orderId: Id;
  readonly resolve?: (card: RewardCardRecord) => void;
  readonly reject?: (error: unknown) => void;
}

/**
 * Adds a callback in Node's style, with the error first and the card only optional, beside resolve
 * and reject.
 */
export interface ScratchCardClaim extends ScratchCardRequest {
  readonly callback?: (error: unknown, card?: RewardCardRecord) => void;
}

interface CardPageRequest {
  readonly start?: number;
  readonly rows?: number;
}

/**
 * What both lists have in common. Each success action adds its own array under its own name, so
 * the two payloads can't be swapped unnoticed.
 */
interface CardPage {
  readonly dataObjByOrderId: CardEntries;
  readonly totalCount: number;
  readonly start: number;
  /** How many cards the page held, those left out included. */
  readonly fetched: number;
}

export const ScratchCardActions = {
  getScratchCardData: createAction<ScratchCardRequest>(Types.GET_SCRATCH_CARD_DATA),
  claimScratchCard: createAction<ScratchCardClaim>(Types.CLAIM_SCRATCH_CARD),
  setScratchCardData: createAction<CardEntry & { readonly orderId: Id }>(`${PREFIX}SET_SCRATCH_CARD_DATA`),
  addRecentlyClaimedExpiredCard: createAction<Id>(`${PREFIX}ADD_RECENTLY_CLAIMED_EXPIRED_CARD`),

  fetchAllRewards: createAction<CardPageRequest>(Types.FETCH_ALL_REWARDS),
  fetchAllRewardsSuccess: createAction<CardPage & { readonly updatedAllRewards: readonly RewardItem[] }>(
    `${PREFIX}FETCH_ALL_REWARDS_SUCCESS`,
  ),
  fetchAllRewardsFailure: createAction(`${PREFIX}FETCH_ALL_REWARDS_FAILURE`),
  hideAllRewardsLoader: createAction(`${PREFIX}HIDE_ALL_REWARDS_LOADER`),

  /** Cards that were claimed after their end. */
  fetchExpiredLateClaimedRewards: createAction<CardPageRequest>(Types.FETCH_EXPIRED_LATE_CLAIMED_REWARDS),
  fetchExpiredLateClaimedRewardsSuccess: createAction<
    CardPage & { readonly updatedExpiredLateClaimedRewards: readonly RewardCardRecord[] }
  >(`${PREFIX}FETCH_EXPIRED_LATE_CLAIMED_REWARDS_SUCCESS`),
  fetchExpiredLateClaimedRewardsFailure: createAction(`${PREFIX}FETCH_EXPIRED_LATE_CLAIMED_REWARDS_FAILURE`),
  hideExpiredLateClaimedRewardsLoader: createAction(`${PREFIX}HIDE_EXPIRED_LATE_CLAIMED_REWARDS_LOADER`),

  fetchExpiredSectionAmount: createAction(Types.FETCH_EXPIRED_SECTION_AMOUNT),
  fetchExpiredSectionAmountSuccess: createAction<unknown>(`${PREFIX}FETCH_EXPIRED_SECTION_AMOUNT_SUCCESS`),
  fetchExpiredSectionAmountFailure: createAction(`${PREFIX}FETCH_EXPIRED_SECTION_AMOUNT_FAILURE`),
};
