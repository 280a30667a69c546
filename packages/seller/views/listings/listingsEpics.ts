/*
 * Joins the epics of the listing views, from writes and lists to photos, reports and the trial,
 * into one flat list typed for the seller's state. Nothing runs here: the list only hands the
 * epics on, so one that is missing from it isn't handed on with the rest.
 */
import { listingStatusEpics } from './writes/writeEpics';
import { verificationEpics } from './verification/verificationEpics';
import { slotEpics } from './extras/slotEpics';
import { listingImagesEpics } from './extras/listingImagesEpics';
import { promotionEpics } from './extras/promotionEpics';
import { insightEpics } from './extras/insightEpics';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../shared/state/SellerState';
import { campaignEpics } from './campaign/campaignEpics';
import { countsEpics } from './counts/countsEpics';
import { listingListsEpic } from './lists/listingLists';
import { openListsEpics } from './lists/openListsEpics';
import { ownerListingsEpics } from './lists/ownerListingsEpics';
import { singleListingEpics } from './lists/singleListingEpics';
import { visitHomesEpic } from './lists/visitHomesEpic';
import { propDetailsEpics } from './ownPage/propDetailsEpics';
import { photoEpics } from './photos/photoEpics';
import { reportsEpics } from './reports/reportsEpics';
import { ownerRepostEpic } from './repost/ownerRepostEpic';
import { selfVerificationEpics } from './selfVerification/selfVerificationEpics';
import { referenceEpics } from './reference/referenceEpics';
import { lqsEpics } from './quality/lqsEpic';
import { freeTrialEpic } from './trial/freeTrialEpic';
import { listingsTabEpics } from './tab/listingsTabEpics';

/**
 * Modules that export several epics are spread, while those with a single one, such as
 * listingListsEpic or freeTrialEpic, stand as they are. The list must stay flat: an array put in
 * without the dots would be an entry that is no epic. It is readonly, so users can't add to it in
 * place.
 */
export const listingsEpics: readonly AppEpic<SellerState>[] = [
  ...listingStatusEpics,
  ...verificationEpics,
  ...slotEpics,
  ...promotionEpics,
  ...insightEpics,
  ...listingImagesEpics,
  listingListsEpic,
  ...openListsEpics,
  ...singleListingEpics,
  visitHomesEpic,
  ...ownerListingsEpics,
  ...countsEpics,
  ...referenceEpics,
  ...listingsTabEpics,
  ...photoEpics,
  ...propDetailsEpics,
  ...reportsEpics,
  ...lqsEpics,
  freeTrialEpic,
  ownerRepostEpic,
  ...campaignEpics,
  ...selfVerificationEpics,
];
