/*
 * Runs checkForIntentionalCheck over a table of payment ages and payout times. Each row is tried
 * with a status that is still spoken of, and again with a finished one, which must hide the banner
 * whatever the times.
 */
import { checkForIntentionalCheck } from './checkForIntentionalCheck';

const MINUTE = 60_000;
const LIMITS = {
  minTimeLimit: 30,
  maxTimeLimit: 120,
  intentionalMsg: 'On its way in',
  unintentionalMsg: 'Late',
};

beforeEach(() => {
  // Fake timers also hold Date.now still, so test and code share one now and an edge such as 120
  // minutes is exact.
  jest.useFakeTimers();
});

// After the name come the age and the time since the payout, both in minutes. A payout still ahead
// is negative: -125 leaves 125 minutes, hence 2 hrs 5 mins.
test.each([
  ['whose payout is ahead', 40, -125, LIMITS, 'On its way in 2 hrs 5 mins'],
  ['whose payout is due', 40, 0, LIMITS, 'Late'],
  ['whose payout was long ago', 300, 120, LIMITS, ''],
  ['whose payout was a moment ago, without limits', 40, 1, { unintentionalMsg: 'Late' }, ''],
  ['that was made just now', 29, -125, LIMITS, ''],
  [
    'that isn’t spoken of any more',
    40,
    0,
    { ...LIMITS, lastTransaction: { id: 7, isCrossClicked: true } },
    '',
  ],
  [
    'after another one was dismissed',
    40,
    0,
    { ...LIMITS, lastTransaction: { id: 6, isCrossClicked: true } },
    'Late',
  ],
])('of a payment %s', (_case, age, sincePayout, config, message) => {
  const now = Date.now();
  const order = { id: 7, createdAt: now - age * MINUTE, payoutCreationTime: now - sincePayout * MINUTE };
  const banner = (status: string) => checkForIntentionalCheck({ order: { ...order, status } }, config);
  expect(banner('PAYMENT_SUCCESSFUL')).toMatchObject({ message, isHide: !message });
  expect(banner('PAYOUT_SUCCESSFUL')).toMatchObject({ message: '', isHide: true, item: null });
});
