import type { Store } from 'redux';
import type { StateObservable } from 'redux-observable';
import type { Dispatch } from '../../../frame/state/epics';
import { saveNow } from '../../../frame/state/saveNow';
import { createPromise } from '../../../shared/utilities/createPromiseDispatch';
import { showNewToast } from '../../../ui/toasts/toastActions';
import { judge, type OpenPayment, type Standing, type Verdict } from './OpenPayment';
import { createPaymentKind, OpenPaymentActions, type DoubtChoice } from './openPaymentActions';
import { endedText } from './openPaymentTexts';
import {
  getOwnPayments,
  getPaymentsFor,
  keyOf,
  payerMark,
  type OpenPaymentsRoot,
} from './openPaymentSelectors';

export type PaymentStore = Pick<Store<OpenPaymentsRoot>, 'dispatch' | 'getState'>;

/** The store, as an epic has it. */
export const storeOfEpic = (state: StateObservable<OpenPaymentsRoot>, dispatch: Dispatch): PaymentStore => ({
  dispatch: dispatch as PaymentStore['dispatch'],
  getState: () => state.value,
});

/** So long a payer waits for the back end's word before they read that it has none. */
const PATIENCE = 3000;

/** Nothing once its payer has left. */
const findPayment = ({ getState }: PaymentStore, id: string): OpenPayment | undefined =>
  getOwnPayments(getState()).find((payment) => payment.id === id);

/** Whether the payer of now is still there, when that is asked later. */
const watchPayer = ({ getState }: PaymentStore): (() => boolean) => {
  const payer = payerMark(getState());
  return () => getState().common.user.isLoggedIn && payerMark(getState()) === payer;
};

export interface NewPayment extends Omit<
  OpenPayment,
  'at' | 'owner' | 'keys' | 'reported' | 'result' | 'standing' | 'isWaived'
> {
  /** What is bought: what, not how. Two payments for the same thing have one of them in common. */
  readonly things: readonly string[];
}

/**
 * To be awaited before the gateway opens: a phone may end the app while its payer is with the bank, and stops its timers
 * until they are back.
 */
export const beginPayment = async (
  store: PaymentStore,
  { things, ...payment }: NewPayment,
): Promise<void> => {
  const state = store.getState();
  const keys = things.map((thing) => keyOf(state, thing));
  store.dispatch(OpenPaymentActions.begun({ ...payment, keys, owner: payerMark(state), at: Date.now() }));
  await (store.dispatch as Dispatch)(saveNow());
};

const tellEnd = ({ dispatch }: PaymentStore, payment: OpenPayment): void =>
  void dispatch(showNewToast(endedText(payment)));

/** Who believes that they have paid hears of the end at once: see `askStanding`. */
const tellUnpaid = (store: PaymentStore, payment: OpenPayment): void => {
  if (payment.reported !== 'paid') tellEnd(store, payment);
};

/** Asks the back end how a payment stands. What comes later than the payer's patience still counts for the next look. */
export const askStanding = (store: PaymentStore, payment: OpenPayment): Promise<Standing> =>
  createPromise((resolve) => {
    const answer = (standing: Standing): void => {
      const known = findPayment(store, payment.id);
      store.dispatch(OpenPaymentActions.answered({ id: payment.id, standing }));
      // Its payer believes that they have paid.
      if (standing === 'over' && known?.reported === 'paid') tellEnd(store, known);
      resolve(standing);
    };
    setTimeout(() => resolve('unknown'), PATIENCE);
    store.dispatch(
      createPaymentKind(payment.kind).ask({ payment, resolve: answer, reject: () => answer('unknown') }),
    );
  });

const showPaid = (store: PaymentStore, payment: OpenPayment, isQuiet = false): void => {
  store.dispatch(createPaymentKind(payment.kind).paid({ payment, isQuiet }));
  store.dispatch(OpenPaymentActions.seen({ id: payment.id }));
};

export interface Doubt {
  readonly payment: OpenPayment;
  readonly verdict: Exclude<Verdict, 'free'>;
}

const look = async (store: PaymentStore, payment: OpenPayment): Promise<Doubt | undefined> => {
  const answer = await askStanding(store, payment);
  // It may have been reported, or seen, meanwhile.
  const now = findPayment(store, payment.id);
  if (!now) return undefined;
  // What was paid once stays so when nobody answers.
  const standing = answer === 'unknown' && now.standing === 'paid' ? now.standing : answer;
  const verdict = judge({ ...now, standing });
  return verdict === 'free' ? undefined : { payment: { ...now, standing }, verdict };
};

/** After the gateway has told of a failure: how the payment stands, unless it is over and can be tried again. */
export const lookAgain = async (store: PaymentStore, id: string): Promise<Doubt | undefined> => {
  const payment = findPayment(store, id);
  return payment && look(store, payment);
};

/** Before a payment begins: an earlier one for the same things that was paid, or may have been. */
export const findDoubt = async (
  store: PaymentStore,
  things: readonly string[],
): Promise<Doubt | undefined> => {
  const earlier = getPaymentsFor(store.getState(), things);
  // All at once: the payer waits for as long as for one.
  const doubts = await Promise.all(earlier.map((payment) => look(store, payment)));
  return doubts.find((doubt) => doubt && (!doubt.payment.isWaived || doubt.payment.standing === 'paid'));
};

const closeQuestion = ({ dispatch, getState }: PaymentStore): Promise<void> =>
  createPromise((resolve) => {
    if (getState().openPayments.question) dispatch(OpenPaymentActions.closeQuestion({ whenGone: resolve }));
    else resolve();
  });

/**
 * Tells the payer of a doubt, and looks again as often as they want to. Who has paid sees how it went. Tells whether
 * they may pay now.
 */
export const settleDoubt = async (store: PaymentStore, found: Doubt, canPay = true): Promise<boolean> => {
  const { id } = found.payment;
  const isHere = watchPayer(store);
  let isUnchanged = false;
  for (let doubt: Doubt | undefined = found; doubt;) {
    const { payment, verdict } = doubt;
    if (verdict === 'paid' || (verdict === 'paidBefore' && !canPay)) {
      await closeQuestion(store);
      showPaid(store, payment);
      return false;
    }
    const choice = await createPromise<DoubtChoice>((answer) => {
      // There is one sheet: whoever still waits for it has no answer.
      store.getState().openPayments.question?.answer('close');
      store.dispatch(OpenPaymentActions.ask({ payment, verdict, canPay, isUnchanged, answer }));
    });
    if (!isHere()) return false;
    if (verdict === 'paidBefore') showPaid(store, payment, true);
    if (choice !== 'check') {
      if (choice === 'pay' && verdict !== 'paidBefore') store.dispatch(OpenPaymentActions.waived({ id }));
      return choice === 'pay';
    }
    doubt = await look(store, payment);
    if (!isHere()) return false;
    isUnchanged = doubt?.verdict === verdict;
  }
  await closeQuestion(store);
  // Who didn't want to pay now learns at least that nothing will come.
  if (!canPay) tellUnpaid(store, found.payment);
  return canPay;
};

/** At the press that begins a payment: whether it may begin. Not for somebody who has logged in since. */
export const mayPay = async (store: PaymentStore, things: readonly string[]): Promise<boolean> => {
  const isHere = watchPayer(store);
  for (;;) {
    const doubt = await findDoubt(store, things);
    if (!isHere()) return false;
    if (!doubt) return true;
    if (!(await settleDoubt(store, doubt))) return false;
  }
};

/** A press on a payment in doubt, where it stands. */
export const followPayment = async (store: PaymentStore, payment: OpenPayment): Promise<void> => {
  const isHere = watchPayer(store);
  const doubt = await look(store, payment);
  if (!isHere()) return;
  if (doubt) await settleDoubt(store, doubt, false);
  else tellUnpaid(store, payment);
};
