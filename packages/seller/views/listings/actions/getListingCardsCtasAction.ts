import type { Dispatch } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../../shared/state/SellerState';
import { getStoreDispatch, storeGetState } from '../../shared/storeHolder';
import { serviceOfListing } from '../card/listingFacts';
import type { ListingRecord } from '../ListingRecord';
import type { ListingActionName } from './ListingAction';
import { listingActionTable } from './listingActionTable';

/** What the cards of the brokers' new screen offer, by the names that it has for them. */
export const LISTING_CTAS = {
  ADD_PHOTOS: 'addPhotos',
  ARCHIVE: 'archive',
  BOOST: 'boost',
  DEACTIVATE: 'delete',
  EDIT_LISTING: 'edit',
  REPOST: 'repost',
  UNARCHIVE: 'unarchive',
  UNBOOST: 'unboost',
  VERIFY: 'verify',
  VIEW_LEADS: 'enquiries',
  VIEW_REPORTS: 'reports',
} as const satisfies Readonly<Record<string, ListingActionName>>;

/** What a press on one of them does, for code that has no more than the listing. */
export const getListingCardsCtasAction =
  (cta: (typeof LISTING_CTAS)[keyof typeof LISTING_CTAS], listing: ListingRecord) => (): void => {
    const target = {
      listing,
      service: serviceOfListing(listing),
      isCommercial: listing.is_commercial === true,
    };
    listingActionTable[cta].run(target, {
      dispatch: getStoreDispatch() as Dispatch<SellerState>,
      getState: storeGetState as () => SellerState,
    });
  };
