import { createAction } from '@reduxjs/toolkit';

interface LeadsRequest {
  pageNumber: number;
  service: string;
  source?: string;
}

/** A page of the enquiries about a service's listings. */
export const fetchLeads = createAction<LeadsRequest>('FETCH_LEADS');
export const fetchLeadCommercial = createAction<LeadsRequest>('FETCH_LEADS_COMMERCIAL');

/** A page of a builder's projects. */
export const fetchNewProjectListings = createAction<{ page: number; source?: string }>(
  'FETCH_NEW_PROJECT_LISTINGS',
);

/** Which of the enquiries the tab shows. */
export interface LeadsTabRequest {
  service?: string;
  isCommercial?: boolean;
  shouldShowChatLeads?: boolean | string;
  /** The tab takes the place of all that is open. */
  resetTabAction?: boolean;
}

/** Opens the leads tab: an owner’s, and everybody else’s. */
export const updateLeadsInitialTab = createAction<LeadsTabRequest>('UPDATE_LEADS_INITIAL_TAB');
export const updateLeadsInitialTabRevamp = createAction<LeadsTabRequest>('UPDATE_LEADS_INITIAL_TAB_REVAMP');
