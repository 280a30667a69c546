import { instant } from '@tavreno/common/shared/dates/instant';
import type { AppointmentRecord, DatedSlots, MasterTimeSlot, MasterTimeSlots } from './visitActions';
import { BOOKING_STATUS } from './VISIT_CONSTANTS';

export const isAppointmentStatusPending = (status: string | undefined): boolean =>
  status === BOOKING_STATUS.PENDING;
export const isAppointmentAccepted = (status: string | undefined): boolean =>
  status === BOOKING_STATUS.ACCEPTED;

/** Minutes after midnight of 09:00 AM. */
const minutesOf = (label: string): number => {
  const [, hour = NaN, minute = NaN, half = ''] = /^(\d{1,2}):(\d\d) ?(AM|PM)$/i.exec(label.trim()) ?? [];
  return ((Number(hour) % 12) + (half.toUpperCase() === 'PM' ? 12 : 0)) * 60 + Number(minute);
};

/** Whether that time of that day has passed. */
export const checkIsDateSlotExpired = (date: string, timeLabel: string): boolean =>
  instant(date).startOf('day').add(minutesOf(timeLabel), 'minute').valueOf() < Date.now();

/**
 * How a visit stands by now. A request is of no use to the seller once its hour has begun; a seeker may still be on the
 * way until it ends.
 */
export const statusNow = (
  { status, appointmentDate }: AppointmentRecord,
  hour: MasterTimeSlot | undefined,
  isSellerFlow: boolean,
): string => {
  const isOpen = isAppointmentStatusPending(status) || (!isSellerFlow && isAppointmentAccepted(status));
  if (!hour || !isOpen) return status;
  const end = isSellerFlow ? hour.startTimeLabel : hour.endTimeLabel;
  return checkIsDateSlotExpired(appointmentDate, end) ? BOOKING_STATUS.EXPIRED : status;
};

/** The hours that haven’t begun, by their days, the next one first. */
export const hoursAhead = (slots: DatedSlots, master: MasterTimeSlots): DatedSlots => {
  const isAhead = (day: string, id: number): boolean => {
    const hour = master[id];
    return hour !== undefined && !checkIsDateSlotExpired(day, hour.startTimeLabel);
  };
  return Object.fromEntries(
    Object.entries(slots)
      .map(([day, ids]): [string, number[]] => [day, ids.filter((id) => isAhead(day, id))])
      .filter(([, ids]) => ids.length > 0)
      .toSorted(([one], [other]) => one.localeCompare(other)),
  );
};
