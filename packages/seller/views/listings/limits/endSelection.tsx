/*
 * Finishes a bulk selection in two steps: it brings the listings back into view, then lays a
 * success sheet over them. The previous status decides the first step, the flow decides just the
 * wording of the second.
 */
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { hideModal, showModal } from '../../shared/modalBox';
import { openFrontWith } from '../../shared/resets';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { StatusBottomSheet } from '../../shared/StatusBottomSheet';
import { updateListingInitialTab } from '../listingActions';

const {
  BULK_UNMARK_ZIRERUZI_FLOW,
  LISTING_FILTER_ALL,
  LISTING_FILTER_DELETED,
  LISTING_FILTER_EXPIRED,
  LISTING_TYPE_ACTIVE_PREMIER,
  LISTING_TYPE_DELETED,
  LISTING_TYPE_INACTIVE,
  LISTINGS_DELETED,
  UNMARK_ZIRERUZI_SUCCESS_MESSAGE,
} = SELLER_CONSTANTS;

/**
 * Translates a listing's status into the tab's filter. Premier listings map to the filter for all,
 * so the unmarked ones aren't looked for under a mark they have lost.
 */
const TAGS: Readonly<Record<string, string>> = {
  [LISTING_TYPE_DELETED]: LISTING_FILTER_DELETED,
  [LISTING_TYPE_INACTIVE]: LISTING_FILTER_EXPIRED,
  [LISTING_TYPE_ACTIVE_PREMIER]: LISTING_FILTER_ALL,
};

interface EndedSelection {
  flow: string;
  service: string;
  /** Of the listings from which the seller came. */
  previousStatus?: string;
}

/** What was selected is deleted, or unmarked: the tab says so, and shows the listings from which the seller came. */
export const endSelection =
  ({ flow, service, previousStatus = '' }: EndedSelection) =>
  (dispatch: Dispatch<SellerState>): void => {
    // A status that is absent or not in TAGS gives no filter: the listings tab is then opened
    // without choosing one.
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
