import { createAction } from '@reduxjs/toolkit';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { ListingRecord } from '../../listings/ListingRecord';
import type { LeadRecord } from '../LeadRecord';

/** The same person may ask about homes of several services. */
export interface LeadKey {
  leadDemandUserId: string;
  service: string;
}

export const fetchLeadDetailPage = createAction<LeadKey & { isBlocked?: boolean }>('FETCH_LEAD_DETAIL_PAGE');
export const fetchedLeadDetailPage = createAction<
  LeadKey & { leads: readonly LeadRecord[]; blocked: boolean }
>('FETCHED_LEAD_DETAIL_PAGE');
export const leadDetailPageFailed = createAction<LeadKey>('LEAD_DETAIL_PAGE_FAILED');
/** The seller’s other homes that fit a lead, and those that they asked about. */
export const storeLeadDetailPropertyData = createAction<
  LeadKey & { matchingProperties: readonly ListingRecord[] }
>('STORE_LEAD_DETAIL_PROPERTAY_DATA');
export const storeLeadDetailInterestedPropData = createAction<
  LeadKey & { interestedProperties: readonly ListingRecord[] }
>('STORE_LEAD_DETAIL_INTERESTED_PROP_DATA');

/** Asks for the text that presents some homes to a lead. */
export const getSMSContent = createAction<
  LeadKey & { buyerName: string; /** "11,12" */ flatIds: string } & Answering<string>
>('GET_SMS_CONTENT');
/** These homes were sent to a lead. */
export const updateMatchingPropertiesData = createAction<
  LeadKey & { selectedProperties: readonly ListingRecord['id'][] }
>('UPDATE_MATCHING_PROPERTIES_DATA');
