/*
 * Checks that pages of transactions are grouped by day and joined to earlier ones.
 */
import { parseTransactionsData } from './parseTransactionsData';

/**
 * Noon local time keeps each order well inside its day; month 0 is January.
 */
const on = (day: number, id: number, status = 'paid') => ({
  order: { id, createdAt: new Date(2024, 0, day, 12).valueOf() },
  status,
});

test('transactions are kept by day, and a newer state of an order takes the place of the older', () => {
  const first = parseTransactionsData([on(5, 1), null, on(4, 2), { order: null, status: '' }]);
  const both = parseTransactionsData([on(5, 1, 'refunded'), on(4, 3)], first);
  expect(both).toEqual([
    { title: '5 January, 2024', index: 0, data: [on(5, 1, 'refunded')] },
    { title: '4 January, 2024', index: 1, data: [on(4, 2), on(4, 3)] },
  ]);
  // Joining must leave the earlier result untouched, since it may still be held as state.
  expect(first[0]?.data).toEqual([on(5, 1)]);
});
