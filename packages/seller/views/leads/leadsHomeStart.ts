import type { HomeStartRow } from '../home/HomeStartRow';
import { fetchLeadCounts, fetchLeadCountsForCommercial } from './leadActions';

/** What the seller home asks for of the leads. */
export const leadsHomeStart: readonly HomeStartRow[] = [
  () => fetchLeadCounts(),
  () => fetchLeadCountsForCommercial(),
];
