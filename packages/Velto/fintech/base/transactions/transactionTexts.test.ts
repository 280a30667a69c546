/*
 * Checks the wording and the small decisions that the history's screens share: state titles, chip
 * summaries, subscription validity, payout notes and failed payouts. Records are put through
 * `readTransactions` first, so each function gets the same filled-in shape as from a real answer.
 * The clock stands still at `NOW`, and the ages in the tables are counted back from it.
 */
import { ONE_DAY, ONE_HOUR } from '@tavreno/common/shared/dates/timeSpans';
import { mayBeMissed } from './details/DelayedPaymentNote';
import { filtersData, type TransactionFilter } from './filtersData';
import { clearFilter, getFilterSummary, withChoice } from './filters/filterSummary';
import { getDetailMessageForTransaction } from './progressNote';
import { getStatus, getStatusTitle, titleText } from './statusTitles';
import { getSubscriptionValidityObject } from './subscriptionValidity';
import { readTransactions, type TransactionRecord } from './transactionRecord';
import { getIsPayoutFailed } from './transactionTexts';

const NOW = new Date(2024, 0, 31, 12).valueOf();
// The tables below are built while the module loads, before this hook has run. So their dates must
// count from `NOW`, not from `Date.now()`.
beforeEach(() => jest.useFakeTimers({ now: NOW }));

/**
 * A given `id` replaces the 7. The default steps stand in for undefined only, so null goes through
 * as an order without steps.
 */
const recordOf = (order: object, orderStatus: unknown = []): TransactionRecord => {
  const [record] = readTransactions({ data: [{ order: { id: 7, ...order }, orderStatus }] }).data;
  if (!record) throw new Error('There is no order');
  return record;
};

const steps = (...last: [stateId: number, statusId: number][]) =>
  last.map(([stateId, statusId]) => ({ stateId, statusId }));

const rent = { orderType: 'TAVRENO_RENT' };
const cyber = { orderType: 'CYBER_INSURANCE', status: 'SUCCESS' };

// The two titles are that of the older list and that of the tabs. They may differ for one record:
// after two and after three steps the older list says the same, while the tabs tell them apart.
test.each([
  ['a refund', recordOf(rent, steps([10, 2], [11, 2])), 'Refund processed', 'Refund Successful'],
  ['two steps', recordOf(rent, steps([1, 2], [2, 1])), 'Payment in process', 'Payment Initiated'],
  ['three steps', recordOf(rent, steps([1, 2], [2, 2], [3, 1])), 'Payment in process', 'Payment Processing'],
  ['a paid cyber policy without number', recordOf(cyber), 'Purchase Successful', 'Policy Pending'],
  [
    'the same with its number',
    recordOf({ ...cyber, policyNumber: 9 }),
    'Purchase Successful',
    'Purchase Successful',
  ],
  [
    'a cancelled policy',
    recordOf({ ...cyber, status: 'REFUND_INITIATED' }),
    'Refund in process',
    'Refund in process',
  ],
  ['no step yet', recordOf(rent, null), '', ''],
])('the state of %s', (_what, record, older, tabs) => {
  const { status, id } = getStatus(record);
  expect([titleText(status, id, record), getStatusTitle(status, id, record)]).toEqual([older, tabs]);
});

test('an answer with holes and texts for numbers is read, and what has no order is left out', () => {
  const { data, received } = readTransactions({
    data: [null, { order: null }, { order: { id: 'a', amount: '25000', landLordbankAccounts: null } }],
  });
  // `received` counts what was sent, holes included: three entries came, and one record is left.
  expect(received).toBe(3);
  expect(data).toMatchObject([{ order: { id: 'a', orderId: 'a', amount: 25_000, payee: { upi: '' } } }]);
  // An answer without a list has to throw, or a broken answer would look like an empty history.
  expect(() => readTransactions({})).toThrow('no list');
});

const choose = (filter: TransactionFilter, ...choices: [id: number, value: true | number][]) =>
  choices.reduce((chosen, [id, value]) => {
    // Looked up in what is chosen so far, so that a second choice builds on the first.
    const choice = chosen.subFilters?.[id];
    return choice ? withChoice(chosen, choice, value) : chosen;
  }, filter);

/**
 * `Object.values` gives number keys in rising order. The first filter is skipped, and the others
 * match the ids 1, 2 and 3 that `transactionsUrl` reads.
 */
const [, category, status, dates] = Object.values(filtersData) as [never, ...TransactionFilter[]];
/**
 * A pair of sub-filter id and value: 0 is the first day and 1 the last. Months count from 0, so
 * this is shown as 5.1.2024.
 */
const start = [0, new Date(2024, 0, 5).valueOf()] as [number, number];
const end = [1, new Date(2024, 0, 20).valueOf()] as [number, number];

test.each([
  [choose(category as TransactionFilter, [1, true], [3, true]), 'House Rent, Maintenance'],
  [choose(status as TransactionFilter, [1, true], [2, true], [3, true]), 'Successful, Pending, Failed or...'],
  [choose(dates as TransactionFilter, start), '5.1.2024 -'],
  [choose(dates as TransactionFilter, end), '- 20.1.2024'],
  [choose(dates as TransactionFilter, start, end), '5.1.2024 - 20.1.2024'],
  [clearFilter(choose(dates as TransactionFilter, start, end)), ''],
])('a chip tells what is chosen: %#', (filter, summary) => {
  expect(getFilterSummary(filter)).toBe(summary);
});

/**
 * Ages are in seconds. Without `arrivedBefore` the last step is there but has no date, which isn't
 * the same as a missing step.
 */
const wayOf = (begunBefore: number, arrivedBefore?: number, [begun, arrived] = [3, 4]) =>
  recordOf(rent, [
    { stateId: 1 },
    { stateId: 2 },
    { stateId: begun, date: NOW - 1000 * begunBefore },
    { stateId: arrived, date: arrivedBefore === undefined ? null : NOW - 1000 * arrivedBefore },
  ]).orderStatus;

// Both limits are tried to the second. An open payout counts as late after more than 3600 seconds,
// so 3601 is the first that does. One that arrived can be reported for 432,000 seconds, which is 5
// days, and no longer.
test.each([
  [wayOf(3600), false],
  [wayOf(3601), true],
  [wayOf(900_000, 432_000), true],
  [wayOf(900_000, 432_001), false],
  [wayOf(4000).slice(0, 3), false],
  // Refunded
  [wayOf(4000, undefined, [10, 11]), false],
])('a payer can tell that money is missing: %#', (way, isOffered) => {
  expect(mayBeMissed(way)).toBe(isOffered);
});

// 61 days before 31 January is 1 December, from where two calendar months would last until 1
// February. It has to be expired already, so months aren't counted by the calendar. An end date in
// the past beats a young age, and a failed payment beats an old one.
test.each([
  [59, null, 'SUCCESS', { title: 'Active', valid: true }],
  [61, null, 'SUCCESS', { title: 'Expired', valid: false }],
  [1, NOW - ONE_DAY, 'SUCCESS', { title: 'Expired', valid: false }],
  [61, null, 'PAYMENT_FAILED', { title: 'Payment failed', valid: true }],
])('a subscription for 2 months that is %i days old', (days, endDate, state, validity) => {
  expect(getSubscriptionValidityObject(NOW - days * ONE_DAY, 2, endDate, state)).toMatchObject(validity);
});

// The highest limit that is passed picks the note: 30 hours pass 24 but not 48, and 50 pass both.
// Only the distance counts, so -50 gives the same as 50.
test.each([
  [5, 'soon'],
  [30, 'a day'],
  [50, 'two days'],
  [-50, 'two days'],
])('a payout that is %i hours away has its own note', (hours, text) => {
  const note = {
    message: 'soon',
    delayHour: [24, 48],
    24: { message: 'a day' },
    48: { message: 'two days' },
  };
  const record = recordOf({ ...rent, payoutCreationTime: NOW + hours * ONE_HOUR }, steps([3, 1]));
  expect(getDetailMessageForTransaction(record, { 3: { 1: note as never } })).toBe(text);
});

test('a failed payout is known by the payment or by the order, as number or as text', () => {
  const record = recordOf({ ...rent, transactionUuid: 'u-1' });
  expect(getIsPayoutFailed(record, new Set(['u-1']), { 'u-1': true })).toMatchObject({ isVerifying: true });
  // The order's id is the number 7 and the set holds a text, so they are compared as texts. What
  // comes back is the entry of the set, not the order's own `u-1`.
  expect(getIsPayoutFailed(record, new Set(['7']))).toMatchObject({
    isPennyDrop: true,
    transactionUuid: '7',
  });
  expect(getIsPayoutFailed(record, new Set(['8']))).toMatchObject({ isPennyDrop: false });
});
