/*
 * Builds the action that opens the listings on active ones for sale, filtered to the unverified.
 * It dispatches nothing itself: callers do that, and name the source they come from.
 */
import type { Dispatchable } from '@tavreno/common/frame/state/epics';
import { updateListingInitialTab } from '../../listings/listingActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';

const { LISTING_FILTER_ACTIVE, SERVICE_BUY, UNVERIFIED } = SELLER_CONSTANTS;

/** Each of them brings credits once it is verified. */
export const openUnverifiedListings = (source: string): Dispatchable<SellerState> =>
  updateListingInitialTab(
    SERVICE_BUY,
    LISTING_FILTER_ACTIVE,
    undefined,
    false,
    { verification: [UNVERIFIED] },
    false,
    source,
  );
