import type { HomeStartRow } from '../home/HomeStartRow';
import { fetchLeadCounts, fetchLeadCountsForCommercial, noteFirstAppOpen } from './leadActions';

/** What the seller home asks for of the leads. */
export const leadsHomeStart: readonly HomeStartRow[] = [
  ({ leads }) => (leads.firstAppOpenTimeStamp ? undefined : noteFirstAppOpen(Date.now())),
  () => fetchLeadCounts(),
  () => fetchLeadCountsForCommercial(),
];
