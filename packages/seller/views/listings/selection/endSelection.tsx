import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { hideModal, showModal } from '../../shared/modalBox';
import { openFrontWith } from '../../shared/resets';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { StatusBottomSheet } from '../../shared/StatusBottomSheet';
import { getAllStatusListings, resetAllFiltersListings, updateListingInitialTab } from '../listingActions';
import { listingKey } from '../listingKeys';
import { listingListActions } from '../lists/listingLists';
import type { BulkSelection } from './selectionRoutes';

const {
  BULK_UNMARK_ZIRERUZI_FLOW,
  LISTING_FILTER_ALL,
  LISTING_FILTER_DELETED,
  LISTING_FILTER_EXPIRED,
  LISTING_TYPE_ACTIVE_PREMIER,
  LISTING_TYPE_DELETED,
  LISTING_TYPE_INACTIVE,
  LISTINGS_DELETED,
  SERVICE_BUY,
  SERVICE_PG,
  SERVICE_RENT,
  UNMARK_ZIRERUZI_SUCCESS_MESSAGE,
} = SELLER_CONSTANTS;

const TAGS: Readonly<Record<string, string>> = {
  [LISTING_TYPE_DELETED]: LISTING_FILTER_DELETED,
  [LISTING_TYPE_INACTIVE]: LISTING_FILTER_EXPIRED,
  [LISTING_TYPE_ACTIVE_PREMIER]: LISTING_FILTER_ALL,
};

/** The selection stood in the tab’s own lists, and narrowed them. A list that is closed opens anew when it is next seen. */
const forget = (dispatch: Dispatch<SellerState>, services: readonly string[]): void => {
  for (const service of services) dispatch(listingListActions.close(listingKey(service)));
  dispatch(resetAllFiltersListings());
};

/** Nothing was changed: the tab shows all listings again. */
export const leaveSelection = (dispatch: Dispatch<SellerState>): void => {
  dispatch(getAllStatusListings());
  forget(dispatch, [SERVICE_PG]);
  openFrontWith({ screen: 'listingsTab' });
};

/** What was selected is deleted, or unmarked: the tab says so, and shows the listings from which the seller came. */
export const endSelection =
  ({ flow, service, previousStatus = '' }: BulkSelection) =>
  (dispatch: Dispatch<SellerState>): void => {
    forget(dispatch, [SERVICE_BUY, SERVICE_RENT, SERVICE_PG]);
    const tag = TAGS[previousStatus];
    if (tag) dispatch(updateListingInitialTab(service, tag));
    else openFrontWith({ screen: 'listingsTab' });
    showModal({
      renderedComponent: () => (
        <StatusBottomSheet
          headerText={flow === BULK_UNMARK_ZIRERUZI_FLOW ? UNMARK_ZIRERUZI_SUCCESS_MESSAGE : LISTINGS_DELETED}
          onButtonPress={() => hideModal()}
          statusIcon={COMMON_ICONS.verifiedGreenTick}
          subHeaderText=""
        />
      ),
    });
  };
