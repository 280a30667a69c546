import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import {
  fetchSingleListingData,
  setSingleListingData,
  updateListingItemForReportModal,
  updateListingPropertyCategoryTypeId,
} from '../listingActions';
import type { ListingRecord } from '../ListingRecord';
import type { RevampMeta } from './listingPages';

export const storeRevampMeta = createAction<RevampMeta>('LISTINGS/REVAMP_META');
export const storeFreemiumProperties = createAction<readonly ListingRecord[]>('LISTINGS/FREEMIUM_PROPERTIES');

export const singleListingMissing = createAction('LISTINGS/SINGLE_LISTING_MISSING');

type OneListing = ListingRecord | Record<string, never>;

interface ListingsState {
  /** The listing of a sheet; an empty record for none. */
  singleListingData: OneListing;
  /** Whether that of a link is on its way, or can’t be had. */
  sheetState: 'ready' | 'waiting' | 'missing';
  listingForReportModal: OneListing;
  /** Those that an owner may try a package with. */
  freemiumProperties: readonly ListingRecord[];
  /** Tells the tab's sector. Empty until somebody has chosen one. */
  propertyCategoryTypeId: string;
  revamp: RevampMeta;
}

const start: ListingsState = {
  singleListingData: {},
  sheetState: 'ready',
  listingForReportModal: {},
  freemiumProperties: [],
  propertyCategoryTypeId: '',
  revamp: { quickFilterCounts: {}, aggregations: {} },
};

/** What the screens of a seller's listings know beside the lists themselves. */
export const listings: Slice<ListingsState> = {
  reducer: createImmutableReducer<ListingsState>(start, (on) => {
    on(fetchSingleListingData, (state) => ({ ...state, sheetState: 'waiting' }));
    on(singleListingMissing, (state) => ({ ...state, sheetState: 'missing' }));
    on(setSingleListingData, (state, singleListingData) => ({
      ...state,
      singleListingData,
      sheetState: 'ready',
    }));
    on(updateListingItemForReportModal, (state, listing) => ({ ...state, listingForReportModal: listing }));
    on(storeFreemiumProperties, (state, freemiumProperties) => ({ ...state, freemiumProperties }));
    on(updateListingPropertyCategoryTypeId, (state, { propertyCategoryTypeId }) => ({
      ...state,
      propertyCategoryTypeId,
    }));
    on(storeRevampMeta, (state, revamp) => ({ ...state, revamp }));
  }),
  onSignOut: 'clear',
};
