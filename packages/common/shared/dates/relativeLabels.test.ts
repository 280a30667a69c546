/*
 * Pins the wording of relative labels around the points where one phrase gives way to the next.
 * The clock is frozen at 5 January 2024, 09:07. Inputs come from two helpers: daysAgo steps back
 * by spans of 24 hours, while day names a calendar day in that month, at noon unless an hour is
 * given. The difference matters for labels that turn at midnight.
 */
import * as labels from './relativeLabels';
import { ONE_DAY } from './timeSpans';

const now = new Date(2024, 0, 5, 9, 7);
const day = (date: number, hour = 12) => new Date(2024, 0, date, hour).getTime();
const daysAgo = (days: number) => now.getTime() - days * ONE_DAY;

beforeEach(() => {
  jest.useFakeTimers({ now });
});

// Part days are dropped, so 6.9 stays at 6 days. The 1800 days that read as 5 years are 5 times
// 360, but fewer than 5 times 365, which is 1825.
test.each([
  [1.9, 'today'],
  [6.9, '6 days ago'],
  [7, 'a week ago'],
  [29, '4 weeks ago'],
  [30, 'a month ago'],
  [359, '11 months ago'],
  [400, 'a year ago'],
  [1800, '5 years ago'],
  [2200, '5+ years ago'],
  [NaN, ''],
])('getParsedDate of %p days ago is "%s"', (days, label) => {
  expect(labels.getParsedDate(daysAgo(days))).toBe(label);
});

test.each([
  [119, 'Just Now'],
  [120, '2 mins ago'],
  [3_600, '1 hours ago'],
  [86_400, '4th Jan, 2024'],
])('timeDiff of %p seconds ago is "%s"', (seconds, label) => {
  expect(labels.timeDiff(now.getTime() - seconds * 1000)).toBe(label);
});

// The two labels with Epoch in their names take seconds, hence the division by 1000; the others
// take milliseconds. Calendar days decide in parseEpochDateToString: 23:00 on 3 January is only
// about 34 hours back, yet reads as 2 days ago.
test.each([
  [labels.getDateString, daysAgo(1.5), 'just now'],
  [labels.getDateString, daysAgo(30), '30 days ago'],
  [labels.getDateString, daysAgo(31), 'more than a month ago'],
  [labels.getNewDateString, day(5, 0), '12:00 AM'],
  [labels.getNewDateString, day(4, 23), 'a day ago'],
  [labels.getNewDateString, daysAgo(3), '3 days ago'],
  [labels.getNewDateString, daysAgo(31), 'more than a month ago'],
  [labels.getParsedEpochDate, daysAgo(1) / 1000, 'Today'],
  [labels.getParsedEpochDate, daysAgo(8) / 1000, 'a week ago'],
  [labels.parseEpochDateToString, day(5, 0) / 1000, 'today'],
  [labels.parseEpochDateToString, day(6, 0) / 1000, 'today'],
  [labels.parseEpochDateToString, day(4, 0) / 1000, 'yesterday'],
  [labels.parseEpochDateToString, day(3, 23) / 1000, '2 days ago'],
  [labels.parseEpochDateToString, daysAgo(20) / 1000, '20 days ago'],
  [labels.parseEpochDateToString, daysAgo(21) / 1000, '3 weeks ago'],
  [labels.parseEpochDateToString, daysAgo(90) / 1000, 'more than 3 months ago'],
  [labels.isTodayOrTomo, day(5), 'today'],
  [labels.isTodayOrTomo, day(6), 'tomorrow'],
  [labels.isTodayOrTomo, day(7), 'on 7th Jan'],
  [labels.isTodayOrTomo, day(4), ''],
  [labels.isTodayOrTomo, day(6, 0), ''],
])('%p of %p is "%s"', (label, time, text) => {
  expect(label(time)).toBe(text);
});

// Tomorrow gets its own word only on request; otherwise it is written like other dates.
test.each([
  [day(5), {}, 'Today'],
  [day(4), {}, 'Yesterday'],
  [day(6), {}, 'Sat, 6 Jan'],
  [day(6), { getTommLabel: true }, 'Tom'],
  [day(5), { getDateWithLabelAlways: true }, 'Today, 5 Jan'],
  [day(11), { getDateWithLabelAlways: true }, 'Thur, 11 Jan'],
  [null, {}, ''],
])('parseDateForDaysAndMonth of %p with %j is "%s"', (time, options, text) => {
  expect(labels.parseDateForDaysAndMonth(time, options)).toBe(text);
});

test('the days between two times are told once there is one', () => {
  expect(labels.getNosOfDaysBetweenTwoDates(undefined, daysAgo(3.5))).toBe('3 days ago');
  expect(labels.getNosOfDaysBetweenTwoDates(undefined, daysAgo(0.5))).toBe('');
  // The reference comes first: with the earlier time in that place, no count is given.
  expect(labels.getNosOfDaysBetweenTwoDates(daysAgo(3), now.getTime())).toBe('');
});
