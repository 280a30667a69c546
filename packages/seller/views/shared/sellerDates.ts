import { formatTime } from '@tavreno/common/shared/dates/formatTime';
import { writeTime, type OptionalTime, type TimeValue } from '@tavreno/common/shared/dates/instant';
import { ONE_DAY, ONE_HOUR } from '@tavreno/common/shared/dates/timeSpans';

/** 5 Jan '24; slashed 5/Jan/24, with the full year 5 Jan 2024. In the year 2005 the short ones end in 5. */
export const formatDate = (
  time: OptionalTime,
  isSlashed = false,
  hasFullYear = false,
  hasFullMonth = false,
): string => {
  const month = hasFullMonth ? 'MMMM' : 'MMM';
  if (hasFullYear) return writeTime(time, `D ${month} YYYY`);
  const day = writeTime(time, isSlashed ? `D/${month}/` : `D ${month} '`);
  return day && day + (Number(writeTime(time, 'YYYY')) % 100);
};

/** 2024/01/05, or 2024/01/05-2024/02/01 */
export const getDateRangeText = ({
  startDate,
  endDate,
}: { startDate?: TimeValue; endDate?: TimeValue } = {}): string => {
  const [start, end] = [startDate, endDate].map((time) => writeTime(time, 'YYYY/MM/DD'));
  return start === end ? (start ?? '') : `${start}-${end}`;
};

/** Just Now, 2 Hours Ago, and from a day on the date. */
export const getTimePeriod = (time: TimeValue, isShort = false, withTime = false): string => {
  const passed = Date.now() - new Date(time).getTime();
  if (passed < ONE_HOUR / 2) return 'Just Now';
  if (passed < ONE_DAY) return `${Math.round(passed / ONE_HOUR)}${isShort ? 'h ago' : ' Hours Ago'}`;
  const date = formatDate(time);
  return isShort && withTime ? `${date}, ${formatTime(time)}` : date;
};
