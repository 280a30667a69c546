/*
 * Deletes listings one by one in the background and puts off the renewal of lists and counts until
 * it can be done once. A ref shared by the mount effect and all running deletions holds how many
 * still run and whether the seller has left. Whichever comes last, the leaving or the end of the
 * last deletion, dispatches renewAll.
 */
import { useEffect, useRef } from 'react';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { useListingStore } from '../actions/useListingStore';
import { getProfileType } from '../getProfileType';
import {
  deleteCommercialListings,
  fetchDashboardProperties,
  fetchListingsCounts,
  updateListingStatus,
} from '../listingActions';
import { PropDetailsSelectors } from '../ownPage/propDetails';
import { renewLists } from '../writes/changedListings';
import type { ReviewedListing } from './reviewedListings';

const { LISTING_TYPE_DELETED, SERVICE_BUY, SERVICE_RENT, SOURCE_NAME } = SELLER_CONSTANTS;

/**
 * A thunk: dispatch hands it the store's functions. The state is read once, before the first list
 * action goes out.
 */
const renewAll = (dispatch: Dispatch<SellerState>, getState: () => SellerState): void => {
  for (const action of renewLists(getState(), {})) dispatch(action);
  dispatch(fetchListingsCounts({ isLoaderVisible: false }));
  dispatch(fetchDashboardProperties());
};

/** Deletes listings while the seller goes on to the next. Their lists follow once the seller has left, and all are done. */
export const useReview = () => {
  const { dispatch, getState } = useListingStore();
  // A ref, not state: changes draw nothing, and callbacks that end after the screen is gone still
  // reach the same object.
  const review = useRef({ running: 0, hasLeft: false });
  // Leaving with nothing running renews at once, even if nothing was deleted. Setting hasLeft back
  // to false matters if the effect runs again.
  useEffect(() => {
    const now = review.current;
    now.hasLeft = false;
    return () => {
      now.hasLeft = true;
      if (!now.running) dispatch(renewAll);
    };
  }, [dispatch]);

  return {
    remove: ({ id, type }: ReviewedListing, why: { reason_id: number; reason: string }): void => {
      const { propertyData } = PropDetailsSelectors.getPropertyObject(getState(), { id, type });
      // A home may have the same number.
      if (propertyData?.is_commercial) return void dispatch(deleteCommercialListings({ id, service: type }));
      const { profile_type: profileType, is_owner: isOwner } = UserSelectors.getUserData(getState());
      const now = review.current;
      // Counted before the dispatch, so that an onEnd called at once can't bring the count below
      // zero.
      now.running += 1;
      dispatch(
        updateListingStatus({
          body: {
            flat_id: id,
            profile_type: getProfileType(profileType, isOwner),
            ...why,
            service: type === SERVICE_BUY ? SERVICE_BUY : SERVICE_RENT,
            source_name: SOURCE_NAME,
            user_flat_status: LISTING_TYPE_DELETED,
          },
          fromDeeplink: true,
          // Must be called once per deletion, as the count goes down only here. With two running
          // when the seller leaves, the first end leaves 1 and does nothing, the second leaves 0
          // and renews.
          onEnd: () => {
            now.running -= 1;
            if (now.hasLeft && !now.running) dispatch(renewAll);
          },
        }),
      );
    },
  };
};
