/*
 * Holds what an owner's listings have beyond their lead lists: credits, the time for asking again,
 * sampled buyers, package benefits and call languages. Actions write into maps keyed by slot or
 * listing, while the selectors for samples and credits take the chosen listing from another slice
 * and look up its entry. Choosing another listing therefore needs no reset here; an entry that has
 * not come yet reads as undefined. Only nextBuyersAt is named for storage, and the slice is set to
 * clear on sign-out. askedOf turns a choice into the form in which enquiry lists are looked up.
 */
import { createSelector } from '@reduxjs/toolkit';
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { getChosen, getListingsToChoose, getSelectListing } from '../../listings/chosen/chosenListing';
import type { OwnerListingChoice } from '../../listings/chosen/ownerListingChoice';
import type { SellerState } from '../../shared/state/SellerState';
import type { AskedEnquiries } from '../leadActions';
import type { LeadRecord } from '../LeadRecord';
import { getEnquiries } from '../ofListing/listingEnquiries';
import {
  fetchLeadsCountSpecific,
  fetchLeadsCountSpecificSuccess,
  matchingBuyerDashboardLeads,
  matchingBuyerDashboardLeadsFailed,
  moreMatchingBuyersCame,
  setCreditScoreInStore,
  storeFetchedPackageBenefits,
  setLanguagesData,
  storeMatchingBuyerDashboardLeads,
  type OwnerLanguages,
  type PackageBenefit,
} from './ownerLeadActions';

interface OwnerListingLeadsState {
  /** By the slots of the listings’ packages. */
  credits: Readonly<Record<string, number>>;
  /** When an owner can ask for more buyers, by listing. */
  nextBuyersAt: Readonly<Record<string, number>>;
  /** Samples, by listing. */
  matchingBuyerLeads: Readonly<Record<string, readonly LeadRecord[]>>;
  packageBenefits: readonly PackageBenefit[];
  languageData: OwnerLanguages;
  /**
   * Kept by keepRequests from the action pairs given beneath the reducer, so no handler here sets
   * it. The status of buyers lets useOwnerLeads tell a list that is on its way from one that
   * nobody will fill.
   */
  requests: { buyers: Asked; samples: Asked };
}

const start: OwnerListingLeadsState = {
  credits: {},
  nextBuyersAt: {},
  matchingBuyerLeads: {},
  packageBenefits: [],
  languageData: { preferred_language: '', languages: [] },
  requests: { buyers: NOT_ASKED, samples: NOT_ASKED },
};

/**
 * Joins service and id, since one id may occur under more than one service: id 12 with "rent"
 * gives "rent/12". Writer and reader must both use it. With nothing chosen it gives "/undefined",
 * and the lookup simply finds no samples.
 */
const sampleKey = (flatId: number | undefined, serviceType = ''): string => `${serviceType}/${flatId}`;

/** What the package of an owner’s listing still brings. The leads stand in their own lists. */
export const ownerListingLeads: Slice<OwnerListingLeadsState> = {
  reducer: keepRequests(
    createImmutableReducer<OwnerListingLeadsState>(start, (on) => {
      // Replaces the figure of this slot and leaves the others. The credits are the new balance,
      // not a difference to add.
      on(setCreditScoreInStore, (state, { slotId, credits }) => ({
        ...state,
        credits: { ...state.credits, [slotId]: credits },
      }));
      // The key comes ready-made with the action, so whoever reads nextBuyersAt must build it in
      // the same way as the sender.
      on(moreMatchingBuyersCame, (state, { key, nextAt }) => ({
        ...state,
        nextBuyersAt: { ...state.nextBuyersAt, [key]: nextAt },
      }));
      on(storeMatchingBuyerDashboardLeads, (state, { flatId, serviceType, matchingBuyerLeads }) => ({
        ...state,
        matchingBuyerLeads: {
          ...state.matchingBuyerLeads,
          [sampleKey(flatId, serviceType)]: matchingBuyerLeads,
        },
      }));
      // Replaces the whole list, unlike the maps above: benefits fetched for one service take the
      // place of those fetched before.
      on(storeFetchedPackageBenefits, (state, packageBenefits) => ({ ...state, packageBenefits }));
      on(setLanguagesData, (state, languageData) => ({ ...state, languageData }));
    }),
    {
      buyers: { asked: fetchLeadsCountSpecific, came: fetchLeadsCountSpecificSuccess },
      samples: {
        asked: matchingBuyerDashboardLeads,
        came: storeMatchingBuyerDashboardLeads,
        failed: matchingBuyerDashboardLeadsFailed,
      },
    },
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

/**
 * One shared array, so that the selector below gets the same reference each time and does not
 * compute a new result while no listing is chosen.
 */
const NOBODY: readonly LeadRecord[] = [];

export const OwnerLeadSelectors = {
  getListingsToChoose,
  /** The listing in front, and those beside it. */
  getSelectListing,
  /** Buyers whom it would suit. */
  getPotentailMyLeads: createSelector(
    [
      (state: SellerState): readonly LeadRecord[] => {
        // Undefined when the choice has no id or an empty type. An id of 0 would still count,
        // because it is compared with undefined.
        const asked = askedOf(getChosen(state));
        return asked ? getEnquiries(state, { ...asked, filter: 'matching_buyers' }).items : NOBODY;
      },
    ],
    (myLeads) => ({ myLeads }),
  ),
  /** Samples of them, for the home. Undefined until they have come. */
  getMatchingBuyerLeads: ({
    chosenListing: { chosen },
    ownerListingLeads: { matchingBuyerLeads },
  }: SellerState): readonly LeadRecord[] | undefined =>
    matchingBuyerLeads[sampleKey(chosen?.selectedListingId, chosen?.selectedListingType)],
  /** Undefined until they have been told. A listing without a package has none. */
  getCredits: ({
    chosenListing: { chosen },
    ownerListingLeads: { credits },
  }: SellerState): number | undefined => (chosen?.slotId === undefined ? 0 : credits[chosen.slotId]),
  getOwnerLanguageOptions: ({ ownerListingLeads: { languageData } }: SellerState) => languageData,
  getPackageBenefits: ({ ownerListingLeads: { packageBenefits } }: SellerState) => packageBenefits,
};
