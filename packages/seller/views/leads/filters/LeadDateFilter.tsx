/*
 * Offers periods for when a lead came, through SpanTags. A span runs from the start of the period
 * to the moment of the press, so a stored span doesn't move on with the clock, and without
 * reachesAhead the calendar ends at today.
 */
import type { DateSpan } from '../../listings/ListingFilters';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getStartOfPeriod } from '../leadDates';
import { SpanTags } from './SpanTags';

interface LeadDateFilterProps {
  dateRange?: DateSpan;
  setLeadDateFilter: (dateRange: DateSpan) => void;
  isCompact?: boolean;
}

/** When leads came. */
export const LeadDateFilter = ({ dateRange, setLeadDateFilter, isCompact }: LeadDateFilterProps) => (
  <SpanTags
    isCompact={isCompact}
    onChange={setLeadDateFilter}
    periods={SELLER_CONSTANTS.TIME_PERIOD}
    span={dateRange}
    spanOf={(period) => ({ startDate: getStartOfPeriod(period), endDate: Date.now() })}
    title={SELLER_CONSTANTS.DATE_RANGE}
  />
);
