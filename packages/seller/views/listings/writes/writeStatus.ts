import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { ListingExtraSelectors } from '../extras/listingExtras';
import { updateListingStatusBulk, updateSingleListingStatusOwner, type ChangeEvent } from '../listingActions';
import { listingKey } from '../listingKeys';
import type { ListingRecord } from '../ListingRecord';
import { findListing } from '../lists/listingLists';
import { mustBePaid } from '../../shared/mustBePaid';

const { SERVICE_BUY, SERVICE_PG, LISTING_TYPE_ACTIVE, ASSIGN_LISTING_SOURCE } = SELLER_CONSTANTS;

/** The services want a reason; this one says that nobody was asked. */
export const NO_REASON = 107;

export interface WantedStatus {
  id: number | string;
  service: string;
  status: string;
  reason_id: number;
  reason?: string;
  isCommercial?: boolean;
  /** Else it is looked up in the lists. */
  item?: ListingRecord;
  gaEventData?: ChangeEvent;
  resolveReports?: boolean;
  toastText?: string;
}

/**
 * Writes the status that an owner wants for a listing, where that kind of listing is written. One that has to be paid for
 * goes live with a package: one that the owner has, or else the packages open.
 */
export const writeStatus =
  ({ item, isCommercial = false, gaEventData, ...wanted }: WantedStatus) =>
  (dispatch: Dispatch, getState: () => SellerState): void => {
    const { id, service, status, reason_id, reason = '' } = wanted;
    const change = { ...wanted, reason, showStatusChange: true };
    if (isCommercial || service === SERVICE_PG) {
      const entries = [{ flat_id: Number(id), status, reason, reason_id }];
      const user_flats = service === SERVICE_BUY ? { buy: entries, rent: [] } : { buy: [], rent: entries };
      dispatch(updateListingStatusBulk({ ...change, user_flats, gaEventData, isCommercial }));
      return;
    }
    const listing = item ?? findListing(getState(), id, listingKey(service)) ?? {};
    if (status !== LISTING_TYPE_ACTIVE || !mustBePaid(listing)) {
      dispatch(updateSingleListingStatusOwner(change));
      return;
    }
    if (ListingExtraSelectors.getPaidPackages(getState()).length) {
      const assigned = { source: ASSIGN_LISTING_SOURCE, listingInfo: listing, showStatusChange: false };
      dispatch(updateSingleListingStatusOwner({ ...change, ...assigned }));
      return;
    }
    getSellerNavigator()?.navigate('OWNER_PACKAGE_INFO_SCREEN', {
      originalSource: SELLER_CONSTANTS.LISTING_SCREEN_CARD,
      from: SCREENS.LISTINGS_SCREEN,
      serviceType: service,
      statusUpdateData: { body: change, listingInfo: listing, showStatusChange: true },
    });
  };
