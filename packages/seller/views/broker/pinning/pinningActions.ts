import { createAction } from '@reduxjs/toolkit';

type Id = number | string;

/** A page of the projects that a package has put first. With an intent nothing is shown of it: only the latest counts. */
export const getNpPinningSlotDetails = createAction<{
  opportunityId: Id;
  pageNumber?: number;
  pageSize?: number;
  status?: string;
  intent?: string;
}>('GET_NP_PINNING_SLOT_DETAILS');

/** How many there are of each status. */
export const getPinningStatusWiseCount = createAction<{ opportunityId: Id }>('GET_PINNING_STATUS_WISE_COUNT');

/** The package whose pinnings are shown, and used. */
export const setCurrentOpportunityId = createAction<Id>('SET_CURRENT_OPPORTUNITY_ID');

/** Whether the broker has chosen city and locality themselves. */
export const setHasSelectedPreferredLocation = createAction<boolean>('SET_HAS_SELECTED_PREFERRED_LOCATION');
