import { ONE_DAY } from '@tavreno/common/shared/dates/timeSpans';

/** "in 2 days", or "today" on the last one and for what is overdue. */
export const getExpiryTextForSuggestedLead = (createdAt: string, days: number): string => {
  const left = Math.ceil((new Date(createdAt).getTime() + days * ONE_DAY - Date.now()) / ONE_DAY);
  if (!(left > 1)) return 'today';
  return `in ${left} days`;
};
