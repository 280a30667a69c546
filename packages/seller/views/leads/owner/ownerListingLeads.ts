import { createSelector } from '@reduxjs/toolkit';
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { getOwnerListings } from '../../listings/lists/ownerListings';
import type { SellerState } from '../../shared/state/SellerState';
import { fetchSelectListingData, type AskedEnquiries, type WantedListing } from '../leadActions';
import type { LeadRecord } from '../LeadRecord';
import { getEnquiries } from '../ofListing/listingEnquiries';
import {
  fetchLeadsCountSpecific,
  fetchLeadsCountSpecificSuccess,
  moreMatchingBuyersCame,
  setCreditScoreInStore,
  setOwnerActiveListingData,
  storeFetchedPackageBenefits,
  storeMatchingBuyerDashboardLeads,
  type PackageBenefit,
} from './ownerLeadActions';
import {
  filterActiveStatusAndOtherListing,
  isCommercial,
  type ListingToChoose,
  type OwnerListingChoice,
} from './ownerListingChoice';

interface OwnerListingLeadsState {
  /** Somebody waits for a listing to come to the front: that one, or any. */
  wanted: Partial<WantedListing> | undefined;
  chosen: OwnerListingChoice | undefined;
  /** By the slots of the listings’ packages. */
  credits: Readonly<Record<string, number>>;
  /** When an owner can ask for more buyers, by listing. */
  nextBuyersAt: Readonly<Record<string, number>>;
  matchingBuyerLeads: readonly LeadRecord[];
  packageBenefits: readonly PackageBenefit[];
  requests: { buyers: Asked };
}

const start: OwnerListingLeadsState = {
  wanted: undefined,
  chosen: undefined,
  credits: {},
  nextBuyersAt: {},
  matchingBuyerLeads: [],
  packageBenefits: [],
  requests: { buyers: NOT_ASKED },
};

/** Which of their listings an owner looks at, and what its package still brings. The leads stand in their own lists. */
export const ownerListingLeads: Slice<OwnerListingLeadsState> = {
  reducer: keepRequests(
    createImmutableReducer<OwnerListingLeadsState>(start, (on) => {
      // The page that opens asks for any. It mustn’t take the place of one that a card has asked for.
      on(fetchSelectListingData, (state, wanted) => ({ ...state, wanted: wanted ?? state.wanted ?? {} }));
      on(setOwnerActiveListingData, (state, chosen) => ({ ...state, chosen, wanted: undefined }));
      on(setCreditScoreInStore, (state, { slotId, credits }) => ({
        ...state,
        credits: { ...state.credits, [slotId]: credits },
      }));
      on(moreMatchingBuyersCame, (state, { key, nextAt }) => ({
        ...state,
        nextBuyersAt: { ...state.nextBuyersAt, [key]: nextAt },
      }));
      on(storeMatchingBuyerDashboardLeads, (state, { matchingBuyerLeads }) => ({
        ...state,
        matchingBuyerLeads,
      }));
      on(storeFetchedPackageBenefits, (state, packageBenefits) => ({ ...state, packageBenefits }));
    }),
    { buyers: { asked: fetchLeadsCountSpecific, came: fetchLeadsCountSpecificSuccess } },
  ),
  stored: { key: 'ownerListingLeads', only: ['nextBuyersAt'] },
  onSignOut: 'clear',
};

/** The listing in front, as its lists are asked for. */
export const askedOf = ({
  selectedListingId: id,
  selectedListingType: type,
  isComm,
}: Partial<OwnerListingChoice> = {}): AskedEnquiries | undefined =>
  id === undefined || !type ? undefined : { id, type, isCommercial: isComm };

/** Numbers of listings come as texts, too. */
export const isListing = (
  listing: ListingToChoose,
  { listingId, type, isCommercial: isComm }: Partial<WantedListing>,
): boolean =>
  String(listing.id) === String(listingId) &&
  (type === undefined || listing.serviceKey === type) &&
  (isComm === undefined || isCommercial(listing) === isComm);

const getChosen = ({ ownerListingLeads: { chosen } }: SellerState) => chosen;
const getListingsToChoose = createSelector([getOwnerListings], filterActiveStatusAndOtherListing);

const getSelectListing = createSelector([getChosen, getListingsToChoose], (chosen, allData) => ({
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

const NOBODY: readonly LeadRecord[] = [];

export const OwnerLeadSelectors = {
  getListingsToChoose,
  /** The listing in front, and those beside it. */
  getSelectListing,
  /** Buyers whom it would suit. */
  getPotentailMyLeads: createSelector(
    [
      (state: SellerState): readonly LeadRecord[] => {
        const asked = askedOf(getChosen(state));
        return asked ? getEnquiries(state, { ...asked, filter: 'matching_buyers' }).items : NOBODY;
      },
    ],
    (myLeads) => ({ myLeads }),
  ),
  getMatchingBuyerLeads: ({ ownerListingLeads: { matchingBuyerLeads } }: SellerState) => matchingBuyerLeads,
  /** Undefined until they have been told. A listing without a package has none. */
  getCredits: ({ ownerListingLeads: { chosen, credits } }: SellerState): number | undefined =>
    chosen?.slotId === undefined ? 0 : credits[chosen.slotId],
  getPackageBenefits: ({ ownerListingLeads: { packageBenefits } }: SellerState) => packageBenefits,
};
