/*
 * Holds, per listing, the last enquiry count and whether a new one is on its way. A fetch raises
 * the loading flag and leaves the old count standing, a set stores the new count and lowers the
 * flag, and a reset only lowers it, so a request that brings no number loses nothing. Sign-out
 * clears the slice.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { SellerState } from '../../shared/state/SellerState';
import {
  fetchListingSpecificLeads,
  resetLeadsLoader,
  setListingSpecificLeads,
  type CountedListing,
} from './ownerLeadActions';

interface LeadTotal {
  /** Undefined until it has been told. */
  readonly total?: number;
  readonly isLoading: boolean;
}

const UNKNOWN: LeadTotal = { isLoading: false };

/**
 * A commercial listing with id 1 is kept as `commercial 1`, apart from a home whose key is `1`.
 */
const keyOf = ({ listing: { id }, isCommercial = false }: CountedListing): string =>
  isCommercial ? `commercial ${id}` : String(id);

/** How many have asked about each of an owner’s listings: what comes late never stands beside another one. */
export const listingLeadTotals: Slice<Readonly<Record<string, LeadTotal>>> = {
  reducer: createImmutableReducer<Readonly<Record<string, LeadTotal>>>({}, (on) => {
    on(fetchListingSpecificLeads, (state, counted) => ({
      ...state,
      [keyOf(counted)]: { ...state[keyOf(counted)], isLoading: true },
    }));
    on(setListingSpecificLeads, (state, { id, isCommercial, total }) => ({
      ...state,
      [keyOf({ listing: { id }, isCommercial })]: { total, isLoading: false },
    }));
    on(resetLeadsLoader, (state, counted) => ({
      ...state,
      [keyOf(counted)]: { ...state[keyOf(counted)], isLoading: false },
    }));
  }),
  onSignOut: 'clear',
};

export const getListingLeadTotal = (state: SellerState, counted: CountedListing): LeadTotal =>
  state.listingLeadTotals[keyOf(counted)] ?? UNKNOWN;
