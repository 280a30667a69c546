/*
 * Checks, on a clock set before each test, how ranges of hours become ids and back, how a week's
 * hours spread over dates, and when a visit counts as expired. The master table counts its ids as
 * getSlotHourIds does, so both directions can be compared.
 */
import { instant } from '@tavreno/common/shared/dates/instant';
import type { MasterTimeSlots } from './visitActions';
import {
  canBeGrouped,
  checkAndUpdateSlotsData,
  convertWeekDaysDataToValidData,
  getSlotHourIds,
  rangesOf,
} from './visitHours';
import { statusNow } from './visitStatus';

const label = (hour: number): string => instant().startOf('day').hour(hour).format('hh:mm A');
const master: MasterTimeSlots = Object.fromEntries(
  Array.from({ length: 13 }, (_, index) => [
    index + 1,
    { id: index + 1, startTimeLabel: label(index + 8), endTimeLabel: label(index + 9) },
  ]),
);

// A Friday.
beforeEach(() => jest.setSystemTime(new Date(2024, 0, 5, 10, 30)));

// The second row crosses noon: 12 PM stays 12 and 01 PM becomes 13, which leaves one id, 12 - 7 =
// 5.
test.each([
  ['09:00 AM - 12:00 PM', [2, 3, 4]],
  ['12:00 PM - 01:00 PM', [5]],
  ['01:00 PM - 03:00 PM', [6, 7]],
  ['08:00 PM - 09:00 PM', [13]],
])('%s is made of its hours, and they make it', (range, ids) => {
  expect(getSlotHourIds(range)).toEqual(ids);
  expect(rangesOf(ids, master)).toEqual([range]);
});

test('the hours of a week open the days ahead, today among them', () => {
  const entries = { WEEKDAYS: ['09:00 AM - 11:00 AM', '05:00 PM - 06:00 PM'], SAT: [], SUN: [] };
  const slots = convertWeekDaysDataToValidData(entries, true);
  expect(Object.keys(slots).slice(0, 3)).toEqual(['2024-01-05', '2024-01-08', '2024-01-09']);
  // Thirty days with today counted end on Saturday 3 February. SAT has no hours and is left out,
  // so Friday is last.
  expect(Object.keys(slots).at(-1)).toBe('2024-02-02');
  expect(slots['2024-01-05']).toEqual([2, 3, 10]);

  const thursday = {
    ...checkAndUpdateSlotsData(true, { WEEKDAYS: [], SAT: [], SUN: [] }),
    THU: entries.WEEKDAYS,
  };
  // With the toggle off, THU is read by itself. Today is a Friday, so the first Thursday ahead is
  // the 11th.
  expect(Object.keys(convertWeekDaysDataToValidData(thursday, false))[0]).toBe('2024-01-11');
});

test('working days are told together only while they have the same hours', () => {
  const range = ['09:00 AM - 10:00 AM'];
  const days = checkAndUpdateSlotsData(true, { WEEKDAYS: range, SAT: range, SUN: [] });
  expect(Object.keys(days)).toHaveLength(7);
  expect(checkAndUpdateSlotsData(false, days)).toEqual({ WEEKDAYS: range, SAT: range, SUN: [] });

  const others = { ...days, WED: [] };
  expect(canBeGrouped(others)).toBe(false);
  // One differing day empties the whole week, even SAT, which had a range.
  expect(checkAndUpdateSlotsData(false, others)).toEqual({ WEEKDAYS: [], SAT: [], SUN: [] });
});

// Date, hour id, stored status, then what the buyer and the seller see. At 10:30 hour 3 has begun
// but not ended, so a pending request has expired for the seller only.
test.each([
  // The hour from 10 to 11 has begun.
  ['2024-01-05', 3, 'pending', 'pending', 'expired'],
  ['2024-01-05', 3, 'accepted', 'accepted', 'accepted'],
  ['2024-01-05', 2, 'pending', 'expired', 'expired'],
  ['2024-01-04', 3, 'accepted', 'expired', 'accepted'],
  ['2024-01-04', 3, 'rejected', 'rejected', 'rejected'],
  ['2024-01-05', 4, 'pending', 'pending', 'pending'],
])('a visit on %s in hour %i that was %s', (appointmentDate, timeSlotId, status, buyers, sellers) => {
  const visit = { id: '1', appointmentDate, timeSlotId, status };
  const hour = master[timeSlotId];
  expect([statusNow(visit, hour, false), statusNow(visit, hour, true)]).toEqual([buyers, sellers]);
});
