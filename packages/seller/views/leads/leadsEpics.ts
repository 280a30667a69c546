/*
 * Gathers the epics of the leads features into one flat array. Most folders hand over an array,
 * which is spread; the lists of leads bring a single epic. The epic that opens the leads tab isn't
 * among them: `leadsTabEpics` exports it apart, so a store that needs both has to join the two.
 */
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../shared/state/SellerState';
import { allLeadsEpics } from './all/allLeadsEpics';
import { leadCountsEpics } from './counts/leadCountsEpics';
import { leadDetailEpics } from './detail/leadDetailEpics';
import { leadListsEpic } from './lists/leadLists';
import { openLeadListsEpics } from './lists/openLeadListsEpics';
import { listingEnquiriesEpics } from './ofListing/listingEnquiriesEpics';
import { leadOptionsEpics } from './options/leadOptionsEpics';
import { chooseListingEpics } from './owner/chooseListingEpics';
import { ownerHomeEpics } from './owner/ownerHomeEpics';
import { ownerContactEpics } from './owner/ownerContactEpics';
import { notificationLeadsEpics } from './notification/notificationLeadsEpics';
import { newProjectsEpics } from './projects/newProjectsEpics';
import { suggestedLeadsEpics } from './suggested/suggestedLeadsEpics';

/**
 * Only `leadListsEpic` stands without a spread, since it is one epic and no array.
 */
export const leadsEpics: readonly AppEpic<SellerState>[] = [
  leadListsEpic,
  ...openLeadListsEpics,
  ...leadCountsEpics,
  ...leadOptionsEpics,
  ...leadDetailEpics,
  ...listingEnquiriesEpics,
  ...allLeadsEpics,
  ...chooseListingEpics,
  ...ownerContactEpics,
  ...ownerHomeEpics,
  ...newProjectsEpics,
  ...notificationLeadsEpics,
  ...suggestedLeadsEpics,
];
