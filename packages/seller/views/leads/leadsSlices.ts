/*
 * Collects the slices that hold the state of the leads features under the names by which selectors
 * find them.
 */
import { allLeadsSlices } from './all/allLeadsSlices';
import { leadCounts } from './counts/leadCounts';
import { leadDetailPage, sharedMatchingProperties } from './detail/leadDetailPage';
import { leadLists } from './lists/leadLists';
import { leads } from './lists/leads';
import { listingEnquiries } from './ofListing/listingEnquiries';
import { leadOptions } from './options/leadOptions';
import { listingLeadTotals } from './owner/listingLeadTotals';
import { ownerListingLeads } from './owner/ownerListingLeads';
import { notificationLeads } from './notification/notificationLeads';
import { newProjects } from './projects/newProjects';

/**
 * Each key is a name in the state: `leadLists` is read as `state.leadLists` and `leads` as
 * `state.leads`, so renaming one here breaks its selectors.
 */
export const leadsSlices = {
  ...allLeadsSlices,
  leadDetailPage,
  sharedMatchingProperties,
  leadCounts,
  leadLists,
  leadOptions,
  leads,
  listingEnquiries,
  listingLeadTotals,
  newProjects,
  notificationLeads,
  ownerListingLeads,
};
