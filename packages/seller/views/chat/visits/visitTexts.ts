/*
 * Turns a visit's status, hour and date into the words shown for it. The status is read from one
 * of two tables, by who is looking, and timeText puts the day before the hour that hourText
 * shortens.
 */
import { parseDateForDaysAndMonth } from '@tavreno/common/shared/dates/relativeLabels';
import type { AppointmentRecord, MasterTimeSlot } from './visitActions';
import { BOOKING_STATUS } from './VISIT_CONSTANTS';

/** How a visit stands, as its seeker and its seller read it. */
const STATUS_TEXTS: Readonly<Record<'buyer' | 'seller', Readonly<Record<string, string>>>> = {
  buyer: {
    [BOOKING_STATUS.PENDING]: 'You have asked for a visit',
    [BOOKING_STATUS.ACCEPTED]: 'Your visit is agreed',
    [BOOKING_STATUS.REJECTED]: 'The seller can’t make it',
    [BOOKING_STATUS.CANCELLED]: 'You have cancelled your visit',
    [BOOKING_STATUS.EXPIRED]: 'The time of your visit has passed',
  },
  seller: {
    [BOOKING_STATUS.PENDING]: 'They would like to visit',
    [BOOKING_STATUS.ACCEPTED]: 'You have agreed on a visit',
    [BOOKING_STATUS.REJECTED]: 'You have declined a visit',
    [BOOKING_STATUS.CANCELLED]: 'They have cancelled their visit',
    [BOOKING_STATUS.EXPIRED]: 'The time of this request has passed',
  },
};

/**
 * The tables are keyed by plain strings, so a status they don't hold gets the neutral text instead
 * of undefined.
 */
export const statusText = (status: string, isSellerFlow: boolean): string =>
  STATUS_TEXTS[isSellerFlow ? 'seller' : 'buyer'][status] ?? 'There is a visit';

/** 9:00 – 10:00 AM */
export const hourText = ({ startTimeLabel, endTimeLabel }: MasterTimeSlot): string => {
  // Only one leading zero goes: 09:00 AM becomes 9:00 AM, while 10:00 AM stays.
  const [start = '', end = ''] = [startTimeLabel, endTimeLabel].map((label) => label.replace(/^0/, ''));
  // AM or PM is told once if both ends share it. From 11:00 AM to 12:00 PM they differ, so both
  // are kept.
  const isSameHalf = start.slice(-2) === end.slice(-2);
  return `${isSameHalf ? start.slice(0, -3) : start} – ${end}`;
};

/** Fri, 5 Jan, 9:00 – 10:00 AM */
export const timeText = (
  { appointmentDate }: AppointmentRecord,
  hour: MasterTimeSlot | undefined,
): string => {
  const labels = { getDateWithLabelAlways: true };
  // Without a known hour the day stands alone.
  const day = parseDateForDaysAndMonth(appointmentDate, labels);
  return hour ? `${day}, ${hourText(hour)}` : day;
};
