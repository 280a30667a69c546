/*
 * Reads the loader, status and ticket of the card report; each gives undefined while its part of
 * the state is absent.
 */
import type { PartialSuiteState } from '../../shared/state/SuiteState';

export const FraudReportSelectors = {
  getCreditReportLoading: (state: PartialSuiteState) => state?.fraudReport?.loaders?.creditFraud,
  getCreditReportStatus: (state: PartialSuiteState) => state?.fraudReport?.creditFraudStatus,
  getCreditFraudTicket: (state: PartialSuiteState) => state?.fraudReport?.creditFraudTicket,
};
