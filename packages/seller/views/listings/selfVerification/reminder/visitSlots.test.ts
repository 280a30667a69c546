/*
 * Checks which slots stay open as the day goes on and which days are offered, with fixed times
 * instead of the real clock.
 */
import { visitDays, visitSlots } from './visitSlots';

/**
 * Months count from 0 here: this is 31 December, so the next day changes the year too.
 */
const at = (hour: number, minute = 0): Date => new Date(2026, 11, 31, hour, minute);

test.each([
  [at(8), 6],
  // It has begun.
  [at(9), 5],
  [at(18, 59), 1],
  [at(19), 0],
])('at %s so many visits can still be planned for the day: %d', (now, open) => {
  expect(visitSlots(now, now).filter(({ isOpen }) => isOpen)).toHaveLength(open);
});

test('late in the evening the next day is offered first, and its month counts from 1', () => {
  const { first, today, last } = visitDays(at(20));
  expect([first, today, last]).toEqual([new Date(2027, 0, 1), new Date(2026, 11, 31), new Date(2027, 0, 30)]);
  expect(visitSlots(first, at(20)).at(-1)?.visit).toEqual({
    visitDate: '2027-01-01 19:00',
    date: { day: 1, month: 1 },
    slot: '7 PM - 9 PM',
  });
});
