import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import {
  fetchSellerBulkReportAction,
  fetchSellerBulkReportsDetails,
  fetchSellerReports,
  fetchSellerReportsCount,
} from '../reports/reportActions';
import { listingKey, REVAMP_LIST } from '../listingKeys';
import { changeSheetListing } from '../lists/sheetListing';
import { findListing, listingListActions, renewList, staysInList } from '../lists/listingLists';

const { LISTING_TYPE_DELETED, SERVICE_BUY, SERVICE_RENT, SERVICE_PG } = SELLER_CONSTANTS;

type Id = number | string;

export interface ListingPlace {
  service?: string;
  isCommercial?: boolean;
}

/** The lists in which a listing may stand. One for sale isn't the same as the one for rent of the same flat. */
export const keysOf = ({ service, isCommercial = false }: ListingPlace): readonly string[] =>
  (service ? [service] : [SERVICE_BUY, SERVICE_RENT, SERVICE_PG]).map((one) => listingKey(one, isCommercial));

/** A listing with another status leaves the lists that show other ones. A deleted one loses its packages. */
export const moveListing = (
  state: SellerState,
  id: number,
  status: string,
  keys: readonly string[],
): readonly FluxAction[] => {
  const changes = { status, ...(status === LISTING_TYPE_DELETED && { flat_slot_details: [] }) };
  return [
    ...keys
      .filter((key) => findListing(state, id, key))
      .map((key) =>
        staysInList(state, key, status)
          ? listingListActions.change(id, changes, key)
          : listingListActions.remove(id, key),
      ),
    ...changeSheetListing(state, id, keys, changes),
  ];
};

/** Asks anew for the lists that show such a listing, each as it was asked for. */
export const renewLists = (state: SellerState, place: ListingPlace): readonly FluxAction[] =>
  [...keysOf(place), REVAMP_LIST].flatMap((key) => renewList(state, key));

/** A changed listing may have answered what was reported of it. */
export const renewReports = (id: Id | undefined): readonly FluxAction[] => [
  fetchSellerReports({ propertyId: id }),
  fetchSellerReportsCount(),
  fetchSellerBulkReportAction(),
  fetchSellerBulkReportsDetails(),
];

/** What a failed write tells: an answer that the login isn't good any more ends it. */
export const endingLogin = ({ status, message, response }: HttpError) => ({
  status,
  message,
  response,
  logout: true,
});
