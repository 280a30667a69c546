/*
 * Checks date arithmetic, clock readings and date building against a clock frozen at 5 January
 * 2024, 09:07:30 local time. Most expected values come from local date parts or from offsets to
 * that instant, so they follow the time zone of the machine that runs them. A test that needs
 * another moment moves the clock itself, and the hook puts it back before the next one.
 */
import * as building from './buildDates';
import * as clock from './currentTime';
import * as differences from './dateDifferences';
import { convertDateStringToUnixTimestamp, isGivenDateisPassed } from './dateTexts';
import { yyyymmddHiphenSeperated } from './formatDate';
import { ONE_DAY } from './timeSpans';

const now = new Date(2024, 0, 5, 9, 7, 30);
const start = now.getTime();
/**
 * Months count from 0 as in Date, and a left-out hour means midnight. The cast only satisfies the
 * constructor's signature; an hour that is given is still passed on.
 */
const setNow = (...parts: [year: number, month: number, day: number, hour?: number]) =>
  jest.setSystemTime(new Date(...(parts as [number, number, number])));

beforeEach(() => {
  jest.useFakeTimers({ now });
});

test('spans count in days of 24 hours', () => {
  // The remaining 0.99 of a day is 23.76 hours, which rounds to 24 without being carried into the
  // days.
  expect(differences.getDaysHourDiff(start, start + 1.99 * ONE_DAY)).toEqual({ days: 1, hours: 24 });
  // One millisecond ahead is already -1, because flooring moves a negative fraction away from
  // zero.
  expect(differences.getDifferenceOfDays(start + 1)).toBe(-1);
  expect(differences.getDaysDiff(start - 1.2 * ONE_DAY)).toBe(2);
  expect(differences.getDaysDiff(start - 1.2 * ONE_DAY, undefined, true)).toBe(1);
  // The distance has no sign here, so 2.5 days ahead gives 2, just as 2.5 days ago would.
  expect(differences.compareByCurrentData(String(start + 2.5 * ONE_DAY))).toBe(2);
  expect(differences.getDiffInHours(start, start + 3_599_000)).toBe('Less than a');
  expect(differences.getDiffInHours(start, start + 7_300_000)).toBe(2);
});

test('days of the calendar count from midnight to midnight, also where the clocks change', () => {
  const between = differences.numberOfDaysBetweenTwoDateTimeStamps;
  // Only two hours apart, but one midnight lies between them.
  expect(between(new Date(2024, 0, 5, 23), new Date(2024, 0, 6, 1))).toBe(1);
  // Where summer time begins in March, these 31 days are an hour short, and only the rounding in
  // calendarDaysBetween keeps the result whole.
  expect(between(new Date(2024, 2, 1), new Date(2024, 3, 1))).toBe(31);
  expect(between('2024-12-01', '2024-10-01')).toBe(-61);
  // Two midnights lie ahead, and the default n adds one more day.
  expect(differences.getExpiryTime(new Date(2024, 0, 7, 23))).toBe(3);
});

test('without a time, now is meant', () => {
  expect(differences.getTimeDiffInSeconds()).toBe(0);
  expect(differences.getDaysFromToday()).toBe(0);
  expect(differences.isDateExpired()).toBe(false);
});

test.each([
  [[2024, 0, 30], 1],
  [[2024, 0, 31], 0],
  [[2024, 3, 30], 0],
] as const)('on %p the month has %p days left', ([year, month, day], left) => {
  setNow(year, month, day);
  expect(differences.getRemainingDays()).toBe(left);
  // The count runs to the last second of the month, so the begun day is included: from midnight on
  // 30 January it is just under 2 days, rounded up to 2, while getRemainingDays gives 31 - 30 = 1.
  expect(differences.getNosOfDaysLeftForMonth()).toBe(left + 1);
});

test('what is over and what is not', () => {
  const [from, to] = [new Date(2024, 0, 1), new Date(2024, 0, 3)];
  const inRange = (time: number) => differences.checkIfDateFallsInARange(time, from, to);
  // Both ends belong to the range; one millisecond past the end is outside.
  expect([from.getTime(), to.getTime(), to.getTime() + 1].map(inRange)).toEqual([true, true, false]);

  expect(differences.checkIsPreviousDate(new Date(2024, 0, 4, 23))).toBe(true);
  expect(differences.checkIsPreviousDate(new Date(2024, 0, 5, 0))).toBe(false);
  expect(differences.checkIsPreviousDate('')).toBe(false);
  // A time 91 days ahead passes as well, since the distance is taken without its sign.
  expect(differences.checkIfMoreThan90days(start + 91 * ONE_DAY)).toBe(true);
  expect(differences.getIsXDays(start / 1000 - 29 * 86_400, 30)).toBe(true);
  // Exactly 30 days no longer count as fewer than 30.
  expect(differences.getIsXDays(start / 1000 - 30 * 86_400, 30)).toBe(false);

  // The text is read day first: 3 January plus 2 days is the midnight that began today, so that
  // day has begun.
  expect(isGivenDateisPassed({ createDate: '3/1/2024', days: 2 })).toBe(true);
  expect(isGivenDateisPassed({ createDate: '3/1/2024', days: 3 })).toBe(false);
  expect(isGivenDateisPassed({ createDate: '' })).toBe(false);
});

test('the clock is read in seconds, in UTC and by its month', () => {
  // The 30 seconds past 09:07 are cut off, not rounded.
  expect(clock.getCurrentTimeInSeconds()).toBe(start / 1000 - 30);
  expect(clock.getCurrentMonthWithYear()).toBe("Jan '24");
  setNow(2024, 11, 31);
  expect(clock.getNextMonth()).toBe('January');

  // Set in UTC because both readings below are written in UTC; the 250 milliseconds must vanish
  // from the text.
  jest.setSystemTime(Date.UTC(2024, 0, 5, 3, 37, 0, 250));
  expect(clock.getCurrentUTCTime()).toBe('2024-01-05T03:37:00Z');
  expect(yyyymmddHiphenSeperated()).toBe('2024-01-05');
});

test('dates are built', () => {
  expect(building.addDays(new Date(2024, 1, 28, 9, 7), 2)).toEqual(new Date(2024, 2, 1, 9, 7));
  expect(building.getPreviousDate()).toBe(new Date(2024, 0, 4).getTime());

  const date = new Date(2024, 0, 31, 9, 7);
  // The identity check matters: the caller's own date is changed and handed back, not a copy.
  expect(building.getNextDate(date, true)).toBe(date);
  expect(date).toEqual(new Date(2024, 1, 1));

  expect(building.toUTCTime('2024-03-01')).toBe(Date.UTC(2024, 2, 1));
  expect(building.toUTCTime(new Date(2024, 2, 1, 23))).toBe(Date.UTC(2024, 2, 1));
  // A number isn't read as a time, so 0 yields today's date instead of 1970.
  expect(building.toUTCTime(0)).toBe(Date.UTC(2024, 0, 5));

  expect(convertDateStringToUnixTimestamp('05-01-2024 09:07:45')).toBe(start / 1000 + 15);
});

test('a time is taken apart', () => {
  const parts = { date: 5, year: 2024, hour: 9, min: 7 };
  expect(building.getDateObj(now)).toEqual({ ...parts, month: 'January' });
  expect(building.getDateObj(now, false)).toEqual({ ...parts, month: 'Jan' });
  // Zero counts as absent here, not as the start of 1970.
  expect(building.getDateObj(0)).toEqual({ month: null, year: null });
  expect(building.getAddMonthDate(now, 12)).toEqual({ ...parts, month: 'January', year: 2025 });
  expect(building.getAddMonthDate(null)).toEqual({});
});
