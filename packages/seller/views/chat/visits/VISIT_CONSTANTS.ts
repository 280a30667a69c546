/** How a visit stands. The back end never says `EXPIRED`: an hour passes by itself. */
export const BOOKING_STATUS = {
  PENDING: 'pending',
  ACCEPTED: 'accepted',
  REJECTED: 'rejected',
  CANCELLED: 'cancelled',
  EXPIRED: 'expired',
} as const;

/** What a chat is told by itself. */
export const BOOK_APPOINTMENT_SCREEN = {
  SEND_MSG_ON_BOOKING: 'I would like to visit this home. Please see the day and hour above.',
  SEND_MSG_ON_BOOKING_ACCEPTED: 'The visit is fine with me. See you there!',
  SEND_MSG_ON_BOOKING_REJECTED: 'I can’t make it at that hour. Please choose another one.',
} as const;

/** The working days one by one, then the others. */
export const SLOTS_WEEKDAYS_TYPE1 = ['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN'] as const;
/** The working days together. */
export const SLOTS_WEEKDAYS_TYPE2 = ['WEEKDAYS', 'SAT', 'SUN'] as const;
export type DayKey = (typeof SLOTS_WEEKDAYS_TYPE1)[number] | (typeof SLOTS_WEEKDAYS_TYPE2)[number];
