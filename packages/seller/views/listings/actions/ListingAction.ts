import type { Dispatch } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../../shared/state/SellerState';
import type { ListingRecord } from '../ListingRecord';

/** A listing as somebody looks at it: one flat can be for sale and for rent. */
export interface ListingTarget {
  listing: ListingRecord;
  service: string;
  isCommercial: boolean;
  /** Where the seller stands, for events and for pages that lead back: "listings", "property_details" … */
  screen?: string;
  /** The listing's own page loads anew after a change. */
  isCalledFromDetailPage?: boolean;
}

/** What a seller can do with a listing. */
export type ListingActionName =
  | 'delete'
  | 'repost'
  | 'reactivate'
  | 'archive'
  | 'unarchive'
  | 'edit'
  | 'addDetails'
  | 'addPhotos'
  | 'copy'
  | 'preview'
  | 'share'
  | 'verify'
  | 'boost'
  | 'unboost'
  | 'highlights'
  | 'brevilo'
  | 'createShorts'
  | 'viewShorts'
  | 'enquiries'
  | 'reports'
  | 'assignPackage'
  | 'reassign';

export interface ListingStore {
  dispatch: Dispatch<SellerState>;
  getState: () => SellerState;
}

/** Menus, buttons and cards draw from a table of these. */
export interface ListingAction {
  /** On its button or in a menu. */
  title: (target: ListingTarget) => string;
  /** Who may take it, and with which listing. */
  isOffered: (state: SellerState, target: ListingTarget) => boolean;
  run: (target: ListingTarget, store: ListingStore) => void;
}

export type ListingActions = Readonly<Record<ListingActionName, ListingAction>>;
