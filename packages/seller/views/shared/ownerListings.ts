import { createAction } from '@reduxjs/toolkit';
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSellerState as State } from './state/SellerState';
import { fetchDashboardProperties } from '../listings/listingActions';
import type { ListingRecord } from '../listings/ListingRecord';

interface OwnerListingsState {
  items: readonly ListingRecord[];
  requests: { items: Asked };
}

export const ownerListingsCame = createAction<readonly ListingRecord[]>('OWNER_LISTINGS/CAME');
export const ownerListingsFailed = createAction('OWNER_LISTINGS/FAILED');
export const ownerListingsDropped = createAction('OWNER_LISTINGS/DROPPED');

/** All that an owner offers, in whatever way: for the home, and to choose whose enquiries to see. */
export const ownerListings: Slice<OwnerListingsState> = {
  reducer: keepRequests(
    createImmutableReducer<OwnerListingsState>({ items: [], requests: { items: NOT_ASKED } }, (on) => {
      on(ownerListingsCame, (state, items) => ({ ...state, items }));
    }),
    {
      items: {
        asked: fetchDashboardProperties,
        came: ownerListingsCame,
        failed: ownerListingsFailed,
        dropped: ownerListingsDropped,
      },
    },
  ),
  onSignOut: 'clear',
};

/** Without deleted ones. A flat for sale and for rent is there twice. */
export const getOwnerListings = (state: State): readonly ListingRecord[] =>
  state?.ownerListings?.items ?? EMPTY_STATE.ARRAY;
export const getOwnerListingsRequest = (state: State): Asked =>
  state?.ownerListings?.requests?.items ?? NOT_ASKED;
