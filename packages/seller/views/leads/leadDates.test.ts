/*
 * Checks the spans and slots of lead dates against a fixed clock, since most of them are reckoned
 * from now. Expected times are built in the device's own zone, as the code does it.
 */
import { LEADS } from './LEADS';
import {
  getDateRangeForQuickFilter,
  getPreSelectedDateObject,
  getStartAndEndTime,
  getStartAndEndTimeStamp,
  getTimeSlotsForDate,
} from './leadDates';

/**
 * Months count from 0, so 11 is December and 2 is March.
 */
const at = (...parts: [number, number, number, ...number[]]) => new Date(...parts).getTime();

test('last month in January is that of the year before', () => {
  jest.setSystemTime(at(2025, 0, 31, 12));
  const startDate = at(2024, 11, 1);
  const endDate = at(2025, 0, 1) - 1;
  expect(getDateRangeForQuickFilter([LEADS.QUICK_FILTERS[3]])).toEqual({ startDate, endDate });
  // The span ends at the last millisecond, .999, and seconds are rounded down, hence the 999 taken
  // off.
  expect(getStartAndEndTimeStamp('lastMonth')).toEqual({
    startTime: startDate / 1000,
    endTime: (endDate - 999) / 1000,
  });
  expect(getDateRangeForQuickFilter(['Whenever'])).toEqual({});
});

test('who should have been called is in the past, up to yesterday', () => {
  jest.setSystemTime(at(2025, 2, 10, 9));
  const [tomorrow, , overdue] = LEADS.FOLLOW_UP_RANGE;
  expect([getStartAndEndTime([overdue]), getStartAndEndTime([tomorrow]), getStartAndEndTime()]).toEqual([
    { startTime: at(2024, 0, 1), endTime: at(2025, 2, 9, 23, 59, 59) },
    { startTime: at(2025, 2, 11), endTime: at(2025, 2, 11, 23, 59, 59) },
    { startTime: -1, endTime: -1 },
  ]);
});

test('a call can be planned for each quarter of an hour that is still to come', () => {
  // From 8:00 to 22:00 are 14 hours of 4 slots, and the closing one makes 57. A slot must be later
  // than the given noon, so 12:15 is the first valid one.
  const slots = getTimeSlotsForDate('2025-03-10', at(2025, 2, 10, 12) / 1000);
  expect(slots).toHaveLength(57);
  expect([slots[0]?.time, slots.at(-1)?.time]).toEqual(['08:00 AM', '10:00 PM']);
  expect(slots.find(({ isValid }) => isValid)?.time).toBe('12:15 PM');
  jest.setSystemTime(at(2025, 2, 10, 9, 5));
  expect(getPreSelectedDateObject(at(2025, 2, 9, 23) / 1000)).toMatchObject({
    date: { dateString: '2025-03-09', month: 2 },
    isLessThanToday: true,
    timeSlot: '11:00 PM',
  });
  expect(getPreSelectedDateObject()).toMatchObject({ isLessThanToday: false, timeSlot: '09:05 AM' });
});
