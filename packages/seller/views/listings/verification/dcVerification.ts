/*
 * Holds in the store how many visits a seller may ask for, the history of visits, and two flags
 * for the flow that is open. Actions from verificationActions fill it; ListingVerificationFlow
 * sets the flags and reads the completed one. The slice is marked to be cleared on sign-out.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import {
  saveDCAvailabilityInfo,
  saveDCVerificationHistory,
  updateDCFlowCompleted,
  updateDCFlowInitiated,
  type DCVerificationHistory,
  type DCVerificationInfo,
} from './verificationActions';

interface DCVerification {
  dcVerificationInfo: DCVerificationInfo;
  dcVerificationHistory: DCVerificationHistory;
  newDCFlowIntiated: boolean;
  newDCFlowCompleted: boolean;
}

/**
 * Until an answer is saved, no visit counts as available and the totals are 0.
 */
const start: DCVerification = {
  dcVerificationInfo: {
    dc_cap_available: false,
    total_dc_verified_listing_cap: 0,
    total_dc_cap_used: 0,
    total_listings_boosted: 0,
    total_listings_boosted_available: 0,
  },
  dcVerificationHistory: {},
  newDCFlowIntiated: false,
  newDCFlowCompleted: false,
};

/** Visits that verify a seller's listings. */
export const dcVerification: Slice<DCVerification> = {
  reducer: createImmutableReducer<DCVerification>(start, (on) => {
    // Replaces the whole info, so an answer has to carry all its fields.
    on(saveDCAvailabilityInfo, (state, dcVerificationInfo) => ({ ...state, dcVerificationInfo }));
    // Merged by key: with entries 5 and 7 stored, a new 7 replaces the old one and 5 stays. The
    // merge is one level deep.
    on(saveDCVerificationHistory, (state, history) => ({
      ...state,
      dcVerificationHistory: { ...state.dcVerificationHistory, ...history },
    }));
    on(updateDCFlowInitiated, (state, newDCFlowIntiated) => ({ ...state, newDCFlowIntiated }));
    on(updateDCFlowCompleted, (state, newDCFlowCompleted) => ({ ...state, newDCFlowCompleted }));
  }),
  onSignOut: 'clear',
};

/**
 * Falls back to the start values while the slice isn't in the state.
 */
export const getDCVerificationData = (state: State): Partial<DCVerification> =>
  state?.dcVerification ?? start;
