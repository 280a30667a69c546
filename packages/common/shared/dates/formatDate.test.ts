/*
 * Compares the written forms of dates and times with literal texts, mostly for Friday 5 January
 * 2024 at 09:07. The clock stands at noon on the day before, so the sample date is still to come
 * while 3 January is past; labels that depend on the present, such as "Started" and "Today", rest
 * on that gap. Later tests cover ordinal suffixes, the twelve-hour clock, unreadable input and
 * durations.
 */
import * as dateTexts from './dateTexts';
import * as dates from './formatDate';
import * as times from './formatTime';

// Friday, in the time zone of whoever runs this.
const friday = new Date(2024, 0, 5, 9, 7);
const at = (hour: number, minute: number) => new Date(2024, 0, 5, hour, minute);

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2024, 0, 4, 12) });
});

// Each row holds a function, not a finished text, because the table is built before the hook sets
// the clock; calling Date.now() directly in a row would read the real time. "Today" appears for a
// date in 2019 since only month and day are compared, and 30 January plus two days shows the step
// into February.
test.each([
  ['2024-01-05', () => dates.formatDate(friday)],
  ['2024-01-05', () => dates.formatDate('2024-01-05')],
  ['2024-01-05', () => dates.formatDate(String(friday.getTime()))],
  ['05/01/2024', () => dates.epochToDateFormat(friday.getTime(), '/')],
  ['5/1/2024', () => dates.getDDMMYYYYDate(friday)],
  ['January 5, 2024', () => dates.getMonthDateString(friday)],
  ['5 January 2024', () => dates.formatTimeStampToDate(friday)],
  ["5 Jan'24", () => dates.getHumanReadableDate(friday)],
  ['5th Jan, 2024', () => dates.getFromattedDate(friday)],
  ['5 Jan 2024', () => dates.getFromattedDate(friday, true)],
  ['5 Jan, 2024', () => dates.getFromattedDate(friday, true, { showCommaAfterMonth: true })],
  ['5th Jan, 2024', () => dates.formattedDate(friday)],
  ['Jan, 2024', () => dates.formattedDate(friday, true)],
  ['5th January', () => dates.formattedDate(friday, false, false, true)],
  ['5th Jan', () => dates.formattedDate(friday, false, false, true, true)],
  ['Started', () => dates.formattedDate('2024-01-03')],
  ['3rd Jan, 2024', () => dates.formattedDate('2024-01-03', false, true)],
  ['Fri Jan 05 2024, 09:07 AM', () => times.getDayMonthDateYearTime(friday)],
  ['Thur Jan 04 2024, 12:00 AM', () => times.getDayMonthDateYearTime('2024-01-04')],
  ['09:07 AM on 5th Jan, 2024', () => times.getPaymentTimeString(friday)],
  ['5th January, 9:07 AM', () => times.formatTimestampNew(friday)],
  ['12:00 PM', () => times.formatTimestampNew(Date.now())],
  ['05/01/2024', () => dateTexts.formatDateInDDMMYYYY('2024-01-05 09:07:00')],
  ['05/01/2024', () => dateTexts.formatDateInDDMMYYYYdash('2024-01-05T09:07:00Z')],
  ["05 jan'24", () => dateTexts.getdateMonthWithYear('05-01-2024')],
  ['', () => dateTexts.getdateMonthWithYear('2024-01-05')],
  ['Jan 5', () => dateTexts.parseDateForMonthAndDays('2024-01-05 09:07:00')],
  ['Jan 5, 2024', () => dateTexts.parseDateForMonthAndDays('2024-01-05', true)],
  ['Today', () => dateTexts.parseDateForMonthAndDays('2019-01-04')],
  ['1 February', () => dateTexts.formatTimeAndDatePlusTwoDays({ createDate: '30/1/2024' })],
])('"%s"', (text, write) => {
  expect(write()).toBe(text);
});

test('the days have their ordinal suffixes', () => {
  const day = (date: number) => dates.getFromattedDate(new Date(2024, 0, date)).split(' ')[0];
  // 11, 12 and 13 take "th" although they end in 1, 2 and 3, while 21, 22 and 23 follow their last
  // digit.
  expect([1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 31].map(day)).toEqual([
    '1st',
    '2nd',
    '3rd',
    '4th',
    '11th',
    '12th',
    '13th',
    '21st',
    '22nd',
    '23rd',
    '31st',
  ]);
});

test('the clock has twelve hours', () => {
  const hours = [at(0, 15), at(12, 15), at(13, 5)];
  expect(hours.map(times.getLocalDateTime)).toEqual(['12:15 AM', '12:15 PM', '01:05 PM']);
  // Wrapped in a function because map also passes the index, which formatTime would take as hours
  // to add: 12:15 at index 1 would come out as 1:15 PM.
  expect(hours.map((time) => times.formatTime(time))).toEqual(['12:15 AM', '12:15 PM', '1:05 PM']);
  expect(times.formatTime(at(11, 30), 1)).toBe('12:30 PM');
  // Adding hours may run past midnight: 22:30 plus 3 hours is 1:30 on the next day.
  expect(times.formatTime(at(22, 30), 3)).toBe('1:30 AM');
});

test('absent and unreadable times write nothing', () => {
  // Absent values are stopped before any parsing, whereas "soon" is parsed first and then dropped
  // as an invalid date.
  for (const time of [null, undefined, '', 'soon']) {
    expect(dates.formatDate(time)).toBe('');
    expect(dates.getFromattedDate(time)).toBe('');
    expect(dates.formattedDate(time)).toBe('');
    expect(times.getPaymentTimeString(time)).toBe('');
  }
  // toJSON gives null for an invalid date, where toISOString would throw.
  expect(dates.yyyymmddHiphenSeperated(NaN)).toBe('');
  expect(times.getDayMonthDateYearTime('')).toBeNull();
  expect(dates.getDateInYYYYMMDDformat(null)).toEqual({ date: null });
  expect(dateTexts.formatTimeAndDatePlusTwoDays({ createDate: '' })).toBe('');
});

test('minutes are told in hours when both parts count', () => {
  // 60 and 120 leave no odd minutes and 45 has no full hour, so those stay in minutes; only 125
  // splits, into 2 hours and 5.
  expect([125, 45, 60, 120, 0].map(times.getEstimatedTime)).toEqual([
    ' 2 hours, 5 mins',
    ' 45 mins',
    ' 60 mins',
    ' 120 mins',
    ' 0 mins',
  ]);
  const until = (hour: number, minute: number) => times.getDiffInHrMnTime(friday, at(hour, minute));
  // Counted from 09:07: 11:12 is 125 minutes later, 08:06 is 61 minutes earlier and still counts
  // as positive, and 11:07 is exactly 120, so the minutes are left out.
  expect([until(11, 12), until(8, 6), until(11, 7)]).toEqual(['2 hrs 5 mins', '1 hr 1 min', '2 hrs']);
});
