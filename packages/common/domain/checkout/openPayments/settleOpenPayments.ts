import type { Store } from 'redux';
import type { StateObservable } from 'redux-observable';
import type { Dispatch } from '../../../frame/state/epics';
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

const findPayment = ({ getState }: PaymentStore, id: string): OpenPayment | undefined =>
  getState().openPayments.payments.find((payment) => payment.id === id);

export interface NewPayment extends Omit<
  OpenPayment,
  'at' | 'owner' | 'keys' | 'reported' | 'result' | 'standing' | 'isWaived'
> {
  /** What is bought: what, not how. Two payments for the same thing have one of them in common. */
  readonly things: readonly string[];
}

/** To be called before the gateway opens: a phone may end the app while its payer is with the bank. */
export const beginPayment = (store: PaymentStore, { things, ...payment }: NewPayment): void => {
  const state = store.getState();
  const keys = things.map((thing) => keyOf(state, thing));
  store.dispatch(OpenPaymentActions.begun({ ...payment, keys, owner: payerMark(state), at: Date.now() }));
};

/** Asks the back end how a payment stands. What comes later than the payer's patience still counts for the next look. */
export const askStanding = (store: PaymentStore, payment: OpenPayment): Promise<Standing> =>
  createPromise((resolve) => {
    const answer = (standing: Standing): void => {
      store.dispatch(OpenPaymentActions.answered({ id: payment.id, standing }));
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

const tellEnd = ({ dispatch }: PaymentStore, payment: OpenPayment): void =>
  void dispatch(showNewToast(endedText(payment)));

export interface Doubt {
  readonly payment: OpenPayment;
  readonly verdict: Exclude<Verdict, 'free'>;
}

const look = async (store: PaymentStore, payment: OpenPayment): Promise<Doubt | undefined> => {
  const standing = await askStanding(store, payment);
  // It may have been reported, or seen, meanwhile.
  const now = findPayment(store, payment.id);
  const verdict = now ? judge({ ...now, standing }) : 'free';
  return now && verdict !== 'free' ? { payment: { ...now, standing }, verdict } : undefined;
};

/** After the gateway has told of a failure: how the payment stands, unless it is over and can be tried again. */
export const lookAgain = async (store: PaymentStore, id: string): Promise<Doubt | undefined> => {
  // Its payer may have left meanwhile.
  const payment = getOwnPayments(store.getState()).find((one) => one.id === id);
  return payment && look(store, payment);
};

/** Before a payment begins: an earlier one for the same things that was paid, or may have been. */
export const findDoubt = async (
  store: PaymentStore,
  things: readonly string[],
): Promise<Doubt | undefined> => {
  for (const payment of getPaymentsFor(store.getState(), things)) {
    const doubt = await look(store, payment);
    if (doubt && (!doubt.payment.isWaived || doubt.payment.standing === 'paid')) return doubt;
  }
  return undefined;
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
  let isUnchanged = false;
  for (let doubt: Doubt | undefined = found; doubt;) {
    const { payment, verdict } = doubt;
    if (verdict === 'paid' || (verdict === 'paidBefore' && !canPay)) {
      await closeQuestion(store);
      showPaid(store, payment);
      return false;
    }
    const choice = await createPromise<DoubtChoice>((answer) => {
      store.dispatch(OpenPaymentActions.ask({ payment, verdict, canPay, isUnchanged, answer }));
    });
    if (verdict === 'paidBefore') showPaid(store, payment, true);
    if (choice !== 'check') {
      if (choice === 'pay' && verdict !== 'paidBefore') store.dispatch(OpenPaymentActions.waived({ id }));
      return choice === 'pay';
    }
    doubt = await look(store, payment);
    isUnchanged = doubt?.verdict === verdict;
  }
  await closeQuestion(store);
  // Who didn't want to pay now learns at least that nothing will come.
  if (!canPay) tellEnd(store, found.payment);
  return canPay;
};

/** At the press that begins a payment: whether it may begin. */
export const mayPay = async (store: PaymentStore, things: readonly string[]): Promise<boolean> => {
  for (;;) {
    const doubt = await findDoubt(store, things);
    if (!doubt) return true;
    if (!(await settleDoubt(store, doubt))) return false;
  }
};

/** A press on a payment in doubt, where it stands. */
export const followPayment = async (store: PaymentStore, payment: OpenPayment): Promise<void> => {
  const doubt = await look(store, payment);
  if (doubt) await settleDoubt(store, doubt, false);
  else tellEnd(store, payment);
};
