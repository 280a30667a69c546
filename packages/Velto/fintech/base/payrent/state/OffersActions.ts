/*
 * Declares the action types and typed creators for fetching offers. The creators take their
 * strings from the exported table, so a listener matching on it stays in step with them.
 */
import { createAction } from '@reduxjs/toolkit';

const PREFIX = 'OFFERS/';

export const OffersActionTypes = {
  FETCH_OFFERS_REQ: `${PREFIX}FETCH_OFFERS_REQ`,
  FETCH_OFFERS_SUCCESS: `${PREFIX}FETCH_OFFERS_SUCCESS`,
  FETCH_MY_REWARDS_OFFER_SUCCESS: `${PREFIX}FETCH_MY_REWARDS_OFFER_SUCCESS`,
  FETCH_OFFERS_FAILURE: `${PREFIX}FETCH_OFFERS_FAILURE`,
} as const;

const Types = OffersActionTypes;

export interface OffersRequest {
  serviceObjectTypeId?: number;
  /**
   * The list is optional, so the receiver must cope with a call without offers. A function isn't
   * serializable, so this payload can't be persisted whole.
   */
  callback?: (offers?: readonly unknown[]) => void;
}

/** The offers beside a payment. What comes lies in the pay-rent state. */
export const OffersActions = {
  fetchOffersReq: createAction<OffersRequest>(Types.FETCH_OFFERS_REQ),
  fetchOffersSuccess: createAction<readonly unknown[]>(Types.FETCH_OFFERS_SUCCESS),
  fetchMyRewardsOffersSuccess: createAction<readonly unknown[]>(Types.FETCH_MY_REWARDS_OFFER_SUCCESS),
  fetchOffersFailure: createAction<unknown>(Types.FETCH_OFFERS_FAILURE),
};
