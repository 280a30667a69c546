import { createAction } from '@reduxjs/toolkit';
import type { ListingRecord } from '../ListingRecord';

// What interested people have reported about a seller's listings.

type Id = number | string;

/** How many reports there are of each kind. */
export type ReportKindCounts = Readonly<Record<string, number>>;

/** Of all that the seller offers. */
export interface ReportTotals {
  readonly count?: number;
  readonly property_count?: number;
  readonly buy_property_count?: number;
  readonly rent_property_count?: number;
  readonly active_property_report_count?: number;
  readonly inactive_property_report_count?: number;
}

/** Somebody who tried to reach the seller in vain. */
export interface ReportingLead {
  readonly profile_uuid: string;
  readonly name?: string;
  readonly reported_at?: string | number;
}

type Failed = { error: unknown };

export const fetchSellerReports = createAction<{ propertyId?: Id }>('FETCH_SELLER_REPORTS');
export const saveSellerReports = createAction<{ reports: ReportKindCounts } | Failed>('SAVE_SELLER_REPORTS');
export const fetchSellerReportsCount = createAction<
  { resolve?: (answer: unknown) => void; reject?: (error: unknown) => void } | undefined
>('FETCH_SELLER_REPORTS_COUNT');
export const saveSellerReportsCount = createAction<{ reports: ReportTotals } | Failed>(
  'SAVE_SELLER_REPORTS_COUNT',
);
/** The home has shown by itself that there are new ones. */
export const newReportsShown = createAction('NEW_REPORTS_SHOWN');

/** How many reports each listing has … */
export const fetchSellerBulkReportAction = createAction('FETCH_SELLER_BULK_REPORTS');
export const saveSellerBulkReports = createAction<{ reportedList: Readonly<Record<string, number>> }>(
  'SAVE_SELLER_BULK_REPORTS',
);
/** … and of which kinds. Without a list: those that had some before. */
export const fetchSellerBulkReportsDetails = createAction<{ reportedList?: readonly Id[] } | undefined>(
  'FETCH_SELLER_BULK_REPORTS_DETAILS',
);
export const saveSellerBulkReportsDetails = createAction<{
  reportsDetailedCount: Readonly<Record<string, ReportKindCounts>>;
}>('SAVE_SELLER_BULK_REPORTS_DETAILS');

/** The reported listings themselves, for the seller's home. */
export type ReportedListing = ListingRecord & { readonly type: 'buy' | 'rent' };
export const fetchReportedListingsHP = createAction('FETCH_REPORTED_LISTINGS_HP');
export const saveReportedListingsHP =
  createAction<Readonly<Record<string, ReportedListing>>>('SAVE_REPORTED_LISTINGS_HP');

interface ReportedOffer {
  service: string;
  propertyId: Id;
  isCommercial?: boolean;
}
export const fetchSellerNotContactableReport = createAction<ReportedOffer>(
  'FETCH_SELLER_NOT_CONTACTABLE_FEEDBACK_REPORT',
);
export const saveSellerNotContactableFeedbackLeads = createAction<readonly ReportingLead[]>(
  'SAVE_SELLER_NOT_CONTACTABLE_FEEDBACK_LEADS',
);
export const notContactableLeadsFailed = createAction('NOT_CONTACTABLE_LEADS_FAILED');
/** The seller can be reached: so they answer one who tried. */
export const resolveSellerNotContactableReport = createAction<ReportedOffer & { profileUUID: string }>(
  'RESOLVE_SELLER_NOT_CONTACTABLE_FEEDBACK_REPORT',
);
/** It is still on offer. */
export const resolveSoldOutReports = createAction<ReportedOffer>('RESOLVE_SOLD_OUT_REPORTS');
/** The seller has said that the number is theirs: nobody asks again. */
export const showNumberCta = createAction('SHOW_NUMBER_CTA');
export const updateReportedTooltip = createAction<{ shown: boolean }>('UPDATE_REPORTED_TOOLTIP');
