/*
 * Answers autoReactivateListing by starting writeStatus with the active status. The write gets the
 * epic's own dispatch for what it has to tell, and ignoreElements keeps the incoming action from
 * being emitted again.
 */
import { filter, ignoreElements, tap } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { autoReactivateListing } from '../listingActions';
import { NO_REASON, writeStatus } from './writeStatus';

const { LISTING_TYPE_ACTIVE, LISTING_TYPE_DELETED, REPOST_SUCCESS } = SELLER_CONSTANTS;
const { LISTING_REACTIVATE_COMPLETED, LISTING_REPOST_COMPLETED } = Analytics.EVENT_ACTION;

/** Makes a listing active again at once. */
export const autoReactivateEpic: AppEpic<SellerState> = (actions, state, { dispatch }) =>
  actions.pipe(
    filter(autoReactivateListing.match),
    tap(({ payload: { currentStatus, gaEventData, ...listing } }) => {
      // currentStatus serves only to choose the tracked event and is left out of what is written.
      // Any status but deleted counts as a repost.
      const action =
        currentStatus === LISTING_TYPE_DELETED ? LISTING_REACTIVATE_COMPLETED : LISTING_REPOST_COMPLETED;
      const wanted = {
        ...listing,
        status: LISTING_TYPE_ACTIVE,
        reason_id: NO_REASON,
        toastText: REPOST_SUCCESS,
        gaEventData: gaEventData && { ...gaEventData, action },
      };
      // A getter is passed, not a snapshot, so a later step of the write reads the state of that
      // moment.
      writeStatus(wanted)(dispatch, () => state.value);
    }),
    ignoreElements(),
  );
