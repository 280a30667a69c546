import { createAction } from '@reduxjs/toolkit';

// What interested people have reported about a seller's listings.

export const fetchSellerReports = createAction<{ propertyId?: number | string }>('FETCH_SELLER_REPORTS');
export const fetchSellerReportsCount = createAction<
  { resolve?: (answer: unknown) => void; reject?: (error: unknown) => void } | undefined
>('FETCH_SELLER_REPORTS_COUNT');
/** How many reports each listing has … */
export const fetchSellerBulkReportAction = createAction('FETCH_SELLER_BULK_REPORTS');
/** … and of which kinds. */
export const fetchSellerBulkReportsDetails = createAction<
  { reportedList?: readonly (number | string)[] } | undefined
>('FETCH_SELLER_BULK_REPORTS_DETAILS');
