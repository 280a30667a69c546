/*
 * Decides which listing is in front and reads what its page needs. A wish to choose, or the
 * arrival of the listings, leads to a choice; storing that choice starts the reads. For paid
 * listings outside a trial a count comes first, and its answer decides whether the buyers are
 * read. Credits are read per slot, and a count lower than the stored one brings the buyers’ lists
 * up to date. The epics meet only through actions and the store, so their order in the array at
 * the end doesn’t matter.
 */
import { filter, mergeMap } from 'rxjs';
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { addExtraQueryParamsGostrin } from '@tavreno/common/frame/host/addExtraQueryParamsGostrin';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf, numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { isListing } from '../../listings/chosen/chosenListing';
import { fetchDashboardProperties } from '../../listings/listingActions';
import { getOwnerListingsRequest, ownerListingsCame } from '../../shared/ownerListings';
import { hideLoader, showErrorMessage, showLoader } from '../../shared/generalActions';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { fetchSelectListingData, readPropertyLeads, type AskedEnquiries } from '../leadActions';
import { leadUrls } from '../leadUrls';
import {
  fetchCreditAction,
  fetchLeadsCountSpecific,
  fetchLeadsCountSpecificSuccess,
  setCreditScoreInStore,
  setOwnerActiveListingData,
} from './ownerLeadActions';
import { modifyResponse, type OwnerListingChoice } from '../../listings/chosen/ownerListingChoice';
import { askedOf, OwnerLeadSelectors } from './ownerListingLeads';

const { SERVICE_PG, SOURCE_NAME, TAVRENO_CREDITS } = SELLER_CONSTANTS;

/** The listing that is wanted, else the one in front, else the first. */
const choose = (state: SellerState): readonly FluxAction[] => {
  const listings = OwnerLeadSelectors.getListingsToChoose(state);
  const { wanted, chosen: last } = state.chosenListing;
  // Put into the shape that isListing compares.
  const lastOne = last && {
    listingId: last.selectedListingId,
    type: last.selectedListingType,
    isCommercial: last.isComm,
  };
  // Undefined if nothing was in front, or if that listing is no longer among those to choose.
  const inFront = listings.find((listing) => lastOne && isListing(listing, lastOne));
  // Who names only a number may mean any of two: the one in front is as good.
  const found = listings.filter((listing) => wanted && isListing(listing, wanted));
  // If the wish matches A and B and B is in front, B stays; if C is in front, A is taken. A wish
  // that matches nothing leaves the one in front.
  const chosen = inFront && found.includes(inFront) ? inFront : (found[0] ?? inFront);
  // With neither a match nor one in front, the whole list is handed over. The choice is then
  // compared as text with the last one, and only a difference is dispatched, since storing it
  // would start the reads again.
  const choice = modifyResponse(chosen ? [chosen] : listings);
  // Nothing about it has changed: its lists stay as they are.
  return JSON.stringify(choice) === JSON.stringify(last) ? [] : [setOwnerActiveListingData(choice)];
};

/**
 * Whether a choice can be made from what is in the store. Without an id, listings that came are
 * enough; with one, that very listing has to be among them, or they are fetched anew.
 */
const isKnown = (state: SellerState): boolean => {
  const { wanted = {} } = state.chosenListing;
  return wanted.listingId === undefined
    ? getOwnerListingsRequest(state).status === 'success'
    : OwnerLeadSelectors.getListingsToChoose(state).some((listing) => isListing(listing, wanted));
};

const readBuyers = (asked: AskedEnquiries): readonly FluxAction[] => [
  readPropertyLeads({ ...asked, filter: 'matching_buyers' }),
  readPropertyLeads({ ...asked, filter: 'viewed' }),
];

/** Buyers are looked for only for homes. */
const hasBuyers = ({ isComm, selectedListingType }: OwnerListingChoice): boolean =>
  !isComm && selectedListingType !== SERVICE_PG;

/**
 * No slot means no package, and so no credits to ask for.
 */
const readCredits = (choice: OwnerListingChoice): readonly FluxAction[] => {
  const { slotId, isTrialPckgLive } = choice;
  return slotId === undefined || !hasBuyers(choice) ? [] : [fetchCreditAction({ slotId, isTrialPckgLive })];
};

/** Whether there are buyers for a paid one has to be asked first. */
const readsFor = (choice: OwnerListingChoice): readonly FluxAction[] => {
  // A choice without a listing has nothing to ask about.
  const asked = askedOf(choice);
  if (!asked) return [];
  const { isListingPaid, isTrialPckgLive } = choice;
  // A paid home outside a trial gets its enquiries, the count and its credits, if it has a slot;
  // its buyers follow in buyersEpic. In a trial, or unpaid, the buyers are read at once. A
  // commercial or PG listing gets its enquiries alone.
  const buyers = isListingPaid && !isTrialPckgLive ? [fetchLeadsCountSpecific(asked)] : readBuyers(asked);
  return [readPropertyLeads(asked), ...(hasBuyers(choice) ? buyers : []), ...readCredits(choice)];
};

const chooseEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter((action) => fetchSelectListingData.match(action) || ownerListingsCame.match(action)),
    mergeMap(({ type }) => {
      // Taken before choosing, so chosen is the old choice. It is used below only when choose
      // found no change, and then it still holds.
      const { wanted, chosen } = state.value.chosenListing;
      if (type === ownerListingsCame.type) {
        // Listings that arrive while nothing is wanted or chosen don’t bring about a choice.
        const next = wanted || chosen ? choose(state.value) : [];
        // Something may have been bought for the listing that is in front.
        return next.length || !chosen ? next : readCredits(chosen);
      }
      if (isKnown(state.value)) {
        const next = choose(state.value);
        const asked = askedOf(chosen);
        // Somebody may have asked meanwhile.
        return next.length || !asked ? next : [readPropertyLeads(asked)];
      }
      // While the listings are on their way nothing is sent: their arrival comes through the first
      // branch. Otherwise they are fetched.
      return getOwnerListingsRequest(state.value).status === 'pending' ? [] : [fetchDashboardProperties()];
    }),
  );

const readEpic: AppEpic<SellerState> = (actions) =>
  actions.pipe(
    filter(setOwnerActiveListingData.match),
    mergeMap(({ payload }) => readsFor(payload)),
  );

/** The home has other things to show meanwhile. */
const isHomeInFront = (): boolean => {
  // Without a navigator or a route this is undefined, which counts as not being at home.
  const inFront: string | undefined = getSellerNavigator()?.getCurrentRoute()?.name;
  return inFront === 'homeTab';
};

const buyersEpic = sellerRequest({
  on: fetchLeadsCountSpecific,
  begin: () => (isHomeInFront() ? [] : showLoader()),
  request: (_action, state, { ajax }) =>
    ajax.get(
      leadUrls.nearByLeadsCount() + queryOf({ platform: phoneOS(), source_name: SOURCE_NAME }),
      loginHeader(state),
    ),
  done: (answer, { payload: asked }) => {
    // Compared as text, for one id may be a number and the other a string.
    const entry = recordsIn(fieldsOf(answer).data).find(
      ({ listing_id: id }) => String(id) === String(asked.id),
    );
    // A listing that the answer doesn’t mention is looked up all the same. Only an entry with an
    // empty or zero algo skips the buyers.
    const isLookedFor = !entry || Boolean(entry.algo);
    // The success action goes out in either case, and after a failure too.
    return [...(isLookedFor ? readBuyers(asked) : []), fetchLeadsCountSpecificSuccess()];
  },
  // The lists tell by themselves what they can’t show.
  failed: (_error, { payload: asked }) => [...readBuyers(asked), fetchLeadsCountSpecificSuccess()],
  // Doesn’t ask what is in front: that may have changed since the loader was or wasn’t shown.
  ended: () => hideLoader(),
});

const creditsIn = (answer: unknown, profileUuid: string, slotId: number): number => {
  // The answer is keyed by profile, and holds the slots, then the products of each slot.
  const { slots_details: slots } = fieldsOf(fieldsOf(fieldsOf(answer).data)[profileUuid]);
  const slot = recordsIn(slots).find(({ slot_id: id }) => Number(id) === slotId);
  const product = recordsIn(slot?.product_wise_info).find(
    ({ promotion_type: type }) => type === TAVRENO_CREDITS,
  );
  return numberOf(fieldsOf(product?.product_details).credit_count);
};

const creditsEpic = sellerRequest({
  on: fetchCreditAction,
  overlap: 'latest',
  // Requests for different slots don’t overlap: the latest counts per slot.
  key: ({ payload }) => payload.slotId,
  request: ({ payload: { isTrialPckgLive = false } }, state, { ajax }) => {
    const profileUuid = UserSelectors.getProfileUuid(state);
    // Without a profile no request is made, and the credits are set to 0 below. PotentialLeadsRow
    // takes that 0 as credits used up.
    if (!profileUuid) return undefined;
    const query = queryOf({
      profileUuid,
      isV2: String(isTrialPckgLive),
      platform: phoneOS(),
      source_name: SOURCE_NAME,
    });
    return ajax.get(
      addExtraQueryParamsGostrin(leadUrls.fetchPromotionalDetail() + query),
      loginHeader(state),
    );
  },
  skipped: ({ payload: { slotId } }) => setCreditScoreInStore({ slotId, credits: 0 }),
  done: (answer, { payload: { slotId } }, state) => {
    const credits = creditsIn(answer, UserSelectors.getProfileUuid(state) ?? '', slotId);
    const { chosen } = state.chosenListing;
    // Another listing may have come to the front while the answer was on its way. Its credits are
    // still stored, but no lists are read.
    const asked = chosen?.slotId === slotId ? askedOf(chosen) : undefined;
    // One was spent on a number whose answer got lost. The lists have it.
    const hasLost = credits < (state.ownerListingLeads.credits[slotId] ?? 0);
    // With 3 stored and 2 in the answer, the lists are read again. With nothing stored yet the old
    // count is 0, so a first answer doesn’t do this.
    return [setCreditScoreInStore({ slotId, credits }), ...(asked && hasLost ? readBuyers(asked) : [])];
  },
  // Stores nothing, so the last known credits stay.
  failed: (err) => showErrorMessage({ err }),
});

export const chooseListingEpics = [chooseEpic, readEpic, buyersEpic, creditsEpic];
