/*
 * Drives the failed-payout epics with canned answers and checks what ends up in the state. The
 * cases follow a list of failed payments into the lookups of their trials, then show which
 * failures empty the state and which leave it alone, and end with the branch lookup. `instead`
 * stands for the back end and chooses its answer by URL where a case needs several.
 */
import type { Answer } from 'test-kit';
import { startPayRent } from '../testKit/startPayRent';
import { ZeroPayoutActions } from './ZeroPayoutActions';
import { zeroPayoutEpics as epics } from './zeroPayoutEpics';
import { ZeroPayoutSelector } from './ZeroPayoutSelector';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('payments that came back are counted, and those that are tried anew are known', async () => {
  // Three outcomes of one lookup round: "PENDING" counts despite its capitals, the 500 for b falls
  // back to its earlier flag, which is unset, and "completed" is not pending. So a alone is left.
  const statuses: Record<string, Answer> = {
    a: { body: { data: { status: 'PENDING' } } },
    b: { status: 500 },
    c: { body: { data: { status: 'completed' } } },
  };
  const { send, getState } = await startPayRent({
    epics,
    // The list's URL has no id after "failed-payouts", so the pattern finds nothing and the
    // fallback, the list itself, answers. The null in it must not be counted.
    instead: ({ url }) =>
      statuses[/failed-payouts\/(\w)/.exec(url)?.[1] ?? ''] ?? {
        body: { data: [{ transactionUuid: 'a' }, null, { transactionUuid: 'b' }, { transactionUuid: 'c' }] },
      },
  });
  const known = () => ZeroPayoutSelector.getTotalFailedTransactions(getState());
  const callback = jest.fn(() => known().size);
  await send(ZeroPayoutActions.fetchTotalFailedTransaction({ callback }));
  expect(callback.mock.calls).toEqual([[3]]);
  // Whoever is told looks at the state as it was.
  expect(callback.mock.results[0]?.value).toBe(0);
  expect([...known()]).toEqual(['a', 'b', 'c']);
  expect(ZeroPayoutSelector.getVerifyingData(getState())).toEqual({ a: true });

  // Keeps the old set to prove that the reducer builds a new one: the old still has 3 entries when
  // the new has 2.
  const before = known();
  await send(ZeroPayoutActions.updateTotalFailedTransaction({ id: 'a' }));
  expect([before.size, known().size]).toEqual([3, 2]);
  expect(ZeroPayoutSelector.getVerifyingData(getState())).toEqual({});
});

test.each<[string, Answer]>([
  ['an empty answer', { body: {} }],
  ['a failure', { status: 500 }],
])('%s is no payment that came back', async (_what, answer) => {
  const { send, sent, getState } = await startPayRent({ epics, instead: () => answer });
  const callback = jest.fn();
  // Starts with a payment in the state, so that an empty set at the end proves it was replaced.
  await send(ZeroPayoutActions.setTotalFailedTransaction({ data: new Set(['old']) }));
  await send(ZeroPayoutActions.fetchTotalFailedTransaction({ callback }));
  expect(callback.mock.calls).toEqual([[0]]);
  expect(ZeroPayoutSelector.getTotalFailedTransactions(getState()).size).toBe(0);
  // The list request is the sole one: without ids there is no trial to look up.
  expect(sent).toHaveLength(1);
});

test.each<[string, string, Answer]>([
  ['the payments', 'failed-payouts', { status: 500 }],
  ['the payments, whose list is missing', 'failed-payouts', { body: { data: null } }],
  ['the trial', 'penny-drop', { status: 500 }],
  ['the trial, whose status is missing', 'penny-drop', { body: {} }],
])('an account that is being tried stays so while nobody can say more of %s', async (_what, path, answer) => {
  const { send, getState } = await startPayRent({
    epics,
    instead: ({ url }) => (url.endsWith(path) ? answer : { body: { data: [{ transactionUuid: 'a' }] } }),
  });
  // The flag must be set before the fetch, since both the failure handler and the lookups fall
  // back on it.
  await send(
    ZeroPayoutActions.setTotalFailedTransaction({ data: new Set(['a']) }),
    ZeroPayoutActions.setIsVerifyingBankAccount({ transactionUuid: 'a', state: true }),
  );
  await send(ZeroPayoutActions.fetchTotalFailedTransaction());
  expect([...ZeroPayoutSelector.getTotalFailedTransactions(getState())]).toEqual(['a']);
  expect(ZeroPayoutSelector.getVerifyingData(getState())).toEqual({ a: true });
});

test('the branch of a new account is that of the code asked about last', async () => {
  // Both valid codes would get the same bank and branch, so the stored code shows whose answer was
  // kept.
  const { send, getState } = await startPayRent({
    epics,
    instead: ({ url }) =>
      url.includes('BAD') ? undefined : { body: { data: { bankName: 'HDFC Bank', branchName: 'Baner' } } },
  });
  await send(
    ZeroPayoutActions.ifscCodeNew({ ifscCode: 'SBIN0000001' }),
    ZeroPayoutActions.ifscCodeNew({ ifscCode: 'HDFC0000001' }),
  );
  const found = { code: 'HDFC0000001', address: 'HDFC Bank, Baner' };
  expect(getState().zeroPayoutFailure.ifsc).toEqual({ ...found, status: 'success' });
  // A failed lookup changes the status alone; the code and address found before stay.
  await send(ZeroPayoutActions.ifscCodeNew({ ifscCode: 'BAD' }));
  expect(getState().zeroPayoutFailure.ifsc).toEqual({ ...found, status: 'failure' });
});
