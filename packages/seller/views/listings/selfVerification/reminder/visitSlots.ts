import { instant } from '@tavreno/common/shared/dates/instant';

/** When somebody will be at the property. */
export interface ChosenVisit {
  /** As the back end takes it. */
  visitDate?: string;
  date: { day: number; /** From 1. */ month: number };
  slot: string;
}

const FIRST_HOUR = 9;
const LAST_HOUR = 21;
const LENGTH = 2;
/** So many days after today can be chosen. */
const DAYS_AHEAD = 30;

export interface VisitSlot {
  text: string;
  /** It hasn’t begun yet. */
  isOpen: boolean;
  visit: ChosenVisit;
}

const hourText = (hour: number): string => `${hour % 12 || 12} ${hour < 12 ? 'AM' : 'PM'}`;

export const visitSlots = (day: Date, now = new Date()): VisitSlot[] =>
  Array.from({ length: (LAST_HOUR - FIRST_HOUR) / LENGTH }, (_, index) => {
    const hour = FIRST_HOUR + index * LENGTH;
    const begins = instant(day).startOf('day').hour(hour);
    const text = `${hourText(hour)} - ${hourText(hour + LENGTH)}`;
    return {
      text,
      isOpen: begins.isAfter(now),
      visit: {
        visitDate: begins.format('YYYY-MM-DD HH:mm'),
        date: { day: begins.date(), month: begins.month() + 1 },
        slot: text,
      },
    };
  });

/** Late in the evening, tomorrow is the first day with an open slot. */
export const visitDays = (now = new Date()) => {
  const today = instant(now).startOf('day');
  const isOverToday = !visitSlots(now, now).some(({ isOpen }) => isOpen);
  return {
    first: today.add(isOverToday ? 1 : 0, 'day').toDate(),
    today: today.toDate(),
    last: today.add(DAYS_AHEAD, 'day').toDate(),
  };
};
