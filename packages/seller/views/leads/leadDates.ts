import { getLocalDateTime } from '@tavreno/common/shared/dates/formatTime';
import { instant, type TimeValue } from '@tavreno/common/shared/dates/instant';
import type { DateSpan } from '../listings/ListingFilters';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import { LEADS } from './LEADS';

// Days and months as the seller's phone has them. Spans are in milliseconds, whatever goes to the back end in seconds.

type Unit = 'day' | 'month';
type Moments = Required<Omit<DateSpan, 'type'>>;

/** From the first moment to the last. */
const spanOf = (unit: Unit, shift = 0): Moments => {
  const moment = instant().add(shift, unit);
  return { startDate: moment.startOf(unit).valueOf(), endDate: moment.endOf(unit).valueOf() };
};

const PERIODS: Readonly<Record<string, readonly [Unit, shift: number]>> = {
  today: ['day', 0],
  presentMonth: ['month', 0],
  lastMonth: ['month', -1],
};

const periodOf = (name: string): Moments | undefined => {
  const period = PERIODS[name];
  return period && spanOf(...period);
};

const [, TODAY, THIS_MONTH, LAST_MONTH] = LEADS.QUICK_FILTERS;
const PERIOD_OF_CHIP: Readonly<Record<string, string>> = {
  [TODAY]: 'today',
  [THIS_MONTH]: 'presentMonth',
  [LAST_MONTH]: 'lastMonth',
};

/** When leads came that a chip over the list shows. */
export const getDateRangeForQuickFilter = ([chip = '']: readonly string[]): DateSpan =>
  periodOf(PERIOD_OF_CHIP[chip] ?? '') ?? {};

const seconds = (time: number): number => Math.floor(time / 1000);

/** In seconds, to count the leads of "today", "presentMonth" or "lastMonth". */
export const getStartAndEndTimeStamp = (name: string): { startTime?: number; endTime?: number } => {
  const span = periodOf(name);
  return span ? { startTime: seconds(span.startDate), endTime: seconds(span.endDate) } : {};
};

const STARTS: Readonly<Record<string, readonly [count: number, Unit]>> = {
  [SELLER_CONSTANTS.LAST_WEEK]: [7, 'day'],
  [SELLER_CONSTANTS.LAST_MONTH]: [1, 'month'],
  [SELLER_CONSTANTS.THREE_MONTHS]: [90, 'day'],
};

/** The first moment of a period that ends now. -1 for one that has no rule. */
export const getStartOfPeriod = (period: string): number => {
  const start = STARTS[period];
  return start
    ? instant()
        .subtract(...start)
        .startOf('day')
        .valueOf()
    : -1;
};

const FIRST_FOLLOW_UP = '2024-01-01';
const [TOMORROW, FOLLOWED_TODAY, OVERDUE] = LEADS.FOLLOW_UP_RANGE;

/** When those are to be called again whom a follow-up tag shows. -1 for both without one. */
export const getStartAndEndTime = ([tag]: readonly string[] = []): { startTime: number; endTime: number } => {
  const shifts: Readonly<Record<string, number>> = { [TOMORROW]: 1, [FOLLOWED_TODAY]: 0, [OVERDUE]: -1 };
  const shift = shifts[tag ?? ''];
  if (shift === undefined) return { startTime: -1, endTime: -1 };
  const { startDate, endDate } = spanOf('day', shift);
  return {
    startTime: tag === OVERDUE ? instant(FIRST_FOLLOW_UP).valueOf() : startDate,
    endTime: seconds(endDate) * 1000,
  };
};

export interface TimeSlot {
  /** "08:00 AM" */
  readonly time: string;
  /** In seconds. */
  readonly timeStamp: number;
  readonly index: number;
  readonly isValid: boolean;
}

const OPENS_AT = 8;
const SLOT_MINUTES = 15;
const SLOTS = 57;

/** Each quarter of an hour from 8 in the morning to 10 at night. Valid are those after a time, in seconds. */
export const getTimeSlotsForDate = (date: TimeValue = '', earliest = 0): TimeSlot[] => {
  if (date === '') return [];
  const start = instant(date).startOf('day').hour(OPENS_AT);
  return Array.from({ length: SLOTS }, (_slot, index) => {
    const moment = start.add(index * SLOT_MINUTES, 'minute');
    return {
      time: getLocalDateTime(moment.valueOf()),
      timeStamp: moment.unix(),
      index,
      isValid: moment.unix() > earliest,
    };
  });
};

export interface CalendarDate {
  readonly date: {
    readonly dateString: string;
    /** 0 for January. */
    readonly month: number;
    readonly day: number;
    readonly hour: number;
    readonly minute: number;
    readonly year: number;
    /** In seconds. */
    readonly timeStamp: number;
  };
  readonly isLessThanToday: boolean;
  readonly timeSlot: string;
}

/** A time in seconds, or now, as the calendar of follow-ups has it. */
export const getPreSelectedDateObject = (time?: number): CalendarDate => {
  const moment = instant(time === undefined ? Date.now() : time * 1000);
  return {
    date: {
      dateString: moment.format('YYYY-MM-DD'),
      month: moment.month(),
      day: moment.date(),
      hour: moment.hour(),
      minute: moment.minute(),
      year: moment.year(),
      timeStamp: moment.valueOf() / 1000,
    },
    isLessThanToday: time !== undefined && moment.isBefore(instant().startOf('day')),
    timeSlot: getLocalDateTime(moment.valueOf()),
  };
};
