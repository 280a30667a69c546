/*
 * Keeps whether a bulk change is running, how the last change ended and which reasons can be given
 * for a status. updateListingStatusBulk raises the fetching flag, and either ending action,
 * successful or failed, lowers it; a bulk change that dispatched neither would leave it raised.
 * Reasons come in on a path of their own, beside a list of the statuses for which fetching them
 * failed. The selectors fall back to defaults while the slice or a field of it is absent.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import {
  bulkFlatsDeletionSuccess,
  fetchReasonsForStatus,
  reasonsForStatusFailed,
  replaceListingSuccess,
  setListingsCurrentState,
  setReasonsForStatus,
  singleListingFlatStatusUpdateSuccess,
  updateListingStatusBulk,
  type StatusReason,
} from '../listingActions';

const {
  LISTING_TYPE_ACTIVE,
  LISTINGS_STATE_DEFAULT,
  LISTINGS_STATE_DEACTIVATED,
  LISTINGS_STATE_UPDATED,
  LISTINGS_STATE_CAN_NOT_UPDATED,
  REPLACE_LISTING_SUCCESS,
} = SELLER_CONSTANTS;

interface ListingStatus {
  /** Several listings are being changed. */
  fetching: boolean;
  /** How the last change ended. */
  currentState: string;
  reasonsForActivation: readonly StatusReason[];
  reasonsForDeletion: readonly StatusReason[];
  /** Of which status they were asked for in vain. */
  missingReasons: readonly string[];
}

const start: ListingStatus = {
  fetching: false,
  currentState: LISTINGS_STATE_DEFAULT,
  reasonsForActivation: [],
  reasonsForDeletion: [],
  missingReasons: [],
};

/** How changes of listings end, and the reasons that one may give for them. */
export const listingStatus: Slice<ListingStatus> = {
  reducer: createImmutableReducer<ListingStatus>(start, (on) => {
    // currentState keeps the outcome of the change before until this one ends;
    // setListingsCurrentState can set it by hand.
    on(updateListingStatusBulk, (state) => ({ ...state, fetching: true }));
    on(bulkFlatsDeletionSuccess, (state) => ({
      ...state,
      fetching: false,
      currentState: LISTINGS_STATE_DEACTIVATED,
    }));
    on(singleListingFlatStatusUpdateSuccess, (state) => ({
      ...state,
      fetching: false,
      currentState: LISTINGS_STATE_UPDATED,
    }));
    // A failed deletion and a failed status change end in the same state, so currentState alone
    // doesn't tell them apart.
    on.failed([bulkFlatsDeletionSuccess, singleListingFlatStatusUpdateSuccess], (state) => ({
      ...state,
      fetching: false,
      currentState: LISTINGS_STATE_CAN_NOT_UPDATED,
    }));
    on(setListingsCurrentState, (state, { current_state: currentState }) => ({ ...state, currentState }));
    on(replaceListingSuccess, (state) => ({ ...state, currentState: REPLACE_LISTING_SUCCESS }));
    // Asking again clears the earlier failure, so it no longer shows while the new fetch runs. A
    // status that failed twice may stand in the list twice, and filter takes out both.
    on(fetchReasonsForStatus, (state, { status }) => ({
      ...state,
      missingReasons: state.missingReasons.filter((one) => one !== status),
    }));
    on(reasonsForStatusFailed, (state, { status }) => ({
      ...state,
      missingReasons: [...state.missingReasons, status],
    }));
    // Reasons for any status but active share one field, so the last ones to arrive replace those
    // of another such status.
    on(setReasonsForStatus, (state, { status, reasons }) =>
      status === LISTING_TYPE_ACTIVE
        ? { ...state, reasonsForActivation: reasons }
        : { ...state, reasonsForDeletion: reasons },
    );
  }),
  onSignOut: 'clear',
};

const getListingStatus = (state: State): Partial<ListingStatus> => state?.listingStatus ?? EMPTY_STATE.OBJECT;

export const ListingStatusSelectors = {
  getListingStatus,
  getFetching: (state: State): boolean => getListingStatus(state).fetching ?? false,
  getCurrentState: (state: State): string => getListingStatus(state).currentState ?? LISTINGS_STATE_DEFAULT,
  getAreReasonsMissing: (state: State, status: string): boolean =>
    getListingStatus(state).missingReasons?.includes(status) ?? false,
  // The fallback is a shared array, not a new [] for each call, which a subscribed component would
  // take for a change.
  getReasonsForActivation: (state: State): readonly StatusReason[] =>
    getListingStatus(state).reasonsForActivation ?? EMPTY_STATE.ARRAY,
  getReasonsForDeletion: (state: State): readonly StatusReason[] =>
    getListingStatus(state).reasonsForDeletion ?? EMPTY_STATE.ARRAY,
};
