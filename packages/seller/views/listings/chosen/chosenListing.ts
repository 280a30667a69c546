import { createSelector } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { fetchSelectListingData, type WantedListing } from '../../leads/leadActions';
import { setOwnerActiveListingData } from '../../leads/owner/ownerLeadActions';
import type { SellerState } from '../../shared/state/SellerState';
import { getOwnerListings } from '../../shared/ownerListings';
import {
  filterActiveStatusAndOtherListing,
  isCommercial,
  type ListingToChoose,
  type OwnerListingChoice,
} from './ownerListingChoice';

interface ChosenListingState {
  /** Somebody waits for a listing to come to the front: that one, or any. */
  wanted: Partial<WantedListing> | undefined;
  chosen: OwnerListingChoice | undefined;
}

/** Which of their listings an owner looks at: the home and the enquiries show the same one. */
export const chosenListing: Slice<ChosenListingState> = {
  reducer: createImmutableReducer<ChosenListingState>({ wanted: undefined, chosen: undefined }, (on) => {
    // The page that opens asks for any. It mustn’t take the place of one that a card has asked for.
    on(fetchSelectListingData, (state, wanted) => ({ ...state, wanted: wanted ?? state.wanted ?? {} }));
    on(setOwnerActiveListingData, (_state, chosen) => ({ chosen, wanted: undefined }));
  }),
  onSignOut: 'clear',
};

/** Numbers of listings come as texts, too. */
export const isListing = (
  listing: ListingToChoose,
  { listingId, type, isCommercial: isComm }: Partial<WantedListing>,
): boolean =>
  String(listing.id) === String(listingId) &&
  (type === undefined || listing.serviceKey === type) &&
  (isComm === undefined || isCommercial(listing) === isComm);

export const getChosen = ({ chosenListing: { chosen } }: SellerState) => chosen;
export const getListingsToChoose = createSelector([getOwnerListings], filterActiveStatusAndOtherListing);

/** The listing in front, and those beside it. */
export const getSelectListing = createSelector([getChosen, getListingsToChoose], (chosen, allData) => ({
  ...chosen,
  allData,
  /** They are on offer in several ways. */
  showServiceTag: new Set(allData.map(({ serviceKey }) => serviceKey)).size > 1,
  listing: allData.find((one) =>
    isListing(one, {
      listingId: chosen?.selectedListingId,
      type: chosen?.selectedListingType,
      isCommercial: chosen?.isComm,
    }),
  ),
}));
