import {
  createPagedList,
  type PagedList,
  type PagedLists,
} from '@tavreno/common/frame/network/createPagedList';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { serviceOfListing } from '../card/listingFacts';
import { getListingsStatusTypeQuery } from '../filters/queryBuilders';
import { REVAMP_LIST } from '../listingKeys';
import type { ListingRecord } from '../ListingRecord';
import type { AskedListings } from './AskedListings';
import { followFailure, followPage } from './followPage';
import { parseListingsPage, type ListingsPage } from './listingPages';
import { searchListings } from './listingSearch';

export type { AskedListings } from './AskedListings';

const { LISTINGS_TYPE_REPORTED, LISTING_TYPE_DELETED, LISTING_FILTER_ALL, SERVICE_RENT, SERVICE_PG } =
  SELLER_CONSTANTS;

type Lists = PagedLists<ListingRecord, AskedListings>;
export type ListingList = PagedList<ListingRecord, AskedListings>;

/** One flat may be for sale and for rent: then the new screen has it twice. */
export const rowOf = (id: number | string, isToLet: boolean): string => `${id}/${isToLet ? 'rent' : 'sale'}`;

export const rowOfListing = (listing: ListingRecord): string => {
  const service = serviceOfListing(listing);
  const isToLet = listing.user_flats?.[0]?.is_rent ?? (service === SERVICE_RENT || service === SERVICE_PG);
  return rowOf(listing.id, isToLet);
};

/** A seller's listings: a list for each service of each sector, and one for the new screen. See `listingKey`. */
const lists = createPagedList({
  closesGaps: true,
  name: 'LISTINGS',
  idOf: ({ id }: ListingRecord) => id,
  rowOf: rowOfListing,
  select: (state: SellerState): Lists => state.listingLists,
  request: (asked: AskedListings, page, state, { ajax }) => searchListings(asked, page, state, ajax),
  parse: (body: unknown, { filter, page }): ListingsPage => parseListingsPage(body, filter, page),
  done: (page, asked, state) => followPage(page as ListingsPage, asked, state),
  failed: followFailure,
});

export const listingLists: Slice<Lists> = { reducer: lists.reducer, onSignOut: 'clear' };
export const listingListsEpic = lists.epic;
export const listingListActions = lists.actions;

export const getListingList = (state: SellerState, key: string): ListingList => lists.getList(state, key);

/** A listing of the list of that key, or of the first that has it. */
export const findListing = (
  state: SellerState,
  id: number | string,
  key?: string,
): ListingRecord | undefined => {
  const searched = key === undefined ? Object.values(state.listingLists) : [getListingList(state, key)];
  return searched.flatMap(({ items }) => items).find((listing) => listing.id === Number(id));
};

/** The keys of the lists that have that row. A home and a commercial listing may have one number. */
export const keysWithRow = (state: SellerState, row: string, isCommercial = false): readonly string[] =>
  Object.entries(state.listingLists)
    .filter(([, { items }]) =>
      items.some((item) => rowOfListing(item) === row && Boolean(item.is_commercial) === isCommercial),
    )
    .map(([key]) => key);

/** Asks for a list once more, as it was asked for. Nothing, when nobody has opened it. */
export const renewList = (state: SellerState, key: string): readonly FluxAction[] => {
  const { filter } = getListingList(state, key);
  return filter ? [listingListActions.open({ ...filter, fromSync: false, showLoader: false }, key)] : [];
};

/** The statuses that a list was asked for. Empty: all. */
const statusesOf = (asked: AskedListings): readonly string[] =>
  asked.service === REVAMP_LIST
    ? asked.filters.status.filter((status) => status.toUpperCase() !== LISTING_FILTER_ALL.toUpperCase())
    : getListingsStatusTypeQuery(asked.filters);

/** Whether a listing that has that status now still belongs to a list. */
export const staysInList = (state: SellerState, key: string, status: string): boolean => {
  const { filter } = getListingList(state, key);
  const statuses = filter ? statusesOf(filter) : [];
  // Any listing that is still there may have been reported.
  if (statuses.includes(LISTINGS_TYPE_REPORTED)) return status !== LISTING_TYPE_DELETED;
  return !statuses.length || statuses.includes(status);
};
