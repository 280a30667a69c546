/*
 * Runs the real slice and epic in a store where small epics play the back end, the checkout and
 * the sheet. A call such as `mayPay` leads to `rent.ask`, gets `back.standing` for an answer, and
 * may then put a question that `choices` answers. The fakes read both when an action arrives, so a
 * test sets them before the call. What happened is read from `shown`, `asked` and `told`, and time
 * moves only when a test moves the fake clock.
 */
import { filter, ignoreElements, map, mergeMap, tap } from 'rxjs';
import { netStatusChanged } from '../../../frame/network/netInfo';
import { storeUserRecord } from '../../../frame/state/common/userActions';
import { createBundleStore } from '../../../frame/state/createBundleStore';
import { Storage } from '../../../platform/storage';
import { showNewToast } from '../../../ui/toasts/toastActions';
import { createOpenPaymentsEpic } from './createOpenPaymentsEpic';
import { createOpenPaymentsSlice } from './createOpenPaymentsSlice';
import { HOUR, judge, standingOf, type OpenPayment, type Standing } from './OpenPayment';
import { createPaymentKind, OpenPaymentActions, type DoubtChoice } from './openPaymentActions';
import { getDoubts, getIsInDoubt } from './openPaymentSelectors';
import { payOnRecord } from './payOnRecord';
import { askStanding, beginPayment, findDoubt, mayPay, type NewPayment } from './settleOpenPayments';

const rent = createPaymentKind('RENT');
const priya = { uuid: 'priya', login_auth_token: 'token-1' };
const arjun = { uuid: 'arjun', login_auth_token: 'token-2' };

const ORDER: NewPayment = {
  id: 'order-1',
  kind: rent.kind,
  things: ['rent to Ravi 25000', 'RENT_PROTECT'],
  orders: [{ entityId: 7, entityType: 'TAVRENO_RENT' }],
  total: 25_250,
  what: 'to your payee',
  names: { what: 'to Ravi' },
};

/** A store whose back end says how payments stand, and whose payer answers what is asked. */
const start = (answers: Partial<Record<'standing', Standing | 'silent'>> = {}) => {
  // Tests change this object midway to let the back end change its mind. With 'silent' the promise
  // is never resolved, which differs from an answer of 'unknown'.
  const back = { standing: 'unpaid' as Standing | 'silent', ...answers };
  // Taken from the front, one for each question; when it is empty the payer answers 'close'.
  const choices: DoubtChoice[] = [];
  // Holds two things in the order they happen: the verdicts of questions, and the ids of payments
  // found paid, with " quietly" where no page opens.
  const shown: string[] = [];
  const asked: string[] = [];
  const told: unknown[] = [];
  const store = createBundleStore({
    slices: { openPayments: createOpenPaymentsSlice() },
    epics: [
      createOpenPaymentsEpic(),
      (actions) =>
        actions.pipe(
          filter(showNewToast.match),
          tap(({ payload }) => told.push(payload.message)),
          ignoreElements(),
        ),
      (actions) =>
        actions.pipe(
          filter(rent.ask.match),
          map(({ payload: { payment, resolve } }) => {
            asked.push(payment.id);
            if (back.standing !== 'silent') resolve(back.standing);
            // The epic has to emit some action. This type lacks the slice's prefix, so it changes
            // nothing in the record.
            return { type: 'ANSWERED' };
          }),
        ),
      (actions) =>
        actions.pipe(
          filter(rent.paid.match),
          map(({ payload: { payment, isQuiet } }) => {
            shown.push(`${payment.id}${isQuiet ? ' quietly' : ''}`);
            return { type: 'SHOWN' };
          }),
        ),
      (actions) =>
        actions.pipe(
          filter(OpenPaymentActions.ask.match),
          map(({ payload }) => {
            shown.push(payload.verdict);
            payload.answer(choices.shift() ?? 'close');
            return { type: 'ANSWERED' };
          }),
        ),
      (actions, state) =>
        actions.pipe(
          filter(OpenPaymentActions.closeQuestion.match),
          mergeMap(({ payload }) => {
            // Read before `whenGone` runs, because that may already bring the next question, and
            // `questionGone` has to name the old one.
            const { question } = state.value.openPayments;
            payload.whenGone();
            return question ? [OpenPaymentActions.questionGone(question)] : [];
          }),
        ),
    ],
  });
  const logIn = (user: typeof priya): void => void store.dispatch(storeUserRecord(user));
  logIn(priya);
  // Not awaited: the tests count on the payment being in the state as soon as this returns.
  const begin = (): void => void beginPayment(store.redux, ORDER);
  return { ...store, back, choices, shown, asked, told, logIn, begin };
};

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-12-24') }));

/**
 * With `at: 0` the time given to `judge` is also the payment's age.
 */
const base: OpenPayment = {
  id: '1',
  kind: 'RENT',
  owner: '',
  keys: [],
  orders: [],
  total: 1,
  at: 0,
  what: '',
};

// The back end's 'paid' and 'over' outweigh whatever the gateway said. A failure frees the payment
// only together with 'unpaid'; with 'unknown' it stays in doubt. Time alone frees just the unpaid
// one without a report: doubtful after a second, free after an hour.
test.each<[Standing, OpenPayment['reported'], boolean, ReturnType<typeof judge>, ReturnType<typeof judge>]>([
  // What the back end says, what the gateway said, whether it can be due again: the verdict soon, and after an hour.
  ['paid', undefined, false, 'paid', 'paidBefore'],
  ['paid', 'failed', false, 'paid', 'paidBefore'],
  ['over', 'paid', false, 'free', 'free'],
  ['unpaid', 'paid', false, 'unconfirmed', 'unconfirmed'],
  ['unknown', 'paid', false, 'unconfirmed', 'unconfirmed'],
  ['unpaid', 'paid', true, 'unconfirmed', 'doubtful'],
  ['unpaid', 'failed', true, 'free', 'free'],
  ['unknown', 'failed', true, 'doubtful', 'doubtful'],
  ['unpaid', undefined, true, 'doubtful', 'free'],
  ['unknown', undefined, false, 'doubtful', 'doubtful'],
])('%s, after the gateway said %s (due again: %s)', (standing, reported, canBeDueAgain, soon, later) => {
  const payment = { ...base, standing, reported, canBeDueAgain };
  expect([judge(payment, 1000), judge(payment, HOUR + 1)]).toEqual([soon, later]);
});

test('an order’s status says whether its money has come', () => {
  const all = ['SUCCESS', 'PAYOUT_FAILED', 'REFUND_INITIATED', 'FAILED', 'PAYMENT_INITIATED', undefined];
  // A failed payout still counts as paid, since the payer's money has come. An order without a
  // status is 'unpaid', not 'unknown'.
  expect(all.map(standingOf)).toEqual(['paid', 'paid', 'over', 'over', 'unpaid', 'unpaid']);
});

test('who has paid already sees how it went, and the next payment is another one', async () => {
  const app = start({ standing: 'paid' });
  app.begin();
  // False because the payer is shown the finished payment instead of paying. That removes it from
  // the record, so the same press is free to pay the next time.
  expect(await mayPay(app.redux, ['rent to Ravi 25000'])).toBe(false);
  expect(app.shown).toEqual(['order-1']);
  expect(await mayPay(app.redux, ['rent to Ravi 25000'])).toBe(true);
});

test('one part of a payment keeps that part from being bought again, and nothing else', async () => {
  const app = start({ standing: 'silent' });
  app.begin();
  // Awaiting this at once would hang: the silent back end never answers, and the time limit needs
  // the fake clock to move.
  const doubt = findDoubt(app.redux, ['RENT_PROTECT']);
  // Nobody waits longer than this.
  await jest.advanceTimersByTimeAsync(3000);
  expect(await doubt).toMatchObject({ verdict: 'doubtful' });
  // Another amount makes another thing with another key, so this resolves without any wait for the
  // back end.
  expect(await findDoubt(app.redux, ['rent to Ravi 9000'])).toBeUndefined();
  expect(getIsInDoubt(app.getState(), 'RENT_PROTECT')).toBe(true);
});

test('who pays knowingly again isn’t asked twice, and learns all the same that both went through', async () => {
  const app = start({ standing: 'unknown' });
  app.begin();
  // 'check' makes it ask the back end again and put the question anew, then 'pay' lets the payer
  // through. That gives two 'doubtful' for the first `mayPay` and none for the second.
  app.choices.push('check', 'pay');
  expect(await mayPay(app.redux, ['RENT_PROTECT'])).toBe(true);
  expect(await mayPay(app.redux, ['RENT_PROTECT'])).toBe(true);
  expect(app.shown).toEqual(['doubtful', 'doubtful']);

  app.back.standing = 'paid';
  // Past the hour a paid payment is judged 'paidBefore', which asks the payer, rather than 'paid',
  // which would stop the press and open the page.
  jest.setSystemTime(Date.now() + HOUR + 1);
  app.choices.push('pay');
  expect(await mayPay(app.redux, ['RENT_PROTECT'])).toBe(true);
  expect(app.shown.slice(2)).toEqual(['paidBefore', 'order-1 quietly']);
});

test('a payment outlives a sign-out without its names, and only its payer hears of it', async () => {
  const app = start();
  app.begin();
  app.dispatch({ type: 'RESET_REDUCER' });
  app.logIn(arjun);
  expect(getDoubts(app.getState(), ['RENT'])).toEqual([]);
  // Keys are made from the payer's uuid and the thing, so the same thing has another key for Arjun
  // and the back end isn't asked at all.
  expect(await mayPay(app.redux, ['RENT_PROTECT'])).toBe(true);
  expect(app.asked).toEqual([]);

  app.dispatch({ type: 'RESET_REDUCER' });
  app.back.standing = 'paid';
  // The change of payer makes the epic ask about all of Priya's payments. Advancing by 0 then lets
  // the promises finish, so that the answer is in the state.
  app.logIn(priya);
  await jest.advanceTimersByTimeAsync(0);
  expect(app.asked).toEqual(['order-1']);
  expect(getDoubts(app.getState(), ['RENT'])).toMatchObject([{ standing: 'paid', what: 'to your payee' }]);
  // Looks through the whole slice, as `things` names Ravi too: no plain copy of it may get into
  // the record, even with `names` removed.
  expect(JSON.stringify(app.getState().openPayments)).not.toContain('Ravi');
});

test('the payment is stored by the time that the gateway opens', async () => {
  const app = start();
  await app.load();
  // Reads the storage at the very moment the gateway would open, and hands what it finds back as
  // the gateway's answer. A payment stored any later would be missing from it.
  const open = jest.fn(() => Promise.resolve(Storage.getItemSync('persist:openPayments')));
  const end = await payOnRecord(app.redux, { payment: ORDER, open });
  expect(end).toMatchObject({ isPaid: true, answer: expect.stringContaining('order-1') as string });
});

test('the connection’s return asks again, but not while the payer is at the gateway', async () => {
  const app = start();
  const returnOnline = async (): Promise<void> => {
    app.dispatch(netStatusChanged('offline'));
    app.dispatch(netStatusChanged('online'));
    await jest.advanceTimersByTimeAsync(0);
  };
  // Begun at the same frozen instant as the epic, so it isn't older than the start, and it has no
  // report yet: the epic leaves it to its checkout. The report of a failure below makes it due.
  app.begin();
  await returnOnline();
  expect(app.asked).toEqual([]);
  app.dispatch(OpenPaymentActions.reported({ id: 'order-1', reported: 'failed' }));
  await returnOnline();
  expect(app.asked).toEqual(['order-1']);
});

test('what wasn’t paid soon after the press is asked about once more before it is forgotten', async () => {
  const app = start();
  app.begin();
  // `choices` is empty, so both questions are answered 'close' and both calls give false. The
  // second call must ask the back end afresh: going by the stored 'unpaid' it would miss that the
  // money has arrived.
  expect(await mayPay(app.redux, ['RENT_PROTECT'])).toBe(false);
  jest.setSystemTime(Date.now() + HOUR + 1);
  app.back.standing = 'paid';
  expect(await mayPay(app.redux, ['RENT_PROTECT'])).toBe(false);
  expect(app.shown).toEqual(['doubtful', 'paidBefore', 'order-1 quietly']);
});

test('silence changes nothing of what is known', async () => {
  const app = start({ standing: 'paid' });
  app.begin();
  const { payments } = app.getState().openPayments;
  // Stores 'paid' without showing anything; the page comes with `mayPay`. The later 'unknown' must
  // not overwrite it, or the payer would be asked a 'doubtful' question.
  await Promise.all(payments.map((payment) => askStanding(app.redux, payment)));
  app.back.standing = 'unknown';
  expect(await mayPay(app.redux, ['RENT_PROTECT'])).toBe(false);
  expect(app.shown).toEqual(['order-1']);
});

test('who believes that they have paid hears that the money comes back', async () => {
  const app = start({ standing: 'over' });
  app.begin();
  // This report decides the text: with 'paid' the payer hears that the money comes back, otherwise
  // that the payment didn't go through. Either way the order is over, so a new payment may begin.
  app.dispatch(OpenPaymentActions.reported({ id: 'order-1', reported: 'paid' }));
  expect(await mayPay(app.redux, ['RENT_PROTECT'])).toBe(true);
  expect(app.told).toEqual(['Your bank has taken ₹25,250, it comes back to you']);
});

test('nobody pays by the press of somebody who has left meanwhile', async () => {
  const app = start({ standing: 'silent' });
  app.begin();
  // Left pending on purpose, so that the payer changes while the back end is silent. When the 3000
  // ms are up, the press counts for nobody, and Arjun sees no question about Priya's payment.
  const may = mayPay(app.redux, ['RENT_PROTECT']);
  app.dispatch({ type: 'RESET_REDUCER' });
  app.logIn(arjun);
  await jest.advanceTimersByTimeAsync(3000);
  expect(await may).toBe(false);
  expect(app.shown).toEqual([]);
});
