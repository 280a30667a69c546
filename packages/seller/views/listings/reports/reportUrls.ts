/*
 * Builds the addresses for reading and resolving reports; the requests themselves are made in
 * reportsEpics.ts.
 */
import { getAPIUrl } from '../../shared/sellerHosts';

/** Which form people filled in, and what is asked of it. */
export const FEEDBACK_SLUGS = {
  FEEDBACK_CONTACTED_PROPERTY: 'feedback_contacted_property',
  SELLER_FEEDBACK_REPORT: 'seller_feedback_report',
  SELLER_REPORT_COUNT: 'seller_report_count',
  SELLER_BULK_REPORT_COUNT: 'seller_bulk_report_count',
  SELLER_BULK_PROPERTY_REPORT_COUNT: 'seller_bulk_property_report_count',
} as const;

/**
 * Keeps a value from breaking up the query: 'a&b' becomes 'a%26b' and stays one parameter.
 */
const part = encodeURIComponent;

/** Where the services answer about reports. */
export const reportUrls = {
  // The result already has its question mark, so callers add further parameters with '&', as
  // reportUrl does with seller_id.
  getSellerReports: (form: string, report: string): string =>
    getAPIUrl('feedback', `forms/${form}/reports?report=${report}`, 'v1'),
  fetchSellerNotContactableFeedback: (page: number, propertyId: number | string, service: string): string =>
    getAPIUrl(
      'leads',
      `not-contactable-reports?page=${page}&property_id=${part(propertyId)}&service=${part(service)}`,
      'v1',
    ),
  resolveSellerNotContactableFeedback: (): string =>
    getAPIUrl('leads', 'not-contactable-reports/resolve', 'v1'),
  resolveSoldOutFeedback: (): string => getAPIUrl('leads', 'sold-out-reports/resolve', 'v1'),
};
