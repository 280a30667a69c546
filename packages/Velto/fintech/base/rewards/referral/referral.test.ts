/*
 * Drives the referral slices through a real store and its epics, with faked answers in place of
 * the back end. A test dispatches what a page would, checks the state while the request is under
 * way, settles, and checks the state again. The cases are about timing and bad answers: codes
 * changed during a check, pages that fail and visits that overlap. The configuration parser is
 * tested alone at the end.
 */
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { answerRequests, settle, type Answer } from 'test-kit';
import { veltoRootReducers } from '../../slices';
import { parseConfigData } from './parseConfigData';
import { fetchReferralTransactions, resetReferralTransactions } from './ReferralActionTypes';
import { referralEpics } from './referralEpics';
import { ReferralSelectors } from './ReferralSelectors';
import { ReferralV2Actions } from './ReferralV2Actions';

/**
 * A new store for each test, so no code or passbook page is carried over from the one before.
 */
const start = () => createBundleStore({ slices: veltoRootReducers, epics: referralEpics });

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

// The third case answers with success but without a code. That counts as an error too and, having
// no message from the back end, gets the default one.
test.each([
  [
    'accepted, in the back end’s writing',
    { body: { data: { payReferralCode: 'RAVI' } } },
    'RAVI',
    'success',
    '',
  ],
  ['refused', { status: 400, body: { message: 'Unknown code' } }, 'ravi', 'error', 'Unknown code'],
  ['not told', { body: {} }, 'ravi', 'error', 'Invalid referral Code'],
])('an invite code that is %s', async (_case, answer, code, status, message) => {
  const sent = answerRequests(() => answer);
  const { dispatch, getState } = start();
  dispatch(ReferralV2Actions.updateInviteCodeText('ravi'));
  dispatch(ReferralV2Actions.validateInviteCodeReq());
  // The loader is on as soon as the request is dispatched, before any answer.
  expect(getState().referral.loaders.inviteCode).toBe(true);
  await settle();
  expect(JSON.parse(sent[0]?.body ?? '')).toEqual({ code: 'ravi' });
  // An accepted code is replaced by the back end's spelling, 'ravi' by 'RAVI'; a refused one stays
  // as typed, so it can be corrected.
  expect(getState().referral).toMatchObject({
    inviteCode: code,
    inviteCodeAppliedStatus: status,
    errors: { inviteCode: message },
    loaders: { inviteCode: false },
  });
});

test.each([
  ['edited', ReferralV2Actions.updateInviteCodeText('ravit'), 'ravit'],
  ['taken away', ReferralV2Actions.removeInviteCode(), ''],
])('a code that is %s while it is checked isn’t brought back', async (_case, change, code) => {
  answerRequests(() => ({ body: { data: { payReferralCode: 'RAVI' } } }));
  const { dispatch, getState } = start();
  dispatch(ReferralV2Actions.updateInviteCodeText('ravi'));
  dispatch(ReferralV2Actions.validateInviteCodeReq());
  // Dispatched before settling, so the answer for 'ravi' arrives when the state no longer holds
  // that code.
  dispatch(change);
  await settle();
  expect(ReferralSelectors.getInviteCodeText(getState())).toBe(code);
  expect(ReferralSelectors.getIsInviteCodeAppliedSuccess(getState())).toBe(false);
  // The late answer is dropped, but the loader still has to stop, or it would run on with no check
  // behind it.
  expect(getState().referral.loaders.inviteCode).toBe(false);
});

/**
 * The smallest entry that the filter on the accounting type can judge.
 */
const entry = (transactionAccountingType: string) => ({ transactionType: { transactionAccountingType } });

test('the passbook leaves out what has expired, and keeps its pages when one fails', async () => {
  // A variable because the callback below reads it at each request: assigning a new answer changes
  // what the next page gets.
  let answer: Answer = {
    body: { data: [entry('Credit'), entry('Expiry'), {}, null], totalCount: 9 },
  };
  const sent = answerRequests(() => answer);
  const { dispatch, getState } = start();
  const open = async (from: number): Promise<void> => {
    dispatch(fetchReferralTransactions({ start: from, rows: 4 }));
    // `fetching` stands for the first page alone; later pages load without setting it.
    expect(getState().referralTransactions.fetching).toBe(from === 0);
    await settle();
  };
  await open(0);
  expect(sent[0]?.url).toMatch(/flash\/v1\/transaction\/passbook\?start=0&rows=4&walletTypeId=2$/);
  // Of four rows the 'Expiry' one is left out and null becomes an empty object, so three are kept.
  // `fetchedDataCount` is still 4: it counts what the back end sent, and the next page has to
  // start there.
  const first = { data: [entry('Credit'), {}, {}], fetchedDataCount: 4, totalCount: 9, fetching: false };
  expect(getState().referralTransactions).toMatchObject({ ...first, isError: false });

  // The failed page changes nothing but `isError`, so the same start can be asked for again.
  answer = { status: 500 };
  await open(4);
  expect(getState().referralTransactions).toMatchObject({ ...first, isError: true });

  // One more row takes the count from 4 to 5 and clears the error.
  answer = { body: { data: [entry('Debit')], totalCount: 9 } };
  await open(4);
  expect(getState().referralTransactions).toMatchObject({ fetchedDataCount: 5, isError: false });

  // An empty page means that there is no more, whatever the total says. The total drops from 9 to
  // the 5 rows fetched, so the list counts as complete.
  answer = { body: { data: [], totalCount: 9 } };
  await open(5);
  expect(getState().referralTransactions).toMatchObject({ fetchedDataCount: 5, totalCount: 5 });
});

test('a passbook that is opened again while it loads has each entry once', async () => {
  answerRequests(() => ({ body: { data: [entry('Credit')], totalCount: 1 } }));
  const { dispatch, getState } = start();
  // The second visit resets and fetches while the first request is still open. If both answers
  // were added, the entry would be there twice.
  for (const _visit of Array(2)) {
    dispatch(resetReferralTransactions());
    dispatch(fetchReferralTransactions({ start: 0, rows: 10 }));
  }
  await settle();
  expect(getState().referralTransactions).toMatchObject({ data: [entry('Credit')], fetching: false });
});

test('a configuration is read row by row', () => {
  const row = (configName: string, valueType: string, value: string | boolean) => ({
    value,
    valueType,
    configMapping: { configName },
  });
  expect(
    parseConfigData([
      row('max_coin_value', 'ABSOLUTE', '12.5'),
      row('CoinValue', 'TEXT', '12'),
      row('no_number', 'ABSOLUTE', 'x'),
      row('steps', 'JSON', '[1]'),
      row('broken', 'JSON', '[1'),
      row('is-on', 'BOOLEAN', true),
      row('is_off', 'BOOLEAN', 'TRUE'),
    ]),
  ).toEqual({
    maxCoinValue: 12,
    coinvalue: '12',
    noNumber: null,
    steps: [1],
    broken: null,
    isOn: true,
    isOff: false,
  });
  // With the display flag each value comes with its text: a percentage gets a percent sign, an
  // absolute amount a rupee sign.
  expect(parseConfigData([row('a', 'PERCENT', '12'), row('b', 'ABSOLUTE', '150')], true)).toMatchObject({
    a: { value: 12, valueToDisplay: '12%' },
    b: { value: 150, valueToDisplay: '₹150' },
  });
});
