/*
 * Offers follow-up periods as compact tags, with days after today open in the calendar as well. A
 * pressed period goes through spanOf, and SpanTags hands the finished span to
 * setFollowUpDateFilter.
 */
import type { DateSpan } from '../../listings/ListingFilters';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getStartAndEndTime } from '../leadDates';
import { LEADS } from '../LEADS';
import { SpanTags } from './SpanTags';

interface FollowUpDateFilterProps {
  followUpRange?: DateSpan;
  setFollowUpDateFilter: (followUpRange: DateSpan) => void;
}

/**
 * getStartAndEndTime takes a list, so the one period is wrapped, and its two times are renamed to
 * the fields of DateSpan.
 */
const spanOf = (period: string): DateSpan => {
  const { startTime, endTime } = getStartAndEndTime([period]);
  return { startDate: startTime, endDate: endTime };
};

/** When leads are to be called again. */
export const FollowUpDateFilter = ({ followUpRange, setFollowUpDateFilter }: FollowUpDateFilterProps) => (
  <SpanTags
    isCompact
    reachesAhead
    onChange={setFollowUpDateFilter}
    periods={LEADS.FOLLOW_UP_RANGE}
    span={followUpRange}
    spanOf={spanOf}
    title={SELLER_CONSTANTS.FOLLOW_UP_DATE}
  />
);
