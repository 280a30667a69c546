import { days } from '@tavreno/common/shared/dates/dateNames';
import { formatDate } from '@tavreno/common/shared/dates/formatDate';
import { instant } from '@tavreno/common/shared/dates/instant';
import { parseDateForDaysAndMonth } from '@tavreno/common/shared/dates/relativeLabels';
import type { DatedSlots, MasterTimeSlots } from './visitActions';
import { SLOTS_WEEKDAYS_TYPE1, SLOTS_WEEKDAYS_TYPE2, type DayKey } from './VISIT_CONSTANTS';

/** The hours of each day, as ranges like 09:00 AM - 12:00 PM. A day is one of the week, or a date. */
export type VisitSlotEntries = Readonly<Record<string, readonly string[]>>;

/** So far ahead hours are opened. */
const DAYS_AHEAD = 30;
const WORKING_DAYS = 5;
/** The hour that begins at 8 has the id 1. */
const BEFORE_FIRST = 7;

const nextDays = () => Array.from({ length: DAYS_AHEAD }, (_, ahead) => instant().add(ahead, 'day'));

const hourOf = (time: string): number => {
  const hour = Number(time.slice(0, 2));
  return time.slice(2) === 'PM' && hour !== 12 ? hour + 12 : hour;
};

/** 09:00 AM - 12:00 PM are the hours 2, 3 and 4. */
export const getSlotHourIds = (range: string): number[] => {
  const [from = NaN, to = NaN] = range.replaceAll(':00 ', '').split(' - ').map(hourOf);
  const first = from - BEFORE_FIRST;
  return Array.from({ length: Math.max(0, to - from) || 0 }, (_, index) => first + index);
};

/** The hours as few ranges: those that follow each other are one. */
export const rangesOf = (ids: readonly number[], master: MasterTimeSlots): string[] => {
  const known = [...new Set(ids)].filter((id) => master[id]).toSorted((one, other) => one - other);
  const firsts = known.filter((id) => !known.includes(id - 1));
  const lasts = known.filter((id) => !known.includes(id + 1));
  return firsts.map(
    (id, index) => `${master[id]?.startTimeLabel} - ${master[lasts[index] ?? id]?.endTimeLabel}`,
  );
};

export const hoursIn = (ranges: readonly string[] = []): number[] => ranges.flatMap(getSlotHourIds);

export const emptyEntries = (keys: readonly DayKey[]): VisitSlotEntries =>
  Object.fromEntries(keys.map((key) => [key, []]));

/** Every day ahead, with the hours that it has: on the others some may be opened too. */
export const parseSlotsData = (slots: DatedSlots, master: MasterTimeSlots): VisitSlotEntries => {
  const dates = [...new Set([...nextDays().map((day) => formatDate(day.valueOf())), ...Object.keys(slots)])];
  return Object.fromEntries(dates.toSorted().map((date) => [date, rangesOf(slots[date] ?? [], master)]));
};

const isSame = (one: readonly string[] = [], other: readonly string[] = []): boolean =>
  one.join() === other.join();

/** Whether all working days have the same hours, and can be told together. */
export const canBeGrouped = (entries: VisitSlotEntries): boolean =>
  SLOTS_WEEKDAYS_TYPE1.slice(0, WORKING_DAYS).every((key) => isSame(entries[key], entries.MON));

/**
 * From the working days together to each by itself, or back. What differs among them can’t be told together: then all
 * begins anew.
 */
export const checkAndUpdateSlotsData = (toggleOn: boolean, entries: VisitSlotEntries): VisitSlotEntries => {
  const [together, ...others] = SLOTS_WEEKDAYS_TYPE2;
  const rest = Object.fromEntries(others.map((key) => [key, entries[key] ?? []]));
  if (!toggleOn)
    return canBeGrouped(entries)
      ? { [together]: entries.MON ?? [], ...rest }
      : emptyEntries(SLOTS_WEEKDAYS_TYPE2);
  const working = SLOTS_WEEKDAYS_TYPE1.slice(0, WORKING_DAYS);
  return { ...Object.fromEntries(working.map((key) => [key, entries[together] ?? []])), ...rest };
};

const withoutEmpty = (days: readonly (readonly [string, number[]])[]): DatedSlots =>
  Object.fromEntries(days.filter(([, ids]) => ids.length > 0));

/** The hours of a week, on each of the days ahead. */
export const convertWeekDaysDataToValidData = (entries: VisitSlotEntries, toggleOn: boolean): DatedSlots => {
  const byDay = toggleOn ? checkAndUpdateSlotsData(true, entries) : entries;
  return withoutEmpty(
    nextDays().map((day) => {
      const key = (days[day.day()] ?? '').slice(0, 3).toUpperCase();
      return [formatDate(day.valueOf()), hoursIn(byDay[key])];
    }),
  );
};

export const datedSlotsOf = (entries: VisitSlotEntries): DatedSlots =>
  withoutEmpty(Object.entries(entries).map(([date, ranges]) => [date, hoursIn(ranges)]));

const DAY_NAMES: Readonly<Record<DayKey, string>> = {
  WEEKDAYS: 'Monday to Friday',
  MON: 'Monday',
  TUE: 'Tuesday',
  WED: 'Wednesday',
  THU: 'Thursday',
  FRI: 'Friday',
  SAT: 'Saturday',
  SUN: 'Sunday',
};

/** What a day is called: one of the week, or a date. */
export const keyLabel = (key: string): string =>
  DAY_NAMES[key as DayKey] ?? parseDateForDaysAndMonth(key, { getDateWithLabelAlways: true });
